/*
 * Builds the text of the wife birthday page as two constant objects, with no functions and no
 * runtime imports. Three fields pass from the named export into the default one through a spread,
 * so they are edited in one place, while the longer content exists only in the default export.
 * Advice is split between guide and guideAfter, whose entries share the same heading and body
 * pair. The missed-birthday link occurs twice, in a guideAfter body and in seeAlso, so both
 * strings have to change together if that path moves.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These three fields can be used alone, without the guide, examples and faqs. The default export
 * copies them as it is created, so editing this literal reaches both exports, while assigning to a
 * field of this object at run time would change only this one. keywords is a single string with
 * commas between its three phrases, not an array, so another phrase goes inside the same quotes.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Wife',
  metaDescription:
    'Birthday wishes for your wife that sound like you: short texts, card messages, romantic lines and a few laughs.',
  keywords:
    'birthday wishes for wife, happy birthday to my wife, romantic birthday message for her',
};

/**
 * The examples are kept together by tone: 3 short, 6 card, 4 heartfelt, 4 funny and 2 belated, 19
 * in all. The type label is what tells entries of one tone apart, as with "Short text" and "On the
 * pillow", which are both short, and no label repeats within this list. updatedAt is typed by hand
 * as a year-month-day string; nothing here derives it, so it stays the same after an edit unless
 * it is changed too. The compiler sees the Markdown links as plain text and can't tell whether
 * their target exists.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Wife: Romantic and Real | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "You've seen more of her year than anyone. Tell her what you saw, and make the message about her more than about what she does for you.",
  description:
    "Her birthday needs a plan as well as a message. Choose an early reminder and you'll have time for both.",
  heroNote: 'Save her birthday and choose a reminder early enough to plan something.',
  guide: [
    {
      heading: 'How to write to your wife',
      body: `It's easy to fill her card with thanks for all she does, until it reads like a review of her work. A birthday is about who she is.

Before you write, take three steps:

1. Think back over her year, and pick a moment when you admired her.
2. Describe it in a sentence, the way you'd tell a friend.
3. Say what you want for her next.

That might come out as: "Happy birthday, love. I watched you walk into that interview terrified and do it anyway. I want this to be the year you get everything you've been working for."`,
    },
  ],
  examplesHeading: 'Birthday messages for your wife',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy birthday to my wife, which I still love saying.',
    },
    {
      type: 'On the pillow',
      tone: 'short',
      text: "It's your day, beautiful. Stay in bed as long as you like.",
    },
    {
      type: 'With flowers',
      tone: 'short',
      text: 'For the best person I know, on her birthday. All my love.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To my beloved wife: may your birthday be as full of joy as you have made our life together.',
    },
    {
      type: 'About her',
      tone: 'card',
      text: "I love the way you think, the way you laugh, and how you are with people when you don't know I'm looking. Happy birthday.",
    },
    {
      type: 'Newly married',
      tone: 'card',
      text: 'This is the first of your birthdays that I get to spend as your spouse. I plan to get very good at it.',
    },
    {
      type: 'Married for years',
      tone: 'card',
      text: "I've known you at so many ages now, and each time I've thought, this one is my favorite. Happy birthday.",
    },
    {
      type: 'The mother of your children',
      tone: 'card',
      text: "The kids are celebrating their mom today. I'm celebrating the woman I fell for before any of them showed up.",
    },
    {
      type: "When you're apart",
      tone: 'card',
      text: "I hate waking up somewhere else on your birthday. Save me a little of the day, and I'll make up the rest when I'm home.",
    },
    {
      type: 'Grateful',
      tone: 'heartfelt',
      text: 'Years before I met you, on this date, the best thing in my life happened and I had no idea. Happy birthday.',
    },
    {
      type: 'Proud of her',
      tone: 'heartfelt',
      text: 'I had the closest seat for everything you did this year, including the parts nobody else knows about. You amaze me.',
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "It hasn't been the year you deserved. I'm with you for the next one, whatever it holds, and I love you more than when this one began.",
    },
    {
      type: 'Her dreams',
      tone: 'heartfelt',
      text: "You make so much room for what other people want. Tell me what you want this year. I'd like to help you get it.",
    },
    {
      type: 'No arguments',
      tone: 'funny',
      text: "Happy birthday! You're right about everything today, so it should feel like a normal day.",
    },
    {
      type: 'The surprise',
      tone: 'funny',
      text: 'Happy birthday, my love. Please act surprised by the thing you sent me the link to.',
    },
    {
      type: 'Good taste',
      tone: 'funny',
      text: 'Happy birthday to a woman of excellent judgment, with one exception, who loves her very much.',
    },
    {
      type: 'Joint account',
      tone: 'funny',
      text: "I spared no expense on your birthday, as you'll see on our statement.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Your birthday deserved my full attention and didn't get it. I'm sorry, sweetheart. I'd like to start over.",
    },
    {
      type: 'After a trip',
      tone: 'belated',
      text: "I'm home, and as far as I'm concerned it's your birthday until we've celebrated it together.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **"Thanks for putting up with me."** It asks her to reassure you.
- **"For your age."** No compliment survives it.
- **Only a signature.** The printed verse doesn't count as your message.`,
    },
    {
      heading: 'If you missed the day',
      body: "Tell her so plainly, in person, and don't pretend there was a plan. Then read [what to do when you forgot your partner's birthday](/templates/forgot-partners-birthday).",
    },
  ],
  faqs: [
    {
      q: "Do I need a card if I've already said it in person?",
      a: "It's worth having. What you say at breakfast is gone by lunch, and a card can be read again.",
    },
    {
      q: "What if I'm not good with romantic words?",
      a: 'Write a fact: something she did and how you felt watching it. Plain and true is romantic.',
    },
    {
      q: 'Should I post about her online?',
      a: 'Only if she likes that, and let her approve the photo. Keep the most personal part for her alone.',
    },
    {
      q: 'Can the children sign the same card?',
      a: "Help them make their own. She should have one that's just from you.",
    },
  ],
  seeAlso:
    "If her birthday has already gone by, start with [what to say if you forgot your partner's birthday](/templates/forgot-partners-birthday).",
} satisfies TemplateRecord;
