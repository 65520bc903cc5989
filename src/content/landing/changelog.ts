/*
 * Holds the release notes, the labels for their kinds of entry, and a list of links to explore.
 * Nothing here sorts the releases, so a new one has to be added at the top by hand.
 */
import { MAC_NOT_RELEASED } from '../../utils/site/macApp.ts';

/**
 * The keys also define which entry types are allowed. An entry of type "fix" gets the label
 * "Fixed", and a new kind needs a label here before an entry can use it.
 */
export const CHANGELOG_TYPE_LABELS = { new: 'New', improvement: 'Improved', fix: 'Fixed' };

type Release = {
  /**
   * Text such as "October 2026", not a date value that could be compared or sorted.
   */
  date: string;
  entries: { type: keyof typeof CHANGELOG_TYPE_LABELS; title: string; desc: string }[];
};

/** Newest first. */
export const CHANGELOG_RELEASES: Release[] = [
  {
    date: 'October 2026',
    entries: [
      {
        type: 'new',
        title: 'Reminders on your Mac',
        desc: `The Mac app can show a notification at 9\u00a0AM the day before a date, and again on the day. ${MAC_NOT_RELEASED}`,
      },
      {
        type: 'new',
        title: 'The message comes with the reminder',
        desc: 'Reminder emails have a message already written. Review it, then send it, copy it or change it first.',
      },
      {
        type: 'improvement',
        title: 'A homepage that starts with your people',
        desc: 'Birthdays and anniversaries of family and friends come first, and you can type your first date right there. Work dates come second.',
      },
      {
        type: 'improvement',
        title: 'A Privacy Policy in plain words',
        desc: 'It says what we store, who handles it for us and how to delete it.',
      },
      {
        type: 'fix',
        title: 'Emails arrive whole',
        desc: 'Our emails stay well under the size at which Gmail cuts a message short.',
      },
      {
        type: 'fix',
        title: 'Imported dates keep their day',
        desc: 'A date from an .ics calendar file lands on the right day in every time zone.',
      },
    ],
  },
];

/**
 * Pairs of path and label, in that order. The const assertion keeps them as fixed two-item tuples
 * instead of loose string arrays.
 */
export const CHANGELOG_EXPLORE_LINKS = [
  ['/birthday-reminder-app', 'Birthday reminder app'],
  ['/greeting-generator', 'Greeting generator'],
  ['/templates', 'Greeting templates'],
  ['/free-tools', 'Free tools'],
  ['/download/', 'Mac download'],
] as const;
