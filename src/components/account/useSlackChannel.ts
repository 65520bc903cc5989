import { useUserProfile } from './UserProfileProvider.tsx';

/** Where the user's reminders are also posted: "#birthdays in Slack". */
export function useSlackChannel(): string | undefined {
  const { user } = useUserProfile();
  const { status = 'connected', channelName } = user?.slackIntegration ?? { status: 'none' };
  if (status !== 'connected') return;
  return channelName ? `#${channelName} in Slack` : 'your Slack channel';
}
