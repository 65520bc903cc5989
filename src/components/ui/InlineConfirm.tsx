import { type ReactNode, useId } from 'react';
import { DANGER_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from './styles.ts';

type Props = {
  /** Names the question for those who don't see it, where its own words are too long. */
  label?: string;
  question: ReactNode;
  confirmLabel?: string;
  /** Finds the first button, for those who bring the focus to it. */
  confirmId?: string;
  onConfirm: () => void;
  onCancel: () => void;
  busy?: boolean;
};

/** Asks once more, right where the answer matters; its first button has the focus. */
export function InlineConfirm({
  label,
  question,
  confirmLabel = 'Confirm',
  confirmId,
  onConfirm,
  onCancel,
  busy,
}: Props) {
  const id = useId();
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is for fields
    <div
      role="group"
      aria-label={label}
      aria-labelledby={label ? undefined : id}
      className="flex flex-wrap items-center gap-3 rounded-control bg-moon-pale px-4 py-3 [--soft:var(--color-white)]"
    >
      <p id={id} className="min-w-0 grow basis-64 font-medium wrap-anywhere">
        {question}
      </p>
      <button
        type="button"
        id={confirmId}
        // biome-ignore lint/a11y/noAutofocus: the question answers what the person just did
        autoFocus
        disabled={busy}
        className={DANGER_BUTTON_CLASS}
        onClick={onConfirm}
      >
        {confirmLabel}
      </button>
      <button type="button" disabled={busy} className={SECONDARY_BUTTON_CLASS} onClick={onCancel}>
        Cancel
      </button>
    </div>
  );
}
