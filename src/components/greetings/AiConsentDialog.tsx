/*
 * Asks whether a few details may go to an AI service for a draft, and reports the answer through
 * two callbacks. Allowing runs through `useAction`, whose busy flag locks the dialog and whose
 * error text is shown at the end of the body. Declining calls its callback directly.
 */
import type { RefObject } from 'react';
import { useAction } from '../../hooks/useAction.ts';
import { bringIntoView } from '../../utils/browser/bringIntoView.ts';
import { aiPrivacyLink } from '../../utils/greetings/aiConsent.ts';
import { onDrafting, SERVICE_PROVIDERS } from '../../utils/site/serviceProviders.ts';
import { SiteLink } from '../site/SiteLink.tsx';
import { Button } from '../ui/Button.tsx';
import { Message } from '../ui/Message.tsx';
import { Modal } from '../ui/Modal.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

/**
 * Read from the shared provider list, so the consent text names the provider configured there.
 */
const { name, location } = SERVICE_PROVIDERS.ai;

type Props = {
  /** Saves the consent; if it rejects, the dialog stays open and says so. */
  onAllow: () => Promise<void>;
  /**
   * Also runs when the dialog is closed in another way, so closing it counts as a no.
   */
  onNotNow: () => void;
  /**
   * In `useAiConsent` this is the element that had the focus when the draft was requested, or null
   * if there was none besides the body.
   */
  returnTo: RefObject<HTMLElement | null>;
};

/**
 * `open` is fixed, so the dialog cannot hide itself: the parent has to stop rendering it after
 * either answer.
 */
export function AiConsentDialog({ onAllow, onNotNow, returnTo }: Props) {
  // While `busy` is set, both buttons are disabled and the modal is locked, so a no cannot
  // overtake a yes that is still being saved.
  const { run, busy, error } = useAction(onAllow, {
    failed: 'Your choice was not saved, and nothing was sent.',
  });
  return (
    <Modal
      open
      onClose={onNotNow}
      locked={busy}
      returnTo={returnTo}
      title="Allow AI drafts?"
      description={`${onDrafting('To write a draft,')} Tivalune sends a few details to ${name}, an outside AI service. ${name} processes them in ${location}.`}
      footer={
        <>
          <Button disabled={busy} className={SECONDARY_BUTTON_CLASS} onClick={onNotNow}>
            Not now
          </Button>
          <Button disabled={busy} className={PRIMARY_BUTTON_CLASS} onClick={run}>
            {busy ? 'Saving…' : 'Allow AI drafts'}
          </Button>
        </>
      }
    >
      <div className="grid gap-3">
        <p>
          What is sent: the person's name, the occasion, the style and language you pick, and any
          notes you add. When you save a new date, the date (with the year) and whether it repeats
          are sent too.
        </p>
        <p>We send them only to write your draft.</p>
        <p>Nothing is sent unless you allow it. You can turn this off at any time in Account.</p>
        <p>
          <SiteLink to={aiPrivacyLink()} className={LINK_CLASS}>
            How Tivalune handles this
          </SiteLink>
        </p>
        <Message tone="error" ref={bringIntoView}>
          {error}
        </Message>
      </div>
    </Modal>
  );
}
