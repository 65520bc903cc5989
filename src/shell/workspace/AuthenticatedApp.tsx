import { AuthProvider } from '../../components/account/AuthProvider.tsx';
import { UserProfileProvider } from '../../components/account/UserProfileProvider.tsx';
import { EventsProvider } from '../../components/dates/EventsProvider.tsx';
import { ToastRegion } from '../../components/ui/ToastRegion.tsx';
import { AppShell } from './AppShell.tsx';
import { SessionEndedWatcher } from './SessionEndedWatcher.tsx';

/** The signed-in workspace: its providers, wrapped around the layout. */
export default function AuthenticatedApp() {
  return (
    <AuthProvider>
      <UserProfileProvider>
        <EventsProvider>
          <SessionEndedWatcher>
            <ToastRegion>
              <AppShell />
            </ToastRegion>
          </SessionEndedWatcher>
        </EventsProvider>
      </UserProfileProvider>
    </AuthProvider>
  );
}
