/*
 * Compares five kinds of reminder tool and then helps the reader pick one from the way they tend
 * to forget. Listing details sit in a named export and the body in the default export, both static
 * data checked against imported types that leave no trace at run time. The body moves from a short
 * answer to a table, then to one section for each kind, and ends with a choice list and a handoff
 * to two other posts.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The annotation makes the compiler reject a missing or misspelled field right here. canonicalSlug
 * names a different post, not this one, and the same slug appears as the first related entry and
 * in the link of the closing section, so renaming that post means changing three strings in this
 * file. publishedAt and updatedAt are year-first strings with padded months and days, so comparing
 * them as text gives the same order as comparing them as dates; keep the zeros. readTime is typed
 * in by hand and doesn't follow edits to the body.
 */
export const summary: PostSummary = {
  order: 21,
  title: 'The Best Reminder Apps in 2026, by What You Need',
  metaDescription:
    'To-do apps, calendars, alarms and birthday services each suit a different kind of reminder. A short guide to choosing, with a comparison table.',
  excerpt:
    'The best reminder app depends on what you keep forgetting. Here are the main kinds, what each is good at, and where each falls short.',
  category: 'Guides',
  publishedAt: '2026-03-18',
  updatedAt: '2026-10-05',
  readTime: '6 min read',
  canonicalSlug: 'best-birthday-reminder-apps-2026',
};

/**
 * The five table rows and the five sections after the table cover the same kinds in the same
 * order, so a new kind needs both a row and a section. Each row must stay on one line with four
 * cells to match the header. In those sections, the two bold labels at the end are separated by a
 * single newline, which in Markdown keeps them in one paragraph, while a blank line would split
 * them. The opening section tells readers that one listed app is the site's own; keep that
 * statement for as long as the app is in the table.
 */
export default {
  metaTitle: 'Best Reminder Apps in 2026: Which Kind Do You Need? | Tivalune',
  related: [
    'best-birthday-reminder-apps-2026',
    'how-to-never-forget-a-birthday-again',
    'is-it-rude-to-forget-a-birthday',
  ],
  sections: [
    {
      heading: 'The short answer',
      content: `Use a to-do app for tasks, a calendar for appointments and an alarm for anything that has to happen at an exact minute. For birthdays and anniversaries, any of those can work, and a service made for them saves some effort.

Try what's already on your phone before you install something. We make Tivalune, one of the apps below, so weigh what we say about it with that in mind. We leave out prices, because they change.`,
    },
    {
      heading: 'The kinds at a glance',
      content: `| Kind | Examples | Good for | Less good for |
|---|---|---|---|
| Built-in to-do list | Apple Reminders, Google Tasks | Errands and chores | Large projects |
| Task manager | Todoist, Microsoft To Do | Many tasks across devices | A handful of yearly dates |
| Calendar | Google Calendar, Outlook | Things with a time and place | Tasks that can slip a day |
| Alarm | Your phone's clock app | An exact minute | Anything months away |
| Birthday service | Tivalune, Birday | Dates that belong to people | Everyday tasks |`,
    },
    {
      heading: 'Built-in to-do lists',
      content: `Apple Reminders comes with the iPhone and the Mac, and Google Tasks sits inside Gmail and Google Calendar. Both let you give a task a date and make it repeat. A task stays on the list until you check it off, which is what sets it apart from a calendar event.

**Best for:** everyday errands, especially if you like adding them by voice.
**Keep in mind:** an overdue list that gets long enough stops being read. Clear it out now and then.`,
    },
    {
      heading: 'Task managers',
      content: `Todoist and Microsoft To Do run on phones and computers from different makers, and they let you sort tasks into lists and share those lists. They suit people who want work and home in one system.

**Best for:** anyone with more tasks than fit on one screen, or with an iPhone and a Windows PC.
**Keep in mind:** a system needs tending. If you don't enjoy that, a simpler app will serve you better.`,
    },
    {
      heading: 'Calendars',
      content: `A calendar shows a reminder in context, so you can see that the dentist and the school play are on the same afternoon. Google Calendar and Outlook both let you set more than one alert for an event.

**Best for:** appointments, and anything that involves other people's time.
**Keep in mind:** an event passes whether or not you did anything about it. Yesterday's birthday simply scrolls out of view.`,
    },
    {
      heading: 'Alarms',
      content: `The clock app is easy to overlook. An alarm keeps ringing until you respond, which a notification doesn't, and you can label it with what to do.

**Best for:** the few things that can't be ten minutes late, like moving the car or joining a call.
**Keep in mind:** alarms are made for today and this week. Use too many and you'll start silencing them without reading.`,
    },
    {
      heading: 'Birthday and anniversary services',
      content: `These keep a list of people instead of a list of tasks. Dates repeat without being told to, and you can usually import them from your contacts. Birday is an open-source Android app that sends notifications. Tivalune works in a browser and emails you before each date, with a message ready to send.

**Best for:** people who know the dates but still end up writing late.
**Keep in mind:** it's one more account or app, and it won't remind you to buy milk.`,
    },
    {
      heading: 'How to choose',
      content: `Think of the last three things you forgot, and ask why each one got past you.

1. If you never wrote it down, choose whichever app is quickest to add to.
2. If you never saw the reminder, choose one that reaches you somewhere else, such as your inbox.
3. If you saw it too late, keep your app and set earlier alerts.
4. If you saw it and put it off, choose one that keeps the item in front of you or does part of the job.

Then use it for two weeks before you judge it.`,
    },
    {
      heading: "If it's birthdays you're after",
      content:
        'We go through those options in much more detail in [the best birthday reminder apps in 2026](/blog/best-birthday-reminder-apps-2026). For the setup itself, whichever app you pick, see [how to never forget a birthday again](/blog/how-to-never-forget-a-birthday-again).',
    },
  ],
} satisfies Article;
