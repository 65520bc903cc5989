import { type KeyboardEvent, type ReactNode, useRef } from 'react';
import type { FirstDateFunnel } from '../../utils/firstDate/useFirstDateFunnel.ts';
import { Field } from '../ui/Field.tsx';

type Props = {
  /** The id of the name field. */
  id: string;
  dateId: string;
  name: string;
  eventDate: string;
  onChange: (change: { name?: string; eventDate?: string }) => void;
  errors?: { name?: string; date?: string };
  placeholder: string;
  dateLabel?: string;
  readOnly?: boolean;
  required?: boolean;
  /** Called on Enter in the name field once both are filled in; without it, Enter submits. */
  afterName?: () => void;
  /** Called when a date was picked rather than typed, so the focus can move on. */
  onDatePicked?: () => void;
  funnel?: FirstDateFunnel;
  /** Rendered between the two fields. */
  children?: ReactNode;
};

/** A change within this many milliseconds of a key press counts as typing. */
const typingPause = 1500;

/** The two fields of every first-date form. */
export function NameAndDateFields({
  id,
  dateId,
  name,
  eventDate,
  onChange,
  errors = {},
  placeholder,
  dateLabel = 'Date',
  readOnly,
  required,
  afterName,
  onDatePicked,
  funnel,
  children,
}: Props) {
  const dateField = useRef<HTMLInputElement>(null);
  const lastKey = useRef(0);

  function change(values: { name?: string; eventDate?: string }) {
    if (readOnly) return;
    const now = { name, eventDate, ...values };
    funnel?.filled(Boolean(now.name.trim()), Boolean(now.eventDate));
    onChange(values);
  }

  function advanceFromName(event: KeyboardEvent) {
    const isFilled = Boolean(name.trim());
    if (event.key !== 'Enter' || (!afterName && (eventDate || !isFilled))) return;
    event.preventDefault();
    if (afterName && isFilled && eventDate) return afterName();
    dateField.current?.focus();
    try {
      dateField.current?.showPicker();
    } catch {
      // Some browsers have no picker, or open it only on a click.
    }
  }

  return (
    <>
      <Field
        id={id}
        label="Name"
        value={name}
        placeholder={placeholder}
        error={errors.name}
        required={required}
        readOnly={readOnly}
        maxLength={100}
        autoComplete="off"
        enterKeyHint="next"
        onFocus={() => funnel?.started('name')}
        onChange={({ target }) => change({ name: target.value })}
        onKeyDown={advanceFromName}
      />
      {children}
      <Field
        ref={dateField}
        id={dateId}
        type="date"
        label={dateLabel}
        value={eventDate}
        error={errors.date}
        required={required}
        readOnly={readOnly}
        enterKeyHint="done"
        onFocus={() => funnel?.started('date')}
        onKeyDown={({ key }) => {
          if (!['Tab', 'Shift', 'Enter', 'Escape'].includes(key)) lastKey.current = Date.now();
        }}
        onChange={({ target }) => {
          change({ eventDate: target.value });
          if (target.value && Date.now() - lastKey.current > typingPause) onDatePicked?.();
        }}
      />
    </>
  );
}
