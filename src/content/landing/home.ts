/*
 * Supplies fixed wording and links as plain constants: steps, sample messages, questions with
 * answers, and link lists. Nothing here is worked out per visitor. The imported phrases about
 * reminder days and the Mac app are placed into two FAQ answers once, when the module loads, so a
 * change to those constants reaches the answers without an edit here. The link lists share one
 * pair type, and several paths occur in more than one list, so a renamed page has to be followed
 * through each of them.
 */
import type { FaqEntry } from '../../components/head/schemas.ts';
import { MAC_NOT_RELEASED, MAC_REQUIREMENTS } from '../../utils/site/macApp.ts';
import { REMINDER_DAYS_PHRASE } from '../../utils/site/reminderPhrases.ts';

/**
 * Path first, label second. Both are plain strings, so the compiler accepts a swapped pair and
 * doesn't know whether a path exists. Array order is the order in which the links were meant to be
 * read.
 */
type Links = [path: string, label: string][];
/**
 * A heading with its ordered links. The pair type itself isn't exported, so other modules reach it
 * as LinkGroup['links'].
 */
export type LinkGroup = { heading: string; links: Links };

/**
 * The order carries meaning: the message made ready in the second step is the one sent or copied
 * in the third. The titles have no numbers of their own, unlike REMINDER_APP_STEPS in
 * reminderApp.ts, where the number is part of the title.
 */
export const HOW_IT_WORKS_STEPS = [
  {
    title: 'Save a date',
    text: 'Add a birthday or anniversary in a few seconds, or bring your dates over from a contacts or calendar file.',
  },
  {
    title: 'Get a reminder, message ready',
    text: 'The day before, or when you choose, we email you a message with their name in it. Change it as you like.',
  },
  {
    title: 'Send it or copy it',
    text: 'See exactly what goes out, then click Send and we email it. No address for them? Copy it into a text.',
  },
];

/**
 * Goes from the general case to particular people, then to related reading. The paths for a
 * forgotten birthday and for belated wishes also stand in TEMPLATE_LINK_GROUPS under other labels,
 * so change a path in both places.
 */
export const MISSED_BIRTHDAY_LINKS: Links = [
  ['/templates/forgot-birthday', 'What to say when you forgot a birthday'],
  ['/templates/forgot-parents-birthday', "Forgot a parent's birthday"],
  ['/templates/forgot-partners-birthday', "Forgot your partner's birthday"],
  ['/templates/forgot-best-friends-birthday', "Forgot your best friend's birthday"],
  ['/templates/forgot-siblings-birthday', "Forgot a sister's or brother's birthday"],
  ['/templates/forgot-anniversary', 'Forgot your anniversary'],
  ['/blog/is-it-rude-to-forget-a-birthday', 'Is it rude to forget a birthday?'],
  ['/templates/belated-birthday-wishes', 'Belated birthday messages'],
];

/** The sample demo's messages by occasion; the visitor's name replaces "[name]". */
export const SAMPLE_MESSAGE_TEMPLATES: Record<string, string[]> = {
  Birthday: [
    "Happy birthday, [name]! Life is better with you in it, and today's a good day to say so.",
    '[name], wishing you a very happy birthday and a year full of good news.',
    'Happy birthday, [name]! You do a lot for other people. Let them make a fuss over you today.',
  ],
  Anniversary: [
    "Happy anniversary, [name]! Here's to the years behind you and all the ones ahead.",
    '[name], congratulations on another year together. Wishing you both a wonderful day.',
  ],
  'Work anniversary': [
    'Happy work anniversary, [name]! Thank you for another year of being great to work with.',
    '[name], congratulations on another year with us. Your work makes a real difference here.',
    "Another year already, [name]? We're lucky to have you. Happy work anniversary!",
  ],
  Graduation: [
    'Congratulations, [name]! You put in the work, and today is all yours.',
    "[name], you did it! I'm proud of you, and I can't wait to see where you go from here.",
  ],
  'Thank you': [
    "Thank you, [name]. You didn't have to do that, and it meant a lot that you did.",
    '[name], I really appreciate your kindness. Thank you for thinking of me.',
  ],
  'Get well': [
    'Get well soon, [name]. Take all the rest you need. Everything else can wait.',
    "[name], I'm sorry you're not feeling well. Wishing you easier days very soon.",
  ],
};

/**
 * Answers in backticks take in shared phrases, and the surrounding punctuation depends on their
 * form. REMINDER_DAYS_PHRASE and MAC_REQUIREMENTS sit inside a sentence whose full stop is typed
 * here, so they must not bring one. MAC_NOT_RELEASED follows a full stop and therefore has to be a
 * sentence of its own.
 */
export const LANDING_FAQ: FaqEntry[] = [
  {
    q: "What should I say if I forgot someone's birthday?",
    a: "Write today, say once that you're sorry you missed it, and then wish them what you would have wished them on the day. Don't explain how busy you were. Then save the date in Tivalune, so next year you hear about it the day before.",
  },
  {
    q: 'How do I stop forgetting birthdays?',
    a: `Keep every date in one place, and get the reminder early enough to do something about it. Tivalune emails you the day before by default. For each date, you can choose the day itself or ${REMINDER_DAYS_PHRASE}.`,
  },
  {
    q: 'Is Tivalune a web app or a desktop app?',
    a: `Both, with one account. It works in any browser, on a phone or a computer. The Mac app needs ${MAC_REQUIREMENTS}. ${MAC_NOT_RELEASED}`,
  },
];

/**
 * A path is not a unique key here: '/condolence-messages' stands twice under "Sympathy & Support",
 * once as "Condolence Messages" and once as "Sympathy Messages". Within a group the labels do
 * differ, so use the label, or path and label together, where a list needs distinct keys.
 */
export const TEMPLATE_LINK_GROUPS: LinkGroup[] = [
  {
    heading: 'Birthdays',
    links: [
      ['/birthday-wishes', 'Birthday Wishes'],
      ['/templates/belated-birthday-wishes', 'Belated Birthday Wishes'],
      ['/templates/birthday-wishes-for-girlfriend', 'Birthday Wishes for Girlfriend'],
      ['/templates/birthday-wishes-for-boyfriend', 'Birthday Wishes for Boyfriend'],
      ['/templates/forgot-birthday', 'Forgot a Birthday'],
      ['/funny-birthday-wishes', 'Funny Birthday Wishes'],
      ['/short-birthday-messages', 'Short Birthday Messages'],
    ],
  },
  {
    heading: 'Love & Relationships',
    links: [
      ['/anniversary-messages', 'Anniversary Messages'],
      ['/templates/forgot-wife-anniversary', 'Forgot Wife Anniversary'],
      ['/love-messages', 'Love Messages'],
      ['/valentines-day', "Valentine's Messages"],
      ['/wedding-wishes', 'Wedding Wishes'],
    ],
  },
  {
    heading: 'Sympathy & Support',
    links: [
      ['/templates/what-to-say-when-someone-dies', 'What to Say When Someone Dies'],
      ['/condolence-messages', 'Condolence Messages'],
      ['/condolence-messages', 'Sympathy Messages'],
      ['/get-well-messages', 'Get Well Messages'],
      ['/encouragement-messages', 'Encouragement Messages'],
      ['/miss-you-messages', 'Miss You Messages'],
    ],
  },
  {
    heading: 'Work, Milestones & Holidays',
    links: [
      ['/graduation', 'Graduation Messages'],
      ['/blog/retirement-wishes-messages', 'Retirement Messages'],
      ['/farewell-messages', 'Farewell Messages'],
      ['/congratulations-messages', 'Congratulations Messages'],
      ['/promotion-messages', 'Promotion Congratulations'],
      ['/blog/thank-you-messages-for-every-occasion', 'Thank You Notes'],
      ['/work-anniversary-messages', 'Work Anniversary Messages'],
      ['/welcome-messages', 'Welcome Messages'],
      ['/holiday-messages', 'Holiday Messages'],
    ],
  },
];

/**
 * Same shape as TEMPLATE_LINK_GROUPS, but with labels in sentence case. The four paths under
 * "Message ideas" also occur in that list, in one case with different words: "Thank you messages"
 * here is "Thank You Notes" there. Moving one of those pages means editing both constants.
 */
export const MORE_LINK_COLUMNS: LinkGroup[] = [
  {
    heading: 'Free tools',
    links: [
      ['/greeting-generator', 'Greeting generator'],
      ['/birthday-reminder', 'Birthday reminder'],
      ['/birthday-countdown', 'Birthday countdown'],
      ['/holiday-calendar', 'Holiday calendar'],
    ],
  },
  {
    heading: 'Message ideas',
    links: [
      ['/birthday-wishes', 'Birthday wishes'],
      ['/blog/thank-you-messages-for-every-occasion', 'Thank you messages'],
      ['/love-messages', 'Love messages'],
      ['/wedding-wishes', 'Wedding wishes'],
    ],
  },
  {
    heading: 'Guides',
    links: [
      ['/what-to-write', 'What to write'],
      ['/compare', 'Compare'],
    ],
  },
];
