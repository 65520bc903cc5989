import { useEffect, useRef, useState } from 'react';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { useEdits } from '../../../hooks/useEdits.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { ContactFormValues } from '../../../utils/people/contactForm.ts';
import { usePeopleAction } from '../PeoplePageProvider.tsx';

/** The person form's values and the date's validation error. */
export function usePersonValues(saved: ContactFormValues) {
  const { values, change, reset } = useEdits(saved);
  const { busy, run } = usePeopleAction();
  const [dateError, setDateError] = useState<{ message: string }>();
  const dateRef = useRef<HTMLInputElement>(null);
  const submitted = useRef<Element>(null);

  useEffect(() => {
    if (dateError) focusIfFree(dateRef.current, { from: [submitted.current] });
  }, [dateError]);

  return {
    values,
    busy,
    run,
    /** Shows an error below the date field if it concerns the date. */
    caughtDate(error: unknown): boolean {
      const isAboutDate = isOccasionDateError(error);
      if (isAboutDate) setDateError({ message: occasionDateErrorMessage(error) });
      return isAboutDate;
    },
    begin() {
      submitted.current = document.activeElement;
      setDateError(undefined);
    },
    reset() {
      reset();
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
