/*
 * Provides link lists and an offer box for several message pages, so that paths and labels are
 * written once.
 */
import type { Offer } from '../../components/public/OfferBox.tsx';

/** The box that leads to the greeting generator; `opening` ends with the draft it writes. */
export const generatorOffer = (
  occasion: string,
  opening = 'Need something more personal? The greeting generator has starter ideas and writes a draft',
): Offer => ({
  kind: 'offer',
  text: `${opening} from their name, the occasion, the style you pick and any notes you add, such as how you know them.`,
  links: [['/greeting-generator', `Generate a custom ${occasion} message →`]],
});

/**
 * Without this tuple type the rows below would widen to `string[]` and no longer fit `Links` in
 * `page.ts`.
 */
type Link = [path: string, label: string];

export const TOOL_LINKS: Link[] = [
  ['/greeting-generator', 'Greeting Generator'],
  ['/templates', 'Message Templates'],
  ['/age-calculator', 'Age Calculator'],
  ['/birthday-party-ideas', 'Party Ideas'],
  ['/anniversary-gifts', 'Anniversary Gifts'],
  ['/birthday-gift-ideas', 'Gift Ideas'],
  ['/holiday-calendar', 'Holiday Calendar'],
];

/**
 * Importers share this one array; spread it into a new one to add rows.
 */
export const FAMILY_DAY_LINKS: Link[] = [
  ['/mothers-day', "Mother's Day"],
  ['/fathers-day', "Father's Day"],
  ['/graduation', 'Graduation'],
];
