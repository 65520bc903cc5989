/*
 * Describes the housewarming page as a single object whose wording is mostly fixed, with one
 * shared title, a looked-up count and the current SEO year filled in when the module loads. The
 * path feeds both the page address and the count lookup, and the title constant feeds the head and
 * the hero, so those parts stay in step. Messages sit in six labelled groups with no separate tail
 * list, and blocks arranges them among etiquette, gift, writing and link sections. Some
 * placeholders are deliberately left unfilled in the data, to be replaced by whatever displays it.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Must be declared before the default export, because the object reads it while it is being built
 * and a const cannot be read before its declaration has run. It is used twice there: as the page's
 * path, and as the key for the count at the start of the head title. The table has to contain this
 * exact string, leading slash included; otherwise the title would start with the word "undefined".
 * The filter's anchor, 'housewarming-message-list', is an independent literal and does not follow
 * a change made here.
 */
const path = '/housewarming-messages';
/**
 * Feeds four places: the head title, the webPage name, the hero heading and the hero share text.
 * An edit here therefore changes what search results and visitors see together, and the wording
 * has to read well in each setting. The head puts a count in front and "for" plus the year behind,
 * the webPage name adds only the year and a suffix, and the hero uses the text bare. Keep numbers
 * and years out of this string, or they would appear twice in the head title. The ampersand is a
 * plain character here, not an HTML entity.
 */
const title = 'Housewarming Messages & New Home Wishes';

/**
 * The lower bound is far below the graduation page's 77 because this page has a group of very
 * short lines. "Settle in and make it your own." is 31 characters long and "Best wishes at your
 * new address." is 32, so both fall inside 28 to 128, yet both would fall outside if the
 * graduation bounds were copied over. The range is one pair for the whole page, not one per group,
 * so it has to suit the one-line wishes and the longer card messages alike.
 */
export const plan: Plan = {
  characters: { min: 28, max: 128 },
};

/**
 * The jump label uses {n} and {group} inside ordinary quotes, so JavaScript leaves them as literal
 * text; writing them as template expressions would look for variables that do not exist here. In
 * the writing section, the body is a backtick string, so its line breaks, indentation and double
 * asterisks are all part of the value. Gift tags must match the card filter's spelling: five cards
 * are Easy, three are Medium, and no card is tagged All. The questions quote lines from the Short
 * & sweet and Blessings groups, so rewording one of those messages means updating its quotation
 * too.
 */
export default {
  path,
  head: {
    title: `${pageCounts[path]} ${title} for ${seoYear}`,
    description:
      'Need the right words for a housewarming card? Browse warm, funny, and heartfelt housewarming wishes and new home congratulations you can copy instantly.',
    webPage: {
      name: `${title} for ${seoYear} | Tivalune`,
      description:
        'Find housewarming wishes, new home congratulations, and housewarming card messages. Warm, funny, and heartfelt messages you can copy instantly.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Housewarming Messages' }],
  hero: {
    emoji: '🏠',
    h1: title,
    lead: 'Browse warm, funny, heartfelt, and blessing-style messages you can copy with one click.',
    jump: { label: 'Browse {n} {group}' },
    share: title,
  },
  filter: {
    mode: 'tabs',
    anchor: 'housewarming-message-list',
    counts: true,
    quotes: '“”',
    personal: true,
    groups: [
      {
        label: 'Warm',
        messages: [
          'Wishing you comfort, happiness and many good years in your new home.',
          "Congratulations! Here's to turning onto your street at the end of a long day and feeling your shoulders drop.",
          "You've always been good at making people feel welcome. Now you have a whole new place to do it in.",
          'Some of your favorite memories are going to happen in these rooms.',
          "The keys are yours. The boxes can wait. Sit down on whatever's handy and enjoy it for a minute.",
          'We are so pleased that you have found a place to call your own, and we wish you great contentment there.',
          'Have fun finding out where the sun comes in and which corner turns out to be your favorite.',
          'It makes me happy to think of you settled somewhere you love. Welcome home.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Happy housewarming, and welcome home! 🏡',
          'Best wishes at your new address.',
          "Home sweet home, and it's all yours.",
          'New keys! Congratulations to you.',
          'Wishing you happy days under your new roof.',
          'Settle in and make it your own.',
          "Hooray, you're finally moved in!",
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Congratulations on the new place! May you someday learn what that one light switch does.',
          "Happy housewarming! I'd like to offer my help with the move, now that it's over.",
          'Every home needs one box that never gets unpacked. Choose yours with care.',
          "Love the new place. I've picked my spot on the couch. Please let the other guests know.",
          'Wishing you many happy years of lying very still and asking what that noise was.',
        ],
      },
      {
        label: 'For friends',
        messages: [
          "I'd come see you anywhere, but I'm really glad it gets to be here. Congratulations!",
          'Congratulations on your new home, dear friend. May you be as happy in it as you deserve.',
          'I want the full tour. Closets included. Tell me every plan you have for every room.',
          'You never have to clean up before I come over, at this address or any other.',
          "If you need someone to hold the other end of a shelf or say whether a picture's straight, you know who to ask.",
          "Look at you, with your own front door! I'm so proud of you, my friend.",
          "Here's to a new place for the same long talks we've always had.",
        ],
      },
      {
        label: 'Card messages',
        messages: [
          'Warmest congratulations on your new home, with best wishes for a bright future there.',
          "Thank you for opening your doors to us so soon after the move. It's a pleasure to help warm the house.",
          "Here's a little something for the new place, with lots of love for the people who live in it.",
          "Welcome to the neighborhood! It's nice to see the lights on in your windows. May you be very happy here.",
          "I'm sorry to miss the housewarming. I'd love to come see the place once you've caught your breath.",
          'Please accept our congratulations on your move. We trust that your new home will bring you many years of enjoyment.',
          "Your first home! You'll remember this one all your life. Enjoy every little thing about it.",
          'I wanted there to be something other than a bill in your new mailbox. Congratulations!',
        ],
      },
      {
        label: 'Blessings',
        messages: [
          'May God bless this home and watch over all who come and go through its door.',
          'May your roof be sound, your rooms be warm and your table never lack for company.',
          'Peace to this house, and health and happiness to everyone who lives in it.',
          "May you find rest here when you're tired, shelter when life is hard and someone to share the good news with.",
          'Bless these walls with laughter. Bless these nights with sleep. Bless this home with love.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Housewarming card etiquette: do's & don'ts",
      dos: [
        'Congratulate them first, then wish them comfort or happiness.',
        'Mention the fresh start.',
        'Add a personal note if you know them well.',
        'Feel free to keep it to a line or two.',
      ],
      donts: [
        "Criticize the home's size, style or location.",
        'Joke about the price, the rent or the mortgage.',
        'Write only about the house and forget the people.',
        'Leave the card empty.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful housewarming gift ideas',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'Bread and salt',
          text: 'In many traditions, they stand for a home that never goes hungry and a life with flavor.',
          tag: 'Easy',
        },
        {
          title: 'A personalized doormat',
          text: "Check how they'd like their name to appear before you order.",
          tag: 'Easy',
        },
        {
          title: 'An indoor plant',
          text: "Bring it already potted, and pick one that's safe for any pets.",
          tag: 'Easy',
        },
        {
          title: 'A tool kit',
          text: 'Put together a tape measure, a screwdriver, a small level and picture hooks.',
          tag: 'Medium',
        },
        {
          title: 'A basket of local goods',
          text: 'Shop in their new neighborhood, and note where each thing came from.',
          tag: 'Medium',
        },
        {
          title: 'A print of the new address',
          text: 'Keep it small, so it fits on whichever wall is left.',
          tag: 'Easy',
        },
        {
          title: 'Candles or a diffuser',
          text: 'Go for a light scent unless you know what they like.',
          tag: 'Easy',
        },
        {
          title: 'A home-cooked meal',
          text: 'Bring it over with plates and forks, in case theirs are still packed.',
          tag: 'Medium',
        },
      ],
    },
    {
      heading: 'How to write a great housewarming message',
      body: `
        **Celebrate the milestone.** A rented studio deserves congratulations as much as a house does.

        **Wish the people comfort.** Write about how you'd like them to feel there.

        **Keep the humor friendly.** Boxes and mystery light switches are safe subjects.

        **Add something useful.** Pair your words with a gift they can use in the first week.`,
    },
    {
      kind: 'offer',
      heading: 'Remember every home milestone',
      text: 'Use Tivalune to remember move-in dates, anniversaries, birthdays, and all the moments that turn a place into a life.',
      points: [
        'Save important dates once',
        'Start from free message templates',
        'Get an email reminder before each date',
      ],
      signup: { label: 'Sign up free' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/reunion-messages', 'Reunion Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/birthday-reminder-app', 'Birthday Reminder App'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
        ['/blog/what-to-write-in-a-housewarming-card', 'Housewarming Card Guide'],
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a housewarming card?',
      a: "Congratulate them on the move and wish them happiness there. If you've seen the place, name one thing you liked.",
    },
    {
      q: 'What are some short housewarming messages?',
      a: 'Try "Happy housewarming!", "Best wishes at your new address." or "Settle in and make it your own."',
    },
    {
      q: 'Can housewarming wishes be funny?',
      a: 'Yes, as long as the joke is about moving rather than the home they chose. If the move followed a loss or a breakup, a plain, warm wish is kinder.',
    },
    {
      q: 'What is a good blessing for a new home?',
      a: '"Peace to this house, and health and happiness to everyone who lives in it" suits any household. Choose a religious one if you know it reflects their faith.',
    },
    {
      q: 'When do you give a housewarming card?',
      a: 'Bring it to the party or on your first visit. If you live far away, mail it in the first month or two.',
    },
  ],
} satisfies Page;
