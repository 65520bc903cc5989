/*
 * Draws the controls that narrow the list of baby names: search, gender, favorites, and a panel
 * with style and first letter. The filter itself belongs to the parent. Each control reports just
 * the field it changes, and the parent merges that into the rest and passes the new filter back.
 * Only whether the panel is open is kept here.
 */
import { useState } from 'react';
import { SearchField } from '../../../components/search/SearchField.tsx';
import { ChipGroup } from '../../../components/ui/ChipGroup.tsx';
import {
  CHIP_CLASS,
  PRIMARY_BUTTON_CLASS,
  SELECTED_CHIP_CLASS,
} from '../../../components/ui/styles.ts';
import { NAME_STYLES } from '../../../content/tools/baby-names.ts';
import { BABY_NAMES } from '../../../content/tools/names/babyNames.ts';
import { letterOptions } from './letters.ts';
import type { NameFilter } from './visibleBabyNames.ts';

/**
 * "All" has a value of its own, unlike style and letter, where an empty string means no choice.
 * The gender group falls back to it when it reports undefined.
 */
const genders = [
  { value: 'all', label: 'All' },
  { value: 'F', label: 'Girl' },
  { value: 'M', label: 'Boy' },
  { value: 'U', label: 'Unisex' },
] as const;
const styles = NAME_STYLES.map(({ id, label, desc }) => ({ value: id, label, title: desc }));
/**
 * Built once when the module loads, from the full list of names, so the letters on offer don't
 * shrink with the filter.
 */
const letters = [{ value: '', label: 'ALL' }, ...letterOptions(BABY_NAMES)];

type Props = {
  filter: NameFilter;
  /**
   * Gets only the changed fields; the receiver must keep the others, or a click on one control
   * would reset the rest.
   */
  onChange: (change: Partial<NameFilter>) => void;
  favoriteCount: number;
  onRandom: () => void;
};

export function BabyNameFilters({ filter, onChange, favoriteCount, onRandom }: Props) {
  const { gender, letter, style, search, favoritesOnly } = filter;
  // Closing the panel removes its chips but not their effect, as the choices live in the filter.
  // The check mark on the button tells that a style or letter is still set.
  const [panelOpen, setPanelOpen] = useState(false);
  return (
    <div className="space-y-3">
      <div className="flex max-w-2xl gap-3 max-sm:flex-col">
        <SearchField
          id="baby-name-search"
          label="Search baby names"
          placeholder="Search names, meanings, or origins..."
          value={search}
          onChange={(search) => onChange({ search })}
        />
        <button type="button" onClick={onRandom} className={PRIMARY_BUTTON_CLASS}>
          Random
        </button>
      </div>
      <div className="flex flex-wrap items-center gap-x-2">
        <ChipGroup
          label="Gender"
          options={genders}
          value={gender}
          onChange={(gender = 'all') => onChange({ gender })}
          wrap
          className="sm:mr-4"
        />
        <button
          type="button"
          aria-pressed={favoritesOnly}
          onClick={() => onChange({ favoritesOnly: !favoritesOnly })}
          className={favoritesOnly ? SELECTED_CHIP_CLASS : CHIP_CLASS}
        >
          Favorites ({favoriteCount})
        </button>
        <button
          type="button"
          aria-expanded={panelOpen}
          onClick={() => setPanelOpen(!panelOpen)}
          className={CHIP_CLASS}
        >
          ⚙️ Filters{(style || letter) && ' ✓'}
        </button>
      </div>
      {panelOpen && (
        <div className="border-t border-line pt-3">
          <ChipGroup
            label="Style"
            options={styles}
            value={style}
            onChange={(style = '') => onChange({ style })}
            clearable
          />
          <ChipGroup
            label="First letter"
            options={letters}
            value={letter}
            onChange={(letter = '') => onChange({ letter })}
            clearable
            className="*:px-2"
          />
        </div>
      )}
    </div>
  );
}
