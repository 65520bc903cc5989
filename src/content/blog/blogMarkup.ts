import type { BlogSection } from './post.ts';

/** A list marker, then a bold lead-in such as "**For Mom:**"; both are optional. */
const MESSAGE_LINE_LEAD = /^\s*(?:(?:[-*•]|\d+[.)])\s+)?(?:\*\*[^*]{1,60}\*\*:?\s*)?/;
/** A quotation, followed by at most four marks such as a period or an emoji. */
const QUOTATION = /^["“](.*)["”][^\p{L}\p{N}"“”]{0,4}$/u;

function quotationIn(line: string): string | undefined {
  const rest = line.replace(MESSAGE_LINE_LEAD, '').trim();
  return rest.length < 20 ? undefined : QUOTATION.exec(rest)?.[1];
}

export const isQuotedMessageLine = (line: string) => quotationIn(line) !== undefined;

/** The text to copy from a line; none if the line holds more than one quotation. */
export function quotedMessageText(line: string): string | undefined {
  const text = quotationIn(line)?.trim();
  return text && !/["“”]/.test(text) ? text : undefined;
}

/** Numbers a post's message lines from 0; a repeated line keeps its first number. */
export function quotedMessageIndexes(sections: BlogSection[]): Map<string, number> {
  const lines = sections.flatMap(({ content }) => content.split('\n').map((line) => line.trim()));
  return new Map([...new Set(lines.filter(quotedMessageText))].map((line, index) => [line, index]));
}

export type ContentBlock =
  | { kind: 'table'; head: string[]; rows: string[][] }
  /** The items keep their "-". */
  | { kind: 'bullets'; lead?: string; lines: string[] }
  | { kind: 'steps' | 'messages' | 'paragraph'; lines: string[] };

const cellsOf = (row: string) =>
  row
    .replace(/^\||\|$/g, '')
    .split('|')
    .map((cell) => cell.trim());

/** Reads the text between two blank lines; the first rule that applies wins. */
export function readContentBlock(block: string): ContentBlock {
  const lines = block.split('\n');
  const filled = lines.flatMap((line) => line.trim() || []);
  if (filled.length > 1 && filled.every((line) => line.startsWith('|'))) {
    const [head = [], ...rows] = filled.filter((line) => !/^\|[\s:|-]+$/.test(line)).map(cellsOf);
    return { kind: 'table', head, rows };
  }
  if (block.includes('\n-')) {
    const lead = block.startsWith('-') ? undefined : lines[0];
    return { kind: 'bullets', lead, lines: lines.filter((line) => line.startsWith('-')) };
  }
  if (/^\d+\./.test(block)) {
    return { kind: 'steps', lines: filled.map((line) => line.replace(/^\d+\.\s*/, '')) };
  }
  return { kind: lines.some(quotedMessageText) ? 'messages' : 'paragraph', lines };
}

export const headingAnchorId = (heading: string) =>
  heading
    .toLowerCase()
    .replace(/[^a-z0-9\s-]/g, '')
    .replace(/[\s-]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 60);
