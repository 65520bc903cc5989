import { invalid } from './failure.ts';
import type { Fields, Value } from './values.ts';

const mebibyte = 1024 * 1024;

export const limits = {
  // These are the hosted database's, so that what works here works there.
  requestBytes: 10 * mebibyte,
  documentBytes: mebibyte,
  depth: 20,
  pathLength: 6 * 1024,
  fieldPathLength: 1500,
  transforms: 500,
  aggregations: 5,
  // These keep one client from occupying a server that does one thing at a time.
  writes: 5000,
  /** The size of the documents that one batch touches, before and after. */
  batchBytes: 20 * mebibyte,
  reads: 10,
  queryLength: 10_000,
  targets: 1000,
  /** The characters that all streams together may hold for clients that don't fetch them. */
  backlog: 128_000_000,
};

/** The hosted database reserves __names__; an object with a `toString` field breaks `String()`. */
const reservedName = /^(__.*__|toString)$/;

function checkValue(value: Value, depth: number) {
  if (depth > limits.depth) throw invalid(`A document can be ${limits.depth} levels deep at most.`);
  if ('mapValue' in value) checkFields(value.mapValue.fields ?? {}, depth + 1);
  if ('arrayValue' in value) {
    for (const item of value.arrayValue.values ?? []) checkValue(item, depth + 1);
  }
}

function checkFields(fields: Fields, depth: number) {
  for (const [name, value] of Object.entries(fields)) {
    if (reservedName.test(name)) throw invalid(`The field name ${name.slice(0, 40)} is reserved.`);
    checkValue(value, depth);
  }
}

/** The JSON in which a document is stored; throws if the document is beyond the limits. */
export function storedForm(fields: Fields): string {
  checkFields(fields, 1);
  const json = JSON.stringify(fields);
  if (Buffer.byteLength(json) > limits.documentBytes) {
    throw invalid('A document can hold 1 MiB at most.');
  }
  return json;
}
