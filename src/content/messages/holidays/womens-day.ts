/*
 * Supplies the wording and structure of a holiday page as plain data, with small callbacks where
 * the text depends on a year. Importing the module builds the whole object once, and the message
 * count is read from `pageCounts` at that moment. Date sentences are put together later, when a
 * caller passes in the holiday's year and date key: the hero and the first FAQ answer turn the key
 * into text through `formatDateKey`, while the date table hands it on as it is. Nothing is
 * computed or stored between calls, so the same day always gives the same text as long as the
 * formatter does.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * One constant serves three places, so they cannot drift apart: the page's own `path`, the target
 * of its breadcrumb, and the key looked up in `pageCounts` for the hero's stats line. The lookup
 * is by exact string. If this value changes without a matching key there, the template literal has
 * no fallback and the line would read "undefined messages: for anyone, ...". Because it is a
 * `const` with no annotation, its type stays the literal '/womens-day' rather than widening to
 * `string`, which lets the lookup be checked against known keys if `pageCounts` is typed by them.
 */
const path = '/womens-day';

/**
 * This is a named export, kept apart from the default one, so an importer can take it without
 * touching the page object, and nothing in the page reads it. Keep `min` below `max`, or no length
 * could satisfy both. For a sense of scale, the note left on the fridge is 54 characters long and
 * the message to the woman who gave you your first job is 171, so both lie between 40 and 190.
 * Compare new or edited messages with these bounds in the same way, counting spaces and
 * punctuation.
 */
export const plan: Plan = {
  characters: { min: 40, max: 190 },
};

/**
 * `satisfies Page` checks the shape without widening the object's type, and it also gives the
 * callbacks their parameter types. Blocks are an ordered array mixing objects and bare strings,
 * and each message is a pair: first who or what it is for, then the text to copy. The jump target
 * '#write' has to match the block whose id is 'write'. The groups listed in `stats` are typed by
 * hand, so adding or removing a section means editing that sentence too. In the first FAQ answer,
 * a missing `next` is dropped by `filter(Boolean)` before joining, leaving two sentences instead
 * of three and no stray space.
 */
export default {
  path,
  crumbs: [{ label: "International Women's Day", to: path }],
  holiday: 'womensDay',
  hero: {
    h1: "International Women's Day Messages: What to Write to Her",
    lead: "It's a good day to thank one woman you know for something she actually did. The messages are sorted by who they are for, from family to the office, with a few for friends who find the day hard. Copy the closest one, then put in her name and your details.",
    // This is a function because the sentence changes with the year, unlike `stats` below, which
    // is fixed when the module loads. The year and the date come from separate fields and are not
    // compared, so the caller must pass a pair that belongs together: a `day` with year 2026 and a
    // 2027 date key would print both in one sentence. There is no guard for a missing `day`;
    // reading `day.year` would throw. The final period is added here, after the formatter's
    // result. The first FAQ answer opens with the same sentence, so change the wording in both
    // places.
    date: (day) =>
      `International Women's Day ${day.year} is on ${formatDateKey(day.date, 'long')}.`,
    countdown: {
      name: "International Women's Day",
      today: "Today is International Women's Day",
    },
    jump: { label: 'Find a message', to: '#write' },
    stats: `${pageCounts[path]} messages: for anyone, a mother or grandmother, a partner, a sister or friend, a daughter, a coworker, manager or mentor, someone far away, someone grieving, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: "When is International Women's Day?",
      body: `
        International Women's Day is on March 8 every year, whatever the day of the week.

        It grew out of the labor and women's movements of the early 1900s. In 1917, women in Russia went on strike for bread and peace on the day that was March 8 in most of the world, and the date stayed. The United Nations has marked it since 1975.

        It's a public holiday in a number of countries. In the United States it isn't, so most messages arrive by text, by email or in a card left on a desk.`,
      // Each day becomes its own group with a heading and a single row, in the order the caller
      // supplies; nothing is sorted or deduplicated, and an empty list gives an empty list. For
      // days of 2026 and 2027 the result is two groups, headed "International Women's Day 2026"
      // and "International Women's Day 2027". The row label can be a fixed 'March 8' only because
      // the holiday never moves; a holiday with a shifting date would need a label worked out from
      // `date`. The date key is passed through unformatted, so turning it into readable text is
      // left to whoever uses the rows.
      dates: (days) =>
        days.map(({ year, date }) => ({
          heading: `International Women's Day ${year}`,
          rows: [{ label: 'March 8', date }],
        })),
    },
    {
      id: 'write',
      heading: "What to write on Women's Day",
      body: `
        A message works when it thanks one woman for one thing. "Happy Women's Day to all the amazing ladies" could go to anyone. "You taught me to read a contract before I signed it" can only go to her.

        1. **Name something she did or does.** Small is fine, as long as it's true.
        2. **Say what it changed for you.** One sentence is enough.
        3. **Sign it.** With your name, not with a slogan.

        Write to her as a person, not as an example. And the day is for every woman.`,
      messages: [
        [
          'A teacher who believed in you',
          "Happy Women's Day to the teacher who believed in me before I did.",
        ],
        [
          'A neighbor who looks out for everyone',
          "Wishing a very happy Women's Day to a kind neighbor who looks out for us all.",
        ],
        [
          'A nurse or doctor who helped your family',
          "On International Women's Day, our family wishes to thank you for the skill and compassion with which you cared for us.",
        ],
        [
          'The woman who gave you your first job',
          "You hired me when I had nothing to offer but enthusiasm. Someone had to go first. I know now what a chance you were taking. Thank you for taking it, and happy Women's Day!",
        ],
        [
          'A coach',
          "You pushed me hard, and you were always in my corner. I still hear your voice when I want to quit. Happy Women's Day, Coach!",
        ],
      ],
    },
    {
      id: 'mother',
      heading: 'For your mother or grandmother',
      body: `
        Thank her for something other than raising you. She has a life of her own: work she was good at, friends, opinions, a thing she fought for.

        In a few countries March 8 is also celebrated a little like Mother's Day. If that's what you're after, there are [messages for Mother's Day](/mothers-day), too.`,
      messages: [
        [
          'Your mother, who went back to school',
          "Mother, your return to school remains the finest example of determination I know. With admiration on International Women's Day.",
        ],
        [
          'Your mother, who worked long shifts',
          "When I was little, I only knew that you came home late. Now I know why, and how tired you must have been. Thank you for all of it, Mom. Happy Women's Day.",
        ],
        [
          'Your mother, who taught you to speak up',
          "I learned to speak up by watching you do it. It has gotten me into some trouble and a lot of good places. Happy Women's Day, Mom!",
        ],
        [
          'A grandmother who ran the family shop',
          "Happy Women's Day, Grandma, with love and pride in the business you kept going and the family you kept together.",
        ],
        [
          'A grandmother who keeps the family stories',
          "Happy Women's Day to the grandmother who makes sure we know where we came from.",
        ],
        [
          'A stepmother',
          "Having you for a stepmother gave me one more strong woman to learn from. Happy Women's Day!",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: `
        This isn't a Valentine. Write about her work, a goal she's working toward, or something that took nerve.

        Notice the work that nobody sees, and then take something off her list. If she'd rather skip the day, a short note is plenty.`,
      messages: [
        [
          'Started a business',
          "This business used to be an idea. Then it was a plan. Now it's real, because you got up every day and made it real. I love watching you do this. Happy Women's Day!",
        ],
        [
          'Keeps track of everything',
          "You keep track of everything for all of us. That's work, and more of it should be mine. Happy Women's Day!",
        ],
        [
          'Changed careers',
          "On International Women's Day, I want you to know how deeply I respect the courage it took to begin a new career.",
        ],
        [
          'Is studying',
          "Happy Women's Day to my favorite student, with all my love and every confidence in you.",
        ],
        ['A note left on the fridge', "You're even better at all this than you think you are."],
      ],
    },
    {
      id: 'friend',
      heading: 'For a sister or friend',
      body: `
        You have years of shared history, so pick one real moment from it. The day belongs to a friend who is a trans woman as much as to anyone.

        By all means post something in the group chat. Then send at least one friend a message that's only for her.`,
      messages: [
        [
          'A sister who helped you through a hard year',
          "You never told me to cheer up. You just kept coming over. I don't know how I'd have gotten through that year without you. Happy Women's Day.",
        ],
        [
          'An older sister',
          "Happy Women's Day to my big sister, who cleared the path and then came back to walk it with me.",
        ],
        [
          'A younger sister',
          "I was supposed to be the one who shows you how it's done. These days I'm learning from you. Happy Women's Day, little sister!",
        ],
        [
          'A friend since school',
          "From our school days to this one, it has been a privilege to know you. Warmest wishes on International Women's Day.",
        ],
        [
          'A friend raising children alone',
          "You do the work of two people. You shouldn't have to be amazing all the time, but you are. If a few hours off would help, ask me. I mean it. Happy Women's Day!",
        ],
        [
          'The friend who plans the adventures',
          "Happy Women's Day to the friend who's talked me into all my best adventures!",
        ],
      ],
    },
    {
      id: 'daughter',
      heading: 'For a daughter',
      body: "Praise what she did and what she chose, and do it now, while she's in the middle of it. Leave out how she looks. Keep it short enough for a young daughter to read herself; write to a grown one as one adult to another.",
      messages: [
        [
          'A teenage daughter',
          "I've seen you stand up for people when it would've been easier to stay quiet. I don't think I was that brave at your age. I'm so proud of you.",
        ],
        [
          'A young daughter, to read herself',
          'You are smart, you are kind, and I love the way you think!',
        ],
        [
          'A grown daughter',
          "To my daughter on International Women's Day, with love and great respect for the woman you have become.",
        ],
        [
          'A daughter in her first job',
          "I know a first job isn't always easy. You're doing better than you think, and I love hearing about it, even the bad days. Happy Women's Day!",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For a coworker, a manager or a mentor',
      body: `
        At work, this is a professional thank-you, and it should name a piece of her work. If you're a man writing to women you work with, five habits help:

        - **Write about her work**, never about her appearance.
        - **Write to one person**, not to "the ladies of the team."
        - **Use the channel you always use.** A private number isn't the place to begin.
        - **Ask about the local custom** before you hand out flowers.
        - **Give her credit for her ideas** on the other 364 days.

        To a manager or mentor, say what you learned from her. To someone who reports to you, say what you have told others about her.`,
      messages: [
        [
          'A coworker whose idea worked',
          "Your idea has made life easier for everyone on the team, and I wanted you to have that in writing. Thank you, and happy Women's Day.",
        ],
        [
          'A manager who backed you',
          "On International Women's Day, I would like to thank you for supporting me when it mattered and for the integrity with which you lead.",
        ],
        [
          'A mentor',
          "You asked what I thought. Then you waited for the answer. I speak up more these days, and it started there. Thank you for all your time, and happy Women's Day.",
        ],
        [
          'A woman colleague, written by a man',
          "Happy Women's Day to a colleague whose work I respect and regularly learn from.",
        ],
        [
          'Someone on your team',
          "Your work is excellent, and I want you to get full credit for it. Happy Women's Day.",
        ],
        [
          'A colleague who has retired',
          "Wishing you a happy Women's Day and a wonderful retirement, with thanks for the doors you opened for the rest of us.",
        ],
        [
          'A client or business contact',
          "It's always a pleasure to work with you. Thank you for your trust and for a good year together. Best wishes on International Women's Day.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: `
        Mention her life as it is now, not only the time when you lived close by. Where March 8 is a public holiday, ask how she spends it.

        Check the time difference so your words are there when she wakes up. There are more words for the distance among our [miss you messages](/miss-you-messages).`,
      messages: [
        [
          'A friend who moved abroad',
          "You built a whole new life in a place where you didn't know anyone. I miss you, and I'm so impressed by you. How do people celebrate today where you are?",
        ],
        [
          'An aunt in another country',
          "Sending love across the miles to a wonderful aunt on Women's Day.",
        ],
        [
          'A friend you rarely see',
          "Although we seldom meet, I think of you often and with admiration. My warmest wishes on International Women's Day.",
        ],
        [
          'A sister who moved for work',
          "I know it wasn't easy to move so far from home. I miss you, and I think you're amazing for doing it. Happy Women's Day! Call me when you're off work.",
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        A day full of tributes is hard when the woman you would write to has died, or when a friend is missing her mother. Send something quiet. Say the name of the person who died, and don't expect an answer.

        If you're the one missing her this year, write to someone who knew her, or do one thing that she would have done. Our [condolence messages](/condolence-messages) have more for the first weeks.`,
      messages: [
        [
          'A friend missing her mother',
          "I know today might be hard without your mom. I've been thinking about her, and about how much of her I see in you. You don't need to write back.",
        ],
        [
          'A friend in her first year of grief',
          "You don't have to celebrate anything today, but I wanted you to know I'm thinking of you.",
        ],
        [
          'The family of a woman who has died',
          "On International Women's Day, we remember her with respect and affection, and we send our deepest sympathy to your family.",
        ],
        [
          'A friend who lost her sister',
          "Your sister is on my mind this Women's Day, and so are you. There's no need to answer.",
        ],
      ],
    },
    {
      id: 'leave-out',
      heading: 'What to leave out',
      body: `
        Some lines are meant well and still spoil the message:

        - **Remarks on her looks.** She did something; write about that.
        - **Praise for women in general.** "Women are so strong" is about nobody.
        - **Lines that are about you.** "As the father of two girls" can wait.
        - **Guesses about her life**, such as children, marriage or how she does it all.
        - **Jokes about women.** That includes the ones you heard from a woman.
        - **"Every day should be Women's Day."** Then write to her on one of the others as well.`,
    },
    {
      id: 'short',
      heading: "Short texts for Women's Day",
      body: "One line is enough for a morning text, the family chat or a colleague's inbox. Each of these is under 25 words. Send one as it is, or change a detail.",
      messages: [
        ['For your mother', "Happy Women's Day, Mom, with all my love and admiration."],
        ['For a friend', "Here's to you on Women's Day, my brave and funny friend!"],
        ['For a sister', "Happy Women's Day to my sister, my ally and my toughest critic."],
        [
          'For a coworker',
          "I really like working with you. Thank you for everything, and happy Women's Day!",
        ],
        ['For your partner', "I'm proud to stand next to you, on Women's Day and every day."],
        [
          'For a mentor',
          "With gratitude for your guidance, and best wishes on International Women's Day.",
        ],
        [
          'For a grandmother',
          "Happy Women's Day, Grandma! So much of what's good in this family started with you.",
        ],
        ['For the group chat', "Happy Women's Day to the only group chat I never mute."],
      ],
      note: 'Her birthday is the other day worth getting right. We have birthday wishes [for your mom](/templates/birthday-wishes-for-mom), [your sister](/templates/birthday-wishes-for-sister), [your wife](/templates/birthday-wishes-for-wife) and [your daughter](/templates/birthday-wishes-for-daughter), and a [holiday calendar](/holiday-calendar) for all the other dates.',
    },
    {
      kind: 'signup',
      heading: 'Remember her birthday too',
      subtext:
        'Save the birthdays and anniversaries of the women on your list, and everyone else you care about. Tivalune emails you the day before each one, with a message ready to edit and send.',
      source: 'womens_day',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is International Women's Day ${day.year}?`,
      a: [
        `International Women's Day ${day.year} is on ${formatDateKey(day.date, 'long')}.`,
        "It's on March 8 every year, whatever the day of the week.",
        next && `The one after that is on ${formatDateKey(next.date, 'long')}.`,
      ]
        .filter(Boolean)
        .join(' '),
    }),
    {
      q: "What do you write on International Women's Day?",
      a: 'Thank one woman for one thing and say what it meant to you. Make it about her, and leave out her looks. For example: "You explained the contract to me line by line. I have never signed one blindly since. Thank you."',
    },
    {
      q: "Is International Women's Day a public holiday?",
      a: "In some countries it is, and in two German states, Berlin and Mecklenburg-Western Pomerania. In the United States it's widely marked but isn't a federal holiday.",
    },
    {
      q: 'Should men send messages to women at work?',
      a: 'Yes, as a professional thank-you to one person for her work. Use the channel you normally use, name what she did, and keep compliments about appearance out of it.',
    },
    {
      q: "Do people give flowers on International Women's Day?",
      a: "In much of the world it's an old custom. In Italy the flower of the day is yellow mimosa. Where people don't do it, a note on its own is fine.",
    },
    {
      q: "Is International Women's Day the same as Mother's Day?",
      a: "No. It's for all women. Mother's Day in the United States is on the second Sunday in May. In a few countries, though, March 8 also brings small presents for mothers and grandmothers.",
    },
    {
      q: "Why is International Women's Day on March 8?",
      a: 'Because of a strike: on March 8, 1917, women in Petrograd took to the streets for bread and peace. The United Nations began to mark the day in 1975.',
    },
  ],
} satisfies Page;
