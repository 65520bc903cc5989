/*
 * Checks which filters a list of messages offers and which one applies. Lists are spelled as
 * strings, one letter per message.
 */
import { expect, test } from 'vitest';
import { messageFilters } from './messageFilters.ts';

const kinds: Record<string, object> = {
  d: { sent: false },
  m: { sent: true },
  f: { deliveryMethod: 'email', deliveryStatus: 'bounced' },
};

test('a message that failed counts as not sent', () => {
  const greetings = [...'dddmmf'].map((letter) => kinds[letter] ?? {});
  const shown = (filter: string) =>
    greetings.filter(messageFilters(greetings, filter).active.fits).length;
  // Three drafts and the bounced email make 4 not sent; the two marked ones are sent, and the
  // bounced one also counts as failed.
  expect([shown('notSent'), shown('sent'), shown('failed')]).toEqual([4, 2, 1]);
});

// d: a draft, m: marked as sent, f: failed.
test.each([
  ['dddmm', '', 'all'],
  ['dddddd', '', 'all'],
  ['dddddm', 'all notSent sent', 'failed'],
  ['mmmmmf', 'all notSent sent failed', 'failed'],
])('the list %s offers "%s"; with "failed" chosen, %s applies', (letters, offered, applied) => {
  // Six messages of two kinds keep 'failed' applied although it isn't offered; five messages fall
  // back to 'all'.
  const greetings = [...letters].map((letter) => kinds[letter] ?? {});
  const { options, active } = messageFilters(greetings, 'failed');
  expect([options.map(({ value }) => value).join(' '), active.value]).toEqual([offered, applied]);
});
