/*
 * Defines what a page of anniversary wishes for parents says, with in-laws and stepparents covered
 * as well. Control passes through the module once, on load: the summary is created, then spread
 * into the larger record that is exported as the default. After that both objects are simply read
 * by whatever imports them. The record's arrays keep the order in which they are written, so
 * moving a section, example or question changes its position in the data.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The in-laws named in the description and keywords are served by one example, "For your in-laws",
 * so deleting that message would leave this text promising something the record no longer has. The
 * same goes for "from one child or all of you", which relies on "From all the children". Keywords
 * are a single comma-separated string and not an array, so a new phrase goes inside the quotes
 * after a comma.
 */
export const summary: TemplateSummary = {
  heading: 'Anniversary Wishes for Your Parents',
  metaDescription:
    'Anniversary wishes for your mom and dad or your in-laws, from one child or all of you, sincere or a little cheeky.',
  keywords:
    'anniversary wishes for parents, happy anniversary mom and dad, anniversary message for in-laws',
};

export default {
  ...summary,
  title: 'Anniversary Wishes for Parents, From a Son or Daughter | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "You've watched this marriage from closer than anyone. Tell them one thing you saw, and what you took from it into your own life.",
  description:
    'Parents rarely expect their children to know their wedding date, which is why it pleases them so much when you do.',
  heroNote: 'Ask for their wedding date once, save it, and surprise them every year.',
  guide: [
    {
      heading: 'How to write to your parents',
      body: `On birthdays you thank them for being your parents. Today, write to them as a couple, who had a life together before you and have one apart from you.

You might:

1. Describe something they do for each other that they think goes unseen.
2. Say what it taught you.
3. Wish them time together.

For example: "Happy anniversary. Dad, you still wait up when Mom is out, and Mom, you still pretend to be surprised. I grew up thinking that was normal, and I'm grateful. Have a wonderful evening."`,
    },
  ],
  examplesHeading: 'Anniversary messages for your parents',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy anniversary, Mom and Dad! Love you both so much.',
    },
    {
      type: 'Family chat',
      tone: 'short',
      text: 'Three cheers for the couple who started this group chat.',
    },
    {
      type: 'With flowers',
      tone: 'short',
      text: 'For the two of you, on the day our family began.',
    },
    {
      type: 'With a gift card',
      tone: 'short',
      text: "Go out, just the two of you, and don't talk about us.",
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To my dear parents on your anniversary: may you be blessed with many more years side by side.',
    },
    {
      type: 'From all the children',
      tone: 'card',
      text: 'Happy anniversary from your children, who agree that you two were the best thing that ever happened to us.',
    },
    {
      type: 'With the grandchildren',
      tone: 'card',
      text: 'Look how many people came from one wedding! Happy anniversary from every one of us.',
    },
    {
      type: 'For your in-laws',
      tone: 'card',
      text: 'Happy anniversary. The person I married learned how to love in your house, and I benefit every day.',
    },
    {
      type: 'A parent and stepparent',
      tone: 'card',
      text: "It's been so good to see you make each other happy. Warmest wishes to you both on your anniversary.",
    },
    {
      type: 'From far away',
      tone: 'card',
      text: 'I like to picture you two together today, in your usual chairs. Happy anniversary, with love from here.',
    },
    {
      type: 'What you learned',
      tone: 'heartfelt',
      text: 'I saw you disagree, and I saw you make up. The second part is the most useful thing anyone ever showed me.',
    },
    {
      type: 'A safe home',
      tone: 'heartfelt',
      text: 'I got to be a kid who never worried about whether you loved each other. Thank you for that. Happy anniversary.',
    },
    {
      type: "Now that you're married",
      tone: 'heartfelt',
      text: 'I used to think you made it look easy because it was. I know better now, and I admire you all the more.',
    },
    {
      type: 'One caring for the other',
      tone: 'heartfelt',
      text: "The way you've looked after each other this year has moved me more than I can say. I love you both.",
    },
    {
      type: 'Vested interest',
      tone: 'funny',
      text: "Happy anniversary! As a direct result of this marriage, I'm a big supporter.",
    },
    {
      type: 'Endurance',
      tone: 'funny',
      text: 'You stayed together through my teenage years. Everything since must feel like a vacation.',
    },
    {
      type: 'Two versions',
      tone: 'funny',
      text: 'Happy anniversary! I look forward to hearing how you met, from both of you, with corrections.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: 'Happy anniversary, a day late! I hope you were too busy celebrating to notice.',
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'I missed the date, but a marriage like yours deserves more than one day anyway. Love to you both.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **The years they nearly didn't make it.** That's their story to bring up.
- **A joke at one parent's expense,** such as how the other has put up with them.
- **Your own news.** Give them the first few minutes of the call.`,
    },
    {
      heading: 'If you missed the day',
      body: 'Call when you remember, and ask about the wedding. Most parents would take that conversation over a punctual card.',
    },
  ],
  faqs: [
    {
      q: 'Should I give my parents an anniversary gift?',
      a: 'A call or a card is enough in most years. For a 25th, 40th or 50th, children often go in on something together.',
    },
    {
      q: "What if their marriage hasn't been a happy one?",
      a: "Don't praise what you didn't see. Say you're thinking of them both and wish them a good day.",
    },
    {
      q: 'Should I mention the anniversary if one parent has died?',
      a: 'Usually yes. A call to say that you remember the date is often a comfort. Leave out the word "happy".',
    },
  ],
} satisfies TemplateRecord;
