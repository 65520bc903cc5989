/*
 * Holds the wording for an 80th birthday page, built once when the module loads and exported in a
 * brief and a complete form. The brief form is spread into the complete one, which adds the title,
 * introductory lines, guides, sample messages and answers. Both are checked against imported types
 * at compile time, and nothing is computed from the data here. Longer passages are written in
 * Markdown inside strings, so their line breaks, list markers and asterisks are part of the
 * content.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The type annotation checks this object where it is written, so a missing or mistyped field is
 * reported here and not at the place where it is spread. The description promises help with a card
 * that is easy to read, which the second guide section delivers with its advice on a dark pen,
 * large writing and short sentences. If that section is removed or rewritten, this sentence needs
 * to change with it. The description uses double quotes because it contains an apostrophe.
 */
export const summary: TemplateSummary = {
  heading: '80th Birthday Wishes and Messages',
  metaDescription:
    "80th birthday wishes for a parent, grandparent or old friend, and how to write a card that's easy to read and to keep.",
  keywords: '80th birthday wishes, happy 80th birthday, turning eighty messages',
};

/**
 * Square brackets in the examples, "[Name]" on the banner and "[your name]" in the message for
 * fading memory, are blanks for the sender; they are ordinary characters and nothing in this
 * module fills them in. One joke depends on the age: twenty for the fourth time is 4 x 20 = 80, so
 * it can't be reused for another birthday unchanged. The guide's sample matches its three steps in
 * order, with thanks for the trailer lesson, news of the garden, and a request to come over. Keep
 * steps and sample in line when editing either.
 */
export default {
  ...summary,
  title: '80th Birthday Wishes: Loving and Respectful Messages | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Speak to them as the person they've always been. Say what you love about their company today, and ask for a story you haven't heard.",
  description:
    "An eightieth brings relatives from all over. The earlier it's on everyone's calendar, the more of them can come.",
  heroNote: 'Save the date now, and give yourself time to plan a visit or a long call.',
  guide: [
    {
      heading: 'How to write for an 80th birthday',
      body: `People start talking to the very old as if they were monuments, or children. Your card can be a relief from that. If they've always been dry, be dry back.

A good one has:

1. Your thanks for something particular.
2. A bit of your own news, since they like being kept up to date.
3. A question, or a plan to see them.

For example: "Happy 80th, Grandpa. Thank you for teaching me to back up a trailer and to apologize. I've started a garden, and it's going badly. Can I come over and get your advice?"`,
    },
    {
      heading: 'Make it easy to enjoy',
      body: "If their sight isn't what it was, use a dark pen and write large. Sign your full name, and put in a printed photo with names on the back. If someone will read the card aloud to them, keep your sentences short.",
    },
  ],
  examplesHeading: 'Messages for an 80th birthday',
  examples: [
    {
      type: 'Short and warm',
      tone: 'short',
      text: 'Happy 80th birthday to someone very dear to me.',
    },
    {
      type: 'With flowers',
      tone: 'short',
      text: 'Eighty years of you. How fortunate for the rest of us.',
    },
    {
      type: 'For a banner',
      tone: 'short',
      text: 'Happy 80th, [Name], from everyone who loves you!',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'With warmest congratulations on your eightieth birthday, and every wish for comfort and contentment in the year ahead.',
    },
    {
      type: 'For an old friend',
      tone: 'card',
      text: "There aren't many left who remember what we were like, and I'm glad one of them is you. Happy 80th, my friend.",
    },
    {
      type: 'From a neighbor',
      tone: 'card',
      text: 'Happy 80th! A chat with you is always the best part of my walk.',
    },
    {
      type: 'Religious',
      tone: 'card',
      text: 'May the Lord who has been with you these eighty years keep you in His care. Happy birthday.',
    },
    {
      type: 'Asking for a story',
      tone: 'card',
      text: "Happy 80th! Next time I visit, I want to hear which year you'd most like to live again.",
    },
    {
      type: 'For Mom',
      tone: 'heartfelt',
      text: 'Eighty years old and you still ask if I got home all right. I love being your child, Mom. Happy birthday.',
    },
    {
      type: 'For Dad',
      tone: 'heartfelt',
      text: "Happy 80th, Dad. You've been the steady thing in my life from the start, and I treasure our time together.",
    },
    {
      type: 'For a spouse',
      tone: 'heartfelt',
      text: 'After all this time, yours is the hand I reach for without thinking. Happy 80th, my darling.',
    },
    {
      type: 'If memory is fading',
      tone: 'heartfelt',
      text: 'Happy birthday. This is from [your name], who loves you very much. It always makes me happy to see you.',
    },
    {
      type: 'House rules',
      tone: 'funny',
      text: 'Happy 80th! From here on, dessert may be served at any point in the meal.',
    },
    {
      type: 'Fact-checking',
      tone: 'funny',
      text: 'The good thing about eighty is that hardly anyone can contradict your version. Happy birthday!',
    },
    {
      type: 'Four times over',
      tone: 'funny',
      text: "Congratulations on turning twenty for the fourth time. You're getting very good at it.",
    },
    {
      type: 'From a grandchild',
      tone: 'family',
      text: 'Happy 80th! When I talk about you, my friends ask if they can borrow you. The answer is no.',
    },
    {
      type: 'From all generations',
      tone: 'family',
      text: "From the oldest of us to the very smallest: happy 80th birthday. We're proud to be yours.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy 80th! I'm sorry I didn't reach you yesterday. I imagine the line was busy all day.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I'm late with this, and I apologize. Eighty years is a wonderful thing, and I'm honored to know you.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **"Cute," "spry" and "young lady."**
- **Amazement that they've made it.**
- **Practical worries** about driving or moving. Those need their own conversation.`,
    },
    {
      heading: 'If you missed the day',
      body: 'Go ahead and send it. The week after a big party can be very quiet, and a card or a call then is especially welcome.',
    },
  ],
  faqs: [
    {
      q: "What's a good 80th birthday gift?",
      a: 'Many people this age want fewer things and more company. A visit, a meal together or labeled family photos are good choices.',
    },
    {
      q: 'Can I write "many more"?',
      a: "Usually, yes. If they're seriously ill, wish them a happy day and tell them you love them.",
    },
    {
      q: 'Should the party be a surprise?',
      a: "It's kinder to tell them. They get to look forward to it, and to say how long and how loud it should be.",
    },
  ],
} satisfies TemplateRecord;
