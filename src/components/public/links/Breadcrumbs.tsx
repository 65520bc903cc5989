/*
 * Renders a trail of crumbs as breadcrumb navigation. Crumbs before the last become links when
 * they have a target, and the last one is marked as the current page for screen readers.
 */
import { Link } from 'react-router';

/**
 * Without `to`, a crumb shows as plain text. The label is also the React key, so labels must
 * differ within one trail.
 */
export type Crumb = { label: string; to?: string };

/** The trail from the home page; the last crumb is the current page. */
export function Breadcrumbs({ items }: { items: Crumb[] }) {
  if (!items.length) return null;
  return (
    <nav aria-label="Breadcrumb">
      <ol className="flex items-center gap-x-2 text-sm whitespace-nowrap max-md:pr-4">
        {items.map(({ label, to }, index) => {
          // With three crumbs, index 2 is the last: it stays text even if it has a `to`, and no
          // separator follows it.
          const isLast = index === items.length - 1;
          return (
            <li key={label} className="flex items-center gap-x-2 last:min-w-0">
              {to && !isLast ? (
                <Link
                  to={to}
                  className="-mx-2 inline-flex min-h-11 items-center px-2 underline decoration-ink/30 underline-offset-4 hover:decoration-ink"
                >
                  {label}
                </Link>
              ) : (
                <span
                  className={isLast ? 'truncate font-medium' : ''}
                  aria-current={isLast ? 'page' : undefined}
                >
                  {label}
                </span>
              )}
              {!isLast && <span aria-hidden>›</span>}
            </li>
          );
        })}
      </ol>
    </nav>
  );
}
