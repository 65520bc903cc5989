/*
 * Builds the complete graduation page as one data object, from head text and hero through the
 * grouped messages to the closing questions, and exports it beside a small set of length bounds.
 * The work happens once, while the module loads: the path selects a number from the shared count
 * table, that number and the year are written into the head strings, and the finished object
 * becomes the default export. After that it is plain data with no functions in it. Sections are
 * listed in sequence in blocks, and messages are tied to their categories by label text alone.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Because this is a const without an annotation, its type is the exact string rather than string
 * in general, so the lookup on the next statement is checked against that one key. The same value
 * becomes the page's own path through the shorthand property below, which keeps the address and
 * the count from drifting apart. The favorites key and the signup source spell out
 * 'graduation-messages' without the slash as separate literals, so changing the path leaves both
 * of them as they were, and each has to be considered on its own.
 */
const path = '/graduation-messages';
/**
 * Read from the shared table rather than measured from the lists below, so adding or removing a
 * message here does not change it within this module. The eight groups hold 52 messages (six
 * groups of 6 and two of 8) and the tail adds 4, which makes 56; compare that sum with the table
 * entry after editing either list. With an entry of 56, the head title would begin "56 Graduation
 * Messages & Wishes". A key with no entry gives undefined, and the template strings would print
 * that word instead of failing.
 */
const count = pageCounts[path];

/**
 * Exported by name, apart from the page object, so that it can be imported without becoming a
 * property of the page. The annotation gives it exactly the Plan type, and min has to stay at or
 * below max for the range to contain anything. Lengths include spaces and punctuation: "You
 * graduated! All that work, and now it's finished and it's yours. Way to go!" comes to 78
 * characters, one above the lower bound. Trimming even two characters from that line would put it
 * outside the range.
 */
export const plan: Plan = {
  characters: { min: 77, max: 131 },
};

/**
 * The satisfies check at the end compares this object with Page, including misspelled or extra
 * properties, while the export keeps its own narrower inferred type. Each tail entry is a pair of
 * group label and message, and its label repeats one used in groups: General appears twice, For a
 * friend and For family once each. Counting both places, General has 8 messages and the other two
 * have 7. Rename a label in both places, since plain text is the only link between them. The bare
 * strings in blocks carry no content themselves, whereas the objects there bring their own text.
 */
export default {
  path,
  occasion: 'graduation',
  head: {
    title: `${count} Graduation Messages & Wishes: Heartfelt & Funny (${seoYear})`,
    description:
      'Find the right graduation message for high school, college, and grad school grads. Heartfelt, funny, and inspirational wishes you can copy and send instantly.',
    webPage: {
      name: `${count} Graduation Messages & Wishes for Every Level (${seoYear})`,
      description:
        'Heartfelt, funny, and inspirational graduation messages for high school, college, and grad school. Copy and send instantly.',
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Graduation Messages' }],
  recent: { title: 'Graduation Messages', emoji: '🎓' },
  hero: {
    emoji: '🎓',
    h1: 'Graduation Messages',
    lead: 'Find the right graduation message for high school, college, or grad school.',
    share: 'Graduation Messages & Wishes',
  },
  filter: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'graduation-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'Congratulations on your graduation, and best wishes for a happy and successful future.',
          "You graduated! All that work, and now it's finished and it's yours. Way to go!",
          'When they call your name, take your time crossing that stage. It took a lot of work to get there.',
          'It is a pleasure to congratulate you on this fine achievement. May it be the first of many.',
          'Happy graduation day! Get a picture with everyone, throw the cap high, and stay to the end of the party.',
          "A diploma doesn't show the days you wanted to quit and went anyway. I'm congratulating you on those, too.",
        ],
      },
      {
        label: 'High school',
        messages: [
          'Congratulations on your high school graduation! Wishing you every success on the road ahead.',
          "From kindergarten to cap and gown! That's most of your life so far, and you did it well.",
          'Four years of homework, and you handed in the last of it. Congratulations, high school graduate!',
          "Everyone's going to ask what's next. I only want to say that I like who you are right now. Congratulations!",
          "Here's to a great summer with your friends and a whole lot of good people you haven't met yet.",
          'High school asks a lot of a person. You got through it. Be proud of that, because I sure am.',
        ],
      },
      {
        label: 'College',
        messages: [
          'Warmest congratulations on earning your degree. May it lead to work you enjoy and a life you love.',
          'College graduate! No one made you get up for those classes. You did that all on your own.',
          "May the friends you made in college stay with you long after you've forgotten what was on the final.",
          'Last paper in. Last exam over. Nothing due, ever again. Congratulations on your degree!',
          'You picked a subject and stuck with it until you really knew something. I admire that. Happy graduation!',
          'We congratulate you on the completion of your studies and look forward to following your career.',
        ],
      },
      {
        label: 'Grad school',
        messages: [
          'Congratulations on your graduate degree, a well-deserved reward for years of dedication and hard work.',
          "Congratulations, Doctor! I plan to use the title at every opportunity, so you'd better get used to it.",
          'You started with a question and stayed with it until you were the expert. Congratulations on your degree!',
          "A master's! Enjoy your first weekend in ages without the feeling that you should be reading something.",
          "I promise never again to ask how the thesis is going. It went. It's done. You were brilliant.",
          'Your field is gaining a careful thinker and a generous colleague. My sincere congratulations.',
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'Congratulations, my friend. I wish you all the happiness and success that you so richly deserve.',
          "That's my friend in the gown! I'm telling everyone. I'm telling people who didn't even ask.",
          "I remember when you weren't sure you'd make it to this day. I was sure. Happy graduation!",
          "Wherever this diploma takes you, send me the address, because you're not getting rid of me.",
          'You had so much on your plate and never stopped being a good friend. Now let me celebrate you.',
          "So you're free now? Like, actually free? Congratulations! We have a lot of catching up to do.",
        ],
      },
      {
        label: 'For family',
        messages: [
          'With love and pride on your graduation day. You have brought so much joy to this family.',
          "Our family has a new graduate, and we're all standing a little taller today. Congratulations, with love!",
          'Watching you grow into the person you are today has been one of the great joys of my life.',
          'Go as far as you want to. There will always be a place for you here, whatever news you bring home.',
          'One of us graduated, so the whole family feels smarter. Thank you for raising the average!',
          "I know what this took, and I know what you gave up for it. I'm proud to be related to you.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Congratulations! Please check the spelling on that diploma before they all leave for the summer.',
          'Congratulations! You can now look forward to decades of dreaming that you forgot about an exam.',
          'One last test: sit through three hours of names without falling asleep before they get to yours.',
          'Happy graduation! Your student ID and its discounts ask that you keep this news very quiet.',
          'As someone who said "you\'ll be fine" several times, I feel that part of this diploma is mine.',
          'Congratulations on finishing school. I regret to inform you that group projects continue for life.',
          "I was going to write you some wise advice, but you're the one with the fresh education. Got any for me?",
          "You may now close all 47 browser tabs. Go ahead. We'll wait. Congratulations, graduate!",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "Follow your dreams, trust what you've learned, and never stop believing in yourself. Congratulations!",
          'May you find work that matters to you, people who are good to you, and the nerve to go after both.',
          "You're allowed to change your mind, start over, and take the long way. Lots of good lives go like that.",
          'Keep asking questions, especially now that nobody is grading the answers. Congratulations, graduate.',
          "There's more than one good way to spend a life. Take your time finding yours, and enjoy the looking.",
          "Be ambitious and be kind. People will tell you that you have to pick one. You don't have to.",
          "The next time something looks too hard, remember that this once did, too, and look where you're standing.",
          "There's no schedule from here on and no one to keep up with. Build a life that you like living.",
        ],
      },
    ],
    tail: [
      [
        'General',
        'Hats off to you, graduate! Wishing you a day full of pride and the people you love most.',
      ],
      [
        'General',
        "I was so happy to hear that you've graduated. Well done, and all the best for whatever you choose next.",
      ],
      [
        'For a friend',
        'Seeing something this good happen to someone I like this much has made my whole year. Happy graduation!',
      ],
      [
        'For family',
        'Today the whole family is cheering for you, near and far. Congratulations, graduate. We love you.',
      ],
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'What makes a great graduation message',
      items: [
        {
          title: 'Acknowledge the effort',
          text: "Mention what they overcame, whether that was a hard class or studying around a job. If it's private, keep it out of a group card.",
        },
        {
          title: 'Look forward',
          text: 'Give the past a sentence, then turn to the future. You can wish them well without knowing their plans.',
        },
        {
          title: 'Be specific',
          text: 'Name one quality you admire and a time you saw it. That will set your card apart from the rest of the stack.',
        },
        {
          title: 'Sound like yourself',
          text: "They've just sat through the speeches. Write what you'd say if you ran into them afterward.",
        },
      ],
    },
    {
      kind: 'dos',
      heading: 'Graduation message etiquette',
      dos: [
        'Name their field of study or what they achieved.',
        'Share a memory from their school years.',
        "Say you're proud of them and hopeful about their future.",
        'Send it on graduation day.',
      ],
      donts: [
        'Ask right away about job plans.',
        'Compare them with other graduates.',
        'Fill the card with career advice they never asked for.',
        'Bring up what the education cost.',
      ],
    },
    {
      kind: 'offer',
      heading: 'Never miss a graduation',
      text: 'Set reminders for graduation dates and have a message ready when the big day arrives.',
      links: [['/greeting-generator', 'Generate custom message']],
      signup: { label: 'Set graduation reminders free' },
    },
    { kind: 'signup', source: 'graduation-messages' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/graduation', 'Graduation Season Hub'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/encouragement-messages', 'Encouragement Messages'],
        ['/funny-birthday-wishes', 'Funny Birthday Wishes'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/birthday-reminder-app', 'Reminder App'],
        ['/messages', 'All Message Pages'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a graduation card?',
      a: "Start with congratulations, add one thing you admire about the graduate, and close with a good wish. If you're enclosing money, there's no need to mention the amount or what it should be spent on.",
    },
    {
      q: 'Should a graduation message be funny or serious?',
      a: 'Write the way the two of you usually talk. If you joke, aim it at the hat or the ceremony instead of their grades or how long it took, and add one sincere line.',
    },
    {
      q: 'What do you say to someone finishing a doctorate?',
      a: 'Call them "Doctor," since the title is brand new and took years to earn. Praise their persistence, and mention their subject if you know it. Save questions about the job market for another day.',
    },
    {
      q: 'How do you congratulate a high school graduate?',
      a: "Speak to them as an adult and tell them what you like about who they've become. Don't assume college is next: work, a trade, military service and time to decide all deserve the same cheer.",
    },
    {
      q: 'When should you send a graduation message?',
      a: 'Text on the day of the ceremony, and mail a card so it arrives that week. Dates are usually announced months ahead, so set a reminder in Tivalune as soon as you hear.',
    },
  ],
} satisfies Page;
