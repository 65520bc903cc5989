/*
 * Draws the button that starts a Google log-in and tracks whether its pop-up can open yet. A
 * screen calls useGoogleReady, which starts the preparation and follows its state, and passes the
 * result to GoogleButton as google. The button stays disabled until that state is ready, and
 * explains the wait once it is slow. Opening the pop-up is left to the caller's onClick.
 */
import type { Auth } from 'firebase/auth';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import {
  googlePopupState,
  subscribeGooglePopup,
  warmGooglePopup,
} from '../../utils/account/login/googlePopup.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';
import { auth as appAuth } from '../../utils/cloud/cloudClient.ts';
import { Button } from '../ui/Button.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

/** Starts preparing the Google pop-up, and returns whether it can open without delay. */
export function useGoogleReady(auth: Auth = appAuth) {
  // React compares snapshots by identity, so googlePopupState must return the same object until
  // something changes, or the component would render without end.
  const state = useSyncExternalStore(subscribeGooglePopup, () => googlePopupState(auth));
  const desktop = isDesktopApp(); // The Mac app opens it in the system browser.
  // Preparing is a side effect, so it waits until after the render, and it runs again if the
  // caller passes another auth. The desktop app skips it.
  useEffect(() => {
    if (!desktop) warmGooglePopup(auth);
  }, [auth, desktop]);
  // The desktop app has no pop-up to prepare, so it counts as ready at once, whatever the store
  // says.
  return desktop ? { ready: true, slow: false } : state;
}

type Props = {
  google: { ready: boolean; slow: boolean };
  busy: boolean;
  /**
   * Adds the caller's own reason to block the button; busy and a pop-up that isn't ready block it
   * anyway.
   */
  disabled?: boolean;
  /** Styles the button as secondary. */
  quiet?: boolean;
  onClick: () => void;
  /** Shown below the button; replaced by the reason when the button isn't ready. */
  note?: ReactNode;
  /**
   * Replaces the note while google.slow is true, and has the status role so that screen readers
   * announce it.
   */
  slowNote: string;
};

export function GoogleButton({ google, busy, disabled, quiet, onClick, note, slowNote }: Props) {
  // Busy is tested first, so a log-in under way keeps its label even if ready turns false
  // meanwhile.
  const label = busy ? 'Opening Google...' : google.ready ? 'Continue with Google' : 'Preparing…';
  // Points to the note only while it is on the page. With slow set, the note isn't rendered, and
  // the reference would lead nowhere.
  const described = note && !google.slow ? 'google-note' : undefined;
  return (
    <div>
      <Button
        className={`${quiet ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS} min-h-13 w-full text-lg`}
        disabled={busy || disabled || !google.ready}
        aria-busy={!google.ready}
        aria-describedby={described}
        onClick={onClick}
      >
        <GoogleMark />
        {label}
      </Button>
      {google.slow ? (
        <p role="status" className="mt-2 text-center text-sm text-balance text-ink-soft">
          {slowNote}
        </p>
      ) : (
        note && (
          <p id={described} className="mt-2 text-center text-sm text-balance text-ink-soft">
            {note}
          </p>
        )
      )}
    </div>
  );
}

/** Google's four-colour logo, always on white. */
function GoogleMark() {
  return (
    <span className="grid size-7 shrink-0 place-items-center rounded-full bg-white">
      <svg aria-hidden="true" viewBox="0 0 48 48" className="size-5">
        <path
          fill="#EA4335"
          d="M24 9.5c3.54 0 6.71 1.22 9.21 3.6l6.85-6.85C35.9 2.38 30.47 0 24 0 14.62 0 6.51 5.38 2.56 13.22l7.98 6.19C12.43 13.72 17.74 9.5 24 9.5z"
        />
        <path
          fill="#4285F4"
          d="M46.98 24.55c0-1.57-.15-3.09-.38-4.55H24v9.02h12.94c-.58 2.96-2.26 5.48-4.78 7.18l7.73 6c4.51-4.18 7.09-10.36 7.09-17.65z"
        />
        <path
          fill="#FBBC05"
          d="M10.53 28.59c-.48-1.45-.76-2.99-.76-4.59s.27-3.14.76-4.59l-7.98-6.19C.92 16.46 0 20.12 0 24c0 3.88.92 7.54 2.56 10.78l7.97-6.19z"
        />
        <path
          fill="#34A853"
          d="M24 48c6.48 0 11.93-2.13 15.89-5.81l-7.73-6c-2.15 1.45-4.92 2.3-8.16 2.3-6.26 0-11.57-4.22-13.47-9.91l-7.98 6.19C6.51 42.62 14.62 48 24 48z"
        />
      </svg>
    </span>
  );
}
