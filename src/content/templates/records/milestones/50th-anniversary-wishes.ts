/*
 * Provides the text for a golden wedding anniversary page that serves two kinds of sender: a
 * spouse writing to a spouse, and relatives or friends writing to a couple. That split shapes the
 * whole record, since the guide speaks to both cases and the examples are sorted by who is writing
 * before they are sorted by mood. The search fields live in a separate summary object that the
 * default export copies in, which lets them be imported without picking out the rest. Everything
 * is a fixed string or a list of strings and small objects, ready as soon as the module loads.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The occasion has to be spelled out in these fields, because the number alone is ambiguous: a
 * fiftieth can equally be a birthday, which has a record of its own. That is why the heading says
 * anniversary and the keywords pair "50th", "golden" and "fifty years married", three ways of
 * naming the same event. The description lists spouse, parents, grandparents and friends, and the
 * examples below contain messages for all four. If one of those groups of messages is removed,
 * shorten this sentence too, since the two are linked by wording alone.
 */
export const summary: TemplateSummary = {
  heading: '50th Anniversary Wishes and Messages',
  metaDescription:
    'Golden anniversary wishes for your spouse, parents, grandparents or friends who have been married for fifty years.',
  keywords: '50th anniversary wishes, golden wedding anniversary messages, fifty years married',
};

export default {
  ...summary,
  title: '50th Anniversary Wishes: Golden Wedding Messages | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Everyone will ask them for their secret. Tell them instead what their marriage has meant to you, which is something they can't know.",
  description:
    'A golden anniversary can bring four generations to one table. Get the date on your list well ahead.',
  heroNote: 'Save their wedding date, so you can mark this one and the ones after it.',
  guide: [
    {
      heading: 'How to write for a 50th anniversary',
      body: `A marriage this long has sheltered a lot of people: children, friends between apartments, whoever had nowhere to go at the holidays. If you're one of them, say so. If it's your own marriage, simple words are enough.

For a couple:

1. Congratulate them both by name.
2. Describe a time you were on the receiving end of their life together.
3. Thank them.

For example: "Dear Ruth and Al, congratulations on fifty years. The summer I stayed with you, I learned how two people can be kind to each other before breakfast. Thank you."`,
    },
  ],
  examplesHeading: 'Messages for a 50th anniversary',
  examples: [
    {
      type: 'To your wife',
      tone: 'partner',
      text: "Fifty years, my dear, and I can still see you coming down the aisle. You've been the joy of my life.",
    },
    {
      type: 'To your husband',
      tone: 'partner',
      text: "I've spent fifty years with you, and my only complaint is how fast they went.",
    },
    {
      type: 'Gold',
      tone: 'partner',
      text: "They call this one golden. I'd have said the same of a good many ordinary days with you.",
    },
    {
      type: 'In few words',
      tone: 'partner',
      text: "We've said it all by now. Sit by me anyway. Happy 50th anniversary.",
    },
    {
      type: 'Caring for each other',
      tone: 'partner',
      text: "We go a little slower these days and hold on a little tighter. There's no arm I'd rather have.",
    },
    {
      type: 'Looking back',
      tone: 'partner',
      text: 'We were so young and we had so little. Look what we made of it. Thank you for fifty years.',
    },
    {
      type: 'To your parents',
      tone: 'family',
      text: "Mom and Dad, you've kept one promise for fifty years, and our whole family stands on it. Happy golden anniversary.",
    },
    {
      type: 'To your grandparents',
      tone: 'family',
      text: 'Happy 50th, Grandma and Grandpa! When I think about the kind of love I want, I think of you two.',
    },
    {
      type: 'From the whole family',
      tone: 'family',
      text: 'It started with two people and a wedding. Today it takes three tables to seat us. We love you both.',
    },
    {
      type: 'To lifelong friends',
      tone: 'couple',
      text: "It's been one of the pleasures of our lives to know you as a pair. Congratulations on fifty years.",
    },
    {
      type: 'Formal',
      tone: 'couple',
      text: 'With great admiration, we congratulate you on your golden wedding anniversary.',
    },
    {
      type: 'Religious',
      tone: 'couple',
      text: 'Giving thanks to God for your fifty years of faithfulness, and praying for His peace on your home.',
    },
    {
      type: 'A short toast',
      tone: 'couple',
      text: 'Please raise your glasses to half a century of love, patience and leaving the light on for each other.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Happy golden anniversary. May the day be filled with fond memories and the people you hold dear.',
    },
    {
      type: "What they've shown you",
      tone: 'heartfelt',
      text: "You've never told anyone how to be married. You've only gone on being good to each other where we could see it.",
    },
    {
      type: 'Getting serious',
      tone: 'funny',
      text: "Fifty years! I'm beginning to think this might be serious. Happy anniversary!",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I'm sorry to be a day late for something fifty years in the making. Congratulations, with all my heart.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'I hope your golden anniversary was all it should have been. Please add my late and loving wishes to the pile.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **"Here's to fifty more."** It can ring hollow. Wish them a happy year.
- **Jokes about who has suffered longer.**
- **Small handwriting.** Cards at these parties get passed around and read aloud.`,
    },
    {
      heading: 'If you missed the day',
      body: "Write anyway. They'll be going back through the cards for weeks, and yours will be a fresh one.",
    },
  ],
  faqs: [
    {
      q: 'Does a 50th anniversary gift have to be gold?',
      a: 'No. A gold ribbon or frame is enough of a nod, and many couples would rather have photos and letters.',
    },
    {
      q: "How do we involve people who can't travel?",
      a: 'Ask them for a short note or a recorded greeting, and read or play a few at the party.',
    },
    {
      q: 'What if one of them is ill?',
      a: "Keep the day short and quiet, and address your card to both. Write about the years they've shared.",
    },
  ],
} satisfies TemplateRecord;
