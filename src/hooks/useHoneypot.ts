import { useRef } from 'react';

/** A field that people never see and robots fill in. Hide what surrounds it, its label too. */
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
