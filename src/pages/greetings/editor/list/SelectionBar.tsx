/*
 * Lets the user select all the shown messages and then send, copy or clear the selection. The
 * checkbox is always there, while the floating bar exists only as long as something is selected.
 * The selection itself lives in the parent, which also turns it into the greetings passed as
 * selected.
 */
import { useRef } from 'react';
import { Announcement } from '../../../../components/ui/Announcement.tsx';
import { Button } from '../../../../components/ui/Button.tsx';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../../../components/ui/styles.ts';
import { emailStatus } from '../../../../config/emailStatus.ts';
import { useCopy } from '../../../../hooks/useCopy.ts';
import type { Selection } from '../../../../hooks/useSelection.ts';
import { bottomBar } from '../../../../utils/browser/bottomBar.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';

type Props = { selection: Selection; selected: Greeting[]; onSend: () => void };

export function SelectionBar({ selection, selected, onSend }: Props) {
  const [isCopied, copyText] = useCopy();
  const selectAll = useRef<HTMLInputElement>(null);
  const count = selected.length;

  // Clearing first drops every earlier pick, including one that the current filter hides. With 2
  // of 5 shown messages picked, the 2 are dropped and toggleShown then starts from nothing; with
  // all 5 picked, the clear alone is enough.
  function selectAllOrNone() {
    selection.clear();
    if (!selection.hasAllShown) selection.toggleShown();
  }

  function clear() {
    selection.clear();
    // The Clear button disappears along with the bar, which would lose the focus. The checkbox
    // stays, so it takes over, without scrolling the page up to it.
    selectAll.current?.focus({ preventScroll: true });
  }

  function copy() {
    // Each entry is the recipient, a colon and the text on the next line. Two messages become
    // 'Ann:', her text, a line of three dashes between blank lines, then 'Bob:' and his text, in
    // the order of selected.
    const entries = selected.map(({ recipient, text }) => `${recipient}:\n${text}`);
    copyText(entries.join('\n\n---\n\n'));
  }

  return (
    <>
      <label className="mt-2 flex min-h-11 w-fit cursor-pointer items-center gap-4 font-medium">
        <input
          ref={selectAll}
          type="checkbox"
          className="size-5"
          checked={selection.hasAllShown}
          onChange={selectAllOrNone}
        />
        {count > 0 ? `${count} selected` : 'Select all'}
      </label>
      <Announcement>{count > 0 && `${count} selected`}</Announcement>
      {/* Floats at the bottom, so that the list doesn't move under the pointer. */}
      {count > 0 && (
        <div
          ref={bottomBar}
          className="bottom-bar paper bottom-4 z-10 order-last mt-4 flex flex-wrap items-center gap-x-3 gap-y-2 rounded-card border border-ink p-3 shadow-float"
        >
          {count > 1 && (
            <Button
              title="Email the selected messages"
              disabled={emailStatus.greetingPaused}
              className={SECONDARY_BUTTON_CLASS}
              onClick={onSend}
            >
              Send {count} messages
            </Button>
          )}
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={copy}>
            {isCopied ? 'Copied selected' : `Copy ${count}`}
          </button>
          <button type="button" className={`${LINK_CLASS} ml-auto px-1`} onClick={clear}>
            Clear
          </button>
        </div>
      )}
    </>
  );
}
