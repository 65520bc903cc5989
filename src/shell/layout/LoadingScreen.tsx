import { useLocation } from 'react-router';
import { Waiting } from '../../components/ui/Waiting.tsx';

/** Placeholder while a page's code loads; the timer restarts on each new path. */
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
