import type { User } from 'firebase/auth';
import { useEffect, useState } from 'react';
import { Navigate, useLocation } from 'react-router';
import { isFreshAccount } from '../../../utils/account/googleSignIn.ts';
import { clearReturnPath } from '../../../utils/account/returnPath.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { LoginPage } from './LoginPage.tsx';
import { readLoginTargets } from './loginTargets.ts';

/** The log-in screen, until somebody is signed in: by it, or before they came. */
export function LoginGate() {
  const { currentUser } = useAuth();
  const { search } = useLocation();
  if (currentUser) return <GoOn user={currentUser} />;
  // Another address opens the screen anew; its own switch to the reset form does not.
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
