import { randomBytes } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { DAY } from '#rules/civilDate.ts';
import type { Caller } from '../caller.ts';
import type { Clock } from '../clock.ts';
import type { Tokens } from './tokens.ts';

const tokenLifetime = 60 * 60;

/** Sessions: each issues ID tokens, valid for an hour, until it is revoked. */
export function openSessions(database: DatabaseSync, clock: Clock, tokens: Tokens) {
  const add = database.prepare(
    'INSERT INTO sessions (id, uid, provider, signed_in_at) VALUES (?, ?, ?, ?)',
  );
  const find = database.prepare(`
    SELECT uid, email, email_verified, provider, sessions.signed_in_at
    FROM sessions JOIN accounts USING (uid) WHERE id = ?`);
  // Once a day is enough to tell the sessions that nobody uses any more.
  const noteUse = database.prepare(
    `UPDATE sessions SET used_at = ?1 WHERE id = ?2 AND used_at < ?1 - ${DAY}`,
  );
  const endAll = database.prepare('DELETE FROM sessions WHERE uid = ?');

  const sessionOf = (token: string, audience: string) =>
    String(tokens.read(token, audience)?.session ?? '');

  function callerOf(session: string): Caller | undefined {
    const found = find.get(session);
    return (
      found && {
        uid: String(found.uid),
        email: String(found.email),
        emailVerified: found.email_verified === 1,
        provider: found.provider === 'password' ? 'password' : 'google.com',
        signedInAt: Number(found.signed_in_at),
      }
    );
  }

  function tokensOf(session: string) {
    const caller = callerOf(session);
    if (!caller) return;
    noteUse.run(clock(), session);
    const { uid, email } = caller;
    const claims = {
      aud: 'identity',
      session,
      sub: uid,
      user_id: uid,
      email,
      email_verified: caller.emailVerified,
      auth_time: Math.floor(caller.signedInAt / 1000),
      firebase: { sign_in_provider: caller.provider, identities: {} },
    };
    return {
      idToken: tokens.issue(claims, tokenLifetime),
      refreshToken: tokens.issue({ aud: 'refresh', session }),
      expiresIn: String(tokenLifetime),
      localId: uid,
      email,
    };
  }

  return {
    start(uid: string, provider: Caller['provider']) {
      const session = randomBytes(16).toString('base64url');
      add.run(session, uid, provider, clock());
      return tokensOf(session);
    },
    refresh: (refreshToken: string) => tokensOf(sessionOf(refreshToken, 'refresh')),
    /** The user of an ID token; undefined once it has expired or its session is revoked. */
    callerOf: (idToken: string) => callerOf(sessionOf(idToken, 'identity')),
    endAll: (uid: string) => endAll.run(uid),
  };
}
