// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { useTypedText } from './useTypedText.ts';

function Typed({ text, run }: { text: string; run?: number }) {
  const { shown, typing } = useTypedText(text, run);
  return typing ? `${shown}|` : shown;
}

test('a new text or run starts from empty, and two texts never mix', () => {
  vi.useFakeTimers();
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.stubGlobal('matchMedia', () => ({ matches: false }));
  const element = document.createElement('p');
  const root = createRoot(element);
  const after = (milliseconds: number, text: string, run?: number) => {
    // A separate `act` runs the effect first, so that the interval exists before the clock moves.
    act(() => root.render(<Typed text={text} run={run} />));
    act(() => void vi.advanceTimersByTime(milliseconds));
    return element.textContent;
  };
  // Two ticks of 12 ms give two characters; the bar means that typing goes on.
  expect(after(24, 'Hello')).toBe('He|');
  // No tick has passed, yet nothing of "He" is left: the hook resets while rendering.
  expect(after(0, 'Bye')).toBe('|');
  expect(after(36, 'Bye')).toBe('Bye');
  // The interval ends itself with the last character.
  expect(vi.getTimerCount()).toBe(0);
  expect(after(12, 'Bye', 2)).toBe('B|');
  vi.useRealTimers();
});
