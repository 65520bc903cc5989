import { Part } from '../Part.tsx';
import { PageLinks } from './PageLinks.tsx';

/** Links to the pages that `useRecentlyViewed` returned, if any. */
export function RecentPages({ visits }: { visits: { path: string; title?: string }[] }) {
  if (!visits.length) return null;
  return (
    <Part heading="Recently viewed">
      <PageLinks links={visits.map(({ path, title }) => [path, title || path])} />
    </Part>
  );
}
