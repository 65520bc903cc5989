/*
 * Decides whether a stored document belongs to a query's results, and picks the first ones when
 * there is a limit. A document must pass the filter tree, have the ordered fields and lie within
 * the cursors; `select` applies this test to a list and sorts only for a limit. Fields are read
 * through one function that returns undefined for a missing one, so the comparisons get existing
 * values only. `promisedFields` works from the filter alone, without a document. Nothing here
 * keeps state.
 */
import type { StoredDocument } from './store.ts';
import {
  compareValues,
  equalValues,
  type Fields,
  parseFieldPath,
  readField,
  sameKind,
  type Value,
} from './values.ts';

type Field = { fieldPath: string };

export type Filter =
  | { fieldFilter: { field: Field; op: string; value: Value } }
  | { unaryFilter: { field: Field; op: string } }
  | { compositeFilter: { op: 'AND' | 'OR'; filters: Filter[] } };

/**
 * `values` line up with `orderBy` by index and may be fewer. `before` puts the cursor just before
 * the documents equal to it, otherwise it lies just after them.
 */
type Cursor = { values?: Value[]; before?: boolean };

/** A query as the SDK sends it. */
export type Query = {
  /**
   * Not read by the functions here: callers pass documents that are already narrowed to the
   * collection.
   */
  from: { collectionId: string; allDescendants?: boolean }[];
  where?: Filter;
  orderBy?: { field: Field; direction?: 'ASCENDING' | 'DESCENDING' }[];
  limit?: number;
  startAt?: Cursor;
  endAt?: Cursor;
};

/**
 * A stored null comes back as an object with `nullValue`, which is truthy. The truthiness checks
 * below rely on this to tell it from a missing field.
 */
export function readDocument(document: StoredDocument, field: Field): Value | undefined {
  if (field.fieldPath === '__name__') return { referenceValue: `/documents/${document.path}` };
  return readField(document.fields, parseFieldPath(field.fieldPath));
}

/**
 * Anything but a list counts as an empty one, so list operators simply don't match it.
 */
const listOf = (value: Value) => ('arrayValue' in value ? (value.arrayValue.values ?? []) : []);

const contains = (list: Value, value: Value) =>
  listOf(list).some((item) => equalValues(item, value));

const isNull = (value: Value) => 'nullValue' in value;
const isNaNValue = (value: Value) =>
  'doubleValue' in value && Number.isNaN(Number(value.doubleValue));

/** Each comparison takes the stored value (never missing) and the filter's operand. */
const comparisons: Record<string, (stored: Value, asked: Value) => boolean> = {
  EQUAL: equalValues,
  NOT_EQUAL: (stored, asked) => !isNull(stored) && !equalValues(stored, asked),
  // Without `sameKind`, a range would reach into other types: `age > 1` would also find the text
  // 'unknown'.
  LESS_THAN: (stored, asked) => sameKind(stored, asked) && compareValues(stored, asked) < 0,
  LESS_THAN_OR_EQUAL: (stored, asked) =>
    sameKind(stored, asked) && compareValues(stored, asked) <= 0,
  GREATER_THAN: (stored, asked) => sameKind(stored, asked) && compareValues(stored, asked) > 0,
  GREATER_THAN_OR_EQUAL: (stored, asked) =>
    sameKind(stored, asked) && compareValues(stored, asked) >= 0,
  IN: (stored, asked) => contains(asked, stored),
  // A null among the operands makes the filter match nothing.
  NOT_IN: (stored, asked) =>
    !isNull(stored) && !listOf(asked).some(isNull) && !contains(asked, stored),
  ARRAY_CONTAINS: contains,
  ARRAY_CONTAINS_ANY: (stored, asked) => listOf(stored).some((item) => contains(asked, item)),
};

const unaryTests: Record<string, (stored: Value) => boolean> = {
  IS_NULL: isNull,
  IS_NOT_NULL: (stored) => !isNull(stored),
  IS_NAN: isNaNValue,
  IS_NOT_NAN: (stored) => !isNull(stored) && !isNaNValue(stored),
};

function passes(document: StoredDocument, filter: Filter): boolean {
  if ('compositeFilter' in filter) {
    const { op, filters } = filter.compositeFilter;
    const test = (inner: Filter) => passes(document, inner);
    // An empty OR matches no document, an empty AND matches each one.
    return op === 'OR' ? filters.some(test) : filters.every(test);
  }
  if ('unaryFilter' in filter) {
    const { field, op } = filter.unaryFilter;
    const stored = readDocument(document, field);
    return stored !== undefined && Boolean(unaryTests[op]?.(stored));
  }
  const { field, op, value } = filter.fieldFilter;
  const stored = readDocument(document, field);
  return stored !== undefined && Boolean(comparisons[op]?.(stored, value));
}

const turn = (direction: string | undefined) => (direction === 'DESCENDING' ? -1 : 1);

/** Whether a document sorts before (negative), at (0) or after a cursor. */
function compareToCursor({ orderBy = [] }: Query, document: StoredDocument, cursor: Cursor) {
  // The first differing field decides. For ascending age and name with the cursor [36, ada], bob
  // (4.5) is negative, ada 0 and cleo positive, so an exclusive start keeps cleo but not ada.
  for (const [index, position] of (cursor.values ?? []).entries()) {
    const order = orderBy[index];
    const stored = order && readDocument(document, order.field);
    const difference = stored && compareValues(stored, position) * turn(order.direction);
    if (difference) return difference;
  }
  return 0;
}

/** Whether the document matches the query, ignoring its limit. */
export function matches(query: Query, document: StoredDocument): boolean {
  const { where, orderBy = [], startAt, endAt } = query;
  if (where && !passes(document, where)) return false;
  // Null passes here and a missing field doesn't: ordering by `pinned` keeps bob and drops cleo.
  if (!orderBy.every(({ field }) => readDocument(document, field))) return false;
  if (startAt) {
    const order = compareToCursor(query, document, startAt);
    if (startAt.before ? order < 0 : order <= 0) return false;
  }
  if (endAt) {
    const order = compareToCursor(query, document, endAt);
    if (endAt.before ? order >= 0 : order > 0) return false;
  }
  return true;
}

/** Runs the query over the documents of its collection. */
export function select(query: Query, documents: StoredDocument[]): StoredDocument[] {
  const found = documents.filter((document) => matches(query, document));
  const { limit, orderBy = [] } = query;
  // Zero counts as no limit too. The result then keeps the order of the input, unsorted.
  if (!limit) return found;
  // The sort keys are read once per document, not at each comparison. `matches` has ensured that
  // the ordered fields exist, so `flatMap` drops none and the indexes still fit `orderBy`.
  return found
    .map((document) => ({
      document,
      position: orderBy.flatMap(({ field }) => readDocument(document, field) ?? []),
    }))
    .sort((a, b) => {
      for (const [index, value] of a.position.entries()) {
        const other = b.position[index];
        const difference = other && compareValues(value, other) * turn(orderBy[index]?.direction);
        if (difference) return difference;
      }
      return 0;
    })
    .slice(0, limit)
    .map(({ document }) => document);
}

/** The field values that the query's equality filters guarantee for every result. */
export function promisedFields(filter: Filter | undefined): Fields {
  if (!filter || 'unaryFilter' in filter) return {};
  if ('compositeFilter' in filter) {
    const { op, filters } = filter.compositeFilter;
    // A result of an OR may satisfy just one of its branches, so none of them is guaranteed.
    return op === 'AND' ? Object.assign({}, ...filters.map(promisedFields)) : {};
  }
  const { field, op, value } = filter.fieldFilter;
  const [name, ...rest] = parseFieldPath(field.fieldPath);
  // Equality on a nested path fixes only a part of the top-level field, so it promises nothing.
  return op === 'EQUAL' && name && !rest.length ? { [name]: value } : {};
}
