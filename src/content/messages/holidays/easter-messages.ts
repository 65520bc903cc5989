/*
 * Holds the Easter page as data: search and sharing text, a filterable list of messages in
 * labelled groups, advice and fact cards, and questions. Two values feed the changing parts. The
 * message count is looked up by the page's address at load and is written into the titles,
 * descriptions, introduction and one answer, while the year and date of Easter come in later as
 * arguments to small functions. Text that needs the year is therefore a function, and text that
 * needs no more than the count is a finished string. The length bounds are exported separately as
 * `plan`.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * The constants below build on each other from here, so their order matters: `count` needs `path`,
 * and `description` needs `count` the moment it's evaluated. Moving either above what it reads
 * would throw a ReferenceError when the module loads. The same value is also the link of the last
 * breadcrumb.
 */
const path = '/easter-messages';
/**
 * The number isn't taken from the groups further down, so adding or removing a message there
 * doesn't change it. The groups now hold 5 + 5 + 6 + 6 + 6 + 4 + 5 + 5 + 4 + 6 = 52 messages, and
 * the entry in `pageCounts` has to agree for the page to tell the truth about itself. An address
 * with no entry would put the word "undefined" into each string that uses the count.
 */
const count = pageCounts[path];
/**
 * A function because the year isn't known when the module loads, unlike the count, which is
 * already fixed. With a count of 52 and the year 2026 it gives "52 Happy Easter Messages & Wishes
 * for 2026". Both the document title and the structured page name call it, so a change of wording
 * reaches the two together and they can't drift apart.
 */
const titleFor = (year: number) => `${count} Happy Easter Messages & Wishes for ${year}`;
/**
 * Built once at load, since it names no year. It goes unchanged into both `head.description` and
 * the object returned by `webPage`, which keeps the two identical; the social description has its
 * own, shorter wording and must be edited separately. The `&` is a bare character and not an HTML
 * entity, so escaping is left to the code that writes the markup.
 */
const description = `${count} Happy Easter messages for family, friends, kids, coworkers & more. Religious, funny, and heartfelt wishes. Copy and send your favorite Easter greeting free!`;

/**
 * The lower bound leaves no slack. "Hopping by to say happy Easter! 🐰" is the shortest message, at
 * 33 code points: 31 for the words and punctuation, one space and one emoji. JavaScript's `length`
 * gives 34 for it, because that emoji takes two UTF-16 units. Cutting even two characters from it
 * would go under 33 by either measure, so a shorter greeting means lowering `min` as well.
 */
export const plan: Plan = {
  characters: { min: 33, max: 143 },
};

/**
 * The strings in `blocks` mark positions among the objects: the text for 'messages' is in
 * `filter.groups`, and the text for 'faq' is in `faq`. In the jump label, `{n}` is literal text,
 * since quoted strings don't interpolate, so it must stay exactly as written for its reader to
 * replace. The `faq` entry about the date is a function because Easter moves, from April 5 in 2026
 * to March 28 in 2027. It writes the year itself and asks `formatDateKey` for 'monthDay', so
 * `year` and `date` must describe the same Easter.
 */
export default {
  path,
  holiday: 'easter',
  head: {
    // Takes the year out of the holiday object it's given and adds the site name after a bar. The
    // suffix belongs here and not in `titleFor`, because the structured page name uses the same
    // title without it. For 2026 and a count of 52 the result is "52 Happy Easter Messages &
    // Wishes for 2026" followed by the bar and the name.
    title: ({ year }) => `${titleFor(year)} | Tivalune`,
    description,
    keywords:
      'easter messages, happy easter wishes, easter greetings, easter card messages, happy easter messages, easter wishes for friends, easter messages for family, funny easter messages, religious easter messages, what to write in an easter card, happy easter greetings',
    social: {
      description: `Find the right Easter message for family, friends, kids, coworkers & more. ${count} religious, funny, and heartfelt wishes.`,
    },
    // The parentheses around the braces are needed: without them the arrow function would read `{`
    // as the start of a body, and the object would not be returned. This one is a function for the
    // sake of `name`, which carries the year; `description` is the shared constant and comes out
    // the same for each year.
    webPage: ({ year }) => ({ name: titleFor(year), description }),
    graph: true,
    faqLast: true,
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Easter Messages', to: path },
  ],
  hero: {
    h1: 'Easter Messages',
    lead: `${count} Happy Easter messages for family, friends, kids, coworkers, and everyone you care about. Find the right words to celebrate spring and renewal.`,
    jump: { label: 'Browse {n} messages' },
    share: 'Easter Messages',
  },
  filter: {
    mode: 'filter',
    anchor: 'message-list',
    counts: 'all',
    favorites: { key: 'easter-messages', chip: 'last', coupling: 'exclusive' },
    groups: [
      {
        label: 'General',
        messages: [
          'Wishing you and your loved ones a very happy Easter, filled with peace, joy, and all the blessings of spring. 🌷',
          'Happy Easter! Hope the sun comes out, the day goes slowly, and you get to spend some of it outside. ☀️',
          "Whether today means church, a big table, or a quiet Sunday to yourself, I hope it's just what you need. Happy Easter. 🐣",
          'Please accept our warm greetings this Easter, along with every good wish for the season ahead. 💐',
          'Happy Easter! However you spend the day, may it be slow and sunny, with nowhere you have to rush off to. 🐰',
        ],
      },
      {
        label: 'For family',
        messages: [
          'Happy Easter to my wonderful family. May our home be blessed with love and togetherness, today and always. 🏡💛',
          'Every Easter I remember has you in it somewhere. Thank you for making the day feel the way it does. 🌷',
          'I wish I could be at the table with you today. Pass the phone around so I can say happy Easter to everyone! 📞🐣',
          'From our branch of the family to yours, a very happy Easter, with big hugs for everyone, tall and small. 🌳',
          "One nice Easter picture with all of us looking at the camera. That's my only wish. Love you all either way! 📸",
        ],
      },
      {
        label: 'For friends',
        messages: [
          'Warmest Easter wishes to a dear friend. May the season bring you as much happiness as you bring to others. 🌼',
          "Happy Easter! We made it through the winter, and you're a big part of how I did. Thanks, friend. 🌱",
          "The evenings are getting lighter, so we're out of excuses. Happy Easter, and let's see each other soon! 🌤️",
          'Easter is mostly a family day, which is exactly why you came to mind. Have a happy one, my friend. 🐣',
          "Happy Easter to a faraway friend! Tell me what's blooming where you are. I'd love to picture your spring. 💌",
          "Have the best Easter! Tell your family I said hi, and tell me everything once they've all gone home. 🐰",
        ],
      },
      {
        label: 'Religious',
        messages: [
          'Christ is risen! He is risen indeed! May the joy of the Resurrection fill your heart and your home. ✝️',
          '"He is not here: for he is risen, as he said" (Matthew 28:6). Rejoicing with you this Easter morning. 🌅',
          'May the peace of our risen Lord be with you and your family throughout this holy season and all the year. 🕊️',
          'The stone is rolled away, and the tomb is empty. I never get tired of hearing it. Alleluia, and happy Easter! 🙌',
          "As I thank God for His Son this Easter, I'm also thanking Him for you and for the faith we share. 🙏",
          'If this year has felt more like Good Friday than Easter, I pray that the risen Christ meets you right where you are. 🕯️',
        ],
      },
      {
        label: 'For kids',
        messages: [
          'Happy Easter, sweetheart! May your basket be full of treats and your day be full of fun. 🧺🐰',
          'Happy Easter, kiddo! If I could decorate an egg just for you, it would have every color and extra glitter. 🐣',
          'Attention, egg detective: look high, look low, and always check behind the flowerpot. Good luck! 🔍🥚',
          'How does the Easter Bunny keep his fur so neat? With a hare brush! Have a very silly Easter. 🐰😄',
          'I love you more than all the jelly beans in all the baskets in the whole wide world. Even the red ones. 🍬',
          "Happy first Easter, little chick! You're too small for the candy, so you'll be getting extra kisses. 🐥",
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Happy Easter! May you find exactly as many eggs as were hidden, and not one more sometime in July. 🥚😅',
          "Happy Easter! I tried not putting all my eggs in one basket, and now I'm carrying six baskets. 🥚",
          "It's the one day a year we tell children to go ahead and eat whatever they find in the yard. Enjoy! 🐰",
          "Happy Easter! I've been told the egg hunt is for the children, and I'm trying not to take it personally. 🧺",
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'Happy Easter, my love. You fill my life with joy, and I cherish every season I spend with you. 💕',
          "You know that first warm day, when everyone takes off their coat and smiles? That's how I feel when you walk in. 🌷",
          'Everyone else can go hunt for things today. I found what I was looking for. Happy Easter, darling. ❤️',
          'All I want this Easter is a slow morning, a walk somewhere green, and your hand in mine. 🌿💛',
          "I'd give you the best thing in my Easter basket without even being asked. That's how serious this is. 🐰😘",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "May Easter renew your hope, lift your spirit, and remind you that it's never too late to begin again. 🌅",
          'All winter the bulbs looked like nothing was happening. Give yourself the same patience. Happy Easter. 🌷',
          "Here's to opening the windows, letting go of an old worry or two, and making room for something good. 🦋",
          "This Easter, I wish you the courage to plant something, even if you can't be sure yet how it'll grow. 🌱",
          "There's a little more daylight every day now. May it be that way for you in other things, too. Happy Easter. ☀️",
        ],
      },
      {
        label: 'For coworkers',
        messages: [
          'Best wishes to you and your family for a happy Easter and a pleasant, restful spring weekend. 🌷',
          'Happy Easter, team! Thanks for all your hard work lately. Go enjoy the weekend, and leave the inbox be. 🐣',
          "If you're celebrating, happy Easter! If not, I hope you have a great weekend and good weather for it. 🌼",
          "Have a wonderful Easter! Should you end up with too much candy, I'm available to help with the backlog. 🍬",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Easter blessings to you and yours! 🌷',
          'Happy Easter, with lots of love from me. 💛',
          'Sunshine and chocolate to you today! 🍫',
          'Hopping by to say happy Easter! 🐰',
          'Peace and joy this Easter morning. 🕊️',
          'Have a bright and beautiful Easter Sunday! 🌼',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    { kind: 'signup', source: 'easter' },
    {
      kind: 'dos',
      heading: 'Easter message etiquette',
      labels: ["Do's", "Don'ts"],
      dos: [
        "Match the message to what the day means to them, whether that's worship, family time or spring.",
        'Mail cards a week ahead, and text on Sunday morning.',
        'Check the date for Orthodox friends, whose Easter often falls later.',
        'Remember anyone who is spending the day alone.',
      ],
      donts: [
        "Don't assume that everyone celebrates Easter.",
        "Don't send a cheerful greeting on Good Friday, a solemn day for Christians.",
        "Don't joke about the religious side of the holiday.",
        "Don't give away the Easter Bunny in a card that a child will read.",
      ],
    },
    {
      kind: 'cards',
      heading: 'Easter gift ideas',
      items: [
        {
          title: 'Gourmet Easter basket',
          text: 'Fill one for a grown-up with good chocolate, jam, cheese or tea.',
          tag: 'Medium',
        },
        {
          title: 'Spring flowers',
          text: 'Bring a bright bunch or a potted plant. Skip lilies for a home with a cat: every part is poisonous to cats.',
          tag: 'Easy',
        },
        {
          title: 'Easter brunch invitation',
          text: 'Make room for someone whose family is far away. Ask about church times before you set the hour.',
          tag: 'Medium',
        },
        {
          title: 'Personalized decorative egg',
          text: 'Paint a wooden or ceramic egg with their name and the year, to be brought out every spring.',
          tag: 'Medium',
        },
        {
          title: 'Spring planting kit',
          text: "A pot, some soil and a packet of seeds. Sunflowers sprout quickly enough to hold a child's interest.",
          tag: 'Easy',
        },
        {
          title: 'Donation in their name',
          text: 'Give to their church or a local food bank, and mention it in your card.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Beloved Easter traditions',
      items: [
        {
          emoji: '🧺',
          title: 'Egg hunts',
          text: 'Adults hide the eggs and children race to find them. Giving each child a color keeps it fair for the smallest.',
        },
        {
          emoji: '🎨',
          title: 'Decorating eggs',
          text: 'Methods range from food coloring in a cup to the intricate wax patterns of Ukrainian pysanky.',
        },
        {
          emoji: '🍽️',
          title: 'Easter brunch',
          text: 'Many families mark the end of Lent with ham or lamb, eggs and sweet breads.',
        },
        {
          emoji: '🌳',
          title: 'A spring walk',
          text: 'After the meal, everyone heads outside to see what has come into bloom.',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Fascinating Easter facts',
      items: [
        {
          emoji: '🍬',
          title: 'Jelly beans',
          text: 'They became an American Easter basket staple in the twentieth century, probably because they look like little eggs.',
        },
        {
          emoji: '🥚',
          title: 'Dyed eggs',
          text: 'In the Orthodox tradition, eggs are dyed red to stand for the blood of Christ.',
        },
        {
          emoji: '🐰',
          title: 'A German hare',
          text: 'The Easter Bunny came to America with German immigrants, whose children made nests for the egg-bringing Osterhase.',
        },
        {
          emoji: '🌷',
          title: 'A spring celebration',
          text: 'Easter owes its chicks and blossoms to the northern spring, though in Australia it arrives in the fall.',
        },
      ],
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: 'What should I write in an Easter card?',
      a: `Start with an Easter greeting, then add a wish that suits the person: a blessing, a joke or a line about spring. Any of the ${count} messages on this page is ready to copy.`,
    },
    ({ year, date }) => ({
      q: `When is Easter ${year}?`,
      a: `In ${year}, Easter Sunday is ${formatDateKey(date, 'monthDay')}. The feast moves every year, falling on the first Sunday after the first full moon following the spring equinox. Send your greetings a few days early so they arrive in time.`,
    }),
    {
      q: 'Is it okay to say "Happy Easter" to everyone?',
      a: 'Most people take it kindly, but it is a Christian holiday. For someone who doesn\'t celebrate it, or if you aren\'t sure, try "Happy spring!" or "Have a wonderful weekend."',
    },
    {
      q: 'How do I make an Easter message personal?',
      a: 'Use their name and mention something you associate with their Easter, such as a dish they always make or a year you spent it together.',
    },
    {
      q: 'Can I send Easter greetings with Tivalune?',
      a: "Yes. Easter moves every year, so save this year's date and you'll get an email the day before. Reminders and message templates are both part of Tivalune, and nothing goes to anyone until you click Send.",
    },
  ],
} satisfies Page;
