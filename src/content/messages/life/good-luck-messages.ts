/*
 * Supplies the data for one page of copy-and-send good luck wishes: search and social metadata,
 * hero text, ten labelled groups of messages, supporting sections and a FAQ. It holds no
 * functions; everything is evaluated once, when the module loads. The route string comes first
 * because it is the key for the count lookup, and the resulting number then flows with the year
 * into the template strings of the default export. The message and FAQ text sits in its own
 * fields, while the block list sets the sequence of sections and names those two by plain strings.
 * A small separate export carries a character range.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Declared ahead of the count because it does three jobs: it is the lookup key in pageCounts, the
 * exported path and the target of the breadcrumb, so those three can't drift apart. Without a type
 * annotation, const keeps the exact literal type instead of widening to string, which lets the
 * compiler check the lookup if pageCounts has fixed keys. Changing this value means pageCounts
 * needs an entry under the new key. The list anchor 'good-luck-message-list' and the favorites key
 * 'good-luck' are written out by hand below and do not follow a change made here.
 */
const path = '/good-luck-messages';
/**
 * Read once at load and then put into five strings: the page title, the meta description, the
 * social title, the Twitter title and the hero lead. Nothing in this module computes it from the
 * groups, so after adding or removing messages, check that it still agrees with them; the ten
 * groups of six below make 60, and with a count of 60 the hero lead opens "60 heartfelt, funny,
 * and inspiring". A missing key would not throw here: the lookup would give undefined, and the
 * template strings would print that word in the title.
 */
const count = pageCounts[path];

/**
 * Kept as a named export beside the default one, so it can be imported without being part of the
 * page object. Measured against the messages below, the range leaves room at both ends: 'Best of
 * luck to you!' has 20 characters, four above the minimum, and the longer wishes run to around
 * 150, well under 192. Check new text against both ends, above all in the 'Short & sweet' group,
 * where a two-word wish such as 'Good luck!' has 10 characters and would fall below the minimum.
 * The Plan annotation checks the shape, not whether any message fits.
 */
export const plan: Plan = {
  characters: { min: 16, max: 192 },
};

/**
 * The closing satisfies checks this object against Page while keeping its narrower inferred type,
 * and costs nothing at runtime. In hero.jump, '{n} {group}' is a plain string, so the braces leave
 * here unfilled, unlike ${count}, which is already resolved. Block order is array order;
 * 'messages' and 'faq' are bare names whose text lives in filter.groups and faq. Card tags must
 * match the spelling in that block's filter list: a tag of 'Hard' would have no entry beside
 * 'Easy' and 'Medium'. Two FAQ answers use backticks only because they contain both apostrophes
 * and double quotes.
 */
export default {
  path,
  head: {
    title: `${count} Good Luck Messages & Wishes for Every Occasion (${seoYear}) | Tivalune`,
    description: `Find the right good luck message for job interviews, exams, new jobs, big moves, and more. ${count} heartfelt, funny, and inspirational good luck wishes ready to copy and send.`,
    keywords:
      'good luck messages, good luck wishes, best wishes, good luck for exam, good luck new job, good luck interview, good luck messages for friends, wishing good luck, best of luck messages',
    social: {
      title: `${count} Good Luck Messages & Wishes for Every Occasion | Tivalune`,
      description:
        'Heartfelt, funny, and inspirational good luck messages for exams, interviews, new jobs, moves, and more. Copy and send instantly.',
      twitter: {
        title: `${count} Good Luck Messages & Wishes | Tivalune`,
        description: 'Find the right good luck message for any occasion. Copy and send.',
      },
    },
  },
  crumbs: [{ label: 'Good Luck Messages', to: path }],
  recent: { title: 'Good Luck Messages', emoji: '🍀' },
  hero: {
    emoji: '🍀',
    h1: 'Good Luck Messages & Wishes',
    lead: `${count} heartfelt, funny, and inspiring good luck messages for exams, interviews, new jobs, and big life moments.`,
    jump: { label: 'Browse {n} {group}' },
    share: 'Good Luck Messages & Wishes',
    copyLinkOnPhones: true,
  },
  filter: {
    mode: 'filter',
    unlabeled: true,
    anchor: 'good-luck-message-list',
    favorites: { key: 'good-luck', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        messages: [
          'Wishing you the very best of luck in everything that lies ahead, with steady nerves, a clear head and good news at the end of it.',
          'Good luck! I know this one matters to you, so it matters to me. Tell me how it went whenever you feel like talking, and not a minute sooner.',
          "Big day coming up. You've done what you can. The rest is showing up. However it turns out, I'll think exactly as highly of you as I do now.",
          'Please accept my best wishes as you take this next step. You have prepared with great care, and I have every confidence in your success.',
          "Just a note to say that while you're in there doing the hard part, somebody out here has all their fingers crossed for you. Good luck!",
          "We're all rooting for you! May everything go the way you've planned it, and may anything you haven't planned turn out to be a nice surprise.",
        ],
      },
      {
        label: 'New job',
        messages: [
          'Best of luck in your new job! Wishing you friendly coworkers, work you enjoy and every success in the months and years to come.',
          'The interviews are over. They met you, they liked you, they hired you. All you have to do on day one is walk in and say hello. Good luck!',
          "Good luck this week! Ask every question you can think of while you're new, because people love being the one who knows the answer.",
          'I wish you a smooth start in your new position. Your experience and good judgment will be a great asset to the people you are joining.',
          "Here's to a first day when the passwords work, the names stick and someone nice goes out of their way to show you around the place.",
          "New job! How are you feeling? If you come home worn out for the first few weeks, that's only your brain learning a hundred things at once. Good luck.",
        ],
      },
      {
        label: 'Exams & tests',
        messages: [
          "Good luck on your exam! May you stay calm, remember what you've studied and get the results that all your hard work deserves.",
          'Read each question twice. Start with one you know. If you get stuck, skip it and come back. You have more in your head than you think. Good luck!',
          "A test can only measure how one day went, so please remember that I'm proud of you already, before anyone has graded a thing.",
          "Hoping that every question comes from the chapters you know best and that the one topic you're dreading doesn't come up at all.",
          "You've put in the hours. Close the books tonight, get some real sleep, and let tomorrow be about showing what you know. Good luck!",
          'With best wishes for your upcoming examinations. Your dedication to your studies has been admirable, and I trust it will serve you well.',
        ],
      },
      {
        label: 'Job interview',
        messages: [
          "Good luck at your interview! They read your application and decided they wanted to meet you, so you're walking in with a head start.",
          "Remember that you're interviewing them, too. Take your time, ask what you really want to know, and see whether they deserve you. Good luck!",
          'Wishing you every success at your interview. I am confident that your ability and your professionalism will make an excellent impression.',
          "This is no day to be modest! Talk about yourself the way I talk about you when you aren't in the room, and you'll do just great.",
          "It's fine to pause. It's fine to say you'd like to think for a second. Nobody needs you to be perfect in there. Good luck, you're ready.",
          "Sending you good luck for the interview, along with a friendly face across the table and at least one question you've been hoping they'll ask.",
        ],
      },
      {
        label: 'Moving / new home',
        messages: [
          'Best of luck with the move! Wishing you a safe trip, an easy time settling in and many happy years at your brand-new address.',
          'May the weather stay dry, the truck show up on time and every piece of furniture you own fit through the door on the first try.',
          "Moving is a lot, even when it's what you wanted. Make the bed first and leave the other boxes for tomorrow. Good luck with all of it!",
          "Good luck in the new place! It may take a while before you can find the light switches in the dark. One night you will, and it'll be home.",
          'We send our warmest wishes for your upcoming move and trust that you will find a kind welcome waiting in your new neighborhood.',
          "You're really doing it! I'm excited for you. Send me the address once you're in, plus a picture of whatever you can see from the window.",
        ],
      },
      {
        label: 'New business',
        messages: [
          'Wishing you the best of luck with your new business, along with loyal customers, steady growth and many prosperous years ahead.',
          'Lots of people talk about starting something of their own. You filled out the forms. I admire that so much. Good luck with the launch!',
          "Good luck, boss! Tell me the most useful thing a friend can do for a new business, because I'd like to be more help than a thumbs-up.",
          'Please accept our best wishes on the opening of your business. We look forward to seeing it earn the fine reputation it deserves.',
          "Here's to your first customer, your first good review and the first time a total stranger recommends you to somebody you know.",
          "There will be slow days at the start. Don't read too much into them. You have a good idea and you care about doing it right. Good luck out there!",
        ],
      },
      {
        label: 'Sports & competition',
        messages: [
          "Good luck in the competition! Give it your best, enjoy every minute, and know that we're all cheering for you from start to finish.",
          "Trust your training. You've done this over and over with nobody watching, and it's the very same thing with a crowd. Go get 'em!",
          'Win or lose, I love seeing you do something you care about this much, so go out there and have the time of your life. Good luck!',
          'Good luck to the whole team! Play hard. Play fair. Pick each other up after the mistakes, and leave knowing you gave it everything.',
          'Wishing you a strong start, a cool head when it gets close and just a little more left at the finish than you thought you had.',
          'It is an achievement simply to be competing at this level. Please accept my best wishes for a performance you will be proud to remember.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          "I've crossed my fingers, my toes and both my arms for you. Please report back as soon as you can, because it's very hard to get anything done.",
          'Good luck! I looked for a four-leaf clover but could only find the regular kind, so please accept seventy-five percent of the usual amount.',
          "You can have all of my luck for the day. It's in excellent condition, since as far as I can tell it has never once been used.",
          "No need to be nervous. I've volunteered to do that part for you, and not to brag, but I'm doing an absolutely outstanding job of it.",
          "If you get stuck, just ask yourself what I would do. Then take a deep breath and do something else. Good luck, you'll be great!",
          "I'd tell you to break a leg, but you're so good at following through on things that I don't want to risk it. Plain old good luck, then!",
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "You don't have to feel brave to do a brave thing. Bring the nerves along with you and begin anyway. I'm wishing you all the luck there is.",
          "Everything you're good at today was once something you had never tried, and this can be the next thing on that list. Good luck!",
          'May you have the courage to begin, the patience to keep going and the good fortune to meet kind people all along the way there.',
          'It would have been easier to stay where you were. You chose to try. Whatever comes of it, that choice says a great deal about you.',
          "You only need to do the next step. Then the one after that. That's how you got this far, and it'll get you the rest of the way. Good luck.",
          'Think of all the ordinary days when you worked toward this without any applause, and take every one of them in there with you.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Best of luck to you!',
          'Fingers crossed over here.',
          'Go show them what you can do!',
          'Wishing you every success today.',
          "Deep breath. You're ready for this.",
          'Rooting for you, today and always.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'offer',
      heading: 'Never forget to send good luck',
      text: 'Set reminders for interviews, exams, first days, and big moments. Tivalune reminds you to send encouragement right when they need it most.',
      signup: { label: 'Set a free reminder' },
    },
    {
      kind: 'dos',
      heading: 'Good luck message etiquette',
      dos: [
        "Name what they're facing, so they know you remembered.",
        'Say that you believe they can do it.',
        "Mention the work they've put in.",
        'Stay positive and look ahead.',
      ],
      donts: [
        'Add pressure by saying how much depends on it.',
        "Tell them there's nothing to be nervous about.",
        'Bring up last time, or what could go wrong.',
        'Make it about how it went for you.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful good luck gift ideas',
      intro: 'Pair your message with a meaningful gesture',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A handwritten note',
          text: "Leave it where they'll find it that morning.",
          tag: 'Easy',
        },
        {
          title: 'A lucky charm',
          text: 'Choose something that fits in a pocket, like a coin or a smooth stone.',
          tag: 'Easy',
        },
        {
          title: 'A care package',
          text: "Send snacks and small comforts a week ahead, while they're busy preparing.",
          tag: 'Medium',
        },
        {
          title: 'Gift card for afterward',
          text: 'Give them something to look forward to, whatever the result.',
          tag: 'Easy',
        },
        {
          title: 'An inspiring book',
          text: "Pick one that helped you, and mark a page in case they're short on time.",
          tag: 'Medium',
        },
        {
          title: 'A custom playlist',
          text: 'Make it about as long as their trip there.',
          tag: 'Easy',
        },
        {
          title: 'A personalized journal',
          text: 'Order it early with their name on it, for notes from the first weeks.',
          tag: 'Medium',
        },
        {
          title: 'Flowers or a plant',
          text: 'Have it delivered once they have a desk or a windowsill to put it on.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why good luck wishes help',
      items: [
        {
          title: 'Luck follows preparation',
          text: "It's easy to forget how much you've practiced. A message can remind them.",
        },
        {
          title: 'Encouragement steadies people',
          text: 'When they doubt themselves, they can borrow your confidence for a while.',
        },
        {
          title: 'Support calms nerves',
          text: 'A big day is less frightening when someone will be there afterward either way.',
        },
        {
          title: 'Beginnings bring growth',
          text: "Trying something new teaches them a lot, even when the first attempt doesn't work out.",
        },
      ],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free message tools',
      links: [
        ['/birthday-wishes', 'Birthday Wishes'],
        ['/templates/birthday-wishes-for-best-friend', 'Birthday for a Friend'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/anniversary-messages', 'Anniversary Messages'],
        ['/congratulations-messages', 'Congratulations'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/new-baby-messages', 'New Baby Messages'],
        ['/christmas-messages', 'Christmas Wishes'],
        ['/new-year-messages', 'New Year Wishes'],
        ['/graduation', 'Graduation Messages'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/anniversary-gifts', 'Anniversary Gift Ideas'],
      ],
    },
    'recent',
    'related',
  ],
  faqOpen: 'always',
  faq: [
    {
      q: 'What should I write in a good luck card?',
      a: "Name the occasion, give one reason you believe in them, and end with your wish. If they're anxious, add that you're on their side however it goes.",
    },
    {
      q: 'How do I wish someone good luck professionally?',
      a: `Keep it brief and refer to the work: "Best of luck with the presentation. You've prepared it thoroughly." Save last-minute suggestions for another time.`,
    },
    {
      q: 'Should I say good luck before a job interview?',
      a: "Yes, and say it privately. Their current employer may not know they're looking, so stay away from work email and public posts.",
    },
    {
      q: 'What can I say instead of good luck?',
      a: `Try "You're ready," "I'm rooting for you" or, more formally, "Wishing you every success." Performers usually prefer "Break a leg."`,
    },
    {
      q: 'Should I send it the night before or on the day?',
      a: "Early the evening before is safest, because they have time to read it. On the day itself, send one line that doesn't need an answer.",
    },
  ],
} satisfies Page;
