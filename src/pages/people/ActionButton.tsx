import type { ReactNode } from 'react';
import { Button } from '../../components/ui/Button.tsx';
import { ConfirmButton } from '../../components/ui/ConfirmButton.tsx';
import { DANGER_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { usePeoplePage } from './PeoplePageProvider.tsx';
import type { PeopleAction } from './peopleAction.ts';

type Props<Result> = {
  /** Builds the action on click. */
  action: () => PeopleAction<Result>;
  onDone?: () => void;
  /** A confirmation question, asked first. */
  question?: string;
  /** What the confirming button says while the action runs. */
  runningLabel?: string;
  /** Styles it as a deleting button. */
  deletes?: boolean;
  /** What it deletes can't be restored. */
  forever?: boolean;
  disabled?: boolean;
  children: ReactNode;
};

/** A button that runs an action on people; disabled while the screen is busy. */
export function ActionButton<Result>(props: Props<Result>) {
  const { action, onDone, question, runningLabel, deletes, forever, disabled, children } = props;
  const className = deletes ? DANGER_BUTTON_CLASS : SECONDARY_BUTTON_CLASS;
  const { busy, runPeopleAction } = usePeoplePage();

  async function run() {
    const worked = await runPeopleAction(action());
    if (worked) onDone?.();
    return worked;
  }

  if (question) {
    return (
      <ConfirmButton
        className={className}
        question={question}
        runningLabel={runningLabel}
        forever={forever}
        busy={busy}
        disabled={disabled}
        onConfirm={run}
      >
        {children}
      </ConfirmButton>
    );
  }
  return (
    <Button disabled={busy || disabled} className={className} onClick={run}>
      {children}
    </Button>
  );
}
