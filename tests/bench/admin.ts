// How long the administrator's report takes with 10,000 users and 100,000 people, and how long
// another request has to wait meanwhile. Takes about a minute: npx node tests/bench/admin.ts

import { setTimeout } from 'node:timers/promises';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import { validateContactData } from '#rules/personData.ts';
import { openDatabase } from '../../backend/database/database.ts';
import { addDate } from '../../backend/dates.ts';
import { openDocuments } from '../../backend/documents/documents.ts';
import { median, ms, timed } from '../helpers/measure.ts';
import { adminEmail, findPort, startServer } from '../helpers/server.ts';

/**
 * Runs on the data folder that startServer hands over. Each user's document, ten people and their
 * dates go into one batch, so there are 10,000 commits instead of one for every document.
 */
async function fill(folder: string) {
  const database = openDatabase(folder);
  const documents = openDocuments(database, Date.now);
  for (let user = 0; user < 10_000; user++) {
    // Padding gives every uid 28 characters: 'user-7' gets 22 times 'x' after it.
    const uid = `user-${user}`.padEnd(28, 'x');
    // Each user joined an hour before the previous one: user 24 a day ago, user 9999 about 416
    // days ago.
    const createdAt = new Date(Date.now() - user * 3_600_000);
    const batch = documents.batch().set(`users/${uid}`, { email: `${uid}@example.com`, createdAt });
    for (let number = 0; number < 10; number++) {
      const person = validateContactData({ name: `Person ${number}`, eventDate: '1980-07-10' });
      const contactId = crypto.randomUUID();
      batch.set(`contacts/${contactId}`, { ...person, userId: uid, status: 'active' });
      addDate(batch, buildContactEventPayload(uid, contactId, person), { now: createdAt });
    }
    batch.commit();
  }
  database.close();
}

const server = await startServer(await findPort(), { fill });
const post = (path: string, body: object, headers = {}) =>
  fetch(server.url + path, { method: 'POST', body: JSON.stringify(body), headers });

const accounts = '/identitytoolkit.googleapis.com/v1/accounts';
const logIn = async (operation: string) => {
  const answer = await post(`${accounts}:${operation}`, {
    email: adminEmail,
    password: 'birthdays',
  });
  // Object() lets the property be read even if the answer is null; the token is then undefined.
  return { Authorization: `Bearer ${Object(await answer.json()).idToken}` };
};
await post('/tivalune/us-central1/sendAuthVerificationEmail', {}, await logIn('signUp'));
const mails = await (await fetch(`${server.url}/outbox.json`)).text();
// Takes the first code in the outbox, from the mail requested two steps above. The password login
// comes after this, so the report's token is issued to an address that is already confirmed.
await post(`${accounts}:update`, { oobCode: mails.match(/oobCode=([\w-]+)/)?.[1] });
const headers = await logIn('signInWithPassword');
await post('/test/run-reminders', {}); // A new server first plans all reminders.

for (let run = 0; run < 3; run++) {
  // Doubles as the signal that the report has arrived: the loop below asks on while it is 0.
  let bytes = 0;
  // Not awaited here, so that the other requests run while the report is being made.
  const report = timed(async () => {
    const answer = await post('/tivalune/us-central1/getAdminDashboardData', {}, headers);
    bytes = (await answer.arrayBuffer()).byteLength;
  });
  const waits: number[] = [];
  // One request at a time, and the 5 ms pause between them isn't part of any wait.
  while (!bytes) {
    waits.push(await timed(async () => (await fetch(`${server.url}/outbox.json`)).text()));
    await setTimeout(5);
  }
  console.log(
    `report: ${ms(await report)}, ${(bytes / 1e6).toFixed(1)} MB; ${waits.length} other requests: ` +
      `median ${ms(median(waits))}, longest ${ms(Math.max(...waits))}`,
  );
}
await server.stop();
