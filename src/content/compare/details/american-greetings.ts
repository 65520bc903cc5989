/*
 * Supplies the text that compares Tivalune with one card service. The two exports load separately:
 * `comparisons.ts` reads the summary at once for its lists, and imports the default export, with
 * the longer text, on demand.
 */
import { type ComparisonDetail, type ComparisonSummary, moveDatesFaq } from '../comparison.ts';

/**
 * The loader picks this export by its name, so renaming it would take the service out of the
 * lists.
 */
export const summary: ComparisonSummary = {
  tagline: 'Reminders with a message ready vs a greeting card catalog',
  them: 'American Greetings makes greeting cards. Its website and iPhone app offer ecards, and it can remind you of the birthdays you save.',
};

/**
 * `satisfies` reports a missing or misspelled field here. The question about moving dates comes
 * from a shared helper, so edit its answer there.
 */
export default {
  metaTitle: 'Tivalune vs American Greetings: Reminders and Cards',
  metaDesc:
    'Tivalune and American Greetings side by side: birthday reminders, help with the message, and where each one runs.',
  heroSubtitle:
    'American Greetings starts with the card: you pick a design and send it. Tivalune starts with the date, and emails you before it with a message you can make your own.',
  heroHighlights: ['Email reminders', 'Message templates', 'AI drafts'],
  points: [
    'A large catalog of ecards for birthdays, holidays and other occasions.',
    'Cards you can print at home.',
    'Reminders for the occasions you save.',
    'A website and an iPhone app.',
  ],
  verdict:
    'Choose American Greetings if the card itself is what you want to send. Choose Tivalune if you mostly send a text or an email and want the date and the words taken care of.',
  faqs: [
    {
      q: 'How is Tivalune different from American Greetings?',
      a: 'American Greetings is a card catalog with reminders attached. Tivalune is a list of people and dates, and each reminder comes with a written message. It has no card catalog.',
    },
    moveDatesFaq('American Greetings'),
    {
      q: 'Does Tivalune have an iPhone app?',
      a: "No. It works in your phone's browser, and reminders arrive by email, so there's nothing to install.",
    },
  ],
} satisfies ComparisonDetail;
