/*
 * Works out where a sign-in should lead and how the screen explains it. `readLoginTargets` gathers
 * return paths from the router state, the URL and an earlier visit, plus any pending date. The
 * other functions turn that result into a sentence or an analytics label. The sources rank
 * differently by use: router state comes first for the destination, the URL first for the wording.
 */
import type { Location } from 'react-router';
import { isRecord } from '#rules/untrusted.ts';
import {
  isReminderPath,
  postAuthDestination,
  readReturnPath,
  sanitizeReturnPath,
} from '../../../utils/account/login/returnPath.ts';
import { firstDateTargetPhrase } from '../../../utils/firstDate/firstDatePicks.ts';
import {
  type PendingFirstDate,
  pendingFirstDateLabel,
  readPendingFirstDate,
} from '../../../utils/firstDate/pendingFirstDate.ts';

/** Where to go after sign-in: from the URL, the router state or an earlier visit. */
export type LoginTargets = {
  /** The target in the current URL. */
  given: string;
  /** The target that the screen may mention. */
  named: string;
  /**
   * Undefined if no date is waiting.
   */
  pending?: PendingFirstDate;
  /**
   * A function, because whether the account is new is known only after sign-in.
   */
  destination: (isNewUser: boolean) => string;
};

export function readLoginTargets({
  search,
  state,
}: Pick<Location, 'search' | 'state'>): LoginTargets {
  const query = new URLSearchParams(search);
  // Missing or misshapen state becomes `{}`, whose three absent parts join to an empty string. A
  // lone pathname of `/events` gives just `/events`.
  const from = isRecord(state) && isRecord(state.from) ? state.from : {};
  const parts = [from.pathname, from.search, from.hash];
  const linked = sanitizeReturnPath(parts.map((part) => part ?? '').join(''));
  const queried = sanitizeReturnPath(query.get('returnTo'));
  const remembered = readReturnPath();
  const pending = readPendingFirstDate();
  // `given` leaves out the remembered path, so that `LoginPage` stores only what this visit
  // brought.
  return {
    given: linked || queried,
    named: queried || linked || remembered,
    pending,
    destination(isNewUser) {
      // Takes the first non-empty target, skipping reminders for new users: of `/reminder/abc` and
      // `/events` they get `/events`. If none fits, `from` is undefined and `postAuthDestination`
      // has to choose without it.
      const targets = [linked, queried, remembered];
      return postAuthDestination({
        from: targets.find((target) => target && !(isNewUser && isReminderPath(target))),
        isNewUser,
        signupSource: query.get('utm_source') ?? '',
        pendingLink: pending?.link,
      });
    },
  };
}

/**
 * The host is a dummy, needed because `URL` can't parse a bare path. Parsing finds the parameter
 * in any position, as in `/account?x=1&slack=add`.
 */
const asks = (path: string, key: string, value: string) => {
  const { pathname, searchParams } = new URL(path || '/', 'http://tivalune.invalid');
  return pathname === '/account' && searchParams.get(key) === value;
};

const places: Record<string, string> = {
  '/events': 'your dates',
  '/contacts': 'your people',
  '/account': 'your account',
  '/home': 'your dashboard',
};

/**
 * Special cases come before the table: `/account?tab=notifications#top` is cut to `/account` for
 * the lookup and would otherwise be called "your account". An empty result means that no sentence
 * is shown, as for a reminder at sign-up, where new users aren't sent.
 */
function placeName(path: string, isLogin: boolean): string {
  if (!path) return '';
  if (asks(path, 'tab', 'notifications')) return 'your notification settings';
  if (isReminderPath(path)) return isLogin ? 'this reminder' : '';
  return places[path.replace(/[?#].*/, '')] ?? 'your Tivalune page';
}

/** The date entered before sign-up, which is saved with the new account. */
export function savePhrase({ named, pending }: LoginTargets): string {
  // A pending date is mentioned only if the visitor has no target or one that is itself about a
  // first date.
  const fits = !named || firstDateTargetPhrase(named);
  return pending && fits ? pendingFirstDateLabel(pending) : '';
}

/** Explains why the visitor is asked to log in. */
export function loginContextLine(targets: LoginTargets, isLogin: boolean): string {
  const { named } = targets;
  // The first non-empty phrase wins, so a pending date comes before the link that led to it.
  const action =
    savePhrase(targets) ||
    firstDateTargetPhrase(named) ||
    (asks(named, 'slack', 'add') && 'add Tivalune to Slack');
  if (action) return `${isLogin ? 'Log in' : 'Sign up'} to ${action}.`;
  const place = placeName(named, isLogin);
  return place && `${isLogin ? 'Log in' : 'Create your account'} to continue to ${place}.`;
}

/** The reason for signing in, for funnel analytics. */
export function signupIntent({ named, pending }: LoginTargets): string {
  // The order matters, as the first match is the label. Unlike in `savePhrase`, a pending date
  // counts here whatever the target is.
  if (pending) return 'first_date_typed';
  if (!named) return 'none';
  if (firstDateTargetPhrase(named)) return 'first_date_link';
  if (asks(named, 'slack', 'add')) return 'slack';
  if (isReminderPath(named)) return 'reminder';
  if (asks(named, 'tab', 'notifications')) return 'email_settings';
  // The name must end or be followed by `/`, `?` or `#`, so `/invite?x=1` matches and `/invites`
  // doesn't.
  return /^\/invite([/?#]|$)/.test(named) ? 'invite' : 'app_page';
}
