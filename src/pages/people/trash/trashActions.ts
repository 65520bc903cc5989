/*
 * Describes what can be done with people in the trash, as objects for the page's action runner:
 * the call to make, what to log, and what to say on success or failure. Nothing runs when an
 * action is built; its call is a function that gets the user's id later. Two builders, one for
 * restoring and one for purging, serve the bulk actions, which differ mainly in their texts and
 * log names.
 */
import {
  purgeAllDeletedContacts,
  purgeContact,
  restoreAllDeletedContacts,
  restoreContact,
} from '../../../utils/people/trash.ts';
import { type PeopleAction, peopleAction } from '../peopleAction.ts';
import { peopleCountText } from '../personFacts.ts';

type Ids = readonly string[];
/**
 * The duplicates are reported as a part of the skipped, not on top of them.
 */
type Restored = { restored: number; skipped: number; skippedDuplicate: number };
type Texts = {
  /** The action's name and extra properties in the engagement log. */
  action: string;
  /**
   * Spread last into the log entry, so a property named count, for example, would replace the real
   * count.
   */
  details?: object;
  /** The source logged for a returning user's reactivation step. */
  source?: string;
  /**
   * Words the success sentence from a ready count text. When restoring, it is used if nobody was
   * skipped.
   */
  done?: (count: string) => string;
  /** Leaves out duplicates that were merged away, as nobody picked them one by one. */
  exceptMerged?: boolean;
  lead: string;
};

/**
 * Shared by the undo offer and the trash row, which differ in the name that is logged.
 */
const restoreOne = (id: string, action: string) =>
  peopleAction({
    call: (userId) => restoreContact(userId, id),
    record: (log) => log.action(action),
    success: 'Restored from trash.',
    lead: 'Could not restore this person.',
  });

/**
 * Someone skipped overrules the caller's own wording, so that the shortfall is told. With 3
 * restored and 2 skipped, one of them a duplicate, the sentence ends in "2 skipped (1 duplicates
 * already active)."
 */
function restoredText(
  { restored, skipped, skippedDuplicate }: Restored,
  done = (count: string) => `Restored ${count}.`,
): string {
  const count = peopleCountText(restored);
  if (skipped === 0) return done(count);
  const duplicates = skippedDuplicate ? ` (${skippedDuplicate} duplicates already active)` : '';
  return `Restored ${count}; ${skipped} skipped${duplicates}.`;
}

/**
 * Both the log entry and the message use the counts that the call returned, not ids.length, since
 * some of the ids may be skipped.
 */
function restore(ids: Ids, texts: Texts): PeopleAction<Restored> {
  const { action, details, source, done, exceptMerged, lead } = texts;
  return {
    blocksPage: true,
    call: (userId) => restoreAllDeletedContacts(userId, ids, { exceptMerged }),
    record(log, { restored: count, skipped, skippedDuplicate }) {
      const reason = skippedDuplicate > 0 ? 'partial_duplicate' : 'full';
      log.action(action, { count, skipped, skippedDuplicate, reason, ...details });
      // Logs a second step for callers that name a source; among the actions below that is
      // restoreFound.
      if (source) log.reached('restored_contact', { source, count });
    },
    success: (counts) => restoredText(counts, done),
    lead,
  };
}

/**
 * The count comes from the result here too. Without a done text the message falls back to
 * "Permanently deleted" and the count.
 */
function purge(ids: Ids, texts: Texts) {
  const { action, details, done = (count) => `Permanently deleted ${count}.`, lead } = texts;
  return peopleAction({
    blocksPage: true,
    call: (userId) => purgeAllDeletedContacts(userId, ids),
    record: (log, { purged: count }) => log.action(action, { count, ...details }),
    success: ({ purged }) => done(peopleCountText(purged)),
    lead,
  });
}

const fromTrash = (count: string) => `Restored ${count} from trash.`;

/** All actions on people in the trash. */
export const trashActions = {
  undo: (id: string) => restoreOne(id, 'contacts_undo_delete'),
  undoAll: (ids: Ids) =>
    restore(ids, {
      action: 'contacts_bulk_undo_delete',
      lead: 'Could not restore the deleted people.',
    }),
  // The name on the right is the module's function above, not this property, so it doesn't call
  // itself.
  restoreOne: (id: string) => restoreOne(id, 'contacts_restored_from_trash'),
  restoreSelected: (ids: Ids) =>
    restore(ids, {
      action: 'contacts_bulk_restored_from_trash',
      lead: 'Could not restore the selected people from trash.',
    }),
  // Replaces the success text of restore() after the spread. With 3 restored and 2 skipped it
  // mentions the 3 alone; with none restored it falls back to the sentence that tells of the
  // skipped.
  restoreFound: (ids: Ids): PeopleAction<Restored> => ({
    ...restore(ids, {
      action: 'contacts_filtered_restored_from_trash',
      details: { filteredCount: ids.length },
      source: 'trash_filtered_restore',
      exceptMerged: true,
      lead: 'Could not restore those people from trash.',
    }),
    success: (counts) =>
      counts.restored > 0 ? fromTrash(peopleCountText(counts.restored)) : restoredText(counts),
  }),
  // Unlike restoreFound it passes its wording as done, so one skipped person is enough to switch
  // to the longer sentence.
  restoreAll: (ids: Ids) =>
    restore(ids, {
      action: 'contacts_restored_all_from_trash',
      done: fromTrash,
      exceptMerged: true,
      lead: 'Could not restore people from trash.',
    }),
  purgeOne: (id: string) =>
    peopleAction({
      call: (userId) => purgeContact(userId, id),
      record: (log) => log.action('contacts_purged_contact'),
      success: 'Deleted permanently.',
      lead: 'Could not delete this person permanently.',
    }),
  purgeSelected: (ids: Ids) =>
    purge(ids, {
      action: 'contacts_bulk_purged_from_trash',
      lead: 'Could not permanently delete the selected people.',
    }),
  purgeFound: (ids: Ids) =>
    purge(ids, {
      action: 'contacts_filtered_purged_from_trash',
      details: { filteredCount: ids.length },
      lead: 'Could not permanently delete those people.',
    }),
  purgeAll: (ids: Ids) =>
    purge(ids, {
      action: 'contacts_emptied_trash',
      done: (count) => `Deleted ${count} from trash permanently.`,
      lead: 'Failed to empty trash.',
    }),
};
