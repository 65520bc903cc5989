import type { ReactNode } from 'react';
import { Button } from './Button.tsx';
import { CHIP_CLASS, LABEL_CLASS, SELECTED_CHIP_CLASS } from './styles.ts';

type Props<Value> = {
  /** Omit it when the surrounding group has an accessible name. */
  legend?: string;
  options: readonly { value: Value; label: string }[];
  chosen: readonly Value[];
  /** Receives the pressed option and whether it was selected before. */
  onToggle: (value: Value, wasChosen: boolean) => void;
  disabled?: boolean;
  /** Rendered right after an option. */
  aside?: (value: Value) => ReactNode;
};

/** Multi-select chips, for a few options. */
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
              <Button
                aria-pressed={isChosen}
                disabled={disabled}
                className={isChosen ? SELECTED_CHIP_CLASS : CHIP_CLASS}
                onClick={() => onToggle(value, isChosen)}
              >
                {label}
              </Button>
              {aside?.(value)}
            </span>
          );
        })}
      </div>
    </fieldset>
  );
}
