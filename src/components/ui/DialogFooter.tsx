import type { ReactNode } from 'react';

/** A dialog's buttons, which stay in view. The primary one is last in the DOM, displayed first. */
export function DialogFooter({ children }: { children: ReactNode }) {
  return (
    <div className="paper bottom-0 z-10 tall:sticky -mx-6 mt-6 flex flex-col-reverse gap-2 border-t border-line px-6 py-4 sm:-mx-8 sm:flex-row-reverse sm:flex-wrap sm:justify-end sm:gap-3 sm:px-8 sm:py-5">
      {children}
    </div>
  );
}
