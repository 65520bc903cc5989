/*
 * Provides advice and texts for someone who missed a sister's or brother's birthday, mixing
 * teasing with a plain apology. One module-level summary feeds the default record through a
 * spread, and the record adds the guide, seven messages, the things to avoid, questions and a
 * closing. The objects are created at load time and nothing here changes them afterwards.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Exported separately so that code needing just these three texts can import them by name without
 * picking them out of the full record. The spread below copies the values at load time, so an edit
 * to this source reaches both exports, while assigning to a property at run time would alter this
 * object alone.
 */
export const summary: TemplateSummary = {
  heading: "What to Say If You Forgot a Sibling's Birthday",
  metaDescription:
    "Forgot your sister's or brother's birthday? Texts that own up, with or without the usual teasing.",
  keywords: "forgot sister's birthday, forgot brother's birthday, missed sibling's birthday",
};

/**
 * Sets ctaLabel, which promises a reminder "the day before", so that wording has to follow any
 * change in what the reminder offers. The satisfies check rejects unknown or wrongly typed fields
 * yet keeps the inferred type, so importers see ctaLabel as a string that is present. The guide
 * asks for one sentence with no joke in it; when adding a funny text, keep a serious option beside
 * it, as the entry for a hurt sibling does now.
 */
export default {
  ...summary,
  title: "Forgot Your Sister's or Brother's Birthday? Say This | Tivalune",
  updatedAt: '2026-10-05',
  intro:
    "You've known this date for most of your life, so no excuse will work. Admit it, take the teasing, and say one thing you mean.",
  description:
    "Once you no longer live under one roof, nobody announces a sibling's birthday at breakfast. Tivalune can.",
  heroNote: "Save it now, so that next year it isn't another relative who has to tell you.",
  ctaLabel: 'Get a reminder the day before',
  guide: [
    {
      heading: 'Own up before the family does it for you',
      body: `Write to them directly, outside the family chat.

- "I forgot your birthday. Go ahead, I've earned it."
- "Happy late birthday. I'm sorry, and I love you."

Even if you two mostly trade insults, put in one sentence with no joke in it.`,
    },
  ],
  examplesHeading: 'Texts for a sister or brother',
  examples: [
    {
      type: 'Sister, a day late',
      text: "Happy birthday, sis, one day late. I'm sorry. I really am glad I got you for a sister.",
    },
    {
      type: 'Brother, a day late',
      text: "I missed your birthday, brother. That's on me. Hope it was a great one.",
    },
    {
      type: 'Funny',
      text: "I've decided to give you something you can hold over me for years. Happy belated birthday.",
    },
    {
      type: 'Older sibling',
      text: "You've been looking out for me since day one, and I couldn't manage one date. Sorry. Happy birthday!",
    },
    {
      type: 'Younger sibling',
      text: "I'm supposed to be the one setting an example. Please do as I say and not as I did. Happy late birthday!",
    },
    {
      type: 'If you rarely talk',
      text: "I'm late, but I didn't want your birthday to pass with nothing from me. I hope life is treating you well.",
    },
    {
      type: "If they're hurt",
      text: "No jokes this time. I should have called on your birthday and I'm sorry I didn't. You matter to me more than I show.",
    },
  ],
  guideAfter: [
    {
      heading: 'What not to do',
      body: `- **Don't bring up the year they forgot yours.** It turns an apology into a tie game.
- **Don't add your name to someone else's gift** after the fact.
- **Don't assume they didn't notice** because they haven't said so.`,
    },
  ],
  faqs: [
    {
      q: 'Is a text enough for a sibling?',
      a: 'If you usually text on birthdays, yes. If you usually call, then call.',
    },
    {
      q: 'Should I admit that a parent reminded me?',
      a: "There's no need to volunteer it, but don't deny it. They may well know already.",
    },
    {
      q: "What if we haven't spoken in a long time?",
      a: 'Keep it to a simple wish, with no mention of old arguments and no request for an answer.',
    },
  ],
  closing: {
    heading: 'So next year you hear about it in time',
    body: `Save each sibling's birthday, and their children's too while you're at it. Our guide to [family birthday reminders](/family-birthday-reminders) shows how.

For the on-time version, see [birthday wishes for a sister](/templates/birthday-wishes-for-sister) or [for a brother](/templates/birthday-wishes-for-brother).`,
  },
} satisfies TemplateRecord;
