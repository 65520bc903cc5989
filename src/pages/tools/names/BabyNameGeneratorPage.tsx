/*
 * Lets visitors browse, filter and favorite baby names, or jump to a random or suggested one. The
 * page owns the filter, the favorites and the open card, and works out the visible names from the
 * first two on every render. The filter controls and the cards only report clicks, which come back
 * as new state. Several actions remove the element that was just used, so they also move the
 * focus.
 */
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { nounFor } from '#rules/textForms.ts';
import { CardGrid } from '../../../components/public/CardGrid.tsx';
import { CountMoon } from '../../../components/public/moons/CountMoon.tsx';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { EmptyBox } from '../../../components/ui/EmptyBox.tsx';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import { MODERN_NAME_IDEAS, NAME_TIPS, offer, tool } from '../../../content/tools/baby-names.ts';
import { BABY_NAMES } from '../../../content/tools/names/babyNames.ts';
import { focusFirstButton } from '../../../utils/browser/focusFirstButton.ts';
import { scrollIntoView } from '../../../utils/browser/scrollToTop.ts';
import { pickRandom } from '../../../utils/pickRandom.ts';
import { toggled } from '../../../utils/toggled.ts';
import { ChoiceList } from '../ChoiceList.tsx';
import { BabyNameCard } from './BabyNameCard.tsx';
import { BabyNameFilters } from './BabyNameFilters.tsx';
import { type NameFilter, NO_FILTER, visibleBabyNames } from './visibleBabyNames.ts';

const countOf = (wanted: string) => BABY_NAMES.filter(({ gender }) => gender === wanted).length;
/**
 * Counted once at load, over all names whatever the filter. An origin such as "A/B" counts under
 * "A" alone, and the Set keeps each one once.
 */
const totals = [
  `👧 ${countOf('F')} Girl Names`,
  `👦 ${countOf('M')} Boy Names`,
  `🌟 ${countOf('U')} Unisex`,
  `🌍 ${new Set(BABY_NAMES.map(({ origin }) => origin.split('/')[0])).size} Origins`,
];
/**
 * Keeps the order of the ideas, and skips an idea that has no record in the list.
 */
const ideas = MODERN_NAME_IDEAS.flatMap((idea) => BABY_NAMES.filter(({ name }) => name === idea));

/**
 * With 3 names and a letter set this gives "Showing 3 names (filtered)". Gender alone doesn't add
 * the note, and favorites change the wording instead.
 */
function resultLine(count: number, { letter, style, search, favoritesOnly }: NameFilter) {
  const names = nounFor(count, 'name');
  const line = favoritesOnly ? `❤️ ${count} favorited ${names}` : `Showing ${count} ${names}`;
  return letter || style || search ? `${line} (filtered)` : line;
}

export default function BabyNameGeneratorPage() {
  const [filter, setFilter] = useState(NO_FILTER);
  // Holds one name, not a list, so opening a card closes the one before. Undefined means all are
  // closed.
  const [expanded, setExpanded] = useState<string>();
  // Names, not records. They live in this component's state, so they are gone after a reload.
  const [favorites, setFavorites] = useState<string[]>([]);
  const list = useRef<HTMLElement>(null);
  // The random button draws from these too, or from the full list when nothing matches.
  const visible = visibleBabyNames(filter, favorites);
  // Merges into the filter of the current render, so fields to be changed together must go in one
  // call: a second call in the same event would undo the first.
  const change = (values: Partial<NameFilter>) => setFilter({ ...filter, ...values });

  function revealName(name?: string) {
    // The update must be in the DOM before the lookup below. Without flushSync, React would render
    // after this handler, and a card that the search had hidden couldn't be found yet.
    flushSync(() => {
      change({ search: '', letter: '', style: '' });
      setExpanded(name);
    });
    const card = document.getElementById(`name-${name}`);
    // Focusing would make the browser scroll by its own rule, so that is turned off and the next
    // line centers the card.
    focusFirstButton(card, { preventScroll: true });
    scrollIntoView(card, 'center');
  }

  function toggleFavorite(name: string) {
    setFavorites(toggled(favorites, name));
    // The card is about to leave the list, and would take the focus with it.
    if (filter.favoritesOnly) list.current?.focus({ preventScroll: true });
  }

  function clearFilters() {
    setFilter(NO_FILTER);
    // The pressed button goes away with the empty box, so the focus moves to the search field. The
    // id must match the one set in BabyNameFilters.
    document.getElementById('baby-name-search')?.focus();
  }

  return (
    <ToolFrame
      tool={tool}
      moon={<CountMoon emoji="👶" count={BABY_NAMES.length} label="baby names" />}
      fields={
        <ul className="flex flex-wrap gap-x-6 gap-y-1 text-sm font-semibold">
          {totals.map((total) => (
            <li key={total}>{total}</li>
          ))}
        </ul>
      }
    >
      <section ref={list} tabIndex={-1} className="outline-none">
        <h2 className="sr-only">Names</h2>
        <BabyNameFilters
          filter={filter}
          onChange={change}
          favoriteCount={favorites.length}
          onRandom={() => revealName(pickRandom(visible.length ? visible : BABY_NAMES)?.name)}
        />
        <p role="status" className="mt-6 mb-4 text-sm text-ink-soft">
          {resultLine(visible.length, filter)}
        </p>
        {visible.length > 0 ? (
          <ul className="grid items-start gap-4 sm:grid-cols-2 lg:grid-cols-3">
            {visible.map((record) => (
              <BabyNameCard
                key={record.name}
                record={record}
                open={expanded === record.name}
                onToggle={() => setExpanded(expanded === record.name ? undefined : record.name)}
                isFavorite={favorites.includes(record.name)}
                onToggleFavorite={() => toggleFavorite(record.name)}
              />
            ))}
          </ul>
        ) : (
          <EmptyBox heading="h3" title="No names found" text="Try adjusting your filters or">
            <button type="button" onClick={clearFilters} className={LINK_CLASS}>
              clear all filters
            </button>
          </EmptyBox>
        )}
      </section>
      <Part heading="Modern name ideas" intro="A few modern-sounding names to start with">
        <ChoiceList
          choices={ideas.map(({ name, element, origin }) => ({
            emoji: element,
            label: name,
            detail: origin,
            // Opens the card in the list above, by the same path as the random button.
            onChoose: () => revealName(name),
          }))}
        />
      </Part>
      <CardGrid cards={NAME_TIPS} />
      <OfferBox offer={offer} isMain />
    </ToolFrame>
  );
}
