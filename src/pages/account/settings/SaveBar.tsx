import type { ReactNode } from 'react';
import { bottomBar } from '../../../utils/browser/bottomBar.ts';

type Props = {
  /** Stays in view further down as well. */
  isKept: boolean;
  children: ReactNode;
};

/** The Save button below settings. It is in view while something is unsaved, and when it was saved. */
export function SaveBar({ isKept, children }: Props) {
  return (
    <div
      ref={bottomBar}
      className={`bottom-bar paper z-10 -mb-px grid gap-3 border-y border-line py-4 ${isKept ? 'top-18' : ''}`}
    >
      {children}
    </div>
  );
}
