/*
 * Holds the advice and sample messages for someone who missed their own anniversary, addressed to
 * a partner of any gender. The page for a wife is separate and linked from the closing text. As
 * elsewhere among these records, the default export builds on the named summary, and both are
 * fixed once the module has loaded.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The description promises five messages, and the examples below number exactly five: the same
 * evening, a day late, much later, a partner who planned something, and both forgetting. Nothing
 * ties the word to the array, so adding or removing an example means changing the count here by
 * hand.
 */
export const summary: TemplateSummary = {
  heading: 'What to Say When You Forgot Your Anniversary',
  metaDescription:
    'Forgot your anniversary? Five honest messages for your partner, and how to mark the day late without making it worse.',
  keywords: 'forgot anniversary, missed anniversary apology, belated anniversary message',
};

/**
 * The examples first run from least to most late, then turn to two special situations, and a new
 * one should go into the matching group. The closing text speaks of a week or two of notice, which
 * agrees with the 7 or 14 days offered by anniversaryPage in forgotPages.ts; if the choice of
 * notice changes, both texts have to follow. The satisfies check reports missing or unknown
 * fields, yet leaves the export with its own inferred type instead of widening it to
 * TemplateRecord.
 */
export default {
  ...summary,
  title: 'Forgot Your Anniversary? What to Say and Do Now | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Tell the truth, and tell them what the years have meant to you. That's what they were hoping to hear on the day, and it still counts.",
  description:
    'An anniversary is easier to miss than a birthday, since few other people will mention it. A reminder helps.',
  heroNote: 'Nobody else is going to remind you of this one. Save it while you remember.',
  guide: [
    {
      heading: 'Apologize, then say the anniversary part',
      body: `It's easy to get so caught up in being sorry that you never say what the day was for. Do both.

- "I forgot our anniversary, and I'm sorry."
- "I'd choose you again, and I should have told you so on the day."

Say it face to face if you can, and put it in writing as well.`,
    },
  ],
  examplesHeading: 'Messages for your partner',
  examples: [
    {
      type: 'The same evening',
      text: "I've just seen the date. I'm sorry it took me until now. Happy anniversary, my love. Can we still have tonight?",
    },
    {
      type: 'A day late',
      text: "I missed our anniversary yesterday. I'm sorry. Being with you is the best part of my life, on that day and every other.",
    },
    {
      type: 'Much later',
      text: "Our anniversary passed and you didn't say a word. I'm sorry you carried that alone. I'd like to celebrate us, if you would.",
    },
    {
      type: 'If they planned something',
      text: "You put so much thought into our day and I came empty-handed. I know how that must have felt. I'm sorry. Thank you for all of it.",
    },
    {
      type: 'If you both forgot',
      text: "Well, we both missed it. I'll take that as a sign we're well matched. Happy anniversary!",
    },
  ],
  guideAfter: [
    {
      heading: 'Marking the day late',
      body: "Choose something with a link to the two of you: the place you first went, the music from that year, a letter about the year you've just had. Make every arrangement yourself, and check only that they're free.",
    },
    {
      heading: 'What not to do',
      body: `- **Don't call it just a date.** They'll hear that it's just a relationship.
- **Don't ask why they didn't remind you.**
- **Don't rush them** to say it's all right.`,
    },
  ],
  faqs: [
    {
      q: 'Can we just celebrate on another day?',
      a: "Yes, and many couples do anyway. Apologize first, so the new date doesn't look like a way around it.",
    },
    {
      q: 'Should I say that I had something planned?',
      a: "Not unless you did. It's easily found out, and then there are two things to apologize for.",
    },
    {
      q: 'What if anniversaries matter more to my partner than to me?',
      a: "Then treat it as something you do for them. You don't have to feel the same about a date to honor it.",
    },
  ],
  closing: {
    heading: 'So next year is different',
    body: `Save the date with a week or two of notice, so you can plan as well as remember. Here's [how anniversary reminders work](/anniversary-reminder).

There's more help if you [forgot your anniversary with your wife](/templates/forgot-wife-anniversary), and there are [anniversary messages](/anniversary-messages) for next time.`,
  },
} satisfies TemplateRecord;
