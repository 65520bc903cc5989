/*
 * Shows the card that follows the first saved date: what happens with its reminder, a link to the
 * reminder page and chips for adding another person. The wording depends on the reminder schedule
 * and on whether something stands in the way of reminders for this account. The card takes the
 * focus when it appears. Picks go back to the parent, which holds the selected key and the list of
 * used ones.
 */
import { useEffect, useRef } from 'react';
import { Link } from 'react-router';
import { reminderPath } from '#rules/messages/reminderPath.ts';
import { possessiveName } from '#rules/textForms.ts';
import { useReminderEligibility } from '../../components/account/useReminderEligibility.ts';
import { useSlackChannel } from '../../components/account/useSlackChannel.ts';
import { moonPhase } from '../../components/dates/moonPhase.ts';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { bringIntoView } from '../../utils/browser/bringIntoView.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { type FirstDatePick, MAIN_FIRST_DATE_PICKS } from '../../utils/firstDate/firstDatePicks.ts';
import { firstReminderSchedule } from '../../utils/firstDate/firstReminderSchedule.ts';
import { obstacleTo } from '../../utils/notifications/reminderPromise.ts';
import { FirstDatePickChips } from './FirstDateStart.tsx';
import type { RecordAction } from './firstReminderLog.ts';
import { firstReceiptText, occasionWord } from './firstReminderTexts.ts';
import type { AddedDate } from './useQuickAdd.ts';

type Props = {
  saved: AddedDate;
  /** People who are already saved aren't suggested again. */
  usedPicks: readonly string[];
  /**
   * Reaches the chips through the rest props, together with onPick.
   */
  pickKey?: string;
  onPick: (pick: FirstDatePick, chip: HTMLElement) => void;
  record: RecordAction;
};

/** Replaces the first form: what was saved, when its reminder is sent, and whom to add next. */
export function FirstDateReceipt({ saved, usedPicks, record, ...chips }: Props) {
  const eligibility = useReminderEligibility();
  const channel = useSlackChannel();
  const box = useRef<HTMLElement>(null);
  const title = useRef<HTMLHeadingElement>(null);
  // Runs once, on mount. If the focus isn't taken, the page isn't scrolled either, so a user who
  // is busy elsewhere stays where they are.
  useEffect(() => {
    // On a phone the box is taller than the window, so the focus alone could leave its top outside.
    if (focusIfFree(box.current)) bringIntoView(title.current);
  }, []);

  // id is the contact's and goes into the click record, while eventId addresses the reminder page.
  const { id, eventId, name, eventType, autoSaved } = saved;
  const schedule = firstReminderSchedule(saved);
  // Without a schedule this is false and the link just offers to view the reminder. When true, it
  // also makes the link a primary button and adds a belated key to the click record; spreading
  // false adds no key.
  const belated = Boolean(schedule?.passed);
  // With daysAway 0 and passed false this is false, so a date that is today doesn't get the
  // promise of a reminder the day before. With daysAway 1, or once the date has passed, it is
  // true.
  const comesLater = schedule && (schedule.passed || schedule.daysAway >= 1);
  // The promise of an email appears only if the date was saved automatically, a later reminder
  // exists and no obstacle is found. An automatic save that misses one of the other two gets the
  // bare confirmation.
  const heading = !autoSaved
    ? 'Your first date is saved'
    : comesLater && !obstacleTo(eligibility)
      ? "Saved. We'll remind you the day before, by email."
      : 'Saved.';
  // A tabIndex of -1 lets the effect focus the section without putting it in the tab order. Among
  // the chips below, 'someone' stays on offer after it has been used, as it can stand for a
  // different person next time.
  return (
    <section
      ref={box}
      tabIndex={-1}
      className="sky-dew relative mb-12 overflow-hidden rounded-card p-6 sm:p-10"
    >
      <span
        aria-hidden
        className={`${moonPhase(schedule?.daysAway)} absolute -right-24 -top-28 size-64 max-sm:hidden lg:-right-28 lg:size-[26rem]`}
      />
      <div className="relative max-w-2xl">
        <h2 ref={title} className="font-letter text-3xl">
          {heading}
        </h2>
        <p className="mt-3 text-lg">
          {firstReceiptText(saved, eligibility)}{' '}
          {channel ? `Reminders go only to you and ${channel}.` : 'Only you get reminder emails.'}
        </p>
        <Link
          to={reminderPath(eventId)}
          className={`mt-6 ${belated ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS}`}
          onClick={() =>
            record('first_reminder_receipt_clicked', {
              destination: 'reminder_page',
              contactId: id,
              ...(belated && { belated }),
            })
          }
        >
          {belated
            ? `Write a belated ${occasionWord(eventType)} message`
            : `View ${possessiveName(name)} reminder`}
        </Link>
        <div className="mt-8 border-t border-ink/15 pt-6">
          <h3 id="another-date-heading" className="font-letter text-xl">
            Anyone else you never want to forget?
          </h3>
          <FirstDatePickChips
            {...chips}
            labelledBy="another-date-heading"
            picks={MAIN_FIRST_DATE_PICKS.filter(
              ({ key }) => key === 'someone' || !usedPicks.includes(key),
            )}
            className="mt-3"
          />
        </div>
      </div>
    </section>
  );
}
