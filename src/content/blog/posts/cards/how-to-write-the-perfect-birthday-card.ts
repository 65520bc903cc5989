/*
 * Holds a blog post on writing birthday cards as plain data, in two exports that are loaded at
 * different times. blogPosts.ts reads the summary eagerly to build the sorted list of posts, while
 * the default export is reached through loadArticle when the full text is needed. The section
 * strings are written for readContentBlock, which takes the text between blank lines and tells
 * steps, bullets, tables and paragraphs apart by how their lines begin. Message lines must also
 * suit quotationIn, since a line it refuses gets no number and has no text to copy.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The export name matters, because the glob in blogPosts.ts imports 'summary' by that name. The
 * title, metaDescription and excerpt contain {count}, which fillCountPlaceholders looks up under
 * /blog/ plus the slug; if the count is unknown or 0, the braces stay in the text. Publication
 * dates are compared as strings, so they need the year-month-day form with leading zeros to sort
 * newest first. relatedBlogPosts compares the category letter for letter, so another spelling
 * would separate this post from the others in 'Guides'.
 */
export const summary: PostSummary = {
  order: 24,
  title: 'How to Write the Perfect Birthday Card, With {count} Examples',
  metaDescription:
    'How to write a birthday card in four steps, with {count} examples for friends, family, partners, coworkers and kids, and ways to sign off.',
  excerpt:
    "A good birthday card has one sentence that couldn't go in anyone else's. Here's how to find it, with {count} examples to build on.",
  category: 'Guides',
  publishedAt: '2026-03-12',
  updatedAt: '2026-03-12',
  readTime: '8 min read',
};

/**
 * The opening block is read as steps, with "1. " to "4. " stripped from its lines. The eight
 * middle sections hold 43 quoted lines, which quotedMessageIndexes numbers 0 to 42; the steps and
 * the sign-off table add none, as their text doesn't start with a quotation mark. The table's
 * dashed row is dropped, which leaves a two-cell head and four rows. Keep each message on one
 * line, because the bullets case discards any line that doesn't start with a hyphen. Blanks such
 * as [memory] are for the reader to fill in; fillCountPlaceholders matches only braces.
 */
export default {
  metaTitle: 'How to Write a Birthday Card: {count} Examples | Tivalune',
  sections: [
    {
      heading: 'A birthday card in four steps',
      content: `1. Start with the name you really call them.
2. Say happy birthday, unless the card has already said it.
3. Add one sentence that's only about them: something you admire, remember or want to thank them for.
4. End with a wish for the year, and sign it.

That comes to about thirty words. Draft it on your phone first, then read it aloud. If there's a word you'd never say to their face, swap it for one you would.`,
    },
    {
      heading: 'How to find the personal sentence',
      content: `Ask yourself what they did this year that took some effort, when you last laughed together, or what you'd tell a stranger about them. Take the first answer, however small. Scrolling through your photos or old texts helps. Then drop it into one of these:

- "Happy birthday! When I think back on this year, the part I'd most like to do again is [memory]."
- "I never thanked you for [what they did]. Your birthday seems like the right day for it."
- "This was the year you [achievement], and I've been bragging about it ever since. Happy birthday."
- "Of all the things I like about you, the one I'd put first is your [quality]."
- "Happy birthday, [name]. May this be the year you finally get to [their plan]."`,
    },
    {
      heading: 'When the card already says a lot',
      content: `Under a long printed verse, don't compete. One line in your own handwriting shows that you chose the card on purpose.

- "I read a lot of cards before I found one that was true. Happy birthday."
- "Everything it says above, and then some."
- "Wishing you good health, good news and a very happy birthday."
- "With love on your birthday and on all the ordinary days, too."
- "Have a birthday worth telling me about!"`,
    },
    {
      heading: 'For a friend',
      content: `Friends rarely tell each other what the friendship means. A card lets you do it without anyone having to think of a reply.

- "You ask how things went, and you remember what the things were. I love that about you. Happy birthday."
- "Happy birthday to the friend I'd pick again if I were starting from scratch."
- "We don't get as much time together as I'd like, but I come away from all of it feeling more like myself. Thank you for another year of that. Have the happiest birthday."
- "It's your birthday! I love having an excuse to make a fuss over you."
- "Warmest birthday wishes to a dear and faithful friend."
- **A new friend:** "This is the first birthday card I've written you. I'm planning on a long series."`,
    },
    {
      heading: 'For family',
      content: `With family, the trouble is that you've written this card many times. Choose one thing to thank them for this year, and leave the rest for the next.

- **Mom:** "Happy birthday, Mom. The longer I run my own life, the more impressed I am that you ran several."
- **Dad:** "Dad, a lot of what I know I learned while you thought I wasn't paying attention. Happy birthday."
- **A sister:** "With you I never have to start a story from the beginning. Happy birthday, Sis."
- **A brother:** "Happy birthday to my brother. I'd like you even if it weren't required."
- **A grandparent:** "Happy birthday, with a big hug. Being your grandchild has always made me feel special."
- **A grown child:** "I loved raising you, and I love knowing you now. Happy birthday, my dear."
- **An in-law:** "Happy birthday, and thank you for making it so easy to feel like one of the family."`,
    },
    {
      heading: 'For your partner',
      content: `This is the one card where a single line can disappoint. Start with one of these, then add a moment from the past year that only the two of you know about. Keep it about them, and save the story of your relationship for your anniversary.

- "I see you up close every day, and I admire you more than anyone does. Happy birthday, my love."
- "Happy birthday, sweetheart. Whatever you want from this year, I want to help you get it."
- "You do so many small, kind things that you think go unnoticed. I notice. I should say so more than once a year, but today I'm saying it in writing. I love you."
- "All my love, on your birthday and always."
- **Newly dating:** "I'm happy I met you in time for this one. Happy birthday."`,
    },
    {
      heading: 'For a coworker, boss or client',
      content: `Everyone who signs after you will read what you wrote. Leave out age and inside jokes, and compliment how they are to work with.

- "Happy birthday! Working with you is one of the perks of this job."
- "Best wishes for your birthday, and for a rewarding year in and out of work."
- "Last to sign, least room to write, most sincere. Happy birthday!"
- **A boss:** "Happy birthday, and thank you for always making time for my questions."
- **A client:** "All of us at [company] wish you a very happy birthday. We value the chance to work with you."`,
    },
    {
      heading: 'For a child or a teenager',
      content: `Children are proud of their age, so use the number. Print clearly for a new reader. With teenagers, be brief and mean it.

- "You are [age] today! Hip, hip, hooray for you!"
- "Happy birthday to a kind, funny, brave kid. I love hearing your ideas."
- **A first birthday:** "One whole year of you! Someone will have to read you this, so ask them for a kiss from me."
- **A teenager:** "Happy birthday. I think you're turning out great. You may now check the envelope."`,
    },
    {
      heading: 'Funny, late and hard birthdays',
      content: `Make yourself the target of any joke. If you're late, apologize once. And if their year has been painful, don't order them to have a great day.

- **Funny:** "I bought a card, found a pen and located a stamp. Never doubt my love again."
- **Funny:** "Happy birthday! If you can't read my handwriting, assume it's very moving."
- **A milestone:** "[Age] years! You've made very good use of the time."
- **Late:** "I'm sorry this card missed the day. Every good wish in it is meant for the whole year."
- **After a hard year:** "You may not feel like celebrating, and that's all right. I'm thankful for you today."
- **Far away:** "I wish I could have fit in the envelope. Happy birthday from too many miles off."`,
    },
    {
      heading: 'How to sign it, and when to mail it',
      content: `| Who it's for | Sign-off |
| --- | --- |
| A partner | All my love, Yours always |
| Family and close friends | Love, Lots of love, Hugs |
| Other friends and neighbors | Warmly, Fondly, Cheers |
| Coworkers and clients | Best wishes, All the best |

Write the year in a corner, in case they keep it. Mail the card about a week ahead, or three weeks if it's going abroad. If it's the date itself that gets away from you, here's [how to never forget a birthday again](/blog/how-to-never-forget-a-birthday-again). For more lines, see our [birthday wishes](/birthday-wishes).`,
    },
  ],
} satisfies Article;
