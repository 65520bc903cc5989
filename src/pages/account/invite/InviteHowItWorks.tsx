/*
 * Explains how an invite comes to count, first as numbered steps and then as a list of conditions.
 * Readers who are signed in get a shorter set of steps.
 */
import { Link } from 'react-router';
import { TEXT_LINK_CLASS } from '../../../components/ui/styles.ts';
import { NumberedSteps } from '../NumberedSteps.tsx';

/**
 * The step about signing up has to stay first, because it is the one cut off for signed-in
 * readers.
 */
const steps = [
  'Sign up or log in, then open Invite to get your link.',
  'Share your link with Copy link or Share invite.',
  'A friend signs up in the browser where they opened your link, then verifies their email and is back in Tivalune in that browser within 24 hours.',
];

/**
 * With signedIn the three steps become two, and NumberedSteps counts them from 1 again.
 */
export function InviteHowItWorks({ signedIn = false }) {
  return (
    <section aria-labelledby="how-it-works" className="grid max-w-2xl gap-5">
      <h2 id="how-it-works" className="font-letter text-2xl">
        How it works
      </h2>
      <NumberedSteps steps={signedIn ? steps.slice(1) : steps} />
      <ul className="grid gap-1 text-sm text-ink-soft">
        <li>Your own email must be verified.</li>
        <li>
          Shares alone don't count, and neither does signing up again with your own email address.
        </li>
        <li>
          Full conditions are in the{' '}
          <Link to="/terms" className={TEXT_LINK_CLASS}>
            Terms
          </Link>
          .
        </li>
      </ul>
    </section>
  );
}
