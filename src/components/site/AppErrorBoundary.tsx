/*
 * Catches errors thrown while its children render and replaces them with a recovery screen. An
 * error first goes into state, which brings up the screen, and componentDidCatch then either
 * reloads the page or reports the error. Stale errors, from chunks or lazy imports, are cured by a
 * reload; others by clearing the state and rendering the children again. The screen reads the
 * connection state at render time, so it must be rendered again when that changes.
 */
import { CloudOff, House, RefreshCw, TriangleAlert } from 'lucide-react';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import {
  isChunkLoadError,
  isLazyImportError,
  reloadOnce,
  reloadPage,
} from '../../utils/browser/lazyModule.ts';
import { logger } from '../../utils/browser/logger.ts';
import { storedText } from '../../utils/browser/storage.ts';
import { reportError } from '../../utils/cloud/reportError.ts';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

type Props = {
  children: ReactNode;
  /** Changing it clears the error. */
  resetKey?: string;
  /** Navigates to a path in the app. */
  navigate?: (path: string) => void;
};

/**
 * Shared by the automatic reload, which hands it to reloadOnce, and hardReload, which removes the
 * entry.
 */
const reloadKey = 'tivalune_chunk_reload';

const isStale = (error: unknown) => isChunkLoadError(error) || isLazyImportError(error);

/**
 * Removing the entry first lets the fresh page start without a trace of an earlier automatic
 * reload. The flag tells reloadPage whether a visitor asked for it.
 */
function hardReload(isPressed: boolean) {
  storedText(reloadKey, 'session').remove();
  reloadPage({ isPressed });
}

/**
 * Shows recovery options when a screen fails to render, and reloads automatically if the cause is a
 * stale bundle.
 */
export class AppErrorBoundary extends Component<Props, { error?: unknown; hasError: boolean }> {
  override state = { error: undefined, hasError: false };

  /**
   * Runs before componentDidCatch and must stay free of side effects, so it only records the
   * error. The separate hasError flag also covers a thrown undefined or null.
   */
  static getDerivedStateFromError = (error: unknown) => ({ error, hasError: true });

  override componentDidMount() {
    window.addEventListener('online', this.reloadIfStale);
  }

  override componentWillUnmount() {
    window.removeEventListener('online', this.reloadIfStale);
  }

  override componentDidUpdate(before: Props) {
    // Comparing with the previous key matters: without it, the update that puts up the recovery
    // screen would clear the error at once. With it, only a new key, such as after a move to
    // another page, does so.
    if (this.state.hasError && before.resetKey !== this.props.resetKey) this.clear();
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    // Offline, a reload could not fetch the chunk, so the error goes on to be reported and the
    // screen waits for the online event.
    if (isChunkLoadError(error) && navigator.onLine) {
      if (reloadOnce(reloadKey)) {
        logger.warn('Lazy module recovery detected — auto-reloading to fetch the latest build');
        // A reload is on its way, so the error is not reported. If reloadOnce declines, the code
        // goes on to report it.
        return;
      }
      logger.error('Lazy module recovery persists after reload — showing recovery UI');
    }
    if (isLazyImportError(error)) {
      logger.warn('Lazy module recovery reached the error boundary — showing recovery UI');
    }
    reportError(error, {
      flow: 'error_boundary',
      handled: false,
      force: true,
      extra: { componentStack: componentStack?.slice(0, 2000) },
    });
    logger.error('The error boundary caught an error', error, { componentStack });
  }

  /**
   * This and the handlers below are arrow properties, so they keep their "this" when passed on,
   * and the online listener can be removed by the same reference.
   */
  clear = () => this.setState({ error: undefined, hasError: false });

  reloadIfStale = () => {
    if (!isStale(this.state.error)) return;
    // No state or prop changes when the connection returns, so nothing else would switch the
    // screen from the offline text to the refreshing one.
    this.forceUpdate(); // It says whether the browser is offline.
    hardReload(false);
  };

  /**
   * A stale error while offline does nothing here, because reloadIfStale takes over on
   * reconnecting. Any other error is cleared, and if the children throw again, the boundary
   * catches it again.
   */
  retry = () => {
    if (!isStale(this.state.error)) this.clear();
    else if (navigator.onLine) hardReload(true);
  };

  /**
   * Prefers the app's own navigation. Without it, a page opened from a file gets the path as a
   * fragment, "/home" as "#/home", and an offline page only has its address changed, as loading a
   * document would fail. These three then clear the error to render the children again; a full
   * load returns early, since it replaces the page anyway.
   */
  leaveTo = (path: string) => {
    const { navigate } = this.props;
    const isLocalFile = window.location.protocol === 'file:';
    if (navigate) navigate(path);
    else if (isLocalFile) window.history.pushState(null, '', `#${path}`);
    else if (!navigator.onLine) window.history.pushState(null, '', path);
    else return window.location.assign(path);
    this.clear();
  };

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <Recovery stale={isStale(this.state.error)} onRetry={this.retry} onLeave={this.leaveTo} />
    );
  }
}

type RecoveryProps = { stale: boolean; onRetry: () => void; onLeave: (path: string) => void };

function Recovery({ stale, onRetry, onLeave }: RecoveryProps) {
  // Being offline takes precedence over the kind of error.
  const { icon: Icon, heading, text } = !navigator.onLine ? offline : stale ? refreshing : failed;
  // Without an auth object on the window, the visitor counts as signed out and is led to "/"
  // instead of "/home".
  const signedIn = Boolean(window.auth?.currentUser);
  return (
    <main className="sky-dusk grid min-h-dvh place-content-center justify-items-center px-gutter py-section text-center">
      <span aria-hidden className="moon moon-1 size-20">
        <Icon size={32} strokeWidth={1.75} />
      </span>
      <h1 className="mt-6 font-letter text-3xl">{heading}</h1>
      <p className="mt-3 max-w-md text-ink-soft">{text}</p>
      <div className="mt-8 flex flex-wrap justify-center gap-3">
        <button type="button" className={PRIMARY_BUTTON_CLASS} onClick={onRetry}>
          <RefreshCw size={20} strokeWidth={1.75} aria-hidden />
          {stale && navigator.onLine ? 'Refresh now' : 'Try again'}
        </button>
        <button
          type="button"
          className={SECONDARY_BUTTON_CLASS}
          onClick={() => onLeave(signedIn ? '/home' : '/')}
        >
          <House size={20} strokeWidth={1.75} aria-hidden />
          {signedIn ? 'Dashboard' : 'Home'}
        </button>
      </div>
    </main>
  );
}

const offline = {
  icon: CloudOff,
  heading: 'You are offline',
  text: 'This part of Tivalune has not loaded yet. It will load by itself when you reconnect.',
};
const refreshing = {
  icon: RefreshCw,
  heading: 'Refreshing Tivalune…',
  text: 'We’re refreshing this page to load the latest version of Tivalune.',
};
const failed = {
  icon: TriangleAlert,
  heading: 'This page could not be shown',
  text: 'Your saved dates are not affected. Try again, or go back to the dashboard.',
};
