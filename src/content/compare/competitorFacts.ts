/*
 * Keeps the facts about other services next to the matching facts about Tivalune, so that
 * comparisons draw on one set of wording. The keys of `records` drive the rest: they form the slug
 * type, set the listing order and are split into the two groups that `comparisons.ts` joins with
 * its summaries. The longer answers at the end are mostly separate, handwritten text and don't
 * follow a change to a record. Several constants read `COMPETITORS` while the module loads, so
 * they must stay below it.
 */
import { formatDateKey } from '#rules/dateLabels.ts';

/**
 * `as const` keeps each key as a literal type, from which `Facts` is built. Without it, the keys
 * would widen to plain strings and a missing fact would go unnoticed.
 */
export const COMPARISON_ATTRIBUTES = [
  { key: 'runsOn', label: 'Where it runs' },
  { key: 'reminders', label: 'Reminders' },
  { key: 'messageHelp', label: 'Help with the message' },
  { key: 'getDatesIn', label: 'Getting dates in' },
] as const;

/**
 * Requires a text for each attribute above. A new attribute stops `OWN_FACTS` and the records from
 * compiling until each has its text.
 */
export type Facts = Record<(typeof COMPARISON_ATTRIBUTES)[number]['key'], string>;

/** When the reminder comes, and what help with the message comes with it. */
type InShortFacts = { when: string; message: string };

/**
 * The optional fields depend on one another in ways the type doesn't enforce: a record with
 * `sources` counts as a product and needs `checkedOn` before a month can be given for its facts.
 */
export type CompetitorRecord = Facts & {
  name: string;
  /** The service's own pages. A kind of service, rather than one product, has none. */
  sources?: string[];
  /** The day, such as 2027-03-31, on which someone compared all its facts with those pages. */
  checkedOn?: string;
  /** Apps and calendars have no group. */
  group?: 'email';
  /**
   * The email services below all have this and the apps don't, so code that reads it must allow
   * for its absence.
   */
  inShort?: InShortFacts;
};

/**
 * Has the same keys as a competitor's record, so both can be read with the same attribute list.
 */
export const OWN_FACTS: Facts = {
  runsOn: 'Any web browser, and an app for Mac',
  reminders:
    'Email on the days you choose (the day before by default); Mac notifications in the Mac app',
  messageHelp: 'Message templates and AI-written drafts',
  getDatesIn:
    'Add by hand, or import a contacts (.vcf) or calendar (.ics) file or a CSV of contacts',
};

export const OWN_IN_SHORT: InShortFacts = {
  when: 'In the morning: the day before by default, or on the day, or 1, 3, 7 or 14 days before',
  message:
    "Each reminder email has a message ready: a template with the person's name, or the AI-written message you saved for the date",
};

/**
 * Shared so that a missing fact reads the same everywhere, including inside a longer text such as
 * the one for Date Reminder Site.
 */
const NOT_LISTED = 'Not listed';

/** Facts about other services, for every page that names one. */
const records = {
  'american-greetings': {
    name: 'American Greetings',
    runsOn: 'Website and an iPhone app',
    reminders: 'Reminders before the birthdays and occasions you save',
    messageHelp: 'Ecards and printable cards that come with their own wording',
    getDatesIn: 'Add people and their dates to your account',
    sources: ['https://www.americangreetings.com'],
  },
  birday: {
    name: 'Birday',
    runsOn: 'Android (open source)',
    reminders: 'Phone notifications on the day and up to 7 days before, at a time you choose',
    messageHelp: NOT_LISTED,
    getDatesIn: "Add by hand, or import from your phone's contacts",
    sources: ['https://github.com/m-i-n-a-r/birday'],
  },
  'google-calendar': {
    name: 'Google Calendar',
    runsOn: 'Web, Android and iPhone',
    reminders:
      'Phone notifications (for birthdays added in its app, a week before and on the day by default), and emails for events you create',
    messageHelp: NOT_LISTED,
    getDatesIn: 'Birthdays from Google Contacts, by hand, or from a calendar (.ics) file',
    sources: ['https://support.google.com/calendar'],
  },
  'apple-reminders': {
    name: 'Apple Reminders',
    runsOn: 'iPhone, iPad, Mac, Apple Watch and iCloud.com',
    reminders: 'Notifications at the date and time you set, with a yearly repeat',
    messageHelp: NOT_LISTED,
    getDatesIn: 'Add by hand or with Siri',
    sources: ['https://support.apple.com'],
  },
  facebook: {
    name: 'Facebook',
    runsOn: 'Web, Android and iPhone',
    reminders: 'Notifications about friends who share their birthday',
    messageHelp: "Post on your friend's profile or send them a message",
    getDatesIn: 'Friends add their own birthday to their profile',
    sources: ['https://www.facebook.com/help'],
  },
  giftster: {
    name: 'Giftster',
    runsOn: 'Web, iPhone and Android',
    reminders: "Reminders of your group's gift occasions",
    messageHelp: NOT_LISTED,
    getDatesIn: 'Family members join a private group with their own accounts',
    sources: ['https://www.giftster.com'],
  },
  'birthday-email-app': {
    name: 'Birthday Email App',
    group: 'email',
    runsOn: 'Web app',
    reminders: 'An email on the day of the birthday',
    messageHelp: NOT_LISTED,
    getDatesIn: 'Add by hand',
    inShort: { when: 'On the day', message: NOT_LISTED },
  },
  'general-reminder-service': {
    name: 'General Reminder Service',
    group: 'email',
    runsOn: 'Website',
    reminders: 'Email, text message or phone call, at a time you set',
    messageHelp: NOT_LISTED,
    getDatesIn: 'Add by hand',
    inShort: { when: 'At the time you set, by email, text or call', message: NOT_LISTED },
  },
  'date-reminder-site': {
    name: 'Date Reminder Site',
    group: 'email',
    runsOn: 'Website',
    reminders: 'Up to five emails for each date',
    messageHelp: `${NOT_LISTED}; the email says whose date is coming`,
    getDatesIn: NOT_LISTED,
    inShort: { when: 'Up to five times for each date', message: 'Says whose date is coming' },
  },
  'one-time-reminder-form': {
    name: 'One-Time Reminder Form',
    group: 'email',
    runsOn: 'Web form, no sign-up',
    reminders: 'One email, on the date you enter',
    messageHelp: NOT_LISTED,
    getDatesIn: 'Fill in the form for each reminder',
    inShort: { when: 'Once, on the date you enter', message: NOT_LISTED },
  },
  'punchbowl-reminders': {
    name: 'Punchbowl Reminders',
    group: 'email',
    runsOn: 'Website and phone apps',
    reminders: 'Emails about upcoming birthdays',
    messageHelp: 'Digital greeting cards to personalize',
    getDatesIn: 'Add birthdays to your account',
    inShort: { when: 'Before the birthday', message: 'Digital cards to personalize' },
    sources: ['https://www.punchbowl.com'],
  },
  postable: {
    name: 'Postable',
    group: 'email',
    runsOn: 'Website',
    reminders: 'Emails about upcoming birthdays in your address book',
    messageHelp: 'Prints your message in a paper card and mails it',
    getDatesIn:
      'Add by hand, import a spreadsheet, or share a link where friends fill in their own details',
    inShort: { when: 'Before the birthday', message: 'Paper cards that it prints and mails' },
    sources: ['https://www.postable.com'],
  },
} satisfies Record<string, CompetitorRecord>;

/**
 * Works because `records` is checked with `satisfies`, which keeps its exact keys. A
 * `Record<string, …>` annotation there would turn this type into any string.
 */
export type CompetitorSlug = keyof typeof records;

/** In the order in which every page lists them. */
export const COMPETITORS: Record<CompetitorSlug, CompetitorRecord> = records;

/**
 * Lets the compiler narrow a string to a slug without a cast. `Object.hasOwn` looks only at the
 * object's own keys, so an inherited name such as "toString" is refused.
 */
const isCompetitorSlug = (slug: string): slug is CompetitorSlug => Object.hasOwn(records, slug);

/**
 * `Object.keys` returns plain strings, so the filter is there for its type and removes nothing.
 * The order is that of the literal above, which holds as long as no slug is a whole number, since
 * such keys would come first.
 */
const slugs = Object.keys(records).filter(isCompetitorSlug);

/**
 * A record without a group lands in `apps`, so a new email service must set its group. The lookup
 * goes through `COMPETITORS`, where `group` is an optional field of every record; in the type of
 * `records`, some entries lack it.
 */
export const COMPETITOR_GROUPS = {
  apps: slugs.filter((slug) => !COMPETITORS[slug].group),
  email: slugs.filter((slug) => COMPETITORS[slug].group === 'email'),
};

/**
 * The same array as the group, not a copy, so sorting it in place would reorder both.
 */
export const FREE_EMAIL_SERVICE_SLUGS = COMPETITOR_GROUPS.email;

/** The month of the oldest check of these services' facts; empty unless every product was checked. */
export function factsCheckedMonth(services: Pick<CompetitorRecord, 'sources' | 'checkedOn'>[]) {
  // A kind of service has no sources and adds nothing to the list. A product without a check date
  // adds an empty string, which the next step relies on.
  const days = services.flatMap(({ sources, checkedOn = '' }) => (sources ? checkedOn : []));
  // Dates written as year, month and day sort correctly as text. From 2027-03-31 and 2027-01-02,
  // the second comes first and gives "January 2027". An empty string sorts before any date, so one
  // unchecked product empties the result. The sort changes only the new array made above.
  return formatDateKey(days.sort()[0], 'monthYear');
}

/**
 * Retells the records of the email group in prose, so a changed record there needs the same change
 * here.
 */
export const FREE_EMAIL_SERVICES_ANSWER =
  'Yes. A simple birthday email app writes to you on the day itself. A date reminder site sends up to five emails for each date. A general reminder service reaches you by email, text or phone call at a time you set. A one-time reminder form sends a single email without a sign-up. Punchbowl and Postable email you about upcoming birthdays so that you can send one of their digital or paper cards. Tivalune emails you before the date, with a message already written.';

export const CALENDAR_COMPARISON_TEXT =
  'Google Calendar shows birthdays from your contacts and, for birthdays added in its app, reminds you on your phone a week before and on the day; it can also email you about events that you create. Tivalune emails you on the days you choose (the day before by default), keeps people and dates in one list, and offers message templates and AI-written drafts.';

/** Calendar apps that can save an .ics file. */
export const CALENDAR_APPS_TEXT = 'Google Calendar, Apple Calendar and Outlook';

/**
 * `exportNote` cites Facebook's help pages only once a check date is recorded; until then it
 * claims no more than what is known.
 */
export const FACEBOOK_BIRTHDAY_FACTS = {
  findSteps: 'From your Facebook Feed, choose Friends in the left menu, then Birthdays.',
  listShows: "today's, recent and upcoming birthdays",
  notifications:
    "Facebook tells you about a friend's upcoming birthday only when that friend shares the day and month with you.",
  exportNote: COMPETITORS.facebook.checkedOn
    ? "Facebook's help pages describe no way to export your friends' birthdays."
    : "We know of no way to export your friends' birthdays from Facebook.",
};

/** How to save contacts, with their birthdays, as a vCard file. */
export const CONTACT_EXPORT_STEPS = [
  {
    app: 'iPhone',
    steps:
      'Open Contacts and tap Lists. Touch and hold All Contacts, tap Export, keep Birthday selected and save the file.',
  },
  {
    app: 'Mac',
    steps: 'Open Contacts, select the people you want, then choose File, Export, Export vCard.',
  },
  {
    app: 'iCloud.com',
    steps: 'Open Contacts, select the people you want, then choose Export vCard.',
  },
  {
    app: 'Google Contacts',
    steps: 'At contacts.google.com, select the people you want, choose Export, then vCard.',
  },
  {
    app: 'Android',
    steps:
      "Open the Contacts app and choose Export to file. It's under Organize, Fix & manage or the settings, depending on your phone.",
  },
];

/**
 * Joins the steps into one paragraph. Each text must end with a full stop, because only a space
 * separates it from the next app's name.
 */
export const CONTACT_EXPORT_STEPS_TEXT = CONTACT_EXPORT_STEPS.map(
  ({ app, steps }) => `${app}: ${steps}`,
).join(' ');
