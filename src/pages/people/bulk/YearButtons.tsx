/*
 * Offers three year moves for the selected people and asks for confirmation before running one.
 * The label in asked picks the move: while it matches one, the question replaces the buttons, and
 * cancelling empties it again. A confirmed move runs through the page's runPeopleAction, and
 * onDone follows only if that succeeds.
 */
import { useState } from 'react';
import { Button } from '../../../components/ui/Button.tsx';
import { InlineConfirm } from '../../../components/ui/InlineConfirm.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { bulkActions } from './bulkActions.ts';

type Props = { people: Contact[]; caught: (error: unknown) => boolean; onDone: () => void };

/** Moves dates to another year. The confirmation replaces all three buttons. */
export function YearButtons({ people, caught, onDone }: Props) {
  const { busy, runPeopleAction } = usePeoplePage();
  // Holds the label of the pressed button, which is also its element id. An empty string matches
  // no label, so the buttons show.
  const [asked, setAsked] = useState('');
  // The question and the action use the same value, so the year confirmed is the year applied.
  const year = new Date().getUTCFullYear();
  const dates = `${people.length} selected date(s)`;
  const moves = [
    {
      label: 'Shift year -1',
      question: `Shift ${dates} by -1 year?`,
      run: () => runPeopleAction({ ...bulkActions.shiftYear(people, -1), caught }),
    },
    {
      label: 'Shift year +1',
      question: `Shift ${dates} by +1 year?`,
      run: () => runPeopleAction({ ...bulkActions.shiftYear(people, 1), caught }),
    },
    {
      label: 'Align to this year',
      question: `Align ${dates} to ${year}?`,
      run: () => runPeopleAction({ ...bulkActions.alignYear(people, year), caught }),
    },
  ];

  const move = moves.find(({ label }) => label === asked);
  if (move) {
    return (
      <InlineConfirm
        question={`${move.question} Duplicates will be skipped.`}
        busy={busy}
        onConfirm={async () => {
          // After a failure asked is unchanged and the question stays. If caught has taken 4 of 10
          // people out of the selection, it then asks about 6 dates.
          if (await move.run()) onDone();
        }}
        openerId={asked}
        onCancel={() => setAsked('')}
      />
    );
  }
  return moves.map(({ label }) => (
    <Button
      key={label}
      id={label}
      disabled={busy}
      className={SECONDARY_BUTTON_CLASS}
      onClick={() => setAsked(label)}
    >
      {label}
    </Button>
  ));
}
