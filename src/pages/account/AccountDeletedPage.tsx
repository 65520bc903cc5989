/*
 * Tells the user that the account is gone and offers one way on. The Mac app gets an extra
 * sentence about its local copy and a link to the log-in form, while a browser gets the home page.
 */
import { useEffect } from 'react';
import { Link } from 'react-router';
import { SEO } from '../../components/head/SEO.tsx';
import { TaskPage } from '../../components/site/TaskPage.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { deletionWasShown } from '../../utils/account/sessionMarks.ts';
import { isDesktopApp } from '../../utils/browser/environment.ts';

export default function AccountDeletedPage() {
  const desktop = isDesktopApp();
  // Runs after the page is committed, so a render that React throws away doesn't count as shown.
  useEffect(deletionWasShown, []);
  return (
    <TaskPage title="Your account was deleted">
      <SEO
        path="/account-deleted"
        title="Account deleted"
        description="Your Tivalune account was deleted."
        noIndex
      />
      <div className="grid gap-5 text-center text-balance">
        <p>
          Your Tivalune account, your saved dates and their reminders are gone.
          {desktop && ' The copy on this Mac was removed too.'}
        </p>
        <Link to={desktop ? '/login' : '/'} className={PRIMARY_BUTTON_CLASS}>
          {desktop ? 'Log in' : 'Go to the home page'}
        </Link>
      </div>
    </TaskPage>
  );
}
