import type { DatabaseSync } from 'node:sqlite';
import { openAccountMails } from './accounts/accountMails.ts';
import { openAccounts } from './accounts/accounts.ts';
import { openTokens } from './accounts/tokens.ts';
import { openVisitorEvents } from './analytics/visitorEvents.ts';
import type { Clock } from './clock.ts';
import { openDocuments } from './documents/documents.ts';
import { keepTypedMessages } from './greetings/keepTypedMessages.ts';
import { openUnsubscribes } from './greetings/unsubscribes.ts';
import { openOutbox } from './mail/outbox.ts';

type Options = {
  database: DatabaseSync;
  clock: Clock;
  /** The clock by which ID tokens expire. */
  tokenClock?: Clock;
  /** Where the web app is served, for links in mails. */
  webOrigin: string;
  /** Whether an SMTP server takes the outbox's mails. */
  hasMailServer?: boolean;
  adminEmail?: string;
};

/** The backend's services, which share one database and are passed to every cloud function. */
export function openServices(options: Options) {
  const { database, clock, tokenClock = clock, webOrigin, hasMailServer = false } = options;
  const documents = openDocuments(database, clock);
  keepTypedMessages(documents);
  const tokens = openTokens(database, tokenClock);
  const accounts = openAccounts(database, clock, tokens);
  const mail = openOutbox({ database, documents, clock, hasServer: hasMailServer });
  const accountMails = openAccountMails(accounts, mail, clock, webOrigin);
  const unsubscribes = openUnsubscribes(documents, tokens, clock);
  return {
    database,
    documents,
    tokens,
    accounts,
    mail,
    accountMails,
    unsubscribes,
    visitorEvents: openVisitorEvents(database, clock),
    adminEmail: options.adminEmail,
    clock,
    webOrigin,
  };
}

export type Services = ReturnType<typeof openServices>;
