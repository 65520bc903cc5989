/*
 * Holds a short advice article as two constants: a summary with the listing data, and a default
 * export with the sections in reading order. Both imports are types and are erased at compile
 * time, so loading the module calls no other code and gives the same text each time. The body is
 * Markdown kept in strings, and nothing here turns it into HTML.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The dates and the reading time are typed by hand, so a longer body leaves "3 min read" as it is
 * until someone edits it. Dates are written year first with leading zeros, a form in which plain
 * string comparison gives calendar order: '2026-07-04' sorts before '2026-10-04'.
 */
export const summary: PostSummary = {
  order: 3,
  title: 'Is It Rude to Forget a Birthday?',
  metaDescription:
    "Forgetting a birthday isn't rude, but saying nothing afterward can hurt. What to say, how late is too late, and when it calls for more than a text.",
  excerpt:
    "No. Forgetting is an accident. What people remember is what you do once you've noticed.",
  category: 'Guides',
  publishedAt: '2026-10-04',
  updatedAt: '2026-10-04',
  readTime: '3 min read',
};

/**
 * Entries in `related` are bare slugs, while links inside the text carry a full path. The first
 * slug turns up again in the last section as /blog/how-to-never-forget-a-birthday-again, so
 * renaming that article means changing both places.
 */
export default {
  metaTitle: 'Is It Rude to Forget a Birthday? What to Do Next | Tivalune',
  related: [
    'how-to-never-forget-a-birthday-again',
    'best-birthday-reminder-apps-2026',
    'how-to-write-the-perfect-birthday-card',
  ],
  quietCta: true,
  sections: [
    {
      heading: 'The short answer',
      content: `It isn't rude. Rudeness is a choice, and you didn't choose to forget.

It can still hurt. The other person can't see that you thought of them the week before and again two days after. They only know that the day went by without a word. So write to them now, even if you're embarrassed.`,
    },
    {
      heading: 'It depends on who it was',
      content: `The closer you are, the more your silence stood out.

- **A coworker or an acquaintance** probably wasn't waiting to hear from you. A friendly late wish is enough, with no apology.
- **A good friend or a sibling** may have noticed. Say you're sorry once, and ask how the day was.
- **A partner, a parent or your child** almost certainly noticed. Call or say it in person, and let them tell you how it felt.

Think about the year they've had, too. A first birthday after a move, a breakup or a loss can be a lonely one.`,
    },
    {
      heading: 'What to say',
      content: `Three short sentences will do:

1. Say that you missed it and you're sorry.
2. Wish them a happy birthday as warmly as you would have on the day.
3. Say one thing about them, or ask what they did.

Leave out how busy you were. However true it is, it tells them what came first. If you'd like words to start from, there are [messages for a forgotten birthday](/templates/forgot-birthday), sorted by how late you are.`,
    },
    {
      heading: 'How late is too late?',
      content: `Within a week or two, send a [belated birthday wish](/templates/belated-birthday-wishes) and don't make much of the delay.

After a month or so, the birthday is no longer the point. Write because you were thinking of them, mention that you're sorry you let it pass, and suggest a time to talk. That's welcome in any month.`,
    },
    {
      heading: 'If someone forgot yours',
      content: `Judge them by the rest of the year. A friend who shows up when you're sick and forgets every birthday is bad with dates, and may have no idea that this one matters to you.

If it does matter, tell them, without a test or a hint. And when their late message comes, a simple thank-you lets you both move on.`,
    },
    {
      heading: "So it doesn't happen twice",
      content: `A second missed birthday is harder to explain than the first. While you have the date in front of you, put it somewhere that will tell you ahead of time next year. A yearly calendar event works, and so does a reminder email.

Our guide to [never forgetting a birthday again](/blog/how-to-never-forget-a-birthday-again) shows how to do that for everyone at once.`,
    },
  ],
} satisfies Article;
