// How long 300 reminder mails take among 100,000 people, and without the others, and what
// 3,000 waiting reminders of unverified accounts cost. Takes about a minute:
// npx node tests/bench/reminders.ts

import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildContactEventPayload } from '#rules/linkedRecords.ts';
import { validateContactData } from '#rules/personData.ts';
import { openDatabase } from '../../backend/database/database.ts';
import { addDate } from '../../backend/dates.ts';
import { openReminders } from '../../backend/reminders/reminders.ts';
import { ms, report, timed } from '../helpers/measure.ts';
import { openTestServices } from '../helpers/services.ts';

/**
 * The clock of the services, which read it through a function. So measure can jump ahead nine days
 * without waiting, and has to set it back for the next call.
 */
let now = Date.parse('2026-03-02T12:00Z');

/** Saves ten people for each user. The first birthdays are in ten days, all others in summer. */
async function measure(users: number, { due = 300, isVerified = true } = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'tivalune-'));
  const database = openDatabase(folder);
  const services = openTestServices(() => now, database);
  const { documents } = services;
  const addAccount = database.prepare(
    'INSERT INTO accounts (uid, email, email_verified, created_at, signed_in_at) VALUES (?, ?, ?, 0, 0)',
  );
  for (let user = 0; user < users; user++) {
    const uid = `user-${user}`;
    // SQLite has no booleans, so this stores 1 or 0.
    addAccount.run(uid, `${uid}@example.com`, Number(isVerified));
    const batch = documents.batch().set(`users/${uid}`, { timezone: 'America/New_York' });
    for (let number = 0; number < 10; number++) {
      // Counts people across users: with 300 due, all ten people of users 0 to 29 are due. With 30
      // users that is everyone; with 10,000 users the other 99,700 people have birthdays from 10
      // to 19 July.
      const isDue = user * 10 + number < due;
      const eventDate = isDue ? '1980-03-12' : `1980-07-${10 + number}`;
      const person = validateContactData({ name: `Person ${number}`, eventDate });
      const contactId = `${uid}-${number}`;
      batch.set(`contacts/${contactId}`, { ...person, userId: uid, status: 'active' });
      addDate(batch, buildContactEventPayload(uid, contactId, person), { now: new Date(now) });
    }
    batch.commit();
  }
  const reminders = openReminders(services);
  console.log(`\n${users * 10} people of ${users} ${isVerified ? '' : 'unverified '}users`);
  report('all planned for the first time', ms(await timed(reminders.run)));
  report('a run while nothing is due', ms(await timed(reminders.run)));
  // The day before the birthdays of 12 March, at 9:00 in New York, where summer time has begun by
  // then.
  now = Date.parse('2026-03-11T13:00Z');
  // Set inside the timed function, because timed returns the time and not the result of the work.
  let sent = 0;
  const time = await timed(async () => {
    sent = await reminders.run();
  });
  report(`${sent} mails sent`, ms(time));
  report('the next run', ms(await timed(reminders.run)));
  now = Date.parse('2026-03-02T12:00Z');
  // The reminders work on the database, so they stop before it closes.
  reminders.close();
  database.close();
  rmSync(folder, { recursive: true });
}

// The same 300 mails each time, first without other people, then among 100,000. The small size
// runs again after the large one, which shows how much of a difference comes from a process that
// has warmed up.
await measure(30);
await measure(10_000);
await measure(30);
// All 3000 people of these 300 users are due, but no address is verified.
await measure(300, { due: 3000, isVerified: false });
