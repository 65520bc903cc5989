import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/miss-you-messages';
const count = pageCounts[path];

export const plan: Plan = {
  messagesPerGroup: [6, 6, 6, 6, 6, 6, 6, 6],
  characters: { min: 18, max: 115 },
};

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
  filter: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'miss-you-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          "I miss you. There's no special reason. I just do.",
          'Something funny happened today, and you were the first person I wanted to tell. I miss you.',
          "It's been too long. I miss your face and your terrible jokes. When can I see you again?",
          'I walked past our old favorite place today and thought of you. How have you been?',
          "I keep almost texting you about little things. Here's the main one: I miss you.",
          "Things are going well here. They'd be even better with you around. I miss you a lot.",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'I miss our long talks about nothing at all. Are you free for an hour of nothing this week?',
          'Nobody here gets my jokes. Please call soon and laugh in the right places. I miss you!',
          "I found an old photo of us today, and I couldn't stop laughing. I miss you. Let's take a new one.",
          "We used to know everything about each other's day. I miss that. So, what did you have for lunch?",
          "My weekend was fine. With you, it would've been a story. I miss you, my friend.",
          "I know life got busy for both of us. I still miss you, and I'd still pick up on the first ring.",
        ],
      },
      {
        label: 'For a partner',
        messages: [
          "The bed's too big and the house is too quiet. Come home soon.",
          "I miss you most in the evening, when I turn around to tell you something and you aren't there.",
          "I've been wearing your sweater all day. It's warm, but it's not the same as having you here.",
          'I made coffee for two again this morning. I think that says it all. I miss you, love.',
          "I'm doing fine on my own. I just like my life so much better when you're in it.",
          "Only a few more days. I'm counting them, and they're going very slowly. I miss you.",
        ],
      },
      {
        label: 'For family',
        messages: [
          'I miss you, Mom. I made your soup tonight, and it was almost right. What did I forget?',
          "Dad, I fixed something all by myself today, and I wished you'd been here to see it. I miss you.",
          'The house is so quiet since you left for college. I even miss your shoes in the hallway.',
          'I miss having you around to argue with. Video calls only do half the job. Come and visit?',
          "Grandma, I miss your kitchen and all your questions. I'll call on Sunday with the answers.",
          "We all had dinner together, and it wasn't the same without you. Everybody sends their love.",
        ],
      },
      {
        label: 'Long distance',
        messages: [
          'I check the weather where you are before I check my own. I do that a lot lately. I miss you.',
          "It's late here and early there. Just once, I'd like to say good night at the same time as you.",
          'I used to find airports boring. Now all I can think of is your face at arrivals. See you soon.',
          "You're so far away, and you're still the one I talk to the most. I miss you like crazy.",
          'Every time we hang up, I think of three more things to tell you. Call me again tomorrow?',
          'I know the distance is worth it. Some days I just wish there were less of it. I miss you.',
        ],
      },
      {
        label: 'Someone who passed',
        messages: [
          "I still reach for the phone when there's good news. I miss you, and I tell you anyway.",
          'Spring came back, and I wish you could see it. I think of you whenever something blooms.',
          'They say it gets easier. It gets different. I miss you, and I always will.',
          'I laughed exactly like you today. For a second, it felt as if you were in the room.',
          "It's your birthday. I'm thinking of you, and I'm grateful for every one we got to spend together.",
          "I'd give anything for one more ordinary afternoon with you. I miss you every day.",
        ],
      },
      {
        label: 'Lighthearted',
        messages: [
          "I miss you like my phone misses its charger. I'm down to four percent. Please hurry.",
          "Your side of the couch is still free. The dog has made an offer, so don't take too long.",
          'I watched our show without you. Only one episode. Okay, three. Come back before it gets worse.',
          "Nobody has stolen my fries in weeks. It's awful. Please come back.",
          "I miss you so much that I'm starting to miss your snoring. Starting to.",
          "Missing you is turning into a full-time job, and the pay's terrible. When are you back?",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Missing you today. 💜',
          'Come back soon, please.',
          'I miss your laugh.',
          "It's too quiet without you.",
          'I wish you were here.',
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
          text: "One minute, no script. They'll hear that you're smiling.",
          tag: 'Easy',
        },
        {
          title: 'Post a handwritten card',
          text: "It takes a stamp and three days, and it'll hang on their fridge for years.",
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
          tag: 'Medium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why missing someone matters',
      items: [
        {
          title: 'It shows what they mean to you',
          text: "We don't miss people who left no mark. The ache is a measure of how much they matter.",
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
          title: "They'll be glad to hear from you",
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
      a: 'Say it plainly and add the reason: "I miss you. I walked past our café today." The small detail tells them you mean it.',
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
      a: "Write to them as you would have spoken. Some people send such words to a shared friend, others keep them in a notebook or leave them with flowers. There's no wrong way.",
    },
    {
      q: 'Is it OK to tell someone that I miss them?',
      a: 'Yes. Hardly anyone minds being missed. If you tend to put it off, save their birthday in Tivalune, and a reminder will give you a good reason to write.',
    },
  ],
} satisfies Page;
