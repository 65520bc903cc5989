/*
 * Assembles the farewell page, with goodbye messages grouped by recipient, situation or tone and
 * the surrounding gift, advice, offer and question sections. While the module loads, the path
 * selects a number from pageCounts, and that number goes with seoYear into the head and hero
 * strings. Shared link lists are spread into the links section and a shared helper supplies one
 * offer, so part of the page is governed by sharedBlocks. The default export is the completed page
 * object, and the message length range is exported beside it. Later changes to the counts wouldn't
 * reach strings that have already been built.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { FAMILY_DAY_LINKS, generatorOffer, TOOL_LINKS } from '../sharedBlocks.ts';

/**
 * The page path, the crumb target and the key for the count all come from this constant, which
 * keeps them equal. A rename still has to be carried to pageCounts and to the congratulations
 * page, where '/farewell-messages' is written out as a link. The favorites key, the first argument
 * of generatorOffer and the signup source are separate literals. They don't follow a change made
 * here, so each has to be considered on its own.
 */
const path = '/farewell-messages';
/**
 * Reading the count once gives the title, description, social title, Twitter title and hero stats
 * the same number. It doesn't come from the arrays below: seven groups have six messages and
 * three, for a boss, for a teacher and professional, have five, which makes 42 plus 15, or 57.
 * After a message is added or removed, the pageCounts entry decides what visitors read. The
 * constant has to stand above the default export, because the template strings there are evaluated
 * immediately and reading a const before its declaration has run throws a ReferenceError.
 */
const count = pageCounts[path];

/**
 * "Miss you already. Keep in touch!" is 32 characters long and sets the lower end, with "Thanks
 * for everything. Take care." just above it at 33. Cutting even one character from the first would
 * take it below the range. The upper end leaves more room: the professional message that begins
 * "Thank you for being such a reliable partner." comes to 151 characters, 53 under the limit. The
 * two numbers aren't derived from the messages, so they have to be kept in step by hand when the
 * shortest or longest text changes.
 */
export const plan: Plan = {
  characters: { min: 32, max: 204 },
};

/**
 * Four Short & sweet messages are quoted word for word in the FAQ answer on short farewells, so a
 * rewording belongs in both places. That answer is in backticks because it contains both double
 * quotes and an apostrophe, and it has no substitutions. The links section keeps its written
 * order: six entries, then TOOL_LINKS, then FAMILY_DAY_LINKS, then Ramadan, and spreading doesn't
 * filter repeats. generatorOffer runs while this literal is being built, so an exception in it
 * would stop the module from loading. "10 categories" is fixed text that agrees with the ten
 * groups and has to be changed along with them.
 */
export default {
  path,
  head: {
    title: `${count} Farewell & Goodbye Messages for ${seoYear}: Heartfelt Wishes | Tivalune`,
    description: `Find the right farewell message for a coworker, boss, friend, or teacher. ${count} heartfelt, funny, and professional goodbye messages. Copy and send instantly.`,
    keywords: `farewell messages, goodbye messages, farewell wishes, goodbye message to coworker, farewell message to boss, farewell card messages, goodbye messages for colleagues, farewell quotes, leaving message, going away messages, ${seoYear}`,
    social: {
      title: `${count} Farewell & Goodbye Messages: Heartfelt Wishes for Every Relationship`,
      description:
        'Find the right words to say goodbye. Messages for coworkers, bosses, friends, teachers, and more.',
      twitter: {
        title: `${count} Farewell Messages | Tivalune`,
        description:
          'Heartfelt farewell and goodbye messages for every relationship. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'Farewell Messages', to: path }],
  recent: { title: 'Farewell Messages', emoji: '👋' },
  hero: {
    emoji: '👋',
    h1: 'Farewell & Goodbye Messages',
    lead: 'Find the right goodbye message for a coworker, friend, boss, or teacher.',
    jump: { label: 'Start with {n} {group}' },
    personal: true,
    share: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    anchor: 'farewell-message-list',
    heading: 'All Farewell Messages',
    favorites: { key: 'farewell', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        emoji: '👋',
        messages: [
          'Wishing you a fond farewell and every happiness in the days ahead. You will be greatly missed and warmly remembered by all who know you here.',
          "I've been putting off writing this, because writing it means you're really going. So here it is. Thank you. Take care. I've loved having you around.",
          "Some people make a place friendlier just by being in it, and I didn't want you to leave without hearing that you've been one of them for me.",
          "Goodbye for now! Wherever you land, I hope you find people who appreciate you as much as we do, and that it doesn't take them long to catch on.",
          "I wish we'd had more time to get to know each other. I enjoyed every conversation we did have. All the best to you in whatever comes next!",
          "It's going to be strange here without you. Please don't wait for big news to get in touch, because we'll want to hear the small news just as much.",
        ],
      },
      {
        label: 'For a coworker',
        emoji: '🤝',
        messages: [
          "It's been a pleasure working with you. Thank you for all your help along the way, and best of luck in your next role. We're going to miss you!",
          "You never once made me feel silly for asking a question, even when it was the same one as the day before. Thank you for that. I'll miss you a lot.",
          'Nobody gets to choose their coworkers, which makes it an amazing piece of luck that I ended up with one I would have picked as a friend anyway.',
          "Happy last day! Hand in your things. Forget your passwords. Keep my number. I want to hear all about what you're up to once you've settled in.",
          "We're about to find out how many things you've been quietly taking care of around here. Thank you for every one of them, from the whole team.",
          "The busy days were easier with you around, and the slow ones were a lot more fun. Thanks for being so great to work with. Don't be a stranger!",
        ],
      },
      {
        label: 'For a boss',
        emoji: '👔',
        messages: [
          'Thank you for your leadership, guidance and support. It has been a privilege to be part of your team, and I wish you continued success.',
          "You trusted me with things before I was sure I could do them. It turned out I could. I'll take that with me to every job I ever have. Thank you.",
          "If I'm ever the one in charge, I plan to handle most situations by trying to remember what you did and then doing that as well as I can.",
          "We'll miss having a boss we could bring bad news to. Thanks for listening, for being fair and for backing us up. Best wishes from all of us!",
          "I was sorry to hear you're leaving. Your feedback was always honest and never unkind, and my work is better for it. Good luck in what's next.",
        ],
      },
      {
        label: 'For a friend',
        emoji: '💛',
        messages: [
          "I'm happy for you. I'm sad for me. I'm going to be both for a while, so don't mind me if I cry and cheer at the same time. I love you, my friend.",
          "Farewell, dear friend. Thank you for the laughter, the loyalty and all the good times we've shared. May happiness follow you wherever you go.",
          "Just so we're clear, you aren't getting rid of me. You'll only be hearing my opinions by phone from now on, probably at even greater length.",
          "What I'll miss most is the ordinary stuff, like seeing you without having to plan it and talking for ages about nothing much in particular.",
          'Go make lots of new friends. I mean it! I want you to have people nearby. Just let them know that the position of old friend has been filled.',
          "If you get busy and a few months go by, don't ever feel awkward about calling. You won't owe me an apology. We'll pick up where we left off.",
        ],
      },
      {
        label: 'For a teacher',
        emoji: '📚',
        messages: [
          'Thank you for your patience, your dedication and everything you have taught us. We wish you all the best, and our school will miss you very much.',
          'I used to be afraid of getting the answer wrong. In your class I put my hand up anyway. Thank you for making it that kind of room. Goodbye!',
          "Our family is so grateful for the care you've shown our child. We heard your name at home all the time, always happily. Best wishes to you.",
          "Long after I've forgotten what was on the tests, I'll remember having a teacher who took my ideas seriously and expected good things of me.",
          "Goodbye from all of us! Sorry about the talking. We really were listening, more than it looked like, and we're going to miss you like crazy.",
        ],
      },
      {
        label: 'Moving away',
        emoji: '🏠',
        messages: [
          'Wishing you a safe journey and a warm welcome in your new town. May you find good neighbors, good friends and plenty of reasons to love it there.',
          "I've looked at the map, and I've decided it's farther than I'd like but not too far to visit. Go find the good places so you can show me around.",
          "The neighborhood won't be the same without you. Thank you for being the kind of people we were always happy to run into. Good luck with the move!",
          "If you get homesick, call. It won't mean you made the wrong choice. It'll only mean you had a good life here, with people who are missing you, too.",
          'It takes nerve to pack up everything you own and start over somewhere new, and as much as I hate to see you go, I admire you for doing it.',
          "Safe travels! Let me know when you get there. Whenever you come back this way, for a week or just an hour, there's someone here who wants to see you.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          "I have reviewed your request to leave, and unfortunately it has been denied. I understand you're going anyway. In that case, good luck, I guess.",
          'Goodbye! Just so you know, anything that goes wrong around here for the next six months will be blamed on you. Thank you for this final service.',
          "I had a very moving speech prepared, but then I remembered that you're the one abandoning me, so really I think you should be giving the speech.",
          "Let's keep this goodbye short and dignified. I'll shake your hand. You'll walk to the door. I'll be the one holding on to your ankle the whole way.",
          "We've started looking for someone to replace you. So far it looks like we'll need three people and a comedian. Please send any leads our way.",
          "After a farewell this emotional, you realize you can't just run into me next week. It would be embarrassing for us both. Please do it anyway.",
        ],
      },
      {
        label: 'Inspirational',
        emoji: '✨',
        messages: [
          'May the road ahead be kind to you, may your work be worth doing, and may you always find a friend close by at the moment you need one most.',
          "You were new here once, too. Look at everything you made of it. You already know how to turn a strange place into one that's hard to leave.",
          "Take with you everything you've learned, leave behind whatever weighed you down, and go find out what else you can do. We'll be cheering.",
          "The good you did here doesn't leave when you do. It stays with the people you helped, who will go on to help others the way you showed them.",
          "You don't need to have the whole thing figured out before you go. Be curious. Be patient with yourself. The rest will come as you get to it.",
          'Leaving something good for something unknown is one of the hardest choices there is. Watching you make it has made me a little braver myself.',
        ],
      },
      {
        label: 'Professional',
        emoji: '💼',
        messages: [
          'On behalf of the entire team, thank you for your dedication and your many contributions. We wish you every success in the next stage of your career.',
          'I have greatly valued our working relationship and the care you brought to every project. I would welcome the chance to work together again.',
          'Thank you for being such a reliable partner. Your clear communication made our work easier at every stage. Please accept my best wishes for the future.',
          'As you conclude your time with us, please know that your professionalism has been noticed and appreciated by colleagues throughout the organization.',
          'Best wishes on your departure, and thank you for your excellent work. If a reference or an introduction would ever be useful, please get in touch.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Farewell, and all the best to you!',
          'Miss you already. Keep in touch!',
          'Thanks for everything. Take care.',
          "It won't be the same without you.",
          'Happy trails, until we meet again!',
          'So long, friend. Come back and visit.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Farewell gift ideas',
      intro:
        "A thoughtful farewell gift says what words sometimes can't. Here are ideas that actually mean something.",
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '📔',
          title: 'Team scrapbook',
          text: 'Ask everyone for a photo or a story. Start two weeks ahead, since some will need reminding.',
          tag: 'Medium',
        },
        {
          emoji: '🎟️',
          title: 'Pooled gift card',
          text: 'Choose a store or restaurant in their new city. Let people chip in whatever they can.',
          tag: 'Easy',
        },
        {
          emoji: '🎵',
          title: 'Shared playlist',
          text: "Collect the songs you've listened to together. It takes up no room in the moving truck.",
          tag: 'Easy',
        },
        {
          emoji: '💌',
          title: 'Jar of notes',
          text: 'Have each person write a memory on a slip of paper. They can open one whenever they miss you.',
          tag: 'Medium',
        },
        {
          emoji: '🪴',
          title: 'A small plant',
          text: "Pick a hardy one that can handle the trip. Skip this if they're flying or crossing a border.",
          tag: 'Easy',
        },
        {
          emoji: '🖼️',
          title: 'Framed group photo',
          text: "Take it before the last day so there's time to print it. Have everyone sign the back.",
          tag: 'Easy',
        },
        {
          emoji: '📦',
          title: 'Local treats',
          text: "Fill a box with things they can only get here. Mail it a few weeks after they've arrived.",
          tag: 'Medium',
        },
        {
          emoji: '📓',
          title: 'Personalized journal',
          text: 'Get one with their name on the cover. Put your address and number inside.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why goodbyes matter',
      intro:
        'Goodbyes are hard for a reason. Understanding why helps us handle them (and deliver them) with more grace.',
      items: [
        {
          emoji: '🌱',
          title: 'Change brings growth',
          text: 'A new place asks new things of a person. Your confidence in them makes that easier to face.',
        },
        {
          emoji: '🤝',
          title: 'Bonds outlast distance',
          text: "Once you stop running into each other, someone has to write first. Say that you'd like to.",
        },
        {
          emoji: '💬',
          title: 'Words create closure',
          text: 'A goodbye is your chance to say the thank-you that never came up on an ordinary day.',
        },
        {
          emoji: '🌅',
          title: 'Endings make room',
          text: "It's easier to begin something new when you know you left on good terms.",
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never Forget Important Dates Again',
      text: 'Set reminders for farewell parties, last days, and follow-up check-ins. Stay connected with the people who matter, even after they leave.',
      signup: { label: 'Set a free reminder →', source: 'farewell_messages' },
    },
    generatorOffer('farewell', 'Need something more personal? Our AI writes a farewell draft'),
    {
      kind: 'signup',
      heading: 'Stay Connected After They Leave',
      subtext:
        "Set reminders to check in on friends and colleagues who've moved on. Relationships matter.",
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/condolence-messages', 'Condolence Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ...TOOL_LINKS,
        ...FAMILY_DAY_LINKS,
        ['/ramadan', 'Ramadan'],
      ],
    },
    'related',
    'recent',
  ],
  faq: [
    {
      q: 'What should I write in a farewell card?',
      a: "Thank them for one thing, say what you'll miss, and wish them well. In a group card, one sentence and your name are enough.",
    },
    {
      q: 'How do I say goodbye to a coworker professionally?',
      a: 'Mention something you valued in their work and offer a way to stay in touch. Send it before their last day, while their work email is active.',
    },
    {
      q: 'What is a good short farewell message?',
      a: `Try "Farewell, and all the best to you!", "Miss you already. Keep in touch!", "Thanks for everything. Take care." or "It won't be the same without you."`,
    },
    {
      q: "How do I say goodbye to someone who's moving away?",
      a: "Tell them you'll miss them without making them feel guilty for going. Ask for the new address, and write again in a month, when the excitement has worn off.",
    },
    {
      q: "What shouldn't I say in a farewell message?",
      a: "Leave out complaints, old disagreements and guesses about why they're going. If leaving wasn't their choice, skip the congratulations and the jokes, and thank them instead.",
    },
  ],
} satisfies Page;
