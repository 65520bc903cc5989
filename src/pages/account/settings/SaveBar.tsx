import type { ReactNode } from 'react';
import { bottomBar } from '../../../utils/browser/bottomBar.ts';

/** The end of a form whose Save button stays in view, so that no change looks saved already. */
export function SaveBar({ children }: { children: ReactNode }) {
  return (
    <div ref={bottomBar} className="bottom-bar paper z-10 grid gap-3 border-t border-line py-4">
      {children}
    </div>
  );
}
