/*
 * Renders an icon, a text and optional actions in one row, as a status that screen readers
 * announce without interrupting.
 */
import type { LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';

/**
 * `children` end up inside a paragraph, so they must be inline content; `actions` sit outside it.
 */
type Props = { Icon: LucideIcon; className: string; actions?: ReactNode; children: ReactNode };

/** A full-width banner below the header. */
export function Banner({ Icon, className, actions, children }: Props) {
  return (
    <div role="status" className={className}>
      <div className="mx-auto flex max-w-6xl items-center gap-3 px-gutter py-3 text-sm">
        <Icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
        <p className="min-w-0 grow">{children}</p>
        {actions && <div className="-my-3 flex gap-5">{actions}</div>}
      </div>
    </div>
  );
}
