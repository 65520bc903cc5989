/*
 * Makes the links on template pages: the hero button, the "use this message" link and the
 * save-date links of forgot pages. Each depends on the slug and on whether the visitor is signed
 * in. The slug also yields an occasion and a relative, through small tables here and shared
 * lookups.
 */
import { readyOccasionKey } from '#rules/messages/readyOccasion.ts';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import { FORGOT_PAGES, type ForgotPageChoice } from '../../content/templates/forgotPages.ts';
import type { TemplateExample } from '../../content/templates/template.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { findFirstDatePick } from '../../utils/firstDate/firstDatePicks.ts';
import {
  occasionFromSlug,
  pickFromSlug,
  saveDateLink,
} from '../../utils/firstDate/saveDateLink.ts';

/** Pages about loss, illness or an apology, which don't speak of celebrating. */
export const CAREFUL_TEMPLATES = new Set([
  'what-to-say-when-someone-dies',
  'sorry-for-your-loss',
  'sympathy-messages',
  'condolence-messages',
  'get-well-messages',
  'apology-messages',
  'apology-to-girlfriend',
]);

type Placed = { signedIn: boolean; content: 'hero' | 'block' };

export function forgotPageSaveDateLink(
  slug: string,
  { add, who }: ForgotPageChoice,
  { signedIn, content }: Placed,
) {
  // The slug is the source, and `content` tells a click in the hero from one in a block of the
  // same page.
  const tags = {
    utm_source: slug,
    utm_medium: 'forgot_page',
    utm_campaign: 'save_date',
    utm_content: content,
  };
  return saveDateLink({ add, who, tags, signedIn });
}

export const trackForgotPageSaveDate = (
  slug: string,
  { add, who }: ForgotPageChoice,
  { signedIn, content }: Placed,
) =>
  trackClick('forgot_page_save_date', {
    placement: `forgot_page_${content}`,
    content_type: 'forgot_page',
    campaign: 'save_date',
    forgotPage: slug,
    add,
    who: who ?? null,
    authenticated: signedIn,
  });

export function heroButton(slug: string, signedIn: boolean, label = 'Set a free reminder') {
  // Forgot pages come first, so even signed-in visitors get their save-date link rather than the
  // dashboard.
  const choice = FORGOT_PAGES[slug]?.hero;
  if (choice) {
    const to = forgotPageSaveDateLink(slug, choice, { signedIn, content: 'hero' });
    return { to, label: choice.button };
  }
  if (signedIn) return { to: '/home', label: 'Open your dashboard' };

  const source = `template_hero_${slug}`;
  // Only slugs that name a yearly date go on to the save-date link; others, such as
  // get-well-messages, lead to a plain signup.
  if (!/birthday|anniversary|wedding|engagement/.test(slug))
    return { to: signupLink(source), label };
  const date = { add: occasionFromSlug(slug), who: pickFromSlug(slug) };
  return { to: saveDateLink({ ...date, tags: { utm_source: source }, signedIn }), label };
}

export function templateUseMessageLink(
  slug: string,
  { tone, type }: TemplateExample,
  signedIn: boolean,
) {
  // The type stands in only for a missing tone. "Short & Direct" becomes short_&_direct, then
  // short_%26_direct.
  const toneKey = encodeURIComponent((tone ?? type).toLowerCase().replace(/\s+/g, '_'));
  // Both starts already hold a question mark, so the parameters below can be added with an
  // ampersand.
  const start = signedIn
    ? '/greetings?source=template_example'
    : signupLink(`template_example_${slug}`);
  return `${start}&template=${slug}&tone=${toneKey}`;
}

/** Whom an example is for, if its page or its label says so: "For Mom", "To your husband". */
export function exampleFor(slug: string, { type }: TemplateExample): string | undefined {
  // "To your husband" gives "husband". A label that doesn't match gives undefined, and the page's
  // own relative wins over the label's in any case.
  const [, labelled] = /^(?:for|to) (?:an? |your )?(.+)/i.exec(type) ?? [];
  return pickFromSlug(slug) || findFirstDatePick(labelled)?.key;
}

/** Templates whose slug doesn't read as an occasion. */
const OCCASIONS: Record<string, string> = {
  'what-to-say-when-someone-dies': 'sympathy',
  'sorry-for-your-loss': 'sympathy',
  'apology-to-girlfriend': 'apology',
  'goodbye-coworker': 'farewell',
  'mothers-day-messages': "Mother's Day",
  'fathers-day-messages': "Father's Day",
  'important-dates-tracker': 'birthday',
};

/** The occasion with which the editor opens an example: a listed one, or else a custom one. */
export function templateOccasion(slug: string): string {
  // The table goes first, as it holds slugs that would be misread. For good-luck-messages the
  // lookup gives "other", so the ending is cut and the hyphens become spaces: "good luck".
  const known = OCCASIONS[slug] ?? readyOccasionKey({ eventType: slug });
  return known === 'other' ? slug.replace(/-(messages|wishes)$/, '').replaceAll('-', ' ') : known;
}
