/*
 * Finds the dates in a vCard file and turns them into import entries. The text is split into cards
 * made of properties; for each card a display name is worked out, then its birthday, anniversaries
 * and labelled dates are collected and titled with that name. The helpers that read a date return
 * undefined for a value they can't use, so one bad date is left out while the others go on.
 */
import { type DateKey, keyOfParts } from '#rules/civilDate.ts';
import { speaksOfDeath } from '#rules/lossWords.ts';
import { MAX_OCCASION_YEAR, MIN_OCCASION_YEAR } from '#rules/occasionDateRule.ts';
import { occasionInSentence } from '#rules/occasionDisplay.ts';
import { occasionInOwnWords } from '#rules/occasionWords.ts';
import { possessiveName } from '#rules/textForms.ts';
import type { ImportEntry } from './importEntry.ts';
import {
  cleanText,
  decodeVCardValue,
  readVCards,
  splitUnquoted,
  type VCardProperty,
} from './vCardLines.ts';

/**
 * The date is a full key even if dateYearKnown is false; its year is then the placeholder.
 */
type Day = { date: DateKey; dateYearKnown: boolean };
type CardDate = Day & Pick<ImportEntry, 'eventType' | 'recurrence' | 'problem'>;

/** Placeholder for a missing year; a leap year, so that February 29 is valid. */
const PLACEHOLDER_YEAR = 2000;
/** Address books write this year when the real one is unknown. */
const OMITTED_YEAR = 1604;

/**
 * Each form needs exactly three groups, as readVCardDate takes them for year, month and day. The
 * lookahead lets a time follow, but no other text.
 */
const dayForms = [
  /^(\d{4})-?(\d\d)-?(\d\d)(?=[T\s]|$)/,
  /^(\d{4})[-/.](\d\d?)[-/.](\d\d?)(?=[T\s]|$)/,
  /^(--)(\d\d)-?(\d\d)(?=[T\s]|$)/,
];

function readVCardDate(text: string, params?: VCardProperty['params']): Day | undefined {
  const form = dayForms.map((form) => form.exec(text.trim())).find(Boolean);
  if (!form) return;
  // For "--0412" the groups are "--", "04" and "12", which become NaN, 4 and 12. NaN fails the
  // range check below, so the result is 2000-04-12 with an unknown year.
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

const anniversary = { eventType: 'anniversary' };

/**
 * A date under the label that the user gave it. What the label calls a wedding or a graduation was
 * on that day only; everything else comes back each year.
 */
function labelledDate(label = ''): Omit<CardDate, keyof Day> {
  // Address books mark their standard labels: "_$!<Other>!$_".
  const eventType = label.replace(/^_\$!<(.*)>!\$_$/, '$1').replace(/^(?:other)?$/i, 'Other date');
  const occasion = occasionInOwnWords(eventType);
  // Gives the same facts as an ANNIVERSARY property, so that the title is the same too and a
  // repeated day is recognized as a duplicate.
  if (occasion === 'anniversary') return anniversary;
  const problem = 'Not imported: it looks like a day of loss. You can add it yourself.';
  return {
    eventType,
    ...(!occasion && { recurrence: 'yearly' }),
    ...(speaksOfDeath(eventType) && { problem }),
  };
}

/** "vnd.android.cursor.item/contact_event;2014-03-11;1;;": kind 1 is an anniversary, 0 has a label. */
function androidDate(property: VCardProperty): CardDate | undefined {
  const pieces = splitUnquoted(decodeVCardValue(property), ';').map(cleanText);
  const [dataKind, date = '', kind, label] = pieces;
  const day = dataKind === ANDROID_CONTACT_EVENT && readVCardDate(date);
  // Any other kind leaves this false, and the property is skipped.
  const about = kind === '1' ? anniversary : kind === '0' && labelledDate(label);
  return day && about ? { ...day, ...about } : undefined;
}

function vCardDates(card: VCardProperty[]): CardDate[] {
  // A label is a property of its own, tied to its date by a group such as "item1". Collecting the
  // labels first lets them stand before or after the date.
  const labels = new Map(
    card
      .filter(({ group, name }) => group && name === 'X-ABLABEL')
      .map((label) => [label.group, cleanText(decodeVCardValue(label))]),
  );
  function dateOf(property: VCardProperty): CardDate | undefined {
    const { group, name, value, params } = property;
    if (name === 'X-ANDROID-CUSTOM') return androidDate(property);
    const about = ANNIVERSARY_PROPERTIES.has(name)
      ? anniversary
      : name === 'X-ABDATE' && labelledDate(labels.get(group));
    const day = about && readVCardDate(value, params);
    return day ? { ...day, ...about } : undefined;
  }
  // The first readable birthday counts; a malformed one is passed over for a later one.
  const birthday = card
    .filter(({ name }) => name === 'BDAY')
    .map(({ value, params }) => readVCardDate(value, params))
    .find(Boolean);
  return [
    ...(birthday ? [{ ...birthday, eventType: 'birthday' }] : []),
    ...card.flatMap((property) => dateOf(property) ?? []),
  ];
}

/** The card's display name, or the best fallback for it. */
function vCardDisplayName(card: VCardProperty[]): string {
  const valuesOf = (name: string) =>
    card.filter((property) => property.name === name).map(decodeVCardValue);
  // Tests the cleaned value but returns the one before cleaning, which firstOf still has to split.
  const filled = (name: string) => valuesOf(name).find((value) => cleanText(value)) ?? '';
  const firstOf = (name: string, sign: string) =>
    cleanText(splitUnquoted(filled(name), sign)[0] ?? '');
  // "Doe;Jane;;;" puts the family name first; the result is "Jane Doe".
  const [family = '', given = ''] = splitUnquoted(valuesOf('N')[0] ?? '', ';').map(cleanText);
  return (
    cleanText(filled('FN')) ||
    [given, family].filter(Boolean).join(' ') ||
    firstOf('NICKNAME', ',') ||
    firstOf('ORG', ';')
  );
}

/** The birthdays, anniversaries and other dates in a vCard file. Throws if it isn't one. */
export function parseVCardFile(text: string): { contacts: number; entries: ImportEntry[] } {
  if (!/^\ufeff?BEGIN:VCARD\s*$/im.test(text)) {
    throw new Error('This is not a contacts (.vcf) file');
  }
  const cards = readVCards(text);
  const entries = new Map<string, ImportEntry>();
  for (const card of cards) {
    const contactName = vCardDisplayName(card);
    if (!contactName) continue;
    for (const found of vCardDates(card)) {
      const title = `${possessiveName(contactName)} ${occasionInSentence(found.eventType)}`;
      // Several properties can state the same occasion and day; the first one is kept.
      const key = [title.toLowerCase(), found.date].join('|');
      if (entries.has(key)) continue;
      entries.set(key, { ...found, title, contactName, source: 'contacts' });
    }
  }
  // Counts every card, also those without a name or a date.
  return { contacts: cards.length, entries: [...entries.values()] };
}
