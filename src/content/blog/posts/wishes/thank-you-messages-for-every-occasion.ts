/*
 * Defines the thank-you post as static content: a summary record for showing the post in a list,
 * and a default export with the full article. The article starts with a three-step recipe for a
 * note, then applies it occasion by occasion, from gifts and money to work, loss and late replies.
 * The two exports do not refer to each other, so the title, the promised occasions and the message
 * text agree only as long as they are edited together. Loading the module has no side effects,
 * since it just builds these objects.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * Unlike the other two posts, which are filed under Inspiration, this one has the category
 * Etiquette, so it would not turn up in a filter on theirs. The value is matched as text, which
 * makes spelling and capitals part of its meaning. The description is in double quotes because of
 * the apostrophe in its last words, and the excerpt can stay in single quotes because it has none;
 * adding a contraction there means switching quotes or escaping. The excerpt also sums up the
 * three-step recipe of the first section, so a change to those steps should reach it too.
 */
export const summary: PostSummary = {
  order: 6,
  title: '{count} Thank You Messages for Every Occasion',
  metaDescription:
    "What to write in a thank-you note: {count} messages for gifts, money, help, teachers, coworkers, hosts, interviews and sympathy, and what to say when you're late.",
  excerpt:
    'Name what they did, say what difference it made, and close warmly. Here are {count} thank-you messages that do that, sorted by occasion.',
  category: 'Etiquette',
  publishedAt: '2026-03-08',
  updatedAt: '2026-10-05',
  readTime: '10 min read',
};

/**
 * The first section depends on its numbering: the paragraph after the list speaks of the second
 * step, meaning item 2, how the gift was used, so reordering the items would make that sentence
 * point at the wrong advice. It also explains the square brackets used further down, such as
 * [gift], [dish] and [role], and should stay ahead of them. Numbered lines here are instructions,
 * while dashed bullets hold the samples. A bold label before a quote limits a message to one
 * situation, and unlabelled ones fit the whole section. The final bullet differs by holding two
 * closings, one for family and one for work.
 */
export default {
  metaTitle: '{count} Thank You Messages for Every Occasion | Tivalune',
  sections: [
    {
      heading: 'What to write in a thank-you note',
      content: `Three sentences are enough:

1. Thank them for the gift or the favor by name.
2. Say how you've used it, or what it made easier.
3. End with a word about them.

Most notes skip the second step, and it's the one that tells the giver their effort was worth it. Where a message below has square brackets, fill in your own detail.`,
    },
    {
      heading: 'Short thank-you messages',
      content: `These suit a text or a gift tag. Send one the same day, even if a card will follow.

- "Thank you! That was so thoughtful of you."
- "I noticed what you did, and I appreciate it."
- "You turned my whole day around. Thanks!"
- "With sincere thanks for your kindness."`,
    },
    {
      heading: 'For a gift',
      content: `Name the gift so they know it arrived and that you know who sent it. If it isn't to your taste, thank them for the trouble they took. You don't have to say you love it.

- "Thank you for the [gift]! I've already put it to use."
- "How did you know? The [gift] is exactly what I would have picked."
- "It was very kind of you to think of me. Thank you for the beautiful present."
- **Something handmade:** "I keep thinking about the hours that went into this. Nobody else in the world has one, and it means a great deal that you made it for me."
- **Not your taste:** "Thank you for the [gift], and for taking the time to choose something for me."`,
    },
    {
      heading: 'For money or a gift card',
      content: `You can leave out the amount. Tell them what it's going toward, since they didn't get the fun of picking it.

- "Thank you for your generous gift. It's going straight toward [goal]."
- "Thanks for the gift card! I'm having a great time deciding."
- "Your help came just when I needed it, and you gave it without making me feel awkward. I'm grateful for both."
- **For a graduation check:** "Thank you for the graduation money. It's good to start out knowing you're behind me."
- **For a donation:** "Thank you for giving to a cause that matters so much to me."`,
    },
    {
      heading: 'For birthday wishes',
      content: `One public post will do for public wishes. Anyone who called or sent a card should get a reply of their own.

- "Thanks, everyone! I read every birthday message and smiled at each one."
- "Thank you for your kind birthday greetings. I was touched to be remembered."
- "Thanks for coming out to celebrate with me. I looked around at one point and felt very lucky."
- "Thank you for the birthday fuss. I said I didn't want any, and I was wrong."`,
    },
    {
      heading: 'For wedding and baby gifts',
      content: `Keep a list as you open things, and write a few notes a day. The usual guideline for wedding gifts is within three months. New parents can take the time they need.

- "Thank you for the [gift] and for being there to see us get married. We loved having you."
- "We are deeply grateful for your generous wedding gift and your good wishes for our marriage."
- **If they couldn't come:** "We missed you at the wedding, and it was so sweet of you to send the [gift]. We can't wait to show you the pictures."
- **After a shower:** "Thank you for the [gift]. We feel a little more ready because of you."
- **After the birth:** "The baby can't hold a pen yet, so I've been asked to pass along a big thank-you for the [gift]."`,
    },
    {
      heading: 'For help or a favor',
      content: `People tend to wave off their own help. Tell them what it saved you.

- "I was stuck, and now I'm not. Thank you!"
- "You gave up your own free time to deal with my problem and acted like it was nothing. It was a lot. Please let me return the favor."
- **After a move:** "Thank you for carrying all those boxes and never once asking why I own so much."
- **For watching a pet:** "I could relax while I was away because I knew who was in charge. Thanks for taking such good care of [name]."`,
    },
    {
      heading: 'For a host',
      content: `Write the next day, or as soon as you're home. Mention one thing you enjoyed.

- "What a good evening! Thank you for having us."
- "Thank you for dinner. I'm still thinking about the [dish]."
- "Having a houseguest is work, though you never let it show. Thank you for a comfortable stay and such good company."
- "Thank you for your gracious hospitality. It was a pleasure to be in your home."
- "Thanks for including me in your family's holiday. I never felt like the extra chair."`,
    },
    {
      heading: 'For friends and family',
      content: `You don't need an occasion for these. If one might alarm them out of the blue, add that everything's fine.

- "Thank you for listening to the long version."
- "Mom and Dad, I've had so much from you that I forget to say thanks for any of it. Thank you."
- "You kept checking on me when I wasn't good at answering. That got me through more days than you know."
- **For a partner:** "A lot of things in our life go smoothly because you quietly take care of them. I see it, and I love you for it."`,
    },
    {
      heading: 'For a teacher, coach or mentor',
      content: `Teachers often don't find out what stuck. Tell them, even years later, and say which class and year you were in.

- "Thank you for explaining it one more time, every time."
- **From a parent:** "Our child feels safe and capable in your classroom. We couldn't have asked for more from this year."
- **For a coach:** "Thanks, Coach, for expecting more from me than I did."
- **For a mentor:** "Your advice has shaped how I work, and I find myself passing it on. Thank you for investing your time in me."
- **Years later:** "It's taken me until now to understand how much your class did for me. I left it believing I could learn hard things, and I've relied on that ever since. Thank you."`,
    },
    {
      heading: 'For coworkers, bosses and clients',
      content: `Say exactly what the person did. If it went beyond their job, copy their manager so the credit goes where it can help them.

- "Thanks for catching that before it went out!"
- "Thank you for covering for me. I came back to find everything in order."
- **For your boss:** "I appreciate your backing me on this. It made it much easier to do the job well."
- **For your team:** "That was a demanding stretch, and you handled it with skill and good humor. Thank you, all of you."
- **For a client:** "Thank you for trusting us with your business. We look forward to our next project together."`,
    },
    {
      heading: 'After an interview or a referral',
      content: `Email within a day and keep it brief. Thank anyone who recommended you, whether or not you get the job.

- "Thank you for meeting with me about the [role] position. You gave me a clear picture of the job, and it's one I would very much like to do."
- "I appreciate your time today. Please let me know if there's anything else I can send you."
- **For a reference:** "Thank you for putting your name behind mine. I'll let you know how it turns out."
- **For an introduction:** "Thanks for connecting me with [name]. That was a generous thing to do."
- **After a no:** "Thank you for letting me know your decision. I enjoyed meeting the team and would welcome being considered in the future."`,
    },
    {
      heading: 'After a loss or an illness',
      content: `There's no deadline for these, and a relative or friend can write them for you. One sentence is plenty.

- "Our family is grateful for your kindness and sympathy at this sad time."
- "Thank you for coming to the service. It was a comfort to see you there."
- "Thank you for writing down your memories of [name]. We'll keep your letter."
- "You took care of things I couldn't even think about. I won't forget it."
- **For nurses and caregivers:** "Thank you for treating me so gently when I was sick and frightened."`,
    },
    {
      heading: "When you're late, and how to sign off",
      content: `Send it anyway. Mention the delay once, then write the note you would have written on time.

- "This note is overdue, but I've been grateful since the day your gift arrived."
- "I'm sorry it's taken me so long to say thank you. Your help made a real difference."
- "I've thanked you many times in my head, and it occurs to me you couldn't hear it. Thank you!"
- "Please forgive my late reply, and accept my warmest thanks for your generosity."
- **To sign off:** "With love and thanks" for family, or at work "With appreciation"

Mail a handwritten card for wedding gifts and big favors. For nearly everything else, a text or an email is fine.`,
    },
  ],
} satisfies Article;
