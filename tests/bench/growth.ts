// Costs that must not grow with what is stored. Takes about a minute:
// npx node tests/bench/growth.ts

import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { addDays } from '#rules/civilDate.ts';
import { openDatabase } from '../../backend/database/database.ts';
import { rewriteIfDue } from '../../backend/database/wipe.ts';
import createContact from '../../backend/functions/createContact.ts';
import deleteSelfAccount from '../../backend/functions/deleteSelfAccount.ts';
import { median, ms, report, timed } from '../helpers/measure.ts';
import { openTestServices } from '../helpers/services.ts';

/**
 * Runs the works one after the other. For a single work the median is simply its time.
 */
async function reportMedian(what: string, works: (() => unknown)[]) {
  const times: number[] = [];
  for (const work of works) times.push(await timed(work));
  report(what, ms(median(times)));
}

async function measure(users: number, peopleEach: number) {
  const folder = mkdtempSync(join(tmpdir(), 'tivalune-'));
  const database = openDatabase(folder);
  const services = openTestServices(Date.now, database);
  const { accounts } = services;
  let count = 0;
  const callers = Array.from({ length: users }, (_, user) => {
    const email = `user-${user}@example.com`;
    const { tokens } = accounts.logInWithGoogle({ id: email, email, name: '' }, true);
    return accounts.sessions.callerOf(tokens?.idToken ?? '');
  });
  // Without a caller the person goes to the first user, as in the 21 timed calls below. The count
  // rises with each person, so Person 0 is born on 1960-01-01, Person 1 a day later, and after
  // 15,000 people the dates start again.
  const addPerson = (caller = callers[0]) => {
    const data = { name: `Person ${count}`, eventDate: addDays('1960-01-01', count++ % 15_000) };
    return createContact({ ...services, caller, data });
  };
  for (const caller of callers) for (let one = 0; one < peopleEach; one++) addPerson(caller);

  console.log(`\n${users} users with ${peopleEach} people each`);
  await reportMedian('createContact', Array(21).fill(addPerson));
  // The last eleven users, so with 100 of them the first, who got the 21 extra people, stays. With
  // a single user the list has one entry, and that account goes with all its 5021 people.
  const deletions = callers.slice(-11).map((caller) => () => {
    // The users logged in before all the people were added, so each gets a fresh sign-in time
    // right before the deletion.
    const justSignedIn = caller && { ...caller, signedInAt: Date.now() };
    return deleteSelfAccount({ ...services, caller: justSignedIn, data: {} });
  });
  await reportMedian('deleteSelfAccount', deletions);
  // Needs the database still open and the deletions done; the start below needs it closed.
  await reportMedian('the hourly rewrite after deletions', [() => rewriteIfDue(database)]);
  database.close();
  await reportMedian('start, with the check of the file', [() => openDatabase(folder).close()]);
  rmSync(folder, { recursive: true });
}

// The first two sizes differ only in the number of users, the third puts many people into one
// account.
await measure(100, 10);
await measure(10_000, 10);
await measure(1, 5000);
