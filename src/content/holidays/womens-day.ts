/*
 * Holds the content of the International Women's Day page, written as advice sections that each
 * carry their own sample messages, unlike a single browser with filter groups. The sections appear
 * in the order of the blocks array, with a signup block and the bare names 'faq' and 'related'
 * after them. Each sample is a pair: first who it is for, then the text to copy. The date-bearing
 * parts, namely the hero line, the list of dates and the first FAQ entry, are functions that
 * receive their days from the caller. March 8 itself is written into the prose, because this
 * holiday does not move.
 */
import { formatDateKey } from '../../../app/src/utils/dateLabels.ts';
import type { Page } from '../page.ts';
import { pageCounts } from '../site/pageCounts.ts';

/**
 * Supplies the page path, the breadcrumb target and the key for the count in the hero's stats
 * line. That count is looked up in place, at load, as it is printed only once. The sections hold
 * 49 messages at present (5+6+5+6+4+7+4+4+8), but nothing here adds them up: after adding or
 * removing a pair, see that pageCounts agrees. The stats line also lists the kinds of recipient in
 * words, so a new section or a dropped one means editing that sentence as well.
 */
const path = '/womens-day';

/**
 * The hero's jump target '#write' must match the id of the 'write' section, so rename both
 * together. Section bodies are template strings: their line breaks and leading spaces belong to
 * the text, and blank lines separate paragraphs. The first FAQ entry takes the day and the one
 * after it. With no next day, next && ... yields a falsy value and filter(Boolean) removes it
 * before the join, so the answer is two sentences; left in, an undefined would add a trailing
 * space. With days in 2026 and 2027, a third sentence gives the 2027 date.
 */
export default {
  path,
  crumbs: [{ label: "International Women's Day", to: path }],
  holiday: 'womensDay',
  hero: {
    h1: "International Women's Day Messages: What to Write to Her",
    lead: "It's a good day to thank one woman you know for something she actually did. The messages are sorted by who they are for, from family to the office, with a few for friends who find the day hard. Copy the closest one, then put in her name and your details.",
    // A function because the year changes although the month and day do not. Year and date are
    // read from the same day object, so the sentence cannot pair one year with another year's date
    // unless the object itself does. The first FAQ answer opens with the same sentence in the same
    // 'long' format; it is written out separately there, so a change in wording has to be made in
    // both places.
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

        It is a public holiday in a number of countries. In the United States it isn't, so most messages arrive by text, by email or in a card left on a desk.`,
      // Turns the list of days into one entry per day, in the order given: days for 2026 and 2027
      // become two headings, "International Women's Day 2026" and "International Women's Day
      // 2027", each with a single row. An empty list gives an empty result, not an error. The row
      // label can be the fixed text 'March 8' because the holiday falls on that day every year; a
      // holiday that moves would need a label built from its date. The date is handed on as it
      // came, without formatDateKey, unlike in the hero and the FAQ, so this function returns data
      // and not a finished sentence.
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
          'Happy Women\'s Day, Mrs. Alvarez. You handed back my worst essay with a note that said "I know you can." I have kept that note for eleven years.',
        ],
        [
          'A neighbor who looks out for everyone',
          'You notice when a light stays off or a newspaper stays out. This whole street sleeps better because of you. Thank you, today and every day.',
        ],
        [
          'A nurse or doctor who helped your family',
          "You explained everything twice and never looked at the clock. We remember the night you sat with Dad. Happy Women's Day, and thank you.",
        ],
        [
          'The woman who gave you your first job',
          'You hired me when my résumé was half a page long. Everything I know about treating people fairly at work, I saw you do first. Thank you.',
        ],
        [
          'A coach',
          "You taught me to lose without excuses and to win without noise. I use both every week. Happy Women's Day, Coach.",
        ],
      ],
    },
    {
      id: 'mother',
      heading: 'For your mother or grandmother',
      body: `
        Thank her for something other than raising you. She has a life of her own: work she was good at, friends, opinions, a thing she fought for.

        In a few countries March 8 is also kept a little like Mother's Day. If that's what you are after, there are [messages for Mother's Day](/mothers-day), too.`,
      messages: [
        [
          'Your mother, who went back to school',
          "You did your homework at the same table as I did mine, and you got better grades. I have never been prouder of anyone. Happy Women's Day, Mom.",
        ],
        [
          'Your mother, who worked long shifts',
          'I used to be asleep when you came home. Now I know what those shifts cost you, and what they paid for. Thank you for all of it, Mom.',
        ],
        [
          'Your mother, who taught you to speak up',
          "Every time I ask a question that nobody else wants to ask, I sound like you. It has served me well. Happy Women's Day to the original.",
        ],
        [
          'A grandmother who ran the family shop',
          'Grandma, you kept the books, the customers and Grandpa in order, and you called it helping out. We know who ran that shop. With love and respect.',
        ],
        [
          'A grandmother who keeps the family stories',
          'Without you, we would have names in an album and nothing more. Thank you for remembering what they were like. Tell me another one on Sunday?',
        ],
        [
          'A stepmother',
          "You never tried to take anyone's place, and so you got one of your own. Happy Women's Day to a woman I'm glad came into our house.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: `
        This isn't a Valentine. Write about her work, a goal she is after, or something that took nerve.

        Notice the work that nobody sees, and then take something off her list. If she would rather skip the day, a short note is plenty.`,
      messages: [
        [
          'Started a business',
          'A year ago it was a folder called "maybe." Today it has customers, and you have ink on your hands. I love watching you do this.',
        ],
        [
          'Keeps track of everything',
          'You know when the dentist is, what the school wants and who is out of socks. That is work, and I see it. The next three are mine. Pick them.',
        ],
        [
          'Changed careers',
          "You gave up being the expert to be the beginner again, and you did it without knowing how it would end. That's the bravest thing I've seen up close.",
        ],
        [
          'Is studying',
          "Dinner is covered, the phone is on silent and the good chair is yours. Happy Women's Day to the hardest-working student I know.",
        ],
        [
          'A note left on the fridge',
          'You are better at this than you think you are. All of it. Coffee is in the pot. Love, me.',
        ],
      ],
    },
    {
      id: 'friend',
      heading: 'For a sister or friend',
      body: `
        You have years of shared history, so pick one real moment from it. The day belongs to a friend who is a trans woman as much as to anyone.

        By all means post something in the group chat. Then send at least one friend a message that is only for her.`,
      messages: [
        [
          'A sister who helped you through a hard year',
          'You drove four hours with soup on the passenger seat and never once told me to cheer up. I have not forgotten a minute of it. Thank you.',
        ],
        [
          'An older sister',
          "You went first through everything and left the light on for me. Happy Women's Day to the one I still call before I decide anything.",
        ],
        [
          'A younger sister',
          "I was supposed to be the one who shows you how it's done. Lately I have been taking notes. So proud of you, little sister.",
        ],
        [
          'A friend since school',
          'We have known each other through four haircuts I regret and two you should. Thank you for telling me the truth about all of them.',
        ],
        [
          'A friend raising children alone',
          'You do the bedtime story, the bills and the brave face. Let me do Saturday. I will be there at nine, and you are going to leave the house.',
        ],
        [
          'The friend who plans the adventures',
          'Left to myself, I would have seen my sofa and very little else. Thank you for every train you made me catch. Where are we going next?',
        ],
      ],
    },
    {
      id: 'daughter',
      heading: 'For a daughter',
      body: 'Praise what she did and what she chose, and do it now, while she is in the middle of it. Leave out how she looks. Keep it short enough for a young daughter to read herself; write to a grown one as one adult to another.',
      messages: [
        [
          'A teenage daughter',
          'You said no when everybody else said yes, and you did not make a speech about it. I noticed. I think that took more courage than I had at your age.',
        ],
        [
          'A young daughter, to read herself',
          'You asked the best question in the whole museum. Keep asking. I love how your mind works. Love, Mom and Dad.',
        ],
        [
          'A grown daughter',
          "Somewhere along the way I stopped giving you advice and began to ask for it. Happy Women's Day to a woman I would like even if we weren't related.",
        ],
        [
          'A daughter in her first job',
          'You called me about your first mistake at work before you called anyone about your first success. You handled both well. I am proud of you.',
        ],
      ],
    },
    {
      id: 'work',
      heading: 'For a coworker, a manager or a mentor',
      body: `
        At work, this is a professional thank-you, and it should name a piece of her work. If you are a man writing to women you work with, five habits help:

        - **Write about her work**, never about her appearance.
        - **Write to one person**, not to "the ladies of the team."
        - **Use the channel you always use.** A private number is not the place to begin.
        - **Ask about the local custom** before you hand out flowers.
        - **Give her credit for her ideas** on the other 364 days.

        To a manager or mentor, say what you learned from her. To someone who reports to you, say what you have told others about her.`,
      messages: [
        [
          'A coworker whose idea worked',
          'The new intake form was your idea, and it has saved all of us an hour a day since October. I wanted to say so in writing. Thank you.',
        ],
        [
          'A manager who backed you',
          'You took the difficult call so that I could finish the work. I know it was not your problem to solve. Thank you for how you lead.',
        ],
        [
          'A mentor',
          'You once told me to stop apologizing before I make a point. I have done so ever since, and people listen. Thank you for that hour.',
        ],
        [
          'A woman colleague, written by a man',
          "Your review of the proposal caught what the rest of us had missed, and it changed the outcome. I have learned a lot from working with you. Happy Women's Day.",
        ],
        [
          'Someone on your team',
          'I told the board on Tuesday who had rebuilt the schedule, and I used your name. You should know that. It was excellent work.',
        ],
        [
          'A colleague who has retired',
          'We still say "ask Ruth" before we remember that we can\'t. You taught half of this department. I hope the garden knows how lucky it is.',
        ],
        [
          'A client or business contact',
          "Working with you is clear, fair and quick, which is rarer than it should be. Thank you for a good year together. Best wishes on Women's Day.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone far away',
      body: `
        Mention her life as it is now, not only the time when you lived close by. Where March 8 is a public holiday, ask how she spends it.

        Mind the time difference, so that your words are there when she wakes up. There are more words for the distance among our [miss you messages](/miss-you-messages).`,
      messages: [
        [
          'A friend who moved abroad',
          'You learned a language, found a dentist and built a life, all in two years. I miss you, and I am in awe of you. How do they keep today over there?',
        ],
        [
          'An aunt in another country',
          "Happy Women's Day, Auntie. You left with one suitcase and still managed to send a parcel every birthday. I think of you more often than I call.",
        ],
        [
          'A friend you rarely see',
          'We manage one dinner a year, and it is always one of my ten best evenings. You have been on my mind today. What are you working on?',
        ],
        [
          'A sister who moved for work',
          'The family table has a gap in it, and the gap has a very good job. I am proud of you for going. Call when you are off shift, whatever time it is.',
        ],
      ],
    },
    {
      id: 'grief',
      heading: 'For someone who is grieving',
      body: `
        A day full of tributes is hard when the woman you would write to has died, or when a friend is missing her mother. Send something quiet. Say the name of the person who died, and ask for no answer.

        If it's you who has nobody to write to this year, write to someone who knew her, or do one thing that she would have done. Our [condolence messages](/condolence-messages) have more for the first weeks.`,
      messages: [
        [
          'A friend missing her mother',
          'I keep seeing posts about mothers today, and I thought of yours. Elena made everyone feel expected. No need to answer. I just wanted to say her name.',
        ],
        [
          'A friend in her first year of grief',
          'You do not have to be strong today, or celebrate anything. I am bringing bread at six and leaving it on the step unless you open the door.',
        ],
        [
          'The family of a woman who has died',
          'Your mother taught three generations in this town to swim. We are thinking of her, and of all of you, on a day that would have made her roll her eyes.',
        ],
        [
          'A friend who lost her sister',
          "I remember how you and June finished each other's jokes. I would love to hear one of hers again, whenever you feel like telling it.",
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
        - **Jokes about women.** Also the ones you heard from a woman.
        - **"Every day should be Women's Day."** Then write to her on one of the others as well.`,
    },
    {
      id: 'short',
      heading: "Short texts for Women's Day",
      body: "One line is enough for a morning text, the family chat or a colleague's inbox. Each of these is under 25 words. Send one as it is, or change a detail.",
      messages: [
        [
          'For your mother',
          "Happy Women's Day, Mom. I got my stubbornness from you, and I'm grateful for it.",
        ],
        ['For a friend', 'You make hard things look like Tuesday. Thinking of you today.'],
        ['For a sister', "Happy Women's Day to my first friend and toughest critic."],
        [
          'For a coworker',
          "Your work made this quarter easier for all of us. Thank you, and happy Women's Day.",
        ],
        ['For your partner', 'I see how much you carry. Tonight I carry dinner.'],
        ['For a mentor', 'I still hear your advice before every big meeting. Thank you.'],
        [
          'For a grandmother',
          "Everything good in this family started with you. Happy Women's Day, Grandma.",
        ],
        ['For the group chat', "Happy Women's Day to the only group I never mute."],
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
        'It is on March 8 every year, whatever the day of the week.',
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
      a: 'In some countries it is, and in two German states, Berlin and Mecklenburg-Western Pomerania. In the United States it is widely marked but is not a federal holiday.',
    },
    {
      q: 'Should men send messages to women at work?',
      a: 'Yes, as a professional thank-you to one person for her work. Use the channel you normally use, name what she did, and keep compliments about appearance out of it.',
    },
    {
      q: "Do people give flowers on International Women's Day?",
      a: "In much of the world it's a long custom. In Italy the flower of the day is yellow mimosa. Where people don't do it, a note on its own is fine.",
    },
    {
      q: "Is International Women's Day the same as Mother's Day?",
      a: "No. It is for all women. Mother's Day in the United States is on the second Sunday in May. In a few countries, though, March 8 also brings small presents for mothers and grandmothers.",
    },
    {
      q: "Why is International Women's Day on March 8?",
      a: 'Because of a strike: on March 8, 1917, women in Petrograd took to the streets for bread and peace. The United Nations began to mark the day in 1975.',
    },
  ],
} satisfies Page;
