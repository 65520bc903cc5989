/** What happened along the way; never who it happened to. */
export type EventFields = Record<string, string | number | boolean | null | undefined>;

/**
 * The one entry for everything the product wants to learn from: visits, clicks and the steps of
 * signing up. Nobody waits for it and nothing fails by it. Events stand on the browser's own
 * timeline, where its developer tools show them.
 */
export function track(name: string, fields: EventFields = {}) {
  try {
    performance.mark(name, { detail: withoutEmpty(fields) });
  } catch {
    // An event is never worth an error.
  }
}

function withoutEmpty(fields: EventFields): EventFields {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => (value ?? '') !== ''));
}
