/*
 * Builds the data for the retirement messages page, mixing text written here with pieces shared
 * between pages. The count for this path is read once and then repeated through the search, social
 * and hero text, so those places agree with each other. Two shared link lists are spread into the
 * closing links block, and generatorOffer is called to produce one entry of the block list. All of
 * this happens while the module is being evaluated, so the imported values and the function must
 * be ready before then. The length range is exported on its own, apart from the page object.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { FAMILY_DAY_LINKS, generatorOffer, TOOL_LINKS } from '../sharedBlocks.ts';

/**
 * Used three times: as the pageCounts key, as the page's path field, and as the target of its
 * single breadcrumb, which therefore points at the page itself. Renaming the page here updates all
 * three, but pageCounts has to gain the same key. The signup source 'retirement_messages' and the
 * generatorOffer argument 'retirement' are separate literals and don't follow a change to this
 * one.
 */
const path = '/retirement-messages';
/**
 * Read once so that five strings share one number: the head title and description, the social
 * title, the twitter title, and the hero stats. With a value of 42, for example, the stats line
 * reads "42 messages · 10 categories · Copy with one click". It isn't worked out from the groups
 * below, which hold 5, 3, 5, 5, 5, 2, 3, 5, 3 and 6 messages, 42 in all. If the key had no entry,
 * all five strings would contain the word "undefined", since a template literal converts the value
 * to text without complaint.
 */
const count = pageCounts[path];

/**
 * Every message in the groups below falls inside this range when measured by string length. The
 * shortest, 'Wishing you a long, healthy, and happy retirement! 🎉', comes to 53: 50 for the
 * sentence, 1 for the space and 2 for the emoji. It would still meet the minimum of 50 with the
 * emoji removed, but with nothing to spare. The longest are a little over 160, well under 215.
 * Even the "Short & sweet" group has to respect the lower bound, so a two-word wish wouldn't fit
 * there. The object is only declared here; no code in this module measures a message against it.
 */
export const plan: Plan = {
  characters: { min: 50, max: 215 },
};

/**
 * The "10 categories" in hero.stats is typed by hand and matches the ten groups, so adding or
 * dropping a group means editing that text too. generatorOffer's result goes in as a single block,
 * while TOOL_LINKS and FAMILY_DAY_LINKS are spread so their entries sit level with the other
 * links; without the spread each would be an array nested inside the list. They land after Wedding
 * Wishes and before Easter. Only the gift cards have a filter, and each gift's tag is 'Easy' or
 * 'Medium' to match it. The third answer repeats two "Short & sweet" messages without their emoji,
 * so reword them together.
 */
export default {
  path,
  occasion: 'retirement',
  head: {
    title: `${count} Retirement Messages for ${seoYear}: Heartfelt Wishes & Quotes | Tivalune`,
    description: `Find the right retirement message for a boss, coworker, teacher, parent, or friend. ${count} heartfelt, funny, and inspirational retirement wishes. Copy and send instantly.`,
    keywords: `retirement messages, retirement wishes, happy retirement, retirement card messages, what to write in a retirement card, funny retirement messages, retirement quotes, retirement wishes for coworker, retirement message for boss, ${seoYear}`,
    social: {
      title: `${count} Retirement Messages: Heartfelt Wishes for Every Relationship`,
      description:
        "Find the right words to celebrate someone's retirement. Messages for bosses, coworkers, teachers, parents, military, and more.",
      twitter: {
        title: `${count} Retirement Messages | Tivalune`,
        description:
          'Heartfelt retirement messages for every relationship. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'Retirement Messages', to: path }],
  hero: {
    emoji: '🎉',
    h1: 'Retirement Messages & Wishes',
    lead: 'Find the right retirement message for a boss, coworker, teacher, or parent.',
    share: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    heading: 'All Retirement Messages',
    groups: [
      {
        label: 'General',
        emoji: '🎉',
        messages: [
          "Congratulations on your retirement! Wishing you good health, good company, and many happy years to enjoy everything you've worked so hard for. 🎉",
          "You're retired! Really, truly retired! I hope it sinks in slowly, a little more each morning, and that it feels better every time. Congratulations! 🥳",
          "After so many years of being where other people needed you to be, may you have a wonderful time finding out where you'd like to be instead. 🌅",
          'Please accept my sincere congratulations on a long and distinguished career. I wish you and those dear to you a most rewarding retirement. 💐',
          "A last day can bring up all kinds of feelings. Whichever ones you're having, you did good work for a long time, and it mattered. Happy retirement. 💛",
        ],
      },
      {
        label: 'For a boss',
        emoji: '👔',
        messages: [
          'Thank you for your leadership and for the example you have set. It has been a privilege to work for you, and I wish you a long and happy retirement. 👏',
          "You trusted me with things before I trusted myself with them. I'm better at my job because of it. Enjoy your retirement, and thank you for taking the chance. 🙏",
          "Happy retirement from all of us! After years of approving everyone else's time off, you've finally put in for yours. Request granted, with our thanks. 🏖️",
        ],
      },
      {
        label: 'For a coworker',
        emoji: '🤝',
        messages: [
          "Best wishes on your retirement. It has been a real pleasure working alongside you, and you'll be greatly missed by everyone who had the chance. 🤝",
          'Who are we supposed to ask now? You knew how everything worked, and you never made anyone feel silly for not knowing. Have a wonderful retirement! 🌟',
          "Work gives you a lot of people you get along with and a few you'd have picked anyway. You're one I'd have picked. Happy retirement, and let's stay in touch. 😊",
          "From the whole team, thank you for years of steady work, good humor, and help that you gave so quietly we're probably about to find out how much there was. 💐",
          "Congratulations! I'm ninety percent happy for you and ten percent jealous. On Monday morning those numbers may switch. Enjoy every bit of it. 🎈",
        ],
      },
      {
        label: 'For a teacher',
        emoji: '📚',
        messages: [
          'With gratitude for a lifetime devoted to your students. May your retirement be as rich and rewarding as the education you gave to so many. 🍎',
          "There are grown people all over the place who can do something, or love something, because you taught it to them. I'm one. Thank you, and happy retirement. 📚",
          'No bells, no grading, no lesson plans. And this time, when the back-to-school signs go up, you can walk right past them. Enjoy the longest summer break ever! ☀️',
          'Thank you for noticing the quiet kids, keeping up with the loud ones, and explaining it one more time as if no one had ever asked you before. ✏️',
          "Our school is a better place for the years you gave it. On behalf of the families you've served so well, congratulations on your retirement. 🏫",
        ],
      },
      {
        label: 'For a parent',
        emoji: '💛',
        messages: [
          'Happy retirement, Mom. As a kid I had no idea how tired you must have been. I do now. Thank you for all of it. Please go do something just for you. 💛',
          "Dad, you showed me what it means to work hard and keep your word. Now I'd love for you to show me how to take it easy. Congratulations. I love you. ❤️",
          "Congratulations on your retirement, with all my love. You've given so much to our family, and no one deserves these years of rest and happiness more. 🌷",
          "Other people knew you by your job title, but I got to know the person who came home afterward, and that's the one I'm excited to see more of. 🏡",
          "You're retired, so I guess it's my turn to call and ask where you've been all day, who you were with, and when you got in. Have fun out there. Love you! 😘",
        ],
      },
      {
        label: 'For a friend',
        emoji: '🥂',
        messages: [
          'Happy retirement, dear friend. May the years ahead bring you health, contentment, and lots of time with the people who love you, me among them. 🥂',
          "At last, your job has stopped getting in the way of our friendship! I'm so happy for you. Pick a weekday, any weekday, and let's waste it together. 🙌",
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          'Please keep your alarm clock in your thoughts. It gave you decades of loyal service, got smacked every morning, and has now been let go without notice. ⏰',
          "Bad news: no more paid vacation, no more long weekends, and no excuse for getting out of things. I don't know how you'll cope. Happy retirement! 😄",
          'Congratulations! From now on, when someone says "let\'s circle back on that," you can get up, leave the room, and keep walking until you reach a hammock. 🌴',
        ],
      },
      {
        label: 'Inspirational',
        emoji: '✨',
        messages: [
          "May your retirement open the door to new adventures, new friendships, and the dreams you've been saving. The best wishes of many go with you. ✨",
          'Everything that made you good at your work is coming with you: the patience, the curiosity, the way you treat people. Now you choose where it goes. 🧭',
          "Be a beginner at something. Be terrible at it, even! You've been the expert for long enough, and there's so much out there you haven't tried yet. 🎨",
          "You don't owe anyone a big plan, because a slow walk, a good book, and an afternoon with someone you love are all perfectly good uses of a life. 🌿",
          "Think of everything you ever said you'd do if only you had the time. Well, here comes the time. Start with whichever one just made you smile. 🌄",
        ],
      },
      {
        label: 'Military/service',
        emoji: '🎖️',
        messages: [
          'Congratulations on your retirement from the service. Thank you for your years of duty and sacrifice. May you enjoy the peace you have so fully earned. 🎖️',
          'You went where you were sent and looked after the people beside you. Thank you, and thanks to everyone who waited for you at home. The next orders are your own. 🏡',
          "The uniform comes off, but the respect you earned in it is yours for good. It's an honor to know you. Wishing you a smooth start to civilian life. ⭐",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Wishing you a long, healthy, and happy retirement! 🎉',
          'Clocked out for good. Congratulations, you made it! 🥳',
          "Thank you for all the good years. You'll be missed. 💛",
          "Here's to slow mornings and plans of your own making. 🌅",
          'A job well done and a rest well earned. Enjoy it all! 👏',
          'Happy retirement! Go have a ridiculous amount of fun. 🎈',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Retirement message etiquette',
      intro:
        "Celebrating someone's retirement the right way makes the milestone truly memorable. Here's how to get it right.",
      items: [
        {
          emoji: '✅',
          title: 'Do: Name their achievements',
          text: 'Pick something they built, fixed or taught you. They may not know that anyone noticed.',
        },
        {
          emoji: '✅',
          title: 'Do: Be glad for them',
          text: "Lead with congratulations. If retiring wasn't their choice, lead with thanks instead.",
        },
        {
          emoji: '✅',
          title: 'Do: Mention their plans',
          text: "If they've talked about a trip or a project, wish them well with it. It shows you were listening.",
        },
        {
          emoji: '✅',
          title: 'Do: Stay in touch',
          text: 'Their work email is about to stop working. Put your own number in the card, and call in a month or two.',
        },
        {
          emoji: '❌',
          title: "Don't: Joke about age",
          text: 'Even people who laugh may be uneasy about it. Meetings and alarm clocks are safer targets.',
        },
        {
          emoji: '❌',
          title: "Don't: Make it about you",
          text: "Say once that you'll miss them. Worries about who gets their workload belong somewhere else.",
        },
        {
          emoji: '❌',
          title: "Don't: Offer unasked advice",
          text: "They've thought about money, health and keeping busy for longer than you have.",
        },
        {
          emoji: '❌',
          title: "Don't: Skip the goodbye",
          text: "Someone who doesn't want a party can still be hurt by silence. Leave a card, or stop by before the last day.",
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Retirement gift ideas',
      intro:
        "The best retirement gifts celebrate their past while fueling their future. Here are ideas they'll actually love.",
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '📖',
          title: 'Memory book',
          text: 'Ask colleagues past and present for one story or photo each. Start a month ahead.',
          tag: 'Medium',
        },
        {
          emoji: '✈️',
          title: 'Travel fund',
          text: "Pool everyone's contributions toward a place they've mentioned, and let them do the booking.",
          tag: 'Easy',
        },
        {
          emoji: '🎨',
          title: 'Class or workshop',
          text: 'A course gives the week some shape and brings new people into it. Choose one they can reschedule.',
          tag: 'Easy',
        },
        {
          emoji: '🎟️',
          title: 'An experience',
          text: 'Arrange a ball game, a show or a day on the water, with a second ticket for a guest.',
          tag: 'Medium',
        },
        {
          emoji: '⌚',
          title: 'Engraved keepsake',
          text: "Put their name and years of service on something they'll use, such as a watch or a good tool.",
          tag: 'Medium',
        },
        {
          emoji: '🌱',
          title: 'Garden starter kit',
          text: 'Gloves, a trowel and seeds for the season. Herbs in pots work for someone without a yard.',
          tag: 'Easy',
        },
        {
          emoji: '📚',
          title: 'Favorite books',
          text: 'Have each person give a book they love, with a note inside saying why.',
          tag: 'Easy',
        },
        {
          emoji: '📬',
          title: 'A subscription',
          text: "Prepay a year of a magazine, audiobooks or a museum membership. Make sure it won't renew at their expense.",
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'The art of retiring well',
      intro:
        "Retirement isn't just an ending; it's a powerful new beginning. Understanding this helps you celebrate it properly.",
      items: [
        {
          emoji: '🪪',
          title: 'Identity beyond work',
          text: 'It can take a while to find a new answer to "What do you do?" Praise who they are along with what they did.',
        },
        {
          emoji: '🧭',
          title: 'A sense of purpose',
          text: 'A 2019 study in JAMA Network Open followed about 7,000 Americans over 50. Those with a stronger sense of purpose were less likely to die during the study.',
        },
        {
          emoji: '🤝',
          title: 'Friendships need planning',
          text: 'Work supplies company without anyone arranging it. After the last day, someone has to make the call.',
        },
        {
          emoji: '🌿',
          title: 'Room to grow',
          text: 'People can learn new skills at any age, and retirement finally leaves time to practice.',
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never Forget Important Dates Again',
      text: 'Set reminders for retirement parties, farewell lunches, and follow-up check-ins. Stay connected with the people who matter most.',
      signup: { label: 'Set a free reminder →', source: 'retirement_messages' },
    },
    generatorOffer('retirement'),
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/condolence-messages', 'Condolence Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ...TOOL_LINKS,
        ...FAMILY_DAY_LINKS,
        ['/easter', 'Easter'],
        ['/ramadan', 'Ramadan'],
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a retirement card?',
      a: 'Congratulate them, thank them for one thing in particular, and wish them well. In a group card, where space is tight, the thank-you is the part to keep.',
    },
    {
      q: 'How do you say happy retirement professionally?',
      a: 'Mention their contribution and keep personal matters out of it: "Congratulations on your retirement. Thank you for everything you\'ve done for this team. It has been a pleasure to work with you."',
    },
    {
      q: 'What is a good short retirement message?',
      a: '"Wishing you a long, healthy, and happy retirement!" suits anyone. For someone you worked with, try "Thank you for all the good years. You\'ll be missed."',
    },
    {
      q: 'Is a funny retirement message appropriate?',
      a: "Yes, if you already joke with each other and they're happy to be going. When illness or layoffs are behind the decision, write something sincere.",
    },
    {
      q: 'What do you say to someone retiring from the military?',
      a: 'Thank them for their service, get their rank and branch right, and acknowledge their family. Many go on to a second career, so wish them well in what comes next instead of assuming they plan to rest.',
    },
  ],
} satisfies Page;
