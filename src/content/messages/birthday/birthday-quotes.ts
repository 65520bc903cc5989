/*
 * Builds the content of the page at /birthday-quotes from small helper functions and exports it as
 * one object. The helpers turn an author, a source and a text, or a list of unsigned sayings, into
 * entries with a text and a by line. Those entries fill the groups, which go into the filter,
 * while the lengths of the arrays go into the hero and the FAQ. It runs from top to bottom when
 * the module loads, so the helpers must be defined before the lists that call them, and the lists
 * before the export. The length range leaves separately as plan.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Group, Page, Plan } from '../page.ts';

/**
 * Used three times: as the key into pageCounts, as the path field of the export and as the target
 * of the page's own breadcrumb. Keeping it in one constant means that those three agree after a
 * change. Other spellings don't follow it. The birthday messages page links to '/birthday-quotes'
 * with a literal in its "Keep exploring" block, and the filter's anchor, search id and favorites
 * key are literals of their own, so a new path means looking at each of them separately.
 */
const path = '/birthday-quotes';
/**
 * Comes from the shared table and not from the arrays below, unlike the number of categories and
 * the number of friend quotes, which are read from array lengths. Adding a quote therefore moves
 * forFriends.length if it goes in that list, but leaves this value alone. The value reaches the
 * title, the descriptions, the h1, the stats line and the first FAQ answer, so a wrong entry shows
 * up in many places at once. It must be defined before preview, whose template reads it
 * immediately. A missing entry would appear in the texts as the word undefined.
 */
const count = pageCounts[path];
/**
 * The opening shared by the two social descriptions, left without a full stop on purpose of
 * grammar, because each use finishes the sentence differently. The general one adds a space and
 * "organized by category.", so it ends "curated quotes organized by category." The Twitter one
 * adds just a full stop and ends "curated quotes." Punctuation added here would land in the middle
 * of the first and double up in the second. The kinds of quote listed, funny, inspirational,
 * heartfelt and romantic, match labels in the groups, so renaming or dropping one of those means
 * editing this line too.
 */
const preview = `Find the right birthday quote: funny, inspirational, heartfelt, or romantic. ${count} curated quotes`;

/**
 * Counting the quote text alone, without the by line, the entries run from 25 characters to 131.
 * 'More candles, more light.' and 'My friends are my estate.' share the low end, one character
 * above the minimum, and the Walden quote about castles in the air is the longest. Short sayings
 * are therefore the ones to measure when editing. The range is wider than the 31 to 110 used for
 * birthday messages, and it has to be: that Walden quote would not fit under 110. Nothing in this
 * module enforces the range when an entry is built.
 */
export const plan: Plan = {
  characters: { min: 24, max: 188 },
};

/** Every named author comes with the source, so that anyone can check the wording. */
const quote = (author: string, source: string, text: string) => ({
  text,
  by: `${author}, ${source}`,
});
/**
 * Fixes the author so that the calls below give just the work and the words. shakespeare('Hamlet',
 * 'We know what we are...') passes through quote and returns an entry whose by is "William
 * Shakespeare, Hamlet". The source comes first and the text second, and both are strings, so the
 * compiler can't notice if they are swapped: the play's title would become the quote and the quote
 * would land in the credit. The name is spelled in this one place, which gives the 17 entries made
 * this way an identical credit up to the comma.
 */
const shakespeare = (source: string, text: string) => quote('William Shakespeare', source, text);
/**
 * Works like the helper above, with the same order of arguments, source and then text.
 * emerson('Circles', 'Nothing great was ever achieved without enthusiasm.') gives the credit
 * "Ralph Waldo Emerson, Circles". Five entries use it, in the inspirational, friend and wisdom
 * groups. Authors without a helper go through quote directly, where the name is the first of three
 * arguments, so turning a direct call into a helper call means dropping that first argument. An
 * empty source would not be rejected: the credit would simply end in a comma and a space.
 */
const emerson = (source: string, text: string) => quote('Ralph Waldo Emerson', source, text);
/** Sayings that we wrote ourselves. */
const sayings = (...texts: string[]) => texts.map((text) => ({ text, by: 'Unknown' }));

/**
 * Kept apart from the other groups because it is needed twice: as the messages of the "For
 * friends" group and, through its length, in the FAQ answer about writing a card for a friend. It
 * holds 6 credited quotes and 10 sayings, so that answer now says "one of the 16 quotes", and the
 * number follows when an entry is added or removed here. The spread before sayings matters, since
 * that helper returns an array. Without it, the list would contain one nested array, and its
 * length would be 7 instead of 16.
 */
const forFriends = [
  shakespeare('Sonnet 104', 'To me, fair friend, you never can be old.'),
  shakespeare(
    'Richard II',
    'I count myself in nothing else so happy as in a soul remembering my good friends.',
  ),
  emerson('Friendship', 'The only way to have a friend is to be one.'),
  emerson('Friendship', 'A friend may well be reckoned the masterpiece of nature.'),
  quote(
    'Robert Louis Stevenson',
    'Travels with a Donkey',
    'The best that we find in our travels is an honest friend.',
  ),
  quote(
    'W. B. Yeats',
    'The Municipal Gallery Revisited',
    "Think where man's glory most begins and ends, and say my glory was I had such friends.",
  ),
  ...sayings(
    "A friend's birthday is a holiday you get to keep for life.",
    "Old friends see every age you've ever been, all at once.",
    'The best thing at any party is who came.',
    'It takes years to make an old friend. Thank you for putting in the time.',
    'Good friends bring a present. Best friends stay to take down the streamers.',
    'Some people you meet, and some you seem to recognize.',
    'May you always have a friend nearby and another worth traveling for.',
    'Growing up was required. Doing it with you was pure luck.',
    'A real friend is as happy about your good year as about their own.',
    'Friendship is one long conversation, with short breaks for singing once a year.',
  ),
];

/**
 * Twelve groups holding 18, 17, 16, 16, 14, 13, 12, 12, 13, 12, 12 and 12 entries in this order,
 * 167 in total. Nothing removes duplicates, so a quote placed in two groups would be carried
 * twice. Famous and Literary contain credited quotes only, while the other ten end with a spread
 * of sayings. Ids and labels can differ, as with 'love' and "Romantic", so don't derive one from
 * the other. The FAQ names "For friends", "Milestone ages", "Wisdom & aging" and "Inspirational"
 * in plain text, and renaming those labels leaves the answers behind.
 */
const groups: Group[] = [
  {
    id: 'inspirational',
    label: 'Inspirational',
    messages: [
      emerson(
        'Works and Days',
        'Write it on your heart that every day is the best day in the year.',
      ),
      quote(
        'Louisa May Alcott',
        'Little Women',
        "I'm not afraid of storms, for I'm learning how to sail my ship.",
      ),
      quote('Alfred Tennyson', 'Ulysses', "'Tis not too late to seek a newer world."),
      shakespeare('Hamlet', 'We know what we are, but know not what we may be.'),
      quote(
        'Henry David Thoreau',
        'Walden',
        'If you have built castles in the air, your work need not be lost; that is where they should be. Now put the foundations under them.',
      ),
      quote(
        'Walt Whitman',
        'Song of the Open Road',
        'I am larger, better than I thought, I did not know I held so much goodness.',
      ),
      quote(
        'Robert Browning',
        'Andrea del Sarto',
        "Ah, but a man's reach should exceed his grasp, or what's a heaven for?",
      ),
      emerson('Circles', 'Nothing great was ever achieved without enthusiasm.'),
      ...sayings(
        "A birthday is a New Year's Day with your name on it.",
        'Make the wish, then give it some help.',
        "You haven't met everyone who's going to love you yet.",
        'Any age is the right age to be a beginner.',
        'May this year ask a lot of you and give back even more.',
        "Some of your favorite days aren't on the calendar yet.",
        "You can be proud of how far you've come and curious about what's next.",
        'A year is long enough to surprise yourself.',
        'Bring along what the last year taught you. Leave the rest at the door.',
        'Start small, start scared if you have to, but start.',
      ),
    ],
  },
  {
    id: 'funny',
    label: 'Funny',
    messages: [
      quote(
        'Oscar Wilde',
        'The Picture of Dorian Gray',
        'To get back my youth I would do anything in the world, except take exercise, get up early, or be respectable.',
      ),
      quote(
        'Lewis Carroll',
        'Through the Looking-Glass',
        'There are three hundred and sixty-four days when you might get un-birthday presents.',
      ),
      shakespeare(
        'Twelfth Night',
        'Dost thou think, because thou art virtuous, there shall be no more cakes and ale?',
      ),
      quote('Oscar Wilde', "Lady Windermere's Fan", 'I can resist everything except temptation.'),
      quote(
        'Oscar Wilde',
        'An Ideal Husband',
        'To love oneself is the beginning of a lifelong romance.',
      ),
      ...sayings(
        'The birthday song is twenty seconds long and lasts about an hour.',
        "Never trust a person who says they don't want anything.",
        'A surprise party is a month of lying, done with love.',
        'No one has ever looked dignified in a paper hat. Wear it anyway.',
        'A gift bag is never owned, only looked after for the next birthday.',
        'It counts as one slice if you never put down the fork.',
        'A birthday lasts one day, or a month with good management.',
        "A balloon is a gift of someone else's breath. Cherish it.",
        'Read the card first. People are watching.',
        'Every group sings the birthday song in as many keys as it has members.',
        'Adulthood is getting socks and meaning the thank-you.',
        'Behind every great birthday is someone looking for a lighter.',
      ),
    ],
  },
  {
    id: 'famous',
    label: 'Famous',
    messages: [
      shakespeare('The Merchant of Venice', 'With mirth and laughter let old wrinkles come.'),
      quote('Robert Browning', 'Rabbi Ben Ezra', 'Grow old along with me! The best is yet to be.'),
      quote('Emily Dickinson', 'Letters', 'We turn not older with years, but newer every day.'),
      quote('Jonathan Swift', 'Polite Conversation', 'May you live all the days of your life.'),
      quote(
        'Mark Twain',
        'Following the Equator',
        'Wrinkles should merely indicate where smiles have been.',
      ),
      shakespeare(
        'Antony and Cleopatra',
        'Age cannot wither her, nor custom stale her infinite variety.',
      ),
      quote(
        'Benjamin Franklin',
        "Poor Richard's Almanack",
        "Dost thou love life? Then do not squander time, for that's the stuff life is made of.",
      ),
      quote(
        'Henry Wadsworth Longfellow',
        'A Psalm of Life',
        'Let us, then, be up and doing, with a heart for any fate.',
      ),
      quote(
        'Henry David Thoreau',
        'Walden',
        'There is more day to dawn. The sun is but a morning star.',
      ),
      quote('Walt Whitman', 'Song of Myself', 'I celebrate myself, and sing myself.'),
      quote('John Keats', 'Endymion', 'A thing of beauty is a joy for ever.'),
      quote('Alfred Tennyson', 'Ulysses', 'I am a part of all that I have met.'),
      quote(
        'Jonathan Swift',
        'Thoughts on Various Subjects',
        'Every man desires to live long, but no man would be old.',
      ),
      quote('Robert Herrick', 'Hesperides', 'Gather ye rosebuds while ye may.'),
      quote(
        'Oscar Wilde',
        'Phrases and Philosophies for the Use of the Young',
        'The old believe everything: the middle-aged suspect everything: the young know everything.',
      ),
      quote(
        'Lewis Carroll',
        "Alice's Adventures in Wonderland",
        "It's no use going back to yesterday, because I was a different person then.",
      ),
    ],
  },
  { id: 'friend', label: 'For friends', messages: forFriends },
  {
    id: 'love',
    label: 'Romantic',
    messages: [
      quote(
        'Christina Rossetti',
        'A Birthday',
        'The birthday of my life is come, my love is come to me.',
      ),
      shakespeare('The Tempest', 'I would not wish any companion in the world but you.'),
      quote(
        'Elizabeth Barrett Browning',
        'Sonnets from the Portuguese',
        'How do I love thee? Let me count the ways.',
      ),
      quote('Jane Austen', 'Emma', 'If I loved you less, I might be able to talk about it more.'),
      quote(
        'Anne Bradstreet',
        'To My Dear and Loving Husband',
        'If ever two were one, then surely we.',
      ),
      shakespeare(
        'Much Ado About Nothing',
        'I do love nothing in the world so well as you: is not that strange?',
      ),
      ...sayings(
        'The luckiest day of my life happened before I knew about it: you were born.',
        "Everyone else is watching the candles. I'm watching you.",
        "Put us in any year you like, and I'd fall for you there, too.",
        'Use my wish, too. I already have what I wanted.',
        'To love someone is to want to be there for all their birthdays.',
        "Each year there's more of you to know and more of you to love.",
        'Let the years come, as long as they come to us both.',
        'Of all the dates on the calendar, yours is the one I know by heart.',
      ),
    ],
  },
  {
    id: 'family',
    label: 'For family',
    messages: [
      quote(
        'Christina Rossetti',
        'Goblin Market',
        'For there is no friend like a sister in calm or stormy weather.',
      ),
      shakespeare(
        'Sonnet 3',
        "Thou art thy mother's glass, and she in thee calls back the lovely April of her prime.",
      ),
      quote(
        'Louisa May Alcott',
        'Little Women',
        'Oh, my girls, however long you may live, I never can wish you a greater happiness than this!',
      ),
      ...sayings(
        'Every birthday in a family is the anniversary of the day it grew.',
        'A mother remembers your first birthday on every one that follows.',
        "A father's birthday is the day to say what you both usually leave understood.",
        'A brother is a friend who came with the house.',
        'Grandparents have had the most birthdays and make the most fuss about yours.',
        'A daughter grows up, but she never grows out of being loved.',
        'A son may get too big to carry, but never too big to come home.',
        'Family is whoever sings the loudest and the worst.',
        'However far the branches spread, they all turn toward home on a birthday.',
        "We didn't know who was missing from this family until you arrived.",
      ),
    ],
  },
  {
    id: 'kids',
    label: 'For kids',
    messages: [
      quote(
        'Robert Louis Stevenson',
        "A Child's Garden of Verses",
        "The world is so full of a number of things, I'm sure we should all be as happy as kings.",
      ),
      shakespeare("A Midsummer Night's Dream", 'Though she be but little, she is fierce.'),
      quote(
        'L. M. Montgomery',
        'Anne of Green Gables',
        "Isn't it nice to think that tomorrow is a new day with no mistakes in it yet?",
      ),
      ...sayings(
        'One more candle, one more year, one more great big birthday cheer!',
        'The sun got up early today because it heard about your birthday.',
        'Grow as tall as you like, but stay as silly as you are.',
        'You just rode a planet all the way around the sun. Nice driving!',
        'Close your eyes and count to three, then wish as big as big can be.',
        "In the whole wide world, there's exactly one of you.",
        'Birthday rule number one: jumping up and down is allowed.',
        "Clap your hands and stomp your feet, today's the day that can't be beat!",
        'Even the biggest whale was little once. Keep going!',
      ),
    ],
  },
  {
    id: 'milestone',
    label: 'Milestone ages',
    messages: [
      quote(
        'Benjamin Franklin',
        "Poor Richard's Almanack",
        'At 20 years of age the will reigns; at 30 the wit; at 40 the judgment.',
      ),
      quote(
        'Oscar Wilde',
        'The Importance of Being Earnest',
        'Thirty-five is a very attractive age.',
      ),
      quote(
        'Mark Twain',
        'Seventieth Birthday Speech',
        "We can't reach old age by another man's road.",
      ),
      ...sayings(
        'At sixteen, every road looks like it was built for you.',
        'Eighteen is when they hand you the pen.',
        'At twenty-one, nearly everything is a first draft.',
        'Thirty is old enough to know what you want and young enough to change your mind.',
        'At forty, you stop auditioning for your own life.',
        'Fifty is high enough up the hill to enjoy the view.',
        'By sixty, you know which things were the big things.',
        'Seventy years make a long story, and it takes a good character to carry it.',
        "At eighty, you're the living memory of everyone who loves you.",
      ),
    ],
  },
  {
    id: 'short',
    label: 'Short & sweet',
    messages: [
      shakespeare('The Merry Wives of Windsor', 'Heaven give you many, many merry days!'),
      quote('Emily Dickinson', 'Letters', 'My friends are my estate.'),
      shakespeare("The Winter's Tale", 'A merry heart goes all the day.'),
      quote('Emily Dickinson', 'Poems', 'Forever is composed of Nows.'),
      ...sayings(
        'More candles, more light.',
        'Today is a good day to be you.',
        'Long may you laugh, and often.',
        'Another year, another reason to dance.',
        'You were a wonderful idea.',
        "May the best day of last year be this year's average.",
        "Be celebrated. It's your only job today.",
        'Good health, good friends, good years.',
        'Small candles, enormous wishes.',
      ),
    ],
  },
  {
    id: 'heartfelt',
    label: 'Heartfelt',
    messages: [
      quote(
        'Mark Twain',
        'Following the Equator',
        'To get the full value of a joy you must have somebody to divide it with.',
      ),
      quote(
        'George Eliot',
        'Middlemarch',
        'What do we live for, if it is not to make life less difficult to each other?',
      ),
      shakespeare('Twelfth Night', 'I can no other answer make but thanks, and thanks.'),
      ...sayings(
        'A birthday is the one day we thank a person simply for being here.',
        "You've done more good than you'll ever hear about.",
        "May all the kindness you've given away find its way back to you today.",
        "Some years, getting to the next birthday is the achievement. We're proud of you.",
        'You never had to earn your place with us.',
        'There are people who are gentler today because they once met you.',
        "The world didn't notice much on the day you were born. Some of us have been noticing ever since.",
        "You've mattered since day one.",
        'May you feel as loved today as you are all year.',
      ),
    ],
  },
  {
    id: 'wisdom',
    label: 'Wisdom & aging',
    messages: [
      emerson('Experience', 'The years teach much which the days never know.'),
      quote(
        'Henry Wadsworth Longfellow',
        'Morituri Salutamus',
        'For age is opportunity no less than youth itself, though in another dress.',
      ),
      quote(
        'Jonathan Swift',
        'Thoughts on Various Subjects',
        'No wise man ever wished to be younger.',
      ),
      quote(
        'Robert Louis Stevenson',
        'An Apology for Idlers',
        'There is no duty we so much underrate as the duty of being happy.',
      ),
      quote(
        'Oliver Goldsmith',
        'She Stoops to Conquer',
        "I love everything that's old: old friends, old times, old manners, old books, old wine.",
      ),
      quote(
        'Emily Dickinson',
        'Poems',
        'That it will never come again is what makes life so sweet.',
      ),
      ...sayings(
        'A tree keeps every ring, and it puts out new leaves anyway.',
        'With the years, you need fewer things and enjoy them more.',
        "One day you'll look at today's photo and see how young you were.",
        'Getting older is mostly learning what not to hurry.',
        'Wisdom is remembering how many of your worries never showed up.',
        'No year is wasted that left you kinder.',
      ),
    ],
  },
  {
    id: 'literary',
    label: 'Literary',
    messages: [
      shakespeare('Much Ado About Nothing', 'There was a star danced, and under that was I born.'),
      quote(
        'Jane Austen',
        'Northanger Abbey',
        'It is well to have as many holds upon happiness as possible.',
      ),
      quote('J. M. Barrie', 'Peter and Wendy', 'All children, except one, grow up.'),
      shakespeare('Sonnet 18', 'But thy eternal summer shall not fade.'),
      quote(
        'John Donne',
        'The Autumnal',
        'No spring nor summer beauty hath such grace as I have seen in one autumnal face.',
      ),
      quote(
        'Charles Dickens',
        'A Christmas Carol',
        'There is nothing in the world so irresistibly contagious as laughter and good-humour.',
      ),
      quote(
        'Walt Whitman',
        'Song of the Open Road',
        'Afoot and light-hearted I take to the open road, healthy, free, the world before me.',
      ),
      shakespeare('Sonnet 116', 'Love alters not with his brief hours and weeks.'),
      quote('William Wordsworth', 'My Heart Leaps Up', 'The Child is father of the Man.'),
      quote(
        'Emily Brontë',
        'Wuthering Heights',
        'Whatever our souls are made of, his and mine are the same.',
      ),
      shakespeare('As You Like It', 'My age is as a lusty winter, frosty, but kindly.'),
      quote(
        'William Wordsworth',
        'Intimations of Immortality',
        'Heaven lies about us in our infancy!',
      ),
    ],
  },
];

/**
 * Some numbers here are filled in at load and others are not. The stats line reads groups.length
 * and so says "across 12 categories", while '{n}' in the jump label sits in an ordinary string and
 * leaves this module unchanged. Don't turn that label into a template string with a variable
 * unless the code that reads it changes too. The milestone answer promises lines from sixteen to
 * eighty, which the sayings in that group cover at both ends, so removing either end makes it
 * untrue. The first answer quotes Swift word for word from the Famous group, so keep the two in
 * step.
 */
export default {
  path,
  head: {
    title: `${count} Birthday Quotes for ${seoYear}: Funny, Inspirational & Heartfelt | Tivalune`,
    description: `${count} curated birthday quotes for friends, family, partners, and kids. Browse funny, inspirational, famous, heartfelt, and milestone birthday quotes. Copy & send free!`,
    keywords:
      'birthday quotes, happy birthday quotes, funny birthday quotes, birthday quotes for friend, inspirational birthday quotes, birthday wishes quotes, birthday card quotes, famous birthday quotes',
    social: {
      title: `${count} Birthday Quotes for Every Occasion | Tivalune`,
      description: `${preview} organized by category.`,
      twitter: { description: `${preview}.` },
    },
    webPage: {
      name: `${count} Birthday Quotes for Every Occasion`,
      description: `${count} curated birthday quotes organized by category. Find the right quote for friends, family, partners, kids, and milestone ages.`,
    },
    graph: true,
    faqLast: true,
  },
  crumbs: [{ label: 'Birthday Quotes', to: path }],
  hero: {
    h1: `${count} Birthday Quotes`,
    lead: 'Find the right birthday quote for anyone: funny, inspirational, heartfelt, romantic, or milestone. Copy one with a click.',
    jump: { label: 'Browse {n} quotes' },
    stats: `${count} quotes across ${groups.length} categories`,
    counted: 'quotes',
  },
  filter: {
    mode: 'filter',
    anchor: 'birthday-quotes-list',
    search: {
      id: 'birthday-quotes-search',
      label: 'Search birthday quotes',
      placeholder: 'Search quotes by keyword or author...',
    },
    counts: true,
    favorites: { key: 'birthday-quotes', chip: 'first', coupling: 'favorites first' },
    empty: 'No quotes found. Try a different search or category.',
    quotes: '""',
    groups,
  },
  blocks: [
    'messages',
    'season',
    {
      kind: 'signup',
      heading: 'Never Forget a Birthday Again',
      subtext: 'Set free reminders for the birthdays that matter most.',
    },
    {
      kind: 'offer',
      heading: 'Want something even more personal?',
      signup: { label: 'Set birthday reminders', signedInLabel: 'Open your dashboard' },
    },
    'faq',
    'related',
  ],
  faq: [
    {
      q: 'What are the best birthday quotes?',
      a: `The best one sounds like the person you're sending it to. Among the ${count} here, Swift's "May you live all the days of your life" suits almost anyone. Quotes with a name come with their source, and the rest are sayings we wrote ourselves.`,
    },
    {
      q: 'Can I use these quotes in a birthday card?',
      a: "Yes. Write the quote at the top or on the left side, with the author's name if it has one. Then add a line of your own below it.",
    },
    {
      q: 'What should I write in a birthday card for a friend?',
      a: `Start with one of the ${forFriends.length} quotes under "For friends." Follow it with a time when they proved it true, and finish with your birthday wish.`,
    },
    {
      q: 'Are there quotes for milestone birthdays?',
      a: '"Milestone ages" has lines for birthdays from sixteen to eighty. If they\'d rather not see the number, try "Wisdom & aging" or "Inspirational."',
    },
    {
      q: 'How do I make a birthday quote personal?',
      a: 'Say why you chose it. "This made me think of you, because..." turns someone else\'s words into your message. Leave the quote itself as it was written.',
    },
  ],
} satisfies Page;
