import { BIRTHDAY_GIFT_BUDGETS } from '../../content/ideas/birthday-gift-ideas.ts';
import { BIRTHDAY_GIFTS, type BirthdayGift } from '../../content/ideas/birthdayGifts.ts';

export type GiftChoices = { recipient?: string; budget?: string; interest?: string };

const giftsShown = 12;

/** A price on the boundary between two budgets belongs to both. */
function fitsBudget(price: number, budget?: string) {
  const index = BIRTHDAY_GIFT_BUDGETS.findIndex(({ id }) => id === budget);
  const min = BIRTHDAY_GIFT_BUDGETS[index - 1]?.max ?? 0;
  const max = BIRTHDAY_GIFT_BUDGETS[index]?.max ?? Infinity;
  return price >= min && price <= max;
}

/** A random selection of the gifts that match; a step without a choice filters nothing. */
export function drawGiftIdeas({ recipient, budget, interest }: GiftChoices): BirthdayGift[] {
  return BIRTHDAY_GIFTS.filter(
    (gift) =>
      (!recipient || gift.tags.includes(recipient)) &&
      (!interest || gift.interest === interest) &&
      fitsBudget(gift.price, budget),
  )
    .map((gift) => ({ gift, rank: Math.random() }))
    .sort((a, b) => a.rank - b.rank)
    .slice(0, giftsShown)
    .map(({ gift }) => gift);
}
