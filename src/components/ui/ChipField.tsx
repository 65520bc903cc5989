/*
 * Puts a visible label above a `ChipGroup` and names the group by it.
 */
import { type ComponentProps, useId } from 'react';
import { ChipGroup } from './ChipGroup.tsx';

/**
 * `label` is required here and stays out of the props passed on to the group.
 */
type Props<Value extends string> = ComponentProps<typeof ChipGroup<Value>> & { label: string };

/** Single-select chips under a visible label. */
export function ChipField<Value extends string>({ label, ...chips }: Props<Value>) {
  const id = useId();
  return (
    <div>
      <p id={id} className="text-sm font-semibold">
        {label}
      </p>
      <ChipGroup labelledBy={id} {...chips} />
    </div>
  );
}
