/* Patterns for the words by which people call each other, without regard to case. */

export const PARTNERS =
  'wife|husband|partner|spouse|girlfriend|boyfriend|fiance|fiancee|fiancé|fiancée';

/**
 * Bare alternatives without an outer group: wrap them in (?:...) before adding anchors, or these
 * bind only to the first and last word.
 */
export const RELATIVES =
  'mom|mum|mother|mommy|mummy|mama|dad|father|daddy|parents?|sister|brother|siblings?|son|daughter|aunt|auntie|aunty|uncle|grandma|grandmother|grandpa|grandfather|granny|gran|nan|nana|gran?dad|papa|grandparents?|cousin|niece|nephew|in[- ]laws?|stepmom|stepdad|kids?|child|children|grand(?:son|daughter|child|children|kids?)|god(?:son|daughter|child)';

/**
 * "Family" stays out of RELATIVES, so "Smith Family" begins no differently but isn't taken for a
 * relative by its last word.
 */
export const FAMILY = `family|${RELATIVES}`;

export const COLLEAGUES =
  'work|co[- ]?workers?|colleagues?|boss|manager|team|teammates?|clients?|employees?|staff|office|mentor';

export const FRIENDS = 'friends?|bff|buddy|pal|bestie|neighbou?rs?|classmates?|roommates?';
