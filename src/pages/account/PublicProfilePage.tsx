/*
 * Loads the shared profile of the user named in the URL and shows it to anyone, signed in or not.
 * useLive turns the user ID into data or an error, from which the page chooses between the
 * unavailable, profile and loading views. Each view renders its own Head, so the title and social
 * texts change along with the content. The closing invitation depends on the reader, not on the
 * profile.
 */
import { Link, useParams } from 'react-router';
import { SEO } from '../../components/head/SEO.tsx';
import { WaxingMoon } from '../../components/ui/Loading.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { useLive } from '../../hooks/useLive.ts';
import { PUBLIC_BADGES } from '../../utils/account/badges.ts';
import { loadPublicProfile, type PublicProfile } from '../../utils/account/publicProfile.ts';
import { usePublicAuth } from '../../utils/account/usePublicAuth.ts';
import { plainError } from '../../utils/cloud/plainError.ts';

type HeadProps = { title: string; social: string; description: string };

/**
 * Takes the user ID from the route, so the views needn't pass it along. The router hands params
 * over decoded, hence the encoding: an ID of "a/b" gives /profile/a%2Fb instead of a path with an
 * extra segment. Without an ID the path is just /profile/.
 */
function Head({ social, ...texts }: HeadProps) {
  const path = `/profile/${encodeURIComponent(useParams().userId ?? '')}`;
  return <SEO {...texts} path={path} social={{ title: social }} type="profile" lean noIndex />;
}

export default function PublicProfilePage() {
  const { userId } = useParams();
  // Fits a single load into the shape of a subscription, with callbacks for the outcome and a
  // returned cleanup function. The profile is fetched once per subscription and not watched for
  // later changes.
  const { data, error } = useLive<PublicProfile>(userId, (uid, onData, onError) => {
    // A promise can't be cancelled, so the cleanup clears this flag instead. An answer that
    // arrives afterwards, such as one for the profile shown before, is then dropped.
    let current = true;
    loadPublicProfile(uid).then(
      (profile) => current && onData(profile),
      (failure) => current && onError(failure),
    );
    return () => {
      current = false;
    };
  });
  // A missing user ID comes first, as nothing can be loaded without one. With an ID and no error
  // this is falsy, and the choice below falls through to the profile or, until there is data, to
  // the loading view. An error wins over data if both are set.
  const reason = userId
    ? error && plainError(error, { failed: 'This profile could not be loaded.' })
    : 'No user specified';
  return (
    <div className="sky-dusk">
      <div className="mx-auto box-content grid min-h-[28rem] max-w-md content-center justify-items-center gap-6 px-gutter pt-6 pb-16 text-center">
        {reason ? <Unavailable reason={reason} /> : data ? <Profile {...data} /> : <Loading />}
      </div>
    </div>
  );
}

function Loading() {
  return (
    <>
      <Head
        title="Loading Profile | Tivalune"
        social="Loading Profile"
        description="Loading a shared Tivalune profile page."
      />
      <WaxingMoon />
      <p role="status">Loading profile...</p>
    </>
  );
}

/**
 * Shows the specific reason in the heading only. The title and description for the head are the
 * same for a missing ID, a failed load or a private profile.
 */
function Unavailable({ reason }: { reason: string }) {
  return (
    <>
      <Head
        title="Profile Not Available | Tivalune"
        social="Profile Not Available"
        description="This Tivalune profile is private or no longer available."
      />
      <span aria-hidden className="moon size-40 text-4xl">
        🔒
      </span>
      <h1 className="font-letter text-2xl">{reason}</h1>
      <Link to="/" className={PRIMARY_BUTTON_CLASS}>
        Go to Tivalune
      </Link>
    </>
  );
}

/**
 * The two entries need the same fields, because Profile picks one by key and renders it without
 * knowing which it got.
 */
const invitations = {
  user: {
    text: 'Head back to your dashboard to add events, send greetings, and keep your own celebration streak moving.',
    label: 'Open dashboard →',
    to: '/home',
  },
  visitor: {
    text: 'Track birthdays, anniversaries, and milestones in one place so nobody important gets missed.',
    label: 'Sign up free',
    to: '/login?tab=signup',
  },
};

/**
 * Gets the loaded profile spread into its props, so it renders only once there is data and needs
 * no loading state. joinedAt may be missing, in which case its line is left out.
 */
function Profile({ name, joinedAt, badges, stats }: PublicProfile) {
  const invitation = invitations[usePublicAuth() ? 'user' : 'visitor'];
  // The keys serve as visible labels and as React keys, and their order is the order on the page.
  // A fourth entry would wrap to a second row, as the grid has three columns.
  const counts = { Events: stats.events, Greetings: stats.greetings, Referrals: stats.referrals };
  // Keeps the order of the profile's badges and drops keys that PUBLIC_BADGES doesn't know: the
  // empty array flattens to nothing, so three keys with one unknown give two chips.
  const chips = badges.flatMap((key) => PUBLIC_BADGES.find((badge) => badge.key === key) ?? []);
  return (
    <>
      <Head
        title={`${name} | Tivalune Profile`}
        social={`${name} profile on Tivalune`}
        description={`${name} earned ${badges.length} celebration badges and has ${stats.events} events managed.`}
      />
      <article className="paper w-full rounded-card p-6 shadow-letter transition-opacity duration-500 starting:opacity-0 sm:p-9">
        <span aria-hidden className="moon moon-1 mx-auto size-24 font-letter text-3xl">
          {[...name][0]?.toUpperCase()}
        </span>
        <h1 className="mt-4 font-letter text-3xl wrap-anywhere">{name}</h1>
        {joinedAt && (
          <p className="mt-1 text-ink-soft">
            Member since {joinedAt.toLocaleDateString('en-US', { month: 'long', year: 'numeric' })}
          </p>
        )}
        <dl className="mt-6 grid grid-cols-3 border-t border-line pt-5">
          {Object.entries(counts).map(([label, count]) => (
            <div key={label} className="flex flex-col-reverse">
              <dt className="text-sm text-ink-soft">{label}</dt>
              <dd className="font-letter text-2xl wrap-anywhere">{count}</dd>
            </div>
          ))}
        </dl>
        {badges.length > 0 && (
          <section className="mt-5 border-t border-line pt-5">
            <h2 className="font-letter text-lg">Badges</h2>
            <ul className="mt-3 flex flex-wrap justify-center gap-2">
              {chips.map(({ key, emoji, label, level }) => (
                <li
                  key={key}
                  className={`rounded-full border bg-mist px-3 py-1 text-sm ${level === 'silver' ? 'border-edge' : 'border-line'}`}
                >
                  {emoji} {label}
                </li>
              ))}
            </ul>
          </section>
        )}
      </article>
      <p className="text-balance">{invitation.text}</p>
      <Link to={invitation.to} className={`${PRIMARY_BUTTON_CLASS} w-full`}>
        {invitation.label}
      </Link>
    </>
  );
}
