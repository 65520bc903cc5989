import type { ReactNode } from 'react';
import { CHIP_CLASS, SELECTED_CHIP_CLASS } from './styles.ts';

type Props<Value extends string> = {
  /** Names the group; `labelledBy` is the id of a heading that does. */
  label?: string;
  labelledBy?: string;
  options: readonly { value: Value; label: ReactNode }[];
  value: Value | undefined;
  /** Also given the pressed chip, for those who bring the focus back to it. */
  onChange: (value: Value | undefined, chip: HTMLButtonElement) => void;
  /** A second press takes the choice back. */
  clearable?: boolean;
  /** On phones the chips stand on several lines; otherwise they scroll sideways to the page's edge. */
  wrap?: boolean;
  className?: string;
};

/** One choice out of a few, each in sight. */
export function ChipGroup<Value extends string>({
  label,
  labelledBy,
  options,
  value,
  onChange,
  clearable,
  wrap,
  className = '',
}: Props<Value>) {
  const lines = wrap
    ? 'flex-wrap'
    : '-mx-gutter overflow-x-auto px-gutter sm:mx-0 sm:flex-wrap sm:px-0';
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for fields
    <div
      role="group"
      aria-label={label}
      aria-labelledby={labelledBy}
      className={`flex gap-2 py-1.5 ${lines} ${className}`}
    >
      {options.map((option) => {
        const chosen = option.value === value;
        return (
          <button
            key={option.value}
            type="button"
            aria-pressed={chosen}
            className={chosen ? SELECTED_CHIP_CLASS : CHIP_CLASS}
            onClick={({ currentTarget }) => {
              if (!chosen) onChange(option.value, currentTarget);
              else if (clearable) onChange(undefined, currentTarget);
            }}
          >
            {option.label}
          </button>
        );
      })}
    </div>
  );
}
