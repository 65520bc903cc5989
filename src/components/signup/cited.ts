/*
 * Matches a path to the tables of cited pages and date forms, and builds the links and click
 * reports for a cited page. Both lookups normalize the path themselves, so callers may pass it
 * raw. Links and reports take their source and campaign from the same helpers, which keeps the two
 * comparable in analytics.
 */
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { type CampaignTags, saveDateLink } from '../../utils/firstDate/saveDateLink.ts';
import { type CitedPage, citedPages } from '../../utils/site/citedPages.ts';
import { pageDateForms } from '../../utils/site/pageDateForms.ts';

/** Where on the page a call to action is. */
type Placement = 'block' | 'inline' | 'preview' | 'form';

const citedPageCampaign = 'save_date';

/** The form the tables use: lower case, without query, fragment or trailing slash. */
export const normalizePagePath = (path = '') =>
  path
    .replace(/[?#].*$/s, '')
    .replace(/\/+$/, '')
    .toLowerCase() || '/';

/**
 * Only the argument is normalized, so a table path with a capital or a trailing slash would never
 * match.
 */
export const findCitedPage = (path: string): CitedPage | undefined =>
  citedPages.find((page) => page.path === normalizePagePath(path));

export const findPageDateForm = (path: string) =>
  pageDateForms.find((form) => form.path === normalizePagePath(path));

/**
 * The last path segment: "/blog/thank-you" gives "thank-you". With no slash at all, lastIndexOf
 * returns -1 and the whole path is kept.
 */
export const citedPageSource = (page: CitedPage) => page.path.slice(page.path.lastIndexOf('/') + 1);

export const trackCitedPageClick = (page: CitedPage, placement: Placement, signedIn: boolean) =>
  trackClick('cited_page_save_date', {
    placement: `cited_page_${placement}`,
    content_type: 'cited_page',
    campaign: citedPageCampaign,
    citedPage: citedPageSource(page),
    authenticated: signedIn,
  });

export const citedPageTags = (page: CitedPage, placement: Placement): CampaignTags => ({
  utm_source: citedPageSource(page),
  utm_medium: 'cited_page',
  utm_campaign: citedPageCampaign,
  utm_content: placement,
});

/** A cited page's save-a-date link; inline links lead to plain sign-up instead. */
export function citedPageLink(
  page: CitedPage,
  { signedIn, placement = 'block' }: { signedIn: boolean; placement?: Placement },
): string {
  const tags = citedPageTags(page, placement);
  if (placement !== 'inline') return saveDateLink({ add: page.add, tags, signedIn });
  // Signed-in visitors lose the tags here, as "/home" is returned bare.
  return signedIn ? '/home' : `/login?${new URLSearchParams({ tab: 'signup', ...tags })}`;
}
