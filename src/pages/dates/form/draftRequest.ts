/*
 * Turns the fields of a date into a request for an AI-written greeting. It first settles who is
 * written to and stops if that yields no first name. Then the occasion, the recurrence, the day,
 * an instruction for the occasion, the trimmed notes and a closing rule about numbers are joined
 * into one context string.
 */
import type { DateFields } from '#rules/dateData.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { resolveRecurrence } from '#rules/eventRecurrence.ts';
import { readyOccasionKey, readyPersonName } from '#rules/messages/readyOccasion.ts';
import type { ReadyOccasion } from '#rules/messages/readyTemplates.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import { readyFirstName } from '#rules/personName.ts';
import type { AiDraftRequest } from '../../../utils/greetings/aiDrafts.ts';

/**
 * An occasion without an entry gives undefined, which the filter in draftRequest drops. Each text
 * starts with a space because the parts are joined without a separator.
 */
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

/** The AI draft request for a new date; nothing is written to somebody without a known name. */
export function draftRequest(date: DateFields): AiDraftRequest | undefined {
  const { greetingStyle = 'friendly', language, notes } = date;
  const recipient = readyPersonName(date);
  if (!readyFirstName(recipient)) return;
  // This is the wording for the sentence; the instruction is looked up under a separate key from
  // readyOccasionKey.
  const occasion = occasionToWrite(date);
  const repeats = resolveRecurrence(date) === 'yearly' ? 'yearly' : 'one-time';
  return {
    occasion,
    recipient,
    style: greetingStyle,
    language: language === 'english' ? undefined : language,
    additionalContext: [
      `This is for a ${repeats} ${occasion} on ${formatDateKey(date.rawDate, 'long')}.`,
      instructions[readyOccasionKey(date)],
      notes?.trim() && ` Relationship/personal context: ${notes.trim()}`,
      ' IMPORTANT: Do not interpret the date number as a count, age, or milestone year unless explicitly stated.',
    ]
      .filter(Boolean)
      .join(''),
  };
}
