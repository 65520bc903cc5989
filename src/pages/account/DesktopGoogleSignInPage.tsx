/*
 * Signs the user in with Google in the browser on behalf of the Mac app, then hands over the
 * identity token through a callback address. The request is read from the query string; without a
 * valid one, the page only explains how to get here. Otherwise the form opens a pop-up on its own
 * auth instance, takes Google's token from the result, signs out again and goes to the callback. A
 * failure at any of these steps leads back to the button with a message.
 */
import { initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  GoogleAuthProvider,
  initializeAuth,
  inMemoryPersistence,
  signInWithPopup,
  signOut,
} from 'firebase/auth';
import { useState } from 'react';
import { useLocation } from 'react-router';
import { GoogleButton, useGoogleReady } from '../../components/account/GoogleButton.tsx';
import { SEO } from '../../components/head/SEO.tsx';
import { TaskPage } from '../../components/site/TaskPage.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { settings } from '../../config/settings.ts';
import { authSentence } from '../../utils/account/authSentences.ts';
import { googlePopupResolver, withoutSignUp } from '../../utils/account/login/googlePopup.ts';
import { googleProvider } from '../../utils/account/login/googleSignIn.ts';
import { auth } from '../../utils/cloud/cloudClient.ts';
import { cloudError } from '../../utils/cloud/cloudError.ts';
import {
  type DesktopSignInRequest,
  desktopCallbackUrl,
  readDesktopSignInRequest,
} from './desktopSignInRequest.ts';

/** Opened by the Mac app, which can't show the Google pop-up itself. */
export default function DesktopGoogleSignInPage() {
  const { search } = useLocation();
  const request = readDesktopSignInRequest(search);
  return (
    <TaskPage title="Log in to the Tivalune Mac app">
      <SEO
        path="/desktop/google-signin"
        title="Log in to the Mac app"
        description="Finish logging in to the Tivalune Mac app."
        noIndex
      />
      {request ? (
        <SignInForApp request={request} />
      ) : (
        <p className="text-center text-balance">
          This page only works when it is opened from the Tivalune Mac app. Go back to the app and
          choose Continue with Google again.
        </p>
      )}
    </TaskPage>
  );
}

/** Signs in with a separate in-memory auth instance, so the browser's own session is untouched. */
function openPassingAuth() {
  // The name makes this a second Firebase app beside the default one, with the same options.
  const app = initializeApp(auth.app.options, 'tivalune-desktop-google');
  const passing = initializeAuth(app, { persistence: inMemoryPersistence });
  // Follows the main instance to the emulator. Firebase wants this before the new instance makes
  // its first request.
  if (auth.emulatorConfig) {
    connectAuthEmulator(passing, settings.servedOrigin, { disableWarnings: true });
  }
  return passing;
}

function SignInForApp({ request }: { request: DesktopSignInRequest }) {
  // Passed as a function, so React creates the instance on the first render and keeps it for later
  // ones.
  const [passingAuth] = useState(openPassingAuth);
  const google = useGoogleReady(passingAuth);
  const [phase, setPhase] = useState<'idle' | 'working' | 'done'>('idle');
  const [error, setError] = useState('');

  async function signIn() {
    setPhase('working');
    setError('');
    try {
      const provider = googleProvider({ prompt: 'select_account' });
      // Wrapped in a function so that `withoutSignUp` can start the pop-up itself. Nothing is
      // awaited in this handler before that, as browsers tend to block a pop-up that opens long
      // after the click.
      const choose = () => signInWithPopup(passingAuth, provider, googlePopupResolver);
      const signedIn = await (request.confirms ? withoutSignUp(choose) : choose());
      // This is the token that Google issued, not the one Firebase makes for its user, so it is
      // still at hand after signing out.
      const idToken = GoogleAuthProvider.credentialFromResult(signedIn)?.idToken;
      // A failed sign-out doesn't stop the handover: this session lives in memory only and ends
      // with the page.
      await signOut(passingAuth).catch(() => {});
      // Caught below like a failed pop-up, so the user sees a message and can try again.
      if (!idToken) throw new Error('Google gave no identity token.');
      setPhase('done');
      window.location.assign(desktopCallbackUrl(request, idToken));
    } catch (failure) {
      // Only a failure leads back to `idle`. After a success the phase stays `done`, which removes
      // the button, so one visit hands over one token at most.
      setPhase('idle');
      setError(authSentence('desktopGooglePage', cloudError(failure).code));
    }
  }

  if (phase === 'done') {
    return (
      <p role="status" className="text-center">
        Done. Go back to the Tivalune app. You can close this tab.
      </p>
    );
  }
  return (
    <div className="grid gap-5">
      <p className="text-center text-balance">
        {request.confirms
          ? 'Choose your Google account here to confirm that it is you. Then go back to the Tivalune app on your Mac.'
          : 'Choose your Google account here. When you are done, the Tivalune app on your Mac logs you in by itself.'}
      </p>
      <Message tone="error">{error}</Message>
      <GoogleButton
        google={google}
        busy={phase === 'working'}
        onClick={signIn}
        slowNote="The Google button is still loading. Check your connection, or log in with your email in the app."
      />
    </div>
  );
}
