import { type RefObject, useLayoutEffect } from 'react';

/** Makes a text box as high as its text in browsers that don't know `field-sizing`. */
export function useTextHeight(ref: RefObject<HTMLTextAreaElement | null>) {
  useLayoutEffect(() => {
    const box = ref.current;
    if (!box || CSS.supports('field-sizing', 'content')) return;
    box.style.height = 'auto';
    const borders = box.offsetHeight - box.clientHeight;
    box.style.height = `${box.scrollHeight + borders}px`;
  });
}
