/*
 * Renders a text input with a search icon that ignores the pointer, so a click on it reaches the
 * field. The text lives with the caller.
 */
import { Search } from 'lucide-react';
import { FIELD_CLASS } from '../ui/styles.ts';

type Props = {
  id: string;
  /** Only screen readers get it. */
  label: string;
  placeholder: string;
  value: string;
  /**
   * Gets the text, not the event; unless the caller stores it as `value`, React undoes the typing.
   */
  onChange: (value: string) => void;
};

/** Filters a list as the visitor types. */
export function SearchField({ label, onChange, ...input }: Props) {
  return (
    <div className="relative min-w-0 grow">
      <Search
        className="pointer-events-none absolute top-3.5 left-3.5 size-5"
        strokeWidth={1.75}
        aria-hidden
      />
      <input
        {...input}
        type="text"
        aria-label={label}
        autoComplete="off"
        onChange={({ target }) => onChange(target.value)}
        className={`${FIELD_CLASS} pl-11`}
      />
    </div>
  );
}
