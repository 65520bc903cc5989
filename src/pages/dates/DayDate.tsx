import { occasionDisplay } from '#rules/occasionDisplay.ts';
import { OccasionMoon } from '../../components/dates/OccasionMoon.tsx';
import type { ListedEvent } from '../../utils/dates/savedDates.ts';
import { dateName } from './findDates.ts';

/** A date in a month grid. The name is below the moon until there is room beside it. */
export function DayDate({ event }: { event: ListedEvent }) {
  return (
    <span className="flex min-w-0 gap-x-2 font-medium max-xl:flex-col xl:items-center">
      <OccasionMoon
        occasion={occasionDisplay(event).key}
        daysAway={event.daysAway ?? undefined}
        className="size-8 md:size-9"
      />
      <span className="line-clamp-2 min-w-0 leading-tight wrap-anywhere">{dateName(event)}</span>
    </span>
  );
}
