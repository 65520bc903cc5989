/*
 * Provides follow-up notes for the stages of a job application, as a summary for brief use and a
 * record for the full text. The record takes its heading, metaDescription and keywords from the
 * summary, so an edit there changes both exports.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The four situations in the metaDescription match the four examples, in the same order: phone
 * screen, interview, panel, rejection.
 */
export const summary: TemplateSummary = {
  heading: 'Thank You Notes After an Interview',
  metaDescription:
    'Short thank you emails to send after a phone screen, an interview, a panel or a rejection.',
  keywords: 'thank you after interview, interview follow-up email, interview thank you note',
};

/**
 * [Name], [topic] and [Company] are plain characters in ordinary strings, not template
 * expressions. Each sentence has to read properly once a person swaps in a real value, so keep the
 * brackets around the whole replaceable part.
 */
export default {
  ...summary,
  title: 'Thank You Notes to Send After a Job Interview | Tivalune',
  intro:
    "Write within a day. Thank them, mention one thing you talked about, and say plainly that you're still interested if you are.",
  description:
    "If they told you when they'd decide, save that date in Tivalune so you know when it's time to follow up.",
  examples: [
    {
      type: 'After a Phone Screen',
      text: "Thank you for the call today, [Name]. The role sounds like a good match for my experience, and I'd welcome the next conversation.",
    },
    {
      type: 'After an Interview',
      text: 'Thank you for meeting with me. Our discussion of [topic] made me even more interested in joining [Company]. Please let me know if I can send anything else.',
    },
    {
      type: 'After a Panel',
      text: 'Please pass my thanks to everyone on the panel. I appreciated their thoughtful questions and the clear picture they gave me of the team.',
    },
    {
      type: 'After a Rejection',
      text: "Thank you for letting me know. I enjoyed meeting you, and I'd be glad to be considered for future openings.",
    },
  ],
} satisfies TemplateRecord;
