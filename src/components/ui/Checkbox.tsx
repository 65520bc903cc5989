/*
 * Renders a checkbox whose label is part of the click target, with an optional hint below. The
 * caller holds the checked state.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';

type Props = Omit<ComponentProps<'input'>, 'type' | 'onChange'> & {
  label: ReactNode;
  hint?: ReactNode;
  checked: boolean;
  onChange: (checked: boolean) => void;
};

export function Checkbox({ label, hint, onChange, ...input }: Props) {
  // Ties the hint to the input as its description. The hint stays outside the label, so it doesn't
  // become part of the checkbox's name.
  const hintId = useId();
  return (
    <div>
      <label className="flex min-h-11 gap-3 py-2.5 font-medium has-disabled:text-ink-soft">
        <input
          {...input}
          type="checkbox"
          aria-describedby={hint ? hintId : undefined}
          className="mt-0.5 size-5 shrink-0"
          onChange={({ target }) => onChange(target.checked)}
        />
        {label}
      </label>
      {hint && (
        <div id={hintId} className="-mt-1.5 pl-8 text-sm text-ink-soft wrap-anywhere">
          {hint}
        </div>
      )}
    </div>
  );
}
