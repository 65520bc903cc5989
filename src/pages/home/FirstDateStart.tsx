/*
 * Supplies the pieces that ask whom a first date is for: the chips, the page section around them
 * and a hook that moves the focus into the form. The chips keep no state; the parent passes the
 * selected key and receives the whole pick along with the chip's element. The hook finds its
 * fields by id, so the form below has to use the ids in quickAddIds.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { useReminderEligibility } from '../../components/account/useReminderEligibility.ts';
import { MoonCard } from '../../components/site/MoonCard.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { type FirstDatePick, MAIN_FIRST_DATE_PICKS } from '../../utils/firstDate/firstDatePicks.ts';
import { reminderPromise } from '../../utils/notifications/reminderPromise.ts';
import { quickAddIds } from './useQuickAdd.ts';

type ChipProps = {
  /** The id of the question's heading. */
  labelledBy: string;
  picks?: readonly FirstDatePick[];
  pickKey?: string;
  onPick: (pick: FirstDatePick, chip: HTMLElement) => void;
  className?: string;
};

export function FirstDatePickChips({
  picks = MAIN_FIRST_DATE_PICKS,
  pickKey,
  onPick,
  ...group
}: ChipProps) {
  return (
    <ChipGroup
      {...group}
      wrap
      options={picks.map(({ key, label }) => ({ value: key, label }))}
      value={pickKey}
      onChange={(key, chip) => {
        // The group reports just a key, so the pick is looked up again in the list that was
        // rendered; a key that isn't there is ignored.
        const pick = picks.find((each) => each.key === key);
        if (pick) onPick(pick, chip);
      }}
    />
  );
}

type Props = Pick<ChipProps, 'pickKey' | 'onPick'> & { children: ReactNode };

/** Asks for the first date, before or after sign-up; the form is rendered below the chips. */
export function FirstDateStart({ children, ...chips }: Props) {
  const eligibility = useReminderEligibility();
  return (
    <section className="sky-dusk relative overflow-hidden">
      <div className="relative mx-auto box-content max-w-lg px-gutter pt-12 pb-16 sm:pt-20">
        <h1 id="first-date-heading" className="text-center font-letter text-3xl">
          Who do you never want to forget?
        </h1>
        <MoonCard wide>
          <FirstDatePickChips {...chips} labelledBy="first-date-heading" className="-mt-1.5" />
          <p className="mt-3 mb-7 border-b border-line pb-6">
            {reminderPromise("The day before, we'll email you with a message ready.", eligibility)}
          </p>
          {children}
        </MoonCard>
      </div>
    </section>
  );
}

/** Focuses the first field that a pick leaves empty, unless the user has moved on. */
export function useFieldFocus() {
  const timer = useRef<number>(undefined);
  // Cancels a focus that is still waiting when the component goes away.
  useEffect(() => () => clearTimeout(timer.current), []);
  return (pick: FirstDatePick | undefined, delay: number, chip?: HTMLElement) => {
    // A second pick within the delay replaces the first, so the focus moves once, for the latest
    // pick.
    clearTimeout(timer.current);
    timer.current = window.setTimeout(() => {
      // A pick that brings a name leaves the date to fill in; without a pick, or with an empty
      // name, the name field comes first. Looking it up when the timer fires finds a form that was
      // remounted in the meantime.
      const field = document.getElementById(pick?.name ? quickAddIds.date : quickAddIds.name);
      // The chip just pressed still holds the focus, so it is named as a place to take it from.
      focusIfFree(field, { from: chip && [chip] });
    }, delay);
  };
}
