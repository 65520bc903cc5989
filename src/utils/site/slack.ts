import { settings } from '../../config/settings.ts';
import type { UserProfile } from '../account/userProfile.ts';

export const SLACK_AVAILABLE = settings.slackAvailable;

/** Opens the account's Slack section and starts connecting. */
export const SLACK_START_PATH = '/account?tab=notifications&slack=add';

/** Where a user's reminders are also posted: "#birthdays in Slack". */
export function slackChannelOf(user: UserProfile | null): string | undefined {
  const { status = 'connected', channelName } = user?.slackIntegration ?? { status: 'none' };
  if (status !== 'connected') return;
  return channelName ? `#${channelName} in Slack` : 'your Slack channel';
}
