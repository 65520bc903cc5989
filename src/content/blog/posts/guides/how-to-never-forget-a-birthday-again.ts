/*
 * Sets out a seven-step system for remembering birthdays, from choosing people to acting on the
 * reminder, as a listing record and an article body. The body opens with three needs, a list, an
 * early reminder and a habit of acting, and the steps build each of them in turn. The closing
 * section comes back to the same three as possible points of failure and sends the reader to the
 * steps above it, so it has to stay after them. Everything is constant data, and the imported
 * types are used only for compile-time checks.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * There is no slug field here. Other posts refer to this one by a slug that matches the file name:
 * the reminder apps guide has it both in its related list and in a link in its text, so a rename
 * has to be carried into those strings as well. The summary promises a setup that can be done in
 * one sitting and the words to go with it, which the numbered steps and the sample message in step
 * 6 have to support. Order is separate from the dates, and 2 is the lowest value among the posts
 * here.
 */
export const summary: PostSummary = {
  order: 2,
  title: 'How to Never Forget a Birthday Again',
  metaDescription:
    'Put every birthday in one place, set reminders for when you need to act, and have the words ready. A step-by-step system you can set up in one sitting.',
  excerpt:
    "Keep the dates in one place, have that place interrupt you ahead of time, and act when it does. Here's how to set that up in one sitting.",
  category: 'Guides',
  publishedAt: '2026-03-07',
  updatedAt: '2026-10-05',
  readTime: '7 min read',
};

/**
 * Step numbers are typed into the headings, so inserting or moving a step means renumbering by
 * hand. The timing table counts days back from the birthday: for one on the 20th, a card is due
 * for a reminder on the 13th and a gift on the 6th, which is why the text suggests two reminders
 * for close people. In the sample message, [name] and [small moment] are blanks for the reader;
 * Markdown shows them as written as long as no parenthesis with a target follows directly. Each
 * related slug is also linked from the text, so a renamed post needs both places updated.
 */
export default {
  metaTitle: 'How to Never Forget a Birthday Again: A Simple System | Tivalune',
  related: [
    'is-it-rude-to-forget-a-birthday',
    'best-birthday-reminder-apps-2026',
    'how-to-write-the-perfect-birthday-card',
  ],
  sections: [
    {
      heading: 'The short version',
      content: `You need three things, and a better memory isn't one of them:

1. One list that holds every date.
2. A reminder that reaches you early enough to do something.
3. A habit of acting when it arrives.

The rest of this guide goes through the setup. You can do it with a calendar you already have or with a service made for it.`,
    },
    {
      heading: 'Why you forget dates you know by heart',
      content: `If someone asked you for your sister's birthday, you could answer at once. But nobody asks. The day arrives looking like any other Tuesday, and nothing in it points to her.

Remembering a fact and remembering to act at a certain time are different jobs. The second needs a cue from outside. That's why caring more doesn't fix it, and why [forgetting isn't a sign of rudeness](/blog/is-it-rude-to-forget-a-birthday).`,
    },
    {
      heading: "Step 1: Decide who's on the list",
      content: `Keep it short at first. If you're reminded of two hundred birthdays, you'll learn to ignore the reminders, including the ones that matter.

Start with the people who would notice your silence: your partner, parents, siblings, children and closest friends. Then add those who wouldn't expect to hear from you and would be delighted, like an old teacher or a relative who lives alone.`,
    },
    {
      heading: 'Step 2: Collect the dates',
      content: `You already have most of them somewhere.

- **Your phone's contacts** may have birthdays filled in.
- **Old messages** are a good source. Search a conversation for "happy birthday" and look at the date.
- **Photos** of the party are dated too.
- **Social networks** list the friends who share theirs. Here's how to [copy birthdays from Facebook](/import-facebook-birthdays).
- **One relative** usually knows the whole family's. Ask them for the list.

For anyone who's left, just ask. Saying that you'd like to remember their birthday is a compliment. You don't need the year.`,
    },
    {
      heading: 'Step 3: Put them in one place',
      content: `Two lists are worse than one, because each lets you assume the date is in the other. Choose whichever you'll really keep up.

- **A digital calendar** works if you look at it daily. See [how to set up birthdays in Google Calendar](/compare/google-calendar).
- **A to-do app** works if you like checking things off. [Apple Reminders](/compare/apple-reminders), for one, can repeat yearly.
- **A paper birthday calendar** works if it hangs where you can't avoid it.
- **A reminder service** works if email is what you always read. We compare the kinds in [the best birthday reminder apps](/blog/best-birthday-reminder-apps-2026).

Whatever you pick, set each date to repeat every year.`,
    },
    {
      heading: 'Step 4: Time the reminder to the action',
      content: `A reminder on the morning itself is fine for a text and useless for a package. Work backward from what you intend to do.

| What you want to do | When to be reminded |
|---|---|
| Send a text or an email | The day before, or on the day |
| Call | The day before, so you can find a time |
| Pick up a cake or flowers | 3 days before |
| Mail a card | 7 days before |
| Order a gift or book a table | 14 days before |
| Mail something abroad | 14 days before, at least |

For the closest people, set two: an early one for the gift and a late one for the message. Otherwise it's possible to buy the present in good time and still miss the day.`,
    },
    {
      heading: 'Step 5: Pick a reminder that waits for you',
      content: `A notification is easy to swipe away while you're busy, and then it's gone. Choose something that stays until you've dealt with it: an unread email, an open task, a note on the door.

Test it once. Add a made-up birthday a few days from now and see whether the reminder reaches you, and whether you notice it.`,
    },
    {
      heading: 'Step 6: Have the words ready',
      content: `The usual reason for putting off a message is wanting it to be good. Lower the bar: their name, the wish and one sentence that's only true of them.

- "Happy birthday, [name]! I thought of you this week when [small moment], and it made my day."

Keep a page of [birthday wishes](/birthday-wishes) handy for when nothing comes to mind. For something longer, see [how to write a birthday card](/blog/how-to-write-the-perfect-birthday-card).`,
    },
    {
      heading: 'Step 7: Act when the reminder comes',
      content: `Do the next small thing right then. Write the text and save it as a draft, or put the card by your keys. If you can't, snooze the reminder to a particular time instead of dismissing it.

It helps to keep a few blank cards and stamps at home. Then mailing one takes five minutes and no errand.`,
    },
    {
      heading: 'Keep notes through the year',
      content: `People tell you what they'd like all the time, just never near their birthday. When someone mentions a book or complains about their worn-out gloves, write it down next to their date.

Note what you gave them, too, so you don't repeat it. If the page is blank when you need it, try the [birthday gift finder](/birthday-gift-ideas).`,
    },
    {
      heading: 'Families, teams and anniversaries',
      content: `The same list can hold more than your friends' birthdays.

- **Family.** Add nieces, nephews and in-laws, with the birth year for children so you know the age. There's more in our guide to [family birthday reminders](/family-birthday-reminders).
- **Work.** Ask before you add a colleague to a shared list, and leave out the year. See [tracking team birthdays](/employee-birthday-tracker).
- **Anniversaries.** Give your own [anniversary reminder](/anniversary-reminder) two weeks' notice.`,
    },
    {
      heading: 'Look it over once a year',
      content: `Pick a quiet day, perhaps in early January. Add new friends and babies, and look for [milestone birthdays](/milestone-birthday-messages) that need more planning.

If someone on the list has died, decide what you'd like to do with their date. Some people remove it. Others keep it as a day to write to the person who misses them most.`,
    },
    {
      heading: 'If one slips through anyway',
      content: `It'll happen sometime. Write as soon as you notice, apologize once, and ask how the day was. Here's [what to say when you forgot a birthday](/templates/forgot-birthday).

Then work out which part failed. Was the date missing from the list, did the reminder come at a bad time, or did you see it and wait? Each has its own fix in the steps above.

If you'd like the list, the reminder and the message in one place, you can [get started with Tivalune](/).`,
    },
  ],
  faqs: [
    {
      q: "What's the easiest way to remember birthdays?",
      a: 'Keep them all in one tool that repeats every year and reminds you at least a day ahead, in a place you check daily. Start with the five people closest to you and add the rest over time.',
      link: { to: '/birthday-reminder', label: 'See how a birthday reminder email works' },
    },
  ],
} satisfies Article;
