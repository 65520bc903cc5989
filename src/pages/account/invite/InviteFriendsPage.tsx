/*
 * Gives a signed-in user a personal invite link to copy or share, and shows InvitePage to everyone
 * else. The link and the tracking both derive the referral code from the user ID with inviteCode,
 * so they agree. A share is recorded only after the copy or share has succeeded, and the recording
 * runs in the background without holding up the feedback on the buttons.
 */
import { Check, Copy, Share2 } from 'lucide-react';
import type { CallInput } from '#rules/cloudFunctions.ts';
import { inviteCode } from '#rules/textForms.ts';
import { SEO } from '../../../components/head/SEO.tsx';
import { SkyBox } from '../../../components/public/SkyBox.tsx';
import {
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../../components/ui/styles.ts';
import { settings } from '../../../config/settings.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { copyToClipboard } from '../../../utils/browser/clipboard.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { shareOrCopy } from '../../../utils/browser/shareOrCopy.ts';
import { callCloud } from '../../../utils/cloud/callCloud.ts';
import { trackRetentionAction } from '../../../utils/people/retention.ts';
import { InviteHowItWorks } from './InviteHowItWorks.tsx';
import InvitePage from './InvitePage.tsx';

export default function InviteFriendsPage() {
  const { currentUser } = useAuth();
  // Below this line there is a user, so the link card can rely on a user ID.
  if (!currentUser) return <InvitePage />;
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title="Invite friends" path="/invite" noIndex />
      <h1 className="font-letter text-3xl">Invite friends</h1>
      <p className="mt-2 text-ink-soft">Share your link.</p>
      <InviteLinkCard uid={currentUser.uid} />
      <InviteHowItWorks signedIn />
    </div>
  );
}

/**
 * Callers don't wait for this, so it has to catch its own errors; otherwise a failed call would
 * surface as an unhandled rejection. The retention action comes second and is skipped if the cloud
 * call fails. The channel's type comes from the cloud function's input, so an unsupported name
 * doesn't compile.
 */
async function recordShare(uid: string, channel: CallInput<'trackReferralShare'>['channel']) {
  try {
    await callCloud('trackReferralShare', { channel });
    const details = { channel, placement: 'invite_page', referralCode: inviteCode(uid) };
    trackRetentionAction(uid, 'referral_share_completed', details);
  } catch (error) {
    logger.warn('Referral share tracking failed:', error);
  }
}

function InviteLinkCard({ uid }: { uid: string }) {
  const url = `${settings.siteOrigin}/signup?ref=${inviteCode(uid)}`;
  const [copied, flashCopied] = useFlash<boolean>(2000);
  const CopyIcon = copied ? Check : Copy;

  // Serves both buttons, as sharing may fall back to copying. The feedback shows at once, without
  // waiting for the record.
  function onCopied() {
    flashCopied(true);
    recordShare(uid, 'copy_link');
  }
  async function copy() {
    // When copying fails, the button keeps its label and nothing is recorded.
    if (await copyToClipboard(url)) onCopied();
  }
  async function share() {
    const outcome = await shareOrCopy({
      title: 'Tivalune: never forget a birthday',
      text: 'I use Tivalune to remember birthdays and get an email before each one. Try it free.',
      url,
    });
    // The outcome decides the channel, not the button: a click on Share invite that ends in a copy
    // is recorded as copy_link. With any other outcome nothing is shown or recorded.
    if (outcome === 'shared') recordShare(uid, 'web_share');
    if (outcome === 'copied') onCopied();
  }

  return (
    <SkyBox heading="Your invite link" className="mt-8 mb-12">
      <p className="paper mt-4 max-w-md select-all rounded-control px-4 py-3 wrap-anywhere">
        {url}
      </p>
      <div className="mt-4 flex flex-wrap items-center gap-3">
        <button type="button" title="Copy link" className={PRIMARY_BUTTON_CLASS} onClick={copy}>
          <CopyIcon className="size-5" strokeWidth={1.75} aria-hidden />
          {copied ? 'Copied' : 'Copy link'}
        </button>
        <button type="button" title="Share" className={SECONDARY_BUTTON_CLASS} onClick={share}>
          <Share2 className="size-5" strokeWidth={1.75} aria-hidden />
          Share invite
        </button>
        <p role="status" className="text-sm font-medium">
          {copied && 'Link copied.'}
        </p>
      </div>
    </SkyBox>
  );
}
