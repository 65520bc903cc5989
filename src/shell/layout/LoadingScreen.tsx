import { useLocation } from 'react-router';
import { Waiting } from '../../components/ui/Waiting.tsx';

/** Stands in for a page whose code is on the way; each new path starts the wait again. */
export function LoadingScreen() {
  const { pathname } = useLocation();
  return pathname === '/greetings' ? (
    <Waiting
      key={pathname}
      label="Loading greeting editor..."
      slowText="This is taking longer than expected. Reload the page to restart the editor session."
      reloadLabel="Reload editor"
    />
  ) : (
    <Waiting
      key={pathname}
      label="Loading Tivalune..."
      slowText="This is taking longer than expected. Reload the page to restart the session."
    />
  );
}
