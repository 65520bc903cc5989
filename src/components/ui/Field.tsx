import { CircleAlert } from 'lucide-react';
import type { ComponentProps, ReactNode } from 'react';
import { FIELD_CLASS, LABEL_CLASS } from './styles.ts';

export type FieldTexts = {
  id: string;
  label: ReactNode;
  /** Stands at the end of the label's line, such as a link. */
  aside?: ReactNode;
  hint?: ReactNode;
  /** Takes the hint's place and marks the field invalid. */
  error?: ReactNode;
  /** Of the whole, such as its place in a grid. */
  className?: string;
};

type Control = {
  id: string;
  'aria-describedby'?: string;
  'aria-invalid'?: true;
  className: string;
};

/** Ties label, hint and error to whatever control is drawn between them. */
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
          <span>{error}</span>
        </p>
      ) : (
        hint && (
          <p id={note} className="mt-1.5 text-sm text-ink-soft">
            {hint}
          </p>
        )
      )}
      {/* The Tab key leads to the field first. */}
      {aside && <div className="absolute right-0 top-0">{aside}</div>}
    </div>
  );
}

/** Splits a field's own texts from what its control takes. */
export function splitField<Props extends FieldTexts>(props: Props) {
  const { id, label, aside, hint, error, className, ...control } = props;
  return { texts: { id, label, aside, hint, error, className }, control };
}

export function Field(props: FieldTexts & ComponentProps<'input'>) {
  const { texts, control } = splitField(props);
  return <FieldFrame {...texts}>{(frame) => <input {...frame} {...control} />}</FieldFrame>;
}
