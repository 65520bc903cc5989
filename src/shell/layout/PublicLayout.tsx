import { PublicRoutes } from '../PublicRoutes.tsx';

/** What surrounds every public page. */
export function PublicLayout() {
  return (
    <main id="main-content" tabIndex={-1}>
      <PublicRoutes />
    </main>
  );
}
