import { useRef, useState } from 'react';

/**
 * What a screen has open, like the person in a form. `close` closes only what was open when it was
 * rendered: when a slow save ends, somebody else's form may be there.
 */
export function useOpening<Subject>(atFirst: Subject) {
  const [opening, setOpening] = useState({ subject: atFirst, key: 0 });
  const latest = useRef(opening);

  function open(subject: Subject) {
    latest.current = { subject, key: latest.current.key + 1 };
    setOpening(latest.current);
  }
  return {
    /** `key` changes with each opening: as a React key, it resets the component's state. */
    ...opening,
    open,
    /** Returns whether it was still open. */
    close(): boolean {
      const isOpen = latest.current === opening;
      if (isOpen) open(atFirst);
      return isOpen;
    },
  };
}

export type Opening<Subject> = ReturnType<typeof useOpening<Subject>>;
