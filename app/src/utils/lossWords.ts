import { plainWords, wordPattern, wordsInNotes } from './plainWords.ts';
import { PARTNERS, RELATIVES } from './relationshipWords.ts';

/*
 * Words of loss and harm. Beside them nothing cheerful is said, so one too many only costs some
 * warmth, and one too few can hurt.
 */

const BURIALS = [
  '(?:wake|shiva) (?:at|for)|(?<=s )wake',
  'funeral|burial|cremation|celebration of life|sitting shiva',
  'beerdigung|trauerfeier|entierro|enterrement|obsèques|funerale|enterro',
].join('|');
/** Memorials can return every year. */
export const FUNERALS = `${BURIALS}|memorial(?! day)`;

/** Clear enough to tell of a death in notes, too. */
const DIED = [
  'died|deceased|passed (?:away|on|in|peacefully)|rest (?:in peace|easy)',
  'stillborn|born sleeping|no longer with us',
  'gestorben|verstorben~|murió|fallec~|d[eéi]funt[oae]?s?|q ?e ?p ?d|décédée?|decedut[oa]',
  'falec(?:eu|eram|id[oa]s?|imentos?)|morr(?:eu|eram)',
].join('|');

/** "Rip" at the end, since Rip Hall is a name. */
const DEAD = [
  DIED,
  `late (?:${PARTNERS}|${RELATIVES})(?:'?s)?|(?:my|our|the) late`,
  'dead|passed|rip$|in heaven|(?:in|loving) memor~|morte|mort[oa]|forever \\d+|left us',
].join('|');

const DEATHS = [
  DEAD,
  FUNERALS,
  `d \\d{4}|19\\d\\d \\d{4}|(?:rip|miss~|since) (?:you|u|${RELATIVES})`,
  "memorial day|death~|passing|put down|gone|suicide|overdose|killed|would~|~'d|without",
  'laid to rest|rememb~|grave|ashes|cemetery|yahrzeit|kaddish|euthan~|to sleep|goodbye',
  'heavenly b~|angelversary|angel baby|(?<=s )angel day|rainbow bridge',
  'miscarr~|abortion|stillb~|still birth|loss|lost|losing',
  '(?:fehl|tot|stille )geburt~|sternenkind~|fausses? couches?|abortos?',
  'home ?goings?|(?:papa|mama|oma|opa|mutter|vater)s tod|tod (?:von|meine[rs])',
  '(?:todes|sterbe)tag|muert[eoa]|luctuoso|mort (?:de|née?)|décès|yom hashoah|tisha b~|all souls~',
].join('|');

/** What happens on a day, unlike an illness or a divorce. */
const HARMFUL_EVENTS = [
  'chemo~|radiation|dialysis|biopsy|mri|scan|surgery|operation|op|transplant',
  'stroke|heart attack|accident|crash|custody|divorce|due date',
].join('|');

const SEPARATIONS = 'divorced?|separated|separation|split up|broke up|widow~';

const HARMS = [
  HARMFUL_EVENTS,
  SEPARATIONS,
  'cancer~|dementia|diagnos~|hospital|hospice|ex|split|sober|sobriety|rehab',
].join('|');

const DECEASED = wordPattern(DEAD);
const DEATH = wordPattern(DEATHS);
const HARM = wordPattern(HARMS);
const BURIAL = wordPattern(BURIALS);
const SAD_EVENT = wordPattern(FUNERALS, HARMFUL_EVENTS);
const NOTED_DEATH = wordPattern(DIED, BURIALS);
const SEPARATED = wordPattern(SEPARATIONS);

/** "RIP", "† 2021" */
const OBITUARY = /†|\bR\.?I\.?P\b/;
/** How people mark somebody who has died. */
const SIGNS = new RegExp(`[✝⚰⚱🪦🕊💔🥀👼]|^[Ll]ate \\p{Lu}|${OBITUARY.source}`, 'u');

/** Whether a tag says that its person has died: not that they are in a "Loss support group". */
export const saysDeceased = (tag: string): boolean =>
  DECEASED.test(plainWords(tag)) || SIGNS.test(tag);

export const speaksOfDeath = (text: string): boolean =>
  DEATH.test(plainWords(text)) || SIGNS.test(text);

export const speaksOfHarm = (text: string): boolean => HARM.test(plainWords(text));

export const speaksOfLoss = (text: string): boolean => speaksOfDeath(text) || speaksOfHarm(text);

/** Whether a text names something sad that happens once: a funeral or an operation. */
export const namesSadEvent = (text: string): boolean => SAD_EVENT.test(plainWords(text));

/** Whether a text names a funeral, whose day is another one a year later. */
export const namesFuneral = (text: string): boolean => BURIAL.test(plainWords(text));

/** Whether notes tell of a death, be it that of their person or of somebody close to them. */
export const notesOfDeath = (notes: string): boolean =>
  NOTED_DEATH.test(wordsInNotes(notes)) || OBITUARY.test(notes);

export const notesOfSeparation = (notes: string): boolean => SEPARATED.test(wordsInNotes(notes));
