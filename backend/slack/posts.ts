import { isRecord } from '#rules/untrusted.ts';
import type { Caller } from '../caller.ts';
import type { Documents } from '../documents/documents.ts';
import { type Letter, letter } from '../mail/letter.ts';
import { nameOf } from '../profile.ts';
import type { Services } from '../services.ts';

/** The channel that a user's reminders are posted to, such as "#birthdays". */
export function slackChannelOf(documents: Documents, uid: string): string | undefined {
  const slack = documents.get(`users/${uid}`)?.slackIntegration;
  if (!isRecord(slack) || (slack.status ?? 'connected') !== 'connected') return;
  return `#${slack.channelName}`;
}

/** Completes a promise of reminders: an account with an unverified address gets none. */
export const onceVerified = ({ emailVerified }: Caller) =>
  emailVerified ? '' : ', once the person who set this up has verified their email address';

/** A name such as "@channel" or "<!here>" must not notify everybody. */
const withoutMentions = (text: string) => text.replace(/[@<!]+(?=channel|here|everyone)/gi, '');

type Post = Pick<Letter, 'heading' | 'date' | 'paragraphs' | 'action' | 'daysAway'>;

/**
 * Posts to the user's channel, if one is connected, and returns whether it did. The local stand-in
 * for Slack is the outbox.
 */
export function postToSlack(services: Services, uid: string, post: Post): boolean {
  const channel = slackChannelOf(services.documents, uid);
  if (!channel) return false;
  const [firstName] = withoutMentions(nameOf(services, uid)).split(' ');
  const heading = withoutMentions(post.heading);
  const note = firstName
    ? `From Tivalune, set up by ${firstName}. Only ${firstName} can open the reminders.`
    : 'From Tivalune. Only the person who set it up can open the reminders.';
  const to = `${channel} in Slack`;
  services.mail.keep(uid, letter({ ...post, to, subject: heading, heading, note }));
  return true;
}
