/** Readers for values that may be of any kind: stored, sent by others or thrown. */

/** Whether the value is an object with fields, and neither a list nor a Date. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date);

/** The value's fields; none if it is not an object. */
export const recordOf = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {});

/** The value if it is text, else none. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** The value if it is text, else undefined. */
export const optionalText = (value: unknown) => (typeof value === 'string' ? value : undefined);
