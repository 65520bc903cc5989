/*
 * Builds the data for the congratulations page: ready-to-copy message groups, the head and hero
 * texts around them, and an ordered list of page blocks. Work happens once, while the module
 * loads: the path picks a number out of pageCounts, that number and seoYear are written into the
 * template strings, and the finished object becomes the default export. The message range is
 * exported apart from the page as a small named object. Some links and one offer come from
 * sharedBlocks, so an edit there changes this page as well. Nothing here is recalculated later,
 * and the export holds plain data apart from what the shared helper returns.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { generatorOffer, TOOL_LINKS } from '../sharedBlocks.ts';

/**
 * One constant feeds the page's own path field, the crumb target and the pageCounts lookup, so
 * those three can't drift apart. The lookup makes the value a key as well as an address: a renamed
 * path needs a matching entry in pageCounts. The farewell and engagement pages differ here, since
 * the engagement page lists this address by hand among its links and has to be edited separately
 * after a rename. The signup source is its own literal too, with an underscore where the path has
 * a hyphen, so it keeps its old value when the path changes.
 */
const path = '/congratulations-messages';
/**
 * The number is looked up, not counted from the groups below, which hold ten times six, or 60
 * messages. Adding or removing a message therefore does nothing to this constant by itself. The
 * lookup runs during module load, so pageCounts has to be initialized by then, and an import cycle
 * that ran this module first would fail here. A key absent from a plain object gives undefined,
 * and a template string turns that into the word "undefined" at the front of the title instead of
 * throwing.
 */
const count = pageCounts[path];

export const plan: Plan = {
  characters: { min: 31, max: 185 },
};

/**
 * With satisfies, the compiler checks the literal against Page, including misspelled keys, and
 * still keeps the narrower inferred type. The order of blocks is data, and bare strings such as
 * 'faq' and 'recent' share their names with fields of this object. "10 categories" in the stats is
 * typed by hand and matches the ten groups, so an eleventh group needs that text edited. In the
 * jump label, {n} and {group} have no dollar sign and stay in the string as placeholders.
 * Spreading TOOL_LINKS puts its entries after the eighth link and removes no duplicates, so an
 * address listed in both places would appear twice.
 */
export default {
  path,
  occasion: 'congratulations',
  head: {
    title: `${count} Congratulations Messages for ${seoYear}: Heartfelt & Inspiring | Tivalune`,
    description: `Find the right congratulations message for any milestone. New job, promotion, graduation, engagement, pregnancy, new home & more. ${count} messages to copy and send instantly.`,
    keywords: `congratulations messages, congrats messages, congratulations wishes, congratulations on new job, congratulations on promotion, graduation congratulations, engagement congratulations, pregnancy congratulations, new home congratulations, ${seoYear}`,
    social: {
      title: `${count} Congratulations Messages: Heartfelt Wishes for Every Milestone`,
      description:
        'Find the right words to celebrate any achievement. Messages for new jobs, promotions, graduations, engagements, and more.',
      twitter: {
        title: `${count} Congratulations Messages | Tivalune`,
        description:
          'Heartfelt congratulations messages for every milestone. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'Congratulations Messages', to: path }],
  recent: { title: 'Congratulations', emoji: '🎉' },
  hero: {
    emoji: '🎉',
    h1: 'Congratulations Messages',
    lead: 'Find the right congratulations message for a new job, graduation, engagement, baby, or big win.',
    jump: { label: 'Start with {n} {group}' },
    personal: true,
    share: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    anchor: 'congrats-message-list',
    heading: 'All Congratulations Messages',
    favorites: { key: 'congratulations', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        emoji: '🎉',
        messages: [
          "Congratulations! I know how long you've been working toward this, and seeing it happen made my whole week. I hope you're taking a moment to enjoy it.",
          'Warmest congratulations on your wonderful news, and best wishes for continued success and happiness in everything that lies ahead of you.',
          'Please accept my sincere congratulations. It is a pleasure to see good things come to someone who has done so much to deserve them.',
          "Congratulations! I wasn't surprised for a second, because I've seen how hard you work. I'm just really happy that everyone else can see it now.",
          "You kept going through the parts nobody saw. There was no applause for those. There's plenty now, so stand there and take it. I couldn't be happier for you. Congratulations!",
          'Some good news makes you smile politely and some makes you want to stop strangers on the street, and yours is definitely the second kind.',
        ],
      },
      {
        label: 'New job',
        emoji: '💼',
        messages: [
          'Congratulations on the new job! They had a lot of people to choose from, and they chose the right one. I hope your first week is a really good one.',
          'Congratulations on your new job, and may it bring you rewarding work, good colleagues and every success in the years to come!',
          'I was delighted to learn of your appointment. Please accept my congratulations and my best wishes as you take up your new position.',
          'You got the job! No more cover letters. No more describing your greatest weakness. No more jumping every time the phone rings. Congratulations, and enjoy the peace and quiet!',
          'Congratulations on the new job! If it all feels strange at first, remember that they met you, asked you a lot of hard questions and wanted you.',
          'All those applications, all that waiting, and now you have a start date. Congratulations! You never gave up on this, and I admire you for it.',
        ],
      },
      {
        label: 'Promotion',
        emoji: '📈',
        messages: [
          'Congratulations on a well-earned promotion, with best wishes for success and satisfaction in your new role and all that follows it.',
          'It gives me great pleasure to congratulate you on your promotion, a fitting recognition of your ability and your dedication to your work.',
          'Congratulations! You got here by working hard and being good to people, and I love that it paid off. Your team is lucky to have you in charge.',
          "You'd never brag about this, so allow me. You're good at what you do. You've been good at it for a long time. Now it's official. Congratulations on your promotion!",
          "Somewhere there was a meeting where people sat around agreeing on how good you are, and I only wish I'd been invited. Congratulations!",
          'Congratulations on the new role, which I hope comes with interesting problems, a great team and time left over for the rest of your life.',
        ],
      },
      {
        label: 'Graduation',
        emoji: '🎓',
        messages: [
          "You did it! All those early mornings and late nights of studying were for this. Congratulations on your graduation. We couldn't be prouder of you.",
          'Congratulations, graduate! Whatever you decide to do next, you know now that you can finish something really hard. Nobody can take that away from you.',
          'Congratulations on your graduation, and may the future bring you all the happiness and success that you have worked so hard to earn.',
          'On the occasion of your graduation, we offer our warmest congratulations. Your perseverance does great credit to you and your school.',
          "Nothing is due. Nothing is due tomorrow, either. There's no reading you should be doing right now. It may take a few weeks to believe it, so start today. Congratulations, graduate!",
          "Congratulations! You don't need to have your whole life figured out by Monday. Enjoy the summer, try a few things, and know we're behind you.",
        ],
      },
      {
        label: 'Engagement',
        emoji: '💍',
        messages: [
          "Congratulations on your engagement! Anyone who has spent five minutes with the two of you saw this coming, and we've all been hoping for it.",
          'Congratulations on your engagement, and best wishes to you both for a lifetime of love, laughter and happiness side by side.',
          'We were delighted to hear of your engagement. We send our warmest congratulations and every good wish for your life together.',
          'Out of all the people in the world, you two managed to find each other and then had the good sense to do something about it. Congratulations!',
          "Congratulations on getting engaged! Take your time before the planning starts, and just enjoy telling everyone. It's some of the best news you'll ever share.",
          'Two of my favorite people are getting married! I get to be happy for both of you at once. Congratulations, and let me know how I can help with the big day.',
        ],
      },
      {
        label: 'Pregnancy',
        emoji: '🤰',
        messages: [
          "You're having a baby! A whole new person! I keep thinking about it and grinning. Tell me as much or as little as you like, whenever you like. Congratulations!",
          "Congratulations on the little one on the way! You two are going to be such wonderful parents. I already can't wait to meet the newest member of the family.",
          'Congratulations on your happy news, with warm wishes for a comfortable pregnancy and the safe arrival of your precious little one.',
          'I was so pleased to hear that you are expecting. I wish you good health and peace of mind in the months ahead as you prepare for your child.',
          "Someone very small is about to be very well loved, and I can't think of a better place for a baby to land than with you. Congratulations!",
          'Congratulations on your pregnancy! I promise not to give you any advice unless you ask for it. I do plan to buy far too many tiny socks, though.',
        ],
      },
      {
        label: 'New home',
        emoji: '🏡',
        messages: [
          'Congratulations on your new home, and may it be filled with love, laughter and happy memories for many, many years to come.',
          "You found it! The searching is over. The paperwork is signed. There's a door out there that opens with your key and nobody else's. Congratulations on your new home!",
          'We were very pleased to learn of your move and send our congratulations, with every wish for many years of comfort and contentment there.',
          'Congratulations on the new address, which I promise to learn by heart at about the same time you finish unpacking the last box.',
          'A place of your own takes a lot of patience and a lot of saying no to other things. Congratulations on your very own front door!',
          "Congratulations on the new place! Moving is awful, but you've done it, and now comes the good part. I hope it feels like home before you know it.",
        ],
      },
      {
        label: 'Achievement',
        emoji: '🏆',
        messages: [
          "You set yourself a goal that would have scared most people, and then you went and reached it. Congratulations! I'll be telling everyone about this for weeks.",
          'Congratulations on this outstanding achievement, which reflects your talent, your discipline and a great deal of hard work.',
          "That was hard. I know you'll say it wasn't, or that you had help, or that you got lucky. Not today. Today you just say thank you and enjoy it. Congratulations!",
          'Congratulations on a job well done, and may this success be only the first of many proud moments in the years ahead of you.',
          "You told me you were going to do this, and you did exactly what you said. Not many people can say that. Congratulations! I'm so impressed by you.",
          "Congratulations! When I need a reminder that hard work pays off, I'm going to think of you. Now put your feet up, because you've more than earned it.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          "Congratulations! I always knew you could do it, and I'd appreciate it if you mentioned that in any speeches, interviews or memoirs.",
          'It has come to my attention that you have done something impressive again. Kindly give notice next time so that I may prepare to be gracious.',
          "Congratulations on your success! I'd just like everyone to know I liked you long before you were impressive, and I have the old photos to prove it.",
          'You did it! My biggest win this week was finding two socks that match, so you can imagine how impressed I am right now. Congratulations, you overachiever!',
          "Congratulations on an accomplishment so big that I've gone and used an exclamation point, and then, after some thought, a second one!!",
          'Huge congratulations! Could you slow down a little now? The rest of us were having a perfectly nice time with the bar where it was.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Congratulations! You earned this.',
          "I'm so proud of you. Way to go!",
          'What great news! Enjoy every bit of it.',
          'Congratulations and best wishes!',
          'My sincere congratulations to you.',
          "I'm so happy for you. Well done!",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Congratulations gift ideas',
      intro:
        'Pair your message with a thoughtful gift that matches the milestone. Here are ideas for every budget.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '🍾',
          title: 'Bottle and a note',
          text: "Choose something they wouldn't buy for themselves, with or without alcohol. Add a handwritten note that says what you're toasting.",
          tag: 'Easy',
        },
        {
          emoji: '📓',
          title: 'Personalized journal',
          text: 'A good notebook with their initials suits any new beginning. Write the first line yourself, with the date.',
          tag: 'Easy',
        },
        {
          emoji: '🎟️',
          title: 'Experience gift card',
          text: 'A class, a concert or a good dinner gives them an evening to look forward to. Offer to come along, or to babysit.',
          tag: 'Easy',
        },
        {
          emoji: '💐',
          title: 'Fresh bouquet',
          text: 'Flowers suit almost any good news. Send them to the office only if their coworkers already know.',
          tag: 'Easy',
        },
        {
          emoji: '🖼️',
          title: 'Custom keepsake',
          text: 'Frame the acceptance letter, the first page or a photo of the day. Allow a week or two for it to be made.',
          tag: 'Medium',
        },
        {
          emoji: '🎂',
          title: 'Cake or treats',
          text: 'Bring enough to share with the people around them. Ask about allergies first.',
          tag: 'Easy',
        },
        {
          emoji: '🎁',
          title: 'Curated gift box',
          text: "Collect four or five small things that fit their new chapter. Add a line to each one that says why it's in there.",
          tag: 'Medium',
        },
        {
          emoji: '💚',
          title: 'Donation in their name',
          text: 'Give to a cause they care about. Tell them in your card which one you chose and what made you think of it.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why celebrating matters',
      intro: "Celebrating someone's success is good for the relationship, too.",
      items: [
        {
          emoji: '🤝',
          title: 'It deepens bonds',
          text: 'A 2004 study by Shelly Gable and colleagues found that couples were closer when good news met an enthusiastic answer.',
        },
        {
          emoji: '🚀',
          title: 'Recognition fuels motivation',
          text: 'In a 2010 study by Adam Grant and Francesca Gino, a short thank-you made people much more willing to help again.',
        },
        {
          emoji: '✨',
          title: 'Shared joy multiplies',
          text: 'Telling a good story to someone who is glad to hear it lets you enjoy it a second time.',
        },
        {
          emoji: '🔁',
          title: 'It comes back around',
          text: "People remember who was happy for them, and they're usually the first to call when it's your turn.",
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never Miss a Milestone Again',
      text: 'Set reminders for graduations, promotions, anniversaries, and every moment worth celebrating. Be the first to say congratulations, every single time.',
      signup: { label: 'Set a free reminder →', source: 'congratulations_messages' },
    },
    generatorOffer(
      'congratulations',
      'Need something more personal? Our AI writes a congratulations draft',
    ),
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/new-baby-messages', 'New Baby Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/apology-messages', 'Apology Messages'],
        ...TOOL_LINKS,
        ['/graduation', 'Graduation'],
        ['/mothers-day', "Mother's Day"],
      ],
    },
    'related',
    'recent',
  ],
  faq: [
    {
      q: 'What is the best way to say congratulations?',
      a: 'Say what they did, and say you\'re glad. "Congratulations on the new job! You worked so hard for it" works because it\'s about them.',
    },
    {
      q: 'What should I write in a congratulations card?',
      a: 'Three sentences are enough: name the milestone, mention one thing you saw them do to get there, and add a wish for what comes next. Then sign it by hand.',
    },
    {
      q: 'How do you congratulate someone professionally?',
      a: 'Keep it short and concrete: "Congratulations on your promotion, Dana. The way you led the spring launch made it an easy choice." Leave out pay, politics and jokes about the old boss.',
    },
    {
      q: 'What are some unique ways to say congratulations?',
      a: "Tell them how you heard the news and what you did next, send a photo from the day they started, or write what you'll always remember about how they got there.",
    },
    {
      q: 'Is it appropriate to congratulate someone on a pregnancy?',
      a: "Yes, once they've told you themselves. If you heard it from someone else, wait until they share it, and keep your first words about them rather than about dates or names.",
    },
  ],
} satisfies Page;
