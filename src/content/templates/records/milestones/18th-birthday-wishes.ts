/*
 * Holds the copy for a page that helps someone write to a person turning eighteen. A small object
 * with the heading, search description and keywords is exported by name and then spread into the
 * default export, so those values are written once and appear in both. The rest of the record
 * moves from general to specific: an introduction, a method for writing, sample messages by sender
 * and tone, then what to avoid, what to do when late, and brief answers. Everything is built once
 * when the module loads, so all importers share the same objects, and a mutation made by one is
 * seen by the others.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The description makes promises that the messages below have to keep. It names a son, daughter,
 * grandchild and friend, which the entries from a parent, a grandparent and a best friend answer,
 * and it says "without a lecture", which matches the later advice to leave out warnings about
 * bills. Removing one of those entries means rereading this text. A field added here reaches the
 * default export through the spread with no edit there, but `TemplateSummary` has to declare it
 * first. Importing this object by name still evaluates the whole module, since an ES module runs
 * as a unit.
 */
export const summary: TemplateSummary = {
  heading: '18th Birthday Wishes and Messages',
  metaDescription:
    '18th birthday wishes for a son, daughter, grandchild or friend, that welcome them to adulthood without a lecture.',
  keywords: '18th birthday wishes, happy 18th birthday, turning eighteen messages',
};

/**
 * The longer `body` values are template literals, so their line breaks are part of the string:
 * blank lines separate paragraphs, and each numbered or dashed item starts its own line.
 * Continuation lines begin at column zero because any indentation would end up in the text. The
 * sample message follows its list in order: "Happy 18th" marks the day, "always asked why" names
 * the quality, and "call me" offers the help. Changing a step means changing the sample too. The
 * link to the belated wishes page is an ordinary string, so the compiler won't notice if that path
 * stops existing.
 */
export default {
  ...summary,
  title: '18th Birthday Wishes for a Brand-New Adult | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "At eighteen, everyone is asking what they'll do next. Be the one who says you like who they are already, and that you'll still be around.",
  description:
    'An eighteenth birthday often falls in a crowded year of exams and applications. Save it so it gets its own attention.',
  heroNote: 'Save the date now. Next year they may be away from home and glad of a message.',
  guide: [
    {
      heading: 'How to write for an 18th birthday',
      body: `They're legally an adult and may feel about twelve, or about thirty, depending on the hour. Write to them as an equal, and leave a door open.

A good message does three things:

1. It marks the day as a big one.
2. It names a quality they already have that will serve them well.
3. It offers help without conditions.

Like this: "Happy 18th, Maya. You've always asked why before going along with things, and that's going to take you far. If you ever need a ride or a second opinion, call me."`,
    },
  ],
  examplesHeading: 'Messages for an 18th birthday',
  examples: [
    {
      type: 'Short text',
      tone: 'short',
      text: 'Eighteen! Happy birthday, and welcome to the grown-up table.',
    },
    {
      type: 'From a classmate',
      tone: 'short',
      text: 'Happy 18th! Adulthood is lucky to have you.',
    },
    {
      type: 'With money',
      tone: 'short',
      text: "Happy 18th. Spend this on something you'll remember.",
    },
    { type: 'For a caption', tone: 'short', text: 'Officially eighteen and just getting started.' },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Congratulations on your eighteenth birthday. May your adult life be a happy and fulfilling one.',
    },
    {
      type: 'From a grandparent',
      tone: 'card',
      text: 'Eighteen years of being your grandparent, and every one a delight. Go and see the world, then come tell me about it.',
    },
    {
      type: 'From an aunt or uncle',
      tone: 'card',
      text: "Happy 18th! I'm hereby available for any question you'd rather not ask your parents.",
    },
    {
      type: 'From an older sibling',
      tone: 'card',
      text: "Welcome to eighteen. None of us knows what we're doing either, so you'll fit right in. I'm proud of you.",
    },
    {
      type: 'From a family friend',
      tone: 'card',
      text: "It's been a pleasure watching you grow up, and I expect the next part to be just as good. Happy 18th birthday.",
    },
    {
      type: 'Leaving home soon',
      tone: 'card',
      text: "Happy 18th! There's a lot of world out there, and it's about to get a very good new person.",
    },
    {
      type: 'From a parent',
      tone: 'heartfelt',
      text: "The law says my job is done today. I'd like to stay on as a volunteer. Happy 18th, with all my love.",
    },
    {
      type: 'No plan yet',
      tone: 'heartfelt',
      text: "Nobody has to know at eighteen what their life is for. Try things and change your mind. We're behind you.",
    },
    {
      type: 'From a best friend',
      tone: 'heartfelt',
      text: 'I got to grow up next to you, and wherever we both end up, nobody can take that spot. Happy 18th.',
    },
    {
      type: 'Paperwork',
      tone: 'funny',
      text: "Happy 18th! You can now sign your own forms. That's most of it, really.",
    },
    {
      type: 'Civic duty',
      tone: 'funny',
      text: 'Congratulations on becoming eligible for jury duty. Dreams do come true.',
    },
    {
      type: "Still can't",
      tone: 'funny',
      text: "You're eighteen! Old enough to help choose the government, too young to rent most cars.",
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "Happy 18th, slightly late. Here's your first lesson about adults: we lose track of things.",
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I'm sorry I missed the big day. I hope your first weeks of being eighteen have been everything you wanted.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **"These are the best years of your life."** It's discouraging, and often untrue.
- **Assumptions about college.**
- **Warnings about bills and the real world.** They'll find out.`,
    },
    {
      heading: 'If you missed the day',
      body: "Send it anyway. They'll be eighteen all year, and a card with their name on it is still a novelty. See our [belated birthday wishes](/templates/belated-birthday-wishes).",
    },
  ],
  faqs: [
    {
      q: 'Should I give advice in an 18th birthday card?',
      a: 'One piece at most, and only something you learned the hard way yourself.',
    },
    {
      q: 'Is money a good gift?',
      a: "Usually a welcome one. Write a real note with it, since that's the part they'll still have later.",
    },
    {
      q: "What do I write if I don't know them well?",
      a: 'Congratulate them on the milestone and wish them well with whatever comes next. Two sentences will do.',
    },
  ],
} satisfies TemplateRecord;
