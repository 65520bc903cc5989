import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/anniversary-messages';
const count = pageCounts[path];

export const plan: Plan = {
  messagesPerGroup: [9, 6, 6, 4, 15, 5],
  characters: { min: 82, max: 185 },
  placeholders: ['[Name]'],
};

export default {
  path,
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
        3. **Look ahead.** Wish them another year, or suggest a dinner.

        For example: "Happy 12th anniversary, you two! You still finish each other's stories, and they get better every time. Come over for dinner soon?"

        A text is fine for most years. For a 25th or a 50th, or for parents and grandparents, send a card. They'll keep it.`,
    },
    {
      id: 'partner',
      heading: 'For your wife, husband or partner',
      body: 'Write about the two of you as you are now, not only about the day you met. There are more messages [for your wife](/templates/anniversary-wishes-for-wife) and [for your husband](/templates/anniversary-wishes-for-husband).',
      messages: [
        [
          'Married, simple and warm',
          "Happy anniversary, my love. I'd choose you again without thinking twice. Thank you for another year of coming home to you.",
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
          'One whole year with you, and I still get excited when your name lights up my phone. Happy anniversary, and many more to come!',
        ],
        [
          'Together for years, not married',
          "We've been together so long that I can't remember what I did with my weekends before you. Happy anniversary, my love.",
        ],
        [
          'When you are apart',
          "Happy anniversary from too many miles away. I miss you today, and I can't wait to celebrate when we're back in the same place.",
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
          "The flowers will be gone in a week, but you're stuck with me. Happy anniversary to the love of my life.",
        ],
      ],
    },
    {
      id: 'parents',
      heading: 'For your parents',
      body: "You've had the best view of this marriage, so tell them what you saw. One thing you learned from them is worth more than a poem. You'll find more [anniversary wishes for parents](/templates/anniversary-wishes-for-parents) here, too.",
      messages: [
        [
          'To both of them',
          'Happy anniversary, Mom and Dad! You showed us what it looks like to love someone on the boring days, too. We love you both.',
        ],
        [
          'From all the kids',
          'Happy anniversary from all of us! Whatever we got right, we learned at your kitchen table. Have a wonderful day together.',
        ],
        [
          'A parent and a stepparent',
          "Happy anniversary! I love seeing how happy you two make each other. I'm so glad we became a family.",
        ],
        [
          'Parents who live far away',
          "Happy anniversary, you two! I wish I could be there to make you breakfast. I'll call tonight, and I want to hear all about your day.",
        ],
        [
          'Your in-laws',
          'Happy anniversary! You raised the person I love, and you showed us both how a good marriage works. Thank you for everything.',
        ],
        [
          'To make them laugh',
          "Happy anniversary! All these years together, and you still can't agree on the thermostat. We love you exactly as you are.",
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
          "Happy anniversary to two of our favorite people! You're so good together, and you're even better company. Dinner soon?",
        ],
        [
          'You were at the wedding',
          "I still smile when I think of your wedding. It was a great party, and it's turned into an even better marriage. Happy anniversary!",
        ],
        [
          'An old friend and their partner',
          "Happy anniversary! I knew you long before you two met, and I've never seen you this happy. Give each other a hug from me.",
        ],
        [
          'Friends with a new baby',
          "Happy anniversary to the three of you! If you'd like a few hours to yourselves, I'd love to babysit. Just tell me when.",
        ],
        [
          'Friends who had a hard year',
          "You've had so much to deal with this year, and you've done it side by side. I admire you both. Happy anniversary, with love.",
        ],
        [
          'A quick text',
          'Happy anniversary, you two! I hope you get to spend today doing something you both love.',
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
          'Happy anniversary, [Name]! I hope you two have a lovely evening, and that nobody emails you after five.',
        ],
        [
          'A neighbor',
          "Happy anniversary from next door! It's always nice to see you two out walking together. Have a wonderful day.",
        ],
        [
          'From the whole team',
          "Happy anniversary from all of us at work! We hope you both have a great day. If you'd like to leave early, we've got you covered.",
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
          "Happy first anniversary! You've survived a whole year of thank-you notes and shared closets. I'm so happy for you both.",
        ],
        [
          '2nd',
          "Two years already! You still look at each other like newlyweds, and it's lovely to see. Happy anniversary.",
        ],
        [
          '3rd',
          'Happy third anniversary! You two still have more fun together than anybody else I know. Please never change.',
        ],
        [
          '5th',
          'Five years of marriage! Congratulations to you both. I hope the next five bring you lots of good news and good dinners.',
        ],
        [
          '10th, your partner',
          "Ten years married, and you're still the one I want to sit next to at a party. Happy anniversary, my love. Let's do another ten.",
        ],
        [
          '15th',
          "Happy 15th anniversary! You've built such a good life together, and the rest of us love being invited into it.",
        ],
        [
          '20th',
          "Twenty years! You've been through a lot together, and you still make each other laugh. Happy anniversary to you both.",
        ],
        [
          '25th, your partner',
          "Twenty-five years with you, and I'd like another twenty-five, please. Happy silver anniversary, my love.",
        ],
        [
          '25th, your parents',
          "Happy silver anniversary, Mom and Dad! Twenty-five years is a big deal, and it deserves a big party. We're already planning it.",
        ],
        [
          '30th',
          "Thirty years together! You make it look easy, and we know it wasn't always. Happy anniversary, with love and a lot of respect.",
        ],
        [
          '40th',
          'Happy ruby anniversary! Forty years later you two still hold hands, and it makes us smile every time we see it.',
        ],
        [
          '50th, your parents',
          "Fifty years! We wouldn't be here without you two, and we don't just mean at this party. Happy golden anniversary, Mom and Dad.",
        ],
        [
          '50th, your grandparents',
          'Happy golden anniversary, Grandma and Grandpa! I hope I find what you two have. Will you tell me again how you met?',
        ],
        [
          '60th',
          "Sixty years together, and you still save each other the best seat. Happy diamond anniversary! We're so lucky to have you.",
        ],
      ],
    },
    {
      id: 'forgot',
      heading: 'What to write when you forgot',
      body: `
        Say it plainly, apologize once, and don't explain how busy you were. Then suggest something: a dinner, a call, a day together. We have more for [a forgotten anniversary](/templates/forgot-anniversary).

        If it was your own, write before you see each other, and bring more than a message. There's a page for [forgetting your wife's anniversary](/templates/forgot-wife-anniversary), because you aren't the first.`,
      messages: [
        [
          'Your own, the same evening',
          "I forgot our anniversary this morning, and I'm so sorry. You deserved better. I love you, and I'd like to make it up to you tonight.",
        ],
        [
          'Your own, days later',
          "I missed our anniversary, and I have no excuse. I love being married to you. I've booked us a table for Saturday. Will you come?",
        ],
        [
          'Your parents, a day late',
          "Happy anniversary for yesterday, Mom and Dad! I'm sorry I missed it. I'd love to take you both out to dinner this week.",
        ],
        [
          'Friends, a few days late',
          "Happy belated anniversary, you two! I'm a few days late, but I'm every bit as happy for you. I hope you celebrated properly.",
        ],
        [
          'Friends, weeks late',
          "I've just realized that I missed your anniversary by weeks. I'm so sorry! I love you both, and the next round is on me.",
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
      a: 'If they\'ve mentioned it, yes. Keep it short: "Happy anniversary! I hope you two have a lovely evening." There\'s no need for a card or a gift.',
    },
  ],
} satisfies Page;
