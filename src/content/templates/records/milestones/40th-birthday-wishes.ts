/*
 * Holds the copy for a page of fortieth-birthday messages, built around one idea: the reader is
 * writing to somebody who spends the day looking after others. The intro states that idea, the
 * guide turns it into steps, and the examples and questions apply it, so a change of angle in one
 * place needs checking in the others. Heading and search text are written once in a summary object
 * and spread into the default export. There is no logic to run and no state that changes; loading
 * the module just builds the two objects.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These fields reach readers twice, through this export and through the record that spreads it, so
 * an edit here changes both. The description promises jokes with no hill in them, and the record
 * keeps to that: hills appear just once, in the list of things to leave out. Adding an
 * over-the-hill joke to the examples would make this text untrue, and no type check would catch
 * it. The explicit type also means an extra key is rejected here, so anything that belongs to the
 * full record alone must go in the object below.
 */
export const summary: TemplateSummary = {
  heading: '40th Birthday Wishes and Messages',
  metaDescription:
    '40th birthday wishes for someone in the busy middle of life: short texts, card messages and jokes with no hill in them.',
  keywords: '40th birthday wishes, happy 40th birthday, turning forty messages',
};

/**
 * Checked with satisfies rather than an annotation, so a missing or misspelled key fails to
 * compile while the object keeps its own inferred type. The description and heroNote make one
 * claim between them, that the earliest reminder comes two weeks ahead, so change them together if
 * that period changes. Some messages depend on the number: "half your life" at forty means a
 * friendship of about twenty years, and "four decades" is 4 x 10, so neither can be copied
 * unchanged to another birthday. The guide body is a template literal whose blank lines separate
 * the paragraphs from the numbered list.
 */
export default {
  ...summary,
  title: '40th Birthday Wishes for Friends, Family and Partners | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "At forty, many people spend their days looking after others. Write something that's only about them, and wish them some time of their own.",
  description:
    'Getting busy people together for a fortieth takes weeks. Save the date with the earliest reminder there is.',
  heroNote: "Save the date and get up to two weeks' notice before the big day.",
  guide: [
    {
      heading: 'How to write for a 40th birthday',
      body: `By forty, a person is usually someone's boss, parent, caregiver or emergency contact. They get thanked for being useful. Remind them that they're also liked.

You could:

1. Say what you enjoy about them that has nothing to do with their responsibilities.
2. Mention something they've become really good at.
3. Wish them more of a thing they love and never get to.

For instance: "Happy 40th, Chris. You're still the funniest person I know in a long line. You've also become the one we all go to for a level head. I hope this is the year the guitar comes back out."`,
    },
  ],
  examplesHeading: 'Messages for a 40th birthday',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy 40th! You wear it well, like everything else.',
    },
    { type: 'For a caption', tone: 'short', text: 'Four decades in and better company than ever.' },
    {
      type: 'With a gift',
      tone: 'short',
      text: 'For your fortieth. This is for you, and not for the house.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Congratulations on your fortieth birthday, with every good wish for health and happiness in the years ahead.',
    },
    {
      type: 'For a sister',
      tone: 'card',
      text: 'Forty suits you, sis. You know who you are, and I love who that is.',
    },
    {
      type: 'For a brother',
      tone: 'card',
      text: 'Happy 40th to my brother, who turned into the dependable one when nobody was looking.',
    },
    {
      type: 'For a colleague',
      tone: 'card',
      text: 'Happy milestone birthday! I hope you get a real celebration and a day with nobody needing anything.',
    },
    {
      type: 'For a busy parent',
      tone: 'card',
      text: 'For your fortieth I wish you one whole morning with the door shut and nobody on the other side of it.',
    },
    {
      type: 'Starting something new',
      tone: 'card',
      text: 'Forty is a fine age to be a beginner. I admire you for it. Happy birthday!',
    },
    {
      type: 'For a spouse',
      tone: 'heartfelt',
      text: 'I thought you were wonderful when we met, and you were only warming up. Happy 40th, my love.',
    },
    {
      type: 'From a parent',
      tone: 'heartfelt',
      text: 'My child is forty, and I still feel like showing your picture to strangers. Happy birthday.',
    },
    {
      type: 'Taking stock',
      tone: 'heartfelt',
      text: "If you're adding things up today, be sure to count the people whose lives are better because of you. It'll take a while.",
    },
    {
      type: 'Wild night',
      tone: 'funny',
      text: "Happy 40th! Let's do something reckless, like start a movie at nine.",
    },
    {
      type: 'Birds',
      tone: 'funny',
      text: "Welcome to forty. You're about to have opinions about birds, and it's going to be great.",
    },
    {
      type: 'In charge',
      tone: 'funny',
      text: "Happy 40th! Bad news: when something goes wrong and people look around for an adult, it's us.",
    },
    {
      type: 'Decades of friendship',
      tone: 'friend',
      text: "Happy 40th! I've known you half your life and I'm still not bored.",
    },
    {
      type: 'Hard to schedule',
      tone: 'friend',
      text: "It takes us three months to find an evening, and it's always worth it. Happy 40th, my friend.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: 'Happy 40th, one day late. You of all people know how a week can go.',
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "A birthday this big deserved better timing from me. I'm sorry, and I'm wishing you a terrific decade.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Hills, tombstones and black balloons.**
- **"Midlife crisis."** Let them enjoy the new hobby.
- **"You don't look forty."** It suggests that looking forty would be bad.`,
    },
    {
      heading: 'If you missed the day',
      body: "They're busy enough to understand. Send a sincere line now, and offer two dates to get together.",
    },
  ],
  faqs: [
    {
      q: 'Should I mention the number?',
      a: "If they're having a party with 40 on the invitation, yes. If they've kept quiet about it, just say happy birthday.",
    },
    {
      q: 'Is a surprise party a good idea?',
      a: "Only if they've said they'd like one. A surprise guest at a party they know about is safer.",
    },
    {
      q: 'What do I write to someone having a hard time at forty?',
      a: "Say that you're glad to know them and that you're around. Don't insist that life begins now.",
    },
  ],
} satisfies TemplateRecord;
