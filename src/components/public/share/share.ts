import { useLocation } from 'react-router';
import { settings } from '../../../config/settings.ts';

const encoded = encodeURIComponent;

export const whatsAppLink = (text: string, phone = '') =>
  `https://wa.me/${phone}?text=${encoded(text)}`;
export const xLink = (text: string, url?: string) =>
  `https://x.com/intent/tweet?text=${encoded(text)}${url ? `&url=${encoded(url)}` : ''}`;
export const mailLink = (subject: string, body: string) =>
  `mailto:?subject=${encoded(subject)}&body=${encoded(body)}`;

/** Links that share a page. */
export const pageShareTargets = (title: string, url: string) => ({
  whatsApp: whatsAppLink(`${title} ${url}`),
  x: xLink(title, url),
  email: mailLink(title, `Check this out: ${url}`),
});

/** Links that share a message and the page it is on. */
export const messageShareTargets = (text: string, url: string) => ({
  whatsApp: whatsAppLink(text),
  x: xLink(text, url),
  email: mailLink('Check this out', text),
});

/** The page's URL without query and fragment; works during prerendering too. */
export function usePageUrl(): string {
  const { pathname } = useLocation();
  return (globalThis.location?.origin ?? settings.siteOrigin) + pathname;
}
