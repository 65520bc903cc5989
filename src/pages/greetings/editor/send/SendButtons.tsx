/*
 * Renders a cancel button and a submit button that is linked to its form by ID, because a modal
 * footer lies outside the form element.
 */
import { Button } from '../../../../components/ui/Button.tsx';
import { WaxingMoon } from '../../../../components/ui/Loading.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../../components/ui/styles.ts';

type Props = { form: string; label: string; ready: boolean; busy: boolean; onCancel: () => void };

/** The footer of both send dialogs. */
export function SendButtons({ form, label, ready, busy, onCancel }: Props) {
  // "Cancel" stays enabled during a send; it only calls the handler and does not stop the request.
  return (
    <>
      <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={onCancel}>
        Cancel
      </button>
      <Button type="submit" form={form} disabled={busy || !ready} className={PRIMARY_BUTTON_CLASS}>
        {busy && <WaxingMoon className="size-5" />}
        {busy ? 'Sending…' : label}
      </Button>
    </>
  );
}
