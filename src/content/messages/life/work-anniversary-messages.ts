/*
 * Assembles the content of the work anniversary page as plain data. Values flow downward: the path
 * selects a count, the count and the imported year form the title, and these are placed in the
 * head, breadcrumbs and hero of the default export. The messages themselves sit in labelled groups
 * under filter, while blocks fixes the order of the page's sections, mixing full objects with bare
 * names such as 'messages' and 'faq'. Everything is evaluated once when the module loads, and no
 * code here changes it afterwards. The plan export stands apart, and the default export does not
 * refer to it.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Serves as the lookup key for the count, as the page's own path and as the target of the last
 * breadcrumb, so those three cannot drift apart. Being a const, it has the literal type rather
 * than string, which lets the compiler check it as one specific key. Two other places repeat the
 * words by hand and do not follow an edit here: favorites.key, which has no leading slash, and the
 * link in the coworker section of the anniversary page. A rename has to consider both.
 */
const path = '/work-anniversary-messages';
/**
 * Looked up by path, not counted from the groups below. Those hold 6 + 6 + 5 + 5 + 5 + 6 + 6 + 9 =
 * 48 messages, and adding one to a group does not by itself change the number used in this module.
 * The value goes into the title and hero.lead. It must be read after path is initialised, because
 * a const cannot be used before its declaration has run. A key without an entry would give
 * undefined, which a template string prints as a word instead of throwing.
 */
const count = pageCounts[path];
/**
 * With a count of 48 and a year of 2030 this reads "48 Work Anniversary Messages for 2030:
 * Heartfelt & Funny". It is used twice: unchanged as head.title, and with the site name after a
 * bar as webPage.name, so an edit here reaches both. The ampersand is a plain character, not an
 * HTML entity. The string is built once at load, so a process that keeps running keeps the year it
 * started with. The visible heading in hero.h1 is separate text and carries neither count nor
 * year.
 */
const title = `${count} Work Anniversary Messages for ${seoYear}: Heartfelt & Funny`;
/**
 * Holds no count or year, so it stays the same when those change. One constant feeds both
 * head.description and webPage.description, which keeps the two identical. The hero.lead text
 * makes nearly the same promise but is its own template with the count in front, so a change of
 * wording or audience has to be made there too. The coworkers, employees and bosses named here
 * each have a matching group in the filter; removing one of those groups would leave this sentence
 * describing messages the page no longer has.
 */
const description =
  'Celebrate employee milestones with the right work anniversary message. Heartfelt, funny, and professional messages for coworkers, employees, and bosses.';

/**
 * The message strings in the groups below all fall inside this range. The shortest have exactly 43
 * characters, such as "With appreciation on your work anniversary.", so cutting even one character
 * from them would go under the minimum. The longest, the twenty-five-year message, has 143 and
 * leaves 14 to spare. Spaces and punctuation count towards these lengths. When adding or rewording
 * a message, measure it against both ends, particularly in the short group, where the texts sit
 * close to the lower limit. No message here contains a bracketed placeholder, and none is
 * declared.
 */
export const plan: Plan = {
  characters: { min: 43, max: 157 },
};

/**
 * satisfies checks this object against Page while keeping its narrower inferred type, so a
 * misspelled key fails at compile time. Order matters in blocks: the list places 'messages' after
 * the offer and before the signup. In the jump label, {n} is literal text, because only ${...}
 * inside backticks is substituted by the language. The gift cards depend on matching strings: each
 * item's tag is 'Easy' or 'Medium', the same two values the filter choices carry, four items
 * apiece, so a new tag needs its own choice. 'All effort levels' has no tag. The second cards
 * block has neither filter nor tags.
 */
export default {
  path,
  occasion: 'workAnniversary',
  head: { title, description, webPage: { name: `${title} | Tivalune`, description }, graph: true },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Work Anniversary Messages', to: path },
  ],
  recent: { title: 'Work Anniversary Messages', emoji: '🏆' },
  hero: {
    emoji: '🏆',
    h1: 'Work Anniversary Messages',
    lead: `${count} heartfelt, funny, and professional messages to celebrate employee milestones, for coworkers, employees, and bosses.`,
    jump: { label: 'Browse {n} messages' },
    share: 'Work Anniversary Messages',
    shareOnPhones: true,
  },
  filter: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'work-anniversary-messages', chip: 'first', coupling: 'separate' },
    empty: 'No messages match this filter.',
    groups: [
      {
        label: 'General',
        messages: [
          'Congratulations on your work anniversary, and best wishes for the year ahead.',
          "Happy work anniversary! This place runs better because you're in it.",
          'Has it really been another year? Time goes fast with good people around. Congratulations!',
          'Please accept our sincere congratulations on your anniversary with the company, along with our thanks for your dedicated service.',
          "Most of what you do gets done without anyone making a speech about it. So here's a short one. You're good at this. Thank you.",
          'Whoever hired you should be feeling pretty proud today. Happy work anniversary!',
        ],
      },
      {
        label: 'For an employee',
        messages: [
          "Thank you for another year of excellent work. We're fortunate to have you on our team.",
          'When I hand something to you, I stop worrying about it. That means more than you know. Happy work anniversary.',
          'On behalf of the whole company, congratulations on your anniversary and thank you for your commitment.',
          "Happy work anniversary! It's been a pleasure watching you grow into this job. Tell me what you'd like to take on next.",
          'You have a choice about where you work, so thank you for choosing us for another year.',
          'I notice the care you put into your work, including the parts no one checks. Congratulations on another year with us.',
        ],
      },
      {
        label: 'For a boss',
        messages: [
          'Congratulations on your work anniversary, and thank you for your leadership and support.',
          'Happy work anniversary! Thanks for trusting me to do my job and being there when I get stuck.',
          'You spend all year recognizing the rest of us. Today the whole team would like to return the favor. Congratulations!',
          "I've learned a great deal from the way you make decisions and the way you treat people. Best wishes on your anniversary.",
          "Happy anniversary, boss! Here's to another year with you in charge.",
        ],
      },
      {
        label: 'For a coworker',
        messages: [
          "Happy work anniversary to the person I'm always relieved to see on the schedule.",
          "Thanks for a year of answering my questions, including the ones I'd already asked. Congrats!",
          "I didn't get to pick my coworkers, but I couldn't have done better if I had. Happy anniversary!",
          "Congratulations on another year! It's a pleasure working alongside you.",
          'The long days are shorter with you here. You pitch in, you share the credit, you make people laugh. Please stay a good while longer.',
        ],
      },
      {
        label: 'Milestone years',
        messages: [
          "One year down! You're officially not the new person anymore. Congratulations on a great start.",
          "Happy fifth work anniversary! It's hard to remember how we did any of this before you came.",
          'Congratulations on ten years of service, and thank you for a decade of work we can all be proud of.',
          'Twenty years! Think of all the people who know how to do this job because you showed them. Congratulations.',
          'In recognition of twenty-five years of loyal service, we offer our deepest thanks. Your contribution will be felt here for a long time to come.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Happy work anniversary! As a reward for all your hard work, there's more of it.",
          'Another year, and only about four hundred password changes. Congratulations!',
          "Happy work anniversary. You can never leave. You're the only one who knows where anything is.",
          'Congratulations on getting through another fifty-two Mondays!',
          "I wanted to get you a gold watch, but it's stuck in approvals. Happy work anniversary!",
          'A whole extra year of working with me. There really should be a plaque.',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          'Think back to everything that felt hard in your first week. Look at you now. Happy work anniversary!',
          "A good reputation is built one ordinary workday at a time. You've built a fine one.",
          'May the coming year bring you work that challenges you and the recognition you deserve.',
          "You raise the standard here without ever making anyone feel small. That's rare. Congratulations on another year.",
          "Take a minute today to be proud of what you've done here. The next thing can wait until tomorrow.",
          'Happy work anniversary! I have a feeling your best work is ahead of you.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Happy work anniversary, and thanks for all you do!',
          'Congrats on another great year with the team!',
          'Your first day was a lucky day for all of us.',
          'With appreciation on your work anniversary.',
          'Happy workiversary! Keep being good at this.',
          'Another year, very well done. Congratulations!',
          'Proud to work with you, today and every day.',
          'Three cheers for you and one more year here!',
          'Best wishes for many more successful years.',
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      heading: 'Never miss a work anniversary again',
      text: 'Tivalune emails you before each work anniversary so you can recognize your team at the right moment.',
      signup: { label: 'Set free reminders →' },
    },
    'messages',
    { kind: 'signup' },
    {
      kind: 'dos',
      heading: 'Work anniversary message etiquette',
      dos: [
        'Check the start date so you get the number of years right.',
        'Name one thing they did this year that helped.',
        'Send it on the day, or on the last workday before it.',
        'Ask before you announce it, since some people dislike the attention.',
        "Write it yourself if you're their manager.",
        "Mark everyone's anniversary, including part-time and remote staff.",
      ],
      donts: [
        'Slip in feedback or a request.',
        'Send the same words to everyone on the team.',
        "Joke about their age or ask when they'll retire.",
        "Hint at a raise or promotion that isn't settled.",
        'Compare them with their coworkers.',
        'Complain about the company in a card others will read.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Work anniversary gift ideas',
      intro: 'Pair your message with a thoughtful gesture.',
      filter: [
        'All effort levels',
        { label: 'Easy effort', tag: 'Easy' },
        { label: 'Medium effort', tag: 'Medium' },
      ],
      items: [
        {
          emoji: '📒',
          title: 'Notes from the team',
          text: 'Ask everyone for two lines about working with them, and start collecting a week ahead.',
          tag: 'Medium',
        },
        {
          emoji: '🍽️',
          title: 'A team lunch',
          text: 'Let them choose the place, and hold it during work hours so everyone can come.',
          tag: 'Medium',
        },
        {
          emoji: '💳',
          title: 'A gift card',
          text: "Pick a store they've mentioned, after checking your company's rules on gifts.",
          tag: 'Easy',
        },
        {
          emoji: '🌴',
          title: 'An extra day off',
          text: "If it's yours to give, arrange cover so the work doesn't pile up while they're away.",
          tag: 'Medium',
        },
        {
          emoji: '✍️',
          title: 'A handwritten card',
          text: 'Three sentences about something they did well are enough.',
          tag: 'Easy',
        },
        {
          emoji: '📣',
          title: 'A word upstairs',
          text: 'Tell their manager what they did for you this year, and copy them on it.',
          tag: 'Easy',
        },
        {
          emoji: '🎓',
          title: 'A course or conference',
          text: "Ask what they'd like to learn, then find the budget and the time for it.",
          tag: 'Medium',
        },
        {
          emoji: '🖊️',
          title: 'A better everyday tool',
          text: 'Upgrade something they use all day, like a pen, a headset or a water bottle.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why work anniversaries matter',
      items: [
        {
          emoji: '👀',
          title: 'Steady work gets noticed',
          text: 'Praise tends to follow launches and emergencies. An anniversary is a chance to thank someone for all the days when nothing went wrong.',
        },
        {
          emoji: '🤝',
          title: 'Everyone gets a turn',
          text: 'Each person has a start date, whatever their title and however quiet they are.',
        },
        {
          emoji: '🧭',
          title: 'A time to take stock',
          text: 'Progress is hard to see from week to week. Looking back over a year shows how much someone has learned.',
        },
        {
          emoji: '🌱',
          title: 'New people are watching',
          text: 'The way a team treats its longtime members tells newcomers what to expect if they stay.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/promotion-messages', 'Promotion Messages'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/encouragement-messages', 'Encouragement Messages'],
        ['/boss-day-messages', 'Boss Day Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/messages', 'All Message Pages'],
        ['/greeting-generator', 'Greeting Generator'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What do you say in a work anniversary message?',
      a: 'Congratulate them and mention the number of years. Then thank them for one particular thing, such as a project or the way they help new people. End with a good wish for the next year.',
    },
    {
      q: 'How long should a work anniversary message be?',
      a: "One line is right for a group card or a team chat. From a manager, three or four sentences show more thought. For ten years or more, a short letter isn't too much.",
    },
    {
      q: 'Should I send a message for every work anniversary?',
      a: 'If you manage the person, yes. It takes a minute, and a skipped year is easy to notice. Save gifts and speeches for the first year and for every fifth.',
    },
    {
      q: 'What should I write to my boss?',
      a: "Thank them for something they did that made your job easier. Keep it brief so it doesn't read as flattery. A card from the whole team is a comfortable choice if you aren't close.",
    },
    {
      q: 'Can a work anniversary message be funny?',
      a: 'Yes, between people who already joke at work. Make fun of something you share, like passwords or Mondays. Stay away from age, pay and layoffs. Add a real thank-you at the end.',
    },
  ],
} satisfies Page;
