import { type Fields, fraction, type Value } from './values.ts';

/** A field value as plain JavaScript, for the backend's own code; timestamps are Dates. */
export type Plain =
  null | boolean | number | string | Date | Plain[] | { [name: string]: Plain | undefined };

export type Data = { [name: string]: Plain | undefined };

export const toData = (fields: Fields): Data =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, toPlain(value)]));

function toPlain(value: Value): Plain {
  if ('nullValue' in value) return null;
  if ('integerValue' in value) return Number(value.integerValue);
  if ('doubleValue' in value) return Number(value.doubleValue);
  if ('timestampValue' in value) return new Date(value.timestampValue);
  if ('arrayValue' in value) return (value.arrayValue.values ?? []).map(toPlain);
  if ('mapValue' in value) return toData(value.mapValue.fields ?? {});
  if ('stringValue' in value) return value.stringValue;
  if ('booleanValue' in value) return value.booleanValue;
  // Bytes, references and geo points stay wrapped, so that no rule takes one for a string.
  return value;
}

/** Undefined fields are left out. */
export const toFields = (data: Data): Fields =>
  Object.fromEntries(
    Object.entries(data).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, toValue(value)]],
    ),
  );

export function toValue(plain: Plain): Value {
  if (plain === null) return { nullValue: null };
  if (typeof plain === 'boolean') return { booleanValue: plain };
  if (typeof plain === 'string') return { stringValue: plain };
  if (typeof plain === 'number') {
    return Number.isSafeInteger(plain) ? { integerValue: String(plain) } : fraction(plain);
  }
  if (plain instanceof Date) return { timestampValue: plain.toISOString() };
  if (Array.isArray(plain)) return { arrayValue: { values: plain.map(toValue) } };
  return { mapValue: { fields: toFields(plain) } };
}
