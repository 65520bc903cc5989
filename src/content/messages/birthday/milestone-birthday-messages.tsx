/*
 * Holds the content of one page of birthday messages as plain data, plus a small component shown
 * with its message tabs. The default export describes the page from its head to its FAQ, and the
 * named plan states the limits its messages must keep. The two are separate exports, and
 * content.test.ts compares them for each page. Four constants feed the object so that repeated
 * strings stay equal. Data flows one way: nothing here changes the object after it is built, and
 * StartHere gets the current group through its props instead of reading the object.
 */
import { StartHereBox } from '../../../components/public/messages/StartHereBox.tsx';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import type { OwnBlockProps, Page, Plan } from '../page.ts';

/**
 * Used for the page's own path and for the last breadcrumb, so the two can't drift apart. The test
 * for this folder also expects the file name to contain this path followed by ".ts", which
 * "milestone-birthday-messages.tsx" does, and expects the route table to have it as a key.
 * Renaming the page therefore means changing the path, the file name and the route together.
 */
const path = '/milestone-birthday-messages';
/**
 * Appears in the head title, the breadcrumb, the h1 and the share text, so one edit changes all
 * four. The title adds its own ending, which gives "Milestone Birthday Messages: 30th, 40th, 50th,
 * 60th + More". Keep it short enough to read well as a breadcrumb and with that ending.
 */
const name = 'Milestone Birthday Messages';
/**
 * The gift cards' filter compares tags with chips, so both sides use this constant and the one
 * below. The chip needs an object with a label and a tag because its short text, "Easy", differs
 * from the full tag on the cards, "Easy effort". A tag typed by hand with another spelling would
 * no longer equal the one on the chip.
 */
const easy = 'Easy effort';
/**
 * Four of the eight gift ideas carry this tag and four the easy one. The colored circle on each
 * card is a separate literal, yellow for this tag and green for the other, so changing a card's
 * effort means changing both its tag and its emoji.
 */
const medium = 'Medium effort';

/**
 * The length limits are inclusive, because the test rejects only lengths below min or above max:
 * "Sixteen looks great on you." has 27 characters and passes against 25. Placeholders are compared
 * as a set in both directions. A new bracketed text in a message must be added here, and an entry
 * that no message uses any more must go. The one entry is used by a single message in the "Funny
 * milestone" group, so removing that message means removing the entry too.
 */
export const plan: Plan = {
  characters: { min: 25, max: 220 },
  placeholders: ['[insert impressive number]'],
};

/**
 * The value of defaultTab has to repeat one group's label exactly, here "30th birthday", so rename
 * both together. Groups run by age, with the jokes for any age last. That also keeps the bracketed
 * message away from the start, since the test wants the page's first message to be ready to send.
 * In blocks, the strings "messages" and "faq" mark where content kept in other fields goes, so
 * moving a string moves that part of the page. Using satisfies checks the object against Page
 * without widening its own inferred type.
 */
export default {
  path,
  head: {
    title: `${name}: 30th, 40th, 50th, 60th + More`,
    description:
      'Find the right milestone birthday message for every age: 13, 16, 18, 21, 30, 40, 50, 60, and 70th birthdays. Heartfelt, funny, and short messages for every milestone.',
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: name, to: path },
  ],
  hero: {
    emoji: '🎉',
    h1: name,
    lead: 'Messages for every milestone, from Sweet 16 to 70th birthdays and beyond.',
    jump: { label: 'Find a message' },
    share: name,
  },
  filter: {
    mode: 'tabs',
    defaultTab: '30th birthday',
    anchor: 'milestone-messages-grid',
    belowChips: StartHere,
    quotes: '""',
    groups: [
      {
        label: '13th birthday',
        messages: [
          'Happy 13th birthday! Wishing you a wonderful start to your teenage years.',
          "It's official: you're a teenager!",
          'Thirteen! I promise to embarrass you only a little today. Happy birthday.',
          "A lot is going to change in the next few years. How much you're loved won't. You can talk to me about any of it, any time. Happy 13th.",
          'Whoever said 13 is unlucky never met you.',
          'Happy 13th! Keep liking the things you like, even if no one else has caught on yet.',
        ],
      },
      {
        label: '16th birthday',
        messages: [
          'Happy Sweet 16! May this year be every bit as special as you are.',
          'Sixteen looks great on you.',
          "Happy 16th! I'd say something cool here, but you'd only have to tell me no one says that anymore.",
          "At sixteen you already have your own mind and a good heart to go with it. It's a joy to watch you work out who you want to be. Happy birthday.",
          "Warmest wishes on your sixteenth birthday, from someone who's very proud of you.",
          'Sixteen candles! Take a deep breath and wish big.',
        ],
      },
      {
        label: '18th birthday',
        messages: [
          'Congratulations on your 18th birthday, and best wishes for everything that lies ahead.',
          "Eighteen! You're officially an adult, and the kids' table has lost a legend.",
          "You don't need a plan for your whole life today. Pick a next step, take it, and ask for help whenever you want it. The rest of us do. Happy 18th!",
          "Happy 18th to the world's newest adult!",
          "I loved knowing you as a kid. I can't wait to know you as a grown-up. Happy eighteenth birthday.",
          'May you go far, and may you always know your way home. Happy 18th.',
        ],
      },
      {
        label: '21st birthday',
        messages: [
          'Wishing you a very happy 21st birthday and a bright future.',
          'Twenty-one! Go show someone your ID just because you can.',
          'Happy 21st! However you celebrate, do it with people who look out for you.',
          'This is a good age to try things. Take the trip, apply for the job, change your mind twice. You have time. Happy 21st birthday!',
          "Twenty-one years in, and you've turned out wonderfully.",
          "Here's to 21 and every door it opens!",
        ],
      },
      {
        label: '30th birthday',
        messages: [
          'Happy 30th birthday! Wishing you a new decade full of love, health and happiness.',
          'Thirty! Congratulations on completing the tutorial.',
          "Forget any list of what you were supposed to have done by thirty. You've become someone people trust and love having around. That's the hard part. Happy birthday.",
          'Welcome to your thirties, where canceled plans count as a gift. Happy birthday!',
          'Your twenties were lucky to have you.',
          'Warm congratulations on your thirtieth birthday, and every success in the years to come.',
        ],
      },
      {
        label: '40th birthday',
        messages: [
          'Wishing you a fabulous 40th birthday, surrounded by the people you love.',
          'Happy 40th! May this be the decade of saying no without giving a reason.',
          "Forty years have made you funnier, kinder and more yourself. I wouldn't trade you for any earlier version. Happy birthday.",
          'The big 4-0! Celebrate accordingly.',
          'So many people lean on you. For your fortieth, lean back and let us take care of things.',
          'Please accept my very best wishes on your fortieth birthday.',
        ],
      },
      {
        label: '50th birthday',
        messages: [
          'Happy 50th birthday! May the years ahead be your happiest yet.',
          'Fifty is the golden one, which sounds about right for you.',
          "If everyone you've helped in fifty years came to your party, we'd need a stadium. I'd be in the front row. Happy birthday!",
          "Fifty cheers for you! I'll start: hooray. The other forty-nine are on their way.",
          "Heartfelt congratulations on fifty years, and on all you've made of them.",
          "Happy 50th! What's something you've always wanted to try? This seems like the year.",
        ],
      },
      {
        label: '60th birthday',
        messages: [
          'Warmest wishes on your 60th birthday for good health and many joyful years.',
          'Sixty, and just getting to the good part!',
          "You've spent sixty years collecting friends, stories and good sense, and you're generous with all three. Thank you. Have a wonderful birthday.",
          "Happy 60th! You've earned the right to do exactly as you please. Start today.",
          "When I picture the kind of sixty I'd want, it looks a lot like yours. Happy birthday.",
          'May your sixties bring you more time for the people and places you love best.',
        ],
      },
      {
        label: '70th birthday',
        messages: [
          'Happy 70th birthday, with love and admiration.',
          'Seventy years! That calls for at least a week of celebrating.',
          "The world has changed so much in seventy years. Your kindness hasn't. Thank you for being someone we can always count on, and happy birthday.",
          "It's an honor to celebrate your seventieth birthday. May the day bring you great joy.",
          "Happy 70th! I know there are stories I haven't heard yet. I'd love to.",
          "Here's to seven decades of you, and to everything you're planning next.",
        ],
      },
      {
        label: 'Funny milestone',
        messages: [
          'Congratulations on turning [insert impressive number]! As you can see, I wrote this just for you.',
          'This birthday only counts as a big one because we have ten fingers. Happy birthday anyway!',
          'A new decade! Same great person, now in a different box on every survey.',
          'Happy milestone birthday! I looked into getting you an actual milestone, but the shipping was outrageous.',
          "Your new age ends in a zero, and zero is nothing, so there's nothing to worry about.",
          "I'm told a birthday this big calls for words of wisdom. Sorry you got me instead.",
          "For safety reasons, this year's candles will be lit in shifts.",
          "It's a personal record! You've never been this age before. Please hold still for the medal.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'What each milestone can mean',
      items: [
        {
          emoji: '🔥',
          tag: 'AT 30',
          title: 'Finding their footing',
          text: 'Thirty invites comparison with friends. Praise who they are and leave out jobs, weddings and houses.',
        },
        {
          emoji: '🧠',
          tag: 'AT 40',
          title: 'Knowing their own mind',
          text: "These can be busy years of looking after other people. Tell them you've noticed how much they carry.",
        },
        {
          emoji: '🌟',
          tag: 'AT 50',
          title: 'Taking stock',
          text: "Fifty is a natural time to look back. Name one difference they've made in your life.",
        },
        {
          emoji: '❤️',
          tag: 'AT 60+',
          title: 'Making time for what matters',
          text: "Don't write only about the past. Ask about their plans, and don't assume they're slowing down.",
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Gift ideas for milestone birthdays',
      filter: ['All', { label: 'Easy', tag: easy }, { label: 'Medium', tag: medium }],
      items: [
        { emoji: '🟡', title: 'A letter from a friend for every decade', tag: medium },
        { emoji: '🟡', title: 'An album with one photo from each year', tag: medium },
        { emoji: '🟢', title: 'A newspaper from the day they were born', tag: easy },
        { emoji: '🟢', title: 'A playlist of the songs they grew up with', tag: easy },
        { emoji: '🟡', title: 'A weekend in a place they keep mentioning', tag: medium },
        { emoji: '🟡', title: 'A visit from someone they miss', tag: medium },
        { emoji: '🟢', title: "A first lesson in something they've wanted to learn", tag: easy },
        { emoji: '🟢', title: 'A donation to a cause they care about', tag: easy },
      ],
    },
    {
      kind: 'offer',
      eyebrow: '🎂',
      heading: 'Never miss a milestone birthday',
      text: 'Tivalune reminds you before every birthday, so you always have time to make it special.',
      signup: { label: 'Start free: set birthday reminders' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'More birthday resources',
      links: [
        ['/blog/how-to-write-the-perfect-birthday-card', 'How to Write a Birthday Card'],
        ['/birthday-quotes', 'Birthday Quotes'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/funny-birthday-wishes', 'Funny Birthday Wishes'],
        ['/graduation', 'Graduation Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/messages', 'All Message Pages'],
        ['/greeting-generator', 'Greeting Generator'],
      ],
    },
  ],
  faq: [
    {
      q: 'Which birthdays count as milestones?',
      a: 'In the US, usually 13, 16, 18 and 21, then every birthday that ends in a zero. Many families have others, such as 15 for a quinceañera, or 65 and 75.',
    },
    {
      q: 'What should I write for a milestone birthday?',
      a: "Look back further than you would in other years. Say what they've meant to you over the time you've known them, give one example, and wish them something for the decade ahead.",
    },
    {
      q: 'Should I mention their age?',
      a: "If it's on the invitation, yes. If they've kept quiet about it, leave the number out, especially at work or in a public post.",
    },
    {
      q: 'Are jokes about getting older okay?',
      a: 'Only if they make those jokes themselves. Even then, joke about the number or the fuss, and leave their health and looks alone.',
    },
    {
      q: 'How early should I plan for a milestone birthday?',
      a: 'Give yourself two weeks for a gift or a card that others sign. If people will have to travel to a party, tell them two or three months ahead.',
    },
  ],
} satisfies Page;

/**
 * Works as a function declaration because those are hoisted: the object above refers to StartHere
 * while the module is still being evaluated. Turned into a const arrow function at this place, it
 * would throw a ReferenceError on import. The group's label and the anchor come in through list,
 * so the box follows whichever group it is given. With groupLabel "30th birthday", for example,
 * browseLabel becomes "Browse 30th birthday", and the same label appears in bold in the text.
 */
function StartHere({ list: { groupLabel, anchor } }: OwnBlockProps) {
  // The element is looked up inside the click handler, not during rendering. Rendering to a string
  // on a server or in a test therefore never touches document, and a click finds the element that
  // is on the page at that moment. If no element has that id, getElementById gives null, which
  // goes on to scrollToTop unchanged.
  return (
    <StartHereBox
      heading="Pick the right message faster"
      browseLabel={`Browse ${groupLabel}`}
      onBrowse={() => scrollToTop(document.getElementById(anchor))}
      generateLabel="Generate a custom birthday message"
    >
      You're viewing <strong>{groupLabel}</strong>. Jump straight to the copy-ready messages below,
      or generate something more personal.
    </StartHereBox>
  );
}
