/*
 * Turns one list of logged e-mails into three views: a chart by day, shares by type and the latest
 * ten. The chart's panel stays even when it has nothing to show, while the other two disappear.
 */
import { countBy, ranked } from '#rules/countBy.ts';
import type { LoggedEmail } from '../../../utils/admin/analyticsRecords.ts';
import { BarChart } from '../BarChart.tsx';
import { dailyBars, isFailure } from '../figures.ts';
import { Nothing, Panel, Tag } from '../Panel.tsx';
import { RankedBars } from './RankedBars.tsx';
import { Rows } from './Rows.tsx';
import { titleCased } from './summaries.ts';

/**
 * Every hyphen and underscore becomes a space first, so 'weekly_digest-mail' reaches `titleCased`
 * as 'weekly digest mail'.
 */
const typeLabel = (type: string) => titleCased(type.replace(/[-_]/g, ' '));

function toneOf(status?: string) {
  if (status === 'sent' || status === 'success') return 'good';
  return isFailure(status) ? 'bad' : 'plain';
}

/** The administrator's own e-mails of the period, which come newest first. */
export function EmailPanels({ emails, days }: { emails: LoggedEmail[]; days: number }) {
  const times = emails.map(({ sentAt }) => sentAt.toMillis());
  // The chart is drawn only if some bar is above 0, as days without e-mails are bars too.
  const bars = dailyBars(times, days, Date.now());
  // Drops e-mails without a type. They still count in the total for the bars, so the shares may
  // add up to less than the whole.
  const types = emails.flatMap(({ type }) => type || []);
  // Takes the first ten as the latest and so relies on the order of `emails`.
  const recent = emails.slice(0, 10).map(({ id, subject, type, sentAt, status }) => ({
    key: id,
    title: subject || type || 'Email',
    note: sentAt.toDate().toLocaleDateString(),
    end: <Tag tone={toneOf(status)}>{status || 'unknown'}</Tag>,
  }));
  return (
    <>
      <Panel title="Email Activity">
        {bars.some(({ value }) => value > 0) ? (
          <BarChart label="Emails per day" bars={bars} height={80} />
        ) : (
          <Nothing>No email activity in this period</Nothing>
        )}
      </Panel>
      {types.length > 0 && (
        <Panel title="Emails by Type">
          <RankedBars
            rows={ranked(countBy(types, String))}
            total={emails.length}
            labelOf={typeLabel}
          />
        </Panel>
      )}
      {recent.length > 0 && (
        <Panel title="Recent Emails">
          <Rows rows={recent} />
        </Panel>
      )}
    </>
  );
}
