/*
 * Provides the good luck page as constant data, four messages plus summary fields that the two
 * exports have in common.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The commas inside keywords separate phrases within one string, so they are not array syntax.
 */
export const summary: TemplateSummary = {
  heading: 'Good Luck Messages for a Big Day',
  metaDescription:
    'Good luck messages for an exam, an interview, a first day or a performance, short enough to read on the way.',
  keywords: 'good luck messages, good luck on your exam, interview good luck text',
};

/**
 * The labels "Exam/Test" and "Short & Direct" hold a raw slash and ampersand, so using them as a
 * URL segment or in hand-built HTML would need encoding first.
 */
export default {
  ...summary,
  title: 'Good Luck Messages for Exams, Interviews and More | Tivalune',
  intro:
    "Send it the evening before or early in the day. Remind them that they've prepared, and don't add any last-minute advice.",
  description:
    "Save the date of their exam or interview in Tivalune, and you'll get a reminder in time to wish them luck.",
  examples: [
    {
      type: 'Exam/Test',
      text: 'Good luck tomorrow! May the questions be the ones you studied hardest.',
    },
    {
      type: 'Interview',
      text: "They liked you enough on paper to ask you in, and you're even better in person. Good luck!",
    },
    {
      type: 'First Day',
      text: 'Best of luck on day one. All you have to do is learn a few names.',
    },
    { type: 'Short & Direct', text: "Good luck today. I'm proud of you however it goes." },
  ],
} satisfies TemplateRecord;
