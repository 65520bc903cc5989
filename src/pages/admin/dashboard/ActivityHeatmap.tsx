/*
 * Draws a table of seven weekdays by 24 hours whose cells darken with their count. The busiest
 * cell sets the scale, so shades compare cells within one table, not between two loads.
 */
import { Scroller } from '../DataTable.tsx';
import { Panel } from '../Panel.tsx';

/**
 * The position is the row index into `counts`, so Sunday must stay first, as in Date's getDay.
 */
const days = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const hours = [...Array(24).keys()];

/** `counts` has a row for each weekday and a column for each hour. */
export function ActivityHeatmap({ counts }: { counts: number[][] }) {
  // The 1 stands in when `counts` is empty or all zero, where the maximum would be -Infinity or 0.
  const largest = Math.max(1, ...counts.flat());
  // Even the smallest count gets more than 15% colour, which sets it apart from an empty cell.
  // With a largest count of 4, a count of 1 gives 36.25% and 4 gives 100%.
  const shade = (count: number) =>
    `color-mix(in srgb, var(--color-moon) ${15 + (85 * count) / largest}%, white)`;
  return (
    <Panel title="Activity Heatmap" lead="When users sign up and log in (day of week × hour)">
      <Scroller label="Activity by weekday and hour">
        <table className="w-full min-w-3xl table-fixed border-separate border-spacing-0.5 text-center text-xs tabular-nums">
          <thead>
            <tr className="text-ink-soft *:font-normal">
              <td className="w-10" />
              {hours.map((hour) => (
                <th key={hour} scope="col">
                  {hour}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {days.map((day, row) => (
              <tr key={day}>
                <th scope="row" className="sticky left-0 bg-white text-left font-semibold">
                  {day}
                </th>
                {hours.map((hour) => {
                  // A missing row or column reads as 0 instead of failing.
                  const count = counts[row]?.[hour] ?? 0;
                  // Empty cells keep the plain class colour and hide their 0 from sight, but
                  // screen readers still get it.
                  return (
                    <td
                      key={hour}
                      title={`${day} ${hour}:00 (${count} activities)`}
                      className="h-7 rounded-[3px] bg-mist"
                      style={count ? { background: shade(count) } : undefined}
                    >
                      {count || <span className="sr-only">0</span>}
                    </td>
                  );
                })}
              </tr>
            ))}
          </tbody>
        </table>
      </Scroller>
    </Panel>
  );
}
