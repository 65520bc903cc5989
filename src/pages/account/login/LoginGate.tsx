import type { User } from 'firebase/auth';
import { useEffect, useState } from 'react';
import { Navigate, useLocation } from 'react-router';
import { isFreshAccount } from '../../../utils/account/login/googleSignIn.ts';
import { clearReturnPath } from '../../../utils/account/login/returnPath.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { LoginPage } from './LoginPage.tsx';
import { readLoginTargets } from './loginTargets.ts';

/** Shows the log-in screen until a user is signed in. */
export function LoginGate() {
  const { currentUser } = useAuth();
  const { search } = useLocation();
  if (currentUser) return <GoOn user={currentUser} />;
  // A new URL remounts the screen, except for its own switch to the reset form.
  const query = new URLSearchParams(search);
  query.delete('forgot');
  return <LoginPage key={`${query}`} />;
}

function GoOn({ user }: { user: User }) {
  const location = useLocation();
  const [destination] = useState(() =>
    readLoginTargets(location).destination(isFreshAccount(user)),
  );
  useEffect(clearReturnPath, []);
  return <Navigate to={destination} replace />;
}
