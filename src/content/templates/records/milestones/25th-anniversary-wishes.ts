/*
 * Defines the content of a silver anniversary page for three kinds of writer: a spouse, a relative
 * and a friend of the couple. The descriptive fields shared by the brief and full forms live in
 * one exported object, and the default export merges them with the article, its sample messages
 * and its answers. The merge happens once, at load, and there is no later step that validates,
 * formats or fills in the text. What a consumer reads is therefore exactly what is typed here,
 * including the Markdown-style emphasis, numbering and link inside the `body` strings, which it
 * has to interpret itself.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The order of groups in the description, spouse, then parents, then friends, is also the order in
 * which the messages start: `partner` entries come first, `family` next and `couple` after them.
 * Keeping the two in step means that someone who arrives from this text meets the messages in the
 * sequence it gave. Silver is the thread that holds the page together. It appears here in the
 * description and keywords, and again in the title, in several messages and in the first answer,
 * so the theme can't be changed from this object alone, even though the spread carries these three
 * fields onward.
 */
export const summary: TemplateSummary = {
  heading: '25th Anniversary Wishes and Messages',
  metaDescription:
    'Silver anniversary wishes for your spouse, your parents or friends celebrating twenty-five years of marriage.',
  keywords:
    '25th anniversary wishes, silver wedding anniversary messages, twenty-five years married',
};

/**
 * `updatedAt` is a year-first string and not a `Date`, so it sorts correctly as text, but nothing
 * here computes it and it has to be changed by hand along with the copy. "Shall we go for gold?"
 * relies on 25 + 25 = 50, the golden anniversary, and fits the label about the next twenty-five
 * years. The guide asks for two pictures but lists three items, because the third is the line
 * joining them: reading aloud in the first apartment, doing it again on Sunday, and the hope that
 * it never stops. The two belated messages stay last, after the single short, card and heartfelt
 * ones.
 */
export default {
  ...summary,
  title: '25th Anniversary Wishes: Silver Wedding Messages | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Twenty-five years won't fit in a card, so don't summarize. Choose one scene from early on and one from this year, and set them side by side.",
  description:
    'Children and friends often plan a silver anniversary, and they need to know the date well before the couple mentions it.',
  heroNote: 'Save the wedding date, yours or theirs, and hear about it ahead of time.',
  guide: [
    {
      heading: 'How to write for a 25th anniversary',
      body: `A silver anniversary often comes as life is changing again, with children leaving or work easing off. It's a good moment to say that you like the person you're left alone with.

Use two pictures:

1. One from the first years.
2. One from the last few weeks.
3. A line on what's the same in both.

For example: "In our first apartment you read me the funny parts of your book while I was trying to sleep. You did it again on Sunday. Twenty-five years, and I hope you never stop."`,
    },
  ],
  examplesHeading: 'Messages for a 25th anniversary',
  examples: [
    {
      type: 'To your wife',
      tone: 'partner',
      text: "Twenty-five years ago you took a chance on me. I've been trying ever since to make it a good bet. Happy silver anniversary.",
    },
    {
      type: 'To your husband',
      tone: 'partner',
      text: 'A quarter of a century with you, and I still listen for your key in the door. I love you.',
    },
    {
      type: 'Silver',
      tone: 'partner',
      text: "Silver stays bright when it's used every day. I think that's been our secret. Happy 25th.",
    },
    {
      type: 'An empty nest',
      tone: 'partner',
      text: "It's just the two of us again, and I remember now why I liked that so much. Happy anniversary.",
    },
    {
      type: "All you've been through",
      tone: 'partner',
      text: "We've celebrated and grieved and paid a lot of bills together. There's none of it I'd have wanted to do with anyone else.",
    },
    {
      type: 'The next twenty-five',
      tone: 'partner',
      text: "That's silver. Shall we go for gold? I'm free if you are.",
    },
    {
      type: 'To your parents',
      tone: 'family',
      text: 'Happy 25th, Mom and Dad. Your marriage is the house I grew up in, and it never once leaked.',
    },
    {
      type: 'From all the children',
      tone: 'family',
      text: "For twenty-five years you've put us first. Tonight we insist that you don't. Happy silver anniversary!",
    },
    {
      type: 'To a sibling',
      tone: 'family',
      text: 'I can hardly remember our family without the two of you together in it. Happy 25th anniversary.',
    },
    {
      type: 'To old friends',
      tone: 'couple',
      text: "We danced at your wedding, and we'd do it again, with more breaks. Happy 25th!",
    },
    {
      type: 'Formal',
      tone: 'couple',
      text: 'Please accept our warmest congratulations on your silver wedding anniversary.',
    },
    {
      type: 'Religious',
      tone: 'couple',
      text: 'May God, who has blessed your twenty-five years together, grant you many more in His love.',
    },
    {
      type: 'A short toast',
      tone: 'couple',
      text: 'To twenty-five years of choosing each other, and to a couple who make the rest of us want to try harder.',
    },
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy silver anniversary! Twenty-five years and shining.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'On this 25th anniversary, with love for the years behind and joy in those to come.',
    },
    {
      type: 'A shared life',
      tone: 'heartfelt',
      text: "I no longer know which of my habits started out as yours. We've grown into each other, and I wouldn't undo a stitch.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Twenty-five years deserved better than a late message. I'm sorry, and I'm so happy to celebrate it now.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'Our congratulations are late, but silver keeps. Happy 25th anniversary to you both!',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Silver-hair jokes,** which they'll get from everyone.
- **"Perfect marriage."** They know it wasn't, and they're prouder of the real one.
- **Private troubles** in a public toast.`,
    },
    {
      heading: 'If you missed the day',
      body: "Send a letter instead of a card, and say in the first line that it's late. If it was your own, start with [an honest apology](/templates/forgot-anniversary).",
    },
  ],
  faqs: [
    {
      q: 'Why is the 25th called the silver anniversary?',
      a: 'Silver is the traditional gift, a custom usually traced to German-speaking Europe, where a wife was given a silver wreath.',
    },
    {
      q: 'Who hosts a 25th anniversary party?',
      a: "Anyone can. It's often the couple themselves, or their children or siblings.",
    },
    {
      q: 'What if the invitation says no gifts?',
      a: 'Bring a card with a memory of the two of them in it, and nothing else.',
    },
  ],
} satisfies TemplateRecord;
