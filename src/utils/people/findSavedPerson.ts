import { contactDateKey, samenessKeys } from '#rules/contactKeys.ts';

export type Identity = 'name' | 'email' | 'phone';
type Looks = {
  name: string;
  email?: string;
  phone?: string;
  eventDate: unknown;
  eventType?: string;
};
type Options = {
  exceptId?: string;
  /** The fields to match by, most specific first; without it the first match in the list wins. */
  order?: readonly Identity[];
};

const anyOf: Identity[] = ['name', 'email', 'phone'];

/**
 * Finds a saved person with the same full date, occasion, and name, email or phone. Values without
 * an occasion mean whichever is saved.
 */
export function findSavedPerson<Saved extends Looks & { id: string }>(
  people: readonly Saved[],
  values: Looks,
  { exceptId, order }: Options = {},
): Saved | undefined {
  const wanted = samenessKeys(values);
  if (!wanted.day) return;
  const sameDay = people.filter(
    ({ id, eventDate }) => id !== exceptId && contactDateKey(eventDate) === wanted.day,
  );
  const sharing = (identities: Identity[]) =>
    sameDay.find((person) => {
      const own = samenessKeys(person);
      if (values.eventType !== undefined && own.occasion !== wanted.occasion) return false;
      return identities.some((identity) => wanted[identity] && wanted[identity] === own[identity]);
    });
  if (!order) return sharing(anyOf);
  return order.map((identity) => sharing([identity])).find(Boolean);
}
