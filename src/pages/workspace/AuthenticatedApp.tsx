/*
 * Puts the workspace page behind sign-in, with a bar for logging out above it. The session comes
 * from the outermost provider, the profile from the next one, and `ProtectedRoute` wraps
 * everything visible.
 */
import { useNavigate } from 'react-router';
import { AuthProvider } from '../../components/account/AuthProvider.tsx';
import { ProtectedRoute } from '../../components/account/ProtectedRoute.tsx';
import {
  UserProfileProvider,
  useUserProfile,
} from '../../components/account/UserProfileProvider.tsx';
import ComingPage from '../../components/ComingPage.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../components/styles.ts';
import { logoutAndClearMac } from '../../utils/account/signOut.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';

/** The signed-in workspace. */
export default function AuthenticatedApp() {
  // The nesting matters: `LogOutBar` reads the profile, so it has to stay inside
  // `UserProfileProvider`.
  return (
    <AuthProvider>
      <UserProfileProvider>
        <ProtectedRoute>
          <LogOutBar />
          <main id="main-content" tabIndex={-1}>
            <ComingPage />
          </main>
        </ProtectedRoute>
      </UserProfileProvider>
    </AuthProvider>
  );
}

/**
 * Shows the display name, or the email address if the name is missing or empty. The navigation is
 * passed to `logoutAndClearMac` as a callback, which leaves its timing to that function. The Mac
 * app goes to the log-in screen, a browser to the home page.
 */
function LogOutBar() {
  const navigate = useNavigate();
  const { user } = useUserProfile();
  const next = isDesktopApp() ? '/login' : '/';
  return (
    <header className="mx-auto flex max-w-5xl items-center justify-end gap-4 px-gutter py-3">
      <p className="truncate text-sm text-ink-soft">{user?.displayName || user?.email}</p>
      <button
        type="button"
        className={SECONDARY_BUTTON_CLASS}
        onClick={() => logoutAndClearMac(() => navigate(next))}
      >
        Log out
      </button>
    </header>
  );
}
