/*
 * Passes the email and reason to the log-in page as router state. With nobody signed in the click
 * is left to the link itself; otherwise navigation waits until the sign-out is finished and is
 * then done in code with the same target and state.
 */
import { signOut } from 'firebase/auth';
import type { MouseEvent } from 'react';
import { Link, useNavigate } from 'react-router';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { expectSignOut } from '../../utils/account/session.ts';
import { auth } from '../../utils/cloud/cloudClient.ts';

type Props = { email: string; to?: string; reason?: 'email-verified' };

/** Leads to the log-in form for an account, and logs out whoever else is logged in here. */
export function LogInLink({ email, to = '/login', reason }: Props) {
  const navigate = useNavigate();
  const state = { email, reason };

  async function logOutFirst(click: MouseEvent) {
    if (!auth.currentUser) return;
    // Has to come before the await: the router looks for a prevented default as soon as this
    // handler returns, and would otherwise navigate during the sign-out.
    click.preventDefault();
    expectSignOut();
    await signOut(auth);
    navigate(to, { state });
  }

  return (
    <Link to={to} state={state} className={PRIMARY_BUTTON_CLASS} onClick={logOutFirst}>
      Log in
    </Link>
  );
}
