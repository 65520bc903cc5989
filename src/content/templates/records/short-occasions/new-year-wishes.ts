/*
 * Builds New Year wording around a shared year constant that is read once, when the module loads.
 * The year goes into the summary first and then reaches the record through the spread, alongside
 * the record's own uses of it.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';
import { TEMPLATE_YEAR } from '../../templateYear.ts';

/**
 * With a constant of 2031, the keywords would include "happy new year 2031". The heading has no
 * year in it, so it stays the same when the constant changes.
 */
export const summary: TemplateSummary = {
  heading: 'New Year Wishes for Everyone',
  metaDescription: `New Year wishes for ${TEMPLATE_YEAR}: a midnight text, a note for work and kind words after a hard year.`,
  keywords: `new year wishes, happy new year ${TEMPLATE_YEAR}, new year messages`,
};

/**
 * The title and two of the examples insert the year themselves, because the spread brings in only
 * the summary's strings. These need backticks: in ordinary quotes the ${...} would show up as
 * literal text. For Family and After a Hard Year have no year in them and remain valid whatever
 * the constant holds.
 */
export default {
  ...summary,
  title: `Happy New Year Wishes & Messages ${TEMPLATE_YEAR} to Copy | Tivalune`,
  intro:
    'The new year is a good excuse to write to anyone, even after a long silence. Thank them for the old year or wish them one good thing.',
  description:
    'If keeping in touch is your resolution, start by saving a few birthdays. Tivalune will remind you of each one.',
  examples: [
    {
      type: 'Midnight Text',
      text: `Happy ${TEMPLATE_YEAR}! You're one of the first people I wanted to say it to.`,
    },
    {
      type: 'For Family',
      text: "Happy New Year to my favorite relatives, which is all of you. Please don't compare notes.",
    },
    {
      type: 'For Work',
      text: `Thank you for a good year of working together. Best wishes for a successful ${TEMPLATE_YEAR}.`,
    },
    {
      type: 'After a Hard Year',
      text: "That was a heavy year for you. I'm wishing you a lighter one, and I'll be around either way.",
    },
  ],
  faqs: [
    {
      q: 'How late can I send New Year wishes?',
      a: "The first two weeks of January are fine, especially if it's your first contact of the year.",
    },
    {
      q: 'Do I have to send them at midnight?',
      a: 'No. The next day is just as good, and your message is less likely to get lost among the others.',
    },
  ],
} satisfies TemplateRecord;
