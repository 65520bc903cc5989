/*
 * Holds the page copy for birthday messages to a best friend, as plain data with no functions. The
 * short listing fields sit in one named constant, and the default export spreads that constant
 * into the full record, so both exports carry the same heading, description and keywords from a
 * single place. The import is type-only and vanishes when compiled, which leaves this module with
 * no runtime dependency. A module is evaluated once, so importers share these same objects, and
 * code that changed a field in place would change it for the others too.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Exported by name so that code needing just these three strings can take them without handling
 * the long record below. The annotation makes a missing or misspelled key a compile error here.
 * The description makes promises that the examples keep: "loud texts" is met by the entry typed
 * "Loud", and "long-distance notes" by "Long distance", so dropping either entry means rewording
 * this sentence as well. The keywords are one string holding three phrases parted by commas, not
 * an array, so a new phrase goes inside the quotes.
 */
export const summary: TemplateSummary = {
  heading: 'Birthday Wishes for Your Best Friend',
  metaDescription:
    'Birthday wishes for your best friend: loud texts, card messages, long-distance notes and lines that might make them cry.',
  keywords: 'birthday wishes for best friend, happy birthday bestie, friend birthday card message',
};

/**
 * The spread comes first, so a key written after it with the same name would win over the shared
 * value; none does at present. The guide lists three ingredients and its sample uses them in
 * order: the canoe incident, three hours on the phone in February, then "You're my best friend".
 * Change one side and the other needs the same change. Examples run in blocks by tone: 4 short, 5
 * card, 4 heartfelt, 4 funny, 2 belated. The forgotten-birthday path is written twice, in the last
 * guide section and in seeAlso, so a renamed page needs both edited.
 */
export default {
  ...summary,
  title: 'Birthday Wishes for Your Best Friend, Funny or Deep | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Everyone else will say have a great day. You can say what they're like as a friend, because you're the one who knows.",
  description:
    "Your best friend's birthday deserves more than a message typed at a red light. A day's notice lets you write a real one.",
  heroNote: 'Save the date and give yourself a day to write something worthy of them.',
  guide: [
    {
      heading: 'How to write to your best friend',
      body: `Friendships have no anniversaries and no vows, so there's hardly ever an occasion to say what one means. This is the occasion.

Three ingredients:

1. A reference that nobody else would get.
2. A time this year when they made something easier for you.
3. The plain statement that they're your best friend.

Mixed together: "Happy birthday from the other survivor of the canoe incident. You stayed on the phone with me for three hours in February and never once sighed. You're my best friend and I'm so lucky."`,
    },
  ],
  examplesHeading: 'Birthday messages for your best friend',
  examples: [
    { type: 'Loud', tone: 'short', text: "IT'S YOUR BIRTHDAY! Best day of my year, honestly." },
    { type: 'Short text', tone: 'short', text: 'Happy birthday to the top name in my phone.' },
    {
      type: 'At midnight',
      tone: 'short',
      text: 'Midnight! I stayed up for this. Happy birthday, friend.',
    },
    {
      type: 'For a photo caption',
      tone: 'short',
      text: "Happy birthday to the best company I've ever had.",
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'To my dearest friend: happy birthday, and may the years ahead be as good to you as you have been to me.',
    },
    {
      type: 'Since childhood',
      tone: 'card',
      text: "We became friends before we had any judgment, and it's the best call I ever made. Happy birthday.",
    },
    {
      type: 'A newer friend',
      tone: 'card',
      text: "I didn't think people still found best friends at this stage. Then you turned up. Happy birthday!",
    },
    {
      type: 'Long distance',
      tone: 'card',
      text: 'You live much too far away and you still know more about my day than anyone here. Happy birthday. I miss your face.',
    },
    {
      type: 'Busy lives',
      tone: 'card',
      text: "Our friendship is mostly voice messages and rescheduling right now, and it's as solid as ever. Happy birthday.",
    },
    {
      type: 'Being known',
      tone: 'heartfelt',
      text: "You've seen me at my pettiest and my most frightened, and you never seemed to like me any less. Happy birthday. I love you.",
    },
    {
      type: 'What you admire',
      tone: 'heartfelt',
      text: "You're happy for other people in a way that can't be faked. Today I hope you get all of that back at once.",
    },
    {
      type: 'Like family',
      tone: 'heartfelt',
      text: "When I picture the big days still ahead of me, you're there in every one. Happy birthday to my family by choice.",
    },
    {
      type: 'After a hard year',
      tone: 'heartfelt',
      text: "You don't have to feel festive. I'm just thankful you're here, and I'll spend today with you any way you like.",
    },
    {
      type: 'Bad influence',
      tone: 'funny',
      text: 'Happy birthday to the person who hears my worst ideas and asks what time.',
    },
    {
      type: 'Loyal to a fault',
      tone: 'funny',
      text: 'Happy birthday! Thank you for always taking my side before hearing the details.',
    },
    {
      type: 'No replacement',
      tone: 'funny',
      text: "Please live a very long time. I can't explain all of this to someone new.",
    },
    {
      type: 'Professional fees',
      tone: 'funny',
      text: 'Happy birthday, and thanks for another year of unlicensed counseling.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: "I talk to you about everything and managed to skip the one thing that mattered yesterday. Happy birthday. I'm sorry!",
    },
    {
      type: 'Making it up',
      tone: 'belated',
      text: "I missed your birthday, so I'm declaring a second one. You choose the date and I'll handle the rest.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Anything told to you in confidence,** even as a hint, if others will see it.
- **Their ex.** Not today.
- **A complaint that you never see them.** Propose a date instead.`,
    },
    {
      heading: 'If you missed the day',
      body: "Be honest and be quick, since yours is a message they were waiting for. Start with one of these [texts for a best friend's missed birthday](/templates/forgot-best-friends-birthday).",
    },
  ],
  faqs: [
    {
      q: 'Should I write a long paragraph?',
      a: 'If you have that much to say. One real memory is better than ten lines of adjectives.',
    },
    {
      q: 'Public post or private message?',
      a: 'Send the private one first. The post is for other people, and the message is for your friend.',
    },
    {
      q: "What if my friend doesn't like birthdays?",
      a: "Skip the exclamation points and tell them you're glad they exist. Then ask what kind of day they'd like.",
    },
    {
      q: 'What if we never say sentimental things?',
      a: 'Then one sentence will have a big effect. Put it between two jokes if that helps.',
    },
  ],
  seeAlso:
    "Did you somehow miss the day? Here's [what to say if you forgot your best friend's birthday](/templates/forgot-best-friends-birthday).",
} satisfies TemplateRecord;
