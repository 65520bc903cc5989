/*
 * Builds the birthday wishes page as one plain object, plus two small React components that the
 * object carries in its block list. Loading the module reads the message count and year, forms the
 * title and calls translatedMessages once; the components run later, when React renders them. Both
 * components are listed by name without being called, which lets their hooks run inside a render.
 * One component records the visit after mounting and draws nothing, and the other computes a link
 * from the saved session and reports clicks on it. The path constant ties together the page
 * address, the count lookup and the visit record.
 */
import { useEffect } from 'react';
import { translatedMessages } from '../../../components/public/messages/TranslatedMessages.tsx';
import { FirstDateBlock } from '../../../components/signup/PageFirstDateForm.tsx';
import { ReminderPreviewBlock } from '../../../components/signup/ReminderPreview.tsx';
import { trackClick } from '../../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../../utils/browser/savedSession.ts';
import { saveDateLink } from '../../../utils/firstDate/saveDateLink.ts';
import { trackPageVisit } from '../../../utils/site/browsingProfile.ts';
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * With no type annotation, this const keeps the literal type '/birthday-wishes' rather than
 * widening to string, so pageCounts is indexed by that exact key. The address is also written out
 * by hand in the link list of the funny wishes page, so changing it here leaves that link pointing
 * at the old address until it is edited too.
 */
const path = '/birthday-wishes';
/**
 * The template is evaluated once, when the module loads, so later renders reuse the same text. If
 * pageCounts held 63 for this path and seoYear were 2026, the result would read "63 Birthday
 * Wishes & Happy Birthday Messages (2026)". The groups below hold 63 messages (7, 9, 7, 11, 7, 5,
 * 7, 4 and 6), but the title does not count them itself: it shows what the lookup returns, as does
 * the jump label in the hero.
 */
const title = `${pageCounts[path]} Birthday Wishes & Happy Birthday Messages (${seoYear})`;
/**
 * The same text serves both the head description and the webPage description, so one edit changes
 * both. The hero lead is a separate string and has to be reworded by hand if the two should keep
 * saying the same thing.
 */
const description =
  'Find the perfect birthday wishes and happy birthday messages for friends, family, lovers, and coworkers. Funny, heartfelt, short, and inspirational birthday greetings you can copy and send instantly.';

/**
 * The limits and the placeholder list describe the messages under filter.groups, so they need to
 * move with those texts. "Warm birthday wishes to you!" is exactly 28 characters long, which means
 * raising min by even one would leave it out of range. Each of the seven placeholders occurs in at
 * least one message, for instance [new skill] in the Inspirational group. The translated messages
 * use their own bracket words, such as [nombre] and [prénom], and those are not listed here.
 */
export const plan: Plan = {
  characters: { min: 28, max: 130 },
  placeholders: [
    '[city]',
    '[event]',
    '[name]',
    '[new skill]',
    '[number]',
    '[shared memory]',
    '[small moment]',
  ],
};

/**
 * The satisfies check compares this object with Page while keeping its own narrower inferred type,
 * which a plain annotation would replace. Array order in blocks is the order of the sections, and
 * the entries come in three forms: strings such as 'faq', component functions, and objects.
 * RecordVisit can stand first because it draws nothing. Both local components can be named here,
 * above their definitions, because function declarations are hoisted; turned into const arrow
 * functions, they would throw a ReferenceError while the module loads. The last crumb has no
 * target because it names this page itself.
 */
export default {
  path,
  head: { title, description, webPage: { name: title, description }, graph: true },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Birthday Wishes' }],
  hero: {
    emoji: '🎂',
    h1: 'Birthday Wishes & Happy Birthday Messages',
    lead: 'Find the right birthday wish for anyone in your life. Browse heartfelt, funny, romantic, and short birthday messages, then copy and send.',
    note: 'Tivalune can also email you the day before each birthday you save, with a message ready. [How the birthday reminder email works](/birthday-reminder)',
    jump: { label: `Browse ${pageCounts[path]} messages` },
    share: 'Birthday Wishes & Happy Birthday Messages',
    shareOnPhones: true,
  },
  filter: {
    mode: 'tabs',
    copyAll: 'birthday',
    counts: true,
    quotes: '""',
    personal: true,
    copyTarget: 'birthday-message',
    groups: [
      {
        label: 'General',
        messages: [
          'Wishing you a day of celebration with the people you love most.',
          'Happy birthday, [name], and may all your wishes come true!',
          'With sincere good wishes for your birthday, and for health and contentment in the year that follows.',
          "You're always the one who remembers everyone else. Today it's our turn. Happy birthday, [name]!",
          'Happy birthday! I hope you do something today just because you feel like it.',
          "I'm so glad you're in my life, and your birthday is a good excuse to say so. Have a wonderful day!",
          'Happy birthday! I still remember how we met in [city]. I got very lucky that day.',
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'Happy birthday, [name], from a friend who thinks the world of you.',
          "We've been friends for so long that I can't remember whose bad ideas were whose. Happy birthday!",
          'I still laugh when I think about [shared memory]. Happy birthday to the only person who really gets it.',
          'You can always tell whether I want advice or just someone to agree with me. Happy birthday to a true expert!',
          'Wishing a wonderful friend a wonderful birthday and many more to come.',
          'On your birthday, I would like you to know how highly I value your friendship.',
          'Happy birthday! We can go weeks without talking or talk for hours about nothing, and either way I know exactly where we stand.',
          'Happy birthday from too far away! Consider yourself hugged.',
          "Let's see more of each other this year, [name]. Happy birthday!",
        ],
      },
      {
        label: 'Romantic',
        messages: [
          'Happy birthday to the love of my life, with all my heart.',
          'I wish you could see yourself the way I see you. Happy birthday, beautiful.',
          "Happy birthday to the person who's been stealing my blanket and my heart for [number] years.",
          'I love you on all the ordinary days. Today I just get to do it with candles. Happy birthday, [name].',
          "Happy birthday! Out of everyone in the world, I get to spend today with you. I'll never get over that.",
          'Happy birthday, darling. I keep thinking about [small moment] and how happy I was right then.',
          'To my beloved on your birthday: it is my greatest joy to be the one beside you.',
        ],
      },
      {
        label: 'For family',
        messages: [
          'Happy birthday, Mom! Thank you for always being on my side, even when you told me I was wrong.',
          "Happy birthday, Dad. You'll say you don't need anything, so I'll just tell you I love you and let you change the subject.",
          'Happy birthday to my big sister, from your original fan club!',
          "Happy birthday, little brother! No matter how many of these you have, I'm staying in charge.",
          'Happy birthday, Grandma, with love and hugs from all of us.',
          'Dear Grandfather, please accept my love and respect on your birthday. May you enjoy many more.',
          'Happy birthday to our daughter! [name], we loved you from the first minute, and we like you more every year.',
          'Happy birthday, son. Being your parents is the best job we ever had.',
          "Happy birthday to my favorite aunt! Please don't tell the others. I see them at the holidays.",
          "Uncle [name], you've been making me laugh since before I understood the jokes. Happy birthday!",
          "Happy birthday to a cousin I'd want to know even if we weren't related.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Happy birthday! Tradition says you can't tell anyone your wish, but I'm hoping it involves a boat I can borrow.",
          "Happy birthday, [name]! Please open this message carefully, because I'd like to reuse the wrapping.",
          'I wish to state for the record that your birth was, in my opinion, an excellent development.',
          'Happy birthday! Remember when we thought people our age had it all figured out?',
          'Congratulations on another trip around the sun. You did it without asking for directions once.',
          'I was going to sing, but then I thought about how much I like you. Happy birthday!',
          'May your birthday song be short and may you know where to look while they sing it.',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "Happy birthday! A year ago you couldn't even [new skill]. Just imagine what you'll be doing by the next one.",
          'May this birthday open a year of purpose and discovery for you, [name].',
          'Happy birthday! I hope this is the year you trust yourself as much as the rest of us trust you.',
          "The thing you're most nervous about might be the best thing you do this year. Go for it. Happy birthday!",
          "You don't have to become someone new this year. Who you are already is plenty. Happy birthday!",
        ],
      },
      {
        label: 'For a coworker',
        messages: [
          "Happy birthday, [name]! Thank you for staying calm when the rest of us don't.",
          'Wishing you a birthday without a single "quick question." Enjoy your day!',
          'Happy birthday! After [event], I know exactly who I want on my team when things get busy.',
          'Many happy returns of the day, with our appreciation for all that you contribute.',
          'Happy birthday to the colleague who always makes time to help. I hope today someone makes time for you.',
          'Happy birthday, boss! We hope your calendar goes easy on you today.',
          'Have a terrific birthday and an easy day at work!',
        ],
      },
      {
        label: 'Belated',
        messages: [
          'Happy belated birthday, [name]! I have no good excuse, only good wishes. I hope it was a great day.',
          'Although the day has passed, please accept my sincere good wishes for your birthday.',
          "Happy belated birthday, and here's to the rest of your year!",
          "I'm late, but I mean it with all my heart: I hope your day was full of love, and I'm sorry I wasn't part of it.",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          "Happy birthday! You're the best.",
          "Here's to your happiest year yet!",
          'Warm birthday wishes to you!',
          'One more year of you. Lucky us! Happy birthday!',
          "Have a wonderful day. You've earned it!",
          'Happy birthday! Love you lots.',
        ],
      },
    ],
  },
  blocks: [
    RecordVisit,
    ReminderPreview,
    'messages',
    translatedMessages({
      en: [
        'Happy birthday, [name]! I hope your day is full of the people and things you love.',
        "Wishing you health, laughter and a year that's good to you. Happy birthday!",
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
    }),
    FirstDateBlock,
    {
      kind: 'dos',
      heading: "Birthday wish etiquette: do's & don'ts",
      dos: [
        'Send it on the day, and in the morning if you can.',
        'Use their name, so they know you wrote it for them.',
        'Mention one thing that only the two of you would know.',
        'Match the length to how close you are: a line for a colleague, a few for a friend.',
        "If you're late, say so briefly and write anyway. [Belated birthday messages](/templates/belated-birthday-wishes)",
      ],
      donts: [
        'Joke about age unless you know they do.',
        "Make it about how busy you've been.",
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
          title: 'An easy houseplant',
          text: 'A pothos or a snake plant needs little light and can go a week or two without water.',
          tag: 'Easy',
        },
        {
          title: 'Tickets for something soon',
          text: 'Pick a date within the next month so it gives them something to look forward to.',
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
          text: "A small box from a good shop suits someone who doesn't want more things.",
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
          text: 'A kind message in the morning can brighten even a birthday spent at work.',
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
        **Start with their name.** It takes one second and shows that you wrote this one for them.

        **Say one true thing.** Think of the last time they made you laugh or helped you, and write that down.

        **Wish for something they want.** If they're training for a race or looking for a job, wish them luck with that.

        **Keep it short.** One line is fine for a text, and a few sentences fill a card.`,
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
      a: 'One that could only be for them. Start with "Happy birthday" and their name, add one thing you like about them, and wish them something they\'d choose for themselves.',
    },
    {
      q: 'What should I write in a birthday card?',
      a: "A card has room for three or four sentences: the wish, a memory from the past year, what you hope the next one brings, and a warm ending. People keep cards, so write what you'd like them to read again.",
    },
    {
      q: "How do I wish a happy birthday to someone I don't know well?",
      a: 'Keep it short and friendly: "Happy birthday! I hope you have a great day." There\'s no need for a joke or a memory, and it\'ll still be welcome.',
    },
    {
      q: 'Is it too late to send a birthday wish after the day?',
      a: "No. A late wish is far better than none. Say once that you're late, then write what you'd have written on the day.",
    },
    {
      q: 'What do the words in square brackets mean?',
      a: "They're places for your own details, such as a name, a city or a memory. Copy the message, replace the brackets, and it's yours.",
    },
  ],
} satisfies Page;

/**
 * A component is used here because an effect needs a mounted component to belong to, while the
 * page itself is only data. Placing it in blocks ties the visit record to the page being shown,
 * and importing the module for its title or plan records nothing.
 */
function RecordVisit() {
  // The empty dependency array keeps React from repeating the effect on later renders, so a redraw
  // does not count as another visit. Leaving the array out would run it after every render.
  // Mounting the component again does record again, and React's Strict Mode deliberately runs
  // effects one extra time in development. Effects are skipped during server rendering, so the
  // record is made in the browser.
  useEffect(() => {
    // Building the object inside the effect keeps it out of the dependency question. Created in
    // the component body and listed as a dependency, it would be a new object on each render and
    // would set the effect off each time.
    const details = { category: 'celebration', occasion: 'birthday', type: 'message-collection' };
    // The name passed here is a fixed string, separate from title, so it stays the same when the
    // count or the year in the title changes. The call is a statement inside braces, so whatever
    // it returns is dropped; React treats a value returned from an effect as a cleanup function
    // and expects either that or nothing.
    trackPageVisit(path, 'Birthday Wishes & Messages', details);
  }, []);
  // Null is React's way of saying that there is no output, so the component stays mounted for its
  // effect while adding no element to the page above the reminder block.
  return null;
}

/**
 * Wraps the shared reminder block with the values that belong to this page. The wrapper has to be
 * a component of its own because the link depends on a hook, and hooks can't be called while the
 * page object is being built at module load.
 */
function ReminderPreview() {
  // One string feeds three places: the utm_source tag in the link, the placement prop, and the
  // placement field of the click event. Keeping it in one constant means a click and the sign-up
  // visit that follows carry the same label. Its underscore form differs from the hyphens in path,
  // so it can't simply be derived by dropping the slash.
  const source = 'birthday_wishes';
  // The hook sits inside the argument but still runs on every render, with no condition around it,
  // as React's rules for hooks require. The link is therefore worked out again on each render, and
  // a change in the session value that causes a redraw also gives a fresh link. Moving this line
  // to module level would break the hook call and would also fix one link for everybody.
  const to = saveDateLink({ signedIn: useSavedSession(), tags: { utm_source: source } });
  // The link given to the block and the destination sent with the click are the same variable from
  // the same render, so the event reports the address that was on offer when the button was drawn.
  // Wrapping trackClick in an arrow function delays it until the click; calling it directly in the
  // prop would send an event during each render. The content_type value is a literal of its own
  // and is not tied to the type string used in the visit record.
  return (
    <ReminderPreviewBlock
      to={to}
      label="Save a birthday"
      placement={source}
      onClick={() =>
        trackClick('reminder_preview', {
          placement: source,
          content_type: 'message_page',
          destination: to,
        })
      }
    />
  );
}
