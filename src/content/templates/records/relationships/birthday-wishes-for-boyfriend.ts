/*
 * Provides the wording for a page of birthday messages to a boyfriend, from search description to
 * closing link, with no logic of its own. Data moves one way: three shared strings are set in a
 * named constant, then spread into the default export beside the longer content. Editing a shared
 * string there updates both exports, while the rest of the copy belongs to the record alone. The
 * long text fields carry Markdown-style markup inside ordinary strings, so the compiler checks
 * that they are strings but can't notice a broken list, an unclosed bold marker or a link to a
 * path that doesn't exist.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These three values are the part of the page that can be read without the full record. "At any
 * stage" is a claim about the examples, backed by the entries "Just started dating", "First
 * birthday together", "Together for years" and "Living together"; cutting those would leave the
 * description promising more than the page has. It is written in double quotes because it contains
 * an apostrophe, which would end a single-quoted string unless escaped. The spread copies the
 * strings at load time, so a later assignment to a field here wouldn't reach the default export.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Boyfriend',
  metaDescription:
    "Birthday wishes for your boyfriend at any stage, from an easy text for a new relationship to a card he'll hold on to.",
  keywords:
    'birthday wishes for boyfriend, happy birthday to my boyfriend, cute birthday text for him',
};

/**
 * The guide body is a backtick string, so its line breaks are part of the text. That is why its
 * later lines start at the left margin: indenting them to match the code would put those spaces
 * into the value, and four or more can turn a Markdown paragraph into a code block. Its sample
 * follows the three steps: the walk home, the kindness and the shirt, then "Be ready at seven".
 * The link to the forgotten-birthday page appears once, in seeAlso, since the missed-day section
 * here has none. Tones run 3 short, 6 card, 5 heartfelt, 4 funny, 2 belated.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Boyfriend: Sweet and Funny | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'Tell him about a time he made you feel cared for, and what he did. He may have no idea that it mattered so much.',
  description:
    "Some people mention their birthday once and never again. Save his when you hear it, and you'll be ready.",
  heroNote: 'Save his birthday while you know it, so you never have to ask a second time.',
  guide: [
    {
      heading: 'How to write to your boyfriend',
      body: `Write it the way you'd say it with your head on his shoulder. If a line would make you both wince out loud, it will on paper too.

A shape that works:

1. Name your favorite ordinary moment with him.
2. Give him a compliment on his character, and one on his looks if you like.
3. Tell him what you have in mind for today.

Something like: "Happy birthday. My favorite part of any party is the walk home with you. You're the kindest man I know, and that shirt is doing great work. Be ready at seven."`,
    },
  ],
  examplesHeading: 'Birthday messages for your boyfriend',
  examples: [
    {
      type: 'Good morning',
      tone: 'short',
      text: "Wake up, it's your birthday and I want to see you!",
    },
    {
      type: 'Short text',
      tone: 'short',
      text: "Happy birthday, babe. You're my favorite notification.",
    },
    {
      type: 'For a gift tag',
      tone: 'short',
      text: 'For my guy, with a kiss to be collected in person.',
    },
    {
      type: 'Classic',
      tone: 'card',
      text: 'Wishing the happiest of birthdays to the man who has my heart.',
    },
    {
      type: 'Just started dating',
      tone: 'card',
      text: "Happy birthday! I'm still learning what you like, but I'm very sure about what I like. It's you.",
    },
    {
      type: 'First birthday together',
      tone: 'card',
      text: "I've missed all your other birthdays, so I have some catching up to do. Brace yourself.",
    },
    {
      type: 'Together for years',
      tone: 'card',
      text: "I know all your stories by now, and I'm in more and more of them. I love that. Happy birthday.",
    },
    {
      type: 'Living together',
      tone: 'card',
      text: "Happy birthday to the best roommate I've ever had, and the only one I've been in love with.",
    },
    {
      type: 'Long distance',
      tone: 'card',
      text: "You're worth every airport and every frozen video call. Happy birthday. I can't wait to have you in the same room.",
    },
    {
      type: 'He listens',
      tone: 'heartfelt',
      text: "You remember things I said once, months ago. I've never felt so listened to. Happy birthday, love.",
    },
    {
      type: 'Easy to be with',
      tone: 'heartfelt',
      text: 'I used to think love was supposed to keep you guessing. Then I met you and could finally relax.',
    },
    {
      type: 'Believing in him',
      tone: 'heartfelt',
      text: "I see how hard you're trying, even on the days it doesn't show yet. I'd bet on you every time. Happy birthday.",
    },
    {
      type: 'His turn',
      tone: 'heartfelt',
      text: "You're always the one making sure everyone else is having a good time. Today, let me do that for you.",
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "Thank you for letting me in when things were bad. I only love you more for it. Here's to a better year.",
    },
    {
      type: 'His hobby',
      tone: 'funny',
      text: "Happy birthday! You may explain your hobby to me for one full hour, and I'll ask follow-up questions.",
    },
    {
      type: 'Dinner decision',
      tone: 'funny',
      text: "In honor of your birthday, I'll say where I want to eat the first time you ask.",
    },
    {
      type: 'Renewal',
      tone: 'funny',
      text: "Happy birthday! Following a careful review, I'm keeping you.",
    },
    {
      type: 'The blanket',
      tone: 'funny',
      text: 'For your birthday you can have half the blanket. One night only.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "You didn't say a thing about it, and I feel awful. Happy birthday, a day late. Let me spoil you.",
    },
    {
      type: 'Celebrating late',
      tone: 'belated',
      text: "Your birthday is over, but I wasn't finished. Keep your weekend open.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Where this is going.** It's a fair question for a different day.
- **Pet names he only tolerates at home,** if his friends will see it.
- **What the gift cost,** or how hard it was to find.`,
    },
    {
      heading: 'If you missed the day',
      body: "He may act as if it doesn't matter. Say sorry anyway, and give him the day he would have had.",
    },
  ],
  faqs: [
    {
      q: 'Is it too much to write a long message?',
      a: "Not if it's specific. If you've only just met, keep it to a couple of lines.",
    },
    {
      q: "What if he's embarrassed by romance?",
      a: 'Give him the card in private and end on something light, so he has an easy way to respond.',
    },
    {
      q: 'Do I need a gift as well?',
      a: 'Early on, something small or a plan for the evening is right. The note is what makes it personal.',
    },
    {
      q: 'What should I write in a public post?',
      a: 'A good photo and one affectionate line. Ask first if he keeps his life off the internet.',
    },
  ],
  seeAlso:
    "Found out too late, or lost track of the date? See [what to say if you forgot your partner's birthday](/templates/forgot-partners-birthday).",
} satisfies TemplateRecord;
