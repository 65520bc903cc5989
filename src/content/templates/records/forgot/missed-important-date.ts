/*
 * Covers apologies for missed occasions other than a birthday, such as an event, a medical
 * appointment, a graduation, a meeting or the anniversary of a death. Its central idea is a split
 * between having been expected and merely having stayed silent, and the guide sets a heavier or
 * lighter apology accordingly. The summary provides the search text, and the default record
 * spreads it and adds sixteen messages sorted by tone. Everything is constant data, so importing
 * the module has no effect beyond creating these objects.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Typed as TemplateSummary instead of being left to inference, so the compiler compares it with
 * the declared shape at this point. Since the default export spreads this object during module
 * evaluation, the declaration has to come before it. The last keyword phrase groups drop
 * apostrophes and capitals, as in "sorry i missed your big day"; they are search phrases, so don't
 * correct them as if they were page text.
 */
export const summary: TemplateSummary = {
  heading: 'What to Say When You Missed an Important Date',
  metaDescription:
    "Forgot a big day in someone's life? What to write after missing an event, a milestone, an appointment or a hard anniversary.",
  keywords: 'missed important date, sorry i missed your big day, missed event apology',
};

/**
 * The sixteen messages divide into 3 apology, 4 warm, 3 friend, 3 family and 3 work, with equal
 * tones kept together. Two similar blanks mean different people: [their name] is the person who
 * died, while [Name] is the colleague receiving the message, so swapping them would address the
 * wrong one. New messages should obey the page's own rules: avoid "sorry if", don't assume how a
 * medical or sad day turned out, and promise nothing that may not happen. The closing points to
 * separate advice for birthdays and anniversaries, which is why a forgotten birthday has no entry
 * here.
 */
export default {
  ...summary,
  title: 'Missed an Important Date? What to Say to Them | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'Name the day you missed, apologize once, and ask how it went. The question matters most, because it shows you still want to know.',
  description:
    'Interviews, operations and anniversaries of a loss rarely make it onto a calendar. They can all go in Tivalune.',
  heroNote: "Save a date when you first hear of it, and you'll get an email the day before.",
  guide: [
    {
      heading: 'Were you expected, or just silent?',
      body: `If someone saved you a seat or waited for you, you owe a clear apology and perhaps a call. If you only failed to write, go lighter and put your attention on their news.

- "I said I'd be there and I wasn't. I'm sorry."
- "Your big day was last week! How did it go?"

When the day was a medical one or a sad one, don't assume how it turned out.`,
    },
  ],
  examplesHeading: 'Messages for the day you missed',
  examples: [
    {
      type: "You didn't show up",
      tone: 'apology',
      text: "I told you I'd come and then I lost track of the day. I'm sorry you were left looking for me.",
    },
    {
      type: 'You missed the RSVP',
      tone: 'apology',
      text: 'I never answered your invitation, which made your planning harder. I apologize. Thank you for thinking of me.',
    },
    {
      type: "It's happened before",
      tone: 'apology',
      text: "This isn't the first time I've missed something of yours, and I know that. I'm sorry. I don't expect you to take my word that it'll change.",
    },
    {
      type: 'A medical appointment',
      tone: 'warm',
      text: "I meant to check in after your appointment and I'm sorry I didn't. How are you doing? Share only what you want to.",
    },
    {
      type: 'The anniversary of a loss',
      tone: 'warm',
      text: "I know the anniversary of [their name]'s death was this week. I'm sorry I didn't write then. I'm thinking of you.",
    },
    {
      type: 'A personal milestone',
      tone: 'warm',
      text: "I'm late in saying it, but I know what that date means and what it took to reach it. I'm so proud of you.",
    },
    {
      type: "A couple's anniversary",
      tone: 'warm',
      text: "Happy belated anniversary to you both! I'm sorry to have missed the day itself.",
    },
    {
      type: "A friend's first day",
      tone: 'friend',
      text: "You started the new job and I didn't even wish you luck! Sorry. What's it like?",
    },
    {
      type: "A friend's performance",
      tone: 'friend',
      text: 'I hate that I missed seeing you up there. If anyone recorded it, I want to watch the whole thing.',
    },
    {
      type: "A friend's move",
      tone: 'friend',
      text: "Moving day came and went without a peep from me. I'm sorry. Is there anything left that I can help with?",
    },
    {
      type: "A child's event",
      tone: 'family',
      text: "I'm sorry I wasn't there, sweetheart. It wasn't because of anything you did. Will you tell me all about it?",
    },
    {
      type: 'A graduation',
      tone: 'family',
      text: "I missed your graduation day, but I've been bragging about you ever since I realized. Congratulations!",
    },
    {
      type: 'A family gathering',
      tone: 'family',
      text: "I'm sorry I wasn't with you all. I had the date wrong in my head, and I missed seeing everyone.",
    },
    {
      type: 'A meeting',
      tone: 'work',
      text: 'I missed our meeting today through my own oversight. I apologize for wasting your time. Could we reschedule at your convenience?',
    },
    {
      type: 'A work anniversary',
      tone: 'work',
      text: 'Your work anniversary slipped past me, [Name]. Congratulations, and thank you for another year of excellent work.',
    },
    {
      type: "A colleague's last day",
      tone: 'work',
      text: "I'm sorry I didn't get to say goodbye on your last day. I enjoyed working with you and wish you all the best.",
    },
  ],
  guideAfter: [
    {
      heading: 'What not to do',
      body: `- **Don't wait until you next see them.** By then the silence is the bigger problem.
- **Don't say "sorry if".** You know what you missed.
- **Don't offer a makeup plan you may not keep.** A small one that happens is worth more.`,
    },
  ],
  faqs: [
    {
      q: 'Should I explain why I missed it?',
      a: 'Give a reason only if it was an emergency, and keep it to one sentence. Otherwise "I lost track of the date" is honest and enough.',
    },
    {
      q: 'Will I upset someone by mentioning a sad anniversary late?',
      a: "They haven't forgotten it, so you aren't reminding them. Knowing that someone else remembers is usually a comfort.",
    },
    {
      q: 'Do I still send a gift for an event I missed?',
      a: "For a wedding, a graduation or a shower you were invited to, it's a kind thing to do. Send it with a short note.",
    },
  ],
  closing: {
    heading: 'So next time is different',
    body: `When someone mentions a date that matters to them, save it then and there. Tivalune takes one-time dates as well as yearly ones.

There's separate advice for [a forgotten birthday](/templates/forgot-birthday) and [a forgotten anniversary](/templates/forgot-anniversary).`,
  },
} satisfies TemplateRecord;
