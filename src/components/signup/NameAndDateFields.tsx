import { type KeyboardEvent, type ReactNode, useRef } from 'react';
import type { FirstDateFunnel } from '../../utils/firstDate/useFirstDateFunnel.ts';
import { Field } from '../ui/Field.tsx';

type Props = {
  /** Begins the ids of the fields. */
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
  /** Where Enter leads from the name once both are filled in; without it, it submits. */
  afterName?: () => void;
  /** A date was picked, not typed: the next step can have the focus. */
  onDatePicked?: () => void;
  funnel?: FirstDateFunnel;
  /** Stands between the two. */
  children?: ReactNode;
};

/** A date is being typed while its keys follow each other this fast. */
const typingPause = 1500;

/** Whom to remember, and when: the two fields of every form for a first date. */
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

  function goOnFromName(event: KeyboardEvent) {
    const isFilled = Boolean(name.trim());
    if (event.key !== 'Enter' || (!afterName && (eventDate || !isFilled))) return;
    event.preventDefault();
    if (afterName && isFilled && eventDate) return afterName();
    dateField.current?.focus();
    try {
      dateField.current?.showPicker();
    } catch {
      // Some browsers have none, or only open it for a mouse.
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
        onKeyDown={goOnFromName}
      />
      {children}
      <Field
        ref={dateField}
        id={dateId}
        type="date"
        label={dateLabel}
        value={eventDate}
        error={errors.date && <span role="alert">{errors.date}</span>}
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
