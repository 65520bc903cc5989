import { type FormEvent, useRef, useState } from 'react';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { useLateFailure } from '../../../components/ui/useLateFailure.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { useEdits } from '../../../hooks/useEdits.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import type { DateFormValues } from './dateForm.ts';
import { readPlainDate } from './readPlainDate.ts';

type Options = {
  /** The saved date's values, or those of an empty form. */
  saved: DateFormValues;
  /** Validates before saving; returns the error message, if any. */
  check?: (values: DateFormValues) => string | undefined;
  save: (values: DateFormValues) => Promise<void>;
  /** First sentence of the error message after a failed save. */
  failed: string;
  onFailed?: (error: unknown) => void;
};

/** The state of a form for a date. What was typed stays until it is saved. */
export function useDateForm({ saved, check, save, failed, onFailed }: Options) {
  const { values, change, reset } = useEdits(saved);
  const [problem, setProblem] = useState<string>();
  const [dateError, setDateError] = useState<string>();
  const dateRef = useRef<HTMLInputElement>(null);
  const toldLate = useLateFailure();

  function onChange(typed: Partial<DateFormValues>) {
    change(typed);
    if ('date' in typed || 'eventType' in typed || 'recurrence' in typed) {
      setDateError(undefined);
    }
  }

  const { busy: saving, run } = useAction(async () => {
    const from = [document.activeElement];
    // Enter can come before the parser has loaded.
    const { date, dateText } = values;
    const parsed = !date && dateText && (await readPlainDate(dateText).catch(() => null));
    const complete = { ...values, date: parsed || date };
    const missing = check?.(complete);
    setProblem(missing);
    if (missing) return;
    try {
      await save(complete);
      reset();
    } catch (error) {
      if (toldLate(values.name.trim(), error)) return;
      if (isOccasionDateError(error)) {
        setDateError(occasionDateErrorMessage(error));
        focusIfFree(dateRef.current, { from });
      } else {
        setProblem(plainError(error, { failed }));
        onFailed?.(error);
      }
    }
  });

  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    run();
  }

  return {
    submit,
    save: run,
    saving,
    problem,
    fields: { values, onChange, dateError, dateRef, saving },
  };
}
