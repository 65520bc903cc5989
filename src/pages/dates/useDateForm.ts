/*
 * Holds what is typed into a date form and saves it on submit. Input flows through onChange into
 * values; submit runs check, then save, and a failure ends either at the date field or in a
 * general sentence about the problem. While saving is set, further submits are dropped.
 */
import { type FormEvent, useRef, useState } from 'react';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import type { DateFormValues } from './dateForm.ts';

type Options = {
  initial: DateFormValues;
  /** Says what is missing, before anything is saved. */
  check?: (values: DateFormValues) => string | undefined;
  save: (values: DateFormValues) => Promise<void>;
  /** Opens the sentence about a failed save. */
  failed: string;
  onFailed?: () => void;
};

/** The state of a form for a date. What was typed stays until it is saved. */
export function useDateForm({ initial, check, save, failed, onFailed }: Options) {
  const [values, setValues] = useState(initial);
  const [saving, setSaving] = useState(false);
  const [problem, setProblem] = useState<string>();
  const [dateError, setDateError] = useState<string>();
  const dateRef = useRef<HTMLInputElement>(null);

  function onChange(change: Partial<DateFormValues>) {
    setValues((now) => ({ ...now, ...change }));
    // The test is for the key, not the value, so emptying one of these fields clears the date
    // error too. Other changes leave it standing.
    if ('date' in change || 'eventType' in change || 'recurrence' in change) {
      setDateError(undefined);
    }
  }

  async function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    if (saving) return;
    // Noted before the await, because the focus may have moved by the time the save fails.
    const from = [document.activeElement];
    const missing = check?.(values);
    setProblem(missing);
    if (missing) return;
    setSaving(true);
    try {
      await save(values);
      // Reached only once save has resolved, so a failed save keeps what was typed.
      setValues(initial);
    } catch (error) {
      if (isOccasionDateError(error)) {
        setDateError(occasionDateErrorMessage(error));
        focusIfFree(dateRef.current, { from });
      } else {
        setProblem(plainError(error, { failed }));
        onFailed?.();
      }
    } finally {
      setSaving(false);
    }
  }

  return { submit, saving, problem, fields: { values, onChange, dateError, dateRef, saving } };
}
