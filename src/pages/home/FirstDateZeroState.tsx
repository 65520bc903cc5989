/*
 * Wraps the form for the first date in the chips and reports how the visit goes. The chosen chip
 * decides the preset, and the preset's key remounts the form when it changes.
 */
import { useEffect, useState } from 'react';
import {
  type FirstDateOccasion,
  type FirstDatePick,
  firstDatePreset,
} from '../../utils/firstDate/firstDatePicks.ts';
import { FirstDateStart, useFieldFocus } from './FirstDateStart.tsx';
import { createFirstReminderLog } from './firstReminderLog.ts';
import { QuickAddDateForm } from './QuickAddDateForm.tsx';
import type { QuickAddOptions } from './useQuickAdd.ts';
import type { Visit } from './visit.ts';

type Props = Omit<QuickAddOptions, 'preset' | 'log'> & {
  visit: Visit;
  pick?: FirstDatePick;
  occasion?: FirstDateOccasion;
  /** Called when the user picks another person than the form started with. */
  onPick: () => void;
};

/** The dashboard's empty state, which asks for the first date. */
export function FirstDateZeroState({ visit, pick, occasion, onPick, ...form }: Props) {
  const { record } = form;
  const focusField = useFieldFocus();
  const [chosen, setChosen] = useState(pick);
  // Created once per mount, so a change of chip keeps the same log. Passing it on also makes
  // QuickAddDateForm show its short version.
  const [log] = useState(() => createFirstReminderLog(record, visit));
  const preset = firstDatePreset(chosen, occasion, occasion ? 'link' : 'open');

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs on mount only
  useEffect(() => {
    // The view is logged for every visit, the automatic start just for visits that focus the form.
    log.viewed();
    if (!visit.focusesForm) return;
    const strategy = 'direct_activation_autofocus_under_60_seconds';
    record('first_reminder_auto_started', { source: visit.source, ...visit.origin, strategy });
    // Without a pick the hook goes for the name field.
    focusField(undefined, 300);
  }, []);

  return (
    <FirstDateStart
      pickKey={chosen?.key}
      onPick={(next, chip) => {
        // The parent drops the draft typed earlier, so the new preset isn't mixed with old values.
        onPick();
        setChosen(next);
        record('first_date_pick_chosen', { pick: next.key, source: visit.source });
        focusField(next, 50, chip);
      }}
    >
      <QuickAddDateForm key={preset.key} {...form} preset={preset} log={log} />
    </FirstDateStart>
  );
}
