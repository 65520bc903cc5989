import { contactNameKey } from './contactKeys.ts';
import type { ReadyOccasion } from './messages/readyTemplates.ts';
import { BIRTHDAY_WORDS } from './occasionOptions.ts';
import { isName, occasionInTitle, TITLE_WORDS } from './occasionWords.ts';
import { isCalled, isRelative } from './personName.ts';
import { isTooLongToRead, plainWords } from './plainWords.ts';
import { oneSpaced, withoutEmoji } from './textForms.ts';

/** What is counted: birthdays and anniversaries, in all languages that the date form offers. */
export const YEARLY = [
  'birthday|b-day|cumple|(?:(?:work|job|wedding) ?)?anniversary|workiversary',
  'hochzeitstag|anniversaire de mariage',
  ...BIRTHDAY_WORDS,
].join('|');
/** "60th" in those languages. */
export const nth = (count: number | string = '\\d+') =>
  `${count}(?:st|nd|rd|th|er|e|ème|\\.?[º°]|\\.)`;
const NTH = nth();
const WISH = 'happy|alles gute zum|joyeux|bon|feliz|buon';

const NAMED = [YEARLY, ...Object.values(TITLE_WORDS)].join('|');

/** "Ann's 60th birthday", "Ann's wedding", "Ann's 60th", "Ann (birthday)", "Ann birthday" */
const AFTER_NAME = new RegExp(
  `^(.+?)(?:['’]s?(?: ${NTH})? (${NAMED})|['’]s? ${NTH}|((?:,| [-–]| hat)? \\(?)(?:${NTH} )?(${YEARLY})\\)?)$`,
  'iu',
);
/** "Birthday of Ann", "Happy birthday, Ann", "Anniversaire d'Ann" */
const BEFORE_NAME = new RegExp(
  `^(?:(?:${WISH}) )?(?:${NTH} )?(${YEARLY})(?: ?[:,]| [-–]| of| for| von| del?| di| d[ao])?(?: d['’]| )(.+)$`,
  'iu',
);

const FIRST =
  'first|second|third|(?:four|fif|six|seven|eigh|nin|ten|eleven|twelf)th|\\w+(?:ie|een)th';
const NAMELESS = new RegExp(
  `^(?:(?:my|our|mein|unser|mi|mon|notre|meu|silver|golden|surprise|${WISH}|${FIRST}|${NTH}) )*(${YEARLY})$`,
  'iu',
);

export type OccasionTitle = {
  /** As it is written there; empty for "Our anniversary". */
  name: string;
  /** The other way to read it: "Luca" for "Lucas Geburtstag". */
  otherName?: string;
  /** Unknown for "Ann's 60th". */
  occasion?: ReadyOccasion;
};

/** Reads a title that says only whose occasion it is; undefined for "Ann" and "Ann's birthday party". */
export function readOccasionTitle(title: string): OccasionTitle | undefined {
  if (isTooLongToRead(title)) return;
  const plain = oneSpaced(withoutEmoji(title)).replace(
    /^¡|(?: \(\d+\)|(?<=[\p{L}\p{M}\p{N})]))[^\p{L}\p{M}\p{N})]*$/gu,
    '',
  );
  const [, own] = NAMELESS.exec(plain) ?? [];
  if (own) return { name: '', occasion: occasionInTitle(own) };
  const [, before, named] = BEFORE_NAME.exec(plain) ?? [];
  // Not "Birthday dinner"
  if (named && /^[\p{Lu}\p{Lo}]/u.test(named) && isName(named))
    return { name: named, occasion: occasionInTitle(before ?? '') };
  const [, owner, day, between, yearly] = AFTER_NAME.exec(plain) ?? [];
  if (!owner) return;
  const occasion = occasionInTitle(day ?? yearly ?? '');
  // Only right before the occasion: "Lucas Geburtstag", but not "Lucas (birthday)"
  const withoutS = between === ' ' ? owner.replace(/(?<!s)s$/i, '') : owner;
  if (withoutS === owner || isRelative(owner)) return { name: owner, occasion };
  // "Moms", but not "Mums and Dads"
  if (isRelative(withoutS) && !/s /i.test(withoutS)) return { name: withoutS, occasion };
  return { name: owner, otherName: withoutS, occasion };
}

/** Whether a title can be that of a person's date: for Luca also "Lucas Geburtstag" and "Our anniversary". */
export function isTitleFor(person: string, title: string): boolean {
  const { name = title, otherName = name } = readOccasionTitle(title) ?? {};
  return name === '' || isCalled(name, person) || isCalled(otherName, person);
}

/**
 * One of these is the same for "Ann Lee", "Late Ann Lee", "Ann Lee's birthday" and "Ann Lees Geburtstag".
 * Only an s right before the occasion can be read both ways: "Luca's birthday" isn't Lucas's.
 */
export function whoseKeys(title: string): string[] {
  const { name, otherName } = readOccasionTitle(title) ?? {};
  return [name || title, otherName ?? '']
    .filter(Boolean)
    .map((whose) => plainWords(contactNameKey(withoutEmoji(whose))).replace(/^late /, ''));
}
