/*
 * Strips analytics data of what could identify a person. Parameters are dropped whole if their key
 * or value looks sensitive, and the remaining ones are cut to size; page paths and referrers are
 * reduced separately.
 */
import { parsedUrl } from '../browser/parsedUrl.ts';

/**
 * Matches inside longer keys too, so `hasPrefilledEmail` is caught. The word boundaries apply to
 * the last two names only, or "url" would be lost.
 */
const sensitiveKey =
  /password|token|secret|card|email|phone|name|message|greeting|share|recipient|sender|redirect|returnto|\b(rl|oobcode)\b/i;

const sensitiveValue = [
  /[\w.+-]+@[\w.-]+\.[a-z]{2,}/i,
  /\brl_[\w-]{12,}/i,
  /\b(share|token|oobcode)_[\w-]{8,}/i,
  /[?&](oobcode|code|state)=/i,
  /\/g\/[^/?#]+/i,
].map(({ source }) => source);
/**
 * Taking `source` loses each pattern's own flags, so "i" is set again here.
 */
const looksPersonal = new RegExp(sensitiveValue.join('|'), 'i');

const textOf = (value: unknown, longest: number) => String(value ?? '').slice(0, longest);

function plainValue(value: unknown) {
  if (Array.isArray(value)) return value.slice(0, 8).map((item) => textOf(item, 120));
  if (value === null || typeof value === 'boolean' || typeof value === 'number') return value;
  return textOf(value, 180);
}

/** Removes personal and secret parameters from an event, and limits the size of the rest. */
export function sanitizeAnalyticsParams(params: Record<string, unknown> = {}) {
  // Tests the whole value before anything is cut, so an address that the cut would split is still
  // found.
  const harmless = Object.entries(params).filter(
    ([key, value]) => !sensitiveKey.test(key) && !looksPersonal.test(String(value ?? '')),
  );
  return Object.fromEntries(
    harmless.slice(0, 18).map(([key, value]) => [key.slice(0, 48), plainValue(value)]),
  );
}

/** A page's path without its query; shared greetings all count as one page. */
export function analyticsPath(path: string): string {
  const [plain] = path.split(/[?#]/);
  return /^\/g\/[^/]+$/i.test(plain ?? '') ? '/g' : (plain || '/').slice(0, 160);
}

export const referrerOrigin = (url: string): string => parsedUrl(url)?.origin ?? '';
