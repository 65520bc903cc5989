import type { APIRequestContext, Page } from '@playwright/test';

type Mail = { to: string; replyTo?: string; subject: string; text: string };
type StoredDocument = { id: string; data: Record<string, unknown> };

/** Sets the backend's clock; null returns it to the machine's time. */
export const setClock = (request: APIRequestContext, now: string | Date | null) =>
  request.post('/test/clock', { data: { now } });

/** Cuts the connection after a cloud function has done its work, for its next calls. */
export const loseAnswers = (page: Page, name: string, times: number) =>
  page.route(`**/${name}`, (route) => route.fetch().then(() => route.abort()), { times });

/** Goes offline after the next call of a cloud function has done its work, but before its answer. */
export const goOfflineAfter = (page: Page, name: string) =>
  page.route(
    `**/${name}`,
    async (route) => {
      await route.fetch();
      await page.context().setOffline(true);
      await route.abort();
    },
    { times: 1 },
  );

/** All e-mails that the backend has sent, newest first. */
export const outbox = async (request: APIRequestContext): Promise<Mail[]> =>
  (await request.get('/outbox.json')).json();

export const mailsTo = async (request: APIRequestContext, address: string) =>
  (await outbox(request)).filter(({ to }) => to === address);

/** Runs the reminder job. Returns all e-mails to an address whose subject has the name. */
export async function runReminders(request: APIRequestContext, address: string, name: string) {
  await request.post('/test/run-reminders');
  return (await mailsTo(request, address)).filter(({ subject }) => subject.includes(name));
}

/** All documents of a collection, bypassing the access rules. */
export const storedDocuments = async (
  request: APIRequestContext,
  path: string,
): Promise<StoredDocument[]> => (await request.post('/test/documents', { data: { path } })).json();

/** The same without their IDs. */
export const stored = async (request: APIRequestContext, path: string) =>
  (await storedDocuments(request, path)).map(({ data }) => data);
