import { domainToASCII } from 'node:url';

export const normalAddress = (email: string) => email.trim().toLowerCase();

const word = /[\p{L}\p{M}\p{N}!#$%&'*+/=?^_`{|}~-]+/u.source;
const label = /[\p{L}\p{M}\p{N}-]+/u.source;
const plainAddress = new RegExp(`^${word}(\\.${word})*@${label}(\\.${label})+$`, 'u');

/** Exactly one plain e-mail address: no list, display name, comment or quoting. */
export const isAddress = (email: string) => email.length <= 254 && plainAddress.test(email.trim());

/** The address as a mail server gets it: a domain has many Unicode spellings, but one in ASCII. */
export const wireAddress = (email: string) =>
  normalAddress(email).replace(/[^@]*$/, (domain) => domainToASCII(domain) || domain);

/** The inbox behind an address: ann+two@example.com arrives in that of ann@example.com. */
export const inboxOf = (email: string) => wireAddress(email).replace(/\+[^@]*/, '');
