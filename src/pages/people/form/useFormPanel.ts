import { useEffect, useRef, useState } from 'react';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import { type ContactFormValues, contactToFormValues } from '../../../utils/people/contactForm.ts';
import type { Contact } from '../../../utils/people/records.ts';

/** Whom the form is about: somebody new, somebody new who begins as a copy, or a saved person. */
export type FormSubject = {
  editing?: Contact;
  draft?: { sourceName: string; values: ContactFormValues };
  /** Somebody was saved, and the next one follows right away. */
  isNext?: boolean;
};

/** A press right after the panel opened by itself was meant to open it. */
const justNow = 1000;

/** The panel with the person form. It opens by itself where there is nobody yet. */
export function useFormPanel(isListEmpty: boolean) {
  const headingRef = useRef<HTMLHeadingElement>(null);
  const [subject, setSubject] = useState<FormSubject>({});
  /** Missing until the user has decided. */
  const [open, setOpen] = useState<boolean>();
  const [openedAt, setOpenedAt] = useState<number>();
  useEffect(() => {
    if (isListEmpty) setOpenedAt((at) => at ?? Date.now());
  }, [isListEmpty]);

  const expanded = subject.editing !== undefined || (open ?? openedAt !== undefined);

  function show(next: FormSubject = subject) {
    setSubject(next);
    setOpen(true);
    scrollToTop(headingRef.current);
  }

  return {
    headingRef,
    subject,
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
    /** Makes room for somebody new. */
    clear: (subject: FormSubject = {}) => setSubject(subject),
  };
}
