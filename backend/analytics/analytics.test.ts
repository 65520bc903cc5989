import { beforeEach, expect, test } from 'vitest';
import { DAY } from '#rules/civilDate.ts';
import { callerOf } from '../../tests/helpers/services.ts';
import type { Caller } from '../caller.ts';
import { openMemoryDatabase } from '../database/database.ts';
import getAdminDashboardData from '../functions/getAdminDashboardData.ts';
import getDailyTrafficSummary from '../functions/getDailyTrafficSummary.ts';
import trackVisitorEvent from '../functions/trackVisitorEvent.ts';
import { openServices, type Services } from '../services.ts';

const admin = callerOf('admin');
const ruth = callerOf('ruth');

let now: number;
let services: Services;
beforeEach(() => {
  now = Date.parse('2026-03-02T18:00Z');
  const database = openMemoryDatabase();
  services = openServices({ database, clock: () => now, webOrigin: '', adminEmail: admin.email });
  const add = database.prepare(
    'INSERT INTO accounts (uid, email, created_at, signed_in_at) VALUES (?, ?, 0, 0)',
  );
  for (const { uid, email } of [admin, ruth]) add.run(uid, email);
});

function send(visitor: string, eventName: string, metadata = {}, caller?: Caller, more = {}) {
  const ids = { visitorId: visitor, sessionId: `s_${visitor}` };
  const data = { eventName, ...ids, metadata, attestationToken: 'score', ...more };
  return trackVisitorEvent({ ...services, caller, data });
}
const asAdmin = () => ({ ...services, caller: admin, data: {} });

test.each([
  ['a visitor', { caller: undefined }, 'Log in'],
  ['another user', { caller: ruth }, 'Only the administrator'],
  ['an unverified address', { caller: { ...admin, emailVerified: false } }, 'Only the'],
  ['anybody, without an address', { caller: { ...admin, email: '' }, adminEmail: '' }, 'Only the'],
])('the reports refuse %s', async (_, who, message) => {
  const call = { ...asAdmin(), ...who };
  expect(() => getDailyTrafficSummary(call)).toThrow(message);
  await expect(getAdminDashboardData(call)).rejects.toThrow(message);
});

test.each([
  [{ eventName: 'signup_started', attestationToken: null }, 'captcha token'],
  [{ eventName: 'x'.repeat(65) }, 'eventName'],
  [{ sessionId: '../users/ruth' }, 'sessionId'],
  [{ metadata: { nested: {} } }, 'metadata'],
  [{ metadata: { long: 'x'.repeat(181) } }, 'metadata'],
  [{ metadata: { ...Array(19).fill(1) } }, 'metadata'],
])('the event %j is rejected', (change, message) => {
  expect(() => send('a', 'page_view', {}, undefined, change)).toThrow(message);
});

test('a sender gets sixty events a minute, and anonymous page views end at 5,000 a day', () => {
  for (let count = 0; count < 60; count++) send(`ruth${count}`, 'cta_click', {}, ruth);
  expect(() => send('other', 'cta_click', {}, ruth)).toThrow('Too many');
  for (let count = 0; count < 5000; count++) {
    now += 1000;
    send('a', 'page_view');
  }
  expect(() => send('b', 'page_view')).toThrow('Too many');
  send('b', 'utm_visit');
  send('b', 'page_view', {}, ruth);
  now += DAY / 4;
  send('b', 'page_view');
});

test('a sign-up converts its tab’s latest campaign visit; an anonymous claim converts none', () => {
  for (const source of ['first', 'second']) send('a', 'utm_visit', { utm_source: source });
  send('b', 'utm_visit', { utm_source: 'other' });
  send('b', 'utm_conversion');
  send('c', 'utm_conversion', {}, ruth);
  send('a', 'utm_conversion', { conversionType: 'signup' }, ruth);
  const visits = services.documents.list('utmTracking').map(({ data }) => data);
  expect(Object.fromEntries(visits.map((visit) => [visit.utm_source, visit.converted]))).toEqual({
    first: false,
    second: true,
    other: false,
  });
});

test('the day’s traffic tells verified visitors from others and from the administrator', async () => {
  send('yesterday', 'page_view', {}, ruth);
  now += DAY;
  send('ruth', 'page_view', { path: '/', utm_source: 'ads' });
  send('ruth', 'signup_started');
  send('ruth', 'signup_started');
  send('ruth', 'page_view', { path: '/faq', utm_source: 'ads' }, ruth);
  send('ruth', 'page_view', { path: '/faq', utm_source: '', referrer: '' });
  const here = { path: '/about', referrer: 'http://localhost:5173' };
  send('ruth', 'page_view', here);
  send('ruth', 'page_view', { ...here, utm_source: 'header_faq' });
  for (const name of ['page_view', 'page_view', 'signup_started']) send('bot', name);
  send('own', 'page_view');
  send('own', 'login_success', {}, admin);
  expect(await getDailyTrafficSummary(asAdmin())).toMatchObject({
    date: '2026-03-03',
    visitors: 1,
    pageviews: 5,
    sources: 'ads:2,direct:1',
    topPages: [
      { path: '/faq', pageviews: 2 },
      { path: '/about', pageviews: 2 },
      { path: '/', pageviews: 1 },
    ],
    keyEvents: { signup_started: 1, signup_verified: 0 },
    founderExcluded: 1,
    unverifiedPageviews: 2,
    unverifiedVisitors: 1,
  });
});

test('the report has all live records, and nothing private or malformed of them', async () => {
  const ago = (days: number) => new Date(now - days * DAY);
  const batch = services.documents
    .batch()
    .set('users/ruth', { name: { odd: 1 }, phone: '555', lastActiveAt: ago(14).toISOString() })
    .set('users/ruth/greetings/1', { text: 'Hello' })
    .set('contacts/trashed', { userId: 'ruth', status: 'deleted' })
    .set('emailLogs/new', { status: 'failed', to: 'ann@example.com', sentAt: ago(29) })
    .set('emailLogs/old', { status: 'sent', sentAt: ago(31) })
    .set('emailLogs/engagement', { type: 'retention_action', createdAt: ago(0) });
  for (let id = 0; id <= 1200; id++) batch.set(`contacts/${id}`, { userId: 'ruth', name: 'Ann' });
  batch.delete('contacts/0').commit();
  expect(await getAdminDashboardData(asAdmin())).toEqual({
    users: [{ id: 'ruth', lastActiveAt: now - 14 * DAY, churnRisk: 'medium' }],
    reminders: [],
    contacts: Array(1200).fill({ userId: 'ruth' }),
    emailLogs: [{ status: 'failed' }],
  });
});
