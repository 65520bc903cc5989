import { DayMoon } from '../../components/public/moons/DayMoon.tsx';
import { COMING_UP_COUNT, type NextDate } from './calendar.ts';

type Props = {
  heading: string;
  /** Null while the reader's date is unknown, as in the prerendered page. */
  entries: NextDate[] | null;
  when: (entry: NextDate) => string;
};

/** The nearest dates of a calendar. Every entry has the same height, so room can be kept. */
export function ComingUp({ heading, entries, when }: Props) {
  const count = entries?.length ?? COMING_UP_COUNT;
  if (count === 0) return null;
  return (
    <section className={entries ? '' : 'invisible noscript:hidden'}>
      <h2 className="font-letter text-2xl">{heading}</h2>
      <ol
        className="mt-4 grid gap-x-6 md:h-40 md:grid-cols-5 md:grid-rows-1!"
        style={{ gridTemplateRows: `repeat(${count}, 5rem)` }}
      >
        {entries?.map((entry) => (
          <li
            key={entry.name}
            className="flex min-w-0 gap-x-4 gap-y-2 border-t border-line max-md:items-center md:flex-col md:pt-4"
          >
            <DayMoon emoji={entry.emoji} days={entry.days} />
            <div className="min-w-0">
              <p title={entry.name} className="line-clamp-2 font-letter leading-tight lg:text-lg">
                {entry.name}
              </p>
              <p className="text-sm text-ink-soft">{when(entry)}</p>
            </div>
          </li>
        ))}
      </ol>
    </section>
  );
}
