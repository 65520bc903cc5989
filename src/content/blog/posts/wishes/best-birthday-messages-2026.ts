/*
 * Supplies a birthday article arranged by how the message will be sent, as a listing record and a
 * separate article body. Both are constant data: the record describes the piece in a few short
 * strings, and the body lists its sections in reading order, starting with advice on choosing a
 * channel. The next six sections each take one channel, and the last two turn to milestones and to
 * hard or missed birthdays. Nothing links the two objects in code, so the channels promised in the
 * listing text have to be kept in line with the headings by hand.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The year is written into title and metaDescription here and again into metaTitle below, so
 * moving the article to another year means editing all three; excerpt doesn't mention it. {count}
 * stands in title, metaDescription and excerpt, and each sentence has to read well with a number
 * in its place, as in "Here are {count} for texts, cards". The description and excerpt use double
 * quotes because they contain apostrophes, which would end a single-quoted string early. Both
 * dates are zero-padded with the year first, so comparing them as strings gives the same order as
 * comparing them by time.
 */
export const summary: PostSummary = {
  order: 29,
  title: 'The {count} Best Birthday Messages for 2026',
  metaDescription:
    "{count} birthday messages for 2026, sorted by how you'll send them: a text, a card, the group chat, a photo caption, a voice message or a note at work.",
  excerpt:
    "The best birthday message fits the place where it'll be read. Here are {count} for texts, cards, group chats and captions, and for the years that need extra care.",
  category: 'Messages',
  publishedAt: '2026-04-14',
  updatedAt: '2026-04-14',
  readTime: '7 min read',
};

/**
 * An export default expression has no place for a type annotation, so the closing satisfies clause
 * does the checking and a wrong or extra property is reported in this file. The bodies hold 43
 * bulleted messages: three sections of six make 18 and five sections of five make 25, while the
 * opening section has none. [name] is a blank for the reader to fill in. Markdown shows it as
 * typed because no link definition has that label, but putting a round bracket straight after it
 * would make a link. In the week-late wish, "other fifty-one" is 52 weeks less the one gone, so it
 * fits no other delay.
 */
export default {
  metaTitle: '{count} Best Birthday Messages for 2026: Texts, Cards and Posts | Tivalune',
  sections: [
    {
      heading: 'What makes a birthday message good',
      content: `It arrives on the day, uses their name and has one line that shows you were thinking of them in particular. Length matters much less.

Decide how you're sending it before you choose the words. A text should be readable at a glance, a card has room for a few sentences, and anything public has to be something they'd be comfortable having everyone see.`,
    },
    {
      heading: 'For a text',
      content: `Send it during their waking hours, and check the time zone. A question at the end can start a conversation, but don't expect an answer until tomorrow.

- "It's your birthday! That makes this a good day in my book."
- "Happy birthday, [name]! What's the plan, and does it include a nap?"
- "Saw the date and smiled. Happy birthday!"
- "Wishing you a very happy birthday and a bright year ahead."
- "Happy birthday! Your phone's going to be busy, so no need to answer. Just know I love you."
- "Good morning, and happy birthday. Go get spoiled."`,
    },
    {
      heading: 'For a card',
      content: `The printed verse has already said happy birthday, so you can begin with what you think of them. Write the year in a corner in case they keep it.

- "You pay attention to people. You remember what they're worried about and ask how it went. Today I'd like some of that attention to come back to you. Have a wonderful birthday."
- "May your birthday be filled with happiness, and the coming year with health and contentment."
- "My life would be a good deal smaller without you in it."
- "You're one of the finest people I know. I think so all year, and I hope it shows."
- "Whatever you're quietly hoping for this year, I'm hoping for it, too."
- "With fondest wishes on your birthday, and with thanks for your many kindnesses."`,
    },
    {
      heading: 'For the group chat',
      content: `If you're first, use the person's name so everyone else knows whose day it is. If you're tenth, add something the others haven't said.

- "Attention, everyone: it's [name]'s birthday. You know what to do."
- "Happy birthday to the reason I haven't muted this chat!"
- "Adding my voice to the pile. Have the best day, [name]!"
- "I'd like it known that I remembered before I saw all these messages. Happy birthday!"
- "Everybody drop your favorite picture of [name]. Flattering ones only. Happy birthday!"
- **The family chat:** "Happy birthday from our branch of the family! We love you."`,
    },
    {
      heading: 'For a post or a photo caption',
      content: `Pick a picture they like of themselves. Leave off their age and birth year unless they've shared those first.

- "This one has a birthday today. Be extra nice."
- "I went looking for one good photo of us and lost an hour. Happy birthday, [name]."
- "If you know [name], you already know why I'm making a fuss. Happy birthday!"
- "Celebrating someone very dear to me today."
- "Kind, funny and even better in person. Happy birthday to you!"`,
    },
    {
      heading: 'For a voice message or a video',
      content: `Half a minute is plenty. Read one of these through, then say it your own way without looking. A stumble is no reason to start over.

- "Hey, it's me. I didn't want to just type it this year. Happy birthday. I love you, and I'll talk to you soon."
- "Happy birthday! No news, nothing's wrong, and you don't have to call back. I only wanted you to hear it."
- "They gave me twenty seconds to say what I like about you, which isn't enough, so I'll go with everything. Happy birthday!"
- "Hello from all of us! We wish we were there, and we're sending lots of birthday love."
- **For a child:** "Is it true? Is somebody a whole year bigger today? Happy birthday, superstar!"`,
    },
    {
      heading: 'For work',
      content: `Keep it friendly and brief, and send it separately from anything you need from them.

- "Happy birthday, [name]! May all your meetings end early."
- "Happy birthday! I checked with the team, and we're all in favor of you."
- "Best wishes for your birthday and for a successful year ahead, both at work and at home."
- "Happy birthday to a teammate who makes all of us look good."
- **Working remotely:** "Happy birthday from my screen to yours. You make the distance easy to forget."`,
    },
    {
      heading: 'For a milestone',
      content: `Mention the number only if they're happy to be reaching it.

- **Turning 18:** "Eighteen! The decisions are yours now, and I think you'll make good ones."
- **Turning 30:** "Happy 30th! You did a lot with your twenties. I can't wait to see this next part."
- **Turning 40:** "Happy 40th to someone who knows what matters and makes time for it."
- **Turning 50:** "Fifty years of you is a very good reason for a party. Happy birthday!"
- **Turning 70:** "Warmest congratulations on your seventieth birthday. You are loved by more people than you know."`,
    },
    {
      heading: 'For a hard year, or a day late',
      content: `When someone is grieving or struggling, mark the day without telling them to enjoy it. When you're late, apologize once and move on to the wish.

- **After a hard year:** "If this is a birthday you'd rather spend quietly, I understand. I'm sending love, and no confetti."
- **After a loss:** "Thinking of you on a birthday with someone missing from it. I'm sending love."
- **When they're unwell:** "Wishing you a comfortable birthday, with as much or as little company as you want."
- **A day late:** "I'm sorry I missed it yesterday. Happy birthday! I hope your new year is off to a good start."
- **A week late:** "Your new year is already a week old, and I'm wishing you a great other fifty-one. Sorry I'm late!"

To be on time next year, [sign up for Tivalune](/login?tab=signup) and save the date. It emails you before the birthday, and nothing goes to anyone until you click Send.`,
    },
  ],
} satisfies Article;
