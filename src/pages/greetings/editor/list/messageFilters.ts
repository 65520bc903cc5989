/*
 * Sorts greetings by send status and decides whether the list is worth filtering. "Sent" is
 * defined as whatever "not sent" turns away, so each greeting fits exactly one of the two, while a
 * failed one counts as not sent as well.
 */
import {
  type DeliveredGreeting,
  greetingSendStatus,
} from '../../../../utils/greetings/sendStatus.ts';

type Filter = {
  value: string;
  label: string;
  fits: (greeting: DeliveredGreeting) => boolean;
  /** Shown when no message fits. */
  empty?: { title: string; text: string };
};

const notSent: Filter = {
  value: 'notSent',
  label: 'Not sent',
  fits: (greeting) => ['notSent', 'failed'].includes(greetingSendStatus(greeting)),
  empty: { title: 'Nothing waiting to be sent', text: 'Every message here has been sent.' },
};
const sent: Filter = {
  value: 'sent',
  label: 'Sent',
  fits: (greeting) => !notSent.fits(greeting),
  empty: {
    title: 'Nothing sent yet',
    text: 'Messages you email from Tivalune, or mark as sent, show here.',
  },
};
const failed: Filter = {
  value: 'failed',
  label: "Couldn't deliver",
  fits: (greeting) => greetingSendStatus(greeting) === 'failed',
  empty: { title: 'Nothing failed', text: 'Every email reached its inbox server.' },
};
const all: Filter = { value: 'all', label: 'All', fits: () => true };

/** The filters to offer, none for a short or uniform list, and the one that applies. */
export function messageFilters(greetings: readonly DeliveredGreeting[], chosen: string) {
  const has = ({ fits }: Filter) => greetings.some(fits);
  // Six messages get filters if one has failed, or if sent and unsent ones are mixed; six sent
  // ones do not, and neither do five of any kind.
  const isUseful = greetings.length > 5 && (has(failed) || (has(sent) && has(notSent)));
  if (!isUseful) return { options: [], active: all };
  // The choice is looked up among all four, so "failed" stays active with its empty text after its
  // option is gone.
  const filters = [all, notSent, sent, failed];
  return {
    options: filters.filter((filter) => filter !== failed || has(failed)),
    active: filters.find(({ value }) => value === chosen) ?? all,
  };
}
