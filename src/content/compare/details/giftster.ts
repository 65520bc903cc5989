/*
 * Makes the comparison with a family wish list service. Three numbers in it are not typed in: the
 * count of languages is the length of GREETING_LANGUAGES, and the two gift counts come from
 * pageCounts, so the copy follows the data. The title's year comes from seoYear and the answer on
 * moving dates from moveDatesFaq.
 */
import { GREETING_LANGUAGES } from '#rules/messages/greetingOptions.ts';
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import { type ComparisonDetail, type ComparisonSummary, moveDatesFaq } from '../comparison.ts';

/**
 * Private groups and reserved gifts are spelled out again in points, so edit them together.
 */
export const summary: ComparisonSummary = {
  tagline: 'Remembering the day vs organizing the gifts',
  them: 'Giftster is a wish list and gift registry for private family groups. Members share lists, and others reserve gifts without spoiling the surprise.',
};

/**
 * The pageCounts keys must match the paths exactly, because a key that isn't there would print the
 * word undefined in the last answer. The languages line has a fixed plural: a list of 12 entries,
 * for example, would give "12 languages".
 */
export default {
  metaTitle: `Tivalune vs Giftster: Reminders or Wish Lists (${seoYear})`,
  metaDesc:
    'Giftster organizes family wish lists. Tivalune reminds you before each date and helps with the message. See where each one fits.',
  heroSubtitle:
    'Giftster helps a family agree on who gives what. Tivalune helps one person remember the day and find the words, and nobody else has to join.',
  heroHighlights: [
    'Email reminders',
    'Help with the message',
    `${GREETING_LANGUAGES.length} languages`,
  ],
  points: [
    'Wish lists shared within a private group.',
    "Gifts can be reserved, so two people don't buy the same thing.",
    'Secret Santa name draws.',
    'A website and apps for iPhone and Android.',
  ],
  verdict:
    "Choose Giftster if your family's problem is knowing what to buy. Choose Tivalune if yours is remembering in time, including for friends and coworkers who won't join a group.",
  faqs: [
    {
      q: 'How is Tivalune different from Giftster?',
      a: 'Giftster is shared by a group and built around wish lists. Tivalune is private to you and built around dates and messages.',
    },
    moveDatesFaq('Giftster'),
    {
      q: 'Does Tivalune help with gifts?',
      a: `A little. You can keep gift ideas with each person, and the site has a birthday gift finder with ${pageCounts['/birthday-gift-ideas']} ideas and an anniversary gift guide with ${pageCounts['/anniversary-gifts']}. It has no shared wish lists.`,
    },
  ],
} satisfies ComparisonDetail;
