/*
 * Contains the copy for a page of birthday messages to a colleague, arranged so that a brief view
 * and the complete page can't disagree on their common fields. The brief object is built first and
 * the complete one spreads it, then adds advice, sample messages, answers and links. Everything is
 * a literal, so loading the module can't fail on input, and mistakes in shape surface at compile
 * time. Links inside the text are root-relative paths written by hand, which no type check covers,
 * so a renamed page has to be searched for by its path.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Read this together with the examples, because it promises both ends of a range. "Know well" is
 * met by the entry "Work friend" and "hardly at all" by "If you barely know them", while the
 * office card, team chat and private note are the same three places that the writing guide goes
 * through. The annotation checks the fields at this spot, so an error is reported here and not at
 * the spread further down. An empty string would still pass, since the check covers types and not
 * content.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for a Coworker',
  metaDescription:
    'Birthday wishes for a coworker you know well or hardly at all, for the office card, the team chat or a private note.',
  keywords: 'birthday wishes for coworker, colleague birthday message, office birthday card',
};

/**
 * The guide is sorted by where the message appears, so it uses bullets and not numbered steps, and
 * its sample shows just the third place, the private message, by giving thanks for help with
 * slides. Two examples hold literal blanks, "[Name]" and "[department]", which stay as written in
 * this data. The closing link goes to the belated page for a boss, and its sentence tells the
 * reader that those messages suit a coworker too; keep that remark if the link stays, or the
 * target looks mistaken. Tones run 3 short, 6 card, 5 heartfelt, 4 funny and 2 belated.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for a Coworker: Card, Chat or Email | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'When the card reaches your desk and "Happy birthday" is taken five times over, add one thing that\'s good about working with them.',
  description:
    'Being the person who remembers birthdays makes a team a friendlier place, and it only takes a list.',
  heroNote: "Save your teammates' birthdays and get an email the day before each one.",
  guide: [
    {
      heading: 'How to write to a coworker',
      body: `Write for how well you really know them. A message that's warmer than the relationship is more awkward than a plain one.

It also depends on where it will appear:

- **In the office card,** write one line and leave room for others.
- **In the team chat,** keep it to something everyone will understand.
- **In a private message,** you can thank them for something specific.

A private one might say: "Happy birthday, Luis. Thanks again for staying to help me with those slides. I hope someone's doing something that nice for you tonight."`,
    },
  ],
  examplesHeading: 'Birthday messages for a coworker',
  examples: [
    { type: 'Team chat', tone: 'short', text: 'Happy birthday, [Name]! Log off on time today.' },
    {
      type: 'Short and friendly',
      tone: 'short',
      text: 'Happy birthday! Hope the best part starts after work.',
    },
    {
      type: 'If you barely know them',
      tone: 'short',
      text: 'Best wishes for your birthday from down the hall.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Wishing you a happy birthday and a successful year, at work and outside it.',
    },
    {
      type: 'One line in the card',
      tone: 'card',
      text: "Happy birthday! Meetings are better when you're in them.",
    },
    {
      type: 'From the team',
      tone: 'card',
      text: "Happy birthday from the people who'd be lost without you by about Wednesday.",
    },
    {
      type: 'New colleague',
      tone: 'card',
      text: "Happy first birthday with us! We're so pleased you joined the team.",
    },
    {
      type: 'Remote colleague',
      tone: 'card',
      text: "We've never been in the same room, and you're still one of my favorite people to work with. Happy birthday!",
    },
    {
      type: 'Another department',
      tone: 'card',
      text: 'Happy birthday from all of us in [department]. Thanks for always being so easy to ask.',
    },
    {
      type: 'Work friend',
      tone: 'heartfelt',
      text: 'I came here for a paycheck and got a real friend out of it. Happy birthday!',
    },
    {
      type: 'They helped you start',
      tone: 'heartfelt',
      text: 'You answered every one of my questions when I was new and never made me feel like a bother. Have a wonderful birthday.',
    },
    {
      type: 'The quiet one',
      tone: 'heartfelt',
      text: 'A lot goes right around here because of things you do without announcing them. I notice. Happy birthday.',
    },
    {
      type: 'After a tough project',
      tone: 'heartfelt',
      text: "There's no one I'd rather have had next to me these past few months. Happy birthday, and please get some rest.",
    },
    {
      type: 'A former coworker',
      tone: 'heartfelt',
      text: "Happy birthday! I don't miss the job much, but I do miss working with you.",
    },
    {
      type: 'Email style',
      tone: 'funny',
      text: 'I hope this birthday finds you well. Please let me know if you have any questions.',
    },
    {
      type: 'Calendar',
      tone: 'funny',
      text: 'Happy birthday! This could have been a meeting, but I care about you.',
    },
    {
      type: 'Time tracking',
      tone: 'funny',
      text: 'Happy birthday! What should I bill these thirty seconds to?',
    },
    {
      type: 'On mute',
      tone: 'funny',
      text: 'I just sang you the entire song. I may have been on mute.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I missed your birthday, and I'm sorry! You deserve better from someone who shares a calendar with you.",
    },
    {
      type: 'Back from time off',
      tone: 'belated',
      text: "I'm catching up on everything I missed, and your birthday is the best item on the list. Happy belated!",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Age.** At work it's never a good subject.
- **Appearance,** even as a compliment.
- **Jokes about drinking or job hunting.** Their manager reads the card too.
- **A work question at the end.**`,
    },
    {
      heading: 'If you missed the day',
      body: 'Say it when you next see them, with no apology needed. If this happens a lot on your team, a [shared list of birthdays](/employee-birthday-tracker) helps.',
    },
  ],
  faqs: [
    {
      q: "What do I write if I don't know the person?",
      a: 'A simple wish and your name. Nobody expects more.',
    },
    {
      q: "Should I announce a coworker's birthday in the team chat?",
      a: "Ask them first. Some people keep it private, and some don't celebrate birthdays.",
    },
    {
      q: 'Can I skip signing the card?',
      a: 'You can, but a missing name is noticed more than a short message. Two words will do.',
    },
    {
      q: 'Are emoji all right at work?',
      a: "A cake or a balloon is fine wherever your team already uses emoji. Leave out hearts unless you're friends.",
    },
  ],
  seeAlso:
    'Were you out on the day? These [belated birthday wishes for work](/templates/belated-birthday-wishes-for-boss) suit a coworker too.',
} satisfies TemplateRecord;
