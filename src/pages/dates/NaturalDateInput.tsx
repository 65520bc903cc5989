/*
 * Lets a user type a date in words or pick one in the browser's date input, and reports it to the
 * parent as a date key. The parent owns the chosen value, while the typed text, its interpretation
 * and the current mode are local state. A change to the text goes through read, which waits for
 * the parser and calls onChange only with a date it understood. The line under the text field is
 * built by hintFor from the same state. If parsing throws, the component switches to the native
 * input.
 */
import { Calendar, CalendarCheck, Keyboard } from 'lucide-react';
import { type ReactNode, type RefObject, useState } from 'react';
import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { FieldFrame } from '../../components/ui/Field.tsx';
import { ICON_BUTTON_CLASS, LINK_CLASS } from '../../components/ui/styles.ts';
import { loadDateReader, readPlainDate } from './readPlainDate.ts';

type Props = {
  id: string;
  label: string;
  /** YYYY-MM-DD, or empty. */
  value: DateKey;
  onChange: (value: DateKey) => void;
  error?: string;
  readOnly?: boolean;
  inputRef: RefObject<HTMLInputElement | null>;
};

/** A date input that accepts natural language or the browser's date picker. */
export function NaturalDateInput({ id, label, value, onChange, error, readOnly, inputRef }: Props) {
  const [picking, setPicking] = useState(false);
  const [text, setText] = useState('');
  /** The parse result; null when the text couldn't be parsed. */
  const [understood, setUnderstood] = useState<DateKey | null>();

  const [seen, setSeen] = useState(value);
  // State is adjusted during rendering, so that a value cleared by the parent also empties the
  // typed text. Storing the new value in seen makes the condition false on the next pass; without
  // that, React would render again and again. A change to another date leaves the text alone,
  // since read causes such changes while the user types.
  if (value !== seen) {
    setSeen(value);
    if (!value) setText('');
  }

  async function read(next: string) {
    if (readOnly) return;
    setText(next);
    // Blank text resets the result to undefined, which is distinct from null, the result for text
    // that couldn't be parsed. The parent's value is not touched, so the hint falls back to
    // showing it.
    if (!next.trim()) return setUnderstood(undefined);
    try {
      const date = await readPlainDate(next);
      // Parses may finish out of order. If the field already reads "May 12" when the answer for
      // "May 1" arrives, that answer is dropped.
      if (inputRef.current?.value !== next) return;
      setUnderstood(date);
      if (date) onChange(date);
    } catch {
      setPicking(true); // The native date picker still works offline.
    }
  }

  return (
    <div>
      <FieldFrame
        id={id}
        label={label}
        error={error && <span role="alert">{error}</span>}
        hint={!picking && hintFor(text, understood, value)}
      >
        {(control) =>
          picking ? (
            <input
              {...control}
              ref={inputRef}
              type="date"
              name="date"
              value={value}
              readOnly={readOnly}
              onChange={({ target }) => {
                if (!readOnly) onChange(target.value);
              }}
            />
          ) : (
            <div className="relative">
              <input
                {...control}
                ref={inputRef}
                name="date"
                value={text}
                placeholder="Tomorrow, Next Friday, or Jan 5"
                autoComplete="off"
                readOnly={readOnly}
                className={`${control.className} pr-12`}
                onFocus={() => loadDateReader().catch(() => {})}
                onChange={({ target }) => read(target.value)}
              />
              <button
                type="button"
                title="Switch to calendar picker"
                aria-label="Switch to calendar picker"
                className={`${ICON_BUTTON_CLASS} absolute top-0.5 right-0.5`}
                onClick={() => setPicking(true)}
              >
                <Calendar className="size-5" strokeWidth={1.75} aria-hidden />
              </button>
            </div>
          )
        }
      </FieldFrame>
      {picking && (
        <button type="button" className={LINK_CLASS} onClick={() => setPicking(false)}>
          Type the date instead
        </button>
      )}
    </div>
  );
}

/** Shows the parsed date, or the field's current value. */
function hintFor(text: string, date: DateKey | null | undefined, value: DateKey): ReactNode {
  if (!text.trim()) return value && `Selected: ${formatDateKey(value, 'weekdayYear')}`;
  // Nothing has been parsed since the field was last blank, so there is nothing to show yet. Null
  // goes on to the prompt below.
  if (date === undefined) return;
  const Icon = date ? CalendarCheck : Keyboard;
  return (
    <span className="flex gap-1.5">
      <Icon className="mt-0.5 size-4 shrink-0" strokeWidth={1.75} aria-hidden />
      {date ? (
        <span>
          Interpreted: <b className="font-semibold">{formatDateKey(date, 'shortWithWeekday')}</b>
        </span>
      ) : (
        <span>Keep typing... (e.g. "March 1st")</span>
      )}
    </span>
  );
}
