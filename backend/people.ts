import { indexPeople } from '#rules/contactKeys.ts';
import { findDuplicate } from '#rules/duplicatePerson.ts';
import { type Person, validateContactData } from '#rules/personData.ts';
import { namesFit } from '#rules/personName.ts';
import { optionalText, textOf } from '#rules/untrusted.ts';
import { checked } from './callable.ts';
import type { Documents } from './documents/documents.ts';

export const checkedPerson = (data: object): Person => checked(() => validateContactData(data));

/** The user's active people whose dates are on a day, in any year. */
function peopleOn(documents: Documents, userId: string, eventDateKey: string) {
  const sameDay = documents.list('contacts', { userId, status: 'active', eventDateKey });
  return sameDay.map(({ data: { name, email, phone, eventDate, eventType } }) => ({
    name: textOf(name),
    email: optionalText(email),
    phone: optionalText(phone),
    eventDate,
    eventType: optionalText(eventType),
  }));
}

/** Finds an active person with the same date, occasion, and name, e-mail address or phone. */
export const findSamePerson = (documents: Documents, userId: string, person: Person) =>
  findDuplicate(peopleOn(documents, userId, person.eventDateKey), person);

/**
 * Finds a copy of a person who is to come back from the trash, also among `others`. Twins with one
 * address are no copies: nobody in the trash can be given another.
 */
export const findCopy = (
  documents: Documents,
  userId: string,
  person: Person,
  others: Iterable<Person> = [],
) =>
  indexPeople([...peopleOn(documents, userId, person.eventDateKey), ...others], 'day').find(
    person,
    ({ name }) => namesFit(name, person.name),
  );
