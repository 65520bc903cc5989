/*
 * Defines the Diwali guide as a data object and adds one small component that is listed among its
 * blocks. The hero sentence, the yearly tables and the first FAQ answer are functions over the
 * same kind of date record, which carries the main night, the first and last days and a North
 * American date that may be absent. Each of them checks that last field before adding wording
 * about Washington, DC. The block list mixes plain section objects, an imported entry for a first
 * date and the component, which looks at the saved session when it renders and shows either the
 * save-date element or nothing.
 */
import { CitedPageSaveDate } from '../../../components/signup/CitedPageSaveDate.tsx';
import { FirstDateBlock } from '../../../components/signup/PageFirstDateForm.tsx';
import { useSavedSession } from '../../../utils/browser/savedSession.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, sentences } from '../wording.ts';

/**
 * Besides the page's path, its breadcrumb and the pageCounts lookup, this value is the prop that
 * SaveDateWhenSignedIn passes to CitedPageSaveDate, so a rename also reaches the signup side. The
 * two kinds of use happen at different times. The object literal reads the constant while the
 * module loads, which is why the declaration has to come before the default export, and the
 * component reads it later, on each render that finds a session. Links to other guides are typed
 * out inside the body and note strings, and nothing here ties them to a constant.
 */
const path = '/diwali';

/**
 * This range belongs to this page alone and starts and ends lower than the Christmas guide's 30 to
 * 280. The messages below stay well inside it: "Happy Diwali to you and everyone at home!" is the
 * shortest at 41 characters, and the one thanking Mummy and Papa is the longest at about 208.
 * "Happy Diwali!" alone is 13 characters, under the minimum of 20, so a greeting needs at least a
 * few words after it. A message moved here from another guide should be counted again, since up to
 * 280 characters is allowed there and 260 here.
 */
export const plan: Plan = {
  characters: { min: 20, max: 260 },
};

/**
 * SaveDateWhenSignedIn goes into blocks uncalled, because it uses a hook and hooks may run only
 * while React renders, not while this literal is evaluated. It can be named here, above its
 * definition, because function declarations are hoisted; rewritten as a const arrow function
 * below, it would throw a ReferenceError when the module loads. The jump target
 * '#diwali-message-list' has to match the id of the card section. The two Hindi strings under
 * foreign also appear, letter for letter, in the greetings section, so a change of spelling
 * belongs in both places.
 */
export default {
  path,
  crumbs: [{ label: 'Diwali Messages', to: path }],
  holiday: 'diwali',
  foreign: { hi: ['शुभ दीपावली', 'दिवाली की शुभकामनाएँ'] },
  hero: {
    h1: 'Diwali Messages and Wishes for Everyone on Your List',
    lead: 'A Diwali message means most when it sounds like you: the lamp in the same window every year, the grandparent who tells the story, the friend whose family makes room at the puja. Pick the section for the person you have in mind, copy a message and swap in a detail only the two of you know.',
    // When northAmerica is absent, the && expression hands sentences the empty value itself, so no
    // sentence is ever built around a missing date. When it is set, the second sentence names the
    // Washington, DC date. For example, with date on October 20, dhanteras on October 18 and
    // bhaiDooj on October 23, the first sentence gives all three, and the second depends purely on
    // northAmerica. The first FAQ answer repeats this pattern with the optional sentence in the
    // middle, followed by a fixed one, so keep the condition in both places when the wording
    // changes.
    date: ({ year, date, dhanteras, bhaiDooj, northAmerica }) =>
      sentences(
        `Diwali ${year} is on ${longDate(date)}, the night of Lakshmi Puja. The festival runs from Dhanteras on ${longDate(dhanteras)} to Bhai Dooj on ${longDate(bhaiDooj)}.`,
        northAmerica &&
          `By the Hindu calendar for Washington, DC, Lakshmi Puja is on ${longDate(northAmerica)}.`,
      ),
    countdown: { name: 'Diwali', today: 'Happy Diwali' },
    jump: { label: 'Find a message', to: '#diwali-message-list' },
    stats: `${pageCounts[path]} messages to copy: card notes, short texts for the day, and messages for family, a partner, friends, work, someone far away and someone who is grieving.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Diwali?',
      body: `
        Diwali follows the Hindu lunisolar calendar, so it moves between mid-October and mid-November. The main night, Lakshmi Puja, is on the new moon. Dhanteras comes two days before it and Bhai Dooj two or three days after, which makes five days in all and sometimes six.

        In Tamil Nadu, Karnataka and Goa, many families keep the main day one day earlier, on Naraka Chaturdashi. Our dates follow the Hindu calendar for New Delhi. A local calendar can put a day one day earlier, so check the one your temple or family uses.`,
      // Makes one table per supplied year, so two days give two headings and an empty list gives
      // an empty array. Bhai Dooj comes from the record rather than from adding a fixed number of
      // days, since the gap after the main night varies: Dhanteras on the 18th and Lakshmi Puja on
      // the 20th make five days if Bhai Dooj is on the 22nd, and six if it is on the 23rd. The
      // North America row passes on whatever northAmerica holds, while the note turns into text
      // only when that date is set, so the explanation doesn't appear for a year without one.
      dates: (days) =>
        days.map(({ year, date, dhanteras, bhaiDooj, northAmerica }) => ({
          heading: `Diwali ${year}`,
          rows: [
            { label: 'Dhanteras, the first day', date: dhanteras },
            { label: 'Lakshmi Puja, the main night', date },
            { label: 'Bhai Dooj, the last day', date: bhaiDooj },
            { label: 'Lakshmi Puja in North America', date: northAmerica },
          ],
          note:
            northAmerica &&
            'By the Hindu calendar for Washington, DC, Lakshmi Puja falls on a different day than in New Delhi.',
        })),
    },
    {
      id: 'greetings',
      heading: 'Diwali greetings people use',
      body: `
        Any of these suits someone who celebrates. If you know which one their family says, use that.

        - **Happy Diwali** is understood everywhere, at home and at work.
        - **Shubh Deepavali** (शुभ दीपावली) wishes an auspicious Diwali. It looks right at the top of a card.
        - **Diwali ki shubhkamnayein** (दिवाली की शुभकामनाएँ) is Hindi for "Diwali good wishes." Shubh Diwali and Diwali Mubarak say much the same.
        - **Happy Deepavali** is the usual form in South India, Malaysia and Singapore.
        - **Happy Bandi Chhor Divas** is for Sikh friends, who remember Guru Hargobind's release from prison.
        - **A peaceful Diwali and a happy new year** suits Jain friends. Many keep the day quietly, and their new year follows it.

        In Bengal and much of eastern India the night is Kali Puja, and in Nepal the festival is Tihar. Gujarati families begin their new year the day after. A name or a background doesn't tell you what someone celebrates, so ask if you aren't sure.`,
    },
    {
      id: 'diwali-message-list',
      heading: 'What to write in a Diwali card',
      body: `
        Cards go to family, friends and neighbors, often on top of a box of sweets. Three parts are enough.

        1. **The greeting they use.** Diwali or Deepavali, in English or their own language.
        2. **One real detail.** Their rangoli, their welcome, something they did for you this year.
        3. **A wish for the year ahead.** Health, peace and prosperity are the traditional ones.

        Sign off as you usually do with that person. Hand the card over before the evening puja, and mail it a few weeks early if it's going abroad.`,
      messages: [
        [
          'A card for the family you visit every year',
          "It doesn't feel like Diwali until we've left our shoes at your door. Thank you for welcoming us year after year. May Lakshmi bless your home and everyone in it.",
        ],
        [
          'A card for your neighbors',
          'Happy Diwali from next door! The whole street looks better when your lamps are lit.',
        ],
        [
          'A card for a teacher or mentor',
          'On this festival of lights, please accept my respect and my thanks for all you have taught me. I wish you and your family a blessed Deepavali.',
        ],
        [
          'A card with a box of sweets',
          "A little mithai, with a lot of love. You're supposed to share it, but we won't check. Shubh Diwali!",
        ],
      ],
    },
    FirstDateBlock,
    {
      id: 'family',
      heading: 'For your family',
      body: "By tradition the young visit their elders, so call or write to grandparents and older relatives first. Thank parents and in-laws for one thing they do every year. Bhai Dooj belongs to brothers and sisters, so save a message for that day. In an interfaith family, use words that leave room for everyone's traditions.",
      messages: [
        [
          'For your parents',
          'Happy Diwali, Mummy and Papa. As a child I thought the clean house, the sweets and the rows of diyas simply appeared. Now I know who was up late making it all happen. Thank you for every one of those Diwalis.',
        ],
        [
          'For your grandparents',
          'Pranam, Dadi and Dada. May this Diwali bring you good health, and may we have your blessings for many years to come.',
        ],
        [
          'For your sister on Bhai Dooj',
          "Happy Bhai Dooj, Didi! You've been looking out for me all my life. And yes, I know I owe you a present.",
        ],
        [
          'For your kids',
          'Of all the lights in this house, you are our favorites. Happy Diwali, beta!',
        ],
        [
          'For your in-laws',
          "Thank you for giving me a place at your family's puja and in your hearts. Wishing you both a joyful and prosperous Diwali.",
        ],
        [
          'An interfaith family',
          'Some of us grew up with diyas and some of us married into them. I love that we all light them together. Happy Diwali, everyone!',
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Skip the speech and thank them for something only you noticed this week. If one of you is new to Diwali, say what it means to share it. If you're with different families this year, say that you miss them, and keep it light enough that they can enjoy their evening.",
      messages: [
        [
          'A note before the guests arrive',
          'Before the doorbell starts: the house is beautiful, so are you, and I saw how hard you worked this week. Happy Diwali, jaan.',
        ],
        [
          'Your first Diwali together',
          "Our first Diwali! Let's keep one of tonight's diyas and light it again every year.",
        ],
        [
          'A partner who is new to Diwali',
          "I've loved this festival since I was small, and showing it to you makes it new again. Ask me anything. If I don't know, we'll find an auntie.",
        ],
        [
          'Spending the festival with different families',
          'Happy Diwali, my love. Give everyone there a hug from me, and call when the last guest has gone home.',
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "For most friends, a text on the main night is right. Send a card to one whose family has welcomed you. If you joined their puja or their meal, thank them the next day and name something you enjoyed. Sikh and Jain friends have greetings of their own. And if you don't celebrate, a short Happy Diwali on the day is all it takes.",
      messages: [
        [
          'For a close friend',
          'People pray for good fortune tonight. I got a fair share of mine when I met you. Happy Diwali!',
        ],
        [
          "A thank-you after their family's Diwali",
          'Thank you for including me last night. I keep thinking about the moment when all the lamps were lit. Please tell your family how welcome they made me feel.',
        ],
        [
          "A friend who celebrates when you don't",
          "Happy Diwali to you and your family! I'd love to see a picture once the lights are up.",
        ],
        [
          'For a Sikh friend',
          'Happy Bandi Chhor Divas! May Waheguru keep you and your family in chardi kala.',
        ],
        [
          'For a Jain friend',
          'Jai Jinendra. Wishing you a peaceful Diwali as you remember Bhagwan Mahavir, and a good start to the new year.',
        ],
        [
          "A friend you've lost touch with",
          "The Diwali lights are going up, and they made me think of you. It's been far too long. How are you?",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: "Keep it short and send it before the main days, because many people take time off. Diwali is a public holiday in India and in several other countries, including Nepal, Singapore, Malaysia, Fiji, Mauritius, Guyana, and Trinidad and Tobago, so offices there may close. Don't assume from a name or an origin that someone celebrates. Address a team note to everyone who does, and wish clients a healthy year.",
      messages: [
        [
          'For your team',
          "Happy Diwali to everyone who's celebrating this week! If you need to leave early or move a meeting, just say so.",
        ],
        [
          'For a coworker',
          'Have a wonderful Diwali! Go enjoy the lights and leave the inbox to the rest of us.',
        ],
        [
          'For your manager',
          'Warm Diwali wishes to you and your family, with my thanks for your guidance this year.',
        ],
        [
          'For a client',
          'We wish you and your colleagues a happy Diwali and a healthy, prosperous year. Thank you for the trust you place in us.',
        ],
        [
          'For a team in India',
          "Happy Diwali from all of us! We're grateful for your work and for every call you've taken at an awkward hour. Enjoy the holiday with your families.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: 'A call often means more than a card. Time it for their evening, when the lamps are lit, and tell them how you marked the day, even if it was with a single diya. A student or a friend spending a first Diwali away would welcome an invitation or a small box from home. For the rest of the year, there are [miss you messages](/miss-you-messages).',
      messages: [
        [
          'For parents back home',
          'Happy Diwali, Ma and Papa. I can picture exactly where every lamp is standing tonight. Light one for me, and keep the phone close so I can join the aarti.',
        ],
        [
          'A student away from home',
          "It counts as Diwali even with one string of lights and a class in the morning. We're proud of you, beta, and we miss you.",
        ],
        [
          "An older relative you can't visit",
          'I wish I could be there to touch your feet this Diwali. Please accept my pranam from here, along with all my love.',
        ],
        [
          'Your brother on Bhai Dooj, from far away',
          "I can't reach your forehead from here, Bhaiya, so imagine the tilak. The prayer for your long and happy life is the same as ever. Happy Bhai Dooj!",
        ],
        [
          'A friend spending Diwali alone',
          "Want to light our diyas together on a call tonight? I'd like the company, too.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        A family in its year of mourning may not celebrate at all, so leave out the cheerful greeting. Use the name of the person who died if you know it, and offer something practical.

        Someone who does celebrate may find the lamps hard to look at. A quiet word is enough. You'll find more in our [condolence messages](/condolence-messages) and [thinking of you messages](/thinking-of-you-messages).`,
      messages: [
        [
          'The first Diwali after a death',
          "This is the first Diwali without someone you love so much. I'm remembering them with you today.",
        ],
        [
          'A family in their year of mourning',
          "We know your home will be quiet this Diwali. You're all in our prayers. If it would help to have a meal left at the door, we'd be glad to bring one.",
        ],
        [
          'Someone grieving who still celebrates',
          "I'll be thinking of you when you light the lamps tonight, and of the one who should be beside you. No need to answer this.",
        ],
        [
          'After a hard year',
          "You've had so much to carry since last Diwali. However you spend this one, I wish you some rest and some peace.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Diwali',
      body: 'These are for the family group chat, a quick text before the puja, or anyone you want to reach without a long message. Each one works as it is.',
      messages: [
        ['The simplest one', 'Happy Diwali to you and everyone at home!'],
        ['With a Hindi greeting', 'Diwali ki shubhkamnayein! May your year be bright.'],
        ['Before the puja', 'Wishing you a blessed Lakshmi Puja this evening.'],
        ['For the family group chat', 'Happy Diwali, family! Rangoli pictures below, please.'],
        [
          'For a South Indian friend',
          'Happy Deepavali! Enjoy the early start and the new clothes.',
        ],
        ['For a Gujarati friend', 'Happy Diwali, and Saal Mubarak for the new year!'],
        ['For an aunt', 'Shubh Deepavali, Auntie, with love and a big hug.'],
        ['On Bhai Dooj', 'Happy Bhai Dooj to the one I fight with and for.'],
        ['For a neighbor', 'From our doorstep to yours, a very happy Diwali.'],
        ['A few days late', 'The diyas are put away, but the wish holds: a happy year to you!'],
      ],
      note: 'For the spring festival of colors, see our [Holi messages](/holi). There are [holiday card messages](/holiday-messages) for December, and the [holiday calendar](/holiday-calendar) has every date up to New Year.',
    },
    SaveDateWhenSignedIn,
    {
      id: 'five-days',
      heading: 'The five days of Diwali',
      body: `
        Diwali usually lasts five days, and six in some years. Some families mark only the main night. Names, stories and customs vary by region.

        1. **Dhanteras.** Homes are cleaned, the first lamps are lit, and many people buy gold, silver or something new for the kitchen.
        2. **Naraka Chaturdashi, or Chhoti Diwali.** It recalls Krishna's victory over the demon Narakasura. In the south, the day begins with an oil bath before sunrise.
        3. **Lakshmi Puja.** On the main night, families pray to Lakshmi, the goddess of prosperity, set out rows of lamps and share sweets.
        4. **Govardhan Puja, Annakut or Padwa.** Some offer Krishna a mountain of food, and some honor the bond between husband and wife. In Gujarat it's New Year's Day.
        5. **Bhai Dooj.** Sisters mark their brothers' foreheads and pray for them, and brothers give gifts. It's Bhau Beej in Maharashtra, Bhai Phonta in Bengal and Bhai Tika in Nepal.

        In Nepal these days are Tihar, which also honors crows, dogs and cows. Jains remember Mahavira's final liberation, and Sikhs keep Bandi Chhor Divas.`,
    },
    'faq',
    'related',
  ],
  faq: [
    ({ year, date, dhanteras, bhaiDooj, northAmerica }) => ({
      q: `When is Diwali ${year}?`,
      a: sentences(
        `Diwali ${year} is on ${longDate(date)}, the night of Lakshmi Puja, by the Hindu calendar for New Delhi. The festival begins with Dhanteras on ${longDate(dhanteras)} and ends with Bhai Dooj on ${longDate(bhaiDooj)}.`,
        northAmerica &&
          `By the calendar for Washington, DC, Lakshmi Puja falls on ${longDate(northAmerica)}.`,
        'Diwali follows the Hindu lunisolar calendar, so it moves every year, between mid-October and mid-November, and local calendars can differ by a day.',
      ),
    }),
    {
      q: 'What does Happy Diwali mean, and what is Deepavali?',
      a: 'It wishes someone a happy festival of lights. Diwali is short for Deepavali, "a row of lamps," and the full name is the usual one in South India, Malaysia and Singapore. In Hindi, people say Shubh Deepavali or Diwali ki shubhkamnayein.',
    },
    {
      q: 'Why is Diwali celebrated, and who celebrates it?',
      a: "It celebrates light over darkness. Hindus in the north tell of Rama's return to Ayodhya, those in the south of Krishna's victory over Narakasura, and many worship Lakshmi or Kali. Jains mark Mahavira's liberation, Sikhs keep Bandi Chhor Divas, and Newar Buddhists in Nepal celebrate, too.",
    },
    {
      q: "Can I say Happy Diwali if I'm not Hindu?",
      a: "Yes. Someone who celebrates will be pleased that you remembered. Just don't assume from a name or a background that they do.",
    },
    {
      q: 'What do you write in a Diwali card?',
      a: 'The greeting they use, one real detail and a wish for the year ahead. For example: "Shubh Deepavali! Thank you for teaching me to make a rangoli. I wish you a healthy, happy year."',
    },
    {
      q: 'What do you say to someone who is grieving at Diwali?',
      a: "Say that you're thinking of them, and use the name of the person who died. Leave out festive wishes during a year of mourning. Offer something practical, such as a meal or an errand, in a way that's easy to decline.",
    },
  ],
} satisfies Page;

/** Visitors who aren't signed in get the form further up instead. */
function SaveDateWhenSignedIn() {
  // The hook runs first on every render and its result is only then tested, which keeps to React's
  // rule that hooks are called unconditionally and in the same order. Any truthy session brings up
  // CitedPageSaveDate for this page's path. Otherwise the component returns null, which React
  // renders as nothing, so the entry keeps its place in the block list, between the short texts
  // and the five days, without leaving any output of its own there. The session's contents aren't
  // used here, just whether there is one.
  return useSavedSession() ? <CitedPageSaveDate path={path} /> : null;
}
