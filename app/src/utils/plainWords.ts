/** How much of a title or name is read: some patterns take the square of a text's length. */
const longestRead = 1000;

export const isTooLongToRead = (title: string): boolean => title.length > longestRead;

/** Notes as lower-case words with one space between them; they are read to their end. */
export const wordsInNotes = (notes: string): string =>
  notes
    .toLowerCase()
    .replace(/’/g, "'")
    .replace(/[^\p{Alphabetic}\p{N}'&+]+/gu, ' ')
    .trim();

/** The same for a title or name: "mom's b day" for "Mom’s B-day!" */
export const plainWords = (title: string): string => wordsInNotes(title.slice(0, longestRead));

/** A pattern for whole words in such a text; "~" stands for any letters of a word. */
export const wordPattern = (...phrases: string[]) =>
  new RegExp(`(?<!\\S)(?:${phrases.join('|').replaceAll('~', '\\S*')})(?!\\S)`, 'u');
