/*
 * Builds the top of a message page from its content. Words that may contain dates pass through the
 * writer first, and whatever comes back empty is left out or replaced by a fallback. The filter
 * state is only read here, for the jump button's target, count and group name. The moon beside the
 * title shows either a countdown or a message count.
 */
import type { Write } from '../../components/public/dated.ts';
import { HolidayCountdown } from '../../components/public/HolidayDates.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { PageHero } from '../../components/public/PageFrame.tsx';
import { CopyPageLinkButton, PageShareBar } from '../../components/public/share/ShareBar.tsx';
import { InlineText } from '../../components/public/text/GuideText.tsx';
import { SiteLink } from '../../components/site/SiteLink.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import type { Hero as HeroWords, Page } from '../../content/messages/page.ts';
import { pageCounts } from '../../utils/site/pageCounts.ts';
import type { FilterState } from './useMessageFilter.ts';

type Props = { page: Page; list: FilterState; write: Write };

/** The top of a message page: title, lead and actions on a sky, beside a moon. */
export function Hero({ page, list, write }: Props) {
  const { hero, crumbs } = page;
  // A title that needs a date has no text without one, so the last breadcrumb's label stands in,
  // and an empty title is the final resort.
  const title = write(hero.h1) ?? crumbs.at(-1)?.label ?? '';
  const date = write(hero.date);
  return (
    <PageHero
      sky={hero.countdown ? 'noon' : 'dusk'}
      crumbs={crumbs}
      title={title}
      lead={hero.lead}
      strip={hero.strip && <hero.strip />}
      aside={<Moon page={page} write={write} />}
    >
      {hero.note && (
        <p className="mt-4 max-w-[34rem]">
          <InlineText text={hero.note} />
        </p>
      )}
      {/* On phones a long sentence about the date would push the buttons off the first screen. */}
      <div className="flex flex-col-reverse sm:flex-col">
        {date && <p className="mt-4 max-w-[34rem] font-semibold max-sm:text-sm">{date}</p>}
        <Actions hero={hero} list={list} />
      </div>
      {hero.copyLinkOnPhones && <CopyPageLinkButton className="mt-3 md:hidden" />}
      {hero.share && (
        <PageShareBar
          title={hero.share === true ? undefined : hero.share}
          gridOnPhones={hero.shareOnPhones}
          className={`mt-4 ${hero.shareOnPhones ? '' : 'max-md:hidden'}`}
        />
      )}
      {hero.stats && <p className="mt-5 max-w-[34rem] text-sm">{hero.stats}</p>}
      {hero.footnote && (
        <div className="absolute top-full mt-1 sm:mt-3">
          <hero.footnote />
        </div>
      )}
    </PageHero>
  );
}

/**
 * The jump button leads to its own target if it has one, or else to the anchor that the message
 * list puts on the page. Its label follows the filter: "See {n} {group}" with 40 messages found
 * and no group name reads "See 40 messages". Only the first occurrence of each placeholder is
 * replaced.
 */
function Actions({ hero, list }: { hero: HeroWords; list: FilterState }) {
  const { jump, personal } = hero;
  // Without this, a page with neither action would keep an empty row and its top margin.
  if (!jump && !personal) return null;
  return (
    <div className="mt-5 flex flex-wrap gap-3 sm:mt-7">
      {jump && (
        <a href={jump.to ?? `#${list.anchor}`} className={PRIMARY_BUTTON_CLASS}>
          {jump.label
            .replace('{n}', String(list.found.length))
            .replace('{group}', list.groupLabel ?? 'messages')}
        </a>
      )}
      {personal && (
        <SiteLink to="/greeting-generator" className={SECONDARY_BUTTON_CLASS}>
          Make one personal
        </SiteLink>
      )}
    </div>
  );
}

/** Shows the days until the holiday, or else the number of messages. */
function Moon({ page: { path, holiday, hero }, write }: Omit<Props, 'list'>) {
  // A function is the form of words that needs a day, so this probe gives true when the writer has
  // one and undefined when it doesn't.
  const hasDates = write(() => true);
  // All three are required: a holiday key, countdown words and a known day. If one is missing, the
  // moon falls back to the count.
  if (holiday && hero.countdown && hasDates) {
    const { name, today, dated, note } = hero.countdown;
    return (
      <HolidayCountdown
        holidayKey={holiday}
        name={name}
        todayLabel={write(today) ?? name}
        note={write(note)}
        dated={dated}
        emoji={hero.emoji}
      />
    );
  }
  // A page can name what it counts, so "quotes" gives "quotes to copy".
  const label = `${hero.counted ?? 'messages'} to copy`;
  return <CountMoon count={pageCounts[path]} label={label} emoji={hero.emoji} />;
}
