/*
 * Renders a native select from a list of options, inside the label, hint and error of
 * `FieldFrame`. The caller holds the value and gets the chosen option's value instead of a DOM
 * event.
 */
import { ChevronDown } from 'lucide-react';
import type { ComponentProps } from 'react';
import { FieldFrame, type FieldTexts, splitField } from './Field.tsx';

type Option<Value extends string> = { value: Value; label: string; disabled?: boolean };

type Props<Value extends string> = FieldTexts &
  Omit<ComponentProps<'select'>, 'value' | 'onChange' | 'children'> & {
    options: readonly Option<Value>[];
    value: Value;
    onChange: (value: Value) => void;
  };

/** A labelled select. */
export function SelectField<Value extends string>(props: Props<Value>) {
  const { texts, control } = splitField(props);
  // `options` and `onChange` must not reach the select through the spread. `value` stays in
  // `select` and makes it a controlled element.
  const { options, onChange, ...select } = control;
  return (
    <FieldFrame {...texts}>
      {({ className, ...frame }) => (
        <div className="relative">
          <select
            {...frame}
            {...select}
            className={`${className} appearance-none pr-10`}
            onChange={({ target }) => {
              // The DOM only knows strings; the lookup by position gives back the `Value` type. It
              // relies on one `<option>` per entry, in the same order: choosing the second gives
              // index 1 and `options[1]`.
              const chosen = options[target.selectedIndex];
              // `selectedIndex` is -1 when nothing is selected, and then nothing is reported.
              if (chosen) onChange(chosen.value);
            }}
          >
            {options.map(({ value, label, disabled }) => (
              <option key={value} value={value} disabled={disabled}>
                {label}
              </option>
            ))}
          </select>
          <ChevronDown
            aria-hidden
            strokeWidth={1.75}
            className="pointer-events-none absolute top-3.5 right-3 size-5"
          />
        </div>
      )}
    </FieldFrame>
  );
}
