import type { ReactNode } from 'react';
import { centerPressedChip } from '../../utils/browser/centerPressedChip.ts';
import { Button } from './Button.tsx';
import { CHIP_CLASS, SELECTED_CHIP_CLASS } from './styles.ts';

type Props<Value extends string> = {
  /** The group's accessible name; or pass a heading's id as `labelledBy`. */
  label?: string;
  labelledBy?: string;
  options: readonly {
    value: Value;
    label: ReactNode;
    ariaLabel?: string;
    title?: string;
    disabled?: boolean;
  }[];
  value: Value | undefined;
  /** Also receives the pressed chip, so that the caller can return focus to it. */
  onChange: (value: Value | undefined, chip: HTMLButtonElement) => void;
  /** Pressing the selected chip again deselects it. */
  clearable?: boolean;
  /** Wraps the chips on phones; by default they scroll horizontally. */
  wrap?: boolean;
  className?: string;
};

/** Single-select chips, for a few options. */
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
      ref={centerPressedChip}
      role="group"
      aria-label={label}
      aria-labelledby={labelledBy}
      className={`relative flex gap-2 py-1.5 ${lines} ${className}`}
    >
      {options.map((option) => {
        const chosen = option.value === value;
        return (
          <Button
            key={option.value}
            title={option.title}
            aria-label={option.ariaLabel}
            disabled={option.disabled}
            aria-pressed={chosen}
            className={chosen ? SELECTED_CHIP_CLASS : CHIP_CLASS}
            onClick={({ currentTarget }) => {
              if (!chosen) onChange(option.value, currentTarget);
              else if (clearable) onChange(undefined, currentTarget);
            }}
          >
            {option.label}
          </Button>
        );
      })}
    </div>
  );
}
