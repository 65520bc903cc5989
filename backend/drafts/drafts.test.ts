/*
 * Exercises drafts from both sources: an AI service played by a local HTTP server, and the
 * built-in templates. Consent, limits and rewrites are tested through generateGreeting, while
 * aiDraft and localDraft are called directly where a timeout or a list of existing texts has to be
 * passed in. The services read the time through a closure over `now`, so a test moves the clock by
 * changing that variable. Whether the shared settings hold a key decides which source
 * generateGreeting uses.
 */
import type { RequestListener } from 'node:http';
import { json } from 'node:stream/consumers';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { asInspiration } from '#rules/messages/templateGreeting.ts';
import { settings } from '../../src/config/settings.ts';
import { completion, startAiService } from '../../tests/helpers/aiService.ts';
import { callerOf, openTestServices } from '../../tests/helpers/services.ts';
import generateGreeting from '../functions/generateGreeting.ts';
import type { Services } from '../services.ts';
import { aiDraft } from './aiDraft.ts';
import { localDraft } from './localDraft.ts';

const details = { recipient: 'Ann', occasion: 'birthday', style: 'funny', additionalContext: '' };
const caller = callerOf('ruth');

let now: number;
let services: Services;
const consent = (aiConsent: { granted: boolean; version: number }) =>
  services.documents.batch().set('users/ruth', { aiConsent }).commit();
/**
 * Being async, this turns an error that the function throws at once into a rejection, so `rejects`
 * works for every refusal.
 */
const generate = async (data: object = {}) =>
  generateGreeting({ ...services, caller, data: { ...details, ...data } });

beforeEach(() => {
  now = Date.parse('2026-03-02T12:00Z');
  services = openTestServices(() => now);
  // Version 1 counts as agreed here; the first test shows that version 2 does not.
  consent({ granted: true, version: 1 });
});
afterEach(() => {
  // The settings object outlives a test. A key left in it would send the next test to a server
  // that has already stopped.
  settings.ai.apiKey = '';
  vi.restoreAllMocks();
});

/** Starts a stand-in for the AI service and points the settings at it. */
async function serveAi(listener: RequestListener) {
  const { url, stop } = await startAiService(listener);
  onTestFinished(stop);
  // The slash at the end of the base URL is there for aiDraft to strip: the path must come out as
  // /v1/chat/completions, without a double slash.
  settings.ai = { apiKey: 'secret-key', baseUrl: `${url}/v1/`, model: 'small' };
}

test('the AI service gets the key and what the user agreed to, and only after consent', async () => {
  const requests: unknown[] = [];
  await serveAi(async (request, response) => {
    requests.push([request.url, request.headers.authorization, await json(request)]);
    response.end(completion('¡Feliz cumpleaños!'));
  });
  // The phone number is no field of the input or the prompt, so the exact comparison of the
  // request below would fail if it were passed on.
  const answer = await generate({ language: 'spanish', additionalContext: 'Hikes', phone: '555' });
  expect(answer).toEqual({ success: true, message: '¡Feliz cumpleaños!' });

  for (const withdrawn of [
    { granted: false, version: 1 },
    { granted: true, version: 2 },
  ]) {
    consent(withdrawn);
    await expect(generate()).rejects.toMatchObject({
      code: 'failed-precondition',
      details: { reason: 'ai-consent-required' },
    });
  }
  const content = 'To: Ann\nOccasion: Birthday\nStyle: funny\nLanguage: spanish\nNotes: Hikes';
  const messages = [expect.objectContaining({ role: 'system' }), { role: 'user', content }];
  // One entry in all: the two calls without valid consent threw before a request went out.
  expect(requests).toEqual([
    ['/v1/chat/completions', 'Bearer secret-key', { model: 'small', messages, max_tokens: 600 }],
  ]);
});

// The 401 answer quotes the key in its body, which is why aiDraft may not repeat what it receives.
// Rows with `success: false` are answers that aiDraft returns as failures; rows with a `code` are
// errors that it throws.
test.each<[string, RequestListener, object]>([
  ['refuses', (_, out) => out.writeHead(401).end('"Bad secret-key"'), { success: false }],
  ['writes nothing', (_, out) => out.end(completion(' ')), { success: false }],
  ['is cut off', (_, out) => out.end(completion('Dear Ann, I', 'length')), { success: false }],
  ['runs out of capacity', (_, out) => out.end(completion('Dear', 'overload')), { success: false }],
  ['filters', (_, out) => out.end(completion('Dear', 'content_filter')), { success: false }],
  ['rambles', (_, out) => out.end(completion('a'.repeat(5001))), { success: false }],
  ['returns no JSON', (_, out) => out.end('<html>'), { success: false }],
  ['stalls halfway', (_, out) => out.write('{'), { code: 'deadline-exceeded' }],
  ['hangs up', (request) => request.socket.destroy(), { code: 'internal' }],
])('a service that %s gives a failure without the key', async (_, listener, failure) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  await serveAi(listener);
  // The stalled row never ends its answer, so the short timeout has to end it. Catching the error
  // as a value lets one assertion cover both returned and thrown failures.
  const outcome = await aiDraft(settings.ai, details, 1500).catch((error) => error);
  expect(outcome).toMatchObject(failure);
  // JSON.stringify leaves out an error's message, which isn't enumerable, so the message is listed
  // separately.
  expect(JSON.stringify([outcome, outcome.message, log.mock.calls])).not.toContain('secret-key');
});

test('input and the number of drafts a day are limited', async () => {
  // This call fails on its input and uses up no draft: the next 50 still succeed, and only the one
  // after them is refused.
  await expect(generate({ additionalContext: 'a'.repeat(6001) })).rejects.toThrow(
    'Keep the details',
  );
  for (let count = 0; count < 50; count++) await generate();
  await expect(generate()).rejects.toMatchObject({ code: 'resource-exhausted' });
  now += DAY;
  expect(await generate()).toMatchObject({ success: true });
});

test.each([
  [{}, /^Dear Ann,\n\nHappy birthday! I remembered.*present\.$/],
  [{ occasion: 'Sympathy/Condolence' }, "I'm so sorry for your loss, Ann."],
  [{ occasion: 'Housewarming' }, 'Thinking of you, Ann.'],
  [{ occasion: 'Belated birthday' }, 'Happy belated birthday, Ann!'],
  [{ additionalContext: asInspiration('Cheers, [Name]...') }, /\nCheers, Ann\.$/],
  [{ additionalContext: asInspiration('I loved your [dish].') }, 'Happy birthday!'],
])('without a service, %j gets a sendable message', (change, message) => {
  // With no existing texts, the first usable candidate wins. [Name] is filled whatever its case,
  // but [dish] stays in its brackets, so that inspiration is dropped for the ready message.
  expect(localDraft({ ...details, ...change }, []).message).toMatch(message);
});

test('without a service, an inspiration that grows too long to send is not used', () => {
  // With 200 letters for each of the 900 names, this would grow to 180,000 characters.
  const additionalContext = asInspiration('[name]'.repeat(900));
  const draft = localDraft({ ...details, recipient: 'a'.repeat(200), additionalContext }, []);
  expect(draft.message).toContain('Happy birthday!');
});

test('without a service, each rewrite is another template, and tells its own style', async () => {
  const styles = ['funny'];
  while (styles.length < 7) {
    const { message: text, template } = await generate({ style: styles.at(-1) || 'friendly' });
    // Each draft overwrites the same greeting, so localDraft knows only the latest text and goes
    // on from its place in the list.
    services.documents.batch().set('users/ruth/greetings/a', { recipient: 'Ann', text }).commit();
    styles.push(String(template?.style));
  }
  // After 'inspiring' the list is used up and starts again with the ready message, which suits any
  // style. The second round has no 'funny', since a style outside the safe ones is listed only
  // while it is requested.
  expect(styles.slice(1)).toEqual([
    'funny',
    'minimalist',
    'inspiring',
    '',
    'heartfelt',
    'minimalist',
  ]);
});
