import type { ReactNode } from 'react';
import { CHIP_CLASS, LABEL_CLASS, SELECTED_CHIP_CLASS } from './styles.ts';

type Props<Value> = {
  /** Left out where the group around it has a name. */
  legend?: string;
  options: readonly { value: Value; label: string }[];
  chosen: readonly Value[];
  /** Given the pressed choice, and whether it was chosen before. */
  onToggle: (value: Value, wasChosen: boolean) => void;
  disabled?: boolean;
  /** Stands right behind a choice. */
  aside?: (value: Value) => ReactNode;
};

/** Any number of choices out of a few, each in sight. */
export function ToggleChips<Value extends string | number>(props: Props<Value>) {
  const { legend, options, chosen, onToggle, disabled, aside } = props;
  return (
    <fieldset>
      {legend && <legend className={LABEL_CLASS}>{legend}</legend>}
      <div className="flex flex-wrap gap-2">
        {options.map(({ value, label }) => {
          const isChosen = chosen.includes(value);
          return (
            <span key={value} className="inline-flex items-center">
              <button
                type="button"
                aria-pressed={isChosen}
                aria-disabled={disabled}
                className={isChosen ? SELECTED_CHIP_CLASS : CHIP_CLASS}
                onClick={() => {
                  if (!disabled) onToggle(value, isChosen);
                }}
              >
                {label}
              </button>
              {aside?.(value)}
            </span>
          );
        })}
      </div>
    </fieldset>
  );
}
