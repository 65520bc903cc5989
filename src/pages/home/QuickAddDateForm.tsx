/*
 * Puts the useQuickAdd hook behind one of two forms: a short one for the first date and a full one
 * with occasion, email and reminder days. The hook owns the values, the errors and the saving, so
 * both versions submit through the same save call. In the full version the form stays after a save
 * and shows a receipt, ready for the next person. While a save is running the fields are locked,
 * and a notice appears if it takes long.
 */
import { type FormEvent, useEffect, useRef } from 'react';
import { Link } from 'react-router';
import { useReminderEligibility } from '../../components/account/useReminderEligibility.ts';
import { OccasionSelect } from '../../components/person/OccasionSelect.tsx';
import { ReminderDayToggles } from '../../components/person/ReminderDayToggles.tsx';
import { NameAndDateFields } from '../../components/signup/NameAndDateFields.tsx';
import { Button } from '../../components/ui/Button.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { CARD_CLASS, PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { useElapsed } from '../../hooks/useElapsed.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { scrollIntoView } from '../../utils/browser/scrollToTop.ts';
import { firstDatePreset } from '../../utils/firstDate/firstDatePicks.ts';
import { FirstReminderForm } from './FirstReminderForm.tsx';
import { savedText } from './firstReminderTexts.ts';
import {
  type AddedDate,
  type QuickAddOptions,
  quickAddIds,
  sampleEmail,
  useQuickAdd,
} from './useQuickAdd.ts';

/** Adds one person with one date; the very first one asks for fewer fields. */
export function QuickAddDateForm(props: QuickAddOptions) {
  const { preset, funnel } = props;
  const { values, errors, saving, saved, change, save } = useQuickAdd(props);
  // Remembers where the focus was at submit, so the receipt can tell whether the user has moved on
  // since.
  const focusedAtSubmit = useRef<Element>(null);
  // Mounted only while saving, so its clock starts from zero with each save.
  const slowNotice = saving && <SlowNotice />;
  // The empty state passes a log and the form for a further date doesn't, so its presence picks
  // the short version. The hooks stand above this early return, which keeps their order the same
  // on each render.
  if (props.log) {
    return (
      <FirstReminderForm
        {...values}
        preset={preset}
        errors={errors}
        saving={saving}
        funnel={funnel}
        next={slowNotice}
        onChange={change}
        onSubmit={save}
      />
    );
  }

  function submit(event: FormEvent) {
    event.preventDefault();
    // Has to be read before saving starts, because the focus may move while the save runs.
    focusedAtSubmit.current = document.activeElement;
    save();
  }
  // After a save the placeholder turns to the general preset, since the next person needn't match
  // the chip that opened the form. Switching off the last reminder day gives [1], so the list of
  // days handed to the hook from here is never empty.
  return (
    <form className={`${CARD_CLASS} grid gap-5 sm:grid-cols-2`} onSubmit={submit}>
      <NameAndDateFields
        id={quickAddIds.name}
        dateId={quickAddIds.date}
        name={values.name}
        eventDate={values.eventDate}
        errors={{ date: errors.date }}
        placeholder={(saved ? firstDatePreset(undefined) : preset).placeholder}
        required
        readOnly={saving}
        funnel={funnel}
        onChange={change}
        afterName={() => document.getElementById(quickAddIds.date)?.focus()}
      >
        <OccasionSelect
          id="quick-contact-event-type"
          value={values.eventType}
          disabled={saving}
          onChange={(eventType) => change({ eventType })}
        />
      </NameAndDateFields>
      <Field
        id={quickAddIds.email}
        type="email"
        label="Their email (optional)"
        hint="Add it and Tivalune can send your message for you. Nothing is sent until you click Send."
        error={errors.email}
        placeholder={sampleEmail}
        value={values.email}
        readOnly={saving}
        autoComplete="off"
        autoCapitalize="none"
        spellCheck={false}
        onChange={({ target }) => change({ email: target.value })}
      />
      <div className="grid justify-items-start gap-5 sm:col-span-2">
        <ReminderDayToggles
          legend="Email me"
          days={values.reminderDays}
          disabled={saving}
          onChange={(days) => change({ reminderDays: days.length ? days : [1] })}
        />
        <Message tone="error">{errors.form}</Message>
        {saved && <Receipt saved={saved} takesFocusFrom={focusedAtSubmit.current} />}
        <Button type="submit" disabled={saving} className={PRIMARY_BUTTON_CLASS}>
          {saving ? 'Saving…' : 'Save date'}
        </Button>
        {slowNotice}
      </div>
    </form>
  );
}

function SlowNotice() {
  // The status paragraph is there from the start and stays empty until useElapsed(8000) turns
  // true, so screen readers can announce the text when it arrives. A save that finishes sooner
  // shows no notice.
  return (
    <p role="status" className="mt-3 text-sm">
      {useElapsed(8000) &&
        'Still saving. The connection is slow, so this can take a minute. Please keep this page open.'}
    </p>
  );
}

function Receipt({ saved, takesFocusFrom }: { saved: AddedDate; takesFocusFrom: Element | null }) {
  const eligibility = useReminderEligibility();
  const box = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again for each saved date
  useEffect(() => {
    // If the focus can't be taken, the user is busy elsewhere and the page must not scroll under
    // them. The focus itself is told not to scroll, which leaves the position to the next step.
    if (!focusIfFree(box.current, { from: [takesFocusFrom], preventScroll: true })) return;
    scrollIntoView(box.current, 'center');
  }, [saved]);
  // The box needs a tabIndex of -1, as a plain div can't take the focus from script.
  return (
    <div ref={box} tabIndex={-1} className="w-full">
      <Message tone="success">
        {savedText(saved, eligibility)}{' '}
        <Link to="/events" className="underline underline-offset-4">
          View all dates
        </Link>
      </Message>
    </div>
  );
}
