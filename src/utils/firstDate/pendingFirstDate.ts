import { formatDateKey } from '#rules/dateLabels.ts';
import { whoseDay } from '#rules/textForms.ts';
import { isRecord } from '#rules/untrusted.ts';
import { sanitizeReturnPath } from '../account/login/returnPath.ts';
import { handover, stored } from '../browser/storage.ts';
import { randomId } from '../randomId.ts';
import {
  findFirstDatePick,
  firstDateOccasion,
  firstDateTargetPhrase,
  parseFirstDateLink,
} from './firstDatePicks.ts';

/** One person and date, typed before signing up and saved once afterwards. */
export type PendingFirstDate = {
  id: string;
  name: string;
  eventDate: string;
  eventType: string;
  relationship: string;
  /** The preset of the form it was entered in, and that form's placement. */
  preset: string;
  surface: string;
  /** The first-date link under which it gets saved. */
  link: string;
  at: number;
};

const pending = handover('tivalune_pending_first_date', normalized);

const usedIds = stored('tivalune_pending_first_date_used', 'local', {
  read: (found) => (Array.isArray(found) ? found.map(String) : undefined),
});
const usedIdsKept = 5;

function normalized(found: unknown): PendingFirstDate | undefined {
  if (!isRecord(found)) return;
  const text = (key: string, length = 40) =>
    typeof found[key] === 'string' ? found[key].slice(0, length) : '';
  const name = typeof found.name === 'string' ? found.name.trim().slice(0, 100) : '';
  const eventDate = text('eventDate', 11);
  const link = sanitizeReturnPath(found.link);
  if (!name || !/^\d{4}-\d\d-\d\d$/.test(eventDate) || !firstDateTargetPhrase(link)) return;
  return {
    id: /^pd_[A-Za-z0-9-]{4,64}$/.test(text('id', 68)) ? text('id', 68) : `pd_${randomId()}`,
    name,
    eventDate,
    eventType: text('eventType') || 'Birthday',
    relationship: text('relationship'),
    preset: text('preset'),
    surface: /^[a-z0-9_]{1,40}$/.test(text('surface', 41)) ? text('surface') : '',
    link,
    at: Number(found.at),
  };
}

/** Stores the entered date while the visitor signs up, unless it is invalid. */
export function stashPendingFirstDate(
  typed: Partial<Omit<PendingFirstDate, 'id' | 'at'>>,
): PendingFirstDate | undefined {
  const record = normalized({ ...typed, at: Date.now() });
  if (record) pending.set(record);
  return record;
}

export function readPendingFirstDate(): PendingFirstDate | undefined {
  const record = pending.get();
  return record && !usedIds.get()?.includes(record.id) ? record : undefined;
}

export const handOverPendingFirstDate = () => pending.handOver();
export const clearPendingFirstDate = pending.clear;

/** Once it is saved, no tab offers it again. Until then it stays, in case the save fails. */
export function markPendingFirstDateUsed(id: string) {
  const used = usedIds.get() ?? [];
  usedIds.set([id, ...used.filter((other) => other !== id)].slice(0, usedIdsKept));
  pending.clear();
}

const namedLength = 40;

/** For example "save Mom's birthday (March 5)". */
export function pendingFirstDateLabel(record: PendingFirstDate): string {
  const { name, eventDate, relationship } = record;
  const type = record.eventType.toLowerCase();
  const date = formatDateKey(eventDate, 'monthDay');
  const day = date && ` (${date})`;
  if (type === 'anniversary' && ['Partner', 'Wife', 'Husband'].includes(relationship)) {
    return `save your anniversary${day}`;
  }
  const shown = name.length > namedLength ? `${name.slice(0, namedLength).trim()}…` : name;
  return `save ${whoseDay(shown, type)}${day}`;
}

/** The form's initial values: the pending date if there is one, else those in the URL's query. */
export function firstDateStart(query: string, typed?: PendingFirstDate) {
  const link = parseFirstDateLink(query);
  return {
    pick: typed ? findFirstDatePick(typed.preset.split(':')[0]) : link?.pick,
    occasion: firstDateOccasion(typed?.eventType) ?? link?.occasion,
  };
}
