/*
 * Lists anniversary gifts by year, narrowed by a year chip and a recipient chip. The page holds
 * all the state: the filters decide which rows and which gift groups appear, and a single open
 * year decides which row is unfolded. Rows only report a press on their heading and get their open
 * flag back. The total in the moon, the count in each row and the columns of an open row all go
 * through the same group filter, so they agree with each other.
 */
import { ChevronDown } from 'lucide-react';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { CardGrid } from '../../components/public/CardGrid.tsx';
import { RelatedPages } from '../../components/public/links/PageLinks.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { SessionLink, signupLink } from '../../components/signup/SessionLink.tsx';
import { StickyCtaBar } from '../../components/signup/StickyCtaBar.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import { LINK_CLASS } from '../../components/ui/styles.ts';
import {
  ANNIVERSARY_GIFT_TIPS,
  GIFT_GROUPS,
  GIFT_RECIPIENT_FILTERS,
  offer,
  tool,
} from '../../content/ideas/anniversary-gifts.ts';
import {
  ANNIVERSARY_GIFT_YEARS,
  type AnniversaryGiftYear,
} from '../../content/ideas/anniversaryGiftYears.ts';
import { bringIntoView } from '../../utils/browser/bringIntoView.ts';
import { ordinalText } from '../../utils/ordinalText.ts';
import { chipsOf } from './options.ts';

type Filter = (typeof GIFT_RECIPIENT_FILTERS)[number]['id'];

/**
 * Chip values are strings while the data has numbers, so comparisons with the selected chip
 * convert the year first.
 */
const yearChips = ANNIVERSARY_GIFT_YEARS.map(({ year }) => ({
  value: String(year),
  label: ordinalText(year),
}));

/**
 * The filter 'all' keeps every group and any other value keeps the one group with that id. The ids
 * double as keys into a year's gifts, so a group needs a matching gift list in every year.
 */
const groupsOf = (filter: Filter) =>
  GIFT_GROUPS.filter(({ id }) => filter === 'all' || id === filter);
const ideasForFilter = ({ gifts }: AnniversaryGiftYear, filter: Filter) =>
  groupsOf(filter).flatMap(({ id }) => gifts[id]);

export default function AnniversaryGiftIdeasPage() {
  // Undefined means that no year is chosen and all rows are listed.
  const [selected, setSelected] = useState<string>();
  const [filter, setFilter] = useState<Filter>('all');
  // Holding one year rather than a flag per row means that opening a row closes the one open
  // before. Undefined means all are closed. The year chips don't touch it, so choosing year 5
  // while year 1 is open shows row 5 still folded.
  const [openYear, setOpenYear] = useState<number | undefined>(1);
  // Remembers the chip pressed last, so that the focus has somewhere to go when the button that
  // clears the year disappears.
  const pressedChip = useRef<HTMLElement>(null);
  const rows = ANNIVERSARY_GIFT_YEARS.filter(({ year }) => !selected || selected === String(year));
  // Counts the gifts after both filters. If the one listed year had 4 gifts in each of three
  // groups, 'all' would give 12 and a single recipient 4.
  const count = rows.flatMap((row) => ideasForFilter(row, filter)).length;

  // The button that calls this is rendered only while a year is selected, so it vanishes with the
  // update. Moving the focus to the chip keeps keyboard users at their place instead of dropping
  // them at the top of the document.
  function showAllYears() {
    setSelected(undefined);
    pressedChip.current?.focus();
  }

  return (
    <>
      <ToolFrame
        tool={tool}
        moon={<CountMoon emoji="🎁" count={count} label="gift ideas" />}
        fields={
          <div className="space-y-2">
            <ChipGroup
              label="Anniversary year"
              options={yearChips}
              value={selected}
              onChange={(year, chip) => {
                setSelected(year);
                pressedChip.current = chip;
              }}
              clearable
            />
            {selected && (
              <button type="button" onClick={showAllYears} className={LINK_CLASS}>
                Show all years
              </button>
            )}
            <ChipGroup
              label="Recipient"
              options={chipsOf(GIFT_RECIPIENT_FILTERS)}
              value={filter}
              onChange={(id = 'all') => setFilter(id)}
            />
          </div>
        }
        last={
          <div>
            <p className="mb-1 text-sm font-semibold">Keep exploring</p>
            <RelatedPages />
          </div>
        }
      >
        <div className="border-t border-line">
          <p role="status" className="sr-only">
            {count} gift ideas
          </p>
          {rows.map((row) => (
            <AnniversaryYearRow
              key={row.year}
              row={row}
              filter={filter}
              open={row.year === openYear}
              onToggle={() => setOpenYear(row.year === openYear ? undefined : row.year)}
            />
          ))}
        </div>
        <CardGrid cards={ANNIVERSARY_GIFT_TIPS} />
        <OfferBox offer={offer} isMain />
      </ToolFrame>
      <StickyCtaBar />
    </>
  );
}

type RowProps = { row: AnniversaryGiftYear; filter: Filter; open: boolean; onToggle: () => void };

/**
 * Has no state of its own: the page owns the open flag, which is how one row can close another.
 * The gift columns exist in the DOM only while the row is open, but the heading shows the filtered
 * count either way.
 */
function AnniversaryYearRow({ row, filter, open, onToggle }: RowProps) {
  const { year, traditional, modern, emoji, gifts } = row;
  return (
    <section className="border-b border-line">
      <h2>
        <button
          type="button"
          aria-expanded={open}
          onClick={({ currentTarget }) => {
            // React would otherwise apply the update only after this handler, and the scroll
            // position would be worked out from the old layout, with the other row still unfolded.
            flushSync(onToggle);
            // A row that closes above this one can pull it off the screen.
            bringIntoView(currentTarget);
          }}
          className="flex w-full cursor-pointer items-center gap-4 py-4 text-left"
        >
          <span className="w-7 shrink-0 text-xl" aria-hidden>
            {emoji}
          </span>
          <span className="flex-1">
            <span className="block font-letter text-lg">
              {ordinalText(year)} Anniversary: {traditional}
            </span>{' '}
            <span className="text-sm text-ink-soft">
              Modern: {modern} · {ideasForFilter(row, filter).length} ideas
            </span>
          </span>
          <ChevronDown
            className={`size-5 shrink-0 ${open ? 'rotate-180' : ''}`}
            strokeWidth={1.75}
            aria-hidden
          />
        </button>
      </h2>
      {open && (
        <div className="pb-6 sm:pl-11">
          <div className="mb-4 grid gap-6 md:grid-cols-3">
            {groupsOf(filter).map(({ id, heading }) => (
              <div key={id}>
                <h3 className="text-sm font-semibold">{heading}</h3>
                <ul className="mt-2 space-y-1.5">
                  {gifts[id].map((idea) => (
                    <li key={idea} className="rounded-control bg-mist px-4 py-2">
                      {idea}
                    </li>
                  ))}
                </ul>
              </div>
            ))}
          </div>
          <SessionLink to={signupLink(offer.signup.source)} className={LINK_CLASS}>
            Save your anniversary and get an email reminder →
          </SessionLink>
        </div>
      )}
    </section>
  );
}
