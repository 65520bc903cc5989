import { useEffect, useRef, useState } from 'react';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { useFocusAfter } from '../../../hooks/useFocusAfter.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { ContactFormValues } from '../../../utils/people/contactForm.ts';
import { usePeopleAction } from '../PeoplePageProvider.tsx';

/** The person form's values and the date's validation error. */
export function usePersonValues(initial: ContactFormValues) {
  const [values, setValues] = useState(initial);
  const { busy, run } = usePeopleAction();
  const [dateError, setDateError] = useState<{ message: string }>();
  const dateRef = useRef<HTMLInputElement>(null);
  const submitted = useRef<Element>(null);
  useFocusAfter(busy);

  // The field can only be focused once it is enabled again.
  useEffect(() => {
    if (dateError && !busy) focusIfFree(dateRef.current, { from: [submitted.current] });
  }, [dateError, busy]);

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
    load(next: ContactFormValues) {
      setValues(next);
      setDateError(undefined);
    },
    changeTags: (change: (tags: string[]) => string[]) =>
      setValues((now) => ({ ...now, tags: change(now.tags) })),
    fields: {
      values,
      dateRef,
      dateError: dateError?.message,
      onChange(change: Partial<ContactFormValues>) {
        setValues((now) => ({ ...now, ...change }));
        if ('eventDate' in change || 'eventType' in change) setDateError(undefined);
      },
    },
  };
}
