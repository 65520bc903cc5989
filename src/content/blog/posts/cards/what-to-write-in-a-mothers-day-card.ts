/*
 * Supplies the text and listing data of a Mother's Day card article as two plain objects, which
 * are built when the module loads. The named export holds the short facts about the post, and the
 * default export holds the body as an ordered array of headed Markdown sections. Neither object
 * reads the other, so wording they share, such as title and metaTitle, has to be kept in step by
 * hand. The type-only import is erased on compilation, so PostSummary and Article check the shape
 * of the data and leave no runtime dependency on post.ts.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * `{count}` has no dollar sign and sits in ordinary quoted strings, so JavaScript does not
 * interpolate it. The six characters stay in the title, metaDescription and excerpt until whatever
 * reads them puts a number there. Code that shows these fields raw would print the braces. Keep
 * the token spelled the same in the three strings and in metaTitle below; a number typed in its
 * place would go stale as soon as a message is added or removed. The strings with "Mother's" use
 * double quotes because the apostrophe would end a single-quoted one.
 */
export const summary: PostSummary = {
  order: 26,
  title: "What to Write in a Mother's Day Card: {count} Messages",
  metaDescription:
    "{count} Mother's Day card messages for your mom, wife, grandmother, stepmom or a friend, including what to write when the relationship or the day is hard.",
  excerpt:
    "Thank her for one thing instead of everything. Here's how to choose it, with {count} messages for the mothers in your life.",
  category: 'Holidays',
  publishedAt: '2026-04-07',
  updatedAt: '2026-04-07',
  readTime: '7 min read',
};

/**
 * `satisfies` checks the object against Article but keeps its own inferred type. This article sets
 * neither `related` nor `quietCta`, so both must be optional in Article, and code reading them
 * from this export directly needs to treat it as an Article first. The sections move from advice
 * to messages by recipient, and end with the painful cases. Counted by hand, the message bullets
 * per section are 3, 5, 5, 5, 5, 7, 5, 3 and 3, or 41. That total is a useful check on the number
 * shown for `{count}` after an edit.
 */
export default {
  metaTitle: "What to Write in a Mother's Day Card: {count} Messages | Tivalune",
  sections: [
    {
      heading: 'Thank her for one thing',
      content: `"Thanks for everything" is true, but it doesn't tell her what you noticed. Pick one thing she did, say what it's meant to you, and tell her you love her. If nothing comes to mind, finish one of these:

- "Mom, I think of you every time I [habit]. Thank you for teaching me. Happy Mother's Day."
- "You may not remember the time you [what she did], but I've never forgotten it."
- "When people compliment my [quality], I tell them where I got it."

In the United States, Mother's Day is the second Sunday in May. There's no regular mail on Sundays, so send the card by the Monday before.`,
    },
    {
      heading: 'Short messages for Mom',
      content: `If your family isn't given to speeches, don't start now. A plain line will sound like you.

- "Happy Mother's Day, Mom. I love being yours."
- "For my dear mother, with a thankful heart on Mother's Day."
- "You're a wonderful mom, and I don't tell you nearly enough."
- "Wishing you a slow, sunny Sunday with nothing to take care of."
- "Thanks, Mom. You did a really good job."`,
    },
    {
      heading: 'Longer, heartfelt messages',
      content: `Write about what you understand now that you didn't as a child. It also means a lot to be seen as a person, apart from the job of raising you.

- "When I was little, I thought our life just ran by itself. Now I know that it was you, getting up every day and making it run. I'm sorry it took me so long to see it. Thank you."
- "You took my small troubles seriously when I was small. That's why I bring you the big ones now. Thank you for listening all these years."
- "One of the best parts of being an adult has been getting to know you. You're funny and wise, and I'd want to be your friend if you weren't my mother."
- "I used to roll my eyes at how much you worried. These days I think about what it means to have been on someone's mind every day of my life, and I feel very lucky."
- **From far away:** "I live a long way from you, Mom, but I hear your voice in my head every day. It's good company."`,
    },
    {
      heading: "Funny Mother's Day messages",
      content: `You were the difficult one, so let the joke be on you. Follow it with a sincere line.

- "Happy Mother's Day. I've reviewed my teenage years, and I'd like to settle out of court."
- "Mom, I brought a jacket. I just thought you'd like to know."
- "This card is store-bought, but I'd like it considered for the refrigerator."
- "Thank you for acting interested in every single thing I asked you to watch me do."
- "I've started saying all the things you used to say. Please try not to look so pleased."`,
    },
    {
      heading: 'For your wife or partner',
      content: `You see the work that the children don't, so that's what to write about. If they're small, help them make a card of their own, and write yours separately.

- "The kids think every mother is like you. I know better. Happy Mother's Day, my love."
- "You carry a hundred things in your head so that the rest of us can have a good day. I see it, I'm grateful, and I want to carry more of them."
- "There's no one I'd rather be tired with. I love raising a family with you."
- "To my wife on Mother's Day, with all my love and admiration."
- **Her first:** "I thought I knew everything I loved about you, and then I saw you with our baby."`,
    },
    {
      heading: 'For a grandmother, stepmom or mother-in-law',
      content: `Call her what you always call her, and don't compare her with anyone. Thank her for the place she really has in your life.

- **Grandma:** "Happy Mother's Day, Grandma. You'd already raised a family, and you had all that love left for me."
- **Grandma:** "You've always looked happy to see me, every single time. I love you, Grandma."
- **A stepmom:** "You gave me time to come around, and you were kind the whole while. Happy Mother's Day."
- **A stepmom:** "You've cheered for me without ever asking for credit. I'd like to give you some today."
- **A mother-in-law:** "I live with the results of your hard work, and I'd like to say: well done, and thank you."
- **A mother-in-law:** "Warmest wishes on Mother's Day, with my thanks for your many kindnesses to us."
- **Like a mother:** "There's no card aisle for what you are to me, but this is the closest day. Thank you."`,
    },
    {
      heading: 'For a daughter, sister or friend',
      content: `A mother of young children may not hear that she's doing well from anyone old enough to judge. Tell her.

- **A daughter:** "I watch you with your children and learn things I wish I'd known. I'm so proud of you."
- **A sister:** "Happy Mother's Day! All that practice bossing me around has really paid off."
- **A friend:** "Your kids are so at ease with you. That's no accident. Happy Mother's Day."
- **A new mom:** "Happy first Mother's Day. You're new at this and you're already just who your baby needs."
- **A single mom:** "You do an enormous job with so much love. Someone should be applauding, so I am."`,
    },
    {
      heading: 'When the relationship is complicated',
      content: `You don't have to write anything you don't feel, and you don't have to send a card at all. If you want to, buy a blank one and keep to what's true. Leave old arguments for another day.

- "Thinking of you this Mother's Day and wishing you a peaceful one."
- "Happy Mother's Day. I appreciate the things you've done for me."
- "I'm glad we've been talking more, Mom. Have a good day on Sunday."`,
    },
    {
      heading: 'For someone who finds the day hard',
      content: `Leave off the word "happy," choose a card without a holiday greeting, and don't expect an answer.

- **Their mother has died:** "Mother's Day is everywhere this week, and I know how much you miss her. I'm thinking of you."
- **She has lost a child:** "You are [name]'s mother, today and always. I'm remembering with you."
- **She hopes to be a mother:** "I know this Sunday can hurt. I love you, and there's no need to reply."

For more, see our [Mother's Day messages](/mothers-day).`,
    },
  ],
} satisfies Article;
