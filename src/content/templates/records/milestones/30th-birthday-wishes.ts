/*
 * Supplies the wording for a web page of thirtieth-birthday messages, as plain data with no
 * functions. A small summary object holds the heading and search text, and the default export
 * spreads it into the full record, so those fields have one source and cannot drift apart. Code
 * that needs just the heading or description can take the named export, and code that needs the
 * advice, examples and questions takes the default one. The type import is erased when compiled,
 * so nothing is loaded from it at run time. Both objects are built once, when the module is first
 * loaded, and importers share them.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Must stay above the default export, which reads it while the module loads: a const cannot be
 * read before its declaration has run, so swapping the two would throw a ReferenceError on import.
 * The annotation makes the compiler report a missing or misspelled field here, at its source.
 * keywords is one string with commas between the phrases, not an array, so a new phrase goes
 * inside the quotes. metaDescription promises jokes that don't call anyone old, which limits what
 * may be added to the funny examples further down.
 */
export const summary: TemplateSummary = {
  heading: '30th Birthday Wishes and Messages',
  metaDescription:
    "30th birthday wishes for a friend, partner or sibling that look forward, with jokes that don't call anyone old.",
  keywords: '30th birthday wishes, happy 30th birthday, turning thirty messages',
};

/**
 * The spread comes first, so a key added below it with the same name, such as heading, would
 * replace the summary's value in this record while the named export kept the old one. Examples
 * with the same tone sit together, running short, card, heartfelt, funny, friend, belated; put a
 * new one inside its group. [Name] is literal text for the sender to replace, since nothing here
 * fills it in. Jokes follow the advice in faqs: the vacuum line laughs at what people enjoy at
 * thirty, not at age. The link in guideAfter is an ordinary string, so the compiler won't notice
 * if its target is renamed.
 */
export default {
  ...summary,
  title: '30th Birthday Wishes: Funny, Warm and Not Gloomy | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'Thirty is when many people check their life against a list they made at twenty. Tell them what you see that the list leaves out.',
  description:
    'Thirtieth birthdays come in waves, as a whole group of friends gets there. One list keeps them straight.',
  heroNote: 'Your friends are all turning thirty at once. Save the dates and keep up.',
  guide: [
    {
      heading: 'How to write for a 30th birthday',
      body: `One thirty-year-old has two children and another has two roommates, and both may wonder if they got it wrong. Leave milestones out of it and talk about the person.

Three steps:

1. Think back to who they were at twenty, or when you met.
2. Name something they've become better at that no résumé would show.
3. Say why you're looking forward to their thirties.

For example: "Happy 30th, Priya. When we met you apologized to furniture. Now you say what you think, and you're kinder than ever. I can't wait to see what you do with that."`,
    },
  ],
  examplesHeading: 'Messages for a 30th birthday',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Happy 30th! New decade, same excellent you.' },
    { type: 'For a caption', tone: 'short', text: "Thirty years of [Name], and I'm a big fan." },
    {
      type: 'With a gift',
      tone: 'short',
      text: 'To get your thirties off to a good start. With love.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Best wishes on your thirtieth birthday. May the decade ahead bring you happiness and good fortune.',
    },
    {
      type: 'For a sibling',
      tone: 'card',
      text: "I've seen all thirty years, or close to it, and this is my favorite version so far. Happy birthday.",
    },
    {
      type: 'For a coworker',
      tone: 'card',
      text: "Happy 30th! I hope you celebrate in style and don't think about this place once.",
    },
    {
      type: 'From someone older',
      tone: 'card',
      text: 'My thirties were when I stopped auditioning and started enjoying myself. I wish you the same. Happy birthday!',
    },
    {
      type: 'From a grandparent',
      tone: 'card',
      text: "Thirty already, and what a fine person you've made of yourself. Happy birthday, with much love.",
    },
    {
      type: 'From a parent',
      tone: 'heartfelt',
      text: "I've had thirty years to get used to how much I love you, and it still catches me off guard.",
    },
    {
      type: 'For a partner',
      tone: 'heartfelt',
      text: "I'm glad I got some of your twenties. I'd like to put my name down for all of your thirties.",
    },
    {
      type: "If they're dreading it",
      tone: 'heartfelt',
      text: "There was never a deadline. The life you've made is full of people who love you, and I'm one. Happy 30th.",
    },
    {
      type: 'After hard twenties',
      tone: 'heartfelt',
      text: "Your twenties threw a lot at you, and you came out of them wise and still soft-hearted. You've earned a good decade.",
    },
    {
      type: 'Start time',
      tone: 'funny',
      text: 'Happy 30th! May all your parties start at six and have somewhere to sit.',
    },
    {
      type: 'Appliances',
      tone: 'funny',
      text: 'Welcome to thirty, when a really good vacuum can make your whole week.',
    },
    {
      type: 'The list',
      tone: 'funny',
      text: "Sorry about the 30 Under 30. I'm sure it was close.",
    },
    {
      type: 'Canceled plans',
      tone: 'funny',
      text: 'Happy 30th! I was going to give you the greatest gift of all and cancel, but I want to see you.',
    },
    {
      type: 'Old friend',
      tone: 'friend',
      text: 'We got through our twenties together with only minor damage. Happy 30th. Same team for the next round?',
    },
    {
      type: "You're next",
      tone: 'friend',
      text: "Happy 30th! Go on ahead and let me know what it's like. I'm right behind you.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I thought I'd let you be twenty-nine for one extra day. Happy 30th!",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I'm sorry I missed your thirtieth. Luckily the decade has only just started, and I plan to be around for it.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Marriage, children and buying a home,** unless they've just announced one.
- **"It's all downhill."** It isn't.
- **Mourning their twenties,** which they may be happy to leave behind.`,
    },
    {
      heading: 'If you missed the day',
      body: 'A milestone stays news for a few weeks. Own up, and make this message a bit longer than you would have. See [what to say when you forgot a birthday](/templates/forgot-birthday).',
    },
  ],
  faqs: [
    {
      q: 'Are jokes about getting old all right at thirty?',
      a: "They're worn out, and some people really are anxious about it. Joke about what people enjoy at thirty instead.",
    },
    {
      q: 'Should a 30th birthday message be longer than usual?',
      a: 'A little. One extra sentence about the last ten years marks it as a milestone.',
    },
    {
      q: "What's a good group gift?",
      a: 'Thirty short notes from different people, collected in one place. Start asking a few weeks ahead.',
    },
  ],
} satisfies TemplateRecord;
