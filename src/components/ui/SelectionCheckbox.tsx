/**
 * Renders a controlled checkbox: `onChange` passes no value, so the caller flips its own state.
 */
type Props = { label: string; checked: boolean; onChange: () => void };

/** A row's checkbox, with a 44-pixel touch target. */
export function SelectionCheckbox({ label, checked, onChange }: Props) {
  // The negative margin takes 12 pixels off each side, so the 44-pixel label occupies only 20 in
  // the row.
  return (
    <label className="-m-3 grid size-11 shrink-0 cursor-pointer place-items-center">
      <input
        type="checkbox"
        aria-label={label}
        className="size-5"
        checked={checked}
        onChange={onChange}
      />
    </label>
  );
}
