import { serverTimestamp } from 'firebase/firestore';
import type { SavedEvent } from '#rules/dateData.ts';
import { isSad, readyPersonName, sadNotes } from '#rules/messages/readyOccasion.ts';
import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { isSlip, readyFirstName } from '#rules/personName.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { literal } from '#rules/textForms.ts';

/*
 * What becomes of a date's messages when the date is changed
 *
 * - With another day and another occasion chosen in one save it is another date: nothing was written
 *   or sent for it.
 * - Otherwise what was sent stays, and so do the user's own words, unless they choose an occasion of
 *   loss. What was composed for another occasion goes.
 * - Notes of a death take away a message that was composed and chosen before.
 * - Own words and drafts that the date loses become the user's saved messages.
 * - A corrected name is corrected in the texts, too. In the user's own words that is only a slip:
 *   they may write to "Mom", whatever name she is saved under.
 */

const withoutTexts = () => ({
  greeting: null,
  greetingGenerated: null,
  chosenMessage: null,
  messagesSince: serverTimestamp(),
});

const firstNameOf = (date: SavedEvent) => readyFirstName(readyPersonName(date));
const occasionOf = (date: Partial<SavedEvent>) =>
  occasionDisplay(date).greetingOccasion.toLowerCase();
/** What the user chose as the occasion. A title or a note can only suggest one. */
const chosenOccasion = ({ eventType, type }: SavedEvent) => ({ eventType, type });

/** A text after its person was renamed. Elsewhere in a line, May and Will are other words, too. */
function corrected(text: string, before: string, after: string): string {
  if (!before || !after) return text;
  // French has a space before "!".
  const ends = "(?=['’]s\\b|(?!['’-])\\p{P}|\\s?[!?\\p{Extended_Pictographic}]|$)";
  return text.replace(new RegExp(`(?<!\\p{L})${literal(before)}${ends}`, 'gmu'), () => after);
}

/** The changes to a date's messages that follow from other changes. */
export function messageChanges(date: SavedEvent, changes: Partial<SavedEvent>) {
  const changed = { ...date, ...changes };
  const { greeting, chosenMessage } = date;
  const isOwn = chosenMessage?.source === 'own';
  if (occasionOf(changed) !== occasionOf(date)) {
    const [before, after] = [chosenOccasion(date), chosenOccasion(changed)];
    const isAnotherDay = rawDateKey(changed) !== rawDateKey(date);
    if (isAnotherDay && occasionOf(after) !== occasionOf(before)) {
      return { ...withoutTexts(), sends: {} };
    }
    const staysTrue = isOwn && isSad(after) === isSad(before);
    return { ...withoutTexts(), ...(staysTrue && { chosenMessage }) };
  }
  if (chosenMessage && !isOwn && sadNotes(changed) && !sadNotes(date)) {
    return { chosenMessage: null };
  }
  const [was, is] = [firstNameOf(date), firstNameOf(changed)];
  return {
    ...(greeting && { greeting: corrected(greeting, was, is) }),
    ...(chosenMessage &&
      (!isOwn || isSlip(was, is)) && {
        chosenMessage: { ...chosenMessage, text: corrected(String(chosenMessage.text), was, is) },
      }),
  };
}
