/*
 * Builds a collection of card messages whose one changing fact is the date of the holiday. While
 * the module loads, it looks up the next occurrence, turns it into a phrase and bakes that phrase
 * into the first section; the summary and the other sections stay fixed. The text also carries
 * `{count}` markers, which JavaScript leaves alone, so the exported strings still contain them and
 * the reader of this data has to put the numbers in.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextHolidayOccurrence } from '../../../../utils/dates/holidayDates.ts';
import type { Article, PostSummary } from '../../post.ts';

/**
 * Runs once, when the module is first imported, and the result is shared by everything below. A
 * process that stays up past the holiday keeps the old occurrence until the module is loaded
 * again. The result can be empty, which is why the next line tests it before reading `date`.
 */
const fathersDay = nextHolidayOccurrence('fathersDay');
/**
 * Either branch has to fit the sentence "Father's Day is on … in the United States", so the
 * fallback is a noun phrase that reads well after "on": "on a Sunday in June". Without the test,
 * an empty lookup would throw while the module loads, and the whole article would fail to import
 * rather than lose one date. The fallback stays true in any year, since the holiday is the third
 * Sunday in June in the three countries named there.
 */
const date = fathersDay ? formatDateKey(fathersDay.date, 'long') : 'a Sunday in June';

/**
 * `{count}` has no dollar sign and stands in ordinary quotes, so it is plain text: the exported
 * title really reads "What to Write in a Father's Day Card: {count} Messages". Keep the marker's
 * spelling the same wherever it is used. The summary leaves out the computed date, so these fields
 * do not change from one year to the next. Double quotes are used because the apostrophe in
 * "Father's" would end a single-quoted string.
 */
export const summary: PostSummary = {
  order: 18,
  title: "What to Write in a Father's Day Card: {count} Messages",
  metaDescription:
    "What to write in a Father's Day card: {count} messages for your dad, husband, grandpa or stepdad, and honest words for when it's complicated.",
  excerpt:
    "Thank him for one thing, tell him what it did for you, and sign it. Here's how that can sound, even if the two of you never talk this way.",
  category: 'Messages',
  publishedAt: '2026-03-10',
  updatedAt: '2026-03-10',
  readTime: '7 min read',
};

/**
 * Two kinds of braces meet in this object. `${date}` in the first section is filled in by
 * JavaScript as the object is created, while `{count:/fathers-day}` in the last one passes through
 * untouched; a dollar sign before it would turn it into code and break the build. The path inside
 * that marker matches the link that follows it, so the two should change together. In the message
 * lists, bold labels such as "For a new dad:" stay outside the quotation marks, and speech within
 * a message takes single quotes so that the double ones still mark where it ends.
 */
export default {
  metaTitle: "What to Write in a Father's Day Card: {count} Messages | Tivalune",
  sections: [
    {
      heading: 'Start with one thing he did',
      content: `Father's Day is on ${date} in the United States, Canada and the United Kingdom. To fill the card, answer one of these questions in a sentence:

- What can you do because he showed you how?
- When did he turn up for you without being asked?
- What do you understand about him now that you didn't at fifteen?

Put "Happy Father's Day" before your answer and "Love" after it, and you're done. If nothing comes, borrow a message below and call him by the name you really use.`,
    },
    {
      heading: 'Short messages for Dad',
      content: `These fit under a printed verse, on a gift tag or in a text with an old photo.

- "Happy Father's Day to the man I'm lucky enough to call Dad."
- "I got a good one. Happy Father's Day!"
- "Love you, Dad. Have exactly the Sunday you want."
- "With love, respect and many thanks on Father's Day."
- "Dad, you're appreciated more than you hear."
- "Happy Father's Day from one of your biggest fans."`,
    },
    {
      heading: 'Heartfelt messages from a son or daughter',
      content: `A card lets you say it without either of you having to make eye contact. If he's the type to get embarrassed, let him open it alone. Don't measure it by his reaction.

- "Dad, when something goes wrong, I feel better as soon as you know about it."
- "Thank you for letting me make my own mistakes and for sticking around for the repairs. Happy Father's Day."
- "I used to think the things you did for us just happened. Now that I run my own life, I know that someone had to get up and do each of them, tired or not. Thank you for being that someone."
- "Your good opinion is one of the few I really care about. Happy Father's Day, Dad."
- **From a daughter:** "When people say I'm my father's daughter, I say thank you."
- **From a son:** "The older I get, the more of you I notice in myself. I'm good with that, Dad."
- **From a new parent:** "Now that I have a child, I know how you've felt about me all this time. I had no idea. I love you, too."`,
    },
    {
      heading: "Funny Father's Day messages",
      content: `Tease him about something he's proud of, or make yourself the joke. Leave his age and his waistline out of it.

- "Happy Father's Day! You were right about several things. I'm not ready to say which."
- "Dad, thanks for all the advice. I'm getting to it in the order it was received."
- "I turned out great, so either you did a good job or I'm very resilient. Let's split the credit."
- "Happy Father's Day! I'd write more, but I know you've already said 'Well, I'll let you go.'"
- "Congratulations on another year of putting up with me at a professional level."
- "This card is the present. I know how you feel about people spending money."`,
    },
    {
      heading: 'For your husband or partner',
      content: `You see the parenting that the kids won't remember. Tell him about that part.

- "Happy Father's Day, my love. I like you even more as a dad, and I liked you a lot to begin with."
- "You pay attention to the little things that matter to a child. I notice, and I love you for it."
- "On the hardest days of being a parent, I look over and there you are. Thank you for doing this with me."
- "To my husband on Father's Day, with love and pride in the family we've made."
- **For a new dad:** "A year ago we could only guess what kind of father you'd be. It turns out you're a tender one. Happy first Father's Day."
- **For a co-parent:** "Happy Father's Day. Thank you for being a dad our family can count on."`,
    },
    {
      heading: 'From a young child',
      content: `Ask the child what they like best about Dad and write down the answer word for word, mistakes included. Add the date and their age. If they're too young or too shy, use one of these.

- "Happy Father's Day, Daddy! I love you bigger than a dinosaur."
- "You are my best person to play with."
- "I made this all by myself, except for the words. I love you, Daddy!"
- **From a baby:** "Dear Daddy, I'm new here, but I already know I like it best when you're holding me."`,
    },
    {
      heading: 'For a grandfather, stepdad or father figure',
      content: `You don't need to call anyone Dad to thank him on Father's Day. Say what he's been to you, and don't compare him with anyone else.

- **For a grandfather:** "Happy Father's Day, Grandpa. An afternoon with you is never long enough."
- **For a grandfather who raised you:** "You'd already raised a family, and you started over for me. I'll never forget it. Happy Father's Day."
- **For a stepdad:** "You learned what I liked, who my friends were and when to leave me be. Thank you."
- **For a new stepdad:** "Happy Father's Day! I've enjoyed getting to know you, and I'm looking forward to more of it."
- **For a father-in-law:** "Happy Father's Day, with affection and respect. It's a pleasure to be counted among your family."
- **For an uncle or mentor:** "Looking out for me was never your job. You did it anyway, so I think of you on Father's Day."`,
    },
    {
      heading: 'For a son, brother or friend who is a dad',
      content: `Many fathers hear only from their own household. Praise from someone who knew them before the kids is a different kind of compliment.

- **For your son:** "I remember carrying you, and now I get to see you be a father. You're wonderful at it. Happy Father's Day, son."
- **For your brother:** "Having grown up with you, I'm as surprised as anyone. You're a terrific dad."
- **For a friend:** "Happy Father's Day! Fatherhood suits you."
- **For a single dad:** "You do a two-person job every day and do it with love. Happy Father's Day to you."
- **For a dad-to-be:** "Happy almost Father's Day! Someone very small is about to think the world of you."`,
    },
    {
      heading: 'When the day is complicated',
      content: `If you and your father aren't close, pick a blank card and write only what's true. A kind wish doesn't have to claim a happy childhood. Save old arguments for another day, and if contact isn't good for you, it's fine to send nothing.

- **Polite and honest:** "Wishing you a good Father's Day. I hope you're doing well."
- **Leaving a door open:** "Happy Father's Day. We haven't talked in a while, and I'd be open to changing that."
- **When things are getting better:** "I know we've both been trying, Dad. It means a lot to me. Happy Father's Day."
- **For a dad who is sick:** "Happy Father's Day, Dad. You don't have to be up for anything today. I just love you."
- **For a friend whose father has died:** "I'm sorry your dad isn't here for Father's Day. If you want to talk about him, I'd like to listen."
- **For a father who has lost a child:** "You are a father, today and always. I'm thinking of you and of your child."`,
    },
    {
      heading: 'Sign it, send it, then call',
      content: `Sign with the name he calls you, even if no one else is allowed to. Put the card in the mail by the Monday before. If he lives in another country, check the date there: Australia and New Zealand celebrate in September, and Spain and Italy in March.

Then call on the day, if you can. You've already said the hard part in writing, so you're free to talk about anything.

There are {count:/fathers-day} more [Father's Day messages](/fathers-day), along with gift ideas by budget.`,
    },
  ],
} satisfies Article;
