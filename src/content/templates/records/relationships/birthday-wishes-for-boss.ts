/*
 * Supplies the text for a page of birthday messages to a manager, kept entirely as literals that
 * are built once when the module loads. Control never branches here: the small constant is created
 * first, then copied field by field into the default export, which adds the title, guides,
 * examples, questions and closing link. That order matters, because a const can't be read before
 * its own line has run. Both exports are checked against types from the template module, so a
 * change of shape there shows up here as a compile error and not as a broken page.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The heading is stated here and reaches the full record through the spread, but the longer title
 * below repeats the same opening words by hand. Rewording "Birthday Wishes for Your Boss"
 * therefore takes two edits, or the two will drift apart. The description names chat, email and
 * team card, and each has a matching example: "Chat message", "Short email" and "One line in the
 * team card". Because of the annotation, importers see the declared summary type and not the exact
 * strings, so new wording doesn't alter any types.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Boss',
  metaDescription:
    'Professional birthday wishes for your boss or manager, by chat, email or team card, that are warm without flattering.',
  keywords: 'birthday wishes for boss, professional birthday wishes, happy birthday manager',
};

/**
 * Uses satisfies in place of an annotation, so the object is checked against the record type while
 * keeping its own inferred shape. The "[Name]" in two examples, the chat message and the one for
 * after the weekend, is literal text that nothing in this module fills in. With no parenthesis
 * after it, Markdown doesn't read it as an inline link, unlike the bracketed phrases followed by a
 * path. The belated-wishes path appears in both guideAfter and seeAlso. Examples are grouped by
 * tone: 4 short, 7 card, 4 heartfelt, 3 funny and 2 belated, 20 in total.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Boss: Professional and Warm | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'Keep it brief and friendly. If you add a thank-you, make it for something specific, so it reads as appreciation and not as flattery.',
  description:
    "You're unlikely to be told when your manager's birthday is coming. Once you learn it, save it.",
  heroNote: 'Save the date once, and get a work-appropriate message the day before.',
  guide: [
    {
      heading: 'How to write to your boss',
      body: `A good test is whether you'd be comfortable with a teammate reading it over your shoulder. Aim for the tone of your usual one-on-one, a little warmer.

It takes three short parts:

1. The greeting, with the name you normally use.
2. One thing they do that makes your work better.
3. A wish for their day or their year.

For example: "Happy birthday, Dana. I appreciate that you always tell us the reason behind a decision. I hope you get to leave early today."`,
    },
  ],
  examplesHeading: 'Birthday messages for your boss',
  examples: [
    {
      type: 'Chat message',
      tone: 'short',
      text: 'Happy birthday, [Name]! Hope the day treats you as well as you treat us.',
    },
    {
      type: 'Short email',
      tone: 'short',
      text: 'Many good wishes on your birthday. Enjoy the day.',
    },
    { type: 'In passing', tone: 'short', text: "I heard it's your birthday. Have a great one!" },
    {
      type: 'If you barely know them',
      tone: 'short',
      text: 'Happy birthday, and all the best for the coming year.',
    },
    {
      type: 'Formal',
      tone: 'card',
      text: 'Wishing you a very happy birthday and continued success in the year ahead.',
    },
    {
      type: 'One line in the team card',
      tone: 'card',
      text: "Happy birthday! It's a pleasure being on your team.",
    },
    {
      type: 'From the whole team',
      tone: 'card',
      text: 'Happy birthday from all of us. Thank you for setting a clear course and trusting us to follow it.',
    },
    {
      type: 'A new boss',
      tone: 'card',
      text: "Happy birthday! I've enjoyed working with you so far and look forward to the year ahead.",
    },
    {
      type: 'A senior executive',
      tone: 'card',
      text: 'On behalf of our department, warm wishes on your birthday, and thank you for your leadership.',
    },
    {
      type: 'Remote manager',
      tone: 'card',
      text: 'Happy birthday from my corner of the screen. Thanks for making a scattered team feel like one.',
    },
    {
      type: 'Small business owner',
      tone: 'card',
      text: "Happy birthday! You've built a place where people like coming to work, and that's no small thing.",
    },
    {
      type: 'A mentor',
      tone: 'heartfelt',
      text: 'You gave me responsibility before I was sure I could handle it, then helped me handle it. Thank you, and happy birthday.',
    },
    {
      type: 'For their support',
      tone: 'heartfelt',
      text: 'When I needed time and understanding this year, you gave both without making me feel I owed you. I wish you a wonderful birthday.',
    },
    {
      type: 'For honest feedback',
      tone: 'heartfelt',
      text: "Happy birthday. I'm better at my job because you take the trouble to tell me the truth.",
    },
    {
      type: 'A former boss',
      tone: 'heartfelt',
      text: "Happy birthday! I still ask myself what you'd do, and it still helps. I hope all is well.",
    },
    {
      type: 'Agenda',
      tone: 'funny',
      text: 'Happy birthday! There are no action items attached to this message.',
    },
    {
      type: 'Delegating',
      tone: 'funny',
      text: 'Happy birthday. The team has agreed to hold all problems until tomorrow, when there will be twice as many.',
    },
    {
      type: 'Annual review',
      tone: 'funny',
      text: "Happy birthday! We've reviewed your year and found that it exceeds expectations.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: 'I learned that yesterday was your birthday. I hope it was an enjoyable one!',
    },
    {
      type: 'After the weekend',
      tone: 'belated',
      text: 'Happy belated birthday, [Name]. I hope you had a relaxing weekend to celebrate.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Their age or retirement,** even as a joke.
- **Superlatives.** "Best boss ever" can sound like you want something.
- **Raises, reviews and deadlines.** Send work matters separately.`,
    },
    {
      heading: 'If you missed the day',
      body: "It's not a problem. Say it the next time you speak, or send one of these [belated wishes for work](/templates/belated-birthday-wishes-for-boss).",
    },
  ],
  faqs: [
    {
      q: 'Should I wish my boss a happy birthday at all?',
      a: 'If the date is common knowledge at work, yes. If you found it in a personnel file, no.',
    },
    {
      q: 'Should I give a gift?',
      a: "It isn't expected. If the team wants to, keep it small and make chipping in optional.",
    },
    {
      q: 'Email, chat or in person?',
      a: 'Whichever you normally use with them. In a shared channel, wait until someone close to them has mentioned it.',
    },
    {
      q: 'How do I sign the card?',
      a: 'Your first name, plus your last name or team if the card goes to someone senior who may not place you.',
    },
  ],
  seeAlso:
    'Did the day go by while you were heads down? Here are some [belated birthday wishes for your boss](/templates/belated-birthday-wishes-for-boss).',
} satisfies TemplateRecord;
