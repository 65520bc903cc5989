import { FUNERALS, speaksOfLoss } from './lossWords.ts';
import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { BIRTHDAY_WORDS } from './occasionOptions.ts';
import { plainWords, wordPattern as words } from './plainWords.ts';
import { POSSESSIVE } from './textForms.ts';

/** The occasions that a headline names after their person: "Ann's wedding". */
export const TITLE_WORDS: { [occasion in ReadyOccasion]?: string } = {
  birthday: 'birthday',
  anniversary: 'anniversary',
  workAnniversary: 'work anniversary',
  graduation: 'graduation',
  wedding: 'wedding',
  retirement: 'retirement',
};

/**
 * The occasions that a title can name, the most usual ones in all languages that the date form offers.
 * The first match counts.
 */
const IN_TITLES: [ReadyOccasion, RegExp][] = [
  ['workAnniversary', words('(?:work|job) ?anniversary', 'workiversary')],
  ['anniversary', words('anniversary', 'hochzeitstag', 'anniversaire de mariage')],
  ['birthday', words('birthdays?|b day|cumple|~geburtstag~', ...BIRTHDAY_WORDS)],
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

const onlyNames = (...names: string[]) => new RegExp(`^(?:${names.join('|')})$`);

/** Holidays that fall on another day each year, as people write them; here without apostrophes. */
const MOVING_HOLIDAYS = onlyNames(
  '(?:mothers?|fathers?|grandparents?|boss(?:e?s)?|friendship) day|mothering sunday',
  '(?:mlk|martin luther king(?: jr| junior)?|presidents?|memorial|labou?r) day',
  '(?:columbus|indigenous peoples?|(?:national )?teachers?|teacher appreciation) day',
  'thanksgiving(?: day)?|easter(?: sunday| day)?|good friday|palm sunday|diwali|holi',
  '(?:lunar|chinese) new year|ramadan|eid(?: al (?:fitr|adha))?',
  'hanukkah|passover|rosh hashanah|yom kippur',
);
const FIXED_HOLIDAYS = onlyNames(
  'new years?(?: day| eve)?|epiphany|(?:three|3) kings day|christmas(?: day| eve)?|kwanzaa|nowruz|persian new year',
  '(?:valentines?|(?:international )?womens?|(?:st|saint) patricks?|world teachers?|veterans) day',
  'cinco de mayo|juneteenth|independence day|(?:4th|fourth) of july|halloween',
  'd[ií]a de los muertos|day of the dead',
);

/** "mothers day" for "Mother's Day (US)", "Happy Mothers Day!" and "Mother's Day 2027" */
const plainHoliday = (text: string) =>
  plainWords(text.replace(/\([^()]*\)/g, ''))
    .replaceAll("'", '')
    .replace(/^happy | \d{4}$/g, '');

/** Whether a text is nothing but the name of a holiday that falls on another day next year. */
export const isMovingHoliday = (text: string): boolean => MOVING_HOLIDAYS.test(plainHoliday(text));

/** Whether a text is nothing but the name of a holiday. */
export const isHoliday = (text: string): boolean =>
  isMovingHoliday(text) || FIXED_HOLIDAYS.test(plainHoliday(text));

const GATHERING = words(
  'party|shower|dinner|lunch|brunch|breakfast|drinks|cake|picnic|barbecue|bbq|trip|weekend',
);

/** Whether a title can be a name: "sarah", "Mom and Dad", "Juan de la Cruz", "李雷". */
export function isName(title: string): boolean {
  const parts = title.split(' ').filter((part) => /\p{L}/u.test(part));
  const ends = [parts[0] ?? '', parts.at(-1) ?? ''];
  return (
    (parts.length < 2 || ends.every((part) => /[\p{Lu}\p{Lo}\p{sc=Geor}]/u.test(part))) &&
    !/^(?:my|our) |\b\d|[:/]| - /i.test(title) &&
    !GATHERING.test(plainWords(title)) &&
    !/ (?:at|for|from|in|of|on|to|with) /.test(title) &&
    !POSSESSIVE.test(title) &&
    !occasionInTitle(title) &&
    !isHoliday(title) &&
    !speaksOfLoss(title)
  );
}

const DAY = words(
  ...Object.values(TITLE_WORDS),
  'party|shower|funeral|memorial|~day',
  'christmas|easter|thanksgiving|hanukkah|diwali|new year|\\d+(?:st|nd|rd|th)|~(?:ie|een)th',
);

/** Whether a text names a day: "Mum's sixtieth". */
export const namesDay = (text: string): boolean => DAY.test(plainWords(text)) || isHoliday(text);

/** Whether a title may stand for somebody, as "Ann", "My wife" and "Sam's dog" do. */
export const mayBeSomebody = (title: string): boolean =>
  isName(title) || /^(?:my|our) /i.test(title) || POSSESSIVE.test(title);
