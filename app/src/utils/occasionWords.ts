import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { PARTNERS, RELATIVES } from './relationshipWords.ts';
import { POSSESSIVE } from './textForms.ts';

/** A text as lower-case words with one space between them: "mom's b day" for "Mom’s B-day!" */
export const plainWords = (text: string): string =>
  text
    .slice(0, 1000)
    .toLowerCase()
    .replace(/’/g, "'")
    .replace(/[^\p{L}\p{N}'&+]+/gu, ' ')
    .trim();

/** A pattern for whole words in such a text; "~" stands for any letters of a word. */
const words = (...phrases: string[]) =>
  new RegExp(`(?<!\\S)(?:${phrases.join('|').replaceAll('~', '\\S*')})(?!\\S)`, 'u');

const FUNERALS = [
  "(?:wake|shiva) (?:at|for)|(?<='s )wake",
  'funeral|burial|cremation|memorial(?! day)|celebration of life|sitting shiva',
  'beerdigung|trauerfeier|entierro|enterrement|obsèques|funerale|enterro',
].join('|');

/**
 * The occasions that a title can name, the most usual ones in all languages that the date form offers.
 * The first match counts.
 */
const IN_TITLES: [ReadyOccasion, RegExp][] = [
  ['workAnniversary', words('(?:work|job) ?anniversary', 'workiversary')],
  ['anniversary', words('anniversary', 'hochzeitstag', 'anniversaire de mariage')],
  [
    'birthday',
    words('birthdays?|b ?day', 'geburtstag|cumple~|anniversaire|compleanno|aniversário'),
  ],
  ['wedding', words('wedding|marriage', 'hochzeit|boda de|mariage|matrimonio|casamento')],
  ['graduation', words('graduat~')],
  ['retirement', words('retire~')],
  ['holiday', words('holidays?', 'thanksgiving', 'hanukkah', 'diwali', 'easter')],
  ['christmas', words('christmas', 'xmas')],
  ['newYear', words("new ?year'?s?")],
  ['valentinesDay', words("valentine'?s", 'valentine day')],
  [
    'other',
    words(
      "(?:mother|father|women|teacher)'?s'? day|name ?day",
      '~ ?shower|christening|baptism|communion|mitzvah',
    ),
  ],
];

/** The others are too often in titles of other days: "Baby's first birthday", "Thank Ann". */
const IN_OWN_WORDS: typeof IN_TITLES = [
  ...IN_TITLES,
  ['newBaby', words('baby', 'newborn')],
  ['getWell', words('get ?well', 'recover~')],
  ['sympathy', words('sympathy', 'condolences?', 'passed ?away', 'bereave~', FUNERALS)],
  ['thankYou', words('thanks?', 'thank ?you')],
  ['congratulations', words('congrat~', 'promotion')],
  ['meeting', words('meeting')],
];

/** Days that only sound like one of these: an anniversary is of a marriage unless it says of what. */
const OTHERS = words(
  '~ ?shower',
  'counsell?ing',
  "(?<!^|wedding |marriage |silver |golden |work |job |\\d\\S* |years? |our |'s? )anniversary",
  'anniversary of ~',
);

const find = (occasions: typeof IN_TITLES, plain: string) =>
  occasions.find(([, said]) => said.test(plain))?.[0];

export const occasionInTitle = (title: string): ReadyOccasion | undefined =>
  find(IN_TITLES, plainWords(title));

export function occasionInOwnWords(text: string): ReadyOccasion | undefined {
  const plain = plainWords(text);
  return OTHERS.test(plain) ? undefined : find(IN_OWN_WORDS, plain);
}

/** "Rip" at the end, since Rip Hall is a name. */
const DEAD = [
  `late (?:${PARTNERS}|${RELATIVES})(?:'s)?`,
  'died|dead|deceased|passed|rip$|in heaven|(?:in|loving) memor~',
  'gestorben|verstorben~|murió|fallec~|décédée?|morte|faleceu',
].join('|');
const DECEASED = words(DEAD);
const FUNERAL = words(FUNERALS);
const DEATH = words(
  DEAD,
  FUNERALS,
  `d \\d{4}|19\\d\\d \\d{4}|(?:rip|miss~|since) (?:you|${RELATIVES})`,
  "memorial day|death|passing|put down|gone|suicide|overdose|killed|would~|~'d|without",
  'laid to rest|rememb~|grave|ashes|cemetery|yahrzeit|kaddish|euthan~|put to sleep|goodbye',
  "heavenly b~|angelversary|angel baby|(?<='s )angel day|rainbow bridge",
  'miscarriage|abortion|stillb~|still birth|born sleeping|loss|lost|losing',
  'todestag|muerte|luctuoso|mort de|décès',
);
const HARM = words(
  'cancer~|chemo~|radiation|dialysis|dementia|diagnos~|biopsy|mri|scan|surgery|operation|op',
  'transplant|stroke|heart attack|accident|crash|hospital|hospice|due date',
  'widow~|ex|divorced?|separated|split|broke up|custody|sober|sobriety|rehab',
);

/** How people mark somebody who has died. */
const SIGNS = /[†✝⚰⚱🪦🕊💔🥀]|\bR\.?I\.?P\b/u;

/** Whether a tag says that its person has died: not that they are in a "Loss support group". */
export const saysDeceased = (tag: string): boolean =>
  DECEASED.test(plainWords(tag)) || SIGNS.test(tag);

export const speaksOfDeath = (text: string): boolean =>
  DEATH.test(plainWords(text)) || SIGNS.test(text);

export const speaksOfHarm = (text: string): boolean => HARM.test(plainWords(text));

/** Whether a text speaks of loss or harm. A word too many only costs some warmth. */
export const speaksOfLoss = (text: string): boolean => speaksOfDeath(text) || speaksOfHarm(text);

/** Whether a text speaks of something sad that happens once: a funeral or an operation, not a death. */
export function speaksOfSadEvent(text: string): boolean {
  const plain = plainWords(text);
  return FUNERAL.test(plain) || (HARM.test(plain) && !DEATH.test(plain));
}

/** Whether a title can be a name: "sarah", "Mom and Dad", "Juan de la Cruz", "李雷". */
export function isName(title: string): boolean {
  const parts = title.split(' ').filter((part) => /\p{L}/u.test(part));
  const ends = [parts[0] ?? '', parts.at(-1) ?? ''];
  return (
    (parts.length < 2 || ends.every((part) => /[\p{Lu}\p{Lo}\p{sc=Geor}]/u.test(part))) &&
    !/^(?:my|our) |\b(?:party|shower)\b|\b\d|[:/]| - /i.test(title) &&
    !/ (?:at|for|from|in|of|on|to|with) /.test(title) &&
    !POSSESSIVE.test(title) &&
    !occasionInTitle(title) &&
    !speaksOfLoss(title)
  );
}

const DAY = words(
  'anniversary|graduation|wedding|retirement|party|shower|funeral|memorial|~day',
  'christmas|easter|thanksgiving|hanukkah|diwali|new year|\\d+(?:st|nd|rd|th)|~(?:ie|een)th',
);

/** Whether a text names a day: "Mum's sixtieth". */
export const namesDay = (text: string): boolean => DAY.test(plainWords(text));

/** Whether a title may stand for somebody, as "Ann", "My wife" and "Sam's dog" do. */
export const mayBeSomebody = (title: string): boolean =>
  isName(title) || /^(?:my|our) /i.test(title) || POSSESSIVE.test(title);
