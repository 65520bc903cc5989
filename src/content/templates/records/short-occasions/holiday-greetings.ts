/*
 * Supplies seasonal greetings that don't assume a particular holiday. Most of the text is fixed,
 * but one message takes its year from a shared constant when the module loads.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';
import { TEMPLATE_YEAR } from '../../templateYear.ts';

/**
 * No year appears in these strings, so a change to the shared constant leaves the summary as it
 * is.
 */
export const summary: TemplateSummary = {
  heading: 'Holiday Greetings for the Season',
  metaDescription:
    'Holiday greetings that suit everyone on your list, whatever they celebrate, and one for the new year.',
  keywords: "holiday greetings, season's greetings, happy holidays messages",
};

/**
 * The New Year example is a template literal, so a constant of 2031 would end it with "peaceful
 * 2031." The year must be the one being looked forward to, not the one ending.
 */
export default {
  ...summary,
  title: 'Holiday Greetings for Cards, Clients and Friends | Tivalune',
  intro:
    "If you know which holiday someone keeps, name it. If you don't, wish them rest and good company, which suits everyone.",
  description:
    'Your holiday card list is a list of people you care about. Add their birthdays to Tivalune and write twice a year.',
  examples: [
    {
      type: 'For Anyone',
      text: 'Happy holidays! Wishing you a few slow days and the people you like best to spend them with.',
    },
    {
      type: 'For Clients',
      text: "Season's greetings from all of us, with our thanks for your trust and your business this year.",
    },
    {
      type: 'New Year',
      text: `Warm wishes for the holidays, and for a healthy, peaceful ${TEMPLATE_YEAR}.`,
    },
  ],
} satisfies TemplateRecord;
