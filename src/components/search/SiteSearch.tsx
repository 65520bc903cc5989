import { lazy, Suspense } from 'react';
import { importLazyModule } from '../../utils/browser/lazyModule.ts';

const AdvancedSearch = lazy(() => importLazyModule(() => import('./AdvancedSearch.tsx'), 'search'));

/** Render it only while the search is open: the dialog and its index load on first use. */
export function SiteSearch({ onClose }: { onClose: () => void }) {
  return (
    <Suspense>
      <AdvancedSearch onClose={onClose} />
    </Suspense>
  );
}
