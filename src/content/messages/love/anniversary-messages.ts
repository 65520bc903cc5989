/*
 * Assembles the wedding anniversary page as plain data, with its messages grouped by recipient, by
 * year and for late wishes. The path selects a count, which is written into the search title, the
 * description and the hero statistics. Unlike a page with one filterable list, each message list
 * here lives inside its own block, next to the advice that introduces it, and block ids give those
 * sections names that links can point to. The order of blocks is the order in which advice,
 * messages, signup and questions are listed. All values are fixed once the module has loaded.
 */
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Used as the key for the count, as the page's path and as the target of the single breadcrumb, so
 * changing it here moves all three together. The const keeps its literal type, which lets the
 * compiler treat the lookup as one particular key instead of an arbitrary string. The signup
 * block's source, 'anniversary_messages', is a separate literal with an underscore and no slash;
 * it does not follow an edit to this line. Links to other pages inside the body texts are also
 * written out by hand and are independent of this constant.
 */
const path = '/anniversary-messages';
/**
 * Taken from the shared table by path, not from the arrays below. The six message lists hold 9 + 6
 * + 6 + 4 + 15 + 5 = 45 texts, and editing them does not alter this value within the module. It
 * appears three times: in head.title, head.description and hero.stats. A count of 45 gives the
 * title "45 Anniversary Messages by Relation and Year". The main heading leaves the number out, so
 * it reads the same whatever the count. The lookup has to come after path and before the default
 * export, since both consts are read as the module runs from top to bottom.
 */
const count = pageCounts[path];

/**
 * Measured on the message text alone, without the label that precedes it in each pair, the
 * messages below run from 87 characters (the 5th-year one) to 157 (the 50th-year one for parents),
 * so they fit this range with room at both ends. The one placeholder listed, '[Name]', occurs in a
 * single message, the first in the coworker section: "Happy anniversary, [Name], and best wishes
 * to you both". Spelling, capital and brackets are the same in both places, and a differently
 * written marker in a new message would not match this entry.
 */
export const plan: Plan = {
  characters: { min: 82, max: 185 },
  placeholders: ['[Name]'],
};

/**
 * Each message is a pair with the situation first and the text to copy second; swapping them would
 * still type-check as two strings but exchange label and message. The jump target '#partner'
 * depends on the block whose id is 'partner', so rename both together. Multi-line body texts are
 * template literals, so their line breaks and leading spaces are part of the string; keep the
 * indentation even when adding list items. The traditional themes appear both in the by-year body
 * and in the faq answer, and a correction belongs in both. The description's span, 1st to 60th,
 * matches the first and last by-year messages.
 */
export default {
  path,
  occasion: 'anniversary',
  head: {
    title: `${count} Anniversary Messages by Relation and Year`,
    description: `${count} anniversary messages for your partner, your parents, friends and coworkers, by year from the 1st to the 60th, and what to write if you forgot.`,
  },
  crumbs: [{ label: 'Anniversary Messages', to: path }],
  hero: {
    h1: 'Anniversary Messages, by Relation and Year',
    lead: "Choose by who it's for, or by how many years they've been together. Copy the message that comes closest, then add a name or a memory so it sounds like you.",
    jump: { label: 'Find a message', to: '#partner' },
    stats: `${count} messages: for your partner, your parents, friends and coworkers, milestone years, and when you forgot.`,
  },
  blocks: [
    {
      id: 'how-to-write',
      heading: 'How to write an anniversary message in three lines',
      body: `
        1. **Name the day.** "Happy anniversary" is a perfectly good start, and the number of years makes it better.
        2. **Say one true thing about them.** How they met, how they treat each other, something that happened this year.
        3. **Look ahead.** Wish them something for the coming year.

        For example: "Happy 12th anniversary, you two! You still finish each other's stories, and they get better every time. Here's to many more!"

        A text is fine for most years. For a 25th or a 50th, or for parents and grandparents, send a card. They'll keep it.`,
    },
    {
      id: 'partner',
      heading: 'For your wife, husband or partner',
      body: 'Write about the two of you as you are now, not only about the day you met. There are more messages [for your wife](/templates/anniversary-wishes-for-wife) and [for your husband](/templates/anniversary-wishes-for-husband).',
      messages: [
        [
          'Married, simple and warm',
          'Happy anniversary to my best friend and the love of my life, with all my love today and always.',
        ],
        [
          'After a hard year',
          "This wasn't our easiest year, and there's nobody I'd rather have gone through it with. Happy anniversary. I love you more than ever.",
        ],
        [
          'With small children',
          "Happy anniversary! We're tired, the house is a mess, and I've never loved you more. Let's celebrate as soon as they're asleep.",
        ],
        [
          'One year of dating',
          'A whole year of dating you has only made me more excited about the next one, so happy anniversary!',
        ],
        [
          'Together for years, not married',
          "We've been together so long that I can't remember what I did with my weekends before you. Happy anniversary, my love.",
        ],
        [
          'When you are apart',
          "Today of all days, I'd like to be where you are. We'll celebrate when we can. Until then, the date is ours wherever we spend it. Happy anniversary.",
        ],
        [
          'For someone who hates fuss',
          "I know you don't like a fuss, so I'll keep this short. You make me very happy. Happy anniversary.",
        ],
        [
          'With a smile',
          'Happy anniversary! Thank you for putting up with me, and for only mentioning it a few times a week. I love you.',
        ],
        [
          'A note with flowers',
          'To my dearest, on our anniversary: please accept these flowers with my love and my gratitude for every year we have shared.',
        ],
      ],
    },
    {
      id: 'parents',
      heading: 'For your parents',
      body: "You've had the best view of this marriage, so tell them what you saw. Start with one thing you learned from them. You'll find more [anniversary wishes for parents](/templates/anniversary-wishes-for-parents) here, too.",
      messages: [
        [
          'To both of them',
          'Happy anniversary, Mom and Dad! You showed us what it looks like to love someone on the boring days, too. We love you both.',
        ],
        [
          'From all the kids',
          'Wishing our wonderful parents a very happy anniversary and many more years together, with love from all your children.',
        ],
        [
          'A parent and a stepparent',
          "Happy anniversary! I love seeing how happy you two make each other. I'm so glad we became a family.",
        ],
        [
          'Parents who live far away',
          'Happy anniversary, you two! I wish I could be there. The farther I get from home, the more I appreciate the one you made. Give each other a hug from me.',
        ],
        [
          'Your in-laws',
          'With warmest congratulations on your anniversary, and with gratitude for the welcome you have given me in your family.',
        ],
        [
          'To make them laugh',
          'Happy anniversary to the two people whose marriage produced such outstanding results, if I do say so myself.',
        ],
      ],
    },
    {
      id: 'friends',
      heading: 'For friends or a couple you know',
      body: "Write to both of them, even if you've known one of them much longer. A memory of the wedding is always welcome, and so is an invitation.",
      messages: [
        [
          'Close friends',
          'Happy anniversary to two of our favorite people, and may you have many more happy years together!',
        ],
        [
          'You were at the wedding',
          "I still smile when I think of your wedding. It was a great party, and it's turned into an even better marriage. Happy anniversary!",
        ],
        [
          'An old friend and their partner',
          "Happy anniversary! I knew you before you two met, so I can say it with authority: this is the happiest I've seen you.",
        ],
        [
          'Friends with a new baby',
          "Happy anniversary to the three of you! If you'd like a few hours to yourselves, I'd love to babysit. Just tell me when.",
        ],
        [
          'Friends who had a hard year',
          'This year has asked a great deal of you both. Please accept my admiration for the way you have met it, and my warmest wishes on your anniversary.',
        ],
        [
          'A quick text',
          'Just a quick happy anniversary to a couple who make marriage look like a really good idea!',
        ],
      ],
    },
    {
      id: 'coworker',
      heading: 'For a coworker or someone you know less well',
      body: 'Two friendly sentences are enough, and nobody expects a memory. If you mean the day they started at the company, see our [work anniversary messages](/work-anniversary-messages).',
      messages: [
        [
          'A coworker',
          'Happy anniversary, [Name], and best wishes to you both for many more happy years together.',
        ],
        [
          'A neighbor',
          "Happy anniversary from next door! We couldn't ask for a nicer couple to share a street with.",
        ],
        [
          'From the whole team',
          'All of us at work send our warmest congratulations to you and your spouse on your wedding anniversary.',
        ],
        [
          'From a manager',
          'Happy anniversary! I hope the two of you have something nice planned. Please take the time to enjoy it.',
        ],
      ],
    },
    {
      id: 'by-year',
      heading: 'By year, from the 1st to the 60th',
      body: `
        Many years have a traditional theme. You can use it for a present, or just mention it in the card:

        - **1st:** paper
        - **5th:** wood
        - **10th:** tin or aluminum
        - **15th:** crystal
        - **20th:** china
        - **25th:** silver
        - **30th:** pearl
        - **40th:** ruby
        - **50th:** gold
        - **60th:** diamond

        For the big ones, we have whole pages: the [1st](/templates/1st-anniversary-wishes), the [5th](/templates/5th-anniversary-wishes), the [10th](/templates/10th-anniversary-wishes), the [25th](/templates/25th-anniversary-wishes) and the [50th anniversary](/templates/50th-anniversary-wishes).`,
      messages: [
        [
          '1st, your partner',
          "One year married! I loved our wedding day, and I've loved the ordinary days since then even more. Happy first anniversary.",
        ],
        [
          '1st, friends',
          'Happy first anniversary to the newlyweds, who will now have to find something else for us to call them!',
        ],
        [
          '2nd',
          'Wishing you both a happy second anniversary and a love that grows stronger with every passing year.',
        ],
        [
          '3rd',
          'Happy third anniversary! You two still have more fun together than anyone else I know. Please never change.',
        ],
        [
          '5th',
          'Congratulations on five years of marriage, and may the next five be every bit as happy.',
        ],
        [
          '10th, your partner',
          "Ten years. I thought I knew what I was promising that day, but I only knew the words. You've shown me what they mean. Happy anniversary, my love.",
        ],
        [
          '15th',
          "Happy 15th anniversary! You've built such a good life together, and the rest of us love being invited into it.",
        ],
        [
          '20th',
          'Please accept our heartfelt congratulations on twenty years of marriage and our best wishes for the years to come.',
        ],
        [
          '25th, your partner',
          "Twenty-five years with you, and I'd like another twenty-five, please. Happy silver anniversary, my love.",
        ],
        [
          '25th, your parents',
          "Happy silver anniversary, Mom and Dad, with love and thanks for twenty-five years of showing us how it's done.",
        ],
        [
          '30th',
          "Thirty years together! You make it look easy, and we know it wasn't always. Happy anniversary, with love and a lot of respect.",
        ],
        [
          '40th',
          'On your ruby anniversary, may you look back on forty years with pride and ahead with joy.',
        ],
        [
          '50th, your parents',
          "Fifty years! Think of everything that exists because you two said yes, starting with us. We're grateful for all of it. Happy golden anniversary, Mom and Dad.",
        ],
        [
          '50th, your grandparents',
          'Happy golden anniversary, Grandma and Grandpa! I hope I find what you two have. Will you tell me again how you met?',
        ],
        [
          '60th',
          'It is an honor to congratulate you on sixty years of marriage. Happy diamond anniversary to you both.',
        ],
      ],
    },
    {
      id: 'forgot',
      heading: 'What to write when you forgot',
      body: `
        Say it plainly, apologize once, and don't explain how busy you were. Then suggest something: a dinner, a call, a day together. We have more for [a forgotten anniversary](/templates/forgot-anniversary).

        If it was your own, write before you see each other, and bring more than a message. There's a page for [forgetting your wife's anniversary](/templates/forgot-wife-anniversary), too.`,
      messages: [
        [
          'Your own, the same evening',
          "I forgot our anniversary this morning, and I'm so sorry. You deserved better. I love you, and I'd like to make it up to you tonight.",
        ],
        [
          'Your own, days later',
          "I missed our anniversary. I have no excuse, and I'm sorry. Being married to you matters more to me than I showed this week. Will you let me try again?",
        ],
        [
          'Your parents, a day late',
          "Mom and Dad, I'm sorry this is a day late, but it comes with just as much love: happy anniversary!",
        ],
        [
          'Friends, a few days late',
          'Belated happy anniversary to you both, with best wishes for another wonderful year together.',
        ],
        [
          'Friends, weeks late',
          'Please forgive me for letting your anniversary pass without a word. My congratulations are late, but they are sincere.',
        ],
      ],
      note: "Save the date now, while you're thinking of it, and choose a reminder one or two weeks ahead. Next year you'll have time to plan something.",
    },
    {
      kind: 'signup',
      heading: 'Save the anniversary once',
      subtext:
        'Tivalune emails you before each date you save, with a message ready: the day before, or 3, 7 or 14 days before if you want time to plan. Anniversaries repeat every year.',
      source: 'anniversary_messages',
    },
    'faq',
    {
      kind: 'offer',
      text: 'Still not sure what to say? Our AI writes a first draft from their names, the occasion and anything else you tell it. You change what you like.',
      links: [['/greeting-generator', 'Try the greeting generator']],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in an anniversary card?',
      a: "Wish them a happy anniversary, mention how many years it's been, and add one thing you like about them as a couple. Three sentences fill a card nicely.",
    },
    {
      q: 'What should I write to my parents on their anniversary?',
      a: 'Thank them for something you learned from watching them, or remind them of a moment you all remember. If you\'re not sure where to begin, begin with "I\'ve been thinking about you two today."',
    },
    {
      q: 'What is the traditional gift for each anniversary?',
      a: 'The best-known ones are paper for the 1st, wood for the 5th, tin for the 10th, crystal for the 15th, china for the 20th, silver for the 25th, pearl for the 30th, ruby for the 40th, gold for the 50th and diamond for the 60th.',
    },
    {
      q: 'I forgot our anniversary. What do I say?',
      a: "Say that you forgot and that you're sorry, without a long explanation. Then tell your partner what they mean to you, and plan something for the two of you this week.",
    },
    {
      q: 'Should I congratulate a coworker on their wedding anniversary?',
      a: 'If they\'ve mentioned it, yes. Keep it short: "Happy anniversary! I hope you two have a great evening." There\'s no need for a card or a gift.',
    },
  ],
} satisfies Page;
