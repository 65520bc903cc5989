/*
 * Shows the administrator the state of the service, and everybody else a notice. Once mounted, the
 * dashboard fetches the traffic summary and the main report, turns the report into figures and
 * hands these to the panels as props. One load function serves the first visit, Refresh and Retry.
 * Three pieces of state decide the view: an error comes first, then the loading notice while
 * nothing has arrived, then the panels. Deleting users in the management panel edits the loaded
 * figures in place, without a new request.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { TrafficSummary } from '#rules/adminReports.ts';
import { SEO } from '../../../components/head/SEO.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Loading } from '../../../components/ui/Loading.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS, WORKSPACE_PAGE_CLASS } from '../../../components/ui/styles.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { isAdministrator } from '../../../utils/account/userChecks.ts';
import { callCloud } from '../../../utils/cloud/callCloud.ts';
import { cloudError } from '../../../utils/cloud/cloudError.ts';
import { BarChart } from '../BarChart.tsx';
import { roundedPercent } from '../figures.ts';
import { Panel, ScreenHeader } from '../Panel.tsx';
import { StatCard, StatRow } from '../StatCard.tsx';
import { ActivityHeatmap } from './ActivityHeatmap.tsx';
import { DailyTraffic } from './DailyTraffic.tsx';
import { type DashboardFigures, dashboardFigures } from './dashboardFigures.ts';
import { UserManagement } from './UserManagement.tsx';
import { RecentSignups } from './UserTables.tsx';

/**
 * Shared by the notice and the loaded dashboard, which are never rendered together.
 */
const head = (
  <SEO
    title="Admin Dashboard"
    description="Review Tivalune platform health, users, and operational metrics."
    path="/admin"
    noIndex
  />
);

/** The whole service at a glance. The backend answers nobody but the administrator. */
export default function AdminDashboardPage() {
  // Dashboard mounts only for the administrator, so other visitors never trigger its requests.
  const { currentUser } = useAuth();
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      {isAdministrator(currentUser) ? <Dashboard /> : <AdminOnly />}
    </div>
  );
}

const AdminOnly = () => (
  <div className="sky-dusk grid justify-items-center rounded-card px-gutter py-section text-center">
    {head}
    <span aria-hidden className="moon size-20 text-2xl">
      🔒
    </span>
    <h1 className="mt-5 font-letter text-3xl">Admin Only</h1>
    <p className="mt-3">This dashboard is restricted to administrators.</p>
  </div>
);

/**
 * `traffic` is null when its request failed; the page then leaves out that panel.
 */
type Loaded = { figures: DashboardFigures; traffic: TrafficSummary | null };

async function loadAdminDashboard(): Promise<Loaded> {
  // The catch makes this request optional: its failure costs one panel, not the page. A failure of
  // the report request below rejects the whole load.
  const traffic = await callCloud('getDailyTrafficSummary', {}).catch(() => null);
  const report = await callCloud('getAdminDashboardData', {});
  // An absent report is treated as an empty one and gives zero figures. The clock is read after
  // both answers are in, and the day windows count back from that moment.
  return { traffic, figures: dashboardFigures(report ?? {}, Date.now()) };
}

function Dashboard() {
  const [loaded, setLoaded] = useState<Loaded>();
  const [error, setError] = useState('');
  const [isLoading, setIsLoading] = useState(true);

  // Handles its own failures, so the click handlers and the effect can ignore the promise.
  // Clearing the error first brings back the earlier figures, if there are any, while the new
  // request runs.
  async function load() {
    setError('');
    setIsLoading(true);
    try {
      setLoaded(await loadAdminDashboard());
    } catch (failure) {
      const { code, message } = cloudError(failure);
      // Without an answer from the server, the SDK's message only repeats its code.
      const isTelling = message && message.toLowerCase() !== code;
      setError(isTelling ? message : 'Failed to load admin dashboard. Please try again.');
    }
    // Reached after success and failure alike; otherwise Refresh would stay disabled.
    setIsLoading(false);
  }
  // The effect event lets the effect run on mount with an empty dependency list, although `load`
  // is a new function on each render. `void` keeps the promise from being returned as a cleanup
  // function.
  const loadOnEntry = useEffectEvent(load);
  useEffect(() => void loadOnEntry(), []);

  // Must come before the check of `loaded`: after a failed first load both apply, and the loading
  // notice would hide the error and its Retry button.
  if (error) {
    return (
      <div className="grid max-w-xl justify-items-start gap-5">
        <h1 className="font-letter text-3xl">Dashboard Error</h1>
        <Message tone="error">{error}</Message>
        <button type="button" className={PRIMARY_BUTTON_CLASS} onClick={load}>
          Retry
        </button>
      </div>
    );
  }
  if (!loaded) return <Loading className="py-section">Loading dashboard...</Loading>;

  const { figures, traffic } = loaded;
  const today = new Date().toLocaleDateString('en-US', { dateStyle: 'full' });
  // Takes deleted users out of the list only. Totals, trend and recent sign-ups keep the values of
  // the last load: after deleting 2 of 50 users, Total Users still says 50 until a refresh.
  function forget(deleted: Set<string>) {
    // `now` is the current state, not a time. The updater form matters because a deletion may
    // finish after a refresh has replaced the figures this render saw.
    setLoaded((now) => {
      const users = now?.figures.users.filter(({ id }) => !deleted.has(id)) ?? [];
      return now && { ...now, figures: { ...now.figures, users } };
    });
  }
  return (
    <>
      {head}
      <ScreenHeader title="🏠 Admin Dashboard" lead={`Real-time platform metrics • ${today}`}>
        <Button className={PRIMARY_BUTTON_CLASS} disabled={isLoading} onClick={load}>
          {isLoading ? '↻ Refreshing...' : '↻ Refresh'}
        </Button>
      </ScreenHeader>
      <Growth figures={figures} />
      <Panel title="Signup Trend (30 days)">
        <BarChart label="Signups per day" bars={figures.signupTrend} />
      </Panel>
      {traffic && <DailyTraffic traffic={traffic} />}
      <Activation figures={figures} />
      <RecentSignups signups={figures.recentSignups} />
      <ActivityHeatmap counts={figures.heatmapData} />
      <UserManagement users={figures.users} onDeleted={forget} />
    </>
  );
}

type Props = { figures: DashboardFigures };

function Growth({ figures }: Props) {
  const { totalUsers, signupsThisWeek, signupGrowth, signupsThisMonth, emailsSent } = figures;
  // Rounded to whole percent: one failure in three emails reads "67% success". With no emails at
  // all the rate is 100.
  const success = `${figures.emailSuccessRate.toFixed(0)}% success`;
  return (
    <Panel>
      <StatRow>
        <StatCard icon="👥" label="Total Users" value={totalUsers} />
        <StatCard
          icon="📈"
          label="This Week"
          value={signupsThisWeek}
          note="signups"
          change={signupGrowth}
        />
        <StatCard icon="📅" label="This Month" value={signupsThisMonth} note="signups" />
        <StatCard icon="📧" label="Emails (30d)" value={emailsSent} note={success} />
      </StatRow>
    </Panel>
  );
}

function Activation({ figures }: Props) {
  // Both helpers build the value and note props that are spread into a StatCard. `perUser` arrives
  // as finished text such as "2.4".
  const total = (value: number, perUser: string) => ({ value, note: `${perUser} per user` });
  // Relates a number of users to all users: 45 of 60 gives "75% activation", and no users at all
  // give "0% activation".
  const share = (value: number) => ({
    value,
    note: `${roundedPercent(value, figures.totalUsers)} activation`,
  });
  const { totalEvents, eventsPerUser, totalContacts, contactsPerUser } = figures;
  return (
    <Panel>
      <StatRow>
        <StatCard icon="🎂" label="Total Events" {...total(totalEvents, eventsPerUser)} />
        <StatCard icon="📇" label="Total Contacts" {...total(totalContacts, contactsPerUser)} />
        <StatCard icon="✅" label="Users w/ Events" {...share(figures.usersWithEvents)} />
        <StatCard icon="📋" label="Users w/ Contacts" {...share(figures.usersWithContacts)} />
      </StatRow>
    </Panel>
  );
}
