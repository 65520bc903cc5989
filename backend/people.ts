import { indexPeople } from '#rules/contactKeys.ts';
import { type Person, validateContactData } from '#rules/personData.ts';
import { optionalText } from '#rules/untrusted.ts';
import { checked } from './callable.ts';
import type { Documents } from './documents/documents.ts';

export const checkedPerson = (data: object): Person => checked(() => validateContactData(data));

/** Finds an active person with the same date, occasion, and name, e-mail address or phone. */
export function findSamePerson(documents: Documents, userId: string, person: Person) {
  const { eventDateKey } = person;
  const sameDay = documents.list('contacts', { userId, status: 'active', eventDateKey });
  const people = sameDay.map(({ data: { name, email, phone, eventDate, eventType } }) => ({
    name: optionalText(name),
    email: optionalText(email),
    phone: optionalText(phone),
    eventDate,
    eventType: optionalText(eventType),
  }));
  return indexPeople(people, 'day').find(person);
}
