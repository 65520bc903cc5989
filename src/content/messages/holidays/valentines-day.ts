/*
 * Describes the Valentine's Day page purely as data, with no components of its own: messages
 * grouped by recipient, date ideas, facts, links and questions. Text that names the year is
 * written as functions that receive it, so the same object can serve one year after another. The
 * message count works the other way: it is read once at load and is already inside those functions
 * when they run. The first question also receives the holiday's date and formats it, while the
 * remaining answers are fixed text.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Used three times: as the page's path, as the breadcrumb target and as the key for the count on
 * the next line. Keeping it in one constant stops these from drifting apart. If the path changes,
 * pageCounts needs the same key, and any link elsewhere that spells the path out has to change
 * too.
 */
const path = '/valentines-day';
/**
 * Goes into the search title, the description, the social title, the hero lead and the
 * card-writing answer, so these five agree on one figure. It is looked up, not computed from the
 * groups below, which hold 60 messages in 12 categories. After adding or removing a message, make
 * sure the table's figure still matches, or the page will promise a different number from the one
 * it shows.
 */
const count = pageCounts[path];

/**
 * Declares the range the messages are written to, 35 to 162 characters, and the tokens they may
 * contain. The shortest message now, "All yours, on Valentine's Day and after.", has 40
 * characters, so there is little room to cut it. [number] is shared by different units: years of
 * marriage, miles apart and hours between clocks. The word after the token therefore has to name
 * the unit, as in "[number] miles". [date] appears in a single long-distance message, for the day
 * the couple will meet. A new kind of token must be added to this list as well as to the message.
 */
export const plan: Plan = {
  characters: { min: 35, max: 162 },
  placeholders: ['[name]', '[number]', '[date]'],
};

/**
 * The blocks array sets the order on the page: the reminder offer comes before the messages, then
 * date ideas, facts, questions and links. Its plain strings, "messages", "faq" and "related", mark
 * where those sections go, and their content is not written in the array. Years typed into
 * ordinary strings don't move with the page year: the spending card names 2026 and its amount
 * belongs to that year, so both must be updated together. Using satisfies checks everything
 * against Page and gives the callbacks their parameter types, so year and date need no
 * annotations.
 */
export default {
  path,
  occasion: 'valentinesDay',
  holiday: 'valentinesDay',
  head: {
    // Combines two values with different lifetimes: the count was fixed when the module loaded,
    // and the year arrives with each call. With a count of 60 and the year 2027, the title begins
    // "60 Valentine's Day Messages & Love Quotes (2027)". The year stands in brackets here but
    // without them in the social title, so the two strings are kept separately and an edit to one
    // doesn't reach the other.
    title: ({ year }) => `${count} Valentine's Day Messages & Love Quotes (${year}) | Tivalune`,
    // Ends by promising a countdown to the given year's holiday, which the hero's countdown entry
    // is there to deliver. If that entry is ever removed, this sentence has to go too. It also
    // mentions the date ideas, which are the first cards block further down.
    description: ({ year }) =>
      `${count} Valentine's Day messages for him, her, friends & family. Copy heartfelt love messages. Plus romantic date ideas & a countdown to Valentine's Day ${year}.`,
    // A single comma-separated string, not an array, so a new phrase needs its own comma and
    // space. The year is attached to just one phrase near the end: for 2027 it becomes "valentines
    // day 2027", and the other phrases stay the same from year to year.
    keywords: ({ year }) =>
      `valentines day messages, valentines day wishes, valentines day quotes, happy valentines day, love messages, romantic messages, valentines messages for him, valentines messages for her, funny valentines messages, what to write in a valentines card, valentines day ${year}, galentines day messages, valentines card wording`,
    // Returns the whole social object from one function because its title needs the year; both
    // descriptions inside are fixed text. The parentheses around the braces are required, since
    // without them the arrow function would treat the braces as its body and not as an object to
    // return. The nested twitter entry sets a description and no title of its own, so don't look
    // for a separate Twitter title to edit when the wording changes.
    social: ({ year }) => ({
      title: `${count} Valentine's Day Messages & Love Quotes ${year} | Tivalune`,
      description:
        "Heartfelt Valentine's Day messages for everyone you love + romantic date ideas. Copy and send.",
      twitter: {
        description: "Valentine's Day messages for him, her, friends & family. Copy and send.",
      },
    }),
  },
  crumbs: [{ label: "Valentine's Day", to: path }],
  hero: {
    emoji: '💘',
    // Carries the year but not the count, which appears in the lead below it. The lead names no
    // year and can therefore stay a plain string. The breadcrumb label also leaves the year out,
    // so it stays the same from one year to the next. In the jump label, "{n}" sits in ordinary
    // quotes without a dollar sign, so it remains literal text in this object; rewriting it as a
    // template expression would fail, as no variable n exists here.
    h1: ({ year }) => `Valentine's Day ${year}`,
    lead: `${count} love messages for your partner, friends, and family, plus romantic date ideas.`,
    countdown: { name: "Valentine's Day", today: "Happy Valentine's Day!", dated: true },
    jump: { label: 'Browse {n} messages ↓' },
  },
  filter: {
    mode: 'filter',
    anchor: 'valentines-day-messages',
    counts: 'all',
    intro: {
      heading: "Valentine's Day messages & love quotes",
      text: 'Choose a category, find a message you like, and copy it with one tap.',
    },
    groups: [
      {
        label: 'Romantic',
        messages: [
          "On Valentine's Day and on every day that follows it, there's nowhere I'd rather be than next to you.",
          "I love you with my whole heart, [name], and I always will. Happy Valentine's Day.",
          "Sometimes I look up, see you doing nothing in particular, and fall for you all over again. Happy Valentine's Day, my love.",
          "You know me better than anyone, including the parts I'm not proud of, and you love me. I'll never get over that. Happy Valentine's Day.",
          "My darling, you are the great joy of my life. With all my devotion on Valentine's Day.",
        ],
      },
      {
        label: 'For husband',
        messages: [
          "To my husband, my best friend and my one true love: happy Valentine's Day, sweetheart.",
          "After [number] years, I still get a little lift when I hear you come in. Happy Valentine's Day.",
          "I married a kind man. Of all the things I love about you, [name], that's the one I'm most thankful for. Happy Valentine's Day.",
          "Life gets busy and I forget to say it. You're handsome, you're good to me, and I love being married to you. Happy Valentine's Day!",
          'I know the vows pretty much covered this, but I like asking. Will you be my valentine?',
        ],
      },
      {
        label: 'For wife',
        messages: [
          "Happy Valentine's Day to my beautiful wife, with love today and for the rest of our lives.",
          "I thought I knew how much I loved you on our wedding day. That turned out to be the starting point. Happy Valentine's Day, [name].",
          "You take care of so many people. This Valentine's Day, please let me take care of you.",
          'I still like saying "my wife." I work it into conversations where it isn\'t needed. Happy Valentine\'s Day!',
          "For the life we've made and the woman you are, you have my admiration and all my love. Happy Valentine's Day, dearest.",
        ],
      },
      {
        label: 'For boyfriend',
        messages: [
          "Happy Valentine's Day, [name]! You make me really, really happy, and I love being yours.",
          "I never have to rehearse what I'm going to say to you. I didn't know love could feel this relaxed. Happy Valentine's Day.",
          "Wishing the sweetest boyfriend a Valentine's Day with as much love in it as he gives me.",
          "You don't get told this enough, so here goes. You're thoughtful, you're funny, and you look great. Happy Valentine's Day!",
          "I've got a huge crush on you, which is convenient, since we're dating. Happy Valentine's Day.",
        ],
      },
      {
        label: 'For girlfriend',
        messages: [
          "Happy Valentine's Day, beautiful. I love you, and I'm so proud to be the one beside you.",
          "I could listen to you talk about the things you care about all night, [name]. Happy Valentine's Day to my favorite voice.",
          "All I want this Valentine's Day is a few hours with you and no reason to check the time.",
          "Since I met you, I've been looking forward to things more. Weekends, summer, next year, all of it. Happy Valentine's Day, love.",
          "To my wonderful girlfriend on Valentine's Day: may you feel every bit as cherished as you are.",
        ],
      },
      {
        label: 'New relationship',
        messages: [
          "It's early, so no big speech. I just like you a lot, [name]. Happy Valentine's Day.",
          "Getting to know you has been the nicest surprise of my year. Happy first Valentine's Day to us!",
          "I wasn't sure if we were doing Valentine's Day yet. I decided I'd rather risk it than let the day go by without saying I'm thinking of you.",
          "Happy Valentine's Day! I'm enjoying this very much, and I can't wait to see you again.",
        ],
      },
      {
        label: 'For friends',
        messages: [
          "Happy Galentine's Day, [name]! You're one of the great loves of my life, and you should know it.",
          "Happy Palentine's Day to someone who has heard all my stories and keeps picking up the phone.",
          "A holiday about love that leaves out friends is missing the point. I love you. Happy Valentine's Day!",
          "Wishing you a happy Valentine's Day, dear friend, with thanks for all your kindness to me.",
          "You cheer for me, you level with me, and you make me laugh when I'm set on being miserable. I couldn't ask for more. Happy Galentine's Day!",
        ],
      },
      {
        label: 'For family',
        messages: [
          "Happy Valentine's Day to the whole family! Sending love and hugs to every one of you.",
          "Mom, you were the first person I ever loved, so it's only right that you get a valentine.",
          "Happy Valentine's Day, Dad. We don't usually do hearts and flowers, but I love you very much.",
          "Growing up with you was good luck. Being friends with you now is even better. Happy Valentine's Day, [name].",
          "Dear Grandma and Grandpa, thinking of you with so much love and affection on Valentine's Day.",
        ],
      },
      {
        label: 'For kids',
        messages: [
          "Happy Valentine's Day, [name]! Stretch your arms as wide as they go. I love you more than that.",
          "Roses are red, violets are blue, no kid in the world is more loved than you. Happy Valentine's Day!",
          "I love you when you're silly, when you're grumpy and when you're fast asleep. Happy Valentine's Day, sweetie.",
          "This Valentine's Day card is good for one giant hug. You can use it as many times as you like!",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Happy Valentine's Day! I've reviewed our arrangement and would like to renew for another year.",
          "I love you so much that I'd watch your show without asking who everyone is. Happy Valentine's Day.",
          "Happy Valentine's Day to the only person I want around when I want to be left alone.",
          "Cupid is a flying baby with no formal training, and somehow he got this one exactly right. Happy Valentine's Day!",
          "I tried to write you a Valentine's Day poem, but nothing rhymes with how great you are. Also, I can't write poems.",
          "You could have had someone low-maintenance, and you went with me. Bold choice. Happy Valentine's Day!",
        ],
      },
      {
        label: 'Long distance',
        messages: [
          "There are [number] miles between us, and I resent every one. Happy Valentine's Day, [name].",
          "With [number] hours between our clocks, our Valentine's Day lasts longer than everyone else's. I'll love you through all of it.",
          "Happy Valentine's Day, my love. Let's save the real celebration for [date], when I can finally hold you.",
          "Being apart is hard today, and I won't pretend it isn't. I'd still take you far away over anyone else close by. Happy Valentine's Day.",
          "Sending you all my love across the miles this Valentine's Day, [name]. You're always in my heart.",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          "Happy Valentine's Day, [name]. I adore you.",
          "Be mine, this Valentine's Day and the next.",
          "Hugs, kisses and a happy Valentine's Day!",
          "It's you. It's always you. Happy Valentine's Day.",
          "All yours, on Valentine's Day and after.",
          "Happy Valentine's Day. Come here and kiss me.",
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      text: "🔔 Never forget Valentine's Day. Set a free reminder",
      signup: { label: 'Set reminder →', source: 'valentines_day_reminder' },
    },
    'messages',
    {
      kind: 'cards',
      heading: 'Romantic date ideas',
      // Written as a function because the sentence names the year, while the facts block further
      // down needs no intro and has none. For 2027 it opens with "Make Valentine's Day 2027
      // unforgettable". In the same block, every item's tag repeats "Easy" or "Medium" exactly as
      // spelled in the filter list; five ideas are Easy and three are Medium. Keep that spelling
      // when adding an idea, and add any new level to the filter list too. "All ideas" is not used
      // as a tag, so it should stay out of the items.
      intro: ({ year }) =>
        `Make Valentine's Day ${year} unforgettable with these creative date ideas.`,
      filter: ['All ideas', 'Easy', 'Medium'],
      items: [
        {
          emoji: '👨‍🍳',
          title: 'Cooking Class for Two',
          text: "Pick a cuisine that's new to both of you. Book early, or follow a video class in your own kitchen.",
          tag: 'Medium',
        },
        {
          emoji: '🧺',
          title: 'Sunset Picnic',
          text: 'Look up the sunset and arrive half an hour before. If February is cold where you live, bring blankets or stay in the car.',
          tag: 'Easy',
        },
        {
          emoji: '💌',
          title: 'Love Letter Dinner',
          text: 'Each of you writes a page by hand beforehand. Swap them at the table and read them before dessert.',
          tag: 'Easy',
        },
        {
          emoji: '🛁',
          title: 'Spa Night at Home',
          text: 'Warm the towels, dim the lights and take turns giving a massage. Leave both phones in another room.',
          tag: 'Easy',
        },
        {
          emoji: '📸',
          title: 'Scrapbook of Us',
          text: 'Print photos and gather tickets and notes ahead of time. Put the book together as a pair, and leave some pages for next year.',
          tag: 'Medium',
        },
        {
          emoji: '⭐',
          title: 'A Night of Stargazing',
          text: 'Drive away from the city lights and give your eyes twenty minutes to adjust. Check the forecast and dress warmly.',
          tag: 'Easy',
        },
        {
          emoji: '🔄',
          title: 'First Date Again',
          text: 'Go back to the same place, or get as close as you can. Tell each other what you were really thinking that day.',
          tag: 'Medium',
        },
        {
          emoji: '📝',
          title: 'Bucket List for Two',
          text: 'Write down ten wishes each, then compare. Choose one and put it on the calendar that night.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Fascinating facts about love',
      items: [
        {
          emoji: '💌',
          title: 'A Day for Cards',
          text: "Valentine's Day is one of the biggest days of the year for sending greeting cards.",
        },
        {
          emoji: '🌹',
          title: 'Why Red Roses',
          text: "The classic Valentine's flower stood for romantic love in the Victorian language of flowers.",
        },
        {
          emoji: '💍',
          title: 'Popping the Question',
          text: 'February 14 is one of the most popular days to propose.',
        },
        {
          emoji: '🍫',
          title: '$29.1 Billion',
          text: "That's the record amount the National Retail Federation expected Americans to spend on the holiday in 2026.",
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/christmas-messages', 'Christmas'],
        ['/easter', 'Easter'],
        ['/mothers-day', "Mother's Day"],
        ['/fathers-day', "Father's Day"],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/anniversary-messages', 'Anniversary Messages'],
        ['/templates', 'Love Messages Templates'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/thinking-of-you-messages', 'Thinking of You'],
        ['/good-luck-messages', 'Good Luck Messages'],
        ['/messages', 'All Messages'],
      ],
    },
    'related',
  ],
  faq: [
    ({ year, date }) => ({
      q: `When is Valentine's Day ${year}?`,
      a: `Valentine's Day ${year} falls on ${formatDateKey(date, 'long')}.`,
    }),
    {
      q: "What should I write in a Valentine's Day card?",
      a: `Match the tone to the relationship: romantic for a partner, playful for a friend, warm for family. Then name one specific thing you love about them. For a start, see the ${count} messages on this page, organized by recipient.`,
    },
    {
      q: "What are good Valentine's Day date ideas for couples?",
      a: "Try a cooking class, a sunset picnic, love letters over dinner, a spa night, stargazing or a repeat of your first date. Plan for unhurried time together. It doesn't have to come with an expensive gift.",
    },
    {
      q: "How do I wish a friend a happy Valentine's Day?",
      a: 'Calling it Galentine\'s or Palentine\'s Day makes it clear that you mean friendship. Try "Happy Galentine\'s Day to my favorite person to laugh with" or "Happy Palentine\'s Day! Life is more fun with you around."',
    },
    {
      q: "Can I send Valentine's greetings through Tivalune?",
      a: "Yes. Save February 14 for someone, and Tivalune emails you a reminder before the date so you don't forget. Nothing goes to them until you click Send.",
    },
  ],
} satisfies Page;
