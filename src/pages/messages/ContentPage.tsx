/*
 * Turns one page's content into a full page. The holiday days are looked up first and become a
 * writer that fills dates into words. The browser state and the FAQ both need that writer, and the
 * head, hero and blocks then share the results.
 */
import { SEO } from '../../components/head/SEO.tsx';
import { writerFor } from '../../components/public/dated.ts';
import { headOf } from '../../components/public/headOf.ts';
import type { Page } from '../../content/page.ts';
import { upcomingHolidayOccurrences } from '../../utils/dates/holidayDates.ts';
import { Blocks } from './Blocks.tsx';
import { Hero } from './Hero.tsx';
import { useBrowser } from './useBrowser.ts';

/** Gives a page's words the form that the router draws. */
export const pageOf = (page: Page) => () => <ContentPage page={page} />;

/** Draws any public page of messages from its words. */
function ContentPage({ page }: { page: Page }) {
  const days = page.holiday ? upcomingHolidayOccurrences(page.holiday) : [];
  const otherDays = (page.otherHolidays ?? []).map((key) => upcomingHolidayOccurrences(key));
  // The page's own holiday goes first and the others follow in the order the content lists them.
  const write = writerFor(days, ...otherDays);
  const browser = useBrowser(page.browser, write);
  // Entries that the writer can't fill are dropped here, so the head and the blocks get the same
  // FAQ list.
  const faq = page.faq.flatMap((entry) => write(entry) ?? []);
  return (
    <>
      <SEO {...headOf({ ...page, faq }, write)} type={page.browser ? 'website' : 'article'} />
      <Hero page={page} browser={browser} write={write} />
      <div className="mx-auto flex w-full max-w-6xl flex-col gap-section px-gutter pt-12 pb-section sm:pt-16">
        <Blocks page={page} browser={browser} write={write} faq={faq} />
      </div>
    </>
  );
}
