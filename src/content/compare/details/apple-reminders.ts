/*
 * Supplies the copy for one comparison page, against the to-do app on iPhone, iPad and Mac. A
 * short summary and a longer default export are objects built once, when the module loads, and the
 * only computed value is the year that seoYear puts in the title. In both exports, them and points
 * speak about the other app, while verdict and faqs weigh the two.
 */
import { seoYear } from '../../../utils/site/pageCounts.ts';
import type { ComparisonDetail, ComparisonSummary } from '../comparison.ts';

/**
 * The annotation makes the type check fail here if a required field is missing or a name is
 * misspelled.
 */
export const summary: ComparisonSummary = {
  tagline: 'Reminders made for birthdays vs a general to-do list',
  them: 'Apple Reminders is the to-do app that comes with iPhone, iPad and Mac. Any reminder can repeat yearly, so it can hold birthdays too.',
};

/**
 * satisfies checks the object against ComparisonDetail but keeps its own narrower type. The answer
 * on moving dates names two routes, a pasted list and a .vcf file, so a change to either import
 * has to be carried into this text.
 */
export default {
  metaTitle: `Tivalune vs Apple Reminders for Birthdays (${seoYear})`,
  metaDesc:
    'Apple Reminders can repeat a to-do every year. Tivalune emails you before each birthday with a message ready. See which suits you.',
  heroSubtitle:
    'Apple Reminders is already on your iPhone, and a birthday can be one more to-do that repeats every year. Tivalune is made for these dates alone: it knows whose day it is and has something ready to say.',
  points: [
    'Reminders at any date and time, with a yearly repeat.',
    'Adding a reminder by asking Siri.',
    'Lists that you can share with family.',
    'Sync across your Apple devices through iCloud.',
  ],
  verdict:
    "Choose Apple Reminders if you have a handful of dates and already run your life from it. Choose Tivalune if you'd rather import everyone at once and get a message with each reminder.",
  faqs: [
    {
      q: 'How is Tivalune different from Apple Reminders?',
      a: 'In Apple Reminders a birthday is a task that you type in and check off. In Tivalune it belongs to a person, repeats by itself and comes with a message.',
    },
    {
      q: 'Can I move my dates from Apple Reminders into Tivalune?',
      a: 'Yes, as a one-time copy. Paste the names and dates as a list on the People page, or add them by hand. Birthdays saved in Contacts can be exported as a .vcf file and imported.',
    },
    {
      q: 'Does Tivalune work without an Apple device?',
      a: 'Yes. It works in any browser, and the reminders come by email.',
    },
  ],
} satisfies ComparisonDetail;
