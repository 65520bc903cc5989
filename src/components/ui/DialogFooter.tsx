import type { ReactNode } from 'react';

/** A dialog's buttons: the primary one comes last in the DOM and is displayed first. */
export function DialogFooter({ children }: { children: ReactNode }) {
  return (
    <div className="mt-7 flex flex-col-reverse gap-3 sm:flex-row-reverse sm:justify-end">
      {children}
    </div>
  );
}
