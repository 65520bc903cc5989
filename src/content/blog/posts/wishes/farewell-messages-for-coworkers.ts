/*
 * Contains an article of goodbye messages for the workplace, made up of a listing record and the
 * article body, both fixed data. The sections first follow who is being written to, from a
 * whole-team card to a close friend, a boss and an employee, and then the circumstances: humor, a
 * layoff, the writer's own departure and contact afterward. Later advice builds on earlier
 * sections, for example by telling a close friend to sign the group card first and send a private
 * note as well. Reordering the array therefore changes how the advice reads, even though the code
 * would still compile.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * All three descriptive strings contain {count}, so the same number is meant to read naturally at
 * the start of a title and in the middle of a sentence ("Here are {count} farewell messages"). The
 * description mentions the group card, a layoff and the writer's own last day, and each has a
 * matching section below, so rename or remove them together. This record is typed by annotation,
 * which gives the variable the declared PostSummary type, whereas the article below is checked by
 * satisfies and keeps the type inferred from its literal. publishedAt and updatedAt are separate
 * strings; editing one leaves the other as it was.
 */
export const summary: PostSummary = {
  order: 11,
  title: '{count} Farewell Messages for Coworkers',
  metaDescription:
    '{count} goodbye messages for a coworker, boss or employee, including lines for the group card, words after a layoff and notes for your own last day.',
  excerpt:
    'Thank them for one thing and wish them well. Here are {count} farewell messages for the group card, a private note or your own last day.',
  category: 'Etiquette',
  publishedAt: '2026-03-08',
  updatedAt: '2026-03-08',
  readTime: '8 min read',
};

/**
 * Seven lists of six and a last one of four give 46 messages; the opening section has none. Labels
 * may repeat inside a list, as "After a layoff" does three times, so a label doesn't identify a
 * single message. The blanks [date], [email], [company] and [name] are left for the reader, and
 * Markdown prints them as typed while no link definition uses those words. Keep a space or
 * punctuation between two of them, because [name][date] with nothing between is reference-link
 * syntax. The word résumé has accented letters, so the file must stay in UTF-8. The closing
 * sentence has two links, and just the first carries a {count:...} token.
 */
export default {
  metaTitle: '{count} Farewell Messages for Coworkers: What to Write | Tivalune',
  sections: [
    {
      heading: 'What to write when a coworker leaves',
      content: `Say what you appreciated about working with them, then wish them luck. If you'd like to stay in touch, add a personal email address or phone number, because their work account is about to close.

Find out whether leaving was their choice before you write congratulations. And assume that everyone will read the group card, so keep complaints about the company out of it, along with any news they haven't shared themselves.`,
    },
    {
      heading: 'Short lines for the group card',
      content: `These fit in a corner of the card, and they work even if you didn't know the person well.

- "Great working with you. All the best!"
- "Wishing you every success in your new position."
- "Thanks for always being so friendly. Good luck out there!"
- "Sorry to see you go, and excited to see what you do."
- "I wish our projects had overlapped more. Take care!"
- "With kind regards and best wishes for the future."`,
    },
    {
      heading: 'For a close work friend',
      content: `Sign the card like everyone else, then send this one privately. If you want the friendship to last, suggest a date before their last day.

- "Your last day is going to be my least favorite one here. I'll miss you so much."
- "Who am I supposed to look at when someone says that thing in a meeting?"
- "You talked me through my worst days here and were the first to cheer on the good ones. I know this is the right move, and I'm happy for you. I just need about a week to sulk."
- "Now we get to find out what we talk about besides work. I can't wait."
- "Goodbye to my coworker. My friend I'm keeping."
- "Thank you for your friendship over these years. I wish you nothing but happiness."`,
    },
    {
      heading: 'For a boss or mentor',
      content: `Name something they taught you or made possible. Managers hear a lot about problems, and may have no idea which of their efforts helped.

- "Thank you for passing along the credit and absorbing the pressure. I noticed both."
- "I'm better at this job than when we met, and much of that is your doing."
- "It has been a privilege to work under your direction. I wish you continued success."
- "You made it safe to say I didn't know something. I'll try to do that for others. Best of luck in the new role."
- "Thanks for taking a chance on me. I'd work for you again in a heartbeat."
- **From the team:** "Thank you for leading us with patience and good sense. We'll all miss you."`,
    },
    {
      heading: 'For someone you manage',
      content: `Don't make them feel guilty for going. Offer a reference only if you can give a strong one, and if you can, put the offer in writing.

- "You're ready for this, much as I'd love to keep you. Congratulations."
- "Thank you for your excellent work. Please list me as a reference anytime."
- "Watching you grow into this role has been one of the best parts of mine. You leave the team stronger than you found it, and you go with my full support."
- "On behalf of the department, thank you for your many contributions. We wish you well."
- **An intern:** "You did real work here and did it well. Let us know where you land!"
- **Changing teams:** "I'm pleased the company gets to keep you, even if we don't. Come by and say hello."`,
    },
    {
      heading: 'Funny farewell messages',
      content: `Use these when the person is happy to be leaving and you already joke with each other. Calling someone a traitor or a quitter reads more harshly on paper than it sounds.

- "I've reviewed your resignation and have a few suggested edits, mainly deleting it."
- "Good luck! May your new coworkers be very nice and slightly less fun than us."
- "I look forward to finding your name in old documents and sighing."
- "Congratulations on the only real way to reach inbox zero."
- "I was going to write something moving, but you're the one I'd have asked to proofread it."
- "Farewell! I'm about to learn what you did all day, and I'm scared."`,
    },
    {
      heading: 'After a layoff, or when they leave for personal reasons',
      content: `Write soon, and privately. Don't call it an opportunity or guess at the reasons. An introduction or a recommendation is useful if you're able to give one.

- **After a layoff:** "I'm so sorry. You did good work here, and I'll say so to anyone who asks."
- **After a layoff:** "I hate that we didn't get to say goodbye. Whenever you're ready, I'd be happy to write a recommendation or look over your résumé."
- **After a layoff:** "I was very sorry to hear the news. I have valued you as a colleague and hope we'll stay in contact."
- **For family or health:** "You'll be missed here. I'm wishing you and the people you love all the best."
- **Moving away:** "Safe travels! I hope the new place feels like home in no time."
- **A contract ending:** "You felt like part of the team from your first week. I'd love to work together again."`,
    },
    {
      heading: "When you're the one leaving",
      content: `Send your note a day or two before you go so that people have time to answer. Include your last day, who's taking over and how to reach you.

- **To everyone:** "My last day is [date]. Thank you all for making this such a good place to work. You can reach me at [email], and I hope you will."
- **To your team:** "Deciding to go was hard, and you're the reason. I'm proud of what we did together."
- **To your boss:** "Thank you for your guidance and for the opportunities you gave me. I'll put them to good use."
- **To a client:** "I will be leaving [company] on [date], and [name] will be your contact from then on. It has been a pleasure working with you."
- **In the team chat:** "Signing off for the last time. Thanks for everything, all of you!"
- **After a job you didn't love:** "Today is my final day here. I appreciate the help I've had and wish everyone well."`,
    },
    {
      heading: 'Keeping in touch afterward',
      content: `The first weeks in a new job can be lonely. Make a note of their start date and send one of these.

- **On their first day:** "Happy first day! Your old team is rooting for you."
- **After a month:** "How's the new job treating you? Your name comes up here all the time, always fondly."
- **Much later:** "I used something you taught me today and thought I'd say thanks. How have you been?"
- **To meet up:** "I miss our talks. Are you free to catch up sometime this month?"

We have [{count:/farewell-messages} more farewell messages](/farewell-messages), and separate [retirement wishes](/blog/retirement-wishes-messages) for someone who's finishing a career.`,
    },
  ],
} satisfies Article;
