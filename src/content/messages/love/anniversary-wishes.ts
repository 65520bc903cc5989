/*
 * Builds the content of the anniversary wishes page as one plain data object, plus a small plan
 * with a character range. Nothing here renders or fetches: the values are put together once, when
 * the module loads. The path comes first because it is the key for the count; the count and year
 * then go into the name and description, and those go into the head of the default export. The
 * wishes themselves sit in labelled groups under filter, while blocks lists the page's sections
 * and carries the text of some of them inline.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Declared with const and no type annotation, so TypeScript gives it the literal type
 * '/anniversary-wishes' rather than string, which lets the lookup below be checked if the table
 * has known keys. The same constant supplies the page's own path and the target of the last
 * breadcrumb, so those two can't disagree. It does not reach the favorites key
 * 'anniversary-wishes' or the anchor 'anniversary-wishes-list': they are separate strings written
 * by hand and keep their old spelling when the path changes.
 */
const path = '/anniversary-wishes';
/**
 * Read from the shared table instead of being counted from the groups below, so this line takes no
 * notice of a wish added or removed here. The ten groups hold 6, 5, 7, 7, 3, 5, 4, 6, 3 and 8
 * wishes, 54 in all, which is the figure to compare with when the lists are edited. The value goes
 * straight into template strings; if the lookup gave undefined, the text would show the word
 * 'undefined' and no error would be thrown at run time.
 */
const count = pageCounts[path];
/**
 * Kept apart from the title because the two differ: the title adds ' | Tivalune' at the end, while
 * webPage.name uses this text without the suffix. With a count of 54 and a year of 2030, for
 * example, it reads '54 Anniversary Wishes: Happy Anniversary Messages 2030', and the title is the
 * same followed by the suffix. Wording changed here therefore shows up in both places. The h1 in
 * hero and the breadcrumb label are separate strings with neither number nor year, so they have to
 * be edited on their own.
 */
const name = `${count} Anniversary Wishes: Happy Anniversary Messages ${seoYear}`;
/**
 * Shared by the head's description and webPage.description, so the two can't drift apart. The
 * social description is a different sentence with its own use of the count, and so is the hero
 * lead; a change to the audiences named here has to be repeated in both. The count stands at the
 * very start, which means the sentence has to read well after a bare number: with 54 it opens '54
 * anniversary wishes for couples'.
 */
const description = `${count} anniversary wishes for couples, parents, friends. Wedding anniversary, relationship milestones, romantic & heartfelt messages. Copy and send instantly!`;

/**
 * Bounds for the length of a message, exported beside the page rather than inside it. The wishes
 * below fit with room on both sides: measured by string length, the shortest is 'Happy
 * anniversary, with love today and always ❤️' at 48, and the longest, which opens with 'We haven't
 * gotten everything right', has 146. Emoji make such counts easy to get wrong, since the red heart
 * takes two UTF-16 units and so does 😘. A new wish near either limit is better measured in code
 * than by eye.
 */
export const plan: Plan = {
  characters: { min: 45, max: 169 },
};

export default {
  path,
  occasion: 'anniversary',
  head: {
    title: `${name} | Tivalune`,
    description,
    keywords:
      'anniversary wishes, happy anniversary wishes, wedding anniversary wishes, anniversary messages, anniversary quotes, happy anniversary, anniversary wishes for husband, anniversary wishes for wife, anniversary wishes for parents, anniversary wishes for friends',
    social: {
      description: `Find the right anniversary wish for couples, parents, friends, and more. ${count} romantic, heartfelt, and milestone anniversary messages.`,
    },
    webPage: { name, description },
    graph: true,
    faqLast: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Anniversary Wishes', to: path },
  ],
  hero: {
    h1: 'Anniversary Wishes',
    lead: `${count} heartfelt anniversary wishes for couples, parents, friends & more. Find the right words to celebrate love and commitment.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  filter: {
    mode: 'filter',
    anchor: 'anniversary-wishes-list',
    counts: true,
    favorites: { key: 'anniversary-wishes', chip: 'second', coupling: 'combined' },
    groups: [
      {
        label: 'Wedding anniversary',
        emoji: '💍',
        messages: [
          'Wishing you both a very happy wedding anniversary. May the love you share grow deeper with every year that passes.',
          'A wedding takes one day. You two have been doing the marriage every day since, which is the part that deserves the applause.',
          'Please accept our warmest congratulations on your anniversary. We wish you continued health and happiness in your life together.',
          'Happy anniversary! Get out the wedding pictures and have a good look at those two. They had no idea how well it would turn out.',
          "Another year of marriage in the books! Here's to everything you've figured out together and everything you've agreed to let go.",
          "May your home always be a place you're both happy to come back to. Congratulations on another year of making it one.",
        ],
      },
      {
        label: 'Relationship anniversary',
        emoji: '💕',
        messages: [
          'Happy anniversary to us! I liked you a lot at the beginning, and that was with hardly any of the information I have now.',
          "I was nervous on our first date. If I'd known how easy it would be to be myself around you, I could have relaxed a lot sooner.",
          "Thank you for another wonderful year together. I love what we have, and I'm looking forward to all that's ahead of us.",
          'Somewhere along the way, "my plans" turned into "our plans." I couldn\'t tell you when it happened, only that I like it this way.',
          "Can you believe how many little things had to go right for us to meet? I'm grateful for every one of them. Happy anniversary!",
        ],
      },
      {
        label: 'For husband',
        emoji: '👨',
        messages: [
          "Happy anniversary to my wonderful husband. Thank you for your love, your patience and the life we've made together.",
          'I get a little thrill out of saying "my husband," even when the rest of the sentence is a complaint. Happy anniversary, honey!',
          "You're a good man. I knew it when I married you, but now I've seen it on the days when it wasn't easy and no one was looking.",
          'When something goes wrong, I look around for you. When something goes right, I do the same thing. Happy anniversary, my love.',
          'Your contract as my husband has been renewed for another year. The terms are the same, and management is very pleased with you.',
          "To my husband and my best friend, on our anniversary. Of all the promises I've made, the one to you has been the happiest to keep.",
          "I don't thank you enough for the everyday things you do for us. I do notice them. Happy anniversary to the man I'm proud to be married to.",
        ],
      },
      {
        label: 'For wife',
        emoji: '👩',
        messages: [
          "To my beautiful wife, with all my love on our anniversary. You've made me happier than I ever knew I could be.",
          'I thought I loved you as much as a person could on our wedding day. It turns out I was a beginner. Happy anniversary.',
          'Happy anniversary to my wife, who has excellent judgment in every area of life. Thank you for making one exception for me.',
          'I admire you. I say "I love you" so often that I forget to say that one, but it\'s been just as true since the day we married.',
          "You walk into a room and my day improves. I've had plenty of time to get used to it and haven't. Happy anniversary, sweetheart!",
          'Thank you for being my wife, my partner and my dearest friend. May we have many more years to take care of each other.',
          "I'm not great with speeches, so here's the plain version. Being married to you is the best part of my life. Happy anniversary.",
        ],
      },
      {
        label: 'For parents',
        emoji: '👨\u200D👩\u200D👧',
        messages: [
          'Happy anniversary to the most wonderful parents. Wishing you both many more years of love, laughter and good health.',
          'As a kid, I assumed every home had that much love in it. Now I know it was something you two made on purpose. Happy anniversary.',
          "Congratulations on your marriage, which I've always considered a great idea. I may be biased, since I got a family out of it!",
        ],
      },
      {
        label: 'For friends',
        emoji: '🤝',
        messages: [
          'Happy anniversary to a wonderful couple and dear friends. May the year ahead bring you both every happiness you deserve.',
          "I can hardly say one of your names without the other anymore. It's practically one word by now. Happy anniversary to the set!",
          "It's a relief when someone you love ends up with a person who's good to them. I get to feel that twice over with you two. Happy anniversary.",
          'Happy anniversary! Thank you for being the kind of couple who never make a friend feel like a third wheel, even when I clearly am one.',
          "Look at you two, another year in and on the same team as ever! Go do something fun today, and don't talk about errands.",
        ],
      },
      {
        label: 'Milestone years',
        emoji: '🏆',
        messages: [
          'Happy first anniversary! Paper is the traditional gift, which seems right for two people with so much of their story left to write.',
          'Ten years is more than 3,650 days of choosing each other. Congratulations on every one of them, the hard ones most of all.',
          'Warmest congratulations on your silver anniversary. May the next twenty-five years be as rich in love as the first have been.',
          'Happy golden anniversary! Fifty years is more than eighteen thousand days of looking after each other. What a thing to have done.',
        ],
      },
      {
        label: 'Romantic',
        emoji: '🔥',
        messages: [
          'I know your face better than my own, and I could look at it all day. Happy anniversary to the great love of my life.',
          "Come here. I've been thinking about kissing you since I woke up, and today I have an official reason. Happy anniversary.",
          'You have my whole heart, today and for all the days to come. Happy anniversary, my darling, with all the love I have to give.',
          'I used to think love songs were exaggerating. Then you came along, and now I think they leave a lot out. Happy anniversary.',
          "If I could live one day over again, I'd have a terrible time picking it. All I know for sure is that you'd be in it.",
          "My hand finds yours before I've even thought about it. I want it to be that way when we're very, very old. Happy anniversary, love.",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          "We haven't gotten everything right. But we've kept talking, kept forgiving and kept coming back to each other, and there's nothing I'm prouder of.",
          'Loving you has made me braver and a good deal kinder. Thank you for bringing that out in me, year after year. Happy anniversary.',
          'On our anniversary, I want you to know how deeply grateful I am for you. Sharing my life with you is its greatest blessing.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          'Happy anniversary, with love today and always ❤️',
          'You and me, another year. Yes, please, and thank you 💕',
          'Congratulations to a couple who belong together 💍',
          'Happy anniversary to my favorite decision ever 😘',
          'Wishing you both many more happy years together 💐',
          "Look how far we've come! Happy anniversary, you ✨",
          'Happy anniversary, lovebirds! Keep up the good work 🎉',
          'Same person, same answer, every single year: yes 💖',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Anniversary wishes etiquette: do's & don'ts",
      dos: [
        'Address both people when you write to a couple.',
        'Check the number of years before you mention it.',
        'Name something you admire about them together.',
        'Write early in the day, and leave them the evening.',
      ],
      donts: [
        'Joke about divorce or being stuck with each other.',
        "Ask when they'll marry or have children.",
        "Bring up a rough patch that isn't your own.",
        'Let a public post stand in for telling your partner.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Anniversary celebration ideas',
      items: [
        {
          title: 'Repeat your first date',
          text: 'Go back to the same place, or the nearest thing to it, and compare what you each remember.',
          tag: 'Medium',
        },
        {
          title: 'Trade letters',
          text: 'Each write one page about the past year. Read them together and keep them in one box.',
          tag: 'Easy',
        },
        {
          title: 'Watch the sunset',
          text: 'Look up the time, pick a spot facing west and bring a blanket.',
          tag: 'Easy',
        },
        {
          title: 'Spend a night away',
          text: "The next town over is far enough. Book early if you'll need a sitter.",
          tag: 'Medium',
        },
        {
          title: 'Take the same photo',
          text: 'Use the same place and pose every year, so you can line them up later.',
          tag: 'Easy',
        },
        {
          title: 'Play your song',
          text: 'Put on the music from the year you met, and dance if you feel like it.',
          tag: 'Easy',
        },
        {
          title: 'Learn something together',
          text: "Sign up for a class that's new to you both, so neither of you is the teacher.",
          tag: 'Medium',
        },
        {
          title: 'Plan the next year',
          text: "Each name three things you'd like to do together, then put one on the calendar.",
          tag: 'Easy',
        },
      ],
    },
    'season',
    {
      kind: 'signup',
      heading: 'Never Forget Your Anniversary Again',
      subtext:
        'Set free reminders for anniversaries, birthdays, special dates & more, so you always celebrate the moments that matter most.',
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: 'What should I write in an anniversary card?',
      a: "For your partner, write one thing from this year that you're thankful for and one thing you're looking forward to. For another couple, congratulate them by name, say what you enjoy about seeing them together, and wish them many more years. Three sentences are enough.",
    },
    {
      q: "What's the difference between anniversary wishes and anniversary messages?",
      a: 'People use the two words for much the same thing. Strictly, a wish looks ahead, as in "May you have many more happy years," while a message can also thank, remember or joke. A good card often has both: a few words of your own, then a wish to close.',
    },
    {
      q: 'How do I make an anniversary wish personal?',
      a: "Add something that couldn't be said about any other couple: where they met, a habit they share, or something they got through this year. Use their names and the number of years. Then read it aloud, and change any word you wouldn't normally say.",
    },
    {
      q: 'Which anniversaries are most worth celebrating?',
      a: 'The 1st, 10th, 25th and 50th traditionally get the most attention, and the silver 25th and golden 50th are often marked with a party. Many couples also make more of every fifth year. An ordinary number after a hard year can mean just as much to them.',
    },
    {
      q: 'Should I send anniversary wishes to friends?',
      a: "Yes, especially if you were at the wedding. It isn't expected, which makes it a nice surprise, and a short text to both of them is all it takes. If you know they're going through a difficult time as a couple, check in with your friend privately instead.",
    },
  ],
} satisfies Page;
