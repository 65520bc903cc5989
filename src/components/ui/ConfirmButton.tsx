import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { focusIfFree } from '../../utils/browser/focusIfFree.ts';
import { Button } from './Button.tsx';
import { InlineConfirm } from './InlineConfirm.tsx';
import { DANGER_BUTTON_CLASS } from './styles.ts';

type Props = Pick<
  ComponentProps<'button'>,
  'className' | 'disabled' | 'aria-label' | 'children'
> & {
  question: string;
  /** Returns whether it succeeded; if not, the confirmation stays open. */
  onConfirm: () => Promise<boolean>;
  /** Set while another operation has to finish first. */
  busy?: boolean;
  /** Replaces "Confirm" while this button's own action runs. */
  runningLabel?: string;
  /** What it deletes can't be restored. */
  forever?: boolean;
};

/** A button that asks for confirmation inline first; styled for deleting by default. */
export function ConfirmButton({
  question,
  onConfirm,
  busy,
  runningLabel,
  forever,
  disabled,
  ...props
}: Props) {
  const [asks, setAsks] = useState(false);
  const [isRunning, setRunning] = useState(false);
  const buttonRef = useRef<HTMLButtonElement>(null);
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasAsked.current && !asks) focusIfFree(buttonRef.current);
    hasAsked.current = asks;
  }, [asks]);

  async function confirm() {
    setRunning(true);
    setAsks(!(await onConfirm()));
    setRunning(false);
  }

  if (!asks) {
    return (
      <Button
        className={DANGER_BUTTON_CLASS}
        {...props}
        ref={buttonRef}
        disabled={disabled || busy}
        onClick={() => setAsks(true)}
      />
    );
  }
  return (
    <div className="w-full">
      <InlineConfirm
        question={question}
        busy={busy || isRunning}
        confirmLabel={isRunning ? runningLabel : undefined}
        forever={forever}
        onConfirm={confirm}
        onCancel={() => setAsks(false)}
      />
    </div>
  );
}
