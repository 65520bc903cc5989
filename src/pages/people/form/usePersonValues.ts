import { useEffect, useRef, useState } from 'react';
import { isOccasionDateError, occasionDateErrorMessage } from '#rules/occasionDateRule.ts';
import { useFocusAfter } from '../../../hooks/useFocusAfter.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { ContactFormValues } from '../../../utils/people/contactForm.ts';

/** What is typed about a person, and what the rule of dates says against their date. */
export function usePersonValues(initial: ContactFormValues) {
  const [values, setValues] = useState(initial);
  const [busy, setBusy] = useState(false);
  const [dateError, setDateError] = useState<{ message: string }>();
  const dateRef = useRef<HTMLInputElement>(null);
  const submitted = useRef<Element>(null);
  useFocusAfter(busy);

  // The field can take the focus only once it is enabled again.
  useEffect(() => {
    if (dateError && !busy) focusIfFree(dateRef.current, { from: [submitted.current] });
  }, [dateError, busy]);

  return {
    values,
    busy,
    setBusy,
    /** Shows a failure under the date if it is about it. */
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
