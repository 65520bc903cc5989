/*
 * Lets an account connect, test and disconnect Slack reminders. The stored integration goes
 * through `slackState`, which decides the sentence, the names shown and whether connecting is
 * offered; the buttons then go through one `run` function that shares the notice, error and
 * running state. A request can also arrive in the URL: `slack=add` starts a connection, and
 * `slackConnected=true` brings the notice of a finished one.
 */
import { useEffect, useRef, useState } from 'react';
import { Link, useSearchParams } from 'react-router';
import { useUserProfile } from '../../../components/account/UserProfileProvider.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { Modal } from '../../../components/ui/Modal.tsx';
import {
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  TEXT_LINK_CLASS,
} from '../../../components/ui/styles.ts';
import { useOnceVerified } from '../../../hooks/useOnceVerified.ts';
import {
  connectSlack,
  disconnectSlack,
  testSlackNotification,
} from '../../../utils/notifications/slack.ts';
import { SLACK_AVAILABLE } from '../../../utils/site/slack.ts';
import { Section } from './Section.tsx';
import { slackState } from './slackState.ts';
import { useQueryRequest } from './useQueryRequest.ts';

/**
 * The keys are also the values of `running`, so a new action needs an entry here before a button
 * can start it.
 */
const actions = { connect: connectSlack, test: testSlackNotification, disconnect: disconnectSlack };

export function SlackReminderSection() {
  const { userData, loading } = useUserProfile();
  const integration = userData?.slackIntegration;
  const onceVerified = useOnceVerified();
  const { status, channel, workspace, sentence, canConnect } = slackState(integration, {
    onceVerified,
  });
  // This is read for the first render only, as the initial state. Later changes to the URL neither
  // bring the notice back nor clear it.
  const [query] = useSearchParams();
  const [notice, setNotice] = useState<'connected' | 'already' | 'test' | undefined>(
    query.get('slackConnected') === 'true' ? 'connected' : undefined,
  );
  // The action under way, or undefined when idle. It picks the busy label and disables the buttons
  // made by `button`.
  const [running, setRunning] = useState<keyof typeof actions>();
  const [error, setError] = useState('');
  const [confirming, setConfirming] = useState(false);
  const section = useRef<HTMLElement>(null);

  // Clears the last outcome first, so an old error or notice never stands beside a running action.
  // A failure is expected as a result with `success` false.
  async function run(action: keyof typeof actions) {
    setError('');
    setNotice(undefined);
    setRunning(action);
    const result = await actions[action]();
    // Of the three actions only a test reports success here. After the others, the section changes
    // when the stored integration does.
    if (!result.success) setError(result.error || 'Something went wrong. Try again in a minute.');
    else if (action === 'test') setNotice('test');
    setRunning(undefined);
  }

  // Answers `slack=add` in the URL. A connection that Slack has stopped accepting still has
  // `canConnect` true, so it is connected again and not reported as present.
  function add() {
    section.current?.scrollIntoView({ block: 'center' });
    if (canConnect) run('connect');
    else setNotice('already');
  }
  // Waits for the profile: while it loads there is no integration, the status is `none`, and a
  // connected account would be sent to connect a second time.
  useQueryRequest('slack', 'add', add, SLACK_AVAILABLE && !loading);

  // The section is last on the page, where the notice of a new connection would go unseen.
  useEffect(() => {
    // Only this notice scrolls. The others follow a click here or `add`, which has scrolled
    // already.
    if (notice === 'connected') section.current?.scrollIntoView();
  }, [notice]);

  // One running action disables them all, so two cannot overlap from these buttons.
  const button = (label: string, onClick: () => void) => (
    <Button className={SECONDARY_BUTTON_CLASS} disabled={Boolean(running)} onClick={onClick}>
      {label}
    </Button>
  );
  // A stored integration is enough for the second wording, whatever its status.
  const connectLabel = integration ? 'Connect again' : 'Connect Slack';
  // Built on each render, so the texts name the channel as it is now and not as it was when the
  // notice was set.
  const notices = {
    connected: (
      <>
        <p>
          Slack is connected. Reminders will be posted to {channel}
          {onceVerified}.
        </p>
        <p className="mt-1">
          Next: choose Send a test to see what the channel will see, then save the birthdays and
          work anniversaries you want the team reminded about.{' '}
          <Link to="/home" className={TEXT_LINK_CLASS}>
            Save a date
          </Link>
        </p>
      </>
    ),
    already: `Slack is already connected. Reminders go to ${channel} in ${workspace}${onceVerified}.`,
    test: `Test posted to ${channel}.`,
  };

  // The notice needs a connected status as well. Coming back with `slackConnected=true`, it is
  // held until the profile has arrived; before that it would say "the channel you chose" for lack
  // of a name.
  return (
    <Section ref={section} id="slack" title="Slack reminders">
      <p>{sentence}</p>
      <Message tone="success">{notice && status === 'connected' && notices[notice]}</Message>
      <Message tone="error">{error}</Message>
      <div className="flex flex-wrap gap-3 empty:hidden">
        {canConnect &&
          button(running === 'connect' ? 'Opening Slack…' : connectLabel, () => run('connect'))}
        {status === 'connected' &&
          button(running === 'test' ? 'Posting…' : 'Send a test', () => run('test'))}
        {integration && button('Disconnect Slack', () => setConfirming(true))}
      </div>
      <Modal
        open={confirming}
        onClose={() => setConfirming(false)}
        title="Disconnect Slack?"
        description={`Tivalune will stop posting to ${channel} and forget the ${workspace} workspace. Tivalune is also removed from that workspace unless another Tivalune account there still uses it. Your email reminders do not change.`}
        footer={
          <>
            {button('Keep it', () => setConfirming(false))}
            <button
              type="button"
              className={PRIMARY_BUTTON_CLASS}
              onClick={() => {
                // Closes the dialog before the request starts, so progress and a possible error
                // appear in the section itself.
                setConfirming(false);
                run('disconnect');
              }}
            >
              Disconnect
            </button>
          </>
        }
      />
    </Section>
  );
}
