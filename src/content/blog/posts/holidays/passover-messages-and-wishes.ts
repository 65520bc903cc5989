/*
 * Supplies the Passover article as plain data: a short record that describes it and a longer one
 * that holds its body. Loading the module only builds these two objects, with no calls and no
 * state shared with the other posts. The named export has the title, teaser text and dates, the
 * default export has the page title and the sections, and a consumer that needs both must import
 * both. Neither refers to the other, so wording repeated across them, such as the title, is kept
 * in step by hand. Numbers written as {count} stay literal text here, left for whoever reads the
 * strings.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The annotation makes the compiler report a missing or misspelled field right here. {count} has
 * no dollar sign and sits in ordinary quotes, so JavaScript substitutes nothing: the title and the
 * description really begin with those seven characters, and a stray space or capital would make a
 * different token. The excerpt is in single quotes because it opens with a double-quoted greeting,
 * so an apostrophe added there would need a backslash. The order value 17 is one above the Ramadan
 * post's 16, and the four holiday posts hold 14 to 17 without a repeat.
 */
export const summary: PostSummary = {
  order: 17,
  title: '{count} Passover Messages and Wishes',
  metaDescription:
    '{count} Passover messages for family, friends, Seder hosts and coworkers, with the Hebrew and Yiddish greetings and the best time to send them.',
  excerpt:
    '"Happy Passover" is always right, and so is "Chag sameach." Send it before sundown on the first night, with a line or two of your own.',
  category: 'Messages',
  publishedAt: '2026-03-10',
  updatedAt: '2026-03-10',
  readTime: '7 min read',
};

/**
 * Using satisfies checks the object against Article while keeping its own inferred type. The
 * yi-Latn key is the language tag for Yiddish in Latin letters and needs quotes because of its
 * hyphen. Its phrase occurs three times in the body with the same spelling, so a respelling has to
 * reach the list too. The first section explains the Seder and the greetings that later messages
 * use without a gloss, so keep it first. Quoted bullets come to 6 + 5 + 6 + 6 + 6 + 6 + 5 = 40,
 * leaving out the four that explain greetings. The closing paragraph names /passover in both the
 * token and the link, so change them together.
 */
export default {
  metaTitle: '{count} Passover Messages and Wishes | Tivalune',
  foreign: { 'yi-Latn': ['A zissen Pesach'] },
  sections: [
    {
      heading: 'What to say for Passover',
      content: `Passover, or Pesach, celebrates the Israelites' release from slavery in Egypt. It opens with the Seder, a meal at which the story is retold, and lasts seven or eight days. It's a happy holiday, and any of these greetings fits:

- **Happy Passover** works from anyone to anyone.
- **Chag sameach** is Hebrew for a happy holiday. The "ch" is the sound at the end of Bach.
- **Chag kasher v'sameach** wishes a kosher and happy one, and suits an observant family.
- **A zissen Pesach** is Yiddish for a sweet Passover.

Jewish holidays begin in the evening, and some calendars show only the first full day. Aim for the morning before the first Seder. After sundown, many observant people won't look at a phone for a day or more.`,
    },
    {
      heading: 'Short and traditional wishes',
      content: `Use these as they are for a text, or as the first line of a card.

- "Happy Passover! Wishing you a wonderful Seder."
- "Chag Pesach sameach, from our family to yours."
- "A zissen Pesach to you and everyone at your table."
- "Chag kasher v'sameach. May the holiday bring you health, joy and peace."
- "With warm wishes for Passover and for the spring it brings."
- "Next year in Jerusalem, and this year with the people you love!"`,
    },
    {
      heading: 'Messages about freedom',
      content: `The Haggadah, the book read at the Seder, asks everyone to see themselves as having left Egypt. That gives you something serious to write about. Keep it personal, and leave current politics for a conversation.

- "May this Passover bring you a little more freedom from whatever has been weighing on you."
- "Wishing you a Seder with good questions and no hurry to answer them."
- "It amazes me that this story reached us at all. Someone had to tell it every single year, including the years when that was dangerous. I'm grateful to be telling it alongside you. Chag sameach."
- "May all who are hungry be fed, and all who are waiting for freedom see it soon. A meaningful Passover to you."
- "Here's to the courage to set out before the bread has risen. Happy Passover."`,
    },
    {
      heading: 'For family',
      content: `Every family thinks its own tunes and recipes are the correct ones. Tell the person you got yours from.

- "Happy Passover to the people I'd want around me on this night and all other nights."
- **For your parents:** "Every Seder I ever go to will be measured against yours. Chag sameach, and all my love."
- **For a grandparent:** "Thank you for handing this holiday down to us. We'll take good care of it. A zissen Pesach!"
- **For your partner:** "Happy Passover, love. You're who I want to lean on, tonight especially."
- **For a child:** "Happy Passover! Ask lots of questions tonight, and keep an eye on where the afikoman goes."
- **For family far away:** "It feels wrong to be starting Pesach without you. Give everyone a hug from me, and know that I'll be picturing the whole noisy room."`,
    },
    {
      heading: 'For the host of the Seder',
      content: `Getting a home ready for Passover can take weeks. Write once beforehand to offer help and once afterward to say thanks. Ask before you bring any food, since kitchens follow different rules. Flowers sent ahead are a safe choice.

- **Before:** "I'm looking forward to your Seder. Is there an errand I can take off your list?"
- **With flowers:** "For your Seder table, with thanks for inviting us to it."
- "What a night! Thank you for all the work we saw and all the work we didn't."
- "Thank you for a Seder that gave everyone a voice. I went home full, and I was thinking about the conversation the whole way."
- **After your first Seder:** "I arrived not knowing which way the book opened and left humming. Thank you for having me."
- "It was an honor to share your family's Seder. Please accept our heartfelt thanks."`,
    },
    {
      heading: 'For friends',
      content: `You don't have to be Jewish to send a Passover wish. If a friend has lost someone this year, write a few days early, because the Seder can be a hard night.

- "Chag sameach, my friend! May you be seated next to your favorite relative."
- "Happy Passover! If our friendship were the only good thing this year, dayenu."
- "Thinking of you as Pesach begins and wishing you a week of real rest."
- "Happy Passover! Tell your family I said so, and that I think they did a great job with you."
- **If you aren't Jewish:** "It's not my holiday, but you're my friend, so I'm happy it's here. Have a beautiful Passover."
- **After a loss:** "This Seder will be different, and I'm so sorry. Sending love to you and your family. Please don't feel you need to reply."`,
    },
    {
      heading: 'Funny Passover messages',
      content: `Matzah and the length of the Seder are fair game among people who sit through both.

- "Happy Passover! May your matzah break where you meant it to."
- "Wishing you a short wait between the parsley and dinner."
- "Chag sameach! See you on the other side, at the nearest bakery."
- "Happy Passover to everyone but Elijah, who once again hasn't RSVP'd."
- "Day one: I'd forgotten how much I like matzah. Day five: I remember now. Stay strong!"
- "Happy Passover! This week's menu: matzah, matzah and more matzah. Bagels ❌"`,
    },
    {
      heading: 'For coworkers and clients',
      content: `A colleague may be out at both ends of the holiday and working in between. Ask which days, and don't call it a vacation.

- "Happy Passover! Enjoy the time with your family and friends."
- "Chag sameach! Which days will you be offline? I'll keep them clear."
- **From a manager:** "Wishing you a very good Passover. Leave as early as you need to before the Seder."
- **For a client:** "Everyone here sends you warm greetings for Passover, with appreciation for our work together."
- **During the week:** "I hope your Passover is off to a good start. Best wishes for the rest of the holiday."`,
    },
    {
      heading: 'What to leave out',
      content: `Don't describe Passover as a version of another holiday. It has its own story, and your reader would like to be greeted for that one.

Also pass on cards that show bread or challah, since leavened food is exactly what people give up that week. And don't wish anyone an easy fast. That greeting belongs to Yom Kippur.

For this year's dates and words for interfaith families, see our {count:/passover} [Passover messages](/passover).`,
    },
  ],
} satisfies Article;
