import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { COLLEAGUES, FAMILY, FRIENDS, PARTNERS } from './relationshipWords.ts';
import { POSSESSIVE } from './textForms.ts';

/** A text as lower-case words with one space between them: "workAnniversary", "Mom’s B-day!" */
export const plainWords = (text: string): string =>
  text
    .slice(0, 200)
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .toLowerCase()
    .replace(/’/g, "'")
    .replace(/[^\p{L}\p{N}'&+]+/gu, ' ')
    .trim();

/** A pattern for whole words in such a text; "~" stands for any letters of a word. */
const words = (...phrases: string[]) =>
  new RegExp(`(?<!\\S)(?:${phrases.join('|').replaceAll('~', '\\S*')})(?!\\S)`, 'u');

const someone = `${PARTNERS}|${FAMILY}|${FRIENDS}|(?:grand|god|step)~|baby|twins?|dog|cat|pet`;

/**
 * What a title or a custom occasion says; the first match counts. "other" are days that only sound
 * like an occasion with messages, as a baby shower does.
 */
const OCCASIONS: [ReadyOccasion, RegExp][] = [
  [
    'sympathy',
    words(
      "death(?! (?:valley|metal))|died|deceased|passed(?: ?away|$)|passing(?= of | anniversary|$)|~'s? wake|wake for",
      'funerals?|burial|cremation|celebration of life|memorial(?! (?:day|weekend|hospital|church|school|library|park|stadium))',
      "miscarriage|still ?birth|stillborn|(?:baby|child|infant|pregnancy|our|my|~'s?) loss",
      `(?:loss of|lost|losing) (?:~ )?(?:${someone})(?! (?:tooth|teeth|weight))`,
      'condolences?|sympathy|bereave~|in (?:loving )?memory of|yahrzeit|rest in peace|in heaven',
      'angelversary|angel day|heavenly b(?:irth| )?day|rainbow bridge',
    ),
  ],
  ['workAnniversary', words('(?:work|job) ?anniversary|workiversary')],
  [
    'birthday',
    words(
      'birthdays?|b ?day|geburtstag|cumpleaños|compleanno|anniversaire(?! de mariage)|aniversário(?! de casamento)',
    ),
  ],
  [
    'anniversary', // Of a marriage: "Our anniversary" and "Smiths anniversary", not "Business anniversary".
    words(
      '(?:wedding|marriage) anniversary',
      "(?:^|(?:our|my|their|happy|first|silver|golden|years?|\\d~|~'s?|~[^is]s|(?:and|&|\\+) ~) )anniversary(?! of )",
    ),
  ],
  ['other', words('~anniversary|~ shower|marriage counseling|retirement home')],
  ['graduation', words('graduat~|grad party')],
  ['wedding', words('wedding|marriage')],
  ['newBaby', words('new ?baby|newborn')],
  ['retirement', words('retire~')],
  ['getWell', words('get ?well|recover~')],
  ['holiday', words('holidays?|thanksgiving|hanukkah|diwali|easter')],
  ['thankYou', words('thank ?you|thanks')],
  ['congratulations', words('congrat~|promotion')],
  ['christmas', words('christmas|xmas')],
  ['newYear', words("new ?year'?s?")],
  ['valentinesDay', words("valentine'?s")],
  ['meeting', words('meeting')],
];

/** "Rip Taylor" is a name, "Rip bella" isn't. */
const restInPeace = /\b(?:RIP|R\.I\.P|rip)\b|^Rip \p{Ll}/u;

export function occasionInWords(text: string): ReadyOccasion | undefined {
  if (restInPeace.test(text)) return 'sympathy';
  const plain = plainWords(text);
  return OCCASIONS.find(([, said]) => said.test(plain))?.[0];
}

/** Other days, as people save them with "Birthday" still chosen in the form; first the hard ones. */
const EVENTS = words(
  'surgery|operation|scan|biopsy|chemo~|hospital|hospice|cancer|stroke|attack|accident|sick|rehab|detox|sober|sobriety',
  'loss|lost|gone|left us|grave|ashes|^wake$|mass for|suicide|killed|put down|to sleep|remember~|divorced?|separation|layoff|fired|eviction',
  'appointment|dentist|exam|test|interview|hearing|date|due|rent|taxes|trip|flight|vacation|game|concert|club|night',
  'reunion|engagement|housewarming|baptism|mitzvah|adoption|halloween|passover|ramadan|eid|nowruz|holi',
  '(?:first|last|moving|tax|mothers|fathers|memorial|veterans|labor|independence) day|day of ~',
);

/** A birthday that isn't called one: "Mom's 60th", "Surprise party". */
const festive = words(
  "party|dinner|lunch|brunch|bbq|picnic|celebration|surprise|cake|turns|(?:big|special) day|\\d+(?:st|nd|rd|th)|~'s \\d+",
);

/** "Dad's scan", but not "Dad's boss". */
const possession = new RegExp(
  `${POSSESSIVE.source} (?!.*${words(someone, COLLEAGUES, 'teacher|coach').source})`,
  'u',
);

/** People with the name of a holiday: "Billie Holiday", "Ramadan Ali". */
const namesake = /^\p{Lu}\S+ (?:Holiday|Eid|Ramadan)$|^(?:Eid|Ramadan) \p{Lu}/u;

/** What a date's title says happens; undefined for a name, or for a birthday that isn't called one. */
export function occasionInTitle(title: string): ReadyOccasion | undefined {
  if (namesake.test(title)) return;
  const plain = plainWords(title);
  const isEvent = EVENTS.test(plain) || (possession.test(plain) && !festive.test(plain));
  return occasionInWords(title) ?? (isEvent ? 'other' : undefined);
}

/** Whether a title says what happens on the day, and not just whose day it is. */
export const saysOccasion = (title: string): boolean =>
  occasionInTitle(title) !== undefined || festive.test(plainWords(title));

/** Whether a title can be somebody's name. "My wife" and "Surprise party" can't. */
export const isName = (title: string): boolean =>
  title !== '' &&
  !/^(?:[Mm]y|[Oo]ur)(?: |$)|^[Tt]he \p{Ll}/u.test(title) &&
  !POSSESSIVE.test(title) &&
  !saysOccasion(title);

const held = words(
  'anniversary|birthday|funerals?|memorial|burial|celebration|service|wake|yahrzeit',
);

/** Whether a day of loss can be said to be "tomorrow": a memorial can, "Tom's death" can't. */
export const isHeld = (text: string): boolean => held.test(plainWords(text));
