import type { IncomingMessage, ServerResponse } from 'node:http';

/** Handles a request, or returns false to pass it to the next handler. */
export type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) => boolean | Promise<boolean>;

/** The SDK sends up to ten pending batches in one request. */
const bodyLimit = 100_000_000;

/** An HTTP error response that says what is wrong with the request. */
export class RequestError extends Error {
  readonly status: number;
  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

export async function readText(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  // Drain an oversized body too: a client that is cut off while sending never sees the error.
  for await (const part of request) {
    size += part.length;
    if (size <= bodyLimit) parts.push(part);
  }
  if (size > bodyLimit) throw new RequestError(413, 'The request is too large.');
  return Buffer.concat(parts).toString();
}

export type Fields = Record<string, unknown>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Parses a JSON object; an empty string counts as {}. */
export function parseFields(text: string): Fields {
  try {
    const value: unknown = JSON.parse(text || '{}');
    if (isFields(value)) return value;
  } catch {
    // Reported below.
  }
  throw new RequestError(400, 'The request must be a JSON object.');
}

export const readFields = async (request: IncomingMessage) => parseFields(await readText(request));

export function send(response: ServerResponse, status: number, type: string, body: string) {
  response.writeHead(status, {
    'Content-Type': `${type}; charset=utf-8`,
    'Cache-Control': 'no-store',
  });
  response.end(body);
  return true;
}

export const sendJson = (response: ServerResponse, body: unknown, status = 200) =>
  send(response, status, 'application/json', JSON.stringify(body));

export const sendPage = (response: ServerResponse, html: string) =>
  send(response, 200, 'text/html', html);
