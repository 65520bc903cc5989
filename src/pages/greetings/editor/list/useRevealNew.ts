import { useEffect, useRef } from 'react';
import { bringIntoView } from '../../../../utils/browser/bringIntoView.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';

/** Scrolls to a new message: it joins the top of the list, which is often off screen. */
export function useRevealNew(list: readonly Greeting[] | undefined) {
  const previous = useRef(list);
  useEffect(() => {
    const newest = list?.[0]?.id;
    const isNew = newest && previous.current?.every(({ id }) => id !== newest);
    if (isNew) bringIntoView(document.getElementById(`message-${newest}`));
    previous.current = list;
  }, [list]);
}
