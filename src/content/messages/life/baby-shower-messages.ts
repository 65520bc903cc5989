/*
 * Describes one page of baby shower messages as plain data: its metadata, its tabbed messages, the
 * sections around them and its FAQ. Nothing here renders or computes anything beyond filling the
 * count and the year into a few strings when the module loads. The messages sit in filter.groups
 * and the questions in faq, while blocks sets the order of the sections and refers to both by bare
 * names. The path constant ties the page to its entry in pageCounts, the same table the message
 * hub reads for its own row about this page.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Kept in a constant because it serves twice, as the page's own path and as the key for its count,
 * and the two must not drift apart. Being a const without a type annotation, it keeps its exact
 * literal type instead of widening to string, which lets the compiler check the lookup in
 * pageCounts. The hub's table spells out the same path by hand, as a link and as a key for the
 * count, so a renamed page has to be changed there as well, or the hub's row will still point to
 * the old address.
 */
const path = '/baby-shower-messages';

export const plan: Plan = {
  characters: { min: 38, max: 154 },
};

/**
 * The number in the title comes from pageCounts and isn't worked out here; the groups hold six
 * times eight messages, 48 in all. In blocks, the strings 'messages', 'faq' and 'related' carry no
 * content themselves, so moving one changes only the order. Each gift idea is tagged 'Easy' or
 * 'Medium', both listed in that block's filter, so a new tag needs an entry there too. The FAQ
 * answer about short messages quotes three lines of the "Short & sweet" group word for word, so
 * edit both together. Using satisfies checks the object against Page without widening its type.
 */
export default {
  path,
  head: {
    title: `${pageCounts[path]} Baby Shower Messages and Wishes for ${seoYear}`,
    description:
      'Baby shower messages and wishes for mom, both parents or a short note: sweet, funny and heartfelt. Copy one and send.',
    webPage: {
      name: `Baby Shower Messages and Wishes for ${seoYear} | Tivalune`,
      description:
        'Find sweet, funny, and heartfelt baby shower wishes and card messages. Copy baby shower wording for mom, both parents, or short card notes.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Baby Shower Messages' }],
  hero: {
    emoji: '🍼',
    h1: 'Baby Shower Messages and Wishes',
    lead: 'Browse sweet, funny, heartfelt, and short baby shower messages you can copy instantly.',
    share: 'Baby Shower Messages and Wishes',
  },
  filter: {
    mode: 'tabs',
    counts: true,
    quotes: '“”',
    personal: true,
    groups: [
      {
        label: 'Sweet',
        messages: [
          'Wishing you a shower full of love and a baby who brings you more joy than you ever imagined.',
          "Your baby hasn't met any of us yet and already has a whole room full of people to count on.",
          "Dear little one, take your time. Everything's being made ready. We'll be here when you arrive.",
          'May your home soon be filled with soft blankets, sleepy sighs and the sweetest of lullabies.',
          "I keep wondering who this little person will turn out to be. What fun it's going to be to find out!",
          "Before long, a very small hand is going to close around your finger. I'm so happy for you.",
          'With warmest wishes for the weeks of waiting and for the wonderful day when the waiting ends.',
          "First smile, first word, first wobbly step. It's all ahead of you! Have a very happy shower.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          'Not even born yet and already drawing a bigger crowd than any party I have ever thrown.',
          "Happy shower! I don't know what half of these gifts do, but I'm sure the baby will explain.",
          "Congratulations on your new roommate, who won't pay rent and has already redecorated.",
          'Baby clothes come with pockets. For what? Please let me know as soon as you find out.',
          "I'm available for cuddles at any time. For diapers, please allow six to eight weeks.",
          "Here's to the last few weeks of leaving the house by simply walking out the door.",
          "I went into the baby aisle for one thing. I don't remember much after that. Congratulations!",
          'May the crib go together on the first try, with no mysterious screws left over at the end.',
        ],
      },
      {
        label: 'For Mom',
        messages: [
          'Wishing the mom-to-be a beautiful shower and every happiness with her little one.',
          'Your baby already knows your voice, and it will be the best sound in the world for years.',
          "Everyone's excited about the baby. Me too! But today I also want to make a fuss over you.",
          'The way you look after the people you love tells me all I need to know about you as a mom.',
          "Sit in the best chair. Let other people carry things. Today's for you, Mama. Enjoy it!",
          'Please accept my warmest wishes for your health and happiness as you await your baby.',
          "One day this kid is going to brag about you, and I'll be there to say that it's all true.",
          "Excited, nervous or just plain tired, you can always tell me how you're really doing.",
        ],
      },
      {
        label: 'For parents',
        messages: [
          'Congratulations to the parents-to-be, with our best wishes for your growing family.',
          'You two already take such good care of each other. This baby is joining a great team.',
          "You'll get a lot of advice. Keep what helps. Nobody will know your child the way you two do.",
          'Wishing you both patience, teamwork and plenty of moments when you just stand there and stare.',
          "It's going to be so much fun to see what this little one picks up from each of you.",
          'We are delighted for you both and look forward to welcoming the newest member of the family.',
          "Take turns sleeping. Say thank you a lot. Ask the rest of us for help. You'll be wonderful!",
          "Soon someone will think you two are the best people in the world, and I'll have to agree.",
        ],
      },
      {
        label: 'Short & sweet',
        messages: [
          "Happy shower! Can't wait to meet your baby.",
          'Best wishes to you and your baby-to-be.',
          'So much love is waiting for this little one.',
          'Hooray for tiny toes and big celebrations! 🍼',
          'A little something for your little someone.',
          'Warmest congratulations on your coming arrival.',
          'Showering you with love today and always. 💛',
          "See you soon, baby. We're all so excited!",
        ],
      },
      {
        label: 'Card messages',
        messages: [
          "Congratulations on the little one who's on the way. Wishing you and your baby good health, happiness and a lifetime of love.",
          'Thank you for inviting me to celebrate with you. I had such a good time picking this out and imagining your baby using it.',
          "I'm sorry to miss the shower! I'm sending all my love from here. Save a turn holding the baby for me, whenever you're ready for visitors.",
          "Dear baby, by the time you can read this, you'll know how loved you are. This card is proof that it started before you even got here.",
          'From all of us at work, our warmest congratulations as you prepare to welcome your child. We wish your family the very best.',
          "Once the baby's here, please ask me for the boring things: errands, laundry, a trip to the store. I really would like to help.",
          'May this book be read so many times that the corners go soft and you can recite every page with your eyes closed.',
          "No thank-you note, please! You have enough to do. Just send me a picture someday when the baby's here and you have a hand free.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'dos',
      heading: "Baby shower card etiquette: do's & don'ts",
      dos: [
        'Write warmly about the parents as well as the baby.',
        'Tell them they have your love or your support.',
        "Add a personal touch if you're close.",
        'Keep it short if you like. One sincere line is enough.',
      ],
      donts: [
        'Make jokes about pregnancy or birth that could worry them.',
        'Ask personal questions about their body or their plans.',
        'Write only about the gift.',
        'Leave the card blank.',
      ],
    },
    {
      kind: 'cards',
      heading: 'Thoughtful baby shower gift ideas',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'A favorite board book',
          text: 'Write your message inside the cover.',
          tag: 'Easy',
        },
        {
          title: 'Diapers in a bigger size',
          text: 'Babies outgrow the newborn size quickly.',
          tag: 'Easy',
        },
        {
          title: 'Meals for the freezer',
          text: 'Label each one with its ingredients and how to heat it.',
          tag: 'Medium',
        },
        {
          title: 'A registry basic',
          text: 'Burp cloths and crib sheets get used every day.',
          tag: 'Easy',
        },
        {
          title: 'Clothes for later',
          text: 'Work out which season it will be when they fit.',
          tag: 'Easy',
        },
        {
          title: 'A basket for the parents',
          text: 'Fill it with comforts for the last weeks of waiting, like slippers and a good book.',
          tag: 'Medium',
        },
        {
          title: 'A handmade keepsake',
          text: "Knit a hat or sew a play mat, using something that's machine washable.",
          tag: 'Medium',
        },
        {
          title: 'A grocery delivery card',
          text: 'It saves them a trip in the first weeks.',
          tag: 'Easy',
        },
      ],
    },
    {
      heading: 'How to write a great baby shower message',
      body: `
        **Lead with joy.** Say how happy you are that this baby is on the way.

        **Stay gentle, even when you're funny.** Joke about the gear or yourself, because they may be more nervous than they look.

        **Write to the relationship.** A sister can get a whole paragraph, while a coworker will be happy with two lines.

        **Pair it with something useful.** Add a gift, a meal or an offer of help that names what you'll do.`,
    },
    {
      kind: 'offer',
      heading: 'Never miss life moments',
      text: 'Use Tivalune to remember baby showers, due dates, first birthdays, and all the milestones that come after.',
      points: [
        'Save important family dates',
        'Free message templates for the card',
        'Email reminders before each date',
      ],
      signup: { label: 'Sign up free' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/blog/what-to-write-in-a-baby-shower-card', 'What to Write in a Baby Shower Card'],
        ['/new-baby-messages', 'New Baby Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/birthday-reminder-app', 'Birthday Reminder App'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a baby shower card?',
      a: "Congratulate the parents, say something kind about them, and add a wish for the baby. Use the baby's name or sex only if they've announced it.",
    },
    {
      q: 'What is a short baby shower message?',
      a: `Try "Happy shower! Can't wait to meet your baby.", "Best wishes to you and your baby-to-be." or "So much love is waiting for this little one."`,
    },
    {
      q: 'Is a funny baby shower card okay?',
      a: 'Yes, if you often joke together. Cards may be read aloud, so choose something the whole room can hear.',
    },
    {
      q: 'What do I say to both parents?',
      a: "Use both names and write to them as equals. Tell them one reason you think they'll be good at this together.",
    },
    {
      q: 'When should I give the card?',
      a: "Bring it to the shower, taped to your gift so they know who it's from. If you can't go, mail it to arrive that week. Some families prefer to wait until after the birth, so follow their lead.",
    },
  ],
} satisfies Page;
