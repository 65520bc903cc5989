import { todayKey } from '#rules/civilDate.ts';
import type { DateFields, SavedEvent } from '#rules/dateData.ts';
import {
  isRecurringEvent,
  normalizeRecurrence,
  resolveRecurrence,
} from '#rules/eventRecurrence.ts';
import { GREETING_LANGUAGES, GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import { isOfMovingHoliday, readyOccasionKey } from '#rules/messages/readyOccasion.ts';
import {
  ALL_OCCASION_OPTIONS,
  canonicalOccasionKey,
  keepStoredOccasionName,
  plainOccasion,
} from '#rules/occasionOptions.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { changesOf } from '../../../utils/edits.ts';

/** The form's values; a "custom" option is paired with a free-text field. */
export type DateFormValues = {
  name: string;
  contactName: string;
  /** YYYY-MM-DD, or empty. */
  date: string;
  /** The date as typed in plain English; `date` stays empty until that is parsed. */
  dateText: string;
  eventType: string;
  customOccasion: string;
  greetingStyle: string;
  customStyle: string;
  language: string;
  /** Empty until the user chooses; see `startingRecurrence`. */
  recurrence: string;
  recurrenceCustomDays: string;
  notes: string;
};

export const emptyDateForm: DateFormValues = {
  name: '',
  contactName: '',
  date: '',
  dateText: '',
  eventType: 'birthday',
  customOccasion: '',
  greetingStyle: 'friendly',
  customStyle: '',
  language: 'english',
  recurrence: '',
  recurrenceCustomDays: '',
  notes: '',
};

const custom = { value: 'custom', label: 'Custom...' };

export const occasionChoices = [...ALL_OCCASION_OPTIONS, custom];
export const styleChoices = [...GREETING_STYLES, custom];
/** The languages offered for a date; the message editor offers more. */
export const languageChoices = GREETING_LANGUAGES.filter(({ value }) =>
  ['english', 'spanish', 'french', 'german', 'italian', 'portuguese'].includes(value),
);

export const recurrenceChoices = [
  { value: 'yearly', label: 'Yearly' },
  { value: 'quarterly', label: 'Quarterly (every 3 months)' },
  { value: 'monthly', label: 'Monthly' },
  { value: 'weekly', label: 'Weekly' },
  { value: 'custom', label: 'Custom (days)' },
  { value: 'one-time', label: 'One-time' },
];

const usualCustomDays = 14;

/** Form values for a stored date; missing fields get the defaults of a new one. */
export function dateToForm(event: SavedEvent): DateFormValues {
  const type = event.eventType || event.type || emptyDateForm.eventType;
  const occasion = canonicalOccasionKey(type);
  const ownLabel = plainOccasion(type) === 'custom' ? event.occasionLabel : type;
  const style = event.greetingStyle || emptyDateForm.greetingStyle;
  const isKnownStyle = styleChoices.some(({ value }) => value === style);
  const chosen = normalizeRecurrence(event.recurrence) ?? '';
  const recurrence = chosen === 'one-time' && isRecurringEvent(event) ? '' : chosen;
  const customDays = /^custom:(\d+)$/.exec(recurrence)?.[1];
  return {
    name: event.name || event.title || '',
    contactName: event.contactName ?? '',
    date: rawDateKey(event) ?? '',
    dateText: '',
    eventType: occasion ?? 'custom',
    customOccasion: occasion ? '' : (ownLabel ?? ''),
    greetingStyle: isKnownStyle ? style : 'custom',
    customStyle: isKnownStyle ? '' : style,
    language: event.language || emptyDateForm.language,
    recurrence: customDays ? 'custom' : recurrence,
    recurrenceCustomDays: customDays ?? String(event.recurrenceCustomDays || usualCustomDays),
    notes: event.notes ?? '',
  };
}

/** What the form says of whose date it is, and of which occasion. */
const formToOccasion = (form: DateFormValues, stored?: SavedEvent) => ({
  name: form.name.trim() && form.name,
  contactName: form.contactName.trim(),
  eventType:
    form.eventType === 'custom'
      ? form.customOccasion.trim()
      : keepStoredOccasionName(form.eventType, stored?.eventType),
});

/**
 * How a date repeats until the user chooses: as its occasion does. A day that has passed is yearly,
 * and so is a custom occasion, unless the date was saved as a one-time one or is Mother's Day or the like.
 */
export function startingRecurrence(form: DateFormValues, stored?: SavedEvent) {
  const occasion = formToOccasion(form, stored);
  const isOver = form.date !== '' && form.date < todayKey();
  const isUnknown = form.eventType === 'custom' && readyOccasionKey(occasion) === 'other';
  const isOnce =
    isOfMovingHoliday(occasion) || (stored && resolveRecurrence(stored) === 'one-time');
  const mayReturn = (isOver || isUnknown) && !isOnce;
  return mayReturn ? 'yearly' : resolveRecurrence(occasion);
}

/** The fields to save; `stored` is the date being edited. */
export function formToDate(form: DateFormValues, stored?: SavedEvent) {
  const { date, dateText, customOccasion, customStyle, ...fields } = form;
  const { greetingStyle } = fields;
  const days = Number(form.recurrenceCustomDays) || usualCustomDays;
  const occasion = formToOccasion(form, stored);
  const recurrence = form.recurrence || startingRecurrence(form, stored);
  const isChosen = form.recurrence || recurrence !== resolveRecurrence(occasion);
  return {
    ...fields,
    ...occasion,
    rawDate: date && `${date}T12:00:00Z`,
    greetingStyle: (greetingStyle === 'custom' && customStyle) || greetingStyle,
    recurrence: recurrence === 'custom' ? `custom:${days}` : isChosen ? recurrence : undefined,
    recurrenceCustomDays: days,
    ...(form.recurrence && { isRecurring: form.recurrence !== 'one-time' }),
  } satisfies DateFields;
}

/** The fields of a saved date that the form changes. */
export const dateChanges = (form: DateFormValues, stored: SavedEvent) =>
  changesOf(formToDate(dateToForm(stored), stored), formToDate(form, stored));

const longestName = 100;
const longestOccasion = 50;

/** Validates a new date and returns the error message, if any. */
export function newDateProblem({ name, date, eventType, customOccasion }: DateFormValues) {
  const occasion = customOccasion.trim();
  if (!name.trim()) {
    return 'Please give this date a name (e.g., "Mom\'s birthday" or "Sam\'s work anniversary").';
  }
  if (name.trim().length > longestName) {
    return 'That name is a bit long. Please keep it under 100 characters.';
  }
  if (!date) return 'When is it? Try typing "Tomorrow", "Dec 25", or pick a date.';
  if (eventType !== 'custom') return;
  if (!occasion) return 'Name this occasion, for example "Team offsite".';
  if (occasion.length > longestOccasion) {
    return 'That type is a bit long. Please keep it under 50 characters.';
  }
}
