/** A text as lower-case words with one space between them: "mom's b day" for "Mom’s B-day!" */
export const plainWords = (text: string): string =>
  text
    .slice(0, 1000)
    .toLowerCase()
    .replace(/’/g, "'")
    .replace(/[^\p{Alphabetic}\p{N}'&+]+/gu, ' ')
    .trim();

/** A pattern for whole words in such a text; "~" stands for any letters of a word. */
export const wordPattern = (...phrases: string[]) =>
  new RegExp(`(?<!\\S)(?:${phrases.join('|').replaceAll('~', '\\S*')})(?!\\S)`, 'u');
