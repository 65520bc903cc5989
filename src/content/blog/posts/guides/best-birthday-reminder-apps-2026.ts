/*
 * Presents a comparison of birthday reminder tools as data, with a listing summary and a long
 * Markdown body. The body narrows down in stages: quick picks by habit, a table, a section for
 * each kind of tool, then advice on choosing, on moving dates across, and on where to check
 * details. The same facts recur at several of these stages, so a change to one tool usually
 * touches more than one section. The text also states that one of the tools is the publisher's own
 * and promises to say where it falls short, and that tool's section keeps the promise under "Keep
 * in mind".
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * Unlike the card posts, these strings contain no `{count}`, so they read the same before and
 * after any token filling. updatedAt is later than publishedAt here, which shows that the two are
 * separate values: an edit moves updatedAt and leaves publishedAt alone. The year is part of the
 * title and of metaTitle below, so a new edition has to change both. The metaDescription names the
 * points of comparison (how each tool reminds you, how dates get in, who it suits), and these come
 * back as table columns and as the "Best for" lines.
 */
export const summary: PostSummary = {
  order: 23,
  title: 'The Best Birthday Reminder Apps in 2026',
  metaDescription:
    'Calendars, phone apps, card services and email reminders compared: how each one reminds you, how dates get in, and who it suits.',
  excerpt:
    "Your calendar may be all you need. If it isn't, here's what each kind of birthday app adds, and who should choose it.",
  category: 'Comparisons',
  publishedAt: '2026-03-20',
  updatedAt: '2026-10-05',
  readTime: '10 min read',
};

/**
 * The ten tool sections share a closing pattern of "Best for" and "Keep in mind", with "More"
 * added in nine of them. These labels sit on consecutive lines, which standard Markdown reads as
 * one paragraph with soft breaks. The table needs its dashed row under the header and five cells
 * in each of its eight rows; a stray pipe inside a cell would split it in two. Backtick strings
 * keep their line breaks and leading spaces, so the text starts at the left margin: four spaces of
 * indentation could turn a line into a code block. `quietCta` is set in this post alone among the
 * five.
 */
export default {
  metaTitle: 'Best Birthday Reminder Apps in 2026, Compared by Kind | Tivalune',
  related: [
    'how-to-never-forget-a-birthday-again',
    'is-it-rude-to-forget-a-birthday',
    'best-reminder-apps-2026',
  ],
  quietCta: true,
  sections: [
    {
      heading: 'The short answer',
      content: `- **If you check a calendar every day,** turn on its birthday calendar and stop there.
- **If you want an app on your Android phone,** try Birday.
- **If you like sending cards,** use the reminders of a card service such as Postable, Punchbowl or American Greetings.
- **If your family trades wish lists,** look at Giftster.
- **If you see reminders and still write late,** try Tivalune, which emails you with the message ready.

Tivalune is our app. We've tried to be fair to the others, and we say where ours falls short.`,
    },
    {
      heading: 'How we compared them',
      content: `We asked the same four things of each: where it runs, how it reminds you, how the dates get in, and whether it helps with the message.

We don't score or rank them, since they're built for different habits. We also leave out prices and plan limits, which change often. Check those on each product's own site, linked at the end.`,
    },
    {
      heading: 'At a glance',
      content: `| App | Runs on | Reminds by | Dates come from | Help with the message |
|---|---|---|---|---|
| Google Calendar | Web, Android, iPhone | Notification, email | Contacts, by hand | Not listed |
| Apple Reminders | Apple devices, web | Notification | By hand, Siri | Not listed |
| Birday | Android | Notification | Contacts, by hand | Not listed |
| Facebook | Web, Android, iPhone | Notification | Friends' profiles | Post or message |
| Postable | Web | Email | By hand, spreadsheet, a shared link | Mails a paper card |
| Punchbowl | Web, phone apps | Email | Your account | Digital cards |
| Giftster | Web, Android, iPhone | Group reminders | Group members | Not listed |
| Tivalune | Web, Mac | Email | By hand, file import | Templates, AI drafts |`,
    },
    {
      heading: 'Google Calendar',
      content: `Add a birthday to someone in Google Contacts and it shows up in Google Calendar every year. You can also add birthdays in the phone app. Since it sits beside the rest of your week, you see a birthday coming whenever you make other plans. For events that you create yourself, it can email you as well.

It's worth opening one birthday to see which notifications it has. Seeing a date in the calendar and being alerted to it are separate settings.

**Best for:** people who already live in Google Calendar.
**Keep in mind:** a birthday is one event among many, and it's gone from view the next day.
**More:** [how to set it up, step by step](/compare/google-calendar)`,
    },
    {
      heading: 'Apple Calendar and Contacts',
      content: `On an iPhone or a Mac, a birthday saved in Contacts appears in the Calendar app's Birthdays calendar. There's nothing to install, and the date lives with the person's number, where you're least likely to lose it.

In the calendar's settings you can choose a default alert for birthdays, such as the day before.

**Best for:** iPhone owners who keep their contacts tidy.
**Keep in mind:** that default alert applies to everyone, so your mother and your plumber get the same notice.`,
    },
    {
      heading: 'Apple Reminders',
      content: `A birthday can be a to-do that repeats every year. That has one real advantage over a calendar: it stays on your list until you check it off. You can also word it as the thing to do, such as mailing a card, and date it a week early.

**Best for:** a short list of close people, if you use Reminders anyway.
**Keep in mind:** you enter each one yourself.
**More:** [Tivalune and Apple Reminders compared](/compare/apple-reminders)`,
    },
    {
      heading: 'Birday',
      content: `Birday is an open-source Android app that does birthdays and little else. It imports from your contacts, shows who's next and notifies you on the day or up to a week before, at a time you choose.

A separate app has a quiet benefit: when its icon appears, you know what it's about before you've read a word.

**Best for:** Android users who want something small, with source code anyone can inspect.
**Keep in mind:** it's for Android only.
**More:** [Tivalune and Birday compared](/compare/birday)`,
    },
    {
      heading: 'Facebook',
      content: `Facebook is the only option here that needs no setup, because your friends enter their own birthdays. For a wide circle of acquaintances, nothing else comes close.

But it only knows the people who use it and share the date, which may leave out your grandmother and your children. It also reminds everyone else, so your greeting arrives in a crowd.

**Best for:** keeping loosely in touch with many people.
**Keep in mind:** if you stop visiting, the reminders stop working.
**More:** [how to remember birthdays without Facebook](/import-facebook-birthdays)`,
    },
    {
      heading: 'Postable',
      content: `Postable prints your message in a paper card and mails it. You can import its address book from a spreadsheet, or send around a link so that friends fill in their own details. It emails you about upcoming birthdays.

**Best for:** people who love sending mail and never have a stamp.
**Keep in mind:** a card needs days to travel, so you have to act on the reminder promptly.
**More:** [Tivalune and Postable compared](/compare/postable)`,
    },
    {
      heading: 'Punchbowl and American Greetings',
      content: `Both offer digital cards, and both can remind you of the birthdays you save with them. Punchbowl also handles party invitations. The reminder leads straight to a catalog of designs, which is handy if a card is what you were going to send.

**Best for:** people who'd rather choose a design than write from scratch.
**Keep in mind:** the reminders are a side feature, so check what your account includes.
**More:** comparisons with [Punchbowl](/compare/punchbowl-reminders) and [American Greetings](/compare/american-greetings)`,
    },
    {
      heading: 'Giftster',
      content: `Giftster is a shared wish list for families. Everyone joins a private group and lists what they'd like, and the others can reserve a gift without the recipient seeing.

It solves a different problem from the rest of this list. If you always remember the day and never know what to buy, it may be the one you need.

**Best for:** large families who exchange gifts.
**Keep in mind:** it works when the whole group takes part.
**More:** [Tivalune and Giftster compared](/compare/giftster)`,
    },
    {
      heading: 'Simple email reminder services',
      content: `A number of small websites will email you on a date you enter. Some are made for birthdays, some take any reminder and can also text or call, and some are a single form with no account.

Email suits yearly dates well, because your address tends to outlast your phone. Before you type in a long list, make sure you can export it again, and send yourself a test to see that it doesn't land in spam.

**Best for:** people who want the nudge and nothing else.
**Keep in mind:** a one-time form won't repeat next year.
**More:** [the kinds of email service side by side](/compare)`,
    },
    {
      heading: 'Tivalune',
      content: `Tivalune keeps a list of people and their dates, and emails you the day before each one, or on other days you choose. The email has a message for that person. You can edit it and send it by email, or copy it into a text. Nothing goes to anyone until you click Send.

You can import a contacts, calendar or spreadsheet file, and keep notes and gift ideas with each person.

**Best for:** people who get the reminder and then put off writing.
**Keep in mind:** there's no phone app, so on a phone you use the browser. It doesn't send text messages or paper cards, and it doesn't sync with your contacts.
**More:** [what the reminder email looks like](/birthday-reminder)`,
    },
    {
      heading: 'What to check before you commit',
      content: `You'll be relying on this for years, so spend five minutes on these questions.

1. **Can you get your dates out?** Look for an export to a calendar file or a spreadsheet.
2. **Can you set an early reminder for some people only?** A gift needs more notice than a text.
3. **Does it need the birth year?** You often won't know it.
4. **Does it contact the people you add?** Find out before you import your whole address book.
5. **What happens when you change phones?** A list that's stored only on the device needs a backup.`,
    },
    {
      heading: 'Switching without retyping',
      content: `Most of these can exchange one of two kinds of file. A contacts file (.vcf) carries the birthdays saved with your contacts, and a calendar file (.ics) carries events. Export from the old tool, import into the new one, and check a few dates by eye.

Leave the old reminders on until the new ones have reached you once or twice. Then turn them off, so there's only one list to keep up. Our guide to [never forgetting a birthday](/blog/how-to-never-forget-a-birthday-again) covers the rest of the setup.`,
    },
    {
      heading: 'Where to check the details',
      content: `Features change, so check each product's own pages before you decide.

- [Google Calendar Help](https://support.google.com/calendar)
- [Apple Support](https://support.apple.com)
- [Birday on GitHub](https://github.com/m-i-n-a-r/birday)
- [Facebook Help Center](https://www.facebook.com/help)
- [Postable](https://www.postable.com)
- [Punchbowl](https://www.punchbowl.com)
- [American Greetings](https://www.americangreetings.com)
- [Giftster](https://www.giftster.com)`,
    },
  ],
} satisfies Article;
