/*
 * Computes what a write does to a document, without touching the store. unmetPrecondition compares
 * the write's expectation with the stored document and returns a failure instead of throwing it.
 * applyUpdate builds the new fields in two steps: first the given fields, whole or by mask, then
 * the transforms, one after the other on the result so far.
 */
import { Failure } from './failure.ts';
import type { StoredDocument } from './store.ts';
import { formatTime, type Micros, parseTime } from './time.ts';
import {
  compareValues,
  type Fields,
  fraction,
  numberIn,
  parseFieldPath,
  readField,
  type Value,
  valueKey,
  writeField,
} from './values.ts';

export type Transform = { fieldPath: string } & (
  | { setToServerValue: 'REQUEST_TIME' }
  | { increment: Value }
  | { minimum: Value }
  | { maximum: Value }
  | { appendMissingElements: { values?: Value[] } }
  | { removeAllFromArray: { values?: Value[] } }
);

/** One write of a batch in wire format; names end in the document's path. */
export type Write = {
  update?: { name: string; fields?: Fields };
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  delete?: string;
  verify?: string;
  currentDocument?: { exists?: boolean; updateTime?: string };
};

/** The failure of a write whose precondition the stored document doesn't meet. */
export function unmetPrecondition(
  { currentDocument: expected }: Write,
  path: string,
  before: StoredDocument | undefined,
) {
  if (expected?.exists === true && !before) {
    return new Failure('NOT_FOUND', `No document to update: ${path}`);
  }
  if (expected?.exists === false && before) {
    return new Failure('ALREADY_EXISTS', `Document already exists: ${path}`);
  }
  // A missing document has no update time, so it fails this check too.
  if (expected?.updateTime && parseTime(expected.updateTime) !== before?.updated) {
    return new Failure('FAILED_PRECONDITION', `The document has changed: ${path}`);
  }
}

const nothing: Value = { nullValue: null };

/**
 * Anything but a number counts as 0. Integer 2 plus integer 3 stays an integer, 5; integer 2 plus
 * 0.5 becomes the double 2.5.
 */
function sum(stored: Value | undefined, step: Value): Value {
  const base = stored && numberIn(stored) !== undefined ? stored : { integerValue: '0' };
  const total = (numberIn(base) ?? 0) + (numberIn(step) ?? 0);
  const whole = 'integerValue' in base && 'integerValue' in step;
  return whole ? { integerValue: String(total) } : fraction(total);
}

/** The smaller (sign 1) or greater (sign -1) of two numbers. */
function extreme(stored: Value | undefined, limit: Value, sign: 1 | -1): Value {
  const isNumber = stored && numberIn(stored) !== undefined;
  // On a tie the stored value stays. Stored 5 with a minimum of 3 compares as 1, so 3 wins; with a
  // maximum of 3 the sign makes it -1, and 5 stays.
  return isNumber && compareValues(stored, limit) * sign <= 0 ? stored : limit;
}

const listIn = (value: Value | undefined) =>
  value && 'arrayValue' in value ? (value.arrayValue.values ?? []) : [];

function without(list: Value[], unwanted: Value[]) {
  const keys = new Set(unwanted.map(valueKey));
  return list.filter((item) => !keys.has(valueKey(item)));
}

/**
 * Of equal items one is left, at the first one's place but in the last one's form: integer 1, 2,
 * double 1 give double 1, 2.
 */
const distinct = (list: Value[]) => [
  ...new Map(list.map((item) => [valueKey(item), item])).values(),
];

/** The value to store, and the transform result that is returned to the SDK. */
function transformed(
  transform: Transform,
  stored: Value | undefined,
  now: Micros,
): [value: Value, result: Value] {
  if ('setToServerValue' in transform) {
    const time = { timestampValue: formatTime(now) };
    return [time, time];
  }
  if ('appendMissingElements' in transform) {
    const list = listIn(stored);
    // Duplicates that are already stored stay: [1, 1] with 1, 2 and 2 to append becomes [1, 1, 2].
    const added = without(distinct(transform.appendMissingElements.values ?? []), list);
    return [{ arrayValue: { values: [...list, ...added] } }, nothing];
  }
  if ('removeAllFromArray' in transform) {
    const values = without(listIn(stored), transform.removeAllFromArray.values ?? []);
    return [{ arrayValue: { values } }, nothing];
  }
  const value =
    'increment' in transform
      ? sum(stored, transform.increment)
      : 'minimum' in transform
        ? extreme(stored, transform.minimum, 1)
        : extreme(stored, transform.maximum, -1);
  return [value, value];
}

/** The document's fields after an update, and one result for each transform, in order. */
export function applyUpdate(write: Write, before: Fields | undefined, now: Micros) {
  const given = write.update?.fields ?? {};
  const isMerge = write.updateMask !== undefined;
  // With a mask the stored fields are the start, even if the mask is empty; without one they are
  // dropped. writeField works in place, hence the copy.
  const fields = structuredClone(isMerge ? (before ?? {}) : given);
  for (const fieldPath of write.updateMask?.fieldPaths ?? []) {
    const path = parseFieldPath(fieldPath);
    // A path in the mask that has no given value is removed from the document.
    writeField(fields, path, readField(given, path));
  }
  const results: Value[] = [];
  for (const transform of write.updateTransforms ?? []) {
    const path = parseFieldPath(transform.fieldPath);
    // Reads the fields as changed so far: two increments by 1 on a field of 5 return 6 and 7.
    const [value, result] = transformed(transform, readField(fields, path), now);
    writeField(fields, path, value);
    results.push(result);
  }
  return { fields, results };
}
