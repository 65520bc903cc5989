/*
 * Finishes connecting Slack after the consent page. The query decides the first status; with a
 * code and a state, the two are exchanged once and the result becomes the new status. Success
 * leads back to the account after a short wait, while the other outcomes stay on the page with a
 * link.
 */
import { useEffect, useRef, useState } from 'react';
import { Link, useNavigate, useSearchParams } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { TaskPage } from '../../../components/site/TaskPage.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useOnceVerified } from '../../../hooks/useOnceVerified.ts';
import { handleSlackCallback } from '../../../utils/notifications/slack.ts';
import { SLACK_AVAILABLE } from '../../../utils/site/slack.ts';

/**
 * Already has a query, so additions start with `&`.
 */
const accountPath = '/account?tab=notifications';

/**
 * The success body is empty because `exchange` always supplies one that names the channel.
 */
const texts = {
  processing: { title: 'Connecting Slack…', body: 'This takes a few seconds.' },
  success: { title: 'Slack is connected', body: '' },
  declined: {
    title: 'Slack was not connected',
    body: 'You can connect Slack any time from your account.',
  },
  start: {
    title: 'Connect Slack from your account',
    body: 'Log in to Tivalune, open Account, and choose Connect Slack. Slack then asks which channel to use.',
  },
  unavailable: {
    title: 'Slack reminders are not offered',
    body: 'Tivalune sends reminders by email today.',
  },
  error: { title: 'Slack was not connected', body: 'Try again from your account.' },
};

/**
 * A non-empty `body` replaces the standard text of the status.
 */
type State = { status: keyof typeof texts; body?: string };

/**
 * The order matters: an error wins over a code, so `?error=access_denied` is declined. A code
 * without a state is not exchanged and leads to `start`, as does opening the page without a query
 * while Slack is available.
 */
function firstStatus(query: URLSearchParams): State['status'] {
  if (query.get('error')) return 'declined';
  if (query.get('code')) return query.get('state') ? 'processing' : 'start';
  return SLACK_AVAILABLE ? 'start' : 'unavailable';
}

/**
 * Returns a whole state, so that its result can go straight to `setState`. Channel and team are
 * optional: `team` and `Acme` give "#team in Acme", and without them it says "the channel you
 * chose".
 */
async function exchange(query: URLSearchParams, onceVerified: string): Promise<State> {
  const result = await handleSlackCallback(query.get('code') ?? '', query.get('state') ?? '');
  if (!result.success) return { status: 'error', body: result.error };
  const channel = result.channel ? `#${result.channel}` : 'the channel you chose';
  const team = result.team ? ` in ${result.team}` : '';
  const body = `Reminders will be posted to ${channel}${team}${onceVerified}. Taking you back to your account.`;
  return { status: 'success', body };
}

/** Where Slack redirects after its consent page. */
export default function SlackCallback() {
  const [query] = useSearchParams();
  const navigate = useNavigate();
  const onceVerified = useOnceVerified();
  // The status is taken from the query at the first render and kept, so removing the query below
  // does not change it.
  const [{ status, body }, setState] = useState<State>({ status: firstStatus(query) });
  // A ref, because setting it must not draw again and must be seen at once by the next run of the
  // effect.
  const started = useRef(false);

  // Without a dependency list this runs after each render; the ref lets only the first one
  // through.
  useEffect(() => {
    if (started.current) return; // The code works only once.
    started.current = true;
    // Keeps the code out of the history and of error reports.
    if (query.toString()) navigate('/slack-callback', { replace: true });
    // `query` is still the one from this render, so the code and state can be read although the
    // address has been replaced.
    if (status === 'processing') exchange(query, onceVerified).then(setState);
  });

  useEffect(() => {
    if (status !== 'success') return;
    // The third argument is passed on to `navigate`. The added parameter makes the Slack section
    // show its notice.
    const timer = setTimeout(navigate, 2500, `${accountPath}&slackConnected=true`);
    // Someone who follows the link before the 2.5 seconds are up is not sent on a second time.
    return () => clearTimeout(timer);
  }, [status, navigate]);

  // A failure is announced as an alert, the other states as a status.
  return (
    <TaskPage
      title={texts[status].title}
      busy={status === 'processing'}
      daysAway={status === 'success' ? 0 : 1}
    >
      <SEO
        title="Slack connection"
        description="Slack connection status for your Tivalune account."
        path="/slack-callback"
        noIndex
      />
      <div className="grid gap-5 text-center text-balance">
        <p role={status === 'error' ? 'alert' : 'status'}>{body || texts[status].body}</p>
        {status !== 'processing' && (
          <Link to={accountPath} className={PRIMARY_BUTTON_CLASS}>
            Go to your account
          </Link>
        )}
      </div>
    </TaskPage>
  );
}
