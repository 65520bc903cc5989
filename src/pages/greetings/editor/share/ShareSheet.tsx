/*
 * Lists the ways to pass a greeting on and carries out the chosen one. Each choice closes the
 * sheet first, then either shares or copies the text or opens a link in a new window. The e-mail
 * option is left out while greeting e-mails are paused.
 */
import { nameForOthers } from '#rules/personName.ts';
import { Modal } from '../../../../components/ui/Modal.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../../components/ui/styles.ts';
import { emailStatus } from '../../../../config/emailStatus.ts';
import { shareOrCopy } from '../../../../utils/browser/shareOrCopy.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { trackRetentionAction } from '../../../../utils/people/retention.ts';
import { greetingShareLinks, openInNewWindow } from './shareLinks.ts';

/**
 * The literal types let a method index the share links directly; the order here is the order of
 * the buttons.
 */
const options = [
  { method: 'web_share', label: 'Share with an app' },
  { method: 'whatsapp', label: 'Share on WhatsApp' },
  { method: 'email', label: 'Open in your email app' },
  { method: 'twitter', label: 'Share on X' },
  { method: 'facebook', label: 'Share on Facebook' },
] as const;

type Props = { uid: string; greeting: Greeting; onCopied: () => void; onClose: () => void };

/** The ways to share a message outside Tivalune. */
export function ShareSheet({ uid, greeting, onCopied, onClose }: Props) {
  const { id, text = '', occasion } = greeting;
  const recipient = nameForOthers(greeting.recipient ?? '') || 'recipient';
  // The first number that is not empty counts, and a greeting with neither gives an empty string.
  const phone = String(greeting.recipientPhone || greeting.phone || '');

  async function share(method: (typeof options)[number]['method']) {
    onClose();
    if (method === 'web_share') {
      const outcome = await shareOrCopy({ title: `Greeting for ${recipient}`, text });
      // Without an outcome nothing was shared or copied, so nothing is reported.
      if (!outcome) return;
      if (outcome === 'copied') onCopied();
    } else {
      // Nothing is awaited on this path, so the window opens within the user's click; browsers may
      // block one that opens later.
      openInNewWindow(greetingShareLinks(recipient, text, phone)[method]);
    }
    // Tracked only if the greeting has a number. It records that the link was opened, not that a
    // message was sent.
    if (method === 'whatsapp' && phone) {
      trackRetentionAction(uid, 'whatsapp_direct_send', {
        greetingId: id,
        occasion,
        hasPhone: true,
      });
    }
  }

  return (
    <Modal open onClose={onClose} title="Share this message" description={`To: ${recipient}`}>
      <div className="grid gap-2">
        {options
          .filter(({ method }) => method !== 'email' || !emailStatus.greetingPaused)
          .map(({ method, label }) => (
            <button
              key={method}
              type="button"
              className={SECONDARY_BUTTON_CLASS}
              onClick={() => share(method)}
            >
              {label}
            </button>
          ))}
      </div>
    </Modal>
  );
}
