import { createUserWithEmailAndPassword } from 'firebase/auth';
import { beforeEach, expect, test, vi } from 'vitest';
import { settings } from '../../config/settings.ts';
import { auth } from '../cloud/cloudClient.ts';
import { addEvent, deleteEvent, updateEvent } from '../dates/changeDates.ts';
import { followSavedDates, type SavedDates } from '../dates/savedDates.ts';
import { createContactWithSync } from './createPerson.ts';
import { updateContactWithSync } from './editPerson.ts';
import { restoreContact, softDeleteContactWithSync } from './trash.ts';

let uid: string;

beforeEach(async () => {
  const email = `${crypto.randomUUID()}@tivalune.example`;
  uid = (await createUserWithEmailAndPassword(auth, email, 'a long password')).user.uid;
});

type Stored = { id: string; data: Record<string, unknown> };

/** The user's documents of a collection as the backend has them. */
async function stored(path: string): Promise<Record<string, unknown>[]> {
  const answer = await fetch(`${settings.servedOrigin}/test/documents`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path }),
  });
  const documents: Stored[] = await answer.json();
  return documents
    .filter(({ data }) => data.userId === uid)
    .map(({ id, data }) => ({ ...data, id }));
}

const everything = async () => ({
  contacts: await stored('contacts'),
  events: await stored('events'),
  reminders: await stored('reminders'),
});

const mia = {
  name: 'Mia Stone',
  eventDate: '1990-05-12',
  email: 'Mia@Example.org',
  phone: '+1 (555) 010-0000',
  notes: 'Likes tea',
  tags: ['Family'],
  reminderDays: [1, 60],
};

test('a person has exactly one date and one reminder, whatever is done to them', async () => {
  const { id, eventId, reminderId } = await createContactWithSync(uid, mia);
  expect(await everything()).toMatchObject({
    contacts: [{ id, email: 'mia@example.org', eventDate: '1990-05-12T12:00:00.000Z' }],
    events: [{ id: eventId, contactId: id, rawDate: '1990-05-12T12:00:00.000Z' }],
    reminders: [{ id: reminderId, eventId, recurrence: 'yearly', reminderDays: [1, 60] }],
  });

  await updateContactWithSync(uid, id, { name: 'Mia Hill', eventDate: '1990-05-13', email: '' });
  expect(await everything()).toMatchObject({
    contacts: [{ name: 'Mia Hill', phone: mia.phone }],
    events: [{ name: 'Mia Hill', title: 'Mia Hill', contactEmail: null, contactPhone: mia.phone }],
    reminders: [
      {
        title: 'Mia Hill',
        eventDate: '1990-05-13T12:00:00.000Z',
        contactEmail: null,
        tags: ['Family'],
      },
    ],
  });
  expect((await stored('contacts'))[0]).not.toHaveProperty('email');

  await softDeleteContactWithSync(uid, id);
  expect(await everything()).toMatchObject({
    contacts: [{ status: 'deleted', trashedEventId: eventId }],
    events: [],
    reminders: [],
  });

  await restoreContact(uid, id);
  expect(await everything()).toMatchObject({
    contacts: [{ status: 'active' }],
    events: [{ id: eventId, name: 'Mia Hill' }],
    reminders: [{ eventId, reminderDays: [1, 60] }],
  });
  await vi.waitFor(async () =>
    expect((await stored('emailLogs')).map(({ type }) => type)).toContain(
      'retention_funnel_contact_restored',
    ),
  );
});

test('the list of dates is live, and a change there reaches the person', async () => {
  let dates: SavedDates | undefined;
  const { stop } = followSavedDates(uid, (now) => {
    dates = now;
  });
  const { id, eventId } = await createContactWithSync(uid, mia);
  const { eventId: trip } = await addEvent({
    name: 'Trip',
    rawDate: '2099-3-7',
    eventType: 'Holiday',
    language: 'french',
  });
  const names = () => dates?.events.map(({ name }) => name);
  expect(names()).toEqual(['Mia Stone', 'Trip']);
  expect(dates?.events[1]).toMatchObject({
    rawDate: '2099-03-07T12:00:00Z',
    date: 'Saturday, March 7, 2099',
    language: 'french',
  });

  const birthday = dates?.events.find((event) => event.id === eventId);
  await updateEvent(uid, { ...birthday, id: eventId, rawDate: '1990-05-13T12:00:00Z' });
  await updateEvent(uid, { id: trip, name: 'Journey' });
  await updateContactWithSync(uid, id, { phone: '' });
  expect(await everything()).toMatchObject({
    contacts: [{ eventDate: '1990-05-13T12:00:00.000Z', phoneKey: '' }],
    events: expect.arrayContaining([
      expect.objectContaining({ id: eventId, rawDate: '1990-05-13T12:00:00.000Z' }),
      expect.objectContaining({ id: trip, name: 'Journey', title: 'Journey' }),
    ]),
    reminders: expect.arrayContaining([
      expect.objectContaining({ eventId, eventDate: '1990-05-13T12:00:00.000Z' }),
      expect.objectContaining({ eventId: trip, title: 'Journey', recurrence: 'one-time' }),
    ]),
  });

  await deleteEvent(uid, trip);
  expect(await deleteEvent(uid, eventId)).toMatchObject({ movedToTrash: true, name: 'Mia Stone' });
  expect(names()).toEqual([]);
  expect(await stored('reminders')).toEqual([]);
  stop();
});
