/*
 * Holds the text of one page of birthday messages for a father, as plain data with no functions. A
 * short object with the heading and search metadata is exported by name, and the default export
 * spreads that object into the full record, so both exports take those strings from a single
 * place. The full record adds the long text: guidance before the messages, the messages
 * themselves, guidance after them, and questions with answers. The import brings in types alone
 * and is erased on compile, so loading the module just builds these two objects.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * This constant has to stay above the default export, because the spread there reads it while the
 * module is being evaluated; placed below, it would throw a ReferenceError on load. The
 * TemplateSummary annotation makes the compiler reject a missing or misspelled key here, before
 * the values reach the larger record. The keywords value is one string with commas between
 * phrases, not an array: splitting it on the comma gives three phrases, and the second and third
 * would keep a leading space unless trimmed. A comma inside a phrase would therefore read as a
 * separator.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Dad',
  metaDescription:
    'Birthday wishes for your dad, whether the two of you talk about feelings or mostly about the weather.',
  keywords: 'birthday wishes for dad, happy birthday dad, birthday card message for father',
};

/**
 * The spread comes first, so a key written later with the same name, such as a second heading,
 * would win here while the named export kept the old value. Using satisfies checks the literal
 * against TemplateRecord but keeps its own inferred type. The 19 examples sit in runs by tone:
 * three short, six card, four heartfelt, four funny, two belated; put a new one inside its run to
 * keep that order. The page path for a forgotten parent's birthday is typed out in both guideAfter
 * and seeAlso, so a renamed page means two edits. The compiler can't check paths inside strings.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Dad: Short, Sincere and Funny | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Tell him about something he taught you that you actually use. It's a way of saying you love him that neither of you will find awkward.",
  description:
    "A dad who says he doesn't want a fuss will notice all the same. A reminder makes sure he hears from you.",
  heroNote: "He won't remind you himself. Save the date and Tivalune will, the day before.",
  guide: [
    {
      heading: 'How to write to your dad',
      body: `Many fathers show love by doing things, and they don't always find out whether it was noticed. A birthday is a good time to report back.

A simple order to follow:

1. Wish him a happy birthday.
2. Tell him about a recent moment when you did something his way.
3. Finish with thanks, or with "I love you" if you can.

For example: "Happy birthday, Dad. Last week I stayed late to fix a mistake nobody else would have seen, and I knew exactly where I got that from. Thank you."`,
    },
  ],
  examplesHeading: 'Birthday messages for Dad',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy birthday, Dad! Hope the day goes exactly your way.',
    },
    {
      type: 'No fuss',
      tone: 'short',
      text: 'No fuss, as requested. Just happy birthday and I love you.',
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: "For the man who says he doesn't need anything. Happy birthday.",
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: "Wishing you a very happy birthday, Dad, with respect, gratitude and love for all you've done for our family.",
    },
    {
      type: 'From a daughter',
      tone: 'card',
      text: 'You taught me to expect to be taken seriously, because you always did. Happy birthday from your proud daughter.',
    },
    {
      type: 'From a son',
      tone: 'card',
      text: "When people tell me I'm just like my father, I say thank you. Happy birthday, Dad.",
    },
    {
      type: 'From far away',
      tone: 'card',
      text: "I'd give a lot to be sitting around with you today, not doing much of anything. Happy birthday from too far away.",
    },
    {
      type: 'For a stepdad',
      tone: 'card',
      text: "Nobody required you to care about me, and you've done it year after year. Happy birthday, and thank you.",
    },
    {
      type: 'From the whole family',
      tone: 'card',
      text: 'Happy birthday from all of us. Put your feet up. Anything that breaks today can stay broken until tomorrow.',
    },
    {
      type: 'What he taught you',
      tone: 'heartfelt',
      text: 'You never gave many speeches about how to treat people. You just let me watch. Happy birthday, Dad.',
    },
    {
      type: 'For his hard work',
      tone: 'heartfelt',
      text: "I understand now what it took to keep a family going, and how little you said about it. I'm grateful every day. Happy birthday.",
    },
    {
      type: "If you've grown closer",
      tone: 'heartfelt',
      text: 'Getting to know you as an adult has been one of the good surprises of my life. I want many more years of it.',
    },
    {
      type: 'Saying it outright',
      tone: 'heartfelt',
      text: "I don't think I've ever told you that I'm proud of you. I am. Happy birthday, Dad.",
    },
    {
      type: 'Dad jokes',
      tone: 'funny',
      text: "Happy birthday! You get one joke today that I'll laugh at. Choose carefully.",
    },
    {
      type: 'The loan',
      tone: 'funny',
      text: 'Happy birthday, Dad. I added up what I owe you, and we should probably just call it love.',
    },
    {
      type: 'Advice',
      tone: 'funny',
      text: 'Happy birthday to my first call in any emergency and my longest call about any purchase.',
    },
    {
      type: 'His finest work',
      tone: 'funny',
      text: 'Congratulations on another year, and once again on how well I turned out.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy birthday, Dad. I know you'll say it's no big deal that I'm late, but you're a big deal to me.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "You always told me to leave extra time, and here's the proof that I should have. Happy belated birthday.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Card-aisle hobbies.** Skip the golf and the grill unless he really loves them.
- **Remarks about slowing down.** He may be more sensitive about it than he lets on.
- **A favor.** Ask tomorrow.`,
    },
    {
      heading: 'If you missed the day',
      body: "He may shrug it off, but call anyway and ask what he did. There's more help in [what to say if you forgot a parent's birthday](/templates/forgot-parents-birthday).",
    },
  ],
  faqs: [
    {
      q: "What if my dad doesn't like sentimental messages?",
      a: "Keep it to one sincere sentence and put something ordinary on either side of it. He'll find it.",
    },
    {
      q: "What can I write if we aren't close?",
      a: "A plain wish for a good year is enough. You don't need to describe a relationship you don't have.",
    },
    {
      q: 'Should I expect a reply?',
      a: "It may be a thumbs-up. That doesn't mean he only read it once.",
    },
    {
      q: 'What works for a father-in-law?',
      a: 'Mention something you enjoy doing or talking about with him, and wish him more of it.',
    },
  ],
  seeAlso:
    "Did you miss his birthday this year? Read [what to say if you forgot a parent's birthday](/templates/forgot-parents-birthday), then call him.",
} satisfies TemplateRecord;
