/*
 * Supplies the content record for the promotion and new job page, again as pure data assembled
 * once at module load. The looked-up count and the year go into the search metadata, while the
 * rest of the copy is fixed text. Messages are grouped under browser in tabs mode, and the blocks
 * array decides what surrounds them: an offer first, then the messages, then etiquette, gift
 * ideas, writing advice, a signup offer, the FAQ and links. Strings in that array name a section,
 * and objects carry their content with them.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * Used twice: as the page's own path and as the key for the count in head.title, which is read
 * inline because no other string needs it. The key must exist in pageCounts under exactly this
 * spelling, or the title would begin with "undefined" instead of a number. The groups below hold 6
 * times 8, or 48, messages; that total is not derived here, so the count has to be kept in step
 * where pageCounts gets it. The last breadcrumb has a label and no target, so unlike on the
 * congratulations page the path is not repeated there.
 */
const path = '/promotion-messages';

/**
 * Some copy depends on its neighbors. The opening offer says "Use the cards below", so it has to
 * stay ahead of 'messages' in blocks. The FAQ answer on short messages quotes three entries of the
 * 'Short & sweet' group word for word, so rewording one there means updating the answer as well.
 * The writing advice is a multi-line template literal: its line breaks, indentation and blank
 * lines are part of the string, and the blank lines separate its four paragraphs. The year appears
 * in both head.title and webPage.name through seoYear, which keeps the two in agreement.
 */
export default {
  path,
  head: {
    title: `${pageCounts[path]} Promotion Congratulations & New Job Messages for ${seoYear}`,
    description:
      'Need the right words for a promotion or new job? Browse professional, heartfelt, funny, and short congratulations messages you can copy instantly.',
    webPage: {
      name: `Promotion Congratulations & New Job Messages for ${seoYear} | Tivalune`,
      description:
        'Find promotion congratulations, new job messages, and career milestone wishes. Professional, heartfelt, funny, and short messages you can copy instantly.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Promotion Messages' }],
  hero: {
    emoji: '🏆',
    h1: 'Promotion Congratulations & New Job Messages',
    lead: 'Find the right message for a promotion, new job, or career milestone.',
    jump: { label: 'Browse {n} {group}' },
    share: 'Promotion Congratulations & New Job Messages',
  },
  browser: {
    mode: 'tabs',
    anchor: 'promotion-message-list',
    counts: true,
    quotes: '""',
    groups: [
      {
        label: 'Professional',
        messages: [
          'Congratulations on your promotion. Your work on the past few projects made this an easy decision, and I look forward to working with you in your new role.',
          'I was very pleased to read the announcement this morning. Congratulations on a well-earned promotion, and best wishes for the work ahead.',
          'Congratulations! You have earned the trust of everyone who works with you, and it is good to see that recognized.',
          'Please accept my congratulations on your new position. The department is in excellent hands.',
          'Congratulations on the promotion. I have always valued how clearly you explain difficult things. Your new team will, too.',
          'Well deserved, and well timed. Congratulations on your new responsibilities. If I can help with the handover, please let me know.',
          'Congratulations on your appointment. It has been a pleasure to see your work up close, and I wish you every success.',
          'What good news for you and for the whole company. Congratulations, and I hope we get to work together again soon.',
        ],
      },
      {
        label: 'New job',
        messages: [
          'Congratulations on the new job! I hope the people are kind, the work is interesting and the chair is adjustable.',
          'They hired the right person. Congratulations! Now go and enjoy a weekend without job ads.',
          'Best of luck on your first day! You will be the one everybody asks by spring. I would put money on it.',
          'A new start suits you. Congratulations, and remember that nobody expects you to know where the cups are.',
          'We will miss you here, and I am thrilled for you. Congratulations on the new job. They have no idea how lucky they are.',
          'Congratulations! You took your time, you said no to the wrong ones, and then the right one came along.',
          'New badge, new commute, same excellent you. Congratulations on the job. How was the first coffee?',
          'So happy to hear that you got it! You prepared for that interview like an exam, and it shows. Congratulations!',
        ],
      },
      {
        label: 'Heartfelt',
        messages: [
          'I have seen the early trains and the missed dinners behind this promotion. I am proud of you, and not only because of the title.',
          'Congratulations! I remember the day you almost gave up. I am so glad that you slept on it.',
          'You never stepped on anyone to get here. In all these years, that is what I have admired most. Congratulations, my friend.',
          'Your dad would have told the whole street. Since he cannot, I am doing it for him. Congratulations on your promotion.',
          'You helped me when I was the new one, and you asked for nothing. It makes me very happy that good things come to you, too.',
          'Congratulations, love. I know what this means to you, and I know what it took. Tonight we celebrate, tomorrow you sleep in.',
          'Some people change when they move up. I am not worried about you for one second. Congratulations!',
          'From the first night class to this letter took you six years. I watched every one of them. Congratulations, with all my heart.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Congratulations on your promotion! You now have more meetings about the work and less time to do it.',
          'Well done! Please remember us when you have a door that closes.',
          'Congratulations! Does this mean that you will finally get a stapler of your own, or are you keeping mine?',
          'A promotion! I always said you would go far. I admit that I was hoping for a different floor, at least.',
          'Congratulations, boss! I would like to withdraw everything I have said about management since 2019.',
          'You have been promoted! Your reward for solving every problem is a larger supply of problems.',
          'Huge congratulations! I have already told my mother, and she asked when it will be my turn. Thanks for that.',
          'Great news about the promotion. As your oldest friend at work, I accept lunch in exchange for my silence.',
        ],
      },
      {
        label: 'For a boss',
        messages: [
          'Congratulations on your promotion! You have always stood up for this team, and we are delighted to see it noticed.',
          'Congratulations! Working for you has taught me that clear and kind can be the same thing.',
          'We are happy for you and a little sad for us. Congratulations on the new role, and thank you for three very good years.',
          'Congratulations on a promotion that surprised nobody who has worked with you. We wish you all the best.',
          'Thank you for sharing the credit every single time. This one is all yours. Congratulations!',
          'Congratulations from the whole team! We promise to keep the place standing, and to call only if it is not.',
          'It is good to know that the people upstairs see what we see. Congratulations on your new position.',
          'Congratulations! I hope that your next team learns as quickly as we did that you really do read the whole report.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Congratulations! So well deserved.',
          'You earned every letter of that title. 👏',
          'New job, same brilliant you. Congrats!',
          'They chose well. Congratulations!',
          'Onward and upward! 🚀',
          'So proud of you. Well done!',
          'Great news, and about time!',
          'Congratulations! Drinks on Friday? 🥂',
        ],
      },
    ],
  },
  blocks: [
    {
      kind: 'offer',
      eyebrow: 'Start here',
      heading: 'Copy a message fast, or personalize one',
      text: 'Use the cards below for quick copy-ready congratulations. If you want something more tailored, generate a custom version once instead of scanning every card for the same secondary action.',
      links: [['/greeting-generator', 'Generate a custom promotion message']],
    },
    'messages',
    {
      kind: 'dos',
      heading: "Promotion message etiquette: do's & don'ts",
      dos: [
        'Be specific: name the role, or the work that led to it.',
        'Mention the effort you saw, not luck or timing.',
        'Be warm and look ahead to what they will do next.',
        'Keep it short. Two or three sentences are easy to answer.',
      ],
      donts: [
        'Turn it into a story about your own career.',
        'Bring up who else wanted the job, or why they did not get it.',
        'Ask about the salary, even as a joke.',
        'Wait for weeks. The same day or the day after is best.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful promotion gift ideas',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A good pen',
          text: 'They will be signing more than before. Choose one with refills that are easy to find.',
          tag: 'Easy',
        },
        {
          title: 'An engraved desk sign',
          text: 'Their name and nothing else, in wood or brass. Order it about two weeks ahead.',
          tag: 'Medium',
        },
        {
          title: 'Lunch, just the two of you',
          text: 'Somewhere with tablecloths. Put the date in the calendar right away, or it will never happen.',
          tag: 'Easy',
        },
        {
          title: 'A plant for the new office',
          text: 'Pick one that copes with meetings, holidays and office light.',
          tag: 'Easy',
        },
        {
          title: 'Special coffee or tea',
          text: 'One bag they would not buy for themselves, with a note for the first morning.',
          tag: 'Easy',
        },
        {
          title: 'A book that helped you',
          text: 'Not a manual on leadership. The one you gave to two other people already.',
          tag: 'Easy',
        },
        {
          title: 'A card from the old team',
          text: 'Ask everyone for one sentence about working with them, and bind the pages.',
          tag: 'Medium',
        },
        {
          title: 'A bottle for the evening',
          text: 'With or without alcohol. What matters is that it is opened with somebody.',
          tag: 'Easy',
        },
      ],
    },
    {
      heading: 'How to write a great promotion message',
      body: `
        **Be specific.** "Congratulations on leading the Denver office" tells them that you read the news to its end.

        **Recognize the effort.** Mention a project, a habit or a hard month that you saw with your own eyes.

        **Look ahead.** Say what you expect to be good about them in the new role.

        **Match the relationship.** A joke for a friend, a clear sentence for a client, and a little of both for a colleague.`,
    },
    {
      kind: 'offer',
      heading: 'Remember career milestones',
      text: 'Use Tivalune to remember promotions, work anniversaries, and professional milestones for the people in your life.',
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
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/blog/what-to-write-in-an-engagement-card', 'Engagement Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
      ],
    },
  ],
  faq: [
    {
      q: 'What do you say when someone gets a promotion?',
      a: 'Congratulate them, name the new role, and add one thing that you have seen them do well. "Congratulations on becoming head of design! You have been raising the bar for years" is all it takes.',
    },
    {
      q: 'What is a short congratulations message for a promotion?',
      a: 'Try "Congratulations! So well deserved.", "They chose well. Congratulations!" or "So proud of you. Well done!"',
    },
    {
      q: 'How do I congratulate my boss on a promotion?',
      a: 'Be sincere and brief, and thank them for something real. Leave out what you hope the change will do for you.',
    },
    {
      q: 'What should I write to someone who starts a new job?',
      a: 'Wish them a good first day and tell them why they will do well. If you worked together, say that you will miss them. People are glad to hear it.',
    },
    {
      q: 'Is a funny promotion message appropriate?',
      a: 'Between people who joke with each other anyway, yes. Aim the joke at meetings and office chairs, never at whether they deserve the job.',
    },
  ],
} satisfies Page;
