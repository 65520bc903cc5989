/*
 * Draws a titled list of cards and, when the content supplies a filter label, a row of chips that
 * narrows the list to one tag. The chosen tag is the only state. The chips come from the cards
 * themselves, and the pressed chip and the visible cards are worked out from that state on each
 * render.
 */
import { useState } from 'react';
import { CHIP_CLASS, SELECTED_CHIP_CLASS } from '../../components/styles.ts';
import type { Cards } from '../../content/page.ts';
import type { Write } from './dated.ts';
import { Part } from './Part.tsx';

/** Ideas, tips or facts; chips choose among their tags. */
export function CardGrid({ cards, write }: { cards: Cards; write: Write }) {
  const { heading, intro, filter, items } = cards;
  // Undefined stands for no choice, which is why the first chip, labelled with the filter text,
  // has undefined as its tag.
  const [chosen, setChosen] = useState<string>();
  // Falling back to an empty array lets flatMap drop untagged cards, and the Set keeps first-seen
  // order: tags a, none, b, a give the chips a and b.
  const tags = new Set(items.flatMap(({ tag }) => tag ?? []));
  // Once a tag is chosen, untagged cards disappear too.
  const shown = items.filter(({ tag }) => !chosen || tag === chosen);
  return (
    <Part heading={heading} intro={intro}>
      {filter && (
        <fieldset className="mb-6 flex flex-wrap gap-2">
          <legend className="sr-only">{heading}</legend>
          {[undefined, ...tags].map((tag) => (
            <button
              key={tag ?? filter}
              type="button"
              aria-pressed={tag === chosen}
              onClick={() => setChosen(tag)}
              className={tag === chosen ? SELECTED_CHIP_CLASS : CHIP_CLASS}
            >
              {tag ?? filter}
            </button>
          ))}
        </fieldset>
      )}
      <ul className="grid gap-x-10 border-t border-line sm:grid-cols-2">
        {shown.map(({ emoji, title, text, tag }) => (
          <li key={title} className="flex gap-4 border-b border-line py-5">
            {emoji && (
              <span className="text-xl" aria-hidden>
                {emoji}
              </span>
            )}
            <div>
              <h3 className="font-letter text-lg">{title}</h3>
              <p className="mt-1 text-sm text-ink-soft">{write(text)}</p>
              {tag && (
                <span className="mt-3 inline-block rounded-full bg-mist px-2.5 py-0.5 text-xs">
                  {tag}
                </span>
              )}
            </div>
          </li>
        ))}
      </ul>
    </Part>
  );
}
