/*
 * Gives the texts and advice for having missed a best friend's birthday, where an apology in the
 * sender's usual voice counts for more than a polished one. It is data alone: a short summary, and
 * a full record that includes it. Friends seen less often are pointed to the general belated
 * wishes in the closing text.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These strings are double-quoted because they contain apostrophes. The apostrophe in "friend's"
 * also means that this text doesn't meet the keyword pattern tested for SEARCH_INDEX, which admits
 * nothing but word characters and single spaces. The two kinds of keywords can't be swapped for
 * one another as they stand.
 */
export const summary: TemplateSummary = {
  heading: "What to Say If You Forgot Your Best Friend's Birthday",
  metaDescription:
    "Forgot your best friend's birthday? Honest and funny texts to send now, and how to tell which kind they need.",
  keywords: "forgot best friend's birthday, missed friend's birthday, sorry i missed your birthday",
};

/**
 * Humor is conditional here: the intro asks for one sincere sentence before any joke, and the
 * guide drops jokes altogether if the friend has gone quiet. That is why a funny text and one for
 * a friend who seems hurt both appear among the seven examples; removing the second would leave
 * the guide's warning without a message to use. Backtick strings let the guide mix apostrophes and
 * double quotes without escapes, but a backtick or a dollar sign followed by a brace would need
 * one. The closing links cover both outcomes, being on time next year and being late for someone
 * less close.
 */
export default {
  ...summary,
  title: "Forgot Your Best Friend's Birthday? What to Text | Tivalune",
  updatedAt: '2026-10-05',
  intro:
    'Yours was one of the messages they were looking for. Own up in your usual voice, and be sincere once before you get funny.',
  description:
    "You know their birthday by heart, but that doesn't help on a day when you don't look at the date.",
  heroNote: "Knowing the date isn't the same as noticing it. Let an email do the noticing.",
  ctaLabel: 'Get a reminder the day before',
  guide: [
    {
      heading: 'Sound like yourself',
      body: `A formal apology from a best friend is alarming. Write the way you always do, but make sure the word "sorry" is in there.

- "I missed your birthday. Me! I'm so sorry."
- "Happy birthday to my favorite person, from your worst correspondent."

If they've been quieter than usual since the day, skip the jokes.`,
    },
  ],
  examplesHeading: 'Texts for your best friend',
  examples: [
    {
      type: 'Just realized',
      text: "Oh no. Oh no no no. It was your birthday. I'm so sorry, and I love you. Call me when you can?",
    },
    {
      type: 'A day late',
      text: "I know your birthday as well as my own, and I somehow sailed right past it. I'm sorry. Tell me everything.",
    },
    {
      type: 'Funny',
      text: "I'd like to apply to keep my position as your best friend despite recent performance. Happy birthday.",
    },
    {
      type: 'A week late',
      text: "You'd never have let my birthday go by like that. I'm sorry, [Name]. Pick a day and we'll celebrate yours.",
    },
    {
      type: 'If they seem hurt',
      text: "I think I hurt you by missing your birthday, and I'd rather talk about it than act like I didn't. You mean so much to me.",
    },
    {
      type: "If you've drifted",
      text: "Missing your birthday made me see how long it's been since we really talked. I don't want that. Happy birthday, my friend.",
    },
    {
      type: 'Far away',
      text: "Happy late birthday. I'd blame the time zones, but none of them is that far behind. I miss you!",
    },
  ],
  guideAfter: [
    {
      heading: 'Making it up to them',
      body: `Do something only you would know to do: dig out an old photo, send a voice message about how you met, or arrange the thing they've been wanting company for.

If you missed the day because you've been out of touch, the better gift is to be in touch again next week.`,
    },
    {
      heading: 'What not to do',
      body: `- **Don't hide.** Avoiding them out of guilt adds a silent week to a silent day.
- **Don't say that birthdays don't matter to you.** It was theirs.`,
    },
  ],
  faqs: [
    {
      q: 'Should I post something online to make up for it?',
      a: "Talk to them first. A post is a nice extra, but on its own it can look like it's meant for everyone else.",
    },
    {
      q: "They haven't answered. Should I write again?",
      a: "Give it a couple of days, then call. Don't send a string of apologies in between.",
    },
    {
      q: 'We both forget every year. Do I need to apologize?',
      a: "No. If it's a running joke between you, enjoy it. Just check that it's still funny to them.",
    },
  ],
  closing: {
    heading: 'So next year you hear about it in time',
    body: `Save the date, and next year you can be first. There are [birthday wishes for a best friend](/templates/birthday-wishes-for-best-friend) for when you are.

For friends you see less often, an easy [belated birthday wish](/templates/belated-birthday-wishes) will do.`,
  },
} satisfies TemplateRecord;
