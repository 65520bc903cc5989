import {
  type FaqEntry,
  faqSchema,
  schemaGraph,
  webPageSchema,
} from '../../components/head/schemas.ts';
import type { HeadProps } from '../../components/head/tags.ts';
import type { FaqOpen } from '../../components/public/FaqList.tsx';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import { settings } from '../../config/settings.ts';

type Target = { to: string; label: string };

/** A link that is styled as a button, by default a secondary one. */
export type Action = Target & {
  look?: 'primary' | 'link';
  /** Replaces the link for signed-in visitors. */
  signedIn?: Target;
};

export type Offer = { heading: string; text?: string; actions: Action[] };

export type Step = { title: string; text: string; tip?: string };

/** Texts are in guide markup, with links to any target. */
export type InfoBlock =
  | {
      kind?: undefined;
      heading: string;
      text: string;
      more?: [heading: string, text: string][];
      actions?: Action[];
    }
  | { kind: 'steps'; heading?: string; steps: Step[]; numbers?: 'plain' | 'padded' }
  | { kind: 'pair'; items: Step[] }
  | { kind: 'questions'; heading?: string; faqs: FaqEntry[]; open?: FaqOpen }
  | { kind: 'links'; heading: string; links: Target[] }
  | ({ kind: 'offer' } & Offer)
  | { kind: 'actions'; actions: Action[] };

/** The words of an information page or a guide. */
export type InfoContent = {
  head: HeadProps;
  /** Structured data that goes in the body. */
  bodySchema?: object;
  hero: {
    emoji: string;
    crumb?: string;
    eyebrow?: string;
    title: string;
    lead: string;
    action?: Action;
    /** Small print at the end. */
    note?: string;
  };
  blocks: InfoBlock[];
  /** Whether the page ends with "You might also like". */
  related?: boolean;
};

export const signUp = ({
  source = '',
  label = 'Sign up free',
  signedInLabel = 'Open dashboard',
} = {}): Action => ({
  to: signupLink(source),
  label,
  look: 'primary',
  signedIn: { to: '/home', label: signedInLabel },
});

export const contactSupport: Action = { to: '/contact', label: 'Contact support' };

/** The support address as a link in markup. */
export const SUPPORT_LINK = `[${settings.supportEmail}](mailto:${settings.supportEmail})`;

export const pageWithFaqSchema = (page: Parameters<typeof webPageSchema>[0], faqs: FaqEntry[]) =>
  schemaGraph(webPageSchema(page), faqSchema(faqs));
