/*
 * Holds the content of an advice page for someone who missed a parent's birthday: search text,
 * advice to phone first, nine ready-made messages, follow-up advice, questions and a closing with
 * links. It is plain data with no functions, built once when the module loads. The short summary
 * is created first and then spread into the full record, so the heading, metaDescription and
 * keywords are written in one place and reach importers through either export. The type import is
 * erased at compile time and adds no runtime dependency.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Must stay above the default export, which reads it while the module loads; a const used before
 * its declaration throws a ReferenceError. The annotation checks this smaller object by itself, so
 * a misspelled field is reported here and not at the spread. The keywords value is one string
 * holding three phrases, so a comma inside a phrase would look like the start of another one.
 */
export const summary: TemplateSummary = {
  heading: "What to Say If You Forgot a Parent's Birthday",
  metaDescription:
    "Forgot your mom's or dad's birthday? What to say on the phone, what to text if they don't pick up, and how to make it up.",
  keywords: "forgot mom's birthday, forgot dad's birthday, missed parent's birthday",
};

/**
 * The multi-line bodies are template literals, and their text starts at the left margin because
 * any indentation would become part of the string. Blank lines in them separate Markdown
 * paragraphs and lists. The guide tells the reader to send "one of the messages below", which
 * reads correctly only while the examples are shown after it. Those run as two parents times two
 * delays, a day and a week, giving four, followed by five for particular situations. [Name] is for
 * the sender to replace.
 */
export default {
  ...summary,
  title: "Forgot Your Mom's or Dad's Birthday? What to Say | Tivalune",
  updatedAt: '2026-10-05',
  intro:
    'Call them. A parent who waited all day to hear from you wants your voice more than the right words, and a text can follow.',
  description:
    "Parents often say it doesn't matter when it did. A reminder the day before spares you both that conversation.",
  heroNote: "Save Mom's or Dad's birthday now, and you'll hear about it before they have to hint.",
  guide: [
    {
      heading: 'Call first',
      body: `Pick a moment when you have time to stay on the line, and open with it instead of working up to it.

- "Mom, I missed your birthday and I'm so sorry. Tell me about it."
- "Dad, I'm calling to say happy birthday, late, with no excuse."

If they don't pick up, send one of the messages below and try again later.`,
    },
  ],
  examplesHeading: 'Messages for Mom or Dad',
  examples: [
    {
      type: 'Mom, a day late',
      text: "Mom, I woke up and realized what yesterday was. I'm so sorry. Happy birthday. When can I call you?",
    },
    {
      type: 'Dad, a day late',
      text: 'Dad, I missed it by a day and I feel terrible. Happy birthday. I love you.',
    },
    {
      type: 'Mom, a week late',
      text: "I can't believe I let your birthday go by, Mom. You've done so much for me, and I hate to think of you waiting for the phone to ring.",
    },
    {
      type: 'Dad, a week late',
      text: "Happy birthday, Dad, a full week behind schedule. You raised me better than this. I'd like to hear how it went.",
    },
    {
      type: "If they say it's fine",
      text: "Thank you for being nice about it. It matters to me anyway, and I'd like to celebrate with you.",
    },
    {
      type: "If they're hurt",
      text: "You're right to be hurt. I forgot the date, but please don't think I forget about you. I'm sorry.",
    },
    {
      type: 'For a card',
      text: "Happy birthday, with love and an apology. I don't say often enough how thankful I am to be yours.",
    },
    {
      type: "If they'd laugh",
      text: "In my defense, I wasn't there for the original. Happy belated birthday!",
    },
    {
      type: 'For a stepparent',
      text: "I'm sorry I missed your birthday, [Name]. You're an important part of my family, and I want you to know it.",
    },
  ],
  guideAfter: [
    {
      heading: 'Making it up to them',
      body: `Offer time. If you live near, suggest a day to visit and let them choose what to do. If you're far away, set up a call when neither of you is in a hurry.

Then call again the following week for no reason. That answers the worry behind the hurt, which is usually that they're slipping out of your life.`,
    },
    {
      heading: 'What not to do',
      body: `- **Don't blame the other parent** or a sibling for not reminding you.
- **Don't send word through someone else.** They want to hear it from you.
- **Don't get defensive** if they bring it up again later. Agree, and say you're sorry it happened.`,
    },
  ],
  faqs: [
    {
      q: "My mom says it's no big deal. Should I believe her?",
      a: 'Accept it kindly, and do something anyway. A longer call or a card costs little and covers both possibilities.',
    },
    {
      q: 'Should I send flowers?',
      a: "If they like flowers, yes, after you've called. A delivery without a call can feel like a substitute.",
    },
    {
      q: "What if we aren't close?",
      a: "A short text is fine. You don't have to be warmer than the relationship is.",
    },
  ],
  closing: {
    heading: 'So next year is different',
    body: `Save both parents' birthdays while you're thinking of it. When the reminder comes, there are [birthday wishes for Mom](/templates/birthday-wishes-for-mom) and [for Dad](/templates/birthday-wishes-for-dad) to draw on.

You can add the rest of the family with our guide to [family birthday reminders](/family-birthday-reminders).`,
  },
} satisfies TemplateRecord;
