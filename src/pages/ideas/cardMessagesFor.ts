import { withArticle } from '#rules/textForms.ts';
import { CARD_MESSAGES, FALLBACK_TEMPLATES } from '../../content/ideas/cardMessages.ts';
import { WHAT_TO_WRITE_OCCASIONS } from '../../content/ideas/what-to-write.ts';
import { labelOf } from './options.ts';

export type CardChoices = { occasion: string; relationship: string; tone: string; name: string };

/** Own keys only, so that an id such as "constructor" finds nothing. */
const lookUp = <Value>(table: Record<string, Value> | undefined, id: string) =>
  table && Object.hasOwn(table, id) ? table[id] : undefined;

/** The messages written for these choices or, where there are none, one general message. */
export function cardMessagesFor(choices: CardChoices): string[] {
  const { occasion, relationship, tone } = choices;
  const written = lookUp(lookUp(lookUp(CARD_MESSAGES, occasion), relationship), tone);
  return written ? [...written] : [fallbackCardMessage(choices)];
}

function fallbackCardMessage({ occasion, tone, name }: CardChoices): string {
  const template = lookUp(FALLBACK_TEMPLATES, tone) ?? FALLBACK_TEMPLATES.heartfelt;
  return template(labelOf(WHAT_TO_WRITE_OCCASIONS, occasion) ?? occasion, name.trim());
}

/** "a Birthday Card", "an Anniversary Card", or "a Card" without an occasion. */
export function cardPhrase(occasion?: string): string {
  const query = WHAT_TO_WRITE_OCCASIONS.find(({ id }) => id === occasion)?.query ?? 'card';
  return withArticle(query.replace(/(^| )./g, (start) => start.toUpperCase()));
}
