/*
 * Edits a selection of people at once: event type, reminder days, tags, notes and pins. All edits
 * but pinning are built with `bulkRewrite` from a function that turns the caller's arguments into
 * checked values, and three callbacks that read those values: `change` gives one person's new
 * fields, `entries` what is logged, and `result` what the caller gets. Pinning selects, writes,
 * counts and logs by itself.
 */
import { doc } from 'firebase/firestore';
import { normalizeEventReminderDays } from '#rules/reminderDays.ts';
import { db } from '../cloud/cloudClient.ts';
import { pinFields } from './editPerson.ts';
import { logEntries } from './engagement.ts';
import { writeInBatches } from './linked.ts';
import type { Contact } from './records.ts';
import { bulkRewrite, type Selection } from './rewritePeople.ts';
import { distinct, selectPeople } from './selection.ts';

function checkedDays(days: readonly unknown[], message: string) {
  // Days that normalize to null are treated like an empty list, and both throw the caller's
  // message.
  const reminderDays = normalizeEventReminderDays(days) ?? [];
  if (reminderDays.length === 0) throw new Error(message);
  return { reminderDays };
}

function checkedNote(text: string, message: string) {
  // A note of nothing but spaces counts as missing.
  const note = text.trim();
  if (!note) throw new Error(message);
  return { note };
}

/**
 * A missing list and an empty one both count as having no days.
 */
const hasNoDays = ({ reminderDays }: Contact) => !reminderDays?.length;
const hasNoTags = ({ tags }: Contact) => !tags?.length;

export const bulkUpdateContactEventType = bulkRewrite((eventType = 'Birthday') => ({ eventType }), {
  change: (_, { eventType }) => ({ eventType }),
  entries: ({ updated }, { eventType }) => [
    { type: 'retention_contacts_bulk_event_type_updated', updatedCount: updated, eventType },
  ],
  result: ({ updated }) => ({ updated }),
});

export const bulkUpdateContactReminderDays = bulkRewrite(
  (days: readonly unknown[] = [1]) => checkedDays(days, 'Select at least one reminder day.'),
  {
    change: (_, { reminderDays }) => ({ reminderDays }),
    entries({ updated: updatedCount, before }, { reminderDays }) {
      const previouslyMissingReminderDays = before.filter(hasNoDays).length;
      // Taking the last day as the largest relies on `normalizeEventReminderDays` returning them
      // in ascending order.
      const maxReminderDay = reminderDays.at(-1);
      return [
        {
          type: 'retention_contacts_bulk_reminder_days_updated',
          updatedCount,
          reminderDays,
          maxReminderDay,
        },
        ...(previouslyMissingReminderDays
          ? [
              {
                type: 'reengagement_reminder_days_coverage_improved',
                updatedCount,
                previouslyMissingReminderDays,
                nowMissingReminderDays: 0,
                reminderDays,
              },
            ]
          : []),
      ];
    },
    result: ({ updated }, { reminderDays }) => ({ updated, reminderDays }),
  },
);

export const bulkBackfillContactReminderDays = bulkRewrite(
  (days: readonly unknown[] = [7, 1]) =>
    checkedDays(days, 'Select at least one fallback reminder day.'),
  {
    // Someone who already has days gets no change, so their schedule is kept; the skipped count is
    // reported as `skippedWithExistingSchedule`.
    change: (contact, days) => (hasNoDays(contact) ? days : undefined),
    entries({ updated, skipped: skippedWithExistingSchedule }, { reminderDays }) {
      const facts = { skippedWithExistingSchedule, reminderDays };
      return [
        {
          type: 'retention_contacts_bulk_reminder_backfilled',
          updatedCount: updated,
          ...facts,
        },
        { type: 'reengagement_reminder_coverage_restored', restoredCount: updated, ...facts },
      ];
    },
    result: ({ updated, skipped }, { reminderDays }) => ({
      updated,
      skippedWithExistingSchedule: skipped,
      reminderDays,
    }),
  },
);

type TagMode = 'replace' | 'append' | 'remove';
/**
 * How each mode combines a person's own tags with the given ones. Removing "Work" from "Work" and
 * "Family" leaves "Family"; the match is exact, so "work" would remove nothing.
 */
const newTags: Record<TagMode, (own: string[], given: string[]) => string[]> = {
  replace: (_, given) => given,
  append: (own, given) => distinct([...own, ...given]),
  remove: (own, given) => own.filter((tag) => !given.includes(tag)),
};

export const bulkUpdateContactTags = bulkRewrite(
  (given: readonly string[] = [], mode: TagMode = 'replace') => {
    // Trimmed before `distinct`, so that "Work" and "Work " are compared as the same tag.
    const tags = distinct(given.map((tag) => tag.trim()));
    if (tags.length === 0) throw new Error('Select at least one tag.');
    return { tags, mode };
  },
  {
    change: ({ tags = [] }, given) => ({ tags: newTags[given.mode](tags, given.tags) }),
    entries({ updated: updatedCount, before }, { tags, mode }) {
      const untagged = before.filter(hasNoTags).length;
      // Works out the new tags again from the people as they were before the edit. If two of three
      // had no tags and "Work" is appended, `untagged` is 2, `still` is 0 and `taggedNow` is 2.
      const still = before.filter(
        (person) => !newTags[mode](person.tags ?? [], tags).length,
      ).length;
      const verb = mode === 'remove' ? 'removed' : 'updated';
      const type = `retention_contacts_bulk_tags_${verb}`;
      const improved = {
        type: 'reengagement_contact_tag_coverage_improved',
        mode,
        updatedCount,
        previouslyUntagged: untagged,
        stillUntagged: still,
        taggedNow: untagged - still,
      };
      // The second entry needs fewer untagged people than before. Removing tags can't achieve
      // that, as somebody without tags stays without them.
      return [
        { type, mode, updatedCount, tagCount: tags.length },
        ...(still < untagged ? [improved] : []),
      ];
    },
    result: ({ updated }, { tags, mode }) => ({ updated, tags, mode }),
  },
);

export const bulkAppendContactNote = bulkRewrite(
  (note: string) => checkedNote(note, 'Provide a note to append.'),
  {
    // The note goes on a line of its own below the existing text. Blank notes are replaced, so the
    // result never starts with an empty line.
    change: ({ notes }, { note }) => ({ notes: notes?.trim() ? `${notes.trim()}\n${note}` : note }),
    entries: ({ updated }, { note }) => [
      {
        type: 'retention_contacts_bulk_note_appended',
        updatedCount: updated,
        noteLength: note.length,
      },
    ],
    result: ({ updated, skipped }) => ({ updated, skipped }),
  },
);

export const bulkReplaceContactNote = bulkRewrite(
  (note: string) => checkedNote(note, 'Provide a note to replace with.'),
  {
    change: (_, { note }) => ({ notes: note }),
    entries({ updated }, { note }) {
      const facts = { updatedCount: updated, noteLength: note.length };
      return [
        { type: 'retention_contacts_bulk_note_replaced', ...facts },
        { type: 'reengagement_contacts_notes_standardized', ...facts },
      ];
    },
    result: ({ updated, skipped }) => ({ updated, skipped }),
  },
);

/** Pins or unpins people; their dates are not affected. */
export async function bulkUpdateContactPinned(userId: string, selection: Selection, pinned = true) {
  // Somebody selected twice counts once. With five distinct ids and four people found, `updated`
  // is 4 and `skipped` is 1.
  const ids = distinct(selection.map(({ id }) => id));
  const people = await selectPeople(userId, ids);
  await writeInBatches(people, (batch, { id }) => {
    batch.update(doc(db, 'contacts', id), pinFields(pinned));
  });
  const updated = people.length;
  // `people` was read before the write, so this counts the earlier pins.
  const pinnedBeforeCount = people.filter((person) => person.pinned).length;
  const entry = {
    type: `retention_contacts_bulk_${pinned ? 'pinned' : 'unpinned'}`,
    updatedCount: updated,
    pinnedBeforeCount,
    pinnedAfterCount: pinned ? updated : 0,
  };
  const started = { type: 'reengagement_contact_priority_segment_started', updatedCount: updated };
  // Looks only at the selected people: others may already be pinned.
  const isFirst = pinned && pinnedBeforeCount === 0;
  // Nothing is logged if nobody was found.
  if (updated) logEntries(userId, entry, ...(isFirst ? [started] : []));
  return { updated, pinned, skipped: ids.length - updated };
}
