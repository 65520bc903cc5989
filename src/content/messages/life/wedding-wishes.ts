/*
 * Builds the data for a page of wedding wishes, most of it fixed text, with a message count and a
 * year worked into the head. The path constant does double duty: it is the page's address and the
 * key that fetches its number from pageCounts. Those lookups and the template strings run once,
 * when the module is first loaded, so the finished titles are plain strings from then on. The plan
 * export sets the length limits that the grouped messages keep to, while the default export
 * arranges those messages along with etiquette, gift ideas, writing advice and questions.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Declared once so that the address and the pageCounts key can't drift apart. As an unannotated
 * const it keeps the literal type '/wedding-wishes' instead of widening to string, which lets the
 * compiler treat the lookup as one on a known key. Changing the address therefore means having an
 * entry under the new one in pageCounts too: a key with no entry yields undefined, and a template
 * string would print that word at the front of the title. It has to stay above the default export,
 * which reads it while the module loads.
 */
const path = '/wedding-wishes';

/**
 * The floor of 20 leaves room for the "Short & sweet" group: "Married at last. Hooray!" is 24
 * characters, so a minimum of 30 would shut it out. At the other end, the classic wish that begins
 * "As you begin married life" runs to 186, which leaves 14 characters to spare. No placeholders
 * are declared, and the messages contain no square-bracket blanks, so each can be sent as it
 * stands. If a wish with a blank such as a name or date is added, the token needs declaring here
 * as well.
 */
export const plan: Plan = {
  characters: { min: 20, max: 200 },
};

/**
 * Eight groups of eight make 64 messages, but the number in the title comes from pageCounts;
 * nothing in this object counts them. With an entry of 64 the title starts "64 Wedding Wishes",
 * while webPage.name takes just the year. The {n} and {group} in jump.label sit in ordinary quotes
 * without a dollar sign, so they stay literal text here and must survive rewording. Gift tags have
 * to match the filter list: five are Easy, three Medium, and 'All' is a choice that no item
 * carries as a tag. Entries in donts name the thing to avoid, so moving "Mention exes" into dos
 * would reverse the advice.
 */
export default {
  path,
  occasion: 'wedding',
  head: {
    title: `${pageCounts[path]} Wedding Wishes (${seoYear}): Copy and Send`,
    description:
      'Wedding wishes for the couple: classic, romantic, funny, religious and short. Copy one, add a detail about them, and send.',
    webPage: {
      name: `Wedding Wishes (${seoYear}): Copy and Send | Tivalune`,
      description:
        'Beautiful wedding wishes, wedding card messages, and marriage congratulations. Classic, romantic, funny, and religious wedding messages you can copy instantly.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Wedding Wishes' }],
  hero: {
    emoji: '💒',
    h1: 'Wedding Wishes',
    lead: 'Browse classic, romantic, funny, and heartfelt wedding messages you can copy with one click.',
    jump: { label: 'Start with {n} {group}' },
    personal: true,
    share: 'Wedding Wishes',
  },
  filter: {
    mode: 'tabs',
    anchor: 'wedding-message-list',
    counts: true,
    quotes: '""',
    personal: true,
    groups: [
      {
        label: 'Classic',
        messages: [
          'Wishing you a beautiful wedding day and a long and happy life together.',
          'Congratulations on your marriage! May the years ahead be filled with love, laughter and good health.',
          'Please accept our warmest congratulations on your wedding, with every good wish for your future happiness.',
          "Thank you for including me in your wedding day. It's an honor to celebrate with you both.",
          'May the promises you make today grow dearer to you with every year you keep them.',
          "What a happy day! Congratulations to you both, and to the two families you've brought together.",
          'As you begin married life, we wish you a peaceful home, loyal friends and many anniversaries. May you always look back on this day with joy, and always have something to look forward to.',
          'With love and best wishes to the newlyweds, today and in all the years to come.',
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'May you always look for each other first in a crowded room.',
          'Out of all the ways your lives could have gone, they went this way. What a wonderful thing. Happy wedding day.',
          "Anyone who has heard you say each other's names knows why there's a wedding.",
          "Here's to holding hands when the rings are scratched and worn, and liking them even better that way.",
          'Today you say it in front of everyone. May you go on saying it in private, in a thousand small ways, for the rest of your lives.',
          "Wishing you a love that's tender in hard times, playful in good ones and always glad to come home.",
          'May your wedding be the beginning of a long and devoted romance.',
          "The music will stop. The guests will go home. Then comes the best part: it's just the two of you, married.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Congratulations! If you can agree on a seating chart, you can agree on anything.',
          "I've been asked not to give marriage advice, so please enjoy this card.",
          'Happy wedding day! I apologize in advance for my dancing.',
          "You've found your permanent emergency contact. I'm getting emotional just thinking about the forms.",
          'Congratulations! Whenever you want to leave a party early, you can now each blame the other.',
          'Wishing you many happy years of shouting "What?" from different rooms.',
          "I'm not going to cry. I'm an adult. I've known about this wedding for ages and have had plenty of time to prepare. Does anyone have a tissue?",
          "It was good of you to get married just so I'd have a reason to dress up. Congratulations!",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'My friend is getting married! I keep saying it out loud, and I grin every time.',
          "I've always wanted you to be loved the way you deserve. Now I can cross that off my list.",
          'Wishing you every happiness in your marriage, dear friend.',
          "I know how good you are at caring about people, because I've been one of them. The person you're marrying is in for a wonderful life.",
          "You're completely yourself when you two are together. That's how I knew. Congratulations!",
          'Of all the days our friendship has given me, this may be my favorite.',
          "You'll be pulled in every direction today, so read this later. I'm proud of you. I love who you picked. I'm here for everything that comes next, the same as I've always been.",
          'Congratulations, buddy. Married looks good on you.',
        ],
      },
      {
        label: 'For the couple',
        messages: [
          'You two are good for each other, and good to be around. Congratulations!',
          'May you be quick to forgive, slow to keep score and always on the same side.',
          'To a wonderful couple, with our love and heartfelt congratulations on your wedding day.',
          'We liked each of you already. Getting you as a set is even better.',
          "Take a minute today to stand back and look at the room. Everyone in it is there because they want good things for you, and they'll feel the same long after the party's over.",
          'Wishing you both a marriage with room for two sets of dreams.',
          "I'm sorry I can't be there to see you get married. I'll be thinking of you both all day. Please send pictures!",
          'It gives us great pleasure to congratulate you both as you begin your life together.',
        ],
      },
      {
        label: 'Religious',
        messages: [
          'May God bless your marriage and keep you close to Him and to each other.',
          'Love is patient, love is kind. May those words from 1 Corinthians be true of your home every day.',
          'Praying that the Lord gives you patience for the hard days and grateful hearts for the good ones. Congratulations!',
          'We thank God for bringing you together. May He guide your steps through all your married life.',
          'Mazel tov! May you build a home full of peace, learning and joy.',
          'May Allah bless you both and fill your marriage with love and mercy.',
          "May Christ be at the center of your home, and may everyone who enters it feel His love in yours. You're in our prayers today as you make your vows.",
          'Wishing you every blessing on this sacred day.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Congratulations, newlyweds! 💒',
          'Wishing you a lifetime of married joy.',
          'Happy wedding day to you both!',
          'To love, and to the two of you! 🥂',
          'Best wishes on your marriage.',
          'Married at last. Hooray!',
          'All our love on your big day. ❤️',
          'Long may you love each other.',
        ],
      },
      {
        label: 'Parent to child',
        messages: [
          "My dear child, it's a joy to see you so sure and so loved. Begin your marriage with my blessing.",
          'All I ever wanted was for you to be happy and well loved. Look at you today.',
          'To our dear daughter: may your marriage bring you as much joy as you have brought us.',
          "Son, you've grown into a man who will make a kind and faithful husband. It's been the privilege of my life to watch it happen.",
          "You're starting a family of your own today. You aren't leaving this one. We're just adding a chair.",
          "I thought I'd have a lot of advice for you. It comes down to this: be gentle with each other, say you're sorry first, and call home now and then. I love you.",
          'With our blessing and all our love as you begin your marriage.',
          "Forgive me if I stare today. I'm seeing the grown-up and the little kid at the same time.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Wedding message etiquette: do's & don'ts",
      dos: [
        "Write the card before the wedding, when you aren't rushed.",
        'Name both partners, even if you only know one.',
        'Keep it warm and look to their future.',
        'Say how you know them, in case one of them has to ask.',
      ],
      donts: [
        'Mention exes, divorce or any doubts you had.',
        'Use an inside joke that leaves one of them out.',
        'Write mostly about yourself or your own wedding.',
        'Hand over a blank card. Add at least one line.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful wedding gift ideas',
      intro: 'Pair your message with a meaningful gift.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A portrait of the venue',
          text: 'Commission a small drawing of the place where they marry, and allow a few weeks.',
          tag: 'Medium',
        },
        {
          title: 'Something from the registry',
          text: "They chose it themselves, so you know it's wanted.",
          tag: 'Easy',
        },
        {
          title: 'A honeymoon contribution',
          text: 'Give toward one outing they can look forward to.',
          tag: 'Easy',
        },
        {
          title: 'A good picture frame',
          text: "Choose a standard size, since they're about to have a lot of photos.",
          tag: 'Easy',
        },
        {
          title: 'Cash or a check',
          text: "Write a check to a name they'll have at the bank that week.",
          tag: 'Easy',
        },
        {
          title: 'A family recipe book',
          text: 'Ask both sides for their favorites and copy them into one binder.',
          tag: 'Medium',
        },
        {
          title: 'An album of guest photos',
          text: 'Gather the moments the photographer missed and have them printed.',
          tag: 'Medium',
        },
        {
          title: 'A night out',
          text: 'Pick tickets or a gift card for the quiet month after the wedding.',
          tag: 'Easy',
        },
      ],
    },
    {
      heading: 'How to write a meaningful wedding message',
      body: `
        **Open with congratulations.** Use both names, and check the spelling against the invitation.

        **Make it personal.** Add one thing you've noticed about them as a couple.

        **Close with a wish.** Point it at the marriage, since the wedding may be over when they read it.

        **Match the relationship.** Tease a close friend if you usually do, and stay traditional for a coworker or a distant cousin.`,
    },
    {
      kind: 'offer',
      heading: 'Never forget an anniversary',
      text: 'Save their wedding date in Tivalune and get an email reminder every year.',
      points: [
        'One-time setup, yearly reminders',
        'Copy your message into an email, text, or card',
      ],
      signup: { label: 'Sign up free' },
    },
    {
      kind: 'cards',
      heading: 'Why wedding wishes matter',
      items: [
        {
          emoji: '💌',
          title: 'Cards get kept',
          text: 'What you write may come out of a box again decades from now.',
        },
        {
          emoji: '🤝',
          title: 'Writing brings you closer',
          text: "A card lets you say what there's no time for in a receiving line.",
        },
        {
          emoji: '✨',
          title: 'Joy is better shared',
          text: 'Your words let the couple see their day through the eyes of someone who loves them.',
        },
        {
          emoji: '📖',
          title: "It's an old tradition",
          text: 'Families have sent newlyweds off with good wishes for generations.',
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/blog/what-to-write-in-a-wedding-card', 'What to Write in a Wedding Card'],
        ['/anniversary-messages', 'Anniversary Messages'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/love-messages', 'Love Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/birthday-quotes', 'Birthday Quotes'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/holiday-calendar', 'Holiday Calendar'],
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a wedding card?',
      a: 'Congratulate them both, add something personal, and finish with a wish for their marriage. Sign your full name, so they know whom to thank.',
    },
    {
      q: 'What is a good short wedding wish?',
      a: 'Try "Happy wedding day to you both!", "Best wishes on your marriage." or "Much love to the happy couple."',
    },
    {
      q: "What do I write if I can't attend the wedding?",
      a: "Say once that you're sorry to miss it, then spend the rest of the card on them. You don't need to explain why.",
    },
    {
      q: 'Is a funny wedding message okay?',
      a: 'Yes, if both of them will laugh. Joke about the planning or about yourself, and add one sincere line.',
    },
    {
      q: 'When should I give the wedding card?',
      a: "Leave it in the card box at the reception, or mail it a week or two before. If you've missed the day, send it anyway.",
    },
  ],
} satisfies Page;
