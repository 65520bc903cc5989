/*
 * Holds the content of the Father's Day messages page: search and social texts, grouped messages,
 * card advice, gift ideas and questions. The message count is looked up by path when the module
 * loads and flows into a title builder and a shared description, which the head section then uses
 * in more than one place. The year is the one value that callers pass in, and it affects the page
 * title and the web page name. Everything else is fixed data, exported as a default object beside
 * a plan with the length limits for the messages.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * The value serves as the lookup key for the count, as the page path and as the target of the last
 * breadcrumb. The favorites key further down has the same spelling without the slash but is
 * written out separately, so a new path leaves that key as it was.
 */
const path = '/fathers-day-messages';
/**
 * This must come after path and before description, since both lines run in order during loading,
 * and reading a const above its declaration throws a ReferenceError. The ten groups below are not
 * counted here, so adding a message does not change the number in this module. If the key had no
 * entry, the title, description and lead would show the word "undefined" where the number belongs.
 */
const count = pageCounts[path];
/**
 * Both the page title and the web page name come from this one function, so their shared wording
 * cannot drift apart. It adds no site name, which lets the title append its own suffix while the
 * web page name stays bare. With a count of 47 and the year 2026 it returns "47 Father's Day
 * Messages: Heartfelt Wishes for Dad 2026".
 */
const titleFor = (year: number) =>
  `${count} Father's Day Messages: Heartfelt Wishes for Dad ${year}`;
/**
 * A plain constant is enough here because the sentence mentions no year or date, unlike the title.
 * It is used twice, as the head description and inside the web page object, and an edit reaches
 * both. The social description is a text of its own that shares only the count, so a change of
 * wording meant for every preview has to be made there too.
 */
const description = `${count} Father's Day messages for dad, from daughter, son, wife. Heartfelt, funny, and religious wishes. Copy and send a Father's Day card message for free!`;

/**
 * The messages fit inside these limits with some room on both sides. The shortest, "Nice work,
 * Dad. Happy Father's Day!", has 35 characters against a minimum of 30. The longest, the one for a
 * partner about the stories still to be told, has 167 against a maximum of 180, so it can grow by
 * 13 at most. There is no placeholders list because none of the messages contains a bracketed
 * token; adding one to a message would call for that field as well.
 */
export const plan: Plan = {
  characters: { min: 30, max: 180 },
};

/**
 * Checking with satisfies reports a missing or misspelled field at compile time without widening
 * the object to Page. The jump label contains {n} in ordinary quotes, so this module leaves those
 * characters untouched, whereas the lead beside it is a template string that already includes the
 * count. The gift cards carry 'Easy' and 'Medium' tags, but their block defines no filter list
 * that would have to match. All the FAQ entries are plain objects, which works because the answer
 * about timing gives the day as a rule, the third Sunday in June, and so needs no date passed in.
 */
export default {
  path,
  holiday: 'fathersDay',
  head: {
    // The site name is added here and not in titleFor, which keeps it out of the web page name.
    // The call has to happen inside the arrow function because the year is unknown while the
    // module loads; the description on the next field has no such need and is passed as a finished
    // string.
    title: ({ year }) => `${titleFor(year)} | Tivalune`,
    description,
    keywords:
      "father's day messages, father's day wishes, father's day card messages, father's day quotes, father's day messages from daughter, father's day messages from son, father's day messages for husband, father's day messages for grandpa",
    social: {
      description: `Find the right Father's Day message for dad, grandpa, husband, stepdad, and more. ${count} heartfelt, funny, and religious wishes.`,
    },
    // The name repeats the page title without its suffix, and the description is the same constant
    // the head uses, so these texts describe the page in matching words for any given year. The
    // parentheses around the braces are required: without them the arrow function would have a
    // block body instead of returning an object.
    webPage: ({ year }) => ({ name: titleFor(year), description }),
    graph: true,
    faqLast: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: "Father's Day Messages", to: path },
  ],
  hero: {
    h1: "Father's Day Messages",
    lead: `${count} heartfelt Father's Day messages for dad, grandpa, husband, stepdad, and more. Find the right words to tell him how much he means to you.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  filter: {
    mode: 'filter',
    counts: true,
    favorites: { key: 'fathers-day-messages', chip: 'second', coupling: 'exclusive' },
    groups: [
      {
        label: 'From daughter',
        emoji: '👩',
        messages: [
          "Happy Father's Day, Dad! However grown up I get, part of me will always be your little girl. I love you so much.",
          "You took my opinions seriously back when they were mostly about bedtime. I've expected to be listened to ever since. Thank you, Dad. Happy Father's Day!",
          "Dear Dad, thank you for your guidance, your patience and your faith in me. It's an honor to be your daughter. Happy Father's Day.",
          "Making you laugh is one of my favorite things in the world. Making you proud is another. Happy Father's Day from your girl!",
          'Happy Father\'s Day. I know that "let me know when you get there" means "I love you." I love you too, Dad.',
          "It never occurred to you that there was anything I couldn't do. After a while, it stopped occurring to me. Happy Father's Day, Dad.",
        ],
      },
      {
        label: 'From son',
        emoji: '👨',
        messages: [
          "Happy Father's Day, Dad. Thanks for all you've taught me and all you've done for our family. I'm proud to be your son.",
          "We don't usually say this stuff out loud, so here it is in writing. I look up to you. I always have. Happy Father's Day.",
          "Happy Father's Day, Dad. You let me make my own mistakes and stayed close enough to help with them. That can't have been easy.",
          "To my father, with respect and affection: you've set an example that I'll spend my life trying to follow. Happy Father's Day.",
          "Happy Father's Day! I never have to think of something to say when I'm with you. You're the easiest company I know.",
        ],
      },
      {
        label: 'For husband/partner',
        emoji: '💑',
        messages: [
          "Happy Father's Day to my wonderful husband. Thank you for loving our family so well. We love you more than we can say.",
          "Fatherhood brought out a side of you I hadn't met yet. I fell for that guy, too. Happy Father's Day, my love.",
          "Happy Father's Day to my teammate! Whenever I run out of patience, you somehow have some left. I love doing this with you.",
          "One day there will be stories about what it was like to have you for a dad. I've been here for all of them, so I know how good they're going to be. Happy Father's Day.",
          "You can be completely silly one minute and completely dependable the next. Our family needs both. Happy Father's Day, honey!",
          "To the man I love: your patience and devotion make our home a happy one. Happy Father's Day, today and for many years to come.",
        ],
      },
      {
        label: 'For Grandpa',
        emoji: '👴',
        messages: [
          "Happy Father's Day, Grandpa! Wishing you a comfortable chair, good company and a day full of your favorite things.",
          "Happy Father's Day, Grandpa! Half of our family's best stories have you in them. The other half are the ones you tell.",
          "Dear Grandfather, your wisdom and kindness have shaped three generations. Happy Father's Day, with love from a grateful grandchild.",
          "Grandpa, I don't care if I've heard the story before. Tell it again. Nobody else gets it right. Happy Father's Day!",
          "Happy Father's Day to the man who got promoted from Dad to Grandpa. From where I stand, it was very well deserved.",
        ],
      },
      {
        label: 'For stepdad',
        emoji: '💙',
        messages: [
          "Happy Father's Day. Our family got bigger when you joined it, and it got kinder, too. Thank you for everything you bring to it.",
          "Happy Father's Day to a terrific stepdad! Your support means a lot to me. Have a great day, because you've earned it.",
          '"Stepdad" is the quick way to explain who you are. The long way has a lot more love in it. Happy Father\'s Day.',
        ],
      },
      {
        label: 'For father-in-law',
        emoji: '🤗',
        messages: [
          "Happy Father's Day, with warm wishes and great respect. Thank you for the kindness you've shown me since I joined the family.",
          "Happy Father's Day to my father-in-law! I always leave a conversation with you knowing something new. Enjoy every minute.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Father's Day! I asked what you wanted, and you said nothing. I'm proud to report that I found it in your size. 😂",
          "Dad, you said you didn't want anything. Please enjoy this rare proof that I listen to you. Happy Father's Day!",
          "Happy Father's Day! May every light be off in every empty room, and may you make excellent time wherever you go. 💡",
          "I've finally started taking your advice, Dad. There's a backlog, so please allow ten to twelve years. Happy Father's Day!",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          "I've taken more chances in life because I knew I could call you if they went wrong. Thank you for that, Dad. Happy Father's Day.",
          "Happy Father's Day. For the sacrifices I knew about and the many I didn't, thank you from the bottom of my heart.",
          "What I remember best isn't any big occasion. It's all the regular days when you were simply there. Happy Father's Day, Dad.",
          "If you ever wonder whether you did enough, let me settle it. You did. I felt safe, I felt loved, and I carry that with me everywhere I go. Happy Father's Day.",
          "You're a good man, Dad. The more people I meet, the more I understand what that's worth. Happy Father's Day.",
          "Happy Father's Day to a father whose love has been a constant in my life. I treasure you more with every passing year.",
        ],
      },
      {
        label: 'Religious/faith',
        emoji: '🙏',
        messages: [
          "Happy Father's Day. May the Lord bless you and keep you, and give you strength and peace in the year ahead.",
          "I learned more about faith from watching you than from any sermon. I thank God for you, Dad. Happy Father's Day.",
          "When I count my blessings, I get to you very quickly. May God watch over you as you've watched over us. Happy Father's Day!",
          "Happy Father's Day, Dad. My prayer for you today is simple: good health, a quiet heart and many more years with the people who love you.",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          "Happy Father's Day! You're one of a kind, Pop.",
          "Glad I got you, Dad. Happy Father's Day.",
          "Happy Father's Day! Go take that nap. 😴",
          "Your biggest fan here. Happy Father's Day!",
          "Happy Father's Day. Much love and many thanks. 💙",
          "Nice work, Dad. Happy Father's Day!",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Father's Day card etiquette: do's & don'ts",
      dos: [
        'Be specific: a day you remember, or something you admire in him.',
        'Use a pen. Two handwritten lines are plenty.',
        'Invite siblings and grandchildren to sign or draw something.',
        'Tell him what you do differently in life because of him.',
      ],
      donts: [
        'Start looking for a card on Sunday morning.',
        'Sign your name under a printed joke and stop there.',
        'Make it about yourself, or slip in a favor.',
        'Overlook stepdads, grandfathers and other father figures.',
      ],
    },
    {
      kind: 'cards',
      heading: "Father's Day gift ideas",
      items: [
        {
          title: 'A handwritten letter',
          text: "Good for things that are hard to say face to face. Let him read it when he's alone.",
          tag: 'Easy',
        },
        {
          title: 'An experience together',
          text: "A game, a hike or a concert. Choose what he'd choose, and go with him.",
          tag: 'Easy',
        },
        {
          title: 'A custom photo book',
          text: 'Ask relatives for pictures from before you were born, and leave room for his captions.',
          tag: 'Medium',
        },
        {
          title: 'His favorite meal',
          text: 'Make it at home or take him to the place he always suggests.',
          tag: 'Easy',
        },
        {
          title: 'A hobby upgrade',
          text: 'Replace something he has worn out. Check the model with someone who shares the hobby.',
          tag: 'Medium',
        },
        {
          title: 'A memory jar',
          text: 'Everyone in the family writes a few memories on slips of paper, for him to read one at a time.',
          tag: 'Easy',
        },
      ],
    },
    'season',
    {
      kind: 'signup',
      heading: "Never Forget Father's Day Again",
      subtext:
        "Set free reminders for Father's Day, birthdays, anniversaries & more, so you always show up for the people who matter most.",
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: "What should I write in a Father's Day card?",
      a: "A greeting, one thing you're grateful for and your love. If the two of you usually joke around, start with the joke and end with one line you mean.",
    },
    {
      q: 'How can I make my message more personal?',
      a: 'Quote something he always says, or mention something he taught you and the last time you used it.',
    },
    {
      q: "Can I write to someone who isn't my own father?",
      a: 'Of course. A stepdad, an uncle, a grandfather or a coach may not expect it at all. You don\'t have to call him Dad: "Thank you for looking out for me" says it.',
    },
    {
      q: 'Should a son write differently than a daughter?',
      a: 'No. How you and your dad talk matters much more. Most of these messages work for either with a word changed.',
    },
    {
      q: "When should I send my Father's Day message?",
      a: "On the day itself, the third Sunday in June in the United States. Put a card in the mail the weekend before. If you've missed it, write anyway.",
    },
  ],
} satisfies Page;
