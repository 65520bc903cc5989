/*
 * Describes birthday customs region by region, as static data with no logic of its own. The named
 * export holds what a listing needs, and the default export holds ten sections: an introduction,
 * eight regions and some closing advice. The introduction names the themes that the regions then
 * illustrate, and the advice at the end draws on customs described earlier, so the sections are
 * meant to be read in the order of the array. The only import is a type, which means that loading
 * this module pulls in no other code through it.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * Both descriptions quote customs from the body, so they go stale if those passages are cut.
 * metaDescription relies on the entries for South Korea, Denmark and Mexico; the excerpt relies on
 * the noodles under China and the Philippines, the ear pulling under Spain and Italy, and the
 * German dislike of early wishes. The excerpt is in double quotes because it contains an
 * apostrophe, which would end a single-quoted string. The order value is needed to tell posts
 * apart where dates can't: the reminder apps guide has the same publishedAt and the order just
 * before this one, 21 against 22.
 */
export const summary: PostSummary = {
  order: 22,
  title: 'Birthday Traditions Around the World',
  metaDescription:
    'Seaweed soup in Korea, flags in Denmark, piñatas in Mexico: how birthdays are marked around the world, and what to know before you send a wish.',
  excerpt:
    "Some people eat noodles, some get their ears pulled, and some would rather you didn't congratulate them a day early. A tour of birthday customs, region by region.",
  category: 'Culture',
  publishedAt: '2026-03-18',
  updatedAt: '2026-03-18',
  readTime: '8 min read',
};

/**
 * Section text is in template literals, so line breaks and leading spaces become part of the
 * string. That's why the paragraphs start at the left margin: in Markdown, four spaces of
 * indentation after a blank line would turn one into a code block. The blank lines keep each
 * country in its own paragraph. The last section has a token with a path in it,
 * {count:/birthday-quotes}, used as part of the label of a link to that same path. It has no
 * dollar sign, so JavaScript leaves it as literal text; if the link target changes, change the
 * path in the token too.
 */
export default {
  metaTitle: 'Birthday Traditions Around the World, Region by Region | Tivalune',
  sections: [
    {
      heading: 'What most birthdays have in common',
      content: `Cake, candles and some version of the same song have traveled almost everywhere. Alongside them, many places keep customs of their own, and the same few ideas keep turning up: a food that stands for long life, a bit of teasing, thanks to the parents, and one age that matters more than the rest.

No country does only one thing. Customs vary by region, faith and family, and plenty of people don't mark birthdays at all. Read these as things many families do, and ask your friend what happens in theirs.`,
    },
    {
      heading: 'East Asia',
      content: `**China.** Long noodles stand for a long life, so it's good to eat them without breaking them. The birthdays of older people get the most attention, especially from sixty on, and the table may include buns shaped like peaches, another symbol of longevity. Some families keep birthdays by the lunar calendar.

**South Korea.** The birthday dish is miyeok-guk, a seaweed soup that mothers traditionally eat after giving birth. Having it each year is a way of thanking your own mother. A first birthday, the dol, is a large celebration where the child picks from a spread of objects said to hint at their future.

**Japan.** The sixtieth birthday, kanreki, completes a full cycle of the traditional calendar and is treated as a fresh start. The guest of honor is often given something red to wear.`,
    },
    {
      heading: 'South and Southeast Asia',
      content: `**India.** Customs differ widely between regions and religions. Many children wear new clothes and hand out sweets to their classmates. In many Hindu families the day begins with a prayer and with touching the feet of elders to receive their blessing.

**The Philippines.** Noodles, often pancit, are served for long life. A young woman's eighteenth birthday may be marked with a formal party called a debut, where eighteen people dance with her and bring roses, and eighteen more offer wishes with candles.

**Vietnam.** By tradition everyone became a year older together at Tet, the lunar new year, when children receive money in red envelopes. Individual birthday parties are now common as well.`,
    },
    {
      heading: 'Northern Europe',
      content: `**Denmark.** The national flag is a birthday decoration. It flies outside the house and stands in miniature on the cake. Anyone still unmarried at twenty-five risks being showered with cinnamon by their friends.

**Sweden.** Many families wake the birthday person by coming into the bedroom singing, with breakfast and presents on a tray. The song wishes them a hundred years of life and is followed by four cheers.`,
    },
    {
      heading: 'Western and Central Europe',
      content: `**Germany.** Wishing someone a happy birthday before the day is widely considered bad luck. A party may start the evening before, but the congratulations wait until midnight. At work, the person with the birthday usually brings the cake.

**The Netherlands.** Guests congratulate the whole family, so you may be congratulated on your brother's birthday. Many homes keep a birthday calendar in the bathroom, where it's sure to be seen. Someone turning fifty is said to see Abraham or Sarah, and may find a large figure of one in the front yard.

**Ireland and the United Kingdom.** Children may be given the bumps: friends lift them by the arms and legs once for each year. In the UK, people who reach one hundred can receive a card from the monarch.`,
    },
    {
      heading: 'Southern and Eastern Europe',
      content: `**Spain and Italy.** Relatives may tug the birthday person's ear, once for every year. Hungary has a similar custom, with a rhyme wishing that their ears will grow down to their ankles, which would take a very long life.

**Greece.** The name day, the feast of the saint you're named after, can matter as much as the birthday. Since everyone knows when it falls, nobody needs an invitation to call.

**Poland.** Name days are kept here too, especially by older generations. For either occasion people sing Sto lat, which means a hundred years.`,
    },
    {
      heading: 'Latin America and the Caribbean',
      content: `**Mexico.** The birthday song is Las Mañanitas, and children's parties often have a piñata. When the cake comes out, guests may call for a mordida, a first bite taken without hands, which tends to end with frosting on the nose. A girl's fifteenth birthday, celebrated here and across much of Latin America, can involve a church service, a gown and a waltz.

**Brazil.** Parties come with brigadeiros, small chocolate sweets rolled in sprinkles. The first slice of cake goes to someone especially dear, so everyone watches to see who gets it.

**Jamaica.** Friends may ambush the birthday person with handfuls of flour.`,
    },
    {
      heading: 'Africa and the Middle East',
      content: `**Ghana.** Among the Akan, the day of the week you were born on gives you a name: a boy born on Friday is Kofi, and a girl born on Saturday is Ama. A traditional celebration dish is oto, made of mashed yam and served with eggs.

**Nigeria.** Milestone birthdays can be very large gatherings, with jollof rice, music and guests dressed in matching fabric.

**Israel.** A young child may wear a wreath of flowers and be lifted in a chair, once for each year and once more for the next. A common Jewish birthday wish is that the person live to a hundred and twenty.`,
    },
    {
      heading: 'North America and the Pacific',
      content: `**The United States.** The sixteenth and twenty-first birthdays stand out, in part for what they allow. Some people also celebrate a golden birthday, when their age matches the day of the month. In Hawaii, a baby's first birthday is often marked with a large luau.

**Australia and New Zealand.** Children's parties have fairy bread, which is buttered white bread covered in sprinkles. A twenty-first birthday brings speeches and sometimes a ceremonial key.`,
    },
    {
      heading: 'Sending wishes across cultures',
      content: `A little care goes further than a perfect translation.

- **Go by their time zone,** and don't be early unless you know they won't mind.
- **Ask which date they keep.** A birthday on a lunar calendar falls on a different day of ours each year.
- **Don't guess from a name or a passport.** Ask how they celebrated as a child, and you'll usually get a good story.
- **Respect a no.** Some people don't celebrate birthdays, for religious or personal reasons.

If you'd like a line for the card, browse [{count:/birthday-quotes} birthday quotes](/birthday-quotes). And to hear about the day before it arrives, you can [set up a free reminder](/login?tab=signup).`,
    },
  ],
} satisfies Article;
