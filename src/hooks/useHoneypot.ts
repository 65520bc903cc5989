import { useRef } from 'react';

/** A spam trap: a hidden field that only bots fill in. Callers hide its wrapper and label too. */
export function useHoneypot() {
  const input = useRef<HTMLInputElement>(null);
  return {
    honeypotProps: {
      ref: input,
      tabIndex: -1,
      autoComplete: 'off',
      'aria-hidden': true,
      className: 'pointer-events-none absolute -left-[9999px] size-px opacity-0',
    },
    isHoneypotClean: () => !input.current?.value,
  };
}
