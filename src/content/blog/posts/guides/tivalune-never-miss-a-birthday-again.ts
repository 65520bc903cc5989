/*
 * Holds the product's launch announcement as constant data, split into a summary and a body of
 * titled sections. The sections build on each other, from the problem through the steps and
 * features to the closing link, so their array order is the order of the argument. No value is
 * computed, and the two type imports leave nothing behind at run time.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The annotation makes the compiler reject a missing or misspelled field here, next to the text.
 * `publishedAt` and `updatedAt` are separate literals that happen to be equal, so changing one
 * does not move the other.
 */
export const summary: PostSummary = {
  order: 1,
  title: 'Introducing Tivalune: Never Miss a Birthday Again',
  metaDescription:
    'Tivalune emails you before the birthdays and anniversaries of the people you care about, with a message ready to send. Why we built it and what it does.',
  excerpt:
    'A reminder only helps if it ends in a message. We built Tivalune to get you from one to the other in a minute.',
  category: 'Launch',
  publishedAt: '2026-07-04',
  updatedAt: '2026-07-04',
  readTime: '4 min read',
};

/**
 * `satisfies` checks this object against Article but keeps its own inferred type, and a misspelled
 * key fails to compile. The content strings are template literals, so their line breaks are part
 * of the text: a blank line ends a paragraph, and continuation lines start at the left edge
 * because any indentation would end up in the Markdown. Links are site-relative, with `/` for the
 * home page.
 */
export default {
  metaTitle: 'Why We Built a Birthday Reminder With the Message Ready | Tivalune',
  sections: [
    {
      heading: 'The part a calendar leaves to you',
      content: `A calendar can tell you that it's your aunt's birthday. It tends to do so while you're in the middle of something else, so you think, I'll write her something nice later. Something nice takes a little thought, later turns into tomorrow, and now you also need an apology.

We think that's how a lot of birthdays get missed. The date was never forgotten. The gap between knowing and writing was just wide enough to fall into.

So we set out to make that gap as small as we could. The reminder should come early enough to be useful, it should wait somewhere until you have a moment, and it should already contain something you could send.`,
    },
    {
      heading: 'How it works',
      content: `1. **Save a person and a date.** A name and a day are enough. The year is optional.
2. **Get an email the day before.** It arrives in the morning, in your time zone, with a message for that person and occasion.
3. **Send it, or make it your own.** Change any word, then email it from Tivalune or copy it into a text or a card.

That repeats every year without any more setup. If you'd like more notice, for a gift or a card that has to be mailed, you can choose other reminder days for each date.`,
    },
    {
      heading: 'What it does today',
      content: `- **People and dates in one list,** with birthdays, anniversaries, work anniversaries and dates of your own.
- **Import from a file,** so you don't have to type everyone: contacts, a calendar or a spreadsheet.
- **Notes and gift ideas** for each person, for the things they mention in March that you'll want in October.
- **Message templates,** and AI-written drafts if you agree to use them.
- **Group cards** that several people can sign from one link.
- **An app for Mac,** which shows upcoming dates in the menu bar.

You can also export your dates as a calendar file or a spreadsheet whenever you like.`,
    },
    {
      heading: "What it won't do",
      content: `Tivalune doesn't send greetings by itself. We could have built that, but a birthday message means that someone thought of you, and one sent by a timer doesn't. Nothing goes to anyone until you click Send.

It doesn't contact the people you save, either. They aren't invited or notified, and they don't need an account.

And it doesn't connect to your address book or your social accounts. When you import a file, that's a one-time copy of the dates you choose.`,
    },
    {
      heading: 'Start with one person',
      content: `You don't need to gather every date before you begin. Think of the one birthday you'd be most sorry to miss, and save that. Add the others as they come to mind, or follow our guide to [collecting them all in one sitting](/blog/how-to-never-forget-a-birthday-again).

[Save your first date in Tivalune](/)`,
    },
  ],
} satisfies Article;
