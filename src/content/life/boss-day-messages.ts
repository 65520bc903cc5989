/*
 * Describes one page as data: a hero, an ordered list of blocks with sample messages, and
 * questions with answers. Most of it is fixed text, but the parts that name a year or a date are
 * functions that receive the holiday's entry, so they are worked out when called and not when the
 * module loads. Those entries carry the date on which the day is marked, and may also carry the
 * 16th itself, from which the note about a weekend is derived. The page's own path serves as its
 * address, its breadcrumb target and the key to its message count.
 */
import { weekdayOf } from '../../../app/src/utils/civilDate.ts';
import { formatDateKey } from '../../../app/src/utils/dateLabels.ts';
import type { Page } from '../page.ts';
import { pageCounts } from '../site/pageCounts.ts';

/**
 * Shared by the path field, the breadcrumb and the lookup in pageCounts, so the three can't drift
 * apart. pageCounts needs an entry under exactly this string; otherwise the hero's line would
 * begin with "undefined messages".
 */
const path = '/boss-day-messages';

/**
 * Endings for the sentence "October 16, <year> is …", keyed by the weekday of the 16th. The keys
 * rely on weekdayOf counting from Sunday as 0 to Saturday as 6. Monday to Friday are left out on
 * purpose of the lookup: they give undefined, and then there is no note. Saturday goes back a day
 * and Sunday goes forward a day, which is the nearest weekday in both cases and agrees with the
 * rule in the body text and in the FAQ.
 */
const movedTo: Record<number, string> = {
  0: 'a Sunday, so the day is marked on the Monday after.',
  6: 'a Saturday, so the day is marked on the Friday before.',
};

/**
 * "satisfies" checks the object against Page, gives the callbacks their parameter types and keeps
 * the more exact inferred type. Blocks stand in reading order; the strings 'faq' and 'related'
 * mark places among them, and the questions themselves are in the faq field below. A message is a
 * pair of label and text, in that order. In the first question, next may be missing: the && then
 * yields no sentence, and filter(Boolean) removes the gap before the parts are joined with spaces,
 * so the answer has two sentences instead of three.
 */
export default {
  path,
  crumbs: [{ label: "Boss's Day Messages", to: path }],
  holiday: 'bossDay',
  hero: {
    h1: "Boss's Day Messages, From You or the Whole Team",
    lead: "It's a small day, and small messages suit it best. There are some from one person and some from a team, for a manager you know well or barely, and for teams that meet on video. Copy one, then add a detail of your own.",
    // Names the day on which it is marked, which need not be the 16th: for 2027, an entry dated
    // October 15 gives that Friday. Two neighbors in the hero depend on the blocks below. The jump
    // target '#card' must match the id of the card block, so rename them together. In stats, the
    // number is looked up but the list of topics is typed by hand in the order of the blocks that
    // have messages, so adding, removing or moving such a block means editing that sentence too.
    date: (day) => `National Boss's Day ${day.year} is on ${formatDateKey(day.date, 'long')}.`,
    countdown: { name: "Boss's Day", today: "Today is Boss's Day" },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, a manager you work closely with, the whole team, a manager you don't know well, a new manager, remote teams, a mentor or former boss, a hard time, short messages, and replies for the manager.`,
  },
  blocks: [
    {
      id: 'when',
      heading: "When is Boss's Day?",
      // A function, unlike the other bodies, because its last sentence needs the entry's year and
      // date. The fixed rule comes first and the marked day second, so the text holds in years
      // when the two differ: for 2027 it gives October 16 as the rule and can then name the Friday
      // before. The blank line separates the paragraphs. The line break at the start and the
      // indentation are part of the string, as in the other bodies written in backticks.
      body: (day) => `
        In the United States, Boss's Day is on October 16. When the 16th falls on a weekend, offices mark it on the Friday before or the Monday after. It isn't a public holiday.

        Patricia Bays Haroski, who worked for her father in Illinois, registered the day in 1958 and chose his birthday for it. In ${day.year} it is marked on ${formatDateKey(day.date, 'weekday')}.`,
      // Makes one section for each entry, in the order given; an empty list gives no sections. An
      // entry may leave out sixteenth, and the default then takes date in its place. That suits a
      // year in which the day isn't moved, since both are the same day. An entry for a moved day
      // has to bring sixteenth: its date is already a Friday or a Monday, and from that alone no
      // note would result.
      dates: (days) =>
        days.map(({ year, date, sixteenth = date }) => {
          // Looks at the weekday of the 16th and not of the marked date, because the marked date
          // no longer shows that anything was moved. October 16, 2027 is a Saturday, so the key is
          // 6 and the text about the Friday before is found. October 16, 2026 is a Friday, key 5,
          // which has no entry and gives undefined.
          const moved = movedTo[weekdayOf(sixteenth)];
          // The row shows the marked date, while the note speaks of the 16th and explains the
          // difference. For 2027 the note reads "October 16, 2027 is a Saturday, so the day is
          // marked on the Friday before." The full stop comes from movedTo, so none is added here.
          // When moved is undefined, the && passes that on and note stays undefined instead of
          // becoming a sentence with "undefined" in it.
          return {
            heading: `Boss's Day ${year}`,
            rows: [{ label: "National Boss's Day", date }],
            note: moved && `October 16, ${year} is ${moved}`,
          };
        }),
    },
    {
      id: 'card',
      heading: "What to write in a Boss's Day card",
      body: `
        Three sentences fill a card, and they almost write themselves:

        1. **Thank them for one thing.** A decision, a habit, a day they had your back.
        2. **Say what it changed.** For you, for the team or for the work.
        3. **Wish them something plain.** A quiet afternoon is a fine wish for a manager.

        If nothing comes to mind, a friendly signature on the team's card is enough.`,
      messages: [
        [
          'For someone who trusted you early',
          "You gave me the Hartley account when I had been here for five weeks. I was terrified, and you acted as if it were obvious that I could do it. That changed how I see myself at work. Thank you, and happy Boss's Day.",
        ],
        [
          'For someone who protects your time',
          'You say no to the meetings we never hear about, and that is why we get to finish things. I notice it every Thursday when the calendar stays empty. Thank you for guarding our time. I hope somebody guards yours today.',
        ],
        [
          'For someone who is fair',
          "When the schedule went wrong in June, you asked what had happened before you asked who had done it. The whole team remembers that. Thank you for being fair on the days when it's hard. Happy Boss's Day, and enjoy the cake.",
        ],
        [
          'For someone who taught you the job',
          "Half of what I do without thinking is something you once showed me twice, and patiently. I caught myself explaining it to Jonah last week in exactly your words. Thank you for taking the time. Happy Boss's Day to a good teacher.",
        ],
      ],
    },
    {
      id: 'close',
      heading: 'For a manager you work closely with',
      body: 'You know what their week looks like, so write about that. One shared joke is welcome, as long as you would be happy for the rest of the office to read it.',
      messages: [
        [
          'After a busy year',
          "We moved two offices, one warehouse and a deadline that wouldn't move. I'd do it all again with you in charge. Happy Boss's Day!",
        ],
        [
          'When they listen',
          "I can bring you a half-finished idea, and you'll find the good half. It's the best thing about my job. Thank you, and happy Boss's Day.",
        ],
        [
          'When you have become friends',
          "You're the first boss I've had who knows my dog's name and my sales figures, and asks about them in that order. Happy Boss's Day!",
        ],
        [
          'When they let you leave early',
          'Thank you for every "go, we will manage." My daughter thinks that you are in charge of school plays. In a way, you are.',
        ],
        [
          'When they are honest',
          "You tell me when it's good, and you tell me when it isn't, so I believe you both times. That's rarer than people think. Happy Boss's Day.",
        ],
        [
          'A light one',
          "Happy Boss's Day! I got you what you always ask for: a summary of under one page, on time, with no surprises at the end.",
        ],
      ],
    },
    {
      id: 'team',
      heading: 'From the whole team',
      body: `
        For a card that everybody signs, write one message in the middle and leave room for the names. Somebody always turns up on the last day.

        If you collect for a gift, make it one gift from the group. Let each person decide whether to take part and how much to give, without a list that says who did.`,
      messages: [
        [
          'The message in the middle of the card',
          "You make this a team and not just a floor plan. Thank you for the work nobody sees and for the doughnuts everybody does. Happy Boss's Day from all of us!",
        ],
        [
          'With a gift from the group',
          "We each put in what we could and then argued for a week about the color. Happy Boss's Day from a team that does agree on you.",
        ],
        [
          'From a shop or a restaurant crew',
          "You've never asked us to do anything you don't do yourself, the drains included. Happy Boss's Day from the late shift and the early one.",
        ],
        [
          'From a school staff',
          "You know every child's name and every teacher's breaking point. Thank you for standing in the rain at the gate with us. Happy Boss's Day!",
        ],
        [
          'After a year of changes',
          "This year we got a new system, a new name and a new floor. The one thing that didn't change was that we could come to you. Thank you from all of us.",
        ],
        [
          'In a few words',
          "Happy Boss's Day from the team that reads your emails to the end. Mostly. With thanks from everyone!",
        ],
      ],
    },
    {
      id: 'notwell',
      heading: "For a manager you don't know well",
      body: 'Thank them for something that anyone could have seen: a clear meeting, a quick answer, a door that stays open. Two friendly sentences are just right.',
      messages: [
        [
          'For clear meetings',
          "Your Monday meetings end on time, and I always know what to do next. Not everyone can say that about theirs. Thank you, and best wishes on Boss's Day.",
        ],
        [
          'For a quick answer',
          "I've only written to you twice, and both times I had an answer by lunch. That made my work a good deal easier. Thank you, and happy Boss's Day.",
        ],
        [
          "For your manager's manager",
          "We don't often work together, but I can see the way you treat people from here. Thank you for setting that tone. Happy Boss's Day.",
        ],
        [
          'When you work in different places',
          "We've met more often in spreadsheets than in person, and it's always a pleasure. Thank you for your support this year. Happy Boss's Day.",
        ],
        [
          'Polite and neutral',
          "Happy Boss's Day! Thank you for your work for the department this year. I hope that the day leaves you a quiet moment for yourself.",
        ],
      ],
    },
    {
      id: 'new',
      heading: 'For a new manager',
      body: 'Whether they are new to the company or new to managing, the first months are full of doubt. Tell them about one thing that is already going well.',
      messages: [
        [
          'In their first weeks',
          "You've been here for a month, and people have already stopped whispering in the kitchen. That's a good sign. Welcome, and happy Boss's Day!",
        ],
        [
          'When they used to be your colleague',
          "Last year we complained about the printer together, and now you can do something about it. I'm glad that it's you. Happy first Boss's Day!",
        ],
        [
          'When they are managing for the first time',
          "Nobody hands out a manual for this job, and you are doing it well without one. Thank you for asking us first what we need. Happy Boss's Day!",
        ],
        [
          'When they took over from someone popular',
          "You never tried to be Margaret, and that was exactly right. We like working with you for reasons that are all your own. Happy Boss's Day!",
        ],
      ],
    },
    {
      id: 'remote',
      heading: 'For a remote or hybrid team',
      body: 'Post one message in the team chat and send another one directly. If you sign a card online, send the link a few days early and mind the time zones.',
      messages: [
        [
          'For someone you only see on video',
          "I know your bookshelf, your cat and how fairly you run a call. One day I'd like to know how tall you are. Happy Boss's Day from my kitchen table!",
        ],
        [
          'From a team in several time zones',
          "It's morning for some of us and midnight for Anika, and we all wanted to say it: thank you for making one team out of six places. Happy Boss's Day!",
        ],
        [
          'For someone who trusts you',
          "You've never once asked why my light was gray. You look at the work, and the work is better for it. Thank you for your trust. Happy Boss's Day!",
        ],
        [
          'When you meet twice a year',
          "Two days in the same room each year, and the other 363 still feel like working together. That takes some doing. Thank you, and happy Boss's Day!",
        ],
        [
          'For the team chat',
          "Today is Boss's Day, so please leave a wave here for the person who ends our calls five minutes early. Thank you for everything, from the whole channel!",
        ],
      ],
    },
    {
      id: 'mentor',
      heading: 'For a mentor or a former boss',
      body: 'This may be the best use of the day. They are not expecting to hear from you, and you no longer want anything from them.',
      messages: [
        [
          'A boss from years ago',
          "It's been nine years, and I still prepare for meetings the way you taught me. I thought you should know that it has stuck. Happy Boss's Day to you!",
        ],
        [
          'A mentor at another company',
          "You've never been my boss on paper, but yours is the voice I hear before I press send. Thank you for every coffee and for every hard question so far.",
        ],
        [
          'The boss who let you go with a blessing',
          "When I told you that I was leaving, you asked how you could help. I've tried to be that kind of manager ever since. Thank you, and take good care.",
        ],
        [
          'A boss who has retired',
          'The new people know your rules without knowing that they are yours. We still say the thing about the second draft. I hope that retirement suits you!',
        ],
      ],
    },
    {
      id: 'hard',
      heading: 'For a manager going through a hard time',
      body: `
        Leave out the jokes and the party. A quiet note that asks for no answer is kinder than cheerful balloons on the desk.

        After a death in the family, our [sympathy and condolence messages](/condolence-messages) will serve you better than anything on this page.`,
      messages: [
        [
          'After a loss',
          "You don't have to be anybody's boss today. We have the week covered, and we are thinking of you and of your family. There's no need to answer this.",
        ],
        [
          'During an illness',
          "Everything here is under control, and what isn't can wait for you. Please rest. We would much rather have you back well than have you back soon.",
        ],
        [
          'After layoffs',
          "I know last month was hard on you as well. You told us the truth, and you told us yourself. I haven't forgotten it. Thank you for how you did it.",
        ],
        [
          'When you can only guess the reason',
          "I don't need to know what's going on. I only wanted to say that I'm glad to work with you, and that I can take the Friday report off your hands.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short messages for a card or the team chat',
      body: 'One line each, for the corner of a card that is nearly full.',
      messages: [
        ['For any boss', "Happy Boss's Day! Thank you for being easy to talk to."],
        ['For a good listener', "Thank you for listening first. Happy Boss's Day!"],
        ['For a busy one', "Happy Boss's Day! May every meeting today end early."],
        ['For a funny one', "Happy Boss's Day to the only person who laughs at my charts."],
        ['For a calm one', "You stay calm, so we do, too. Thank you, and happy Boss's Day!"],
        ['For a generous one', 'Thank you for sharing the credit, the blame and the snacks.'],
        [
          'From the team',
          "With thanks from all of us, also on the other 364 days. Happy Boss's Day!",
        ],
      ],
      note: 'More for work: [birthday wishes for a boss](/templates/birthday-wishes-for-boss), [work anniversary messages](/work-anniversary-messages), [farewell messages](/farewell-messages), [retirement wishes](/blog/retirement-wishes-messages) and the [holiday calendar](/holiday-calendar).',
    },
    {
      id: 'leave-out',
      heading: 'What to leave out',
      body: `
        Your boss decides about your pay and your holidays, so a few things sound different than you mean them:

        - **Flattery.** "Best boss in the world" says less than one true example.
        - **Requests.** A card is not the place for a raise or a Friday off.
        - **Comparisons** with the last manager, even when they are kind.
        - **Anything personal**: looks, age, health or family, unless they talk about it themselves.
        - **Pressure on others.** Nobody should have to sign, pay or explain why not.`,
    },
    {
      id: 'reply',
      heading: "If you're the manager",
      body: 'Answer on the same day, thank everyone at once, and hand some of it back.',
      messages: [
        [
          'To the whole team',
          'Thank you, all of you! I read every line of the card twice. The job is easy with a team this good. Lunch is on me on Friday.',
        ],
        [
          'To one person',
          "Thank you for your note. It arrived on a day when I needed it, and it's up where I can see it. I like working with you, too.",
        ],
        [
          'When there was a gift',
          "You shouldn't have, and I'm so glad you did. Thank you! It's on my desk already, and nobody else is allowed to touch it.",
        ],
      ],
    },
    {
      kind: 'signup',
      heading: 'Remember the dates of the people you work with',
      subtext:
        "Save your manager's and your teammates' birthdays and work anniversaries. Tivalune emails you the day before each one, with a message ready to edit and send.",
      source: 'boss_day_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next) => ({
      q: `When is Boss's Day ${day.year}?`,
      a: [
        `Boss's Day ${day.year} is on ${formatDateKey(day.date, 'long')}.`,
        'The day is October 16, and when that is on a weekend it moves to the nearest weekday.',
        next && `The next one is on ${formatDateKey(next.date, 'long')}.`,
      ]
        .filter(Boolean)
        .join(' '),
    }),
    {
      q: "What do you write in a Boss's Day card?",
      a: 'Thank them for one thing they did, say what it changed, and wish them a good day. Three sentences are plenty, and one honest example is worth more than any compliment.',
    },
    {
      q: "Do I have to do anything for Boss's Day?",
      a: 'No. Many offices skip it, and no good manager will keep a list. If you like the idea, a two-line message is enough.',
    },
    {
      q: "Should I give my boss a gift on Boss's Day?",
      a: "You don't have to. The usual advice is that gifts at work flow down, not up. If the team wants to give something, make it small, from everyone, and voluntary.",
    },
    {
      q: "What do I write to a boss I don't know well?",
      a: 'Mention something anyone can see, such as clear meetings or quick answers, and add a friendly wish: "Thank you for always answering so quickly. Happy Boss\'s Day!"',
    },
    {
      q: "Is it Boss's Day, Bosses' Day or Boss Day?",
      a: 'You\'ll see all three. The full name is National Boss\'s Day; "Bosses\' Day" and "Boss Day" mean the same October 16.',
    },
  ],
} satisfies Page;
