/*
 * Two banners that show nothing until there is something to report. The first follows the
 * connection and, after a reconnection, confirms it for a moment; the second depends on the stored
 * delivery status of the user's e-mail.
 */
import { MailWarning, Wifi, WifiOff } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { Link } from 'react-router';
import { useUserProfile } from '../../components/account/UserProfileProvider.tsx';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { Banner } from '../../components/ui/Banner.tsx';
import { useFlash } from '../../hooks/useFlash.ts';
import { useOnline } from '../../hooks/useOnline.ts';

export function OfflineBanner() {
  const online = useOnline();
  const hasMacNotice = useEvents().offline;
  const wasOnline = useRef(online);
  // The flash lasts 5000 ms, so the "back online" banner goes away after five seconds.
  const [isBack, flashBack] = useFlash<boolean>(5000);

  useEffect(() => {
    // Compares with the previous render, so the ref must be updated after this line. Opening the
    // page while online flashes nothing, because the ref starts with the current state.
    if (online && !wasOnline.current) flashBack(true);
    wasOnline.current = online;
  });

  // Must stay below the hooks, which have to run in the same order on every render.
  if (hasMacNotice) return null;
  if (!online) {
    return (
      <Banner Icon={WifiOff} className="bg-moon-pale">
        You are offline. You can look around, but changes will not save until you reconnect.
      </Banner>
    );
  }
  if (!isBack) return null;
  return (
    <Banner Icon={Wifi} className="bg-mist">
      You are back online. Anything that did not save can be tried again now.
    </Banner>
  );
}

export function EmailBounceBanner() {
  const { user } = useUserProfile();
  if (user?.emailDelivery?.status !== 'bouncing' || !user.email) return null;
  return (
    <Banner Icon={MailWarning} className="bg-moon-pale">
      We couldn't deliver email to <span className="wrap-anywhere">{user.email}</span>.{' '}
      <Link to="/contact" className="font-semibold underline underline-offset-4">
        Contact support
      </Link>{' '}
      so your reminders reach you.
    </Banner>
  );
}
