import type { IncomingMessage, ServerResponse } from 'node:http';
import { CANNOT_SAVE_MESSAGE } from '#rules/cannotSave.ts';
import { isRecord } from '#rules/untrusted.ts';
import { storageProblem } from '../database/database.ts';

/** Handles a request, or returns false to pass it to the next handler. */
export type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) => boolean | Promise<boolean>;

/** Enough for any form or account request. */
const bodyLimit = 64 * 1024;
/** JSON beyond these limits would overflow the stack of, or stall, the code that goes through it. */
const jsonLimits = { depth: 100, values: 250_000 };

/** An HTTP error response that says what is wrong with the request. */
export class RequestError extends Error {
  readonly status: number;
  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** What the client is told of an error. One that is not the request's fault is logged. */
export function asRequestError(error: unknown): RequestError {
  if (error instanceof RequestError) return error;
  console.error(error);
  return storageProblem(error)
    ? new RequestError(503, CANNOT_SAVE_MESSAGE)
    : new RequestError(500, 'INTERNAL'); // The web app tells its user what failed.
}

/** A request's body as far as it is within the limit, and whether there was more. */
export async function readUpTo(request: IncomingMessage, limit: number) {
  const parts: Buffer[] = [];
  let size = 0;
  try {
    // Drain an oversized body too: a client that is cut off while sending never sees the error.
    for await (const part of request) {
      if (size < limit) parts.push(part);
      size += part.length;
    }
  } catch {
    throw new RequestError(400, 'The request broke off.');
  }
  return { text: Buffer.concat(parts).toString('utf8', 0, limit), isCut: size > limit };
}

export async function readText(request: IncomingMessage, limit = bodyLimit): Promise<string> {
  const { text, isCut } = await readUpTo(request, limit);
  if (isCut) throw new RequestError(413, 'The request is too large.');
  return text;
}

export type Fields = Record<string, unknown>;

/** Goes through the text, because parsing megabytes of brackets would itself take seconds. */
function checkJsonLimits(text: string) {
  let depth = 0;
  let values = 0;
  let isInString = false;
  for (let index = 0; index < text.length; index++) {
    const character = text[index];
    if (character === '\\') index++;
    else if (character === '"') isInString = !isInString;
    else if (isInString) continue;
    else if (character === ']' || character === '}') depth--;
    else if (character === '[' || character === '{' || character === ',') {
      if (character !== ',') depth++;
      if (depth > jsonLimits.depth)
        throw new RequestError(400, 'The request is nested too deeply.');
      if (++values > jsonLimits.values) throw new RequestError(413, 'The request is too large.');
    }
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Parses a JSON object; an empty string counts as {}. */
export function parseFields(text: string): Fields {
  checkJsonLimits(text);
  const value = parseJson(text || '{}');
  if (!isRecord(value)) throw new RequestError(400, 'The request must be a JSON object.');
  return value;
}

export const readFields = async (request: IncomingMessage, limit?: number) =>
  parseFields(await readText(request, limit));

export function send(response: ServerResponse, status: number, type: string, body: string) {
  response.writeHead(status, {
    'Content-Type': `${type}; charset=utf-8`,
    'Cache-Control': 'no-store',
    // The backend's pages show private mail and have secrets in their URLs.
    'Content-Security-Policy': "frame-ancestors 'none'",
    'X-Frame-Options': 'DENY',
    'Referrer-Policy': 'no-referrer',
  });
  response.end(body);
  return true;
}

export const sendJson = (response: ServerResponse, body: unknown, status = 200) =>
  send(response, status, 'application/json', JSON.stringify(body));

export const sendPage = (response: ServerResponse, html: string) =>
  send(response, 200, 'text/html', html);
