/*
 * Lets the user type a date in words or switch to the browser's picker, and reports both the text
 * and the resulting day to its owner. Typing clears the day at once, parses the text
 * asynchronously and reports the day when the result arrives. The owner holds text and day; only
 * the choice of input and the last parse result, which drives the hint, are kept here.
 */
import { Calendar, CalendarCheck, Keyboard } from 'lucide-react';
import { type ReactNode, type RefObject, useState } from 'react';
import { flushSync } from 'react-dom';
import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { FieldFrame } from '../../../components/ui/Field.tsx';
import { ICON_BUTTON_CLASS, LINK_CLASS } from '../../../components/ui/styles.ts';
import { loadDateReader, readPlainDate } from './readPlainDate.ts';

type Props = {
  id: string;
  label: string;
  /** YYYY-MM-DD, or empty. */
  value: DateKey;
  text: string;
  onChange: (change: { date?: DateKey; dateText?: string }) => void;
  error?: string;
  readOnly?: boolean;
  inputRef: RefObject<HTMLInputElement | null>;
};

/** A date input that accepts natural language or the browser's date picker. */
export function NaturalDateInput(props: Props) {
  const { id, label, value, text, onChange, error, readOnly, inputRef } = props;
  const [picking, setPicking] = useState(false);
  /** The parse result; null when the text couldn't be parsed. */
  const [understood, setUnderstood] = useState<DateKey | null>();

  /** The pressed button goes, so the new field takes the focus. */
  function switchTo(picker: boolean) {
    // Commits the switch immediately, so that `inputRef` already points to the new input on the
    // next line. With an ordinary state update the focus would go to the input about to be
    // removed.
    flushSync(() => setPicking(picker));
    inputRef.current?.focus();
  }

  async function read(dateText: string) {
    if (readOnly) return;
    // On the first character of a new entry the old result is dropped, so its hint doesn't
    // reappear. Later keystrokes keep the last hint until the next result replaces it.
    if (!text) setUnderstood(undefined);
    // Blank text leaves `date` untouched, and the hint then shows the day still selected.
    if (!dateText.trim()) return onChange({ dateText });
    // Empties the day before parsing starts, so the form can't be saved with a day that belongs to
    // earlier text.
    onChange({ dateText, date: '' });
    try {
      const date = await readPlainDate(dateText);
      // Results can arrive late or out of order. If "May 1" has become "May 12" in the meantime,
      // the first answer no longer matches the input and is dropped; the same happens after a
      // switch to the picker.
      if (inputRef.current?.value !== dateText) return;
      // A null result is kept too: it brings up the "Keep typing" hint, while the day stays empty.
      setUnderstood(date);
      if (date) onChange({ date });
    } catch {
      setPicking(true); // The native date picker still works offline.
    }
  }

  return (
    <div>
      <FieldFrame
        id={id}
        label={label}
        error={error}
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
                if (!readOnly) onChange({ date: target.value, dateText: '' });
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
                onClick={() => switchTo(true)}
              >
                <Calendar className="size-5" strokeWidth={1.75} aria-hidden />
              </button>
            </div>
          )
        }
      </FieldFrame>
      {picking && (
        <button type="button" className={LINK_CLASS} onClick={() => switchTo(false)}>
          Type the date instead
        </button>
      )}
    </div>
  );
}

/** Shows the parsed date, or the field's current value. */
function hintFor(text: string, date: DateKey | null | undefined, value: DateKey): ReactNode {
  if (!text.trim()) return value && `Selected: ${formatDateKey(value, 'weekdayYear')}`;
  // Undefined means that no result has arrived for this entry yet, unlike null, which means the
  // text was not understood.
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
