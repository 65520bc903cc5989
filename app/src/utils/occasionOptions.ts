/**
 * Every occasion: the key that code compares, the name in documents, the label on screens, and
 * whether it comes back every year if nobody has said so.
 */
export const ALL_OCCASION_OPTIONS = [
  { value: 'birthday', storedName: 'Birthday', label: 'Birthday', icon: '🎂', isYearly: true },
  {
    value: 'workAnniversary',
    storedName: 'Work anniversary',
    label: 'Work anniversary',
    icon: '💼',
    isYearly: true,
  },
  {
    value: 'anniversary',
    storedName: 'Anniversary',
    label: 'Anniversary',
    icon: '💍',
    isYearly: true,
  },
  { value: 'graduation', storedName: 'Graduation', label: 'Graduation', icon: '🎓' },
  { value: 'wedding', storedName: 'Wedding', label: 'Wedding', icon: '💕' },
  { value: 'newBaby', storedName: 'New Baby', label: 'New baby', icon: '👶' },
  { value: 'getWell', storedName: 'Get Well', label: 'Get well', icon: '🤒' },
  { value: 'newYear', storedName: 'New Year', label: 'New Year', icon: '🎉', isYearly: true },
  { value: 'christmas', storedName: 'Christmas', label: 'Christmas', icon: '🎄', isYearly: true },
  { value: 'thankYou', storedName: 'Thank You', label: 'Thank you', icon: '🙏' },
  { value: 'congratulations', storedName: 'Congratulations', label: 'Congratulations', icon: '🎊' },
  { value: 'sympathy', storedName: 'Sympathy/Condolence', label: 'Sympathy', icon: '🕊️' },
  {
    value: 'valentinesDay',
    storedName: "Valentine's Day",
    label: "Valentine's Day",
    icon: '❤️',
    isYearly: true,
  },
  { value: 'meeting', storedName: 'Meeting', label: 'Meeting', icon: '📅', onlyForDates: true },
  {
    value: 'holiday',
    storedName: 'Holiday',
    label: 'Holiday',
    icon: '🎊',
    isYearly: true,
    onlyForDates: true,
  },
] as const;

export type OccasionOption = (typeof ALL_OCCASION_OPTIONS)[number];
export type OccasionKey = OccasionOption['value'];

/** The occasions that a person can have. */
export const OCCASION_OPTIONS = ALL_OCCASION_OPTIONS.filter(
  (option) => !('onlyForDates' in option),
);

export const OCCASION_LABELS: Readonly<Record<string, string>> = Object.fromEntries(
  ALL_OCCASION_OPTIONS.map(({ value, label }) => [value, label]),
);

/** Normalizes an occasion for comparing: imports, documents and users spell it differently. */
export function plainOccasion(text: unknown): string {
  return String(text ?? '')
    .toLowerCase()
    .replace(/[\s_-]+/g, '');
}

/** Other words for a birthday, in all languages that the date form offers. */
export const BIRTHDAY_WORDS = [
  'bday',
  'geburtstag',
  'cumpleaños',
  'anniversaire',
  'compleanno',
  'aniversário',
];

const optionsByText = new Map<string, OccasionOption>([
  ...ALL_OCCASION_OPTIONS.flatMap((option): [string, OccasionOption][] => [
    [plainOccasion(option.value), option],
    [plainOccasion(option.storedName), option],
  ]),
  ...BIRTHDAY_WORDS.map((word): [string, OccasionOption] => [word, ALL_OCCASION_OPTIONS[0]]),
]);

/** Finds an occasion by key, stored name, label or another word for it, in any spelling. */
export function occasionOption(text: unknown): OccasionOption | null {
  return optionsByText.get(plainOccasion(text)) ?? null;
}

export function canonicalOccasionKey(text: unknown): OccasionKey | null {
  return occasionOption(text)?.value ?? null;
}

/** Whether a listed occasion comes back every year if nobody has said so. */
export const isYearlyOption = (text: unknown): boolean =>
  'isYearly' in (occasionOption(text) ?? {});

/** Birthdays and anniversaries of every kind, also in the user's own words. */
export const isAnnualOccasionType = (type: unknown): boolean =>
  /birthday|anniversary/.test(plainOccasion(type));

/** Two texts name the same occasion when these are equal. */
export const occasionId = (text: unknown): string =>
  canonicalOccasionKey(text) ?? plainOccasion(text);

/** "birthday" for the "Belated birthday" that late wishes are for. */
export const withoutBelated = (occasion: string): string => occasion.replace(/^belated /i, '');

/** The first entry of a list that names the same occasion. */
export function findSameOccasion(text: unknown, list: readonly string[]): string | null {
  return (
    (plainOccasion(text) && list.find((entry) => occasionId(entry) === occasionId(text))) || null
  );
}

/** Keeps a document's own spelling of an occasion when the same one is chosen again. */
export function keepStoredOccasionName(chosen: string, stored?: string | null): string {
  const same = plainOccasion(chosen) !== 'custom' && findSameOccasion(stored, [chosen]);
  return same && stored ? stored : chosen;
}
