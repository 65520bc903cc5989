/*
 * Turns a stored Slack connection into the status, names and sentence the settings show, and
 * decides whether connecting is offered. It is a pure function; availability is an option, so both
 * cases can be tried without changing the site's constant.
 */
import type { UserProfile } from '../../../utils/account/userProfile.ts';
import { SLACK_AVAILABLE } from '../../../utils/site/slack.ts';

const notOffered = 'Slack reminders are not offered. Your reminders come by email.';
const emailsStay = 'Your email reminders do not change.';

/** What the Slack section says and offers for a stored connection. */
export function slackState(
  integration: UserProfile['slackIntegration'],
  { available = SLACK_AVAILABLE, onceVerified = '' } = {},
) {
  const { teamName, channelName } = integration ?? {};
  // A connection stored without a status counts as connected; no connection at all is `none`.
  const status = integration ? (integration.status ?? 'connected') : 'none';
  const channel = channelName ? `#${channelName}` : 'the channel you chose';
  const workspace = teamName || 'your Slack workspace';

  // The keys matter as much as the texts: a status listed here is one that connecting can mend,
  // and `canConnect` looks it up below.
  const disconnected: Record<string, string> = {
    none: available
      ? 'Post your reminders to a Slack channel too, so your team sees birthdays and work anniversaries coming up. You choose the channel in Slack. Tivalune never sends anything to the people themselves.'
      : notOffered,
    not_posting: `Slack stopped accepting Tivalune reminders in ${channel}. The channel may be archived, or Tivalune was removed from ${workspace}. Connect again to choose a channel. ${emailsStay}`,
    removed_in_slack: `Tivalune was removed from ${workspace} in Slack, so reminders stopped going to ${channel}. ${emailsStay}`,
  };
  // With Slack unavailable, a connection without a status gets the second text, which adds the
  // channel only if its name is known.
  const connected =
    available || integration?.status
      ? `Reminders also go to ${channel} in ${workspace}${onceVerified}. Everyone in that channel can see them. ${emailsStay}`
      : `${notOffered} Saved workspace: ${workspace}${channelName ? ` (${channel})` : ''}. Reminders can still be posted there until you disconnect it.`;

  // A status without an entry above falls through to the connected text.
  const sentence = disconnected[status] ?? connected;
  // For example, `not_posting` can connect while Slack is available; a working connection cannot,
  // and without availability nothing can.
  return { status, channel, workspace, sentence, canConnect: available && status in disconnected };
}
