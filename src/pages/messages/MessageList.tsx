/*
 * Shows a page's messages as cards, with the search field, category chips and copy-all button that
 * go with them. The filter state comes from the caller: the parts here read it and report presses
 * back to it, while only the "copied" feedback is kept locally. `found` holds the messages that
 * match and `shown` the part of them on screen, so counts and copy-all use the first and the cards
 * use the second. Focus is moved by hand whenever an action removes the button that was pressed.
 */
import { Check, ClipboardCopy, Heart } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { flushSync } from 'react-dom';
import { CopyMessageButton } from '../../components/public/messages/CopyMessageButton.tsx';
import { FavoriteButton } from '../../components/public/messages/FavoriteButton.tsx';
import { shortMessageLabel } from '../../components/public/messages/messageText.ts';
import { ShareButtons } from '../../components/public/share/ShareButtons.tsx';
import { GuideText } from '../../components/public/text/GuideText.tsx';
import { SiteLink } from '../../components/site/SiteLink.tsx';
import {
  CARD_CLASS,
  CHIP_CLASS,
  FIELD_CLASS,
  LINK_CLASS,
  SECONDARY_BUTTON_CLASS,
  SELECTED_CHIP_CLASS,
} from '../../components/ui/styles.ts';
import { useCopy } from '../../hooks/useCopy.ts';
import { centerPressedChip } from '../../utils/browser/centerPressedChip.ts';
import { focusFirstButton } from '../../utils/browser/focusFirstButton.ts';
import { trackInteraction } from '../../utils/site/browsingProfile.ts';
import type { Chip } from './filterChoice.ts';
import { copyOf, type FilterState, type ShownMessage } from './useMessageFilter.ts';

/** The page's messages below the chips that filter them. */
export function MessageList({ state }: { state: FilterState }) {
  const { filter, found, shown, groupLabel } = state;
  // The capital letter is needed, because JSX treats a lowercase name as an HTML element and not
  // as a component.
  const { intro, caption, heading, search, copyAll, empty, belowChips: BelowChips } = filter;
  // Points at the whole section, whose tabIndex of -1 lets code focus it without adding a tab
  // stop.
  const list = useRef<HTMLElement>(null);

  function toggleFavorite(message: ShownMessage) {
    // The card is about to leave the list, which would drop the focus.
    if (state.toggleFavorite(message)) list.current?.focus({ preventScroll: true });
  }

  // flushSync puts the new cards into the DOM before the query runs. `shown` still belongs to the
  // render before that, so its length is the index of the first new card: with 12 cards shown,
  // index 12 is the thirteenth. This counts on one data-message element per card and none
  // elsewhere in the section.
  function showAll() {
    flushSync(state.expand);
    // The button is gone now, so the first new card takes the focus.
    const card = list.current?.querySelectorAll('[data-message]')[shown.length]?.closest('li');
    focusFirstButton(card, { preventScroll: true });
  }

  // The jump anchor normally sits on the section itself. When a page puts its own block below the
  // chips, the anchor moves to an empty div after that block, so the jump lands at the messages.
  return (
    <section
      ref={list}
      id={BelowChips ? undefined : state.anchor}
      tabIndex={-1}
      className="outline-none"
    >
      {intro && (
        <div className="mb-6">
          <h2 className="font-letter text-3xl">{intro.heading}</h2>
          <GuideText text={intro.text} className="mt-3" />
        </div>
      )}
      {search && (
        <input
          type="search"
          id={search.id}
          aria-label={search.label}
          placeholder={search.placeholder}
          value={state.words}
          onChange={(event) => state.setWords(event.target.value)}
          className={`${FIELD_CLASS} mb-4 max-w-md`}
        />
      )}
      {caption && <p className="mb-3 text-sm font-semibold">{caption}</p>}
      <Chips state={state} />
      {BelowChips && (
        <>
          <div className="mt-6">
            <BelowChips list={state} />
          </div>
          <div id={state.anchor} />
        </>
      )}
      {heading && (
        <h2 className="mt-10 font-letter text-2xl">
          {groupLabel ? `${groupLabel} Messages` : heading}{' '}
          <span className="text-ink-soft">({found.length})</span>
        </h2>
      )}
      {copyAll && <CopyAll messages={found} noun={groupLabel ?? copyAll} />}
      {empty && !found.length && (
        <p role="status" className="mt-10 text-center text-ink-soft">
          {empty}
        </p>
      )}
      <ul className="mt-6 grid gap-5 md:grid-cols-2">
        {shown.map((message) => (
          <MessageCard
            key={message.group.label + message.text}
            message={message}
            state={state}
            onToggleFavorite={filter.favorites && (() => toggleFavorite(message))}
          />
        ))}
      </ul>
      {state.isCut && (
        <p className="mt-6 text-center">
          <button type="button" onClick={showAll} className={SECONDARY_BUTTON_CLASS}>
            Show all {found.length} messages
          </button>
        </p>
      )}
    </section>
  );
}

/**
 * Draws the chips in a fixed order: "All", then the groups, with the favorites chip before,
 * between or after them. "All" exists only in filter mode.
 */
function Chips({ state }: { state: FilterState }) {
  const { filter, all, favoriteCount } = state;
  const { groups, favorites, counts, mode } = filter;
  // Counts in `all`, the list that the "All" chip counts too, and not in the `found` list behind
  // the heading.
  const countIn = (label: string) => all.filter(({ group }) => group.label === label).length;

  // Looks and aria-pressed are set separately because they can differ: under the strict coupling,
  // "All" looks selected while favorites are shown but isn't pressed. The label is the React key,
  // so group labels must be unique.
  const chip = (id: Chip, label: string, icon?: ReactNode) => {
    const { selected, pressed } = state.chipState(id);
    return (
      <button
        key={label}
        type="button"
        aria-pressed={pressed}
        onClick={() => state.press(id)}
        className={selected ? SELECTED_CHIP_CLASS : CHIP_CLASS}
      >
        {icon}
        {label}
      </button>
    );
  };
  // Called once for each possible place, and draws the chip only where the content wants it. With
  // no favorites left it draws nothing, so the favorites view can't depend on this chip to be
  // switched off.
  const favoritesChip = (place: string) =>
    favorites?.chip === place &&
    favoriteCount > 0 &&
    chip(
      'favorites',
      `Favorites (${favoriteCount})`,
      <Heart className="size-4" strokeWidth={1.75} aria-hidden />,
    );

  // The ref is the same function on every render, so React calls it when the fieldset mounts and
  // not after each press.
  return (
    <fieldset
      ref={centerPressedChip}
      className="relative -mx-gutter flex min-w-0 gap-2 overflow-x-auto px-gutter py-1.5 sm:mx-0 sm:flex-wrap sm:px-0"
    >
      <legend className="sr-only">Category</legend>
      {favoritesChip('first')}
      {mode === 'filter' && chip('all', counts ? `All (${all.length})` : 'All messages')}
      {favoritesChip('second')}
      {groups.map(({ label }) =>
        chip({ group: label }, counts === true ? `${label} (${countIn(label)})` : label),
      )}
      {favoritesChip('last')}
    </fieldset>
  );
}

/**
 * Receives the found messages, so the copy includes those still hidden behind the "Show all"
 * button.
 */
function CopyAll({ messages, noun }: { messages: ShownMessage[]; noun: string }) {
  const [copied, copy] = useCopy(2500);
  const count = messages.length;

  // Two messages come out as "1. first", a blank line, then "2. second". Each goes through copyOf,
  // as on the cards, so both ways of copying give the same text.
  const copyAll = () =>
    copy(messages.map((each, index) => `${index + 1}. ${copyOf(each)}`).join('\n\n'));

  // The live span stays in place while its text changes, which lets screen readers announce that
  // the copy worked.
  return (
    <div className="mt-8 flex flex-wrap items-center gap-x-4 gap-y-2">
      <button type="button" onClick={copyAll} className={SECONDARY_BUTTON_CLASS}>
        {copied ? (
          <Check className="size-5" strokeWidth={1.75} aria-hidden />
        ) : (
          <ClipboardCopy className="size-5" strokeWidth={1.75} aria-hidden />
        )}
        <span aria-live="polite">
          {copied ? `Copied all ${count} messages!` : `Copy all ${count} messages`}
        </span>
      </button>
      <p className="text-sm text-ink-soft">Copies all {noun} messages as a numbered list</p>
    </div>
  );
}

type CardProps = {
  message: ShownMessage;
  state: FilterState;
  /**
   * Left out when the page has no favorites, and then the card has no heart.
   */
  onToggleFavorite?: () => void;
};

/**
 * A message with a `by` line is laid out as a quote: it gets share buttons, no group name and a
 * compact copy button. The footer's automatic top margin holds the actions at the bottom, so they
 * line up across cards of unequal text length.
 */
function MessageCard({ message, state, onToggleFavorite }: CardProps) {
  const { text, by, group, index } = message;
  // The first and second entries of `quotes` go around the text but outside the data-message span,
  // so that element holds the bare message.
  const { mode, quotes = '', unlabeled, personal, copyTarget } = state.filter;
  // Decides both whether the group may be named on the card and whether the copy button is told
  // the group.
  const namesGroup = mode === 'filter' && !unlabeled;
  const isFavorite = state.isFavorite(message);
  // The word passed in brings its own trailing space: "quote " gives "Save quote to favorites",
  // and no word gives "Save to favorites". The tooltip uses the short form, and the accessible
  // label mentions the quote when there is a `by` line.
  const heartLabel = (what = '') =>
    isFavorite ? `Remove ${what}from favorites` : `Save ${what}to favorites`;
  return (
    <li className={`${CARD_CLASS} flex flex-col`}>
      <p className="font-letter text-lg text-pretty">
        {quotes[0]}
        <span data-message="">{text}</span>
        {quotes[1]}
      </p>
      {by && <p className="mt-1 text-sm text-ink-soft">{by}</p>}
      <div className="mt-auto flex items-center gap-1 pt-3">
        {by && <ShareButtons text={copyOf(message)} copy={false} />}
        {namesGroup && !by && (
          <span className="text-sm wrap-anywhere hyphens-auto text-ink-soft">
            {group.emoji} {group.label}
          </span>
        )}
        {personal && (
          <SiteLink to="/greeting-generator" className={`${LINK_CLASS} text-sm`}>
            Make it personal →
          </SiteLink>
        )}
        <span className="ml-auto" />
        {onToggleFavorite && (
          <FavoriteButton
            title={heartLabel()}
            aria-label={heartLabel(by && 'quote ')}
            isFavorite={isFavorite}
            onClick={onToggleFavorite}
          />
        )}
        <CopyMessageButton
          text={copyOf(message)}
          label={shortMessageLabel(text)}
          index={index}
          group={namesGroup ? (group.id ?? group.label) : undefined}
          onCopied={() => copyTarget && trackInteraction('copy', copyTarget)}
          compact={by !== undefined}
          variant="quiet"
          className="shrink-0"
        />
      </div>
    </li>
  );
}
