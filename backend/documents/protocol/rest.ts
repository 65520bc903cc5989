/*
 * Answers single HTTP requests for commits, document reads and aggregations, without keeping state
 * between them. The URL gives the parent and the method, the body is read up to the size limit and
 * parsed for that method, and a reader made from the authorization header checks or carries out
 * the request. Errors on the way become a JSON answer with a matching HTTP status.
 */
import { type Fields, type Handler, readFields, sendJson } from '../../web/http.ts';
import type { Access } from '../access.ts';
import { asFailure, invalid } from '../failure.ts';
import { limits } from '../limits.ts';
import { readDocument, select } from '../query.ts';
import type { Store, StoredDocument } from '../store.ts';
import { formatTime } from '../time.ts';
import { fraction, numberIn, type Value } from '../values.ts';
import { formatCommit, formatDocument, formatFailure } from './format.ts';
import {
  type Aggregation,
  aggregationRequest,
  commitRequest,
  parseWire,
  readRequest,
} from './wire.ts';

/**
 * Without sum or avg this is a count of the documents. Otherwise values that aren't numbers are
 * skipped: 1, 2 and a string give the sum 3 and the average 1.5. With no numbers, the average is
 * null and the sum is integer 0.
 */
function aggregate({ sum, avg }: Aggregation, documents: StoredDocument[]): Value {
  const field = (sum ?? avg)?.field;
  if (!field) return { integerValue: String(documents.length) };
  const numbers = documents
    .map((document) => readDocument(document, field))
    .filter((value) => value && numberIn(value) !== undefined);
  const total = numbers.reduce((result, value) => result + ((value && numberIn(value)) ?? 0), 0);
  if (avg) return numbers.length ? fraction(total / numbers.length) : { nullValue: null };
  // One double makes the sum a double, even if the total is whole.
  const whole = numbers.every((value) => value && 'integerValue' in value);
  return whole ? { integerValue: String(total) } : fraction(total);
}

/** The SDK's REST requests: reads and commits of transactions, and aggregations. */
export function serveRest(store: Store, access: Access): Handler {
  function answer(parent: string, method: string, body: Fields, authorization?: string) {
    const reader = access(authorization);
    // Nothing below awaits, so no other commit can slip in between this time and the reads.
    const readTime = formatTime(store.version());
    if (method === 'commit') {
      return formatCommit(reader.commit(parseWire(commitRequest, body).writes ?? []));
    }
    if (method === 'batchGet') {
      const database = parent.slice(0, parent.indexOf('/documents'));
      return parseWire(readRequest, body).documents.map((name) => {
        const document = store.read(reader.path(name));
        const found = document && formatDocument(database, document);
        return found ? { found, readTime } : { missing: name, readTime };
      });
    }
    if (method !== 'runAggregationQuery') throw invalid(`There is no method ${method}.`);
    const { structuredQuery, aggregations } = parseWire(
      aggregationRequest,
      body,
    ).structuredAggregationQuery;
    const found = select(structuredQuery, store.find(reader.scope(parent, structuredQuery)));
    const aggregateFields = Object.fromEntries(
      aggregations.map((aggregation) => [aggregation.alias, aggregate(aggregation, found)]),
    );
    return [{ result: { aggregateFields }, readTime }];
  }

  return async (request, response, url) => {
    const path = decodeURIComponent(url.pathname);
    // For /v1/projects/p/databases/(default)/documents:commit, the parent is
    // projects/p/databases/(default)/documents and the method is commit.
    const [, parent, method] = path.match(/^\/v1\/(projects\/[^/]+\/databases\/.+):(\w+)$/) ?? [];
    if (!parent || !method) return false;
    try {
      const body = await readFields(request, limits.requestBytes);
      return sendJson(response, answer(parent, method, body, request.headers.authorization));
    } catch (error) {
      const failure = asFailure(error);
      const { status, message } = formatFailure(failure).error;
      // The code in this body is the HTTP status, such as 404 for NOT_FOUND, where a stream
      // reports the gRPC code 5.
      return sendJson(response, { error: { code: failure.http, status, message } }, failure.http);
    }
  };
}
