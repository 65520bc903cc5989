/*
 * Holds the wording of ready-made messages, looked up first by occasion and then by relationship.
 * The types decide which lookups can come back empty: an occasion may be absent from a table, but
 * one that is present has a default text. The main table must also have an entry for "other", so a
 * reader can fall back on it for an unlisted occasion. The belated table gives no such promise and
 * covers just birthdays and anniversaries. Each text has "{name}" right after a comma and a space,
 * and new texts need the same form to read well without a name: "Happy birthday, {name}!" then
 * becomes "Happy birthday!"
 */
import type { OccasionKey } from './occasionOptions.ts';

/**
 * These values double as the optional keys of a set of variants, so adding one here compiles
 * without touching the tables, and its messages use the default until a text is written. That is
 * already so for "other", which has no variant of its own: a birthday for that class has only the
 * general text to use. An anniversary for "work" has just the default, too.
 */
export type RelationshipClass = 'partner' | 'family' | 'work' | 'friend' | 'other';

/** The kinds of dates that messages are written for. */
export type ReadyOccasion = OccasionKey | 'retirement' | 'other';

/** A message for an occasion, with variants by relationship. */
type Variants = { default: string } & { [relationship in RelationshipClass]?: string };

/**
 * Optional keys let a table leave out occasions, so a missing one isn't reported by the compiler,
 * while a misspelled key in the literals below is. Code that reads a table of this type must
 * handle undefined: the belated one has nothing for "getWell", for example.
 */
type Templates = { [occasion in ReadyOccasion]?: Variants };

/** Without a known name, "{name}" is removed along with the comma before it. */
export const READY_TEMPLATES: Templates & { other: Variants } = {
  birthday: {
    default: 'Happy birthday, {name}! I hope you have a great day and a good year ahead.',
    partner: 'Happy birthday, {name}! Every year with you is my favorite one yet. I love you.',
    family:
      'Happy birthday, {name}! I hope your birthday is full of the people and things you love. Sending you lots of love.',
    friend:
      "Happy birthday, {name}! I'm so glad we're friends. I hope your day is as good as you are.",
    work: 'Happy birthday, {name}! Thank you for being so good to work with. Have a great day.',
  },
  workAnniversary: {
    default:
      "Happy work anniversary, {name}! Congratulations on another year. I hope you're proud of it.",
    work: "Happy work anniversary, {name}! Thank you for all you do. I'm glad that we work together.",
  },
  anniversary: {
    default: 'Happy anniversary, {name}! I wish you many more happy years together.',
    partner: 'Happy anniversary, {name}! I would choose you again every day. I love you.',
  },
  graduation: {
    default: 'Congratulations on your graduation, {name}! You worked hard for this. Enjoy the day.',
    family:
      "Congratulations on your graduation, {name}! I'm so proud of you. Sending you lots of love.",
  },
  wedding: {
    default:
      'Congratulations on your wedding, {name}! I wish you a lifetime of love and laughter together.',
  },
  newBaby: {
    default:
      "Congratulations on your new baby, {name}! I'm so happy for you all and can't wait to meet the little one.",
  },
  retirement: {
    default: 'Congratulations on your retirement, {name}! Enjoy the time that is now all yours.',
    work: "Congratulations on your retirement, {name}! Thank you for everything. Work won't be the same without you.",
  },
  getWell: {
    default:
      'Thinking of you, {name}. I hope you feel better soon. Tell me if there is anything I can do.',
  },
  sympathy: {
    default:
      "I'm so sorry for your loss, {name}. I'm thinking of you, and I'm here whenever you need me.",
  },
  thankYou: { default: 'Thank you, {name}. I really appreciate you.' },
  congratulations: {
    default: "Congratulations, {name}! You earned this, and I'm so happy for you.",
  },
  christmas: {
    default: 'Merry Christmas, {name}! I hope your days are warm, bright and full of good company.',
    family: "Merry Christmas, {name}! I'm so glad that you're my family. Sending you lots of love.",
  },
  newYear: {
    default:
      'Happy New Year, {name}! I hope the year ahead brings you good health and much to smile about.',
  },
  valentinesDay: {
    default: "Happy Valentine's Day, {name}! I'm so glad to have you in my life.",
    partner: "Happy Valentine's Day, {name}. You make every day better. I love you.",
    work: "Happy Valentine's Day, {name}! I hope you have a lovely day.",
  },
  holiday: {
    default: 'Happy holidays, {name}! I hope you have a restful time with the people you love.',
  },
  other: { default: 'Thinking of you, {name}. Wishing you all the best.' },
};

/** Belated messages. */
export const BELATED_TEMPLATES: Templates = {
  birthday: {
    default:
      "Happy belated birthday, {name}! I'm sorry I missed the day. I hope it was a good one, and that the year ahead is even better.",
    partner:
      "Happy belated birthday, {name}. I'm sorry I missed the day. You deserve to be celebrated on every other day, too. I love you.",
    family:
      "Happy belated birthday, {name}! I'm sorry I'm late. I hope it was a lovely day. Sending you lots of love.",
    friend:
      "Happy belated birthday, {name}! I'm sorry I missed the day. Let's make up for it soon.",
    work: "Happy belated birthday, {name}! I'm sorry I missed the day. I hope it was a good one.",
  },
  anniversary: {
    default:
      "Happy belated anniversary, {name}! I'm sorry I missed the day. I wish you many more happy years together.",
    partner:
      "Happy belated anniversary, {name}. I'm sorry I missed the day. I would still choose you again. I love you.",
  },
};
