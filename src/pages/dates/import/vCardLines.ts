import { decodeText, decodeUnicode } from '../../../utils/files/decodeText.ts';
/** A line of a contact card: "item1.X-ABDATE;type=pref:2014-03-11". */
export type VCardProperty = {
  /** The prefix that groups related lines; usually empty. */
  group: string;
  name: string;
  params: Map<string, string>;
  /** As written, after the colon. */
  value: string;
};

/** Converts between bytes and strings with one character per byte. */
const bytesOf = (binary: string) => Uint8Array.from(binary, (char) => char.charCodeAt(0));
const binaryOf = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');

/** The text of a file. In older cards each line can declare a charset of its own. */
export function decodeVCardBytes(bytes: Uint8Array): string {
  const decodeLine = (line: string) =>
    /[\x80-\xff]/.test(line)
      ? decodeText(bytesOf(line), parseVCardLine(line)?.params.get('CHARSET'))
      : line;
  return decodeUnicode(bytes) ?? unfoldVCardLines(binaryOf(bytes)).map(decodeLine).join('\n');
}

const isQuotedPrintable = (line: string) =>
  /^[^:]+;(?:ENCODING=)?QUOTED-PRINTABLE\b/i.test(line.slice(0, line.indexOf(':', 1)));

/** Joins folded lines: a continuation starts with a space or, in older cards, follows a "=". */
function unfoldVCardLines(text: string): string[] {
  // Pieces are joined once at the end: a photo has tens of thousands of them.
  const lines: string[][] = [];
  for (const line of text.replace(/^\ufeff/, '').split(/\r\n|\r|\n/)) {
    const pieces = lines.at(-1);
    if (pieces?.at(-1)?.endsWith('=') && isQuotedPrintable(pieces.slice(0, 4).join(''))) {
      pieces.push(pieces.pop()?.slice(0, -1) ?? '', line.replace(/^[ \t]+/, ''));
    } else if (pieces && /^[ \t]/.test(line)) {
      pieces.push(line.slice(1));
    } else {
      lines.push([line]);
    }
  }
  return lines.map((pieces) => pieces.join(''));
}

/** Splits at a separator that is neither quoted nor escaped. */
export function splitUnquoted(text: string, sign: string): string[] {
  const pieces = [''];
  let quoted = false;
  for (let index = 0; index < text.length; index++) {
    const char = text.charAt(index);
    if (char === '"') quoted = !quoted;
    if (char === sign && !quoted) {
      pieces.push('');
      continue;
    }
    const isEscape = char === '\\' && index + 1 < text.length;
    pieces.push(`${pieces.pop()}${char}${isEscape ? text.charAt(++index) : ''}`);
  }
  return pieces;
}

const encodings = /^(?:QUOTED-PRINTABLE|BASE64|B|8BIT|7BIT)$/i;
const unquoted = (text: string) => text.trim().replace(/^"(.*)"$/, '$1');

function parseVCardLine(line: string): VCardProperty | undefined {
  const colon = /^(?:"[^"]*"|[^":])+(?=:)/.exec(line)?.[0].length;
  if (!colon) return;
  const [first = '', ...pieces] = splitUnquoted(line.slice(0, colon), ';');
  const dot = first.lastIndexOf('.');
  const params = new Map<string, string>();
  for (const piece of pieces) {
    const equals = piece.indexOf('=');
    const value = unquoted(piece.slice(equals + 1));
    if (equals > 0) params.set(piece.slice(0, equals).trim().toUpperCase(), value);
    else if (encodings.test(value)) params.set('ENCODING', value); // As older cards write it.
  }
  return {
    group: first.slice(0, Math.max(dot, 0)).trim().toLowerCase(),
    name: first
      .slice(dot + 1)
      .trim()
      .toUpperCase(),
    params,
    value: line.slice(colon + 1),
  };
}

/** The cards of a file, each as a list of lines. Nested cards are skipped. */
export function readVCards(text: string): VCardProperty[][] {
  const cards: VCardProperty[][] = [];
  let card: VCardProperty[] = [];
  let depth = 0;
  for (const line of unfoldVCardLines(text)) {
    const property = parseVCardLine(line);
    if (!property) continue;
    const isMark = property.value.trim().toUpperCase() === 'VCARD';
    if (property.name === 'BEGIN' && isMark) {
      if (++depth === 1) card = [];
    } else if (property.name === 'END' && isMark) {
      if (depth === 1) cards.push(card);
      depth = Math.max(depth - 1, 0);
    } else if (depth === 1) {
      card.push(property);
    }
  }
  return cards;
}

/** Decodes a value's transfer encoding; backslash escapes are kept. */
export function decodeVCardValue({ value, params }: VCardProperty): string {
  const encoding = params.get('ENCODING')?.toUpperCase();
  const charset = params.get('CHARSET');
  if (encoding === 'QUOTED-PRINTABLE') {
    const utf8 = binaryOf(new TextEncoder().encode(value));
    const binary = utf8.replace(/=([\da-f]{2})/gi, (_, hex) =>
      String.fromCharCode(Number.parseInt(hex, 16)),
    );
    return decodeText(bytesOf(binary), charset);
  }
  if (encoding === 'B' || encoding === 'BASE64') {
    try {
      return decodeText(bytesOf(atob(value.replace(/\s/g, ''))), charset);
    } catch {
      return '';
    }
  }
  return value;
}

/** As one line of text, without escapes. */
export const cleanText = (text: string): string =>
  text
    .replace(/\\([\\,;:nN])/g, (_, char) => (/n/i.test(char) ? ' ' : char))
    .replace(/\s+/g, ' ')
    .trim();
