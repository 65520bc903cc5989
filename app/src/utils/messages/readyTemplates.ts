import type { OccasionKey } from '../occasionOptions.ts';

/**
 * These are the optional keys of `Variants`, so a lookup by one of them can be undefined and
 * `default` is the text that is sure to exist. A wedding, for example, has only its `default`,
 * whoever it is for. No table has a text under the class 'other'; the entry `other` in
 * `READY_TEMPLATES` is an occasion instead. A class added here compiles without any new texts.
 */
export type RelationshipClass = 'partner' | 'family' | 'work' | 'friend' | 'other';

/** The kinds of dates that messages are written for. */
export type ReadyOccasion = OccasionKey | 'retirement' | 'other';

/** A message for an occasion, with variants by relationship. */
type Variants = { default: string } & { [relationship in RelationshipClass]?: string };

/**
 * Each occasion may be absent here, so a lookup has to allow for undefined. `BELATED_TEMPLATES`
 * relies on that: it has birthday and anniversary, while a work anniversary that has just passed
 * gives way to its next occurrence, unless a link or a failed send holds it open. `AllTemplates`
 * takes the same shape but requires an entry for all but 'meeting', so a new `OccasionKey` without
 * a text in `READY_TEMPLATES` fails the type check.
 */
type Templates = { [occasion in ReadyOccasion]?: Variants };

/** Nothing is sent for a meeting. */
type AllTemplates = Templates & { [occasion in Exclude<ReadyOccasion, 'meeting'>]: Variants };

/** Without a known name, "{name}" is removed along with the comma before it. */
export const READY_TEMPLATES: AllTemplates = {
  birthday: {
    default: 'Happy birthday, {name}! I hope you have a great day and a good year ahead.',
    partner: 'Happy birthday, {name}! Life is so much better with you in it. I love you.',
    family:
      'Happy birthday, {name}! I hope your birthday is full of the people and things you love. Sending you lots of love.',
    friend: "Happy birthday, {name}! I'm lucky to know you. Have the best day.",
    work: "Happy birthday, {name}! It's a pleasure working with you. Enjoy your day.",
  },
  workAnniversary: {
    default:
      'Happy work anniversary, {name}! Congratulations on another year, and best wishes for the next one.',
    work: "Happy work anniversary, {name}! Thank you for all you do. You're great to work with.",
  },
  anniversary: {
    default: "Happy anniversary, {name}! Here's to many more happy years.",
    partner: 'Happy anniversary, {name}! Thank you for another year together. I love you.',
  },
  graduation: {
    default:
      "Congratulations on your graduation, {name}! You worked hard for this, and I can't wait to see what you do next.",
    family:
      "Congratulations on your graduation, {name}! I'm so proud of you. Sending you lots of love.",
  },
  wedding: {
    default:
      'Congratulations on your wedding, {name}! Wishing you both a long and happy life together.',
  },
  newBaby: {
    default:
      'Congratulations on the baby, {name}! What wonderful news. Sending my very best to the whole family.',
  },
  retirement: {
    default:
      "Congratulations on your retirement, {name}! You've earned it, so enjoy every day of it.",
    work: "Congratulations on your retirement, {name}! Thank you for everything. Work won't be the same without you.",
  },
  getWell: {
    default:
      'Thinking of you, {name}. I hope you can take all the rest you need. No need to write back.',
  },
  sympathy: {
    default:
      "I'm so sorry for your loss, {name}. I'm thinking of you, and I'm here whenever you need me.",
  },
  thankYou: { default: 'Thank you, {name}. I really appreciate you.' },
  congratulations: {
    default: "Congratulations, {name}! That's great news, and I'm really happy for you.",
  },
  christmas: {
    default: 'Merry Christmas, {name}! Wishing you a peaceful holiday and a happy new year.',
    family:
      "Merry Christmas, {name}! I'm thinking of you and feeling grateful for our family. Sending you lots of love.",
  },
  newYear: {
    default: 'Happy New Year, {name}! Wishing you health and happiness in the year ahead.',
  },
  valentinesDay: {
    default: "Happy Valentine's Day, {name}! Just wanted you to know that you mean a lot to me.",
    partner: "Happy Valentine's Day, {name}. There's no one I'd rather be with. I love you.",
    work: "Happy Valentine's Day, {name}! Wishing you a great day.",
  },
  holiday: {
    default: 'Happy holidays, {name}! Wishing you good company and some time to rest.',
  },
  other: { default: 'Thinking of you, {name}. Wishing you all the best.' },
};

/** For any other day of loss or harm, when the user asks for a message. */
export const QUIET_TEMPLATES: Variants = {
  default: "Thinking of you, {name}. I'm here whenever you need me.",
};

/** Belated messages. */
export const BELATED_TEMPLATES: Templates = {
  birthday: {
    default:
      "Happy belated birthday, {name}! I'm sorry I missed the day. I hope it was a good one, and that the year ahead is even better.",
    partner:
      "Happy belated birthday, {name}. I'm sorry I missed the day. You mean the world to me, and I want to make it up to you. I love you.",
    family:
      "Happy belated birthday, {name}! I'm sorry this is late. You're very dear to me. Sending you lots of love.",
    friend:
      "Happy belated birthday, {name}! Sorry I'm late! I hope you had the best day, and I want to hear all about it.",
    work: "Happy belated birthday, {name}! I'm sorry I missed it. Wishing you a great year ahead.",
  },
  anniversary: {
    default:
      "Happy belated anniversary, {name}! I'm sorry this is late. Here's to many more happy years.",
    partner:
      "Happy belated anniversary, {name}. I'm sorry I missed our day. I'm grateful for every year with you. I love you.",
  },
};
