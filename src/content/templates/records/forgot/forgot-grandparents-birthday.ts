/*
 * Covers a missed birthday of a grandmother or grandfather, with weight on phone calls and mailed
 * cards more than on texts. The content is static, split into a reusable summary and the full
 * record. Its slug has two choices in FORGOT_PAGES, Grandma and Grandpa, so the main button there
 * stays neutral while the text here speaks to both.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The wording names both grandparents and both channels, the phone and a late card. The examples
 * bear this out with a text and a card for each of the two, plus a voicemail. If one of those
 * pairs is cut, this description has to shrink with it.
 */
export const summary: TemplateSummary = {
  heading: "What to Say If You Forgot a Grandparent's Birthday",
  metaDescription:
    "Forgot your grandma's or grandpa's birthday? What to say on the phone and what to write in a late card.",
  keywords:
    "forgot grandma's birthday, forgot grandpa's birthday, late birthday card for grandparent",
};

/**
 * The week of notice appears in several places: the description, the hero note, the closing text
 * with its 7 days, and the extra sentence for this slug in forgotPages.ts. They rest on the same
 * reason, that a card needs days in the mail, so change them together. In the voicemail, [your
 * name] stands for the caller, unlike the [Name] used for the recipient in other records, so a
 * search for one placeholder won't find the other. The FAQ on memory loss is a deliberate
 * exception to the apologies in the examples. Single-paragraph bodies use ordinary quotes; those
 * with lists need backticks, because a quoted string can't span lines.
 */
export default {
  ...summary,
  title: "Forgot Grandma's or Grandpa's Birthday? What to Say | Tivalune",
  updatedAt: '2026-10-05',
  intro:
    'A grandparent is usually happier that you called than sorry you were late. Reach them the way they like best, and take your time.',
  description:
    "A card needs a few days in the mail, so a grandparent's birthday is one to hear about a week ahead.",
  heroNote: "Save the date and choose a week's notice, so there's time to mail a card.",
  ctaLabel: 'Get a reminder the day before',
  guide: [
    {
      heading: 'Reach them their way',
      body: `Some grandparents text all day, and some never look at their phone. If you aren't sure, call.

- "Hi, Grandma. I'm late for your birthday, and I wanted to hear how it was."
- "Grandpa, I owe you a happy birthday. Do you have time to talk?"

Have a piece of your own news ready. They'll want that more than the apology.`,
    },
  ],
  examplesHeading: 'Messages for Grandma or Grandpa',
  examples: [
    {
      type: 'Text to Grandma',
      text: "Happy belated birthday, Grandma! I'm sorry I missed the day. I love you lots. When's a good time to call?",
    },
    {
      type: 'Text to Grandpa',
      text: "Grandpa, I'm late wishing you a happy birthday, but I'm wishing it with all my heart.",
    },
    {
      type: 'Card for Grandma',
      text: 'Dear Grandma, this comes after your birthday, with my apologies. Thank you for always making me feel like good news. With all my love.',
    },
    {
      type: 'Card for Grandpa',
      text: "Dear Grandpa, I'm sorry this didn't reach you in time. I think of you more often than I write, and I'm proud to be your grandchild.",
    },
    {
      type: 'Voicemail',
      text: "Hi, it's [your name], calling to say a late happy birthday. Everything's fine here. I'll try you again soon. Love you!",
    },
    {
      type: 'From the family',
      text: "We missed your special day and we're sorry. All of us send hugs and wish you a year of good health.",
    },
  ],
  guideAfter: [
    {
      heading: 'Making it up to them',
      body: 'Ask for a story: what birthdays were like when they were small, or which one they remember best. It turns a duty call into a conversation, and you may hear something that nobody else in the family knows.',
    },
    {
      heading: 'What not to do',
      body: `- **Don't pass your wishes along through a parent.**
- **Don't call on your way somewhere.** Five rushed minutes can feel worse than none.`,
    },
  ],
  faqs: [
    {
      q: 'Is it worth mailing a card that will arrive late?',
      a: 'Yes. A card can stay on the shelf for weeks, and the date it came soon stops mattering.',
    },
    {
      q: 'What if my grandparent has memory loss?',
      a: 'Skip the apology, which may only confuse or worry them. Say who you are, wish them a happy birthday and enjoy the time together.',
    },
    {
      q: "What's a good late gift?",
      a: 'A visit, if you can manage one. Otherwise send a recent printed photo with a note on the back.',
    },
  ],
  closing: {
    heading: 'So next year you hear about it in time',
    body: `Save their birthday with a reminder 7 days ahead, and the card can arrive before the day.

If a big one is coming, there are wishes for a [70th](/templates/70th-birthday-wishes) and an [80th birthday](/templates/80th-birthday-wishes). To cover everyone at once, see [family birthday reminders](/family-birthday-reminders).`,
  },
} satisfies TemplateRecord;
