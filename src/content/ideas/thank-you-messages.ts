/*
 * Holds the fixed content of the thank-you page: metadata and questions, a sign-up offer, the
 * occasions and tones to choose from, ready-made picks, tips and translated phrases. The path
 * gives the message count, which goes into the title and description. The ids in the occasion and
 * tone lists are the shared vocabulary: the quick picks repeat them, and the message table takes
 * its key types from them. Renaming an id therefore has to be carried through to both.
 */
import { webAppSchema } from '../../components/head/productSchemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { MessageTranslations } from '../../components/public/messages/TranslatedMessages.tsx';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { pageCounts, seoYear } from '../../utils/site/pageCounts.ts';

/**
 * Has to match a key of pageCounts exactly. It also serves as the page's path, the schema's path
 * and the target of the breadcrumb.
 */
const path = '/thank-you-messages';
/**
 * Looked up rather than counted from the messages in this module. If the key were missing, the
 * title and description would contain the word undefined.
 */
export const count = pageCounts[path];
/**
 * Kept as a constant of its own so that the head below and importing code use the same string.
 * With a count of 120 and a year of 2030 it would start "120 Thank You Messages for Every Occasion
 * (2030)".
 */
export const pageTitle = `${count} Thank You Messages for Every Occasion (${seoYear}) | Tivalune`;

/**
 * The occasion here, thankYou, is not one of the ids in THANK_YOU_OCCASIONS and can't be used to
 * look up messages. The title holds a real newline, which HTML shows as a plain space unless the
 * code that renders it splits the text or preserves line breaks. The advice on timing and length
 * in the answers overlaps with THANK_YOU_TIPS, so a change to one should be compared with the
 * other.
 */
export const tool: Tool = {
  path,
  occasion: 'thankYou',
  head: {
    title: pageTitle,
    description: `${count} thank you messages for gifts, weddings, interviews, teachers, and more. Find the perfect words of gratitude for any situation. Heartfelt, professional, casual, and funny options.`,
    keywords:
      'thank you messages, thank you notes, gratitude messages, thank you cards, appreciation messages, thank you for gift, wedding thank you, interview thank you',
    schemas: [
      webAppSchema({
        name: 'Thank You Message Generator',
        path,
        description:
          'Thank you messages for every occasion: gifts, weddings, interviews, teachers, and more. Find the right words of gratitude instantly.',
      }),
    ],
  },
  crumbs: [{ label: 'Thank You Messages', to: path }],
  title: 'Thank You Messages\nFor Every Occasion',
  lead: 'Find the right words for gifts, interviews, teachers, weddings, and more, without digging through clutter.',
  faq: [
    {
      q: 'How soon should I send a thank you?',
      a: 'Within a day after an interview, a few days after a dinner or a stay, two weeks after a gift and three months after a wedding. After a loss, take as long as you need.',
    },
    {
      q: 'Should a thank you note be handwritten or typed?',
      a: 'Write by hand for weddings, showers and personal gifts. Email is better after an interview because it arrives before the decision, and a text is fine for everyday favors.',
    },
    {
      q: 'What should a thank you message include?',
      a: "Their name, what you're thanking them for and a sentence about the difference it made. Close with a warm word.",
    },
    {
      q: 'Is it ever too late to say thank you?',
      a: 'No. Mention the delay once, briefly, and spend the rest of the note on the thanks.',
    },
    {
      q: 'How long should a thank you note be?',
      a: 'Two to four sentences are enough for most. After an interview, write a short paragraph or two.',
    },
  ],
  faqOpen: 'one',
  more: {
    links: [
      ['/greeting-generator', 'Greeting Generator'],
      ['/what-to-write', 'What to Write'],
      ['/age-calculator', 'Age Calculator'],
      ['/birthday-countdown', 'Birthday Countdown'],
      ['/holiday-calendar', 'Holiday Calendar'],
      ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
      ['/templates', 'Greeting Templates'],
    ],
  },
  related: false,
};

/**
 * Stands apart from the tool object, so code that wants it has to import it separately. The signup
 * source is spelled with underscores while the path uses hyphens, so neither can stand in for the
 * other.
 */
export const offer = {
  heading: 'Never forget to say thank you',
  text: 'Tivalune reminds you about birthdays, anniversaries, and other important dates, so your gratitude never lands late.',
  signup: { label: 'Sign up free', source: 'thank_you_messages' },
};

/**
 * The const assertion keeps each id as a literal type, and ThankYouOccasion is built from those. A
 * new entry makes THANK_YOU_MESSAGES fail the type check until it has messages for that id in all
 * four tones. The labels and icons can change freely, because the message lookup rests on the id
 * alone: "Help/favor" is stored under help.
 */
export const THANK_YOU_OCCASIONS = [
  { id: 'gift', label: 'Gift', icon: '🎁' },
  { id: 'birthday', label: 'Birthday', icon: '🎂' },
  { id: 'wedding', label: 'Wedding', icon: '💒' },
  { id: 'baby-shower', label: 'Baby shower', icon: '👶' },
  { id: 'hospitality', label: 'Hospitality', icon: '🏠' },
  { id: 'help', label: 'Help/favor', icon: '🤝' },
  { id: 'interview', label: 'Job interview', icon: '💼' },
  { id: 'teacher', label: 'Teacher', icon: '📚' },
  { id: 'donation', label: 'Donation', icon: '💝' },
  { id: 'sympathy', label: 'Sympathy/support', icon: '🕊️' },
  { id: 'dinner', label: 'Dinner/party', icon: '🍽️' },
  { id: 'general', label: 'General', icon: '✨' },
] as const;

/**
 * Needs the const assertion for the same reason as the occasions. A fifth tone would call for
 * twelve new lists of messages, one for each occasion.
 */
export const THANK_YOU_TONES = [
  { id: 'heartfelt', label: 'Heartfelt' },
  { id: 'professional', label: 'Professional' },
  { id: 'casual', label: 'Casual' },
  { id: 'funny', label: 'Funny' },
] as const;

/**
 * Each pick is a shortcut to one occasion and one tone. "Interview follow-up" stands for interview
 * and professional, which leads to the three messages in
 * THANK_YOU_MESSAGES.interview.professional. The const assertion keeps the ids literal but does
 * not compare them with the two lists above, so a misspelled id raises no error at this
 * declaration. Not every occasion has a pick: birthday and hospitality have none.
 */
export const THANK_YOU_QUICK_PICKS = [
  { label: 'Thank you for a gift', occasion: 'gift', tone: 'heartfelt' },
  { label: 'Wedding thank you', occasion: 'wedding', tone: 'heartfelt' },
  { label: 'Thank you, teacher', occasion: 'teacher', tone: 'heartfelt' },
  { label: 'Baby shower thanks', occasion: 'baby-shower', tone: 'casual' },
  { label: 'Interview follow-up', occasion: 'interview', tone: 'professional' },
  { label: 'Funny thank you', occasion: 'general', tone: 'funny' },
  { label: 'Thank you for your help', occasion: 'help', tone: 'heartfelt' },
  { label: 'Dinner party thanks', occasion: 'dinner', tone: 'casual' },
  { label: 'Sympathy thank you', occasion: 'sympathy', tone: 'heartfelt' },
  { label: 'Donation thank you', occasion: 'donation', tone: 'professional' },
  { label: 'Professional thanks', occasion: 'general', tone: 'professional' },
  { label: 'Casual thank you', occasion: 'general', tone: 'casual' },
] as const;

/**
 * The type annotation checks the shape of the cards here, at the declaration. No const assertion
 * is needed, since no other type is derived from these items.
 */
export const THANK_YOU_TIPS: Cards = {
  kind: 'cards',
  heading: 'Tips for writing a great thank you',
  items: [
    {
      emoji: '✍️',
      title: 'Be Specific',
      text: 'Name the gift or the favor, so they know the note was written for them.',
    },
    {
      emoji: '💌',
      title: 'Handwrite When Possible',
      text: "A card in your own handwriting shows that you took the time, even if it's only three lines.",
    },
    {
      emoji: '⏰',
      title: 'Send Promptly',
      text: 'Write within a few days, while you remember the details.',
    },
    {
      emoji: '🎯',
      title: 'Match the Tone',
      text: "Write the way you'd speak to this person, and save the jokes for people who know you well.",
    },
  ],
};

/**
 * The six languages hold the same four thoughts in the same order, with the same emoji at each
 * position, so the third entry is the heartfelt one throughout. Keep that order when editing, or
 * the phrases stop corresponding. The French lines put a no-break space before the exclamation
 * mark so that it can't wrap onto a line by itself, and it is written as an escape because it
 * would look like an ordinary space. Forms such as "agradecido/a" and "reconnaissant(e)" leave the
 * writer to pick the ending that fits.
 */
export const THANK_YOU_TRANSLATIONS: MessageTranslations = {
  en: [
    'Thank you so much for everything! 🙏',
    "I'm very grateful for your help. 💛",
    'Thank you from the bottom of my heart. ❤️',
    'Thank you for thinking of me! 😊',
  ],
  es: [
    '¡Muchas gracias por todo! 🙏',
    'Estoy muy agradecido/a por tu ayuda. 💛',
    'Gracias de todo corazón. ❤️',
    '¡Gracias por pensar en mí! 😊',
  ],
  fr: [
    'Merci beaucoup pour tout\u00a0! 🙏',
    'Je te suis très reconnaissant(e) de ton aide. 💛',
    'Merci du fond du cœur. ❤️',
    "Merci d'avoir pensé à moi\u00a0! 😊",
  ],
  de: [
    'Vielen Dank für alles! 🙏',
    'Ich bin dir für deine Hilfe sehr dankbar. 💛',
    'Ich danke dir von ganzem Herzen. ❤️',
    'Danke, dass du an mich gedacht hast! 😊',
  ],
  it: [
    'Grazie mille di tutto! 🙏',
    'Ti sono molto grato/a per il tuo aiuto. 💛',
    'Grazie di cuore. ❤️',
    'Grazie per aver pensato a me! 😊',
  ],
  pt: [
    'Muito obrigado/a por tudo! 🙏',
    'Estou muito grato/a pela tua ajuda. 💛',
    'Agradeço do fundo do coração. ❤️',
    'Obrigado/a por te lembrares de mim! 😊',
  ],
};
