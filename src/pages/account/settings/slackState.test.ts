/*
 * Checks the sentence and the connect offer for stored connections in several states, with Slack
 * available and not.
 */
import { expect, test } from 'vitest';
import { slackState } from './slackState.ts';

/**
 * Has no status, so it counts as connected.
 */
const team = { teamName: 'Acme', channelName: 'team' };

// Each row holds the stored connection, availability, the expected `canConnect` and a pattern for
// the sentence. `paused` has no text of its own and reads as connected.
test.each([
  [undefined, true, true, /^Post your reminders/],
  [team, true, false, /^Reminders also go to #team in Acme\./],
  [{ status: 'paused' }, true, false, /the channel you chose in your Slack workspace/],
  [{ ...team, status: 'not_posting' }, true, true, /^Slack stopped accepting .* in #team\./],
  [{ ...team, status: 'removed_in_slack' }, true, true, /^Tivalune was removed from Acme/],
  [undefined, false, false, /^Slack reminders are not offered\. [^.]+\.$/],
  [team, false, false, /not offered.* Saved workspace: Acme \(#team\)\./],
])('%o with Slack available: %s offers to connect: %s', (stored, available, canConnect, says) => {
  const sentence = expect.stringMatching(says);
  expect(slackState(stored, { available })).toMatchObject({ canConnect, sentence });
});
