/*
 * Holds thank-you wording for teachers, with a summary that feeds the full record and a pair of
 * questions and answers at its end. Everything is static data, fixed when the module loads.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The metaDescription names a student, a parent, a whole class and someone who left long ago, and
 * each has its own example in the record below. Adding or dropping an example means rereading this
 * sentence.
 */
export const summary: TemplateSummary = {
  heading: 'Teacher Appreciation Messages',
  metaDescription:
    'Thank you messages for a teacher from a student, a parent, a whole class or someone who left long ago.',
  keywords: 'teacher appreciation messages, thank you teacher, note to a teacher',
};

/**
 * The faqs list is extra to the title, intro, description and examples. Its entries use the keys q
 * and a, while examples use type and text, so an entry can't be moved from one list to the other
 * unchanged.
 */
export default {
  ...summary,
  title: 'Teacher Appreciation Messages From Students and Parents | Tivalune',
  intro:
    'Teachers rarely find out what stuck. Tell them one thing that you or your child can do now because of them.',
  description:
    "The last day of school comes in a rush. Save it in Tivalune with a week's notice and the note will be ready.",
  examples: [
    {
      type: 'From a Student',
      text: 'Thank you for explaining things a second time without making me feel slow.',
    },
    {
      type: 'From a Parent',
      text: "Thank you for getting to know our child so well this year. We've seen the difference at home.",
    },
    {
      type: 'From the Class',
      text: 'From your whole class: thank you for your patience, your ideas and all the grading.',
    },
    {
      type: 'Years Later',
      text: 'You taught me a long time ago, and you may not remember me. I remember you, and I wanted to say thanks.',
    },
  ],
  faqs: [
    {
      q: "Does a teacher's note need a gift with it?",
      a: 'No. A note stands on its own, and some schools limit what teachers may accept.',
    },
    {
      q: 'Should my child write it?',
      a: 'If they can, yes, spelling and all. Add a line of your own underneath.',
    },
  ],
} satisfies TemplateRecord;
