import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';
import { letter } from '../mail/letter.ts';

const input = z.object({});

/** Posts a test to the connected channel. Locally, Slack posts land in the outbox. */
export default cloudFunction(
  'sendSlackTestReminder',
  input,
  ({ caller, documents, mail, webOrigin }) => {
    const slack = documents.get(`users/${signedIn(caller).uid}`)?.slackIntegration;
    if (!(slack instanceof Object && 'channelName' in slack)) {
      return { success: false, error: 'Slack is not connected. Connect it, then try again.' };
    }
    mail.send(
      letter({
        to: `${slack.channelName} in Slack`,
        subject: 'Test from Tivalune',
        heading: 'Reminders will look like this',
        paragraphs: ['Tivalune can post to this channel.'],
        action: { label: 'Open Tivalune', url: `${webOrigin}/home` },
        note: 'You asked for this test in your account.',
      }),
    );
    return { success: true };
  },
);
