/*
 * Describes the page for Boss's Day, a holiday whose date can shift when it lands on a weekend.
 * Most of the page is fixed text, but everything that depends on the year is a function that takes
 * one or more occurrences of the day and returns finished text or rows. Those functions don't work
 * out the date themselves: they receive it, format it with formatDateKey, and use weekdayOf only
 * to explain why it moved. The messages are spread over the blocks, each section holding its own
 * pairs of label and text. Because of this split, a new year needs no edits to the wording.
 */
import { weekdayOf } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Used for the page's path, for its single breadcrumb and as the key into pageCounts, so all three
 * change together. The inferred literal type is what lets the compiler check that lookup. The hub
 * has no row for this path, so the messages here are not part of the hub's total, and adding one
 * here leaves that number as it is.
 */
const path = '/boss-day-messages';

/**
 * Keyed by the numbers weekdayOf gives for the two weekend days, 0 for Sunday and 6 for Saturday.
 * The days from 1 to 5 are left out on purpose: looking them up gives undefined, which the code
 * below takes to mean that the day didn't move. The declared type hides this, since it promises a
 * string for any number. Each text completes a sentence that begins "October 16, ... is", so it
 * has to start with the article and bring its own full stop.
 */
const movedTo: Record<number, string> = {
  0: 'a Sunday, so the day is marked on the Monday after.',
  6: 'a Saturday, so the day is marked on the Friday before.',
};

/**
 * The messages in the blocks run from 54 to 226 characters, so they stay clear of both ends of
 * this range. The shortest are one-liners in the "short" block, such as "Best wishes on Boss's
 * Day, with thanks for all you do.", and the longest are in the "card" block, where a message runs
 * to several sentences. The labels in front of the messages are not part of those figures; "For
 * any boss" alone has only 12 characters. When adding a message, measure the second string of the
 * pair.
 */
export const plan: Plan = {
  characters: { min: 44, max: 253 },
};

/**
 * Checking with satisfies also gives the unannotated parameters day, days and next their types
 * from Page. The order of blocks is the order of the sections, and hero.jump points to '#card', so
 * it depends on the block with the id 'card'. The stats text lists ten kinds of messages by hand,
 * in the order of the ten blocks that hold them, so a new section needs a mention there. In the
 * first FAQ entry, next may be absent: filter(Boolean) then drops the last sentence before the
 * join, so neither "undefined" nor a stray space gets into the answer.
 */
export default {
  path,
  crumbs: [{ label: "Boss's Day Messages", to: path }],
  holiday: 'bossDay',
  hero: {
    h1: "Boss's Day Messages, From You or the Whole Team",
    lead: "It's a small day, and small messages suit it best. There are some from one person and some from a team, for a manager you know well or barely, and for teams that meet on video. Copy one, then add a detail of your own.",
    // A function, unlike the lead above it, because the sentence changes from year to year. It
    // prints day.date, the day on which the holiday is marked, and not necessarily the 16th. When
    // the 16th is a Saturday, this names Friday the 15th, and when it is a Sunday, Monday the
    // 17th. The first FAQ answer builds nearly the same sentence from the same fields and the same
    // 'long' style, so the two agree on the date; keep it that way if you change the format.
    date: (day) => `National Boss's Day ${day.year} is on ${formatDateKey(day.date, 'long')}.`,
    countdown: { name: "Boss's Day", today: "Today is Boss's Day" },
    jump: { label: 'Find a message', to: '#card' },
    stats: `${pageCounts[path]} messages: card messages, a manager you work closely with, the whole team, a manager you don't know well, a new manager, remote teams, a mentor or former boss, a hard time, short messages, and replies for the manager.`,
  },
  blocks: [
    {
      id: 'when',
      heading: "When is Boss's Day?",
      // Mixes a fixed rule with a date that varies. October 16 and the weekend rule are written
      // out, while the year and the marked day in the last sentence come from the occurrence
      // passed in. The rule appears in words three times on this page, here, in movedTo and in the
      // first FAQ answer, and none of them is derived from another, so a change to one has to be
      // made in all three. The blank line between the paragraphs is part of the string, as it is
      // in the other template texts.
      body: (day) => `
        In the United States, Boss's Day is on October 16. When the 16th falls on a weekend, offices mark it on the Friday before or the Monday after. It isn't a public holiday.

        Patricia Bays Haroski, who worked for her father in Illinois, registered the day in 1958 and chose his birthday for it. In ${day.year} it's marked on ${formatDateKey(day.date, 'weekday')}.`,
      // Takes a list of occurrences and returns one entry for each, in the same order; an empty
      // list gives an empty result. The sixteenth field is optional. When it is absent, date
      // stands in for it, which is right only if the holiday is marked on the 16th itself. An
      // occurrence that has moved must therefore bring both: with the 16th on a Saturday, date is
      // the 15th and sixteenth is the 16th. If only the 15th came in, the day would look like an
      // ordinary Friday and no note would appear.
      dates: (days) =>
        days.map(({ year, date, sixteenth = date }) => {
          // Looks up the weekday of the 16th and not of date, because date has already been
          // shifted to a working day. For a 16th that is a Sunday, date is Monday the 17th; asking
          // about that Monday gives 1, which has no entry, while asking about the 16th gives 0 and
          // finds the text about the Monday after. On any weekday the result is undefined.
          const moved = movedTo[weekdayOf(sixteenth)];
          // The row passes date on as it came, without formatDateKey, unlike the sentences
          // elsewhere on the page that format it themselves. The note is undefined when the 16th
          // is a weekday, because moved is undefined then and the && stops there. For a Saturday
          // it reads "October 16, (year) is a Saturday, so the day is marked on the Friday
          // before." The month and day are typed into that sentence, so it is right only as long
          // as sixteenth really holds October 16 of the same year.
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
        Three sentences fill a card:

        1. **Thank them for one thing.** A decision, a habit, a day they had your back.
        2. **Say what it changed.** For you, for the team or for the work.
        3. **Wish them something plain.** A quiet afternoon is a fine wish for a manager.

        If nothing comes to mind, a friendly signature on the team's card is enough.`,
      messages: [
        [
          'For someone who trusted you early',
          "You handed me something that mattered when I was new here. I was nervous. You acted as if you'd never doubted me, and after a while I stopped doubting, too. It changed how I see myself at work. Thank you, and happy Boss's Day.",
        ],
        [
          'For someone who protects your time',
          "I know how many meetings you sit through so the rest of us don't have to. It's a big part of why we ever get anything finished. Thank you for looking out for us. I hope you get a quiet hour of your own today. Happy Boss's Day!",
        ],
        [
          'For someone who is fair',
          "On Boss's Day, I would like to express my appreciation for the fairness with which you lead. You hear every side before you decide and hold everyone to the same standard, yourself included. It is a privilege to work for you.",
        ],
        [
          'For someone who taught you the job',
          "Most of what I know about this job, I learned from you. You showed me things twice when I needed it, and you never made me feel slow. I try to do the same for the new people now. Thank you, and happy Boss's Day!",
        ],
      ],
    },
    {
      id: 'close',
      heading: 'For a manager you work closely with',
      body: "You know what their week looks like, so write about that. One shared joke is welcome, as long as you'd be happy for the rest of the office to read it.",
      messages: [
        [
          'After a busy year',
          "Happy Boss's Day to the person who got us through a very busy year with our work done and our sense of humor intact.",
        ],
        [
          'When they listen',
          "I can come to you with half an idea, and you'll help me find the other half. It's one of my favorite things about this job. Happy Boss's Day!",
        ],
        [
          'When you have become friends',
          "Wishing a very happy Boss's Day to a wonderful manager and a good friend, with thanks for all your support along the way.",
        ],
        [
          'When they let you leave early',
          "On Boss's Day, I would like to thank you sincerely for the understanding you have shown whenever life outside work has needed me.",
        ],
        [
          "When they're honest",
          "You tell me when it's good, and you tell me when it isn't. That's why I believe you both times. Thank you, and happy Boss's Day.",
        ],
        [
          'A light one',
          "Happy Boss's Day! I got you the thing you always ask for: a short message that doesn't need an answer or a meeting.",
        ],
      ],
    },
    {
      id: 'team',
      heading: 'From the whole team',
      body: `
        For a card that everyone signs, write one message in the middle and leave plenty of room for names.

        If you collect for a gift, make it one gift from the group. Let each person decide whether to take part and how much to give, without a list that says who did.`,
      messages: [
        [
          'The message in the middle of the card',
          "Happy Boss's Day from your whole team, with our thanks for your guidance, your patience and your support all year long.",
        ],
        [
          'With a gift from the group',
          "Please accept this gift from all of us, with our appreciation for your leadership and our best wishes on Boss's Day.",
        ],
        [
          'From a shop or a restaurant crew',
          "You've never asked us to do anything you wouldn't do yourself, and you're always there when it gets busy. Happy Boss's Day from the whole crew!",
        ],
        [
          'From a school staff',
          "You answer to students, parents, the district and us. That's a lot of people. Somehow you have time for each one, even on the days when everything happens before the first bell. Happy Boss's Day from your staff!",
        ],
        [
          'After a year of changes',
          "So much has changed this year, but we could always come to you, and that made all the difference. Thank you from all of us. Happy Boss's Day!",
        ],
        [
          'In a few words',
          "Happy Boss's Day from the team that actually reads your emails! Thank you for everything this year.",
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
          "Happy Boss's Day, and thank you for running the kind of meetings where everyone leaves knowing what was decided and what to do next.",
        ],
        [
          'For a quick answer',
          "Whenever I've had a question, you've answered it quickly and kindly. That has made my work a lot easier. Thank you, and happy Boss's Day.",
        ],
        [
          "For your manager's manager",
          "Although we seldom work together directly, I would like to thank you for the example you set for the organization. With best wishes on Boss's Day.",
        ],
        [
          'When you work in different places',
          "We don't see each other in person much, so I wanted to write this down: thank you for all your support this year. Happy Boss's Day!",
        ],
        [
          'Polite and neutral',
          "Wishing you a very happy Boss's Day, with sincere appreciation for your hard work, your leadership and all that you do for our department.",
        ],
      ],
    },
    {
      id: 'new',
      heading: 'For a new manager',
      body: "Whether they're new to the company or new to managing, the first months are full of doubt. Tell them about one thing that's already going well.",
      messages: [
        [
          'In their first weeks',
          "Best wishes on your first Boss's Day with us, and thank you for the care you have taken in these early weeks to get to know the team and its work.",
        ],
        [
          'When they used to be your colleague',
          "Happy first Boss's Day to someone who was great to work with and, to the surprise of no one on this team, has turned out to be great to work for.",
        ],
        [
          "When they're managing for the first time",
          "Nobody hands you a manual for this job, and you're doing really well without one. Thank you for asking us what we need. Happy first Boss's Day!",
        ],
        [
          'When they took over from someone popular',
          "It can't have been easy to walk into a team so used to someone else. You didn't rush us. You listened, and you did the job your own way. Thank you, and happy Boss's Day!",
        ],
      ],
    },
    {
      id: 'remote',
      heading: 'For a remote or hybrid team',
      body: 'Post one message in the team chat and send another one directly. If you sign a card online, send the link a few days early so people in every time zone can sign.',
      messages: [
        [
          'For someone you only see on video',
          "I've only ever seen you from the shoulders up, and you're still one of the best bosses I've had. Thank you for always making time for us. Happy Boss's Day!",
        ],
        [
          'From a team in several time zones',
          "From every time zone on the team, we send our warmest wishes for a happy Boss's Day and our thanks for keeping us working as one across the miles.",
        ],
        [
          'For someone who trusts you',
          "You've never once checked whether I was online. You just trust me to get things done, and it makes me want to do them well. Thank you, and happy Boss's Day!",
        ],
        [
          'When you meet twice a year',
          "Though we meet in person only a few times a year, your support is evident every day. I am grateful for it and send you my regards on Boss's Day.",
        ],
        [
          'For the team chat',
          "It's Boss's Day, everyone, so let's hear it for the person who keeps a whole screen full of little squares feeling like a team that works down the hall!",
        ],
      ],
    },
    {
      id: 'mentor',
      heading: 'For a mentor or a former boss',
      body: "This may be the best use of the day. They're not expecting to hear from you, and you no longer want anything from them.",
      messages: [
        [
          'A boss from years ago',
          "It's been years since I worked for you, and I still use what you taught me nearly every day. I thought you should know. Happy Boss's Day! I hope you're well.",
        ],
        [
          'A mentor at another company',
          "You were never officially my boss, which makes all the time and honest advice you've given me that much more generous, so happy Boss's Day anyway!",
        ],
        [
          'The boss who let you go with a blessing',
          "When I told you I was leaving, the first thing you asked was how you could help. I've never forgotten it. Thank you, and happy Boss's Day from your old team.",
        ],
        [
          'A boss who has retired',
          "With warm regards on Boss's Day from those who had the good fortune to work for you. We remember your leadership with gratitude and wish you a long and happy retirement.",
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
          'We are so sorry for your loss. Please know that you and your family are in our thoughts, and that work can wait. There is no need to reply to this note.',
        ],
        [
          'During an illness',
          "Everything's fine here, and whatever isn't can wait. Please take all the time you need. We'd much rather have you back healthy than have you back soon.",
        ],
        [
          'After layoffs',
          "I know the past few weeks have been hard on you, too, and I wanted to thank you for the care you've shown people through a time nobody wanted.",
        ],
        [
          'When you can only guess the reason',
          "I don't need to know what's going on. I just wanted to say I'm glad I work for you, and I'd be happy to take something off your plate this week.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short messages for a card or the team chat',
      body: "One line each, for the corner of a card that's nearly full.",
      messages: [
        ['For any boss', "Best wishes on Boss's Day, with thanks for all you do."],
        ['For a good listener', "Thank you for always hearing me out. Happy Boss's Day!"],
        ['For a busy one', "Happy Boss's Day! I hope every meeting today ends early."],
        [
          'For a funny one',
          "Happy Boss's Day to a boss who's funny even when we don't have to laugh.",
        ],
        ['For a calm one', "You stay calm, so we do, too. Thank you, and happy Boss's Day!"],
        [
          'For a generous one',
          "With sincere appreciation on Boss's Day for your generous leadership.",
        ],
        ['From the team', "Thank you from all of us, today and every other day. Happy Boss's Day!"],
      ],
      note: 'More for work: [birthday wishes for a boss](/templates/birthday-wishes-for-boss), [work anniversary messages](/work-anniversary-messages), [farewell messages](/farewell-messages), [retirement wishes](/blog/retirement-wishes-messages) and the [holiday calendar](/holiday-calendar).',
    },
    {
      id: 'leave-out',
      heading: 'What to leave out',
      body: `
        Your boss has a say in your pay and time off, so a few things can come across the wrong way:

        - **Flattery.** "Best boss in the world" can sound like you want something. Give one true example instead.
        - **Requests.** A card isn't the place for a raise or a Friday off.
        - **Comparisons** with the last manager, even when they're kind.
        - **Anything personal**: looks, age, health or family, unless they talk about it themselves.
        - **Pressure on others.** Nobody should have to sign, pay or explain why not.`,
    },
    {
      id: 'reply',
      heading: "If you're the manager",
      body: 'Answer on the same day, thank everyone at once, and give the team its share of the credit.',
      messages: [
        [
          'To the whole team',
          'Thank you all for the kind words, which are a lot easier to earn when you have a team as good as this one to work with.',
        ],
        [
          'To one person',
          "Thank you so much for your note. It came on a day when I really needed it. I'm very glad that we get to work together.",
        ],
        [
          'When there was a gift',
          'Please accept my sincere thanks for your thoughtful gift. It was most unexpected, and it is a pleasure to work with you.',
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
        "The day is October 16, and when that's on a weekend it moves to the nearest weekday.",
        next && `The next one is on ${formatDateKey(next.date, 'long')}.`,
      ]
        .filter(Boolean)
        .join(' '),
    }),
    {
      q: "What do you write in a Boss's Day card?",
      a: 'Thank them for one thing they did, say what it changed, and wish them a good day. Three sentences are plenty.',
    },
    {
      q: "Do I have to do anything for Boss's Day?",
      a: 'No. Many offices skip it, and no good manager will keep a list. If you like the idea, a two-line message is enough.',
    },
    {
      q: "Should I give my boss a gift on Boss's Day?",
      a: "You don't have to. The usual advice is that managers give gifts to their staff, not the other way around. If the team wants to give something, make it small, from everyone, and voluntary.",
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
