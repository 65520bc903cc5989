/** The details of an event; never personal data. */
export type EventFields = Record<string, string | number | boolean | null | undefined>;

/**
 * The single entry point for analytics: visits, clicks and sign-up steps. It never blocks or
 * throws. Events are added to the browser's performance timeline, where the developer tools
 * show them.
 */
export function track(name: string, fields: EventFields = {}) {
  try {
    performance.mark(name, { detail: withoutEmpty(fields) });
  } catch {
    // Analytics must never break the app.
  }
}

function withoutEmpty(fields: EventFields): EventFields {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => (value ?? '') !== ''));
}
