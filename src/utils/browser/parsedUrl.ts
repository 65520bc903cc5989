/** What `URL.parse` does, which Safari lacks before version 18. */
export function parsedUrl(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}
