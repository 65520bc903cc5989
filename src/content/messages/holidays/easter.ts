/*
 * Supplies the wording and layout data of the Easter page as one default-exported object, together
 * with a small exported plan that describes the limits of its messages. Values that stay the same
 * for the life of the module are built once on load, with the message count looked up by the page
 * path and placed into the text. Wording that depends on the calendar is left as functions, which
 * receive the year, and in some places the date, from whoever reads the object. Nothing here
 * fetches, stores or changes anything, so each function gives the same text for the same inputs as
 * long as formatDateKey does.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * One constant feeds three places: the key for the count lookup, the path field of the page and
 * the target of the breadcrumb. Changing it here moves all three together, but pageCounts then
 * needs an entry under the new key. It has to stay above count, because count reads it while the
 * module is loading.
 */
const path = '/easter';
/**
 * The number is looked up, not added up from the groups below, so editing a message list does not
 * alter it within this module. It is read once at load and then reused in the description, the
 * social texts, the hero lead, the jump label and one FAQ answer, which is why those places agree
 * with each other. A key without an entry would give undefined, and the template strings would
 * print that word, as in "undefined Easter messages".
 */
const count = pageCounts[path];

/**
 * The bounds hold for the message strings exactly as written, with the token [name] counted as six
 * characters. The shortest one, "Easter hugs, [name]. Enjoy the day!", comes to exactly 35, so
 * cutting a single character from it would break the minimum. At the other end, the message about
 * being grateful for a friend has 126 characters and leaves 27 spare. A message that brings in a
 * different bracketed token needs that token added to placeholders, since [name] is the one token
 * the lists use now.
 */
export const plan: Plan = {
  characters: { min: 35, max: 153 },
  placeholders: ['[name]'],
};

/**
 * The satisfies check at the end tests the object against Page while keeping its own narrower
 * type, and it also gives the destructured parameters such as year and date their types. In
 * blocks, bare strings stand beside full objects: 'messages' and 'faq' carry no content in place,
 * while the message groups and questions sit under filter and faq. The first FAQ entry is a
 * function because its question needs the year and its answer the date; the other entries are
 * plain objects. A new entry that mentions either value has to take the function form too.
 */
export default {
  path,
  holiday: 'easter',
  head: {
    // The year arrives at call time, so the title needs no yearly edit: 2026 gives "Easter
    // Messages, Wishes & Traditions (2026) | Tivalune". Writing a year into the string would leave
    // it out of step with the heading and the FAQ, which take theirs the same way.
    title: ({ year }) => `Easter Messages, Wishes & Traditions (${year}) | Tivalune`,
    // Two kinds of value meet in this string: count was fixed when the module loaded, while year
    // and date come with the call. The two must belong together, because the sentence pairs them
    // and nothing here checks that the date falls in that year. The date goes through
    // formatDateKey in its 'monthDay' form, as the year already stands just before it; the FAQ
    // answer asks for the 'long' form of the same date.
    description: ({ year, date }) =>
      `${count} Easter messages for family, friends, kids, coworkers + fun Easter traditions. Copy ready-to-send wishes. Easter ${year} is ${formatDateKey(date, 'monthDay')}.`,
    // This is a function for the sake of a single term, "easter" followed by the year; the other
    // terms are fixed. The terms form one string separated by commas, so a comma inside a new term
    // would split it in two.
    keywords: ({ year }) =>
      `easter messages, easter wishes, easter greetings, easter ${year}, easter card messages, easter messages for family, easter messages for friends, funny easter messages, religious easter messages, easter traditions, easter egg hunt ideas`,
    // One call returns the whole social object, so its title and description are built from the
    // same year and date. The wording is separate from the head title and description above, and a
    // change to those does not carry over. The nested twitter description is shorter and uses
    // count alone, without the year or the date, so it reads the same every year. The parentheses
    // around the braces make this an object; without them the braces would open a function body.
    social: ({ year, date }) => ({
      title: `Easter Messages & Wishes ${year} | Tivalune`,
      description: `${count} Easter messages for every recipient + fun traditions. Easter ${year} is ${formatDateKey(date, 'monthDay')}.`,
      twitter: { description: `${count} Easter messages + traditions. Copy one.` },
    }),
  },
  crumbs: [{ label: 'Easter Messages', to: path }],
  hero: {
    emoji: '🐰',
    // Only the heading of the hero varies with the year, giving "Easter 2026" for 2026. The lead
    // and the jump label next to it are finished strings, built at load with count already in
    // them, so they cannot mention the year unless they become functions as well.
    h1: ({ year }) => `Easter ${year}`,
    lead: `${count} Easter messages for family, friends, kids & more, plus fun traditions to try.`,
    countdown: { name: 'Easter', today: 'Happy Easter!', dated: true },
    jump: { label: `Browse ${count} messages ↓` },
  },
  filter: {
    mode: 'filter',
    anchor: 'easter-message-list',
    counts: 'all',
    intro: {
      heading: 'Easter messages & wishes',
      text: 'Choose a category, find the right message, and copy it instantly. Writing a card? See [what to write in an Easter card](/blog/what-to-write-in-an-easter-card).',
    },
    groups: [
      {
        label: 'For family',
        messages: [
          'Happy Easter to all of you, with love and best wishes for a bright and healthy spring.',
          'Mom and Dad, I know now how much work went into the Easters I remember. Thank you for every one of them.',
          "Wherever each of us ends up this Easter Sunday, I'm happy I belong to this family.",
          'Happy Easter, [name]! No one else remembers our childhood quite the way you do. I love having you to compare notes with.',
          'From our home to yours, may Easter bring peace to your household and joy to everyone in it.',
          'Happy Easter, everyone! Send pictures, please. I want to see every outfit, especially the ones worn under protest.',
        ],
      },
      {
        label: 'For friends',
        messages: [
          'Happy Easter, [name]! Wishing you and the people you love a beautiful Sunday together.',
          "You're a good egg, and Easter seems like the right time to put that in writing.",
          "Happy Easter! We made it through another winter. Let's get outside and catch up soon.",
          'Warm Easter greetings to a dear friend, with thanks for your kindness in every season.',
          "Holidays make me think about who I'm grateful for, and I never get far down the list before I reach you. Happy Easter, [name].",
          "It's been too long, and Easter is as good an excuse as any to say hello. How are you?",
        ],
      },
      {
        label: 'For kids',
        messages: [
          "Happy Easter, [name]! Look high, look low, and don't forget to look behind things!",
          "Hop, hop, hooray, it's Easter Day! Have lots of fun and a basket full of surprises.",
          'How does the Easter Bunny stay in shape? Lots of eggs-ercise! Happy Easter, kiddo.',
          "You're sweeter than jelly beans and more fun than a whole field of bunnies. Happy Easter, [name]!",
          'A big Easter hug for a very special kid. Can you show me your highest bunny hop?',
        ],
      },
      {
        label: 'Religious',
        messages: [
          'Christ the Lord is risen today! May the joy of the resurrection fill your home this Easter.',
          '"He is not here: for he is risen, as he said" (Matthew 28:6). A blessed Easter to you and your family.',
          'Christ is risen! Truly He is risen! Wishing you a radiant Pascha and peace in the days that follow.',
          "The tomb is empty, and that changes everything. I'm thankful to share that hope with you, [name]. Happy Easter.",
          'May the risen Lord meet you this Easter as He met Mary in the garden, and call you by name.',
          'Alleluia! After the long weeks of Lent, may Easter morning and the news of the resurrection make your heart glad.',
        ],
      },
      {
        label: 'Non-religious',
        messages: [
          'Happy Easter! Wishing you open windows, longer evenings and the first really warm day of spring.',
          "However you're spending the long weekend, may it be slow and sunny. Happy Easter!",
          "Everything's starting to grow again, and it's hard not to feel hopeful. Happy Easter, and happy spring.",
          'With best wishes for a restful Easter weekend and a spring full of fresh starts.',
          "Here's to tulips, birdsong and putting the heavy coat away. Enjoy every minute of the long weekend!",
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Happy Easter! I had a chocolate bunny for you, but there was an incident involving the ears, and then the rest.',
          'May the number of Easter eggs found match the number of Easter eggs hidden. Otherwise, see you in July.',
          "Happy Easter! I spend all year looking for things I put somewhere, so it's nice to see it recognized as a sport.",
          'A rabbit, delivering eggs, on a date set by the moon. I have no further questions. Happy Easter!',
        ],
      },
      {
        label: 'Heartfelt',
        messages: [
          "This first Easter without someone you love may be very hard. I'm thinking of you, and there's no need to answer.",
          'Thank you for working this Easter while the rest of us have the day off. It matters, and so do you.',
          "It's been a heavy year for you, [name]. I'm wishing you a gentle Easter, with nothing asked of you.",
          'You were there for me when I needed someone, and this Easter I want you to know I remember it.',
          "If Easter feels a little quiet this year, call me. I'd love to hear your voice, and we can talk about anything or nothing.",
          'Thank you for all you do to bring people together at Easter. We feel the love that goes into it.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'A very happy Easter to you and yours!',
          'Easter hugs, [name]. Enjoy the day!',
          'Peace, joy and sunshine to you this Easter.',
          'Hopping by to wish you a happy Easter!',
          'Thinking of you with love this Easter morning.',
        ],
      },
      {
        label: 'For coworkers',
        messages: [
          "Happy Easter, [name]! Enjoy the weekend. Nothing here is so urgent that it can't wait for you.",
          'Wishing you and your family a pleasant Easter, with thanks for all your good work this year.',
          'Happy Easter to everyone who celebrates, and a relaxing weekend to the whole team.',
          "You make the workweek easier, so you've more than earned a peaceful Easter. Have a great one!",
          'May the only thing you have to search for this Easter be eggs. No files, no old emails.',
        ],
      },
      {
        label: 'For grandparents',
        messages: [
          'Happy Easter, Grandma and Grandpa! Wishing you good health and a day full of love.',
          'When I think of Easter, I think of you, Grandma. You have a way of making a holiday feel like one.',
          "Happy Easter, Grandpa! What was it like when you were a boy? I'd really like to hear about it.",
          'To my dear grandparents at Easter, with love and gratitude for all you have given our family.',
          "I may have outgrown the basket, but I'll never outgrow an Easter hug from you. Love you so much.",
        ],
      },
      {
        label: 'For partner',
        messages: [
          'Happy Easter, [name]. I put all my eggs in one basket with you, and I have no regrets.',
          "Another spring with you is all I could ask for. Happy Easter, my love, and here's to many more.",
          "Whatever else Easter Sunday brings, let's keep one quiet hour of it for the two of us.",
          "I love the little traditions we're making together, even the accidental ones. Happy Easter, [name].",
          'To my sweetheart at Easter: you make every season brighter, and I love you dearly.',
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      text: "🔔 Easter moves each year. Save this year's date and Tivalune emails you the day before.",
      signup: { label: 'Set reminder →', source: 'easter_reminder' },
    },
    'messages',
    {
      kind: 'cards',
      heading: 'Easter traditions & activity ideas',
      // The intro is computed per call for its year, while the cards below it are fixed. The
      // filter list and the card tags are tied together by spelling alone: of the eight cards, six
      // carry 'Easy' and two carry 'Medium', and both words appear in the list. 'All ideas'
      // matches no tag, so it is a label of a different kind. A card with a new tag, or a renamed
      // filter entry, needs the matching change on the other side. The later block of tips has
      // neither tags nor a filter, so this pairing does not apply there.
      intro: ({ year }) => `Fun ideas to make Easter ${year} unforgettable for the whole family.`,
      filter: ['All ideas', 'Easy', 'Medium'],
      items: [
        {
          emoji: '🥚',
          title: 'Easter Egg Hunt',
          text: 'Fill plastic eggs with treats, or with clues that lead to a basket. Give each child a color so everyone finds the same number.',
          tag: 'Easy',
        },
        {
          emoji: '🎨',
          title: 'Egg Decorating Party',
          text: 'Boil the eggs the night before and cover the table. Have enough prize categories for everyone to win one.',
          tag: 'Easy',
        },
        {
          emoji: '🥂',
          title: 'Potluck Easter Brunch',
          text: 'Everyone brings a dish. Keep a shared list, and ask about allergies when you invite people.',
          tag: 'Medium',
        },
        {
          emoji: '🏁',
          title: 'Egg Rolling Race',
          text: 'Mark two lines on the lawn and push hard-boiled eggs from one to the other with long spoons.',
          tag: 'Easy',
        },
        {
          emoji: '🧁',
          title: 'Baking With the Kids',
          text: 'Make hot cross buns or bunny cookies. Measure ahead of time and let the children shape and decorate.',
          tag: 'Medium',
        },
        {
          emoji: '🌱',
          title: 'Plant a Spring Garden',
          text: 'A few pots will do. Radishes and peas come up quickly and can handle cool weather.',
          tag: 'Easy',
        },
        {
          emoji: '🎬',
          title: 'Easter Movie Afternoon',
          text: 'Let the youngest pick one movie and the oldest another. It makes a good backup plan for rain.',
          tag: 'Easy',
        },
        {
          emoji: '🌅',
          title: 'Sunrise Service or Walk',
          text: 'Many churches meet outdoors at dawn. If church is not your thing, take an early walk and watch the sun come up.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Tips for a meaningful Easter',
      items: [
        {
          emoji: '📝',
          title: 'Write It by Hand',
          text: 'Add two lines of your own to the card, and mail it a week ahead.',
        },
        {
          emoji: '📱',
          title: 'Put the Phone Away',
          text: 'Take the family photo before Easter dinner, then leave the phones off the table.',
        },
        {
          emoji: '🤲',
          title: 'Give Something Back',
          text: "Volunteer for a morning, donate Easter baskets or look in on a neighbor who's alone.",
        },
        {
          emoji: '🌿',
          title: 'Start a Tradition',
          text: 'Choose something easy enough to repeat every year, like the same walk or a photo in the same spot.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/st-patricks-day', "St. Patrick's Day"],
        ['/mothers-day', "Mother's Day"],
        ['/fathers-day', "Father's Day"],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/anniversary-gifts', 'Anniversary Gifts'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/age-calculator', 'Age Calculator'],
        ['/graduation', 'Graduation'],
        ['/passover', 'Passover'],
        ['/holi', 'Holi'],
        ['/templates', 'Greeting Templates'],
        ['/greeting-generator', 'Greeting Generator'],
      ],
    },
    'related',
  ],
  faq: [
    ({ year, date }) => ({
      q: `When is Easter ${year}?`,
      a: `Easter ${year} falls on ${formatDateKey(date, 'long')}. The date changes every year because it follows the lunar calendar: Easter is the first Sunday after the first full moon after the spring equinox.`,
    }),
    {
      q: 'What should I write in an Easter card?',
      a: `Pick the tone that suits the reader: religious ("He is risen! A blessed Easter to you"), heartfelt ("I'm thankful for you this Easter") or lighthearted ("Save me a jelly bean"). For more, see the ${count} messages on this page, organized by recipient.`,
    },
    {
      q: 'What are some fun Easter traditions for families?',
      a: 'Many families hunt for eggs, decorate them and share a brunch. You could also race eggs across the lawn, bake, plant a garden, watch a movie or get up for the sunrise.',
    },
    {
      q: "What can I say for Easter if I'm not religious?",
      a: 'Write about spring: renewal, hope, new beginnings and time together. "Wishing you a bright start to spring" and "Enjoy the weekend with your favorite people" suit almost anyone.',
    },
    {
      q: 'How can I make Easter special for children?',
      a: 'Match the egg hunt to their age, with eggs in plain sight for toddlers and clues for older kids. Decorate eggs or bake together, lay a trail of paper bunny footprints to the baskets, and let them invent one tradition of their own.',
    },
  ],
} satisfies Page;
