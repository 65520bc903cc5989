import type { IncomingMessage, ServerResponse } from 'node:http';

/** Answers a request, or says false so that the next one may. */
export type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
) => boolean | Promise<boolean>;

const bodyLimit = 16_000_000;

/** An answer that says what is wrong with a request. */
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
  for await (const part of request) {
    size += part.length;
    if (size > bodyLimit) throw new RequestError(413, 'The request is too large.');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

export type Fields = Record<string, unknown>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The body's JSON record; no body counts as an empty one. */
export async function readFields(request: IncomingMessage): Promise<Fields> {
  const text = await readText(request);
  try {
    const value: unknown = JSON.parse(text || '{}');
    if (isFields(value)) return value;
  } catch {
    // answered below
  }
  throw new RequestError(400, 'The body must be a JSON object.');
}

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
