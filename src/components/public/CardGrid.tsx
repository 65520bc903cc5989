/*
 * Shows a section of cards as a list, optionally narrowed by filter chips. The chips become value
 * and label pairs, and the chosen value, kept in local state, decides which items are rendered.
 * The intro and the item texts can depend on a date, so they go through `write` before they are
 * shown.
 */
import { useState } from 'react';
import { Link } from 'react-router';
import { ChipGroup } from '../ui/ChipGroup.tsx';
import { LINK_CLASS, TAG_CLASS } from '../ui/styles.ts';
import { type Dated, undated, type Write } from './dated.ts';
import { Part } from './Part.tsx';

/** Ideas, tips, facts or traditions. */
export type Cards = {
  kind: 'cards';
  heading: string;
  intro?: Dated<string>;
  /** Filter chips: the first shows all items, each other one those of its tag. */
  filter?: (string | { label: string; tag: string })[];
  items: {
    emoji?: string;
    /**
     * Also the React key, so titles must differ within one set of cards.
     */
    title: string;
    text?: Dated<string>;
    tag?: string;
    link?: { to: string; label: string };
  }[];
};

export function CardGrid({ cards, write = undated }: { cards: Cards; write?: Write }) {
  const { heading, intro, filter, items } = cards;
  // A plain string is both the label and the tag to match; the object form is for a label that
  // differs from its tag.
  const options = (filter ?? []).map((chip) =>
    typeof chip === 'string'
      ? { value: chip, label: chip }
      : { value: chip.tag, label: chip.label },
  );
  // Undefined without a filter. The chips are then left out, and `chosen` equals it, so all items
  // show.
  const all = options[0]?.value;
  const [chosen, setChosen] = useState(all);
  // With the chips "All" and "Funny", choosing "Funny" keeps the items tagged exactly so; an item
  // without a tag shows only under "All".
  const shown = items.filter(({ tag }) => chosen === all || tag === chosen);
  return (
    <Part heading={heading} intro={write(intro)}>
      {all && (
        <ChipGroup
          label={heading}
          options={options}
          value={chosen}
          onChange={setChosen}
          wrap
          className="mb-6"
        />
      )}
      <ul className="grid gap-x-10 border-t border-line sm:grid-cols-2">
        {shown.map(({ emoji, title, text, tag, link }) => (
          <li key={title} className="flex gap-4 border-b border-line py-5">
            {emoji && (
              <span className="w-7 shrink-0 text-xl" aria-hidden>
                {emoji}
              </span>
            )}
            <div>
              <h3 className="font-letter text-lg">{title}</h3>
              {text && <p className="mt-1 text-sm text-ink-soft">{write(text)}</p>}
              {link && (
                <Link to={link.to} className={`${LINK_CLASS} text-sm`}>
                  {link.label}
                </Link>
              )}
              {tag && <span className={`mt-3 inline-block ${TAG_CLASS}`}>{tag}</span>}
            </div>
          </li>
        ))}
      </ul>
    </Part>
  );
}
