/*
 * Renders a name lookup in which a text query or a first letter narrows a fixed list, and choosing
 * a name swaps that list for the details of one record. The page component holds all the state:
 * the current search and the selected record. Matches are recomputed from the search on each
 * render instead of being stored, so they can't fall out of step with it. A new search clears the
 * selection, while going back from the details keeps the search, so the reader returns to the same
 * list.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { counted } from '#rules/textForms.ts';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { SearchField } from '../../../components/search/SearchField.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { ChipGroup } from '../../../components/ui/ChipGroup.tsx';
import { EmptyBox } from '../../../components/ui/EmptyBox.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  footerOffer,
  NUMEROLOGY_CARDS,
  resultOffer,
  tool,
} from '../../../content/tools/name-meaning.ts';
import {
  NAME_MEANINGS,
  type NameMeaningRecord,
} from '../../../content/tools/names/nameMeanings.ts';
import { FactList } from '../FactList.tsx';
import { ResultMoon } from '../ResultMoon.tsx';
import { findNameMeanings } from './findNameMeanings.ts';
import { letterOptions } from './letters.ts';

/**
 * Worked out once at load from the whole list, so a chip is disabled for having no names at all,
 * not because of the current query.
 */
const letters = letterOptions(NAME_MEANINGS);
/**
 * Keyed by the gender code of a record, and used by both the list and the details.
 */
const genderLabels = { M: '♂ Male', F: '♀ Female', U: '⚧ Unisex' };

export default function NameMeaningPage() {
  // A query and a letter never filter together.
  const [{ query = '', letter }, setSearch] = useState<{ query?: string; letter?: string }>({});
  // Undefined while the list is shown. It holds the record itself, not a position in the results,
  // so it doesn't depend on what the search currently finds.
  const [selected, setSelected] = useState<NameMeaningRecord>();
  // With no letter chosen, undefined is passed and the parameter's default applies, which lets
  // names with any first letter through.
  const found = findNameMeanings(query, letter);

  // Replaces the whole search object instead of merging into it, which is what keeps the two
  // filters apart: after typing "emma", choosing Q leaves only the letter, and the query falls
  // back to its default on the next render.
  function search(next: { query?: string; letter?: string }) {
    setSearch(next);
    // Without this the details of the earlier choice would stay on screen and hide the new
    // results.
    setSelected(undefined);
  }

  // Returns keyboard focus to the name that was opened, so a keyboard or screen reader user
  // continues from the same place in the list.
  function backToList(name: string) {
    // The name buttons exist only while the list is rendered, so the update has to reach the DOM
    // before the lookup below. With an ordinary state update the element would not be there yet
    // and the focus would be skipped.
    flushSync(() => setSelected(undefined));
    // The id has to match the one NameList gives its buttons.
    document.getElementById(`name-${name}`)?.focus();
  }

  // The status line counts matches once a query or a letter is set, and otherwise gives the size
  // of the whole list. Its status role lets screen readers announce the new count without moving
  // focus.
  const fields = (
    <div className="max-w-xl space-y-3">
      <SearchField
        id="name-meaning-search"
        label="Search for a name"
        placeholder="Type a name..."
        value={query}
        onChange={(query) => search({ query })}
      />
      <ChipGroup
        label="First letter"
        options={letters}
        value={letter}
        onChange={(letter) => search({ letter })}
        clearable
        className="*:px-0"
      />
      <p role="status" className="text-sm">
        {query || letter
          ? `${counted(found.length, 'name')} found`
          : `${NAME_MEANINGS.length} names in database`}
      </p>
    </div>
  );

  // The children are built even when nothing is selected, so each read of the record is optional.
  // Until a name is chosen, the class hides the moon on narrow screens.
  const moon = (
    <ResultMoon result={selected} takeFocus emoji="📛" className={selected ? '' : 'max-md:hidden'}>
      <MoonEmoji emoji={selected?.element} />
      <h2 className="mt-1 font-letter text-2xl lg:text-[2.5rem]">{selected?.name}</h2>
      <p className="mt-2 text-lg">"{selected?.meaning}"</p>
    </ResultMoon>
  );

  // The back handler takes the name from the record of this render, so it still knows which button
  // to focus after the selection is cleared. Letters without names are disabled, so an empty list
  // comes from a query, which is why the message quotes it.
  return (
    <ToolFrame tool={tool} fields={fields} moon={moon}>
      {selected ? (
        <Details record={selected} onBack={() => backToList(selected.name)} />
      ) : (
        <>
          {found.length > 0 ? (
            <NameList records={found} onOpen={setSelected} />
          ) : (
            <EmptyBox
              title="Name not found"
              text={`We don't have "${query}" in our database yet. Try another name or browse by letter above.`}
            />
          )}
          <OfferBox offer={footerOffer} isMain />
        </>
      )}
    </ToolFrame>
  );
}

type ListProps = { records: NameMeaningRecord[]; onOpen: (record: NameMeaningRecord) => void };

/**
 * Names serve as React keys and as part of element ids, so they must be unique; the tests for the
 * name list check this.
 */
function NameList({ records, onOpen }: ListProps) {
  // The button's pseudo-element stretches over the whole list item, which is its positioned
  // ancestor. A click anywhere on the card therefore opens the record, while assistive technology
  // meets a single button labelled with just the name.
  return (
    <section>
      <h2 className="sr-only">Names</h2>
      <ul className="grid gap-x-10 sm:grid-cols-2 lg:grid-cols-3">
        {records.map((record) => (
          <li key={record.name} className="relative border-b border-line py-4">
            <h3 className="font-letter text-lg">
              <button
                id={`name-${record.name}`}
                type="button"
                onClick={() => onOpen(record)}
                className="cursor-pointer underline-offset-4 after:absolute after:inset-0 hover:underline"
              >
                {record.name}
              </button>
            </h3>
            <p className="text-sm text-ink-soft">"{record.meaning}"</p>
            <p className="mt-2 flex flex-wrap gap-1.5 text-xs *:rounded-full *:px-2.5 *:py-0.5">
              <span className="bg-dew">{genderLabels[record.gender]}</span>{' '}
              <span className="bg-mist">{record.origin}</span>{' '}
              <span className="bg-mist">Lucky {record.lucky}</span>
            </p>
          </li>
        ))}
      </ul>
    </section>
  );
}

function Details({ record, onBack }: { record: NameMeaningRecord; onBack: () => void }) {
  // Looked up by the record's lucky number. Without a card for that number, the numerology part is
  // left out.
  const numerology = NUMEROLOGY_CARDS[record.lucky];
  return (
    <>
      <Part heading={`About ${record.name}`}>
        <FactList
          facts={[
            ['Origin', record.origin],
            ['Gender', genderLabels[record.gender]],
            ['Lucky number', record.lucky],
            ['Personality traits', record.traits],
            ['Famous namesake', record.famous],
          ]}
        />
        {numerology && (
          <>
            <h3 className="mt-8 font-letter text-lg">Numerology: {numerology.title}</h3>
            <p className="mt-1">{numerology.desc}</p>
          </>
        )}
      </Part>
      <div>
        <OfferBox offer={resultOffer(record.name)} isMain />
        <button type="button" onClick={onBack} className={`mt-6 ${SECONDARY_BUTTON_CLASS}`}>
          ← Browse more names
        </button>
      </div>
    </>
  );
}
