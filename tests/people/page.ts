/*
 * Bundled into a page, this puts the functions for people on `window.people`, where tests reach
 * them through `page.evaluate`. `seed` writes linked contacts, events and reminders for the
 * signed-in user, so sign-in has to come first. `openWorkspace` subscribes to that user's dates
 * and keeps the latest state in a module variable, which `dates()` reads.
 */
import '../cloud/page.ts';
import { doc } from 'firebase/firestore';
import { buildContactEventPayload, buildReminderPayload } from '#rules/linkedRecords.ts';
import { validateContactData } from '#rules/personData.ts';
import { auth, db } from '../../src/utils/cloud/cloudClient.ts';
import { withFewerUpdates } from '../../src/utils/cloud/liveList.ts';
import { followSavedDates, type SavedDates } from '../../src/utils/dates/savedDates.ts';
import { bulkUpdateContactTags } from '../../src/utils/people/bulkEdits.ts';
import { subscribeToContacts } from '../../src/utils/people/contactLists.ts';
import { createContactWithSync } from '../../src/utils/people/createPerson.ts';
import { updateContactWithSync } from '../../src/utils/people/editPerson.ts';
import { writeInBatches } from '../../src/utils/people/linked.ts';
import { mergeContacts } from '../../src/utils/people/merge.ts';
import { contacts, reminders } from '../../src/utils/people/records.ts';
import { bulkDeleteContacts, softDeleteContactWithSync } from '../../src/utils/people/trash.ts';
import { bulkShiftContactEventYear } from '../../src/utils/people/yearMoves.ts';

const userId = () => auth.currentUser?.uid ?? '';

/** Saves people called Person 0, Person 1 and so on, spread over the year. */
async function seed(count: number) {
  const uid = userId();
  // Day numbers beyond January roll over: Person 31 gets February 1, and Person 365 starts again
  // at January 1. Noon UTC keeps the calendar day the same up to 11 hours either side.
  const people = Array.from({ length: count }, (_, index) => ({
    id: crypto.randomUUID(),
    person: validateContactData({
      name: `Person ${index}`,
      email: `p${index}@example.org`,
      eventDate: new Date(Date.UTC(1980, 0, 1 + (index % 365), 12)),
    }),
  }));
  await writeInBatches(people, (batch, { id, person }) => {
    const { name, email, eventDate, nameKey, eventDateKey } = person;
    const date = buildContactEventPayload(uid, id, person);
    // Chosen before writing, because the reminder's payload has to name its event.
    const eventId = crypto.randomUUID();
    batch.set(doc(db, 'contacts', id), {
      ...{ name, email, eventDate, nameKey, eventDateKey },
      userId: uid,
      status: 'active',
      updatedAt: eventDate,
    });
    batch.set(doc(db, 'events', eventId), date);
    const reminder = buildReminderPayload(eventId, date);
    batch.set(doc(db, 'reminders', crypto.randomUUID()), reminder);
  });
  // In seeding order, so the first ID belongs to Person 0.
  return people.map(({ id }) => id);
}

let dates: SavedDates | undefined;
let unsubscribe: ReturnType<typeof followSavedDates> | undefined;

/** Subscribes to the user's dates as the workspace does. */
function openWorkspace() {
  // Without this, a former user's subscription would go on overwriting `dates`.
  unsubscribe?.();
  unsubscribe = followSavedDates(userId(), (now) => {
    dates = now;
  });
}

const people = {
  userId,
  seed,
  openWorkspace,
  // A function, since the variable is reassigned; a plain property would stay undefined.
  dates: () => dates,
  contacts,
  reminders,
  subscribeToContacts,
  createContactWithSync,
  withFewerUpdates,
  updateContactWithSync,
  mergeContacts,
  softDeleteContactWithSync,
  bulkDeleteContacts,
  bulkShiftContactEventYear,
  bulkUpdateContactTags,
};

declare global {
  interface Window {
    people: typeof people;
  }
}

window.people = people;
