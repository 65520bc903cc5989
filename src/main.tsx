/*
 * Starts the app in the browser: listeners and early work first, the React render last. The order
 * matters, because errors and clicks may come before the first render is done. The path is read
 * once at the top, and both the decision to fetch the cloud client early and the handover of the
 * prerendered page go by it.
 */
import { createRoot } from 'react-dom/client';
import { AppRoot } from './shell/AppRoot.tsx';
import { normalizeRoutePath, startsCloudWhenIdle } from './shell/paths.ts';
import { ignoreSecondTaps } from './shell/start/doubleTap.ts';
import { fetchCloudClientWhenIdle } from './shell/start/idleCloud.ts';
import { handOverPrerenderSnapshot } from './shell/start/prerenderSnapshot.ts';
import { pressOnce } from './shell/start/pressOnce.ts';
import { cleanUpServiceWorkers } from './shell/start/serviceWorkers.ts';
import { showTabbed } from './shell/start/showTabbed.ts';
import { putBackTranslatedTexts } from './shell/start/translators.ts';
import { openOnWebsite } from './shell/start/websiteLinks.ts';
import './styles.css';
import { isDesktopApp, syncDesktopTheme } from './utils/browser/environment.ts';
import { captureFirstTouch } from './utils/browser/firstTouch.ts';
import {
  importOptionalModule,
  noteLeaving,
  reloadForStaleChunk,
} from './utils/browser/lazyModule.ts';
import { installEarlyErrorListeners, startErrorReporting } from './utils/cloud/reportError.ts';

const entryPath = normalizeRoutePath(window.location.pathname);

syncDesktopTheme();
captureFirstTouch();

// Before error reporting starts, so that a stale bundle is never reported as an error.
window.addEventListener('error', reloadForStaleChunk);
// A dynamic import that fails without a handler shows up here, not as an `error` event.
window.addEventListener('unhandledrejection', reloadForStaleChunk);
window.addEventListener('beforeunload', noteLeaving);
if (startsCloudWhenIdle(entryPath)) fetchCloudClientWhenIdle();
installEarlyErrorListeners();
startErrorReporting(import.meta.env.RELEASE);
// Waits 3.5 seconds to keep out of the way of startup, and fetches the metrics module only if
// `gtag` exists by then.
setTimeout(async () => {
  if (!window.gtag) return;
  const metrics = await importOptionalModule(() => import('./utils/analytics/webVitals.ts'));
  metrics?.initWebVitals();
}, 3500);
document.addEventListener('keyup', showTabbed);
// The capture phase on the document comes before React's own listeners, which sit on its root.
document.addEventListener('keydown', pressOnce, true);
ignoreSecondTaps();
// Before the router sees the click.
if (isDesktopApp()) document.addEventListener('click', openOnWebsite, true);
if ('serviceWorker' in navigator) window.addEventListener('load', cleanUpServiceWorkers);

putBackTranslatedTexts();
const root = document.getElementById('root');
if (root) {
  // React renders into the element that the handover returns, so that call has to come first.
  createRoot(handOverPrerenderSnapshot(root, entryPath)).render(<AppRoot />);
}
