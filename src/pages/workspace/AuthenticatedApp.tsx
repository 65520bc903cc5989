import ComingPage from '../../components/ComingPage.tsx';

/** The signed-in workspace. */
export default function AuthenticatedApp() {
  return (
    <main id="main-content" tabIndex={-1}>
      <ComingPage />
    </main>
  );
}
