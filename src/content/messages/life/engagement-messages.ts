/*
 * Describes the engagement page as one data object, from its head texts and tabbed message groups
 * to the etiquette, gift, advice and question sections. Two local constants carry the shared
 * wording and the address, and the template strings combine them with pageCounts and seoYear as
 * the module loads. The result is a default export checked against Page, next to a separate named
 * export with the message range. Its sections are written out in place with no shared blocks, so
 * the wording and links can be changed here without touching another page.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * This value is both the page's address and its key in pageCounts, so a rename has to be made in
 * both modules together. If a plain lookup table had no such key, the head title would begin with
 * the word "undefined" and no error would be thrown at run time. The last crumb has a label but no
 * target, so unlike on the congratulations and farewell pages the path isn't repeated there.
 */
const path = '/engagement-messages';
/**
 * Four places reuse this phrase: the head title, the webPage name, the hero heading and the share
 * field, which takes a string here where the other two pages pass true. The text must therefore
 * read well alone and also between a number and "for" plus the year. If the count were 38, the
 * head title would start "38 Engagement Messages & Congratulations Wishes for" and end with
 * seoYear. The webPage name leaves the count out and adds the site name. Putting a number or a
 * year into this constant would double it in the head title and also show it in the heading.
 */
const title = 'Engagement Messages & Congratulations Wishes';

/**
 * Both "Warmest wishes on your engagement." and "So happy you two found each other." are exactly
 * 34 characters, so the lower bound is inclusive and leaves no room to trim either one. Emoji make
 * the measure matter: "Three cheers for the two of you! 🎉" is 34 code points but 35 by a
 * JavaScript string's length, because that emoji takes two UTF-16 units. Both counts are within
 * the range. The longer messages come to about 96, which leaves a little room below 107. These are
 * hand-written numbers, and editing a message doesn't move them.
 */
export const plan: Plan = {
  characters: { min: 34, max: 107 },
};

/**
 * The six groups hold 8, 7, 7, 6, 5 and 5 messages, 38 in all, but the title takes its number from
 * pageCounts. The FAQ answer on short messages quotes two entries of the last group word for word,
 * so rewording either means changing both places. Gift tags need to match the filter list: seven
 * items are Easy, one is Medium, and 'All' is no item's tag. The advice block has no kind, and its
 * body is a template string, so its line breaks, blank lines and leading spaces are part of the
 * value. The year in the gift article's link is typed in and doesn't follow seoYear.
 */
export default {
  path,
  head: {
    title: `${pageCounts[path]} ${title} for ${seoYear}`,
    description:
      'Need the right engagement congratulations? Browse classic, romantic, funny, and heartfelt engagement wishes and card messages you can copy instantly.',
    webPage: {
      name: `${title} for ${seoYear} | Tivalune`,
      description:
        'Find engagement congratulations, engagement card messages, and engagement wishes. Classic, romantic, funny, and short messages you can copy instantly.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Engagement Messages' }],
  hero: {
    emoji: '💍',
    h1: title,
    lead: 'Browse classic, romantic, funny, and heartfelt engagement messages you can copy with one click.',
    jump: { label: 'Browse {n} messages' },
    personal: true,
    share: title,
  },
  filter: {
    mode: 'tabs',
    anchor: 'engagement-message-list',
    counts: true,
    quotes: '""',
    personal: true,
    groups: [
      {
        label: 'Classic',
        messages: [
          'Congratulations on your engagement, and best wishes for a happy future together.',
          "What wonderful news! We couldn't be more pleased for the two of you.",
          'We were delighted to learn of your engagement and send you both our warmest regards.',
          'May your engagement be the start of many joyful years side by side.',
          "You're getting married! Congratulations. Enjoy every minute of telling people.",
          'Wishing you a happy engagement and an even happier marriage.',
          'Our whole family sends its love and congratulations on this happy occasion.',
          'Thank you for sharing your good news with me. It brightened my whole day. Congratulations!',
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'One question, one answer and a whole life to look forward to. Congratulations to you both.',
          'May you always remember just how it felt in the moment when you both knew it was yes.',
          "You each get to marry your favorite person. I can't think of a happier thing than that.",
          'Long before there was a proposal, it showed in the way you two look at each other.',
          'Wishing you a love that deepens with every season between now and the vows, and ever after.',
          'Whenever either of you pictures the future, the other one is in it. How beautiful that is.',
          "You met. You fell in love. You decided to keep going. It's my favorite kind of story.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Congratulations! I've been practicing my surprised face for ages. How was it?",
          "Enjoy being engaged, the only time in life you'll need an opinion on napkins.",
          'Engaged? So I take it things are getting serious. Congratulations!',
          "I'm thrilled for you. This has nothing to do with the guest list. Have I said how nice you look?",
          'Congratulations! You may now say "my betrothed" as often as you like, and nobody can stop you.',
          'Please take all the time you need to plan the wedding. I need it to learn how to dance.',
          'Well done on passing the longest interview there is. I hear the position is permanent.',
        ],
      },
      {
        label: 'For a friend',
        messages: [
          "You're engaged! I need the whole story, from the beginning, with nothing left out.",
          "It's a wonderful thing to see a friend this happy and to know exactly who to thank.",
          "Congratulations on your engagement, dear friend. I wish you all the love you've given others.",
          "I have very high standards for anyone who wants to marry you. They've been met. Congratulations!",
          "When you want to talk about the wedding, call me. When you're sick of it, call me then, too.",
          'Your good news feels like my good news, which I guess is what being friends comes down to.',
        ],
      },
      {
        label: 'For the couple',
        messages: [
          'Congratulations to a couple who bring out the best in each other and in the people around them.',
          'The planning can wait a little while. For now, just enjoy being two people who have said yes.',
          'Please accept our heartfelt good wishes as the two of you prepare for your life together.',
          "You two make sense. We've all thought so for a long time. Congratulations on making it official!",
          "Here's to a wedding that feels like you and a marriage that feels like home to you both.",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          "Engaged! Best news I've heard all year. 💍",
          'Warmest wishes on your engagement.',
          'Three cheers for the two of you! 🎉',
          'So happy you two found each other.',
          "Here's to yes, and all that follows! ❤️",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Engagement message etiquette: do's & don'ts",
      dos: [
        'Congratulate both partners.',
        "Be warm and look forward to what's ahead.",
        'Say what makes them a good couple, if you know them well.',
        'Choose a short note that you mean over a long one.',
      ],
      donts: [
        'Ask for the wedding date right away.',
        'Bring up past relationships.',
        'Make it about yourself or your invitation.',
        'Send a card with nothing written in it.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful engagement gift ideas',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A ring dish',
          text: 'It gives a new ring a safe place away from the sink.',
          tag: 'Easy',
        },
        {
          title: 'Their photo, framed',
          text: 'Print the one they used to share the news.',
          tag: 'Easy',
        },
        {
          title: 'A date night',
          text: 'Treat them to an evening with no wedding planning in it.',
          tag: 'Easy',
        },
        {
          title: 'A pair of glasses',
          text: 'They can toast with them now and on each anniversary.',
          tag: 'Easy',
        },
        {
          title: 'A map of where they met',
          text: 'Have the spot marked and printed, and allow time for framing.',
          tag: 'Medium',
        },
        { title: 'Flowers', text: 'Send them in the first week, addressed to both.', tag: 'Easy' },
        {
          title: 'A planning notebook',
          text: 'Save this one for a couple who like making lists.',
          tag: 'Easy',
        },
        {
          title: 'A keepsake box',
          text: "They'll need somewhere to put all the cards.",
          tag: 'Easy',
        },
      ],
    },
    {
      heading: 'How to write a great engagement message',
      body: `
        **Be warm.** Tell them how you felt when you heard.

        **Address both people.** If you haven't met one of them, say that you're looking forward to it.

        **Look past the wedding.** Wish them a good life together, and leave the date and the venue for later.

        **Sound like yourself.** Read it aloud, and change any word you wouldn't say to their faces.`,
    },
    {
      kind: 'offer',
      heading: 'Remember every milestone',
      text: 'Use Tivalune to remember engagements, anniversaries, and all the dates that matter to the people you love.',
      points: ['Save important dates once', 'Get reminded on time'],
      signup: { label: 'Sign up free' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/love-messages', 'Love Messages'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/anniversary-messages', 'Anniversary Messages'],
        ['/baby-shower-messages', 'Baby Shower Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
        ['/blog/best-engagement-gifts-2026', 'Best Engagement Gifts 2026'],
      ],
    },
  ],
  faq: [
    {
      q: 'What do you say when someone gets engaged?',
      a: "Say congratulations and that you're happy for them both. Then ask how it happened, and let them tell it.",
    },
    {
      q: 'What is a good short engagement message?',
      a: 'Try "Warmest wishes on your engagement." or "So happy you two found each other."',
    },
    {
      q: 'Is a funny engagement message okay?',
      a: "Yes, between people who know each other well. Leave the ring's size and the end of their freedom out of it.",
    },
    {
      q: 'What should I write in an engagement card?',
      a: 'Start with both names, congratulate them, and add one thing you like about them together. Close with a wish for the years ahead.',
    },
    {
      q: 'When should I send congratulations?',
      a: "Text or call as soon as they tell you, and send a card within a few weeks. Don't post about it until they have.",
    },
  ],
} satisfies Page;
