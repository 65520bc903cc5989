/*
 * Holds the wording of three reminder guide pages and finds one of them by its URL path. Two
 * shared passages, on when the email comes and what it carries, are built first and spliced into
 * all three guides, so one edit there changes three pages. The guides then go into a single list
 * that findReminderGuide searches; they aren't exported themselves, so other modules reach them
 * through that function. The strings are put together once, when the module loads, which is why
 * the shared passages must stand above the guides and the guides above the list.
 */
import type { FaqEntry } from '../../../components/head/schemas.ts';
import {
  MAC_NOT_RELEASED,
  MAC_REMINDER_TIME,
  MAC_REQUIREMENTS,
} from '../../../utils/site/macApp.ts';
import { REMINDER_DAYS_PHRASE } from '../../../utils/site/reminderPhrases.ts';

/**
 * Describes one guide page as plain data: what goes in the head, at the top of the page, in the
 * body and in the questions. Every field but cta is required, so a new guide that leaves one out
 * fails type checking instead of showing a gap.
 */
export type ReminderGuide = {
  /**
   * Lookup key, compared exactly with the path that findReminderGuide has tidied up. It needs a
   * leading slash, lowercase letters and no trailing slash. A stored '/Mac-Birthday-Reminder'
   * would match no request, because requests are lowercased before the comparison.
   */
  path: string;
  /**
   * Written out in full: the three guides end it with the site name themselves, while heading goes
   * without that ending.
   */
  title: string;
  metaDescription: string;
  /**
   * Year, month and day as text, typed by hand. Nothing here derives it from the content, so an
   * edit to a guide's wording leaves it as it was unless it's changed too.
   */
  updatedAt: string;
  /** Also the page's breadcrumb. */
  eyebrow: string;
  emoji: string;
  heading: string;
  intro: string;
  /** Replaces the sign-up button for every visitor. */
  cta?: { label: string; href: string; note: string };
  /**
   * Kept in reading order. Each text is one string of markup, with bold, lists, links, and a blank
   * line between paragraphs or before a list. The longer ones are template literals, where line
   * breaks and spaces in the source become part of the text. Indenting their continuation lines to
   * match the code would put those spaces in front of the list items.
   */
  sections: { heading: string; text: string }[];
  /**
   * Answers are plain sentences in all three guides, with no links or bold. Many repeat a fact
   * from the sections in fewer words, so a changed fact has to be changed in both places.
   */
  faqs: FaqEntry[];
};

/**
 * Spliced into the Tivalune section of each guide, so the default and the choices read the same
 * everywhere. REMINDER_DAYS_PHRASE lands between "or" and the final period, so it has to read as
 * the end of a list and bring no period of its own. The guides put other sentences right before or
 * after this one, on the same line.
 */
const whenEmailComes = `The reminder email comes the day before by default. You can also choose the day itself, or ${REMINDER_DAYS_PHRASE}.`;
/**
 * Stands as a paragraph of its own in each guide, set off by blank lines. It makes two promises
 * that have to match the product: the message is either a template or a saved AI draft, and
 * nothing goes out before the click on Send.
 */
const readyMessage =
  "Each email carries a ready message: a template with the person's name, or the AI draft you saved for that date. You review it, then send it from Tivalune or copy it. Nothing is sent until you click Send.";

/**
 * The advice of 14 days, 7 days and the day before returns in the second answer as two weeks, a
 * week and the day before, so the two have to change together. "You can pick more than one" comes
 * right after the shared timing passage and refers to the choices that end it. Text added between
 * them would make that sentence point at something else. With no cta set, this page keeps the
 * sign-up button.
 */
const anniversary: ReminderGuide = {
  path: '/anniversary-reminder',
  title: 'Anniversary Reminders: How to Never Forget One | Tivalune',
  metaDescription:
    "How to never forget an anniversary: which dates to save, when to be reminded so there's time to plan, free ways to set it up, and reminders by email.",
  updatedAt: '2026-10-05',
  eyebrow: 'Anniversary reminders',
  emoji: '💍',
  heading: 'How to Never Forget an Anniversary',
  intro:
    'You can know the date by heart and still not notice it coming. Save it once as a yearly date, and set a reminder early enough to do something about it.',
  sections: [
    {
      heading: 'Which anniversaries to keep',
      text: `Start with the ones where someone would notice your silence.

- **Your own wedding anniversary,** or the day you count from if you aren't married.
- **Other dates the two of you mark,** like your first date or your engagement.
- **Your parents' and grandparents' anniversaries,** with the year, so a 25th or a 50th doesn't surprise you.
- **Siblings and close friends,** especially if you were in the wedding.
- **Coworkers' work anniversaries,** if you lead a team.`,
    },
    {
      heading: 'Choose how early to be reminded',
      text: `Work backward from what you want to do.

- **14 days before** leaves time to make a reservation, order a gift or ask for a day off.
- **7 days before** is enough to buy a card and mail it.
- **The day before** is right for a message, a call or flowers.

For your own anniversary, set two: an early one to make the plan, and one the day before to write the card.`,
    },
    {
      heading: 'Ways that need no special app',
      text: `- **Your phone's calendar.** Add an all-day event that repeats every year, and give it an alert. Without the alert, you'll see it only if you happen to look.
- **A calendar you share with your partner.** You both see the date coming. Keep any surprises somewhere else.
- **A weekly note.** Keep the dates in one note, in calendar order, and read the next two weeks on the same day each week.`,
    },
    {
      heading: 'Or let Tivalune remind you',
      text: `Save the anniversary once and it repeats every year. ${whenEmailComes} You can pick more than one.

${readyMessage}

Reminders come by email and, in the Mac app, as Mac notifications. There are no text-message reminders, and there's no phone app.`,
    },
    {
      heading: 'If you already missed one',
      text: `Say so today, apologize once, and suggest a real day to celebrate. Leave out how busy you were. Here's [what to say when you forgot an anniversary](/templates/forgot-anniversary).

If it was your parents', call them, then follow up with one of these [anniversary wishes for parents](/templates/anniversary-wishes-for-parents).`,
    },
    {
      heading: 'What to write',
      text: 'Name one thing from the past year that you were grateful for, and one you look forward to. For a starting point, see our [anniversary messages](/anniversary-messages) or [first anniversary wishes](/templates/1st-anniversary-wishes). If you want a present to go with it, look up the [anniversary gifts by year](/anniversary-gifts).',
    },
  ],
  faqs: [
    {
      q: "What's the best way to remember an anniversary?",
      a: "Save it as a yearly date, with a reminder that reaches you somewhere you look every day. Which tool you use matters less than setting it up while you're thinking of it.",
    },
    {
      q: 'How far in advance should I be reminded?',
      a: 'Two weeks if you need to book or order something, a week for a card in the mail, and the day before for a message. For your own anniversary, use an early reminder and a late one.',
    },
    {
      q: "Can Tivalune remind me of my parents' anniversary too?",
      a: 'Yes. Each anniversary is a saved date of its own, with its own reminders.',
    },
    {
      q: 'Does a saved anniversary repeat every year?',
      a: "Yes. Save it once, and you're reminded before it every year.",
    },
    {
      q: 'Does Tivalune send text messages or phone notifications?',
      a: "No. Reminders come by email, plus Mac notifications in the Mac app. There's no phone app.",
    },
  ],
};

/**
 * Links to the Mac guide by a path typed into the text, and the Mac guide links back the same way.
 * Renaming either path therefore means editing the other guide as well, since nothing checks these
 * links against REMINDER_GUIDES. The rule that an account belongs to one person is stated in the
 * Tivalune section, in the last answer, and again in the Mac guide. The two-week, one-week and
 * day-before advice is about what the reader wants to do; what Tivalune offers comes from
 * whenEmailComes.
 */
const family: ReminderGuide = {
  path: '/family-birthday-reminders',
  title: 'Family Birthday Reminders: Mom, Dad and Everyone | Tivalune',
  metaDescription:
    "How to never forget Mom's birthday, or anyone's in the family: gather the dates once, pick reminders with time for a card, and keep the list in one place.",
  updatedAt: '2026-10-05',
  eyebrow: 'Family birthday reminders',
  emoji: '🎂',
  heading: 'How to Keep Track of Family Birthdays',
  intro:
    "Gather the dates once, keep them in one place, and get reminded while there's still time to mail a card. Here's how to do it, with or without an app.",
  sections: [
    {
      heading: 'Which dates to start with',
      text: `You don't need the whole family tree on the first day. Begin with whichever of these you have:

- **Parents and stepparents,** and their anniversaries.
- **Brothers and sisters,** and their partners.
- **Grandparents,** with the year, so you see a milestone birthday coming.
- **Nieces, nephews and grandchildren,** with the year, so you get their age right.
- **Your partner's closest family.**`,
    },
    {
      heading: 'Gather the dates in one go',
      text: `Think of the person in your family who always remembers, and ask for their list. A photo of their calendar or address book will do. Save the dates that same day, before the photo gets buried.

For cousins and anyone else you mostly see online, here's [how to get their birthdays from Facebook](/import-facebook-birthdays).`,
    },
    {
      heading: 'Pick reminders that leave time to act',
      text: `- **Two weeks before** for anyone who gets a gift that has to be shipped, or a visit.
- **A week before** for a card in the mail.
- **The day before** for a call or a message.

Save the early reminders for the people who need them. If every date gets three, you'll start to ignore them.`,
    },
    {
      heading: 'Ways that need no special app',
      text: `- **Your phone's calendar.** Add each birthday as a yearly event with an alert.
- **Your phone's contacts.** Fill in the birthday field, then check that your calendar shows birthdays and alerts you to them.
- **A shared family calendar.** One person adds a date and everyone sees it.
- **A paper birthday calendar.** Hang it where you'll pass it, and look ahead at the start of each month.`,
    },
    {
      heading: 'Or let Tivalune remind you',
      text: `Add dates by hand, paste a list, or import a contacts (.vcf), CSV or calendar (.ics) file. ${whenEmailComes}

${readyMessage}

Tivalune works in any browser and as a [Mac app](/mac-birthday-reminder). Each account belongs to one person, so it isn't a shared family calendar. There's no phone app, and there are no text-message reminders.`,
    },
    {
      heading: 'If you already missed one',
      text: `Call or write today, and apologize once. We have words for when you forgot [a parent's birthday](/templates/forgot-parents-birthday), [a sibling's](/templates/forgot-siblings-birthday), [a grandparent's](/templates/forgot-grandparents-birthday) or [anyone else's](/templates/forgot-birthday).

For next year, when you're on time, there are [birthday wishes for Mom](/templates/birthday-wishes-for-mom) and [birthday wishes for Dad](/templates/birthday-wishes-for-dad).`,
    },
  ],
  faqs: [
    {
      q: "Is there an app to remind me of my mom's birthday?",
      a: 'Any app or calendar will do, as long as it reminds you early enough. Tivalune emails you the day before, with a message ready.',
    },
    {
      q: "How do I find out everyone's birthdays?",
      a: "Ask the relative who always remembers, then check your phone's contacts and Facebook. For any that are left, just ask the person.",
    },
    {
      q: 'Can my family share one list?',
      a: 'Not in Tivalune, where each account belongs to one person. If everyone should see and edit the same list, use a shared calendar.',
    },
  ],
};

/**
 * The one guide with a cta, and step 1 of its setup list counts on that: "The button above" means
 * the download button. MAC_REMINDER_TIME follows the word "at" in the meta description, a section
 * and an answer, so it must read as a time of day. MAC_REQUIREMENTS completes "For", "runs on" and
 * "Any Mac with", each time before a period, so it must be a phrase without closing punctuation.
 * MAC_NOT_RELEASED comes after a full stop in the button's note and must be a sentence of its own.
 */
const mac: ReminderGuide = {
  path: '/mac-birthday-reminder',
  title: 'Birthday Reminder App for Mac, With Notifications | Tivalune',
  metaDescription: `Tivalune for Mac shows a notification at ${MAC_REMINDER_TIME} the day before each birthday and on the day, and emails you a message that is ready to send.`,
  updatedAt: '2026-10-05',
  eyebrow: 'Birthday reminders on Mac',
  emoji: '💻',
  heading: 'A Birthday Reminder App for Your Mac',
  intro:
    "If you spend your day at a Mac, that's a good place to be reminded. You can set it up in the calendar you already have, or use Tivalune for Mac and get the message along with the reminder.",
  cta: {
    label: 'Download for Mac',
    href: '/download/',
    note: `For ${MAC_REQUIREMENTS}. ${MAC_NOT_RELEASED}`,
  },
  sections: [
    {
      heading: 'What a good birthday reminder does',
      text: `- **It comes the day before,** while you can still pick up a card or plan a call.
- **It comes again on the day,** when it's time to say something.
- **It has the words ready,** so you don't put it off until you can think of some.`,
    },
    {
      heading: "Using your Mac's own calendar",
      text: `In the Calendar app, add the birthday as an all-day event, set it to repeat every year, and add an alert for a day before.

That works, and it's already on your Mac. But you set up each event yourself, the birthdays sit among your meetings, and the alert doesn't help with what to say. See how Tivalune compares with [Apple Reminders](/compare/apple-reminders) and [Google Calendar](/compare/google-calendar).`,
    },
    {
      heading: 'Tivalune for Mac',
      text: `The app has the same account, dates and settings as the website. What you change on the website or on another device reaches the app when you open its window. Turn on Mac notifications once, and they come at ${MAC_REMINDER_TIME} the day before each date and on the day, even when the app's window is closed.

You keep getting emails, too. ${whenEmailComes}

${readyMessage}

The app runs on ${MAC_REQUIREMENTS}.`,
    },
    {
      heading: 'How to set it up',
      text: `1. Get the app. The button above leads to the steps.
2. Open it and log in. If you're new, create an account on the website.
3. Add birthdays by hand, paste a list, or import a file: a contacts file exported from the Contacts app, a calendar (.ics) file or a CSV file.
4. Open Account, then Notifications. Next to "Get a notification on this Mac", choose "Turn on". You only do this once.

An import is a one-time copy, with no live sync of your contacts. If some birthdays are only on Facebook, here's [how to bring them over](/import-facebook-birthdays).`,
    },
    {
      heading: "What it doesn't do",
      text: `- There's no iPhone, Android or Windows app. On those, the website works in a browser with the same account.
- There are no text-message reminders.
- Each account belongs to one person. For a list that everyone shares, see [how to keep track of family birthdays](/family-birthday-reminders).`,
    },
  ],
  faqs: [
    {
      q: 'Is there a birthday reminder app for Mac?',
      a: `Yes. The Calendar app can alert you to a yearly event. Tivalune for Mac shows a notification at ${MAC_REMINDER_TIME} the day before and on the day, and emails you a message ready to send.`,
    },
    {
      q: 'Which Macs does it run on?',
      a: `Any Mac with ${MAC_REQUIREMENTS}.`,
    },
    {
      q: 'Does the app have to stay open?',
      a: 'Its window can be closed: the app keeps running in the menu bar, and can start when you log in to your Mac. If you quit it, a notification waits until you open it again. The reminder email comes either way.',
    },
    {
      q: 'Does it work on an iPhone?',
      a: "There's no iPhone app, but the website works in any browser, with the same account and dates.",
    },
  ],
};

/**
 * A guide can be found only if it's listed here; writing the constant isn't enough. The order
 * makes no difference while the paths differ. If two guides had the same path, the earlier one
 * would win.
 */
const REMINDER_GUIDES = [anniversary, family, mac];

/**
 * Returns the guide for a page path, or null when none matches, so the caller decides what an
 * unknown path shows. The result is the shared module object, not a copy: a caller that changed it
 * would change it for later lookups too.
 */
export function findReminderGuide(path: string): ReminderGuide | null {
  // Drops any number of trailing slashes, then lowercases, so '/Family-Birthday-Reminders//'
  // becomes '/family-birthday-reminders' and matches. A path of '/' shrinks to nothing and finds
  // no guide. Slashes elsewhere stay, and so does a query string or hash, so the caller has to
  // pass the bare path.
  const wanted = path.replace(/\/+$/, '').toLowerCase();
  // The comparison is exact, so a longer path that merely begins with a guide's path doesn't
  // match. find gives undefined when nothing fits, and ?? turns that into the null that the return
  // type promises.
  return REMINDER_GUIDES.find((guide) => guide.path === wanted) ?? null;
}
