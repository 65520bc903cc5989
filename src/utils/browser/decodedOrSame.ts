/** Decodes a piece of a URL. One with a malformed escape, such as "100%", stays as it is. */
export function decodedOrSame(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
