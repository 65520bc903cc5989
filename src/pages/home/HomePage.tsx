/*
 * Decides what the dashboard shows: a loading or verification page, the empty state with the
 * first-date form, or the list of dates with an optional receipt and add form. The choice follows
 * from the loaded events, the URL, a draft typed before sign-up and what was saved during this
 * mount. Saving a date clears the draft and, while the form is open, strips the form's parameters
 * from the URL. Effects that report the visit or take up a link wait until the page is past
 * loading and the verification gate.
 */
import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useEvents } from '../../components/dates/EventsProvider.tsx';
import { LoadingDates } from '../../components/dates/LoadingDates.tsx';
import { SEO } from '../../components/head/SEO.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { SECONDARY_BUTTON_CLASS, WORKSPACE_PAGE_CLASS } from '../../components/ui/styles.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { needsEmailVerification } from '../../utils/account/userChecks.ts';
import {
  type FirstDatePick,
  type FirstDatePreset,
  findFirstDatePick,
  firstDatePreset,
} from '../../utils/firstDate/firstDatePicks.ts';
import {
  clearPendingFirstDate,
  firstDateStart,
  type PendingFirstDate,
  readPendingFirstDate,
} from '../../utils/firstDate/pendingFirstDate.ts';
import { useFirstDateFunnel } from '../../utils/firstDate/useFirstDateFunnel.ts';
import { trackRetentionAction } from '../../utils/people/retention.ts';
import { FirstDateReceipt } from './FirstDateReceipt.tsx';
import { useFieldFocus } from './FirstDateStart.tsx';
import { FirstDateZeroState } from './FirstDateZeroState.tsx';
import { QuickAddDateForm } from './QuickAddDateForm.tsx';
import { UpcomingDates } from './UpcomingDates.tsx';
import type { AddedDate } from './useQuickAdd.ts';
import { VerifyEmailBanner } from './VerifyEmailBanner.tsx';
import { readVisit } from './visit.ts';

/** The form for one more date, what it begins with, and the chip that opened it. */
type Adding = {
  /**
   * All fields may be missing: an empty object opens a plain form, whereas undefined in the state
   * means that no form is open.
   */
  preset?: FirstDatePreset;
  pending?: PendingFirstDate;
  pick?: FirstDatePick;
  /**
   * Gets the focus back when the form is closed.
   */
  chip?: HTMLElement;
};

/** The dashboard: which dates come next, and what is ready for them. */
export default function HomePage() {
  const { search, hash, key } = useLocation();
  const navigate = useNavigate();
  const { currentUser } = useAuth();
  const { events, loading, error, refreshEvents } = useEvents();
  const uid = currentUser?.uid ?? '';
  const visit = readVisit(search);
  const needsVerification = needsEmailVerification(currentUser);
  const focusField = useFieldFocus();
  // Keeps the same function until the user changes, so children can depend on it.
  const record = useCallback(
    (name: string, details?: Record<string, unknown>) => trackRetentionAction(uid, name, details),
    [uid],
  );

  /** Typed before signing up, until it is saved. */
  const [pending, setPending] = useState(readPendingFirstDate);
  // Follows both the URL and the draft, so clearing the draft changes what the form starts from.
  const start = firstDateStart(search, pending);
  /** The visit in which the form for the first date was begun: it stays until it is saved. */
  const [begun, setBegun] = useState<string>();
  // Covers the gap between a save and the reload of the events, when the list can still be empty.
  const [savedHere, setSavedHere] = useState(false);
  const [receipt, setReceipt] = useState<AddedDate>();
  const [usedPicks, setUsedPicks] = useState<string[]>([]);
  const [adding, setAdding] = useState<Adding>();

  // Keep the first-date form mounted while the dates reload or fail to load.
  const [hasLoaded, setHasLoaded] = useState(false);
  // Setting state during render makes React render again at once; the test of hasLoaded keeps this
  // from looping.
  if (!hasLoaded && !loading && !error) setHasLoaded(true);

  const hasNone = events.length === 0 && !savedHere;
  // With 0 events and nothing saved here this is true. After a first save the events may number 1,
  // yet a matching begun keeps it true until the receipt is set.
  const isEmpty = hasLoaded && !receipt && (hasNone || begun === key);
  // Any one of these lets an unverified user past the gate, so they can save a date first. Someone
  // unverified with dates, no draft and an ordinary visit is held back.
  const opensForm = visit.isActivation || savedHere || isEmpty || pending !== undefined;
  const isGated = needsVerification && !opensForm;
  const isOpen = hasLoaded && !isGated;

  // The first match names the entry: a draft outranks an activation visit, which outranks a link
  // with an occasion.
  const funnel = useFirstDateFunnel({
    active: isOpen && (isEmpty || pending !== undefined),
    entry: pending
      ? 'typed_before_sign_in'
      : visit.isActivation
        ? 'post_signup'
        : start.occasion
          ? 'link'
          : 'dashboard',
    surface: pending?.surface,
    signedIn: true,
    record,
  });

  // An effect event sees the latest state without being a dependency, so the link is taken up when
  // the page opens and not on every change of state.
  const takeUpLink = useEffectEvent(() => {
    const { pick, occasion } = start;
    if (!occasion) return;
    // With dates already there, the form opens beside the list and the link is dropped at once. In
    // the empty state the form is on screen anyway, and the link stays until a date is saved.
    if (!isEmpty) {
      setAdding({ preset: firstDatePreset(pick, occasion, 'link'), pending, pick });
      leaveLink();
    }
    const details = { who: pick?.key ?? null, add: occasion.key, hasDates: !isEmpty };
    record('first_date_link_opened', details);
    // A draft has its values filled in, so the focus isn't moved to a field.
    if (!pending) focusField(pick, 300);
  });
  useEffect(() => {
    if (isOpen) takeUpLink();
  }, [isOpen]);

  const land = useEffectEvent((eventCount: number) => {
    if (!visit.isActivation) return;
    const strategy = 'value_first_activation';
    record(visit.landsAs, { source: visit.source, eventCount, strategy });
  });
  // Runs again when the number of events changes, so an activation visit is passed on with the new
  // count.
  useEffect(() => {
    if (isOpen) land(events.length);
  }, [isOpen, events.length]);

  /**
   * A link to the form is done once the first date is saved: after a log-out it would ask for one, as if
   * none were there.
   */
  function leaveLink() {
    const query = new URLSearchParams(search);
    // Skips the navigation when there is nothing to remove, since navigating would also change the
    // location key.
    if (!query.has('add')) return;
    query.delete('add');
    query.delete('who');
    // For example, 'add=birthday&who=someone&a=1' becomes 'a=1'. Replacing the entry keeps the
    // Back button from returning to the form link.
    navigate({ search: String(query), hash }, { replace: true });
  }

  // Here isOpen is the argument that the form passes and hides the page's own flag of that name.
  // The state is updated either way; just the change of URL depends on it.
  function noteSaved({ relationship }: AddedDate, isOpen: boolean) {
    const pick = findFirstDatePick(relationship);
    setPending(undefined);
    setSavedHere(true);
    // A relationship that matches no pick leaves the list as it is, so no chip is withdrawn for
    // it.
    if (pick) setUsedPicks((now) => [...now, pick.key]);
    if (isOpen) leaveLink();
  }

  function close() {
    // Read before the state is cleared, as the chip is part of it.
    const chip = adding?.chip;
    setAdding(undefined);
    // The timeout lets the page render without the form first. If the chip has left the page, for
    // instance because its pick is now used, the focus goes to the first remaining chip or the add
    // button.
    setTimeout(() => {
      const next = '[aria-labelledby="another-date-heading"] button, #add-date';
      (chip?.isConnected ? chip : document.querySelector<HTMLElement>(next))?.focus();
    });
  }

  if (isGated) {
    // While loading, the title stays undefined and Page falls back to its default. A failed load
    // still shows the verification page instead of loading forever.
    return (
      <Page title={hasLoaded || error ? 'Verify email' : undefined}>
        {hasLoaded || error ? <VerifyPage count={events.length} /> : <LoadingDates />}
      </Page>
    );
  }

  // Hidden while a retry is loading, so the old error doesn't stand beside it.
  const loadError = error && !loading && (
    <Message tone="error" className="mb-8">
      {error}{' '}
      <button type="button" className="underline underline-offset-4" onClick={refreshEvents}>
        Try again
      </button>
    </Message>
  );
  // onBegun and onPick both store the current location key, which keeps this branch in place while
  // the user is typing.
  if (isEmpty) {
    return (
      <>
        <SEO title="Dashboard" path="/home" noIndex />
        <FirstDateZeroState
          visit={visit}
          {...start}
          pending={pending}
          funnel={funnel}
          record={record}
          onBegun={() => setBegun(key)}
          onPick={() => {
            clearPendingFirstDate();
            setPending(undefined);
            setBegun(key);
          }}
          onSaved={(saved, isOpen) => {
            noteSaved(saved, isOpen);
            if (isOpen) setReceipt(saved);
          }}
        />
        <div className="mx-auto box-content max-w-lg px-gutter py-8 empty:hidden">
          {loadError}
          <VerifyEmailBanner compact />
        </div>
      </>
    );
  }

  // While the receipt is shown, onAdd is withheld because the receipt's chips open the form
  // instead. The form is keyed by its preset, so another chip mounts a fresh one, and it gets the
  // funnel only while a draft is pending.
  return (
    <Page>
      {loadError}
      {receipt && (
        <FirstDateReceipt
          saved={receipt}
          usedPicks={usedPicks}
          pickKey={adding?.pick?.key}
          record={(name, details) =>
            record(name, { source: visit.source, ...visit.origin, ...details })
          }
          onPick={(pick, chip) => {
            setAdding({ preset: firstDatePreset(pick), pick, chip });
            record('another_date_pick_chosen', { pick: pick.key });
            focusField(pick, 50, chip);
          }}
        />
      )}
      {needsVerification && (
        <div className="mb-12">
          <VerifyEmailBanner compact={receipt !== undefined} />
        </div>
      )}
      <UpcomingDates
        events={events}
        loading={loading}
        failed={Boolean(error)}
        record={record}
        onAdd={
          receipt
            ? undefined
            : () => {
                setAdding({});
                focusField(undefined, 50);
              }
        }
        form={
          adding && (
            <>
              <QuickAddDateForm
                key={adding.preset?.key}
                preset={adding.preset ?? firstDatePreset(undefined)}
                pending={adding.pending}
                funnel={pending && funnel}
                record={record}
                onSaved={noteSaved}
              />
              <button type="button" className={`${SECONDARY_BUTTON_CLASS} mt-3`} onClick={close}>
                Close
              </button>
            </>
          )
        }
      />
    </Page>
  );
}

function Page({ title = 'Dashboard', children }: { title?: string; children: ReactNode }) {
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title={title} path="/home" noIndex />
      {children}
    </div>
  );
}

/** Withholds the dates until the user's e-mail address is verified. */
function VerifyPage({ count }: { count: number }) {
  // With a count of 0 the line about kept dates is left out, as there is nothing to reassure the
  // user about.
  return (
    <div className="mx-auto max-w-2xl">
      <VerifyEmailBanner titleAs="h1" />
      {count > 0 && (
        <p className="mt-6 text-center text-ink-soft">
          {count === 1
            ? 'Your saved date is kept. You will see it here once your email is verified.'
            : 'Your saved dates are kept. You will see them here once your email is verified.'}
        </p>
      )}
    </div>
  );
}
