import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/mothers-day';
const count = pageCounts[path];

export const plan: Plan = {
  messagesPerGroup: [6, 6, 6, 5, 5, 4, 6, 6, 6, 5, 5],
  characters: { min: 30, max: 135 },
  placeholders: ["[Baby's name]", "[Partner's name]", '[dish]', '[flower]', "[partner's name]"],
};

export default {
  path,
  holiday: 'mothersDay',
  head: {
    title: ({ year }) => `Mother's Day Messages, Wishes & Gift Ideas (${year}) | Tivalune`,
    description: ({ year, date }) =>
      `${count} heartfelt Mother's Day messages for mom, grandma, wife, stepmom + gift ideas by budget. Mother's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
    keywords: ({ year }) =>
      `mothers day messages, mothers day wishes, happy mothers day, mothers day ${year}, mothers day card messages, mothers day gift ideas, mothers day messages from daughter, mothers day messages from son, funny mothers day messages`,
    social: ({ year, date }) => ({
      title: `Mother's Day Messages & Gift Ideas ${year} | Tivalune`,
      description: `${count} heartfelt messages for mom + gift ideas by budget. Mother's Day ${year} is ${formatDateKey(date, 'monthDay')}.`,
      twitter: { description: `${count} heartfelt Mother's Day messages + gift ideas.` },
    }),
  },
  crumbs: [{ label: "Mother's Day", to: path }],
  hero: {
    emoji: '💐',
    h1: ({ year }) => `Mother's Day ${year}`,
    lead: `${count} heartfelt messages for every mom in your life, plus gift ideas by budget.`,
    countdown: { name: "Mother's Day", today: "Happy Mother's Day!", dated: true },
    jump: { label: 'Browse {n} messages ↓' },
  },
  filter: {
    mode: 'filter',
    anchor: 'mothers-day-messages',
    counts: 'all',
    quotes: '""',
    intro: {
      heading: "Mother's Day messages",
      text: "Choose a category, find the right message, and copy it instantly. Writing a card? See [what to write in a Mother's Day card](/blog/what-to-write-in-a-mothers-day-card).",
    },
    groups: [
      {
        label: 'From daughter',
        emoji: '👩',
        messages: [
          "Happy Mother's Day, Mom! I still call you before every big decision, and before quite a few small ones.",
          "The older I get, the more I sound like you. I used to fight it. Now I'm proud of it. Happy Mother's Day!",
          "Thank you for telling me the truth when my friends wouldn't. I love you, Mom.",
          "Happy Mother's Day to the first woman I ever looked up to. Nobody has taken your place.",
          'You let me make my own mistakes and never said "I told you so." I know that wasn\'t easy. Happy Mother\'s Day.',
          "Mom, you're the reason I can stand up for myself. Some days I still borrow your voice to do it.",
        ],
      },
      {
        label: 'From son',
        emoji: '👦',
        messages: [
          "Happy Mother's Day, Mom. I don't call as often as I should, but I think of you a lot more than that.",
          'I never thanked you for driving me everywhere when I was a kid. So here it is, years late: thank you, Mom.',
          "People sometimes tell me I was raised well. I thought you should hear that. Happy Mother's Day!",
          "Mom, you believed in me back when there wasn't much to go on. I haven't forgotten it.",
          "I'm a grown man, and a hug from you still fixes most things. Happy Mother's Day.",
          "I know I wasn't the easiest kid. Thank you for acting as if I were. Happy Mother's Day!",
        ],
      },
      {
        label: 'For wife/partner',
        emoji: '💑',
        messages: [
          "Happy first Mother's Day! [Baby's name] can't say it yet, so I will: we're so lucky to have you.",
          "Happy Mother's Day, [partner's name]. I loved you before we had kids. I had no idea there was so much more to love.",
          "You keep this whole family's life in your head, and I don't thank you often enough. Sleep in today. We've got this.",
          "[Partner's name], the kids have no idea how good they have it. I do. Happy Mother's Day.",
          "You're off duty today. The kids and I are making breakfast, and we'll even clean up after it.",
          "Watching you with our kids is my favorite part of the day. Happy Mother's Day, love.",
        ],
      },
      {
        label: 'For Grandma',
        emoji: '👵',
        messages: [
          "Happy Mother's Day, Grandma! I've tried to make your [dish]. It's never as good as yours, so I'd better come over.",
          "Grandma, you always had time for me. I only understood how rare that is when I grew up. Happy Mother's Day.",
          "I hear you were strict with your own kids. I got away with everything. Thank you, Grandma, and happy Mother's Day!",
          'I love your stories, even the ones I know by heart. Save me one for my next visit, Grandma.',
          "Happy Mother's Day to my grandma, who still sends me home with enough food for a week.",
        ],
      },
      {
        label: 'For stepmom',
        emoji: '💜',
        messages: [
          "Happy Mother's Day! You didn't have to love me, but you did. I've never taken that for granted.",
          "Thank you for never trying to replace anyone. You made a place of your own in my life, and it's a big one.",
          "I wasn't always easy to get to know. Thank you for being so patient with me. Happy Mother's Day!",
          "You showed up, on the good days and on the awful ones. Happy Mother's Day to my bonus mom.",
          "It took me a while to say this, but I'm so glad you're part of our family. With love on Mother's Day.",
        ],
      },
      {
        label: 'For mother-in-law',
        emoji: '🤗',
        messages: [
          "Happy Mother's Day! Thank you for raising the person I love. You got something very right.",
          "You've treated me like family since the first dinner. I hope you know how much that means to me.",
          "I'd heard all the jokes about mothers-in-law. Then I got you. Happy Mother's Day, and thank you!",
          "Thank you for always making room for one more at the table, and for letting it be me. Happy Mother's Day.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          "Happy Mother's Day! Sorry about my teenage years. All seven of them.",
          "Mom, you were right about almost everything. Please enjoy this message, because I won't be repeating it.",
          "Happy Mother's Day from your favorite child. Don't worry, I won't tell the others.",
          "I turned out pretty great, so well done, Mom. Happy Mother's Day to both of us!",
          'Thank you for answering "why?" forty thousand times. I still have a few questions, so keep your phone on.',
          "I wanted to get you something priceless, and then I remembered you already have me. Happy Mother's Day!",
        ],
      },
      {
        label: 'Heartfelt',
        emoji: '❤️',
        messages: [
          "I didn't understand how much you did for us until I had to do it all myself. Thank you, Mom.",
          'When things go wrong, yours is still the voice I want to hear. I hope you know that, Mom.',
          "You gave up a lot for us and never mentioned it. I noticed, even if it took me years. Happy Mother's Day.",
          'Whatever is good in me, you saw it first. I love you, Mom.',
          "I don't remember every present you gave me. I remember that you were always there. Happy Mother's Day.",
          "If I'm ever half as kind to my children as you've been to me, they'll be lucky. Happy Mother's Day, Mom.",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '✨',
        messages: [
          "Happy Mother's Day! I love you, Mom.",
          "I'd pick you again, Mom. Every time.",
          'Thinking of you today, Mom. Big hug!',
          'Thank you for everything, Mom.',
          "Lucky me, I got you. Happy Mother's Day!",
          "You're still my favorite person to call.",
        ],
      },
      {
        label: 'Faith-based',
        emoji: '🙏',
        messages: [
          "Proverbs 31:28 says her children rise up and call her blessed. We do, Mom. Happy Mother's Day!",
          "When I count my blessings, you're the first one. Happy Mother's Day, with all my love.",
          "You taught me to pray, mostly by letting me see you do it. Happy Mother's Day, Mom.",
          "May the Lord bless you and keep you, Mom, the way you've looked after all of us. Happy Mother's Day!",
          "I know how often you've prayed for me. Today it's my turn to pray for you.",
        ],
      },
      {
        label: 'In memory',
        emoji: '🕊️',
        messages: [
          "I miss you, Mom. There's so much I still want to tell you, so today I'm telling you anyway.",
          'I brought you [flower] this morning, because they were always your favorite. I love you, Mom.',
          "Happy Mother's Day in heaven, Mom. I hear your voice in mine more and more, and I'm glad.",
          "Mother's Day is hard without you. Thank you for giving me so much to miss.",
          "I know today is a hard day without your mom. I'm thinking of you both. If you'd like company, I'm here.",
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      text: "🔔 Mother's Day moves each year. Save this year's date and Tivalune emails you the day before.",
      signup: { label: 'Set reminder →', source: 'mothers_day_reminder' },
    },
    'messages',
    {
      kind: 'cards',
      heading: "Mother's Day gift ideas",
      intro:
        'Thoughtful gifts for every budget, because the best gifts are personal, not expensive.',
      filter: ['All ideas', 'Free / DIY', 'Under $25', 'Under $50', 'Premium'],
      items: [
        {
          emoji: '✉️',
          title: 'A handwritten letter',
          text: 'One page about a day you remember with her. She will keep it longer than anything you could buy.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🥞',
          title: 'Breakfast in bed',
          text: 'Keep it simple and hot. Doing the dishes afterwards is half of the present.',
          tag: 'Free / DIY',
        },
        {
          emoji: '📷',
          title: 'A photo album or slideshow',
          text: 'Ask the family for pictures that she has never seen. Thirty are better than three hundred.',
          tag: 'Free / DIY',
        },
        {
          emoji: '🎟️',
          title: 'A book of coupons',
          text: "Promise things you'll really do: a car wash, a walk, an afternoon without questions.",
          tag: 'Free / DIY',
        },
        {
          emoji: '💐',
          title: 'A bouquet of her flowers',
          text: 'Not red roses, unless she loves them. Ask the florist for whatever grew in her first garden.',
          tag: 'Under $25',
        },
        {
          emoji: '☕',
          title: 'A custom mug',
          text: "A child's drawing on it beats any slogan. Allow a week for printing.",
          tag: 'Under $25',
        },
        {
          emoji: '📔',
          title: 'A journal and a good pen',
          text: 'Write a question on every tenth page so you can read her answers one day.',
          tag: 'Under $25',
        },
        {
          emoji: '🍫',
          title: 'A box of her favorite treats',
          text: 'Include the ones she always leaves for everybody else.',
          tag: 'Under $25',
        },
        {
          emoji: '🛁',
          title: 'A spa set',
          text: 'Add an hour in which nobody knocks on the bathroom door.',
          tag: 'Under $50',
        },
        {
          emoji: '💍',
          title: 'Personalized jewelry',
          text: 'Initials or a date, small enough to wear every day. Order two weeks ahead.',
          tag: 'Under $50',
        },
        {
          emoji: '🌿',
          title: 'An indoor herb garden',
          text: 'Basil, mint and chives for the windowsill. The first dinner from it is on you.',
          tag: 'Under $50',
        },
        {
          emoji: '🎧',
          title: 'A year of books to hear or read',
          text: 'Set it up on her phone, and start her off with three titles you think she will like.',
          tag: 'Under $50',
        },
        {
          emoji: '🧳',
          title: 'A weekend away',
          text: 'With you, with a friend or all by herself. Ask which of these she would really like.',
          tag: 'Premium',
        },
        {
          emoji: '📸',
          title: 'A family photo shoot',
          text: 'She is usually the one behind the camera. Put her in the middle for once.',
          tag: 'Premium',
        },
        {
          emoji: '🎨',
          title: 'An experience',
          text: 'A pottery class, a tasting or a concert. Take the second ticket yourself.',
          tag: 'Premium',
        },
        {
          emoji: '🤖',
          title: 'A household upgrade',
          text: 'A coffee machine, a robot vacuum or a smart speaker. Only if she has wished for it, and with you as the technician.',
          tag: 'Premium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: "How to make Mother's Day special",
      items: [
        {
          emoji: '📝',
          title: 'Write It By Hand',
          text: 'A text is read once. A card with your handwriting goes into the drawer with the others she has kept.',
        },
        {
          emoji: '⏰',
          title: 'Start the Day Right',
          text: 'Begin in the morning and not at dinner. A call before ten makes the whole day feel like hers.',
        },
        {
          emoji: '📵',
          title: 'Give Undivided Attention',
          text: 'Leave your phone in your coat. An hour of you is what she asks for when she says she wants nothing.',
        },
        {
          emoji: '📸',
          title: 'Capture the Moment',
          text: 'Take pictures together, not only of her. Hand the camera to somebody else for a minute.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/greeting-generator', 'Greeting Generator'],
        ['/fathers-day', "Father's Day"],
        ['/easter', 'Easter'],
        ['/birthday-wishes', 'Birthday Wishes Templates'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/anniversary-gifts', 'Anniversary Gift Ideas'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/age-calculator', 'Age Calculator'],
        ['/birthday-countdown', 'Birthday Countdown'],
        ['/holiday-calendar', 'Holiday Calendar'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
      ],
    },
    'related',
  ],
  faqHeading: "Mother's Day FAQ",
  faq: [
    ({ year, date }) => ({
      q: `When is Mother's Day ${year}?`,
      a: `Mother's Day ${year} is on ${formatDateKey(date, 'long')}. In the United States, Mother's Day is celebrated on the second Sunday of May each year.`,
    }),
    {
      q: "What should I write in a Mother's Day card?",
      a: `Thank her for one thing she did, add a memory that only the two of you share, and tell her that you love her. Browse our ${count} Mother's Day messages for inspiration.`,
    },
    {
      q: "What are the best Mother's Day gifts on a budget?",
      a: "A handwritten letter, a breakfast with the dishes done, or an album of photos she hasn't seen. They cost little, and they're what mothers tend to keep.",
    },
    {
      q: "How do I wish my stepmom a happy Mother's Day?",
      a: "Say what she means to you in your own words, and don't compare her with anyone. \"I'm glad you're part of my family\" is warm and true at any stage.",
    },
    {
      q: "What do you say on Mother's Day to someone who has lost their mother?",
      a: 'Keep it short and say her name if you knew her: "I\'m thinking of you and of Anna today." Ask for no reply, and leave out anything that begins with "at least."',
    },
  ],
} satisfies Page;
