/*
 * Tells the user that the calendar is private and adds a paragraph that depends on whether their
 * public profile is on. The user id starts a read of that setting, and its outcome picks a text
 * and a link from a table. The profile address and its copy button appear only when the answer is
 * on.
 */
import { Check, Copy } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Link } from 'react-router';
import { useSlackChannel } from '../../components/account/useSlackChannel.ts';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { settings } from '../../config/settings.ts';
import { useCopy } from '../../hooks/useCopy.ts';
import { readPublicProfile } from '../../utils/account/publicProfile.ts';
import { useAuth } from '../../utils/account/useAuth.ts';

/**
 * `loading` is also the value that remains when there is no user to ask about; `unknown` means
 * that the read failed.
 */
type Sharing = 'loading' | 'on' | 'off' | 'unknown';

function useSharing(uid: string | undefined): Sharing {
  const [sharing, setSharing] = useState<Sharing>('loading');
  useEffect(() => {
    if (!uid) return;
    // Each run of the effect has its own flag, which its cleanup sets. An answer that arrives
    // after the id has changed or the component has gone is dropped, so it cannot overwrite a
    // newer one.
    let gone = false;
    const settle = (answer: Sharing) => {
      if (!gone) setSharing(answer);
    };
    // The second callback turns a rejected read into `unknown`, so the text claims neither on nor
    // off and the rejection does not go unhandled.
    readPublicProfile(uid).then(
      (isPublic) => settle(isPublic ? 'on' : 'off'),
      () => settle('unknown'),
    );
    return () => {
      gone = true;
    };
  }, [uid]);
  return sharing;
}

const instead =
  'You can share a public profile page instead. It shows your name, badges and counts, never your dates.';
/**
 * There is no entry for `loading`, so that case has to be ruled out before this table is indexed,
 * as the render does.
 */
const sharingTexts = {
  off: { text: `${instead} It is off now.`, link: 'Turn it on in Account' },
  unknown: { text: instead, link: 'Manage it in Account' },
  on: {
    text: 'Your public profile page is on. It shows your name, badges and counts, never your dates.',
    link: 'Change this in Account',
  },
};

/** Explains that the calendar is private, and offers what can be shared instead. */
export function CalendarPrivacy() {
  const uid = useAuth().currentUser?.uid;
  const sharing = useSharing(uid);
  const channel = useSlackChannel();
  const [copied, copy] = useCopy();
  // Built on each render, but shown and copied only in the branch where sharing is on.
  const address = `${settings.siteOrigin}/profile/${uid}`;
  const CopyIcon = copied ? Check : Copy;
  return (
    <section className="mt-12 max-w-prose">
      <h2 className="font-letter text-2xl">Who can see this calendar</h2>
      <p className="mt-2">
        Only you. Your calendar, your dates and your people are private.
        {channel && ` Reminders go only to you and ${channel}.`}
      </p>
      {sharing !== 'loading' && (
        <>
          <p className="mt-2">{sharingTexts[sharing].text}</p>
          <Link to="/account?tab=profile" className={LINK_CLASS}>
            {sharingTexts[sharing].link}
          </Link>
        </>
      )}
      {sharing === 'on' && (
        <div className="mt-2 flex flex-wrap items-center gap-x-4 gap-y-2">
          <span className="wrap-anywhere">{address}</span>
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={() => copy(address)}>
            <CopyIcon className="size-5" strokeWidth={1.75} aria-hidden />
            {copied ? 'Copied' : 'Copy link'}
          </button>
        </div>
      )}
    </section>
  );
}
