/**
 * Lays out choices as a list in which a row is a button only if it has something to do when
 * chosen; the labels serve as React keys, so they must differ within one list.
 */
type Choice = { emoji: string; label: string; detail: string; onChoose?: () => void };

/** Short rows in two columns; those with `onChoose` are buttons. */
export function ChoiceList({ choices }: { choices: Choice[] }) {
  // The button's `after` layer covers the nearest positioned ancestor, the `relative` list item,
  // so the whole row can be clicked while the button's name stays just the label.
  return (
    <ul className="grid gap-x-10 border-t border-line sm:grid-cols-2">
      {choices.map(({ emoji, label, detail, onChoose }) => (
        <li key={label} className="relative flex items-center gap-4 border-b border-line py-3">
          <span className="shrink-0 text-xl" aria-hidden>
            {emoji}
          </span>
          <p>
            <span className="block font-letter text-lg">
              {onChoose ? (
                <button
                  type="button"
                  onClick={onChoose}
                  className="cursor-pointer text-left underline decoration-ink/30 underline-offset-4 after:absolute after:inset-0 hover:decoration-ink"
                >
                  {label}
                </button>
              ) : (
                label
              )}
            </span>{' '}
            <span className="text-sm text-ink-soft">{detail}</span>
          </p>
        </li>
      ))}
    </ul>
  );
}
