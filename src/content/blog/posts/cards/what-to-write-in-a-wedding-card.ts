/*
 * Provides the wedding card article in two parts: the facts used to list the post, and the full
 * text as headed sections. The text first sets out the order of a good message, then gives
 * examples by tone, by relationship, by faith and by circumstance, and closes with how to address
 * and send the card. The closing section leads readers on to a page of wishes and to a generator
 * that is handed the occasion in its query string. Nothing here renders Markdown or fills in
 * tokens; both are left to the code that imports these objects.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * `order` is set by hand. Across the five posts here it rises with publishedAt, in the sequence 4,
 * 12, 23, 25, 26, and this post has 12. The two date fields are year-month-day strings with zero
 * padding, so plain string comparison sorts them correctly; another format would lose that. They
 * are equal here, which marks a post with no later update recorded. The excerpt condenses the
 * first section's list (congratulate both, say one thing about them, add a wish), so a change to
 * that advice belongs in both places.
 */
export const summary: PostSummary = {
  order: 12,
  title: 'What to Write in a Wedding Card: {count} Messages',
  metaDescription:
    "What to write in a wedding card for friends, family and coworkers: {count} formal, funny and religious messages, plus what to say if you can't be there.",
  excerpt:
    'Congratulate them both, say one thing you like about them together, and add a wish. Here are {count} ways to do it.',
  category: 'Etiquette',
  publishedAt: '2026-03-09',
  updatedAt: '2026-03-09',
  readTime: '9 min read',
};

/**
 * Two forms of the count token occur in this post. The plain `{count}` in metaTitle carries no
 * path, while the last section uses one with a path after a colon, placed inside a link label.
 * That path is the same as the link's target, so if the page moves, both must change together. The
 * second form is not this article's own tally, which by hand is 6 + 5 + 6 + 7 + 5 + 6 + 7 + 6 = 48
 * message bullets. The opening numbered list and the closing section add none, since they hold
 * instructions.
 */
export default {
  metaTitle: 'What to Write in a Wedding Card: {count} Messages | Tivalune',
  sections: [
    {
      heading: 'What goes in a wedding card',
      content: `Two to four sentences, in this order:

1. Both first names, even if you only know one of the two.
2. Your congratulations.
3. One thing you've noticed about them as a couple, or your thanks for being invited.
4. A wish for the marriage.

They'll probably open the cards together, days later, so write something that either of them could read aloud. Wish them well for the years ahead. By then the wedding itself will be over.`,
    },
    {
      heading: 'Short and simple',
      content: `These suit any couple, and they're all you need when you're someone's plus-one.

- "Here's to a long and happy married life!"
- "Two wonderful people, one very good decision. Congratulations!"
- "Thank you for having us at your wedding. We wish you every joy."
- "May you always be as glad of each other as you are today."
- "You're married! I couldn't be more delighted for you."
- "All my love to the newlyweds, today and from here on."`,
    },
    {
      heading: 'Formal wedding wishes',
      content: `Use these for a client, a family friend or a couple of another generation. Write in full sentences, close with "Warmly" or "Sincerely," and sign your full name.

- "Please accept our warmest congratulations on your marriage, and our best wishes for the home you will make together."
- "It is an honor to witness your vows. May they bring you lasting happiness."
- "With every good wish to you both, and to your families, on this joyful occasion."
- "May your marriage be rich in affection, good health and good company."
- "Our family sends its heartfelt congratulations to yours. We look forward to knowing you as a married couple for many years to come."`,
    },
    {
      heading: 'For a close friend',
      content: `You know things that the other guests don't. Add a sentence about when you first realized this was serious, and give your friend's new spouse a line of their own.

- "I've known you happy before, but never this settled in it. Congratulations to you both."
- "My best friend is married! [Name], you've chosen the most loyal person I know."
- "I always wondered who could be good enough for you. It's a pleasure to have the answer."
- "You've listened to me, stood up for me and cheered me on for years. It means a lot to know that you have someone at home who'll do all that for you. I love you both."
- "I came to this wedding with one dear friend, and I'm leaving with two."
- **If you're in the wedding party:** "Thank you for asking me to stand beside you. I'm on the side of this marriage for good."`,
    },
    {
      heading: 'For family',
      content: `From a relative, the most important word is "welcome." The person marrying in may be wondering where they stand, so tell them. Parents who have more to say can write a separate letter.

- **To a daughter:** "We've loved you at every age, and we've never been prouder than we are today. Be happy, sweetheart, and be good to each other."
- **To a son:** "You've grown into a man who knows how to love someone well. Seeing you married is one of the great joys of my life."
- **To a sister:** "Happy wedding day, Sis. I've had you in my corner all my life, so I know just what [name] is getting."
- **To a brother:** "I don't say it often, so I'm putting it in ink: I love you, I'm proud of you, and you chose well."
- **To a grandchild:** "How glad I am to see this day. Bless you both, my dears."
- **To a new in-law:** "Welcome, [name]. You never have to be a guest in our house again."
- **To a cousin, niece or nephew:** "The family is one person bigger and a good deal happier today. Love to you both!"`,
    },
    {
      heading: 'For a coworker or boss',
      content: `Keep it friendly and leave work out of it, except to say that it can wait. On a group card, write one line and leave room for the others.

- "Congratulations on your wedding from the whole team. Don't give us a thought until you're back."
- "It's been a pleasure to hear about the plans. Best wishes for the marriage itself!"
- "Wishing you and [name] a beautiful wedding and a very happy first year."
- "If you're half as considerate at home as you are at work, this will go very well. Congratulations!"
- "My best to you both on your marriage. Thank you for sharing the good news with us."`,
    },
    {
      heading: 'Funny wedding messages',
      content: `Joke about the wedding or about yourself. Skip exes, divorce and lost freedom, which aren't funny to at least one of the two people reading.

- "Congratulations! You never have to discuss napkin colors again."
- "I was given a clear opportunity to object, and I had nothing."
- "Wishing you a marriage that outlasts everything on the registry, including the cast iron."
- "Congratulations! I promise to cry only at the appropriate parts."
- "I was going to write some marriage advice here, but everyone who knows me asked me not to."
- "You've told each other you're in love in front of all your relatives. Everything after this should be easy."`,
    },
    {
      heading: 'Religious wedding messages',
      content: `Follow the couple's faith, and let the invitation be your guide. If they come from two traditions, a general blessing includes both families.

- **Christian:** "May you love one another as Christ has loved you, and may His peace fill your home."
- **With a verse:** "Many waters cannot quench love, neither can the floods drown it (Song of Solomon 8:7). God bless you both."
- **Catholic:** "May the grace of this sacrament strengthen you every day of your life together."
- **Jewish:** "Mazel tov! May the home you build be one of peace, learning and celebration."
- **Muslim:** "Mabrook! May Allah bless your marriage and place love and mercy between your hearts."
- **Hindu:** "May the seven steps you take today lead to a long and blessed life together."
- **Interfaith:** "May the blessings of both your families go with you wherever you make your home."`,
    },
    {
      heading: "If you can't attend, and other situations",
      content: `Whatever the circumstances, lead with your happiness. Don't explain your absence at length, mention an earlier marriage or hint that you'd have liked an invitation.

- **You can't be there:** "I'll be far away on your wedding day and thinking of you through all of it. Congratulations, and please send pictures."
- **They eloped:** "You went and did it! What wonderful news. Much love to you both."
- **A second marriage:** "It does my heart good to see you two together. Wishing you many contented years."
- **Joining two families:** "Congratulations to all of you on becoming one family. May everyone feel at home in it."
- **With a gift of money:** "Here's something toward whatever you two are dreaming of next, with our love."
- **The card is late:** "The wedding is over, but the marriage has barely begun, so I'm calling this early. Congratulations!"`,
    },
    {
      heading: 'Addressing, signing and sending',
      content: `Don't assume that anyone is changing their name. First names are always right inside the card, and the names on the invitation are safe for the envelope. If you enclose a check, make it out to a name that one of them already uses at the bank.

Sign for everyone who's giving the gift, with last names, so the couple knows whom to thank. Put the card in the box at the reception or mail it to their home, and don't hand it to them on the day. Then note the date, because a card on their first anniversary will be one of very few.

For more, see our [{count:/wedding-wishes} wedding wishes](/wedding-wishes), or put one together in the [greeting generator](/greeting-generator?occasion=wedding).`,
    },
  ],
} satisfies Article;
