import { formatDateKey } from '#rules/dateLabels.ts';
import { readyFirstName } from '#rules/messages/readyMessage.ts';
import { readyOccasionKey, readyPersonName } from '#rules/messages/readyOccasion.ts';
import type { ReadyOccasion } from '#rules/messages/readyTemplates.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { isName } from '#rules/occasionWords.ts';
import type { DateFields } from '../../../utils/dates/changeDates.ts';
import type { AiDraftRequest } from '../../../utils/greetings/aiDrafts.ts';

const instructions: { [occasion in ReadyOccasion]?: string } = {
  birthday:
    ' Create a warm birthday message without referencing the date number as an age or milestone unless explicitly stated elsewhere.',
  anniversary:
    ' Create a message celebrating this special milestone without interpreting date numbers as years or counts.',
  sympathy: ' Create a respectful and comforting message.',
  wedding: ' Create a message celebrating their marriage.',
  newBaby: ' Create a message celebrating the new arrival.',
  getWell: ' Create a supportive message for recovery.',
  meeting: ' Create a professional and concise message.',
};

/** The person in a title like "Birthday for Ann" or "Ann, birthday". */
function besideOccasion(title: string): string {
  const after = /(?:birthday|bday|anniversary|graduation|wedding)(?: for| of| -|:)? (.+)/i.exec(
    title,
  );
  const rest =
    after?.[1] ?? title.replace(/[\s:,-]*(?:birthday|bday|anniversary|graduation|wedding)$/i, '');
  return /^\p{Lu}/u.test(rest) && rest !== title && isName(rest) ? rest : '';
}

/** The AI draft request for a new date; nothing is written to somebody without a known name. */
export function draftRequest(date: DateFields): AiDraftRequest | undefined {
  const { name = '', greetingStyle = 'friendly', language, notes } = date;
  const kind = readyOccasionKey(date);
  const named = readyPersonName(date) || (kind === 'sympathy' ? '' : besideOccasion(name));
  if (!readyFirstName(named)) return;
  const occasion = occasionToWrite(date);
  const repeats = date.recurrence === 'yearly' ? 'yearly' : 'one-time';
  return {
    occasion,
    recipient: named,
    style: greetingStyle,
    language: language === 'english' ? undefined : language,
    additionalContext: [
      `This is for a ${repeats} ${occasion} on ${formatDateKey(date.rawDate, 'long')}.`,
      instructions[kind],
      notes?.trim() && ` Relationship/personal context: ${notes.trim()}`,
      ' IMPORTANT: Do not interpret the date number as a count, age, or milestone year unless explicitly stated.',
    ]
      .filter(Boolean)
      .join(''),
  };
}
