export type Inline =
  | string
  | { bold: string }
  | { label: string; to: string }
  /** From a cross or check mark to the end of the line. */
  | { marked: string };

/** Tokens don't nest, and the earliest one wins. */
const syntaxes = {
  guide: /\*\*(?<bold>[^*]+)\*\*|\[(?<label>[^\]]+)\]\((?<to>\/[^)\s]*)\)/g,
  info: /\*\*(?<bold>[^*]+)\*\*|\[(?<label>[^\]]+)\]\((?<to>[^)\s]+)\)/g,
  blog: /\*\*(?<bold>.+?)\*\*|\[(?<label>[^\]]+)\]\((?<to>[^)]+)\)|(?<marked>[❌✅].*)/g,
};

export type InlineSyntax = keyof typeof syntaxes;

/** Splits a line into plain text and tokens. Guides link only inside the site; only the blog has marks. */
export function readInline(text: string, syntax: InlineSyntax = 'guide'): Inline[] {
  const pieces: Inline[] = [];
  let end = 0;
  for (const match of text.matchAll(syntaxes[syntax])) {
    const { bold, label = '', to = '', marked } = match.groups ?? {};
    pieces.push(
      text.slice(end, match.index),
      bold ? { bold } : marked ? { marked } : { label, to },
    );
    end = match.index + match[0].length;
  }
  return [...pieces, text.slice(end)].filter(Boolean);
}
