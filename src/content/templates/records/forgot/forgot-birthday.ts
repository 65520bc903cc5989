/*
 * Serves as the general page for a forgotten birthday, with messages arranged by delay and links
 * onward to the pages for a parent, a partner and a best friend. The belated wishes page refers
 * readers here when a cheerful line isn't enough, so the apology advice needs to stay here.
 * Everything is constant and is read through the two exports.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * "Nine messages" has to equal the length of the examples array: six by delay and three by
 * recipient or tone make 9. "A few hours or a month late" likewise matches the first and the last
 * of the six. Both claims are plain text, so edit them together with the array.
 */
export const summary: TemplateSummary = {
  heading: 'What to Say When You Forgot a Birthday',
  metaDescription:
    "Forgot someone's birthday? Nine messages to send now, whether you're a few hours or a month late, and what to leave out.",
  keywords: 'forgot birthday, forgot birthday message, missed birthday apology, late birthday text',
};

/**
 * Examples one to six go from late that night to a month late, in line with the examples heading;
 * the last three depend on who receives the message. Insert a new delay in its place by length,
 * not at the end. The joke about needing 366 days works because 366 is one more than the 365 of
 * notice, which makes it exactly a day late, so it wouldn't suit another delay. The guide, the
 * messages and the FAQ share one rule, to apologize briefly and give no excuses, and a change to
 * one should be checked against the others.
 */
export default {
  ...summary,
  title: 'Forgot a Birthday? What to Say Now, With Examples | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Send something today. Say you're sorry once, wish them a happy birthday, and make the rest of the message about them.",
  description:
    'A late message still tells someone they matter to you. Tivalune keeps the date, so that the next one arrives on time.',
  heroNote: "You have the date in mind right now. Save it, and you'll get an email next year.",
  guide: [
    {
      heading: 'What to say right now',
      body: `Don't wait until you have a gift or a good excuse. If you only have a minute, one of these is enough:

- "I missed your birthday and I'm sorry. Happy birthday!"
- "Late, but I mean it: happy birthday."

Use the way you normally talk to each other. If that's the phone, call.`,
    },
  ],
  examplesHeading: 'Messages by how late you are',
  examples: [
    {
      type: 'Late that night',
      text: "Sliding in just before midnight: happy birthday! I'm sorry it took me all day.",
    },
    {
      type: 'A day late',
      text: 'Your birthday was yesterday and I let it get past me. Sorry! What was the best part?',
    },
    { type: 'A day late, funny', text: "I had 365 days' notice and I needed 366. Happy birthday!" },
    {
      type: 'A few days late',
      text: "Happy birthday, [Name]. I'm a few days behind, but I wasn't going to let it go unsaid.",
    },
    {
      type: 'A week late',
      text: "I just realized your birthday was last week. I'm sorry I was quiet. You're someone I always want to celebrate.",
    },
    {
      type: 'A month late',
      text: "This is so late that I almost didn't send it, which would have been worse. Happy birthday. I'd love to hear how your year is starting out.",
    },
    {
      type: 'To someone close',
      text: "I forgot your birthday, and you of all people should have heard from me. I'm really sorry. Is there a good time to call? I want to say it out loud.",
    },
    {
      type: 'To a coworker',
      text: 'Sorry I missed your birthday, [Name]. Best wishes for the year ahead!',
    },
    {
      type: 'Formal',
      text: 'Please accept my warmest birthday wishes, with my apologies for their late arrival.',
    },
  ],
  guideAfter: [
    {
      heading: 'What not to do',
      body: `- **Don't explain your week.** They'll hear a list of things that came before them.
- **Don't pretend.** Claiming that a text didn't go through turns a small slip into a lie.
- **Don't keep apologizing.** After the second sorry, they have to comfort you.`,
    },
    {
      heading: 'Making it up to them',
      body: "For most people the message is enough. For someone close, offer some of your time and name a day, so the planning doesn't fall to them. If they seem hurt, let them say so before you suggest anything.",
    },
  ],
  faqs: [
    {
      q: 'Should I admit that I forgot?',
      a: "Yes, if you're close. They already know, and hearing it plainly is easier than hearing an excuse. With an acquaintance, a cheerful belated wish is all it takes.",
    },
    {
      q: 'Is it ever too late to say happy birthday?',
      a: "No. After a few weeks, keep the birthday part short and ask how they're doing.",
    },
    {
      q: 'Do I need to send a gift?',
      a: "Only if you would have given one anyway. Don't hold the message back while you look for it.",
    },
  ],
  closing: {
    heading: 'So next year is different',
    body: `Save the date while it's fresh, and Tivalune emails you the day before with a message ready.

There's more specific help if it was [a parent's birthday](/templates/forgot-parents-birthday), [your partner's](/templates/forgot-partners-birthday) or [your best friend's](/templates/forgot-best-friends-birthday), and a guide to [birthday reminders for the whole family](/family-birthday-reminders).`,
  },
} satisfies TemplateRecord;
