import { fillName, withArticle } from '#rules/textForms.ts';
import { CARD_MESSAGES, CARD_WORDS, FALLBACK_TEMPLATES } from '../../content/ideas/cardMessages.ts';
import { WHAT_TO_WRITE_OCCASIONS } from '../../content/ideas/what-to-write.ts';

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

function fallbackCardMessage({ occasion, relationship, tone, name }: CardChoices): string {
  const { greeting, wish } = lookUp(CARD_WORDS, `${occasion} ${relationship}`) ??
    lookUp(CARD_WORDS, occasion) ?? {
      greeting: `${occasion}, {name}!`,
      wish: 'I wish you all the best.',
    };
  const recipient = name.trim();
  // Nobody jokes at a death.
  const fitting = occasion === 'sympathy' && tone === 'funny' ? 'heartfelt' : tone;
  const template = lookUp(FALLBACK_TEMPLATES, fitting) ?? FALLBACK_TEMPLATES.heartfelt;
  return template({
    greeting: fillName(greeting, recipient),
    plainGreeting: fillName(greeting, ''),
    wish,
    name: recipient,
  });
}

/** "a Birthday Card", "an Anniversary Card", or "a Card" without an occasion. */
export function cardPhrase(occasion?: string): string {
  const query = WHAT_TO_WRITE_OCCASIONS.find(({ id }) => id === occasion)?.query ?? 'card';
  return withArticle(query.replace(/(^| )./g, (start) => start.toUpperCase()));
}
