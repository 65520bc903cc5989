import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { isRecord } from '#rules/untrusted.ts';
import type { Clock } from '../clock.ts';
import type { Fields } from '../web/http.ts';

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const header = encode({ alg: 'HS256', typ: 'JWT' });

/** Issues and verifies JWTs, signed with a key that is kept in the database. */
export function openTokens(database: DatabaseSync, clock: Clock) {
  const stored = database.prepare('SELECT key FROM signing_key').get()?.key;
  const key = stored instanceof Uint8Array ? stored : randomBytes(32);
  if (key !== stored) database.prepare('INSERT INTO signing_key VALUES (?)').run(key);

  const seconds = () => Math.floor(clock() / 1000);
  const sign = (content: string) => createHmac('sha256', key).update(content).digest();

  return {
    /** A keyed hash of the text. The prefix keeps it from ever being a token's signature. */
    hash: (text: string): string => sign(`hash ${text}`).toString('base64url'),

    /**
     * `aud` says what the token is for. The lifetime is in seconds; without one it never expires.
     */
    issue(claims: Fields & { aud: string }, lifetime?: number): string {
      const iat = seconds();
      const exp = lifetime && iat + lifetime;
      const content = `${header}.${encode({ ...claims, iat, exp })}`;
      return `${content}.${sign(content).toString('base64url')}`;
    },
    read(token: string, audience: string): Fields | undefined {
      const [head, payload = '', signature = ''] = token.split('.');
      const expected = sign(`${head}.${payload}`);
      const given = Buffer.from(signature, 'base64url');
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return;
      const claims: unknown = JSON.parse(Buffer.from(payload, 'base64url').toString());
      if (!isRecord(claims) || claims.aud !== audience) return;
      if (typeof claims.exp === 'number' && claims.exp <= seconds()) return;
      return claims;
    },
  };
}

export type Tokens = ReturnType<typeof openTokens>;
