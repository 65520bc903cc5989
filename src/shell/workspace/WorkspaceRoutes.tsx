/*
 * Turns one table of paths into the workspace's lazily loaded routes. While the module loads, the
 * code of the screen at the current address is requested, and every row becomes a `Route` whose
 * content is a screen or a redirect, wrapped by `guarded` according to its audience.
 * `WorkspaceRoutes` renders the finished list, with a not-found page for the rest, and
 * `isWorkspaceRoute` checks a path against the same table, so a new screen needs just a new row.
 */
import { type ComponentType, lazy, type ReactNode } from 'react';
import { type Location, matchPath, Navigate, Route, Routes } from 'react-router';
import { ProtectedRoute } from '../../components/account/ProtectedRoute.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { isAdministrator } from '../../utils/account/userChecks.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';
import { importLazyModule, importOptionalModule } from '../../utils/browser/lazyModule.ts';
import { parseFirstDateLink } from '../../utils/firstDate/firstDatePicks.ts';
import { noteSlowLoad } from '../NextPageLoading.tsx';

type ScreenRow = {
  /** Loads the screen, the module's default export. */
  screen?: () => Promise<{ default: ComponentType }>;
  /** The path to redirect to. */
  redirect?: string;
  /** Who may see it; signed-in users by default. */
  for?: 'everybody' | 'administrator';
  /** Shown to some signed-out visitors instead of the log-in screen. */
  signedOut?: (location: Location) => ReactNode;
};

const FirstDateDraftPage = lazy(() =>
  importLazyModule(() => import('../../pages/home/FirstDateDraftPage.tsx')),
);

/** The workspace's route table. */
const screens: Record<string, ScreenRow> = {
  '/slack-callback': { screen: () => import('../../pages/account/slack/SlackCallback.tsx') },
  '/dashboard': { redirect: '/home', for: 'everybody' },
  '/home': {
    screen: () => import('../../pages/home/HomePage.tsx'),
    // A signed-out visitor gets the draft page only in a browser and only if the query holds a
    // first-date link; otherwise this is falsy.
    signedOut: ({ search }) =>
      !isDesktopApp() && parseFirstDateLink(search) && <FirstDateDraftPage />,
  },
  '/events': { screen: () => import('../../pages/dates/DatesPage.tsx') },
  '/contacts': { screen: () => import('../../pages/people/ContactsPage.tsx') },
  '/greetings': { screen: () => import('../../pages/greetings/editor/GreetingsPage.tsx') },
  '/greeting-templates': {
    screen: () => import('../../pages/greetings/templates/GreetingTemplatesPage.tsx'),
  },
  '/delivery-tracking': {
    screen: () => import('../../pages/greetings/sent/DeliveryTrackingPage.tsx'),
  },
  '/birthday-calendar': { screen: () => import('../../pages/dates/BirthdayCalendarPage.tsx') },
  '/reminder/:eventId': {
    screen: () => import('../../pages/greetings/reminder/ReminderLandingPage.tsx'),
  },
  '/profile': { redirect: '/account' },
  '/settings': { redirect: '/account?tab=notifications' },
  '/account': { screen: () => import('../../pages/account/settings/AccountPage.tsx') },
  '/analytics': { screen: () => import('../../pages/admin/analytics/AnalyticsPage.tsx') },
  '/admin': { screen: () => import('../../pages/admin/dashboard/AdminDashboardPage.tsx') },
  '/invite': {
    screen: () => import('../../pages/account/invite/InviteFriendsPage.tsx'),
    for: 'everybody',
  },
  '/greeting-generator': {
    screen: () => import('../../pages/greetings/generator/StarterPickerPage.tsx'),
  },
  '/import-facebook': { redirect: '/import-facebook-birthdays', for: 'everybody' },
  '/contact': { screen: () => import('../../pages/info/contact/ContactPage.tsx') },
  '/email-test': { screen: () => import('../../pages/admin/EmailTest.tsx'), for: 'administrator' },
};

// Fetches the first screen's code while the session is being checked, not afterwards.
const firstScreen = screens[window.location.pathname]?.screen;
// The lookup is by exact path, so '/home' is fetched early, but '/reminder/42' is not, since its
// key is '/reminder/:eventId'. Redirects have no screen to fetch.
if (firstScreen) importOptionalModule(firstScreen);

const NotFoundPage = lazy(() =>
  importLazyModule(() => import('../../components/site/NotFoundPage.tsx')),
);

/**
 * Built once, outside any component. Calling `lazy` during a render would create a new component
 * type each time, and React would remount the screen and lose its state.
 */
const routes = Object.entries(screens).map(([path, row]) => {
  // If a row has both a screen and a redirect, the screen wins. The empty default merely satisfies
  // the type for rows without a redirect.
  const { screen, redirect = '' } = row;
  const Screen = screen && lazy(() => noteSlowLoad(importLazyModule(screen, path)));
  const content = Screen ? <Screen /> : <Navigate to={redirect} replace />;
  return <Route key={path} path={path} element={guarded(content, row)} />;
});

/**
 * Has to remain a function declaration: the list above calls it while the module is still loading,
 * when a `const` down here would not be initialized yet.
 */
function guarded(content: ReactNode, { for: audience, signedOut }: ScreenRow) {
  if (audience === 'everybody') return content;
  return (
    <ProtectedRoute signedOut={signedOut}>
      {audience === 'administrator' ? <AdminRoute>{content}</AdminRoute> : content}
    </ProtectedRoute>
  );
}

/**
 * A component of its own because `useAuth` is a hook, and `guarded` runs outside rendering.
 * Signed-in users who are not administrators land on '/home'.
 */
function AdminRoute({ children }: { children: ReactNode }) {
  return isAdministrator(useAuth().currentUser) ? children : <Navigate to="/home" replace />;
}

/**
 * Patterns must match the whole path: '/reminder/42' is a workspace route, '/home/42' is not.
 * Paths that would show the not-found page give false.
 */
export const isWorkspaceRoute = (path: string) =>
  Object.keys(screens).some((pattern) => matchPath(pattern, path));

export function WorkspaceRoutes() {
  return (
    <Routes>
      {routes}
      <Route path="*" element={<NotFoundPage />} />
    </Routes>
  );
}
