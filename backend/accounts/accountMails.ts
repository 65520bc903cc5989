import type { Clock } from '../clock.ts';
import { letter } from '../mail/letter.ts';
import type { Outbox } from '../mail/outbox.ts';
import type { Account, Accounts } from './accounts.ts';
import type { CodePurpose } from './codes.ts';

const pause = 90_000;
const day = 24 * 60 * 60_000;
const mostInADay = 5;

/** The e-mails that verify an address and reset a password. */
export function openAccountMails(
  accounts: Accounts,
  outbox: Outbox,
  clock: Clock,
  webOrigin: string,
) {
  function link(page: string, mode: string, uid: string, purpose: CodePurpose) {
    const query = new URLSearchParams({ mode, oobCode: accounts.codes.create(uid, purpose) });
    return `${webOrigin}${page}?${query}`;
  }

  /** The rate limit that applies right now, if any, and when it ends. */
  function limitOn(what: string) {
    const sent = accounts.tries.within(what);
    const last = sent.at(-1);
    const oldest = sent.at(-mostInADay);
    if (oldest !== undefined) return { reason: 'daily_limit', until: oldest + day };
    if (last !== undefined && clock() < last + pause)
      return { reason: 'recent', until: last + pause };
  }

  return {
    sendVerification({ uid, email }: Pick<Account, 'uid' | 'email'>) {
      const what = `verification ${uid}`;
      const limit = limitOn(what);
      if (limit) {
        const retryAfterSeconds = Math.ceil((limit.until - clock()) / 1000);
        return { throttled: true, retryAfterSeconds, reason: limit.reason };
      }
      accounts.tries.add(what);
      outbox.send(
        letter({
          to: email,
          subject: 'Confirm your email address',
          heading: 'Is this your address?',
          paragraphs: [`Confirm it, and we will send your reminders to ${email}.`],
          action: {
            label: 'Yes, this is mine',
            url: link('/verify-email', 'verifyEmail', uid, 'VERIFY_EMAIL'),
          },
          note: 'The link works once, within three days. If you have no Tivalune account, ignore this email.',
        }),
      );
      return { throttled: false, retryAfterSeconds: 0, reason: null };
    },

    /** Doesn't reveal whether the e-mail address has an account. */
    sendPasswordReset(address: string) {
      const account = accounts.withEmail(address);
      if (!account) return;
      outbox.send(
        letter({
          to: account.email,
          subject: 'Reset your Tivalune password',
          heading: 'Choose a new password',
          paragraphs: [`You asked for a new password for ${account.email}.`],
          action: {
            label: 'Choose a new password',
            url: link('/reset-password', 'resetPassword', account.uid, 'PASSWORD_RESET'),
          },
          note: 'The link works once, within an hour. If you didn’t ask for it, ignore this email: your password stays as it is.',
        }),
      );
    },
  };
}

export type AccountMails = ReturnType<typeof openAccountMails>;
