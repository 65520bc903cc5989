/*
 * Supplies the use cases page in two parts: a list of example setups, and the page content around
 * them. The setups are exported on their own and aren't among the content's blocks, which hold
 * just the closing sign-up offer. Whatever shows the page therefore has to read both exports.
 */
import { breadcrumbSchema, schemaGraph, webPageSchema } from '../../components/head/schemas.ts';
import { type InfoContent, signUp } from './page.ts';

/**
 * The path, title and description go into both the page head and the structured data, so the two
 * can't drift apart. The visible heading is a shorter title written separately.
 */
const path = '/use-cases';
const title = 'Ways to Use Tivalune: Example Setups';
const description =
  'Example ways to set up Tivalune for family, a partner, friends, a team or clients: which dates to save and when to be reminded.';

/**
 * Each reminder text is prose that nothing here checks. The timings have to stay within the
 * choices named in the page's lead: on the day, or 1, 3, 7 or 14 days before. The partner setup,
 * for instance, uses 14 days before and on the day, while "5 days before" would describe a
 * reminder nobody can choose.
 */
export const USE_CASES = [
  {
    title: 'Family birthdays',
    save: "Your parents, brothers and sisters and grandparents, plus your parents' anniversary.",
    remind: '7 days before, to get a card in the mail, and 1 day before, to plan a call.',
    guide: { to: '/family-birthday-reminders', label: 'How to keep track of family birthdays' },
  },
  {
    title: 'A partner',
    save: 'Their birthday, your anniversary and any other date that belongs to the two of you.',
    remind: "14 days before, so there's time to plan, and on the day.",
    guide: { to: '/anniversary-reminder', label: 'How to never forget an anniversary' },
  },
  {
    title: 'Close friends',
    save: "The friends whose birthdays you'd otherwise see only on a social network.",
    remind: '1 day before, so your message goes out on time.',
    guide: {
      to: '/import-facebook-birthdays',
      label: 'How to remember birthdays without Facebook',
    },
  },
  {
    title: 'After you forgot one',
    save: 'The birthday you missed, right after you send the apology.',
    remind: '1 day before, from next year on.',
    guide: { to: '/templates/forgot-birthday', label: 'What to say when you forgot a birthday' },
  },
  {
    title: 'A team lead',
    save: "Each teammate's birthday and work anniversary.",
    remind: '1 day before, and 7 days before if you want to organize a card.',
    guide: { to: '/employee-birthday-tracker', label: 'Coworker birthday reminders' },
  },
  {
    title: 'Clients',
    save: "Your clients' birthdays, and the anniversary of the day you started working together.",
    remind: '3 days before, so a note is ready to go out on the day.',
    guide: { to: '/work-anniversary-reminder-tool', label: 'Work anniversary reminders' },
  },
];

/**
 * The breadcrumb name is written twice, in the structured data and in the hero, so rename both
 * together.
 */
export const useCases: InfoContent = {
  head: { title, description, path },
  bodySchema: schemaGraph(
    webPageSchema({ name: title, description, path }),
    breadcrumbSchema({ name: 'Use cases' }),
  ),
  hero: {
    emoji: '🗓️',
    crumb: 'Use cases',
    title: 'Ways to Use Tivalune',
    lead: 'Pick the setup closest to yours to see which dates to save and when to be reminded. Every reminder is an email with a message ready, and it comes the day before unless you choose on the day or 1, 3, 7 or 14 days before.',
    note: 'These are example setups, not customer reviews.',
  },
  blocks: [
    {
      kind: 'offer',
      heading: 'Start with one date',
      actions: [signUp({ label: 'Sign up free →', signedInLabel: 'Open dashboard →' })],
    },
  ],
  related: true,
};
