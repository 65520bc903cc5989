/*
 * Holds a sympathy card article as data: a summary for listing the post and a body made of
 * Markdown sections. The body starts with a three-step pattern, gives messages grouped by who has
 * died and by faith, then turns to phrases to avoid and to writing again later. Array order is
 * reading order, so moving a section changes that path. The religious section sends readers who
 * are unsure of someone's beliefs to "another section", which works because the neutral messages
 * come with it in the same body.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The excerpt and the body make the same promise. "Three sentences are enough" matches the
 * numbered list in the first section, which has exactly three steps, so adding a fourth step there
 * means rewording this line. The excerpt has no `{count}`, while title and metaDescription do, so
 * code that fills in the token has to accept strings without one. `readTime` is a fixed string
 * that nothing here derives from the text, and it needs a fresh look when sections are added or
 * cut.
 */
export const summary: PostSummary = {
  order: 4,
  title: 'What to Write in a Sympathy Card: {count} Messages',
  metaDescription:
    'What to write in a sympathy card, with {count} messages for the loss of a parent, partner, child, friend or pet, and the phrases to leave out.',
  excerpt:
    "Say that you're sorry, use the name of the person who died, and ask for nothing in return. Three sentences are enough.",
  category: 'Etiquette',
  publishedAt: '2026-03-07',
  updatedAt: '2026-03-07',
  readTime: '8 min read',
};

/**
 * `related` holds bare slugs, without a path or extension, so renaming one of those posts means
 * changing the entry here too. Bullets are not all messages. Seven sections offer them, 6 + 5 + 4
 * + 4 + 5 + 4 + 2 = 30, while the five under "What not to write" are things to leave out, so a
 * tally of every bullet would give 35. The markup tells them apart: a message puts its quotation
 * after a bold label or has no label, whereas a phrase to avoid is quoted inside the bold text.
 * Keep that pattern when adding lines.
 */
export default {
  metaTitle: 'What to Write in a Sympathy Card: {count} Messages | Tivalune',
  related: [
    'thank-you-messages-for-every-occasion',
    'how-to-never-forget-a-birthday-again',
    'is-it-rude-to-forget-a-birthday',
  ],
  sections: [
    {
      heading: 'What to write, in three sentences',
      content: `A sympathy card doesn't have to make anyone feel better. It only has to tell them that you know what happened and that you care. If you've been putting it off, start here:

1. Say that you're sorry, and name the person who died.
2. Say one thing you remember about them. If you never met, say what you know they meant to your reader.
3. Close with your love, or with one offer of help that you can keep.

Write by hand if you can, and check the spelling of every name. Send the card when you hear the news. If weeks have already passed, send it anyway.`,
    },
    {
      heading: "Short messages, and when you didn't know them",
      content: `When the card has a printed verse, or the whole office is signing it, one line will do. Add your last name, since the person who opens the mail may not know you.

- "Please accept my sincere sympathy on the death of [name]."
- "This is such sad news. My heart is with you and your family."
- "I never met [name], but I care about you, and I'm very sorry."
- "All of us who work with you send our condolences. You're in our thoughts every day."
- "I've started this card several times. What I want you to know is that I'm sorry and I love you."
- **Above your signature:** "With heartfelt sympathy" or "With love to you all"`,
    },
    {
      heading: 'For the loss of a parent',
      content: `Don't mention the parent's age as a comfort. A long life doesn't make it easy to lose a mother or father. If you aren't sure the two were close, write about your friend and leave out the praise.

- "I'm so sorry your mom has died. Whenever you'd like to tell me about her, I'd like to listen."
- "Your father was always kind to me, and I'll remember him for it. My sympathy to the whole family."
- "You've never known the world without your dad in it. I'm thinking of you as you get through these first days."
- **After a long illness:** "You looked after your mother with such care, for so long. I'm sorry she's gone. Please let us look after you a little now."
- **When they weren't close:** "I heard about your father. However this is for you, you won't have to explain it to me."`,
    },
    {
      heading: 'For the loss of a husband, wife or partner',
      content: `Someone who's lost a partner has also lost the way their days went. Say nothing about the future except that you'll be in it. Write to an unmarried partner just as you would to a spouse, and address the envelope with the name they've been using.

- "It was plain to everyone how much [name] loved you. I am so very sorry."
- "With deepest sympathy on the loss of your wife. It was a privilege to know her."
- "I can't take in that [name] is gone, and I know that what I feel is only a small part of what you do. I'll keep in touch. Answer when you want to, and don't when you don't."
- "I'm so sorry about your husband. If the house gets too quiet, call me. We don't have to talk about anything."`,
    },
    {
      heading: 'For the loss of a child or a pregnancy',
      content: `This is the hardest card to write, so keep it simple. Use the child's name, and write to each parent. After a miscarriage or stillbirth, use the words the parents use, and write only if they've shared the news with you. Don't mention other children or trying again.

- "We are heartbroken for you. [Name] is so loved and will never be forgotten."
- "Nothing I can write is enough for the loss of your son. I'm so sorry, and I'm here."
- "Your daughter mattered to so many of us. I'll remember her with you for as long as I live."
- **After a pregnancy loss:** "I'm so sorry about your baby. I know how much love was already there. Please don't feel you have to answer this."`,
    },
    {
      heading: 'For a sibling, grandparent, friend or pet',
      content: `Most cards go to the spouse or the parents. A brother, a grandchild or a best friend may get none, so write to them separately.

- "I'm so sorry you've lost your sister. I know you're thinking of the rest of the family. This card is for you."
- "Sending you my love as you grieve for your brother. I wish you'd had many more years together."
- "I know how dear your grandmother was to you. Please accept my sympathy, and share it with your family."
- "[Name] had a true friend in you. I'm sorry for all that you're missing."
- **For a pet:** "[Name] was safe and loved with you. I'm so sorry you had to say goodbye."`,
    },
    {
      heading: 'Religious messages',
      content: `Go by the faith of the person who'll read the card. If you don't know what they believe, choose a message from another section.

- **Christian:** "Blessed are they that mourn: for they shall be comforted (Matthew 5:4). You and your family are in my prayers."
- **Jewish:** "May [name]'s memory be a blessing, and may you be comforted among all who mourn."
- **Muslim:** "To Allah we belong, and to Him we return. May He have mercy on [name] and grant your family patience."
- **For someone who prays:** "I'm asking God to stay close to you, today and through the months ahead."`,
    },
    {
      heading: 'What not to write',
      content: `Most hurtful lines are attempts to make the loss smaller. Leave these out:

- **Anything that starts with "at least."** It asks a grieving person to be grateful.
- **"Everything happens for a reason."** They may come to believe that, but it isn't yours to say.
- **"I know how you feel."** Even if you've had the same loss, keep this card about theirs.
- **"Stay strong."** It can sound like a request to hide how they are.
- **Questions about how it happened.** After a suicide, an overdose or an accident, write the same loving card you'd write after any death, and make it about the person's life.

You don't need to avoid the word "died," or the person's name. You won't be reminding anyone of something they'd forgotten.`,
    },
    {
      heading: 'Offering help, and writing again later',
      content: `"Let me know if you need anything" leaves the asking to someone who's exhausted. Name one thing you can do, and make it easy to turn down. Then write again in a month or two, and on the first birthday or anniversary, when few other people will.

- **An offer:** "I'd like to take care of [task] for you. I'll check with you next week, and it's fine to say no."
- **Months later:** "Some time has passed, but I don't imagine you miss [name] any less. I'm thinking of you today."

If none of these fits, there are more [condolence messages](/condolence-messages), and advice on [what to say when someone dies](/templates/what-to-say-when-someone-dies).`,
    },
  ],
} satisfies Article;
