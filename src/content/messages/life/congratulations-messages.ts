import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

const path = '/congratulations-messages';
const count = pageCounts[path];

export const plan: Plan = {
  messagesPerGroup: [6, 6, 6, 6, 6, 6, 6, 6, 6, 6],
  characters: { min: 31, max: 185 },
};

export default {
  path,
  head: {
    title: `${count} Congratulations Messages for ${seoYear}: Heartfelt & Inspiring | Tivalune`,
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
  filter: {
    mode: 'filter',
    anchor: 'congrats-message-list',
    heading: 'All Congratulations Messages',
    favorites: { key: 'congratulations', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        emoji: '🎉',
        messages: [
          "Congratulations! I know how long you've been working toward this, and seeing it happen made my whole week. I hope you're taking a moment to enjoy it.",
          "This is wonderful news, and I can't think of anyone who deserves it more. Take the evening off, call the people you love, and celebrate properly.",
          'I read your message twice and then told everybody in the room. Congratulations! You did this yourself, and I hope you feel very proud tonight.',
          "Congratulations! I wasn't surprised for a second, because I've seen how hard you work. I'm just really happy that everybody else can see it now.",
          "You kept going through the parts nobody else saw, and now look at you. I couldn't be happier for you. Congratulations from all of us at home!",
          "Congratulations on your big day! Thank you for letting me be one of the first to hear about it. Pick a restaurant, because dinner's on me this time.",
        ],
      },
      {
        label: 'New job',
        emoji: '💼',
        messages: [
          'Congratulations on the new job! They had a lot of people to choose from, and they chose the right one. I hope your first week is a really good one.',
          "Your new colleagues have no idea how lucky they are, but they'll find out soon. Congratulations! Call me after your first day and tell me everything.",
          "You went after the job you really wanted, and you got it. I know how nervous you were about that last interview. Congratulations, I'm so proud of you!",
          'Congratulations on your new job! After everything you put up with at the old place, you deserve work you enjoy and a boss who notices how good you are.',
          "I'm so happy for you! Don't worry if it all feels strange at first. You'll have found your feet, and the good coffee, in no time. Congratulations!",
          'All those applications, all that waiting, and now you have a start date. Congratulations! You never gave up on this, and I admire you for it.',
        ],
      },
      {
        label: 'Promotion',
        emoji: '📈',
        messages: [
          "Congratulations on your promotion! You've been doing half of that job for ages, so it's about time they gave you the title and the money to match.",
          "I know how many late evenings went into this. Congratulations on the promotion! They made a good choice, and I hope you'll take a proper break to celebrate.",
          'Congratulations! You got here by working hard and being good to people, and I love that it paid off. Your team is lucky to have you in charge.',
          "You'd never brag about this, so I'm going to do it for you. I've already told everyone I know. Congratulations on your promotion. You earned it!",
          "I still remember how nervous you were when you started there. Look at you now! Congratulations on the promotion, and don't forget to have some fun with it.",
          'Congratulations on the new role! I hope it brings you interesting work, a great team and enough free time to have lunch with your old friends.',
        ],
      },
      {
        label: 'Graduation',
        emoji: '🎓',
        messages: [
          "You did it! All those early mornings and late nights of studying were for this. Congratulations on your graduation. We couldn't be prouder of you.",
          'Congratulations, graduate! Whatever you decide to do next, you know now that you can finish something really hard. Nobody can take that away from you.',
          'It feels like your first day of school was last week, and today you graduated. Congratulations! I may have cried a little. All right, I cried a lot.',
          "Congratulations on your graduation! You worked so hard for this, and you still found time for the people you love. I'm proud of you for both.",
          "No more deadlines, at least for a while. Sleep in, eat something that isn't instant noodles, and let us spoil you a little. Congratulations on your degree!",
          "Congratulations! You don't need to have your whole life figured out by Monday. Enjoy the summer, try a few things, and know we're behind you.",
        ],
      },
      {
        label: 'Engagement',
        emoji: '💍',
        messages: [
          "Congratulations on your engagement! Anyone who has spent five minutes with the two of you saw this coming, and we've all been hoping for it.",
          "I'm so happy for you both! I hope the planning is fun, the families behave, and you remember to enjoy being engaged. Congratulations, you two!",
          "I had a feeling about you two from the very first time we all had dinner together. Congratulations on your engagement. I can't wait for the wedding!",
          "What lovely news to wake up to! You're so good for each other, and it shows. Congratulations on your engagement, and please send more photos of the ring.",
          "Congratulations on getting engaged! Take your time before the planning starts, and just enjoy telling everyone. It's some of the best news you'll ever share.",
          "Two of my favorite people are getting married! I've been smiling ever since I heard. Congratulations, and let me know how I can help with the big day.",
        ],
      },
      {
        label: 'Pregnancy',
        emoji: '🤰',
        messages: [
          "You're having a baby! I'm so happy for you that I can hardly sit still. Congratulations, and call me any time you need company, snacks or a nap.",
          "Congratulations on the little one on the way! You two are going to be such wonderful parents. I already can't wait to meet the newest member of the family.",
          "What wonderful news! Thank you so much for telling me. I hope you're feeling well, and if you aren't, I'm very good at bringing soup. Congratulations!",
          "Congratulations! You've always looked after everybody else, so now let us look after you for a while. Put your feet up, and tell me what you need.",
          "Somebody very small is about to get very lucky with their parents. Congratulations to you both! Get all the sleep you can while it's still quiet.",
          'Congratulations on your pregnancy! I promise not to give you any advice unless you ask for it. I do plan to buy far too many tiny socks, though.',
        ],
      },
      {
        label: 'New home',
        emoji: '🏡',
        messages: [
          "Congratulations on your new home! I hope you'll be really happy there. I can't wait to come over, see every room and help you christen the kitchen.",
          "You finally found it! After all those viewings and all that paperwork, you have a place that's yours. Congratulations, and call me when you need to paint.",
          'Congratulations on the new house! I hope it fills up quickly with good food, good friends and the kind of evenings nobody wants to leave early.',
          "New keys and a whole new start. I'm so excited for you! Congratulations on your home, and good luck finding the box with the coffee maker in it.",
          'I remember when you started saving for this, and I know what you gave up to get there. Congratulations on your very own front door. You earned it.',
          "Congratulations on the new place! Moving is awful, but you've done it, and now comes the good part. I hope it feels like home before you know it.",
        ],
      },
      {
        label: 'Achievement',
        emoji: '🏆',
        messages: [
          "You set yourself a goal that would have scared most people, and then you went and reached it. Congratulations! I'll be telling everyone about this for weeks.",
          "Congratulations! I saw how much you practiced, even on the days when you really didn't feel like it. The result is great, but I'm proudest of that.",
          "What you've just done is really hard, and you made it look easy. Congratulations! Please enjoy this one properly before you start planning the next.",
          "I always believed you could do this, and I'm so glad you believed it, too. Congratulations on an amazing achievement. You should be very proud.",
          "You told me you were going to do this, and you did exactly what you said. Not many people can say that. Congratulations! I'm so impressed by you.",
          "Congratulations! When I need a reminder that hard work pays off, I'm going to think of you. Now put your feet up, because you've more than earned it.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          "Congratulations! I always knew you could do it. I may have told a few people that you couldn't, but let's not dwell on that. The party's at your place, right?",
          "Well done! Please don't forget the little people who helped you get here. I'm free for a thank-you lunch on any day of the week, and I like dessert.",
          "Congratulations on your success! I'd just like everyone to know I liked you long before you were impressive, and I have the old photos to prove it.",
          'You did it! My biggest win this week was finding two socks that match, so you can imagine how impressed I am right now. Congratulations, you overachiever!',
          'Congratulations! I was going to bring you a cake, but I got hungry on the way. It was delicious, and I thought of you with every single bite of it.',
          "Huge congratulations! Could you slow down a little now? My parents have heard about it, and they keep asking me what I've been up to lately.",
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Congratulations! You earned this.',
          "I'm so proud of you. Way to go!",
          'What great news! Enjoy every bit of it.',
          'You did it! I knew you could do it.',
          'Amazing! Drinks are on me tonight.',
          "I'm so happy for you. Well done!",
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
          text: "Choose something they wouldn't buy for themselves. Write by hand what you're toasting, so the note outlasts the bottle.",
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
          text: "Flowers say it before they have read a word. Have them sent to the office if that's where the news broke.",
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
          text: "Collect four or five small things that fit their new chapter. Add a line to each one that says why it's in there.",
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
          text: "People remember who was happy for them, and they're usually the first to call when it's your turn.",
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
      a: 'Say what they did, and say you\'re glad. "Congratulations on the new job! You worked so hard for it" beats any clever phrase, because it\'s about them.',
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
      a: "Tell them how you heard the news and what you did next, send a photo from the day they started, or write what you'll always remember about how they got there.",
    },
    {
      q: 'Is it appropriate to congratulate someone on a pregnancy?',
      a: 'Yes, once they have told you themselves. If you heard it from somebody else, wait until they share it, and keep your first words about them rather than about dates or names.',
    },
  ],
} satisfies Page;
