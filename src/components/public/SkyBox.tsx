import type { ReactNode } from 'react';

/** The box for a call to action: dusk background with a moon in the corner. */
export function SkyBox({ children, className = '' }: { children: ReactNode; className?: string }) {
  return (
    <div className={`sky-dusk relative overflow-hidden rounded-card p-6 sm:p-10 ${className}`}>
      <span
        aria-hidden
        className="moon moon-1 absolute -right-24 -bottom-40 size-80 max-sm:hidden lg:-right-10 lg:size-[26rem]"
      />
      <div className="relative max-w-xl">{children}</div>
    </div>
  );
}
