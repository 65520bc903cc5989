/*
 * Supplies the wording for apologizing to a partner after a missed birthday, from the first
 * admission to the days that follow. The data falls into two exports: a small summary, and a
 * default record that copies the summary's fields and adds the advice, seven messages, questions
 * and closing links. Nothing is computed or fetched, so a change to the page's wording is a change
 * to these strings. The advice and the messages have to agree, since a reader sees the rules and
 * then copies a text that should follow them.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Four relationships are named here, wife, husband, girlfriend and boyfriend, once in
 * metaDescription and again as four keyword phrases. The closing of the full record links to
 * wishes for the same four, so adding or dropping one means editing all three places. Double
 * quotes are used where the text contains apostrophes, which saves escaping them.
 */
export const summary: TemplateSummary = {
  heading: "What to Say If You Forgot Your Partner's Birthday",
  metaDescription:
    "Forgot your wife's, husband's, girlfriend's or boyfriend's birthday? How to apologize, and what to do in the days after.",
  keywords:
    "forgot wife's birthday, forgot husband's birthday, forgot girlfriend's birthday, forgot boyfriend's birthday",
};

/**
 * The spread comes first, so a heading, metaDescription or keywords key written further down would
 * override the summary's value and the two exports would disagree; none is repeated here. The
 * reminder timing appears twice, in description and heroNote, as a week ahead plus the day before,
 * and both need the same change if it moves. The do-over message says "planned entirely by me" to
 * match the later advice not to make the partner plan it. Link targets are plain text to the
 * compiler, so a renamed page raises no error.
 */
export default {
  ...summary,
  title: "Forgot Your Partner's Birthday? How to Apologize | Tivalune",
  updatedAt: '2026-10-05',
  intro:
    "Admit it right away, in person if you can. Don't pretend you had a surprise planned. Listen first, and make plans afterward.",
  description:
    "A partner's birthday deserves some planning. A reminder a week ahead and another the day before leave time for it.",
  heroNote: 'Save it once. You can get a reminder a week ahead as well as the day before.',
  guide: [
    {
      heading: 'Say it before anything else',
      body: `Stop what you're doing and tell them the truth.

- "I forgot your birthday. I'm so sorry."
- "That must have been a lonely day, and I'm the reason."

Then be quiet and let them answer. Use a text only if you can't be in the same room or on the phone soon.`,
    },
  ],
  examplesHeading: 'Messages for your partner',
  examples: [
    {
      type: 'Still the same day',
      text: "It's your birthday and I've only just realized. I'm so sorry, love. The rest of today is yours, if you'll have me.",
    },
    {
      type: 'The next morning',
      text: "Yesterday should have been all about you. I treated it like any other day. I'm so sorry. I love you.",
    },
    {
      type: 'Days later',
      text: "I keep thinking about you waiting for me to say something. I'm ashamed that I didn't. Can we talk about it when you're ready?",
    },
    {
      type: 'If they had to tell you',
      text: "You should never have had to remind me. I understand why it hurt, and I'm not going to ask you to get over it.",
    },
    {
      type: 'Long distance',
      text: "With us this far apart, the least I could do was call. I'm sorry I didn't. Please let me hear your voice.",
    },
    {
      type: 'New relationship',
      text: "I'm kicking myself for missing your birthday, because I really like you. May I take you out to celebrate late?",
    },
    {
      type: 'Asking for a do-over',
      text: "I can't give you that day back. I'd like to give you another one, planned entirely by me. Would you want that?",
    },
  ],
  guideAfter: [
    {
      heading: 'What they may be feeling',
      body: 'They probably spent the day giving you chances, half expecting a surprise. They may also have had to answer friends who asked what you did for them. So there can be embarrassment in it as well as hurt, and it may take more than an evening to pass.',
    },
    {
      heading: 'What not to do',
      body: `- **Don't keep score.** This is no time to mention something they once forgot.
- **Don't make them plan the do-over.** Ask whether they want one, then handle all of it.
- **Don't be so upset that they end up consoling you.**`,
    },
  ],
  faqs: [
    {
      q: "Does forgetting mean I don't care enough?",
      a: 'Not by itself, but it can feel that way to them. What you do this week will tell them more than any explanation.',
    },
    {
      q: 'Should I buy an expensive gift?',
      a: 'Choose one that shows you know them. Spending far more than usual can look like paying a fine.',
    },
    {
      q: "They say they're fine but seem distant. What now?",
      a: "Say once that you'd understand if they weren't, and that you're ready to listen. Then give them time.",
    },
  ],
  closing: {
    heading: 'So next year is different',
    body: `Save their birthday, then your anniversary. When the time comes, start from these wishes for [your wife](/templates/birthday-wishes-for-wife), [husband](/templates/birthday-wishes-for-husband), [girlfriend](/templates/birthday-wishes-for-girlfriend) or [boyfriend](/templates/birthday-wishes-for-boyfriend).

If it was the other big date, read [what to say when you forgot your anniversary](/templates/forgot-anniversary).`,
  },
} satisfies TemplateRecord;
