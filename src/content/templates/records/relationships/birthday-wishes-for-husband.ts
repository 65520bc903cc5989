/*
 * Carries the copy for a page of birthday wishes to a husband, written as two nested data objects.
 * The smaller one describes the page in brief and is exported under its own name; the larger one
 * starts from a copy of it and adds advice, sample messages sorted by tone, and common questions.
 * Control runs from top to bottom once at load, which is why the brief object is declared before
 * the record that spreads it. No state is kept between uses beyond the objects themselves, which
 * importers share by reference.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Importers all receive this same object, and const protects the binding but not the fields, so
 * code that changed a field at runtime would change it for every other importer of the named
 * export. The default export would not follow, because its spread copied the strings at load time.
 * Treat the object as read-only and make edits in the source. An extra field added here is
 * rejected by the annotation unless TemplateSummary declares it; a field that belongs to the full
 * page goes in the record below.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Husband',
  metaDescription:
    'Birthday wishes for your husband, from a midday text to a card that tells him what you admire about him.',
  keywords:
    'birthday wishes for husband, happy birthday to my husband, birthday card message for him',
};

/**
 * Some strings contain both kinds of quotation mark, as in the advice that begins "Don't take",
 * where the outer single quotes force each apostrophe to be escaped with a backslash. Drop one
 * backslash and the string ends there, which is a syntax error. The guide's sample shows the
 * rewrite its second step asks for: a remark to a sister about him becomes "you're the only person
 * who can calm me down". Examples run four short, six card, four heartfelt, three funny and two
 * belated, 19 in total. The link for a forgotten birthday appears once, in seeAlso.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Husband: Loving and Funny | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Give him a real compliment, the kind you'd say about him to someone else. He may go a long time between hearing one directly.",
  description:
    'When you share a calendar, his birthday can hide among the appointments. A reminder of its own stands out.',
  heroNote: "Save his birthday, and keep your gift ideas with it where he won't look.",
  guide: [
    {
      heading: 'How to write to your husband',
      body: `He knows you love him. He may not know why, or which of the things he does have registered. That's the news you can give him.

Here's a way in:

1. Recall the last nice thing you said about him when he wasn't in the room.
2. Write it down, changing "he" to "you".
3. Add one thing you're looking forward to doing with him.

For instance: "Happy birthday. I told my sister that you're the only person who can calm me down without saying calm down, and I realized I'd never told you. I can't wait for our summer."`,
    },
  ],
  examplesHeading: 'Birthday messages for your husband',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Happy birthday, handsome. Hurry home to me.' },
    {
      type: 'At work',
      tone: 'short',
      text: "Interrupting your day to say I'm very glad you were born.",
    },
    {
      type: 'On the mirror',
      tone: 'short',
      text: "You're looking at my favorite man. It's his birthday.",
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: 'To my husband, with love and a fair amount of pride.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Happy birthday to my dear husband. May this year bring you health, success and every happiness.',
    },
    {
      type: 'Best friend',
      tone: 'card',
      text: 'I married you for love and got my best friend thrown in. Happy birthday to both of you.',
    },
    {
      type: 'Newly married',
      tone: 'card',
      text: "Happy birthday, husband! I've been waiting since the wedding to write that in a card.",
    },
    {
      type: 'Married for years',
      tone: 'card',
      text: "I've run out of new things to write in your birthday card, so here's the old one: it's you, it's always been you.",
    },
    {
      type: 'The father of your children',
      tone: 'card',
      text: "Our kids think all men are this kind, because you're the one they know best. Happy birthday.",
    },
    {
      type: "When you're apart",
      tone: 'card',
      text: 'The house is too quiet for it to be your birthday. Have a good one where you are, and come back to a big welcome.',
    },
    {
      type: 'What you admire',
      tone: 'heartfelt',
      text: "You do the decent thing even when it costs you and no one's keeping track. Well, I am. Happy birthday.",
    },
    {
      type: 'Feeling safe',
      tone: 'heartfelt',
      text: "Whatever goes wrong, some part of me thinks, it's okay, he'll be here soon. Thank you for being that. I love you.",
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "You carried more this year than you let on. Set it down for a day. You're loved for who you are, not for what you get done.",
    },
    {
      type: 'Looking ahead',
      tone: 'heartfelt',
      text: "I look forward to every birthday we'll celebrate together, starting with this one. Happy birthday, my love.",
    },
    {
      type: 'The story',
      tone: 'funny',
      text: "Happy birthday! Tell that story again. Today I've never heard it.",
    },
    {
      type: 'Hard to shop for',
      tone: 'funny',
      text: "You said you didn't want anything, and I want you to know how close you came to getting it.",
    },
    {
      type: 'Your gift',
      tone: 'funny',
      text: 'Happy birthday to the man who has everything, meaning me.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I let your birthday get swallowed by everything else, and you were too nice to say so. I'm sorry. Tonight is yours.",
    },
    {
      type: 'A late gift',
      tone: 'belated',
      text: 'The present is late, but the love has been here the whole time. Happy birthday, darling.',
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Improvements.** A wish that he'll finally go to the gym is a complaint.
- **Hair and waistline jokes.** He's heard them from everyone else.
- **Praise only for providing.** Say what you like about him, too.`,
    },
    {
      heading: 'If you missed the day',
      body: 'Don\'t take "it\'s fine" as the end of it. Apologize, pick another day and plan it without his help.',
    },
  ],
  faqs: [
    {
      q: "What if he says birthdays don't matter to him?",
      a: 'Believe him about the party, and write the card anyway. Not wanting a fuss is different from not wanting to be appreciated.',
    },
    {
      q: 'Funny or serious?',
      a: "If you usually joke, open with the joke and end with one straight sentence. That's the one he'll remember.",
    },
    {
      q: 'When should I give him the card?',
      a: "When you're alone. He can react more freely without an audience.",
    },
    {
      q: "What do I write when we've been arguing?",
      a: 'Something true that holds regardless, such as a quality you respect. Leave the argument out of the card.',
    },
  ],
  seeAlso:
    "If his birthday came and went without you, see [what to say if you forgot your partner's birthday](/templates/forgot-partners-birthday).",
} satisfies TemplateRecord;
