/*
 * Draws a text input with a search icon and reports its value as a plain string instead of an
 * event. The passed input props are spread first, so the fixed type, accessible name and
 * autocomplete setting win over them. It keeps no text of its own.
 */
import { Search } from 'lucide-react';
import type { ComponentProps } from 'react';
import { FIELD_CLASS } from '../ui/styles.ts';

type Props = Omit<ComponentProps<'input'>, 'onChange'> & {
  /** The accessible name; it is not shown. */
  label: string;
  onChange: (value: string) => void;
};

/** Filters a list as the visitor types. */
export function SearchField({ label, onChange, className = '', ...input }: Props) {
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
        className={`${FIELD_CLASS} pl-11 ${className}`}
      />
    </div>
  );
}
