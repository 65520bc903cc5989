/*
 * Holds the graduation wishes post as plain data, split into two exports. The named one is a small
 * record for listing the post, and the default one is the article body, so a listing can read the
 * first without touching the text of the second. No functions run here and nothing is computed:
 * the module evaluates to two object literals. The type-only import is erased when compiled, so it
 * adds no runtime dependency on the types module. Strings in both exports carry curly-brace tokens
 * in place of numbers, which ties them to the same substitution step before a reader sees them.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The {count} token is literal text. These are ordinary quoted strings, and even in a backtick
 * string only a dollar sign before the brace would interpolate. It stands in the title,
 * description and excerpt, so keep the spelling identical in each; a variant such as {Count} would
 * be a different piece of text. The excerpt uses double quotes because it contains apostrophes,
 * which would end a single-quoted string. The reading time is typed by hand and does not follow
 * the length of the sections, so revise it after a large edit. The PostSummary annotation makes a
 * missing or misspelt field a compile error.
 */
export const summary: PostSummary = {
  order: 8,
  title: '{count} Graduation Messages and Wishes for Every Graduate',
  metaDescription:
    'What to write in a graduation card: {count} messages for kindergarten, high school, college, graduate school and trade programs, from proud to funny.',
  excerpt:
    "Congratulate them on the work, say what you admire, and don't ask what's next. Here are {count} ways to do it, from kindergarten to a doctorate.",
  category: 'Inspiration',
  publishedAt: '2026-03-08',
  updatedAt: '2026-03-08',
  readTime: '9 min read',
};

/**
 * Sections read in array order, from general advice through school stages to givers, jokes and
 * gifts. Each content string is Markdown in a backtick literal, which keeps line breaks and
 * leading spaces exactly, so the text sits at the left margin; four spaces of indent could turn a
 * paragraph into a code block. The blank line before the closing paragraph matters too, since
 * without it Markdown would fold that sentence into the last bullet. There, {count:/graduation}
 * names a path, unlike the bare {count}, and repeats the link's target, so a changed path must be
 * changed in both places.
 */
export default {
  metaTitle: '{count} Graduation Messages and Wishes | Tivalune',
  sections: [
    {
      heading: 'What to write in a graduation card',
      content: `Say congratulations, name something the graduate did to get here, and add a wish for the future. Effort is the safest thing to praise, because it's true of the student who barely passed as well as the one giving the speech.

Don't ask about their plans. They've been answering that question for months, and some don't have an answer yet. Give advice only if you can keep it to one sentence.

If you're enclosing money, mention it briefly at the end and let them decide what it's for. Try to have the card arrive within a week or two of the ceremony. An announcement in the mail doesn't oblige you to send a gift.`,
    },
    {
      heading: 'For kindergarten, elementary and middle school',
      content: `Print clearly, and use words they can read on their own. A child who's changing schools may be more nervous than proud, so a little reassurance helps.

- **Kindergarten:** "You did it! You learned so much this year. Next stop, first grade!"
- **Kindergarten:** "Hooray for you, graduate! I am very, very proud."
- **Elementary school:** "Think of all the things you can do now that you couldn't on your first day. You learned every one of them. Way to go!"
- **Elementary school:** "Congratulations! Keep asking questions. You ask really good ones."
- **Middle school:** "Middle school isn't easy, and you made it through as yourself. Everyone's new on the first day of high school, so you'll be in good company."`,
    },
    {
      heading: 'For high school',
      content: `Not every graduate is headed to college. Unless you know their plans, pick a message that fits a job, the military or a year off just as well.

- "Congratulations on your high school graduation! Wishing you success and happiness in all you do."
- "That diploma stands for a lot of early mornings. Well done."
- "You don't need your whole life worked out by the end of the summer. Pick something that interests you, give it an honest try, and change course if you need to. For today, just enjoy being finished."
- "It's been a treat to watch you grow up. Happy graduation!"
- **Off to college:** "Congratulations! Go to office hours, say yes to invitations, and call home when you feel like it."
- **Starting work:** "You're dependable and you learn fast. That will count everywhere you go. Congratulations, graduate."`,
    },
    {
      heading: 'For college',
      content: `The months after college can be unsettled, especially when friends have offers and they don't. Keep your message on what they've finished.

- "You have a degree! Nobody can ever make you give it back."
- "Please accept my warmest congratulations on the completion of your degree."
- "No one was making you go to class, and you saw it through anyway. That says a lot about you. Congratulations."
- "Happy graduation! May you find work you care about and people you like doing it with."
- **First in the family:** "You did this without anyone at home who could tell you how it works. Now the rest of the family has someone to ask. We're so proud."
- **Job hunting:** "Whatever comes next can take its time. What you've already done deserves a celebration."`,
    },
    {
      heading: 'For graduate school, trade school and returning students',
      content: `These graduates often studied around a job or a family. Recognize what it cost, and get the credential right. If there's a new title, put it on the envelope.

- **A master's degree:** "You knew exactly how much work school was and went back for more. Congratulations on your master's!"
- **A doctorate:** "Congratulations, Doctor. The world knows something it didn't before, thanks to you."
- **Nursing or medicine:** "People will meet you on some of their hardest days, and they'll be in good hands. Congratulations."
- **A trade program:** "You've earned a skill that people need and few can do well. Congratulations on finishing!"
- **A returning student:** "You fit a whole education into a life that was already full. I admire that more than I can say."
- **A GED:** "You decided to finish, and you finished. I'm proud to know you."`,
    },
    {
      heading: 'From parents and grandparents',
      content: `This is the card most likely to be kept, so take a little longer over it. Make it clear that your love doesn't depend on the diploma, and go easy on how much you'll miss them.

- "We saw the nights you wanted to quit, so we know what today took. We were proud of you on those nights, too. Congratulations, sweetheart."
- "To our daughter on her graduation day, with all our love and pride."
- "Son, I trust you to make a good life. Call me for anything, including no reason."
- "I'll be the one clapping too long. Happy graduation!"
- **From a grandparent:** "I've been bragging about you since the day you were born, and now I have paperwork. Congratulations, my dear."
- **Religious:** "May God guide your steps and bless the work you go on to do. We thank Him for you today."`,
    },
    {
      heading: 'Funny graduation messages',
      content: `Joke about school and the ceremony. Stay away from grades, loans and the job market, which may be real worries.

- "All those years of study, and the final test is walking across a stage in a robe."
- "Congratulations! You can finally read something that won't be on a test."
- "You've completed your last group project. From here on they're called meetings."
- "I always knew you'd graduate. I'd like that noted in any speeches."
- "Happy graduation! This card is the last of your assigned reading."`,
    },
    {
      heading: 'Short wishes for a text or a gift tag',
      content: `A single line is right for a neighbor's child, a coworker or a comment under a photo. Add the graduate's name and it's complete.

- "Hats off to you, graduate!"
- "Hard earned and well deserved. Congrats!"
- "Best wishes on your graduation day and beyond."
- "Diploma: done. So happy for you!"
- "Cheering for you today and for whatever's next."`,
    },
    {
      heading: "With a gift, or when you can't be there",
      content: `Tickets are often limited, so there's no need for a long apology if you miss the ceremony. A message that morning lets them know you remembered.

- **With money:** "Here's a little something for getting started. Spend it sensibly or don't. Congratulations!"
- **With a book:** "This one meant a lot to me, and there's no quiz. Happy graduation."
- **From far away:** "I can't be in the audience, but I'll be thinking of you when they call your name."
- **From a teacher:** "It was a privilege to have you in my class. I wish you every success and would love to hear where life takes you."
- **Sent late:** "The gown's put away by now, but I'm every bit as impressed. Congratulations, graduate!"

Our [graduation page](/graduation) has {count:/graduation} more messages to choose from.`,
    },
  ],
} satisfies Article;
