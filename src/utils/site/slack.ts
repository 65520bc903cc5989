import { settings } from '../../config/settings.ts';

export const SLACK_AVAILABLE = settings.slackAvailable;

/** Opens the account's Slack section and starts connecting. */
export const SLACK_START_PATH = '/account?tab=notifications&slack=add';
