import { useEffect, useRef, useState } from 'react';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { useLateFailure } from '../../../components/ui/useLateFailure.ts';
import { useEdits } from '../../../hooks/useEdits.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { ContactFormValues } from '../../../utils/people/contactForm.ts';
import { usePeopleAction, usePeoplePage } from '../PeoplePageProvider.tsx';
import type { PeopleAction } from '../peopleAction.ts';

/** The values of a form for one person, and how saving them fails. */
export function usePersonValues(saved: ContactFormValues) {
  const { showError } = usePeoplePage();
  const { values, change } = useEdits(saved);
  const { busy, run } = usePeopleAction();
  const toldLate = useLateFailure();
  const [dateError, setDateError] = useState<{ message: string }>();
  const dateRef = useRef<HTMLInputElement>(null);
  const submitted = useRef<Element>(null);

  useEffect(() => {
    if (dateError) focusIfFree(dateRef.current, { from: [submitted.current] });
  }, [dateError]);

  // Clear the screen's error message with the form: the next form is for somebody else.
  useEffect(() => () => showError(''), [showError]);

  /** Shows an error where it belongs, and returns whether it did. */
  function caught(error: unknown): boolean {
    if (toldLate(values.name.trim(), error)) return true;
    const isAboutDate = isOccasionDateError(error);
    if (isAboutDate) setDateError({ message: occasionDateErrorMessage(error) });
    return isAboutDate;
  }

  return {
    values,
    busy,
    run: <Result>(action: PeopleAction<Result>) => run({ ...action, caught }),
    begin() {
      submitted.current = document.activeElement;
      setDateError(undefined);
    },
    changeTags: (next: (tags: string[]) => string[]) =>
      busy || change(({ tags }) => ({ tags: next(tags) })),
    fields: {
      values,
      dateRef,
      dateError: dateError?.message,
      onChange(typed: Partial<ContactFormValues>) {
        if (busy) return; // Not by disabling the fields, which would drop the focus.
        change(typed);
        if ('eventDate' in typed || 'eventType' in typed) setDateError(undefined);
      },
    },
  };
}
