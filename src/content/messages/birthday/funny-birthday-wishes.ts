/*
 * Describes the funny birthday wishes page purely as data: there are no components, hooks or
 * functions here, and everything is worked out once when the module loads. The constants come
 * first because each builds on the one before: the path selects the count, and the count goes into
 * the title and the hero lead. The exported object then holds the grouped messages, a tail of
 * extra messages tagged by group, and the ordered blocks that surround them. The plan is exported
 * separately, so the limits for the texts can be read without going through the page object.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * The inferred literal type is what makes the count lookup below use this exact key; annotating
 * the constant as string would lose that. The page's name also appears without the slash as the
 * favorites key and as the source of the signup block. Those are separate literals, so changing
 * the path does not carry over to them, and neither does it change the link on the main birthday
 * wishes page. Each has to be considered by itself when the address moves.
 */
const path = '/funny-birthday-wishes';
/**
 * Kept in a constant because two texts use it, the title and the hero lead, and both should show
 * the same number. The messages here come to 64: 55 in the groups (8, 7, 6, 6, 6, 7, 7 and 8) plus
 * 9 in the tail. Counting the groups alone would give a figure that is too low by nine. The value
 * is looked up rather than added up in this module, so compare it with that sum after adding or
 * removing a message.
 */
const count = pageCounts[path];
/**
 * Joins the count and the year into the text used for both head.title and webPage.name, so the two
 * can't drift apart. With a count of 64 and a seoYear of 2026 it would read "64 Funny Birthday
 * Wishes to Make Them Laugh (2026)". A key absent from a plain lookup object would not stop the
 * module from loading; the word "undefined" would simply appear at the front. The heading and the
 * recent entry use shorter fixed names without a number, so they stay the same from year to year.
 */
const title = `${count} Funny Birthday Wishes to Make Them Laugh (${seoYear})`;

/**
 * These limits are narrower at both ends than the 28 to 130 of the main birthday wishes page, so a
 * message can't be moved between the two without checking its length. "Happy birthday! Today you
 * only have to look busy." has 49 characters and fits, while the 28 characters of "Warm birthday
 * wishes to you!" would fall short here. No placeholders are listed because none of these messages
 * contains a bracketed word; a message that introduces one, such as [name], would call for a list
 * like the one on the other page.
 */
export const plan: Plan = {
  characters: { min: 45, max: 110 },
};

/**
 * Each tail entry is a pair of group label and message, and its label repeats the text of a label
 * in groups exactly. The link between them is only that text, so renaming "For coworker" means
 * editing the group and its tail pair together. General has two tail messages and the other seven
 * groups have one each. The two descriptions in head are separate strings, the webPage one being
 * shorter, so a change to one must be made in the other by hand. The strings 'faq' and 'recent' in
 * blocks share their names with fields of this object.
 */
export default {
  path,
  head: {
    title,
    description:
      'Hilarious birthday wishes for friends, family, coworkers, and partners. Sarcastic, witty, and laugh-out-loud funny messages you can copy and send instantly.',
    webPage: {
      name: title,
      description:
        'Hilarious birthday messages for friends, family, coworkers, and partners. Copy and send instantly.',
    },
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Funny Birthday Wishes' }],
  recent: { title: 'Funny Birthday Wishes', emoji: '😂' },
  hero: {
    emoji: '😂',
    h1: 'Funny Birthday Wishes',
    lead: `${count} hilarious birthday messages that'll actually make them laugh. For friends, family, coworkers, and partners. Copy and send instantly.`,
    share: 'Funny Birthday Wishes: Hilarious Messages',
  },
  filter: {
    mode: 'filter',
    indexFrom: 1,
    favorites: { key: 'funny-birthday-wishes', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'Happy birthday! Good luck figuring out where to look while everyone sings.',
          "I hid a very moving speech in this message. It's between the words happy and birthday.",
          'Your subscription to being alive has been renewed for another year. No action is needed.',
          'Wishing you a very happy birthday and the strength to type "thank you!" all day long.',
          'Happy birthday from me and from every store that ever got your email address.',
          'Breaking news: local legend has birthday. Experts expect it to happen again next year.',
          'May your day be merry, your year be bright and your presents come with gift receipts.',
          "Make a wish! If it's for a message from me, wow, that was fast.",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          "Happy birthday! We have to stay friends forever. I can't explain my whole backstory to someone new.",
          "You could've been friends with anyone, and you picked me. Let's hope wisdom doesn't come this year.",
          "Happy birthday to my unpaid therapist. Sadly, there's no room in the budget for a raise.",
          "Your present is all the photos of you I'm not posting today. You're welcome.",
          "Happy birthday! I'd help you move a couch. Up stairs. That's the kind of love we're dealing with.",
          "Happy birthday, bestie! I'd do anything for you, as long as there's parking.",
          "Here's to another year of giving each other excellent advice and taking none of it!",
        ],
      },
      {
        label: 'For partner',
        messages: [
          "Happy birthday to someone with wonderful taste. I mean, just look who you're with.",
          'For your birthday, you get to be right about everything. Offer ends at midnight.',
          "Happy birthday, babe! I love you so much I'd put my phone down. Face down, even.",
          "What do you get the person who already has me? Seriously, I've been stuck for weeks.",
          "Happy birthday! You're my favorite person to be interrupted by, and it isn't close.",
          "Happy birthday, my love. Today, when I say I'm almost ready, it will be true.",
        ],
      },
      {
        label: 'For coworker',
        messages: [
          "Happy birthday! I'll keep this short so it doesn't turn into a meeting.",
          'Per my last birthday message, please have a great day. Happy to circle back next year.',
          'Your request for another birthday has been approved. Your request for a raise is pending.',
          'Happy birthday! Today you only have to look busy.',
          'Wishing you a happy birthday, on company time, at my full hourly rate.',
          "Of all the people I'm paid to spend the day with, you're the one I'd see for free. Happy birthday!",
        ],
      },
      {
        label: 'For family',
        messages: [
          "Happy birthday, Mom! Don't think of me as a lot of work. Think of me as your life's work.",
          "Happy birthday, Dad! I'd get you what you deserve, but I'd have to borrow the money from you.",
          "Happy birthday, sis! It can't be easy being the second most charming one in the family.",
          "Happy birthday, bro. I didn't ask for you, but I've decided to keep you.",
          "Happy birthday, Grandma! You say I'm perfect, and it'd be rude of me to argue today.",
          "We're related, so I had to write. The part where I adore you is voluntary. Happy birthday!",
        ],
      },
      {
        label: 'About getting older',
        messages: [
          "Happy birthday! Please stop having these. People know we're about the same age.",
          'May you never have to scroll very far to find your birth year.',
          'Happy birthday! Our music is called "classic" now. I\'m choosing to take it as a compliment.',
          'Going to bed early used to be a punishment. Look at us now, living the dream. Happy birthday!',
          "You're only one day older than yesterday. I don't see why everyone's making such a fuss.",
          "I'd tell you the secret to aging gracefully, but I hurt my neck sleeping. Happy birthday!",
          "Happy birthday! I won't do the math if you won't.",
        ],
      },
      {
        label: 'Sarcastic',
        messages: [
          'Congratulations on being born. I understand someone else did most of the work.',
          "Oh good, it's your birthday again. I'd barely recovered from being nice to you last year.",
          "Happy birthday. I typed this with my own thumbs, so don't say I never do anything for you.",
          "A whole day that's all about you? How will you ever adjust?",
          'Happy birthday! I remembered all by myself, right after my phone told me.',
          'Another birthday? The last one must have done well to get a sequel.',
          'Please accept this message in place of a yacht. It was a very close call.',
        ],
      },
      {
        label: 'One-liners',
        messages: [
          'Happy anniversary of your first public appearance!',
          'Happy birthday from the humblest of all your gifts.',
          "Go ahead and act surprised, but it's your birthday.",
          'Have a birthday so good the neighbors bring it up.',
          'This birthday wish is gluten-free and also regular free.',
          'Happy birthday, and congrats on keeping the streak alive!',
          "Another year, and I'm no closer to learning how to wrap.",
          'HBD, because you deserve the very best three letters.',
        ],
      },
    ],
    tail: [
      [
        'General',
        "Happy birthday! It's the one day you can set a small fire indoors and get applause.",
      ],
      [
        'General',
        'I spent twenty minutes looking for the perfect thing to say. Anyway, happy birthday.',
      ],
      ['For a friend', 'Happy birthday! You laugh at my jokes, so a lot of this is your fault.'],
      [
        'About getting older',
        'They say we get wiser every year. Mine must be on back order. Let me know if yours shows up!',
      ],
      [
        'Sarcastic',
        "I asked them to make today a national holiday. They've asked me to stop calling.",
      ],
      [
        'For coworker',
        'Happy birthday! Everyone else took the good things to say, so: what they said.',
      ],
      [
        'For family',
        'Happy birthday, cousin! Thanks for being the one I can make eye contact with at family events.',
      ],
      [
        'For partner',
        "Happy birthday, honey! Today we do whatever you want. I've prepared a list of what you want.",
      ],
      ['One-liners', 'Happy birthday to the best person reading this message.'],
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'The art of funny birthday messages',
      items: [
        {
          title: 'Know Your Audience',
          text: "Think about what they laugh at, which may not be what you laugh at. If you've never teased each other, make the joke about yourself.",
        },
        {
          title: 'Pair Humor with Heart',
          text: 'Follow the joke with one sincere line. "Really, though, I\'m lucky to know you" tells them how you meant it.',
        },
        {
          title: 'Timing Is Everything',
          text: "Send it on the day, before they're busy celebrating. If they're going through something hard, skip the joke this year.",
        },
        {
          title: 'Inside Jokes Win',
          text: 'A line only the two of you understand shows that you wrote it for them. Start with a message above and swap in your own story.',
        },
      ],
    },
    {
      kind: 'dos',
      heading: 'Funny birthday message etiquette',
      dos: [
        'Aim the joke at yourself or at birthdays in general.',
        'Read it aloud once to hear how it sounds without your smile.',
        'Keep it clean if the card gets passed around.',
        'Remember to say happy birthday somewhere.',
      ],
      donts: [
        'Joke about weight, health, money or being single.',
        'Bring up their age unless they joke about it first.',
        'Post an embarrassing story or photo without asking.',
        "Try sarcasm on someone you've just met.",
      ],
    },
    {
      kind: 'offer',
      heading: 'Never miss a chance to make someone laugh',
      signup: { label: 'Set birthday reminders free' },
    },
    { kind: 'signup', source: 'funny-birthday-wishes' },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/birthday-wishes', 'Birthday Wishes'],
        ['/birthday-quotes', 'Birthday Quotes'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/birthday-reminder-app', 'Birthday Reminder App'],
        ['/messages', 'All Message Pages'],
      ],
    },
    'recent',
    'related',
  ],
  faq: [
    {
      q: 'Is it okay to send a funny birthday message?',
      a: "Yes, if the two of you already joke around. Choose something sincere when you don't know them well, when they've had a painful year, or when they've told you they're dreading this birthday.",
    },
    {
      q: 'How do I make a funny birthday wish personal?',
      a: "Add their name and one thing you've laughed about together, like a trip that went wrong or a word they always use. Pick a story they tell on themselves, so you know they find it funny, too.",
    },
    {
      q: "What if my joke doesn't come across in a text?",
      a: "They can't hear your voice, so a dry line can read as a cold one. Add a warm sentence after it. If it falls flat anyway, don't explain the joke. Say you meant it fondly and wish them a great day.",
    },
    {
      q: 'Can I send a funny birthday message to my boss?',
      a: "You can if your boss jokes with you. Stick to things you both put up with, like meetings or the schedule, and leave out age and private life. Only write what you'd be fine with the whole team reading.",
    },
    {
      q: "What's the best way to deliver a funny birthday wish?",
      a: 'Use whatever you normally use to talk: a text for a one-liner, a voice message if the joke needs your delivery. Tivalune can email you a reminder the day before, so you have time to pick a good one.',
    },
  ],
} satisfies Page;
