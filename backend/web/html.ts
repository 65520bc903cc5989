import { escapeHtml } from '#rules/textForms.ts';

/** Safe HTML, as opposed to text that still has to be escaped. */
export class Html {
  readonly markup: string;
  constructor(markup: string) {
    this.markup = markup;
  }
  toString() {
    return this.markup;
  }
}

type Insert = string | number | Html | Insert[] | false | null | undefined;

function toMarkup(insert: Insert): string {
  if (insert instanceof Html) return insert.markup;
  if (Array.isArray(insert)) return insert.map(toMarkup).join('');
  if (insert === undefined || insert === null || insert === false) return '';
  return escapeHtml(String(insert));
}

/** A template tag that escapes interpolated values, unless they are `Html` already. */
export const html = (texts: TemplateStringsArray, ...inserts: Insert[]) =>
  new Html(texts.map((text, index) => text + toMarkup(inserts[index])).join(''));

/** Text for e-mails: some mail programs ignore `white-space`. */
export const withLineBreaks = (text: string) =>
  new Html(escapeHtml(text).replace(/\r\n?|\n/g, '<br>'));
