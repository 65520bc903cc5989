/*
 * Connects two views of one form state: a heading button that opens and closes the panel, and the
 * panel that holds ContactForm. Both read from usePeoplePage().form, so neither passes anything to
 * the other except the panel's id. A collapsed panel is only hidden, not unmounted, so the form
 * inside keeps its state. An address with focus=quick-add opens the panel and then moves the focus
 * to the name field.
 */
import { ChevronDown, Plus } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocation, useSearchParams } from 'react-router';
import {
  CARD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { ContactForm } from './ContactForm.tsx';

const panelId = 'contact-form-panel';

/** The collapsible panel around the person form, with its heading. */
export function FormHeading() {
  const { headingRef, subject, expanded, toggle } = usePeoplePage().form;
  const [query] = useSearchParams();
  const buttonRef = useRef<HTMLButtonElement>(null);
  // Keeps the subject of the first render, since useState ignores later arguments. The effect
  // compares against it so that merely loading the page doesn't move the focus to the button.
  const [atFirst] = useState(subject);
  useEffect(() => {
    const { current: button } = buttonRef;
    if (subject.editing) button?.focus({ preventScroll: true });
    // The button that emptied the form, such as Cancel, is gone.
    else if (subject !== atFirst && !subject.returnTo && !subject.saved) focusIfFree(button);
  }, [subject, atFirst]);

  const isActivation = query.get('source') === 'zero_state_activation';
  const adding = isActivation ? 'Set up your first reminder' : 'Add a person';
  return (
    <h2 ref={headingRef}>
      <button
        ref={buttonRef}
        type="button"
        aria-expanded={expanded}
        aria-controls={panelId}
        className={`w-full ${expanded ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS}`}
        onClick={toggle}
      >
        {!subject.editing && <Plus className="size-5" strokeWidth={1.75} aria-hidden />}
        {subject.editing ? 'Edit person' : adding}
        <ChevronDown
          className={`size-5 transition-transform ${expanded ? 'rotate-180' : ''}`}
          strokeWidth={1.75}
          aria-hidden
        />
      </button>
    </h2>
  );
}

export function FormPanel() {
  const { expanded, open, headingRef, key: formKey } = usePeoplePage().form;
  const { key, search } = useLocation();
  const isAsked = new URLSearchParams(search).get('focus') === 'quick-add';
  // useFormPanel makes a new `open` function on every render. As a dependency it would restart the
  // effect and its timer each time.
  const show = useEffectEvent(open);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once per navigation, also to the same URL
  useEffect(() => {
    if (!isAsked) return;
    show();
    // A field in a hidden panel can't take the focus, so this waits until the state set by show()
    // has been rendered.
    const timer = setTimeout(() => {
      const name = document.querySelector<HTMLElement>(`#${panelId} [name="name"]`);
      if (focusIfFree(name, { preventScroll: true })) scrollToTop(headingRef.current);
    }, 100);
    // A further navigation, or leaving the page, cancels a focus move that is still pending.
    return () => clearTimeout(timer);
  }, [isAsked, key, headingRef]);

  return (
    <div id={panelId} hidden={!expanded} className={`${CARD_CLASS} mb-10`}>
      <ContactForm key={formKey} />
    </div>
  );
}
