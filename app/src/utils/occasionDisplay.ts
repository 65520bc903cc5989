import { type OccasionKey, occasionOption, plainOccasion } from './occasionOptions.ts';

type NamedOccasion = {
  eventType?: string | null;
  type?: string | null;
  occasion?: string | null;
  name?: string | null;
  title?: string | null;
  occasionLabel?: string | null;
};

export type OccasionDisplay = {
  key: OccasionKey | 'custom';
  label: string | null;
  icon: string;
  /** Selects the message templates: an occasion key, or the text of a custom occasion. */
  greetingOccasion: string;
};

const GENERIC_OCCASION_TYPES = new Set(['', 'event', 'other', 'occasion', 'date']);

const TITLE_OCCASIONS: [RegExp, OccasionKey][] = [
  [/work[ -]anniversary/i, 'workAnniversary'],
  [/anniversary/i, 'anniversary'],
  [/birthday/i, 'birthday'],
  [/wedding/i, 'wedding'],
  [/graduation/i, 'graduation'],
];

/** The occasion that a title names, as "Ann's 40th birthday" does. */
export const occasionInTitle = (title: string): OccasionKey | undefined =>
  TITLE_OCCASIONS.find(([words]) => words.test(title))?.[1];

/** The title can be more accurate than the type, which is often just the form's default. */
function refinedByTitle(type: string, title: string) {
  const option = occasionOption(type);
  const inTitle = occasionInTitle(title);
  const titleSaysMore =
    option?.value === 'birthday' ||
    (option?.value === 'anniversary' && inTitle === 'workAnniversary') ||
    GENERIC_OCCASION_TYPES.has(plainOccasion(type));
  return (titleSaysMore && occasionOption(inTitle)) || option;
}

export function capitalized(text: string): string {
  const trimmed = text.trim();
  return trimmed.charAt(0).toUpperCase() + trimmed.slice(1);
}

export function occasionDisplay(event: NamedOccasion): OccasionDisplay {
  const type = event.eventType?.trim() || event.type?.trim() || event.occasion?.trim() || '';
  const option = refinedByTitle(type, event.name || event.title || '');
  if (option) {
    const { value, label, icon } = option;
    return { key: value, label, icon, greetingOccasion: value };
  }
  const plain = plainOccasion(type);
  const words =
    plain === 'custom' ? event.occasionLabel : !GENERIC_OCCASION_TYPES.has(plain) && type;
  const label = capitalized(words || '');
  return { key: 'custom', label: label || null, icon: '📌', greetingOccasion: label };
}

export function occasionTypeLabel(type?: string | null): string {
  return occasionDisplay({ eventType: type }).label ?? '';
}

/** An occasion's label inside a sentence: lower case, except for the names of holidays. */
export const occasionInSentence = (label: string): string =>
  /^(Christmas|Valentine|New Year)/.test(label) ? label : label.toLowerCase();
