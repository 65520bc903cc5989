/*
 * Runs the funnel and retention writers as a new user, then reads the stored documents back. The
 * writers aren't awaited, so each test polls until the expected documents appear.
 */
import { expect, test, vi } from 'vitest';
import { newUser, storedDocuments } from '../cloud/testHelpers.ts';
import { trackRetentionAction, updateRetentionCheckpoint } from '../people/retention.ts';
import { saveFunnelEvent } from './funnelEvents.ts';

/**
 * Filters by user, so that documents of other tests' users don't count.
 */
const eventsOf = async (userId: string, collection = 'funnelEvents') =>
  (await storedDocuments(collection)).map(({ data }) => data).filter((it) => it.userId === userId);

test('every event of a burst is stored, once', async () => {
  const { uid } = await newUser();
  // The first event is written at once. The other two wait for the pause and share the second
  // batch.
  for (const row of [1, 2, 3]) saveFunnelEvent('contact_added', { row });
  await vi.waitFor(async () => {
    const rows = (await eventsOf(uid)).map(({ params }) => Object(params).row);
    // Sorted, because documents needn't come back in the order of writing. A row stored twice
    // would make the list differ.
    expect(rows.sort()).toEqual([1, 2, 3]);
  }, 30_000);
});

test('an occasion or a style in the user’s own words is stored as "custom"', async () => {
  const { uid } = await newUser();
  saveFunnelEvent('greeting_generated', { occasion: 'Bart beat cancer', style: 'like his mom' });
  saveFunnelEvent('greeting_generated', { occasion: 'Sympathy/Condolence', style: 'funny' });
  saveFunnelEvent('event_created', { event_type: 'Bart beat cancer', recurrence: 'yearly' });
  trackRetentionAction(uid, 'contacts_added_contact', { eventType: 'Bart beat cancer' });
  updateRetentionCheckpoint(uid, 'added_first_contact', true, { eventType: 'Bart beat cancer' });
  await vi.waitFor(async () => {
    const events = await eventsOf(uid);
    // The order of the events is left open. The entry with an `originator` comes from the
    // retention calls, not from `saveFunnelEvent`.
    expect(events.map(({ params }) => params)).toEqual(
      expect.arrayContaining([
        { occasion: 'custom', style: 'custom' },
        { occasion: 'Sympathy/Condolence', style: 'funny' },
        { event_type: 'custom', recurrence: 'yearly' },
        { eventType: 'custom', originator: 'user' },
      ]),
    );
    // Documents without metadata are skipped, so exactly two with metadata must remain.
    const logged = (await eventsOf(uid, 'emailLogs')).flatMap(({ metadata }) => metadata ?? []);
    expect(logged).toEqual([{ eventType: 'custom' }, { eventType: 'custom' }]);
  }, 30_000);
});
