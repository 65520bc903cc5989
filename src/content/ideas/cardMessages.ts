/*
 * Supplies greeting card text in two ways: finished messages, found by occasion, then
 * relationship, then tone, and building blocks for a card where that lookup finds nothing. In the
 * second case a greeting and a wish chosen by occasion are turned into a `Card`, and the template
 * for the tone joins them with sentences of its own. Nothing here fills in `{name}`, so that has
 * to happen between reading `CARD_WORDS` and calling a template. The tables leave out many
 * combinations, such as a funny sympathy message, so each level of the lookup can come back
 * undefined although the type doesn't say so.
 */
import { BIRTHDAY_CARD_MESSAGES } from './birthdayCardMessages.ts';

/** By occasion, relationship and tone. Only birthdays have every combination. */
export const CARD_MESSAGES: Record<string, Record<string, Record<string, string[]>>> = {
  birthday: BIRTHDAY_CARD_MESSAGES,
  anniversary: {
    partner: {
      heartfelt: [
        'Happy anniversary, my love. I know so much more about you than I did at the start, and all of it has made me love you more. ❤️',
        "Thank you for another year of being on my team, on the easy days and the others. There's nowhere I'd rather be. Happy anniversary. 💕",
      ],
      funny: [
        "Happy anniversary! I've looked over the terms and I'd like to renew for another year, with the same side of the bed. 😘",
        "Another year, and you've now heard every one of my stories at least four times. 💕 Thanks for laughing anyway. Happy anniversary!",
      ],
      short: [
        "Happy anniversary. It's you. It's always you. ❤️",
        'I love us. Happy anniversary, sweetheart! 💕',
      ],
      professional: [
        'On our anniversary, I thank you for your love and devotion. It is the honor of my life to share it with you. 🌹',
      ],
      poetic: [
        'Our years lie one inside another like the rings of a tree, and every one has made us stronger. Happy anniversary, my love. 🌳',
      ],
      inspirational: [
        "Look at what we've built by choosing each other every day. ✨ If we can do that, we can do whatever comes next. Happy anniversary!",
      ],
    },
    friend: {
      heartfelt: [
        'Happy anniversary to you both. It makes me so happy to see my friend loved this well, and to see how much you give in return. 💕',
      ],
      funny: [
        "Happy anniversary! Another year of deciding what to watch together, and you're both still here. That's true love. 📺",
      ],
      short: ['Happy anniversary to a wonderful pair! 🥂'],
      professional: [
        'Congratulations on your anniversary. I wish you both many more years of happiness together. 💐',
      ],
      poetic: [
        'Two voices, one long song, and the harmony grows richer with every verse. 🎶 May the music carry you through many more years.',
      ],
      inspirational: [
        "You two show the rest of us what patience and good humor can build. Keep going, because it's a joy to watch. Happy anniversary! 🌟",
      ],
    },
    parent: {
      heartfelt: [
        "Happy anniversary. I learned what love looks like by watching the two of you, and I'm thankful for the home you made with it. ❤️",
      ],
      funny: [
        "Happy anniversary! I'm a big supporter of your relationship, having benefited from it more directly than anyone. 😄",
      ],
      short: ['Happy anniversary! I love you both so much. 💕'],
      professional: [
        'Warmest congratulations on your anniversary, with gratitude for the example you have given our family. 💐',
      ],
      poetic: [
        'You lit one small fire together, and a whole family has warmed its hands there. 🔥 May it glow for many years to come.',
      ],
      inspirational: [
        "You've shown me that lasting love is something people make, day after day. May your next year together be the happiest yet. 🌟",
      ],
    },
  },
  sympathy: {
    friend: {
      heartfelt: [
        "I'm so sorry, my friend. I wish I could take some of this pain from you. I'm here for as long as you need me, and there's no need to reply. 🤍",
      ],
      short: ["I'm so sorry. I love you, and I'm here. 🤍"],
      professional: [
        'Please accept my deepest sympathy on your loss. You and your family are very much in my thoughts. 🕊️',
      ],
      poetic: [
        'When someone dear is gone, the whole world sounds quieter. May you be held gently in that quiet, and may you never sit in it alone. 🕊️',
      ],
      inspirational: [
        "You don't have to be strong, and there's no right way to do this. Take one hour at a time, and lean on me for any of them.",
      ],
    },
    coworker: {
      heartfelt: [
        "I was so sorry to hear about your loss. Please don't give work a thought right now. I'm thinking of you and everyone who is grieving with you. 🤍",
      ],
      short: ["I'm very sorry for your loss. Thinking of you. 🕊️"],
      professional: [
        'Please accept my sincere condolences. If I can take care of anything at work for you, I would be glad to.',
      ],
    },
    acquaintance: {
      heartfelt: [
        'I heard about your loss, and I wanted you to know how sorry I am. I hope you have people close by to care for you in the days ahead. 🤍',
      ],
      short: ['With sympathy. You are in my thoughts. 🕊️'],
      professional: [
        'I was saddened to learn of your loss. Please accept my condolences to you and to your family.',
      ],
    },
  },
  wedding: {
    friend: {
      heartfelt: [
        'Seeing you this happy is one of the best things I can imagine. I wish you both a marriage full of tenderness and laughter. Congratulations! 💍',
      ],
      funny: [
        'Congratulations! You\'ve found the one person you want to ask "where did you put it?" for the rest of your life. 😄',
      ],
      short: ['Congratulations! So much love to you both. 💍'],
      professional: [
        'Warmest congratulations on your marriage. May you enjoy a long and happy life together. 💐',
      ],
      poetic: [
        "Today two paths become one road. 🌿 May it wind through sunlit country, and may you always walk it within reach of each other's hand.",
      ],
      inspirational: [
        "You're each wonderful on your own, and together you can take on anything. Keep cheering for each other. Congratulations! ✨",
      ],
    },
    coworker: {
      heartfelt: [
        "Congratulations on your wedding! You bring so much kindness to work every day, and I'm delighted that you have this happiness to go home to. 💐",
      ],
      short: ['Congratulations and best wishes to you both! 🥂'],
      professional: [
        'Congratulations on your wedding. I wish you and your spouse every happiness in the years ahead. 💍',
      ],
    },
  },
  graduation: {
    friend: {
      heartfelt: [
        "I know how much work went into this, including the parts no one clapped for. I'm so proud to be your friend. Congratulations, graduate! 🎓",
      ],
      funny: [
        "Congratulations! All those years of study, and they've given you a flat hat. I assume the rest comes in the mail. 🎓",
      ],
      short: ['You did it! So proud of you, graduate. 🎓'],
      professional: [
        'Congratulations on your graduation. This achievement reflects your hard work, and I wish you every success. 🎓',
      ],
      inspirational: [
        "You've just proved that you can finish something long and hard. 🌟 Remember that the next time you doubt yourself. Congratulations!",
      ],
    },
    child: {
      heartfelt: [
        "I've watched you learn everything from your first words to this, and my heart has never been fuller. Congratulations. I love you so much. 🎓",
      ],
      funny: [
        "Congratulations! You now officially know more than I do, something you've been telling me for years without documentation. 🎓",
      ],
      short: ["My graduate! I couldn't be prouder. Love you. 🎓"],
      inspirational: [
        "Go and find the work and the people that make you come alive. 🚀 You're ready, and I'll be cheering wherever it takes you.",
      ],
    },
  },
  thankyou: {
    friend: {
      heartfelt: [
        'Thank you for being the kind of friend who shows up. I felt less alone because of you, and I hope I can do the same for you someday. 💛',
      ],
      funny: [
        "Thank you! I've lost count of how many I owe you, and I'd be very grateful if you would lose count too. 😄",
      ],
      short: ["Thank you, friend. You're a real gem. 💛"],
      professional: [
        'Please accept my sincere thanks for your kindness. I am fortunate to have so generous a friend. 💐',
      ],
      inspirational: [
        "Your kindness made me want to be kinder to the next person I met. 🌟 That's how far it travels. Thank you for starting it.",
      ],
    },
    coworker: {
      heartfelt: [
        'Thank you for having my back. You had a full plate of your own and helped me anyway, and it meant a great deal to me. 🙏',
      ],
      short: ['Thanks so much! You made my job easier. 🙌'],
      professional: [
        'Thank you for your valuable help. I appreciate your reliability and the care you take in your work. 🤝',
      ],
    },
    boss: {
      heartfelt: [
        'Thank you for your faith in me. Knowing that I have your support has made me better at my job and happier doing it. 🙏',
      ],
      short: ['Thank you for your support. It means a lot. 🙏'],
      professional: [
        'Thank you for your guidance and for the opportunities you have given me. I sincerely appreciate both. 🤝',
      ],
    },
  },
  getwell: {
    friend: {
      heartfelt: [
        "I hate that you're going through this. Rest as much as you need to, and don't worry about answering. I'm thinking of you every day. 💛",
      ],
      funny: [
        "Get well soon! I've been left to entertain myself, and it turns out I'm not nearly as good at it as you are. 🧸",
      ],
      short: ['Feel better, friend. Sending a gentle hug. 💛'],
      professional: [
        'Wishing you comfort and a steady recovery. Please let me know if I can be of help in any way. 🌷',
      ],
      inspirational: [
        "Resting counts as doing something. 🌱 Go at whatever pace your body asks for, and know that I'm with you on the slow days too.",
      ],
    },
    coworker: {
      heartfelt: [
        "I'm sorry you're not well. We miss you, but what we want most is for you to take all the time you need and look after yourself. 🌷",
      ],
      short: ['Take good care of yourself. Work can wait. 🌼'],
      professional: [
        'Best wishes for your recovery. Please take the time you need, and know that your colleagues are thinking of you. 🌿',
      ],
    },
  },
  baby: {
    friend: {
      heartfelt: [
        "I know how well you love people, so I know what a lucky baby this is. I'm overjoyed for you, and I'm here whenever you need a hand. 👶",
      ],
      funny: [
        "Congratulations! You now own socks so small that the dryer won't even bother to steal them. 🍼",
      ],
      short: ['A baby! Congratulations, and lots of love. 👶'],
      professional: [
        'Warmest congratulations on your new baby. I wish your family good health and much happiness. 🍼',
      ],
      inspirational: [
        "You don't have to know everything on the first day. 🌱 You and your baby will learn it together, and you're going to be wonderful.",
      ],
    },
    coworker: {
      heartfelt: [
        "Congratulations on your little one! I'm so happy for you. I hope you get to forget all about work and enjoy these early days together. 👶",
      ],
      short: ['Congratulations on your new little one! 🍼'],
      professional: [
        'Congratulations on the addition to your family. Best wishes to you all for this special time. 👶',
      ],
    },
  },
  retirement: {
    coworker: {
      heartfelt: [
        "It won't be the same here without you. Thank you for all the help and all the laughs. I hope retirement is everything you've looked forward to. 💛",
      ],
      funny: [
        'Happy retirement! Please try not to look so pleased. Some of us have to come back here on Monday. 🏖️',
      ],
      short: ["Happy retirement! You'll be truly missed. 🎉"],
      professional: [
        'Congratulations on your retirement. It has been a pleasure to work with you, and I wish you many happy years. 🥂',
      ],
      inspirational: [
        "All the talent you gave this place is now yours to spend as you please. 🌅 I can't wait to hear what you do with it. Happy retirement!",
      ],
    },
    boss: {
      heartfelt: [
        "Thank you for everything you taught me and for the chances you gave me. I'll carry them through the rest of my career. Happy retirement. 🌟",
      ],
      short: ['Happy retirement, and thank you for everything! 🥂'],
      professional: [
        'Congratulations on a distinguished career. Thank you for your leadership, and best wishes for your retirement. 🌿',
      ],
    },
  },
  christmas: {
    friend: {
      heartfelt: [
        "Merry Christmas, my friend. This season always makes me count the good things in my life, and you're near the top every year. 🎄",
      ],
      funny: [
        "Merry Christmas! If Santa calls to check your references, don't worry. I'll say whatever you need me to. 🎅",
      ],
      short: ['Merry Christmas, friend! Stay warm and cozy. 🎄'],
      professional: [
        'Wishing you a merry Christmas and a happy New Year, with warm thanks for your friendship. 🎄',
      ],
      poetic: [
        'May Christmas come to you softly, with candlelight in the window and old songs in the air, 🕯️ and may its peace stay until spring.',
      ],
      inspirational: [
        'May this Christmas give you rest, and may you come out of it full of hope for the new year. You have so much to look forward to! ✨',
      ],
    },
    coworker: {
      short: ['Merry Christmas! Enjoy every bit of the break. 🎄'],
      professional: [
        'Best wishes for Christmas and the New Year. Thank you for being such a dependable colleague this year. 🎄',
      ],
    },
  },
  valentines: {
    partner: {
      heartfelt: [
        "Happy Valentine's Day. You make me feel safe, known and happy, and I want to spend my life making you feel the same. I love you. ❤️",
      ],
      funny: [
        "Will you be my Valentine? I realize I'm asking late, but I was feeling fairly confident about my chances. 💘",
      ],
      short: ["Happy Valentine's Day. My heart's all yours. ❤️"],
      professional: [
        "With love and admiration on Valentine's Day. I am grateful every day to have you at my side. 🌹",
      ],
      poetic: [
        'In the middle of winter, you are my proof of spring. 🌹 Every tender thing in me leans toward you like a stem toward the light.',
      ],
      inspirational: [
        "Loving you makes me want to be my best self, and being loved by you makes me believe I can. Happy Valentine's Day! ✨",
      ],
    },
  },
  farewell: {
    coworker: {
      heartfelt: [
        "I'm happy for you and sorry for me. You've made this job better in so many ways, and I'm going to miss you. Please stay in touch. 💛",
      ],
      funny: [
        "You can't leave! You're the only one here who can [skill], and I've only just gotten used to your [habit]. Good luck! 😄",
      ],
      short: ["We'll miss you! Best of luck out there. 👋"],
      professional: [
        'It has been a pleasure working with you. I wish you every success in your next role and hope to stay in contact. 🤝',
      ],
      inspirational: [
        "It takes courage to leave what you know. 🚀 You have everything you need for what's next, and I'll be rooting for you from here.",
      ],
    },
  },
};

/**
 * The two parts of a fallback card that depend on the occasion. In each entry of `CARD_WORDS`,
 * `greeting` holds `{name}` after a comma, just before the closing punctuation, so a version
 * without the name has to lose the comma as well: "Happy retirement, {name}!" becomes "Happy
 * retirement!". `wish` has no placeholder. Both must be complete sentences with their own end
 * mark, because the templates put only a space between them. The wish is also used after different
 * sentences depending on the tone, so it can't refer back to the one before it.
 */
type CardWords = { greeting: string; wish: string };

/**
 * What the fallback cards say for an occasion. Birthdays need none; where the writer's partner is
 * meant differently than others, there is a second entry.
 */
export const CARD_WORDS: Record<string, CardWords> = {
  anniversary: {
    greeting: 'Happy anniversary, {name}!',
    wish: 'I wish you many more happy years together.',
  },
  wedding: {
    greeting: 'Congratulations on your wedding, {name}!',
    wish: 'I wish you both a long and happy life together.',
  },
  'wedding partner': {
    greeting: 'Happy wedding day, {name}!',
    wish: "I can't wait to spend my life with you.",
  },
  graduation: {
    greeting: 'Congratulations on your graduation, {name}!',
    wish: 'I wish you every success in whatever comes next.',
  },
  baby: {
    greeting: 'Congratulations on the new baby, {name}!',
    wish: 'I wish the whole family health and happiness.',
  },
  'baby partner': {
    greeting: "Here's to our baby, {name}!",
    wish: "There's no one I'd rather do this with.",
  },
  thankyou: {
    greeting: 'Thank you, {name}!',
    wish: 'I hope your kindness finds its way back to you.',
  },
  sympathy: {
    greeting: "I'm so sorry for your loss, {name}.",
    wish: 'I wish you comfort, today and in the months ahead.',
  },
  getwell: {
    greeting: "I'm sorry you're not well, {name}.",
    wish: 'I wish you rest, comfort and better days.',
  },
  retirement: {
    greeting: 'Happy retirement, {name}!',
    wish: 'I hope you have time for everything you love.',
  },
  christmas: {
    greeting: 'Merry Christmas, {name}!',
    wish: 'I wish you peace, good company and a happy New Year.',
  },
  valentines: {
    greeting: "Happy Valentine's Day, {name}!",
    wish: 'I hope the day is full of good things for you.',
  },
  farewell: {
    greeting: "I'll miss you, {name}!",
    wish: 'I wish you happiness wherever you go next.',
  },
  'farewell partner': {
    greeting: "I'll miss you, {name}!",
    wish: "I'll be counting the days until I see you again.",
  },
};

/** `plainGreeting` is the greeting without the name; `name` can be empty. */
type Card = { greeting: string; plainGreeting: string; wish: string; name: string };

const inSentence = (greeting: string) =>
  greeting.replace(/^(?!I')./, (letter) => letter.toLowerCase());

/** By tone. Each has to suit everyone, from a partner to an acquaintance. */
export const FALLBACK_TEMPLATES = {
  heartfelt: ({ greeting, wish }) =>
    `${greeting} ${wish} I think the world of you. I hope you know that. 💛`,
  funny: ({ plainGreeting, wish, name }) =>
    `Hey${name && ` ${name}`}! ${plainGreeting} ${wish} ✍️ I wrote this card by hand (translation available on request). 😄`,
  professional: ({ plainGreeting, wish, name }) =>
    `${name ? `Dear ${name}, ${inSentence(plainGreeting)}` : plainGreeting} I have always been grateful for your [kindness/support/friendship]. ${wish} 🌿`,
  short: ({ greeting, wish }) => `${greeting} ${wish} 💛`,
  // The wish comes last here, not straight after the greeting, because "May it burn steadily"
  // refers to the light in the sentence before; a wish placed between the two would leave "it"
  // pointing at the wrong thing. This template matters more than its place in the list suggests:
  // the graduation, thank-you, get-well, baby, retirement and farewell tables above have no poetic
  // message for any relationship, so a poetic card for those occasions has to be built from it.
  // Its image names no event for that reason, and has to fit glad and sad occasions alike.
  poetic: ({ greeting, wish }) =>
    `${greeting} Folded into this card is a little light for your window. May it burn steadily through every season. ${wish} 🕯️`,
  // The closing lines speak about the reader and not the occasion, so they can follow any wish,
  // including those written for a partner. The `satisfies` clause below gives the destructured
  // parameters their types and checks that each template returns a string, yet keeps the exact
  // tone names as keys. An unknown tone is thus a compile error on this object, while
  // `CARD_MESSAGES` accepts any string as a key. The six names have to stay spelled as the tone
  // keys there, or one tone value can't be used for both lookups.
  inspirational: ({ greeting, wish }) =>
    `${greeting} ${wish} You bring out the best in the people around you. I'm with you all the way. 🌿`,
} satisfies Record<string, (card: Card) => string>;
