/*
 * Describes the teacher thank-you page as one data object, with message groups, advice cards, gift
 * ideas and questions, plus three small components the object holds by reference. The holiday id
 * ties the fixed text to dates: it goes into the page object, the countdown hook and the lookup
 * for the next week. One sentence builder words that week for both the first question and the
 * country table, so the two read alike. Counts are fixed when the module loads, while dates are
 * worked out on render or arrive as arguments.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { StartHereBox } from '../../../components/public/messages/StartHereBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { ResponsiveTable } from '../../../components/public/ResponsiveTable.tsx';
import { settings } from '../../../config/settings.ts';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import { useHolidayCountdown } from '../../../utils/dates/holidayCountdown.ts';
import {
  type HolidayOccurrence,
  nextHolidayOccurrence,
} from '../../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { OwnBlockProps, Page, Plan } from '../page.ts';

/**
 * Serves as the page's own path, the breadcrumb target, the end of the shared link and the key
 * into pageCounts. As a const without an annotation it has the exact string as its type, so the
 * lookup below can be checked against the table's keys. A changed path needs a matching key there;
 * a failed lookup would put the word "undefined" into the titles.
 */
const path = '/teachers-day-messages';
/**
 * One edit here changes the main heading, breadcrumb, recent entry, filter heading and Twitter
 * title together. The longer search and social titles are written out separately and do not follow
 * it.
 */
const name = 'Teachers Day Messages';
/**
 * The page object, the countdown hook and the next-occurrence lookup must all get the same id, or
 * the countdown and the printed week could belong to different holidays. The occurrence behind it
 * has to supply a start, an end and a teacherDay, since the texts below read all three.
 */
const holiday = 'teacherAppreciationWeek';
/**
 * Looked up once at module load and then baked into the titles, descriptions, hero stats and share
 * text. Nothing in this module adds up the groups, which hold 49 messages between them, so after
 * adding or removing one, check that the table's figure still agrees.
 */
const count = pageCounts[path];

/**
 * Leaves off the final full stop because its two callers finish the sentence differently. The
 * first question appends a comma, the year and a full stop, so for 2027 the year appears both
 * after the week's name and at the end. The table intro appends just a full stop. Adding
 * punctuation here would double it in both places. The date field is the first day of the week and
 * end is the last.
 */
const weekSentence = ({ year, date, end }: HolidayOccurrence) =>
  `In the US, Teacher Appreciation Week ${year} runs from ${formatDateKey(date, 'monthDay')} to ${formatDateKey(end, 'monthDay')}`;

export const plan: Plan = {
  characters: { min: 20, max: 260 },
  placeholders: [
    '[child]',
    '[Child]',
    '[subject]',
    '[name]',
    '[year]',
    '[job]',
    '[goal]',
    '[habit you taught]',
  ],
};

/**
 * The components named in here are declared further down, which works because function
 * declarations are hoisted; turning one into a const arrow function would make this object fail
 * while loading. They are passed, not called. In blocks, the plain strings mark where a standard
 * section goes, and the array order is the page order. "{n}" in the jump label is literal text,
 * not a template expression. The "9 categories" in the stats is typed by hand and has to be
 * changed along with the number of groups. Using satisfies checks the shape yet keeps the narrower
 * inferred types.
 */
export default {
  path,
  holiday,
  head: {
    title: `${count} Teachers Day and Teacher Appreciation Messages | Tivalune`,
    description: `${count} teachers day messages from a parent, a student or a former student, what to write, and when Teachers' Day falls in the US, India, Australia and more.`,
    // The one entry in head that needs the year, so it is a function that receives it; a year
    // written into a plain string would stay at whatever was typed. For 2027 the list ends in ",
    // 2027". The title and descriptions name no year and can be built once at load.
    keywords: ({ year }) =>
      `teachers day messages, happy teachers day, teacher appreciation week messages, thank you teacher, world teachers day, what to write to a teacher, teacher thank you card from parent, ${year}`,
    social: {
      title: `${count} Teachers Day and Teacher Appreciation Messages`,
      description: `${count} thank-you messages for a teacher, from a parent, a student or a former student.`,
      twitter: {
        title: `${count} ${name} | Tivalune`,
        description:
          'Thank-you messages for a teacher, from a parent, a student or a former student.',
      },
    },
  },
  crumbs: [{ label: name, to: path }],
  recent: { title: name, emoji: '🍎' },
  hero: {
    emoji: '🍎',
    h1: name,
    lead: "Thank-you messages sorted by who's writing: a parent, a student, or a former student years later. You'll also find when Teachers' Day falls where you live.",
    jump: { label: 'Browse {n} messages' },
    stats: `${count} messages · 9 categories · Copy with one click`,
    footnote: TeacherDayCountdown,
  },
  filter: {
    mode: 'filter',
    anchor: 'teachers-day-messages-grid',
    heading: `All ${name}`,
    limit: 6,
    belowChips: StartHere,
    favorites: { key: 'teachers-day', store: 'group', chip: 'last', coupling: 'combined' },
    empty: 'No favorites in this category yet.',
    groups: [
      {
        label: 'General',
        emoji: '🍎',
        messages: [
          "Happy Teachers' Day! Thank you for your patience, your hard work and the care you give every student.",
          'A lot of your work happens after everyone has gone home. Thank you for those hours, too.',
          'You make it safe to say "I don\'t get it." That\'s where all the learning starts.',
          'With sincere appreciation for your dedication to your students and to our school.',
          "Teachers rarely get to see how the story turns out. The things you say in class get carried home, remembered and used years later, far more often than anyone tells you. So I'm telling you. Thank you.",
          'Wishing you a week in which you feel as valued as you make your students feel.',
        ],
      },
      {
        label: 'From a parent',
        emoji: '👪',
        messages: [
          'Thank you for taking such good care of [child] this year. Our whole family is grateful.',
          '[Child] quotes you at home. You are now the leading authority in our house.',
          "It isn't easy to hand your child over to someone else every morning. Knowing that [child] is with you makes it a lot easier. Thank you for being someone we can trust.",
          '[Child] has come so far in [subject], and we know how much of that is your doing.',
          'You have a whole class to think about, and you still know exactly who [child] is. That means so much to us.',
          'Please accept our heartfelt thanks for the skill and kindness you bring to the classroom each day.',
          "Thank you for being honest with us about what's hard and so quick to tell us what's going well.",
        ],
      },
      {
        label: 'High school',
        emoji: '📚',
        messages: [
          "I didn't expect to like [subject]. Then I got you as a teacher.",
          'Thanks for treating us like people with something to say. It makes me want to say something good.',
          "I don't talk much in class, so you might not know this, but I look forward to it. Thank you.",
          "You wouldn't let me turn in less than I could do. I wasn't thrilled at the time. I'm better for it, and I wanted you to know that I know.",
          "Happy Teachers' Day! Thank you for all your help and encouragement this year.",
        ],
      },
      {
        label: 'College professor',
        emoji: '🎓',
        messages: [
          'Dear Professor [name], thank you for a demanding and rewarding course. It was a privilege to study with you.',
          'I came to your class for the credits and left with questions I actually want to answer.',
          'Thank you for reading my work so closely. Your comments taught me as much as the lectures did.',
          "Your course is a large part of why I've decided to pursue [goal]. I'm grateful for your time and for taking my ideas seriously before they were fully formed.",
        ],
      },
      {
        label: 'Years later',
        emoji: '✉️',
        messages: [
          "You may not remember me, but I was in your [subject] class in [year]. I remember you very well, and I've been meaning to thank you ever since.",
          'I work as a [job] now, and I can trace it straight back to your classroom. Thank you.',
          'All these years later, I still [habit you taught]. I think of you every time.',
          "I was too young to see how much effort you put in, and too shy to say anything if I had. You were kind to me at an age when it counted. I've never forgotten it.",
          'Whenever someone asks about my favorite teacher, I say your name. It seemed time you heard about it.',
          'Warm greetings from a grateful member of the class of [year]. I hope life has been good to you.',
        ],
      },
      {
        label: 'Retiring teacher',
        emoji: '🌅',
        messages: [
          'Congratulations on your retirement, and thank you for a lifetime of teaching. Wishing you many happy years.',
          "Your students are all over the place by now, using what you taught them. I'm proud to be one.",
          'May your first free September be everything you imagined.',
          "Dear [name], it's hard to picture the school without you. Thank you for every lesson, every second chance and every year you came back to do it again. Enjoy your rest.",
          "Class dismissed! This time it's your turn to run out the door.",
        ],
      },
      {
        label: 'After the day',
        emoji: '⏰',
        messages: [
          "Teachers' Day has come and gone, but I didn't want to skip saying thank you.",
          "I'm turning this in late, and I accept whatever you take off for it. You're a wonderful teacher.",
          'We missed Teacher Appreciation Week, but we appreciate you all year. Thank you for everything you do for [child].',
          'Please accept my belated thanks for your guidance and support. They have meant a great deal to me.',
          "Now that the other cards are put away, here's one more. You make a real difference, in ordinary weeks like this one most of all.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          'Thank you for answering the question right after you finished explaining it. Every time.',
          "Happy Teachers' Day! May the copier work and may every paper have a name on it.",
          'You can read my handwriting, which puts you ahead of me.',
          'Please find my gratitude enclosed. It is my own work, and I did not start it the night before.',
          "You're a great teacher. Will saying so be on the test?",
        ],
      },
      {
        label: 'Short',
        emoji: '💫',
        messages: [
          "Happy Teachers' Day, and thank you!",
          "I'm lucky to be in your class.",
          'Thanks for never giving up on us.',
          'You make hard things make sense.',
          'With gratitude to a wonderful teacher.',
          'School is better with you there.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'share',
      text: `Check out these ${count} Teachers Day messages and appreciation quotes from Tivalune: ${settings.siteOrigin}${path}`,
    },
    {
      kind: 'cards',
      heading: 'What to write, by who you are',
      intro:
        'The messages above are a start. What makes a note personal is one detail only you could write.',
      items: [
        {
          title: "A parent, to your child's teacher",
          text: 'Name one thing your child talks about at home, since the teacher never gets to hear that part. Let your child add a line or a drawing.',
        },
        {
          title: 'A student',
          text: 'Pick a lesson, a comment or a moment that stuck with you. Two or three sentences in your own words are enough.',
        },
        {
          title: 'A former student, years later',
          text: 'Start with who you are and when you were in the class. Then say what you do now and what part they had in it.',
        },
        {
          title: 'A whole class or a group of parents',
          text: 'Get one big card and have everyone sign it with a short line. Start a week early so no one is left out.',
        },
        {
          title: 'A teacher who is retiring or leaving',
          text: 'Thank them for all their years, not only yours, and wish them well in what comes next.',
          link: { to: '/farewell-messages', label: 'Farewell messages for a teacher →' },
        },
      ],
    },
    DatesByCountry,
    {
      kind: 'cards',
      heading: 'Teacher gift ideas',
      intro:
        'The note matters more than the gift, so keep any gift small and useful. Some schools limit what teachers can accept, so check first.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '✍️',
          title: 'A specific note',
          text: 'Name one thing the teacher did and what came of it.',
          tag: 'Easy',
        },
        {
          emoji: '✏️',
          title: 'Classroom supplies',
          text: "Ask what's running low. US public school teachers who bought their own supplies spent $479 on average in 2014–15, according to the National Center for Education Statistics.",
          tag: 'Easy',
        },
        {
          emoji: '☕',
          title: 'Good coffee or tea',
          text: 'Find out which they drink, and tape a short note to the package.',
          tag: 'Easy',
        },
        {
          emoji: '📖',
          title: 'A book for the class library',
          text: 'Choose a favorite and write a dedication inside the cover.',
          tag: 'Easy',
        },
        {
          emoji: '💌',
          title: 'A card from the whole class',
          text: 'Have every student finish the same sentence, such as "I liked it when you…"',
          tag: 'Medium',
        },
        {
          emoji: '💝',
          title: 'A donation in their name',
          text: 'Give to the school library or a cause they care about, and mention it in your card.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'offer',
      eyebrow: 'Missed it?',
      heading: 'A late thank-you is still a thank-you',
      text: 'Use one of the "After the day" messages above, or write at the end of the school year. For next time, save the date in Tivalune and get an email the day before. World Teachers\' Day is October 5 every year, while Teacher Appreciation Week moves.',
      signup: { label: 'Set a free reminder' },
    },
    {
      kind: 'signup',
      heading: 'Remember Every Teacher Who Made a Difference',
      subtext:
        "Set reminders for Teacher Appreciation Week, World Teachers' Day, and your favorite teachers' birthdays.",
    },
    {
      kind: 'offer',
      text: "Want something more personal? Get an AI-written draft from the teacher's name, the occasion, the style you choose and any notes, such as how you know them.",
      links: [['/greeting-generator', 'Generate a custom teacher message →']],
    },
    'faq',
    'recent',
    'related',
  ],
  faqOpen: 'always',
  faq: [
    (week) => ({
      q: `When is Teacher Appreciation Week ${week.year}?`,
      a: `${weekSentence(week)}, ${week.year}. National Teacher Day falls on ${formatDateKey(week.teacherDay, 'long')}.`,
    }),
    {
      q: "When is World Teachers' Day?",
      a: 'October 5, every year. Many countries have a date of their own: September 5 in India, September 10 in China and the last Friday of October in Australia.',
    },
    {
      q: 'What should I write in a teacher appreciation card?',
      a: 'One specific thing, in two or three sentences. For example: "Thank you for staying after class to go over fractions with me. I\'m not scared of them anymore."',
    },
    {
      q: 'What is a good gift for a teacher?',
      a: "Write the note first. If you'd like to add something, keep it small and useful, like supplies or a book for the class, and check whether the school limits gifts.",
    },
    {
      q: 'Is it too late to thank a teacher after the week is over?',
      a: 'No. Any day works, and the end of the school year is a natural second chance. You could begin, "I missed the official week, but I didn\'t want to miss thanking you."',
    },
    {
      q: 'How do I thank a teacher who changed my life?',
      a: "Write to them, even if it's been decades. Say when you were their student, what they did and where it led. If they've moved on, ask the school to forward your letter.",
    },
  ],
} satisfies Page;

/** Shown only in the four months before the day. */
function TeacherDayCountdown() {
  // A missing countdown becomes 0, which the next line treats as nothing to show, so one check
  // covers both cases. The optional chain stops at the first missing link, so days is not read
  // from an absent result. The hook has to stay above the early return, because hooks must run in
  // the same order on every render.
  const days = useHolidayCountdown(holiday)?.days.teacherDay ?? 0;
  // Lets 1 to 119 through. At 120 the line is still hidden, at 119 it reads "119 days", at 1 it
  // switches to the singular "1 day", and at 0 it disappears, so there is no "in 0 days".
  if (days <= 0 || days >= 120) return null;
  return (
    <p className="whitespace-nowrap max-sm:text-sm">
      📅 National Teacher Day is in <strong>{days}</strong> {days === 1 ? 'day' : 'days'}
    </p>
  );
}

/**
 * Fills the belowChips slot of the filter. The anchor and expand function come from the list it is
 * rendered with, so the box needs no copy of the grid's id and keeps working if the anchor in the
 * page object is renamed.
 */
function StartHere({ list: { anchor, expand } }: OwnBlockProps) {
  // Defined inside the component so that it closes over this list's anchor and expand. It runs
  // when the box calls onBrowse, not during render.
  function browse() {
    // Has to come before the scroll: opening the list can change the layout, and a position
    // measured earlier could be out of date.
    expand();
    // Waits for the next animation frame, so the update started by expand has a chance to reach
    // the page first. The element is looked up inside the callback for the same reason. If no
    // element has that id, getElementById gives null, and scrollToTop receives that null.
    requestAnimationFrame(() => scrollToTop(document.getElementById(anchor)));
  }
  // Browsing gets a handler from here, while for generating only the label is passed. The children
  // are the advice text inside the box.
  return (
    <StartHereBox
      heading="Find the right teacher message faster"
      browseLabel="Browse top teacher messages"
      onBrowse={browse}
      generateLabel="Generate a custom teacher message"
    >
      Pick who you are above, copy a message, then change one line so it names something only this
      teacher did.
    </StartHereBox>
  );
}

/**
 * Each row is place, date rule, note and, in some rows, a language code for a note that isn't in
 * English. The position carries the meaning, so a code can't be given without a note before it.
 * The place doubles as the row key and must be unique. These rules are plain text that no date
 * code reads, and the World Teachers' Day answer above repeats those for India, China and
 * Australia, so change both together.
 */
const countries = [
  [
    'Worldwide (UNESCO)',
    'October 5',
    "World Teachers' Day, held since 1994. Canada, Germany and many other countries use this date.",
  ],
  [
    'United States',
    'First full week of May',
    'Teacher Appreciation Week. National Teacher Day is its Tuesday.',
  ],
  [
    'India',
    'September 5',
    "The birthday of Dr. Sarvepalli Radhakrishnan, and Teachers' Day since 1962.",
  ],
  [
    'Australia',
    'Last Friday of October',
    "World Teachers' Day, moved because October 5 often falls in school holidays.",
  ],
  ['China', 'September 10', ''],
  ['Singapore', 'First Friday of September', ''],
  ['Mexico', 'May 15', 'Día del Maestro', 'es'],
  ['Brazil', 'October 15', 'Dia do Professor', 'pt'],
] as const;

/**
 * Rows come out in the order of the countries array. The place becomes the row heading, and the
 * two cells must stay in the order of the columns, When and then Notes. The lang attribute marks a
 * note such as "Día del Maestro" as Spanish, which lets screen readers pronounce it properly; rows
 * without a code leave it undefined, so no attribute is written. The date is kept on one line so
 * that "Last Friday of October" doesn't break in a narrow column.
 */
function DatesByCountry() {
  // Looked up during render, so a later render can pick up a later week. The result may be
  // missing, and then the intro shrinks to "It depends on where you are." and the table still
  // appears. The first question has no such check, because it receives its week as an argument.
  const week = nextHolidayOccurrence(holiday);
  return (
    <Part
      heading="When is Teachers' Day?"
      intro={`It depends on where you are. ${week ? `${weekSentence(week)}.` : ''}`}
    >
      <ResponsiveTable
        label="Teachers' Day by country"
        corner="Where"
        columns={[{ label: 'When' }, { label: 'Notes' }]}
        rows={countries.map(([where, when, note, lang]) => ({
          key: where,
          heading: where,
          cells: [
            <span key="when" className="whitespace-nowrap">
              {when}
            </span>,
            note && (
              <span key="note" lang={lang}>
                {note}
              </span>
            ),
          ],
        }))}
      />
    </Part>
  );
}
