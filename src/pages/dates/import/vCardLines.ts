/** A line of a contact card: "item1.X-ABDATE;type=pref:2014-03-11". */
export type VCardProperty = {
  /** The prefix that groups related lines; usually empty. */
  group: string;
  name: string;
  params: Map<string, string>;
  /** As written, after the colon. */
  value: string;
};

/** Detects the encoding by the byte order mark, else by the zero bytes of Latin UTF-16 text. */
function encodingOf(bytes: Uint8Array): string {
  const [a, b, c, d] = bytes;
  if (a === 0xff && b === 0xfe) return 'utf-16le';
  if (a === 0xfe && b === 0xff) return 'utf-16be';
  if (bytes.length >= 4) {
    if (a && b === 0 && d === 0) return 'utf-16le';
    if (a === 0 && b && c === 0) return 'utf-16be';
  }
  return 'utf-8';
}

export const decodeVCardBytes = (bytes: Uint8Array): string =>
  new TextDecoder(encodingOf(bytes)).decode(bytes).replace(/^\ufeff/, '');

const isQuotedPrintable = (line: string) =>
  /^[^:]+;(?:ENCODING=)?QUOTED-PRINTABLE\b/i.test(line.slice(0, line.indexOf(':', 1)));

/** Joins folded lines: a continuation starts with a space or, in older cards, follows a "=". */
function unfoldVCardLines(text: string): string[] {
  const lines: string[] = [];
  for (const line of text.replace(/^\ufeff/, '').split(/\r\n|\r|\n/)) {
    const last = lines.at(-1);
    if (last?.endsWith('=') && isQuotedPrintable(last)) {
      lines.push(`${lines.pop()?.slice(0, -1)}${line.replace(/^[ \t]+/, '')}`);
    } else if (last !== undefined && /^[ \t]/.test(line)) {
      lines.push(`${lines.pop()}${line.slice(1)}`);
    } else {
      lines.push(line);
    }
  }
  return lines;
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

function decoded(bytes: Uint8Array, charset = 'utf-8'): string {
  try {
    return new TextDecoder(charset).decode(bytes);
  } catch {
    return new TextDecoder().decode(bytes);
  }
}

const bytesOf = (binary: string) => Uint8Array.from(binary, (char) => char.charCodeAt(0));

/** Decodes a value's transfer encoding; backslash escapes are kept. */
export function decodeVCardValue({ value, params }: VCardProperty): string {
  const encoding = params.get('ENCODING')?.toUpperCase();
  const charset = params.get('CHARSET');
  if (encoding === 'QUOTED-PRINTABLE') {
    const utf8 = String.fromCharCode(...new TextEncoder().encode(value));
    const binary = utf8.replace(/=([\da-f]{2})/gi, (_, hex) =>
      String.fromCharCode(Number.parseInt(hex, 16)),
    );
    return decoded(bytesOf(binary), charset);
  }
  if (encoding === 'B' || encoding === 'BASE64') {
    try {
      return decoded(bytesOf(atob(value.replace(/\s/g, ''))), charset);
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
