import { setLogLevel } from 'firebase/firestore';
import { expect, test } from 'vitest';
import { addGroupCardMessage, createGroupCard, loadGroupCard } from './groupCards.ts';

test('a full card says so, and keeps its messages', async () => {
  setLogLevel('silent'); // The SDK logs a refused request with all its text.
  const cardId = await createGroupCard('Sarah', 'birthday');
  const sign = (text: string) => addGroupCardMessage(cardId, text, 'Ann');
  const long = `Dear Sarah${'\u0001'.repeat(4980)}`; // Stored in six times as many bytes.
  let signed = 0;
  const fill = async () => {
    for (; signed < 100; signed++) await sign(long + signed);
  };
  await expect(fill()).rejects.toThrow('This card is full');
  await sign('Short');
  expect((await loadGroupCard(cardId))?.messages).toHaveLength(signed + 1);
});
