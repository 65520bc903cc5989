/*
 * Supplies the text of a 70th birthday message page as two plain objects: a short summary and a
 * full record that begins with a copy of that summary. The data flows one way, from the summary
 * into the default export, while the module loads, and there are no functions to call afterwards.
 * Within the record the text runs from introduction to writing guide, sample messages, advice on
 * what to avoid, and questions with answers. The import brings in types alone, so it disappears
 * when compiled and the module loads nothing else at run time.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Kept as its own export so that the heading, search description and keywords can be read without
 * handling the long record. The record below spreads this object, so a wording change made here
 * reaches both exports and needs no second edit. It has to stay above the default export: the
 * spread reads the constant while the module is being evaluated, and reading a const before its
 * declaration has run throws a ReferenceError.
 */
export const summary: TemplateSummary = {
  heading: '70th Birthday Wishes and Messages',
  metaDescription:
    '70th birthday wishes for a parent, grandparent, spouse or friend, with ideas for a card the whole family signs.',
  keywords: '70th birthday wishes, happy 70th birthday, turning seventy messages',
};

/**
 * The spread comes first, so a key repeated further down would replace the summary's value.
 * Examples are grouped by tone in the order short, card, heartfelt, funny, family, belated; a new
 * one belongs inside its group. The age is typed by hand throughout, as "70th", "seventieth" or
 * "seventy", so copying this record for another age means editing each string. The guide's sample
 * follows its own steps: the paint color at age nine is the scene, "ten feet tall" is why it
 * stayed, and "You listen the same way now" brings it up to today.
 */
export default {
  ...summary,
  title: '70th Birthday Wishes for Mom, Dad or a Dear Friend | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Give them back a memory. Something they said or did years ago, that they've forgotten and you haven't, is the best thing a card can hold.",
  description:
    'A seventieth is a good one for real mail. A reminder a week ahead gets your card there in time.',
  heroNote: "Save the date with a week's notice, and the card can arrive before the day.",
  guide: [
    {
      heading: 'How to write for a 70th birthday',
      body: `They've received a great many birthday cards, and they've read all the verses. What they haven't read is your side of a day you spent together.

To find it:

1. Picture them in one particular place, at any age.
2. Write down what they were doing and why it stayed with you.
3. Bring it up to today.

It might go: "Happy 70th, Aunt Jo. When I was nine you asked my opinion about a paint color and then used it. I felt ten feet tall. You listen the same way now, and I love you for it."`,
    },
  ],
  examplesHeading: 'Messages for a 70th birthday',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Happy 70th! Sending love and a very big hug.' },
    {
      type: 'With flowers',
      tone: 'short',
      text: 'For your seventieth, with admiration and affection.',
    },
    {
      type: 'For a caption',
      tone: 'short',
      text: 'Seventy today and the heart of every gathering.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Many happy returns on your seventieth birthday. May you enjoy good health and the company of those you love.',
    },
    {
      type: 'For a lifelong friend',
      tone: 'card',
      text: "Of all the things I've kept over the years, our friendship is in the best condition. Happy 70th.",
    },
    {
      type: 'For a neighbor',
      tone: 'card',
      text: 'Happy 70th birthday! This street is a kinder place because you live on it.',
    },
    {
      type: 'Religious',
      tone: 'card',
      text: 'Thanking God for your seventy years, and asking His blessing on each day ahead. Happy birthday.',
    },
    {
      type: "If you can't be there",
      tone: 'card',
      text: "I'm sorry to miss the party. Please imagine me clapping the loudest, and save me a story or two.",
    },
    {
      type: 'For Mom',
      tone: 'heartfelt',
      text: 'Happy 70th, Mom. So much of what I like about my life began as something you showed me.',
    },
    {
      type: 'For Dad',
      tone: 'heartfelt',
      text: "Dad, I've been listening all along, even in the years it didn't look that way. Happy 70th, and thank you.",
    },
    {
      type: 'For a spouse',
      tone: 'heartfelt',
      text: "We said we wanted to grow old together, and I'm in no hurry, but I'm loving the trip. Happy 70th, dearest.",
    },
    {
      type: 'For a sibling',
      tone: 'heartfelt',
      text: "You've been part of my life for as long as I can remember it. At seventy, I want you to know what a comfort that has been.",
    },
    {
      type: 'Formats',
      tone: 'funny',
      text: "Happy 70th! You've bought the same album on vinyl, tape, CD and vinyl again. That's loyalty.",
    },
    {
      type: 'Full schedule',
      tone: 'funny',
      text: 'Happy 70th! Thank you for fitting us into a social calendar that puts mine to shame.',
    },
    {
      type: 'Getting away with it',
      tone: 'funny',
      text: 'Seventy years, and nobody has been able to prove a thing. Happy birthday!',
    },
    {
      type: 'Fire code',
      tone: 'funny',
      text: "We looked into seventy candles, and the permit didn't come through. Happy birthday!",
    },
    {
      type: 'From a grandchild',
      tone: 'family',
      text: "Happy 70th birthday! Your house is my favorite place, and it's because you're in it.",
    },
    {
      type: 'From everyone',
      tone: 'family',
      text: "Seventy years, and look who's here because of them. Happy birthday from your whole grateful family.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I'm sorry to be a day late for your seventieth. May I call and hear all about it?",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'This card missed the party, so it gets you all to itself. Happy 70th, with love.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Their health,** unless they raise it.
- **"Seventy years young."** Many people find it patronizing.
- **Anything that sounds like goodbye.**`,
    },
    {
      heading: 'If you missed the day',
      body: "Phone them and take your time. If it's a grandparent, here's [what to say about a missed birthday](/templates/forgot-grandparents-birthday).",
    },
  ],
  faqs: [
    {
      q: 'Is a text all right for a 70th birthday?',
      a: "If that's how you usually talk, yes. For a milestone, add a call or a card.",
    },
    {
      q: 'How do we put together a book of memories?',
      a: 'Ask each person for one short story and a photo, and give them a deadline two weeks before you need it.',
    },
    {
      q: "What if they've recently lost a spouse?",
      a: "Acknowledge it gently and keep the tone quiet. Say that you're thinking of them both.",
    },
  ],
} satisfies TemplateRecord;
