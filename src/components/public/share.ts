import { useLocation } from 'react-router';
import { settings } from '../../config/settings.ts';

export const newTab = { target: '_blank', rel: 'noopener noreferrer' };

const encoded = encodeURIComponent;
const whatsApp = (text: string) => `https://wa.me/?text=${text}`;
const x = (text: string, address: string) =>
  `https://x.com/intent/tweet?text=${encoded(text)}&url=${encoded(address)}`;
const email = (subject: string, body: string) => `mailto:?subject=${subject}&body=${body}`;

/** Links that pass on a page. */
export const pageShareTargets = (title: string, address: string) => ({
  whatsApp: whatsApp(`${encoded(title)}%20${encoded(address)}`),
  x: x(title, address),
  email: email(encoded(title), `Check%20this%20out:%20${encoded(address)}`),
});

/** Links that pass on a message, found on a page. */
export const messageShareTargets = (text: string, address: string) => ({
  whatsApp: whatsApp(encoded(text)),
  x: x(text, address),
  email: email('Check%20this%20out', encoded(text)),
});

/** The page's address without query and fragment, also while it is made without a browser. */
export function usePageAddress(): string {
  const { pathname } = useLocation();
  return (globalThis.location?.origin ?? settings.siteOrigin) + pathname;
}
