import type { ComponentProps } from 'react';

/** A button that keeps the focus when it is disabled: the browser's own drops it, and Escape with it. */
export function Button({ disabled, onClick, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      {...props}
      aria-disabled={disabled || undefined}
      onClick={(event) => {
        if (disabled)
          event.preventDefault(); // Also keeps Enter in a field from submitting.
        else onClick?.(event);
      }}
    />
  );
}
