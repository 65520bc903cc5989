/*
 * Checks what clients send and hands back typed data, or throws an `invalid` failure that names
 * the offending place. Small hand-written predicates of type `Test` cover values, field paths and
 * transforms, and `z.custom` plugs them into the zod schemas for writes, filters and queries. The
 * exported request schemas are built from those and are meant to be passed to `parseWire`. Size
 * limits are placed ahead of the costly checks where a list or query could be huge.
 */
import { z } from 'zod';
import { isRecord } from '#rules/untrusted.ts';
import { invalid } from '../failure.ts';
import { limits } from '../limits.ts';
import type { Filter, Query } from '../query.ts';
import { type Fields, numberIn, parseFieldPath, type Value } from '../values.ts';
import type { Transform, Write } from '../writes.ts';

/*
 * Everything that a client sends to the database passes one of these schemas first. The code behind
 * them relies on it: a value has exactly one type, a write exactly one operation, a filter one form.
 */

export function parseWire<Schema extends z.ZodType>(schema: Schema, sent: unknown) {
  const parsed = schema.safeParse(sent);
  if (parsed.success) return parsed.data;
  // Only the first issue is reported: a path of `['addTarget', 'targetId']` reads
  // "addTarget.targetId". A failure at the root has an empty path, so the "at" part is left out.
  const where = parsed.error.issues[0]?.path.join('.');
  throw invalid(`The request is not valid${where ? ` at ${where}` : ''}.`);
}

type Test = (content: unknown) => boolean;

/**
 * The patterns must not have the `g` flag: they are shared, and `test` would then carry its
 * position over from one call to the next.
 */
const matching =
  (pattern: RegExp): Test =>
  (content) =>
    typeof content === 'string' && pattern.test(content);

/** An object with no properties but these, each of which is optional. */
const holding = (tests: Record<string, Test>): Test => {
  // A Map finds only the listed names. On a plain object, a sent key such as "constructor" would
  // find an inherited function and could pass.
  const testOf = new Map(Object.entries(tests));
  return (content) =>
    isRecord(content) && Object.entries(content).every(([key, inner]) => testOf.get(key)?.(inner));
};

const isTimeShaped = matching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{1,9})?Z$/);
/**
 * The shape alone lets month 13 through; `Date.parse` gives NaN for it, and NaN is not above
 * -Infinity.
 */
const isTime: Test = (content) => isTimeShaped(content) && Date.parse(String(content)) > -Infinity;
const isDigits = matching(/^-?\d{1,19}$/);
const isSpecialNumber = matching(/^(NaN|-?Infinity|-0)$/);
/**
 * Open at the end: it accepts the root and whatever lies below it, but not ".../documentsX".
 */
const isName = matching(/^projects\/[^/]{1,100}\/databases\/[^/]{1,100}\/documents(\/|$)/);
const isUpTo = (most: number) => (content: unknown) =>
  typeof content === 'number' && Math.abs(content) <= most;

const listOf =
  (isItem: Test): Test =>
  (list) =>
    Array.isArray(list) && list.every(isItem);

// Values, field paths and transforms are checked by hand: a batch can have a hundred thousand, and
// a schema would spend seconds on collecting an error for each.
const isValue: Test = (value) => hasKnownTypes(value) && Object.keys(Object(value)).length === 1;
const areFields: Test = (fields) => isRecord(fields) && Object.values(fields).every(isValue);
const isList = holding({ values: listOf(isValue) });
/**
 * An empty object passes here, which is why `isValue` also counts the keys. `isValue` looks this
 * constant up only when called, so the two can refer to each other, but `areFields` and `isList`
 * must be defined before this line.
 */
const hasKnownTypes = holding({
  nullValue: (content) => content === null || content === 'NULL_VALUE',
  booleanValue: (content) => typeof content === 'boolean',
  // A JSON number beyond 2^53 - 1 may already have lost digits, so larger integers have to come as
  // strings.
  integerValue: (content) => isDigits(content) || Number.isSafeInteger(content),
  // JSON has no literal for NaN or the infinities, so these arrive as strings.
  doubleValue: (content) => isSpecialNumber(content) || Number.isFinite(content),
  timestampValue: isTime,
  stringValue: (content) => typeof content === 'string',
  bytesValue: matching(/^[\w+/-]*={0,2}$/),
  referenceValue: isName,
  geoPointValue: holding({ latitude: isUpTo(90), longitude: isUpTo(180) }),
  arrayValue: isList,
  mapValue: holding({ fields: areFields }),
});

const segment = /([^.`]+|`(\\.|[^`\\])+`)/.source;
/**
 * One segment plus up to `depth - 1` more. A dot inside backticks doesn't split, so "a.`b.c`" has
 * two segments.
 */
const isDotted = matching(new RegExp(`^${segment}(\\.${segment}){0,${limits.depth - 1}}$`));
const isFieldPath: Test = (path) =>
  typeof path === 'string' && path.length <= limits.fieldPathLength && isDotted(path);

const isNumber: Test = (value) => isValue(value) && numberIn(Object(value)) !== undefined;
const hasKnownOperations = holding({
  fieldPath: isFieldPath,
  setToServerValue: (content) => content === 'REQUEST_TIME',
  increment: isNumber,
  minimum: isNumber,
  maximum: isNumber,
  appendMissingElements: isList,
  removeAllFromArray: isList,
});
/**
 * Two keys, one of them `fieldPath`, leave room for exactly one operation; `hasKnownOperations`
 * alone would accept none or several.
 */
const isTransform: Test = (sent) =>
  isRecord(sent) &&
  'fieldPath' in sent &&
  Object.keys(sent).length === 2 &&
  hasKnownOperations(sent);

const transforms = z
  .custom<Transform[]>(listOf(isTransform))
  .refine((all) => all.length <= limits.transforms)
  // One for each field, so that a write can't go through the same large array again and again.
  .refine(
    (all) => new Set(all.map((one) => parseFieldPath(one.fieldPath).join())).size === all.length,
  );

const value = z.custom<Value>(isValue);
const time = z.string().refine(isTime);
const name = z
  .string()
  .max(limits.pathLength)
  .refine((text) => isName(text) && text.isWellFormed() && !text.includes('\0'));
const field = z.object({ fieldPath: z.custom<string>(isFieldPath) });

/** Checks the length first: validating a huge array item by item would stall the server. */
const upTo = (most: number) => z.array(z.unknown()).max(most);

/**
 * Both forms are strict, so a precondition with `exists` and `updateTime` together fits neither,
 * and nor does an empty one.
 */
const currentDocument = z
  .union([z.strictObject({ exists: z.boolean() }), z.strictObject({ updateTime: time })])
  .optional();

/**
 * Strictness keeps the operations apart: an object with both `update` and `delete` matches no
 * branch.
 */
const write: z.ZodType<Write> = z.union([
  z.strictObject({
    update: z.object({ name, fields: z.custom<Fields>(areFields).optional() }),
    updateMask: z
      .object({ fieldPaths: z.custom<string[]>(listOf(isFieldPath)).optional() })
      .optional(),
    updateTransforms: transforms.optional(),
    currentDocument,
  }),
  z.strictObject({ delete: name, currentDocument }),
  z.strictObject({ verify: name, currentDocument }),
]);

export const commitRequest = z.object({
  writes: upTo(limits.writes).pipe(z.array(write)).optional(),
});

/**
 * `z.lazy` lets the filter contain itself. The `op` of a field or unary filter is any string here,
 * so the code that evaluates it has to deal with unknown ones.
 */
const filter: z.ZodType<Filter> = z.union([
  z.strictObject({ fieldFilter: z.object({ field, op: z.string(), value }) }),
  z.strictObject({ unaryFilter: z.object({ field, op: z.string() }) }),
  z.strictObject({
    compositeFilter: z.object({
      op: z.enum(['AND', 'OR']),
      filters: z.array(z.lazy(() => filter)),
    }),
  }),
]);

const cursor = z
  .object({ values: z.array(value).optional(), before: z.boolean().optional() })
  .optional();
const direction = z.enum(['ASCENDING', 'DESCENDING']).optional();

/**
 * The length is tested before the pipe goes on to the object schema, which also bounds how deeply
 * filters can nest and how long the lists get.
 */
const structuredQuery: z.ZodType<Query> = z
  .custom((query) => isRecord(query) && JSON.stringify(query).length <= limits.queryLength)
  .pipe(
    z.object({
      from: z.tuple([
        z.object({ collectionId: z.string(), allDescendants: z.boolean().optional() }),
      ]),
      where: filter.optional(),
      orderBy: z.array(z.object({ field, direction })).optional(),
      limit: z.int32().nonnegative().optional(),
      startAt: cursor,
      endAt: cursor,
    }),
  );

/** The target itself is validated apart, so that a bad one doesn't end the others on its stream. */
export const listenRequest = z.object({
  database: z.string().max(250),
  addTarget: z.looseObject({ targetId: z.int32() }).optional(),
  removeTarget: z.int32().optional(),
});

const resumePoint = z.object({
  resumeToken: z.string().max(100).optional(),
  readTime: time.optional(),
});

/**
 * The union takes the first form that fits and strips unknown keys, so a target with both `query`
 * and `documents` is treated as a query.
 */
export const targetRequest = z.union([
  resumePoint.extend({ query: z.object({ parent: name, structuredQuery }) }),
  resumePoint.extend({ documents: z.object({ documents: z.tuple([name]) }) }),
]);

export const readRequest = z.object({ documents: upTo(limits.reads).pipe(z.array(name)) });

const operand = z.object({ field }).optional();
/**
 * Both operands are optional and other keys are stripped: `{ alias: 'n', count: {} }` comes out as
 * `{ alias: 'n' }`.
 */
const aggregation = z.object({ alias: z.string().max(100), sum: operand, avg: operand });
export type Aggregation = z.output<typeof aggregation>;

export const aggregationRequest = z.object({
  structuredAggregationQuery: z.object({
    aggregations: upTo(limits.aggregations).pipe(z.array(aggregation)),
    structuredQuery,
  }),
});
