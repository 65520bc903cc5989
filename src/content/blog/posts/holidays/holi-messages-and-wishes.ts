/*
 * Builds a greetings article around the next occurrence of the festival. One lookup at load time
 * feeds three phrases, each with a wording for when no occurrence is found, and these are set into
 * the summary, the page title and several sections. Everything is computed before the exports are
 * created, so importers receive finished strings apart from the `{count}` markers, which remain to
 * be replaced.
 */
import { formatDateKey } from '#rules/dateLabels.ts';
import { nextHolidayOccurrence } from '../../../../utils/dates/holidayDates.ts';
import type { Article, PostSummary } from '../../post.ts';

/**
 * Looked up a single time, so the year, the day and the bonfire date all come from the same
 * occurrence and cannot contradict each other. An empty result is allowed for, and each of the
 * three constants below makes its own check.
 */
const holi = nextHolidayOccurrence('holi');
/**
 * Used in headlines and also inside messages, so both forms must work in a greeting. With a year
 * of 2027, "Happy ${name}!" becomes "Happy Holi 2027!", and without an occurrence it is simply
 * "Happy Holi!".
 */
const name = holi ? `Holi ${holi.year}` : 'Holi';
/**
 * Follows the words "falls on" in the excerpt and in the first section, where it is also set in
 * bold. The fallback therefore begins with "a day" and has no full stop, as the sentence around it
 * supplies one.
 */
const day = holi ? formatDateKey(holi.date, 'monthDay') : 'a day in late February or March';
/**
 * Completes the phrase "on the evening", which is why the word "of" belongs to the value and not
 * to the sentence. If the formatter gives "March 21", the text reads "on the evening of March 21";
 * with no occurrence it reads "on the evening before", which still points to the night ahead of
 * the festival. The date comes from its own field and is not worked out by subtracting a day.
 */
const bonfire = holi ? `of ${formatDateKey(holi.holikaDahan, 'monthDay')}` : 'before';

/**
 * The title mixes both kinds of placeholder: `${name}` is resolved here, and `{count}` survives as
 * text. For 2027 the exported title is "{count} Messages and Wishes for Holi 2027".
 * `metaDescription` is an ordinary quoted string, so a `${…}` added to it would be shown literally
 * unless the quotes become backticks.
 */
export const summary: PostSummary = {
  order: 20,
  title: `{count} Messages and Wishes for ${name}`,
  metaDescription:
    '{count} Holi messages and wishes for family, friends and coworkers, with greetings in Hindi, photo captions and what to say if Holi is new to you.',
  excerpt: `${name} falls on ${day}. Send your wishes early that morning, before everyone's hands are too colorful to hold a phone.`,
  category: 'Holidays',
  publishedAt: '2026-03-10',
  updatedAt: '2026-03-10',
  readTime: '8 min read',
};

/**
 * `foreign` groups the phrases in another script under a language code, here `hi` for Hindi. Each
 * listed phrase occurs in the sections with exactly the same characters, without the exclamation
 * mark that may follow it, whereas the Latin spelling "Holi hai" is not listed. When a Hindi
 * greeting is added or respelled in the text, update this list too, or the two will no longer
 * match. The opening section promises "three subjects" and then names spring, Prahlad's story, and
 * Radha and Krishna, so that number depends on the sentences after it.
 */
export default {
  metaTitle: `{count} Messages and Wishes for ${name} | Tivalune`,
  foreign: {
    hi: ['होली की हार्दिक शुभकामनाएँ', 'होली की शुभकामनाएँ', 'होली मुबारक', 'शुभ होली', 'होली है'],
  },
  sections: [
    {
      heading: 'When Holi is, what it celebrates and the simplest way to greet someone',
      content: `In India, ${name} falls on **${day}**. It begins with a bonfire, Holika Dahan, on the evening ${bonfire}. The date follows the full moon, so some regions and communities abroad may keep it a day earlier.

"Happy Holi" is what most people say, whatever language they speak at home, and anyone can say it. Add a wish for a colorful year and you have a complete message.

If you'd like to say more, the festival gives you three subjects. It welcomes spring. It celebrates good outlasting evil, in the story of Prahlad, who came through the fire unharmed. And it recalls the playful love of Radha and Krishna, which is where the colors come in.`,
    },
    {
      heading: 'Classic Holi wishes',
      content: `These work for anyone on your list. A lot of Holi greetings are forwarded pictures, so a typed line with the person's name in it stands out.

- "Happy ${name}! Here's to a year with every color in it."
- "Wishing you and your loved ones a safe and joyous Holi."
- "May the colors of Holi bring happiness to your home and stay long after they've washed off."
- "Red for love, green for a new beginning and a handful of everything else for luck. Happy Holi!"
- **For the bonfire night:** "May the Holika fire take your worries with it and leave you a lighter heart for the morning."`,
    },
    {
      heading: 'Holi greetings in Hindi',
      content: `**Holi ki shubhkamnayein** (होली की शुभकामनाएँ) means "good wishes for Holi." Say HO-lee kee shoobh-KAHM-nah-yen. Adding hardik, "heartfelt," makes it more formal. **Holi hai!** (होली है) means "It's Holi!" and is usually shouted.

Not everyone who celebrates speaks Hindi or reads its script. If you aren't sure, stay with English.

- **For anyone:** "होली की शुभकामनाएँ! Have a wonderful day with your family."
- **Formal:** "होली की हार्दिक शुभकामनाएँ. With my respect and warmest regards."
- **Short:** "शुभ होली! Sending color and love."
- **Friendly:** "होली मुबारक! Eat an extra gujiya for me."
- **Playful:** "होली है! Come outside. We can see you in there."`,
    },
    {
      heading: 'For family',
      content: `In many homes the day starts gently, with a touch of dry color, called gulal, and a blessing from the elders. Write to them in that spirit, and save the threats for siblings and cousins.

- "Happy Holi to my family, the most colorful people I know even on a regular day."
- **For your parents:** "Happy Holi, Mom and Dad. You've given me so much to be happy about. May this spring give some of it back to you."
- **For a grandparent:** "Wishing you a peaceful Holi, with my love and respect. Please keep me in your blessings."
- **For a sibling:** "Happy Holi! I've forgiven you for everything, as the festival requires. That won't affect my aim."
- **For a child:** "Happy Holi, little rainbow! Which color are you going to be first?"
- **From far away:** "I'd give a lot to be in the middle of the mess with you all today. Happy Holi, and please call me when you've found your phones."`,
    },
    {
      heading: 'For friends',
      content: `Holi is traditionally a day for letting quarrels go, which makes it a natural time to write to someone you've drifted from. Keep that message short, and don't go back over who said what.

- "Happy Holi to the friend I'd recognize under any amount of gulal."
- "Life would be pretty beige without you. Happy Holi!"
- "Wishing you loud music, good company and a long nap afterward. Have a great Holi!"
- "Some friendships fade, and ours has turned out to be the permanent kind of dye. I'm grateful for every year of it. Happy Holi, my dear friend."
- **After a falling-out:** "Happy Holi. I'd rather have you in my life than win that argument. Can we start fresh?"`,
    },
    {
      heading: 'For your partner',
      content: `In Hindi poetry and songs, to be dyed in someone's color is to be in love with them. You can borrow the idea without sounding like a movie.

- "Your color is the one that never came off. Happy Holi, my love."
- "Happy Holi! In a whole crowd of pink and green faces, I'm only looking for yours."
- "May we have a little of Radha and Krishna's mischief and all of their devotion. Happy Holi, dearest."
- **For newlyweds:** "Our first Holi as a married couple! I promised to stand by you. I never said I'd be unarmed."`,
    },
    {
      heading: 'Funny messages and photo captions',
      content: `The laundry is a reliable subject. If you post a picture with other people in it, check with them first.

- "Happy Holi! A moment of silence for the white shirt."
- "Wishing you a joyful Holi and excellent water pressure."
- "I said just a little on the cheek. This is the result."
- "${name}: I'm in this photo somewhere."
- "Happy Holi! I'll be back to my original color in three to five business days."`,
    },
    {
      heading: 'For coworkers and clients',
      content: `Holi is a day off in much of India, so greet colleagues there on the last working day before it. Elsewhere, many people work on the day and celebrate on a weekend. Don't assume that every Indian colleague takes part, since the festival is much bigger in some regions than in others.

- "Happy Holi! Hope you get plenty of time to celebrate this week."
- "A very happy Holi to the team. Thank you for the energy you bring all year."
- **For your manager:** "Warm Holi greetings to you and your family, with thanks for your guidance."
- **For a client:** "We send our best wishes for the festival of colors and look forward to a bright season of working together."`,
    },
    {
      heading: 'If Holi is new to you',
      content: `A plain greeting is all you need. If you're invited to play, wear clothes you can throw away, and ask before you put color on anyone. Keep it away from eyes and mouths, and take no for an answer. You're free to say no, too.

- **To a friend who celebrates:** "Happy Holi! It looks like the happiest day of the year, and I hope it is for you."
- **Accepting an invitation:** "Yes, please! It'll be my first Holi, so tell me what to wear and when to duck."
- **Thanking your host:** "Thank you for sharing Holi with me. I came as a guest and went home as a painting."`,
    },
    {
      heading: 'When not to send a cheerful one',
      content: `Many families don't play Holi in the year after a death. If your friend is in mourning, take them off the group greeting and write separately. Say that you're thinking of them, and mention the person who died by name.

For that message, this year's dates and greetings from other regions, see our {count:/holi} [Holi messages](/holi).`,
    },
  ],
} satisfies Article;
