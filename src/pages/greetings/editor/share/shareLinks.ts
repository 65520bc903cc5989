/*
 * Builds the links that carry a greeting to WhatsApp, mail, X and Facebook, and opens links in a
 * new window. X and Facebook get at most 240 code points of the text, the other two all of it.
 */
import { mailLink, whatsAppLink, xLink } from '../../../../components/public/share/share.ts';
import { settings } from '../../../../config/settings.ts';

const encoded = encodeURIComponent;

/**
 * With `noopener`, `window.open` returns null, so a caller can't tell from the result whether a
 * window opened.
 */
export const openInNewWindow = (url: string) => window.open(url, '_blank', 'noopener,noreferrer');

/** Links that share a message outside Tivalune. */
export function greetingShareLinks(recipient: string, text: string, phone: string) {
  // By code point: half an emoji can't be URL-encoded.
  const excerpt = [...text].slice(0, 240).join('');
  // Encoded here because the Facebook address is put together by hand below.
  const quote = encoded(`${excerpt}\n\n(via Tivalune)`);
  return {
    whatsapp: whatsAppLink(text, phone.replace(/[^\d+]/g, '').replace(/^\+/, '')),
    email: mailLink(`A greeting for ${recipient}`, text),
    twitter: xLink(`${excerpt}\n\n(via @tivalune)`),
    facebook: `https://www.facebook.com/sharer/sharer.php?u=${encoded(settings.siteOrigin)}&quote=${quote}`,
  };
}
