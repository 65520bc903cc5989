import type { DatabaseSync } from 'node:sqlite';
import { openAccountMails } from './accounts/accountMails.ts';
import { openAccounts } from './accounts/accounts.ts';
import { openTokens } from './accounts/tokens.ts';
import type { Clock } from './clock.ts';
import { openDocuments } from './documents/documents.ts';
import { openUnsubscribes } from './greetings/unsubscribes.ts';
import { openOutbox } from './mail/outbox.ts';

type Options = {
  database: DatabaseSync;
  clock: Clock;
  /** The clock by which ID tokens expire. */
  tokenClock?: Clock;
  /** Where the web app is served, for links in mails. */
  webOrigin: string;
};

/** The backend's services, which share one database and are passed to every cloud function. */
export function openServices({ database, clock, tokenClock = clock, webOrigin }: Options) {
  const documents = openDocuments(database, clock);
  const tokens = openTokens(database, tokenClock);
  const accounts = openAccounts(database, clock, tokens);
  const mail = openOutbox(database, clock);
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
    clock,
    webOrigin,
  };
}

export type Services = ReturnType<typeof openServices>;
