import type { ReadyOccasion } from './messages/readyTemplates.ts';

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

const someone =
  'baby|twins?|kids?|child|son|daughter|mom|mum|mother|dad|father|parents?|grand~|wife|husband|partner|girlfriend|boyfriend|brother|sister|aunt|uncle|cousin|niece|nephew|friend|boss|neighbou?r|teacher|dog|cat|pet';

/** A birthday that isn't called one: "Mom's 60th", "Surprise party". */
const festive = words(
  'party|dinner|lunch|brunch|bbq|picnic|celebration|surprise|cake|turn~|(?:big|special) day',
  "\\d+(?:st|nd|rd|th)|~'s? (?:\\d+|day)",
);

/**
 * What a title or a custom occasion says; the first match counts. "other" are days without messages
 * of their own. They are listed because some sound like an occasion that has them, as a baby shower
 * does, and because many are saved with "Birthday" still chosen in the form.
 */
const SAID: [ReadyOccasion, RegExp][] = [
  [
    'sympathy',
    words(
      "death(?! (?:valley|star|metal|by))|died|deceased|passed ?away|passing of|~'s? (?:passing|wake)|rest in peace",
      'funerals?|burial|cremation|celebration of life|memorial(?! (?:day|weekend|hospital|church|school|library|park|stadium))',
      "miscarriage|still ?birth|stillborn|(?:baby|child|infant|pregnancy|family|our|my|~'s?) loss",
      `(?:loss of|lost) (?:(?:an?|my|our|the|his|her|their) )?(?:${someone})(?! (?:tooth|teeth|weight))`,
      'condolences?|sympathy|bereave~|in (?:loving )?memory of|yahrzeit',
      'angelversary|heavenly (?:birthday|b ?day)|in heaven|rainbow bridge',
    ),
  ],
  ['workAnniversary', words('(?:work|job) ?anniversary|workiversary')],
  [
    'birthday',
    words('birthdays?|b ?day|geburtstag|cumpleaños|anniversaire|compleanno|aniversário'),
  ],
  [
    'anniversary', // Of a marriage.
    words(
      '(?:wedding|marriage) anniversary|anniversary of ~ (?:wedding|marriage)',
      "(?:^|(?:our|my|their|the|happy|silver|golden|years?|yrs?|first|\\d~|~'s?|~[^is]s|(?:and|&|\\+) ~) )anniversary(?! of )",
    ),
  ],
  ['other', words('~anniversary|~ shower|~ (?:counseling|therapy)|retirement home')],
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
  ['valentinesDay', words("valentine'?s?(?: ?day)?")],
  ['meeting', words('meeting')],
  [
    'other',
    words(
      'surgery|operation|procedure|biopsy|ultrasound|chemo~|rehab|detox|sober|sobriety|hospice|stroke|~ attack|accident',
      'dentist|checkup|appointment|appt|exam|interview|court ~|hearing|deadline|taxes|inspection|flight|vacation',
      'loss|lost|grief|suicide|^wake$|wake for|grave|ashes|missing|remember~|without|put ~ (?:down|to sleep)|mass for|unveiling',
      'divorced?|separation|break ?up|layoff|fired|eviction|quit ~|~ reveal',
      "(?:angel|first|last|moving|tax|memorial|labor|veterans|independence|mother'?s'?|father'?s'?) day",
      '~ (?:trip|date|test|tooth|club|rent|due|change|game|concert|night|weekend)',
      'engagement|adoption|housewarming|reunion|baptism|christening|~ mitzvah',
      'halloween|passover|ramadan|eid|nowruz|holi|juneteenth|day of ~',
    ),
  ],
  // "Dad's heart attack", but not "Dad's party" or "Tom's wife".
  ['other', new RegExp(`'s? (?!.*(?:${festive.source}|${words(someone).source}))`, 'u')],
];

/** "Rip Taylor" is a name, "Rip bella" isn't. */
const restInPeace = /(?<!\p{L})(?:RIP|R\.I\.P)(?!\p{L})|^rip |^Rip \p{Ll}/u;

export function occasionInWords(text: string): ReadyOccasion | undefined {
  if (restInPeace.test(text)) return 'sympathy';
  const plain = plainWords(text);
  return SAID.find(([, said]) => said.test(plain))?.[0];
}

/** Whether a title says what happens on the day, and not just whose day it is. */
export const saysOccasion = (title: string): boolean =>
  occasionInWords(title) !== undefined || festive.test(plainWords(title));

/** Whether a title can be somebody's name. "My wife" and "Surprise party" can't. */
export const isName = (title: string): boolean =>
  title !== '' &&
  !/^(?:[Mm]y|[Oo]ur)(?: |$)|^[Tt]he \p{Ll}|['’]s?(?: |$)/u.test(title) &&
  !saysOccasion(title);

const held = words(
  'anniversary|birthday|funerals?|memorial|burial|celebration|service|wake|yahrzeit',
);

/** Whether a day of loss can be said to be "tomorrow": a memorial can, "Tom's death" can't. */
export const isHeld = (text: string): boolean => held.test(plainWords(text));
