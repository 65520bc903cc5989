/*
 * Shows a quote for today above a list of quotes that can be searched and filtered by category or
 * favorites. Category, search text and favorites are separate pieces of state, and the visible
 * list is worked out from them on each render. Favorites are quote positions, loaded from a store
 * on mount and written back on each change. The featured quote and the cards in the list share one
 * component for the text and its copy and share buttons.
 */
import { Share2, Sun } from 'lucide-react';
import { type ComponentProps, useRef, useState } from 'react';
import { formatDateKey } from '#rules/dateLabels.ts';
import { capitalized } from '#rules/occasionDisplay.ts';
import { CopyMessageButton } from '../../components/public/messages/CopyMessageButton.tsx';
import { FavoriteButton } from '../../components/public/messages/FavoriteButton.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { SearchField } from '../../components/search/SearchField.tsx';
import { CitedPageSaveDate } from '../../components/signup/CitedPageSaveDate.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import { EmptyBox } from '../../components/ui/EmptyBox.tsx';
import { CARD_CLASS, SECONDARY_BUTTON_CLASS, TAG_CLASS } from '../../components/ui/styles.ts';
import { settings } from '../../config/settings.ts';
import {
  DAILY_QUOTES,
  type DailyQuote,
  QUOTE_CATEGORIES,
} from '../../content/ideas/dailyQuotes.ts';
import { tool } from '../../content/ideas/quote-of-the-day.ts';
import { useToday } from '../../hooks/useToday.ts';
import { IS_PRERENDERING } from '../../utils/browser/environment.ts';
import { shareOrCopy } from '../../utils/browser/shareOrCopy.ts';
import { toggled } from '../../utils/toggled.ts';
import { favoriteQuotes, filterQuotes, quoteForToday } from './quotes.ts';

/**
 * The counts are worked out once, when the module loads, over each whole category. They don't
 * shrink while the visitor searches, unlike the number in the status line.
 */
const categoryChips = QUOTE_CATEGORIES.map(({ id, label }) => ({
  value: id,
  label: `${label} (${filterQuotes({ category: id }).length})`,
}));

export default function QuoteOfTheDayPage() {
  const today = useToday();
  // Prerendering can't know the visitor's date.
  const featured = IS_PRERENDERING ? undefined : quoteForToday();
  // Starts with the chip that has the id 'all', so the chip row has a pressed chip from the first
  // render.
  const [category, setCategory] = useState('all');
  // Kept apart from the category, so that leaving the favorites returns to the category chosen
  // before.
  const [favoritesOnly, setFavoritesOnly] = useState(false);
  const [search, setSearch] = useState('');
  // The function form reads the store only on the first render. When nothing has been stored, the
  // list starts empty.
  const [favorites, setFavorites] = useState(() => favoriteQuotes.get() ?? []);
  const list = useRef<HTMLElement>(null);
  // Undefined means no limit to favorites, whereas an empty array is a limit that has no positions
  // in it. Keep that difference when changing this, or a visitor without favorites would get the
  // full list under the favorites chip.
  const quotes = filterQuotes({ category, search, only: favoritesOnly ? favorites : undefined });

  /** Only the favorites chip can be pressed off; the category stays chosen underneath it. */
  function pressChip(chip?: string) {
    // A chip pressed off arrives as undefined, which also ends the favorites view. From 'all',
    // pressing favorites sets the flag and leaves the category alone; pressing it again clears the
    // flag, and 'all' is back.
    setFavoritesOnly(chip === 'favorites');
    // Without the first test, pressing the chosen category again would clear it; without the
    // second, 'favorites' would be stored as a category.
    if (chip && chip !== 'favorites') setCategory(chip);
  }

  // Quotes are identified by their position, which is also what the store holds. Changing the
  // positions in the content would therefore make saved favorites point to other quotes.
  function toggleFavorite(position: number) {
    // The same new list goes to the state and to the store, so the page and the stored copy match
    // without reading the store again.
    const next = toggled(favorites, position);
    setFavorites(next);
    favoriteQuotes.set(next);
    // The card is about to leave the list, and would take the focus with it.
    if (favoritesOnly) list.current?.focus({ preventScroll: true });
  }

  return (
    <ToolFrame
      tool={tool}
      pending={!featured}
      moon={<CountMoon emoji="💬" count={DAILY_QUOTES.length} label="quotes" />}
      fields={
        featured && (
          <section className={`${CARD_CLASS} shadow-letter`}>
            <h2 className="mb-4 flex gap-2 text-sm font-semibold">
              <Sun className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
              Today's Quote: {formatDateKey(today, 'long')}
            </h2>
            <Quote quote={featured} size="text-xl sm:text-2xl" copy={{ variant: 'primary' }} />
          </section>
        )
      }
    >
      <section ref={list} tabIndex={-1} className="space-y-4 outline-none">
        <h2 className="sr-only">All quotes</h2>
        <ChipGroup
          label="Category"
          options={[
            ...categoryChips,
            { value: 'favorites', label: `Favorites (${favorites.length})` },
          ]}
          value={favoritesOnly ? 'favorites' : category}
          onChange={pressChip}
          clearable
        />
        <SearchField
          id="quote-search"
          label="Search quotes"
          placeholder="Search quotes by keyword or author..."
          value={search}
          onChange={setSearch}
        />
        <p role="status" className="sr-only">
          Quotes found: {quotes.length}
        </p>
        {quotes.length > 0 ? (
          <ul className="grid gap-5 pt-2 md:grid-cols-2">
            {quotes.map((quote) => (
              <QuoteCard
                key={quote.position}
                quote={quote}
                isFavorite={favorites.includes(quote.position)}
                onToggleFavorite={() => toggleFavorite(quote.position)}
              />
            ))}
          </ul>
        ) : (
          <EmptyBox
            heading="h3"
            title="No quotes found"
            text="Try a different category or search term"
          />
        )}
      </section>
      <CitedPageSaveDate path={tool.path} />
    </ToolFrame>
  );
}

type CardProps = { quote: DailyQuote; isFavorite: boolean; onToggleFavorite: () => void };

/**
 * Keeps no state: the page tells it whether the quote is a favorite. The accessible label names
 * the author, because the same button appears on each card and the short title wouldn't tell them
 * apart.
 */
function QuoteCard({ quote, isFavorite, onToggleFavorite }: CardProps) {
  const { author, category, position } = quote;
  return (
    <li className={`${CARD_CLASS} flex flex-col`}>
      <div className="-mt-2 -mr-2 flex items-center justify-between">
        <span className={TAG_CLASS}>{capitalized(category)}</span>
        <FavoriteButton
          title={isFavorite ? 'Remove from favorites' : 'Add to favorites'}
          aria-label={
            isFavorite
              ? `Remove quote by ${author} from favorites`
              : `Save quote by ${author} to favorites`
          }
          isFavorite={isFavorite}
          onClick={onToggleFavorite}
        />
      </div>
      <Quote
        quote={quote}
        size="text-lg"
        copy={{ variant: 'quiet', index: position, group: category }}
      />
    </li>
  );
}

type QuoteProps = {
  quote: DailyQuote;
  size: string;
  /**
   * The text is left out because the component builds it from the quote. Callers choose only the
   * other settings of the button, such as its variant, or the index and group of a card in the
   * list.
   */
  copy: Omit<ComponentProps<typeof CopyMessageButton>, 'text'>;
};

function Quote({ quote: { text, author }, size, copy }: QuoteProps) {
  // A quote "Be kind" by Ann is copied as "Be kind" (Ann), with the quotation marks included.
  const copyText = `"${text}" (${author})`;
  // Sharing adds a blank line and this page's address to the copied form, so a recipient can find
  // the page. The copy button gives the quote and author alone.
  const shareText = `${copyText}\n\nMore daily quotes at ${settings.siteOrigin}${tool.path}`;
  return (
    <>
      <p data-message="" className={`font-letter text-pretty ${size}`}>
        "{text}"
      </p>
      <p className="mt-1 text-sm text-ink-soft">{author}</p>
      <div className="mt-auto flex flex-wrap gap-3 pt-4">
        <CopyMessageButton text={copyText} {...copy} />
        <button
          type="button"
          onClick={() => shareOrCopy({ text: shareText })}
          className={SECONDARY_BUTTON_CLASS}
        >
          <Share2 className="size-5" strokeWidth={1.75} aria-hidden />
          Share
        </button>
      </div>
    </>
  );
}
