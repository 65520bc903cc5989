/*
 * Provides the housewarming card post as data, with no logic of its own. The summary feeds the
 * list that blogPosts.ts builds on loading, and the default export carries the text that
 * loadArticle fetches separately, so long passages belong in the sections and not in the summary.
 * Most sections pair a paragraph of advice with a block of bullets, and the blank line between
 * them is needed: without it, readContentBlock would see a single block and return the advice as
 * the lead of the bullets. The first and last sections are paragraphs only.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The category decides which posts are suggested together, and the folder plays no part: this post
 * sits in cards beside two 'Guides' posts but is 'Etiquette', so relatedBlogPosts doesn't treat
 * them as alike. The list is sorted by publishedAt, so changing updatedAt alone doesn't move the
 * post. The excerpt has no {count}, and fillCountPlaceholders returns such text unchanged. The
 * title and metaDescription do have one, so write the words around it to suit whatever number is
 * filled in, and don't type the number by hand, or it will go stale when a message is added.
 */
export const summary: PostSummary = {
  order: 28,
  title: 'What to Write in a Housewarming Card: {count} Messages',
  metaDescription:
    '{count} housewarming card messages for a first home, a new apartment, friends, family, neighbors and clients, with notes to go with a gift.',
  excerpt:
    "Congratulate them on the move and wish them something good for the life they'll have there. Two sentences will do it.",
  category: 'Etiquette',
  publishedAt: '2026-05-05',
  updatedAt: '2026-05-05',
  readTime: '8 min read',
};

/**
 * The sections hold 50 message lines, numbered 0 to 49. The key for each number is the whole
 * trimmed line, label included, so the two lines labeled "A neighbor" count separately because
 * their texts differ. The copied text leaves the label out: the line for a plant yields just
 * "Something to put down roots along with you." A label may have up to 60 characters between its
 * asterisks. Don't put double quotation marks inside a message, since quotedMessageText would then
 * return nothing and the line would lose its number. Headings should differ too, because
 * headingAnchorId gives equal headings the same id.
 */
export default {
  metaTitle: 'What to Write in a Housewarming Card: {count} Messages | Tivalune',
  sections: [
    {
      heading: 'The short answer',
      content: `Congratulate them, then make one wish for their life in the new place. If you've seen it, name something you liked, such as the light or the porch. If you haven't, say you're looking forward to it.

Address the card to everyone who lives there, children included. Bring it to the party, or mail it in the first month or two. The word "home" is right for a house, a condo or a rented room, so use it whenever you aren't sure.`,
    },
    {
      heading: 'Short housewarming messages',
      content: `These work for anyone, whether they've bought or rented.

- "Happy new home! May you love it more every year."
- "Wishing you health and happiness under your new roof."
- "New keys, new view, same wonderful you. Congratulations!"
- "Here's to settling in and staying a good long while."
- "Thank you for inviting us in. It feels like you already."
- "May this be a place you're always glad to get back to."
- "Congratulations on the move, and welcome home at last."`,
    },
    {
      heading: 'For a first home',
      content: `A first home can take years of saving, and the new owners may be as nervous as they are proud. Praise the effort, and keep quiet about interest rates.

- "You saved, you searched, you signed about a hundred times, and it's yours. Congratulations!"
- "Homeowner! That's a good word on you."
- "Go ahead and put a nail in any wall you like. You've earned it."
- "I know how many things you said no to so that you could say yes to this house. I'm proud of you. Take your time making it yours, and enjoy it while it's unfinished, too."
- "Warmest congratulations on the purchase of your first home. May it bring you security and joy."
- **A couple:** "Your first house together! May you both be very happy in it, and agree on most of the paint."`,
    },
    {
      heading: 'For a new apartment',
      content: `Treat a rental as a real home. Calling it a stepping stone or a starter place suggests that it doesn't count.

- "Congratulations on the apartment! Wishing you thick walls and strong water pressure."
- "A place of your own, where everything stays just where you left it. Enjoy!"
- "I can't wait to see what you do with your new apartment."
- "Best wishes in your new building and your new neighborhood."
- **Moving in together:** "One address for the two of you! May you love coming home to each other."`,
    },
    {
      heading: 'For close friends and family',
      content: `With people you love, write about them more than the property. Offer help only if you mean it, and name the job.

- "I've felt welcome in every place you've ever lived, so I know it was never the building."
- "It makes me happy to picture you there, safe and settled."
- "Someday we'll be telling stories that happened in these rooms. I'm looking forward to every one."
- "Save the worst box for me. I mean it. I'll come help."
- **A son or daughter:** "We're so proud to see you in a home of your own. You'll always have one with us, too."
- **A sibling:** "You've come a long way from the room you wouldn't let me into. Congratulations on the new place!"
- **Parents:** "It's a new address, but if you're there, I'll be calling it home."`,
    },
    {
      heading: 'For neighbors, coworkers and clients',
      content: `To a new neighbor, add your house or apartment number and a way to reach you. To a client, send only good wishes. A request for referrals turns the card into an ad.

- **A neighbor:** "Welcome to the street! We're at number [number]. Knock anytime, even if it's only to ask about trash day."
- **A neighbor:** "Hello from next door. We're pleased you're here and look forward to meeting you once you've caught your breath."
- **A coworker:** "Congratulations on your new place, from all of us at work. Happy unpacking!"
- **A boss:** "Wishing you and your family every comfort in your new home."
- **A client:** "It was a privilege to help you find your home. I wish you many good years in it."
- **Formal:** "Please accept our congratulations on your new residence, and our thanks for your kind hospitality."`,
    },
    {
      heading: 'Funny housewarming messages',
      content: `Moving is the joke. Their taste, the price and the state of the house are off limits.

- "May every screw left over from the furniture turn out to be a spare."
- "Congratulations! I'm ready to help now that all the heavy things are inside."
- "Wishing you many happy years, and only three trips to the hardware store per project."
- "The scissors are in one of the boxes. Good luck."
- "I was told this is a housewarming, so I've brought my body heat."
- "Please stay here forever. I've already updated my contacts."
- "Congratulations on moving all your things from one place to a nicer place!"`,
    },
    {
      heading: 'Blessings, and notes to go with a gift',
      content: `Bread and salt are a traditional gift for a new home in many places, and a line explaining the custom makes a good card. With anything decorative, let them know they're free to exchange it.

- **A blessing:** "Peace to this house, to all who live in it and to all who come to its door."
- **Christian:** "Through wisdom is an house builded; and by understanding it is established (Proverbs 24:3). God bless your new home."
- **Bread and salt:** "Bread, so there's always enough at your table, and salt, so life here is never bland."
- **A plant:** "Something to put down roots along with you."
- **A candle:** "For the first evening when there's nothing left to unpack."
- **A gift card:** "For the thing you don't know you need yet. There's always one."`,
    },
    {
      heading: 'When the move is bittersweet',
      content: `People also move after a divorce, a death or a lost job. If you aren't sure they wanted to go, skip "congratulations" and wish them comfort.

- **Downsizing:** "May your new home hold everything you love best and leave you more time to enjoy it."
- **Starting over:** "It took a lot to get here. I hope this place is good to you."
- **After a loss:** "I know it was hard to leave the old house. I'm thinking of you as you settle in."
- **Far away:** "I miss having you nearby, but I want you to love it there. Tell me everything."
- **A new city:** "Wishing you a friendly face on your block and a favorite spot by the end of the month."
- **A senior community:** "Sending love to you at your new address. I'd like to come visit as soon as you feel ready."`,
    },
    {
      heading: 'Before you seal the envelope',
      content: `Take out anything about what they paid, the commute or the work the place needs. They've thought about all of it. Don't guess at what the spare room is for, either.

Check that you've written the new address, and update it in your contacts while it's in front of you. If you're bringing the card to a party, tape it to the gift, so they'll know whom to thank.

For other good news, see our [congratulations messages](/congratulations-messages). If you're the one who moved, here are [thank-you messages](/thank-you-messages) for everyone who carried a box.`,
    },
  ],
} satisfies Article;
