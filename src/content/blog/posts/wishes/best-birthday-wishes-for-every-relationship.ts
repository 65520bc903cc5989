/*
 * Provides an article of birthday wishes grouped by the recipient's relationship to the sender,
 * split into a listing record and the article itself. The array order is the reading order: one
 * section on tone, then family and partner, friends, work, a humorous set, and finally people the
 * sender knows less well or has lost touch with. Most section bodies follow one pattern, a short
 * paragraph of advice, a blank line and a bulleted list, and the advice sometimes refers to the
 * bullets under it. Since everything is constant data with no logic, the care needed in editing
 * lies in keeping text, order and listing in agreement.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The excerpt is in double quotes because it opens with an apostrophe word, while the other
 * strings have none and use single quotes. The description lists parents, partners, siblings,
 * children, friends and coworkers, and each of those has its own section below; grandparents,
 * in-laws and neighbors are covered there without being named here. Removing one of the named
 * sections would leave the description promising something the article lacks. {count} is used in
 * title and metaDescription, and excerpt does without it. order is a plain number, separate from
 * the dates, so changing updatedAt has no effect on it.
 */
export const summary: PostSummary = {
  order: 5,
  title: '{count} Birthday Wishes for Every Relationship',
  metaDescription:
    '{count} birthday wishes for parents, partners, siblings, children, friends and coworkers, with advice on what each of them would like to hear.',
  excerpt:
    "What's right for your sister would be odd from you to your boss. Find the person, pick the wish that sounds like you, and add their name.",
  category: 'Inspiration',
  publishedAt: '2026-03-07',
  updatedAt: '2026-03-07',
  readTime: '10 min read',
};

/**
 * Bullet order matters in the section for a mom or dad: its advice points to "the last wish here"
 * as the one for a strained relationship, so "Thinking of you on your birthday" has to stay at the
 * end, and new wishes go above it. A bold label marks a bullet meant for one kind of recipient,
 * such as a stepchild or a new friend; unlabeled ones fit the section as a whole. The nine lists
 * hold 6, 5, 5, 5, 4, 6, 5, 4 and 3 messages, 43 in total. Headings containing an apostrophe are
 * in double quotes, and the rest are in single quotes.
 */
export default {
  metaTitle: '{count} Best Birthday Wishes for Every Relationship | Tivalune',
  sections: [
    {
      heading: 'Start with who they are to you',
      content: `A good birthday wish says happy birthday and then one thing that fits the relationship. Thank a parent. Tell a child what you like about them. Tell a friend what the friendship means, and keep it simple with someone from work.

To choose among the wishes below, imagine saying each one out loud to that person. If you'd feel silly, take a plainer one. They know how you talk, and they'll believe the message that sounds like it.`,
    },
    {
      heading: 'For your mom or dad',
      content: `Much of what parents do goes unmentioned for years, so a birthday is a good time to mention some of it. If things are strained between you, the last wish here is kind without claiming a closeness you don't feel.

- "Happy birthday, Mom. A lot of what I like about myself started with you."
- "Dad, you taught me more by example than you probably meant to. I was paying attention. Happy birthday."
- "To my wonderful mother, with love and gratitude on your birthday and always."
- "Happy birthday, Dad! Let the rest of us fuss over you for a change."
- "It took me a long time to see how much work went into my ordinary, happy days as a kid. I see it now. Thank you for every one of them, and have a beautiful birthday."
- "Thinking of you on your birthday and wishing you a peaceful, healthy year."`,
    },
    {
      heading: 'For your partner',
      content: `Write it down even if you'll be together all day, because a card can be read again. Keep the focus on them as a person and save the story of the two of you for your anniversary. In a new relationship, go no further on paper than you've gone out loud.

- "Happy birthday, my love. I'd admire you even if I'd never had the luck to be yours."
- **For your wife:** "To my beautiful wife: may this year be as generous with you as you are with me."
- **For your husband:** "You're a good man, and I get to see it up close every day. Happy birthday."
- **Newly dating:** "Happy birthday! I like you a lot, and today seems like the day to mention it."
- **Apart on the day:** "I wish I could say this with my arms around you. Happy birthday, sweetheart."`,
    },
    {
      heading: 'For a brother or sister',
      content: `If you usually tease each other, one sincere sentence will stand out. You can go right back to normal afterward.

- "Happy birthday! Half my childhood stories have you in them, and they're the better half."
- "Sis, I love you and I'm proud of you. Please don't read this one aloud."
- "Wishing my brother a great birthday and his best year so far!"
- "We didn't get any say in being related, so it's a nice surprise how much I like you. Happy birthday."
- "However long we go between calls, you're never any less my sister. Have the happiest birthday."`,
    },
    {
      heading: 'For your son or daughter',
      content: `Praise who they are, since grades and jobs get noticed anyway. Leave out advice and anything that sounds like a reminder to call. For a young child, use words they can follow when the card is read to them.

- **A young child:** "Hooray, it's your birthday! You are so much fun, and we love being your family."
- **A teenager:** "I like hearing what you think about things, even when we disagree. Happy birthday. I love you."
- **A grown daughter:** "Happy birthday to my daughter, a woman I'd look up to even if I hadn't raised her."
- **A grown son:** "Son, you've never had to do a thing to earn my love, and you never will. Happy birthday."
- **A stepchild:** "Having you in my family is one of the great pleasures of my life. Enjoy every bit of your birthday."`,
    },
    {
      heading: 'For a grandparent',
      content: `Use the name you really call them, and write large if small print is hard for them. Add a line or two of your own news. It may be the part they enjoy most.

- "Happy birthday, Grandma! I never outgrew being excited to see you."
- "Grandpa, thank you for always having time for me. I hope your birthday is a great one."
- "With love to a dear grandmother on her birthday. May the year bring you comfort and much to smile about."
- "Happy birthday! This year I'd like to hear about the birthdays you had when you were little."`,
    },
    {
      heading: 'For a friend',
      content: `Friends can go decades without saying why they're friends. A birthday gives you an excuse. If a memory comes to mind while you're reading these, put it right after the wish.

- "Happy birthday! Seeing your name on my phone is always good news."
- "You've heard my worst ideas and my longest complaints, and you keep picking up the phone. I don't take that lightly. Happy birthday to the best friend I could have."
- "On your birthday, I wish you all the happiness your friendship has given me."
- **An old friend:** "We've been several different people since we met, and I've liked all of yours. Happy birthday."
- **A new friend:** "I wasn't expecting to make such a good friend this year. Happy birthday!"
- **Far away:** "Happy birthday from too many miles away. Hug someone for me and make them hug you back."`,
    },
    {
      heading: 'For a coworker, boss or client',
      content: `Leave age out of it, and don't put a work question in the same message. Check before posting in a team channel, since some people keep their birthday private.

- **A coworker:** "Happy birthday! The workweek goes faster with you in it."
- **On a group card:** "Have a terrific birthday and an easy day!"
- **Your boss:** "Happy birthday, and thanks for being so easy to bring a question to."
- **Someone you manage:** "Happy birthday! I appreciate the care you put into your work and the way you treat the people here."
- **A client:** "Please accept our best wishes on your birthday. It is always a pleasure to hear from you."`,
    },
    {
      heading: "For someone who'd rather laugh",
      content: `Make yourself the target. A joke about their age can hurt in a year when they're already thinking about it, and you can't always tell which year that is.

- "Happy birthday! I considered singing, but I'd like us to stay close."
- "I wanted to get you something priceless, but the store insisted on a price."
- "I had a whole year to prepare this message. Happy birthday. That's as far as I got."
- "Happy birthday! Today only, I agree with you about everything."`,
    },
    {
      heading: "For in-laws, neighbors and people you've lost touch with",
      content: `When you don't know someone well, a short, friendly wish is all they expect. After a long silence, skip the explanation and make it easy for them to answer or not.

- **An in-law:** "Happy birthday! I married into some very good people, and you're high on the list."
- **A neighbor:** "Happy birthday from next door. The street's a friendlier place because of you."
- **After a long silence:** "Happy birthday from a voice from the past! If you ever feel like catching up, I'd love that."

If none of these is quite right, there are [{count:/birthday-wishes} more birthday wishes](/birthday-wishes) to look through. If the day has already passed, send a [belated wish](/templates/belated-birthday-wishes) now.`,
    },
  ],
} satisfies Article;
