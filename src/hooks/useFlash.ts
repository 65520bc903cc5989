import { useEffect, useRef, useState } from 'react';

/** A value that clears itself, such as "Copied" on a button. */
export function useFlash<Value>(milliseconds: number) {
  const [value, setValue] = useState<Value>();
  const timer = useRef<number>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function flash(next: Value, duration = milliseconds) {
    clearTimeout(timer.current);
    setValue(() => next);
    timer.current = window.setTimeout(() => setValue(undefined), duration);
  }
  return [value, flash] as const;
}
