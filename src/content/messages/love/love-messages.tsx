/*
 * Defines the love messages page: a data object with twelve groups of messages, its headings,
 * questions and search text, and one small React component for the strip in the hero. The data is
 * assembled once at module load from the path, the count looked up for it and the year. The
 * component is handed over as a reference, so its hook runs later, when the strip is rendered, and
 * its link and label then follow the saved session. The translated samples go the other way:
 * translatedMessages is called right away and its result takes a place in blocks.
 */
import { Link } from 'react-router';
import { translatedMessages } from '../../../components/public/messages/TranslatedMessages.tsx';
import { useSavedSession } from '../../../utils/browser/savedSession.ts';
import { saveDateLink } from '../../../utils/firstDate/saveDateLink.ts';
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Three uses depend on this string: the lookup of the count, the page's path and the single
 * breadcrumb, which points back at the page itself. The favorites key 'love-messages' and the
 * utm_source 'love_messages' resemble it but are typed separately, one with a hyphen and the other
 * with an underscore.
 */
const path = '/love-messages';
/**
 * The number comes from the table, not from the arrays below, which hold 76 messages: seven under
 * 'Romantic', nine under 'Short & sweet' and six in each of the other ten groups. The translated
 * lines are outside those groups and that sum. Besides the title, description and lead, the first
 * FAQ answer prints this value too, which is why that answer alone is a template string.
 */
const count = pageCounts[path];
/**
 * Used twice, as the head's title and as webPage.name, so the ' | Tivalune' suffix appears in
 * both; the anniversary page keeps a shorter name for the second use. A count of 76 and a year of
 * 2030 would give '76 Love Messages for 2030: Romantic, Flirty & Heartfelt | Tivalune'.
 */
const title = `${count} Love Messages for ${seoYear}: Romantic, Flirty & Heartfelt | Tivalune`;
/**
 * Feeds both the head and webPage. It names audiences and moods that match group labels below,
 * such as husband, good night, flirty and funny, so dropping or renaming a group means rereading
 * this sentence as well as the hero lead.
 */
const description = `${count} love messages for husband, wife, boyfriend, girlfriend, and long-distance partners. Romantic, good morning, good night, flirty, funny, and deep emotional messages. Copy & send free!`;

/**
 * These bounds match the messages exactly, counting by string length. The shortest is 'You make me
 * so happy. ❤️' with 24, where the heart takes two units, and the longest is the one starting 'I
 * love you when we're talking', with 144. One character more on the longest, or one fewer on the
 * shortest, would put a message outside the range.
 */
export const plan: Plan = {
  characters: { min: 24, max: 144 },
};

/**
 * strip names AnniversaryOffer before its declaration further down, which works because function
 * declarations are hoisted; as a const arrow function it would throw a ReferenceError when the
 * module loads. It is passed without being called, since its hook may run only during a render.
 * Some details in the FAQ are typed by hand: '12 categories', the '6 messages' of 'Good morning',
 * the quoted 'You're my favorite hello.' and several group labels, so they must follow changes to
 * the groups. In translatedMessages each language has four lines in the same order, with matching
 * emoji.
 */
export default {
  path,
  head: {
    title,
    description,
    keywords:
      'love messages, romantic messages, love texts, love messages for him, love messages for her, good morning love messages, I love you messages, romantic texts, love quotes, deep love messages',
    webPage: { name: title, description },
    graph: true,
    faqLast: true,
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
          'I love you with all my heart, today and for the rest of my life.',
          "If I could do it all again, I'd only change one thing: I'd find you sooner.",
          "You make ordinary days feel like something I'll want to remember when we're old and gray.",
          "I love you when we're talking. I love you when we've run out of things to say. I love you across a room, half asleep, in a hurry. It's constant.",
          "I fell for you a long time ago, and I keep doing it. Usually when you aren't even trying.",
          'To love you and to be loved by you is the greatest honor I have known.',
          "I love the way you say my name. I love most things you say, but that one's my favorite.",
        ],
      },
      {
        label: 'For husband',
        emoji: '👨',
        messages: [
          'My husband, you take care of so many things without ever mentioning them. I do notice. I love you.',
          'To my husband, my partner and my best friend: I love you more with every year.',
          "I knew I was marrying a good man. I didn't know you'd keep getting better. I love you.",
          'Thank you for holding my hand through the hard parts and making me laugh through the rest.',
          "Dear husband, I don't say it enough when we're both tired: you make my life better every single day.",
          'My dear husband, you have my respect, my trust and my whole heart, as you did on the day we married.',
        ],
      },
      {
        label: 'For wife',
        emoji: '👩',
        messages: [
          "My wife, I'm proud of you all the time. I should say it out loud more often, so I'm starting now.",
          "I'd marry you again tomorrow, thank-you notes and all.",
          'Everyone told me marriage takes work. They forgot to mention how much fun it is with you.',
          "You believe in me on the days when I don't. I don't know how you do it, but please don't stop.",
          'To my beautiful wife, with all my love and my thanks for the life we share.',
          'My dearest wife, I made you a promise once. Keeping it has been the happiness of my life.',
        ],
      },
      {
        label: 'For boyfriend',
        emoji: '💙',
        messages: [
          "You're a good man, and being your person makes me happier than I know how to say.",
          "I like who I am when I'm with you. I laugh more, and I worry a whole lot less.",
          "I love you, and I'm thankful every day that you came into my life.",
          "I don't care what we do next time, as long as I get to sit close to you while we do it.",
          "I wasn't looking for anyone when I met you. It's still the best surprise I've ever had.",
          "You listen. You remember things. You're kind when there's nothing in it for you. I didn't have a list, but if I had, that would've been it.",
        ],
      },
      {
        label: 'For girlfriend',
        emoji: '💗',
        messages: [
          "You have no idea how pretty you are when you're laughing at your own joke.",
          'To my sweetheart, with a heart full of love for the most wonderful woman I know.',
          'I had a whole list of things to tell you today. Then I saw you and forgot every one of them.',
          "I'm so lucky to be the one who gets to make you laugh. I'd like to keep the job.",
          'I admire you as much as I adore you, which is saying a great deal.',
          'I thought I was pretty happy before I met you. It turns out I had no idea.',
        ],
      },
      {
        label: 'Long distance',
        emoji: '✈️',
        messages: [
          "All these miles, and you're still the person I feel closest to. I can't wait to see you.",
          'No distance can change how much I love you or how much you mean to me.',
          "Waiting for you is hard. Loving you is easy. I'd choose both again.",
          "Someday this will be a story we tell. We'll say it was hard. We'll say it was worth it. Until then, I love you from here.",
          "Every call ends too soon. I'm counting the days until we don't have to hang up.",
          'Though we are apart, my thoughts are with you daily and my heart is entirely yours.',
        ],
      },
      {
        label: 'Good morning',
        emoji: '🌅',
        messages: [
          'Good morning, love. I woke up thinking of you, and it was much nicer than the alarm.',
          'Good morning, sweetheart, and have a beautiful day!',
          'Good morning, beautiful. I hope today is as good to you as you are to everyone else.',
          'Morning! Nothing has happened yet. I have no news at all. I just wanted "I love you" to be the first thing you read today.',
          "Good morning, my love. Whatever comes up today, I'm on your side.",
          'Good morning, my dearest. May the day treat you gently and bring you safely back to me.',
        ],
      },
      {
        label: 'Good night',
        emoji: '🌙',
        messages: [
          'Good night, my love. You did enough today. Everything else can wait until tomorrow.',
          "Good night! You're the last thing on my mind every day, and I like it that way.",
          'Good night and sweet dreams, my love.',
          'Rest well, my darling, in the certain knowledge that you are dearly loved.',
          "Close your eyes and let the day go. I love you, and I'll still be here in the morning. Good night.",
          "If you can't sleep, call me. I'd rather be tired with you than well rested without you. Good night!",
        ],
      },
      {
        label: 'Flirty',
        emoji: '😘',
        messages: [
          'I have one very important question about tonight. How soon can you be here?',
          'Are you always this distracting, or do you save it for when I have things to do?',
          'I would like to request the pleasure of your company, and possibly your hand to hold.',
          'I tried playing hard to get. It lasted about a minute. Then I remembered your smile. So, when am I seeing you?',
          "I'm supposed to be doing something useful right now. I'm thinking about kissing you instead.",
          "Fair warning: the next time I see you, you're getting kissed.",
        ],
      },
      {
        label: 'Deep & emotional',
        emoji: '❤️‍🔥',
        messages: [
          "You've seen me at my worst, and you stayed. I didn't know I could feel this safe with another person. Thank you.",
          'I used to think being strong meant needing no one, until you showed me how good it is to lean on someone.',
          'I give you my heart without reservation, for as long as we both have days to spend.',
          'I used to edit myself for people. With you I forget to. You get the first draft of everything I think and feel, and somehow you love that one.',
          "I trust you with the things I'm afraid of and the things I hope for, and I've never trusted anyone with both.",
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
          'Yours, now and forevermore.',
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
          'I love you like I love the snooze button: first thing in the morning, and again every nine minutes.',
          'Please be advised that, like a gym membership, my love for you renews automatically and is very hard to cancel.',
          "Roses are red, violets are blue, I'm no good at poems, but I'm crazy about you.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    translatedMessages({
      en: [
        'Home is wherever you are. 💕',
        'I think of you all the time. ❤️',
        'With you, every day is a good day. 🌅',
        'I love you, today and always. 💖',
      ],
      es: [
        'Mi hogar está donde estás tú. 💕',
        'Pienso en ti todo el tiempo. ❤️',
        'Contigo, todos los días son buenos días. 🌅',
        'Te quiero, hoy y siempre. 💖',
      ],
      fr: [
        "Chez moi, c'est là où tu es. 💕",
        'Je pense à toi tout le temps. ❤️',
        'Avec toi, chaque jour est un beau jour. 🌅',
        "Je t'aime, aujourd'hui et toujours. 💖",
      ],
      de: [
        'Zuhause ist, wo du bist. 💕',
        'Ich denke die ganze Zeit an dich. ❤️',
        'Mit dir ist jeder Tag ein guter Tag. 🌅',
        'Ich liebe dich, heute und immer. 💖',
      ],
      it: [
        'Casa è dovunque sei tu. 💕',
        'Ti penso in ogni momento. ❤️',
        'Con te ogni giorno è un bel giorno. 🌅',
        'Ti amo, oggi e sempre. 💖',
      ],
      pt: [
        'O meu lar é onde você está. 💕',
        'Penso em você o tempo todo. ❤️',
        'Com você, todo dia é um dia bom. 🌅',
        'Eu te amo, hoje e sempre. 💖',
      ],
    }),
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
      a: 'Describe one small moment and say what you felt. Everyday words are fine. The "Deep & emotional" and "Romantic" categories have examples to start from.',
    },
    {
      q: 'Do short love messages work?',
      a: 'Very well. "You\'re my favorite hello." is easy to read and answer in the middle of a busy day. You\'ll find more in the "Short & sweet" category.',
    },
    {
      q: 'What should I text my boyfriend or girlfriend in the morning?',
      a: 'Something they\'ll be happy to see when they wake up: a wish for the day, or a thought you woke up with. The "Good morning" category has 6 messages to begin with.',
    },
    {
      q: 'How often should I send love messages?',
      a: 'Whenever you mean it. A message on an ordinary Wednesday often means the most. For anniversaries and other special dates, set a reminder with Tivalune so the right words are ready in time.',
    },
  ],
} satisfies Page;

/**
 * Takes no props, so what it shows depends on the saved session and fixed text. The one session
 * value goes into both the link's address and its label, which keeps the two in step within a
 * render.
 */
function AnniversaryOffer() {
  // Hooks have to run at the top level and in the same order on each render, so this call stays
  // ahead of the return and outside any condition. The ternary below reads the result as a plain
  // yes or no: a falsy value gives 'Get free reminders', a truthy one 'Open dashboard'.
  const signedIn = useSavedSession();
  // utm_source is the usual query parameter by which analytics tools record where a visit came
  // from; here it names this page. The object is built anew in each render, which costs next to
  // nothing but would matter if it were ever used as a hook dependency.
  const tags = { utm_source: 'love_messages' };
  // flex-wrap lets the link drop below the sentence on a narrow screen. On Tailwind's default
  // scale min-h-11 is 2.75rem, so with a 16px root the link is at least 44px tall, a comfortable
  // touch target, and py-1 adds 4px above and below for a strip of 52px or more. The {' '} is
  // there because JSX drops whitespace around a line break; without it the sentence and the link
  // would run together in the text content.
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
