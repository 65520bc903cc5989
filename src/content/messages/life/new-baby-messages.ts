/*
 * Assembles the new baby page from local text and from pieces shared with other pages. At load
 * time the path yields a count, which is woven into the head, the social text and the hero, and
 * the shared module supplies a ready-made offer block and two lists of links that are merged into
 * this page's sections. The result is one exported object, so an edit to a shared piece shows up
 * here without touching this module. Ten emoji-marked message groups form the core, followed by
 * etiquette, gift ideas, background cards and questions.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { FAMILY_DAY_LINKS, generatorOffer, TOOL_LINKS } from '../sharedBlocks.ts';

/**
 * Used in three ways: as the key for the count, as the page's path, and as the target of the
 * page's single crumb, which therefore points at the page itself. Changing it moves all three
 * together, but the count table needs a matching key at the same time. The signup source inside
 * the milestone offer is written separately as 'new_baby_messages', with underscores and no slash,
 * so it is not derived from this value and stays the same when the path changes.
 */
const path = '/new-baby-messages';
/**
 * Kept in a constant because five strings use it: the head title, the description, the social
 * title, the nested Twitter title and the hero stats. One lookup keeps those five in agreement.
 * The lists below hold 58 messages, from eight groups of 6 and two groups of 5 (twins and
 * coworkers), but that sum is not calculated here, so an added message leaves this number alone
 * until the table changes. The "10 categories" in the stats is typed by hand and matches the ten
 * groups, so adding or dropping a group means editing that text as well.
 */
const count = pageCounts[path];

/**
 * This range is the widest of the three pages, since full-sentence wishes share the page with the
 * brief lines in Short & sweet. "Congratulations on your bundle of joy!" has 38 characters and so
 * clears the lower bound by five, while most other groups run to two or more sentences. Raising
 * min to suit the longer groups would leave that whole short group outside the range. As the
 * bounds are a separate export, changing them alters neither the messages nor the count in the
 * page object.
 */
export const plan: Plan = {
  characters: { min: 33, max: 214 },
};

/**
 * The generatorOffer call runs during loading, and its return value takes one place in blocks,
 * between the milestone offer and the questions. The two spreads add the shared links after the
 * seven written here, in their existing order and without removing duplicates, so check those
 * lists before adding a link by hand. Only {n} in the jump label is left for later replacement;
 * the stats line is already filled in. Gift tags split evenly, four Easy and four Medium, and must
 * match the filter names. The short-message answer quotes four lines from Short & sweet word for
 * word, so edit them together.
 */
export default {
  path,
  occasion: 'newBaby',
  head: {
    title: `${count} New Baby Congratulations Messages for ${seoYear} | Tivalune`,
    description: `Find the right new baby congratulations message for friends, family, and coworkers. ${count} heartfelt, funny, and sweet messages for baby girls, boys, and twins. Copy and send instantly.`,
    keywords: `new baby congratulations, new baby wishes, congratulations on new baby, baby congratulations messages, new baby card messages, what to write in a baby card, congratulations baby girl, congratulations baby boy, new baby messages, baby shower messages, ${seoYear}`,
    social: {
      title: `${count} New Baby Congratulations Messages: Heartfelt Wishes for Every Parent`,
      description:
        'Find the right words to welcome a new baby. Messages for girls, boys, twins, friends, coworkers, and family.',
      twitter: {
        title: `${count} New Baby Congratulations Messages | Tivalune`,
        description:
          'Heartfelt new baby congratulations messages for every relationship. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'New Baby Messages', to: path }],
  hero: {
    emoji: '👶',
    h1: 'New Baby Congratulations Messages',
    lead: 'Find the right new baby message for girls, boys, twins, family, or friends.',
    jump: { label: 'Browse {n} messages' },
    share: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    heading: 'All New Baby Messages',
    groups: [
      {
        label: 'General',
        emoji: '👶',
        messages: [
          'Congratulations on the arrival of your baby! Wishing your family good health, peaceful days at home, and every happiness in the years to come.',
          "The baby's here! Oh, this is the best news. I've been smiling ever since I heard. Congratulations, and please send pictures whenever you have a hand free.",
          'Welcome to the world, little one. You have a lot to see and all the time you need to see it. For now, just eat, sleep, and let everyone adore you.',
          "May these first weeks with your baby be gentle ones, with plenty of help when you want it and plenty of quiet when you'd like to be left alone together.",
          'Please accept our warmest congratulations on the birth of your child. We are delighted for you and send our very best wishes to the whole family.',
          "Congratulations! Everyone will be asking about the baby, so I'm asking about you. However you're feeling today, I'm thinking of you. Answer next month if you like.",
        ],
      },
      {
        label: 'Baby girl',
        emoji: '🎀',
        messages: [
          'Congratulations on the birth of your beautiful daughter. May she grow up healthy and happy, and bring joy to your home every day of her life.',
          "It's a girl! I can't wait to find out what makes her laugh, what she's stubborn about, and who she takes after. Congratulations to all of you!",
          "Hello, sweet girl. You don't know me yet, but I'm one of the many people who cheered when you arrived. We'll be cheering for you for a long time.",
          "Here's to your little girl, who I hope grows up curious, kind, brave enough to speak her mind, and completely sure that she can always come home.",
          'You have a daughter. Have you said it out loud yet? Congratulations! Enjoy every tiny yawn and stretch, and give her a kiss on the head from me.',
          'With warm wishes to you and your family as you welcome your baby girl. It is a pleasure to share in such happy news, and we look forward to meeting her.',
        ],
      },
      {
        label: 'Baby boy',
        emoji: '💙',
        messages: [
          'Warmest congratulations on your new baby boy! May his days be filled with love and laughter, and may he always be a source of pride to you.',
          "He's here! A whole new person, with his own face and his own opinions about bedtime. I'm thrilled for you. Tell him I said hello and welcome.",
          "Dear little guy, you've landed in a good place. These people will pick you up every time you need it, long after you're too big to be carried.",
          'Wishing your son a childhood full of puddles to jump in, stories at bedtime, good friends, and people who take all of his questions seriously.',
          "Congratulations on your boy. If he learns how to treat people by watching you, he's going to be a very good man. No rush, though. Let him be tiny first.",
          'We were so pleased to learn of the birth of your son. Our heartfelt congratulations to you, and our best wishes for his health and happiness.',
        ],
      },
      {
        label: 'Twins / multiples',
        emoji: '👶👶',
        messages: [
          'Congratulations on your twins! Wishing you twice the joy, twice the cuddles, and a lifetime of happiness watching them grow up side by side.',
          "Twenty fingers and twenty toes! That's a lot of tiny nails to trim. Congratulations on your two new babies. May they discover napping at the same time.",
          "Welcome, little ones. You arrived together, but each of you is your own person, and I'm looking forward to getting to know you one at a time.",
          'Congratulations on your twins/triplets! Your family just grew in one big leap. Say yes to everyone who offers to hold a baby, starting with me.',
          'What a wonderful thing for your babies to start life with a friend already there, and to come home to a family with more than enough love to go around.',
        ],
      },
      {
        label: 'For a friend',
        emoji: '💛',
        messages: [
          'My friend has a baby! I keep saying it and tearing up. I know how well you look after the people you love, so I know this kid is going to be just fine.',
          'Congratulations, dear friend. Few things could make me happier than seeing you this happy. All my love to you and your precious new arrival.',
          "Disappear for as long as you need. Cancel plans, forget to text back, fall asleep while I'm talking. Our friendship will keep. Go snuggle that baby.",
          "If you're ever up in the middle of the night wondering whether you're doing this right, read this again: you're the one your baby wants, and you're doing well.",
          "Congratulations! I'd like to apply for the position of honorary aunt/uncle. I'm good at peekaboo, I read with all the voices, and I can start right away.",
          "I love this baby already, for the simple reason that this baby is yours. Tell me when you're ready for company, and I'll come with clean hands and leave on time.",
        ],
      },
      {
        label: 'For a coworker',
        emoji: '🤝',
        messages: [
          'Congratulations on the new addition to your family. Wishing you a restful leave and many happy moments together as you get to know your baby.',
          "Huge congratulations from the whole team! We loved hearing your news. Don't give work a single thought. It'll be here, and so will we, when you're back.",
          'This is the one message from work that needs no reply, no follow-up, and no action of any kind: congratulations on your baby, and enjoy your time at home.',
          "I hear you have a new manager who keeps odd hours and gives very loud feedback. Congratulations! I have a feeling you'll love working for this one.",
          "Such happy news! It's a pleasure to work with you, and it's a pleasure to see something this good happen to you. All the best to you and the baby.",
        ],
      },
      {
        label: 'For family',
        emoji: '👨‍👩‍👧',
        messages: [
          'Our family has a new member, and our hearts are full. Congratulations! We send all our love to you and the baby, today and for all the years ahead.',
          "Welcome to the family, little one. There are some names to learn and some stories you'll hear far too often. You belong with us, and you always will.",
          "To think that someone I've loved for so long now has a child to love. I don't have the words for it. I'm proud of you, and I can't wait to hold that baby.",
          "Let the family debate begin: whose nose, whose chin, whose temper? I'm claiming all the good parts for our side. Congratulations, and lots of love!",
          "You don't have to tidy up or put on a brave face for me, because I'm family. Call when you need a nap, a load of laundry done, or a good cry. Congratulations!",
          "Every birthday, holiday, and family photo from here on will have one more face in it, and I can already tell that we'll wonder how we ever did without it.",
        ],
      },
      {
        label: 'Funny',
        emoji: '😄',
        messages: [
          "Congratulations! You are about to feel more pride over a single burp than you've felt about anything in your career, and I want to hear all about it.",
          "They say to sleep when the baby sleeps. I assume you're also supposed to vacuum when the baby vacuums. Congratulations, and good luck with all the advice!",
          'How can a person the size of a loaf of bread, who goes nowhere and has no plans, need four outfits a day and more luggage than you? Congratulations!',
          "Congratulations! I'm happy to hold the baby anytime. Please note that my shift ends the moment there's a smell, a wail, or a suspicious look of concentration.",
          "A moment of silence for your phone's storage, which never stood a chance. Congratulations! Yes, I do want to see all forty pictures of the same nap.",
          "Baby pajamas have eleven snaps, and you will always have one left over. That's everything I know about parenting. Congratulations on your little one!",
        ],
      },
      {
        label: 'Faith-based',
        emoji: '🙏',
        messages: [
          'May God bless your new baby and watch over your family. May your home be filled with His peace, and may your child grow in wisdom, faith, and love.',
          '"Every good gift and every perfect gift is from above" (James 1:17). We\'re giving thanks with you for this one. Congratulations on your precious baby!',
          "Thank God for this new life! I'm praying for strength for your days, rest for your nights, and a deep, quiet joy as you get to know your child.",
          'Little one, you are fearfully and wonderfully made. God knew you before any of us saw your face. May you feel His love around you all your life.',
          'What a blessing has come to your home. May the One who entrusted this child to you give you all the patience, tenderness, and courage you will need.',
          'We rejoice with you in the birth of your child and will keep your family in our prayers, asking that the Lord guide every step those small feet take.',
        ],
      },
      {
        label: 'Short & sweet',
        emoji: '💫',
        messages: [
          'Congratulations on your bundle of joy!',
          'So little, and so loved. Welcome, baby!',
          "Hooray, the baby's here! Love to you all.",
          'Wishing you sweet snuggles and long naps.',
          'Nice to have you with us, tiny person.',
          'Health and happiness to your growing family.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'New baby message etiquette',
      intro:
        "Welcoming a new baby is a joyful moment. Here's how to make your congratulations thoughtful and meaningful.",
      items: [
        {
          emoji: '✅',
          title: 'Do: Write that first week',
          text: "Send a few words once the parents have shared the news themselves. Tell them they don't need to answer.",
        },
        {
          emoji: '✅',
          title: 'Do: Compliment the baby',
          text: 'Admire the name, the hair or the tiny hands. Check the announcement so that you spell the name right.',
        },
        {
          emoji: '✅',
          title: 'Do: Offer specific help',
          text: 'Tired people find it hard to think up jobs for you. "Can I drop off groceries this week?" only needs a yes.',
        },
        {
          emoji: '✅',
          title: 'Do: Include both parents',
          text: "If there are two, address both, even when you know only one. It's a big week for each of them.",
        },
        {
          emoji: '❌',
          title: "Don't: Ask about the birth",
          text: 'It may have been frightening, and it was certainly private. The same goes for how the baby is fed.',
        },
        {
          emoji: '❌',
          title: "Don't: Compare babies",
          text: 'Remarks about size or sleep can start a worry that lasts all night. Let this baby be the only one in your message.',
        },
        {
          emoji: '❌',
          title: "Don't: Give unasked advice",
          text: "They're getting it from all sides, and guidance changes over the years. Wait until they ask.",
        },
        {
          emoji: '❌',
          title: "Don't: Drop by unannounced",
          text: 'Ask first, and keep the visit short. Stay home if you feel even slightly sick.',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'New baby gift ideas',
      intro:
        'The best baby gifts are the ones new parents actually need. Here are ideas that make a real difference.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '📦',
          title: 'Diaper subscription',
          text: 'A few months of deliveries save a lot of late trips to the store. Let the parents choose the brand and size.',
          tag: 'Easy',
        },
        {
          emoji: '🍲',
          title: 'Meal train',
          text: 'Set up a calendar so friends take turns bringing dinner. List any allergies, and ask everyone to leave it at the door.',
          tag: 'Medium',
        },
        {
          emoji: '📔',
          title: 'Memory book',
          text: 'Pick one with short prompts and room for photos. A line a week is about what new parents have time for.',
          tag: 'Easy',
        },
        {
          emoji: '🧸',
          title: 'Personalized keepsake',
          text: "Have the baby's name and birth date put on a print or a wooden box. Order it after the announcement, since names can change.",
          tag: 'Medium',
        },
        {
          emoji: '📷',
          title: 'Newborn photo session',
          text: 'Find a photographer who comes to the house. Give it as a voucher so the family can choose the day.',
          tag: 'Medium',
        },
        {
          emoji: '🧺',
          title: 'Care package for parents',
          text: 'Nearly every other gift will be for the baby. Pack one-handed snacks, a big water bottle and an extra-long charging cable.',
          tag: 'Easy',
        },
        {
          emoji: '📚',
          title: 'Board book set',
          text: 'Choose a few that you could stand to read a hundred times. Write a note and the date inside each cover.',
          tag: 'Easy',
        },
        {
          emoji: '🌳',
          title: 'Plant a tree',
          text: 'Ask the parents where they would like it, or give one through a local park. The child can be photographed beside it every birthday.',
          tag: 'Medium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'The wonder of new beginnings',
      intro: 'A new baby changes everything. A few things worth knowing.',
      items: [
        {
          emoji: '🤲',
          title: 'Bonding can take time',
          text: 'Some parents feel it at first sight, and for others it grows over weeks of feeding and holding. Both are normal.',
        },
        {
          emoji: '🧠',
          title: 'That new baby smell',
          text: 'In a small brain-imaging study from 2013, the scent of newborns activated reward areas in the brains of the women who smelled it.',
        },
        {
          emoji: '🌱',
          title: 'Parents are new, too',
          text: 'A baby changes how people see themselves. It helps to have friends who also ask about the rest of their life.',
        },
        {
          emoji: '🏘️',
          title: 'A village gathers',
          text: 'Relatives, friends and neighbors rally around a birth. Most come in the first weeks, so help in the third month is especially welcome.',
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Track every baby milestone',
      text: "Set reminders for first birthdays, christenings, and milestone moments. Never miss a chance to celebrate the little one's biggest firsts.",
      signup: { label: 'Set a free reminder →', source: 'new_baby_messages' },
    },
    generatorOffer('baby'),
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/condolence-messages', 'Condolence Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/retirement-wishes-messages', 'Retirement Messages'],
        ['/apology-messages', 'Apology Messages'],
        ...TOOL_LINKS,
        ...FAMILY_DAY_LINKS,
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a new baby card?',
      a: "Congratulate the parents, welcome the baby by name, and add one wish for the family. If you're close, say why you think they'll be good at this. Cards often end up in the baby book, so add the date.",
    },
    {
      q: 'How do you congratulate someone on a new baby?',
      a: 'Send a text or a card instead of calling, since someone in the house is usually asleep. Follow their lead on sharing: leave the news and the photos off social media until they post them.',
    },
    {
      q: 'What is a good short message for a new baby?',
      a: 'One happy line is plenty. Try "Congratulations on your bundle of joy!", "So little, and so loved. Welcome, baby!", "Wishing you sweet snuggles and long naps." or "Health and happiness to your growing family."',
    },
    {
      q: 'What should you not say to new parents?',
      a: 'Skip comments on anyone\'s body, opinions about the name, and questions about the next baby. "Enjoy every minute" can sting on a hard day, too. "How are you doing?" is always safe.',
    },
    {
      q: 'When should you send a new baby message?',
      a: "Within a week of the announcement is ideal, and anytime in the first couple of months is fine. If the baby or a parent is still in the hospital, congratulate them anyway and say you're thinking of them.",
    },
  ],
} satisfies Page;
