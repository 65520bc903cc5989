import { contactNameKey } from './contactKeys.ts';
import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { BIRTHDAY_WORDS } from './occasionOptions.ts';
import { isName, occasionInTitle, TITLE_WORDS } from './occasionWords.ts';
import { plainWords } from './plainWords.ts';
import { oneSpaced, withoutEmoji } from './textForms.ts';

const YEARLY = [
  'birthday|b-day|cumple|(?:(?:work|job|wedding) ?)?anniversary|workiversary',
  'hochzeitstag|anniversaire de mariage',
  ...BIRTHDAY_WORDS,
].join('|');
const NTH = '\\d+(?:st|nd|rd|th|e|ème|\\.?[º°]|\\.)';
const WISH = 'happy|alles gute zum|joyeux|bon|feliz|buon';

const NAMED = [YEARLY, ...Object.values(TITLE_WORDS)].join('|');

/** "Ann's 60th birthday", "Ann's wedding", "Ann's 60th", "Ann birthday", "Ann (birthday)" */
const AFTER_NAME = new RegExp(
  `^(.+?)(?:['’]s?(?: ${NTH})? (${NAMED})|['’]s? ${NTH}|(?:,| [-–]| hat)? \\(?(?:${NTH} )?(${YEARLY})\\)?)$`,
  'iu',
);
/** "Birthday of Ann", "Happy birthday, Ann", "Anniversaire d'Ann" */
const BEFORE_NAME = new RegExp(
  `^(?:(?:${WISH}) )?(?:${NTH} )?(${YEARLY})(?: ?[:,]| [-–]| of| for| von| del?| di| d[ao])?(?: d['’]| )(.+)$`,
  'iu',
);

const NAMELESS = new RegExp(`^(?:(?:my|our|silver|golden|${WISH}|${NTH}) )*(${YEARLY})$`, 'iu');

export type OccasionTitle = {
  /** Empty for "Our anniversary". */
  name: string;
  /** Unknown for "Ann's 60th". */
  occasion?: ReadyOccasion;
};

/** Reads a title that says only whose occasion it is; undefined for "Ann" and "Ann's birthday party". */
export function readOccasionTitle(title: string): OccasionTitle | undefined {
  const plain = oneSpaced(withoutEmoji(title)).replace(/^¡|(?: \(\d+\))?[^\p{L}\p{N})]*$/gu, '');
  const [, own] = NAMELESS.exec(plain) ?? [];
  if (own) return { name: '', occasion: occasionInTitle(own) };
  const [, before, named] = BEFORE_NAME.exec(plain) ?? [];
  // Not "Birthday dinner"
  if (named && /^[\p{Lu}\p{Lo}]/u.test(named) && isName(named))
    return { name: named, occasion: occasionInTitle(before ?? '') };
  const [, owner, day, yearly] = AFTER_NAME.exec(plain) ?? [];
  if (owner) return { name: owner, occasion: occasionInTitle(day ?? yearly ?? '') };
}

/** A key that is the same for "Ann Lee", "Late Ann Lee", "Ann Lee's birthday" and "Ann Lees Geburtstag". */
export const whoseKey = (title: string): string =>
  plainWords(contactNameKey(readOccasionTitle(title)?.name || title)).replace(/^late |'?s?$/g, '');
