/*
 * Shows the analytics screen to administrators and an explanation to everybody else. `Reports`
 * loads one bundle of figures for the chosen period and spreads it over the panels, which do no
 * reading themselves. The exception is `AttributionReportCard`, which loads its own data for its
 * own period.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Link } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { Loading } from '../../../components/ui/Loading.tsx';
import {
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../../components/ui/styles.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { isAdministrator } from '../../../utils/account/userChecks.ts';
import { roundedPercent } from '../figures.ts';
import { Panel, ScreenHeader } from '../Panel.tsx';
import { StatCard, StatRow } from '../StatCard.tsx';
import { AttributionReportCard } from './AttributionReportCard.tsx';
import { EmailPanels } from './EmailPanels.tsx';
import { Experiments, Referrals, Sharing, WinBack } from './GrowthPanels.tsx';
import { loadAnalytics, noAnalytics } from './loadAnalytics.ts';
import { PeriodSelect } from './PeriodSelect.tsx';

/** The administrator's own activity, and how the service grows. */
export default function AnalyticsPage() {
  // A missing user is treated like one who isn't an administrator. `Reports` is mounted only after
  // this check, so none of its reads start without it and it has a `uid` from the beginning.
  const { currentUser } = useAuth();
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO
        title="Analytics"
        description="Review Tivalune email performance, engagement, and growth metrics."
        path="/analytics"
        noIndex
      />
      {currentUser && isAdministrator(currentUser) ? (
        <Reports uid={currentUser.uid} />
      ) : (
        <Refusal />
      )}
    </div>
  );
}

function Reports({ uid }: { uid: string }) {
  // Stays undefined until the reader picks a period. That tells the default of 30 days from a
  // chosen 30, so the select takes the focus after a choice but not on the first visit.
  const [chosen, setChosen] = useState<number>();
  const days = chosen ?? 30;
  // The figures are kept together with the period they belong to. No period has 0 days, so the
  // first render counts as not loaded.
  const [loaded, setLoaded] = useState({ days: 0, analytics: noAnalytics });
  const { analytics } = loaded;

  // As an effect event it sees the latest `uid` and `analytics` without making the effect depend
  // on them. With `analytics` as a dependency, each finished load would start the next one.
  const load = useEffectEvent(async (days: number) => {
    // The figures of the load before go in as `last`, to stand in for reads that fail.
    setLoaded({ days, analytics: await loadAnalytics(uid, days, analytics) });
  });
  // `void` drops the promise, since an effect may return nothing but a clean-up function.
  useEffect(() => void load(days), [days]);

  // After a change from 30 to 7 days, `loaded.days` is still 30, so the old figures vanish in that
  // very render. The select goes too, so no other period can be picked until the load ends.
  if (loaded.days !== days) return <Loading className="py-section">Loading analytics...</Loading>;
  const { emails } = analytics;
  // Only the exact status 'sent' counts, while the total has the e-mails of every status: 45 sent
  // out of 50 make 90 percent.
  const sent = emails.filter(({ status }) => status === 'sent').length;
  const successRate = `${roundedPercent(sent, emails.length)} success rate`;
  return (
    <>
      <ScreenHeader title="📊 Analytics" lead="Your Tivalune activity at a glance">
        <PeriodSelect label="Period" days={days} onChange={setChosen} autoFocus={Boolean(chosen)} />
      </ScreenHeader>
      <Panel>
        <StatRow>
          <StatCard icon="👥" label="Contacts" value={analytics.contacts} />
          <StatCard icon="📅" label="Events" value={analytics.reminders} />
          <StatCard icon="💌" label="Greetings" value={analytics.greetings} />
          <StatCard icon="📧" label="Emails Sent" value={emails.length} note={successRate} />
        </StatRow>
      </Panel>
      <AttributionReportCard />
      <Referrals {...analytics} />
      <WinBack {...analytics} />
      <Sharing {...analytics} />
      <Experiments {...analytics} />
      <EmailPanels emails={emails} days={days} />
    </>
  );
}

/**
 * Needs no data and offers two ways onward, so it can be shown without any read.
 */
const Refusal = () => (
  <>
    <p className="text-sm font-semibold text-ink-soft">Analytics</p>
    <h1 className="mt-1 font-letter text-3xl">Admin access required</h1>
    <p className="mt-3 max-w-prose text-ink-soft">
      This workspace keeps analytics restricted to administrator accounts. You can still jump back
      into reminders, contacts, and greeting workflows from here.
    </p>
    <div className="mt-9 grid items-center gap-9 lg:grid-cols-[3fr_2fr]">
      <section className="sky-dusk rounded-card p-6 sm:p-8">
        <span aria-hidden className="moon size-16 text-xl">
          🔒
        </span>
        <h2 className="mt-4 font-letter text-2xl">Admin Only</h2>
        <p className="mt-2">
          Analytics is only available to administrator accounts. If you expected access here, verify
          that you are signed into the correct admin user before retrying.
        </p>
        <div className="mt-6 flex flex-wrap gap-3">
          <Link to="/home" className={PRIMARY_BUTTON_CLASS}>
            Go to dashboard
          </Link>
          <Link to="/greetings" className={SECONDARY_BUTTON_CLASS}>
            Open messages
          </Link>
        </div>
      </section>
      <section>
        <h2 className="font-letter text-xl">What you can do instead</h2>
        <ul className="mt-2 divide-y divide-line *:py-3">
          <li>Review upcoming reminders and delivery health from your dashboard.</li>
          <li>Generate and send greetings without needing analytics access.</li>
          <li>Switch to the correct admin account if you need reporting tools.</li>
        </ul>
      </section>
    </div>
  </>
);
