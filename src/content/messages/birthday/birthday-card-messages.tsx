/*
 * Defines the content of a page of birthday card texts, together with a small component that adds
 * share links on narrow screens. The route selects a count from a table, the count goes into a
 * title, and that title feeds both the page head and the article headline. A second title, without
 * a number, is shared by the hero and the component. The component is placed in the section list
 * as a function reference, so it runs only when something renders that list. A separate plan
 * export holds character limits beside the page.
 */
import { PageShareBar } from '../../../components/public/share/ShareBar.tsx';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * The imports of Page and pageCounts resolve to other folders here than the same names do in the
 * two love pages, so don't assume that one set of types or counts covers all three. The object
 * below, for instance, keeps its groups under filter with mode 'tabs' instead of under browser.
 * The constant itself is the table key, the exported path and the target of the last breadcrumb.
 */
const path = '/birthday-card-messages';
/**
 * The table has to be read before the title is built, because the template string below uses the
 * number at once. The ten groups hold 6, 5, 5, 5, 6, 5, 6, 6, 5 and 6 messages, 55 in total, and
 * the entry should be updated along with the lists, since no code here adds them up. Besides the
 * title, the meta description and the hero lead quote the number.
 */
const count = pageCounts[path];
/**
 * Used for both head.title and article.headline, so an edit here changes the two together. An
 * entry of 55 gives "What to Write in a Birthday Card: 55 Messages for Every Relationship". The
 * text is fixed at import and contains no year, unlike the titles of the two love pages. The h1 in
 * the hero is its own literal and does not follow a change to the wording here.
 */
const title = `What to Write in a Birthday Card: ${count} Messages for Every Relationship`;
/**
 * This wording goes to hero.share and to the component at the end, so the hero and the phone bar
 * are given the same title. It leaves out the count and therefore stays correct when messages are
 * added. It has to live at module level, because the component takes no props and reads it from
 * the enclosing scope when it renders.
 */
const shareTitle = 'Birthday Card Messages: What to Write';

export const plan: Plan = {
  characters: { min: 20, max: 220 },
};

/**
 * ShareOnPhones can be listed in blocks although it is declared further down, because function
 * declarations are hoisted. Turned into a const arrow function in the same place, it would throw a
 * ReferenceError while this object is being built. It is passed without being called, so whatever
 * renders the blocks must accept a component next to strings and objects. The writing steps carry
 * their numbers, 1 to 6, inside the titles, so moving or inserting a card means renumbering by
 * hand. The article dates are literals as well and do not change when the text does.
 */
export default {
  path,
  head: {
    title,
    description: `Not sure what to write in a birthday card? Browse ${count} heartfelt, funny, and short birthday card messages for best friends, mom, dad, partners, coworkers, and kids.`,
    article: { headline: title, datePublished: '2026-03-20', dateModified: '2026-03-20' },
  },
  crumbs: [
    { label: 'Messages', to: '/messages' },
    { label: 'Birthday Card Messages', to: path },
  ],
  hero: {
    emoji: '🎂',
    h1: 'What to Write in a Birthday Card',
    lead: `${count} birthday card messages for every relationship: heartfelt, funny, and short.`,
    share: shareTitle,
  },
  filter: {
    mode: 'tabs',
    quotes: '""',
    groups: [
      {
        label: 'General',
        messages: [
          'Wishing you a very happy birthday and a year filled with good health, good news and good company.',
          'Some people deserve more than a text. Happy birthday, in actual ink!',
          'With warmest wishes on your birthday, and every happiness in the year to come.',
          "Happy birthday! Whether you're throwing a party or keeping it quiet, may the day go just the way you like.",
          'Knowing you is one of the good things in my life. Have a wonderful birthday.',
          "It's your birthday! Let people make a fuss over you. We've been waiting all year.",
        ],
      },
      {
        label: 'For best friend',
        messages: [
          'Happy birthday to my best friend, the family I got to choose.',
          "I never have to rehearse before I talk to you. I don't have to be cheerful or interesting or right. I can just show up as I am. Thank you for that, and happy birthday.",
          'This card is way too small for everything I love about you. Ask me for the rest in person!',
          "Nearly all my favorite stories have you in them. Let's go get some new ones. Happy birthday!",
          "Whatever this year brings, you won't be facing it by yourself. Happy birthday, with so much love.",
        ],
      },
      {
        label: 'For Mom',
        messages: [
          'Happy birthday to a wonderful mother, with love and gratitude today and always.',
          "Mom, the older I get, the more I understand how much you did and how little you said about it. I can't pay it back. I can tell you that I see it now. Happy birthday.",
          'You made my birthdays feel like the biggest day of the year. May yours feel that way today, Mom.',
          "Sometimes I open my mouth and you come out. I've decided that's a good thing. Happy birthday, Mom!",
          "Happy birthday, Mom. I love you, I like you, and I'm proud to be yours.",
        ],
      },
      {
        label: 'For Dad',
        messages: [
          'Wishing a very happy birthday to the best dad I could have asked for.',
          "Dad, you've always made hard things look doable. Thanks for showing me how. Happy birthday.",
          "You'll say you didn't need a card. Too bad! Happy birthday, Dad. I love you.",
          "Thank you for the work I saw and for all the work I didn't. So much of what's steady in my life started with you. Have the happiest of birthdays, Dad.",
          'For the record, Dad, I was listening the whole time. Happy birthday!',
        ],
      },
      {
        label: 'For partner',
        messages: [
          'Happy birthday to the one I love, with all my heart.',
          "There were all those birthdays before I knew you. I don't plan to miss another one.",
          "Keep this card somewhere you'll find it on a bad day. It says that you're loved, completely, by someone who knows you very well. Happy birthday.",
          "Happy birthday, gorgeous! Yes, I have a crush on you. No, it isn't wearing off.",
          'Today is about the day you were born, but I feel like the one who got the present.',
          "My darling, may this year give you back some of the happiness you've given me.",
        ],
      },
      {
        label: 'For coworker',
        messages: [
          'Best wishes for a happy birthday and a successful year ahead.',
          "Happy birthday! You're great to work with, and now you have that in writing.",
          'From the whole team: thank you for all you do, and have a terrific birthday.',
          'Enjoy your day! The work will keep.',
          "Happy birthday to a colleague who's generous with help and quick with a kind word. We're lucky you're here.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Go ahead and shake the card. I'm sorry, there's nothing else in here. Happy birthday!",
          "Happy birthday! If you can read my handwriting, you're doing better than I am.",
          "Please display this card in front of all the others. I'll be checking.",
          "Happy birthday! You're required to keep this for two weeks before you recycle it.",
          'I read every card in the store. This was the best one, so imagine the rest.',
          'I wrote lightly so you can erase this and give it back on my birthday.',
        ],
      },
      {
        label: 'Inspirational',
        messages: [
          "May the year ahead open a door you didn't know was there.",
          "You aren't behind. You're living your own life at your own speed, and it's a good one. Happy birthday.",
          'Here come twelve months no one has used yet. Spend them on what you love!',
          "You've handled things you once thought you couldn't. Remember that the next time something looks too big, and have a very happy birthday.",
          'Happy birthday! Stay curious. It suits you.',
          'My wish for you this year is one big adventure and a great many small joys.',
        ],
      },
      {
        label: 'For kids',
        messages: [
          'Happy birthday to a super kid! Have the most fun day ever!',
          "Wow, you're a whole year bigger! How did you do that?",
          'Roar! That\'s dinosaur for "happy birthday."',
          'You are kind. You are funny. You are brave. And today you are the star! Happy birthday!',
          "There's a big birthday hug folded up inside this card. Did you feel it jump out?",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          'Happy birthday, with love.',
          'Make it a good wish! 🎂',
          'Celebrating you today.',
          'All the best on your birthday and always.',
          'Hooray for the day you came along!',
          'Happy birthday, and many more.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    ShareOnPhones,
    {
      kind: 'cards',
      heading: 'How to write a great birthday card message',
      items: [
        {
          title: '1. Draft it somewhere else',
          text: "Ink can't be deleted. Try it on your phone first, and you'll also see whether it fits.",
        },
        {
          title: '2. Open with their name',
          text: 'Use the name you call them. "Dear" suits a formal card, and a nickname suits everyone else.',
        },
        {
          title: '3. Wish them a happy birthday',
          text: 'If the card already says it in print, go straight to your own words.',
        },
        {
          title: '4. Add one true thing',
          text: 'Write down something you admire about them or something you did together this year.',
        },
        {
          title: '5. Look to the year ahead',
          text: "Mention something they're hoping for, so they know you've been listening.",
        },
        {
          title: '6. Sign it and date it',
          text: '"Love" is for family and close friends, "Warmly" or "Best wishes" for others. Add the year in case they keep it.',
        },
      ],
    },
    {
      kind: 'offer',
      eyebrow: '🎉',
      heading: 'Never miss a birthday again',
      text: 'Tivalune emails you before every birthday, so you always have time to write something meaningful.',
      signup: { label: 'Start free: set birthday reminders' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'More message collections',
      links: [
        ['/birthday-quotes', 'Birthday Quotes'],
        ['/milestone-birthday-messages', 'Milestone Birthdays'],
        ['/funny-birthday-wishes', 'Funny Birthday Wishes'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/love-messages', 'Love Messages'],
        ['/congratulations-messages', 'Congratulations'],
        ['/anniversary-messages', 'Anniversary Messages'],
        ['/messages', 'All Message Pages'],
      ],
    },
  ],
  faq: [
    {
      q: 'What should I write in a birthday card?',
      a: 'Their name, a birthday wish, one thing you appreciate about them and your signature. If you\'re stuck, finish the sentence "I always think of you when..."',
    },
    {
      q: 'How long should a birthday card message be?',
      a: 'Two to four sentences fit most cards. One line is plenty in a group card, where others need room, too. If you have more to say, continue on the left side.',
    },
    {
      q: 'What do I write if the card already has a verse?',
      a: 'Put their name above the verse and one sentence of your own below it. It can be as simple as saying why this card made you think of them.',
    },
    {
      q: "What do I write to someone I don't know well?",
      a: 'Stay with a traditional wish, such as "Wishing you a happy birthday and a great year." Add your last name if they might not know who you are.',
    },
    {
      q: 'When should I mail a birthday card?',
      a: "Allow about a week within the country and longer for abroad. It's fine if it arrives early. If it's going to be late, text on the day and say a card is coming.",
    },
  ],
} satisfies Page;

/** The hero has the share links on wider screens. */
function ShareOnPhones() {
  // The class is Tailwind's: md:hidden removes the element from the md breakpoint upward, which by
  // default is 768 pixels, so at 767 the bar is shown and at 768 it is gone. The component itself
  // still renders on wide screens, because the hiding is done in CSS. Dropping the class would
  // show a second set of share links there, in addition to the ones in the hero.
  return <PageShareBar title={shareTitle} className="md:hidden" />;
}
