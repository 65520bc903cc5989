import { createContext, use } from 'react';

/** A page's phrases in other languages, by language tag. */
export type ForeignPhrases = Record<string, string[]>;

export const ForeignPhrasesContext = createContext<ForeignPhrases | undefined>(undefined);

/**
 * Renders plain text with `lang` and `dir` on the page's foreign phrases. The text itself needs no
 * markup, so it can be copied and put into structured data as it is.
 */
export function WithLanguages({ text }: { text: string }) {
  const phrases = Object.entries(use(ForeignPhrasesContext) ?? {})
    .flatMap(([lang, phrases]) => phrases.map((phrase) => ({ lang, phrase })))
    .filter(({ phrase }) => text.includes(phrase));
  // The longest first, since one phrase may be part of another.
  const [found] = phrases.sort((a, b) => b.phrase.length - a.phrase.length);
  if (!found) return text;
  const start = text.indexOf(found.phrase);
  return (
    <>
      <WithLanguages text={text.slice(0, start)} />
      {/* Right-to-left words are hard to follow across a line break in English text. */}
      <span lang={found.lang} dir="auto" className="rtl:whitespace-nowrap">
        {found.phrase}
      </span>
      <WithLanguages text={text.slice(start + found.phrase.length)} />
    </>
  );
}
