import { canonicalUrl, NOINDEX_PATHS } from '../../components/head/canonical.ts';
import { ogImageForPage } from '../../components/head/previewImages.ts';
import { SEO } from '../../components/head/SEO.tsx';
import type { FaqEntry } from '../../components/head/schemas.ts';
import {
  breadcrumbSchema,
  faqSchema,
  schema,
  schemaGraph,
  webPageSchema,
} from '../../components/head/schemas.ts';
import { NOINDEX_FOLLOW } from '../../components/head/tags.ts';
import type { Page } from '../../content/page.ts';
import { upcomingHolidayOccurrences } from '../../utils/dates/holidayDates.ts';
import { pageCounts } from '../../utils/site/pageCounts.ts';
import {
  isSeasonalPath,
  seasonalPageDescription,
  seasonalPageTitle,
} from '../../utils/site/seasonalPages.ts';
import { Blocks } from './Blocks.tsx';
import { type Write, writerFor } from './dated.ts';
import { Hero } from './Hero.tsx';
import { useBrowser } from './useBrowser.ts';

/** Gives a page's words the form that the router draws. */
export const pageOf = (page: Page) => () => <ContentPage page={page} />;

/** Draws any public page of messages from its words. */
function ContentPage({ page }: { page: Page }) {
  const days = page.holiday ? upcomingHolidayOccurrences(page.holiday) : [];
  const write = writerFor(days);
  const browser = useBrowser(page.browser, write);
  const faq = page.faq.flatMap((entry) => write(entry) ?? []);
  return (
    <>
      <SEO {...headOf(page, write, faq, days[0]?.year)} />
      <Hero page={page} browser={browser} write={write} />
      <div className="mx-auto flex w-full max-w-6xl flex-col gap-section px-gutter pt-12 pb-section sm:pt-16">
        <Blocks page={page} browser={browser} write={write} days={days} faq={faq} />
      </div>
    </>
  );
}

function headOf(page: Page, write: Write, faq: FaqEntry[], year?: number) {
  const { path, head, crumbs } = page;
  const name = crumbs.at(-1)?.label ?? '';
  const texts = isSeasonalPath(path)
    ? {
        title: seasonalPageTitle(path, year),
        description: seasonalPageDescription(path, pageCounts[path]),
      }
    : { title: write(head?.title) ?? name, description: write(head?.description) };
  const webPage = write(head?.webPage);
  const objects = [
    ...(webPage ? [webPageSchema({ ...webPage, path })] : []),
    faqSchema(faq),
    breadcrumbSchema(...crumbs.map(({ label, to }) => ({ name: label, path: to }))),
  ];
  const keywords = write(head?.keywords);
  return {
    ...texts,
    canonical: canonicalUrl(path),
    image: ogImageForPage(path.slice(1)),
    robots: NOINDEX_PATHS.includes(path) ? NOINDEX_FOLLOW : undefined,
    type: page.browser ? 'website' : 'article',
    social: write(head?.social),
    lean: keywords !== undefined,
    keywords,
    schemas: head?.graph ? [schemaGraph(...objects)] : objects.map(schema),
  } as const;
}
