/*
 * Supplies an article of fifteen numbered gift ideas as two plain objects: a named export with the
 * listing details and a default export with the body text. Nothing runs here beyond building them,
 * since the one import is type-only and vanishes when the TypeScript is compiled. The two halves
 * agree only by hand: the listing text promises a ring dish, a break from planning and advice on
 * going without a gift, and the sections have to keep delivering those.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The title, metaDescription and excerpt carry the characters {count} inside ordinary quoted
 * strings, so nothing in this module fills them in; the code that reads these fields has to. Keep
 * the token spelled exactly as it is. No field states the total as a figure, so adding an idea to
 * the body needs no rewording here.
 */
export const summary: PostSummary = {
  order: 27,
  title: '{count} Engagement Gifts That Couples Will Use',
  metaDescription:
    "{count} engagement gift ideas for any budget, from a ring dish to a night off from planning, and when you don't need to bring a gift at all.",
  excerpt:
    'An engagement gift is optional, and small is right. Here are {count} ideas that suit both people and leave the big present for the wedding.',
  category: 'Guides',
  publishedAt: '2026-04-14',
  updatedAt: '2026-04-14',
  readTime: '5 min read',
};

/**
 * The ideas are numbered by hand inside the Markdown, and the numbers run on across sections: 1 to
 * 4, 5 to 8, 9 to 12, then 13 to 15. Inserting one after number 4 means renumbering the eleven
 * that follow. The things to skip use plain dashes, which keeps them out of that sequence.
 * metaTitle holds the same {count} token as the summary, so treat them alike.
 */
export default {
  metaTitle: '{count} Best Engagement Gifts in 2026, for Any Budget | Tivalune',
  listKind: 'numbered',
  sections: [
    {
      heading: 'Do you need to give one?',
      content: `No. A card or a call is a complete response to an engagement. If you're going to an engagement party, it's common to bring something small, unless the invitation says not to.

Decide what you can spend on the whole wedding first, including travel and any showers, and let this be the smallest part. Choose something for the two of them, even if you only know one.`,
    },
    {
      heading: 'Small and thoughtful',
      content: `**1. A ring dish.** Someone who isn't used to wearing a ring needs a safe place to put it down, away from the sink.

**2. A framed photo.** Print one from the day they got engaged, or a favorite from their early days that they may have lost track of.

**3. A bottle with a date on it.** Choose wine or something alcohol-free, and add a tag that says when to open it: the night they book the venue, for instance.

**4. An ornament.** If they put up a tree, one with the year on it will come out of the box every December.`,
    },
    {
      heading: 'Useful for the months ahead',
      content: `**5. Thank-you cards and stamps.** They're about to need a lot of both. Skip the monogram, since you may not know what names they'll use.

**6. A return address stamp.** It saves an evening when the invitations go out. Check first that they aren't about to move.

**7. A keepsake box.** Cards, a spare invitation and a fabric sample otherwise end up in three different drawers.

**8. A guidebook for the honeymoon.** If they've picked a place, it gives them something to plan that has no seating chart.`,
    },
    {
      heading: 'Time together',
      content: `**9. Dinner out.** Give a gift card for a place they already love, with a note that wedding talk is optional.

**10. A class for two.** Cooking, pottery or dancing all work. Choose a voucher with no fixed date, because their weekends will fill up.

**11. A museum or park membership.** It's good for a whole year of easy afternoons, and takes no room in a small apartment.

**12. A photo session.** This is a good one to share among several friends. Ask first, as their wedding photographer may include one.`,
    },
    {
      heading: 'Things only you can give',
      content: `**13. Family recipes.** Copy out the dishes one of them grew up with. Given to the other, it's a way of saying welcome.

**14. A letter about the beginning.** If you remember the first time one of them mentioned the other, write down what they said.

**15. A job taken off their list.** Offer something definite, such as addressing envelopes or looking after the dog on the wedding weekend.`,
    },
    {
      heading: 'What to skip',
      content: `- **Large things for the home.** Wait for the registry, which tells you what they lack.
- **Anything printed with a shared last name,** unless they've told you they'll have one.
- **Gag gifts about lost freedom.** One of the two won't find it funny.
- **Planning books they didn't ask for.** It can feel like being handed homework.`,
    },
    {
      heading: 'Add a card',
      content:
        "Whatever you give, the note is what they're likely to keep. Use both names and say why you're glad. There's help in [what to write in an engagement card](/blog/what-to-write-in-an-engagement-card), and when the day comes, in our [wedding wishes](/wedding-wishes).",
    },
  ],
} satisfies Article;
