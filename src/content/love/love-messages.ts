/*
 * Assembles the love messages page as a single typed object, with its texts written inline and its
 * headline numbers taken from shared values. The count for this route feeds the title, the
 * description, the hero lead and the first FAQ answer, so these agree with each other. The
 * messages sit in browser.groups, each group with a label and an emoji, and blocks decides the
 * sequence of sections around them. The FAQ refers back to several groups by name, which ties
 * those texts to the labels. The constants are evaluated from top to bottom on load, before the
 * exported object that uses them.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * Also the key for the count lookup, so a new route needs a matching entry in pageCounts as well
 * as an edit here. The exported path and the single breadcrumb take their value from this
 * constant. Two other identifiers look related but are independent literals: favorites.key is
 * 'love-messages' with a hyphen, and the source in the hero offer is 'love_messages' with an
 * underscore. Neither changes with the route, and the two spellings are not interchangeable, so a
 * search and replace over one form will not find the other.
 */
const path = '/love-messages';
/**
 * Nothing here compares this number with the lists, so it has to be kept in step by whoever edits
 * them. The current tally is 7 messages in 'Romantic', 9 in 'Short & sweet' and 6 in each of the
 * other ten groups: 7 + 9 + 60 = 76. The lines under translations are not part of browser.groups
 * and are left out of that sum. Two further figures are typed by hand in the FAQ: '12 categories',
 * which equals the number of groups, and '6 messages' for 'Good morning'. Adding a group or a
 * morning text means updating those sentences too.
 */
const count = pageCounts[path];
/**
 * The site name is already part of this string, and head.webPage.name takes it unchanged.
 * Appending the suffix there, as the welcome messages page does, would show it twice, because that
 * page keeps the suffix out of its own title constant. For a count of 76 the text begins '76 Love
 * Messages for' and goes on with seoYear, the three moods and the suffix. The ampersand is a bare
 * character in a JavaScript string, with no escaping applied at this point. The hero heading does
 * not use this constant, so it can be reworded without touching the page title.
 */
const title = `${count} Love Messages for ${seoYear}: Romantic, Flirty & Heartfelt | Tivalune`;
/**
 * A template string here, because the text opens with the count, so it has to come after that
 * constant. The same value goes to head.description and head.webPage.description, which means one
 * edit covers both. The wording names eleven of the twelve groups in some form, from husband and
 * wife to funny and deep emotional, and leaves out only 'Short & sweet'. When a group is added,
 * renamed or dropped, this sentence needs a look, and so does the keywords string, which is a
 * separate literal listing similar phrases and takes nothing from the groups.
 */
const description = `${count} love messages for husband, wife, boyfriend, girlfriend, and long-distance partners. Romantic, good morning, good night, flirty, funny, and deep emotional messages. Copy & send free!`;

/**
 * Group labels are repeated as plain text in the FAQ, which names 'Deep & emotional', 'Romantic',
 * 'Short & sweet' and 'Good morning' and quotes 'You are my favorite hello.' from the short ones.
 * Renaming a label or removing that line leaves the answers pointing at something that is gone,
 * and the compiler cannot notice. In translations the six languages run in parallel: position 1 is
 * the sentence about home in each list and position 4 the one about today and always, with
 * matching emojis. A line added, removed or moved in one language has to be treated the same way
 * in the other five.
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
  },
  crumbs: [{ label: 'Love Messages', to: path }],
  hero: {
    offer: {
      text: '💕 Never forget an anniversary.',
      label: 'Get free reminders',
      add: 'anniversary',
      who: 'partner',
      source: 'love_messages',
    },
    h1: 'Love Messages',
    lead: `${count} love messages for every relationship: romantic, flirty, funny, or deeply emotional. Find the right words, then copy and send.`,
    jump: { label: 'Browse {n} messages' },
    share: true,
  },
  browser: {
    mode: 'filter',
    counts: true,
    favorites: { key: 'love-messages', chip: 'second', coupling: 'strict' },
    groups: [
      {
        label: 'Romantic',
        emoji: '💕',
        messages: [
          'I keep finding reasons to walk past wherever you are. It has been years, and I still want one more look.',
          'You laughed at the wrong moment in that film, and I thought: there you are. I have been happy ever since.',
          'If someone asked me to draw home, I would draw your coat on the hook and the light on in the kitchen.',
          'I do not need a big gesture. I would like a small table, two glasses, and you telling me about your day.',
          'There are a thousand songs about this feeling, and not one of them mentions how you hum while you cook.',
          'I love you in the first sunshine of the year and in the last traffic jam before the holidays.',
          'Some people believe in fate. I believe in the friend who was late, and in the empty chair next to you.',
        ],
      },
      {
        label: 'For husband',
        emoji: '👨',
        messages: [
          'My husband, you fix the things I break and never mention it. I noticed the lamp. I notice all of it. I love you.',
          'I married a man who warms my side of the bed first. Every winter I know again that I chose well.',
          'Thank you for carrying the heavy end, of the sofa and of last year. I love you more than I did when we began.',
          'You are still the first person I want to tell when something happens, and even when nothing does. I love you.',
          'I watched you teach our son to tie his shoes this morning. I have never been more in love with you.',
          'Dear husband, you come home tired and you still ask how I am. That is the most romantic thing I know.',
        ],
      },
      {
        label: 'For wife',
        emoji: '👩',
        messages: [
          'My wife, I have seen you run a meeting, a household and a fever on the same day. I am in awe, and I am in love.',
          'You walked in with wet hair and groceries, and I forgot what I had been worried about. You do that to me.',
          'Everyone says that marriage is work. If it is, then I have the best job in the world, and you are the reason.',
          'I would marry you again tomorrow, in the rain, with the same bad band and your uncle holding the microphone.',
          'You remember what the children are afraid of and what I am hoping for. Nobody has ever known me like this.',
          'Dear wife, the house is quiet without you, and not in the nice way. Come home soon. I have put the kettle on.',
        ],
      },
      {
        label: 'For boyfriend',
        emoji: '💙',
        messages: [
          'You gave me your jacket and then said that you were not cold. You were shaking. I think I loved you from then on.',
          'My friends say I smile at my phone. I tell them that it is the news. It is always you.',
          'I like who I am around you: louder, lazier on Sundays, and a little braver than I used to be.',
          'You text me when you get home because I once said that I worry. I have loved you a bit more every time since.',
          'Can we skip the party and share fries in the car again? It is still my favorite evening with you so far.',
          'I was not looking for anybody. Then you asked what I was reading, and you listened to the whole answer.',
        ],
      },
      {
        label: 'For girlfriend',
        emoji: '💗',
        messages: [
          'You dance while you wait for the toast. I hope you never find out that I can see you from the hall.',
          'I saved the last voice message you sent me. It is about parking. I have played it four times today.',
          'Whenever something good happens, I turn around to look for you. I think my heart decided this without me.',
          'You make plans with so much joy that I even look forward to the dentist when you put it in the calendar.',
          'I used to like quiet flats. Now I like yours, with the radio on, six plants and you in every room at once.',
          'I practiced what I wanted to say all the way to your door. Then you opened it, and all I had left was hello.',
        ],
      },
      {
        label: 'Long distance',
        emoji: '✈️',
        messages: [
          'It is 4,000 miles and seven hours from my pillow to yours. I do the sums every night, and you are worth them.',
          'I set a second clock on my phone. It shows your time. It is the one I look at first in the morning.',
          'Today somebody on the train wore your perfume. I missed my stop, and I did not mind at all.',
          'The waiting is hard, and loving you is easy. That is how I know that we are going to be all right.',
          'One more month, two more flights, and then no more saying good night to a screen. I am counting the days.',
          'I cooked your recipe for one. It tasted of you and of too much pepper. Come and fix both soon.',
        ],
      },
      {
        label: 'Good morning',
        emoji: '🌅',
        messages: [
          'Good morning, my love. The sun came up, but I waited for your text before I called it a day.',
          'Good morning! I left you the good mug, the last of the milk and a kiss you slept through.',
          'Good morning, beautiful. I hope that everyone you meet today is half as kind as you are at breakfast.',
          'Good morning! I woke up before the alarm and got ten extra minutes of looking at you. A fine start.',
          'Morning, love. Whatever this day wants from you, tonight you are mine, and dinner is at seven.',
          'Good morning from the other side of town. My coffee is hot, my bed is cold, and both are your fault.',
        ],
      },
      {
        label: 'Good night',
        emoji: '🌙',
        messages: [
          'Good night, my love. Put the day down now. I will help you pick up whatever is left of it tomorrow.',
          'Good night! The last thing I do each day is think of you, and it is the part that I never rush.',
          'Sleep well, darling. I locked the door, I fed the cat, and I love you. That is everything on the list.',
          'Good night from an empty half of the bed. I am sleeping on your side, so that it does not get lonely.',
          'Close your eyes. Somewhere in this town there is a person who is very happy that you exist. Good night.',
          'Good night, love. If you cannot sleep, call me. I would rather be tired with you than rested without you.',
        ],
      },
      {
        label: 'Flirty',
        emoji: '😘',
        messages: [
          'I have a very important question about tonight. Are you wearing the blue shirt, or do I have to beg?',
          'You left your sweater here. I am holding it hostage, and I only negotiate in person, after eight.',
          'My doctor says I need more sleep. My heart says that you should come over. I am getting a second opinion.',
          'Stop looking so good in your photos. Some of us are in meetings and have to keep a straight face.',
          'I would offer you a drink, but we both know that it is only an excuse to sit on the same side of the table.',
          'Fair warning: I am going to kiss you as soon as you come in. The groceries will have to look after themselves.',
        ],
      },
      {
        label: 'Deep & emotional',
        emoji: '❤️‍🔥',
        messages: [
          'I have shown you the parts of me I used to hide, and you pulled up a chair. I did not know love could be so calm.',
          'Before you, I thought being strong meant needing nobody. You taught me that it means letting somebody stay.',
          'When my father died, you did not look for words. You washed the dishes and held my hand. I will never forget it.',
          'I am not afraid of growing old any more. I am only afraid of having too little time to do it with you.',
          'You have loved me through the years in which I did not like myself. I am here because you never looked away.',
          'If I had to live my life again, I would make all the same mistakes, in the same order, to end up next to you.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💬',
        messages: [
          'You are my favorite hello.',
          'Still you. Always you. 💕',
          'I love you more than sleep.',
          'Come home. I miss your face.',
          'My heart says hi. So do I.',
          'Thinking of you, as usual.',
          'You had me at the bad joke.',
          'Lucky me, loving you. ❤️',
          'One more kiss, then I will go.',
        ],
      },
      {
        label: 'Funny',
        emoji: '😂',
        messages: [
          'I love you more than I love being right. Please enjoy this moment, because it will not happen often.',
          'You are like my phone: I panic when I cannot find you, and I should probably look at you less in bed.',
          'Our love is like the laundry. It never ends, it is always warm, and I keep finding your socks in it.',
          'I would share my dessert with you. Not all of it. But think about how far we have come since the first date.',
          'You are the only person I would start a new series with and then wait for. There is no greater love.',
          'Roses are red, the dishwasher is full. I love you a lot, and it is your turn. That is the whole poem.',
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
      a: 'Very well. "You are my favorite hello." takes two seconds to read and stays all day. You will find more in the "Short & sweet" category.',
    },
    {
      q: 'What should I text my boyfriend or girlfriend in the morning?',
      a: 'Something they will be happy to see before the first meeting: a wish for the day, or a thought you woke up with. The "Good morning" category has 6 messages to begin with.',
    },
    {
      q: 'How often should I send love messages?',
      a: 'Whenever you mean it. A message on an ordinary Wednesday often means the most. For anniversaries and other special dates, set a reminder with Tivalune, so that the right words are ready in time.',
    },
  ],
} satisfies Page;
