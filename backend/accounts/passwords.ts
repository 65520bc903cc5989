import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const hashLength = 32;

/** Returns the salt followed by the scrypt hash. */
export async function hashPassword(password: string): Promise<Uint8Array> {
  const salt = randomBytes(16);
  return Buffer.concat([salt, await derive(password, salt, hashLength)]);
}

/** Hashes even without a stored password, so that timing doesn't reveal who has an account. */
export async function isPassword(password: string, stored: Uint8Array | null | undefined) {
  const known = stored ?? Buffer.alloc(16 + hashLength);
  const hash = await derive(password, Buffer.from(known.subarray(0, 16)), hashLength);
  return timingSafeEqual(hash, known.subarray(16)) && Boolean(stored);
}
