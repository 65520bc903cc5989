/*
 * Builds the content record for the congratulations page as one plain object, with no functions
 * and no rendering of its own. The path is fixed first, the count is looked up from it, and both
 * are then fed into the metadata, the breadcrumb and the hero text while the object literal is
 * evaluated. The message groups and the FAQ sit in fields of their own, and the blocks array sets
 * the order of the page body, naming some sections by string and spelling others out in place. All
 * of this runs once, when the module loads, so the count and year in the finished strings stay as
 * they were at that moment.
 */
import type { Page } from '../page.ts';
import { pageCounts, seoYear } from '../site/pageCounts.ts';

/**
 * One constant serves three places: the lookup key into pageCounts, the path of the exported page,
 * and the target of its single breadcrumb. Keeping them on one value means a rename cannot leave
 * the breadcrumb pointing at the old address. The pageCounts entry has to be renamed in the same
 * change, because the lookup uses this exact string, leading slash included. The promotion page
 * links here with its own literal '/congratulations-messages', as do any links typed out by hand,
 * so those do not follow an edit made here. The browser anchor, the favorites key and the signup
 * source are separate literals too.
 */
const path = '/congratulations-messages';
/**
 * The number is looked up, not computed from the groups further down, so adding or removing a
 * message here does not change it by itself. For comparison, the browser holds 10 groups of 6
 * messages, which makes 60. It is interpolated in five strings: the page title, the description,
 * the social title, the Twitter title and the hero stats. A value of 60 would give "60 messages ·
 * 10 categories · Copy with one click" in the stats. An undefined value would not throw there; a
 * template literal would print the word "undefined" into each of the five.
 */
const count = pageCounts[path];

/**
 * The "10 categories" in hero.stats is typed by hand and has to match the length of
 * browser.groups, so adding an eleventh group means editing both. In hero.jump the {n} and {group}
 * marks stand in an ordinary quoted string without a dollar sign, so they stay in the label as
 * literal text for its consumer to fill. The gift cards carry a tag of Easy (6 items) or Medium
 * (2), spelled exactly like the filter entries; 'All' matches no tag. The closing satisfies checks
 * the object against Page while keeping its own narrower inferred type, which a plain annotation
 * would widen.
 */
export default {
  path,
  head: {
    title: `${count} Congratulations Messages for ${seoYear}: Heartfelt & Inspiring`,
    description: `Find the right congratulations message for any milestone. New job, promotion, graduation, engagement, pregnancy, new home & more. ${count} messages to copy and send instantly.`,
    keywords: `congratulations messages, congrats messages, congratulations wishes, congratulations on new job, congratulations on promotion, graduation congratulations, engagement congratulations, pregnancy congratulations, new home congratulations, ${seoYear}`,
    social: {
      title: `${count} Congratulations Messages: Heartfelt Wishes for Every Milestone`,
      description:
        'Find the right words to celebrate any achievement. Messages for new jobs, promotions, graduations, engagements, and more.',
      twitter: {
        title: `${count} Congratulations Messages | Tivalune`,
        description:
          'Heartfelt congratulations messages for every milestone. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'Congratulations Messages', to: path }],
  recent: { title: 'Congratulations', emoji: '🎉' },
  hero: {
    emoji: '🎉',
    h1: 'Congratulations Messages',
    lead: 'Find the right congratulations message for a new job, graduation, engagement, baby, or big win.',
    jump: { label: 'Start with {n} {group}' },
    personal: true,
    share: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  browser: {
    mode: 'filter',
    anchor: 'congrats-message-list',
    heading: 'All Congratulations Messages',
    favorites: { key: 'congratulations', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        emoji: '🎉',
        messages: [
          'Congratulations! I have watched you work toward this for a long time, and seeing you get there made my whole week. Enjoy every minute of it.',
          'This is wonderful news, and it could not have come to a better person. Take the evening off, call the people you love and let them make a fuss.',
          'I read your message twice and then told everyone in the room. Congratulations! You did this, and I hope you let yourself be proud of it tonight.',
          'Some good news feels earned before you even hear the details. Yours did. Congratulations, and thank you for letting me be one of the first to know.',
          'You kept going through the parts nobody saw. Now everybody sees the result, and I could not be happier for you. Congratulations from all of us!',
          'Congratulations on a day you will still be talking about in twenty years. I am so glad I get to know you on both sides of it. Dinner is on me.',
        ],
      },
      {
        label: 'New job',
        emoji: '💼',
        messages: [
          'Congratulations on the new job! They read a lot of applications and picked the person I would have picked. I hope your first week is kind to you.',
          'New desk, new names to learn, and lucky colleagues who have no idea yet how good you are. Congratulations! Tell me about it after your first day.',
          'You asked for more than you were offered, and you got it. I am proud of you for the job and for that conversation. Congratulations on your new start!',
          'Congratulations! I remember how worn out the old place left you. I hope this one gives you work you like and evenings that belong to you again.',
          'They are getting someone who asks good questions and remembers birthdays. That is rare in any office. Congratulations on the new job, and good luck!',
          'All those interviews, and now a start date. Congratulations! Buy the good coffee for the first morning; you have been through enough waiting rooms.',
        ],
      },
      {
        label: 'Promotion',
        emoji: '📈',
        messages: [
          'Congratulations on your promotion! You have been doing half of that job for a year already. It is good to see your title finally catch up with you.',
          'I know how many late evenings are behind this one line in an email. Congratulations on the promotion. They chose well, and your team knows it too.',
          'Congratulations! You got here by making the people around you better, which is the best way up I know. I hope the new role leaves room for that.',
          'A promotion could not go to someone who deserves it more or would talk about it less. So let me say it out loud for you: congratulations, well done!',
          'When you started, you told me you would give it two years. Look where you are now. Congratulations on the promotion, and on staying for the hard part.',
          'Congratulations on the new role! May the meetings be short, the budget be real, and your calendar keep a free hour for lunch with your old friends.',
        ],
      },
      {
        label: 'Graduation',
        emoji: '🎓',
        messages: [
          'You did it! All the early alarms and the long nights before exams led to this one walk across the stage. Congratulations, graduate. Stand up tall.',
          'Congratulations on your graduation! Whatever comes next, you now know that you can finish something hard. Nobody can ever take that away from you.',
          'I still see you with a backpack that was bigger than you were. Today it was a cap and a gown. Congratulations! I am so proud that I could hardly clap.',
          'Congratulations! You studied, you worked weekends, and you still called your grandmother on Sundays. The degree is only one of the things you earned.',
          'No more deadlines for a few weeks, so please sleep, eat properly and let us spoil you a little. Congratulations on your degree. You made it look easy.',
          'Congratulations, graduate! You need not have a plan by Monday. Take the summer, try things, and remember that we are cheering whichever way you go.',
        ],
      },
      {
        label: 'Engagement',
        emoji: '💍',
        messages: [
          'You said yes! I have seen how you two look for each other in a full room, so I am not surprised, only very happy. Congratulations on your engagement.',
          'Congratulations to you both! May the planning be easy, the guest list short and the two of you still laughing together when the cake has been cut.',
          'I knew it the first time you brought them along to dinner and forgot to check your phone. Congratulations on your engagement, you lovely two people.',
          'What happy news to wake up to! You are good for each other, and anyone who spends an hour with you can tell. Congratulations on getting engaged!',
          'Congratulations on your engagement! Enjoy this part, before the spreadsheets. Just be two people with a secret that everybody is delighted to know.',
          'Two of my favorite people are going to marry each other. I do not know what I did to deserve such a wedding invitation, but congratulations to you!',
        ],
      },
      {
        label: 'Pregnancy',
        emoji: '🤰',
        messages: [
          'A baby! I am so happy for you both that I had to sit down. Congratulations. I am ready for late-night texts, odd cravings and any heavy lifting.',
          'Congratulations on your little one on the way! That child will grow up with your laugh in the kitchen, and I can hardly think of a better start.',
          'What wonderful news, and thank you for trusting me with it. Congratulations! I will ask how you are feeling first, and about names only much later.',
          'Congratulations! You have been the calm one for everybody else for years. Now let us carry the bags and bring the soup while you look after two.',
          'Somebody very small is about to have very good parents. Congratulations to you both, and please rest whenever you can. The laundry will wait for you.',
          'Congratulations on the baby! I cannot wait to be the one who brings the noisy toys and then goes home. Until then, I also deliver dinner on Tuesdays.',
        ],
      },
      {
        label: 'New home',
        emoji: '🏡',
        messages: [
          'Congratulations on your new home! May the neighbors be friendly, the water be hot and the kitchen always have one more chair than you think you need.',
          'You found it! After all those viewings, you finally have a door of your own to close. Congratulations, and please save me a paint roller for Saturday.',
          'Congratulations! A house is only rooms until somebody burns the first dinner in it. I hope yours fills up quickly with noise, friends and good smells.',
          'New keys, new street, same wonderful people. Congratulations on the move! May you find the box with the kettle first and the box with the bills last.',
          'I remember when you started saving for this and skipped every holiday. Now look at you with a front door. Congratulations on a home you truly earned.',
          'Congratulations on the new place! I hope the morning light finds the breakfast table, and that in a year you cannot picture living anywhere else.',
        ],
      },
      {
        label: 'Achievement',
        emoji: '🏆',
        messages: [
          'You set a goal that made the rest of us nervous, and then you simply reached it. Congratulations! I will be bragging about you for several weeks.',
          'Congratulations! I saw the practice, the bad days and the mornings you went anyway. The result is great, but those mornings are what I admire most.',
          'What you have done is hard, and you did it with grace. Congratulations. I hope that you celebrate properly before you start on the next impossible thing.',
          'First place in the results, and as always the first to thank everybody else. Congratulations on an achievement that belongs to nobody more than you.',
          'You told me in January that you would do it by the end of the year. I wrote it down, and I have just crossed it off for you. Congratulations, champion!',
          'Congratulations! When people ask me who inspires me, I usually say someone famous. From today I am going to tell the truth and just say your name.',
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          'Congratulations! I always knew you could do it. I also told several people that you could not, so we may need to agree on a story before the party.',
          'Well done! Please remember the little people who helped you get here. I am five foot four and available for a thank-you lunch on most weekdays.',
          'Congratulations on your success. I would like it noted that I liked you before it was fashionable, and that I still have the photos from 2009.',
          'You did it! My own biggest win this week was a matching pair of socks, so you can imagine how impressed I am. Congratulations, you overachiever.',
          'Congratulations! I was going to send flowers, but you have allergies, so I am sending this message and eating a celebratory cake on your behalf.',
          'Huge congratulations! Now that you have made it, kindly slow down a little. Some of us have parents who read the news about you and then call us.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Congratulations! You earned this.',
          'So proud of you today. Well done!',
          'What great news! Enjoy it fully.',
          'You did it! I knew you would do it.',
          'Bravo! Tonight we raise a glass.',
          'Happy for you, all the way through!',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Congratulations gift ideas',
      intro:
        'Pair your message with a thoughtful gift that matches the milestone. Here are ideas for every budget.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '🍾',
          title: 'Bottle and a note',
          text: 'Choose something they would not buy for themselves. Write by hand what you are toasting, so the note outlasts the bottle.',
          tag: 'Easy',
        },
        {
          emoji: '📓',
          title: 'Personalized journal',
          text: 'A good notebook with their initials suits any new beginning. Write the first line yourself, with the date.',
          tag: 'Easy',
        },
        {
          emoji: '🎟️',
          title: 'Experience gift card',
          text: 'A class, a concert or a good dinner gives them an evening to look forward to. Offer to come along, or to babysit.',
          tag: 'Easy',
        },
        {
          emoji: '💐',
          title: 'Fresh bouquet',
          text: 'Flowers say it before they have read a word. Have them sent to the office if that is where the news broke.',
          tag: 'Easy',
        },
        {
          emoji: '🖼️',
          title: 'Custom keepsake',
          text: 'Frame the acceptance letter, the first page or a photo of the day. Allow a week or two for it to be made.',
          tag: 'Medium',
        },
        {
          emoji: '🎂',
          title: 'Cake or treats',
          text: 'Bring enough to share with the people around them. Their favorite flavor matters more than the icing.',
          tag: 'Easy',
        },
        {
          emoji: '🎁',
          title: 'Curated gift box',
          text: 'Collect four or five small things that fit their new chapter. Add a line to each one that says why it is in there.',
          tag: 'Medium',
        },
        {
          emoji: '💚',
          title: 'Donation in their name',
          text: 'Give to a cause they care about. Tell them in your card which one you chose and what made you think of it.',
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Why celebrating matters',
      intro: "Celebrating someone's success is good for the relationship, too.",
      items: [
        {
          emoji: '🤝',
          title: 'It deepens bonds',
          text: 'A 2004 study by Shelly Gable and colleagues found that couples were closer when good news met an enthusiastic answer.',
        },
        {
          emoji: '🚀',
          title: 'Recognition fuels motivation',
          text: 'In a 2010 study by Adam Grant and Francesca Gino, a short thank-you made people much more willing to help again.',
        },
        {
          emoji: '✨',
          title: 'Shared joy multiplies',
          text: 'Telling a good story to someone who is glad to hear it lets you enjoy it a second time.',
        },
        {
          emoji: '🔁',
          title: 'It comes back around',
          text: 'People remember who was happy for them, and they are usually the first to call when it is your turn.',
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never Miss a Milestone Again',
      text: 'Set reminders for graduations, promotions, anniversaries, and every moment worth celebrating. Be the first to say congratulations, every single time.',
      signup: { label: 'Set a free reminder →', source: 'congratulations_messages' },
    },
    {
      kind: 'offer',
      text: 'Need something more personal? Our AI writes a congratulations draft from their name, the occasion, the style you pick and any notes you add, such as how you know them.',
      links: [['/greeting-generator', 'Generate a custom congratulations message →']],
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/new-baby-messages', 'New Baby Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/apology-messages', 'Apology Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/templates', 'Message Templates'],
        ['/age-calculator', 'Age Calculator'],
        ['/birthday-party-ideas', 'Party Ideas'],
        ['/anniversary-gifts', 'Anniversary Gifts'],
        ['/birthday-gift-ideas', 'Gift Ideas'],
        ['/holiday-calendar', 'Holiday Calendar'],
        ['/graduation', 'Graduation'],
        ['/mothers-day', "Mother's Day"],
      ],
    },
    'related',
    'recent',
  ],
  faq: [
    {
      q: 'What is the best way to say congratulations?',
      a: 'Say what they did, and say that you are glad. "Congratulations on the new job! You worked so hard for it" beats any clever phrase, because it is about them.',
    },
    {
      q: 'What should I write in a congratulations card?',
      a: 'Three sentences are enough: name the milestone, mention one thing you saw them do to get there, and add a wish for what comes next. Then sign it by hand.',
    },
    {
      q: 'How do you congratulate someone professionally?',
      a: 'Keep it short and concrete: "Congratulations on your promotion, Dana. The way you led the spring launch made it an easy choice." Leave out pay, politics and jokes about the old boss.',
    },
    {
      q: 'What are some unique ways to say congratulations?',
      a: 'Tell them how you heard the news and what you did next, send a photo from the day they started, or write what you will always remember about how they got there.',
    },
    {
      q: 'Is it appropriate to congratulate someone on a pregnancy?',
      a: 'Yes, once they have told you themselves. If you heard it from somebody else, wait until they share it, and keep your first words about them rather than about dates or names.',
    },
  ],
} satisfies Page;
