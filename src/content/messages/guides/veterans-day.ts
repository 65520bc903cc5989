/*
 * Holds the text of the Veterans Day page as data, with small functions for the parts that depend
 * on the calendar. Fixed wording sits in strings, while a sentence that names a year or a holiday
 * date is built when its function is called, so the coming holiday's dates aren't typed in by
 * hand. Veterans Day arrives as the main holiday and Remembrance Sunday as an extra one, and the
 * functions combine the two. The message count is read from `pageCounts` once, as the module
 * loads. The length bounds travel in a separate export, `plan`, outside the page object.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { longDate, yearRows } from '../wording.ts';

/**
 * The address is kept in one constant because it does two jobs: it's the link of the breadcrumb
 * and the key that looks up the message count in `pageCounts`. Change it and the matching key
 * there has to change too, or the lookup finds nothing and the stats line would read "undefined
 * messages". It has to stay above the default export, since the object literal reads it as soon as
 * the module loads. As a `const` string it also keeps its literal type, '/veterans-day', so the
 * lookup can be checked against known keys.
 */
const path = '/veterans-day';

/**
 * The messages sit well inside these bounds. The shortest, "A quiet thank-you from me today. Carry
 * on.", has 42 characters, and the longest are around 160. The section bodies run far past 240, so
 * the range fits the copyable messages and not the prose around them. A new message should stay
 * between the two numbers, or the numbers should move with it. The short texts have a second
 * limit, set by their own introduction: it promises fewer than 25 words each, and the longest now
 * has 15.
 */
export const plan: Plan = {
  characters: { min: 30, max: 240 },
};

/**
 * `satisfies` checks the object against `Page` and gives the callbacks their parameter types, yet
 * keeps the narrower inferred type for importers. Several parts must agree by hand. The jump link
 * '#parent' repeats the id of the parent block. The stats line names nine groups in the order of
 * the nine blocks that have messages, which hold 3 + 5 + 4 + 4 + 4 + 4 + 4 + 5 + 8 = 41, while the
 * number shown comes from `pageCounts`. The Saturday and Sunday rule and the Armistice Day history
 * each appear in a block and again in `faq`, so edit both places.
 */
export default {
  path,
  crumbs: [{ label: 'Veterans Day Messages', to: path }],
  holiday: 'veteransDay',
  otherHolidays: ['remembranceSunday'],
  hero: {
    h1: 'Veterans Day Messages for the Veterans in Your Life',
    lead: 'Veterans hear "Thank you for your service" from strangers all the time. Someone who knows them can name the branch, the years or a story, or simply show that they noticed the day. Start with the section that fits, copy the closest message, and change the details to theirs.',
    // The third argument is an array of the extra holidays, and `[sunday]` takes its first
    // element, matching 'remembranceSunday' as the first entry of `otherHolidays`. Put another
    // holiday ahead of it and the sentence would be at risk of naming the wrong date; an empty
    // array would make `sunday.date` throw. `_next` is there to reach the third position. Both
    // dates should belong to the same year: in 2026 the Sunday is November 8, three days before
    // Veterans Day, but in 2027 it's November 14, three days after. The first `faq` entry uses the
    // same signature, so change them together.
    date: (day, _next, [sunday]) =>
      `Veterans Day ${day.year} is on ${longDate(day.date)}. Remembrance Day falls on the same date, and Remembrance Sunday in the UK is on ${longDate(sunday.date)}.`,
    countdown: { name: 'Veterans Day', today: 'Today is Veterans Day' },
    jump: { label: 'Find a message', to: '#parent' },
    stats: `${pageCounts[path]} messages: card messages, a parent or grandparent, your partner, a friend, a coworker, someone serving far from home, someone who lost someone who served, Remembrance Day, and short texts.`,
  },
  blocks: [
    {
      id: 'when',
      heading: 'When is Veterans Day?',
      body: `
        Veterans Day is November 11 every year, whatever the weekday. It's a US federal holiday: when it falls on a Saturday, federal offices usually close on the Friday before, and when it falls on a Sunday, on the Monday after. States, schools and private employers decide for themselves, so a veteran may not have the day off.

        November 11 is also Remembrance Day in Canada, the UK, Australia and other Commonwealth countries. The UK holds its main services and parades on Remembrance Sunday, the second Sunday of November.`,
      // Here the arguments are lists of occurrences, one per holiday, so `sundays` is used whole
      // and not unpacked as in `hero.date`. The Remembrance Day table reuses `days` under another
      // label, because both holidays are on November 11 and a separate list would hold the same
      // dates. Remembrance Sunday needs its own list: as the second Sunday of November it moves
      // between the 8th and the 14th, for example November 9 in 2025, November 8 in 2026 and
      // November 14 in 2027. Swapping the two parameters would put moving dates under the fixed
      // holidays.
      dates: (days, sundays) => [
        { heading: 'In the United States', rows: yearRows('Veterans Day', days) },
        {
          heading: 'Remembrance Day',
          rows: yearRows('Remembrance Day', days),
          note: 'Canada, the UK, Australia and other Commonwealth countries.',
        },
        { heading: 'Remembrance Sunday in the UK', rows: yearRows('Remembrance Sunday', sundays) },
      ],
    },
    {
      id: 'differences',
      heading: 'Veterans Day, Memorial Day and Remembrance Day',
      body: `
        These three days get mixed up, and each calls for different words.

        - **Veterans Day** (November 11, United States) thanks everyone who served, in war or in peace, and is mostly for the living. A cheerful message is fine.
        - **Memorial Day** (the last Monday of May, United States) mourns those who died while serving. Don't wish anyone a happy one.
        - **Remembrance Day** (November 11, Commonwealth countries) remembers those who died in war, and in Canada everyone who served as well. People keep a silence at 11 a.m. and wear a red poppy. It's never wished happy either.

        Both November days go back to the armistice that took effect at the eleventh hour of the eleventh day of the eleventh month of 1918. The US called November 11 Armistice Day until 1954, when it became Veterans Day. Memorial Day is older, dating from the years after the Civil War, and it's the day Americans wear poppies.`,
    },
    {
      id: 'write',
      heading: 'What to write to a veteran',
      body: `
        In a 2019 poll, nearly half of the veterans and service members asked said that "Thank you for your service" made them uneasy. It's kindly meant, but on its own it's what a stranger says.

        1. **Name something you know.** Their branch, their years or the job they did is enough.
        2. **Let them choose what to share.** Don't ask about combat or assume trauma. Peacetime, Guard and Reserve service count, too.
        3. **Use their words.** If they say "my time in the Navy," don't turn it into "your heroic sacrifice."
        4. **Leave politics and war out of it.** You're writing about one person.

        Short is usually right. Send a private text, and ask first before you post their photo in uniform.`,
      messages: [
        [
          'A card that names their branch and years',
          'You gave the Navy six years, at an age when most of us were thinking only of ourselves. I respect that very much, and I wanted to tell you so this Veterans Day.',
        ],
        [
          "A veteran who'd rather not make a fuss",
          "No speech. I know what day it is, and you're the one I thought of.",
        ],
        [
          "A veteran you're getting to know",
          "Happy Veterans Day. I only know a little about your time in the service. I'd like to hear as much as you care to tell, whenever that is.",
        ],
      ],
    },
    {
      id: 'parent',
      heading: 'For a parent or grandparent who served',
      body: "Say what you only half noticed growing up: the moves, the early mornings, the habits that never left. Thank them the same way for peacetime, Guard, Reserve or desk service. If your mother or grandmother served, write to her as the veteran, since she may be used to being taken for a veteran's wife. For a Marine, you can also mention the Marine Corps birthday on November 10, the day before.",
      messages: [
        [
          'Your father',
          "Dad, I've been thinking about how young you were when you signed up. The older I get, the more that means to me. Happy Veterans Day. I'm proud to be your kid.",
        ],
        [
          'Your mother, who served',
          'When they ask the veterans to stand, I love watching you get up. You earned that, Mom. Happy Veterans Day.',
        ],
        [
          'A grandparent who served in peacetime',
          "You raised your hand without knowing what would be asked of you. I'm thankful those were peaceful years, and I honor you for being ready.",
        ],
        [
          'Your grandmother, who served',
          'Grandma, you wore the uniform when far fewer women did. I tell people that every chance I get. Happy Veterans Day!',
        ],
        [
          'A parent in the Guard or Reserve',
          "A job, a family and drill weekends on top. I used to think every parent did that. Now I know better, and I'm grateful.",
        ],
      ],
    },
    {
      id: 'partner',
      heading: 'For your partner',
      body: "Your partner may love this day or dread it, and you're the one who knows which. Write to the person you live with, more than to the uniform. If they keep it private, leave a note on the counter. If they're in the Guard or Reserve, thank them for the weekends it takes.",
      messages: [
        [
          'Your wife, who served',
          "Happy Veterans Day to my wife. I admire the woman who served, and I'm crazy about the one I get to come home to.",
        ],
        [
          'A husband who keeps the day quiet',
          "We can treat today like any other day. I just wanted it written down somewhere that I'm proud of you. I love you.",
        ],
        [
          'Your first Veterans Day together',
          "This is my first Veterans Day with you, and I don't know yet how you like to spend it. Tell me, and that's what we'll do.",
        ],
        [
          'A partner in the Reserve',
          'I know what those weekends cost you, because I see you on the Mondays. Thank you for sticking with it. Happy Veterans Day, love.',
        ],
      ],
    },
    {
      id: 'friend',
      heading: 'For a friend who served',
      body: 'A text is plenty. If you served together, bring up a memory or just call. If their service came before your friendship, mention the one thing you know about it. When a friend skips the day, respect that and write about the friendship.',
      messages: [
        [
          'A friend you served with',
          "I don't miss the waiting around, but I do miss who I waited with. Happy Veterans Day. Call me, and we'll get the stories wrong together.",
        ],
        [
          'A friend who served before you met',
          'I never knew you in uniform, but I know how you look after your people, and I can guess where some of that comes from. Happy Veterans Day.',
        ],
        [
          'A friend who skips the day',
          "Just checking in on a November day to say that you're a good friend and I like having you around.",
        ],
        [
          'A friend just out of the service',
          "Happy first Veterans Day as a civilian! It's a big change, and you don't have to have it figured out. I'm around whenever you want to talk.",
        ],
      ],
    },
    {
      id: 'coworker',
      heading: 'For a coworker who served',
      body: "At work, keep it private and short. Never announce someone's service in a group channel or a meeting without asking them first. A direct message or a word in passing is enough. If you're their manager, the best gift may be some flexibility on the day.",
      messages: [
        [
          'A private note to a coworker',
          "I remembered that you served and didn't want today to pass without a word. Happy Veterans Day.",
        ],
        [
          'A manager who served',
          'With respect and appreciation on Veterans Day. Thank you for your years in uniform, and for the steady way you lead this team.',
        ],
        [
          'A coworker in the Guard',
          "You do this job and then go do another one for the rest of us. That doesn't go unnoticed. Happy Veterans Day!",
        ],
        [
          'From a manager to someone on the staff',
          "Happy Veterans Day. If there's a ceremony you'd like to attend or you want some time to yourself, let me know and we'll make it work.",
        ],
      ],
    },
    {
      id: 'far',
      heading: 'For someone serving far from home',
      body: "People serving now notice the day too, although in the US their own day is Armed Forces Day in May. Write about home, and don't ask where they are or what they're doing. Send news, keep your worry out of it, and mail a card early. For the other days apart, we have [miss you messages](/miss-you-messages).",
      messages: [
        [
          'Someone deployed',
          "It's Veterans Day here, and everyone's asking about you. Home is right where you left it. Write when you can, and don't worry when you can't.",
        ],
        [
          'Their first Veterans Day in uniform',
          'November 11 feels different now that one of those uniforms has you in it. We are so proud of you.',
        ],
        [
          'A spouse stationed overseas',
          "Every flag I pass today makes me think of you, as if I needed reminding. I love you, and I'm saving up all the news.",
        ],
        [
          'A friend stationed far away',
          "Happy Veterans Day from back home! Name one thing you can't get over there, and I'll see if it fits in a box.",
        ],
      ],
    },
    {
      id: 'loss',
      heading: 'For someone who lost someone who served',
      body: `
        Use the person's name and one specific memory. Offer company in a way that's easy to turn down. Don't tell the family how proud they must be, because pride may not be what they feel today.

        Families whose loved one died in service are often called Gold Star families, after the wartime custom of displaying a gold star for someone who wouldn't come home. Memorial Day is the day set aside for those who died in service, but Veterans Day can be hard as well. Use the term only if the family uses it.

        Our [condolence messages](/condolence-messages) have more words, for every kind of loss.`,
      messages: [
        [
          'A first Veterans Day without their father',
          "I'm remembering your dad this Veterans Day, for his service and for the man he was. I'm sorry he isn't here for you to call.",
        ],
        [
          'A family who lost someone in service',
          "Today I am thinking of the one who didn't come home, and of all of you who live with that every day. I will not forget.",
        ],
        [
          'The spouse of a veteran who died',
          "This day belonged to the two of you for a long time. If you'd like someone along at the cemetery or at home, I can be there. If you'd rather be alone, I understand.",
        ],
        [
          'A grandparent you remember together',
          "I keep thinking about Grandpa today. Which of his stories do you remember? I'd like to write them down while we both still know them.",
        ],
      ],
    },
    {
      id: 'remembrance',
      heading: 'Remembrance Day messages',
      body: `
        Remembrance Day is quieter than Veterans Day. At 11 a.m. on November 11, people keep two minutes of silence in Canada and the UK, and one minute in Australia. Red poppies are worn in the weeks before, and many people write the line from the war memorials: "Lest we forget." In Australia and New Zealand, the larger day of remembrance is Anzac Day, on April 25.

        Name the person being remembered, say that you'll keep the silence, and end simply. Never wish anyone a happy Remembrance Day.`,
      messages: [
        [
          'A friend in Canada',
          "I'll be keeping the two minutes with you at eleven, and thinking of the Canadians who served. Lest we forget.",
        ],
        [
          'Family in the UK on Remembrance Sunday',
          "Thinking of you all this Remembrance Sunday, and of those our family remembers. I'll be silent here when you are.",
        ],
        [
          'Someone in Australia',
          "I'm pausing for the minute's silence today, for your family and for all who never made it back to Australia.",
        ],
        [
          'Someone in New Zealand',
          'I know Anzac Day is the main one for you, but I am remembering with you this November 11 as well.',
        ],
        [
          'A veteran on Remembrance Day',
          "For you, the silence may have names and faces in it. I'm thinking of you today, and of them.",
        ],
      ],
    },
    {
      id: 'short',
      heading: 'Short texts for Veterans Day',
      body: 'Each of these is under 25 words, for a morning text, the family group chat or a veteran who would rather keep the day low-key. Send one as written, or change a name.',
      messages: [
        [
          'First thing in the morning',
          'Good morning, and happy Veterans Day! I wanted to be the first to say it.',
        ],
        ['A veteran who likes it low-key', 'A quiet thank-you from me today. Carry on.'],
        ['Your mother', 'Happy Veterans Day to my favorite veteran. Love you, Mom.'],
        [
          'The family group chat',
          "Happy Veterans Day to those in this family who served. We're grateful for you.",
        ],
        ['A coworker', "Wishing you a good Veterans Day. It's an honor to work with you."],
        [
          'Someone away from home',
          'Sending a piece of home your way this Veterans Day. We miss you.',
        ],
        ['A day late', 'I missed Veterans Day by a day, but the thanks are good all year.'],
        [
          'An old friend from your unit',
          "Buddy check. How are you doing these days? I'd serve with you again.",
        ],
      ],
      note: 'Thanksgiving is next on most calendars, and we have [Thanksgiving messages](/thanksgiving-messages) ready. The [holiday calendar](/holiday-calendar) has every date through the end of the year.',
    },
    {
      kind: 'signup',
      heading: 'Remember the rest of their year',
      subtext:
        "Save your dad's birthday too, and the birthdays and anniversaries of everyone you wrote to today. Tivalune emails you the day before each one, with a message ready to edit and send.",
      source: 'veterans_day_messages',
    },
    'faq',
    'related',
  ],
  faq: [
    (day, _next, [sunday]) => ({
      q: `When is Veterans Day ${day.year}?`,
      a: `Veterans Day ${day.year} is on ${longDate(day.date)}. It's always November 11, whatever the day of the week. When it falls on a Saturday, federal offices usually close on the Friday before, and when it falls on a Sunday, on the Monday after. Remembrance Day is the same date, and the UK's Remembrance Sunday is on ${longDate(sunday.date)}.`,
    }),
    {
      q: "What's the difference between Veterans Day and Memorial Day?",
      a: 'Veterans Day, November 11, thanks everyone who served and is mostly for living veterans. Memorial Day, the last Monday of May, remembers those who died while serving.',
    },
    {
      q: 'Is it okay to say "Happy Veterans Day"?',
      a: "Yes. The day is mainly for thanking living veterans. Don't wish anyone a happy Memorial Day or Remembrance Day, which are days of mourning.",
    },
    {
      q: 'What can I say instead of "Thank you for your service"?',
      a: 'Something only you could say: their branch, their years, a story they told you or a habit they kept. Ask about their service only if they want to talk, never assume they saw combat, and tie your thanks to one specific thing.',
    },
    {
      q: 'Why is Veterans Day on November 11?',
      a: 'The armistice that ended the fighting in World War I took effect at the eleventh hour of the eleventh day of the eleventh month of 1918. The anniversary was called Armistice Day until 1954, when it became Veterans Day to honor the veterans of all wars.',
    },
    {
      q: 'What is Remembrance Day?',
      a: "It's November 11 in Canada, the UK, Australia and other Commonwealth countries, when people remember those who died in war with a silence at 11 a.m. and red poppies. It's a quiet day, so a message should remember and not celebrate.",
    },
    {
      q: 'Does Veterans Day have an apostrophe?',
      a: "No. The US Department of Veterans Affairs writes it without one, because the day honors all veterans and doesn't belong to them.",
    },
  ],
} satisfies Page;
