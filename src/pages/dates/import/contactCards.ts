import { type DateKey, keyOfParts } from '#rules/civilDate.ts';
import { MAX_OCCASION_YEAR, MIN_OCCASION_YEAR } from '#rules/occasionDateRule.ts';
import { occasionInWords } from '#rules/occasionWords.ts';
import { possessiveName } from '#rules/textForms.ts';
import type { ImportEntry } from './importEntry.ts';
import {
  cleanText,
  decodeVCardValue,
  readVCards,
  splitUnquoted,
  type VCardProperty,
} from './vCardLines.ts';

type CardDate = { type: 'birthday' | 'anniversary'; date: DateKey; dateYearKnown: boolean };
type Day = Omit<CardDate, 'type'>;

/** Placeholder for a missing year; a leap year, so that February 29 is valid. */
const PLACEHOLDER_YEAR = 2000;
/** Address books write this year when the real one is unknown. */
const OMITTED_YEAR = 1604;

const dayForms = [
  /^(\d{4})-?(\d\d)-?(\d\d)(?=[T\s]|$)/,
  /^(\d{4})[-/.](\d\d?)[-/.](\d\d?)(?=[T\s]|$)/,
  /^(--)(\d\d)-?(\d\d)(?=[T\s]|$)/,
];

function readVCardDate(text: string, params?: VCardProperty['params']): Day | undefined {
  const form = dayForms.map((form) => form.exec(text.trim())).find(Boolean);
  if (!form) return;
  const [year = 0, month = 0, day = 0] = form.slice(1).map(Number);
  if (month < 1 || month > 12 || day < 1 || day > 31) return;
  const dateYearKnown =
    year >= MIN_OCCASION_YEAR &&
    year <= MAX_OCCASION_YEAR &&
    year !== OMITTED_YEAR &&
    !params?.has('X-APPLE-OMIT-YEAR');
  const date = keyOfParts({ year: dateYearKnown ? year : PLACEHOLDER_YEAR, month, day });
  return { date, dateYearKnown };
}

const ANNIVERSARY_PROPERTIES = new Set([
  'ANNIVERSARY',
  'X-ANNIVERSARY',
  'X-MS-ANNIVERSARY',
  'X-EVOLUTION-ANNIVERSARY',
  'X-KADDRESSBOOK-X-ANNIVERSARY',
]);
const ANDROID_CONTACT_EVENT = 'vnd.android.cursor.item/contact_event';
/** Not of a death, a divorce or a job. */
const isAnniversary = (label = '') => occasionInWords(label) === 'anniversary';

/** "vnd.android.cursor.item/contact_event;2014-03-11;1;;": kind 1 is an anniversary, 0 has a label. */
function androidAnniversary(property: VCardProperty): Day | undefined {
  const pieces = splitUnquoted(decodeVCardValue(property), ';').map(cleanText);
  const [dataKind, date = '', kind, label] = pieces;
  const isOne = kind === '1' || (kind === '0' && isAnniversary(label));
  return dataKind === ANDROID_CONTACT_EVENT && isOne ? readVCardDate(date) : undefined;
}

function vCardDates(card: VCardProperty[]): CardDate[] {
  const labels = new Map(
    card
      .filter(({ group, name }) => group && name === 'X-ABLABEL')
      .map((label) => [label.group, cleanText(decodeVCardValue(label))]),
  );
  function anniversaryOf(property: VCardProperty): Day | undefined {
    const { group, name, value, params } = property;
    if (name === 'X-ANDROID-CUSTOM') return androidAnniversary(property);
    const isOne =
      ANNIVERSARY_PROPERTIES.has(name) || (name === 'X-ABDATE' && isAnniversary(labels.get(group)));
    return isOne ? readVCardDate(value, params) : undefined;
  }
  const birthday = card
    .filter(({ name }) => name === 'BDAY')
    .map(({ value, params }) => readVCardDate(value, params))
    .find(Boolean);
  const anniversaries = card.flatMap((property) => anniversaryOf(property) ?? []);
  return [
    ...(birthday ? [{ type: 'birthday' as const, ...birthday }] : []),
    ...anniversaries.map((day) => ({ type: 'anniversary' as const, ...day })),
  ];
}

/** The card's display name, or the best fallback for it. */
function vCardDisplayName(card: VCardProperty[]): string {
  const valuesOf = (name: string) =>
    card.filter((property) => property.name === name).map(decodeVCardValue);
  const filled = (name: string) => valuesOf(name).find((value) => cleanText(value)) ?? '';
  const firstOf = (name: string, sign: string) =>
    cleanText(splitUnquoted(filled(name), sign)[0] ?? '');
  const [family = '', given = ''] = splitUnquoted(valuesOf('N')[0] ?? '', ';').map(cleanText);
  return (
    cleanText(filled('FN')) ||
    [given, family].filter(Boolean).join(' ') ||
    firstOf('NICKNAME', ',') ||
    firstOf('ORG', ';')
  );
}

/** The birthdays and anniversaries in a vCard file. Throws if it isn't one. */
export function parseVCardFile(text: string): { contacts: number; entries: ImportEntry[] } {
  if (!/^\ufeff?BEGIN:VCARD\s*$/im.test(text)) {
    throw new Error('This is not a contacts (.vcf) file');
  }
  const cards = readVCards(text);
  const entries = new Map<string, ImportEntry>();
  for (const card of cards) {
    const contactName = vCardDisplayName(card);
    if (!contactName) continue;
    for (const day of vCardDates(card)) {
      const key = [day.type, contactName.toLowerCase(), day.date].join('|');
      if (entries.has(key)) continue;
      const title = `${possessiveName(contactName)} ${day.type}`;
      const source = 'contacts';
      entries.set(key, { ...day, title, contactName, yearly: true, description: '', source });
    }
  }
  return { contacts: cards.length, entries: [...entries.values()] };
}
