/*
 * Describes and contains a St. Patrick's Day article as two constant objects, one with the teaser
 * details and one with the text itself. Both are built once when the module loads, and importers
 * share the same instances, so a change made to one at run time would be seen everywhere it is
 * used. The text is Markdown held in strings and grouped into an array of sections, which keeps
 * them in the order written. Irish phrases appear twice, in a list keyed by language and again
 * within the messages, and the two copies have to agree. Tokens in braces pass through unchanged.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The title returns in metaTitle below with a suffix added, so a rename has to touch both. The
 * count token leads the title and the description but is absent from the excerpt, which reads the
 * same however many messages there are. Order 14 is the lowest of the four holiday posts although
 * this file comes third by name, so the number and the file name give different sequences. The
 * category is Seasonal, where the Passover and Ramadan posts use Messages and the Easter post uses
 * Holidays: sharing a folder does not settle the category, and each post states its own.
 */
export const summary: PostSummary = {
  order: 14,
  title: "{count} St. Patrick's Day Messages and Wishes",
  metaDescription:
    "{count} St. Patrick's Day messages to copy for family, friends, kids and coworkers, with blessings, toasts and the greeting in Irish.",
  excerpt:
    "A greeting and one good wish are all March 17 asks for. Here's what to send, whether the reader is Irish by birth, by descent or just for the day.",
  category: 'Seasonal',
  publishedAt: '2026-03-09',
  updatedAt: '2026-03-09',
  readTime: '6 min read',
};

/**
 * The ga key is the language tag for Irish and, having no hyphen, needs no quotes. Its four
 * phrases occur in the body with identical accents; typing Slainte for Sláinte in one place would
 * defeat an exact text match. The greetings to one person and to several are separate entries
 * because they end differently, in duit and daoibh. Two passages depend on bullet order: the
 * blessings introduction calls the first one traditional and the others new, and "That last word"
 * points back to the Sláinte bullet just above it. Quoted bullets number 5 in each of six sections
 * and 6 in the Irish one, 36 in all.
 */
export default {
  metaTitle: "{count} St. Patrick's Day Messages and Wishes | Tivalune",
  foreign: {
    ga: [
      'Lá Fhéile Pádraig sona duit',
      'Lá Fhéile Pádraig sona daoibh',
      'Beannachtaí na Féile Pádraig',
      'Sláinte',
    ],
  },
  sections: [
    {
      heading: "What to say on St. Patrick's Day",
      content: `Say "Happy St. Patrick's Day" and add a wish for luck, health or good company. That suits anyone, and you don't have to be Irish to send it.

Before you write more, think about what the day is to your reader. For some it's a saint's feast that starts with Mass. For others it's a day to remember where the family came from, and for plenty of people it's a parade and a green shirt. Send a blessing to the first, a word about family to the second and something light to the third.`,
    },
    {
      heading: 'Short wishes for a text',
      content: `Send these in the morning, before people head out.

- "Happy St. Patrick's Day! Go enjoy yourself."
- "Good luck and good health to you this March 17."
- "Happy Paddy's Day! Got your green on?"
- "Wishing you a St. Patrick's Day with plenty of music in it."
- "A shamrock for you, no watering required. ☘️"`,
    },
    {
      heading: 'For family',
      content: `If your family has Irish roots, this is an easy day to ask about them. A question gives an older relative a reason to call you back.

- "Happy St. Patrick's Day to my family. Being born into this bunch was my first piece of good luck."
- "With love to you all on St. Patrick's Day, and every good wish for the spring."
- **For a parent:** "Happy St. Patrick's Day! If I can't tell a story in under ten minutes, we both know who to thank."
- **For a grandparent:** "I've been wondering about the people in our family who came before us, and I realize how little I've asked. Would you tell me what you remember sometime? Happy St. Patrick's Day, with lots of love."
- **For your partner:** "I've never found a four-leaf clover. I found you and quit looking."`,
    },
    {
      heading: 'For friends',
      content: `Write the way you talk. A friend from Ireland may be a little homesick under all the green, so ask about home.

- "Happy St. Patrick's Day to a friend who makes any crowd worth standing in."
- "Doing anything for the 17th? I'd be happy with a parade, and just as happy hiding from one with you."
- "Here's to you on St. Patrick's Day, and to many more years of friendship."
- "All this talk of luck got me counting mine. You came up more than once."
- **For a friend from Ireland:** "Happy St. Patrick's Day! What's it like in your hometown today? I'd love to hear how it's really done."`,
    },
    {
      heading: 'Blessings and toasts',
      content: `Irish blessings tend to ask for ordinary things, like a sound roof and a safe trip. The first one here is the opening of a traditional blessing. The others are ours, written in the same spirit, and they work with any drink in the glass.

- "May the road rise to meet you, and may the wind be always at your back."
- "May your house be warm, your worries few and your friends within walking distance."
- "On the feast of St. Patrick, may God guard your home and guide everyone who goes out from it."
- "To those who came before us, those who are here and those who are running late."
- "May you have health to enjoy your days and good people to spend them with."`,
    },
    {
      heading: 'Funny messages, and some for kids',
      content: `Make yourself the joke. Lines about the Irish and drinking weren't new a hundred years ago, and leprechauns go over best with readers under ten.

- "Happy St. Patrick's Day! I'm wearing green in the sense that I own something green."
- "I know one line of every Irish song, and today I intend to sing them all."
- "Wishing you a St. Patrick's Day on which no one films you attempting a jig."
- **For a child:** "Happy St. Patrick's Day! If you catch a leprechaun, be polite, and don't blink."
- **For a lunch box:** "How many green things can you spot today? Count them up and tell me tonight!"`,
    },
    {
      heading: 'For coworkers and customers',
      content: `Keep it to a line or two. March 17 is a public holiday in Ireland, so write to anyone there a day early.

- "Happy St. Patrick's Day, team! May every meeting end ahead of schedule."
- "People call it luck when things go smoothly around here. I know it's you. Happy St. Patrick's Day!"
- "Please accept our good wishes for St. Patrick's Day and our thanks for your continued trust."
- "Happy St. Patrick's Day from all of us. We're fortunate to have customers like you."
- "Green is optional today, but a good day is strongly encouraged."`,
    },
    {
      heading: 'With a few words of Irish',
      content: `**Lá Fhéile Pádraig sona duit** is "Happy St. Patrick's Day" to one person. For several, the last word changes. Copy the accents, too, since they're part of the spelling.

- **To one person:** "Lá Fhéile Pádraig sona duit! Wishing you the very best of the day."
- **To a family:** "Lá Fhéile Pádraig sona daoibh! Love to everyone in the house."
- **In a formal card:** "Beannachtaí na Féile Pádraig. With kindest regards to you and your family."
- **From a beginner:** "Lá Fhéile Pádraig sona duit! That's all the Irish I have, and I saved it for you."
- **As a toast:** "Sláinte! To your health, today and all year."
- "Sláinte!"

That last word means "health" and sounds like SLAWN-cha. With a glass raised, it's a whole toast.`,
    },
    {
      heading: 'Before you send it',
      content: `Check three things:

- **The nickname.** It's Paddy, with two d's. If in doubt, write out St. Patrick.
- **The plant.** A shamrock has three leaves. The four-leaf clover stands for luck, but it isn't the Irish emblem.
- **The time.** Ireland is hours ahead of the United States, so an evening text arrives after the day is over.

For someone who's far from home or missing a loved one this year, see our {count:/st-patricks-day} [St. Patrick's Day messages](/st-patricks-day).`,
    },
  ],
} satisfies Article;
