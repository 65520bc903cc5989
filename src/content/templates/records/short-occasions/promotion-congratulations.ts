/*
 * Offers congratulations for a promotion, worded for different working relationships and stored as
 * a summary plus a full record.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * A coworker, a friend and a manager are named here and each has an example. The Formal one is an
 * addition that isn't tied to a relationship.
 */
export const summary: TemplateSummary = {
  heading: 'Congratulations on a Promotion',
  metaDescription:
    'What to write when a coworker, a friend or your own manager is promoted, in a sentence or two.',
  keywords: 'promotion congratulations, congrats on your promotion, new role messages',
};

/**
 * Only the coworker message contains [Name], and it sits between a comma and a full stop so that a
 * first name or a full name fits. The description mentions hearing the day before, so it depends
 * on the reminder timing staying that way.
 */
export default {
  ...summary,
  title: 'Promotion Congratulations for Coworkers and Friends | Tivalune',
  intro:
    "Say why it makes sense that they were chosen. People who have just been promoted often wonder, and you're in a position to tell them.",
  description:
    "A first day in a new role is a good time to write again. Save it in Tivalune and you'll hear about it the day before.",
  examples: [
    {
      type: 'For a Coworker',
      text: 'Congratulations, [Name]. Anyone who has worked with you could have told them this was the right call.',
    },
    {
      type: 'For Your Manager',
      text: "Congratulations on the new role. More people will now get the kind of support you've given our team.",
    },
    {
      type: 'For a Friend',
      text: "You got it! I'll be using your full title in conversation from now on.",
    },
    {
      type: 'Formal',
      text: 'I was pleased to learn of your promotion, and I wish you every success with your new responsibilities.',
    },
  ],
} satisfies TemplateRecord;
