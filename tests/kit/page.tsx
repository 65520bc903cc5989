/*
 * Renders one of two small views into `#root`, as the page on which the kit tests try shared
 * components. `Row`, the default, ties chips, a menu, a confirmation and a dialog together through
 * local state, and a single save action feeds the dialog's busy state, the field's error and the
 * notice on the page. `Prose` holds a table, a list of questions and a suggestion button. The
 * router keeps its location in memory, so it neither reads nor changes the page's URL.
 */
import { Copy, Pencil, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { MemoryRouter } from 'react-router';
import { FaqList } from '../../src/components/public/FaqList.tsx';
import { PageFrame } from '../../src/components/public/PageFrame.tsx';
import { ResponsiveTable } from '../../src/components/public/ResponsiveTable.tsx';
import { ActionMenu } from '../../src/components/ui/ActionMenu.tsx';
import { Button } from '../../src/components/ui/Button.tsx';
import { ChipGroup } from '../../src/components/ui/ChipGroup.tsx';
import { Field } from '../../src/components/ui/Field.tsx';
import { InlineConfirm } from '../../src/components/ui/InlineConfirm.tsx';
import { Message } from '../../src/components/ui/Message.tsx';
import { Modal } from '../../src/components/ui/Modal.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../src/components/ui/styles.ts';
import { useAction } from '../../src/hooks/useAction.ts';
import { useFlash } from '../../src/hooks/useFlash.ts';
import { NextSuggestion } from '../../src/pages/ideas/NextSuggestion.tsx';
import { MAIN_CONTENT_ID } from '../../src/utils/browser/mainContent.ts';
import '../../src/styles.css';

/**
 * `as const` keeps the values as literal types, so the chosen group in `Row` can be just one of
 * these three and not any string.
 */
const groups = [
  { value: 'family', label: 'Family' },
  { value: 'friends', label: 'Friends' },
  { value: 'work', label: 'Work' },
] as const;

/** A person's row, built from shared components. */
function Row() {
  // The dialog is mounted while this is true, so each opening starts with a new `Modal`, and
  // closing means unmounting it.
  const [editing, setEditing] = useState(false);
  // Shows the confirmation. Confirming and cancelling both just hide it again; the person stays on
  // the page.
  const [deleting, setDeleting] = useState(false);
  // Undefined until a chip is chosen.
  const [group, setGroup] = useState<(typeof groups)[number]['value']>();
  const [copied, flashCopied] = useFlash<true>(2000);
  const save = useAction(
    async (name: string) => {
      // Awaited before the name is checked, so an empty name also goes through the busy state. The
      // response isn't looked at: any HTTP status counts as success, and just a failed request
      // rejects.
      await fetch('/save'); // The test decides when it is answered.
      // The message reaches the field through `save.error`. A name that passes is returned and
      // handed to `done`, so "Joe" becomes "Saved Joe."
      if (!name) throw new Error('Please give this person a name.');
      return name;
    },
    { done: (name) => `Saved ${name}.` },
  );
  // Kept here and not in the dialog, so typed text survives closing it. The row's own text and the
  // menu's label stay "Grandpa Joe" after a save, and the tests find the menu button by that
  // label.
  const [name, setName] = useState('Grandpa Joe');
  const rename = () => setEditing(true);

  // `main` has a `tabIndex` of -1 so that scripts can focus it, which the dialog test relies on
  // once the opening button is gone. `save.busy` locks the dialog and disables both footer buttons
  // together. Save closes the dialog if `run` resolves to something truthy, so after an error it
  // stays open. The notice stands outside the dialog and remains when that closes.
  return (
    <main
      id={MAIN_CONTENT_ID}
      tabIndex={-1}
      className="mx-auto grid max-w-3xl gap-6 px-gutter py-section"
    >
      <h1 className="font-letter text-3xl">People</h1>
      <ChipGroup label="Group" options={groups} value={group} onChange={setGroup} clearable />
      <div className="flex items-center gap-4 border-y border-line py-5">
        <span className="grow font-letter text-lg">Grandpa Joe</span>
        {copied && <span role="status">Copied</span>}
        <ActionMenu
          label=""
          ariaLabel="More actions for Grandpa Joe"
          items={[
            { key: 'edit', label: 'Quick edit', icon: Pencil, onSelect: rename, opensDialog: true },
            { key: 'merge', label: 'Merge', onSelect: rename, disabled: true },
            { key: 'copy', label: 'Copy', icon: Copy, onSelect: () => flashCopied(true) },
            {
              key: 'trash',
              label: 'Move to trash',
              icon: Trash2,
              onSelect: () => setDeleting(true),
              danger: true,
            },
          ]}
        />
      </div>
      {deleting && (
        <InlineConfirm
          question="Move Grandpa Joe to trash? You can restore him below."
          confirmLabel="Move to trash"
          onConfirm={() => setDeleting(false)}
          onCancel={() => setDeleting(false)}
        />
      )}
      <Message tone="success">{save.notice}</Message>
      {editing && (
        <Modal
          open
          onClose={() => setEditing(false)}
          locked={save.busy}
          title="Change this person’s name"
          description="Reminders use the new name from now on."
          footer={
            <>
              <Button
                className={SECONDARY_BUTTON_CLASS}
                disabled={save.busy}
                onClick={() => setEditing(false)}
              >
                Cancel
              </Button>
              <Button
                className={PRIMARY_BUTTON_CLASS}
                disabled={save.busy}
                onClick={async () => (await save.run(name)) && setEditing(false)}
              >
                {save.busy ? 'Saving…' : 'Save'}
              </Button>
            </>
          }
        >
          <Field
            id="name"
            label="Name"
            value={name}
            error={save.error}
            onChange={(event) => setName(event.target.value)}
          />
          <ActionMenu
            className="mt-4"
            items={[{ key: 'clear', label: 'Clear', onSelect: () => setName('') }]}
          />
        </Modal>
      )}
    </main>
  );
}

/** A public page, built from shared components. */
function Prose() {
  // `NextSuggestion` gets its index from here and reports the next one through `onChange`. With a
  // count of 2 it goes from 0 to 1 and back to 0.
  const [index, setIndex] = useState(0);
  return (
    <main>
      <PageFrame head={{ title: 'Compare' }} hero={{ title: 'Compare' }}>
        <h2>At a glance</h2>
        <ResponsiveTable
          label="Features"
          columns={[{ label: 'Tivalune', highlighted: true }, { label: 'Paper' }]}
          rows={[{ key: 'reminds', heading: 'Reminds you', cells: ['By email', 'Never'] }]}
        />
        <FaqList open="one" entries={['First', 'Second'].map((q) => ({ q, a: `${q} answer` }))} />
        <NextSuggestion index={index} count={2} onChange={setIndex} />
      </PageFrame>
    </main>
  );
}

/**
 * Read once, at start: changing the hash later doesn't switch the view.
 */
const view = document.location.hash === '#prose' ? <Prose /> : <Row />;
const root = document.getElementById('root');
// Without a `#root` nothing is rendered and no error is thrown.
if (root) createRoot(root).render(<MemoryRouter>{view}</MemoryRouter>);
