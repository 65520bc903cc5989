/*
 * Builds the catalog of free tools and the page that presents it. Compact rows go through a helper
 * that turns them into objects and fills in item counts, giving sections for display. The sections
 * are then flattened into one list, whose length appears in the page's texts, and filtered into a
 * second list for search engines. All of this runs once while the module loads, so the order
 * matters: counts, then helper, then sections, then the lists, then the page object that reads
 * them.
 */
import { CONSOLIDATED_PAGES, NOINDEX_PATHS } from '../../components/head/canonical.ts';
import { itemListSchema } from '../../components/head/schemas.ts';
import type { Tool } from '../../components/tools/ToolFrame.tsx';
import { settings } from '../../config/settings.ts';
import { pageCounts, seoYear } from '../../utils/site/pageCounts.ts';
import { TEMPLATE_COUNT } from '../templates/templateStats.ts';

/** "{count}" in a description stands for the number of items on that page. */
type Row = [emoji: string, title: string, path: string, description: string, action?: string];

/**
 * Widened to plain string keys so that a row's path, typed just as string, can index it. The price
 * is that a path without a count gives undefined and the compiler doesn't object.
 */
const counts: Record<string, number> = pageCounts;

/**
 * Turns one group of rows into a named section. The action falls back to 'Open the messages',
 * which is why the message rows leave it out. `replace` with a string changes the first "{count}"
 * only, and a text without it stays as it is: with a count of 120, "{count} gift ideas" becomes
 * "120 gift ideas". A row may use the placeholder only if its path has a count, or the text would
 * read "undefined".
 */
const section = (name: string, rows: Row[]) => ({
  name,
  tools: rows.map(([emoji, title, path, description, action = 'Open the messages']) => ({
    emoji,
    title,
    path,
    description: description.replace('{count}', String(counts[path])),
    action,
  })),
});

// biome-ignore format: one tool per line
export const FREE_TOOL_SECTIONS = [
  section('Birthday & Celebrations', [
    ['🎂', 'Age Calculator', '/age-calculator', 'Calculate exact age in years, months, and days from any birthdate', 'Calculate an age'],
    ['⏳', 'Birthday Countdown', '/birthday-countdown', 'Count down the days, hours, and minutes to your next birthday', 'Start the countdown'],
    ['🎁', 'Birthday Gift Ideas', '/birthday-gift-ideas', '{count} gift ideas filtered by age, theme, and budget', 'See the gift ideas'],
    ['🎈', 'Birthday Party Ideas', '/birthday-party-ideas', '{count} party ideas for every age group and theme', 'See the party ideas'],
    ['🔔', 'Birthday Reminder', '/birthday-reminder', 'Never forget a birthday: email reminders', 'See how reminders work'],
  ]),
  section('Anniversaries', [
    ['💎', 'Anniversary Gift Ideas', '/anniversary-gifts', '{count} anniversary gifts by milestone year, traditional & modern', 'See the gift ideas'],
  ]),
  section('Writing Helpers', [
    ['💬', 'Greeting Generator', '/greeting-generator', 'Free starter greetings for any occasion.', 'Use the generator'],
    ['✍️', 'What to Write', '/what-to-write', 'Get suggestions for what to write in cards and messages', 'Get ideas for your card'],
    ['📧', 'Email Signature Generator', '/email-signature', 'Make an email signature with your name, job title and company, ready to paste into Gmail, Outlook or Apple Mail', 'Make a signature'],
    ['📝', 'Greeting Templates', '/templates', `${TEMPLATE_COUNT} message templates for birthdays, anniversaries, sympathy and more`, 'Browse the templates'],
  ]),
  section('Messages for Every Occasion', [
    ['🙏', 'Thank You Messages', '/blog/thank-you-messages-for-every-occasion', '{count} thank you messages for every occasion and relationship'],
    ['🕊️', 'Condolence Messages', '/condolence-messages', '{count} sympathy messages for loss of loved ones, pets, and more'],
    ['💐', 'Get Well Messages', '/get-well-messages', '{count} get well soon messages: after surgery, illness, for kids & more'],
    ['💔', 'Apology Messages', '/apology-messages', '{count} sincere apology messages for partners, friends, family & coworkers'],
    ['🎊', 'Congratulations Messages', '/congratulations-messages', '{count} congratulations messages for every milestone and achievement'],
    ['💒', 'Wedding Wishes', '/wedding-wishes', '{count} wedding card messages for couples, friends, and family'],
    ['🍼', 'New Baby Messages', '/new-baby-messages', '{count} new baby congratulations for parents, grandparents & more'],
    ['💕', 'Anniversary Messages', '/anniversary-messages', '{count} anniversary messages by milestone year with celebration ideas'],
    ['👋', 'Farewell Messages', '/farewell-messages', '{count} goodbye messages for coworkers, friends, bosses & teachers'],
    ['🏖️', 'Retirement Messages', '/blog/retirement-wishes-messages', '{count} retirement wishes: funny, heartfelt, for boss & coworkers'],
    ['🍀', 'Good Luck Messages', '/good-luck-messages', '{count} good luck messages for exams, new jobs, interviews & more'],
    ['💭', 'Thinking of You', '/thinking-of-you-messages', '{count} thinking of you messages for friends, family & partners'],
  ]),
  section('Seasonal & Holiday Hubs', [
    ['💐', "Mother's Day", '/mothers-day', "{count} messages, gift ideas & countdown for Mother's Day"],
    ['👔', "Father's Day", '/fathers-day', "{count} messages, gift ideas & countdown for Father's Day"],
    ['🐣', 'Easter', '/easter', '{count} messages, traditions & countdown for Easter Sunday'],
    ['🎓', 'Graduation', '/graduation', '{count} messages, gift ideas & tips for graduation season'],
    ['🎄', 'Christmas', '/christmas-messages', '{count} messages and traditions for Christmas Day'],
    ['❤️', "Valentine's Day", '/valentines-day', '{count} love messages, date ideas & countdown'],
    ['🌙', 'Ramadan & Eid', '/ramadan', '{count} messages, Eid countdown, iftar invitations & traditions'],
    ['🪔', 'Diwali', '/diwali', '{count} messages, 5-day celebration guide & traditions'],
    ['🎨', 'Holi', '/holi', 'Festival of Colors messages, traditions & celebration guide'],
    ['🌿', 'Nowruz', '/nowruz', '{count} Persian New Year messages, Haft-Sin guide & traditions'],
    ['✡️', 'Passover', '/passover', '{count} messages, from the first Seder to the last day, and the dates'],
    ['💪', "Women's Day", '/womens-day', '{count} messages for the women you know, by relationship, and the date'],
    ['☘️', "St. Patrick's Day", '/st-patricks-day', '{count} messages, the greeting in Irish, and the date'],
    ['🎃', 'Halloween', '/halloween', '{count} messages for kids, grandkids, family and friends, and the date'],
  ]),
  section('Planning & Calendars', [
    ['📅', `Holiday Calendar ${seoYear}`, '/holiday-calendar', 'Complete calendar of holidays, observances, and celebrations', 'See the calendar'],
  ]),
];

/**
 * One flat list in section order, 37 tools at present (5 + 1 + 4 + 12 + 14 + 1). A tool placed in
 * two sections would be counted twice, as nothing here removes duplicates.
 */
export const FREE_TOOLS = FREE_TOOL_SECTIONS.flatMap(({ tools }) => tools);

/** The tools that search engines may index. */
const LISTED_FREE_TOOLS = FREE_TOOLS.filter(
  ({ path }) => !NOINDEX_PATHS.includes(path) && !(path in CONSOLIDATED_PAGES),
);

/**
 * The callbacks above and the item list below destructure a `path` of their own, which hides this
 * one; there it means the path of a single tool.
 */
const path = '/free-tools';
/**
 * Names the page in its head title, its schema and the item list, but the visible heading has
 * different wording.
 */
const name = 'Free Birthday & Greeting Tools';

/**
 * The counts in the lead and the schema description cover every tool on the page, while the item
 * list holds only those that search engines may index, so the two can differ. The page's address
 * is the site origin joined directly to the path; as the path starts with a slash, an origin
 * ending in one would double it. Adding a row to a section updates the counts and, if the page is
 * indexable, the item list too.
 */
export const tool: Tool = {
  path,
  head: {
    title: `${name}: Calculators & Countdowns`,
    description:
      'Free birthday tools including age calculator, birthday countdown, greeting generator, gift ideas, and more. All free, no signup required.',
    schemas: [
      {
        '@type': 'CollectionPage',
        name,
        description: `${FREE_TOOLS.length} free tools for birthdays, relationships, greetings, and celebrations.`,
        url: settings.siteOrigin + path,
        mainEntity: itemListSchema(
          name,
          LISTED_FREE_TOOLS.map(({ title, path }) => ({ name: title, path })),
        ),
      },
    ],
  },
  crumbs: [{ label: 'Free Tools', to: path }],
  title: 'Free Tools for Every Occasion',
  lead: `${FREE_TOOLS.length} free calculators, generators, message collections and planners to help you celebrate life's moments, no signup required.`,
  faq: [
    {
      q: 'Are these tools really free?',
      a: "Yes. Every tool on this page is free, and you don't have to sign up to try it.",
    },
    {
      q: 'Do I need an account?',
      a: 'Not for most tools: the age calculator, birthday countdown and gift ideas work right away. A free account lets you save birthdays and get reminders.',
    },
    {
      q: 'Which tool should I start with?',
      a: "If you're writing to someone, start with the greeting generator. If you keep missing birthdays, save the date in Tivalune, which emails you the day before with a message ready.",
    },
  ],
};

/**
 * The number is formatted with a fixed locale, so 1234 reads "1,234" wherever the code runs.
 * Without the argument the separator would follow the machine's own locale and could differ
 * between server and browser. The count belongs to the messages page, not to the tools listed
 * here.
 */
export const messagesOffer = {
  heading: 'Looking for messages instead?',
  text: `Browse ${pageCounts['/messages'].toLocaleString('en-US')} free, heartfelt messages for every occasion: sympathy, congratulations, farewell, and more.`,
};

/**
 * Its source differs from the one in the email signature footer, which keeps signups from the two
 * pages apart.
 */
export const footerOffer = {
  heading: 'Never Miss a Birthday Again',
  text: 'Sign up free and get email reminders before every birthday, anniversary, and important date. (SMS reminders are not offered.)',
  signup: { label: 'Sign up free', source: 'free_tools_footer' },
};
