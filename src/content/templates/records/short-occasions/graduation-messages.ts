/*
 * Gathers messages for graduates of different ages, split into a brief summary and a record that
 * reuses it and adds examples.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Adults who went back to study are mentioned here, and the Back to School example is the one
 * written for them.
 */
export const summary: TemplateSummary = {
  heading: 'Graduation Messages for Any Graduate',
  metaDescription:
    'Graduation messages that praise the work it took, for high school, college and adults who went back.',
  keywords: 'graduation messages, graduation card wishes, congratulations graduate',
};

/**
 * The intro advises going easy on what comes next, so the examples praise finished work and don't
 * ask about plans. The satisfies check confirms the object's shape while keeping its own inferred
 * type.
 */
export default {
  ...summary,
  title: 'Graduation Messages for High School and College | Tivalune',
  intro:
    "Praise what they did, and go easy on what comes next. Many graduates don't have a plan yet and are tired of being asked.",
  description:
    'Graduation dates are set months ahead and then arrive all at once. Put the day in Tivalune when you first hear it.',
  examples: [
    {
      type: 'Proud',
      text: 'You put in years of work that most of us never saw. Today we get to clap for all of it. Congratulations!',
    },
    {
      type: 'Lighthearted',
      text: 'Congratulations, graduate! May you never again have to cite a source.',
    },
    {
      type: 'Back to School',
      text: 'Finishing a degree in the middle of a full life takes real determination. I admire you for it.',
    },
  ],
} satisfies TemplateRecord;
