import { CircleAlert } from 'lucide-react';
import type { ComponentProps, ReactNode } from 'react';
import { FIELD_CLASS, LABEL_CLASS } from './styles.ts';

export type FieldTexts = {
  id: string;
  label: ReactNode;
  /** Shown at the end of the label's line, such as a link. */
  aside?: ReactNode;
  hint?: ReactNode;
  /** Replaces the hint, marks the field invalid, and is read out when it appears. */
  error?: ReactNode;
  /** Classes for the wrapper, such as its grid position. */
  className?: string;
};

type Control = {
  id: string;
  'aria-describedby'?: string;
  'aria-invalid'?: true;
  className: string;
};

/** Connects label, hint and error to the control rendered between them. */
export function FieldFrame({
  id,
  label,
  aside,
  hint,
  error,
  className,
  children,
}: FieldTexts & { children: (control: Control) => ReactNode }) {
  const note = error ? `${id}-error` : hint ? `${id}-hint` : undefined;
  return (
    <div className={`relative ${className ?? ''}`}>
      <label
        htmlFor={id}
        className={aside ? 'flex min-h-11 items-center text-sm font-semibold' : LABEL_CLASS}
      >
        {label}
      </label>
      {children({
        id,
        'aria-describedby': note,
        'aria-invalid': error ? true : undefined,
        className: FIELD_CLASS,
      })}
      {error ? (
        <p id={note} className="mt-1.5 flex gap-1.5 text-sm font-medium text-berry">
          <CircleAlert className="mt-0.5 size-4 shrink-0" strokeWidth={1.75} aria-hidden />
          <span role="alert">{error}</span>
        </p>
      ) : (
        hint && (
          <p id={note} className="mt-1.5 text-sm text-ink-soft">
            {hint}
          </p>
        )
      )}
      {/* After the control in the DOM, so that Tab reaches the control first. */}
      {aside && <div className="absolute right-0 top-0">{aside}</div>}
    </div>
  );
}

/** Separates the field's own props from those of its control. */
export function splitField<Props extends FieldTexts>(props: Props) {
  const { id, label, aside, hint, error, className, ...control } = props;
  return { texts: { id, label, aside, hint, error, className }, control };
}

export function Field(props: FieldTexts & ComponentProps<'input'>) {
  const { texts, control } = splitField(props);
  return <FieldFrame {...texts}>{(frame) => <input {...frame} {...control} />}</FieldFrame>;
}
