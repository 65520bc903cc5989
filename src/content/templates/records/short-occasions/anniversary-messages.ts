/*
 * Gives anniversary wording for two kinds of sender, a partner and a friend of a couple, through a
 * named summary and a default record built on top of it.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The explicit type annotation makes the compiler check these keys here, so a misspelled one is
 * reported at this object and not later where it is spread.
 */
export const summary: TemplateSummary = {
  heading: 'Anniversary Messages for Every Year',
  metaDescription:
    'Anniversary messages for your own partner and for couples you love, ready for a card or a text.',
  keywords: 'anniversary messages, happy anniversary wishes, wedding anniversary card',
};

/**
 * The first example speaks to one person and the second to two, so their type labels matter:
 * without them a reader could pick wording meant for the wrong recipient.
 */
export default {
  ...summary,
  title: 'Anniversary Messages for Your Partner or a Couple | Tivalune',
  intro:
    "To your partner, say what you'd choose again. To another couple, say what you've noticed about the two of them together.",
  description:
    "An anniversary is the one date that two people are both supposed to remember. Tivalune makes sure you're one of them.",
  examples: [
    {
      type: 'For Your Partner',
      text: "Happy anniversary, my love. Of everything I've ever said yes to, you're what I'm surest about.",
    },
    {
      type: 'For a Couple',
      text: 'Happy anniversary to two people who make being married look like a very good idea.',
    },
    {
      type: 'Formal',
      text: 'Warm congratulations on your anniversary. May you share many more years of health and happiness.',
    },
  ],
} satisfies TemplateRecord;
