/*
 * Lets tests control the backend over HTTP. A POST to /test/ and a switch's name runs that switch
 * and answers with its result as JSON. `fail` and `delay` only queue entries in two lists that the
 * closure shares: `beforeCall` uses up failures by throwing them, and `handle` uses up delays on
 * later requests, which it still passes on.
 */
import type { ServerResponse } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import { textOf } from '#rules/untrusted.ts';
import { CallError, isCallErrorCode } from './callable.ts';
import type { SettableClock } from './clock.ts';
import type { Documents } from './documents/documents.ts';
import { deliveryNews, reportDelivery } from './greetings/delivery.ts';
import { outcomeChanges } from './mail/outcome.ts';
import type { Reminders } from './reminders/reminders.ts';
import { type Fields, type Handler, RequestError, readFields, sendJson } from './web/http.ts';

type Switches = {
  documents: Documents;
  reminders: Reminders;
  clock: SettableClock;
  database: DatabaseSync;
};

const count = (value: unknown, otherwise: number) =>
  typeof value === 'number' ? value : otherwise;

/** Delays the response; the request itself is handled at once. */
function holdBack(response: ServerResponse, ms: number) {
  // The original methods are taken before they are replaced; otherwise a delayed send would call
  // the replacement and be put off again. Equal delays keep the writes and the end in order.
  const { write, end } = response;
  const later = (send: typeof write | typeof end, content: unknown[]) =>
    setTimeout(() => Reflect.apply(send, response, content), ms);
  response.write = (...content: unknown[]) => Boolean(later(write, content));
  response.end = (...content: unknown[]) => {
    later(end, content);
    return response;
  };
}

/** The /test/ endpoints, with which tests set up state and inject failures. */
export function openTestSwitches({ database, documents, reminders, clock }: Switches) {
  // Entries count down to 0 and then stay in the list, where the searches skip them until `reset`.
  const failures: { name: string; error: CallError; times: number }[] = [];
  const delays: { path: string; ms: number; times: number }[] = [];

  const switches: Record<string, (body: Fields) => unknown> = {
    reset() {
      documents.deleteTree('');
      database.exec(
        'DELETE FROM accounts; DELETE FROM mails; DELETE FROM tries; DELETE FROM reminder_mails',
      );
      database.exec('DELETE FROM visitor_events');
      clock.set();
      failures.length = 0;
      delays.length = 0;
    },
    clock({ now }) {
      // Null becomes undefined, which passes the check and sets the clock as `reset` does. Text
      // that is no date gives NaN and is refused.
      const time = now === null ? undefined : Date.parse(textOf(now));
      if (Number.isNaN(time)) throw new RequestError(400, 'now must be an ISO time or null.');
      clock.set(time);
    },
    'run-reminders': async () => ({ sent: await reminders.run() }),
    /** Reports a delivery event for the latest greeting sent to an e-mail address. */
    delivery({ to, news }) {
      const known = deliveryNews.find((entry) => entry === news);
      const [sent] = documents
        .list('emailLogs', { type: 'greeting_email', to: textOf(to) })
        .toSorted((a, b) => Number(b.data.createdAt) - Number(a.data.createdAt));
      if (!known || !sent) throw new RequestError(400, 'There is no such news, or no such mail.');
      const services = { documents, clock: clock.clock };
      // A bounce is recorded through the mail's log entry, whereas other news goes to the greeting
      // that this entry names.
      if (known === 'bounced') return outcomeChanges(services, sent.id, 'It bounced.').commit();
      const path = `users/${sent.data.userId}/greetings/${sent.data.greetingId}`;
      reportDelivery(documents, path, known, new Date(clock.clock()));
    },
    fail({ function: name, code, message, times }) {
      // An unknown code falls back to 'internal', so a misspelt one still makes the call fail.
      const known = isCallErrorCode(code) ? code : 'internal';
      const error = new CallError(known, textOf(message) || 'INTERNAL');
      failures.push({ name: textOf(name), error, times: count(times, 1) });
    },
    delay({ path, ms, times }) {
      delays.push({ path: textOf(path), ms: count(ms, 1000), times: count(times, 1) });
    },
    documents: ({ path }) => documents.list(textOf(path)),
  };

  const handle: Handler = async (request, response, url) => {
    // A path that doesn't match looks up the empty name, which finds no switch.
    const run = switches[url.pathname.match(/^\/test\/([\w-]+)$/)?.[1] ?? ''];
    if (run && request.method === 'POST') {
      // Switches that return nothing answer with {}, because undefined has no JSON form.
      return sendJson(response, (await run(await readFields(request))) ?? {});
    }
    const delay = delays.find(({ path, times }) => times > 0 && url.pathname.includes(path));
    // A browser's preflight request neither waits nor counts; it would otherwise use up the delay
    // meant for the request that follows.
    if (delay && request.method !== 'OPTIONS') {
      delay.times--;
      holdBack(response, delay.ms);
    }
    return false;
  };

  return {
    handle,
    beforeCall(name: string) {
      // With `times` 2, the first two calls of that name throw and the third finds no entry left.
      const failure = failures.find((entry) => entry.name === name && entry.times > 0);
      if (!failure) return;
      failure.times--;
      throw failure.error;
    },
  };
}
