/*
 * Hands the account's dates to the desktop bridge when they change, and renders up to two banners:
 * one for a new app version, one for being offline. The dates come from the events provider and
 * are sent only if their serialized form differs from the last one. Separately, the bridge is
 * asked for the update status on mount and on each command that carries `update`. Where the bridge
 * or one of its methods is absent, optional chaining turns these calls into no-ops.
 */
import { Download, WifiOff } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { DesktopCommand } from '#rules/mac/records.ts';
import { getDesktopBridge } from '../../utils/browser/environment.ts';
import { storedText } from '../../utils/browser/storage.ts';
import { toDesktopOccasions } from '../../utils/desktop/payloads.ts';
import { useEvents } from '../dates/EventsProvider.tsx';
import { Banner } from '../ui/Banner.tsx';
import { LINK_CLASS } from '../ui/styles.ts';

/**
 * Holds a single version, so dismissing one does not hide the banner for the next.
 */
const dismissedVersion = storedText('tivalune.update.dismissedVersion', 'local');

/** Sends the dates to the Dock badge and the menu bar, and shows the Mac app's notices. */
export function DesktopOccasionSync({ accountId }: { accountId: string }) {
  const desktop = getDesktopBridge()?.desktop;
  const { events, loading, error, offline } = useEvents();
  const [newVersion, setNewVersion] = useState<string | null>(null);
  // Passed as a function, so the storage is read on the first render only.
  const [dismissed, setDismissed] = useState(dismissedVersion.get);
  // A ref, because changing it must not cause a render.
  const lastSent = useRef('');

  useEffect(() => {
    // Nothing is sent in these states, so the bridge keeps the dates it was given last.
    if (loading || error) return;
    const payload = { accountId, occasions: toDesktopOccasions(events) };
    const text = JSON.stringify(payload);
    if (text === lastSent.current) return;
    // Set before the call settles, so a rerun in the meantime does not send the same payload
    // twice.
    lastSent.current = text;
    // After a failure the same payload may be sent again, but only when the effect next runs;
    // nothing retries by itself.
    desktop?.setOccasions?.(payload).catch(() => {
      lastSent.current = '';
    });
  }, [desktop, accountId, events, loading, error]);

  const follow = useEffectEvent(async ({ update }: DesktopCommand) => {
    // A command without `update` and a failed check both leave `state` falsy, and the banner stays
    // as it was.
    const state = update && (await desktop?.updateStatus?.().catch(() => undefined));
    if (state) setNewVersion(state.available ? state.version : null);
  });
  // What `onCommand` returns becomes the effect's cleanup, which ends the subscription.
  useEffect(() => {
    follow({ update: true });
    return desktop?.onCommand?.((command) => follow(command));
  }, [desktop]);

  function dismiss(version: string) {
    setDismissed(version);
    dismissedVersion.set(version);
  }

  return (
    <>
      {newVersion && newVersion !== dismissed && (
        <Banner
          Icon={Download}
          className="bg-mist"
          actions={
            <>
              <button type="button" className={LINK_CLASS} onClick={() => dismiss(newVersion)}>
                Later
              </button>
              <button
                type="button"
                className={LINK_CLASS}
                onClick={() => desktop?.openDownloadPage?.().catch(() => {})}
              >
                Download
              </button>
            </>
          }
        >
          Tivalune {newVersion} is available.
        </Banner>
      )}
      {offline && (
        <Banner Icon={WifiOff} className="bg-moon-pale">
          You're offline. These are the dates saved on this Mac. Changes need a connection.
        </Banner>
      )}
    </>
  );
}
