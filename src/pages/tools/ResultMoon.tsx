import { type ReactNode, useEffect, useRef } from 'react';
import { scrollIntoView } from '../../utils/browser/scrollToTop.ts';

type Props = {
  id?: string;
  /** Identifies the result; each new value is scrolled into view. Without one the moon is dark. */
  result: unknown;
  /** For a result whose control is gone or far away. */
  takeFocus?: boolean;
  /** The moon's classes while it holds a result, from `moonPhase`. */
  phase?: string;
  /** Shown in the dark moon. */
  emoji: string;
  className?: string;
  children: ReactNode;
};

/** A tool's result, announced to screen readers and kept in view on phones. */
export function ResultMoon({
  id,
  result,
  takeFocus = false,
  phase = 'moon moon-1',
  emoji,
  className = '',
  children,
}: Props) {
  const moon = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!result) return;
    if (takeFocus) moon.current?.focus({ preventScroll: true });
    scrollIntoView(moon.current, takeFocus ? 'center' : 'nearest');
  }, [result, takeFocus]);

  return (
    <div
      ref={moon}
      id={id}
      role="status"
      aria-label="Result"
      tabIndex={-1}
      className={`${result ? phase : 'moon'} mx-auto aspect-square w-70 max-w-full scroll-mb-6 outline-none sm:w-80 lg:w-[25rem] ${className}`}
    >
      {result ? (
        <div className="max-w-[68%] text-center text-balance wrap-anywhere">{children}</div>
      ) : (
        <span className="text-4xl" aria-hidden>
          {emoji}
        </span>
      )}
    </div>
  );
}

/** The figure in a moon, over its unit. Long figures are smaller, so that they fit. */
export function MoonFigure({ value, unit }: { value: number | string; unit?: string }) {
  const text = value.toLocaleString();
  return (
    <p>
      <span className={`block font-letter ${text.length > 4 ? 'text-3xl' : 'text-5xl'}`}>
        {text}
      </span>{' '}
      {unit && <span className="text-lg">{unit}</span>}
    </p>
  );
}
