/*
 * Shows a search dialog that ranks pages again on each render from the text typed so far. The
 * trimmed text decides between two modes: a ranked outcome, or the popular pages while it is too
 * short. Both modes feed the same list, and one key handler serves the field and the links in it.
 * Following any link here closes the dialog and loads the page as a full document.
 */
import { type KeyboardEvent, useRef, useState } from 'react';
import { Link } from 'react-router';
import { counted } from '#rules/textForms.ts';
import { prepareSearchIndex, rankPages, type SearchOutcome } from '../../utils/search/rankPages.ts';
import { POPULAR_PAGES, SEARCH_INDEX } from '../../utils/search/searchIndex.ts';
import { Modal } from '../ui/Modal.tsx';
import { TEXT_LINK_CLASS } from '../ui/styles.ts';
import { SearchField } from './SearchField.tsx';

const MIN_SEARCH_LENGTH = 2;
/**
 * Prepared once when the module loads, so typing costs only the ranking.
 */
const index = prepareSearchIndex(SEARCH_INDEX);

/**
 * The order of the tests matters: no results first, then partial matches, and only then whether
 * the list was cut. With 8 results out of 20 full matches it says "Top 8 of 20 pages"; with all 8
 * of 8 shown it gives just the count.
 */
function searchStatusText(query: string, { results, total, partial }: SearchOutcome): string {
  const shown = results.length;
  if (shown === 0) return `No pages match “${query}”.`;
  if (partial) {
    return `No page matches every word. ${shown} ${shown === 1 ? 'page matches' : 'pages match'} some of them.`;
  }
  if (total > shown) return `Top ${shown} of ${total} pages`;
  return counted(total, 'page');
}

/** The site search dialog. */
export default function AdvancedSearch({ onClose }: { onClose: () => void }) {
  const [typed, setTyped] = useState('');
  const field = useRef<HTMLInputElement>(null);
  const list = useRef<HTMLUListElement>(null);
  const query = typed.trim();
  // Undefined means "not searched yet", which differs from an outcome without results: "a " trims
  // to one character and shows popular pages, while an unknown word shows the advice to try
  // another.
  const outcome = query.length >= MIN_SEARCH_LENGTH ? rankPages(index, query) : undefined;
  const pages = outcome?.results ?? POPULAR_PAGES;

  /** The arrow keys move through the field and the links; Enter in the field opens the best match. */
  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    // During input method composition, arrows and Enter belong to the choice of characters and
    // must not move the focus or open a page.
    if (event.nativeEvent.isComposing) return;
    const links = list.current?.querySelectorAll('a') ?? [];
    // Read from the DOM on each key press, so the order follows the links now shown. The field is
    // stop 0 and the best match is stop 1; without a list only the field remains.
    const stops: (HTMLElement | null)[] = [field.current, ...links];
    const position = stops.indexOf(event.currentTarget);
    // Other keys give undefined and keep their normal effect, as does ArrowUp in the field, where
    // 0 - 1 is below zero. ArrowDown on the last link finds no stop, so the focus stays there.
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (step && position + step >= 0) {
      event.preventDefault();
      stops[position + step]?.focus();
    } else if (event.key === 'Enter' && position === 0 && outcome) {
      // Enter on a link has a position of 1 or more and is left to the browser. In the field it
      // does nothing before a search, so a popular page is not opened by accident.
      event.preventDefault();
      stops[1]?.click();
    }
  }

  // Results include pages outside the router, such as the download page.
  const pageLoad = { reloadDocument: true, onClick: onClose };
  const textLink = (to: string, label: string) => (
    <Link {...pageLoad} to={to} className={`py-3 ${TEXT_LINK_CLASS}`}>
      {label}
    </Link>
  );

  return (
    <Modal open place="top" title="Search" closeLabel="Close search" onClose={onClose}>
      <SearchField
        ref={field}
        label="Search pages"
        placeholder="Try mom, anniversary or sympathy"
        inputMode="search"
        enterKeyHint="go"
        autoCorrect="off"
        spellCheck={false}
        value={typed}
        onChange={setTyped}
        onKeyDown={onKeyDown}
        className="max-sm:pr-2 max-sm:placeholder:text-sm"
      />
      <div className="mt-4 text-sm text-ink-soft wrap-anywhere">
        <p role="status">{outcome && searchStatusText(query, outcome)}</p>
        {!outcome && <p>Popular pages</p>}
      </div>
      {pages.length === 0 ? (
        <p className="mt-3">
          Try another word, or {textLink('/templates', 'browse all templates')}. Still stuck?{' '}
          {textLink('/contact', 'Contact us')}.
        </p>
      ) : (
        <>
          <ul
            ref={list}
            aria-label={outcome ? 'Results' : 'Popular pages'}
            className="-mx-3 mt-2 max-h-[max(8rem,100dvh-20rem)] overflow-y-auto sm:max-h-[max(8rem,80dvh-17rem)]"
          >
            {pages.map(({ url, title, category }) => (
              <li key={url}>
                <Link
                  {...pageLoad}
                  to={url}
                  onKeyDown={onKeyDown}
                  className="block rounded-control px-3 py-1.5 -outline-offset-3 transition-colors hover:bg-moon-pale focus-visible:bg-moon-pale"
                >
                  <span className="block font-medium">{title}</span>{' '}
                  <span className="block text-xs text-ink-soft">{category}</span>
                </Link>
              </li>
            ))}
          </ul>
          <p className="mt-2 border-t border-line pt-4 text-sm text-ink-soft">
            Not what you need? {textLink('/templates', 'Browse all templates')} or{' '}
            {textLink('/contact', 'contact us')}.
          </p>
        </>
      )}
    </Modal>
  );
}
