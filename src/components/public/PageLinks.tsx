import { Link, useLocation } from 'react-router';
import { pagesRelatedTo } from './related.ts';

/** Links to other pages, as many in a row as fit. */
export function PageLinks({
  links,
}: {
  links: readonly (readonly [path: string, label: string])[];
}) {
  return (
    <ul className="grid grid-cols-[repeat(auto-fill,minmax(min(16rem,100%),1fr))] gap-x-8">
      {links.map(([path, label]) => (
        <li key={path} className="border-b border-line">
          <Link
            to={path}
            className="flex min-h-13 items-center font-medium underline-offset-4 hover:underline"
          >
            {label}
          </Link>
        </li>
      ))}
    </ul>
  );
}

/** The pages that have most in common with this one. */
export function RelatedPages() {
  const { pathname } = useLocation();
  const related = pagesRelatedTo(pathname);
  return (
    <section>
      <h2 className="mb-4 font-letter text-2xl">You might also like</h2>
      <PageLinks links={related.map(({ to, label }) => [to, label])} />
    </section>
  );
}
