import {
  isDeceased,
  isSad,
  ownerName,
  ownOccasion,
  type ReadyEvent,
  readyOccasionKey,
  readyPersonName,
  titleOf,
} from './messages/readyOccasion.ts';
import { type OccasionKey, occasionOption } from './occasionOptions.ts';
import { nameForOthers } from './personName.ts';
import { oneSpaced } from './textForms.ts';

export type OccasionDisplay = {
  key: OccasionKey | 'custom';
  label: string | null;
  icon: string;
  /** Selects the message templates: an occasion key, or the text of a custom occasion. */
  greetingOccasion: string;
};

export function capitalized(text: string): string {
  const trimmed = text.trim();
  return trimmed.charAt(0).toUpperCase() + trimmed.slice(1);
}

export function occasionDisplay(event: ReadyEvent & { occasion?: unknown }): OccasionDisplay {
  const type = oneSpaced(event.eventType) || oneSpaced(event.type) || oneSpaced(event.occasion);
  const named = { ...event, eventType: type };
  const own = capitalized(ownOccasion(named));
  const occasion = readyOccasionKey(named);
  const option = own ? null : occasionOption(occasion);
  if (option) {
    const { value, label, icon } = option;
    return { key: value, label, icon, greetingOccasion: value };
  }
  const label = own || (occasion === 'retirement' ? 'Retirement' : '');
  return { key: 'custom', label: label || null, icon: '📌', greetingOccasion: label };
}

/** The occasion that a message is written for: a date without one is called by its title. */
export function occasionToWrite(event: ReadyEvent): string {
  const title = titleOf(event);
  // Only their tags or notes say that they have died.
  const isToldElsewhere = isDeceased(event) && !isSad({ eventType: title });
  const person = nameForOthers(ownerName({ ...event, notes: '' }));
  return (
    occasionDisplay(event).greetingOccasion ||
    (isToldElsewhere && (person ? `In memory of ${person}` : 'In memory')) ||
    (title !== readyPersonName(event) && title) ||
    'Other'
  );
}

export function occasionTypeLabel(type?: string | null): string {
  return occasionDisplay({ eventType: type }).label ?? '';
}

/** An occasion's label inside a sentence: lower case, except for the names of holidays. */
export const occasionInSentence = (label: string): string =>
  /^(Christmas|Valentine|New Year)/.test(label) ? label : label.toLowerCase();
