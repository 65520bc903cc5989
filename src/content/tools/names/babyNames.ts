/*
 * Produces the baby name list by joining name details with gender and popularity rank. Details
 * shared with other name data are merged with the ones kept here, then groups of names are looked
 * up in that merged object, turned into records and numbered by position. A few origins are
 * replaced on the way, for this list alone. The groups are finally spread into one array of 110
 * records, ordered by group and not by overall rank.
 */
import { type Gender, type NameDetails, nameRecord, SHARED_NAMES } from './sharedNames.ts';

/**
 * Each entry holds meaning, origin, comma-separated traits and emoji, in that order. The shared
 * names are spread first, so an entry below with the same key would replace the shared one.
 * `satisfies` checks the tuples without changing the object's key type; annotating it as a
 * string-keyed record would widen the keys to any string, and `ranked` would then accept a
 * misspelled name. An entry alone puts nothing in the list: the name must also appear in one of
 * the groups below.
 */
const details = {
  ...SHARED_NAMES,
  Anaya: ['God has answered; caring', 'Hebrew/Hindi', 'Caring, independent, sincere', '🪷'],
  Arjun: ['Bright, clear', 'Sanskrit', 'Focused, brave, honorable', '🏹'],
  Asher: ['Happy, blessed', 'Hebrew', 'Cheerful, grateful, kind', '😊'],
  Athena: ['The goddess of wisdom', 'Greek', 'Wise, strategic, brave', '🦉'],
  Atlas: ['The Titan who holds up the sky', 'Greek', 'Strong, enduring, adventurous', '🗺️'],
  August: ['Great, venerable', 'Latin', 'Dignified, warm, steady', '🌻'],
  Aurora: ['Dawn', 'Latin', 'Hopeful, radiant, imaginative', '🌅'],
  Avery: ['Ruler of elves', 'English', 'Imaginative, clever, kind', '🧚'],
  Bodhi: ['Awakening', 'Sanskrit', 'Peaceful, mindful, open', '🍃'],
  Camila: ['Attendant at a ceremony', 'Italian/Spanish', 'Devoted, lively, warm', '🌺'],
  Carter: ['Cart driver', 'English', 'Hardworking, friendly, steady', '🛞'],
  Ellie: ['Shining light', 'Greek', 'Cheerful, friendly, bright', '☀️'],
  Enzo: ['Ruler of the home', 'Italian', 'Spirited, stylish, driven', '🏎️'],
  Esme: ['Esteemed, loved', 'French', 'Affectionate, refined, kind', '💖'],
  Ezra: ['Help', 'Hebrew', 'Helpful, studious, calm', '📜'],
  Idris: ['Ardent lord; studious', 'Welsh/Arabic', 'Studious, passionate, assured', '📖'],
  Jackson: ['Son of Jack', 'English', 'Outgoing, bold, creative', '🎨'],
  Jasper: ['Treasurer', 'Persian', 'Grounded, generous, witty', '💎'],
  Juniper: ['The juniper tree', 'Latin', 'Hardy, playful, fresh', '🌲'],
  Kenji: ['Strong second son', 'Japanese', 'Diligent, calm, clever', '🎋'],
  Leila: ['Night', 'Arabic/Persian', 'Poetic, calm, intuitive', '🌙'],
  Luca: ['From Lucania', 'Italian', 'Sunny, sociable, curious', '🌞'],
  Maeve: ['She who intoxicates', 'Irish', 'Fierce, charming, assured', '👑'],
  Mateo: ['Gift of God', 'Spanish', 'Generous, warm, lively', '🎁'],
  Mei: ['Beautiful; plum blossom', 'Chinese', 'Graceful, resilient, bright', '🏵️'],
  Milo: ['Gracious, mild', 'Germanic', 'Gentle, playful, friendly', '🐾'],
  Morgan: ['Often read as sea-born', 'Welsh', 'Independent, intuitive, strong', '🐚'],
  Nikolai: ['Victory of the people', 'Russian/Greek', 'Determined, generous, deep', '❄️'],
  Nova: ['New', 'Latin', 'Original, bold, curious', '💫'],
  Phoenix: ['The bird reborn from fire', 'Greek', 'Resilient, passionate, bold', '🔥'],
  Priya: ['Beloved', 'Sanskrit', 'Loving, bright, gracious', '💛'],
  River: ['Flowing water', 'English', 'Easygoing, free, persistent', '🏞️'],
  Rowan: ['Little red one; the rowan tree', 'Irish', 'Protective, hardy, creative', '🍂'],
  Sage: ['Wise; the herb', 'Latin', 'Wise, calm, caring', '🌿'],
  Sakura: ['Cherry blossom', 'Japanese', 'Gentle, hopeful, graceful', '🌸'],
  Santiago: ['Saint James', 'Spanish', 'Adventurous, faithful, warm', '🐚'],
  Silas: ['Of the forest', 'Latin', 'Quiet, loyal, thoughtful', '🌲'],
  Wren: ['The small songbird', 'English', 'Quick, cheerful, plucky', '🐦'],
} satisfies Record<string, NameDetails>;

/** Where this list gives another origin than the name lookup. */
const origins: Record<string, string> = { Elena: 'Greek/Spanish', Mia: 'Scandinavian' };

/** Names in order of popularity, from the rank `first` on. */
const ranked = (gender: Gender, first: number, names: (keyof typeof details)[]) =>
  names.map((name, index) => {
    // The `names` parameter is limited to keys of `details`, so this lookup has an entry for
    // whatever the compiler lets through. Shared and local names take the same route from here on.
    const record = nameRecord(name, details[name]);
    // The fields after the spread win, so `origin` has to follow `...record` for the replacement
    // to take effect; `??` keeps the record's own origin for names without one. Mia is at index 5
    // in a group starting at 1, so she gets popularity 6 and the origin 'Scandinavian', with her
    // other details unchanged. Moving a name renumbers those after it in its group. Start ranks
    // are typed by hand: the first two groups hold 40 names each, so the unisex ten take 41 to 50
    // and the last two start at 51. Girls' and boys' groups share ranks, so popularity alone does
    // not identify a record.
    return { ...record, origin: origins[name] ?? record.origin, gender, popularity: first + index };
  });

// biome-ignore format: several names per line
export const BABY_NAMES = [
  ...ranked('F', 1, [
    'Olivia', 'Emma', 'Charlotte', 'Amelia', 'Sophia', 'Mia', 'Isabella', 'Ava', 'Evelyn', 'Luna',
    'Harper', 'Camila', 'Aria', 'Scarlett', 'Penelope', 'Layla', 'Chloe', 'Willow', 'Violet',
    'Hazel', 'Aurora', 'Isla', 'Nora', 'Ivy', 'Eleanor', 'Ellie', 'Stella', 'Melody', 'Zoe',
    'Nova', 'Naomi', 'Aaliyah', 'Elena', 'Iris', 'Freya', 'Clara', 'Maeve', 'Sienna', 'Wren',
    'Juniper',
  ]),
  ...ranked('M', 1, [
    'Liam', 'Noah', 'Oliver', 'James', 'Elijah', 'Theodore', 'Henry', 'Lucas', 'Benjamin', 'Jack',
    'Alexander', 'William', 'Sebastian', 'Daniel', 'Matthew', 'Owen', 'Ethan', 'Leo', 'Luca',
    'Jackson', 'Mason', 'Aiden', 'Logan', 'Mateo', 'Samuel', 'David', 'Joseph', 'Carter', 'Luke',
    'Kai', 'Atlas', 'Felix', 'Jasper', 'Milo', 'Ezra', 'Asher', 'Silas', 'Miles', 'Oscar',
    'August',
  ]),
  ...ranked('U', 41, [
    'Riley', 'Quinn', 'Rowan', 'Sage', 'River', 'Avery', 'Morgan', 'Jordan', 'Blake', 'Phoenix',
  ]),
  ...ranked('F', 51, [
    'Sakura', 'Priya', 'Zara', 'Yara', 'Leila', 'Mei', 'Anaya', 'Valentina', 'Athena', 'Esme',
  ]),
  ...ranked('M', 51, [
    'Arjun', 'Omar', 'Rafael', 'Kenji', 'Nikolai', 'Santiago', 'Bodhi', 'Hugo', 'Enzo', 'Idris',
  ]),
];

/**
 * Taken from the array, so it follows `ranked`: a field added to the object returned there appears
 * here without a second edit. `popularity` is a plain number and not a union of the actual ranks.
 */
export type BabyNameRecord = (typeof BABY_NAMES)[number];
