import { normalAddress, wireAddress } from '../accounts/address.ts';
import type { Tokens } from '../accounts/tokens.ts';
import type { Clock } from '../clock.ts';
import type { Documents } from '../documents/documents.ts';

/** Tells readers of a quoted e-mail whose it was, without giving the address away. */
const hidden = (address: string) => normalAddress(address).replace(/(?<=^.).*(?=.@)/u, '***');

const pathOf = (key: string) => `unsubscribes/${key}`;

/**
 * Recipients who opted out of users' messages. Only a keyed hash of the e-mail address is stored,
 * and the same hash is the token in the unsubscribe link.
 */
export function openUnsubscribes(documents: Documents, tokens: Tokens, clock: Clock) {
  const keyOf = (address: string) => tokens.hash(`unsubscribe ${wireAddress(address)}`);
  const has = (key: string) => documents.get(pathOf(key)) !== undefined;
  return {
    keyOf,
    has,
    linkFor: (address: string) =>
      `/unsubscribe/${keyOf(address)}?${new URLSearchParams({ for: hidden(address) })}`,
    /** What the sender of a message to this address is told; undefined if it may go. */
    objectionOf: (address: string) =>
      has(keyOf(address))
        ? `${address} gets no messages through Tivalune any more, so yours was not sent.`
        : undefined,
    set(key: string, isUnsubscribed: boolean) {
      const changes = documents.batch();
      if (isUnsubscribed) changes.set(pathOf(key), { at: new Date(clock()) });
      else changes.delete(pathOf(key));
      changes.commit();
    },
  };
}
