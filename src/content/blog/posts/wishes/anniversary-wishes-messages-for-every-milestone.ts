/*
 * Holds one blog article on anniversary wishes as two plain data objects, with no functions and
 * nothing that runs on load beyond building them. The named export carries the listing text,
 * ordering and dates, while the default export carries the page title and an ordered array of
 * sections, each a heading plus a Markdown body. The two objects share no variables, so a change
 * of scope has to be made in both by hand. The import brings in types alone and is erased at build
 * time, leaving no runtime dependency. Sections go from general advice through the milestones in
 * rising year order, then to cases that don't depend on a number.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The type annotation makes the compiler reject a missing or misspelled field here, at the
 * definition. Keep {count} exactly as typed: inside ordinary quotes it is literal text, so
 * JavaScript puts no number in, and a changed spelling would be just another piece of the
 * sentence. It appears in title and metaDescription but not in excerpt. The description names the
 * 1st, 5th, 10th, 25th and 50th, and "the years between" covers the sections for 15, 20, 30 and
 * 40, so removing a milestone section can make this text untrue. readTime is a handwritten string
 * and doesn't follow the length of the article.
 */
export const summary: PostSummary = {
  order: 7,
  title: '{count} Anniversary Wishes for Every Milestone',
  metaDescription:
    '{count} anniversary wishes for the 1st, 5th, 10th, 25th, 50th and the years between, for your spouse, your parents or another couple.',
  excerpt:
    'A first anniversary and a fiftieth call for different words. Find the year, then the message for your own spouse or for a couple you love.',
  category: 'Inspiration',
  publishedAt: '2026-03-08',
  updatedAt: '2026-03-08',
  readTime: '9 min read',
};

/**
 * Bodies are template literals, so their line breaks and any leading spaces become part of the
 * text. That is why the lines start at the left margin: four spaces of indentation can turn
 * Markdown into a code block. The gift table needs its |---| row to be read as a table, and its
 * names recur in later wishes (15th crystal, 25th silver, 30th pearl, 40th ruby, 60th diamond), so
 * change both together. There are 41 bulleted messages: seven milestone sections of four make 28,
 * then five for parents, five for other years and three for hard ones. The closing link repeats
 * its path inside {count:...}; keep the two the same.
 */
export default {
  metaTitle: '{count} Anniversary Wishes and Messages for Every Milestone | Tivalune',
  sections: [
    {
      heading: 'What to say on an anniversary',
      content: `To your own partner, say one thing you're thankful for and one thing you look forward to. To another couple, congratulate them both by name and say what you enjoy about them together.

Put the number in if you're sure of it. The traditional gift for the year can give you a theme, too:

| Anniversary | Traditional gift in the US |
|---|---|
| 1st | Paper |
| 5th | Wood |
| 10th | Tin or aluminum |
| 15th | Crystal |
| 20th | China |
| 25th | Silver |
| 30th | Pearl |
| 40th | Ruby |
| 50th | Gold |
| 60th | Diamond |`,
    },
    {
      heading: 'First anniversary',
      content: `The wedding has had plenty of attention, so write about the year that came after it. Since this is the paper anniversary, a letter counts as the gift.

- **To your spouse:** "Happy first anniversary. We're beginners at this, and I love learning it with you."
- **To your spouse:** "One year in, and I get a little thrill every time I say we're married."
- **To a couple:** "Happy first anniversary! Marriage looks good on you both."
- **To a couple:** "Congratulations on your first year as a married couple. May it be the first of a great many."`,
    },
    {
      heading: 'Fifth anniversary',
      content: `By now the cards from other people have mostly stopped, which makes yours a nice surprise. In your own marriage, think of something you've learned about your spouse since the wedding.

- **To your spouse:** "Five years ago I thought I knew how good you were. I'd underestimated."
- **To your spouse:** "Happy fifth, my love. You're home to me."
- **To a couple:** "Five years already! Wishing you both a very happy anniversary."
- **To a couple:** "It's been a joy to watch you settle into a life that's so clearly your own. Happy fifth anniversary."`,
    },
    {
      heading: 'Tenth anniversary',
      content: `Few decades are easy all the way through. You can say so to your own spouse. With another couple, leave the hard parts for them to bring up.

- **To your spouse:** "In ten years we've made plans, dropped plans and been surprised by almost everything. The one thing that went the way I expected is that I love you. Happy anniversary."
- **To your spouse:** "A whole decade, and I haven't run out of things to tell you."
- **To a couple:** "Cheers to ten years, and to the two people who made them so good!"
- **To a couple:** "Warm congratulations on a decade of marriage. May the next one be just as full."`,
    },
    {
      heading: 'Fifteenth and twentieth anniversaries',
      content: `These often arrive in the busiest part of life, when most conversations are about schedules. Use the card for what doesn't come up on a weekday.

- **15 years, to your spouse:** "Under all the errands and logistics, I'm as crazy about you as I was fifteen years ago."
- **15 years, to a couple:** "Happy crystal anniversary to a couple who are a pleasure to be around."
- **20 years, to your spouse:** "Thank you for twenty years of being on my side, including the times you had to talk me out of something."
- **20 years, to a couple:** "Twenty years of looking out for each other is worth a big celebration. Congratulations!"`,
    },
    {
      heading: 'Twenty-fifth anniversary',
      content: `A silver anniversary may come with a party, and your card may be read aloud or passed around. Put anything private in a separate note.

- **To your spouse:** "I made those promises twenty-five years ago without knowing what they'd involve. Now I know, and I mean them more."
- **To your spouse:** "Happy silver anniversary, darling. It's gone so fast with you."
- **To a couple:** "With heartfelt congratulations on your silver wedding anniversary and every good wish for the years ahead."
- **To a couple:** "A quarter of a century! You two should be very proud."`,
    },
    {
      heading: 'Thirtieth and fortieth anniversaries',
      content: `Look ahead as well as back. A message that's all memories can sound as though the good part is over.

- **30 years, to your spouse:** "Thirty years, and there's so much I want to do with you yet."
- **30 years, to a couple:** "Happy pearl anniversary! Wishing you good health and lots of time to enjoy each other."
- **40 years, to your spouse:** "After forty years I can guess most of what you'll say. I always want to hear it anyway."
- **40 years, to a couple:** "Congratulations on your ruby anniversary. Your devotion to each other has touched everyone who knows you."`,
    },
    {
      heading: 'Fiftieth anniversary and beyond',
      content: `Send something on paper that they can display and keep. If you have an old photo of the two of them, tuck in a copy.

- **To your spouse:** "You've been beside me for fifty years, through the best days I've had and the worst. I can't tell the story of my life without you on every page. I love you."
- **To a couple:** "Congratulations on your golden anniversary. It is an honor to celebrate fifty years of marriage with you."
- **To your grandparents:** "Happy 50th, Grandma and Grandpa! Look at all of us who are here because you two hit it off."
- **60 years:** "Sixty years together is a rare and wonderful thing. Love to you both on your diamond anniversary."`,
    },
    {
      heading: 'For your parents',
      content: `You've seen this marriage from closer than any guest. Tell them one thing you took from it, or simply wish them a good day.

- "Happy anniversary, Mom and Dad. I have a personal stake in this marriage, and I'm delighted with how it's gone."
- "I learned how to apologize, how to share and how to stick around by watching you two. Thank you, and happy anniversary."
- "To my dear parents, with all my love on your anniversary."
- "Today's about the two of you, who were a couple before you were anyone's parents. Go enjoy it!"
- **For in-laws:** "Happy anniversary! Thank you for cheering on our marriage while setting such a good example with yours."`,
    },
    {
      heading: 'For the years in between',
      content: `Most anniversaries have no big number, and not every couple is married. These work for any year.

- "Happy anniversary. More of this, please."
- "No milestone this year, just another twelve months of being happy I'm with you."
- "Another year of you hearing my stories for the second time and laughing anyway. That's love."
- **Dating:** "I'm so happy we gave this a try. Happy anniversary!"
- **To friends:** "Happy anniversary to two people I'd gladly be a third wheel for any day."`,
    },
    {
      heading: "When it's a hard anniversary",
      content: `After a rough year, don't write as if it didn't happen. And if a friend's spouse has died, it's all right to mention the date. Use the spouse's name and leave out the word happy.

- **After a difficult year:** "This year asked a lot of us. Thank you for staying in it with me. I love you."
- **During an illness:** "Thinking of you both on your anniversary, and of how tenderly you care for each other."
- **To someone widowed:** "I know today is your anniversary. I'm remembering [name] and how much you loved each other. No need to answer."

There are [{count:/anniversary-messages} more anniversary messages](/anniversary-messages) if you'd like a wider choice, and [gift ideas for each year](/anniversary-gifts) to go with the card.`,
    },
  ],
} satisfies Article;
