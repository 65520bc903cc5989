/**
 * Titles and names are cut before they are read, since some patterns take the square of a text's length.
 * What is saved is never cut: a longer title stays as it is.
 */
export const legible = (title: string): string => title.slice(0, 1000);

/** Notes as lower-case words with one space between them; they are read to their end. */
export const wordsInNotes = (notes: string): string =>
  notes
    .toLowerCase()
    .replace(/’/g, "'")
    .replace(/[^\p{Alphabetic}\p{N}'&+]+/gu, ' ')
    .trim();

/** The same for a title or name: "mom's b day" for "Mom’s B-day!" */
export const plainWords = (title: string): string => wordsInNotes(legible(title));

/** A pattern for whole words in such a text; "~" stands for any letters of a word. */
export const wordPattern = (...phrases: string[]) =>
  new RegExp(`(?<!\\S)(?:${phrases.join('|').replaceAll('~', '\\S*')})(?!\\S)`, 'u');
