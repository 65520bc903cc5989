import { serverTimestamp } from 'firebase/firestore';
import type { SavedEvent } from '#rules/dateData.ts';
import { renamed } from '#rules/linkedRecords.ts';
import { isSad, ownerName, readyPersonName } from '#rules/messages/readyOccasion.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { isAnotherPerson, isSlip, readyFirstName } from '#rules/personName.ts';
import { rawDateKey } from '#rules/savedDay.ts';

/*
 * What becomes of a date's messages when the date is changed
 *
 * - With another day and another occasion in one save it is another date, and so it is with another
 *   person: nothing was written or sent for it.
 * - Another occasion alone is a correction. What was sent stays, and so do the user's own words, but
 *   not beside a loss; what was composed for the old occasion goes.
 * - A corrected name is corrected in the texts, too. In the user's own words that is only a slip:
 *   they may write to "Mom", whatever name she is saved under.
 */

const withoutTexts = () => ({
  greeting: null,
  greetingGenerated: null,
  chosenMessage: null,
  messagesSince: serverTimestamp(),
});

/** The fields of a date that has become another one. */
const withoutMessages = () => ({ ...withoutTexts(), sends: {} });

const ownerOf = (date: SavedEvent) => ({ name: ownerName(date), email: date.contactEmail });
const firstNameOf = (date: SavedEvent) => readyFirstName(readyPersonName(date));
const occasionOf = (date: SavedEvent) => occasionDisplay(date).greetingOccasion.toLowerCase();

/** The changes to a date's messages that follow from other changes. */
export function messageChanges(date: SavedEvent, changes: Partial<SavedEvent>) {
  const changed = { ...date, ...changes };
  const { greeting, chosenMessage } = date;
  if (isAnotherPerson(ownerOf(date), ownerOf(changed))) return withoutMessages();
  if (occasionOf(changed) !== occasionOf(date)) {
    if (rawDateKey(changed) !== rawDateKey(date)) return withoutMessages();
    const staysTrue = chosenMessage?.source === 'own' && isSad(changed) === isSad(date);
    return { ...withoutTexts(), ...(staysTrue && { chosenMessage }) };
  }
  const [was, is] = [firstNameOf(date), firstNameOf(changed)];
  const correct = (text: unknown) => renamed(String(text), was, is);
  const isToCorrect = chosenMessage && (chosenMessage.source !== 'own' || isSlip(was, is));
  return {
    ...(greeting && { greeting: correct(greeting) }),
    ...(isToCorrect && {
      chosenMessage: { ...chosenMessage, text: correct(chosenMessage.text) },
    }),
  };
}
