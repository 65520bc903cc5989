import { type CampaignTags, saveDateLink } from '../../utils/firstDate/saveDateLink.ts';
import { type CitedPage, citedPages } from '../../utils/site/citedPages.ts';

/** Where on the page an offer stands. */
type Placement = 'block' | 'inline' | 'preview' | 'form';

export const citedPageCampaign = 'save_date';

/** A path as the tables have it: without query, fragment, capitals and slashes at the end. */
export const normalizePagePath = (path = '') =>
  path
    .replace(/[?#].*$/s, '')
    .replace(/\/+$/, '')
    .toLowerCase() || '/';

export const findCitedPage = (path: string): CitedPage | undefined =>
  citedPages.find((page) => page.path === normalizePagePath(path));

export const citedPageSource = (page: CitedPage) => page.path.slice(page.path.lastIndexOf('/') + 1);

export const citedPageTags = (page: CitedPage, placement: Placement): CampaignTags => ({
  utm_source: citedPageSource(page),
  utm_medium: 'cited_page',
  utm_campaign: citedPageCampaign,
  utm_content: placement,
});

/** The way to save a date from a cited page; links inside its text only lead to signing up. */
export function citedPageLink(
  page: CitedPage,
  { signedIn, placement = 'block' }: { signedIn: boolean; placement?: Placement },
): string {
  const tags = citedPageTags(page, placement);
  if (placement !== 'inline') return saveDateLink({ add: page.add, tags, signedIn });
  return signedIn ? '/home' : `/login?${new URLSearchParams({ tab: 'signup', ...tags })}`;
}
