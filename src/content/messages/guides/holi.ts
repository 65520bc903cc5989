/*
 * Supplies the content of the Holi guide as data: breadcrumbs, hero, an ordered list of blocks,
 * and questions. Fixed text is stored as plain strings, while wording that depends on the year is
 * written as functions that take day records and return finished sentences or table rows. The
 * hero, the date cards and the first question read the same record fields, so a change to what a
 * field means reaches all three. The message total is read once, when the module loads, whereas
 * the date functions do nothing until a caller passes them a record.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, SIGNUP_SUBTEXT, sentences } from '../wording.ts';

/**
 * Used three times below: as the page's own path, as the breadcrumb's target and as the key into
 * pageCounts. Keeping one constant stops those from drifting apart when the page moves. With no
 * type annotation, the const keeps the literal type '/holi' instead of widening to string, so the
 * lookup can be checked against known keys. The lookup sits in a plain template string, not in a
 * function, so it runs during import: pageCounts must already be initialized by then, and a key
 * without an entry would put the word "undefined" in front of "messages to copy".
 */
const path = '/holi';

/**
 * The range is 20 to 260 characters, exported by name so it can be read without going through the
 * page object. Nothing in this module ties the numbers to the messages, so compare by hand when
 * adding a very short or very long one. For scale, "Shubho Dol to you and all at home!" has 34
 * characters, and the invitation to a friend's first Holi has 212, which leaves 48 before the
 * upper limit. A one-word greeting such as "Holi hai!" has 9 and would fall below the lower one.
 */
export const plan: Plan = {
  characters: { min: 20, max: 260 },
};

/**
 * The strings 'faq' and 'related' hold a place in the block order; the questions themselves are in
 * the faq array at the end. Its first entry is a function of a day and the next one, and its last
 * sentence is skipped when there is no next day. The jump target '#card' must match the id of the
 * card block. The list in stats is typed by hand in the order of the blocks with messages, so
 * adding, moving or removing a section means editing it too. Each message is a pair, the situation
 * first and then the text to copy.
 */
export default {
  path,
  crumbs: [{ label: 'Holi Messages', to: path }],
  holiday: 'holi',
  foreign: { hi: ['होली की शुभकामनाएँ', 'होली है', 'बुरा न मानो, होली है'] },
  hero: {
    h1: 'Happy Holi Messages and Wishes for Family, Friends and Work',
    lead: "Holi is a festival you show up for: the bonfire, the courtyard full of color, the visits in the evening. When you can't reach someone in person, a message does that job. Find their section, copy a message and change one detail.",
    // The second sentence depends on northAmerica. When that field is empty, the && passes the
    // empty value itself to sentences instead of a string, so New Delhi's dates stand alone. The
    // words "the evening before" are fixed and not calculated: they hold only if holikaDahan is
    // the day before date, as with March 3 and March 4. The Washington, DC sentence gives just the
    // day of colors, and the matching bonfire date is left to the date card and the first
    // question.
    date: ({ year, date, holikaDahan, northAmerica }) =>
      sentences(
        `Holi ${year} is on ${longDate(date)}, by the Hindu calendar for New Delhi, and Holika Dahan, the bonfire, is the evening before, on ${longDate(holikaDahan)}.`,
        northAmerica && `By the calendar for Washington, DC, Holi is on ${longDate(northAmerica)}.`,
      ),
    countdown: { name: 'Holi', today: 'Happy Holi' },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages to copy: card notes, family, your partner, friends, someone new to Holi, someone to make up with, work, someone far away, someone grieving, and short texts for the day.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Holi?',
      body: `
        Holi follows the Hindu lunisolar calendar and begins on the evening of the full moon of Phalguna. That usually puts it in March and sometimes in late February. It lasts a night and a day.

        - **Holika Dahan,** also called Chhoti Holi, is the evening of the bonfire.
        - **Rangwali Holi,** or Dhulandi, is the day of colors that follows.

        Our dates follow the calendar for New Delhi, and another city's can differ. In some years the calendar for Washington, DC puts both days a day earlier, and then that year's card shows both sets of dates. Check with your family or temple before you make plans.`,
      // Builds one card per day record, in the order given. Rows are fixed at four, so in a year
      // without North American dates the last two have an empty date, and the note is empty as
      // well. Set northAmerica only when it differs from date: the comparison has two outcomes,
      // and equal dates would read "later". With date March 4 and northAmerica March 3, it reads
      // "earlier". The words "both days" and "a day" assume that each date shifts by exactly one,
      // so northAmericaHolikaDahan must be filled in together with northAmerica; the first
      // question relies on that pairing too.
      dates: (days) =>
        days.map(({ year, date, holikaDahan, northAmerica, northAmericaHolikaDahan }) => ({
          heading: `Holi ${year}`,
          rows: [
            { label: 'Holika Dahan, the bonfire, in the evening', date: holikaDahan },
            { label: 'Holi, the day of colors', date },
            {
              label: 'Holika Dahan by the calendar for Washington, DC',
              date: northAmericaHolikaDahan,
            },
            { label: 'Holi by the calendar for Washington, DC', date: northAmerica },
          ],
          note:
            northAmerica &&
            `By the Hindu calendar for Washington, DC, both days fall a day ${northAmerica < date ? 'earlier' : 'later'} than in New Delhi.`,
        })),
    },
    {
      id: 'greetings',
      heading: 'Holi greetings people use',
      body: `
        The everyday greeting fits anyone who celebrates. The others each have their moment.

        - **Happy Holi** works in a text, a card or an email to a client.
        - **Holi ki shubhkamnayein** (होली की शुभकामनाएँ) is Hindi for "Holi good wishes." It's a respectful choice for elders.
        - **Holi hai!** (होली है) means "It's Holi!" People shout it in the street as the color flies.
        - **Bura na mano, Holi hai** (बुरा न मानो, होली है) means "Don't take offense, it's Holi." It's teasing between friends who are already playing, and never permission.
        - **Happy Phagwah** is the greeting in Guyana, Trinidad and Suriname, and among families from there.

        The festival is Dol Jatra in Bengal, Shigmo in Goa, Yaosang in Manipur and Phagu Purnima in Nepal. Use the name your friend does.`,
    },
    {
      id: 'ask',
      heading: 'Ask before you add color',
      body: `
        Ask before you put color on anyone, and accept the first no. Leave out babies and anyone who has chosen to stay clean. Keep powder and water away from eyes and mouths.

        "Bura na mano" has been used as cover for grabbing and harassing women. The day excuses none of that. If you're the host, say the rule out loud before the colors come out, so that no guest has to.`,
    },
    {
      id: 'card',
      heading: 'What to write in a Holi card',
      body: `
        A Holi card usually travels with sweets or a small gift, so it can be brief.

        1. **The greeting they use.** Holi, Phagwah or Dol.
        2. **One memory.** A moment from a Holi you shared.
        3. **A wish for the spring.** Good health, or luck with something they're starting.

        Write it before the day, while your hands are clean, and hand it over once everyone has washed up.`,
      messages: [
        [
          'The family who hosts every year',
          'Every year you let us turn your home pink and green, and every year you invite us back. Thank you! Happy Holi to the most forgiving hosts we know.',
        ],
        [
          'The neighbors across the street',
          'Wishing your whole household a bright and happy Holi, from your friends across the street.',
        ],
        [
          'Your grandparents',
          'Dear Nani and Nana, the first pinch of gulal is for your feet. Please give us your blessings this Holi, and stay well and happy all through the spring.',
        ],
        [
          'A teacher or guru',
          'With deep respect and gratitude, I wish you a joyful Holi. May the new season bring you health and contentment.',
        ],
        [
          'With a box of sweets',
          'Gujiya enclosed. Best eaten before your fingers turn purple. Happy Holi!',
        ],
      ],
    },
    {
      id: 'family',
      heading: 'For your family',
      body: 'For many people Holi is a family day first. Thank parents and grandparents for the Holi you grew up with, and save the teasing for siblings and cousins. If your family has more than one tradition, write something that welcomes everyone.',
      messages: [
        [
          'Your parents',
          'Happy Holi, Ma and Papa! You filled the buckets, let us run wild and then spent the afternoon scrubbing us clean. Those are some of my happiest memories, and I have you to thank for them.',
        ],
        [
          'A brother or sister',
          "Happy Holi! I come in peace. Pay no attention to what's behind my back.",
        ],
        [
          'Your in-laws',
          'Holi ki shubhkamnayein to you both. Being part of your family has brought a great deal of color to my life.',
        ],
        [
          'Your children',
          "Today you're allowed to get as messy as you like. We love you in every color. Happy Holi!",
        ],
        [
          'The whole family',
          'May this Holi keep our family close, our elders healthy and our homes full of laughter.',
        ],
        [
          'A family with more than one tradition',
          "Whether you grew up with Holi or got it as a bonus with this family, today is yours, too. Play, watch or hold the towels. We're just happy to be together.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Make it personal and a little playful. A partner who's new to Holi may prefer to watch at first, so tell them that's fine. If you're apart, call in the evening, when the colors are over and phones have come back out.",
      messages: [
        [
          'The morning of Holi',
          'Good morning, love. May I be the first to put color on your cheek?',
        ],
        [
          'Your first Holi together',
          "It's our first Holi together, and I already want a picture of us from every one that follows.",
        ],
        [
          'A partner new to Holi',
          "It's going to be loud, and you can step out whenever you like. I'll stay close. Thank you for wanting to see something I love so much.",
        ],
        [
          'Spending Holi apart',
          "I'm saving a little gulal for when I see you. Until then, happy Holi, sweetheart.",
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends',
      body: "Bring up a Holi story you share. If a friend's family had you over, thank them the next day. People of many faiths join in the play, and some have festivals of their own: Sikhs keep Hola Mohalla for three days from the day after, Bengali friends say Dol Jatra, and Indo-Caribbean friends say Phagwah.",
      messages: [
        ['A close friend', "I'd know you under ten layers of color. Happy Holi, yaar!"],
        [
          "A thank-you after their family's Holi",
          "My ears are still blue and I couldn't be happier about it. Please thank everyone at home for having me yesterday.",
        ],
        [
          'A Sikh friend, for Hola Mohalla',
          'Warm wishes for Hola Mohalla. May these days bring you and your family courage and high spirits.',
        ],
        [
          'A Bengali friend, for Dol Jatra',
          'Shubho Dol Jatra! Wishing you a day of abir and songs, and a beautiful spring to follow.',
        ],
        [
          'A friend in Guyana or Trinidad',
          'Happy Phagwah! May the chowtal be loud and the abeer last all day. Love to the whole family.',
        ],
        [
          'A friend whose family always joins in',
          'Holi is only half the fun until your family arrives. Bring everyone, as always!',
        ],
      ],
    },
    {
      id: 'new',
      heading: 'For someone new to Holi',
      body: "Tell a newcomer what to expect: powder, maybe water, and clothes that won't recover. Make it a real invitation by adding the time and the place, and say that watching is fine. If you were the newcomer, thank your hosts the next day.",
      messages: [
        [
          'Inviting a friend to their first Holi',
          "Would you like to come play Holi with us? There's music, food and a lot of colored powder, so wear something you'll never need again. You're welcome to just watch, too. Say yes and I'll send the time and address.",
        ],
        [
          'A coworker who asked about Holi',
          "Thanks for asking about Holi! It's how we welcome spring: a bonfire one evening, then a morning of covering each other in color. If I come in slightly pink, that's why.",
        ],
        [
          'Thanking the hosts after your first Holi',
          "I had seen pictures, but they don't show how much everyone laughs. Thank you for a wonderful first Holi.",
        ],
        [
          'A friend who plays with your family every year',
          "You stopped being a guest several Holis ago. I'm afraid that means no one will go easy on you.",
        ],
      ],
    },
    {
      id: 'makeup',
      heading: 'For someone you want to make up with',
      body: 'Holi is traditionally a time to mend relationships. Keep the message short, take your share of the blame and leave the door open. If no answer comes, let it rest.',
      messages: [
        [
          'After a falling out',
          "Holi is a day for making peace, so here's my part: I handled things badly, and I'm sorry. I'd like to talk if you ever want to.",
        ],
        [
          "A relative you haven't spoken to",
          "Happy Holi. I regret my share in the silence between us. You're family, and you're welcome in my home whenever you feel ready.",
        ],
        [
          'An old friend you drifted away from',
          "I let too many Holis go by without writing to you. I didn't want this to be another one. I'd love to hear your news.",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For coworkers and clients',
      body: "Keep it short and send it a day early. A name or a background doesn't tell you who celebrates, so address a team note to everyone who does. For a client, a wish for the spring is right. Never put color on a coworker without a clear yes.",
      messages: [
        [
          'Your team',
          'Happy Holi to all who are celebrating! Cameras are optional the next morning, whatever color you turn out to be.',
        ],
        ['A coworker', 'Have a great Holi tomorrow! I look forward to hearing about it.'],
        [
          'A team in India',
          "Wishing everyone in the India office a safe and happy Holi. We won't expect any replies until you're back.",
        ],
        [
          'A client',
          'Please accept our warm wishes for Holi. May the spring bring success to your business and happiness to your family.',
        ],
        [
          'Your manager',
          'Happy Holi to you and your family! Thank you for your support, and enjoy the celebrations.',
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: "Write during the day and call in their evening. If you're the one who's away, tell them how you marked it. Outside India, temples, campuses and community groups often hold a Holi on a nearby weekend. For other days, there are [miss you messages](/miss-you-messages).",
      messages: [
        [
          'Your mother back home',
          'Happy Holi, Ma. It feels wrong to be this clean today. I miss you, I miss the noise, and I even miss being told to oil my hair first.',
        ],
        [
          'A student away from home',
          "Find some people to play with, even if it has to wait for the weekend. Then send us a photo in which we can't recognize you. Happy Holi from home!",
        ],
        [
          'A brother or sister abroad',
          'Moving abroad was an extreme way to get out of range of my pichkari. Happy Holi! I miss you.',
        ],
        [
          "A grandmother you can't visit",
          'Dadi, I wish I were sitting beside you this Holi. I send you my pranam and my love, and I pray that the spring keeps you well.',
        ],
        [
          'A friend spending Holi alone',
          "Put a dab of color on your cheek and consider it from me. I'm around this evening if you feel like talking.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        Many Hindu families don't play Holi in the year after a death. Don't bring colors or send festive wishes to a family in mourning. Remember the person by name, and offer one specific kind of help.

        Someone who does play may be glad of a quiet message, too. There's more in our [condolence messages](/condolence-messages) and [thinking of you messages](/thinking-of-you-messages).`,
      messages: [
        [
          'A family not playing Holi this year',
          "While the neighborhood celebrates, our thoughts are with your family and the one you've lost. We can take care of any errands this week, if you'd rather not go out.",
        ],
        [
          'Someone grieving who still celebrates',
          "You may be laughing one minute today and missing them terribly the next. I'm here for either.",
        ],
        [
          'No colors this year',
          "I know there are no colors for you this year. If you'd like someone to sit with while it's noisy outside, I can come. It's fine to say no.",
        ],
        [
          'After a hard year',
          "You don't have to feel festive just because it's Holi. I only wanted to say that I care about you.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Holi',
      body: 'These are for the family chat, the bonfire night or a quick word on the day. Each one works as it is.',
      messages: [
        ['The simplest one', 'Wishing you a happy and colorful Holi!'],
        ['In Hindi', 'Aapko aur aapke parivaar ko Holi ki shubhkamnayein!'],
        ['The bonfire night', "May tonight's fire take your worries with it. Happy Holika Dahan."],
        ['The morning of colors', 'Holi hai! Old clothes on, see you outside.'],
        ['The family chat', 'Happy Holi, everyone! Before and after photos are required.'],
        ['Dol Jatra', 'Shubho Dol to you and all at home!'],
        ['Phagwah', 'A happy Phagwah from our family to yours!'],
        ['Starting over', 'New season, clean slate, filthy shirt. Happy Holi!'],
        ['A neighbor', 'Happy Holi, neighbor! Sorry in advance about the sidewalk.'],
        ['A day late', "If the color hasn't washed out yet, I'm not late. Happy Holi!"],
      ],
      note: 'We also have messages for [Diwali](/diwali), the festival of lights in the fall, and for [Nowruz](/nowruz), the Persian New Year. The [holiday calendar](/holiday-calendar) has all the other dates.',
    },
    {
      kind: 'signup',
      heading: 'Remember the birthdays of everyone you play Holi with',
      subtext: SIGNUP_SUBTEXT,
      source: 'holi_messages',
    },
    {
      id: 'stories',
      heading: 'Holika Dahan and the stories behind Holi',
      body: `
        **Prahlada and Holika.** A king was furious that his son Prahlada worshiped Vishnu. The boy's aunt Holika, who was supposed to be safe from fire, sat with him on a pyre. She burned and he came out unharmed. The bonfire recalls this, and the time for lighting it differs from city to city.

        **Krishna and Radha.** The young Krishna worried that Radha wouldn't like his dark skin, and his mother told him to color her face any shade he pleased. The play of color is tied to their love, above all around Mathura and Vrindavan.

        **Kamadeva.** In the south, people tell how the god of love disturbed Shiva's meditation and was burned to ash, then restored at the plea of his wife, Rati.

        **Spring.** Holi also marks the end of winter. It's a time to visit, forgive and start over.

        **Hola Mohalla.** Guru Gobind Singh founded this Sikh festival. For three days, crowds gather at Anandpur Sahib for martial arts, poetry and hymns, and everyone eats together at the langar.`,
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is Holi ${day.year}?`,
      a: sentences(
        `Holi ${day.year}, the day of colors, is on ${longDate(day.date)}, by the Hindu calendar for New Delhi. Holika Dahan, the bonfire, is the evening before, on ${longDate(day.holikaDahan)}.`,
        day.northAmerica &&
          `By the calendar for Washington, DC, Holika Dahan is on ${longDate(day.northAmericaHolikaDahan)} and Holi on ${longDate(day.northAmerica)}.`,
        'Holi falls on the full moon of the month of Phalguna, so it moves every year, usually into March and sometimes into late February.',
        next && `The Holi after that is on ${longDate(next.date)}.`,
      ),
    }),
    {
      q: 'What does "Holi hai" mean?',
      a: `It means "It's Holi!" The longer "Bura na mano, Holi hai" adds "don't take offense." That's teasing among friends, and it doesn't replace asking before you color someone. As a greeting, say Happy Holi or Holi ki shubhkamnayein.`,
    },
    {
      q: 'What is Holika Dahan?',
      a: 'The bonfire on the evening before the colors. It recalls how the devoted boy Prahlada came through a fire unharmed while his aunt Holika burned. In South India the evening is known as Kama Dahanam.',
    },
    {
      q: "Can I say Happy Holi if I'm not Hindu?",
      a: "Yes, to anyone who celebrates, though a name won't tell you who does. If you're invited to play, follow your hosts' lead and ask before you put color on anyone.",
    },
    {
      q: 'Are Holi, Phagwah and Dol Jatra the same festival?',
      a: 'Yes, with customs of their own. Phagwah is its name in the Caribbean, and Dol Jatra in Bengal. Hola Mohalla, which begins the next day, is a separate Sikh festival.',
    },
    {
      q: 'What do you write in a Holi card?',
      a: 'A greeting, a memory you share and a wish for the spring. For example: "Happy Holi! I still laugh about the year you hid on the roof. Have a wonderful spring."',
    },
    {
      q: 'What do you say to someone who is grieving at Holi?',
      a: "Many families don't celebrate during the year of mourning, so send no colors and no festive wishes. Say that you're remembering the person who died, and make one practical offer that's easy to decline.",
    },
  ],
} satisfies Page;
