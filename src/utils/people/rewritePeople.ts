import type { PersonInput } from '#rules/personData.ts';
import type { Entry } from './coverage.ts';
import { changedPerson, replaceMissing } from './editPerson.ts';
import { logEntries } from './engagement.ts';
import { type LinkedDate, readLinked, writeInBatches, writePerson } from './linked.ts';
import type { Contact } from './records.ts';
import { distinct, selectPeople } from './selection.ts';

export type Selection = readonly { id: string }[];

/** The result of a bulk edit: the changed people as they were before, and the skipped ones. */
export type Outcome<Reason extends string> = {
  before: Contact[];
  updated: number;
  /** All who were not changed, also those who are gone or in the trash. */
  skipped: number;
  skippedFor(reason: Reason): number;
};

/** An edit failed half-way. `ids` are the people who are changed, so that a repeat leaves them out. */
export class PartlyChanged extends Error {
  readonly ids: string[];
  constructor(ids: string[], cause: unknown) {
    super(`Only ${ids.length} people were changed. Try again for the others.`, { cause });
    this.ids = ids;
  }
}

/**
 * Changes many people with their dates and reminders. `decide` returns a person's changes, or
 * the reason to skip them. Nothing is written unless every change is valid.
 */
export async function rewritePeople<Reason extends string>(
  userId: string,
  selection: Selection,
  decide: (contact: Contact, dates: LinkedDate[]) => PersonInput | Reason,
): Promise<Outcome<Reason>> {
  const ids = distinct(selection.map(({ id }) => id));
  const people = await selectPeople(userId, ids);
  const linked = await readLinked(userId, ids);
  const decisions = people.map((contact) => {
    const dates = linked.get(contact.id) ?? [];
    return { contact, dates, decision: decide(contact, dates) };
  });
  const changes = decisions.flatMap(({ contact, dates, decision }) =>
    typeof decision === 'string'
      ? []
      : [{ contact, dates, person: changedPerson(contact, decision) }],
  );
  const saved: string[] = [];
  await writeInBatches(changes, writePerson, (some) => {
    saved.push(...some.map(({ contact }) => contact.id));
  }).catch((error) => {
    throw saved.length > 0 ? new PartlyChanged(saved, error) : error;
  });
  await Promise.all(changes.map(({ contact, dates }) => replaceMissing(contact.id, dates)));
  return {
    before: changes.map(({ contact }) => contact),
    updated: changes.length,
    skipped: ids.length - changes.length,
    skippedFor: (reason) => decisions.filter(({ decision }) => decision === reason).length,
  };
}

type BulkChange<Parameter, Result> = {
  /** The changes for a person; undefined to skip them. */
  change(contact: Contact, parameter: Parameter): PersonInput | undefined;
  entries(outcome: Outcome<'unchanged'>, parameter: Parameter): Entry[];
  result(outcome: Outcome<'unchanged'>, parameter: Parameter): Result;
};

/** Defines a bulk edit of selected people; `check` validates and normalises its parameter. */
export const bulkRewrite =
  <Arguments extends unknown[], Parameter, Result>(
    check: (...args: Arguments) => Parameter,
    { change, entries, result }: BulkChange<Parameter, Result>,
  ) =>
  async (userId: string, selection: Selection, ...args: Arguments): Promise<Result> => {
    const parameter = check(...args);
    const outcome = await rewritePeople(
      userId,
      selection,
      (contact) => change(contact, parameter) ?? 'unchanged',
    );
    if (outcome.updated > 0) logEntries(userId, ...entries(outcome, parameter));
    return result(outcome, parameter);
  };
