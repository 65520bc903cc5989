/** An inline token: plain text, or the text between markup delimiters. */
export type Inline =
  | string
  | { kind: 'strong' | 'em'; children: Inline[] }
  | { kind: 'code'; text: string }
  | { kind: 'link'; to: string; children: Inline[] };

/** The earliest match wins: [label](https://…), `code`, **bold** or *italic*, within one line. */
const mark =
  /\[(?<label>[^[\]\n]*)\]\((?<to>https?:\/\/[^\s)]+)\)|`(?<code>[^`\n]+)`|\*\*(?<strong>.+?)\*\*|(?<!\*)\*(?<em>.+?)\*(?!\*)/;

export function readInline(text: string): Inline[] {
  const pieces: Inline[] = [];
  let rest = text;
  for (let found = mark.exec(rest); found; found = mark.exec(rest)) {
    const { label = '', to, code, strong, em = '' } = found.groups ?? {};
    if (found.index) pieces.push(rest.slice(0, found.index));
    if (to) pieces.push({ kind: 'link', to, children: readInline(label) });
    else if (code) pieces.push({ kind: 'code', text: code });
    else if (strong) pieces.push({ kind: 'strong', children: readInline(strong) });
    else pieces.push({ kind: 'em', children: readInline(em) });
    rest = rest.slice(found.index + found[0].length);
  }
  return rest ? [...pieces, rest] : pieces;
}

export type NotesBlock = { bullets: string[]; lines: string[] };

const bullet = /^\s*[-*]\s+/;

/** Blocks between blank lines, each with its list and the rest of its lines. */
export function readNotes(text: string): NotesBlock[] {
  return text
    .split(/\n{2,}/)
    .filter(Boolean)
    .map((block) => {
      const lines = block.split('\n').filter((line) => line.trim());
      return {
        bullets: lines.filter((line) => bullet.test(line)).map((line) => line.replace(bullet, '')),
        lines: lines.filter((line) => !bullet.test(line)),
      };
    });
}
