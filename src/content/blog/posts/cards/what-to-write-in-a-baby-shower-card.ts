import type { Article, PostSummary } from '../../post.ts';

/**
 * The slug isn't stored here. It comes from the file name, so renaming the file changes what
 * getBlogPost finds and also the path under which a bare {count} is looked up. The annotation has
 * the compiler check every field; readTime, for example, must be a number followed by " min read".
 * The order value counts only between posts published on the same day, where the sort subtracts
 * one from the other and puts the lower number first. The excerpt is in double quotes so that the
 * apostrophe in "they'll" needs no escape.
 */
export const summary: PostSummary = {
  order: 13,
  title: 'What to Write in a Baby Shower Card: {count} Messages',
  metaDescription:
    '{count} baby shower card messages for friends, family and coworkers, with lines for twins, adoption and book inscriptions, and what to leave out.',
  excerpt:
    "Write to the parents, tell them why they'll be good at this, and keep the advice to yourself. Here are {count} messages to start from.",
  category: 'Guides',
  publishedAt: '2026-03-09',
  updatedAt: '2026-03-09',
  readTime: '7 min read',
};

/**
 * quotedMessageIndexes finds 37 messages here, numbered 0 to 36. The three bullets under "What to
 * leave out" are not among them: once the hyphen and the bold lead-in are removed, what remains
 * doesn't open with a quotation mark. In that section {count:/baby-shower-messages} names its own
 * path, so the number is that page's and not this post's; the path must not contain a space, or
 * the pattern won't match. No related slugs are given, so relatedBlogPosts begins with posts of
 * the same category and fills up from the rest of the pool, to three at most.
 */
export default {
  metaTitle: 'What to Write in a Baby Shower Card: {count} Messages | Tivalune',
  sections: [
    {
      heading: 'The short answer',
      content: `Congratulate the parents, give one reason you think they'll be good at it, and say you're looking forward to meeting the baby. Address the card to whoever is named on the invitation.

Two things make a shower card different. The baby usually hasn't arrived, so "welcome to the world" has to wait. And cards are often read aloud as the gifts are opened, so save anything private for another time.`,
    },
    {
      heading: 'Short baby shower messages',
      content: `These fit on a gift tag, and they work whether or not you know if it's a boy or a girl.

- "A little something for someone we can't wait to meet."
- "Wishing you a comfortable last few weeks and a healthy, happy baby."
- "Happy shower day! We're counting down the weeks with you."
- "With love to you and your little one on the way."
- "Please accept our warmest wishes as you prepare to welcome your child."`,
    },
    {
      heading: 'For a close friend',
      content: `At a shower nearly everything is for the baby, so let the card be for your friend. Name a quality you've seen for yourself. It's more reassuring than a general "you'll be great."

- "I know what it's like to be cared for by you. That's why I have no worries at all about this baby."
- "My friend is going to be somebody's mom! I get happy all over again every time I think of it."
- "When the baby comes, everyone will ask how the baby is. I will too, and then I'll ask about you, and I'll wait for the real answer."
- "You don't have to feel ready. You've always been good at learning as you go."
- "For the dad-to-be: you're patient, you're fun and you show up. That's most of the job."`,
    },
    {
      heading: 'For family',
      content: `Say what the news means to you, and make it clear that you trust them to do things their own way.

- **To a daughter:** "I remember waiting for you, and now you're the one waiting. You're about to find out how much I love you."
- **To a son:** "You'll be a fine father. We're here for help whenever you want it, and for advice only when you ask."
- **To a sibling:** "Thank you for the niece or nephew. It's the best thing you've ever gotten me."
- **To an in-law:** "We were lucky when you joined this family, and now you're adding to it. Love to you and the baby."`,
    },
    {
      heading: 'For a coworker',
      content: `Don't mention their workload or ask when they're coming back. Even as a joke, it can make someone feel guilty about taking leave.

- "Congratulations from all of us! Enjoy every week of your leave."
- "Best wishes to you and your growing family. It's a pleasure to celebrate with you."
- "The only update we'll need from you is a baby picture, whenever you feel like it."
- "I'm delighted for you, [name]. May everything go smoothly between now and the big day."`,
    },
    {
      heading: 'Funny baby shower messages',
      content: `Babies and their equipment are fair game. The parent's size and the birth itself aren't.

- "I don't know what half the things on your registry do, but I bought one with confidence."
- "Not even born yet, and already better dressed than I am."
- "Congratulations! Someone is about to find you hilarious just for hiding behind your hands."
- "I'm available for holding the baby right up until the baby needs something."
- "May the snaps on the pajamas always line up on the first try."`,
    },
    {
      heading: 'Religious messages',
      content: `Some families prefer not to celebrate before the birth. In many Jewish families, for example, congratulations wait until the baby is here, and the wish beforehand is that it happen at a good hour.

- **Christian:** "Every good gift and every perfect gift is from above (James 1:17). We're thanking God for this one."
- **Jewish:** "B'sha'ah tovah! May your little one arrive at a good hour, and in good health."
- **Muslim:** "May Allah grant you an easy delivery and make this child the comfort of your eyes."
- **For anyone who prays:** "I'm praying for you and the baby as the day gets closer. God keep you both."`,
    },
    {
      heading: 'For twins, adoption and other families',
      content: `Follow the parents' lead. If this pregnancy comes after a loss or years of trying, mention that only if they talk about it openly, and only in a card they'll read in private.

- **Twins:** "Two babies! Wishing you twice the joy and plenty of extra hands."
- **A second baby:** "We've seen your work, and we're thrilled there's going to be a sequel."
- **Adoption:** "You've made room in your home and your hearts. We can't wait to get to know your child."
- **Surrogacy:** "So much care has gone into bringing this baby to you. Congratulations to the parents-to-be!"
- **A single parent:** "This baby gets you, which is a wonderful start. Count on me for backup."
- **After a long wait:** "I know what this day means. I'm hoping right along with you, with all my heart."`,
    },
    {
      heading: 'What to write in a book for the baby',
      content: `If the invitation asks for a book instead of a card, write to the child. Use the inside cover, add the date, and choose a permanent marker for the shiny pages of a board book.

- "Dear little one, I picked this out before I knew your face. I loved you already."
- "May you always have a good story and a warm lap to hear it in."
- "Chew on this one for now. You can read it later."
- "When you're big enough, come find me and read this to me."`,
    },
    {
      heading: 'What to leave out',
      content: `Expectant parents hear a lot of warnings and opinions. Give them a break from these:

- **Birth stories,** yours or anyone else's.
- **Advice on feeding and sleep,** unless the host has asked for it.
- **The baby's name or sex,** if you know and the other guests may not.

There are [{count:/baby-shower-messages} more baby shower messages](/baby-shower-messages) to choose from, and [{count:/new-baby-messages} new baby messages](/new-baby-messages) for after the birth. Once there's a birthday to remember, [sign up for Tivalune](/) and we'll email you before it each year.`,
    },
  ],
} satisfies Article;
