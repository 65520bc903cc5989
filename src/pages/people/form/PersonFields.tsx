/*
 * Draws the inputs for one person without keeping any of their values. What the user types goes up
 * through onChange as a partial change, and comes back down in `values` on the next render. The
 * notes field has two behaviours: a fixed three rows in the long form, and a height that follows
 * the text in the short one.
 */
import { type Ref, useId, useRef } from 'react';
import { OccasionFields } from '../../../components/person/OccasionFields.tsx';
import { Field, FieldFrame } from '../../../components/ui/Field.tsx';
import { useTextHeight } from '../../../hooks/useTextHeight.ts';
import type { ContactFormValues } from '../../../utils/people/contactForm.ts';

type Props = {
  values: ContactFormValues;
  /**
   * Gets only what changed, for example { email: 'a' } after the first key in an empty email
   * field. The owner of the values has to merge it with the rest.
   */
  onChange: (change: Partial<ContactFormValues>) => void;
  dateError?: string;
  /**
   * Lets the owner move the focus to the date when saving fails because of it, as usePersonValues
   * does.
   */
  dateRef: Ref<HTMLInputElement>;
  nameRef?: Ref<HTMLInputElement>;
  /** The long form marks optional fields and has a larger notes field. */
  isLong?: boolean;
};

/** The input fields for a person. */
export function PersonFields({ values, onChange, dateError, dateRef, nameRef, isLong }: Props) {
  // Gives each mounted form its own id prefix, so labels still point to the right inputs when two
  // forms are on the page.
  const id = useId();
  const optional = isLong ? ' (optional)' : '';
  const typed = (field: 'name' | 'email' | 'phone' | 'eventDate' | 'notes') => ({
    id: `${id}-${field}`,
    value: values[field],
    onChange: ({ target }: { target: HTMLInputElement | HTMLTextAreaElement }) =>
      onChange({ [field]: target.value }),
  });
  // Built once up front because two elements need it: the frame takes the id for its label, and
  // the textarea takes the id, value and handler.
  const notes = typed('notes');
  // Stays null in the long form, where the textarea isn't given this ref. The hook below is called
  // in both cases, because hooks can't be conditional.
  const growingNotes = useRef<HTMLTextAreaElement>(null);
  useTextHeight(growingNotes);
  return (
    <div className="grid gap-5 sm:grid-cols-2">
      <Field
        {...typed('name')}
        ref={nameRef}
        name="name"
        label="Name"
        required
        autoComplete="off"
        className={isLong ? 'sm:col-span-2' : undefined}
      />
      <Field
        {...typed('email')}
        type="email"
        label={`Email${optional}`}
        placeholder="ann@example.com"
        autoComplete="off"
        autoCapitalize="none"
        spellCheck={false}
      />
      <Field
        {...typed('phone')}
        type="tel"
        label={`Phone${optional}`}
        placeholder="+1 555 123 4567"
        autoComplete="off"
      />
      <OccasionFields
        id={`${id}-occasion`}
        placeholder={isLong ? 'e.g., Housewarming, Graduation' : 'Custom occasion name'}
        eventType={values.eventType}
        customEventType={values.customEventType}
        onChange={onChange}
      />
      <Field
        {...typed('eventDate')}
        ref={dateRef}
        type="date"
        label="Date"
        error={dateError}
        required
      />
      <FieldFrame
        id={notes.id}
        label={`Notes${optional}`}
        className={isLong ? 'sm:col-span-2' : undefined}
      >
        {(frame) => (
          <textarea
            {...frame}
            {...notes}
            ref={isLong ? undefined : growingNotes}
            className={`${frame.className} ${isLong ? '' : 'field-sizing-content'}`}
            rows={isLong ? 3 : 1}
            placeholder={isLong ? 'Gift ideas, nickname, relationship…' : undefined}
          />
        )}
      </FieldFrame>
    </div>
  );
}
