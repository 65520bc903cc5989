import { useEffect, useRef, useState } from 'react';
import { useOpening } from '../../../hooks/useOpening.ts';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import { type ContactFormValues, contactToFormValues } from '../../../utils/people/contactForm.ts';
import type { Contact } from '../../../utils/people/records.ts';

/** The button that saves a new person; the second one goes on with the next. */
export type SubmitMode = 'save' | 'save_add';

/** The form's subject: a new person, a copy of one, or a saved person. */
export type FormSubject = {
  editing?: Contact;
  draft?: { sourceName: string; values: ContactFormValues };
  /** Set after saving a new person. */
  saved?: SubmitMode;
  /** The id of a person whose edit has ended: the list goes back to their row. */
  returnTo?: string;
};

/** A click just after the panel auto-opened was meant to open it, so it doesn't close it. */
const justNow = 1000;

/** State of the person form's panel, which opens automatically when the list is empty. */
export function useFormPanel(isListEmpty: boolean) {
  const headingRef = useRef<HTMLHeadingElement>(null);
  const { subject, key, open: begin, close: end } = useOpening<FormSubject>({});
  /** Undefined until the user opens or closes it. */
  const [open, setOpen] = useState<boolean>();
  const [openedAt, setOpenedAt] = useState<number>();
  useEffect(() => {
    if (isListEmpty) setOpenedAt((at) => at ?? Date.now());
  }, [isListEmpty]);

  const expanded = subject.editing !== undefined || (open ?? openedAt !== undefined);

  function show(next: FormSubject) {
    begin(next);
    setOpen(!next.editing); // The panel closes when the edit ends.
    scrollToTop(headingRef.current);
  }

  return {
    headingRef,
    subject,
    key,
    expanded,
    open: () => setOpen(true),
    toggle() {
      const openedItself = open === undefined && openedAt && Date.now() - openedAt < justNow;
      setOpen(openedItself ? true : !expanded);
    },
    edit: (editing: Contact) => show({ editing }),
    copy(source: Contact) {
      const values = {
        ...contactToFormValues(source),
        name: `${source.name} (copy)`.trim(),
        email: '',
        phone: '',
        notes: '',
      };
      show({ draft: { sourceName: source.name || 'this person', values } });
    },
    /** Empties the form for a new person, unless it is another one's by now. */
    clear(next: FormSubject = {}) {
      if (end()) begin({ ...next, returnTo: subject.editing?.id });
    },
  };
}
