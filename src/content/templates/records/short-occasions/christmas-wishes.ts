/*
 * Provides Christmas card wording along with answers about mailing and phrasing. A summary holds
 * the brief strings, and the default record adds the longer text around them.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The religious and lighthearted messages mentioned here exist as examples with those labels, so
 * removing either one would leave this sentence untrue.
 */
export const summary: TemplateSummary = {
  heading: 'Christmas Wishes for Your Cards',
  metaDescription:
    'Christmas wishes for family and friends near and far, with a religious one and a lighthearted one.',
  keywords: 'christmas wishes, merry christmas messages, christmas card wording',
};

/**
 * Timing advice appears twice and should stay compatible: the description suggests a reminder two
 * weeks ahead, while the first answer calls early December comfortable. Counting back two weeks
 * from December 25 gives December 11, so the reminder falls at the later end of that advice. The
 * last answer mixes double quotes with an apostrophe, which is why its apostrophe is escaped
 * inside the single-quoted string.
 */
export default {
  ...summary,
  title: 'Christmas Wishes for Family, Friends and Cards | Tivalune',
  intro:
    'The card already says Merry Christmas, so use your line for something else: that you miss them, or what they meant to your year.',
  description:
    'Cards need to be in the mail well before the day. Set a Tivalune reminder two weeks ahead and write them at your own pace.',
  examples: [
    {
      type: 'Traditional',
      text: 'Merry Christmas to you and yours. May your home be warm and your holiday a happy one.',
    },
    {
      type: 'Religious',
      text: "May the joy of Christ's birth be with your family this Christmas and stay through the year.",
    },
    {
      type: 'Far Away',
      text: "It's not quite Christmas without you here. Sending love across every mile.",
    },
    {
      type: 'Lighthearted',
      text: 'Merry Christmas! May every string of lights work on the first try.',
    },
  ],
  faqs: [
    {
      q: 'When should I mail Christmas cards?',
      a: 'Early December is comfortable within the country. Allow a few more weeks for cards going abroad.',
    },
    {
      q: 'Should I write Merry Christmas or Happy Holidays?',
      a: "Write Merry Christmas to people who celebrate it, and Happy Holidays when you don't know.",
    },
    {
      q: 'What do I write to someone who had a hard year?',
      a: 'Leave out "merry". Say you\'re thinking of them this Christmas and wish them some peace.',
    },
  ],
} satisfies TemplateRecord;
