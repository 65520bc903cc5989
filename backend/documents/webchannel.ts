import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Fields, type Handler, parseFields, readText, send } from '../web/http.ts';

/** The server's end of a two-way message stream, carried over plain HTTP requests. */
type Channel = {
  send(message: unknown): void;
  /** Sends what is queued and ends the stream; the client opens another one if it needs it. */
  end(): void;
  /** Whether a request body is still being uploaded. */
  isReceiving(): boolean;
};

export type Receiver = {
  receive(message: Fields): void;
  /** Called when a request can't be parsed. */
  refuse(error: unknown): void;
  closed(): void;
};

/** Called for each new stream with the headers that the client put into its first message. */
export type Opener = (channel: Channel, headers: Map<string, string>) => Receiver;

const keepAliveMs = 25_000;
/**
 * A closed or reloaded tab sends no goodbye: its stream is dropped after this long without a GET.
 */
const abandonedMs = 30_000;
/**
 * The browser keeps a response's whole text in memory, so a long one is ended and a new one begins.
 */
const answerLimit = 1_000_000;

const frame = (content: unknown) => {
  const text = JSON.stringify(content);
  return `${text.length}\n${text}`;
};

const answer = (response: ServerResponse, content: unknown) =>
  send(response, 200, 'text/plain', frame(content));

function parseHeaders(lines: string) {
  const headers = new Map<string, string>();
  for (const line of lines.split('\r\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers.set(line.slice(0, colon).toLowerCase(), line.slice(colon + 1).trim());
  }
  return headers;
}

/** The client's messages in a request, with their sequence numbers. */
function messagesIn(form: URLSearchParams) {
  const messages: { number: number; message: Fields }[] = [];
  const first = Number(form.get('ofs') ?? 0);
  for (let index = 0; form.has(`req${index}___data__`); index++) {
    const message = parseFields(form.get(`req${index}___data__`) ?? '');
    messages.push({ number: first + index, message });
  }
  return messages;
}

/** One stream. The client sends by POST and receives through a GET response that stays open. */
class Stream implements Channel {
  readonly id = randomUUID();
  receiver: Receiver | undefined;
  private readonly forget: () => void;
  private unconfirmed: { id: number; message: unknown }[] = [];
  private lastId = 0;
  private sentId = 0;
  private nextIncoming = 0;
  private requests = 0;
  private response: ServerResponse | undefined;
  private single = false;
  private written = 0;
  private flushing = false;
  private ended = false;
  private keepAlive: NodeJS.Timeout;
  private abandoned: NodeJS.Timeout;

  constructor(forget: () => void) {
    this.forget = forget;
    this.keepAlive = setInterval(() => this.response && this.queue(['noop']), keepAliveMs);
    this.abandoned = setTimeout(() => this.drop(), abandonedMs);
  }

  send(message: unknown) {
    if (!this.ended) this.queue([message]);
  }

  end(word: 'close' | 'stop' = 'close') {
    if (this.ended) return;
    this.queue([word]);
    this.ended = true;
    this.receiver?.closed();
  }

  drop() {
    clearInterval(this.keepAlive);
    clearTimeout(this.abandoned);
    if (!this.ended) this.receiver?.closed();
    this.ended = true;
    const { response } = this;
    this.response = undefined;
    response?.end();
    this.forget();
  }

  isReceiving() {
    return this.requests > 0;
  }

  async receive(request: IncomingMessage) {
    this.requests++;
    try {
      this.take(messagesIn(new URLSearchParams(await readText(request))));
    } catch (error) {
      this.receiver?.refuse(error);
    } finally {
      this.requests--;
    }
  }

  /** Skips duplicates: the client resends messages whose response it missed. */
  take(messages: ReturnType<typeof messagesIn>) {
    for (const { number, message } of messages) {
      if (number < this.nextIncoming) continue;
      this.nextIncoming = number + 1;
      // Once the stream has ended, the client resends its messages on the next one.
      if (!this.ended) this.receiver?.receive(message);
    }
  }

  confirm(id: number) {
    this.unconfirmed = this.unconfirmed.filter((entry) => entry.id > id);
  }

  lastSent() {
    return this.sentId;
  }

  /** Continues on a new GET response, after the last message that the client received. */
  attach(response: ServerResponse, lastReceived: number, single: boolean) {
    this.response?.end();
    this.response = response;
    this.single = single;
    this.written = 0;
    this.sentId = lastReceived;
    clearTimeout(this.abandoned);
    response.on('close', () => this.detach(response));
    response.writeHead(200, {
      'Content-Type': 'text/plain; charset=utf-8',
      'Cache-Control': 'no-store',
    });
    response.flushHeaders();
    // Without immediate first bytes the client assumes a buffering proxy and falls back to long
    // polling.
    if (this.unconfirmed.length || single) this.flush();
    else this.queue(['noop']);
  }

  private detach(response: ServerResponse) {
    if (this.response !== response) return;
    this.response = undefined;
    clearTimeout(this.abandoned);
    this.abandoned = setTimeout(() => this.drop(), abandonedMs);
  }

  private queue(message: unknown) {
    this.unconfirmed.push({ id: ++this.lastId, message });
    if (this.flushing) return;
    this.flushing = true;
    // Messages queued in the same tick share a frame.
    queueMicrotask(() => {
      this.flushing = false;
      this.flush();
    });
  }

  private flush() {
    const { response } = this;
    const waiting = this.unconfirmed.filter(({ id }) => id > this.sentId);
    if (!response || !waiting.length) return;
    const text = frame(waiting.map(({ id, message }) => [id, message]));
    response.write(text);
    this.sentId = this.lastId;
    this.written += text.length;
    if (this.single || this.ended || this.written > answerLimit) {
      response.end();
      this.detach(response);
    }
  }
}

/** Serves the SDK's WebChannel protocol, with one kind of stream for each path. */
export function serveChannels(openers: Map<string, Opener>) {
  const streams = new Map<string, Stream>();
  let closing = false;

  async function post(request: IncomingMessage, response: ServerResponse, url: URL, open: Opener) {
    const id = url.searchParams.get('SID');
    if (!id) {
      if (closing) return send(response, 503, 'text/plain', 'Closing');
      const form = new URLSearchParams(await readText(request));
      const messages = messagesIn(form);
      const stream = new Stream(() => streams.delete(stream.id));
      streams.set(stream.id, stream);
      stream.receiver = open(stream, parseHeaders(form.get('headers') ?? ''));
      answer(response, [[0, ['c', stream.id, '', 8, 12, keepAliveMs]]]);
      stream.take(messages);
      return true;
    }
    const stream = streams.get(id);
    if (!stream) return send(response, 400, 'text/plain', 'Unknown SID');
    if (url.searchParams.get('TYPE') === 'terminate') {
      stream.drop();
      return send(response, 200, 'text/plain', '');
    }
    stream.confirm(Number(url.searchParams.get('AID')));
    await stream.receive(request);
    return answer(response, [1, stream.lastSent(), 0]);
  }

  const handle: Handler = (request, response, url) => {
    const open = openers.get(url.pathname);
    if (!open) return false;
    if (request.method === 'POST') return post(request, response, url, open);
    const stream = streams.get(url.searchParams.get('SID') ?? '');
    if (!stream) return send(response, 400, 'text/plain', 'Unknown SID');
    const lastReceived = Number(url.searchParams.get('AID'));
    stream.confirm(lastReceived);
    stream.attach(response, lastReceived, url.searchParams.get('CI') === '1');
    return true;
  };

  return {
    handle,
    /** Ends all streams, so that their clients reconnect as soon as the server is back. */
    close() {
      closing = true;
      for (const stream of streams.values()) stream.end('stop');
    },
  };
}
