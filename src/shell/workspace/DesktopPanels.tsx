import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { DesktopOccasionSync } from '../../components/desktop/DesktopOccasionSync.tsx';
import { MacRemindersPanel } from '../../components/desktop/MacRemindersPanel.tsx';
import { getDesktopBridge } from '../../utils/browser/environment.ts';
import { saveUnsavedMessages } from '../../utils/greetings/typedMessages.ts';

/** The part of the workspace that only the Mac app loads. */
export default function DesktopPanels({ accountId }: { accountId: string }) {
  const reminders = getDesktopBridge()?.macReminders;
  const isHome = useLocation().pathname === '/home';
  useEffect(() => void saveUnsavedMessages(), []);
  return (
    <>
      <DesktopOccasionSync accountId={accountId} />
      {reminders?.onChange && (
        <MacRemindersPanel reminders={reminders} accountId={accountId} showPanel={isHome} />
      )}
    </>
  );
}
