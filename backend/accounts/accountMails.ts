import { DAY, HOUR } from '#rules/civilDate.ts';
import type { Clock } from '../clock.ts';
import { letter, settingsLink } from '../mail/letter.ts';
import type { Outbox } from '../mail/outbox.ts';
import type { Account, Accounts } from './accounts.ts';
import { inboxOf, wireAddress } from './address.ts';
import { type CodePurpose, lifetimes } from './codes.ts';

const pause = 90_000;
const mostInADay = 5;
const mostResetsInAnHour = 5;
/** After these, one an hour still goes out, so that nobody is shut out of their own account. */
const manyResetsInADay = 10;
const mostVerificationsToInbox = 20;

type Newcomer = Pick<Account, 'uid' | 'email' | 'emailVerified'>;

export const welcomeMail = ({ email, emailVerified }: Newcomer, webOrigin: string) =>
  letter({
    to: email,
    subject: 'Welcome to Tivalune!',
    heading: 'Welcome to Tivalune',
    paragraphs: [
      "Save a birthday or any other date you don't want to miss. We'll email you the day before, with a message ready to send.",
      ...(emailVerified ? [] : ['First, confirm your address with the link in our other email.']),
      'Nothing goes to anyone until you click Send.',
    ],
    action: { label: 'Save a date', url: `${webOrigin}/home` },
    note: 'You got this email because you signed up for Tivalune.',
    footer: [settingsLink(webOrigin)],
  });

/**
 * The welcome, verification and password-reset e-mails. Each has a limit for the inbox, which neither
 * a +alias nor deleting the account starts anew: anybody can sign up with a stranger's address. Once
 * an address is verified, its aliases no longer use up its password-reset e-mails.
 */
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
  function limitOn(what: string, toInbox: string) {
    const sent = accounts.tries.within(what);
    const last = sent.at(-1);
    const oldest =
      sent.at(-mostInADay) ?? accounts.tries.within(toInbox).at(-mostVerificationsToInbox);
    if (oldest !== undefined) return { reason: 'daily_limit', until: oldest + DAY };
    if (last !== undefined && clock() < last + pause)
      return { reason: 'recent', until: last + pause };
  }

  return {
    /** At most one a day for an inbox, however often somebody signs up with it. */
    sendWelcome(account: Newcomer) {
      const what = `welcome ${inboxOf(account.email)}`;
      if (accounts.tries.within(what).length > 0) return;
      accounts.tries.add(what);
      outbox.send(welcomeMail(account, webOrigin), {
        log: { userId: account.uid, type: 'welcome' },
      });
    },

    sendVerification({ uid, email }: Pick<Account, 'uid' | 'email'>) {
      const what = `verification ${uid}`;
      const toInbox = `verification ${inboxOf(email)}`;
      const limit = limitOn(what, toInbox);
      if (limit) {
        const retryAfterSeconds = Math.ceil((limit.until - clock()) / 1000);
        return { throttled: true, retryAfterSeconds, reason: limit.reason };
      }
      const count = () => {
        accounts.tries.add(what, uid);
        accounts.tries.add(toInbox);
      };
      outbox.send(
        letter({
          to: email,
          subject: 'Verify your Tivalune email',
          heading: 'Is this your address?',
          paragraphs: [`Confirm it, and we will send your reminders to ${email}.`],
          action: {
            label: 'Yes, this is mine',
            url: link('/verify-email', 'verifyEmail', uid, 'VERIFY_EMAIL'),
          },
          note: 'The link works once, within three days. If you have no Tivalune account, ignore this email.',
          expiresAt: clock() + lifetimes.VERIFY_EMAIL,
        }),
        { log: { userId: uid, type: 'verification' }, alongside: count },
      );
      return { throttled: false, retryAfterSeconds: 0, reason: null };
    },

    /** Unknown addresses are throttled alike, so the result doesn't reveal who has an account. */
    sendPasswordReset(address: string) {
      const account = accounts.withEmail(address);
      const limited = [`reset ${wireAddress(address)}`];
      // Whoever signs up with many aliases of a stranger's address still reaches them only so often.
      if (account && !account.emailVerified) limited.push(`reset unverified ${inboxOf(address)}`);
      const isThrottled = limited.some((what) => {
        const isMany = accounts.tries.within(what).length >= manyResetsInADay;
        const most = isMany ? 1 : mostResetsInAnHour;
        return accounts.tries.within(what, HOUR).length >= most;
      });
      if (isThrottled) return { throttled: true };
      const count = () => {
        for (const what of limited) accounts.tries.add(what);
      };
      if (!account) {
        count();
        return { throttled: false };
      }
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
          expiresAt: clock() + lifetimes.PASSWORD_RESET,
        }),
        { log: { userId: account.uid, type: 'password_reset' }, alongside: count },
      );
      return { throttled: false };
    },
  };
}

export type AccountMails = ReturnType<typeof openAccountMails>;
