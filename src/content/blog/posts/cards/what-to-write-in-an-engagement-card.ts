/*
 * Defines the engagement card article as static content: listing facts in one export, Markdown
 * sections in the other. It keeps the engagement apart from the wedding, telling readers to save
 * their thoughts on marriage for later, and its last section links to the wedding card article for
 * that step. That link spells out the other post's slug, which matches its file name, so renaming
 * that file would call for an edit here. The examples run from short and formal ones through
 * friends, relatives and colleagues to jokes and blessings, and the list of things to avoid comes
 * last.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The annotation `: PostSummary` gives this constant the declared type itself, unlike the
 * `satisfies` check on the default export, which keeps the inferred one. Importers therefore see
 * the same type for the summary of each post, whichever fields a post fills in. In both cases a
 * misspelled property name in the literal is a compile error. The type check cannot see meaning,
 * though: "what not to ask" in metaDescription and "don't ask about the wedding" in the excerpt
 * both rest on the closing section, and removing that section would leave them promising something
 * absent.
 */
export const summary: PostSummary = {
  order: 25,
  title: 'What to Write in an Engagement Card: {count} Messages',
  metaDescription:
    '{count} engagement card messages for friends, family and coworkers, from short and formal to funny, with advice on when to send one and what not to ask.',
  excerpt:
    "Tell them how you felt when you heard, say something kind about the match, and don't ask about the wedding.",
  category: 'Etiquette',
  publishedAt: '2026-03-24',
  updatedAt: '2026-03-24',
  readTime: '8 min read',
};

/**
 * `[name]` in the messages is a blank for the reader to fill in, and it stays visible because
 * Markdown leaves bare square brackets as text. Directly followed by a parenthesis it would turn
 * into a link, as the two real links at the end do, so keep a space or punctuation after it. By
 * hand the messages number 8 + 6 + 8 + 8 + 5 + 5 + 6 + 6 = 52. The four bullets under "What not to
 * write" are warnings, and counting them as well would give 56.
 */
export default {
  metaTitle: 'What to Write in an Engagement Card: {count} Messages | Tivalune',
  sections: [
    {
      heading: 'What an engagement card should say',
      content: `An engagement card is your reaction to good news, so it can be shorter and more excited than a wedding card. Use both names, say how happy you were to hear, and add one thing you like about the two of them together. Wish them a happy engagement, and keep your thoughts on marriage for the wedding.

Send it within a few weeks of hearing, or bring it to the party if there is one. A gift is optional.`,
    },
    {
      heading: 'Short engagement messages',
      content: `Any of these is enough for a card with flowers, or for a text on the day you hear.

- "Engaged! What a wonderful thing to hear."
- "Hooray for the question, and hooray for the answer!"
- "Congratulations, you two. This feels exactly right."
- "Wishing you a joyful engagement and a lifetime of love to follow."
- "Your news made my whole week. Congratulations!"
- "Love and best wishes to the newly engaged."
- "Here's to the two of you and all your plans."
- "Happy engagement! It suits you both."`,
    },
    {
      heading: 'Formal congratulations',
      content: `An old rule said to congratulate the groom and offer the bride best wishes. Few people follow it now, and you can say either to anyone.

- "The announcement of your engagement has brought us much joy. Our warmest regards to you both."
- "Please accept my sincere congratulations. May the months before your marriage be happy ones."
- "It gives me great pleasure to congratulate you on your engagement to [name]."
- "With best wishes on your engagement, and every hope for a long and prosperous future together."
- "Thank you for including us in your engagement celebration. We are honored to share in your happiness."
- **To the parents:** "Congratulations on [name]'s engagement. What a proud and happy time for your family."`,
    },
    {
      heading: 'For a close friend',
      content: `If you remember the first thing your friend told you about this person, put it in the card. Their partner may never have heard it.

- "I remember when [name] was just someone you kept bringing up. Look at you now!"
- "You're engaged! I'm using a card because a text couldn't hold enough exclamation points."
- "You took your time, you trusted yourself and you were right. Congratulations, my friend."
- "You're completely yourself around [name], and I can't think of a better reason to marry anyone."
- "There will be a lot of opinions coming your way in the next few months. When you want to talk to someone who only cares whether you're happy, call me."
- "I'm going to need to hear the proposal story at least three more times."
- "May your engagement be as happy as your friendship has made me."
- **Friends with both:** "Two people I love are marrying each other. This is very convenient for me, and wonderful for you."`,
    },
    {
      heading: 'For a son, daughter or sibling',
      content: `The couple is listening closely for what the family thinks. If you're pleased, say it outright, and name the person they've chosen.

- **A daughter:** "You've always known your own mind, and you've chosen beautifully. We're overjoyed for you and [name]."
- **A son:** "I could hear how happy you were before you'd finished telling me. Congratulations, son."
- **From a parent:** "From the day you were born, I've hoped you would be well loved all your life. This news puts my heart at ease."
- **A sister:** "My sister is engaged! I approve, not that you needed me to."
- **A brother:** "Of all your ideas, and I've been present for some bad ones, this is the best. Congratulations!"
- **A grandchild:** "Your engagement has made me so happy. Come visit and tell me all about it."
- **A niece or nephew:** "It's been a joy to watch you grow up, and now this! Love to you and [name]."
- **A cousin:** "Congratulations, cousin! The family hasn't talked about anything else since."`,
    },
    {
      heading: 'For the person joining your family',
      content: `A separate note to your future in-law is unusual enough to be remembered. Praise them for who they are, as well as for making your relative happy.

- "We liked you from the start, and now we get to keep you. Welcome!"
- "Thank you for loving [name] so well. We've come to love you for your own sake, too."
- "You've met all of us and you want to go ahead anyway. We're touched."
- "We look forward to knowing you and your family better in the years ahead."
- "I couldn't have picked a better future in-law if they'd let me choose."`,
    },
    {
      heading: 'For a coworker or an acquaintance',
      content: `You don't need to know the partner to be glad. Write to the person you know, and include the other by name if you can.

- "Congratulations on your engagement! Your news brightened the whole team's day."
- "I haven't met [name] yet, but I already admire their judgment."
- "How nice to hear that you're engaged. All the best to you both."
- "From everyone here, warm congratulations to you and [name] on your happy news."
- "It's good to see something this wonderful happen to someone this kind."`,
    },
    {
      heading: 'Funny engagement messages',
      content: `Stay away from "finally" and the size of the ring. The planning ahead of them is a safer subject.

- "Congratulations! You're about to learn what it costs to rent a chair."
- "Congratulations on making plans that neither of you wants to cancel."
- "Enjoy the brief period of your life when you get to use a French word for each other."
- "Wishing you a love that's strong enough for a shared spreadsheet."
- "I'd like some credit for this. I did nothing, but I'd like some."
- "Congratulations on asking and answering the easiest question of the entire wedding."`,
    },
    {
      heading: 'Blessings and special situations',
      content: `Choose a blessing only if you know it reflects what the couple believes. For a second engagement, write as though it were the first.

- **Christian:** "May the Lord guide you as you prepare for marriage and draw you closer to each other and to Him."
- **Jewish:** "Mazel tov on your engagement! May it be the first of many simchas."
- **Muslim:** "Mabrook on your engagement. May Allah complete it with goodness and bless you both."
- **Together for years:** "You've already built a good life together. How nice that we all get to celebrate it."
- **Later in life:** "What a happy thing, that you two found each other. I wish you years of delight."
- **Missing the party:** "I'm sorry to miss the engagement party. Consider yourselves toasted from here."`,
    },
    {
      heading: 'What not to write',
      content: `- **"See you at the wedding!"** The guest list may be small, and it probably doesn't exist yet.
- **"Have you set a date?"** Everyone else is asking already.
- **"Babies next!"** You don't know what they want, or what's possible for them.
- **Your doubts.** If you have a serious worry, raise it in private. In the card, you can honestly wish them happiness.

Wait to post your congratulations online until they've announced it themselves. If you'd like to send something with the card, see our [engagement gift ideas](/blog/best-engagement-gifts-2026), and when the day comes, [what to write in a wedding card](/blog/what-to-write-in-a-wedding-card).`,
    },
  ],
} satisfies Article;
