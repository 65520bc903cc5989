/*
 * Provides the wording for a page about first anniversaries, covering both a spouse writing to a
 * spouse and an outsider writing to a couple. Data flows one way: three short strings are defined
 * as a named export, and the default export copies them in and surrounds them with the full
 * article. That article is a nested literal of strings and arrays, in which guide sections pair a
 * heading with a body, messages carry a label, a tone and a text, and questions pair with answers.
 * Array order is the order a consumer receives, since nothing here sorts or filters.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Both audiences in the description, a husband or wife and "a couple one year in", have messages
 * of their own in the record, so neither group can be dropped without editing this sentence. The
 * "nod to the paper tradition" is likewise backed by the introduction, the message labelled
 * "Paper" and the first answer. The spread copies these strings when the module loads; assigning a
 * new value to a field of this object afterwards would leave the default export with the old one.
 * An edit to the source text, by contrast, reaches both exports.
 */
export const summary: TemplateSummary = {
  heading: '1st Anniversary Wishes and Messages',
  metaDescription:
    'First wedding anniversary wishes for your husband or wife, or for a couple one year in, with a nod to the paper tradition.',
  keywords: '1st anniversary wishes, first wedding anniversary messages, paper anniversary',
};

/**
 * `title` and `heading` are separate strings with different wording, and only `title` ends with
 * the site name, so renaming the page takes two edits. Quoting follows the content: text with an
 * apostrophe is in double quotes, while the message for a hard first year contains both kinds of
 * mark and so escapes its apostrophe in "I\'m". Some messages are tied to exact timing. "One year
 * and one day" is right for a card sent a single day late, and "365 days in" matches a year
 * without a leap day. One message, labelled as a year of dating, doesn't assume a marriage.
 */
export default {
  ...summary,
  title: '1st Anniversary Wishes for a Spouse or a Couple | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'The traditional gift for the first year is paper, so a letter counts as the present. Write down what this year was really like.',
  description:
    'The first anniversary is when the habit starts. Save the date now and it repeats for all the others.',
  heroNote: "Save the wedding date once, and you're covered for every year to come.",
  guide: [
    {
      heading: 'How to write for a 1st anniversary',
      body: `You think you'll always remember the first year, but the details go quickly. Put a few in the card, and it becomes something to reread on your tenth.

Include:

1. Something that surprised you about being married.
2. The ordinary day you'd most like to keep.
3. Something you hope to be doing a year from now.

For example: "One year. I didn't expect to get such a kick out of saying 'my wife' to the dentist. My favorite day was the one the power went out. Next year, let's own a table."`,
    },
  ],
  examplesHeading: 'Messages for a 1st anniversary',
  examples: [
    { type: 'Short text', tone: 'short', text: "One year married! Best one I've had so far." },
    { type: 'For a caption', tone: 'short', text: "365 days in, and I'd like to renew for life." },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Happy first anniversary, my love. May this be the first of a great many happy years.',
    },
    {
      type: 'Paper',
      tone: 'card',
      text: "They say the first year is paper. Here's a piece with the most important thing I know on it: I love you.",
    },
    {
      type: 'To your wife',
      tone: 'card',
      text: "A year ago I thought I couldn't be happier than I was at our wedding. I was wrong by the following week.",
    },
    {
      type: 'To your husband',
      tone: 'card',
      text: "You've been my husband for a whole year, and you turn out to be a natural. Happy anniversary.",
    },
    {
      type: 'One year of dating',
      tone: 'card',
      text: "A year ago we hardly knew each other. Now I can't get through an afternoon without telling you something.",
    },
    {
      type: 'After the wedding',
      tone: 'heartfelt',
      text: 'The wedding was one wonderful day. What I really wanted was all the ones since. Happy first anniversary.',
    },
    {
      type: 'A hard first year',
      tone: 'heartfelt',
      text: 'We got more "for worse" than we expected this early. I\'m surer of you now than I was at the altar.',
    },
    {
      type: 'Becoming a family',
      tone: 'heartfelt',
      text: 'Sometime this year, "my family" started to mean you and me first. I love the sound of it.',
    },
    {
      type: 'Thank-you notes',
      tone: 'funny',
      text: "Happy first anniversary! Any day now we'll finish those thank-you notes.",
    },
    {
      type: 'Probation',
      tone: 'funny',
      text: "Congratulations on completing your first year. I'm pleased to offer you a permanent position.",
    },
    {
      type: 'Undefeated',
      tone: 'funny',
      text: "One year of marriage, and we've only had one argument. It's ongoing, and it's about the closet.",
    },
    {
      type: 'To a couple',
      tone: 'couple',
      text: 'Happy first anniversary to you both! I hope married life is everything you wanted.',
    },
    {
      type: 'From a wedding guest',
      tone: 'couple',
      text: 'A year ago today I was having the best time at your wedding. Thinking of you both and smiling.',
    },
    {
      type: 'From a parent',
      tone: 'couple',
      text: "It's been a joy to watch you two make a home this year. Happy first anniversary, with our love.",
    },
    {
      type: 'From the wedding party',
      tone: 'couple',
      text: 'One year on, I stand by every word of my speech. Happy anniversary, you two!',
    },
    {
      type: 'Formal',
      tone: 'couple',
      text: 'Congratulations on your first wedding anniversary, and best wishes for the years that follow.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy one year and one day! I'm sorry I missed the day itself.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'Your first anniversary came around faster than I was ready for. Belated congratulations to you both!',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Questions about babies.**
- **"The honeymoon's over."**
- **Anything that went wrong at the wedding,** unless it's already a favorite story.`,
    },
    {
      heading: 'If you missed the day',
      body: "A new date is the easiest kind to miss. If it's your own, read [what to say when you forgot your anniversary](/templates/forgot-anniversary), and save it for next year.",
    },
  ],
  faqs: [
    {
      q: 'What is the traditional 1st anniversary gift?',
      a: 'Paper. Letters, tickets, books and prints all qualify. The modern list suggests a clock.',
    },
    {
      q: "Do people send cards for someone else's first anniversary?",
      a: "Parents and close friends often do. It isn't expected, which makes it a nice surprise.",
    },
    {
      q: 'Which date do we celebrate if we had two ceremonies?',
      a: 'Whichever you like, or both. Agree on it this year so that nobody is surprised later.',
    },
  ],
} satisfies TemplateRecord;
