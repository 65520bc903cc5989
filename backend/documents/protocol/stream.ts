import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { constants, createGzip } from 'node:zlib';
import { type Fields, parseFields } from '../../web/http.ts';
import { invalid } from '../failure.ts';

/** The server's end of a two-way message stream, carried over plain HTTP requests. */
export type Channel = {
  /** `onConfirmed` is called once the client has told that it has the message. */
  send(message: unknown, onConfirmed?: () => void): void;
  /** Sends what is queued and ends the stream; the client opens another one if it needs it. */
  end(): void;
  /** Whether a request is still being uploaded or handled. */
  isReceiving(): boolean;
};

export type Receiver = {
  receive(message: Fields): void;
  /** Called when a message can't be parsed, or when `receive` throws. */
  refuse(error: unknown): void;
  closed(): void;
};

/** The messages of one request, as JSON. `isCut` if there were more than a request may hold. */
export type Upload = { firstNumber: number; messages: string[]; isCut: boolean };

type Owner = {
  /** The stream's backlog has grown or shrunk by so many characters. */
  weigh(change: number): void;
  forget(): void;
};

const keepAliveMs = 25_000;
/** A closed or reloaded tab sends no goodbye: its stream is dropped after this long without a GET. */
const abandonedMs = 30_000;
/** The browser keeps a response's whole text in memory, so a long one is ended and a new one begins. */
const responseLimit = 8_000_000;
/** The client can send nothing until the handshake has arrived, so that stays short. */
const handshakeLimit = 100_000;

export const frame = (json: string) => `${json.length}\n${json}`;

/** Starts a response that stays open. Compression is flushed with each write, so nothing waits. */
function openBody(request: IncomingMessage, response: ServerResponse) {
  const compresses = /\bgzip\b/.test(String(request.headers['accept-encoding']));
  response.writeHead(200, {
    'Content-Type': 'text/plain; charset=utf-8',
    'Cache-Control': 'no-store',
    ...(compresses && { 'Content-Encoding': 'gzip' }),
  });
  response.flushHeaders();
  if (!compresses) return response;
  const gzip = createGzip({ flush: constants.Z_SYNC_FLUSH });
  // It fails only when the client has gone, which the response's "close" reports.
  pipeline(gzip, response, () => {});
  return gzip;
}

/** One stream. The client sends by POST and receives through a GET response that stays open. */
export class Stream implements Channel {
  readonly id = randomUUID();
  receiver: Receiver | undefined;
  /** The size of the messages that the client has yet to confirm. */
  backlog = 0;
  /** The ID of the last message that was written to a response. */
  sentId = 0;
  private readonly owner: Owner;
  private unconfirmed: { id: number; json: string; onConfirmed?: () => void }[] = [];
  private lastId = 0;
  private nextIncoming = 0;
  private requests = 0;
  private handled = Promise.resolve();
  private body: ReturnType<typeof openBody> | undefined;
  private isLongPoll = false;
  private written = 0;
  private flushing = false;
  private ended = false;
  private keepAlive: NodeJS.Timeout;
  private abandoned: NodeJS.Timeout;

  constructor(owner: Owner) {
    this.owner = owner;
    this.keepAlive = setInterval(() => this.body && this.queue(['noop']), keepAliveMs);
    this.abandoned = setTimeout(() => this.drop(), abandonedMs);
  }

  send(message: unknown, onConfirmed?: () => void) {
    if (!this.ended) this.queue([message], onConfirmed);
  }

  end(word: 'close' | 'stop' = 'close') {
    if (this.ended) return;
    this.ended = true;
    this.queue([word]);
    this.receiver?.closed();
  }

  drop() {
    clearInterval(this.keepAlive);
    clearTimeout(this.abandoned);
    if (!this.ended) this.receiver?.closed();
    this.ended = true;
    this.body?.end();
    this.body = undefined;
    this.unconfirmed = [];
    this.weigh(-this.backlog);
    this.owner.forget();
  }

  isReceiving() {
    return this.requests > 0;
  }

  /** Handles requests in order. One that breaks off has no effect: the client sends it again. */
  async receive(uploading: Upload | Promise<Upload>) {
    this.requests++;
    try {
      const upload = await uploading;
      this.handled = this.handled.then(() => this.take(upload));
      await this.handled;
    } finally {
      this.requests--;
    }
  }

  private async take({ firstNumber, messages, isCut }: Upload) {
    for (const [index, json] of messages.entries()) {
      // Other clients get their turn between two messages.
      if (index > 0) await nextTurn();
      // Once the stream has ended, the client resends its messages on the next one.
      if (this.ended) return;
      // It also resends messages whose response it missed.
      if (firstNumber + index < this.nextIncoming) continue;
      this.nextIncoming = firstNumber + index + 1;
      try {
        this.receiver?.receive(parseFields(json));
      } catch (error) {
        this.receiver?.refuse(error);
      }
    }
    if (!isCut) return;
    // The SDK packs pending batches into one request; only one that is too large alone is at fault.
    if (messages.length) this.end();
    else this.receiver?.refuse(invalid('A request can hold 10 MiB at most.'));
  }

  confirm(id: number) {
    const firstKept = this.unconfirmed.findIndex((entry) => entry.id > id);
    const confirmed = this.unconfirmed.splice(0, firstKept < 0 ? Infinity : firstKept);
    this.weigh(-confirmed.reduce((size, { json }) => size + json.length, 0));
    for (const { onConfirmed } of confirmed) onConfirmed?.();
  }

  /** Answers the first request. Messages that are ready come along, which saves a round trip. */
  greet(request: IncomingMessage, response: ServerResponse) {
    if (response.destroyed) return this.drop(); // The client has left without learning the ID.
    const handshake = JSON.stringify([0, ['c', this.id, '', 8, 12, keepAliveMs]]);
    const ready = this.ended || this.backlog > handshakeLimit ? [] : this.unconfirmed;
    this.sentId = ready.length;
    const messages = [handshake, ...ready.map(({ json }) => json)];
    openBody(request, response).end(frame(`[${messages.join()}]`));
  }

  /** Continues on a new GET response, after the last message that the client confirmed. */
  attach(request: IncomingMessage, response: ServerResponse, isLongPoll: boolean) {
    if (response.destroyed) return;
    this.body?.end();
    const body = openBody(request, response);
    this.body = body;
    this.isLongPoll = isLongPoll;
    this.written = 0;
    this.sentId = this.lastId - this.unconfirmed.length;
    clearTimeout(this.abandoned);
    response.on('close', () => this.body === body && this.detach());
    // Without immediate first bytes the client assumes a buffering proxy and falls back to long
    // polling.
    if (this.unconfirmed.length || isLongPoll) this.flush();
    else this.queue(['noop']);
  }

  private detach() {
    this.body = undefined;
    clearTimeout(this.abandoned);
    this.abandoned = setTimeout(() => this.drop(), abandonedMs);
  }

  private weigh(change: number) {
    this.backlog += change;
    this.owner.weigh(change);
  }

  private queue(message: unknown, onConfirmed?: () => void) {
    const json = JSON.stringify([this.lastId + 1, message]);
    this.unconfirmed.push({ id: ++this.lastId, json, onConfirmed });
    this.weigh(json.length);
    if (this.flushing) return;
    this.flushing = true;
    // Messages queued in the same tick share a frame.
    queueMicrotask(() => {
      this.flushing = false;
      this.flush();
    });
  }

  private flush() {
    const { body } = this;
    if (!body) return;
    const waiting: string[] = [];
    let isComplete = this.isLongPoll || this.ended;
    for (const { id, json, onConfirmed } of this.unconfirmed) {
      if (id <= this.sentId) continue;
      if (this.written > responseLimit) break;
      waiting.push(json);
      this.written += json.length;
      this.sentId = id;
      // The client confirms with its next request, which it sends when this one is answered.
      if (onConfirmed) isComplete = true;
    }
    if (!waiting.length) return;
    body.write(frame(`[${waiting.join()}]`));
    if (isComplete || this.written > responseLimit) {
      body.end();
      this.detach();
    }
  }
}
