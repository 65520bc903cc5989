import { counted } from '#rules/textForms.ts';

type Props = { id: string; value: string; max: number };

/** Says when a field is nearly or quite full; a browser cuts longer text without a word. */
export function CharactersLeftNote({ id, value, max }: Props) {
  const left = max - value.length;
  if (left > Math.max(20, Math.round(max / 10))) return null;
  return (
    <p
      id={id}
      aria-live="polite"
      className={`mt-1.5 text-sm ${left > 0 ? 'text-ink-soft' : 'font-medium text-berry'}`}
    >
      {left > 0 ? `${counted(left, 'character')} left` : `Limit reached (${max} characters)`}
    </p>
  );
}
