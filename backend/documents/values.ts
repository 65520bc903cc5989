/** A field value in wire format; integers and doubles are distinct. */
export type Value =
  | { nullValue: null }
  | { booleanValue: boolean }
  | { integerValue: string | number }
  | { doubleValue: number | string }
  | { timestampValue: string }
  | { stringValue: string }
  | { bytesValue: string }
  | { referenceValue: string }
  | { geoPointValue: { latitude?: number; longitude?: number } }
  | { arrayValue: { values?: Value[] } }
  | { mapValue: { fields?: Fields } };

export type Fields = Record<string, Value>;

/**
 * NaN would come out equal to every number here, so compareNumbers deals with it before.
 */
const byRank = <T>(a: T, b: T) => (a < b ? -1 : a > b ? 1 : 0);

/**
 * Orders by UTF-8 bytes. The operator < compares UTF-16 units and would put '🌒' (D83C first)
 * before 'ａ' (FF41); in UTF-8 they start with F0 and EF.
 */
const compareTexts = (a: string, b: string) => Buffer.compare(Buffer.from(a), Buffer.from(b));

/**
 * The first differing item decides. If there is none, the shorter list comes first: [1] against
 * [1, null] gives 1 - 2 = -1.
 */
function compareLists<T>(a: T[], b: T[], compare: (a: T, b: T) => number): number {
  for (const [index, item] of a.entries()) {
    const other = b[index];
    if (other === undefined) return 1;
    const order = compare(item, other);
    if (order) return order;
  }
  return a.length - b.length;
}

/** The document's path inside the database. */
export const pathOf = (name: string) => name.slice(name.indexOf('/documents/') + 11);

/**
 * Compares name by name, so that a/b/c/d comes before a/b-. As whole texts they would be the other
 * way round, since '-' is below '/'.
 */
const comparePaths = (a: string, b: string) =>
  compareLists(pathOf(a).split('/'), pathOf(b).split('/'), compareTexts);

function compareNumbers(a: number, b: number) {
  // NaN comes before all other numbers and equals itself: for NaN and 1 this is 0 - 1 = -1.
  if (Number.isNaN(a) || Number.isNaN(b)) return Number(Number.isNaN(b)) - Number(Number.isNaN(a));
  return byRank(a, b);
}

/** Timestamps arrive with any number of decimals. */
function sortableTime(time: string) {
  // With nine decimals the order of the texts is that of the times: 09Z becomes 09.000000000, and
  // 09.3Z becomes 09.300000000.
  const [seconds = '', decimals = ''] = time.replace('Z', '').split('.');
  return `${seconds}.${decimals.padEnd(9, '0')}`;
}

const compareFields = (a: Fields, b: Fields) =>
  compareLists(
    Object.entries(a).sort(([x], [y]) => compareTexts(x, y)),
    Object.entries(b).sort(([x], [y]) => compareTexts(x, y)),
    ([nameA, valueA], [nameB, valueB]) =>
      compareTexts(nameA, nameB) || compareValues(valueA, valueB),
  );

export function numberIn(value: Value): number | undefined {
  if ('integerValue' in value) return Number(value.integerValue);
  if ('doubleValue' in value) return Number(value.doubleValue);
}

/** JSON has no NaN or Infinity, so they are sent as strings. */
export const fraction = (number: number): Value => ({
  doubleValue: Number.isFinite(number) ? number : String(number),
});

/**
 * The position is the rank of a type, so moving an entry changes the order of values.
 */
const kinds = [
  'nullValue',
  'booleanValue',
  'integerValue',
  'doubleValue',
  'timestampValue',
  'stringValue',
  'bytesValue',
  'referenceValue',
  'geoPointValue',
  'arrayValue',
  'mapValue',
];

/**
 * Doubles take the rank of integers, so that both are compared as numbers. Expects one key per
 * value; an unknown one gives -1.
 */
function kindOf(value: Value) {
  const kind = 'doubleValue' in value ? 'integerValue' : Object.keys(value)[0];
  return kinds.indexOf(kind ?? '');
}

export const sameKind = (a: Value, b: Value) => kindOf(a) === kindOf(b);

/** The total order of values: first by type, then by value. */
export function compareValues(a: Value, b: Value): number {
  if (!sameKind(a, b)) return kindOf(a) - kindOf(b);
  if ('booleanValue' in a && 'booleanValue' in b) return byRank(a.booleanValue, b.booleanValue);
  if ('timestampValue' in a && 'timestampValue' in b) {
    return byRank(sortableTime(a.timestampValue), sortableTime(b.timestampValue));
  }
  if ('stringValue' in a && 'stringValue' in b) return compareTexts(a.stringValue, b.stringValue);
  if ('bytesValue' in a && 'bytesValue' in b) {
    // Base64 text doesn't sort like the bytes it stands for: '/w==' is 255 and 'AQ==' is 1, but
    // '/' comes before 'A'.
    return Buffer.compare(Buffer.from(a.bytesValue, 'base64'), Buffer.from(b.bytesValue, 'base64'));
  }
  if ('referenceValue' in a && 'referenceValue' in b) {
    return comparePaths(a.referenceValue, b.referenceValue);
  }
  if ('geoPointValue' in a && 'geoPointValue' in b) {
    const [x, y] = [a.geoPointValue, b.geoPointValue];
    return byRank(x.latitude ?? 0, y.latitude ?? 0) || byRank(x.longitude ?? 0, y.longitude ?? 0);
  }
  if ('arrayValue' in a && 'arrayValue' in b) {
    return compareLists(a.arrayValue.values ?? [], b.arrayValue.values ?? [], compareValues);
  }
  if ('mapValue' in a && 'mapValue' in b) {
    return compareFields(a.mapValue.fields ?? {}, b.mapValue.fields ?? {});
  }
  // Numbers end up here, and also two nulls, which both count as 0 and are equal.
  return compareNumbers(numberIn(a) ?? 0, numberIn(b) ?? 0);
}

export const equalValues = (a: Value, b: Value) => compareValues(a, b) === 0;

/** A string that is the same for equal values, for use in a Set. */
export function valueKey(value: Value): string {
  if ('nullValue' in value) return 'null';
  if ('timestampValue' in value) return `@${sortableTime(value.timestampValue)}`;
  if ('arrayValue' in value) return `[${(value.arrayValue.values ?? []).map(valueKey)}]`;
  if ('mapValue' in value) {
    const entries = Object.entries(value.mapValue.fields ?? {});
    // Sorting makes the key independent of the order of fields: a = 1 and b = 2 give {"a"1,"b"2}
    // either way.
    return `{${entries.map(([name, inner]) => JSON.stringify(name) + valueKey(inner)).sort()}}`;
  }
  // Integer '3' and double 3 both give 3, whereas the string '3' keeps its type name in the JSON
  // and stays distinct.
  return String(numberIn(value) ?? JSON.stringify(value));
}

/** Splits `nest.p` and `` `we-ird`.x `` into their names. */
export function parseFieldPath(path: string): string[] {
  // Matches a quoted name, in which a backslash escapes the next character, or a run without dots
  // and backticks. The dots between names match neither and drop out.
  const names = path.match(/`(?:\\.|[^`\\])*`|[^.`]+/g) ?? [];
  return names.map((name) =>
    name.startsWith('`') ? name.slice(1, -1).replace(/\\(.)/g, '$1') : name,
  );
}

/** Own properties only, so that a field named "constructor" counts as missing. */
const own = (fields: Fields, name: string) =>
  Object.hasOwn(fields, name) ? fields[name] : undefined;

export function readField(fields: Fields, [name = '', ...rest]: string[]): Value | undefined {
  const value = own(fields, name);
  if (!rest.length || !value) return value;
  return 'mapValue' in value ? readField(value.mapValue.fields ?? {}, rest) : undefined;
}

/** Sets the field at a path in place, or removes it if the value is undefined. */
export function writeField(
  fields: Fields,
  [name = '', ...rest]: string[],
  value: Value | undefined,
) {
  if (!rest.length) {
    if (value) fields[name] = value;
    else delete fields[name];
    return;
  }
  const child = own(fields, name);
  const inner = child && 'mapValue' in child ? child.mapValue.fields : undefined;
  if (inner) return writeField(inner, rest, value);
  // There is nothing to remove below a missing parent, so none is created.
  if (!value) return;
  const added: Fields = {};
  // A parent that isn't a map is replaced: writing b.c where b is 1 turns b into a map with only
  // c.
  fields[name] = { mapValue: { fields: added } };
  writeField(added, rest, value);
}
