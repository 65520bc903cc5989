/*
 * Asks a user whose message has been sent to recommend the site, through the system share sheet,
 * WhatsApp, X or a copied link. The share buttons and the closing controls run handlers that
 * report to analytics. System and new-window shares end in `dismiss`, which stores the flag before
 * it calls `onClose`. Copying leaves the card open, so that the changed button label can be seen.
 */
import { useEffect } from 'react';
import { whatsAppLink, xLink } from '../../../../components/public/share/share.ts';
import { Modal } from '../../../../components/ui/Modal.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../../components/ui/styles.ts';
import { settings } from '../../../../config/settings.ts';
import { useCopy } from '../../../../hooks/useCopy.ts';
import { track } from '../../../../utils/analytics/track.ts';
import { shareOrCopy } from '../../../../utils/browser/shareOrCopy.ts';
import { storedText } from '../../../../utils/browser/storage.ts';
import { openInNewWindow } from './shareLinks.ts';

/** Once set, the card never shows again in this browser. */
export const shareCardDismissed = storedText('tivalune_viral_share_shown', 'local');

const url = `${settings.siteOrigin}/?ref=viral_share`;
/**
 * Holds no address, because the system share takes `url` as a field of its own. The WhatsApp and X
 * links append it themselves.
 */
const text =
  'I just sent someone a personalized message with Tivalune. It reminds you before birthdays. Never forget a birthday again 🎉';

const record = (step: 'shown' | 'shared' | 'dismissed', method: string) =>
  track(`share_card_${step}`, { event_category: 'viral_share_card', method });

/** Invites the user to recommend Tivalune. */
export function ViralShareCard({ onClose }: { onClose: () => void }) {
  const [isCopied, copyText] = useCopy(2500);
  // The empty dependency list reports the card when it mounts, not on each render that `isCopied`
  // causes.
  useEffect(() => record('shown', 'auto'), []);

  // Shares through the system or a new window end here too, so their "shared" event is followed by
  // a "dismissed" one with the method "close".
  function dismiss() {
    shareCardDismissed.set('1');
    record('dismissed', 'close');
    onClose();
  }
  async function copy() {
    if (await copyText(url)) record('shared', 'copy_link');
  }
  // Closes the card for good whatever the outcome, but records a share only if the outcome is
  // truthy.
  async function shareWithSystem() {
    const outcome = await shareOrCopy({ title: 'Tivalune: never forget a birthday', text, url });
    if (outcome) record('shared', 'web_share');
    dismiss();
  }
  // Returns the click handler, so building the list below opens nothing. The window opens directly
  // in the click, before anything else, because browsers block pop-ups that don't come from a
  // user's action.
  const shareOn = (method: string, link: string) => () => {
    openInNewWindow(link);
    record('shared', method);
    dismiss();
  };

  // Without system sharing, the main button copies the link, just as the small copy button does,
  // and both labels follow `isCopied`.
  const canShare = 'share' in navigator;
  const others = [
    {
      key: 'whatsapp',
      label: 'WhatsApp',
      run: shareOn('whatsapp', whatsAppLink(`${text}\n${url}`)),
    },
    { key: 'x', label: 'Twitter/X', run: shareOn('twitter', xLink(`${text} ${url}`)) },
    { key: 'copy', label: isCopied ? 'Copied' : 'Copy link', run: copy },
  ];
  return (
    <Modal
      open
      onClose={dismiss}
      title="Message sent"
      description="Know someone who would find Tivalune useful? You can share it below."
      closeLabel="Close share prompt"
    >
      <div className="grid gap-3">
        <div className="sky-dusk mb-2 rounded-control p-5">
          <h3 className="text-sm font-semibold">Share with friends</h3>
          <p className="mt-2 font-letter text-lg">
            “Tivalune emails you the day before each birthday, with a message ready to send.”
          </p>
          <p className="mt-2 text-sm">{new URL(url).host}</p>
        </div>
        <button
          type="button"
          className={PRIMARY_BUTTON_CLASS}
          onClick={canShare ? shareWithSystem : copy}
        >
          {canShare ? 'Share Tivalune' : isCopied ? 'Link copied' : 'Copy link'}
        </button>
        <div className="flex flex-wrap gap-3">
          {others.map(({ key, label, run }) => (
            <button
              key={key}
              type="button"
              className={`${SECONDARY_BUTTON_CLASS} flex-1 whitespace-nowrap`}
              onClick={run}
            >
              {label}
            </button>
          ))}
        </div>
        <button
          type="button"
          className="min-h-11 font-semibold underline underline-offset-4"
          onClick={dismiss}
        >
          Maybe later
        </button>
      </div>
    </Modal>
  );
}
