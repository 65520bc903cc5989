import type { Distribution } from '#rules/mac/records.ts';
import { CLOUD_HOSTS, SITE_ORIGIN } from './config.ts';

const LEGAL_PAGES = ['privacy', 'terms', 'sms-terms'] as const;

export const distributionFor = (isStoreBuild: unknown): Distribution =>
  isStoreBuild === true ? 'mas' : 'direct';

export const legalPageUrl = (page: (typeof LEGAL_PAGES)[number], distribution: Distribution) =>
  `${SITE_ORIGIN}/${page}${distribution === 'mas' ? '?embed=1' : ''}`;

const storeExternalUrls = [
  ...LEGAL_PAGES.map((page) => legalPageUrl(page, 'mas')),
  `${SITE_ORIGIN}/login?forgot=1`,
];

/** The app-store build must not lead to our own site, except to the few pages above. */
function allowsExternalUrl(url: string, distribution: Distribution): boolean {
  if (distribution === 'direct' || storeExternalUrls.includes(url)) return true;
  const { protocol, hostname = '' } = URL.parse(url) ?? {};
  if (protocol !== 'https:') return protocol === 'mailto:';
  const ownHosts = [`.${new URL(SITE_ORIGIN).hostname}`, ...CLOUD_HOSTS];
  return !ownHosts.some((host) => `.${hostname}`.endsWith(host));
}

const isExternalUrl = (url: string) =>
  ['https:', 'http:', 'mailto:'].includes(URL.parse(url)?.protocol ?? '');

export type OpenExternal = (url: string) => void;

/** The only way by which a URL leaves the app for the browser or the mail program. */
export function externalLinkGate(
  distribution: Distribution,
  open: (url: string) => Promise<void>,
): OpenExternal {
  return (url) => {
    if (!allowsExternalUrl(url, distribution)) return;
    if (!isExternalUrl(url)) return console.warn(`Blocked unsupported external URL: ${url}`);
    open(url).catch((error) => console.error(`Failed to open external URL ${url}:`, error));
  };
}
