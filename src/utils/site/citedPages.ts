/**
 * Supplies the wording of a prompt to save a date, as one constant entry per page path. The
 * entry's kind of date and its texts have to agree, since nothing derives one from the other. Some
 * of these paths are also in pageDateForms, without a title or intro there, so the wording for
 * them comes from here.
 */
export type CitedPage = {
  /**
   * Starts with a slash and has none at the end. Where pageDateForms lists the page too, the two
   * strings must stay identical, or the form there is left without a title.
   */
  path: string;
  /**
   * The kind of date the prompt is about. The engagement card page asks for an anniversary, the
   * others for a birthday.
   */
  add: 'birthday' | 'anniversary';
  /**
   * Stands on its own above the body, so the body doesn't have to repeat it.
   */
  heading: string;
  /**
   * Promises an email the day before, so these sentences need changing by hand if that default
   * does.
   */
  body: string;
  /**
   * Must name the same kind of date as add. It says "a birthday" instead of "their birthday" where
   * the page isn't about one person, such as the quote of the day.
   */
  button: string;
};

/** Pages that many other sites link to. Each offers to save the date of whoever it is about. */
export const citedPages: readonly CitedPage[] = [
  {
    path: '/blog/what-to-write-in-a-housewarming-card',
    add: 'birthday',
    heading: 'Remember their birthday too',
    body: "Save the birthday of the person you're writing to, and Tivalune emails you the day before, every year, with a message ready.",
    button: 'Save their birthday',
  },
  {
    path: '/blog/retirement-wishes-messages',
    add: 'birthday',
    heading: 'Stay in touch after they retire',
    body: "You won't see them at work any more. Save their birthday and Tivalune emails you the day before, every year, with a message ready.",
    button: 'Save their birthday',
  },
  {
    path: '/blog/thank-you-messages-for-every-occasion',
    add: 'birthday',
    heading: 'Remember their birthday too',
    body: "Save the birthday of the person you're thanking, and Tivalune emails you the day before, every year, with a message ready.",
    button: 'Save their birthday',
  },
  {
    path: '/blog/birthday-traditions-around-the-world',
    add: 'birthday',
    heading: 'A reminder before their birthday',
    body: 'Wherever they live, save their birthday and Tivalune emails you the day before, every year, with a message ready.',
    button: 'Save their birthday',
  },
  {
    path: '/birthday-party-ideas',
    add: 'birthday',
    heading: 'Planning their party? Save their birthday',
    body: 'Tivalune emails you the day before their birthday, every year, with a message ready. You can choose 3, 7 or 14 days before instead.',
    button: 'Save their birthday',
  },
  {
    path: '/blog/how-to-write-the-perfect-birthday-card',
    add: 'birthday',
    heading: 'Next year, get a head start',
    body: 'Save their birthday and Tivalune emails you the day before, with a message ready to make your own.',
    button: 'Save their birthday',
  },
  {
    path: '/blog/what-to-write-in-an-engagement-card',
    add: 'anniversary',
    heading: 'Remember their anniversary',
    body: 'Once they have a wedding date, save it as their anniversary. Tivalune emails you the day before, every year, with a message ready.',
    button: 'Save their anniversary',
  },
  {
    path: '/blog/best-birthday-messages-2026',
    add: 'birthday',
    heading: 'Next year, get a reminder first',
    body: 'Save their birthday and Tivalune emails you the day before, every year, with a message ready.',
    button: 'Save their birthday',
  },
  {
    path: '/quote-of-the-day',
    add: 'birthday',
    heading: 'Save a birthday you never want to miss',
    body: 'Tivalune emails you the day before, every year, with a message ready.',
    button: 'Save a birthday',
  },
  {
    path: '/diwali',
    add: 'birthday',
    heading: 'Remember the people on your Diwali list',
    body: 'Save their birthdays and Tivalune emails you the day before each one, every year, with a message ready.',
    button: 'Save a birthday',
  },
];
