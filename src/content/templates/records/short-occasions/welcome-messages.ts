/*
 * Greetings for newcomers and returners, as a summary for the gallery and a record that spreads it
 * and adds the page's own text.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The search matches on these keywords, so they name situations the examples below cover, such as
 * "welcome back".
 */
export const summary: TemplateSummary = {
  heading: 'Welcome Messages for Someone New',
  metaDescription:
    'Welcome messages for a new coworker, neighbor or member, and for someone who is coming back.',
  keywords: 'welcome messages, welcome to the team, new neighbor note, welcome back',
};

/**
 * "[Name]" is literal text for the sender to replace. No example here has a tone, so adding one
 * means adding it to all four.
 */
export default {
  ...summary,
  title: 'Welcome Messages for New Coworkers and Neighbors | Tivalune',
  intro:
    'Someone new is learning a dozen names at once. Say who you are, and give them one thing they can come to you for.',
  description:
    "A new coworker's first day becomes their work anniversary. Save it in Tivalune and you'll be ready a year from now.",
  examples: [
    {
      type: 'New Coworker',
      text: "Welcome aboard, [Name]! If you ever can't find a file, a room or a person, try me first.",
    },
    {
      type: 'New Neighbor',
      text: "Welcome to the street! Wave if you see us outside. We'd love to say hello in person.",
    },
    {
      type: 'New Member',
      text: "We're delighted you've joined us. Take part as much or as little as you like while you settle in.",
    },
    {
      type: 'Welcome Back',
      text: "It's good to see your name pop up again. Ease in, and let me know what I can catch you up on.",
    },
  ],
} satisfies TemplateRecord;
