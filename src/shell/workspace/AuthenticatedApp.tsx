import { useState } from 'react';
import { AuthProvider } from '../../components/account/AuthProvider.tsx';
import { UserProfileProvider } from '../../components/account/UserProfileProvider.tsx';
import { EventsProvider } from '../../components/dates/EventsProvider.tsx';
import { ToastRegion } from '../../components/ui/ToastRegion.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { prefetchSavedDates } from '../../utils/dates/savedDates.ts';
import { AppShell } from './AppShell.tsx';
import { SessionEndedWatcher } from './SessionEndedWatcher.tsx';

prefetchSavedDates();

/** The signed-in workspace: its providers, wrapped around the layout. */
export default function AuthenticatedApp() {
  // The key discards all of one user's state when another logs in, also from another tab. It stays
  // while nobody is signed in, so that logging out can finish its own navigation.
  const uid = useAuth().currentUser?.uid;
  const [owner, setOwner] = useState(uid);
  if (uid && uid !== owner) setOwner(uid);

  return (
    <AuthProvider>
      <UserProfileProvider key={owner}>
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
