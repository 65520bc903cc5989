/*
 * Provides the text of a guide to writing an Easter card, with a separate short record for its
 * title, description and dates. The body opens with a three-step recipe, moves to messages grouped
 * by belief, then by reader and mood, and ends with signing and mailing. The compiler checks each
 * export against its own imported type, so a wrong field is reported in the object that has it. It
 * does not look inside the strings, so broken Markdown, a mistyped token or a wrong path would
 * still compile. No function is exported, and the two objects can be read in either order.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * Here the count token falls inside the title and the description, not at the start, so an edit
 * that expects it in first place would not fit this post. With 43 in its place the title reads
 * "What to Write in an Easter Card: 43 Messages", and the plural after it suits numbers other than
 * one. The excerpt promises about three sentences, which matches the three numbered steps that
 * open the body; change one and the other goes out of step. Three of the four holiday posts share
 * a publication day, so the date alone could not rank them, while the order values, 15 here,
 * differ.
 */
export const summary: PostSummary = {
  order: 15,
  title: 'What to Write in an Easter Card: {count} Messages',
  metaDescription:
    'What to write in an Easter card, with {count} religious and nonreligious messages for family, kids, friends and someone having a hard year.',
  excerpt:
    'Decide whether your reader is celebrating the resurrection, the spring or both. After that, an Easter card takes about three sentences.',
  category: 'Holidays',
  publishedAt: '2026-03-10',
  updatedAt: '2026-03-10',
  readTime: '7 min read',
};

/**
 * The el-Latn tag marks Greek in Latin letters, and its phrase occurs once in the body, in the
 * message for an Orthodox friend. The verse section says its wording is King James, so a quotation
 * taken from another translation would make that sentence untrue. The opening numbered list gives
 * instructions, not messages; the quoted bullets after it come to 6 + 4 + 5 + 6 + 6 + 6 + 5 + 5 =
 * 43. At the end, {count:/easter} carries a path, unlike the bare token in the titles, and "more"
 * sets that figure apart from this article's own. A backtick added to any content would end the
 * string unless escaped.
 */
export default {
  metaTitle: 'What to Write in an Easter Card: {count} Messages | Tivalune',
  foreign: { 'el-Latn': ['Christos Anesti'] },
  sections: [
    {
      heading: 'An Easter card in three sentences',
      content: `Read what's printed in the card so you don't repeat it. Then write:

1. **A greeting.** "Happy Easter" suits everyone who marks the day. "A blessed Easter" is for someone who keeps it as a holy day.
2. **A sentence about them.** Say what you're thankful for, or what you miss.
3. **A wish.** Peace, health and a good spring are the usual ones.

Go by the reader's beliefs when they differ from yours. If you don't know what they believe, write about the season and about them.`,
    },
    {
      heading: 'Religious Easter messages',
      content: `For Christians, Easter celebrates the resurrection of Jesus and is the most important day of the year, so it's fine to sound joyful. Orthodox churches often keep it on a later Sunday. Check their date before you mail the card.

- "He is risen! Rejoicing with you today and praying that God blesses you all through the Easter season."
- "May the peace of the risen Christ be with you and with all whom you love."
- "Every year I know how the story ends, and every year it moves me. A blessed Easter to you."
- "This Easter I'm giving thanks for a love that went to the cross and didn't end there. I've seen some of that love in the way you treat people, and it has strengthened my own faith."
- **For a pastor or priest:** "Thank you for leading us through Holy Week. May you have time to receive the good news you've been preaching."
- **For an Orthodox friend:** "Christos Anesti! May the light of Pascha stay in your home all year."`,
    },
    {
      heading: 'With a Bible verse',
      content: `One short verse is enough. Give the reference and follow it with a line of your own. These are from the King James Version.

- "The Lord is risen indeed (Luke 24:34). Wishing you all the gladness of that news."
- "I am the resurrection, and the life (John 11:25). May His promise hold you steady this Easter."
- "Because I live, ye shall live also (John 14:19). With love and prayers on Easter Sunday."
- "This is the day which the Lord hath made; we will rejoice and be glad in it (Psalm 118:24). Happy Easter!"`,
    },
    {
      heading: 'Nonreligious Easter messages',
      content: `Spring gives you plenty to write about. These also work for a neighbor, a teacher or anyone you don't know well.

- "Happy Easter, and best wishes for a beautiful spring."
- "Here's a card with flowers on it, to tide you over until the real ones catch up. Happy Easter!"
- "Wishing you an Easter with good weather and nowhere you have to rush to."
- "The days are getting longer, and you deserve every extra minute. Have a happy Easter."
- "May this season bring something new and good your way."`,
    },
    {
      heading: 'For parents and grandparents',
      content: `If you have an Easter memory with them in it, add it after any of these. It can be small, like a hiding place or a hat. For someone whose eyesight is poor, write large and use dark ink.

- "Happy Easter, Mom. Whatever I know about making a day special, I learned from you."
- "Dad, wishing you an easy Easter Sunday and the best chair in the house."
- "Dear Mom and Dad, holidays have a way of showing me how much I was given. I don't mean the baskets. Thank you for a home I like remembering, and happy Easter to you both."
- "To Grandma, with love at Easter and thanks for all the springs you've made special."
- "Happy Easter, Grandpa. It does me good just to think of you opening this."
- "With love and gratitude to you both, at Easter and throughout the year."`,
    },
    {
      heading: 'For children and teenagers',
      content: `Print in plain letters for a new reader, and address the envelope to the child. Getting mail is half the present. A baby's card is really for the parents, who may keep it.

- "Happy Easter! I love you more than bunnies love carrots."
- "Ready, set, hunt! May your basket get so full that you need both hands."
- "I drew an egg somewhere on this card. Can you find it? Happy Easter!"
- **For a first Easter:** "Happy first Easter, little one. This whole spring is brand new to you, and we can't wait to show you around."
- **For a teenager:** "You may be done with the egg hunt, but I'm not done spoiling you. Happy Easter!"
- **For a godchild:** "Jesus loves you, and so do I. I'm proud to be your godparent. Happy Easter!"`,
    },
    {
      heading: 'For a partner or a friend',
      content: `No one expects an Easter card from a partner or a friend, so even a short one makes an impression. Leave it somewhere to be found.

- "Happy Easter, my love. You're the best thing I ever found."
- "I like who we are on a slow Sunday. Happy Easter, sweetheart."
- "Sending Easter love to a friend who feels like family."
- "I wanted you to get something in the mail that wasn't a bill. Happy Easter, my friend! I miss you, and I want to hear all your news."
- **For your host:** "Thank you for including me in your Easter. It's a generous thing to share a family day, and I don't take it for granted."
- **For a coworker:** "Have a very happy Easter! It's a pleasure to work with you in any season."`,
    },
    {
      heading: 'Funny Easter messages',
      content: `Joke about the candy and the rabbit, and leave the religious side of the day alone.

- "Happy Easter! Please accept this card in place of the candy it was supposed to come with."
- "Wishing you a solid chocolate bunny in a world of hollow ones."
- "Happy Easter. You'll be finding that plastic grass until Thanksgiving."
- "I've reviewed the egg puns and decided you don't deserve any of them. That's how much I care."
- "May your eggs take the dye better than your fingers do."`,
    },
    {
      heading: 'For someone having a hard Easter',
      content: `A holiday about new life can be painful after a death or during an illness. Choose a quiet card and skip the exclamation points. Don't use the Easter story to explain their loss, even if you share their faith. It's enough to say you're thinking of them.

- **After a loss:** "I know someone very dear is missing from your Easter. I'm remembering them with you."
- **After a loss, for a believer:** "If the alleluias are hard to sing this year, that's all right. I'm praying for you."
- **During an illness:** "I'm sorry you're spending Easter unwell. Wishing you a comfortable day and a good night's sleep."
- **For someone alone:** "You're on my mind this Easter. If you'd like some company, in person or by phone, I'd like that, too."
- **When you don't know what to say:** "Just a card to tell you that you're loved, at Easter and after it."`,
    },
    {
      heading: 'How to sign it and when to mail it',
      content: `Close with "Love" for family, "Easter blessings" or "In Christ" for a fellow believer, and "Warmly" for everyone else. Let children sign their own names.

Mail the card about a week ahead, since there's no regular delivery on Sunday and some countries have none on Good Friday. If you miss the day, send it anyway. In many churches the Easter season lasts fifty days.

Our Easter page has this year's date and {count:/easter} more [Easter messages](/easter), most of them short enough to text.`,
    },
  ],
} satisfies Article;
