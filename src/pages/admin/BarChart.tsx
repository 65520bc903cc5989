/*
 * Draws a row of counts as an SVG bar chart inside a `Scroller`. Heights are in pixels and
 * horizontal positions in percent, so the bars stretch with the panel until `minWidth` makes the
 * row scroll.
 */
import { Scroller } from './DataTable.tsx';

export type Bar = { label: string; value: number };

type Props = { label: string; bars: Bar[]; height?: number };

/** In pixels: the room for a value above its bar, and for a label below it. */
const textHeight = 20;
const digitWidth = 8;

/** One bar for each day, the current one last. Where they don't fit, the newest are in view. */
export function BarChart({ label, bars, height = 120 }: Props) {
  // The floor of 1 keeps the division for `barHeight` defined when there are no bars or all values
  // are 0.
  const largest = Math.max(1, ...bars.map(({ value }) => value));
  // Leaves each bar room for the digits of the largest value: 30 bars with a largest value of 125
  // need 30 * (3 * 8 + 2) = 780 pixels.
  const minWidth = bars.length * (String(largest).length * digitWidth + 2);
  // Keeps to ten labels at most: 30 bars give a label on every third one.
  const labelEvery = Math.ceil(bars.length / 10);
  // A multiple of `labelEvery`, so narrow screens hide some of the drawn labels and need no
  // others. With 30 bars it is 6, which leaves five labels.
  const phoneLabelEvery = labelEvery > 1 ? 2 * labelEvery : 1;
  const slot = 100 / bars.length;
  const baseline = textHeight + height;
  return (
    <Scroller label={label} className="flex flex-row-reverse">
      <svg
        role="img"
        aria-label={bars.map((bar) => `${bar.label}: ${bar.value}`).join(', ')}
        height={baseline + textHeight}
        style={{ minWidth }}
        textAnchor="middle"
        className="mx-3 w-full overflow-visible text-[0.6875rem] tabular-nums sm:text-xs"
      >
        <line x2="100%" y1={baseline} y2={baseline} className="stroke-line" />
        {bars.map((bar, index) => {
          // A value of 0 still gets a bar one pixel high, but no number above it.
          const barHeight = Math.max(1, (bar.value / largest) * height);
          const middle = `${(index + 0.5) * slot}%`;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a clock change can repeat a label
            <g key={index}>
              <title>{`${bar.label}: ${bar.value}`}</title>
              <rect
                x={`${(index + 0.12) * slot}%`}
                y={baseline - barHeight}
                width={`${0.76 * slot}%`}
                height={barHeight}
                rx={3}
                className={index === bars.length - 1 ? 'fill-moon' : 'fill-pine'}
              />
              {bar.value > 0 && (
                <text x={middle} y={baseline - barHeight - 6} className="fill-ink font-medium">
                  {bar.value}
                </text>
              )}
              {index % labelEvery === 0 && (
                <text
                  x={middle}
                  y={baseline + 16}
                  className={`fill-ink-soft ${index % phoneLabelEvery ? 'max-md:hidden' : ''}`}
                >
                  {bar.label}
                </text>
              )}
            </g>
          );
        })}
      </svg>
    </Scroller>
  );
}
