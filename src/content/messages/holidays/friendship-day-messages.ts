/*
 * Builds the Friendship Day page around two observances: the movable one in August and the fixed
 * one on July 30. Fixed wording is stored as plain strings, while sentences and tables that depend
 * on a date are functions called with occurrences, each carrying a year and a date key. Three
 * small helpers sit between them: one formats a date, one wraps it in a sentence, and one turns a
 * list of occurrences into table rows. The hero, the "when" block and the first FAQ answer draw on
 * these helpers, so they agree when given the same occurrence. The message count comes from a
 * shared lookup at load time.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import type { HolidayOccurrence } from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Used as the page's path, as the breadcrumb target and as the key for the count in hero.stats.
 * Being a const, it keeps its exact literal type, so the lookup is checked for this key and not
 * for any string. The count is read while the module loads, unlike the dates, which wait for a
 * call. The blocks below hold 50 messages (4+6+5+5+4+5+5+5+8+3), but that sum isn't calculated
 * here: after adding a message, the lookup's number has to be brought into line separately. The
 * ten kinds named after the number are typed by hand, in the order of the blocks.
 */
const path = '/friendship-day-messages';

/**
 * The range suits the second string of each message pair, which is the text a reader copies; the
 * first string is a label and can be shorter, as "A day late" shows with 10 characters. The
 * plainest text, "Happy Friendship Day, my dear friend!", has 37 characters, and the longer note
 * for a close friend has 219, so both lie between 20 and 280. A limit of 190, as on the Father's
 * Day page, would be too low for that note. There is no placeholders list because none of these
 * messages contains a bracketed blank to fill in.
 */
export const plan: Plan = {
  characters: { min: 20, max: 280 },
};

/**
 * Takes the whole occurrence but unpacks just its date key, so callers can pass the object they
 * already have. The 'long' style is chosen in this one place, which keeps the hero line, the body
 * text and the FAQ answer in the same format. The unpacking happens in the parameter itself, so an
 * undefined argument would throw before the formatter is reached. That is why the FAQ answer tests
 * next before calling this: with no following occurrence, the && stops early and the sentence is
 * left out.
 */
const longDate = ({ date }: HolidayOccurrence) => formatDateKey(date, 'long');
/**
 * Year and date are read from the same object, so the sentence can't pair one year with another
 * year's day. For 2025, August 1 is a Friday and the first Sunday is August 3; the line then
 * starts "Friendship Day 2025 is on" and ends with that date in the long format. It has two users:
 * hero.date receives the function itself, to be called later, and the "when" body calls it inside
 * its template. The full stop belongs to this helper, and the body goes straight on with a new
 * sentence after it, so removing it would run two sentences together.
 */
const dateLine = (day: HolidayOccurrence) => `Friendship Day ${day.year} is on ${longDate(day)}.`;
/**
 * The default turns an omitted list into an empty one, so the result is an empty array and not an
 * error. Within the list, flatMap filters and converts in one pass: a missing entry returns an
 * empty array, which adds nothing, and a real one returns an array with one row. With the name
 * "Friendship Day" and occurrences for 2025, undefined and 2027, the result is two rows labeled
 * "Friendship Day 2025" and "Friendship Day 2027". Order is kept and duplicates aren't merged. The
 * date stays a raw key here, whereas longDate returns finished text.
 */
const rowsOf = (name: string, days: (HolidayOccurrence | undefined)[] = []) =>
  days.flatMap((day) => (day ? [{ label: `${name} ${day.year}`, date: day.date }] : []));

/**
 * Some values here work in pairs. The hero's jump target '#write' has to match the block whose id
 * is 'write', so renaming that id means changing both. The first FAQ entry is a function whose
 * third parameter is an array; it takes the first element as the July 30 occurrence, and
 * otherHolidays names that one holiday. Its answer is a list of sentences: filter(Boolean) drops
 * the middle one when next is undefined, and join(' ') puts single spaces between the rest, so
 * neither the word "undefined" nor a double space appears. With next present there are three
 * sentences, otherwise two.
 */
export default {
  path,
  crumbs: [{ label: 'Friendship Day Messages', to: path }],
  holiday: 'friendshipDay',
  otherHolidays: ['internationalFriendshipDay'],
  hero: {
    h1: 'Happy Friendship Day Messages for Old Friends and New Ones',
    lead: "Friendship Day is a reason to say what usually goes unsaid. Here are words for a best friend, one you haven't spoken to in years, one in another country, one from work, one going through something hard, and the group chat. Every message has a Copy button. Pick one and change a detail so it sounds like you.",
    date: dateLine,
    countdown: { name: 'Friendship Day', today: 'Today is Friendship Day' },
    jump: { label: 'Find a message', to: '#write' },
    stats: `${pageCounts[path]} messages: longer notes, a best friend, an old friend, a friend far away, a new friend, a friend at work, a hard time, the group chat, short texts, and replies.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Friendship Day?',
      // This body is a function because one sentence in it moves with the year; the bodies of the
      // other blocks are fixed strings. Only the August date is calculated. July 30 and July 20
      // are typed in, since they fall on the same day each year. The template string keeps its
      // line breaks and leading spaces, and the blank lines are what separate the three
      // paragraphs, so joining or reindenting these lines changes the string itself. The Paraguay
      // and United Nations dates are also mentioned in the FAQ as separate text, so a correction
      // to one has to be repeated there.
      body: (day) => `
        In the United States and India, Friendship Day is the first Sunday of August, so the date moves. ${dateLine(day)} In India, many people mark it by tying a friendship band on a friend's wrist.

        The United Nations has a separate International Day of Friendship on July 30. The General Assembly set it in 2011, with the idea that friendship between peoples helps bring peace. It grew out of a campaign begun in Paraguay in 1958, and July 30 is still Friendship Day there. Argentina, Brazil and Uruguay celebrate Friend's Day on July 20.

        The August day is usually traced to 1930, when the founder of an American greeting card company proposed it. Whichever date you mark, it's a reason to get in touch.`,
      // Takes two lists of occurrences, while the body above takes a single day. Each list goes
      // through rowsOf with its own name, giving labels such as "Friendship Day 2025" in the first
      // table and "International Day of Friendship 2025" in the second. If a list is omitted, its
      // table still has a heading and a note but its rows are empty. The order of the parameters
      // matters: both lists fit rowsOf equally well, so swapping them would put July dates under
      // the August heading with no type error. The notes are fixed text and don't follow the data.
      dates: (days, international) => [
        {
          heading: 'Friendship Day',
          rows: rowsOf('Friendship Day', days),
          note: 'The first Sunday of August, in the United States and India.',
        },
        {
          heading: 'International Day of Friendship',
          rows: rowsOf('International Day of Friendship', international),
          note: 'July 30 every year, set by the United Nations in 2011.',
        },
      ],
    },
    {
      id: 'write',
      heading: 'What to write on Friendship Day',
      body: `
        A message works best when it's about one friend and one thing. Three parts are enough:

        1. **Name something real.** A thing they did, or a thing they always do.
        2. **Say what it meant.** They may have no idea.
        3. **Leave the door open.** Ask a question, suggest a plan, or say that no reply is needed.

        Write the way you talk to this friend. A few lines make a good text. If you have more to say, put it in a card or a letter they can keep.`,
      messages: [
        [
          'A longer note for a close friend',
          "Happy Friendship Day. I was trying to work out when you went from someone I knew to someone I couldn't do without, and I can't find the day. You just kept being honest and funny and there. My life is much better for it.",
        ],
        [
          'A note that names one memory',
          "I think a lot about the first time we really talked. I went home knowing I'd made a friend. Happy Friendship Day! Do you remember it the way I do?",
        ],
        [
          'For a friend who thinks the day is made up',
          "Yes, I know it's a made-up holiday. The friendship is real, though, so you'll have to put up with this message.",
        ],
        [
          'For a friend you see every week',
          "I see you so often that I never think to say it: you're one of the best parts of my week. Happy Friendship Day!",
        ],
      ],
    },
    {
      id: 'best',
      heading: 'For a best friend',
      body: "If your message could go to anyone, it isn't finished. You have years of material, so use some. An inside joke is good if you're sure it will land, along with one plain line about what they mean to you. For a friend who isn't sentimental, one true sentence will do.",
      messages: [
        [
          'For the friend who knows your whole history',
          'Happy Friendship Day to the one person who never needs the backstory.',
        ],
        [
          'For a best friend who always turns up',
          "Every time I've needed you, you've come. I don't take that for granted, and I'd do the same for you in a heartbeat. Happy Friendship Day.",
        ],
        [
          'Plain and short, for a best friend',
          'Happy Friendship Day to my very best friend. I love you.',
        ],
        [
          'For a best friend you met as kids',
          "We've outgrown nearly everything we had as kids except each other. Happy Friendship Day!",
        ],
        [
          'For a best friend whose life is busy now',
          'Happy Friendship Day! I know your hands are full these days. Your spot is safe with me, however long it takes you to text back.',
        ],
        [
          'For a best friend who lives nearby',
          'Having my best friend a few minutes away is a luxury I plan to keep enjoying. Happy Friendship Day! Are you home?',
        ],
      ],
    },
    {
      id: 'old',
      heading: "For an old friend you've lost touch with",
      body: `
        The day is your reason to write, so you don't need another. Send a short note with one memory in it, and make it easy to answer or not.

        Skip the long apology and the account of the silence. If you were the one who went quiet, one sentence covers it. Suggest something small instead of asking for years of news. If you'd rather not mention the day, try our [thinking of you messages](/thinking-of-you-messages).`,
      messages: [
        [
          'Reaching out after years',
          "It's been years, but when I saw it was Friendship Day, you were the one I thought of. We laughed so much back then. I hope life has been good to you.",
        ],
        [
          'When you drifted apart for no reason',
          "As far as I can tell, nothing happened except that we got busy. I'd like to undo that. Happy Friendship Day! Up for a call sometime?",
        ],
        [
          'When you were the one who went quiet',
          "I'm sorry I dropped out of touch. I've missed you, and Friendship Day seemed like the time to say so.",
        ],
        [
          'Short, with an easy way to reply',
          'Happy Friendship Day, stranger! A thumbs-up would make my day.',
        ],
        [
          'For a friend from school',
          "I've forgotten most of what they taught us, but I remember everything you and I found funny. Happy Friendship Day!",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For a friend far away',
      body: `
        Mention their life now as well as the past you share. Check the time difference, too: your Sunday evening may be their Monday.

        A package or a printed photo gives them something to hold. If you want to see them, name a month instead of saying "someday." There's more for the distance in our [miss you messages](/miss-you-messages).`,
      messages: [
        [
          'For a friend in another time zone',
          "It may not even be the same day where you are, so let's say we get a longer Friendship Day than everyone else. Enjoy every hour!",
        ],
        [
          'For a friend who moved away this year',
          "Happy Friendship Day! I haven't gotten used to this place without you. What's the best thing you've found there so far?",
        ],
        [
          'With a parcel in the post',
          "Happy Friendship Day! There's something in the mail for you. It's small, but it was the closest I could get to coming myself.",
        ],
        [
          'For a friend you see once a year',
          'One visit a year, and it takes us about a minute to warm up. Happy Friendship Day. Should we pick dates for the next one?',
        ],
        [
          'For a friend in another country',
          "It's Friendship Day here, so I'm celebrating you from abroad. Sending love and warm wishes to you and everyone at home.",
        ],
      ],
    },
    {
      id: 'new',
      heading: 'For a new friend',
      body: 'Keep it light. After three months, "I\'m glad we met" is easier to receive than "You\'re my best friend." These things take time: a University of Kansas study estimated about 50 hours together to make a casual friend and more than 200 to make a close one. Mention something you enjoyed, and suggest the next time.',
      messages: [
        [
          'For a friend you made this year',
          'Meeting you has been one of the nicest surprises of my year. Happy first Friendship Day!',
        ],
        [
          'For a neighbor who became a friend',
          'I was only hoping for quiet neighbors. Getting a friend was a real bonus. Happy Friendship Day!',
        ],
        [
          'For a friend in a new city',
          'This city started to feel like home around the time I met you. Thank you for including me. Happy Friendship Day.',
        ],
        [
          "For someone you're just getting to know",
          "Apparently it's Friendship Day, which seems like a good excuse to say I've enjoyed talking with you. Want to get together soon?",
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For a friend at work',
      body: "Send it directly or say it at lunch. In a team channel, it tells everyone else that they weren't picked. On a work account, keep to what anyone could read. It's also a good day to write to a work friend who has moved on to another job.",
      messages: [
        [
          'For the friend who sits next to you',
          'Happy Friendship Day! I owe a lot to whoever made the seating chart.',
        ],
        [
          'For a work friend who moved teams',
          "Your new team is lucky, and I've almost forgiven them. Happy Friendship Day! Lunch this week?",
        ],
        [
          'For a work friend who left the company',
          "It turns out we have plenty to talk about even without work. I'm really happy we stayed in touch. Happy Friendship Day.",
        ],
        [
          'For a remote coworker',
          'Happy Friendship Day to my favorite little square on the screen. You make working from a distance a lot less distant.',
        ],
        [
          'For a mentor who became a friend',
          'I came to you for advice and gained a friend as well. I value both more than I can say. Warm wishes on Friendship Day.',
        ],
      ],
    },
    {
      id: 'hard',
      heading: 'For a friend going through a hard time',
      body: `
        The day is still a reason to write, but leave out the celebration. Say that no reply is needed. Offer one concrete thing, because "anything you need" leaves them with the job of asking.

        Don't look for a bright side or compare their trouble with someone else's. If someone has died, our [condolence messages](/condolence-messages) may help.`,
      messages: [
        [
          'No reply needed',
          "It's Friendship Day, and I want you to know you have a friend here, on the bad days too. You don't need to answer this.",
        ],
        [
          'With an offer of dinner',
          "I'd like to bring you dinner this week. Would Tuesday work? I can stay or just drop it off, whichever is easier.",
        ],
        [
          'For a friend who is grieving',
          "I know you're missing someone you love today. I'm so sorry. I'm here for as long as this takes, and it can take as long as it needs to.",
        ],
        [
          'For a friend who is unwell',
          "Thinking of you on Friendship Day. You don't have to be good company to have mine. Rest, and write back only if you feel like it.",
        ],
        [
          'For a friend after a breakup',
          'I know it hurts right now. You are very much loved, by me for a start. Call whenever the evening gets long.',
        ],
      ],
    },
    {
      id: 'group',
      heading: 'For a group of friends (the group chat)',
      body: "Write something that includes everyone. Skip the joke that half the chat missed, and don't single out one friend. A small plan gives people something to say yes to, and a question that anyone can answer will wake up a quiet chat.",
      messages: [
        [
          'To open the group chat',
          "Happy Friendship Day, everyone! There's nobody I'd rather get forty notifications from.",
        ],
        [
          'With a plan for everyone',
          "Happy Friendship Day! Let's get all of us in one room this month. Send me the weekends you can do.",
        ],
        [
          'For friends spread across cities',
          "Different cities, same bunch. Happy Friendship Day to all of you, wherever you're reading this.",
        ],
        [
          'For a chat that has gone quiet',
          "Dusting off this chat for Friendship Day. What's the last photo on your phone? No explanations.",
        ],
        [
          'For the friends who got you through a hard year',
          "It's been a hard year, and every one of you carried some of it for me. I won't forget that. Happy Friendship Day.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Friendship Day',
      body: 'These are for the day itself, a line under a photo or a quick reply. Each one works as it is.',
      messages: [
        ['The plainest one', 'Happy Friendship Day, my dear friend!'],
        [
          'For a friend you text every day',
          'We interrupt our usual nonsense to say happy Friendship Day.',
        ],
        ['For a friend you miss', 'Happy Friendship Day! Wish I were spending it with you.'],
        ['For an old friend, short', 'All these years and counting. Happy Friendship Day!'],
        ['With a photo', 'Just look at us. Happy Friendship Day!'],
        [
          'For a friend who made the week easier',
          'You got me through this week. Happy Friendship Day!',
        ],
        ['A day late', 'Happy day after Friendship Day! The offer stands all year.'],
        [
          'On July 30',
          'Happy International Day of Friendship to one of my favorite people in the world.',
        ],
      ],
      note: 'For the rest of the year, see our [messages for friends](/friendship-messages). The [holiday calendar](/holiday-calendar) shows what comes next.',
    },
    {
      id: 'reply',
      heading: 'If a friend writes to you first',
      body: 'Answer the same day if you can, and match their tone: a heartfelt paragraph deserves more than an emoji. If you forgot what day it was, just say so.',
      messages: [
        [
          'Replying to a long message',
          "I've read this three times. Thank you for taking the time to write it. I feel the same way about you, and I'm keeping this.",
        ],
        [
          'Replying when you forgot the day',
          'I had no idea that was today! This is why I need you. Happy Friendship Day right back.',
        ],
        [
          'Replying to an old friend',
          "What a treat to see your name come up. Happy Friendship Day! I've thought of you often. How are you?",
        ],
      ],
    },
    {
      kind: 'signup',
      heading: "Remember your friends' birthdays",
      subtext:
        "Save your friends' birthdays and the anniversaries that matter to them. Tivalune emails you the day before each one, with a message ready to edit and send.",
      source: 'friendship_day_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, next, [international]) => ({
      q: `When is Friendship Day ${day.year}?`,
      a: [
        `In the United States and India, Friendship Day ${day.year} is on ${longDate(day)}, the first Sunday of August.`,
        next && `The one after that is on ${longDate(next)}.`,
        `The United Nations' International Day of Friendship is July 30 every year; the next one is on ${longDate(international)}.`,
      ]
        .filter(Boolean)
        .join(' '),
    }),
    {
      q: 'Is Friendship Day on July 30 or the first Sunday of August?',
      a: "Both, depending on the country. July 30 has been the United Nations' date since 2011 and Paraguay's since the late 1950s. The United States and India use the first Sunday of August, and Argentina, Brazil and Uruguay celebrate on July 20.",
    },
    {
      q: 'What should I write on Friendship Day?',
      a: 'One real thing, what it meant to you, and a question or a plan. For example: "You called every day the week I moved. It kept me going. Can I take you to lunch?"',
    },
    {
      q: 'Is it strange to message an old friend on Friendship Day?',
      a: 'No. Keep it short, include one memory and leave out the long apology. Write it so that they can answer or not without feeling bad.',
    },
    {
      q: 'Do people give gifts on Friendship Day?',
      a: 'Some do, but the message is the heart of it. Friendship bands are popular in India. Elsewhere, a card, a small package or a plan to meet is plenty.',
    },
    {
      q: 'Should I send a Friendship Day message to a coworker?',
      a: "Yes, if they're also a friend. Send it directly instead of in a team channel, and write only what you'd be comfortable having anyone read.",
    },
  ],
} satisfies Page;
