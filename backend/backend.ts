import { settings } from '../src/config/settings.ts';
import { serveAccounts } from './accounts/accountRequests.ts';
import { serveGoogleChooser } from './accounts/googleChooser.ts';
import { serveFunctions } from './callable.ts';
import { settableClock } from './clock.ts';
import { closeDatabase, openDatabase } from './database/database.ts';
import { serveDocuments } from './documents/protocol/serve.ts';
import { startExpiry } from './expiry.ts';
import { serveRecipientPages } from './greetings/recipientPages.ts';
import { serveOutbox } from './mail/outboxPage.ts';
import { openSmtp } from './mail/smtp.ts';
import { openReminders } from './reminders/reminders.ts';
import { openServices } from './services.ts';
import { serveSlackConsent } from './slack/consentPage.ts';
import { openTestSwitches } from './testSwitches.ts';
import type { Handler } from './web/http.ts';
import type { Page } from './web/page.ts';

type Options = {
  /** The data folder, which holds the SQLite database. */
  folder: string;
  webOrigin: string;
  page: Page;
  hasTestSwitches: boolean;
  /** The time at which a test lets the server start; the system's if undefined. */
  startTime?: number;
};

/** Accounts, documents, cloud functions and e-mail: everything that the hosted backend provides. */
export async function openBackend({
  folder,
  webOrigin,
  page,
  hasTestSwitches,
  startTime,
}: Options) {
  const database = openDatabase(folder);
  const { smtpUrl, senderEmail: sender } = settings;
  const settable = settableClock(startTime);
  const services = openServices({
    database,
    clock: settable.clock,
    // Browsers refresh their tokens by the system clock, whatever time a test has set here.
    tokenClock: Date.now,
    webOrigin,
    adminEmail: settings.adminEmail,
    hasMailServer: smtpUrl !== undefined,
  });
  const { documents, tokens, accounts, accountMails, mail } = services;
  const reminders = openReminders(services);
  const stopExpiry = startExpiry(services);
  const smtp = smtpUrl ? openSmtp(services, { url: smtpUrl, sender }) : undefined;

  const live = serveDocuments({
    documents,
    callerOf: accounts.sessions.callerOf,
    administrator: settings.adminEmail,
  });
  const switches = hasTestSwitches
    ? openTestSwitches({ database, documents, reminders, clock: settable })
    : undefined;
  const switchHandlers: Handler[] = switches ? [switches.handle] : [];

  return {
    isNew: !database.prepare('SELECT 1 FROM accounts').get(),
    handlers: [
      ...switchHandlers,
      serveAccounts(accounts, accountMails, tokens),
      serveGoogleChooser(accounts, tokens, page),
      serveSlackConsent(page),
      await serveFunctions(services, switches?.beforeCall),
      serveOutbox(mail, page),
      serveRecipientPages(services, page),
    ],
    /**
     * Served on separate ports: each tab keeps connections open, and browsers allow six to a port.
     */
    documentHandlers: [...switchHandlers, live.handle],
    /** Tells open tabs to reconnect later. */
    endLiveQueries: live.close,
    async close() {
      stopExpiry();
      reminders.close();
      await smtp?.close();
      closeDatabase(database);
    },
  };
}
