import type { HeadProps } from '../../../components/head/tags.ts';
import { settings } from '../../../config/settings.ts';
import type { Action, Offer } from '../page.ts';

/** Texts are in guide markup, with links to any target. */
export type LegalSection = {
  heading: string;
  /** Lists the section under "Quick sections". */
  anchor?: { id: string; label: string };
  tinted?: boolean;
  text?: string;
  /** Bullets after the text. Other pages link to those with an ID. */
  items?: { id?: string; text: string }[];
  subsections?: [heading: string, text: string][];
};

export type LegalDocument = {
  head: HeadProps;
  eyebrow?: string;
  title: string;
  lead?: string;
  updated: string;
  sections: LegalSection[];
  /** Left out of the embedded view, which shows `embeddedActions` instead. */
  offer: Offer;
  embeddedActions?: Action[];
};

export const privacyLink: Action = { to: '/privacy', label: 'Privacy Policy', look: 'link' };

/** Ends the introduction of a page about what happens to data. */
export const LOCAL_NOTE = settings.cloudProjectConfig
  ? ''
  : ' This copy of Tivalune runs on one computer and keeps its data there; most of what follows is about the hosted service.';

export const NO_MOBILE_SHARING =
  'No mobile information is shared with third parties or affiliates for marketing or promotional purposes.';
