/*
 * Contains everything written for the page of birthday wishes to a mother, with the wording kept
 * apart from any code that displays it. Short descriptive fields are exported on their own and are
 * also spread into the default record, so a listing and a full page can draw on the same words.
 * The record surrounds its list of messages with advice on how to write one and, after the list,
 * on what to avoid and how to make up for a missed day. All of it is constant data, and the import
 * is needed for type checking alone.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * A value changed here shows up in both exports after the next build, because the record below
 * copies these fields instead of repeating them. The description is a single string literal on its
 * own line under the key; that break is layout in the source and adds no newline to the value. It
 * uses double quotes so the apostrophe in "she'll" needs no escape. The keywords are ordinary text
 * separated by a comma and a space, three phrases in all, and TypeScript checks just that the
 * value fits its declared type, not how the phrases are separated.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Mom',
  metaDescription:
    "Birthday wishes for your mom, from a morning text to a card she'll keep, and how to add the detail that makes it yours.",
  keywords: 'birthday wishes for mom, happy birthday mom, birthday card message for mother',
};

/**
 * Each example pairs a type, which is a label for the situation, with a tone, which is a value
 * shared by several entries. The labels don't repeat within this list, while "card" occurs six
 * times, so tone can group entries but can't identify one. Counts by tone are three short, six
 * card, five heartfelt, three funny and two belated. The heroNote promises an email the day before
 * with a message ready, so that sentence has to change if the reminder's timing or channel does.
 * The updatedAt value is a plain year-month-day string, which sorts correctly as text and isn't a
 * Date object.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Mom: Short, Heartfelt and Funny | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'Thank her for one thing in particular, and say something about who she is apart from being your mother. She hears that less often.',
  description:
    "She has never needed a reminder for your birthday. There's no shame in having one for hers, though.",
  heroNote: "Save Mom's birthday and get an email the day before, with a message ready.",
  guide: [
    {
      heading: 'How to write to your mom',
      body: `"Thanks for everything" is true, but she can't picture it. One small thing that you understand better now than you did then will mean more.

Try it in three steps:

1. Call her what you always call her.
2. Name something she did, or does, that you've only lately come to appreciate.
3. Wish her something that's just for her.

Put together, it might read: "Happy birthday, Mom. I've been thinking about all the hours you spent waiting for me in parking lots. I hope this year has a lot of time in it that's only yours."`,
    },
  ],
  examplesHeading: 'Birthday messages for Mom',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy birthday, Mom! Love you today and all the other days.',
    },
    {
      type: 'First thing in the morning',
      tone: 'short',
      text: 'Good morning to the birthday girl who raised me. Enjoy every minute!',
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: "For Mom, who'll say I shouldn't have. Happy birthday.",
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To my dear mother on her birthday: may the year ahead bring you good health and as much love as you have given.',
    },
    {
      type: 'About her',
      tone: 'card',
      text: "Happy birthday to a woman I'd want to know even if she weren't my mother. I like your mind, your opinions and your company.",
    },
    {
      type: 'From all the kids',
      tone: 'card',
      text: "We don't agree on much, but we're unanimous about you. Happy birthday from your children.",
    },
    {
      type: 'From far away',
      tone: 'card',
      text: "I wish I could hand you this card myself. However far I go, you're what I mean when I say home. Happy birthday, Mom.",
    },
    {
      type: 'For a stepmom',
      tone: 'card',
      text: 'You came into my life partway through and made the rest of it better. Wishing you a very happy birthday.',
    },
    {
      type: 'A wish for her',
      tone: 'card',
      text: 'This year I want you to get the good chair, the long trip and the last word. Happy birthday.',
    },
    {
      type: "Now that I'm grown",
      tone: 'heartfelt',
      text: 'The older I get, the more I see how much you were handling while I thought everything just happened. Thank you, Mom. Happy birthday.',
    },
    {
      type: 'From a parent',
      tone: 'heartfelt',
      text: "I hear your voice come out of my mouth when I comfort my own kids. It's the best thing I have to give them. Happy birthday.",
    },
    {
      type: 'For always being there',
      tone: 'heartfelt',
      text: "In my whole life I've never had to wonder whether you loved me. I know now how rare that is.",
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "This year asked a lot of you, Mom. You're allowed to lean on me for a change. Happy birthday, with all my love.",
    },
    {
      type: "If you don't say it often",
      tone: 'heartfelt',
      text: "We're not a mushy family, so I'll say it once and you can pretend you didn't read it: I love you very much. Happy birthday.",
    },
    {
      type: 'She was right',
      tone: 'funny',
      text: "Happy birthday, Mom. As your gift, I'm putting it in writing: you were right.",
    },
    {
      type: 'Reporting in',
      tone: 'funny',
      text: "Happy birthday! Yes, I'm eating. Yes, I'm sleeping. Today we're talking about you.",
    },
    {
      type: 'Taking credit',
      tone: 'funny',
      text: 'Happy birthday from the person who taught you patience.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy birthday, Mom, a day after you should have heard it. I'm sorry, and I'm calling as soon as you're free.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'You were never late for one of mine, which makes this card extra embarrassing. Happy belated birthday, with so much love.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Jokes about her age,** unless she makes them first and means it.
- **An apology for not calling more.** It turns her card into something about your guilt. Just call.
- **Family logistics.** Holiday plans can wait for another message.`,
    },
    {
      heading: 'If you missed the day',
      body: "Call before you write. She'll have noticed, even if she says she didn't, and ten unhurried minutes on the phone will do more than any wording.",
    },
  ],
  faqs: [
    {
      q: 'Should I call or text my mom on her birthday?',
      a: "If you can, do both: a text early so she isn't waiting, and a call when you have time to talk.",
    },
    {
      q: 'What do I write if our relationship is difficult?',
      a: 'Keep to what you can say truthfully. "Happy birthday, Mom. I hope it\'s a good year for you" is kind and complete.',
    },
    {
      q: 'How long should the card be?',
      a: "Three or four sentences in your own handwriting are plenty. She's likely to keep it whatever the length.",
    },
    {
      q: 'What can I write to my mother-in-law?',
      a: "Thank her for something she's done to make you welcome, and use the name you normally call her.",
    },
  ],
  seeAlso:
    "Did her birthday already slip past you this year? Here's [what to say if you forgot a parent's birthday](/templates/forgot-parents-birthday).",
} satisfies TemplateRecord;
