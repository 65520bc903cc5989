/*
 * Splits the given dates into upcoming and past ones and renders each group as a list of cards.
 * Within a group the incoming order is kept. An empty upcoming group is replaced by a short text,
 * while an empty past group disappears together with its heading.
 */
import { LongList } from '../../components/ui/LongList.tsx';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { DateCard } from './DateCard.tsx';
import { isPast } from './findDates.ts';
import type { useReminderStatus } from './useReminderStatus.ts';

type Props = {
  /** The dates that match the search. */
  dates: readonly ListedEvent[];
  /**
   * Typed from the hook itself, so a change in what it returns surfaces here at compile time.
   */
  status: ReturnType<typeof useReminderStatus>;
  onEdit: (event: ListedEvent) => void;
  onDelete: (event: ListedEvent) => void;
};

/** Upcoming dates, with past ones below. */
export function DateList({ dates, status, onEdit, onDelete }: Props) {
  const past = dates.filter(isPast);
  const upcoming = dates.filter((event) => !isPast(event));

  // Both lists call this same function for each item, so past and upcoming cards offer the same
  // actions. It sets no key, which leaves that to `LongList`.
  const card = (event: ListedEvent) => (
    <DateCard
      event={event}
      eligibility={status.eligibility}
      isPending={status.isPending}
      reminder={status.reminderOf.get(event.id)}
      onEdit={onEdit}
      onDelete={onDelete}
    />
  );
  return (
    <>
      {upcoming.length > 0 ? (
        <LongList label="Upcoming dates" items={upcoming}>
          {card}
        </LongList>
      ) : (
        <p className="py-5 text-ink-soft">Nothing coming up.</p>
      )}
      {past.length > 0 && (
        <>
          <h2 className="mt-12 font-letter text-xl">Past dates</h2>
          <LongList label="Past dates" items={past}>
            {card}
          </LongList>
        </>
      )}
    </>
  );
}
