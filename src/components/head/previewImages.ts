import { settings } from '../../config/settings.ts';
import { DEFAULT_IMAGE } from './tags.ts';

/** The large message pages that have their own preview image, keyed by image. */
const pagesOf: Record<string, string[]> = {
  birthday: ['birthday-wishes', 'birthday-card-messages', 'milestone-birthday-messages'],
  anniversary: ['anniversary-messages'],
  love: ['love-messages'],
  wedding: ['wedding-wishes'],
  'thank-you': ['thank-you-messages'],
  sympathy: ['condolence-messages'],
  'get-well': ['get-well-messages'],
  'new-baby': ['new-baby-messages'],
  congratulations: ['congratulations-messages'],
  farewell: ['farewell-messages'],
};

/** Takes the page's path without the leading slash. */
export function ogImageForPage(page: string): string {
  const image = Object.keys(pagesOf).find((name) => pagesOf[name]?.includes(page));
  return image ? `${settings.siteOrigin}/og/${image}.png` : DEFAULT_IMAGE;
}
