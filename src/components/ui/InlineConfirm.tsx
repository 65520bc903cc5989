import { type ReactNode, useEffect, useId } from 'react';
import { useLatest } from '../../hooks/useLatest.ts';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { Button } from './Button.tsx';
import { DANGER_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from './styles.ts';

type Props = {
  /** A short accessible name, for when the question itself is too long. */
  label?: string;
  question: ReactNode;
  confirmLabel?: string;
  /** The first button's id, so that the caller can focus it. */
  confirmId?: string;
  /** The id of what asked. It gets the focus back on Cancel. */
  openerId?: string;
  onConfirm: () => void;
  /** Also called when another confirmation opens, so it must leave the focus alone. */
  onCancel: () => void;
  busy?: boolean;
  /** What it deletes can't be restored. "Cancel" then gets the focus. */
  forever?: boolean;
};

let closeOpen: (() => void) | undefined;

/**
 * An inline confirmation; one of its buttons gets the focus. Opening it closes any other,
 * because two that look alike are easily mixed up.
 */
export function InlineConfirm({
  label,
  question,
  confirmLabel = 'Confirm',
  confirmId,
  openerId = '',
  onConfirm,
  onCancel,
  busy,
  forever = false,
}: Props) {
  const id = useId();
  const close = useLatest(() => {
    if (!busy) onCancel();
  });
  useEffect(() => {
    closeOpen?.();
    closeOpen = close;
    return () => {
      if (closeOpen === close) closeOpen = undefined;
    };
  }, [close]);

  function cancel() {
    onCancel();
    setTimeout(() => focusIfFree(document.getElementById(openerId)));
  }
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
      <Button
        id={confirmId}
        autoFocus={!forever}
        disabled={busy}
        className={DANGER_BUTTON_CLASS}
        onClick={onConfirm}
      >
        {confirmLabel}
      </Button>
      <Button
        autoFocus={forever}
        disabled={busy}
        className={SECONDARY_BUTTON_CLASS}
        onClick={cancel}
      >
        Cancel
      </Button>
    </div>
  );
}
