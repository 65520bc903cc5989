/*
 * Provides the content for a page of anniversary messages to a husband, as static data with no
 * logic of its own. A small object carries the heading and search text, and the default export
 * copies it and adds everything else a reader sees, from the introduction to the closing
 * questions. Advice comes both before and after the examples, in guide and guideAfter, so each
 * section's place is set by the array it sits in. Type checking happens at compile time and leaves
 * no trace in the running module.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These three values are copied into the default export when the module loads. The copy is
 * shallow, which is enough because they are all strings: assigning a new value to a field of this
 * object later would not alter the record. The description offers messages for new marriages and
 * for those lasting decades, and the examples labeled "The early years" and "After many years" are
 * what back that up, so removing either one affects this text too.
 */
export const summary: TemplateSummary = {
  heading: 'Anniversary Wishes for Your Husband',
  metaDescription:
    'Anniversary wishes for your husband, tender or teasing, for a new marriage or one that has been going for decades.',
  keywords:
    'anniversary wishes for husband, happy anniversary to my husband, wedding anniversary message for him',
};

export default {
  ...summary,
  title: 'Anniversary Wishes for Your Husband: What to Write | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Tell him what he's good at as a husband. Much of it is so routine by now that he probably thinks you've stopped noticing.",
  description:
    "If you're the one who remembers the date, you can hand that job to an email and just enjoy the day.",
  heroNote: 'Save your anniversary once, and it comes back every year with a message.',
  guide: [
    {
      heading: 'How to write to your husband',
      body: `Long marriages run on small, repeated favors. Naming one is more convincing than any declaration, because it proves you were looking.

Start there:

1. Pick something he does for you so regularly that you no longer thank him.
2. Say what it tells you about him.
3. Close with the number of years and how you feel about it.

It might read: "You've warmed up my side of the car every winter morning since we married, and you've never mentioned it. That's how you love people. Eleven years, and I want all the rest."`,
    },
  ],
  examplesHeading: 'Anniversary messages for your husband',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: "Happy anniversary to the man I'd marry again by lunchtime.",
    },
    {
      type: 'On the pillow',
      tone: 'short',
      text: 'Another year of waking up next to you. Lucky me.',
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: 'For my husband, my home and my favorite person.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To my dear husband, with all my love on our anniversary and for all the years to come.',
    },
    {
      type: 'The early years',
      tone: 'card',
      text: "People warned me that marriage would be work. Nobody mentioned I'd like my coworker this much.",
    },
    {
      type: 'After many years',
      tone: 'card',
      text: 'I look at our wedding picture and want to tell those two that it goes even better than they hope.',
    },
    {
      type: 'As parents',
      tone: 'card',
      text: 'Before there was this whole noisy family, there was you and me. Today is for those two. Happy anniversary.',
    },
    {
      type: "When you're apart",
      tone: 'card',
      text: "I'd rather miss you than have anyone else nearby. Happy anniversary, and come home safe.",
    },
    {
      type: 'A second marriage',
      tone: 'card',
      text: "We took the long way to each other, and I don't regret a step that led here. Happy anniversary.",
    },
    {
      type: 'A promise kept',
      tone: 'heartfelt',
      text: "You stood up in front of everyone and said you'd be there, and then you were, day after day. Thank you.",
    },
    {
      type: 'Room to grow',
      tone: 'heartfelt',
      text: "You've never asked me to stay the person you married. You just keep getting to know me. I love you for that.",
    },
    {
      type: 'Through illness',
      tone: 'heartfelt',
      text: 'We found out this year what "in sickness" means. I\'ll never forget how you took care of me.',
    },
    {
      type: 'Still in love',
      tone: 'heartfelt',
      text: "Sometimes I spot you across a store before you see me, and I think, oh good, that one's mine.",
    },
    {
      type: 'Snoring',
      tone: 'funny',
      text: 'Happy anniversary to the man of my dreams, on the nights he lets me get to sleep.',
    },
    {
      type: 'On the record',
      tone: 'funny',
      text: 'Happy anniversary. I love you, and you may quote me on that.',
    },
    {
      type: 'From the other room',
      tone: 'funny',
      text: "Here's to another year of shouting \"what?\" from different rooms. There's no one I'd rather not quite hear.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I'm a day behind on our anniversary, and I'm sorry. I've never been behind on loving you.",
    },
    {
      type: 'Celebrating late',
      tone: 'belated',
      text: "We didn't get our day, so let's take a different one. I'm just as married to you this weekend.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Jokes about training him.** He'd like to be your equal today.
- **A test.** If you want to celebrate, say so instead of waiting to see whether he remembers.
- **Other people's marriages,** as a model or as a warning.`,
    },
    {
      heading: 'If you missed the day',
      body: "Don't assume it mattered less to him. See [what to say when you forgot your anniversary](/templates/forgot-anniversary).",
    },
  ],
  faqs: [
    {
      q: "What if he isn't the card type?",
      a: 'Say it somewhere else: in a text, on a note in his bag, or out loud on a walk.',
    },
    {
      q: 'What if his card is much shorter than mine?',
      a: "Try not to measure. People put their effort in different places, and you can always tell him you'd love a few more words.",
    },
    {
      q: 'Is a funny message enough?',
      a: 'Yes, if it\'s affectionate and about the two of you. Add "I love you" at the end.',
    },
  ],
} satisfies TemplateRecord;
