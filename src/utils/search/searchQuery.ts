/** Earlier phrases of a group weigh more as synonyms. */
const RELATION_SYNONYMS = [
  ['mom', 'mother', 'mum', 'mommy', 'mama'],
  ['dad', 'father', 'daddy', 'papa'],
  ['wife', 'husband', 'partner', 'spouse', 'boyfriend', 'girlfriend'],
  ['friend', 'bestie', 'best friend', 'bff', 'friendship'],
  ['boss', 'coworker', 'colleague', 'manager'],
  ['grandma', 'grandmother', 'granny', 'nana'],
  ['grandpa', 'grandfather', 'granddad', 'grandad'],
  ['sister', 'brother', 'sibling'],
  ['son', 'daughter', 'kid', 'child', 'children'],
];

export const RELATION_WORDS = RELATION_SYNONYMS.flat();
/** They mark pages and queries about a date that was missed. */
export const REPAIR_WORDS = ['forgot', 'forget', 'forgotten', 'missed', 'late', 'belated'];

const SEARCH_SYNONYMS = [
  ...RELATION_SYNONYMS,
  ['christmas', 'xmas', 'holiday'],
  ['new year', 'new years eve', 'nye'],
  ['valentine', 'valentines day'],
  ['graduation', 'grad', 'graduate'],
  ['retirement', 'retire', 'retiring', 'retired'],
  ['birthday', 'bday', 'birth day'],
  ['sympathy', 'condolence', 'loss', 'grief', 'funeral'],
  ['get well', 'get well soon', 'recovery', 'sick'],
  ['thank you', 'thank', 'gratitude', 'appreciation'],
  REPAIR_WORDS,
];

const SEARCH_STOP_WORDS =
  'a an the for to my your our of and in on with me i is it at by from her his him their them'.split(
    ' ',
  );

const SYNONYM_WEIGHT = 0.6;
const SYNONYM_STEP = 0.02;
const MAX_PHRASE_TOKENS = 3;

/** Crude, but pages and queries are stemmed alike: "wishes" matches as "wishe". */
const stemToken = (token: string) => (token.length > 3 ? token.replace(/([^s])s$/, '$1') : token);

/** The words of a text, without accents, apostrophes and plural endings. */
export function searchTokens(text: string): string[] {
  const words = text
    .toLowerCase()
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]|['‘’`]/g, '')
    .replace(/[^a-z0-9]+/g, ' ')
    .replace(/\bco (\w+)/g, 'co$1');
  return words.split(' ').filter(Boolean).map(stemToken);
}

type Phrase = { words: string[]; weight: number };

/** The other phrases of its group, for every phrase. */
const synonymsByPhrase = new Map<string, Phrase[]>(
  SEARCH_SYNONYMS.flatMap((group) => {
    const phrases = group.map((phrase, position) => ({
      words: searchTokens(phrase),
      weight: SYNONYM_WEIGHT - SYNONYM_STEP * position,
    }));
    return phrases.map((phrase) => [
      phrase.words.join(' '),
      phrases.filter((other) => other !== phrase),
    ]);
  }),
);

/** A word or known phrase of a query. The last one may be unfinished, so it matches as a prefix. */
export type SearchSegment = { original: string[]; synonyms: Phrase[]; prefix: boolean };

/** Splits a query from the left; the longest known phrase wins. */
export function querySegments(query: string): SearchSegment[] {
  const all = searchTokens(query);
  const meaningful = all.filter((token) => !SEARCH_STOP_WORDS.includes(token));
  const rest = meaningful.length > 0 ? meaningful : all;
  const segments: SearchSegment[] = [];
  while (rest.length > 0) {
    let length = MAX_PHRASE_TOKENS;
    while (length > 1 && !synonymsByPhrase.has(rest.slice(0, length).join(' '))) length--;
    const original = rest.splice(0, length);
    const synonyms = synonymsByPhrase.get(original.join(' ')) ?? [];
    segments.push({ original, synonyms, prefix: rest.length === 0 });
  }
  return segments;
}
