/*
 * Renders the account settings screen: a tab list, an error notice for the settings load, and one
 * panel whose content depends on the selected tab. The tab comes from the URL query on each
 * navigation and from clicks or arrow keys in between. The account settings object is created once
 * above the panels and passed to the profile and notification tabs, so both work on the same
 * values. Administrators get an extra tab for e-mail checks.
 */
import type { User } from 'firebase/auth';
import { type KeyboardEvent, useState } from 'react';
import { useLocation } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  CHIP_CLASS,
  SELECTED_CHIP_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../../components/ui/styles.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { isAdministrator } from '../../../utils/account/userChecks.ts';
import { AdminEmailTools } from './AdminEmailTools.tsx';
import { AiDraftsSection } from './AiDraftsSection.tsx';
import { DeleteAccountSection } from './DeleteAccountSection.tsx';
import { NotificationSettingsTab } from './NotificationSettingsTab.tsx';
import { ProfileSection } from './ProfileSection.tsx';
import { useAccountSettings } from './useAccountSettings.ts';

const tabs = {
  profile: { label: 'Profile', lead: 'Your name, privacy choices and account.' },
  notifications: {
    label: 'Notifications',
    lead: 'Choose which emails Tivalune sends you, and when.',
  },
  email: { label: 'Email testing', lead: 'Run internal email checks and delivery diagnostics.' },
};
type Tab = keyof typeof tabs;

/**
 * Several query values can lead to one tab: `settings` opens the notifications tab too. `email`
 * has no entry, so a URL cannot select that tab and it is reached through its button, which only
 * administrators get. The key type allows null because `URLSearchParams.get` returns null when the
 * query has no `tab`.
 */
const tabsByQuery = new Map<string | null, Tab>([
  ['profile', 'profile'],
  ['notifications', 'notifications'],
  ['settings', 'notifications'],
]);

/** The selected tab. Each navigation whose query names a tab selects it. */
function useTab() {
  const { key, search } = useLocation();
  const asked = tabsByQuery.get(new URLSearchParams(search).get('tab'));
  const [selected, setSelected] = useState({ key, tab: asked ?? 'profile' });
  // Setting state during render makes React render again at once, before the old tab is painted.
  // Storing the new key ends the loop. A navigation without a known tab keeps the current one.
  if (selected.key !== key) setSelected({ key, tab: asked ?? selected.tab });
  // A click stores the current key, so the query does not win again. After opening
  // `?tab=notifications` and clicking Profile, Profile stays until the next navigation.
  return [selected.tab, (tab: Tab) => setSelected({ key, tab })] as const;
}

function moveBetweenTabs(event: KeyboardEvent<HTMLElement>) {
  const buttons = [...event.currentTarget.querySelectorAll('button')];
  const at = buttons.findIndex((button) => button.matches(':focus'));
  const next = (at + 1) % buttons.length;
  // `at(-1)` is the last button, so ArrowLeft from index 0 wraps by itself. ArrowRight needs the
  // modulo: with three tabs, index 2 gives 3 % 3 = 0. Other keys give undefined and keep their
  // normal effect.
  const to = { Home: 0, End: -1, ArrowLeft: at - 1, ArrowRight: next }[event.key];
  if (to === undefined || at < 0) return;
  event.preventDefault();
  buttons.at(to)?.focus();
  // The click selects the tab through the button's own handler, so selection follows focus.
  buttons.at(to)?.click();
}

export default function AccountPage() {
  const { currentUser } = useAuth();
  // The key remounts everything when another user logs in, so no tab choice or form state carries
  // over between accounts.
  return currentUser && <Account key={currentUser.uid} user={currentUser} />;
}

function Account({ user }: { user: User }) {
  const [tab, select] = useTab();
  // Called here and not in a tab, because switching tabs unmounts the panel's content.
  const account = useAccountSettings(user);
  const shown: Tab[] = ['profile', 'notifications'];
  if (isAdministrator(user)) shown.push('email');

  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title="Account settings" path="/account" noIndex />
      <h1 className="font-letter text-3xl">Account settings</h1>
      <p className="mt-2 text-ink-soft">{tabs[tab].lead}</p>
      <div
        role="tablist"
        aria-label="Account settings tabs"
        className="mt-7 flex flex-wrap gap-2"
        onKeyDown={moveBetweenTabs}
      >
        {shown.map((key) => (
          <button
            key={key}
            type="button"
            role="tab"
            id={`account-tab-${key}`}
            aria-selected={key === tab}
            aria-controls="account-panel"
            tabIndex={key === tab ? 0 : -1}
            className={key === tab ? SELECTED_CHIP_CLASS : CHIP_CLASS}
            onClick={() => select(key)}
          >
            {tabs[key].label}
          </button>
        ))}
      </div>
      {account.load.error && (
        <Message tone="error" className="mt-6 max-w-2xl">
          {account.load.error}{' '}
          <button type="button" className="-my-3 min-h-11 underline" onClick={account.load.run}>
            Try again
          </button>
        </Message>
      )}
      <div
        id="account-panel"
        role="tabpanel"
        aria-labelledby={`account-tab-${tab}`}
        aria-busy={account.load.busy}
        className="max-w-2xl"
      >
        {tab === 'profile' && (
          <>
            <ProfileSection user={user} account={account} />
            <AiDraftsSection uid={user.uid} />
            <DeleteAccountSection user={user} />
          </>
        )}
        {tab === 'notifications' && <NotificationSettingsTab user={user} account={account} />}
        {tab === 'email' && <AdminEmailTools user={user} />}
      </div>
    </div>
  );
}
