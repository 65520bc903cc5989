import { Link } from 'react-router';
import { Breadcrumbs } from '../../components/public/Breadcrumbs.tsx';
import type { Write } from '../../components/public/dated.ts';
import { InlineText } from '../../components/public/GuideText.tsx';
import { HolidayCountdown } from '../../components/public/HolidayDates.tsx';
import { PageShareBar } from '../../components/public/ShareBar.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import type { Hero as HeroWords, Page } from '../../content/messages/page.ts';
import { pageCounts } from '../../utils/site/pageCounts.ts';
import type { FilterState } from './useMessageFilter.ts';

type Props = { page: Page; list: FilterState; write: Write };

/** The top of a message page: title, lead and actions on a sky, beside a moon. */
export function Hero({ page, list, write }: Props) {
  const { hero, crumbs } = page;
  const title = write(hero.h1) ?? crumbs.at(-1)?.label ?? '';
  const date = write(hero.date);
  return (
    <header className={`${hero.countdown ? 'sky-noon' : 'sky-dusk'} relative overflow-hidden`}>
      {hero.strip && <hero.strip />}
      <div className="relative mx-auto grid w-full max-w-6xl items-center gap-x-10 gap-y-8 px-gutter pt-4 pb-12 md:grid-cols-[1fr_auto] lg:pb-16">
        <div>
          <Breadcrumbs items={[{ label: 'Home', to: '/' }, ...crumbs]} />
          <h1 className={`mt-4 font-letter lg:mt-8 ${titleSize(title)}`}>{title}</h1>
          <p className="mt-5 max-w-[34rem] text-lg">{hero.lead}</p>
          {hero.note && (
            <p className="mt-4 max-w-[34rem]">
              <InlineText text={hero.note} />
            </p>
          )}
          {date && <p className="mt-4 max-w-[34rem] font-semibold">{date}</p>}
          <Actions hero={hero} list={list} />
          {hero.share && (
            <PageShareBar
              title={hero.share === true ? undefined : hero.share}
              className={`mt-4 ${hero.shareOnPhones ? '' : 'max-md:hidden'}`}
            />
          )}
          {hero.stats && <p className="mt-5 max-w-[34rem] text-sm">{hero.stats}</p>}
        </div>
        <Moon page={page} isDated={write(() => true) === true} />
      </div>
    </header>
  );
}

/** Long titles are smaller; short ones shrink on narrow phones so that a long word fits. */
const titleSize = (title: string) =>
  title.length > 36 ? 'text-3xl' : 'text-4xl max-sm:text-[clamp(2.125rem,11.2vw,2.75rem)]';

function Actions({ hero, list }: { hero: HeroWords; list: FilterState }) {
  const { jump, personal } = hero;
  if (!jump && !personal) return null;
  return (
    <div className="mt-7 flex flex-wrap gap-3">
      {jump && (
        <a href={jump.to ?? `#${list.anchor}`} className={PRIMARY_BUTTON_CLASS}>
          {jump.label
            .replace('{n}', String(list.found.length))
            .replace('{group}', list.groupLabel ?? 'messages')}
        </a>
      )}
      {personal && (
        <Link to="/greeting-generator" className={SECONDARY_BUTTON_CLASS}>
          Make one personal
        </Link>
      )}
    </div>
  );
}

/** Shows the days until the holiday, or else the number of messages. */
function Moon({ page: { path, holiday, hero }, isDated }: { page: Page; isDated: boolean }) {
  if (holiday && hero.countdown && isDated) {
    const { name, today, dated } = hero.countdown;
    return (
      <HolidayCountdown
        holidayKey={holiday}
        name={name}
        todayLabel={today}
        dated={dated}
        emoji={hero.emoji}
        className="mx-auto size-72 lg:size-[25rem]"
      />
    );
  }
  return (
    <>
      <div className="moon moon-1 max-md:hidden md:size-72 lg:size-[25rem]">
        <p className="text-center">
          {hero.emoji && (
            <span className="block text-2xl" aria-hidden>
              {hero.emoji}
            </span>
          )}
          <span className="block font-letter text-5xl">{pageCounts[path]}</span>{' '}
          <span className="text-lg">messages to copy</span>
        </p>
      </div>
      <span aria-hidden className="moon moon-1 absolute top-0 -right-10 size-24 md:hidden" />
    </>
  );
}
