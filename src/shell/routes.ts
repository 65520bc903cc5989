/*
 * Holds the table of public pages and the map of redirects from which the path rules, the router
 * and the build take their answers. A path is looked up by its own row first, then by a row with a
 * parameter whose start it shares, and then among the redirects. Page modules are loaded by
 * `import()` inside functions, so reading the table loads none of them. Redirects come from two
 * lists: "/forgot-birthday" leads to "/templates/forgot-birthday", and the alias "/chanukah" to
 * "/hanukkah". Aliases are split at single spaces, and if a path is in both lists, the alias wins.
 */
import type { ComponentType } from 'react';

/**
 * An empty row is complete: it means a message page with sign-up bar, header and footer, without
 * the cloud client and not shown in the Mac app. The first two flags count as on unless they are
 * `false`, the last two as off unless set. A row with a parameter takes no flags from the row of
 * its parent path, so both have to state them.
 */
export type PageRow = {
  /**
   * Loads the page's module. Message pages need none: their file in `content/messages/` is found by
   * its name.
   */
  page?: () => Promise<{ default: ComponentType }>;
  /**
   * For a row with a parameter: the paths to prerender and to list in the sitemap. Only the build
   * calls it; load the catalog with `import()`, so that it stays out of the start bundle.
   */
  paths?: () => Promise<string[]>;
  /** Whether the sticky sign-up bar is shown; by default it is. */
  sticky?: boolean;
  /** Whether the page has the site's header and footer; by default it has. */
  chrome?: boolean;
  /** Whether the cloud client is prefetched once the page is idle. */
  idleCloud?: boolean;
  /** Whether the Mac app shows the page, too. */
  desktop?: boolean;
};

/**
 * Serves "/group-card" with and without a card id, so both keep the same flags. The header and
 * footer stay, as `chrome` is left out.
 */
const groupCardPage: PageRow = {
  page: () => import('../pages/greetings/group/GroupCardPage.tsx'),
  sticky: false,
};

/**
 * Both reminder paths need `idleCloud`. The cloud rule cuts "/:eventId" off and also covers
 * subpaths, so if either row lacked the flag, "/reminder" and "/reminder/abc" would both go
 * without the client.
 */
const reminderPage: PageRow = {
  page: () => import('../pages/greetings/reminder/ReminderLandingPage.tsx'),
  sticky: false,
  chrome: false,
  idleCloud: true,
};

/**
 * Three paths share this row, which doesn't tell the module which of them was opened.
 */
const guidePage: PageRow = { page: () => import('../pages/info/ReminderGuidePage.tsx') };

/**
 * "/terms" and "/tos" are both pages of their own, not redirects, so a change here affects the two
 * alike. The app-store build has a separate list that maps both to the website's "/terms".
 */
const termsPage: PageRow = {
  page: () => import('../pages/info/legal/TermsPage.tsx'),
  sticky: false,
  desktop: true,
};

/**
 * Used by "/privacy" and "/privacy-policy" in the same way as the terms; a new alternative path
 * would also need an entry in the list of website copies in `paths.ts`.
 */
const privacyPage: PageRow = {
  page: () => import('../pages/info/legal/PrivacyPage.tsx'),
  sticky: false,
  desktop: true,
};

/** The public pages, a row each; everything that depends on a page's path is read from here. */
export const pages: Record<string, PageRow> = {
  // The site
  '/': {
    // The layout gives this page no `main` element because the page brings its own. Its missing
    // `idleCloud` concerns "/" alone: the cloud rule compares it exactly, as its subpaths would be
    // the whole site.
    page: () => import('../pages/landing/LandingPage.tsx'),
    sticky: false,
    chrome: false,
  },
  '/about': { page: () => import('../pages/info/AboutPage.tsx'), sticky: false },
  '/contact': {
    // `desktop` holds for this exact path, with any number of trailing slashes. "/legal/help",
    // which redirects here, has no row and so doesn't get the flag.
    page: () => import('../pages/info/contact/ContactPage.tsx'),
    sticky: false,
    desktop: true,
  },
  '/faq': { page: () => import('../pages/info/FaqPage.tsx'), sticky: false, desktop: true },
  '/changelog': { page: () => import('../pages/landing/ChangelogPage.tsx'), sticky: false },
  '/integrations': { page: () => import('../pages/info/IntegrationsPage.tsx'), sticky: false },
  '/slack': { page: () => import('../pages/account/slack/SlackPage.tsx'), sticky: false },
  '/import-facebook-birthdays': {
    page: () => import('../pages/info/FacebookImportGuidePage.tsx'),
    sticky: false,
  },
  '/use-cases': { page: () => import('../pages/info/UseCasesPage.tsx') },
  '/anniversary-reminder': guidePage,
  '/family-birthday-reminders': guidePage,
  '/mac-birthday-reminder': guidePage,
  '/birthday-reminder': { page: () => import('../pages/landing/BirthdayReminderPage.tsx') },
  '/birthday-reminder-app': { page: () => import('../pages/landing/BirthdayReminderAppPage.tsx') },

  // Terms
  '/terms': termsPage,
  '/tos': termsPage,
  '/privacy': privacyPage,
  '/privacy-policy': privacyPage,
  '/sms-terms': { page: () => import('../pages/info/legal/SmsTermsPage.tsx'), desktop: true },
  '/subprocessors': {
    // Unlike the other legal pages this one is not marked for the Mac app, and it has no website
    // copy listed for the app-store build either.
    page: () => import('../pages/info/legal/SubProcessorsPage.tsx'),
    sticky: false,
  },

  // Accounts, and what people share
  '/invite': {
    // In the app-store build a redirect to "/home" takes precedence over `desktop`, so the flag
    // matters for the other Mac build. On the website, signed-in users get the workspace's version
    // of this path.
    page: () => import('../pages/account/invite/InvitePage.tsx'),
    sticky: false,
    desktop: true,
  },
  '/desktop/google-signin': {
    // Despite its path, this page is not marked for display inside the Mac app. It gets the cloud
    // client early, which public pages otherwise go without.
    page: () => import('../pages/account/DesktopGoogleSignInPage.tsx'),
    sticky: false,
    chrome: false,
    idleCloud: true,
  },
  '/verify-email': {
    // With `chrome` off the layout leaves out the sign-up bar as well; `sticky` is still set
    // because `isStickySignupPath` looks at that flag alone.
    page: () => import('../pages/account/VerifyEmailPage.tsx'),
    sticky: false,
    chrome: false,
    idleCloud: true,
    desktop: true,
  },
  '/reset-password': {
    // Needs the same flags as "/verify-email": without `idleCloud` the cloud client would not be
    // prefetched here, and without `desktop` the Mac app would not allow the path.
    page: () => import('../pages/account/ResetPasswordPage.tsx'),
    sticky: false,
    chrome: false,
    idleCloud: true,
    desktop: true,
  },
  '/account-deleted': {
    page: () => import('../pages/account/AccountDeletedPage.tsx'),
    sticky: false,
    chrome: false,
    idleCloud: true,
    desktop: true,
  },
  '/profile/:userId': {
    // There is no row for "/profile" itself, so that path isn't public while "/profile/abc" is.
    // Having no `paths`, the row gives the build no ids to prerender. A `desktop` flag would do
    // nothing here, since that check looks up the exact path and never falls back to a row with a
    // parameter.
    page: () => import('../pages/account/PublicProfilePage.tsx'),
    sticky: false,
  },
  '/group-card': groupCardPage,
  '/group-card/:cardId': groupCardPage,
  '/reminder': reminderPage,
  '/reminder/:eventId': reminderPage,

  // Templates, articles and comparisons
  '/templates': { page: () => import('../pages/templates/TemplatesGalleryPage.tsx') },
  '/templates/:category': {
    // Any path that starts with "/templates/" gets this row, even if its slug is unknown.
    // "/templates/" alone loses its slash first and so gets the gallery's row.
    page: () => import('../pages/templates/TemplatePage.tsx'),
    // The short template redirects rely on this catalog: "/forgot-birthday" needs the slug
    // "forgot-birthday" in it, but the path check accepts any slug and would not notice a missing
    // one.
    paths: async () => {
      const { templateSummaries } = await import('../content/templates/templateSummaries.ts');
      return [...templateSummaries.keys()].map((slug) => `/templates/${slug}`);
    },
  },
  '/blog': { page: () => import('../pages/blog/BlogPage.tsx') },
  '/blog/:slug': {
    // The row also covers deeper paths, so "/blog/a/b" counts as public and has the header, footer
    // and sign-up bar.
    page: () => import('../pages/blog/BlogPostPage.tsx'),
    // Some aliases lead to single posts, such as "/engagement-wishes", so renaming a post's slug
    // means changing its alias as well.
    paths: async () => {
      const { blogPostsNewestFirst } = await import('../content/blog/blogPosts.ts');
      return blogPostsNewestFirst.map(({ slug }) => `/blog/${slug}`);
    },
  },
  '/compare': { page: () => import('../pages/compare/ComparePage.tsx') },
  '/compare/:competitor': {
    page: () => import('../pages/compare/CompareDetailPage.tsx'),
    // The object's keys are the slugs, so renaming a key moves the page to another address.
    paths: async () => {
      const { COMPETITORS } = await import('../content/compare/competitorFacts.ts');
      return Object.keys(COMPETITORS).map((slug) => `/compare/${slug}`);
    },
  },

  // Messages
  '/messages': { page: () => import('../pages/messages/hub/MessagesHubPage.tsx') },
  '/birthday-wishes': {},
  '/birthday-messages': {},
  '/birthday-quotes': {},
  '/birthday-card-messages': {},
  '/funny-birthday-wishes': {},
  '/short-birthday-messages': {},
  '/milestone-birthday-messages': {},
  '/anniversary-messages': {},
  '/anniversary-wishes': {},
  '/work-anniversary-messages': {},
  '/baby-shower-messages': {},
  '/boss-day-messages': {},
  '/congratulations-messages': {},
  '/engagement-messages': {},
  '/farewell-messages': {},
  '/good-luck-messages': {},
  '/graduation-messages': {},
  '/housewarming-messages': {},
  '/new-baby-messages': {},
  '/promotion-messages': {},
  '/retirement-messages': {},
  '/reunion-messages': {},
  '/wedding-wishes': {},
  '/welcome-messages': {},
  '/apology-messages': {},
  '/condolence-messages': {},
  '/encouragement-messages': {},
  '/friendship-messages': {},
  '/friendship-day-messages': {},
  '/get-well-messages': {},
  '/good-morning-messages': {},
  '/love-messages': {},
  '/miss-you-messages': {},
  '/sorry-messages': {},
  '/thank-you-messages': { page: () => import('../pages/ideas/ThankYouMessagesPage.tsx') },
  '/thinking-of-you-messages': {},

  // Holidays
  '/holiday-calendar': { page: () => import('../pages/calendars/HolidayCalendarPage.tsx') },
  '/event-calendar': { page: () => import('../pages/calendars/EventCalendarPage.tsx') },
  '/holiday-messages': {},
  '/christmas-messages': {},
  '/diwali': {},
  '/easter': {},
  '/easter-messages': {},
  '/fathers-day': {},
  '/fathers-day-messages': {},
  '/graduation': {},
  '/halloween': {},
  '/hanukkah': {},
  '/holi': {},
  '/mothers-day': {},
  '/mothers-day-messages': {},
  '/new-year-messages': {},
  '/nowruz': {},
  '/passover': {},
  '/ramadan': {},
  '/st-patricks-day': {},
  '/teachers-day-messages': {},
  '/thanksgiving-messages': {},
  '/valentines-day': {},
  '/valentines-day-messages': {},
  '/veterans-day': {},
  '/womens-day': {},

  // Tools and ideas
  '/free-tools': { page: () => import('../pages/tools/FreeToolsPage.tsx') },
  '/age-calculator': { page: () => import('../pages/tools/dates/AgeCalculatorPage.tsx') },
  '/anniversary-gifts': { page: () => import('../pages/ideas/AnniversaryGiftIdeasPage.tsx') },
  '/baby-names': { page: () => import('../pages/tools/names/BabyNameGeneratorPage.tsx') },
  '/birthday-countdown': { page: () => import('../pages/tools/dates/BirthdayCountdownPage.tsx') },
  '/birthday-gift-ideas': { page: () => import('../pages/ideas/BirthdayGiftIdeasPage.tsx') },
  '/birthday-party-ideas': { page: () => import('../pages/ideas/BirthdayPartyIdeasPage.tsx') },
  '/days-until-calculator': {
    // Only `page` is given, so the defaults apply: sign-up bar, header and footer, but no cloud
    // client and no display in the Mac app.
    page: () => import('../pages/tools/dates/DaysUntilCalculatorPage.tsx'),
  },
  '/email-signature': { page: () => import('../pages/tools/signature/EmailSignaturePage.tsx') },
  '/employee-birthday-tracker': {
    page: () => import('../pages/info/EmployeeBirthdayTrackerPage.tsx'),
  },
  '/greeting-generator': {
    // With a valid `for` in the query, such as "?for=abc_1", signed-in users get the workspace's
    // generator instead. Without it the path is an ordinary public page.
    page: () => import('../pages/greetings/generator/GreetingGeneratorPage.tsx'),
  },
  '/name-meaning': { page: () => import('../pages/tools/names/NameMeaningPage.tsx') },
  '/quote-of-the-day': { page: () => import('../pages/ideas/QuoteOfTheDayPage.tsx') },
  '/relationship-calculator': {
    page: () => import('../pages/tools/dates/RelationshipCalculatorPage.tsx'),
  },
  '/what-to-write': { page: () => import('../pages/ideas/WhatToWritePage.tsx') },
  '/work-anniversary-reminder-tool': {
    page: () => import('../pages/info/WorkAnniversaryReminderToolPage.tsx'),
  },
  '/zodiac-compatibility': {
    // "/zodiac" doesn't reach this row, as rows without a parameter match whole paths only; it is
    // an alias of "/zodiac-sign".
    page: () => import('../pages/tools/zodiac/ZodiacCompatibilityPage.tsx'),
  },
  '/zodiac-sign': { page: () => import('../pages/tools/zodiac/ZodiacSignPage.tsx') },
};

/** Short paths that redirect to the template category of the same name. */
const templates = `
  /21st-birthday-wishes /18th-birthday-wishes /30th-birthday-wishes /40th-birthday-wishes
  /50th-birthday-wishes /60th-birthday-wishes /70th-birthday-wishes /80th-birthday-wishes
  /belated-birthday-wishes /forgot-birthday /forgot-anniversary /forgot-wife-anniversary
  /1st-anniversary-wishes /5th-anniversary-wishes /10th-anniversary-wishes
  /25th-anniversary-wishes /50th-anniversary-wishes /anniversary-wishes-for-wife
  /anniversary-wishes-for-husband /anniversary-wishes-for-parents /birthday-wishes-for-best-friend
  /birthday-wishes-for-girlfriend /birthday-wishes-for-boyfriend /birthday-wishes-for-wife
  /birthday-wishes-for-husband /birthday-wishes-for-boss /birthday-wishes-for-coworker
  /birthday-wishes-for-sister /birthday-wishes-for-brother /birthday-wishes-for-mom
  /birthday-wishes-for-dad /birthday-wishes-for-daughter /birthday-wishes-for-son
  /thank-you-interview /sorry-for-your-loss /missed-important-date /what-to-say-when-someone-dies
`;

/** Alternative paths, keyed by the path they redirect to. */
const aliases: Record<string, string> = {
  '/#how-it-works': '/features',
  '/contact': '/legal/help',
  '/birthday-reminder-app': '/desktop/mobile /never-forget-birthday-app /important-dates-tracker',
  '/templates': '/templates/meeting-reminders /meeting-reminders',
  '/christmas-messages': '/templates/christmas-messages /christmas /christmas-wishes',
  '/days-until-calculator': '/days-until',
  '/birthday-wishes':
    '/birthday-wishes-messages /happy-birthday-wishes /birthday-wishes-for-friend /birthday-wishes-for-grandma /birthday-wishes-for-grandpa',
  '/boss-day-messages': '/boss-day',
  '/good-morning-messages': '/good-morning',
  '/teachers-day-messages': '/teachers-day /teacher-appreciation-messages',
  '/new-year-messages': '/new-year /new-year-wishes',
  '/use-cases': '/testimonials',
  '/invite': '/referral /referrals',
  '/baby-shower-messages': '/baby-shower-wishes',
  '/blog/what-to-write-in-an-engagement-card': '/engagement-wishes',
  '/promotion-messages': '/promotion /promotion-congratulations',
  '/holiday-messages': '/holiday-greetings',
  '/blog/how-to-write-the-perfect-birthday-card':
    '/birthday-card-maker /what-to-write-in-a-birthday-card',
  '/compare': '/comparison',
  '/import-facebook-birthdays': '/import-facebook',
  '/greeting-generator': '/greeting-card-maker /greeting-generators',
  '/birthday-reminder': '/birthday-reminders',
  '/birthday-countdown': '/birthday-countdowns',
  '/what-to-write': '/what-to-write-in-a-card',
  '/zodiac-sign': '/zodiac',
  '/birthday-gift-ideas': '/birthday-gift',
  '/baby-names': '/baby-name-generator',
  '/birthday-party-ideas': '/birthday-party',
  '/anniversary-gifts': '/anniversary-gift-ideas',
  '/blog/thank-you-messages-for-every-occasion':
    '/thank-you /thank-you-notes /thank-you-messages-for-every-occasion',
  '/st-patricks-day': '/st-patricks',
  '/graduation': '/graduation-messages-and-wishes',
  '/wedding-wishes': '/wedding',
  '/hanukkah': '/chanukah',
  '/thanksgiving-messages': '/thanksgiving',
  '/condolence-messages': '/condolence /sympathy-messages',
  '/get-well-messages': '/get-well /get-well-soon-messages',
  '/apology-messages': '/apology /apology-to-girlfriend',
  '/blog/retirement-wishes-messages':
    '/retirement /retirement-wishes-messages /retirement-wishes-boss',
  '/farewell-messages': '/farewell /goodbye-coworker',
  '/good-luck-messages': '/good-luck',
  '/thinking-of-you-messages': '/thinking-of-you',
  '/congratulations-messages': '/congratulations',
  '/valentines-day': '/valentines /valentines-messages',
  '/new-baby-messages': '/new-baby /new-baby-wishes',
};

/** The target of every redirecting path. */
export const redirects: Record<string, string> = Object.fromEntries([
  ...templates
    .trim()
    .split(/\s+/)
    .map((path) => [path, `/templates${path}`]),
  ...Object.entries(aliases).flatMap(([target, paths]) =>
    paths.split(' ').map((path) => [path, target]),
  ),
]);
