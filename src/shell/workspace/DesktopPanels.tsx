/*
 * Runs the occasion sync for the given account on every screen, and adds the reminders panel if
 * the desktop bridge supports change notifications.
 */
import { useLocation } from 'react-router';
import { DesktopOccasionSync } from '../../components/desktop/DesktopOccasionSync.tsx';
import { MacRemindersPanel } from '../../components/desktop/MacRemindersPanel.tsx';
import { getDesktopBridge } from '../../utils/browser/environment.ts';

/** The part of the workspace that only the Mac app loads. */
export default function DesktopPanels({ accountId }: { accountId: string }) {
  const reminders = getDesktopBridge()?.macReminders;
  // Passed as a flag, so that leaving `/home` doesn't unmount the panel component.
  const isHome = useLocation().pathname === '/home';
  return (
    <>
      <DesktopOccasionSync accountId={accountId} />
      {reminders?.onChange && (
        <MacRemindersPanel reminders={reminders} accountId={accountId} showPanel={isHome} />
      )}
    </>
  );
}
