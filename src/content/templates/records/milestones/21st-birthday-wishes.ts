/*
 * Contains the material for a page of twenty-first birthday messages, expressed entirely as
 * constant data. The page's heading and search text are kept in a small named export that the
 * larger default export absorbs, so a consumer can take the brief form or the full one and find
 * the same values in both. Within the full form, the guide teaches a pattern, the messages show it
 * in different voices, and the closing sections and answers deal with awkward cases such as
 * drinking, lateness and gifts. These parts refer to each other through their wording alone, so
 * the compiler can't tell when they drift apart.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The phrase "plenty that have nothing to do with drinking" sets a rule for the content below. No
 * message mentions alcohol by name, the introduction points out that other cards will show a
 * glass, the list of things to leave out starts with dares, and the first answer says that
 * drinking needn't come up. A new message built on a drinking joke would work against all of that.
 * The description also names a friend, a sibling and the writer's own child, and the entries from
 * a best friend, from a sibling and from Mom or Dad cover those three.
 */
export const summary: TemplateSummary = {
  heading: '21st Birthday Wishes and Messages',
  metaDescription:
    '21st birthday wishes for a friend, a sibling or your own child, with plenty that have nothing to do with drinking.',
  keywords: '21st birthday wishes, happy 21st birthday, turning twenty-one messages',
};

/**
 * Several lines depend on adulthood starting at eighteen: 21 − 18 = 3 gives both the "three years
 * of adult life" in the introduction and the "three years of experience" in the entry-level joke.
 * Reusing this text for another age means redoing that sum. The sample in the guide takes its
 * steps in order, with the move to a new city as the thing handled, "braver" and "just as funny"
 * as what changed and what didn't, and "a wonderful night" as the wish. `friend` is used as a tone
 * for three messages, and `satisfies` rejects any tone that `TemplateRecord` doesn't allow.
 */
export default {
  ...summary,
  title: '21st Birthday Wishes for Friends and Family | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Nearly every card they get will have a glass on it. Write about the three years of adult life they've already managed, and you'll stand out.",
  description:
    'People move a lot at twenty-one. An early reminder gives you time to find out where to send the card.',
  heroNote: 'Save their birthday, with enough notice to track down their latest address.',
  guide: [
    {
      heading: 'How to write for a 21st birthday',
      body: `At eighteen it was all potential. By twenty-one they've done some things on their own, such as held a job, kept a home or got through a bad semester. Give them credit for it.

Try this:

1. Name something they've handled since they left school.
2. Say how they've changed, or how they haven't.
3. Wish them a great celebration, whatever kind they like.

For example: "Happy 21st, Jordan. You moved to a city where you knew nobody and made it home. You're braver than you were and just as funny. Have a wonderful night."`,
    },
  ],
  examplesHeading: 'Messages for a 21st birthday',
  examples: [
    { type: 'Short text', tone: 'short', text: 'Twenty-one looks good on you. Happy birthday!' },
    { type: 'For a caption', tone: 'short', text: '21 today and the best company in any room.' },
    {
      type: 'With a gift',
      tone: 'short',
      text: 'Something to keep from the year you turned twenty-one.',
    },
    {
      type: 'Traditional',
      tone: 'card',
      text: 'Warmest congratulations on your twenty-first birthday. May every door you try be open to you.',
    },
    {
      type: 'From a grandparent',
      tone: 'card',
      text: "I remember twenty-one well, and you're doing it with far more sense than I did. Happy birthday, dear.",
    },
    {
      type: 'From a sibling',
      tone: 'card',
      text: "Happy 21st! I've waited a long time for you to be someone I can take everywhere.",
    },
    {
      type: 'Niece or nephew',
      tone: 'card',
      text: "You've gone from a kid I loved to an adult I'd pick to sit next to. Happy 21st birthday.",
    },
    {
      type: 'Away at school',
      tone: 'card',
      text: 'Happy 21st! I hope the people around you today know how good they have it. We miss you at home.',
    },
    {
      type: 'Not a party person',
      tone: 'card',
      text: "There's no wrong way to turn twenty-one. Wishing you a day that's exactly your speed.",
    },
    {
      type: 'From Mom or Dad',
      tone: 'heartfelt',
      text: 'Twenty-one years ago you needed me for everything. Now you call just to talk, and I think I like that even better.',
    },
    {
      type: 'Proud of them',
      tone: 'heartfelt',
      text: "You've been running your own life for a while now, and doing it with real heart. I couldn't be prouder. Happy 21st.",
    },
    {
      type: 'From a partner',
      tone: 'heartfelt',
      text: 'I love that I get to know you now, at the start of everything. Happy 21st, my love.',
    },
    {
      type: 'Feeling behind',
      tone: 'heartfelt',
      text: "You aren't late for anything. You're twenty-one, and you have more time than you can imagine. Happy birthday.",
    },
    {
      type: 'From a godparent',
      tone: 'heartfelt',
      text: 'I promised to look out for you when you were too small to object. The promise has no end date. Happy 21st.',
    },
    {
      type: 'The ID',
      tone: 'funny',
      text: "Happy 21st! At last, a chance to show strangers your driver's license photo.",
    },
    {
      type: 'Last milestone',
      tone: 'funny',
      text: 'Enjoy twenty-one. The next birthday that unlocks anything is about car insurance.',
    },
    {
      type: 'Experience',
      tone: 'funny',
      text: 'Happy 21st! You now have three years of experience as an adult, enough for an entry-level position.',
    },
    {
      type: 'Best friend',
      tone: 'friend',
      text: "Happy 21st to the co-star of all my best stories. Let's go get another one.",
    },
    {
      type: 'Roommate',
      tone: 'friend',
      text: "Happy 21st, roomie! Tonight I'm in charge of your phone, your keys and getting you home.",
    },
    {
      type: 'Hometown friend',
      tone: 'friend',
      text: 'We used to think twenty-one was ancient. Happy birthday from someone who knew you with braces.',
    },
    {
      type: 'A day late',
      tone: 'belated',
      text: 'Happy 21st! I thought a quiet message the day after might be appreciated.',
    },
    {
      type: 'A late card',
      tone: 'belated',
      text: "I missed your twenty-first, and I'm sorry. Let me take you out so you can tell me about it.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Dares.** Don't encourage anyone to drink a number of anything.
- **Questions about life after graduation.**
- **Stories about a fake ID,** in a card their parents may read.`,
    },
    {
      heading: 'If you missed the day',
      body: "Twenty-first birthdays tend to run for a week, so you may not be as late as you think. Write now and ask how it's going.",
    },
  ],
  faqs: [
    {
      q: 'Do I have to mention drinking?',
      a: 'No. Not everyone drinks, and those who do will have heard all the jokes by noon.',
    },
    {
      q: 'Why do some 21st cards show a key?',
      a: 'In Britain, Australia and some other countries, twenty-one was the age of getting the key to the door, a sign of being a full adult.',
    },
    {
      q: 'What makes a good 21st birthday gift?',
      a: 'Something that lasts through several moves, or an experience you can share. Put the date in the note.',
    },
  ],
} satisfies TemplateRecord;
