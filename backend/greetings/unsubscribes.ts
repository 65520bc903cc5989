import { wireAddress } from '../accounts/address.ts';
import type { Tokens } from '../accounts/tokens.ts';
import type { Clock } from '../clock.ts';
import type { Documents } from '../documents/documents.ts';

const pathOf = (key: string) => `unsubscribes/${key}`;

/**
 * Recipients who opted out of users' messages. Only a keyed hash of the e-mail address is stored,
 * and the same hash is the token in the unsubscribe link.
 */
export function openUnsubscribes(documents: Documents, tokens: Tokens, clock: Clock) {
  return {
    keyOf: (address: string) => tokens.hash(`unsubscribe ${wireAddress(address)}`),
    has: (key: string) => documents.get(pathOf(key)) !== undefined,
    set(key: string, isUnsubscribed: boolean) {
      const changes = documents.batch();
      if (isUnsubscribed) changes.set(pathOf(key), { at: new Date(clock()) });
      else changes.delete(pathOf(key));
      changes.commit();
    },
  };
}
