/*
 * Supplies the content of the birthday wishes page as one plain object, from the head texts to the
 * questions at the end. The path selects a number from the imported table, the number and the year
 * form the title, and title and description are each used twice in the head. Many of the wishes
 * contain blanks in square brackets, which the last question explains to the reader. A second set
 * of wishes stands among the blocks, in six languages, apart from the groups under browser.
 * Nothing here counts either set, so the number in the title depends on the table alone.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * Has to stand before the title, which uses it as a key while the module is being evaluated. With
 * a plain object as the table, a key without an entry would yield undefined, and the title would
 * then begin with that word. The same value becomes the path property of the page. The links in
 * birthday-messages.ts repeat the path as a literal, so renaming the page means changing it there,
 * too. The source of the reminder preview is a separate literal as well, spelled birthday_wishes
 * with an underscore.
 */
const path = '/birthday-wishes';
/**
 * A count of 60 and the year 2026 would give "60 Birthday Wishes & Happy Birthday Messages
 * (2026)". One constant feeds both head.title and webPage.name, so the two can't drift apart. The
 * heading and the share text of the hero repeat the middle part as literals without number or
 * year, and a new wording has to be carried over to them by hand. The groups below hold 7, 9, 7,
 * 11, 7, 5, 7, 4 and 6 wishes, 63 together; the 24 in the translations block are not in that sum.
 */
const title = `${pageCounts[path]} Birthday Wishes & Happy Birthday Messages (${seoYear})`;
/**
 * Used for both head.description and webPage.description, so one edit changes both. It names no
 * number and no year, unlike the title, and therefore stays correct when wishes are added or the
 * year changes. It does name the recipients and the styles on offer, which correspond to groups
 * under browser: removing the funny or the inspirational group, for instance, would leave a
 * promise here that the page doesn't keep. The lead of the hero is a separate text with similar
 * wording.
 */
const description =
  'Find the perfect birthday wishes and happy birthday messages for friends, family, lovers, and coworkers. Funny, heartfelt, short, and inspirational birthday greetings you can copy and send instantly.';

/**
 * Square brackets have two uses in these texts. Alone, as in [name] or [shared memory], they mark
 * a blank for the reader; followed directly by a path in parentheses, as in the note of the hero,
 * they form a link. The translations run in parallel: four wishes per language in the same order,
 * with a translated name blank in the first and fourth, so a change to one belongs in all six
 * lists. Gift cards are tagged Easy or Medium, and a new tag also needs an entry in filter. The
 * body text keeps its indentation and blank lines as part of the string.
 */
export default {
  path,
  head: { title, description, webPage: { name: title, description }, graph: true },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Birthday Wishes' }],
  recent: { title: 'Birthday Wishes & Messages', emoji: '🎂' },
  hero: {
    emoji: '🎂',
    h1: 'Birthday Wishes & Happy Birthday Messages',
    lead: 'Find the right birthday wish for anyone in your life. Browse heartfelt, funny, romantic, and short birthday messages, then copy and send.',
    note: 'Tivalune can also email you the day before each birthday you save, with a message ready. [How the birthday reminder email works](/birthday-reminder)',
    share: 'Birthday Wishes & Happy Birthday Messages',
    shareOnPhones: true,
  },
  browser: {
    mode: 'tabs',
    counts: true,
    quotes: '""',
    personal: true,
    groups: [
      {
        label: 'General',
        messages: [
          'Happy birthday, [name]! I hope today brings you good company, good food and a moment to enjoy how far you have come.',
          'Wishing you a day that feels like the first warm one of the year. Happy birthday!',
          'Happy birthday! May the year ahead be kind to you, and may you notice it while it happens.',
          "You make other people's days better without a calendar telling you to. Today it is our turn. Happy birthday, [name]!",
          'Happy birthday! Here is to old friends, new plans and at least one thing you have never tried before.',
          'I hope somebody brings you breakfast, somebody makes you laugh, and nobody asks you for anything. Happy birthday!',
          'Another candle, and still the same person I was so lucky to meet in [city]. Happy birthday!',
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'Happy birthday, [name]! You are the person I call with good news first and bad news second.',
          'We have been friends for so long that I forget which of us had the bad ideas. Happy birthday to the other suspect.',
          'I still think about [shared memory] and smile on the bus. Happy birthday to the friend who was there for it.',
          'Happy birthday! You know when to give advice and when to just bring fries. Never change.',
          'Thank you for being the friend who stays to help with the dishes. Happy birthday! Today you are not allowed in the kitchen.',
          'Happy birthday to someone who has seen me cry over a parking ticket and has never mentioned it since.',
          "You remember my sister's name, my job interviews and how I take my tea. I remembered your birthday. We are nearly even!",
          'Happy birthday! Distance is only a matter of phone batteries. Call you tonight?',
          'May this be the year we finally take that trip, [name]. Happy birthday, and please check that your passport is valid.',
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'Happy birthday, my love. I used to think that home was a place.',
          'If I could give you one thing today, it would be a look at yourself the way I see you across a room.',
          'Happy birthday to the one who steals the blanket and has had my heart for [number] years.',
          'I love you on ordinary Tuesdays. Today I only get to say it with candles. Happy birthday, [name].',
          'Of all the birthdays in the year, yours is the one I am most grateful for. Come here and let me tell you in person.',
          'Happy birthday, darling. I keep thinking about [small moment] and how I knew right then.',
          'You, me, no phones and the good wine. That is the whole plan for tonight. Happy birthday, my favorite person.',
        ],
      },
      {
        label: 'For family',
        messages: [
          'Happy birthday, Mom! You taught me how to be kind and how to return a sweater without a receipt. I use both.',
          'Happy birthday, Dad. You never said "I love you" as often as you checked my tires, but I always understood.',
          'To my big sister: you went first, so I knew where the holes were. Happy birthday, and thank you.',
          'Happy birthday, little brother! You are taller than me now. I am still older, wiser and in charge.',
          'Happy birthday, Grandma. Your recipe card says "until it looks right," and I am still practicing.',
          'Happy birthday, Grandpa! Nobody tells the one about the boat like you do. Save it for Sunday?',
          'To our daughter, [name]: we have loved every version of you so far, the one with the drum kit included. Happy birthday!',
          'Happy birthday, son. Watching you become yourself is the best thing we have ever had a front-row seat for.',
          'Happy birthday to my favorite aunt. Please do not tell the others. They are all on this family plan.',
          'Uncle [name], you taught me cards, whistling and when to fold. Happy birthday from your best student.',
          'Happy birthday to my cousin, who was my first friend simply because our mothers said so. They were right.',
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Happy birthday! You are not old. You are a limited edition with visible signs of use.',
          'Happy birthday, [name]! I got you the thing you wanted most: an excuse to leave this party by ten.',
          'At your age, the candles cost more than the cake. I brought a fire extinguisher and two forks.',
          'Happy birthday! Remember when we thought that people our age had a plan?',
          'Congratulations on another lap around the sun without reading the instructions.',
          'I was going to write something deep about aging, but I needed my glasses and could not find them. Happy birthday!',
          'Happy birthday! Your back called. It would like to talk about that dance move you are planning.',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          'Happy birthday! A year ago you could not do [new skill]. Think about that before you doubt the next thing.',
          'You have survived every hard day so far, and you stayed gentle. I admire that. Happy birthday, [name].',
          'May this year ask good questions of you, and may you take your time with the answers. Happy birthday!',
          'Happy birthday! The best things in your life were once only an idea you were nervous about. Have another one.',
          'You do not have to become someone new this year. More of who you already are would be plenty. Happy birthday!',
        ],
      },
      {
        label: 'For a coworker',
        messages: [
          'Happy birthday, [name]! Thank you for being the calm one when the deadline moves again.',
          'Wishing you a birthday without a single "quick question." Enjoy the day!',
          'Happy birthday! After [event], I know exactly who I want next to me when things get busy.',
          'Many happy returns from the whole team. There is cake at three, and we saved you a corner piece.',
          'Happy birthday to a colleague who answers emails the way they should be answered: briefly and kindly.',
          'Happy birthday, boss! We hope that your calendar shows you some mercy today. We moved two meetings to help it along.',
          'Happy birthday! I learn something whenever we work together, and it is usually a better shortcut.',
        ],
      },
      {
        label: 'Belated',
        messages: [
          'Happy belated birthday, [name]! I have no good excuse, only good wishes, and they are all for you.',
          'I missed your birthday and have been composing this apology for two days. Happy belated birthday! Dinner is on me.',
          'They say the party is over when the cake is gone. I have just bought another cake. Happy belated birthday!',
          'Late, but with my whole heart: I hope your day was full of people who were more punctual than I am.',
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Happy birthday! You are a good one.',
          'One more year of you. Lucky us!',
          'Happy birthday! Cake is a food group today.',
          'Today the world got better. Happy birthday!',
          'Thinking of you, with candles.',
          'Happy birthday! Love you lots.',
        ],
      },
    ],
  },
  blocks: [
    { kind: 'reminder preview', label: 'Save a birthday', source: 'birthday_wishes' },
    'messages',
    {
      kind: 'translations',
      translations: {
        en: [
          'Happy birthday, [name]! I hope your day is full of the people and things you love.',
          'Wishing you health, laughter and a year that is good to you. Happy birthday!',
          'Happy birthday! Thank you for being part of my life.',
          'All the best on your birthday, [name]. May your wishes come true this year.',
        ],
        es: [
          '¡Feliz cumpleaños, [nombre]! Que tu día esté lleno de las personas y las cosas que quieres.',
          'Te deseo salud, risas y un año que te trate bien. ¡Feliz cumpleaños!',
          '¡Feliz cumpleaños! Gracias por formar parte de mi vida.',
          'Todo lo mejor en tu cumpleaños, [nombre]. Que este año se cumplan tus deseos.',
        ],
        fr: [
          "Joyeux anniversaire, [prénom] ! J'espère que ta journée sera remplie des gens et des choses que tu aimes.",
          'Je te souhaite la santé, des rires et une année douce. Joyeux anniversaire !',
          'Joyeux anniversaire ! Merci de faire partie de ma vie.',
          'Tous mes vœux pour ton anniversaire, [prénom]. Que tes souhaits se réalisent cette année.',
        ],
        de: [
          'Alles Gute zum Geburtstag, [Name]! Ich hoffe, dein Tag ist voller Menschen und Dinge, die du liebst.',
          'Ich wünsche dir Gesundheit, viel zu lachen und ein Jahr, das es gut mit dir meint. Alles Gute zum Geburtstag!',
          'Alles Gute zum Geburtstag! Danke, dass du zu meinem Leben gehörst.',
          'Die besten Wünsche zu deinem Geburtstag, [Name]. Mögen deine Wünsche in diesem Jahr in Erfüllung gehen.',
        ],
        it: [
          'Buon compleanno, [nome]! Spero che la tua giornata sia piena delle persone e delle cose che ami.',
          'Ti auguro salute, risate e un anno che ti tratti bene. Buon compleanno!',
          'Buon compleanno! Grazie di far parte della mia vita.',
          "Tanti auguri per il tuo compleanno, [nome]. Che quest'anno i tuoi desideri si avverino.",
        ],
        pt: [
          'Feliz aniversário, [nome]! Que o seu dia seja cheio das pessoas e das coisas que você ama.',
          'Desejo a você saúde, risadas e um ano generoso. Feliz aniversário!',
          'Feliz aniversário! Obrigado por fazer parte da minha vida.',
          'Tudo de bom no seu aniversário, [nome]. Que os seus desejos se realizem este ano.',
        ],
      },
    },
    'first date',
    {
      kind: 'dos',
      heading: "Birthday wish etiquette: do's & don'ts",
      dos: [
        'Send it on the day, and in the morning if you can.',
        'Use their name. It turns a wish into a message.',
        'Mention one thing that only the two of you would know.',
        'Match the length to how close you are: a line for a colleague, a few for a friend.',
        'If you are late, say so briefly and write anyway. [Belated birthday messages](/templates/belated-birthday-wishes)',
      ],
      donts: [
        'Joke about age unless you know that they do.',
        'Make it about how busy you have been.',
        'Write in public what belongs in a private message.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful birthday gift ideas',
      intro: 'Pair your birthday wish with a gift that shows you care.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A photo book of your year',
          text: 'Choose twenty pictures rather than two hundred, and write a caption under each.',
          tag: 'Medium',
        },
        {
          title: 'Their favorite meal',
          text: 'Cook it, order it or take them there. The point is that you remembered what it is.',
          tag: 'Easy',
        },
        {
          title: 'A book with a note inside',
          text: 'Write on the first page why you thought of them when you read it.',
          tag: 'Easy',
        },
        {
          title: 'A plant that forgives',
          text: 'A pothos or a snake plant survives holidays, dark corners and good intentions.',
          tag: 'Easy',
        },
        {
          title: 'Tickets for something soon',
          text: 'Pick a date within the next month, so that it gives them something to look forward to.',
          tag: 'Easy',
        },
        {
          title: 'An hour of your help',
          text: 'Shelves, taxes or babysitting: put it on a card and let them choose the day.',
          tag: 'Easy',
        },
        {
          title: 'A video from old friends',
          text: 'Ask ten people for ten seconds each. Start a week early, because someone is always late.',
          tag: 'Medium',
        },
        {
          title: 'Really good chocolate',
          text: 'Buy less of it and better than usual. It never gathers dust.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why birthday wishes matter',
      items: [
        {
          emoji: '💛',
          title: 'They say "I thought of you"',
          text: 'Being remembered is most of the gift, and it costs you a minute.',
        },
        {
          emoji: '🔗',
          title: 'They keep people close',
          text: 'One good message a year is enough to keep an old friendship from going quiet.',
        },
        {
          emoji: '😊',
          title: 'They make a day',
          text: 'Most people read their birthday messages more than once.',
        },
        {
          emoji: '📱',
          title: 'They start conversations',
          text: 'A birthday is the easiest reason there is to write to someone after a long time.',
        },
      ],
    },
    {
      heading: 'How to write a great birthday wish',
      body: `
        **Start with their name.** It takes one second and makes it clear that this was not sent to twelve people.

        **Say one true thing.** Think of the last time they made you laugh or helped you, and write that down.

        **Wish for something they want.** A quiet house, a finished thesis or a dry weekend is better than "all the best."

        **Stop while it is good.** Two or three sentences are plenty. The rest is for when you see each other.`,
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/birthday-quotes', 'Birthday Quotes'],
        ['/blog/how-to-write-the-perfect-birthday-card', 'How to Write a Birthday Card'],
        ['/blog/best-birthday-messages-2026', 'Birthday Messages for 2026'],
        ['/milestone-birthday-messages', 'Milestone Birthday Messages'],
        ['/birthday-gift-ideas', 'Birthday Gift Ideas'],
        ['/birthday-party-ideas', 'Birthday Party Ideas'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/funny-birthday-wishes', 'Funny Birthday Wishes'],
        ['/holiday-calendar', 'Holiday Calendar'],
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What is a good birthday wish?',
      a: 'One that could only be for them. Start with "Happy birthday" and their name, add one thing you like about them, and wish them something they would choose for themselves.',
    },
    {
      q: 'What should I write in a birthday card?',
      a: 'A card has room for three or four sentences: the wish, a memory from the past year, what you hope the next one brings, and a warm ending. People keep cards, so write what you would like them to read again.',
    },
    {
      q: 'How do I wish a happy birthday to someone I do not know well?',
      a: 'Keep it short and friendly: "Happy birthday! I hope you have a lovely day." There is no need for a joke or a memory, and it will still be welcome.',
    },
    {
      q: 'Is it too late to send a birthday wish after the day?',
      a: 'No. A late wish is far better than none. Say once that you are late, then write what you would have written on the day.',
    },
    {
      q: 'What do the words in square brackets mean?',
      a: 'They are places for your own details, such as a name, a city or a memory. Copy the message, replace the brackets, and it is yours.',
    },
  ],
} satisfies Page;
