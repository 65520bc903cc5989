/** Detects UTF-16 by the byte order mark, else by the zero bytes of Latin text. */
function unicodeEncodingOf(bytes: Uint8Array): string {
  const [a, b, c, d] = bytes;
  if (a === 0xff && b === 0xfe) return 'utf-16le';
  if (a === 0xfe && b === 0xff) return 'utf-16be';
  if (bytes.length >= 4) {
    if (a && b === 0 && d === 0) return 'utf-16le';
    if (a === 0 && b && c === 0) return 'utf-16be';
  }
  return 'utf-8';
}

function tryDecoding(bytes: Uint8Array, charset: string, fatal = false): string | undefined {
  try {
    return new TextDecoder(charset, { fatal }).decode(bytes);
  } catch {
    return undefined;
  }
}

/** The text of UTF-16 or valid UTF-8 bytes; undefined for any other encoding. */
export function decodeUnicode(bytes: Uint8Array): string | undefined {
  const encoding = unicodeEncodingOf(bytes);
  return tryDecoding(bytes, encoding, encoding === 'utf-8');
}

/** What Excel writes without Unicode where one of these languages is spoken. The first match wins. */
const localEncodings: [encoding: string, languages: RegExp][] = [
  ['shift_jis', /^ja/],
  ['euc-kr', /^ko/],
  ['big5', /^zh-(TW|HK|MO|Hant)/],
  ['gb18030', /^zh/],
  ['windows-874', /^th/],
  ['windows-1250', /^(cs|hr|hu|pl|ro|sk|sl)/],
  ['windows-1251', /^(be|bg|kk|mk|ru|uk)/],
  ['windows-1253', /^el/],
  ['windows-1254', /^(az|tr)/],
  ['windows-1255', /^he/],
  ['windows-1256', /^(ar|fa|ur)/],
  ['windows-1257', /^(et|lt|lv)/],
  ['windows-1258', /^vi/],
];

function decodeLocally(bytes: Uint8Array): string {
  const [encoding] = localEncodings.find(([, spoken]) => spoken.test(navigator.language)) ?? [];
  return (
    (encoding && tryDecoding(bytes, encoding, true)) ??
    new TextDecoder('windows-1252').decode(bytes)
  );
}

/** Decodes by the declared charset if it fits, else as Unicode, else as Excel does for the language. */
export const decodeText = (bytes: Uint8Array, charset?: string): string =>
  (charset && tryDecoding(bytes, charset, true)) || (decodeUnicode(bytes) ?? decodeLocally(bytes));
