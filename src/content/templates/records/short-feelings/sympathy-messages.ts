/*
 * Supplies the wording for a page of sympathy messages as two constants, a short summary and a
 * full record that spreads it in. There are no functions here, only data checked against two
 * imported types.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Exported by name so that code needing just these three strings can take them without reading the
 * examples.
 */
export const summary: TemplateSummary = {
  heading: 'Sympathy Messages for a Card',
  metaDescription:
    'Simple sympathy messages for someone who is grieving, for a card, a note or flowers.',
  keywords: 'sympathy messages, sympathy card wording, words of comfort, loss of a loved one',
};

/**
 * The bracketed [their name] in two of the examples is ordinary text that nothing in this module
 * replaces, so it reaches any consumer exactly as typed.
 */
export default {
  ...summary,
  title: 'Sympathy Messages: Simple Words for a Card | Tivalune',
  intro:
    "You can't make it better, and they don't expect you to. Say you're sorry, use the name of the person who died, and keep it short.",
  description:
    'The first birthday and the first anniversary after a death can be very hard. A short note on those days is often welcome.',
  examples: [
    {
      type: 'Simple',
      text: "I'm so sorry that [their name] has died. You and your family are very much in my thoughts.",
    },
    {
      type: 'For a Close Friend',
      text: "I love you, and I hate that you're going through this. Whatever kind of day you're having, you can tell me.",
    },
    {
      type: 'With Flowers',
      text: 'In loving memory of [their name], with heartfelt sympathy to you all.',
    },
  ],
} satisfies TemplateRecord;
