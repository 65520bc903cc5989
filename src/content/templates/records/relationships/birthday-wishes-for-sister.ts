/*
 * Gives the content for a page of birthday wishes to a sister, including older, younger, twin,
 * step and in-law relationships. The metadata is exported separately and then merged into the
 * default export, where it sits beside the advice, the messages and the answers. Reading the
 * default export is enough to get the whole page, since nothing has to be combined afterwards. The
 * module has no functions and runs no code beyond building its two objects, so its result is the
 * same on each load.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Four phrases make up the keywords string here, covering a sister in general and then big and
 * little sisters, and they stay in one string because the field holds text, not a list. Wording in
 * this object and in the examples below is linked by meaning alone: the description mentions
 * older, younger and twin sisters, and the record has a card message for each. Removing one of
 * those messages would leave the description promising something the page lacks, and no type check
 * would notice. Check the two together when either changes.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Sister',
  metaDescription:
    "Birthday wishes for an older, younger or twin sister: quick texts, card messages and teasing she'll forgive.",
  keywords:
    'birthday wishes for sister, happy birthday sis, big sister birthday, little sister birthday',
};

/**
 * The 20 examples keep to one order of tones: three short, six card, five heartfelt, four funny
 * and two belated. The "What to leave out" body is a Markdown list in a template literal, where
 * each line break separates one bullet from the next, so joining the lines would merge the bullets
 * into one. A backtick or a dollar sign followed by an opening brace would need escaping in that
 * text. The path for a sibling's missed birthday is written in both guideAfter and seeAlso with
 * different link words, so search for the path, not the wording, when it moves.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Sister: Sweet and Funny | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'You have material nobody else has. Pick a memory that only the two of you share, and connect it to who she is today.',
  description:
    'A sister keeps track of who remembered first. With a reminder the day before, it can be you.',
  heroNote: 'Save her birthday and be the first one in the family chat this year.',
  guide: [
    {
      heading: 'How to write to your sister',
      body: `Her friends can tell her she's wonderful. Only you can tell her she's been that way since she was six, with evidence.

Use what you know:

1. Start with something small from when you were kids.
2. Point out where you still see it in her.
3. Say you're glad she's your sister.

Such as: "You used to check under my bed for me and then act like it was nothing. You're still the one I call when I'm scared. Happy birthday, and thank you for being mine."`,
    },
  ],
  examplesHeading: 'Birthday messages for your sister',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Happy birthday, sis! Love you more than I let on.',
    },
    {
      type: 'First to say it',
      tone: 'short',
      text: "Am I first? Tell me I'm first. Happy birthday!",
    },
    {
      type: 'For a photo caption',
      tone: 'short',
      text: 'Same parents, same laugh. Happy birthday to my sister.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'With love to my sister on her birthday. May this be a year of good health and happy days for you.',
    },
    {
      type: 'Big sister',
      tone: 'card',
      text: "You did everything first and then came back to tell me how it went. I've had an easier life because of you. Happy birthday.",
    },
    {
      type: 'Little sister',
      tone: 'card',
      text: 'I spent years looking out for you, and somewhere along the way I started looking up to you. Happy birthday.',
    },
    {
      type: 'Twin',
      tone: 'card',
      text: "Happy birthday to the only person I've ever been glad to share something with from the very start.",
    },
    {
      type: 'Far away',
      tone: 'card',
      text: "We used to be one wall apart, and I didn't appreciate it at all. I miss you. Have a wonderful birthday.",
    },
    {
      type: 'Sister-in-law',
      tone: 'card',
      text: 'I had no say in getting you as a sister, so I consider myself extremely lucky. Happy birthday!',
    },
    {
      type: 'Shared history',
      tone: 'heartfelt',
      text: "You're the one person I never have to give the background to. Happy birthday, and thank you for remembering it all with me.",
    },
    {
      type: 'Friends now',
      tone: 'heartfelt',
      text: "We were handed to each other as sisters and became friends on purpose. I'm proud of that. Happy birthday.",
    },
    {
      type: 'She showed up',
      tone: 'heartfelt',
      text: "When things fell apart for me, you didn't ask whether you should come. I'll never forget it. I love you.",
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "I know what this year took out of you. I'm on your side, as I have been since before either of us could spell it.",
    },
    {
      type: "If you've drifted",
      tone: 'heartfelt',
      text: "We don't talk as much as I'd like, but I never get through this date without thinking of you. Happy birthday.",
    },
    {
      type: 'Ranking',
      tone: 'funny',
      text: "Happy birthday to our parents' second-best decision.",
    },
    {
      type: 'Mutual silence',
      tone: 'funny',
      text: 'Happy birthday! Your secrets remain safe with me for another year, on the usual terms.',
    },
    {
      type: 'Borrowed',
      tone: 'funny',
      text: "For your birthday, I've decided you can keep everything you already took.",
    },
    {
      type: 'Resemblance',
      tone: 'funny',
      text: 'People say we look alike, so let me be the first to tell you that you look fantastic today.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy birthday, sis. I figured you'd want a day to yourself before hearing from the main event. Sorry I'm late!",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I missed the day, and I'm sorry. Having you for a sister is worth celebrating in any week of the year.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Her childhood role.** The bossy one or the baby may be tired of the title.
- **Who's ahead in life.** Even a flattering comparison is still a comparison.
- **Messages from your parents.** Let them write their own.`,
    },
    {
      heading: 'If you missed the day',
      body: "Tell her yourself before she hears that someone had to remind you. There are [texts for a sibling's missed birthday](/templates/forgot-siblings-birthday) with and without jokes.",
    },
  ],
  faqs: [
    {
      q: 'How much teasing is too much?',
      a: "If it's about something she can't change or is unhappy about, it's too much. Old stories where you both look silly are safe.",
    },
    {
      q: "What if we aren't close?",
      a: 'Send a friendly, simple wish. It keeps the door open without pretending.',
    },
    {
      q: 'Can I post an old photo of her?',
      a: "Choose one she'd laugh at too, and when in doubt, send it to her privately.",
    },
    {
      q: 'What about a stepsister or half sister?',
      a: 'Use the word the two of you use. If you just say "sister", write that.',
    },
  ],
  seeAlso:
    "Are you reading this a few days too late? Here's [what to say if you forgot a sibling's birthday](/templates/forgot-siblings-birthday).",
} satisfies TemplateRecord;
