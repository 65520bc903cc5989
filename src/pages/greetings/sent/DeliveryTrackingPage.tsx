/*
 * Shows the signed-in user's e-mailed messages, with totals above and one row for each send below.
 * The page narrows the saved greetings to e-mailed ones and picks between an error, a loading
 * state, an empty state and `Sends`. `Sends` derives its figures, filter chips and rows from that
 * one list on each render, so the chosen filter is the only state kept here. Failed sends stay in
 * the list but don't count in the totals.
 */
import { useState } from 'react';
import { Link } from 'react-router';
import { LoadingMessages } from '../../../components/greetings/LoadingMessages.tsx';
import { SEO } from '../../../components/head/SEO.tsx';
import { ChipGroup } from '../../../components/ui/ChipGroup.tsx';
import { LongList } from '../../../components/ui/LongList.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../../components/ui/styles.ts';
import { useGreetings } from '../../../hooks/useGreetings.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import type { Greeting } from '../../../utils/greetings/savedGreetings.ts';
import {
  emailSendStatus,
  isEmailedGreeting,
  trackingOf,
} from '../../../utils/greetings/sendStatus.ts';
import {
  isTrackableSend,
  sentSummary,
  trackingNote,
} from '../../../utils/greetings/sentSummary.ts';
import { SentMessage } from './SentMessage.tsx';

/**
 * A queued send passes too, since only the `failed` status is ruled out. The totals therefore
 * include messages that are still on their way.
 */
const hasArrived = (send: Greeting) => emailSendStatus(send) !== 'failed';

/**
 * The keys are the chip values that `Sends` keeps as `chosen`, and their order here is the order
 * of the chips. `all` must stay, because it is the first choice and the fallback when a chip is
 * cleared.
 */
const filters: Record<string, { label: string; fits: (send: Greeting) => boolean }> = {
  all: { label: 'All', fits: () => true },
  opened: { label: 'Opened', fits: (send) => trackingOf(send).opens > 0 },
  unopened: {
    label: 'Not opened yet',
    // Zero opens means something only if an open could have been recorded, so failed and
    // untrackable sends are left out. They still appear under `All`.
    fits: (send) => hasArrived(send) && isTrackableSend(send) && trackingOf(send).opens === 0,
  },
  clicked: { label: 'Clicked', fits: (send) => trackingOf(send).clicks > 0 },
};
const options = Object.entries(filters).map(([value, { label }]) => ({ value, label }));

/** A list this short needs no filters. */
const mostWithoutFilters = 5;

/** Lists the messages that the user e-mailed from the app, with their delivery status. */
export default function DeliveryTrackingPage() {
  const { currentUser } = useAuth();
  const { greetings, error } = useGreetings(currentUser?.uid);
  // Stays undefined until the greetings have loaded, which the page needs to tell loading from an
  // empty list. An error is checked before both, so it replaces the list even if there is one.
  const sends = greetings?.filter(isEmailedGreeting);
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO
        title="Sent messages"
        description="See which of the messages you emailed with Tivalune were opened or clicked."
        path="/delivery-tracking"
        noIndex
      />
      <div className="flex flex-wrap items-end gap-x-6 gap-y-4">
        <div>
          <h1 className="font-letter text-3xl">Sent messages</h1>
          <p className="mt-2 text-ink-soft">
            See which of your emailed messages were opened or clicked.
          </p>
        </div>
        {sends && sends.length > 0 && (
          <Link to="/greetings" className={`${SECONDARY_BUTTON_CLASS} sm:ml-auto`}>
            Write a message
          </Link>
        )}
      </div>
      {error ? (
        <Message tone="error" className="mt-8">
          {error}
        </Message>
      ) : !sends ? (
        <Loading />
      ) : sends.length === 0 ? (
        <NothingSent />
      ) : (
        <Sends sends={sends} />
      )}
    </div>
  );
}

/**
 * The grey blocks stand in for the summary and three rows. They are hidden from screen readers,
 * while `LoadingMessages` sits outside the hidden part.
 */
function Loading() {
  return (
    <div className="mt-9">
      <LoadingMessages />
      <div aria-hidden className="mt-6 grid gap-6">
        <div className="h-24 rounded-card bg-mist" />
        {[1, 2, 3].map((row) => (
          <div key={row} className="h-20 rounded-control bg-mist" />
        ))}
      </div>
    </div>
  );
}

function NothingSent() {
  return (
    <section className="sky-dusk relative mt-9 overflow-hidden rounded-card px-gutter py-section text-center">
      <span aria-hidden className="moon absolute left-1/2 top-8 size-96 -translate-x-1/2" />
      <div className="relative">
        <h2 className="font-letter text-2xl">No messages sent yet</h2>
        <p className="mx-auto mt-3 max-w-sm">
          When you email a message from Tivalune, it shows up here with whether it was opened.
        </p>
        <Link to="/greetings" className={`${PRIMARY_BUTTON_CLASS} mt-6`}>
          Write a message
        </Link>
      </div>
    </section>
  );
}

/**
 * Gets at least one send, as the page shows `NothingSent` for an empty list.
 */
function Sends({ sends }: { sends: Greeting[] }) {
  const [chosen, setChosen] = useState('all');
  // The summary leaves out failed sends, while the list below uses all of `sends`. With 6 sends of
  // which 1 failed, the summary is made from 5 and `All` lists 6.
  const summary = sentSummary(sends.filter(hasArrived));
  const { total, tracked, opened, clicked, unopened, openRate, clickRate, totalOpens } = summary;
  // Counts failed sends too, as they take up rows: 5 sends show no chips, 6 do. Without a tracked
  // send the chips would have no opens or clicks to sort by, so they stay away at any length.
  const hasFilters = sends.length > mostWithoutFilters && tracked > 0;
  // Ignores `chosen` while the chips are hidden. Otherwise a list that shrinks to 5 could stay
  // filtered with no chip left to undo it.
  const shown = hasFilters ? sends.filter((send) => filters[chosen]?.fits(send)) : sends;
  // With nothing tracked only `Sent` remains, without a caption, so that missing tracking doesn't
  // read as a 0% open rate.
  const figures = [
    { label: 'Sent', figure: total, caption: tracked > 0 && `${totalOpens} total opens` },
    ...(tracked > 0
      ? [
          { label: 'Opened', figure: opened, caption: `${openRate}% open rate` },
          { label: 'Clicked', figure: clicked, caption: `${clickRate}% click rate` },
          { label: 'Not opened yet', figure: unopened, caption: 'of the sends we can track' },
        ]
      : []),
  ];
  const note = trackingNote(summary);
  return (
    <>
      <dl className="mt-9 grid grid-cols-2 gap-x-6 gap-y-7 border-y border-line py-6 lg:grid-cols-4">
        {figures.map(({ label, figure, caption }) => (
          <div key={label}>
            <dt className="text-sm font-semibold">{label}</dt>
            <dd className="mt-1 font-letter text-3xl">{figure}</dd>
            {caption && <dd className="mt-1 text-sm text-ink-soft">{caption}</dd>}
          </div>
        ))}
      </dl>
      {note && <p className="mt-4 max-w-prose text-sm text-ink-soft">{note}</p>}
      <section className="mt-12">
        <h2 className="font-letter text-2xl">Your sends</h2>
        {hasFilters && (
          <ChipGroup
            label="Show"
            options={options}
            value={chosen}
            onChange={(value = 'all') => setChosen(value)}
            className="mt-4"
          />
        )}
        {shown.length === 0 ? (
          <p className="mt-6">No messages match this filter.</p>
        ) : (
          <LongList label="Your sends" items={shown} className="mt-4 border-b border-line">
            {(send) => <SentMessage send={send} />}
          </LongList>
        )}
      </section>
    </>
  );
}
