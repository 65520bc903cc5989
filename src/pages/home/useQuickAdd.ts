/*
 * Holds the state of a form that adds one person with one date, and saves it by click or, for a
 * date typed before signing up, by itself. Saving runs through findProblem, then create, then the
 * reports to record, log and funnel and the onSaved callback; a failure ends in explain, which
 * leaves the values in place. In the first-reminder flow a draft in session storage follows the
 * typing until the date is saved. The automatic save waits for the list of people, which the
 * duplicate check needs.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { isValidContactEmail, normalizeContactEmail } from '#rules/contactEmail.ts';
import { indexPeople } from '#rules/contactKeys.ts';
import { relationshipIn } from '#rules/messages/readyMessage.ts';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { isDescription } from '#rules/personName.ts';
import { isRecord } from '#rules/untrusted.ts';
import { useToastNotices } from '../../components/ui/ToastRegion.tsx';
import { useLateFailure } from '../../components/ui/useLateFailure.ts';
import { useAction } from '../../hooks/useAction.ts';
import { useCreation } from '../../hooks/useCreation.ts';
import { useIsMounted } from '../../hooks/useIsMounted.ts';
import { useLive } from '../../hooks/useLive.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { stored } from '../../utils/browser/storage.ts';
import { cloudError } from '../../utils/cloud/cloudError.ts';
import { isOfflineError, plainError } from '../../utils/cloud/plainError.ts';
import { checkFirstDate } from '../../utils/firstDate/checkFirstDate.ts';
import { type FirstDatePreset, findFirstDatePick } from '../../utils/firstDate/firstDatePicks.ts';
import {
  markPendingFirstDateUsed,
  type PendingFirstDate,
  readPendingFirstDate,
} from '../../utils/firstDate/pendingFirstDate.ts';
import type { FirstDateFunnel } from '../../utils/firstDate/useFirstDateFunnel.ts';
import { subscribeToContacts } from '../../utils/people/contactLists.ts';
import { createContactWithSync } from '../../utils/people/createPerson.ts';
import type { Contact } from '../../utils/people/records.ts';
import type { FirstReminderLog, RecordAction } from './firstReminderLog.ts';
import { whoseOccasion } from './firstReminderTexts.ts';
import { readVisit } from './visit.ts';

/** Links and pages find the fields by their ids, to move the focus there. */
export const quickAddIds = {
  name: 'quick-contact-name',
  date: 'quick-contact-event-date',
  email: 'quick-contact-email',
};

export const sampleEmail = 'taylor@example.com';

/**
 * Spreading copies only the top level, so forms share this reminderDays array; replace it rather
 * than change it in place.
 */
const noValues = {
  name: '',
  eventDate: '',
  eventType: 'Birthday',
  email: '',
  relationship: '',
  reminderDays: [1],
};

type Values = typeof noValues;

export type AddedDate = Values & { id: string; eventId: string; autoSaved: boolean };

type Errors = { form?: string; date?: string; email?: string };

export type QuickAddOptions = {
  preset: FirstDatePreset;
  /** Typed before signing up: saved without a click. */
  pending?: PendingFirstDate;
  /** Set in the first-reminder flow, where a name and a date are enough. */
  log?: FirstReminderLog;
  funnel?: FirstDateFunnel;
  record: RecordAction;
  /** Called when the form is used. */
  onBegun?: () => void;
  /** `isOpen` tells whether the form is still there, or another one in its place. */
  onSaved: (saved: AddedDate, isOpen: boolean) => void;
};

/** The first-reminder form's draft, kept across reloads. */
const typedBefore = (uid: string) =>
  stored(`tivalune:first-reminder-draft:${uid}`, 'session', {
    // Stored data may have another shape: a value that is no record counts as no draft, and name
    // and date are made strings. The preset stays as found, since it is only compared.
    read: (found) =>
      isRecord(found)
        ? { name: String(found.name), eventDate: String(found.eventDate), preset: found.preset }
        : undefined,
  });

/** What somebody is to the user: Dad is nobody's partner, whatever the form was opened for. */
function relationshipOf({ name, relationship }: Values): string {
  // A relationship named by a description is weighed against the form's own. If the two differ and
  // the name matches no pick, the result is empty rather than wrong.
  const said = isDescription(name) && relationshipIn(name);
  const isTrue = !said || said === relationshipIn(relationship);
  return findFirstDatePick(name)?.relationship ?? (isTrue ? relationship : '');
}

const focus = (id: string) => document.getElementById(id)?.focus();

/** State and saving for a form that adds one person with one date. */
export function useQuickAdd(options: QuickAddOptions) {
  const { preset, pending, log, funnel, record, onBegun, onSaved } = options;
  const uid = useAuth().currentUser?.uid ?? '';
  // A failed subscription reports an empty list, so that people does not stay undefined and hold
  // up the automatic save.
  const { data: people } = useLive<Contact[]>(uid, (_uid, onData) =>
    subscribeToContacts(uid, onData, () => onData([])),
  );
  const visit = readVisit(useLocation().search);
  const [saved, setSaved] = useState<AddedDate>();
  const [errors, setErrors] = useState<Errors>({});
  const { toast } = useToastNotices();
  const isOpen = useIsMounted();
  const toldLate = useLateFailure();
  const fromPreset = () => {
    const { name, eventType, relationship } = preset;
    return { ...noValues, name, eventType, relationship };
  };
  // Runs for the first render only, so a preset that changes later does not refill the form. A
  // pending date comes before a draft, and a draft counts only if it was typed under the same
  // preset.
  const [values, setValues] = useState<Values>(() => {
    if (pending) {
      const { name, eventDate, eventType, relationship } = pending;
      return { ...noValues, name, eventDate, eventType, relationship };
    }
    const kept = log && typedBefore(uid).get();
    const isSame = kept?.preset === preset.key;
    return { ...fromPreset(), ...(isSame && { name: kept.name, eventDate: kept.eventDate }) };
  });

  function change(typed: Partial<Values>) {
    // Merged here because values still holds the old state until the next render, and the log and
    // the draft need the new one.
    const now = { ...values, ...typed };
    onBegun?.();
    setValues(now);
    setErrors({});
    if (!log) return;
    log.typed(now);
    typedBefore(uid).set({ name: now.name, eventDate: now.eventDate, preset: preset.key });
  }

  /** Validates the form; returns the reason and messages if it can't be saved. */
  function findProblem() {
    const { name, eventDate, eventType, email } = values;
    const problem = checkFirstDate({ name, date: eventDate, eventType });
    if (problem?.reason === 'missing_fields') {
      return { reason: problem.reason, errors: { form: 'Add a name and a date.' } };
    }
    if (problem) return { reason: problem.reason, errors: { date: problem.errors.date } };
    // After a failed try it may be the form's own person. The backend can tell.
    const same =
      !isRepeat && indexPeople(people ?? [], 'day', ['name']).find({ name, eventDate, eventType });
    // A pending date that is already saved counts as used, so that it is not saved by itself
    // later.
    if (same) {
      if (pending) markPendingFirstDateUsed(pending.id);
      const form = `${same.name} is already saved for that date.`;
      return { reason: 'duplicate', errors: { form } } as const;
    }
    // The email is optional: a blank one passes. Returning nothing means that the form can be
    // saved.
    if (!email.trim() || isValidContactEmail(email)) return;
    const hint = `Check their email address. It should look like ${sampleEmail}.`;
    return { reason: 'invalid_email', errors: { email: hint } } as const;
  }

  // Uses date and create, which are declared further down. That works because it runs only after
  // the render has passed them, and useCreation needs saving from here, so the order cannot simply
  // be turned round.
  const { busy: saving, run: save } = useAction(async (autoSaved: boolean) => {
    const from = [document.activeElement];
    const problem = findProblem();
    setSaved(undefined);
    setErrors(problem?.errors ?? {});
    if (problem) {
      funnel?.problem(problem.reason);
      if (problem.reason === 'invalid_date') focus(quickAddIds.date);
      if (problem.reason === 'invalid_email') focus(quickAddIds.email);
      return;
    }
    // Needed here too, since a pending date is saved without passing through change.
    onBegun?.();
    try {
      const { id, eventId } = await create(date, (creation) =>
        createContactWithSync(uid, date, creation),
      );
      // Marked as soon as the person exists, so that a later reading of the pending date does not
      // save it twice.
      if (pending) markPendingFirstDateUsed(pending.id);
      if (typedBefore(uid).get()?.preset === preset.key) typedBefore(uid).remove();
      const result = { ...date, id, eventId, autoSaved };
      const created = {
        contactId: id,
        eventType: date.eventType,
        hasEmail: Boolean(date.email),
        wasFirstContact: !people?.length,
      };
      record('contact_created', { ...created, ...visit.link, quickPick: preset.key });
      if (log || visit.promptsFirstDate) {
        record('activation_prompt_zero_state_contact_created', created);
      }
      log?.saved(result);
      funnel?.saved(autoSaved);
      // Empties the form instead of going back to the preset. With name and date both empty,
      // log.left reports nothing when the form closes.
      setValues(noValues);
      setSaved(result);
      onSaved(result, isOpen());
      // Once the form is gone its own confirmation cannot be seen, so a toast tells the user
      // instead.
      if (!isOpen()) toast({ title: `${whoseOccasion(date)} is saved.` });
    } catch (error) {
      explain(error, from);
    }
  });

  const date = {
    ...values,
    name: values.name.trim(),
    relationship: relationshipOf(values),
    email: normalizeContactEmail(values.email),
  };
  const { create, isRepeat } = useCreation({
    data: date,
    list: people ?? [],
    saving,
    saveAgain: () => save(pending !== undefined),
  });

  function explain(error: unknown, from: (Element | null)[]) {
    if (toldLate(whoseOccasion(date), error)) return;
    if (isOccasionDateError(error)) {
      funnel?.problem('date_refused', { report: true });
      setErrors({ date: occasionDateErrorMessage(error) });
      focusIfFree(document.getElementById(quickAddIds.date), { from });
      return;
    }
    funnel?.problem('save_failed', { report: true });
    log?.failed();
    // With these codes the person exists despite the error, so a pending date is used up, and the
    // text is not taken from firstFailure, which says that the reminder could not be saved.
    const isThere = ['already-exists', 'created-but-unverified'].includes(cloudError(error).code);
    if (isThere && pending) markPendingFirstDateUsed(pending.id);
    const failed = 'This date was not saved. What you typed is still in the form.';
    const form = log && !isThere ? firstFailure(error) : plainError(error, { failed });
    setErrors({ form });
  }

  const saveByItself = useEffectEvent(() => {
    // Another tab may have saved it meanwhile.
    if (readPendingFirstDate()?.id === pending?.id) save(true);
    else setValues(fromPreset());
  });
  const canSaveByItself = pending !== undefined && people !== undefined;
  // Runs when the list first arrives; saveByItself is an effect event, so typing or new contacts
  // do not start another save.
  useEffect(() => {
    if (canSaveByItself) saveByItself();
  }, [canSaveByItself]);

  // Reads the last values at unmount; a plain closure in the effect below would see those of the
  // first render.
  const leave = useEffectEvent(() => log?.left(values));
  useEffect(() => () => leave(), []);

  return { values, errors, saving, saved, change, save: () => save(false) };
}

const firstFailure = (error: unknown) =>
  isOfflineError(error)
    ? 'We couldn’t save that reminder because you are offline. Your name and date are still here; reconnect and try again.'
    : 'We couldn’t save that reminder yet. Your name and date are still here; try again.';
