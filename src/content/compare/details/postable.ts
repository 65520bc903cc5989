/*
 * Compares messages by email or text with a service that prints and mails paper cards. Fixed text
 * fills both exports, apart from the shared guide link and the answer on moving dates, which
 * moveDatesFaq returns for the name it is given.
 */
import {
  type ComparisonDetail,
  type ComparisonSummary,
  moveDatesFaq,
  REMINDER_EMAIL_GUIDE_LINK,
} from '../comparison.ts';

/**
 * The card service sends birthday emails as well, so the contrast rests on paper cards and not on
 * who sends reminders.
 */
export const summary: ComparisonSummary = {
  tagline: 'A message by email or text vs a paper card in the mail',
  them: 'Postable prints your message in a paper card and mails it for you. It has an online address book and emails you about upcoming birthdays.',
};

/**
 * The last answer promises that saving a date never contacts the person, so any change to what
 * happens on saving has to be checked against it. moveDatesFaq gets the brand name bare, since a
 * name needs no article.
 */
export default {
  metaTitle: 'Tivalune vs Postable: Email Reminders or Mailed Cards',
  metaDesc:
    'Postable prints and mails paper cards. Tivalune reminds you before each date with a message ready. See how they compare.',
  heroSubtitle:
    'With Postable you type a message, and it prints, stamps and mails a real card. Tivalune mails nothing on paper: it reminds you in time and gives you the words.',
  guideLink: REMINDER_EMAIL_GUIDE_LINK,
  points: [
    'Paper cards that it prints and mails for you.',
    'An address book that you can import from a spreadsheet, or let friends fill in through a link.',
    'Emails about upcoming birthdays.',
    'Runs in a browser.',
  ],
  verdict:
    'Choose Postable if you want a paper card to arrive without a trip to the post office. Choose Tivalune if most of your greetings are texts and emails, or you like to write the card by hand.',
  faqs: [
    {
      q: 'How is Tivalune different from Postable?',
      a: 'Postable is built for sending paper cards. Tivalune is built for remembering, and leaves it to you how the message travels.',
    },
    moveDatesFaq('Postable'),
    {
      q: 'Can Tivalune ask people for their birthdays?',
      a: 'No. You add or import the dates yourself, and saving a date never contacts the person.',
    },
  ],
} satisfies ComparisonDetail;
