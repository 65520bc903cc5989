/*
 * Loads the campaign visits of a period, has them summarised by `attributionReport` and shows the
 * result. The card is in one of three states, read from `report` and `error`: loading, failed with
 * a button to retry, or the report. `load` clears both before it reads, so each attempt starts
 * from the loading state. `Attribution` then only picks, words and shortens what the summary
 * holds.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Loading } from '../../../components/ui/Loading.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { readUtmTrackingRecords } from '../../../utils/admin/analyticsRecords.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { Nothing, Panel } from '../Panel.tsx';
import { StatCard, StatRow } from '../StatCard.tsx';
import { PeriodSelect } from './PeriodSelect.tsx';
import { RankedBars } from './RankedBars.tsx';
import { Rows } from './Rows.tsx';
import { attributionReport, convertedAt, sourceOf, titleCased } from './summaries.ts';

/**
 * Taken from the function's result, so the card follows any change to the summary's shape.
 */
type Report = ReturnType<typeof attributionReport>;

const SOURCE_ICONS = new Map([
  ['facebook', '📘'],
  ['twitter', '🐦'],
  ['instagram', '📷'],
  ['linkedin', '💼'],
  ['google', '🔍'],
]);

/**
 * The lookup is exact, including case; any source not in the map gets the link sign.
 */
const iconOf = (source: string) => SOURCE_ICONS.get(source) ?? '🔗';
/**
 * The icon is looked up with the raw source, before its name is changed for display.
 */
const sourceLabel = (source: string) => `${iconOf(source)} ${titleCased(source.replace('_', ' '))}`;
/**
 * Expects a percentage and not a fraction: 12.34 becomes "12.3%".
 */
const rate = (percent: number) => `${percent.toFixed(1)}%`;

/** The campaign report, with a period of its own. */
export function AttributionReportCard() {
  const [chosen, setChosen] = useState<number>();
  const [report, setReport] = useState<Report>();
  const [error, setError] = useState('');
  const days = chosen ?? 30;

  // Runs for each new period and again from the retry button. Its `days` hides the outer one, so a
  // load keeps to the period it was called with.
  async function load(days: number) {
    setReport(undefined);
    setError('');
    const start = new Date();
    // A result below 1 rolls back into earlier months: 30 days before 10 March, in a year without
    // a leap day, is 10 - 30 = -20, which is 8 February.
    start.setDate(start.getDate() - days);
    try {
      setReport(attributionReport(await readUtmTrackingRecords(start)));
    } catch (failure) {
      // The log gets the failure itself, the reader only the wording that `plainError` makes of
      // it.
      logger.error('Error getting attribution analytics:', failure);
      setError(plainError(failure, { failed: 'No attribution data available.' }));
    }
  }
  // Lets the effect depend on `days` alone, though `load` is a new function in each render. The
  // retry button calls `load` directly, because effect events are meant to be called from effects
  // only.
  const loadPeriod = useEffectEvent(load);
  useEffect(() => void loadPeriod(days), [days]);

  const period = (
    <PeriodSelect
      label="Campaign period"
      days={days}
      onChange={setChosen}
      autoFocus={Boolean(chosen)}
    />
  );
  // The select is there only beside a report, so the period can't change during a load or after a
  // failure. It is mounted anew with each report and therefore needs `autoFocus` to get the focus
  // back.
  return (
    <Panel title="UTM Attribution" aside={report && period}>
      {report ? (
        <Attribution report={report} />
      ) : error ? (
        <>
          <Message tone="error">{error}</Message>
          <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={() => load(days)}>
            Retry
          </button>
        </>
      ) : (
        <Loading className="py-section">Loading attribution data...</Loading>
      )}
    </Panel>
  );
}

function Attribution({ report }: { report: Report }) {
  const { totalVisits, topPerformingSources, recentConversions, campaigns } = report;
  // The lists below show the first five entries in the order of the summary; nothing is sorted
  // here.
  const converting = topPerformingSources.slice(0, 5).map((top) => ({
    key: top.source,
    title: sourceLabel(top.source),
    note: `${top.visits.toLocaleString()} visits • ${top.conversions.toLocaleString()} conversions`,
    end: rate(top.conversionRate),
  }));
  // A conversion without a type is shown as a signup.
  const recent = recentConversions.slice(0, 5).map((visit) => ({
    key: visit.id,
    title: `${iconOf(sourceOf(visit))} ${visit.conversionType || 'signup'}`,
    note: visit.utm_campaign || 'No campaign',
    end: new Date(convertedAt(visit)).toLocaleDateString(),
  }));
  // 'none' is the key under which visits without a campaign arrive, so it gets a readable name.
  const topCampaigns = campaigns.slice(0, 5).map(([name, visits]) => ({
    key: name,
    title: name === 'none' ? 'No Campaign' : name,
    end: `${visits.toLocaleString()} visits`,
  }));
  // The bars for traffic sources are measured against all visits, so the five shown needn't add up
  // to the full width. Campaigns appear only from two on, when there is something to compare.
  return (
    <>
      <StatRow>
        <StatCard label="Total Visits" value={totalVisits} />
        <StatCard label="Conversions" value={report.totalConversions} />
        <StatCard label="Conv. Rate" value={rate(report.conversionRate)} />
        <StatCard label="Top Source" value={topPerformingSources[0]?.source ?? 'No data'} />
      </StatRow>
      <div className="grid gap-x-6 gap-y-8 pt-3 md:grid-cols-2">
        <List title="Top Converting Sources">
          {converting.length ? (
            <Rows rows={converting} />
          ) : (
            <Nothing>No conversion data available yet</Nothing>
          )}
        </List>
        <List title="Traffic Sources">
          {totalVisits === 0 && <Nothing>No campaign visits in this period</Nothing>}
          <RankedBars rows={report.sources.slice(0, 5)} total={totalVisits} labelOf={sourceLabel} />
        </List>
        <List title="Recent Conversions">
          {recent.length ? <Rows rows={recent} /> : <Nothing>No recent conversions</Nothing>}
        </List>
        {campaigns.length > 1 && (
          <List title="Campaign Performance">
            <Rows rows={topCampaigns} />
          </List>
        )}
      </div>
    </>
  );
}

/**
 * `min-w-0` lets the column become narrower than its content, which the truncated titles inside it
 * rely on.
 */
const List = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="min-w-0 md:pr-8">
    <h3 className="mb-3 font-semibold">{title}</h3>
    {children}
  </div>
);
