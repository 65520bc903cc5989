/*
 * Holds the full content of one page of ready-to-copy messages as a single data object, with no
 * rendering logic of its own. At load time the page's route is looked up in a shared table of
 * counts, and the number found is baked into the page title, the webPage name and the hero lead.
 * The messages sit in labelled groups under browser, while blocks lists the sections by name or as
 * inline objects. Since the object is built once at import, its strings stay fixed until the
 * module is loaded again.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * One constant serves both as the lookup key for the count and as the exported path, so the two
 * cannot drift apart. Leaving off a type annotation keeps the literal type '/miss-you-messages',
 * which is what lets a table with fixed keys accept it as an index; annotating it as string would
 * lose that. The favorites key and the source of the signup block repeat the same name without the
 * leading slash as separate literals. Renaming the route here leaves both of those unchanged, so
 * decide about them separately.
 */
const path = '/miss-you-messages';
/**
 * Nothing in this module counts the messages; the number comes from the table entry for this path.
 * The groups below hold eight sets of six, so 48 messages, and an entry of 48 would make the title
 * start with "48 Miss You Messages". After adding or removing a message, check that the entry
 * still agrees with the lists, because three strings repeat it: head.title, head.webPage.name and
 * hero.lead. A path without an entry would read as undefined at run time, and the template strings
 * would print that word instead of failing.
 */
const count = pageCounts[path];

/**
 * The satisfies check compares this object with Page, yet keeps the narrower inferred type for
 * importers. In blocks, plain strings stand for sections whose content lives elsewhere: 'faq' and
 * 'recent' match the top-level keys of those names, so removing a key means looking at the list,
 * too. Inline blocks carry their own content under kind. In the first cards block, the tags must
 * match the filter entries: four items are Easy and two Medium, while 'All' is not a tag on any
 * item. The year in title and webPage.name comes from seoYear as it stood at import.
 */
export default {
  path,
  head: {
    title: `${count} Miss You Messages: Heartfelt, Funny & Sweet (${seoYear})`,
    description:
      'Find the right miss you message for friends, partners, family, and long-distance loved ones. Heartfelt, funny, and short options. Copy and send instantly.',
    webPage: {
      name: `${count} Miss You Messages: Heartfelt & Funny (${seoYear})`,
      description:
        'Find the right miss you message for friends, partners, family, and long-distance loved ones.',
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Miss You' }],
  recent: { title: 'Miss You Messages', emoji: '💜' },
  hero: {
    emoji: '💜',
    h1: 'Miss You Messages',
    lead: `${count} heartfelt, funny, and sweet miss you messages for friends, partners, family, and long-distance loved ones. Copy and send instantly.`,
    share: 'Miss You Messages: Heartfelt & Funny',
    shareOnPhones: true,
  },
  browser: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'miss-you-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'I set the table for one too many tonight. I suppose I miss you.',
          'Something funny happened today, and you were the first person I wanted to tell. I miss you.',
          'It has been too long. I miss your face, your stories and the way you say my name.',
          'No reason for this message, except that I walked past our café and the window table was free.',
          'I miss you. Not all the time, only when I eat, laugh, read the news or hear that song.',
          'Some people leave a quiet behind them. Yours is very loud this week. How are you?',
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'I miss our long talks about nothing at all. Are you free for an hour of nothing this week?',
          'Nobody here gets my references. Please come back, or at least call and laugh in the right places.',
          'I found the photo of us in those terrible hats. I miss you, and I am keeping it as evidence.',
          'We used to know what the other one had for lunch. I miss that. What did you have for lunch?',
          'My weekend was fine. With you it would have been a story. I miss you, my friend.',
          'I still save up things to tell you. The list is long by now. When can I read it to you?',
        ],
      },
      {
        label: 'For a partner',
        messages: [
          'The bed is too big and the house is too tidy. Come home and put that right.',
          'I miss you most in the evening, when there is nobody to ask "did you hear that, too?"',
          'I wore your sweater all day. It is not the same as you, but it was the closest I could get.',
          'Everything reminds me of you. Today it was a lemon. Do not ask. I miss you, love.',
          'I keep making coffee for two. I drink both cups, and then I miss you faster.',
          'I am fine on my own. I only like my life so much better when you are in it.',
        ],
      },
      {
        label: 'For family',
        messages: [
          'I miss you, Mom. I made your soup, and it was almost right. What did I forget?',
          'Dad, the shelf is up, and it is straight. I wish you had been here to check it with your thumb.',
          'The house is so quiet since you left for college. I even miss your shoes in the hall.',
          'I miss being annoyed by you in person, little brother. Video calls only do half the job.',
          'Grandma, I miss your kitchen and your questions. I have answers for you now. I will call on Sunday.',
          'Family dinner was nice, and there was a chair too many. We all looked at it. We miss you.',
        ],
      },
      {
        label: 'Long distance',
        messages: [
          'I looked up your weather again before I looked up mine. I miss you across all those miles.',
          'Same moon, different time zone. I said good night to it and asked it to pass that on.',
          'I have learned how long eight hours are. It is the time between your morning and mine.',
          'Your letter arrived with a coffee stain on it. It is my favorite part. I miss you.',
          'Airports used to be boring. Now I cannot pass one without thinking of your face at arrivals.',
          'We are far apart and doing well at it. I would still rather be close and bad at it with you.',
        ],
      },
      {
        label: 'Someone who passed',
        messages: [
          'I still reach for the phone when there is good news. I miss you, and I tell you anyway.',
          'Your roses came back this spring. I stood there for a while and told you about everyone.',
          'They say that it gets easier. It gets different. I have learned to carry you with me. I miss you.',
          'Today I laughed the way you used to laugh. For a second you were in the room again.',
          'It is your birthday. I baked the cake, I lit one candle, and I said thank you out loud.',
          'I would give a great deal for one more ordinary afternoon with you. I miss you every day.',
        ],
      },
      {
        label: 'Lighthearted',
        messages: [
          'I miss you like a phone misses its charger: slowly at first, and then with red warnings.',
          'My plants ask about you. I tell them you are traveling. They are drooping, and so am I.',
          'I miss you so much that I watched our show without you. Only two episodes. I am sorry.',
          'Nobody has stolen my fries in weeks. It is awful. Please come back and be a menace.',
          'I told the dog that you are coming soon. Now he is sitting by the door, and it is your fault.',
          'Missing you is now my main hobby. I would like to go back to pottery. When are you free?',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Missing you today. 💜',
          'Come back soon, please.',
          'I miss your laugh.',
          'It is too quiet without you.',
          'Wish you were here. Always.',
          'Thinking of you, missing you. 💜',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Ways to reconnect',
      intro: 'Missing someone? Here are simple ways to bridge the gap.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'Send a voice note',
          text: 'One minute, no script. They will hear that you are smiling.',
          tag: 'Easy',
        },
        {
          title: 'Post a handwritten card',
          text: 'It takes a stamp and three days, and it will hang on their fridge for years.',
          tag: 'Medium',
        },
        {
          title: 'Plan a video-call date',
          text: 'Cook the same dish or watch the same film, and leave the line open.',
          tag: 'Easy',
        },
        {
          title: 'Share an old photo',
          text: 'Add the words "Do you remember?" and let them do the rest.',
          tag: 'Easy',
        },
        {
          title: 'Make a playlist together',
          text: 'Take turns and add one song a week, each with a reason.',
          tag: 'Medium',
        },
        {
          title: 'Pack a care package',
          text: 'Their favorite tea, something silly and a note. Nothing in it needs to match.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why missing someone matters',
      items: [
        {
          title: 'It shows what they mean to you',
          text: 'We do not miss people who left no mark. The ache is a measure of how much they matter.',
        },
        {
          title: 'Nostalgia eases loneliness',
          text: 'In a set of studies from 2008, lonely people who thought of the past felt more supported by others.',
        },
        {
          title: 'Distance can deepen closeness',
          text: 'In a diary study from 2013, dating couples who lived apart opened up more to each other and felt closer.',
        },
        {
          title: 'They will be glad to hear from you',
          text: 'A series of experiments found that people underestimate how much others value an unexpected message.',
        },
      ],
    },
    {
      kind: 'dos',
      heading: 'Miss you message etiquette',
      dos: [
        'Be specific about what you miss.',
        'Share the memory that brought them to mind.',
        'Suggest a time to meet or talk.',
        'Match your tone to how close you are.',
      ],
      donts: [
        'Make them feel guilty for being away.',
        'Send one every day and wait by the phone.',
        'Use it to reopen a chapter that was closed for good.',
        'Make it about your loneliness rather than the two of you.',
      ],
    },
    {
      kind: 'offer',
      heading: 'Never lose touch with the people who matter',
      text: "Save the dates of the people you miss, and Tivalune emails you before each one, so it's easy to reach out.",
      links: [['/greeting-generator', 'Generate custom message']],
      signup: { label: 'Set check-in reminders' },
    },
    { kind: 'signup', source: 'miss-you-messages' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/thinking-of-you-messages', 'Thinking of You'],
        ['/love-messages', 'Love Messages'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/encouragement-messages', 'Encouragement Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'What do you say when you miss someone?',
      a: 'Say it plainly and add the reason: "I miss you. I walked past our café today." The small detail tells them that you mean it.',
    },
    {
      q: 'How do I say "I miss you" without seeming clingy?',
      a: 'Keep it short, ask for nothing, and tell them something about your day. A message that needs no answer is easy to enjoy.',
    },
    {
      q: 'What do I write after a long silence?',
      a: 'Skip the explanation. "You have been on my mind. How are you?" is enough, and most people are only happy that somebody made the first move.',
    },
    {
      q: 'How can I express that I miss someone who has died?',
      a: 'Write to them as you would have spoken. Some people send such words to a shared friend, others keep them in a notebook or leave them with flowers. There is no wrong way.',
    },
    {
      q: 'Is it OK to tell someone that I miss them?',
      a: 'Yes. Hardly anyone minds being missed. If you tend to put it off, save their birthday in Tivalune, and a reminder will give you a good reason to write.',
    },
  ],
} satisfies Page;
