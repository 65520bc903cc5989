import { Link } from 'react-router';
import { useSavedSession } from '../../../utils/browser/savedSession.ts';
import { saveDateLink } from '../../../utils/firstDate/saveDateLink.ts';
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/love-messages';
const count = pageCounts[path];
const title = `${count} Love Messages for ${seoYear}: Romantic, Flirty & Heartfelt | Tivalune`;
const description = `${count} love messages for husband, wife, boyfriend, girlfriend, and long-distance partners. Romantic, good morning, good night, flirty, funny, and deep emotional messages. Copy & send free!`;

export const plan: Plan = {
  messagesPerGroup: [7, 6, 6, 6, 6, 6, 6, 6, 6, 6, 9, 6],
  characters: { min: 24, max: 144 },
};

export default {
  path,
  head: {
    title,
    description,
    keywords:
      'love messages, romantic messages, love texts, love messages for him, love messages for her, good morning love messages, I love you messages, romantic texts, love quotes, deep love messages',
    webPage: { name: title, description },
    graph: true,
  },
  crumbs: [{ label: 'Love Messages', to: path }],
  hero: {
    strip: AnniversaryOffer,
    h1: 'Love Messages',
    lead: `${count} love messages for every relationship: romantic, flirty, funny, or deeply emotional. Find the right words, then copy and send.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  filter: {
    mode: 'filter',
    counts: true,
    favorites: { key: 'love-messages', chip: 'second', coupling: 'strict' },
    groups: [
      {
        label: 'Romantic',
        emoji: '💕',
        messages: [
          'I still get a little happier when I hear your key in the door. I hope that never wears off.',
          "If I could do it all again, I'd only change one thing: I'd find you sooner.",
          "You make ordinary days feel like something I'll want to remember when we're old and gray.",
          "I don't need a big gesture. Give me dinner, no phones, and you telling me about your day.",
          "I fell for you a long time ago, and I keep doing it. Usually when you aren't even trying.",
          'Somebody asked me where I feel most at home. I thought of you before I thought of any place.',
          "I love the way you say my name. I love most things you say, but that one's my favorite.",
        ],
      },
      {
        label: 'For husband',
        emoji: '👨',
        messages: [
          'My husband, you take care of so many things without ever mentioning them. I do notice. I love you.',
          "You're still the first person I want to tell when something happens. I love being married to you.",
          "I knew I was marrying a good man. I didn't know you'd keep getting better. I love you.",
          'Thank you for holding my hand through the hard parts and making me laugh through the rest.',
          "Dear husband, I don't say it enough when we're both tired: you make my life better every single day.",
          'After all these years, I still look for you first in a crowded room.',
        ],
      },
      {
        label: 'For wife',
        emoji: '👩',
        messages: [
          "My wife, I'm proud of you all the time. I should say it out loud more often, so I'm starting now.",
          "I'd marry you again tomorrow, with or without the cake.",
          'Everyone told me marriage takes work. They forgot to mention how much fun it is with you.',
          "You believe in me on the days when I don't. I don't know how you do it, but please don't stop.",
          'Dear wife, the house is too quiet without you. Come home soon and talk to me while I cook.',
          "My life was fine before you. Then you came along, and now I wouldn't go back for anything.",
        ],
      },
      {
        label: 'For boyfriend',
        emoji: '💙',
        messages: [
          "My friends say I smile at my phone a lot. They know exactly who's texting me.",
          "I like who I am when I'm with you. I laugh more, and I worry a whole lot less.",
          "You always let me know when you get home safe. It's a small thing, and I love you for it.",
          'Can we stay in tonight? A couch, a silly movie and you next to me sounds perfect.',
          "I wasn't looking for anyone when I met you. It's still the best surprise I've ever had.",
          'You listen to all of it, even the long stories about my coworkers. I love you for that, too.',
        ],
      },
      {
        label: 'For girlfriend',
        emoji: '💗',
        messages: [
          "You have no idea how lovely you look when you're laughing at your own joke.",
          "Whenever something good happens, I want to tell you first. That's how I knew I was in love.",
          'I had a whole list of things to tell you today. Then I saw you and forgot every one of them.',
          "I'm so lucky to be the one who gets to make you laugh. I'd like to keep the job.",
          'You get so excited about our plans that I even look forward to grocery shopping with you.',
          'I thought I was pretty happy before I met you. It turns out I had no idea.',
        ],
      },
      {
        label: 'Long distance',
        emoji: '✈️',
        messages: [
          "All these miles, and you're still the person I feel closest to. I can't wait to see you.",
          "I keep a second clock on my phone with your time on it. It's the one I look at first.",
          "Waiting for you is hard. Loving you is easy. I'd choose both again.",
          "One day we'll say good night in the same room and argue about the blanket. I can't wait.",
          "Every call ends too soon. I'm counting the days until we don't have to hang up.",
          "I'd travel every one of these miles just to have breakfast with you. Save me a seat.",
        ],
      },
      {
        label: 'Good morning',
        emoji: '🌅',
        messages: [
          'Good morning, love. I woke up thinking of you, and it was much nicer than the alarm.',
          "Good morning! I hope the coffee's strong and the meetings are short. Love you lots.",
          'Good morning, beautiful. I hope today is as good to you as you are to everyone else.',
          "Morning, love! You were sleeping so well that I didn't want to wake you. Have a lovely day.",
          "Good morning, my love. Whatever comes up today, I'm on your side.",
          'Good morning! I dreamed about you, and waking up was the only bad part.',
        ],
      },
      {
        label: 'Good night',
        emoji: '🌙',
        messages: [
          'Good night, my love. You did enough today. Everything else can wait until tomorrow.',
          "Good night! You're the last thing on my mind every day, and I like it that way.",
          "Sleep well, darling. I'm so glad I get to do tomorrow with you, too.",
          "Good night from my half of the bed. I've borrowed your pillow until you're back.",
          "Close your eyes and let the day go. I love you, and I'll still be here in the morning. Good night.",
          "If you can't sleep, call me. I'd rather be tired with you than well rested without you. Good night!",
        ],
      },
      {
        label: 'Flirty',
        emoji: '😘',
        messages: [
          'I have one very important question about tonight. How soon can you be here?',
          "You left your sweater at my place. It looks pretty good on me, so you'd better come and see.",
          'Are you busy later? I was hoping to look at you over a glass of wine for a few hours.',
          "You can't send me a photo like that at work. I've read the same email five times now.",
          "I'm supposed to be doing something useful right now. I'm thinking about kissing you instead.",
          "Fair warning: I'm going to kiss you the second you walk in. The groceries can wait.",
        ],
      },
      {
        label: 'Deep & emotional',
        emoji: '❤️‍🔥',
        messages: [
          "You've seen me at my worst, and you stayed. I didn't know I could feel this safe with another person. Thank you.",
          "I used to think being strong meant needing nobody. With you I've learned to lean on someone, and I'm so glad it's you.",
          'Getting older used to scare me. Now I mostly look forward to it, because I get to do it with you.',
          "You loved me through a time when I didn't like myself much. I'm happy again, and a lot of that is because of you.",
          'When I think of everything that had to go right for us to meet, I feel like the luckiest person I know.',
          "Whatever the next years bring, I want to face them next to you. I've never been so sure of anything in my life.",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💬',
        messages: [
          "You're my favorite hello.",
          'Still you. Always you. 💕',
          'I love you more than sleep.',
          'Come home. I miss your face.',
          'Thinking of you, as usual.',
          'You make me so happy. ❤️',
          "I'm so glad I found you.",
          'I love us. Just so you know.',
          'One more kiss before you go?',
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          'I love you more than I love being right. Please enjoy this, because I really love being right.',
          "You're like my phone: I panic when I can't find you, and I feel better once I'm holding you.",
          'Our love is like the laundry. It never ends, and I keep finding your socks in it.',
          "I'd share my dessert with you. Maybe not half of it, but still. That's how serious this is.",
          "I love you even when you watch the next episode without me. I'd just like that noted.",
          "Roses are red, the dishwasher's full. I love you a lot, and it's your turn.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'translations',
      translations: {
        en: [
          'Home is wherever you are. 💕',
          'I think of you more often than I breathe. ❤️',
          'With you, every day is a good day. 🌅',
          'I love you, today and always. 💖',
        ],
        es: [
          'Mi hogar está donde estás tú. 💕',
          'Pienso en ti más veces de las que respiro. ❤️',
          'Contigo, todos los días son buenos días. 🌅',
          'Te quiero, hoy y siempre. 💖',
        ],
        fr: [
          "Chez moi, c'est là où tu es. 💕",
          'Je pense à toi plus souvent que je ne respire. ❤️',
          'Avec toi, chaque jour est un beau jour. 🌅',
          "Je t'aime, aujourd'hui et toujours. 💖",
        ],
        de: [
          'Zuhause ist, wo du bist. 💕',
          'Ich denke öfter an dich, als ich atme. ❤️',
          'Mit dir ist jeder Tag ein guter Tag. 🌅',
          'Ich liebe dich, heute und immer. 💖',
        ],
        it: [
          'Casa è dovunque sei tu. 💕',
          'Ti penso più spesso di quanto respiri. ❤️',
          'Con te ogni giorno è un bel giorno. 🌅',
          'Ti amo, oggi e sempre. 💖',
        ],
        pt: [
          'O meu lar é onde você está. 💕',
          'Penso em você mais vezes do que respiro. ❤️',
          'Com você, todo dia é um dia bom. 🌅',
          'Eu te amo, hoje e sempre. 💖',
        ],
      },
    },
    'season',
    {
      kind: 'signup',
      heading: 'Never Forget an Anniversary Again',
      subtext:
        'Set free reminders for your anniversary and the other dates that matter to the two of you.',
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: 'What are the best love messages to send?',
      a: `The ones that could only come from you. Start with one of the ${count} messages in our 12 categories, then swap in a detail from your own life: a place, a habit, a joke that nobody else would get.`,
    },
    {
      q: 'How do I write a romantic message for my partner?',
      a: 'Describe one small moment and say what you felt. You need no big words. The "Deep & emotional" and "Romantic" categories show how much a single scene can say.',
    },
    {
      q: 'Do short love messages work?',
      a: 'Very well. "You\'re my favorite hello." takes two seconds to read and stays all day. You\'ll find more in the "Short & sweet" category.',
    },
    {
      q: 'What should I text my boyfriend or girlfriend in the morning?',
      a: 'Something they\'ll be happy to see before the first meeting: a wish for the day, or a thought you woke up with. The "Good morning" category has 6 messages to begin with.',
    },
    {
      q: 'How often should I send love messages?',
      a: 'Whenever you mean it. A message on an ordinary Wednesday often means the most. For anniversaries and other special dates, set a reminder with Tivalune so the right words are ready in time.',
    },
  ],
} satisfies Page;

function AnniversaryOffer() {
  const signedIn = useSavedSession();
  const tags = { utm_source: 'love_messages' };
  return (
    <p className="flex flex-wrap items-center justify-center gap-x-2 bg-moon-pale px-gutter py-1 text-sm">
      💕 Never forget an anniversary.{' '}
      <Link
        to={saveDateLink({ add: 'anniversary', who: 'partner', signedIn, tags })}
        className="inline-flex min-h-11 items-center font-semibold underline underline-offset-4"
      >
        {signedIn ? 'Open dashboard' : 'Get free reminders'}
      </Link>
    </p>
  );
}
