/*
 * Gathers the messages, writing advice and questions for a fiftieth-birthday page into one record.
 * The parts lean on each other: the guide says to look back once and then face forward, the
 * examples show that balance, and the closing advice warns against sounding like a eulogy. Summary
 * fields are declared first and merged into the default export, so the heading and search text
 * exist in one place. The module computes nothing and imports a type alone, which means an edit to
 * the copy can break the build through a wrong key or an unclosed quote, but has no run-time
 * branches to upset.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Typed as TemplateSummary so that it can be used without the long record, for instance where a
 * heading and a line of description are enough. Values are copied into the default export when the
 * module loads. Because they are strings, that copy is independent: assigning a new heading to
 * this object at run time would leave the record's heading as it was, so edit the source text
 * instead. The description mentions the card, the party and a short toast, and the toast is backed
 * by one of the card examples and by a question in faqs.
 */
export const summary: TemplateSummary = {
  heading: '50th Birthday Wishes and Messages',
  metaDescription:
    '50th birthday wishes for a spouse, parent, friend or colleague, for the card, the party or a short toast.',
  keywords: '50th birthday wishes, happy 50th birthday, turning fifty messages',
};

/**
 * Two jokes work for this age alone. In Roman numerals 49 is XLIX, 40 plus 9 in four letters, and
 * 50 is the single letter L, hence "getting simpler". Rounded to the nearest hundred, 50 lies
 * exactly 50 from both 0 and 100, so it "could go either way", while 49 would go down and 51 up.
 * Keep the figures intact when editing. The toast example contains [Name] as plain text for the
 * speaker to replace, and it is short enough to fit the advice in faqs that a toast should last
 * about a minute.
 */
export default {
  ...summary,
  title: '50th Birthday Wishes: Warm, Witty and Worth Keeping | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Fifty years is long enough to have changed other people's lives. Tell them how they changed yours, since they may not know.",
  description:
    'A fiftieth often means a party, a book of memories or a trip, and all of those take planning.',
  heroNote: "Save the date early, so there's time to collect a few memories from others.",
  guide: [
    {
      heading: 'How to write for a 50th birthday',
      body: `This is often the first birthday where people make speeches, and the temptation is to sum up. But they aren't finished. Look back once, then face forward.

In order:

1. Say how long you've known them.
2. Tell them one thing you do differently because of them.
3. Ask about what's next, or wish them luck with it.

For example: "Happy 50th, Renee. In the twenty years I've known you, I've never heard you say something behind a back that you wouldn't say to a face. I've tried to copy that. Now tell me more about this boat."`,
    },
  ],
  examplesHeading: 'Messages for a 50th birthday',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: "Happy 50th! What a great half century you've made of it.",
    },
    {
      type: 'For a caption',
      tone: 'short',
      text: 'Fifty today, and one of the finest people I know.',
    },
    {
      type: 'With flowers',
      tone: 'short',
      text: 'Fifty cheers for you, and a great deal of love.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Heartfelt congratulations on your fiftieth birthday. May the years to come be rich in health and friendship.',
    },
    {
      type: 'For a friend',
      tone: 'card',
      text: "Some people get more interesting every year, and you're my proof. Happy 50th, dear friend.",
    },
    {
      type: 'For a sibling',
      tone: 'card',
      text: "I've had you in my life longer than almost anyone, and I'm still finding things to admire. Happy 50th.",
    },
    {
      type: 'For a colleague',
      tone: 'card',
      text: 'Happy 50th birthday. Your good sense and good humor make this a better place to work.',
    },
    {
      type: 'A new chapter',
      tone: 'card',
      text: "You've spent a long time on what needed doing. Here's to the years of what you feel like doing. Happy 50th!",
    },
    {
      type: 'A short toast',
      tone: 'card',
      text: "To [Name] at fifty: a loyal friend, a generous host and the reason we're all in this room.",
    },
    {
      type: 'For your wife',
      tone: 'heartfelt',
      text: "At fifty you're more yourself than you've ever been, and I've never been more in love with you.",
    },
    {
      type: 'For your husband',
      tone: 'heartfelt',
      text: "Fifty years made the man I get to come home to. I'm grateful for every one, even those before me.",
    },
    {
      type: 'For Mom',
      tone: 'heartfelt',
      text: 'Happy 50th, Mom. You gave a big share of those years to me. I hope you know how much good they did.',
    },
    {
      type: 'For Dad',
      tone: 'heartfelt',
      text: "If I'm anything like you when I'm fifty, Dad, I'll consider it a life well spent. Happy birthday.",
    },
    {
      type: 'After a health scare',
      tone: 'heartfelt',
      text: "I have never been so happy to write a number on a card. Happy 50th. I'm so thankful you're here.",
    },
    {
      type: 'Roman numerals',
      tone: 'funny',
      text: "Happy 50th! In Roman numerals you've just gone from XLIX to L, so things are already getting simpler.",
    },
    {
      type: 'Saying no',
      tone: 'funny',
      text: 'At fifty you may leave any event without giving a reason. Please wait until after my toast.',
    },
    {
      type: 'Rounding',
      tone: 'funny',
      text: 'Happy 50th! Rounded to the nearest hundred, this could go either way.',
    },
    {
      type: 'Expertise',
      tone: 'funny',
      text: "Fifty years of research, and you've concluded that you were right all along. Congratulations.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "After fifty years, I'm hoping one more day won't matter. Happy birthday, and sorry for the delay!",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I'm sorry I wasn't part of your fiftieth. I'd love to raise a glass of something with you soon.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Gag gifts about decline,** and the messages that go with them.
- **Retirement.** It may be many years off, or a worry.
- **The past tense.** A list of achievements can start to sound like a eulogy.`,
    },
    {
      heading: 'If you missed the day',
      body: "Write a real note instead of a quick text. After the party is over, they'll have more time to read it.",
    },
  ],
  faqs: [
    {
      q: 'How long should a 50th birthday toast be?',
      a: 'About a minute. Tell one story, say what it shows about them, and ask everyone to raise a glass.',
    },
    {
      q: 'Is gold the color for a 50th birthday?',
      a: "It's borrowed from the golden wedding anniversary and often used for decorations, but there's no rule.",
    },
    {
      q: "What if they don't want a celebration?",
      a: 'Take them at their word. A private letter marks the day without putting them on display.',
    },
  ],
} satisfies TemplateRecord;
