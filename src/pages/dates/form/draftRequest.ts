import { formatDateKey } from '#rules/dateLabels.ts';
import { canonicalOccasionKey, type OccasionKey } from '#rules/occasionOptions.ts';
import type { DateFields } from '../../../utils/dates/changeDates.ts';
import type { AiDraftRequest } from '../../../utils/greetings/aiDrafts.ts';

type Texts = { [occasion in OccasionKey]?: string };

const instructions: Texts = {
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

/** The words that identify an occasion in a title. */
const titleWords: { [occasion in OccasionKey]?: string[] } = {
  birthday: ['birthday', 'bday'],
  anniversary: ['anniversary', 'wedding anniversary'],
  graduation: ['graduation'],
  wedding: ['wedding'],
  newBaby: ['baby', 'newborn'],
};

/** The person named in a title like "Birthday for Ann". */
export function recipientFromTitle(title: string, occasion: OccasionKey | null): string {
  const named = /^(.+?)'s /.exec(title)?.[1] ?? /^[^:]+: (.+)/.exec(title)?.[1];
  if (named) return named;
  for (const word of (occasion && titleWords[occasion]) || []) {
    const after = new RegExp(`${word}\\s*(?:-|:|for)\\s*(.+)`, 'i').exec(title)?.[1];
    const rest = new RegExp(`^${word}(?:[\\s:-]|of )*(.*)`, 'i').exec(title)?.[1]?.trim();
    if (after || rest) return after || rest || '';
  }
  if (occasion === 'meeting') return 'Attendees';
  return title
    .replace(/\b(?:birthday|anniversary|wedding|graduation|celebration)\b/gi, '')
    .replace(/^[\s:,-]+|[\s:,-]+$/g, '');
}

/** The AI draft request for a new date. */
export function draftRequest(date: DateFields): AiDraftRequest {
  const { name = '', contactName, eventType = '', greetingStyle = 'friendly', notes } = date;
  const occasion = canonicalOccasionKey(eventType);
  const repeats = date.recurrence === 'yearly' ? 'yearly' : 'one-time';
  return {
    occasion: eventType,
    recipient: contactName || recipientFromTitle(name, occasion),
    style: greetingStyle,
    additionalContext: [
      `This is for a ${repeats} ${eventType} on ${formatDateKey(date.rawDate, 'long')}.`,
      occasion && instructions[occasion],
      notes?.trim() && ` Relationship/personal context: ${notes.trim()}`,
      ' IMPORTANT: Do not interpret the date number as a count, age, or milestone year unless explicitly stated.',
    ]
      .filter(Boolean)
      .join(''),
  };
}
