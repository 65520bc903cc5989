import { formatDateKey } from '#rules/dateLabels.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/womens-day';

export const plan: Plan = {
  messagesPerGroup: [5, 6, 5, 6, 4, 7, 4, 4, 8],
  characters: { min: 40, max: 190 },
};

export default {
  path,
  crumbs: [{ label: "International Women's Day", to: path }],
  holiday: 'womensDay',
  hero: {
    h1: "International Women's Day Messages: What to Write to Her",
    lead: "It's a good day to thank one woman you know for something she actually did. The messages are sorted by who they are for, from family to the office, with a few for friends who find the day hard. Copy the closest one, then put in her name and your details.",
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
          "You believed in me before I did. A lot of the good things in my life started in your classroom. Thank you, and happy Women's Day.",
        ],
        [
          'A neighbor who looks out for everyone',
          "You always notice when somebody needs a hand, and you never make a fuss about it. We're so lucky to have you next door. Happy Women's Day!",
        ],
        [
          'A nurse or doctor who helped your family',
          "You took the time to explain everything, and you were so kind when we were scared. We'll always be grateful to you. Happy Women's Day.",
        ],
        [
          'The woman who gave you your first job',
          "You hired me when I had nothing to show for myself but enthusiasm. Nearly everything I know about treating people well at work, I learned from you. Happy Women's Day!",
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

        In a few countries March 8 is also kept a little like Mother's Day. If that's what you're after, there are [messages for Mother's Day](/mothers-day), too.`,
      messages: [
        [
          'Your mother, who went back to school',
          "You went back to school with a job and a family to look after, and you did it. I've never been prouder of anyone. Happy Women's Day, Mom.",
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
          "Everybody called it Grandpa's shop, and everybody knew who really ran it. I'm so proud of you, Grandma. Happy Women's Day!",
        ],
        [
          'A grandmother who keeps the family stories',
          "Without you, those old photos would just be faces to me. Thank you for telling us who everybody was. Happy Women's Day, Grandma! I'd love another story soon.",
        ],
        [
          'A stepmother',
          "You never tried to take anyone's place, so you got one of your own. I'm very glad you joined this family. Happy Women's Day!",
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
          "A year ago this was just something you talked about over dinner. Now it's real, and you're the one who built it. I love watching you do this. Happy Women's Day!",
        ],
        [
          'Keeps track of everything',
          "You keep track of everything for all of us, and I know how much work that is. I'm taking over this weekend, so hand me the list. Happy Women's Day!",
        ],
        [
          'Changed careers',
          "You gave up something safe to try something new, and I know how scary that was. I admire you so much. Happy Women's Day, love.",
        ],
        [
          'Is studying',
          "I see how late you're up with your books. I've got dinner covered this week, and the laundry, too. You're going to do great. Happy Women's Day!",
        ],
        [
          'A note left on the fridge',
          "You're even better at all this than you think you are. The coffee's ready. I love you.",
        ],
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
          "You went first at everything and made it easier for me. I still call you before I decide anything important. Happy Women's Day!",
        ],
        [
          'A younger sister',
          "I was supposed to be the one who shows you how it's done. These days I'm learning from you. Happy Women's Day, little sister!",
        ],
        [
          'A friend since school',
          "We've been friends through every bad haircut and most of our bad decisions. I can't imagine my life without you. Happy Women's Day!",
        ],
        [
          'A friend raising children alone',
          "You do the work of two people, and your kids are wonderful. Let me take them on Saturday so you can have a day to yourself. I mean it. Happy Women's Day!",
        ],
        [
          'The friend who plans the adventures',
          "If it weren't for you, I'd never get off my couch. Thank you for every trip you've talked me into. Where are we going next?",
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
          "I've seen you stand up for people when it would've been easier to stay quiet. I don't think I was that brave at your age. I'm so proud of you.",
        ],
        [
          'A young daughter, to read herself',
          "You ask great questions, and you never give up on a hard puzzle. I love the way you think. Happy Women's Day!",
        ],
        [
          'A grown daughter',
          "I used to give you advice, and now I ask you for it. I like the woman you've become so much. Happy Women's Day!",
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
          "Your idea has made life easier for everybody on the team, and I wanted you to have that in writing. Thank you, and happy Women's Day.",
        ],
        [
          'A manager who backed you',
          "You stood up for me when it mattered, and I know you didn't have to. Thank you for the way you lead this team. Happy Women's Day.",
        ],
        [
          'A mentor',
          "You once told me to stop apologizing before I speak. I did, and people started to listen. Thank you for that, and for all your time. Happy Women's Day.",
        ],
        [
          'A woman colleague, written by a man',
          "Your work on our last project made a real difference, and I learned a lot from the way you ran it. Thank you, and happy Women's Day.",
        ],
        [
          'Someone on your team',
          "I've told my own boss whose work this was, and I made sure to use your name. It was excellent. Thank you, and happy Women's Day.",
        ],
        [
          'A colleague who has retired',
          "Hardly a week goes by without somebody asking what you would have done. I miss working with you. Happy Women's Day, and enjoy your free mornings!",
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

        Mind the time difference so your words are there when she wakes up. There are more words for the distance among our [miss you messages](/miss-you-messages).`,
      messages: [
        [
          'A friend who moved abroad',
          "You built a whole new life in a place where you didn't know anyone. I miss you, and I'm so impressed by you. How do people celebrate today where you are?",
        ],
        [
          'An aunt in another country',
          "Happy Women's Day, Auntie! You live so far away, and you still never forget a birthday. I think of you much more often than I call.",
        ],
        [
          'A friend you rarely see',
          "We hardly ever see each other, and when we do, it's as if no time has passed. You're on my mind today. What have you been up to? Happy Women's Day!",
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
        A day full of tributes is hard when the woman you would write to has died, or when a friend is missing her mother. Send something quiet. Say the name of the person who died, and ask for no answer.

        If it's you who has nobody to write to this year, write to someone who knew her, or do one thing that she would have done. Our [condolence messages](/condolence-messages) have more for the first weeks.`,
      messages: [
        [
          'A friend missing her mother',
          "I know today might be hard without your mom. I've been thinking about her, and about how much of her I see in you. You don't need to write back.",
        ],
        [
          'A friend in her first year of grief',
          "You don't have to celebrate anything today. I'm bringing dinner over tonight, and you don't even have to open the door. I'm thinking of you.",
        ],
        [
          'The family of a woman who has died',
          "We're thinking of all of you today, and of her. She did so much for the people around her, and we miss her, too.",
        ],
        [
          'A friend who lost her sister',
          "I've been thinking about your sister today, and how the two of you used to laugh together. Whenever you feel like talking about her, I'd love to listen.",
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
        [
          'For a friend',
          "Happy Women's Day! I'm so glad I have you to call when it all gets too much.",
        ],
        ['For a sister', "Happy Women's Day to my first friend and toughest critic."],
        [
          'For a coworker',
          "I really like working with you. Thank you for everything, and happy Women's Day!",
        ],
        ['For your partner', "I see how much you do. Tonight, dinner's on me. Happy Women's Day!"],
        ['For a mentor', "I still use your advice all the time. Thank you, and happy Women's Day!"],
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
      a: "In much of the world it's a long custom. In Italy the flower of the day is yellow mimosa. Where people don't do it, a note on its own is fine.",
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
