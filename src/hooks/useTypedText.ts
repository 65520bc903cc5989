import { useEffect, useState } from 'react';

const millisecondsPerCharacter = 12;

/**
 * Types a text out character by character, or shows it at once where motion is reduced.
 * It starts over when the text changes, or `run` does: that types the same text again.
 */
export function useTypedText(text: string, run?: string | number) {
  const [progress, setProgress] = useState({ text, run, length: 0 });
  if (progress.text !== text || progress.run !== run) setProgress({ text, run, length: 0 });

  useEffect(() => {
    const step = matchMedia('(prefers-reduced-motion: reduce)').matches ? text.length : 1;
    let length = 0;
    const timer = setInterval(() => {
      length += step;
      setProgress({ text, run, length });
      if (length >= text.length) clearInterval(timer);
    }, millisecondsPerCharacter);
    return () => clearInterval(timer);
  }, [text, run]);

  return { shown: text.slice(0, progress.length), typing: progress.length < text.length };
}
