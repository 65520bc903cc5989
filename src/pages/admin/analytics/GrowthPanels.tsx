/*
 * Presents the parts of the loaded analytics that concern growth: referrals, dormant users,
 * sharing and experiments. Each panel takes the whole `Analytics` object and picks its own part,
 * so the page can spread the same bundle into all of them. Counting and grouping are done before,
 * in the summaries; what is worked out here are the rates.
 */
import { DataTable, NUMBER_CELL_CLASS } from '../DataTable.tsx';
import { roundedPercent, shortDate } from '../figures.ts';
import { Nothing, Panel, Tag } from '../Panel.tsx';
import { StatCard, StatRow } from '../StatCard.tsx';
import type { Analytics } from './loadAnalytics.ts';

/**
 * Used both as headings and as the list of right-aligned columns, which `DataTable` matches by
 * their exact text. The order has to follow the cells in the rows.
 */
const referralNumbers = ['Invited', 'Joined', 'Conv.'];

/**
 * The same rate appears twice, for all codes together and for each referrer, with those who joined
 * as the part and those invited as the whole: 3 of 12 is 25 percent.
 */
export function Referrals({ referrals }: Analytics) {
  const { totalCodes, totalInvited, totalJoined, topReferrers } = referrals;
  return (
    <Panel title="Referral Performance">
      <StatRow>
        <StatCard label="Referral Codes" value={totalCodes} />
        <StatCard label="Invites Sent" value={totalInvited} />
        <StatCard label="Joined" value={totalJoined} />
        <StatCard label="Conversion" value={roundedPercent(totalJoined, totalInvited)} />
      </StatRow>
      {topReferrers.length === 0 ? (
        <Nothing>No referral performance data yet.</Nothing>
      ) : (
        <DataTable
          label="Top referrers"
          columns={['Code', ...referralNumbers]}
          numeric={referralNumbers}
        >
          {topReferrers.map(({ id, code, invited, joined }) => (
            <tr key={id}>
              <td>
                <code>{code}</code>
              </td>
              <td className={NUMBER_CELL_CLASS}>{invited}</td>
              <td className={NUMBER_CELL_CLASS}>{joined}</td>
              <td className={NUMBER_CELL_CLASS}>{roundedPercent(joined, invited)}</td>
            </tr>
          ))}
        </DataTable>
      )}
    </Panel>
  );
}

/**
 * The counts cover only the users in the snapshot, whose size the lead names. The total is taken
 * from the summary and isn't added up here.
 */
export const WinBack = ({ cohorts }: Analytics) => (
  <Panel
    title="Win Back This Week"
    lead={`Dormant user cohorts from latest ${cohorts.sampleSize} users snapshot`}
    aside={<Tag tone="marked">Dormant total: {cohorts.totalDormant}</Tag>}
  >
    <StatRow>
      <StatCard label="7–13 days inactive" value={cohorts.d7} note="Low-friction reminder nudge" />
      <StatCard
        label="14–29 days inactive"
        value={cohorts.d14}
        note="Offer-based reactivation email"
      />
      <StatCard
        label="30+ days inactive"
        value={cohorts.d30}
        note="Win-back campaign + incentive"
      />
    </StatRow>
    <p className="max-w-prose text-sm text-ink-soft">
      Suggested order this week: focus on <strong>7–13 day</strong> users first (highest recovery
      odds), then 14–29 day, then 30+ day users with stronger incentives.
    </p>
  </Panel>
);

/**
 * The first two cards have a fixed "n/a", because those numbers are to be looked up in Google
 * Analytics and aren't read here. The other two use `||`, so a count of 0 also shows as "n/a".
 * `greetings` is the same figure as on the page's Greetings card.
 */
export const Sharing = ({ greetings, referrals }: Analytics) => (
  <Panel
    title="Sharing & Activation"
    lead={
      <>
        Viral share card metrics from Google Analytics events (<code>viral_share_card</code>{' '}
        category)
      </>
    }
  >
    <StatRow>
      <StatCard label="Share Cards Shown" value="n/a" note="See GA → Events → share_card_shown" />
      <StatCard label="Shares Completed" value="n/a" note="See GA → Events → share_card_shared" />
      <StatCard
        label="First Send Count"
        value={greetings || 'n/a'}
        note="Total greetings created"
      />
      <StatCard
        label="Ref Signups"
        value={referrals.totalJoined || 'n/a'}
        note="From ?ref=viral_share + referral codes"
      />
    </StatRow>
    <p className="max-w-prose text-sm text-ink-soft">
      Detailed share-method breakdowns (WhatsApp, Twitter, Copy Link, Web Share) are available in
      Google Analytics under <strong>Events → viral_share_card → method</strong>.
    </p>
  </Panel>
);

/**
 * Has the same double use as `referralNumbers`; the remaining columns, on both sides of these,
 * stay aligned left.
 */
const experimentNumbers = ['Impressions', 'Clicks', 'CTR'];

/**
 * Each variant gets a row, and the rows of one experiment share its name and its last activity.
 * These two cells stand only in the first row and span the others; repeated in each row, they
 * would push the columns out of line. With three variants, the first row has six cells and the
 * next two have four. The row's key joins both names, as a variant name like 'A' can occur in
 * several experiments. Variants called 'A' or 'control' get the plain tag, others the marked one.
 */
export function Experiments({ experiments }: Analytics) {
  // Without experiments the whole panel is left out, whereas `Referrals` keeps its panel and says
  // that there is no data.
  if (experiments.length === 0) return null;
  return (
    <Panel
      title="Experiments Board"
      lead="Results come from the A/B test log at _analytics/ab_tests."
    >
      <DataTable
        label="Experiments"
        columns={['Experiment', 'Variant', ...experimentNumbers, 'Last Activity']}
        numeric={experimentNumbers}
      >
        {experiments.flatMap(({ id, variants, latestAt }) =>
          variants.map(({ name, count, clicks }, index) => (
            <tr key={`${id}/${name}`}>
              {index === 0 && (
                <th scope="rowgroup" rowSpan={variants.length} className="font-letter font-normal">
                  {id}
                </th>
              )}
              <td>
                <Tag tone={name === 'A' || name === 'control' ? 'plain' : 'marked'}>{name}</Tag>
              </td>
              <td className={NUMBER_CELL_CLASS}>{count}</td>
              <td className={NUMBER_CELL_CLASS}>{clicks}</td>
              <td className={NUMBER_CELL_CLASS}>{roundedPercent(clicks, count)}</td>
              {index === 0 && <td rowSpan={variants.length}>{shortDate(latestAt)}</td>}
            </tr>
          )),
        )}
      </DataTable>
    </Panel>
  );
}
