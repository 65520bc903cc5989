/**
 * Holds the table of public badges and turns a profile's counts into the keys of those it has
 * earned. The count names link the two: a badge can only refer to a count that this type makes the
 * caller supply.
 */
export type ProfileCounts = Record<
  'contacts' | 'events' | 'greetings' | 'sent' | 'referrals',
  number
>;

type Badge = {
  key: string;
  emoji: string;
  label: string;
  level: 'bronze' | 'silver' | 'gold';
  /** Earned once this count reaches `least`. */
  count: keyof ProfileCounts;
  least: number;
};

// biome-ignore format: one badge per line
export const PUBLIC_BADGES: Badge[] = [
  { key: 'first_contact', emoji: '👤', label: 'First Contact', level: 'bronze', count: 'contacts', least: 1 },
  { key: 'first_event', emoji: '📅', label: 'First Event', level: 'bronze', count: 'events', least: 1 },
  { key: 'first_greeting', emoji: '✨', label: 'First Greeting', level: 'bronze', count: 'greetings', least: 1 },
  { key: 'first_sent', emoji: '🚀', label: 'First Sent', level: 'bronze', count: 'sent', least: 1 },
  { key: 'five_contacts', emoji: '👥', label: '5 Contacts', level: 'silver', count: 'contacts', least: 5 },
  { key: 'ten_events', emoji: '🎂', label: '10 Events', level: 'silver', count: 'events', least: 10 },
  { key: 'ten_greetings', emoji: '💌', label: '10 Greetings', level: 'silver', count: 'greetings', least: 10 },
  { key: 'referrer', emoji: '🤝', label: 'Referrer', level: 'silver', count: 'referrals', least: 1 },
  { key: 'twenty_five_events', emoji: '🏆', label: '25 Events', level: 'gold', count: 'events', least: 25 },
  { key: 'fifty_greetings', emoji: '🌟', label: '50 Greetings', level: 'gold', count: 'greetings', least: 50 },
];

/**
 * The threshold is inclusive, and a higher badge doesn't replace a lower one. With 12 events and
 * all other counts at 0, the result is `first_event` and `ten_events`, in the table's order. All
 * zeros give an empty list, because the lowest threshold is 1.
 */
export const earnedBadges = (counts: ProfileCounts): string[] =>
  PUBLIC_BADGES.filter(({ count, least }) => counts[count] >= least).map(({ key }) => key);
