/*
 * Defines the content of a page that helps someone write to a girlfriend on her birthday, from a
 * first few dates to years together. Its metadata is declared once as a named export and then
 * spread into the default export, which adds the longer copy around a list of ready-made messages.
 * The two objects are separate, but the strings they have in common come from the same
 * declaration. Nothing is computed or fetched, so whatever imports the module gets finished data
 * straight away.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The three fields here make up the whole TemplateSummary as far as this literal shows: a visible
 * heading, a description and a keyword string. The heading is separate from the title in the
 * record below, which is longer and carries a suffix after a vertical bar, so changing one leaves
 * the other as it was. Both may need an edit when the subject wording changes. Keep the type
 * annotation in place, because it reports a wrong key on this object itself and not later, at the
 * spread, where the cause is harder to see.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Girlfriend',
  metaDescription:
    "Birthday wishes for your girlfriend, whether it's been a few weeks or a few years: sweet texts, card messages and jokes.",
  keywords:
    'birthday wishes for girlfriend, happy birthday to my girlfriend, cute birthday text for her',
};

export default {
  ...summary,
  title: 'Birthday Wishes for Your Girlfriend: Cute and Romantic | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Show her that you've been paying attention. One small habit of hers that you love will say more than a page of borrowed poetry.",
  description:
    'The first birthday you spend together sets the tone. Save the date as soon as she mentions it.',
  heroNote: "Save her birthday now, and note the things she says she'd like as you hear them.",
  guide: [
    {
      heading: 'How to write to your girlfriend',
      body: `"Beautiful" and "amazing" are nice to hear, but they could be about anyone. What she can't get elsewhere is the way she looks from where you stand.

Go from small to large:

1. Describe something she does without noticing.
2. Tell her what it does to you.
3. Say how you feel about her, in words you've already used out loud.

For instance: "Happy birthday. You say hello to every dog we pass, and every time I like you a little more. I'm so happy I'm with you."`,
    },
  ],
  examplesHeading: 'Birthday messages for your girlfriend',
  examples: [
    {
      type: 'Good morning',
      tone: 'short',
      text: 'Good morning, birthday girl. I woke up smiling about you.',
    },
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy birthday, gorgeous. Counting the hours till I see you.',
    },
    {
      type: 'With flowers',
      tone: 'short',
      text: 'These made me think of you, but then most things do. Happy birthday.',
    },
    {
      type: 'Classic',
      tone: 'card',
      text: 'Happy birthday, sweetheart. I hope today makes you feel as cherished as you are.',
    },
    {
      type: 'Just started dating',
      tone: 'card',
      text: "I haven't known you for long, but I'm already very much in favor of your being born. Happy birthday.",
    },
    {
      type: 'First birthday together',
      tone: 'card',
      text: "This time last year I didn't know what I was missing. I'm so happy to be here for this one.",
    },
    {
      type: 'Together for years',
      tone: 'card',
      text: 'Another birthday of yours, and I still get a little nervous picking the card. I love you.',
    },
    {
      type: 'Living together',
      tone: 'card',
      text: 'Coming home to you is the part of the day I plan the rest around. Happy birthday, my love.',
    },
    {
      type: 'Long distance',
      tone: 'card',
      text: 'If I could be anywhere today it would be at your door, slightly too early. Happy birthday. Not long now.',
    },
    {
      type: 'Her mind',
      tone: 'heartfelt',
      text: 'I could listen to you explain something you care about for the rest of my life. Happy birthday.',
    },
    {
      type: 'Cheering her on',
      tone: 'heartfelt',
      text: "You're going after what you want, and I love having a front-row seat. This is going to be your year.",
    },
    {
      type: 'How she makes you feel',
      tone: 'heartfelt',
      text: "I'm calmer, sillier and more myself with you than with anyone. Thank you for that. Happy birthday.",
    },
    {
      type: 'When she doubts herself',
      tone: 'heartfelt',
      text: "My birthday wish for you is one day of seeing yourself the way I do. You'd be unbearable, and I'd love it.",
    },
    {
      type: 'The sweatshirt',
      tone: 'funny',
      text: "Happy birthday! I'm officially giving you the sweatshirt you've had since we met.",
    },
    {
      type: 'Photographer',
      tone: 'funny',
      text: "Today I'll take as many pictures as you want, from any angle, without sighing.",
    },
    {
      type: 'Out of my league',
      tone: 'funny',
      text: 'Happy birthday to my girlfriend, who has yet to notice she could do better. Nobody tell her.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I'm sorry I missed your birthday. You should have felt like the most important person in my world, because you are.",
    },
    {
      type: 'Celebrating late',
      tone: 'belated',
      text: "The calendar says we're late, but I've got a whole birthday saved up for you. When can I deliver it?",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Comparisons with anyone you dated before,** however flattering.
- **Hints at a proposal** that you aren't about to make.
- **Anything she couldn't show a friend,** if the card will be opened at a party.`,
    },
    {
      heading: 'If you missed the day',
      body: "Apologize before you plan anything, and let her say how she felt. Our page on [a partner's missed birthday](/templates/forgot-partners-birthday) has words for it.",
    },
  ],
  faqs: [
    {
      q: 'Should I write "I love you" if we haven\'t said it yet?',
      a: 'Say it in person first, on a day with less pressure. In the card, "I\'m so happy with you" is plenty.',
    },
    { q: 'Is a text enough?', a: 'As a start to the day, yes. Follow it with a call or a card.' },
    {
      q: "What if we've only been on a few dates?",
      a: 'Keep it light and short, and offer to celebrate next time you see her.',
    },
    {
      q: 'Should I message her at midnight?',
      a: "Only if she'll be awake and would enjoy it. First thing in the morning is just as good.",
    },
  ],
  seeAlso:
    "If her birthday got past you, don't bluff. Read [what to say if you forgot your partner's birthday](/templates/forgot-partners-birthday).",
} satisfies TemplateRecord;
