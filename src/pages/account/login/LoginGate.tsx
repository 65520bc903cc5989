import type { User } from 'firebase/auth';
import { useEffect, useState } from 'react';
import { Navigate, useLocation } from 'react-router';
import { isFreshAccount } from '../../../utils/account/login/googleSignIn.ts';
import { loginFormOf } from '../../../utils/account/login/loginForms.ts';
import { clearReturnPath } from '../../../utils/account/login/returnPath.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { LoginPage } from './LoginPage.tsx';
import { readLoginTargets } from './loginTargets.ts';

/** Shows the log-in screen until a user is signed in, and the reset form to everybody. */
export function LoginGate() {
  const { currentUser } = useAuth();
  const { search } = useLocation();
  const query = new URLSearchParams(search);
  if (currentUser && loginFormOf(query) !== 'reset') return <GoOn user={currentUser} />;
  // A new URL remounts the screen, except for its own switch to the reset form.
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
