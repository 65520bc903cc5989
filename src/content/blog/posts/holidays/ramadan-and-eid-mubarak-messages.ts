/*
 * Holds the wording of an article on Ramadan and Eid greetings, split into a short description and
 * a full body, with no logic of its own. The import serves the type checker and is erased from the
 * output, so running the module evaluates nothing but two object literals. Its relative path
 * climbs two folders, which ties the file to its depth in the posts tree. The body follows the
 * month: which greeting fits when, the first days, the last ten nights, then Eid, and after that
 * particular readers. An Eid section moved to the top would come before the advice to hold that
 * greeting until Eid is announced.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * Double quotes go around the texts with an apostrophe, as in aren't and here's, and single quotes
 * around the rest, so no string needs an escape. Both dates are strings written year, month, day
 * with zero padding, a form in which text order equals date order; dropping a zero would spoil
 * that for a comparison of the raw strings. Nothing links the two dates, so an edit to the body
 * leaves updatedAt as it was until someone changes it. The reading time is fixed text as well, not
 * a figure worked out from the sections, and a much longer body would not alter it.
 */
export const summary: PostSummary = {
  order: 16,
  title: '{count} Ramadan and Eid Mubarak Messages',
  metaDescription:
    "{count} Ramadan and Eid Mubarak messages for family, friends and coworkers, with which greeting to use when and what to write if you aren't Muslim.",
  excerpt:
    "Say Ramadan Mubarak during the month of fasting and Eid Mubarak when it ends. Anyone can say both, and here's what to add.",
  category: 'Messages',
  publishedAt: '2026-03-10',
  updatedAt: '2026-03-10',
  readTime: '7 min read',
};

/**
 * No foreign list is given and satisfies still accepts the object, so Article treats that field as
 * optional. Each content value is a template literal whose line breaks belong to the string. The
 * text runs from column zero because indentation would end up in the Markdown, where four spaces
 * can turn a paragraph into a code block. The blank line before a list keeps it apart from its
 * introduction. Bullets that give a message to copy come to 6 + 6 + 4 + 6 + 6 + 6 + 6 = 40; the
 * three definitions at the top and the three remarks to avoid at the end are extra. One path,
 * /ramadan, serves both holidays.
 */
export default {
  metaTitle: '{count} Ramadan and Eid Mubarak Messages | Tivalune',
  sections: [
    {
      heading: 'Which greeting, and when',
      content: `Ramadan is the month in which Muslims fast from dawn to sunset. Eid al-Fitr is the festival that follows it. Each has its own greeting:

- **Ramadan Mubarak** means "blessed Ramadan." Use it from the evening before the first fast through the last day.
- **Ramadan Kareem** means "generous Ramadan" and is used the same way.
- **Eid Mubarak** means "blessed festival." Save it until Eid has been announced.

The Islamic calendar follows the moon, so both come about eleven days earlier each year. Two families in one town may celebrate a day apart. If you aren't sure which day your friend is keeping, ask.`,
    },
    {
      heading: 'For the start of Ramadan',
      content: `Many people greet the month the way they'd greet a guest they've missed. Write as if something good has arrived.

- "Ramadan Mubarak! Wishing you and your family a month of mercy and peace."
- "Alhamdulillah, we've been given another Ramadan. May we make good use of it."
- "Ramadan Kareem! May the first few days go easy on you."
- "Whatever you're hoping to change this month, may Allah help you begin, and help you begin again on the days it doesn't go to plan. Ramadan Mubarak."
- "On the arrival of the holy month, please accept my sincere wishes for your health and the well-being of your household."
- "New moon, clean slate. Ramadan Mubarak!"`,
    },
    {
      heading: 'For family during Ramadan',
      content: `Someone in most homes is planning two meals a day around everyone else's sleep. Start with that person.

- "Ramadan Mubarak to my family. You're the first names in every dua I make."
- **For your mother:** "Mom, you make this month beautiful for everyone else. Please let us take some of the work, so you have time for your own prayers."
- **For your father:** "Ramadan Mubarak, Dad. May Allah give you strength for every fast and reward all you've done for us."
- **For your spouse:** "Hungry, sleepy and happy to be married to you. Ramadan Mubarak."
- **For a sibling:** "Ramadan Mubarak! If you sleep through suhoor, I promise to be sympathetic before I bring it up forever."
- **For family far away:** "The sun sets at a different hour for you, and I think of you at both. Ramadan Kareem to everyone at home."`,
    },
    {
      heading: 'For the last ten nights',
      content: `Laylat al-Qadr, the night on which the Quran was first revealed, falls in the last part of the month, and many people stay up to pray. These messages are from one Muslim to another. Don't expect a quick reply.

- "May Allah let you witness Laylat al-Qadr and write you among the forgiven."
- "Ten nights left. If you have room in your duas, please put me in."
- "If your Ramadan hasn't been what you planned, it isn't over. May these nights be your best."
- "Before the month ends, I want to ask your forgiveness for anything I've said or done that hurt you. May Allah accept your worship."`,
    },
    {
      heading: 'Eid Mubarak messages for anyone',
      content: `Eid begins with a morning prayer and goes on with visits, meals and gifts. Phones are busy all day, so add the person's name to show that yours isn't a forward.

- "Eid Mubarak! May your day be joyful and your home full of guests."
- "Taqabbal Allahu minna wa minkum. A blessed Eid to you and all your family."
- "Eid Mubarak! Enjoy the strange feeling of lunch."
- "May the calm you found in Ramadan stay with you long after the decorations come down. Have a wonderful Eid."
- "With warmest greetings on Eid al-Fitr, and prayers for your peace and prosperity."
- "Three Eid hugs, sent from here!"`,
    },
    {
      heading: 'Eid messages for the people closest to you',
      content: `Call parents and grandparents if you can, and let the written message be the part they keep. For someone who's grieving, leave out the exclamation points and mention the person they miss.

- **For your parents:** "Eid Mubarak, Mom and Dad. However old I get, it doesn't feel like Eid until I've heard your voices. May Allah be as merciful to you as you've been to me."
- **For your spouse:** "Of all the blessings I counted this month, I kept coming back to you. Eid Mubarak, my love."
- **For a child:** "Eid Mubarak, superstar! Wear your best outfit and collect every hug you can."
- **For a grandparent:** "Eid Mubarak, with love and respect. May Allah bless your days and keep you with us."
- **For a close friend:** "Eid Mubarak! You make me want to be better, and you never lecture me about it."
- **For someone grieving:** "Thinking of you this Eid, and of the one you wish you could greet. May Allah have mercy on them and be near to you."`,
    },
    {
      heading: "If you aren't Muslim",
      content: `You're welcome to use the Arabic greetings, and you don't need to add a prayer. Write to people you know observe the month, and don't guess from a name.

- "Ramadan Mubarak! Wishing you a meaningful month."
- "I know Ramadan is important to you, so I didn't want it to start without a word from me. May it be everything you need."
- "Happy Ramadan to you and your family, with warm wishes from ours."
- "Eid Mubarak! I'm so happy for you. Have a great time celebrating."
- "Happy Eid! When things quiet down, I'd love to hear how your family spent it."
- **For neighbors:** "Eid Mubarak to your whole household. It's a pleasure to live near you."`,
    },
    {
      heading: 'For coworkers and clients',
      content: `Greet a colleague privately unless they've talked about Ramadan with the whole team. If you offer flexibility, be ready to follow through.

- "Ramadan Mubarak. Wishing you a good month, at work and away from it."
- "Ramadan Kareem! If you'd like to swap any hours with me this month, just ask."
- **From a manager:** "Wishing you a peaceful Ramadan. You know best what helps, so tell me if you'd like anything about your schedule changed."
- "Eid Mubarak! Please don't give work a single thought today."
- **For a client:** "Our entire team wishes you a happy Eid al-Fitr. Thank you for the confidence you place in us."
- **For someone working on Eid:** "Eid Mubarak, and thank you for being here on a day you could be with family."`,
    },
    {
      heading: 'What to avoid, and how to reply',
      content: `A few well-meant remarks get old by the second week:

- **Amazement about water.** The fast includes it, and they've been asked before.
- **Pity.** Most people who fast are glad to be doing it.
- **Asking why someone is eating.** There are many exemptions, and most of them are private.

If someone greets you first, say the same words back. Many South Asian Muslims answer "Khair Mubarak," and "Thank you, and to you" is always right.

For this year's expected dates and iftar invitations, see our {count:/ramadan} [Ramadan and Eid messages](/ramadan).`,
    },
  ],
} satisfies Article;
