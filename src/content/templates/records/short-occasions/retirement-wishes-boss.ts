/*
 * Provides retirement wishes aimed at a manager or mentor, from a whole team or one person, as a
 * summary and an expanded record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * "Respectful" sets the tone for the examples, including the joking one, which plays on leave
 * requests and not on the person.
 */
export const summary: TemplateSummary = {
  heading: 'Retirement Wishes for Your Boss',
  metaDescription:
    "Respectful retirement wishes for a boss or mentor, for the team's card or a private note.",
  keywords: 'retirement wishes for boss, manager retirement message, mentor retirement',
};

/**
 * From the Team is written as "us", while For a Mentor and Formal use "I" or "my". That split
 * follows the intro's advice of one line in a shared card and a separate private note, so keep the
 * speaker consistent within each message.
 */
export default {
  ...summary,
  title: 'Retirement Wishes for a Boss, From You or the Team | Tivalune',
  intro:
    "In the team's card, one warm line is enough. If they changed your career, write a separate note and tell them how.",
  description:
    "A good boss is worth staying in touch with. Save their birthday in Tivalune and you'll have a reason every year.",
  examples: [
    {
      type: 'From the Team',
      text: 'From all of us: thank you for leading this team fairly and with good humor. Enjoy your retirement.',
    },
    {
      type: 'For a Mentor',
      text: "A lot of how I do my job comes from watching you do yours. I'll be passing it on.",
    },
    {
      type: 'Formal',
      text: 'It has been a privilege to work under your leadership. I wish you a long and rewarding retirement.',
    },
    {
      type: 'Lighthearted',
      text: 'Congratulations on your retirement. Your time off request has been approved indefinitely.',
    },
  ],
} satisfies TemplateRecord;
