/*
 * Assembles a message page from its content. The holiday days produce the writer, and the filter
 * state and FAQ are then prepared with it before anything is drawn. Hero and blocks receive the
 * same filter state, so a chip pressed in the list also changes the count on the hero's jump
 * button.
 */
import { SEO } from '../../components/head/SEO.tsx';
import { writerFor } from '../../components/public/dated.ts';
import { headOf } from '../../components/public/headOf.ts';
import { PageBody } from '../../components/public/PageFrame.tsx';
import { ForeignPhrasesContext } from '../../components/public/text/ForeignPhrases.tsx';
import { PageOccasionContext } from '../../components/site/SiteLink.tsx';
import type { Page } from '../../content/messages/page.ts';
import { upcomingHolidayOccurrences } from '../../utils/dates/holidayDates.ts';
import { Blocks } from './Blocks.tsx';
import { Hero } from './Hero.tsx';
import { useMessageFilter } from './useMessageFilter.ts';

/** Turns a content file's default export into a component for the router. */
export const pageOf = (page: Page) => () => <MessagePage page={page} />;

function MessagePage({ page }: { page: Page }) {
  const days = page.holiday ? upcomingHolidayOccurrences(page.holiday) : [];
  const otherDays = (page.otherHolidays ?? []).map((key) => upcomingHolidayOccurrences(key));
  const write = writerFor(days, ...otherDays);
  // Runs on every page, even one without a filter, because React hooks can't be called
  // conditionally.
  const list = useMessageFilter(page.filter, write);
  // An entry whose words can't be written yields an empty array, which flatMap removes.
  const faq = page.faq.flatMap((entry) => write(entry) ?? []);
  // The occasion context covers the hero and the body, so links in either can read it.
  return (
    <ForeignPhrasesContext value={page.foreign}>
      <SEO {...headOf({ ...page, faq }, write)} type={page.filter ? 'website' : 'article'} />
      <PageOccasionContext value={page.occasion}>
        <Hero page={page} list={list} write={write} />
        <PageBody>
          <Blocks page={page} list={list} write={write} faq={faq} />
        </PageBody>
      </PageOccasionContext>
    </ForeignPhrasesContext>
  );
}
