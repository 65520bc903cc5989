// Costs that must not grow with what is stored. Takes about a minute: node tests/bench/growth.ts

import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { addDays } from '#rules/civilDate.ts';
import { openDatabase } from '../../backend/database/database.ts';
import { rewriteIfDue } from '../../backend/database/wipe.ts';
import createContact from '../../backend/functions/createContact.ts';
import deleteSelfAccount from '../../backend/functions/deleteSelfAccount.ts';
import { openServices } from '../../backend/services.ts';

function median(works: (() => unknown)[]) {
  const times = works.map((work) => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return `${times.sort((a, b) => a - b)[times.length >> 1]?.toFixed(1)} ms`;
}

function measure(users: number, peopleEach: number) {
  const folder = mkdtempSync(join(tmpdir(), 'tivalune-'));
  const database = openDatabase(folder);
  const services = openServices({ database, clock: Date.now, webOrigin: 'http://localhost' });
  const { accounts } = services;
  let count = 0;
  const callers = Array.from({ length: users }, (_, user) => {
    const email = `user-${user}@example.com`;
    const { tokens } = accounts.logInWithGoogle({ id: email, email, name: '' }, true);
    return accounts.sessions.callerOf(tokens?.idToken ?? '');
  });
  const addPerson = (caller = callers[0]) => {
    const data = { name: `Person ${count}`, eventDate: addDays('1960-01-01', count++ % 15_000) };
    return createContact({ ...services, caller, data });
  };
  for (const caller of callers) for (let one = 0; one < peopleEach; one++) addPerson(caller);

  console.log(`\n${users} users with ${peopleEach} people each`);
  console.log('createContact      ', median(Array(21).fill(addPerson)));
  const deletions = callers.slice(-11).map((caller) => () => {
    const justSignedIn = caller && { ...caller, signedInAt: Date.now() };
    return deleteSelfAccount({ ...services, caller: justSignedIn, data: {} });
  });
  console.log('deleteSelfAccount  ', median(deletions));
  console.log('the hourly rewrite after deletions', median([() => rewriteIfDue(database)]));
  database.close();
  console.log('start, with the check of the file', median([() => openDatabase(folder).close()]));
  rmSync(folder, { recursive: true });
}

measure(100, 10);
measure(10_000, 10);
measure(1, 5000);
