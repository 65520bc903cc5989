import type { IncomingMessage, ServerResponse } from 'node:http';
import { unescape as unescapeForm } from 'node:querystring';
import { type Handler, readUpTo, send } from '../../web/http.ts';
import { limits } from '../limits.ts';
import { type Channel, frame, type Receiver, Stream } from './stream.ts';

/** From the client's first request: its Authorization header, and its name for the database. */
type Client = { authorization: string | undefined; database: string };

/** Called for each new stream. */
export type Opener = (channel: Channel, client: Client) => Receiver;

/** The SDK puts no more than this into one request. */
const mostMessages = 1000;

const respond = (response: ServerResponse, content: unknown) =>
  send(response, 200, 'text/plain', frame(JSON.stringify(content)));

const [plus, space] = [0x2b, 0x20];

/** By hand, because URLSearchParams and `replaceAll` take seconds for megabytes of "+". */
function parseFormField(field: string): [name: string, value: string] {
  const [name = '', value = ''] = field.split('=', 2);
  const spaced = Buffer.from(value).map((byte) => (byte === plus ? space : byte));
  return [name, unescapeForm(spaced.toString())];
}

/** Reads a request's form as far as it is within the limits. */
async function readUpload(request: IncomingMessage) {
  const { text, isCut } = await readUpTo(request, limits.requestBytes);
  const wholeFields = isCut ? text.slice(0, text.lastIndexOf('&') + 1) : text;
  const form = new Map(wholeFields.split('&', mostMessages + 10).map(parseFormField));
  const messages: string[] = [];
  const next = () => form.get(`req${messages.length}___data__`);
  for (let json = next(); typeof json === 'string'; json = next()) messages.push(json);
  return {
    authorization: /^authorization: ?(.{1,4000})/im.exec(form.get('headers') ?? '')?.[1],
    firstNumber: Number(form.get('ofs')),
    messages,
    isCut: isCut || messages.length > mostMessages,
  };
}

/** Serves the SDK's WebChannel protocol, with one kind of stream for each path. */
export function serveChannels(openers: Map<string, Opener>) {
  const streams = new Map<string, Stream>();
  let backlog = 0;
  let closing = false;

  /** When memory runs short, the stream that is furthest behind gives way; its client reconnects. */
  function weigh(change: number) {
    backlog += change;
    if (change <= 0 || backlog <= limits.backlog) return;
    const heaviest = [...streams.values()].reduce((a, b) => (b.backlog > a.backlog ? b : a));
    heaviest.drop();
  }

  async function start(
    request: IncomingMessage,
    response: ServerResponse,
    open: Opener,
    database: string,
  ) {
    if (closing) return send(response, 503, 'text/plain', 'Closing');
    const upload = await readUpload(request);
    const stream = new Stream({ weigh, forget: () => streams.delete(stream.id) });
    streams.set(stream.id, stream);
    stream.receiver = open(stream, { authorization: upload.authorization, database });
    await stream.receive(upload);
    stream.greet(request, response);
    return true;
  }

  const handle: Handler = async (request, response, { pathname, searchParams }) => {
    const open = openers.get(pathname);
    if (!open) return false;
    const id = searchParams.get('SID');
    if (!id && request.method === 'POST') {
      return start(request, response, open, searchParams.get('database') ?? '');
    }
    const stream = streams.get(id ?? '');
    if (!stream) return send(response, 400, 'text/plain', 'Unknown SID');
    if (searchParams.get('TYPE') === 'terminate') {
      stream.drop();
      return send(response, 200, 'text/plain', '');
    }
    stream.confirm(Number(searchParams.get('AID')));
    if (request.method !== 'POST') {
      stream.attach(request, response, searchParams.get('CI') === '1');
      return true;
    }
    await stream.receive(readUpload(request));
    return respond(response, [1, stream.sentId, 0]);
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
