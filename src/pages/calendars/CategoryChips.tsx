/*
 * Wraps ChipGroup for the calendars' category filter, giving each chip a fuller label for screen
 * readers and turning an absent choice into 'all'.
 */
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';

type Props = {
  /** What the calendar lists, for screen readers. */
  noun: 'holidays' | 'events';
  categories: { value: string; label: string }[];
  value: string;
  onChange: (value: string) => void;
};

export function CategoryChips({ noun, categories, value, onChange }: Props) {
  // Expects lower-case labels. With the noun 'events', 'for her' gives 'Show days for her', 'all
  // events' stays 'Show all events' without a doubled noun, and 'cultural' gives 'Show cultural
  // events'.
  function spoken(label: string) {
    if (label.startsWith('for ')) return `Show days ${label}`;
    return label.endsWith(noun) ? `Show ${label}` : `Show ${label} ${noun}`;
  }
  return (
    <ChipGroup
      label="Category"
      options={categories.map((chip) => ({ ...chip, ariaLabel: spoken(chip.label.toLowerCase()) }))}
      value={value}
      onChange={(chosen = 'all') => onChange(chosen)}
    />
  );
}
