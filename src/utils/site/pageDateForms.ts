/*
 * Lists the pages that carry a form for a first date, with its texts, and builds the question used
 * as a title where one person is meant. The list calls firstDateFormTitle while the module loads,
 * so those titles are fixed; other callers can pass a name as it is typed.
 */
import { whoseDay } from '#rules/textForms.ts';

/**
 * In the list below, title and intro are given together or left out together.
 */
type PageDateForm = {
  /**
   * Appears once in the list, so a lookup by path has one answer.
   */
  path: string;
  /** The form's placement, for analytics. */
  surface: string;
  /** Omitted for cited pages, which have their own title. */
  title?: string;
  /**
   * Like the title, left out for pages that citedPages already has a text for.
   */
  intro?: string;
};

/** The form's title on pages that are about one person, or where the visitor has typed a name. */
export function firstDateFormTitle(name = '', occasion = 'birthday'): string {
  // Anything but "anniversary" counts as a birthday: "graduation" also gives "their birthday".
  const word = occasion === 'anniversary' ? occasion : 'birthday';
  // A name of nothing but spaces counts as none, so the title reads "Want to remember their
  // birthday next year?" The name is passed on untrimmed.
  const day = name.trim() ? whoseDay(name, word) : `their ${word}`;
  return `Want to remember ${day} next year?`;
}

/** Pages on which visitors can type a first date at once. */
export const pageDateForms: readonly PageDateForm[] = [
  { path: '/blog/best-birthday-messages-2026', surface: 'blog_birthday_messages' },
  { path: '/blog/retirement-wishes-messages', surface: 'blog_retirement_wishes' },
  { path: '/blog/birthday-traditions-around-the-world', surface: 'blog_birthday_traditions' },
  {
    path: '/blog/best-birthday-reminder-apps-2026',
    surface: 'blog_reminder_apps',
    title: 'Who do you never want to forget?',
    intro: 'Try it with one date. Tivalune emails you the day before, with a message ready.',
  },
  {
    path: '/greeting-generator',
    surface: 'greeting_generator_result',
    title: firstDateFormTitle(),
    intro: 'Tivalune emails you the day before, with a message ready.',
  },
  {
    path: '/templates',
    surface: 'templates_top',
    title: 'Who do you never want to forget?',
    intro:
      'Save a birthday or anniversary and Tivalune emails you the day before, with a message ready.',
  },
  {
    path: '/nowruz',
    surface: 'nowruz_messages',
    title: 'Remember the people you visit at Nowruz all year',
    intro:
      'Save the birthday or anniversary of someone on your list, and Tivalune emails you the day before, every year, with a message ready.',
  },
  {
    path: '/halloween',
    surface: 'halloween_messages',
    title: 'Remember the birthdays on your list',
    intro:
      'Save the birthday of a kid, grandkid or friend you write to, and Tivalune emails you the day before, every year, with a message ready.',
  },
  { path: '/diwali', surface: 'diwali_messages' },
  {
    path: '/thanksgiving-messages',
    surface: 'thanksgiving_messages',
    title: 'Remember the people at your table',
    intro:
      "Save the birthday or anniversary of someone you're thankful for, and Tivalune emails you the day before, every year, with a message ready.",
  },
  {
    path: '/birthday-wishes',
    surface: 'birthday_wishes_messages',
    title: firstDateFormTitle('Mom'),
    intro: 'Tivalune emails you the day before, with a message ready.',
  },
];
