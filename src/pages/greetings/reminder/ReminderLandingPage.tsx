/*
 * Opens the reminder named in the address and picks the screen for its state. The event's id comes
 * from the path, the action and the day from the query, and a message chosen elsewhere from the
 * router state. Together with the signed-in user, the id, day and action go to useReminder, whose
 * status selects between loading, missing, unreachable and the actual steps. ReminderSteps then
 * takes over editing and sending, and is mounted afresh when the reminder's key or turn changes.
 */
import { useEffect } from 'react';
import { Link, useLocation, useParams, useSearchParams } from 'react-router';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { isRecord } from '#rules/untrusted.ts';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { ToastRegion } from '../../../components/ui/ToastRegion.tsx';
import { rememberReturnPath } from '../../../utils/account/login/returnPath.ts';
import { startSession } from '../../../utils/account/session.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { ReminderFrame } from './ReminderFrame.tsx';
import { ReminderSteps } from './ReminderSteps.tsx';
import { useReminder } from './useReminder.ts';

/** A message that was picked on another page for this reminder. */
function pickedMessage(state: unknown): string {
  // Router state has no checked type, so each level is tested before it is read. Anything of
  // another shape gives an empty string, which means that nothing was picked.
  const chosen = isRecord(state) && state.chosenMessage;
  const text = isRecord(chosen) && typeof chosen.text === 'string' ? chosen.text : '';
  // A message over the limit is dropped whole, not cut off in the middle of a sentence. The length
  // is taken after trimming, so a text at exactly the limit still fits with a line break behind
  // it.
  return text.trim().length <= READY_MESSAGE_MAX_LENGTH ? text.trim() : '';
}

/** The page that reminders link to: the date, with a message ready to send. */
export default function ReminderLandingPage() {
  return (
    <>
      <Reminder />
      {/* A message for the last person may fail while the next one's reminder is open. */}
      <ToastRegion key={useAuth().currentUser?.uid} />
    </>
  );
}

function Reminder() {
  const { eventId = '' } = useParams();
  const [search] = useSearchParams();
  // A missing parameter becomes an empty string, so the code below can compare it without a test
  // for null.
  const action = search.get('action') ?? '';
  const on = search.get('on') ?? '';
  const picked = pickedMessage(useLocation().state);
  const { known, currentUser } = useAuth();
  useEffect(startSession, []);
  // The hook has to run before the returns below, so it also gets called without a user, and then
  // with an undefined uid.
  const { key, load, retry } = useReminder({ uid: currentUser?.uid, eventId, on, action });

  // The test for known comes first: until the sign-in state is settled, a missing user means
  // Loading and not SignedOut. Otherwise a signed-in user could briefly see the request to log in.
  if (known && !currentUser) return <SignedOut />;
  if (!currentUser || load.status === 'loading') return <Loading />;
  if (load.status === 'missing') return <Missing />;
  if (load.status === 'unreachable') return <Unreachable onRetry={retry} />;
  // The returns above have ruled out the other statuses, so load holds a reminder from here on. A
  // new status would need its own return before this line.
  const { reminder } = load;
  const { turn } = reminder;
  // A changed key discards the state inside ReminderSteps, such as the typed sender, the current
  // step and what was just sent. The action from the link counts for turn 0; on a later turn it is
  // empty, so a link with "send" does not open the confirm step again.
  return (
    <ReminderSteps
      key={`${key} ${turn}`}
      user={currentUser}
      reminder={reminder}
      action={turn === 0 ? action : ''}
      picked={picked}
    />
  );
}

function Loading() {
  return (
    <ReminderFrame title="Loading your reminder" busy>
      <div aria-hidden className="grid gap-5">
        <div className="h-44 rounded-control bg-mist" />
        <div className="h-13 w-44 rounded-control bg-mist" />
      </div>
    </ReminderFrame>
  );
}

function Missing() {
  return (
    <ReminderFrame title="We could not find this reminder">
      <p>
        It may have been deleted, or it belongs to a different account. Your saved dates are on the
        Dates page.
      </p>
      <Link to="/events" className={`${LARGE_PRIMARY_BUTTON_CLASS} mt-6`}>
        See all your dates
      </Link>
    </ReminderFrame>
  );
}

function Unreachable({ onRetry }: { onRetry: () => void }) {
  return (
    <ReminderFrame title="We could not load this reminder">
      <p role="alert">
        Tivalune could not reach the internet. Your reminder is still saved. Check your connection,
        then try again.
      </p>
      <button type="button" className={`${LARGE_PRIMARY_BUTTON_CLASS} mt-6`} onClick={onRetry}>
        Try again
      </button>
    </ReminderFrame>
  );
}

function SignedOut() {
  const { pathname, search } = useLocation();
  // The query is part of the path, so the action and the day survive the login. Encoding keeps its
  // "?" and "&" inside the single returnTo parameter. The same place is also put in the router
  // state and remembered on click.
  const path = pathname + search;
  return (
    <ReminderFrame title="Log in to see this reminder">
      <p>Reminder details stay private to your account. Log in and we will bring you back here.</p>
      <div className="mt-6 flex flex-wrap gap-3">
        <Link
          to={`/login?returnTo=${encodeURIComponent(path)}`}
          state={{ from: { pathname, search } }}
          className={LARGE_PRIMARY_BUTTON_CLASS}
          onClick={() => rememberReturnPath(path)}
        >
          Log in
        </Link>
        <Link
          to="/greeting-generator"
          className={`${SECONDARY_BUTTON_CLASS} min-h-13 max-sm:w-full`}
        >
          Browse message ideas
        </Link>
      </div>
    </ReminderFrame>
  );
}
