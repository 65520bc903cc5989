/*
 * Collects the wording for a sixtieth-birthday page whose main rule is to write in the present
 * tense about somebody with plans. The intro sets the rule, the guide gives steps for following
 * it, and the list of things to leave out names the phrases that break it. Readers arrive with
 * different relationships in mind, so the examples range from parents and in-laws to coworkers and
 * mentors. As data, it has two layers: a summary with the heading and search text, and a default
 * export that starts from that summary and adds the rest. Neither layer depends on the time, the
 * user or any other input.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Changing a field here is enough to update the record as well, because the spread below picks it
 * up; a second copy in the record would hide later edits made here. The title is deliberately
 * absent: it is set in the default export, and it differs from this heading by naming the readers
 * and ending with the site name. The description mentions a parent, spouse, friend and coworker,
 * all of whom have a message below. Its "plenty still planned" also sets the angle, so avoid
 * wording that suggests life is winding down.
 */
export const summary: TemplateSummary = {
  heading: '60th Birthday Wishes and Messages',
  metaDescription:
    '60th birthday wishes for a parent, spouse, friend or coworker who has plenty going on and plenty still planned.',
  keywords: '60th birthday wishes, happy 60th birthday, turning sixty messages',
};

export default {
  ...summary,
  title: '60th Birthday Wishes for Parents, Friends and More | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Sixty looks different on everyone. Write about what they're excited by right now, and don't assume they're winding anything down.",
  description:
    'If the family is gathering for a sixtieth, someone has to think of it first. A reminder lets that be you.',
  heroNote: "Save their birthday with the year, and you'll always know which one it is.",
  guide: [
    {
      heading: 'How to write for a 60th birthday',
      body: `Cards for this age lean on rocking chairs, while the person opening them may be running a department or training for a race. Check your message against their actual week.

Keep it in the present:

1. Mention something they're working on or learning.
2. Say what you count on them for.
3. Name something you want to do together this year.

For instance: "Happy 60th, Tom. I love that you picked this year to learn Spanish. You're the first person I ask when I need an honest answer. Let's finally take that drive up the coast."`,
    },
  ],
  examplesHeading: 'Messages for a 60th birthday',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Happy 60th birthday! Wishing you a splendid day.' },
    {
      type: 'For a caption',
      tone: 'short',
      text: 'Sixty years of making the people around you lucky.',
    },
    {
      type: 'With a gift',
      tone: 'short',
      text: 'For sixty wonderful years, and for the next adventure.',
    },
    {
      type: 'From a group',
      tone: 'short',
      text: "Happy 60th! We took a vote, and we'd like sixty more.",
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'On your sixtieth birthday, may you look back with pride and ahead with pleasure. Warmest congratulations.',
    },
    {
      type: 'For an old friend',
      tone: 'card',
      text: "We've been talking for decades and I still save things up to tell you. Happy 60th.",
    },
    {
      type: 'For a sibling',
      tone: 'card',
      text: 'Happy 60th to the one person who can confirm that our childhood really happened that way.',
    },
    {
      type: 'For a coworker',
      tone: 'card',
      text: 'Happy 60th! Thank you for knowing so much and never making anyone feel small for asking.',
    },
    {
      type: 'For an in-law',
      tone: 'card',
      text: "Wishing you a very happy sixtieth. You made me welcome from the first day, and I haven't forgotten it.",
    },
    {
      type: 'For an aunt or uncle',
      tone: 'card',
      text: "Every family should have someone like you, and I'm pleased that ours does. Happy 60th birthday!",
    },
    {
      type: 'Full of plans',
      tone: 'card',
      text: 'I can hardly keep up with your plans, and I hope I never can. Happy 60th!',
    },
    {
      type: 'For Mom',
      tone: 'heartfelt',
      text: 'Mom, I love seeing you have time for the things you put aside for us. Happy 60th. Take all the time you want.',
    },
    {
      type: 'For Dad',
      tone: 'heartfelt',
      text: "Happy 60th, Dad. I'm an adult with a life of my own, and I still feel better once I've run it by you.",
    },
    {
      type: 'For a spouse',
      tone: 'heartfelt',
      text: 'Your face at sixty is my favorite sight in the world. I was there for so many of the laughs that made it.',
    },
    {
      type: 'For a mentor',
      tone: 'heartfelt',
      text: 'There are a lot of us out here doing good work because you once took an interest. Happy 60th, with gratitude.',
    },
    {
      type: 'Units',
      tone: 'funny',
      text: "Sixty seconds make a minute and sixty minutes make an hour, so I believe you're now one of something. Congratulations!",
    },
    {
      type: 'Celsius',
      tone: 'funny',
      text: "Happy 60th! That's about 16 in Celsius, so please drive carefully.",
    },
    {
      type: 'Filter',
      tone: 'funny',
      text: "At sixty you're entitled to say exactly what you think. We're all curious how we'll tell the difference.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy 60th! I'm a day late, but I'm told the celebrations are expected to run all year.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: 'Please forgive a late card for such an important birthday. The affection in it is right on time.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Senior discounts and memory jokes.**
- **The word "still",** as in still so active. It sounds surprised.
- **Hints about grandchildren.**`,
    },
    {
      heading: 'If you missed the day',
      body: 'Call, apologize briefly and ask for the full account. For a parent, see [what to say when you forgot their birthday](/templates/forgot-parents-birthday).',
    },
  ],
  faqs: [
    {
      q: 'Should I mention retirement?',
      a: "Only if they've announced it and are happy about it.",
    },
    {
      q: 'Is sixty a special birthday in some cultures?',
      a: 'Yes. In Chinese, Korean and Japanese tradition it completes a full cycle of the calendar, and many families hold a large celebration.',
    },
    {
      q: 'What can I give someone who has everything?',
      a: "Your time, with a date attached, or a letter about what they've meant to you.",
    },
  ],
} satisfies TemplateRecord;
