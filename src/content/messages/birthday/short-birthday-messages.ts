/*
 * Describes a page of one-line birthday texts as sections, each with advice and most with labeled
 * messages. Unlike a page whose messages sit in a filter with groups, this one keeps them inside
 * its blocks, as pairs of a label and the text to send. The message count comes from a shared
 * table, looked up once by path when the module loads, and is built into the title, description
 * and stats. The exported plan gives the limits that content.test.ts holds the messages to.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Serves three purposes here: the page's path, the target of the last breadcrumb and the key for
 * the count below. It has to be declared before count, which reads it at once. Because it is a
 * const, TypeScript keeps its exact literal type, so it can index a table with fixed keys. The
 * test also ties it to the file name and to a key of the route table.
 */
const path = '/short-birthday-messages';
/**
 * Read instead of typed in, so the three texts that quote it can't disagree with each other. The
 * path needs an entry in the table: a plain lookup of a missing key gives undefined, and a
 * template string would print that word in the title. The nine sections with messages hold 39
 * pairs: 5 for a partner, 5 for parents, 4 for siblings, 5 for friends, 4 for work, 4 for kids, 3
 * for grandparents, 3 to reconnect and 6 belated.
 */
const count = pageCounts[path];

/**
 * The narrow range keeps every message to a line or so. Both ends are allowed: "The whole team
 * wishes you a very happy birthday!" has 48 characters and passes against 44. Leaving out
 * placeholders means that there are none, since the test turns the absent list into an empty set
 * and compares it with the bracketed texts it finds. One message with a bracketed blank would make
 * that comparison fail until the plan lists it. The square brackets in the section bodies belong
 * to links, not to messages.
 */
export const plan: Plan = {
  characters: { min: 44, max: 105 },
};

/**
 * The hero's jump target "#partner" must match a section id; it skips "one-detail", which has
 * advice but no messages. Labels must be unique across the whole page, not just within a section,
 * which is why they are as specific as "Mom, her advice". The stats line names the nine groups by
 * hand, so adding or removing a section means editing it as well, while the number in front
 * follows the table. Links in the bodies are written as [text](path), and the test requires links
 * to lead to existing pages. The page's first message, for a partner, must stay free of brackets.
 */
export default {
  path,
  head: {
    title: `${count} Short Birthday Messages for a Quick Text`,
    description: `${count} one-line birthday texts by relation, how to make a short message personal with one detail, and belated one-liners for when you missed the day.`,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Short Birthday Messages', to: path },
  ],
  hero: {
    h1: 'Short Birthday Messages for a Quick Text',
    lead: "A birthday text doesn't have to be long. One detail that's true of them shows you were thinking of that person and no one else. Find a line that's close, then make the detail yours.",
    jump: { label: 'Find a one-liner', to: '#partner' },
    stats: `${count} messages: partner, parents, siblings, friends, work, kids, grandparents, old friends, and belated ones.`,
  },
  blocks: [
    {
      id: 'one-detail',
      heading: 'How to make a short message personal with one detail',
      body: `
        Start with the greeting and their name, add one true detail, and stop before you reach twenty words.

        - "Happy birthday!" becomes "Happy birthday, Maya! First one in the new apartment."
        - "Have a great day!" becomes "Have a great day, Luis. Perfect weather for your bike."
        - "Miss you!" becomes "Happy birthday, Jo! I miss our walks to class."

        To find the detail, scroll up in your messages with them or look at your last photo together. Whatever they were excited about then will do.`,
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "You'll probably say it in person, too. The text is for the middle of the day, when they aren't expecting it.",
      messages: [
        ['Partner, simply said', 'Happy birthday, sweetheart. I love you with my whole heart.'],
        ['Partner, their laugh', 'Happy birthday to the owner of my favorite laugh.'],
        [
          'Partner, while they are at work',
          'Interrupting your workday to say I adore you. Happy birthday!',
        ],
        [
          'Partner, apart on the day',
          'Wrong city, right person. Happy birthday, love. I wish I were there.',
        ],
        [
          'New partner, the first birthday together',
          "It's the first of your birthdays I get to celebrate. Lucky me!",
        ],
      ],
    },
    {
      id: 'parents',
      heading: 'For your mom, dad or a stepparent',
      body: 'Thank them for one thing. If you can, follow the text with a call later in the day.',
      messages: [
        ['Mom', 'Happy birthday, Mom! Sending you all my love today.'],
        ['Mom, her advice', 'Happy birthday, Mom. I take your advice more often than I admit.'],
        ['Dad, his jokes', "Happy birthday, Dad! I tell your jokes now. Look what you've done."],
        ['Dad, always picking up', 'Thanks for picking up every time I call, Dad. Happy birthday.'],
        [
          'Stepparent, choosing to be there',
          "You didn't have to love me, but you did. Happy birthday, and thank you.",
        ],
      ],
    },
    {
      id: 'siblings',
      heading: 'For a brother or sister',
      body: "Write the way you talk to each other. If that's mostly teasing, one kind word will stand out.",
      messages: [
        [
          'Older sister, borrowed clothes',
          "Happy birthday, sis! Any day now I'll return your sweater.",
        ],
        [
          'Younger sister, all grown up',
          'Happy birthday, little sister. When did I start looking up to you?',
        ],
        [
          'Older brother, tagging along',
          'Thanks for letting me tag along all those years. Happy birthday!',
        ],
        [
          'Younger brother, a rare compliment',
          'You turned out great, little brother. Happy birthday. Delete this after reading.',
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For a friend',
      body: 'Use something from this year, like a move, a new hobby or a time they helped you.',
      messages: [
        ['Any friend', 'Wishing you the happiest of birthdays, my dear friend!'],
        [
          'Best friend, talking every day',
          'We now pause our regular conversation to say: happy birthday!',
        ],
        [
          'Friend, there in a hard year',
          'You got me through this year. Happy birthday, and thank you.',
        ],
        ['New friend', 'Happy birthday! Meeting you was a highlight of my year.'],
        [
          'Friend far away, another time zone',
          'Whatever time it is over there, happy birthday! Miss you.',
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For a coworker or your boss',
      body: 'Keep the detail about work, and send it during work hours. Leave their age out.',
      messages: [
        [
          'Coworker, a busy week',
          'Happy birthday! This is the one message today that needs nothing from you.',
        ],
        ['From the whole team', 'The whole team wishes you a very happy birthday!'],
        [
          'Boss, their support',
          'Best wishes on your birthday, and thank you for your support this year.',
        ],
        [
          'Mentor, what they taught you',
          'Happy birthday! I use something you taught me every single day.',
        ],
      ],
    },
    {
      id: 'kids',
      heading: 'For your kids',
      body: "A young child will hear it read aloud, so keep the words simple. Send a teenager's in private.",
      messages: [
        ['Young child', 'Happy birthday, sunshine! I love you all the way up to the sky.'],
        [
          'Teenager, no reply needed',
          'Happy birthday, kiddo. I love you. An eye roll counts as a reply.',
        ],
        [
          'Child away at college',
          "Happy birthday! I'm proud of how you're doing out there, and I miss you.",
        ],
        [
          'Grown child, the day they were born',
          'I remember this day better than you do. Best one I ever had. Happy birthday.',
        ],
      ],
    },
    {
      id: 'grandparents',
      heading: 'For a grandparent',
      body: "Attach a recent photo of yourself. If they don't text much, say the same line on the phone.",
      messages: [
        ['Grandmother, her hugs', 'Happy birthday, Grandma! No one else hugs like you do.'],
        ['Grandfather, his stories', 'Happy birthday, Grandpa! I never get tired of your stories.'],
        [
          'Either grandparent',
          'Being your grandchild is one of my greatest blessings. Happy birthday!',
        ],
      ],
    },
    {
      id: 'reconnect',
      heading: "For someone you haven't talked to in a while",
      body: "You don't need to apologize for the silence. Add your name in case they no longer have your number.",
      messages: [
        ['Remembering the date', 'This date always makes me think of you. Happy birthday!'],
        ['Opening the door', "Happy birthday! It's been too long. What's new with you?"],
        ['Asking for nothing', 'Just a hello from an old friend, wishing you a happy birthday.'],
      ],
    },
    {
      id: 'belated',
      heading: 'Belated one-liners',
      body: "Mention once that you're late, then wish them well as you would have on the day. There are longer [belated birthday wishes](/templates/belated-birthday-wishes), and help for when you [forgot an important birthday](/templates/forgot-birthday).",
      messages: [
        ['One day late', 'Happy day after your birthday! How was the big one?'],
        ['A plain apology', "I'm sorry I missed your birthday. You matter a lot to me."],
        ['Traditional', 'Belated best wishes for your birthday and for the year ahead.'],
        ['With a joke', "This birthday wish took the scenic route. It's just as warm!"],
        ['Weeks late', 'Very late for this birthday, impressively early for the next. Happy both!'],
        ['Making it up to them', 'I owe you a birthday celebration. When are you free?'],
      ],
    },
    {
      id: 'more-than-a-line',
      heading: "When a short text isn't enough",
      body: "For someone very close, a big birthday or the first one after a loss, call or write a card as well. You'll find more to say among our [birthday wishes](/birthday-wishes) and [milestone birthday messages](/milestone-birthday-messages).",
    },
    {
      kind: 'signup',
      heading: 'Never miss their next birthday',
      subtext:
        'Save their birthday and Tivalune emails you the day before, with a message ready to edit and send. Birthdays repeat every year.',
      source: 'short_birthday_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: "What's a good short birthday message?",
      a: 'The greeting, their name and one thing you mean: "Happy birthday, Ana! You make every week better." It should sound like something you\'d say out loud.',
    },
    {
      q: 'How do I make a short birthday text personal?',
      a: 'Mention something going on in their life right now, or attach a photo of the two of you. Either one shows the text was meant for them.',
    },
    {
      q: 'Is it rude to send only a short text?',
      a: 'Not for most friends, relatives and coworkers. A partner, a parent or a best friend may be hoping for more, so text in the morning and call or visit later.',
    },
    {
      q: 'What do I text if I missed their birthday?',
      a: 'Write as soon as you notice: "Sorry I\'m late. Happy birthday! How did you celebrate?" Skip the excuse, so the message stays about them.',
    },
    {
      q: "What's a short birthday message for a coworker?",
      a: '"Happy birthday! Enjoy your day" is always safe. Send it directly unless you know they\'re happy for the whole team to hear about it.',
    },
  ],
} satisfies Page;
