import { SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';

type Props = { index: number; count: number; onChange: (index: number) => void };

/** Steps through suggestions, from the last back to the first. A single one needs no button. */
export function NextSuggestion({ index, count, onChange }: Props) {
  if (count < 2) return null;
  return (
    <button
      type="button"
      onClick={() => onChange((index + 1) % count)}
      className={SECONDARY_BUTTON_CLASS}
    >
      Next suggestion ({index + 1}/{count})
    </button>
  );
}
