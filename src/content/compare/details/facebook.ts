/*
 * Presents the comparison with a social network's birthday list. It brings its own guide link, a
 * display name and a shorter name, and it writes out the answer on moving dates, because people
 * have to copy those dates by hand. The values are constants, and the imports are types only.
 */
import type { ComparisonDetail, ComparisonSummary } from '../comparison.ts';

/**
 * The name given here is longer than shortName in the default export, and the two have to go on
 * meaning the same service.
 */
export const summary: ComparisonSummary = {
  name: 'Facebook Birthday Reminders',
  tagline: 'Your own list of people vs the friends who share a birthday',
  them: "Facebook lists the birthdays of friends who share theirs and notifies you about them. You can post on a friend's profile or send a message from there.",
};

/**
 * heroGuideLink is a flag without a target of its own, so it makes sense only while guideLink is
 * set. The link's path starts with a slash and stays within the site, so renaming that route means
 * changing it here. The metaTitle already ends with the site's name after a bar.
 */
export default {
  shortName: 'Facebook',
  metaTitle: 'Remember Birthdays Without Facebook: Tivalune vs Facebook | Tivalune',
  metaDesc:
    'Facebook only knows the birthdays that friends share there. Keep your own list and get an email before each one.',
  heroSubtitle:
    "Facebook's birthday list fills itself, as long as your people are on Facebook and share the date. Tivalune is a list you keep yourself, so it can hold anyone, and it reaches you by email.",
  guideLink: {
    to: '/import-facebook-birthdays',
    label: 'How to remember birthdays without Facebook',
  },
  heroGuideLink: true,
  points: [
    "A list of today's, recent and upcoming birthdays of your friends.",
    'Notifications about friends who share their birthday.',
    'Greetings by post or by message.',
    'A website and apps for Android and iPhone.',
  ],
  verdict:
    "Choose Facebook if you're there every day and so is everyone you'd write to. Choose Tivalune if you're using it less, or if the people who matter most aren't on it.",
  faqs: [
    {
      q: 'How is Tivalune different from Facebook birthday reminders?',
      a: 'Facebook shows the birthdays that your friends choose to share. Tivalune reminds you of the people you choose, whether or not they have an account anywhere, and of anniversaries too.',
    },
    {
      q: 'Can I move my dates from Facebook into Tivalune?',
      a: "Yes, but you copy them yourself, once. Open Facebook's birthday list, note the people you want, and paste their names and dates on Tivalune's People page.",
    },
    {
      q: 'Does Tivalune show ads?',
      a: 'No.',
    },
  ],
} satisfies ComparisonDetail;
