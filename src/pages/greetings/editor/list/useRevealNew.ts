import { useEffect, useRef, useState } from 'react';
import { bringIntoView } from '../../../../utils/browser/bringIntoView.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';

/** Scrolls to a new message, since the top of the list is often off screen, and returns it. */
export function useRevealNew(list: readonly Greeting[] | undefined) {
  const previous = useRef(list);
  const [revealed, setRevealed] = useState<Greeting>();
  useEffect(() => {
    const newest = list?.[0];
    if (newest && previous.current?.every(({ id }) => id !== newest.id)) {
      bringIntoView(document.getElementById(`message-${newest.id}`));
      setRevealed(newest);
    }
    previous.current = list;
  }, [list]);
  return revealed;
}
