/*
 * Describes the bulk changes to people as actions for the page to run. Every entry passes
 * peopleAction the same parts: call does the work for a user id, record logs the outcome, success
 * words it from the same result, and lead opens the failure message. Counts in messages and logs
 * come from that result rather than from the length of the input, because people can be skipped.
 * Callers may spread an action and add handlers of their own, such as caught or after.
 */
import {
  bulkAppendContactNote,
  bulkBackfillContactReminderDays,
  bulkReplaceContactNote,
  bulkUpdateContactEventType,
  bulkUpdateContactPinned,
  bulkUpdateContactReminderDays,
  bulkUpdateContactTags,
} from '../../../utils/people/bulkEdits.ts';
import { autoMergeDuplicateContacts, mergeContacts } from '../../../utils/people/merge.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { queueRetentionImportReactivation } from '../../../utils/people/retention.ts';
import { bulkDeleteContacts } from '../../../utils/people/trash.ts';
import {
  bulkAlignContactEventYear,
  bulkShiftContactEventYear,
} from '../../../utils/people/yearMoves.ts';
import { peopleAction } from '../peopleAction.ts';
import { peopleCountText } from '../personFacts.ts';

export type TagMode = 'replace' | 'append' | 'remove';
export type NoteMode = 'append' | 'replace';

/**
 * The Record type makes the compiler demand a sentence for each mode. The count arrives as
 * finished text, not as a number.
 */
const tagged: Record<TagMode, (count: string) => string> = {
  append: (count) => `Added tags to ${count}.`,
  remove: (count) => `Removed selected tags from ${count}.`,
  replace: (count) => `Replaced tags for ${count}.`,
};

/**
 * Keeps the saving function, log name and verb of a mode together, so that a note can't be
 * appended but reported as replaced.
 */
const notes = {
  append: { save: bulkAppendContactNote, action: 'contacts_bulk_note_appended', verb: 'Appended' },
  replace: {
    save: bulkReplaceContactNote,
    action: 'contacts_bulk_note_replaced',
    verb: 'Replaced',
  },
};

/**
 * The part of a year move's result that both shiftYear and alignYear return. Their results may
 * hold more fields.
 */
type Skipped = { skippedDuplicate: number; skippedInvalidDate: number; skippedLeapDay: number };

/** Explains why some dates were skipped. */
function skippedText({ skippedDuplicate, skippedInvalidDate, skippedLeapDay }: Skipped): string {
  // Moving 29 February 2024 by +1 has no target day in 2025, so such a date is reported as kept,
  // apart from the invalid ones. The text is built even for zero but used only above zero.
  const leapDays =
    skippedLeapDay === 1
      ? 'kept 1 Feb 29 date as it is (that year has no Feb 29)'
      : `kept ${skippedLeapDay} Feb 29 dates as they are (that year has no Feb 29)`;
  // Each part starts with a comma because the result is glued to the end of a clause. With 2
  // duplicates and 1 leap day it gives ", skipped 2 duplicates, kept 1 Feb 29 date as it is (that
  // year has no Feb 29)". Zero counts become false and are filtered out, so no skips give an empty
  // string.
  return [
    skippedDuplicate > 0 && `, skipped ${skippedDuplicate} duplicates`,
    skippedInvalidDate > 0 && `, skipped ${skippedInvalidDate} invalid dates`,
    skippedLeapDay > 0 && `, ${leapDays}`,
  ]
    .filter(Boolean)
    .join('');
}

/** Reports only the failures; the undo banner reports who was deleted. */
function trashedText({ deleted, skipped }: { deleted: number; skipped: number }): string {
  // False when nobody was skipped. So 3 deleted and 0 skipped give an empty message, 3 and 2
  // mention only the 2 skipped, and 0 and 2 say that nothing was moved and then name the 2.
  const rest = skipped > 0 && `${peopleCountText(skipped)} skipped.`;
  if (deleted > 0) return rest || '';
  return rest ? `Nothing moved to trash; ${rest}` : 'Nothing moved to trash.';
}

/**
 * Spread into every action below. The const assertion keeps the type as the literal true instead
 * of widening it to boolean.
 */
const page = { blocksPage: true } as const;

/** All bulk actions. */
export const bulkActions = {
  occasion: (people: Contact[], eventType: string) =>
    peopleAction({
      ...page,
      call: (userId) => bulkUpdateContactEventType(userId, people, eventType),
      record: (log, { updated: count }) =>
        log.action('contacts_bulk_event_type_updated', { count, eventType }),
      success: ({ updated }) => `Updated ${peopleCountText(updated)} to ${eventType}.`,
      lead: 'Bulk update failed.',
    }),
  reminders: (people: Contact[], reminderDays: number[]) =>
    peopleAction({
      ...page,
      call: (userId) => bulkUpdateContactReminderDays(userId, people, reminderDays),
      record: (log, { updated: count }) =>
        log.action('contacts_bulk_reminder_days_updated', { count, reminderDays }),
      success: ({ updated }) => `Updated reminder days for ${peopleCountText(updated)}.`,
      lead: 'Bulk reminder update failed.',
    }),
  missingReminders: (people: Contact[]) =>
    peopleAction({
      ...page,
      // The days are fixed here and don't depend on the ones toggled in the panel.
      call: (userId) => bulkBackfillContactReminderDays(userId, people, [7, 1]),
      record: (log, counts) => log.action('contacts_bulk_backfilled_reminders', counts),
      success: ({ updated }) => `Added reminders for ${peopleCountText(updated)}.`,
      lead: 'Bulk reminder backfill failed.',
    }),
  tags: (people: Contact[], tags: string[], mode: TagMode) =>
    peopleAction({
      ...page,
      call: (userId) => bulkUpdateContactTags(userId, people, tags, mode),
      // Logs how many tags were used, not their names.
      record: (log, { updated: count }) =>
        log.action('contacts_bulk_tags_updated', { count, tagCount: tags.length, mode }),
      success: ({ updated }) => tagged[mode](peopleCountText(updated)),
      lead: 'Bulk tag update failed.',
    }),
  note: (people: Contact[], note: string, mode: NoteMode) =>
    peopleAction({
      ...page,
      // Expects text that is already trimmed and not empty; the panel sees to both before it calls
      // this.
      call: (userId) => notes[mode].save(userId, people, note),
      // Logs only the length of the note, so its text stays out of the log.
      record: (log, { updated: count }) =>
        log.action(notes[mode].action, { count, noteLength: note.length }),
      success: ({ updated }) => `${notes[mode].verb} note for ${peopleCountText(updated)}.`,
      lead: `Bulk note ${mode} failed.`,
    }),
  pin: (people: Contact[], pinned: boolean) =>
    peopleAction({
      ...page,
      call: (userId) => bulkUpdateContactPinned(userId, people, pinned),
      // The name becomes contacts_bulk_pinned or contacts_bulk_unpinned.
      record: (log, { updated: count, skipped }) =>
        log.action(`contacts_bulk_${pinned ? 'pinned' : 'unpinned'}`, { count, skipped }),
      success({ updated, skipped }) {
        // Carries its own comma, so the sentence still ends properly when nobody was skipped.
        const rest = skipped > 0 ? `, skipped ${skipped}` : '';
        return `${pinned ? 'Pinned' : 'Unpinned'} ${peopleCountText(updated)}${rest}.`;
      },
      lead: `Bulk ${pinned ? 'pin' : 'unpin'} failed.`,
    }),
  shiftYear: (people: Contact[], yearDelta: 1 | -1) =>
    peopleAction({
      ...page,
      call: (userId) => bulkShiftContactEventYear(userId, people, yearDelta),
      record: (log, counts) => log.action('contacts_bulk_shifted_year', counts),
      success(counts) {
        // The type allows only 1 and -1, so the sign is enough to word the message. Other steps
        // would need the number itself.
        const by = yearDelta > 0 ? '+1' : '-1';
        return `Shifted ${peopleCountText(counts.updated)} by ${by} year${skippedText(counts)}.`;
      },
      lead: 'Bulk year shift failed.',
    }),
  alignYear: (people: Contact[], targetYear: number) =>
    peopleAction({
      ...page,
      async call(userId) {
        const counts = await bulkAlignContactEventYear(userId, people, targetYear);
        const { updated, skippedDuplicate, skippedAlreadyAligned } = counts;
        const details = { targetYear, updated, skippedDuplicate, skippedAlreadyAligned };
        // Queued only after the dates were moved, and only if at least one was. If the move
        // throws, this is never reached. The queueing isn't awaited, so the result doesn't wait
        // for it.
        if (updated > 0) {
          queueRetentionImportReactivation(userId, { source: 'bulk_align_year', ...details });
        }
        // The full counts are passed on because record and success below both read them.
        return counts;
      },
      record: (log, counts) => log.action('contacts_bulk_aligned_year', counts),
      success(counts) {
        const { updated, skippedAlreadyAligned: aligned } = counts;
        const already = aligned > 0 ? `, ${aligned} already aligned` : '';
        // With 4 updated, 2 already aligned and 1 duplicate for 2025, the part after the people
        // count reads "to 2025, 2 already aligned, skipped 1 duplicates."
        return `Aligned ${peopleCountText(updated)} to ${targetYear}${already}${skippedText(counts)}.`;
      },
      lead: 'Bulk year alignment failed.',
    }),
  // The caller decides who is kept. The others are passed on as ids only, in the given order.
  merge: (kept: Contact, others: Contact[]) =>
    peopleAction({
      ...page,
      call: (userId) =>
        mergeContacts(
          userId,
          kept.id,
          others.map(({ id }) => id),
        ),
      record: (log, { mergedCount }) => log.action('contacts_bulk_merged', { mergedCount }),
      success: ({ mergedCount }) => `Merged ${peopleCountText(mergedCount)} into ${kept.name}.`,
      lead: 'Merge failed.',
    }),
  autoMerge: () =>
    peopleAction({
      ...page,
      call: autoMergeDuplicateContacts,
      record: (log, counts) => log.action('contacts_auto_merged_duplicates', counts),
      // Here merged counts entries while groups counts people, so one person may account for
      // several entries.
      success({ merged, groups }) {
        if (merged === 0) return 'No duplicates found.';
        const entries = merged === 1 ? 'entry' : 'entries';
        return `Merged ${merged} duplicate ${entries} (${peopleCountText(groups)}).`;
      },
      lead: 'Auto-merge failed.',
    }),
  // The log name is a parameter, so that each place that deletes people can record its own. It
  // takes ids, so callers need no full records.
  trash: (ids: readonly string[], action: string) =>
    peopleAction({
      ...page,
      call: (userId) => bulkDeleteContacts(userId, ids),
      record: (log, { deleted: count, skipped }) => log.action(action, { count, skipped }),
      success: trashedText,
      lead: 'Bulk delete failed.',
    }),
};
