/*
 * Joins each provider's shared details with its purpose text, and holds the wording of the page
 * around that list. The document's own sections are empty, because the providers are exported
 * separately as SUB_PROCESSORS.
 */
import { SERVICE_PROVIDERS } from '../../../utils/site/serviceProviders.ts';
import { contactSupport, signUp } from '../page.ts';
import { type LegalDocument, LOCAL_NOTE, privacyLink } from './document.ts';
import { AI_DRAFT_DATA, PROVIDER_PURPOSES } from './providerPurposes.ts';

/**
 * This order is the order of the exported list. The literal types let each role index both
 * lookups, so a role missing from either fails type checking.
 */
const roles = ['backend', 'captcha', 'email', 'slack', 'formerSms', 'errors', 'ai'] as const;
/**
 * Only this copy gets the longer AI text; PROVIDER_PURPOSES.ai stays short for its other readers.
 */
const purposes = { ...PROVIDER_PURPOSES, ai: `${PROVIDER_PURPOSES.ai} ${AI_DRAFT_DATA}` };

/**
 * The purpose comes after the spread, so it wins over a field of the same name.
 */
export const SUB_PROCESSORS = roles.map((role) => ({
  ...SERVICE_PROVIDERS[role],
  purpose: purposes[role],
}));

export const subProcessors: LegalDocument = {
  head: {
    title: 'Sub-Processors',
    description:
      'A transparent list of the sub-processors that Tivalune uses for hosting, email delivery, monitoring and AI features.',
    path: '/subprocessors',
  },
  eyebrow: 'Privacy and trust',
  title: 'Tivalune sub-processors',
  lead: `Tivalune relies on a small number of outside providers that process data on its behalf. This list shows the active ones, what they do and the primary region disclosed today.${LOCAL_NOTE}`,
  updated: 'October 5, 2026',
  sections: [],
  offer: {
    heading: 'Ready to use Tivalune?',
    text: 'Start with your first date, or contact support with any privacy questions.',
    actions: [signUp(), contactSupport, privacyLink],
  },
  embeddedActions: [contactSupport, privacyLink],
};
