import { useLocation } from 'react-router';
import { settings } from '../../config/settings.ts';

const encoded = encodeURIComponent;
const whatsApp = (text: string) => `https://wa.me/?text=${text}`;
const x = (text: string, url: string) =>
  `https://x.com/intent/tweet?text=${encoded(text)}&url=${encoded(url)}`;
const email = (subject: string, body: string) => `mailto:?subject=${subject}&body=${body}`;

/** Links that share a page. */
export const pageShareTargets = (title: string, url: string) => ({
  whatsApp: whatsApp(`${encoded(title)}%20${encoded(url)}`),
  x: x(title, url),
  email: email(encoded(title), `Check%20this%20out:%20${encoded(url)}`),
});

/** Links that share a message and the page it is on. */
export const messageShareTargets = (text: string, url: string) => ({
  whatsApp: whatsApp(encoded(text)),
  x: x(text, url),
  email: email('Check%20this%20out', encoded(text)),
});

/** The page's URL without query and fragment; works during prerendering too. */
export function usePageUrl(): string {
  const { pathname } = useLocation();
  return (globalThis.location?.origin ?? settings.siteOrigin) + pathname;
}
