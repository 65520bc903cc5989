import type { Caller } from '../../backend/caller.ts';
import type { Clock } from '../../backend/clock.ts';
import { openMemoryDatabase } from '../../backend/database/database.ts';
import { openServices } from '../../backend/services.ts';

/** The backend's services without a server, by default on an empty database in memory. */
export const openTestServices = (clock: Clock, database = openMemoryDatabase()) =>
  openServices({ database, clock, webOrigin: 'http://localhost' });

/** A verified user who calls the backend. */
export const callerOf = (uid: string): Caller => ({
  uid,
  email: `${uid}@example.com`,
  emailVerified: true,
  provider: 'password',
  signedInAt: 0,
});
