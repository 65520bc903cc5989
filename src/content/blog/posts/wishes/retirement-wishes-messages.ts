/*
 * Supplies the retirement wishes post as two constants: listing details under a name, and the
 * article as the default export. The article is an ordered list of headed sections, moving from
 * general advice and one-liners through workplace, family and friends to the delicate cases at the
 * end. Each section opens with a short piece of advice and follows it with sample messages as
 * Markdown bullets, except the first, which is advice alone. Both exports use a {count} token
 * where a number belongs, so the wording stays the same when messages are added or removed.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The description promises wishes for a coworker, boss, parent, spouse, friend or teacher, and
 * each of those has its own section heading below. Removing or merging a section therefore means
 * checking this sentence as well. The two date fields are strings in year-month-day order with
 * padded zeros, a form that sorts correctly even when compared as plain text; another layout would
 * lose that. They are separate values, so a content change can move updatedAt while publishedAt
 * stays put. Nothing links order to the position of the post in a folder: it is a number set by
 * hand.
 */
export const summary: PostSummary = {
  order: 9,
  title: '{count} Retirement Wishes and Messages for Coworkers, Family and Friends',
  metaDescription:
    'What to write in a retirement card: {count} heartfelt, short and funny wishes for a coworker, boss, parent, spouse, friend or teacher.',
  excerpt:
    "Thank them for the work and wish them well with the time ahead. Here are {count} retirement messages, sorted by who's retiring.",
  category: 'Inspiration',
  publishedAt: '2026-03-08',
  updatedAt: '2026-10-05',
  readTime: '10 min read',
};

/**
 * Using satisfies checks the literal against Article, including unknown property names, without
 * replacing its inferred type by Article; the check happens at compile time only and leaves no
 * trace at runtime. The metaTitle is a shorter wording than the summary's title, so a rename has
 * to be made in both. In the bullets, square brackets such as [company] and [number] are blanks
 * for the person writing the card, while curly braces mark a token to be substituted, so the two
 * must not be swapped. An opening parenthesis straight after a bracket would turn the blank into a
 * Markdown link, as in the farewell link that closes the last section.
 */
export default {
  metaTitle: '{count} Retirement Wishes and Messages | Tivalune',
  sections: [
    {
      heading: 'What to write in a retirement card',
      content: `Congratulate them, name one thing they did well or did for you, and wish them something good for the years ahead. If you worked together, spend most of your words on the thanks. If you're family or a friend, spend them on what comes next.

Leave out their age, and don't assume golf, travel or grandchildren. People have mixed feelings about retiring, so when you aren't sure how they feel, stay with gratitude.`,
    },
    {
      heading: 'Short retirement wishes',
      content: `One line is enough on a card that everyone is signing.

- "Happy retirement! You've more than done your share."
- "May you enjoy every day of your well-earned retirement."
- "Congratulations on a career well spent."
- "Your time is all yours now. Enjoy it!"
- "With best wishes and great respect as you retire."
- "Well done, and thank you for all of it."`,
    },
    {
      heading: 'For a coworker',
      content: `The speeches will cover the big projects. You can tell them what they were like on an ordinary workday, which only a colleague knows.

- "You always stopped what you were doing when I came to you with a question. I've tried to be that way for other people. Happy retirement."
- "Happy retirement to the person who showed half of us the ropes."
- "It has been a pleasure to be your colleague. I wish you every happiness in retirement."
- "We can divide up your work, but I don't know who's going to be you."
- "I've spent more hours with you than with most of my relatives, and I'd have happily spent more. Thanks for the help, the laughs and the company. Let's not lose touch."
- **If you didn't work closely:** "Congratulations on your retirement! I've only ever heard your name spoken with respect."`,
    },
    {
      heading: 'For a boss or mentor',
      content: `You can praise a retiring boss freely, since nobody will think you're after a raise. Tell them what they did for your career.

- "You gave me responsibility before I felt ready and stood by while I grew into it. Thank you, and happy retirement."
- "Thank you for your years of fair and steady leadership. May your retirement be a rewarding one."
- "Happy retirement, boss. This is one time-off request nobody has to approve."
- "I expect I'll be asking myself what you would do for the rest of my career."
- "Of all you built here, the best part is the people you brought along. I'm proud to be one."
- **From the team:** "We did our best work for you because you made us want to. Congratulations from all of us."`,
    },
    {
      heading: 'For an employee, a client or a business partner',
      content: `If you're writing for the company, check the number of years and sign it yourself. Keep handoff questions for another message.

- "On behalf of everyone at [company], thank you for [number] years of dedicated service. We wish you a fulfilling retirement."
- "I never once had to worry about something I'd put in your hands. Thank you, and congratulations."
- "The standards you set will be in use here long after your last day."
- "You'll always be welcome here, and we promise not to put you to work."
- **A client:** "Congratulations on your retirement. Your trust over the years has meant a great deal to our firm."
- **A business partner:** "We took a lot of chances together, and choosing you was the one that paid off best. Enjoy what you've earned."`,
    },
    {
      heading: 'For your mom or dad',
      content: `You saw what the job took out of them and what it provided. They may never have heard you say so.

- "Dad, as a kid I just thought you went to work. Now I know what it is to do that day after day for the people you love. Thank you. Happy retirement."
- "Mom, you've been on someone else's schedule for as long as I've known you. I can't wait to see what you do with your own."
- "Congratulations on your retirement, with love from your very proud family."
- "Happy retirement, Dad! They had you long enough. It's our turn."
- "Everything I know about doing a job right, I picked up from you, Mom."
- **A grandparent:** "Happy retirement! I'm hoping this means more time with you."`,
    },
    {
      heading: 'For your spouse or partner',
      content: `This changes your days, too. Tell them you're looking forward to it, and hold off on the list of things to fix around the house.

- "I've been saying goodbye to you on workdays for years. I'm going to love not having to."
- "Happy retirement, my love. I'm so proud of you."
- "I know what this career asked of you, because I was there when you got home. You gave it your best and had love left over for us. Now rest, and then let's see what we feel like doing."
- "To my dear husband, with love and admiration on your retirement."
- "To my wife: they got your talent, but I get your Tuesdays."
- **If you're still working:** "Congratulations, sweetheart. I'll try to leave quietly in the mornings."`,
    },
    {
      heading: 'For a friend',
      content: `You know who they are apart from the job title, which can be a comfort to someone who's about to give it up.

- "Your job was never the most interesting thing about you. Happy retirement, my friend."
- "Congratulations! At last, we can make plans without checking your work calendar."
- "May your retirement bring you good health, good friends and many happy days."
- "All those things you've been saving for someday? I want to hear about every one."
- "You've worked hard for as long as I've known you. It makes me so happy to see you get here."
- **If you retired first:** "Come on in, it's wonderful out here. Give it a month and you'll lose track of the days, too."`,
    },
    {
      heading: 'For a teacher, a nurse or someone who spent a career serving others',
      content: `People in these jobs seldom learn how things turned out for those they helped. If you're one of those people, tell them.

- **A teacher:** "There are grown adults all over who read, count and think better because of you. Happy retirement!"
- **A nurse:** "After so many shifts spent caring for others, may you be well cared for yourself. Congratulations."
- **A doctor:** "Thank you for looking after our family all these years. We always felt listened to."
- **Military:** "Congratulations on your retirement from the service. Thank you, and thank you to the family who served alongside you."
- **A first responder:** "Wishing you quiet nights and every holiday at home. Thank you for answering all those calls."
- **A faith leader:** "Thank you for guiding us through our joys and our sorrows. May God bless you in your retirement."`,
    },
    {
      heading: 'Funny retirement messages',
      content: `Make fun of work and of those who have to keep doing it. Jokes about getting old, or about being underfoot at home, can sting.

- "Congratulations on finding the only known way out of the Monday meeting."
- "Happy retirement! Please forget your passwords at your earliest convenience."
- "I'm not jealous. I always sign cards this hard."
- "Your two weeks of vacation have been extended by fifty."
- "Before you go, could you quickly write down everything you know?"
- "Enjoy seeing what the grocery store is like at ten on a Wednesday morning. Report back."`,
    },
    {
      heading: 'When retirement is early, partial or not their choice',
      content: `If illness or a layoff made the decision, skip the congratulations and the jokes about endless weekends. Honor the work and say that you care about the person.

- **Early retirement:** "You planned for this and made it happen. Good for you!"
- **Going part time:** "Here's to less work and more of everything else."
- **For health reasons:** "I know this isn't the timing you wanted. You did work to be proud of, and I'm wishing you comfortable days ahead."
- **After a layoff:** "The way it ended takes nothing away from all you accomplished. It was an honor to work with you."

Then get in touch again in a couple of months, once the parties are over and the weeks have gone quiet. For a colleague who's leaving for another job, see our [farewell messages](/farewell-messages).`,
    },
  ],
} satisfies Article;
