/*
 * Tells visitors that an address has no page and offers ways on. Whether they are signed in
 * decides most of it: signed-in visitors get a link to their dashboard and a note about their
 * dates, others a link to the home page, one to the free tools, and a block of suggestions. The
 * SEO path is fixed, so every unknown address gets the same metadata and asks not to be indexed.
 * The support link comes last in both cases.
 */
import { CakeSlice, Gift, PenLine } from 'lucide-react';
import { Link, useNavigate } from 'react-router';
import { settings } from '../../config/settings.ts';
import { usePublicAuth } from '../../utils/account/usePublicAuth.ts';
import { SEO } from '../head/SEO.tsx';
import { PageLinks } from '../public/links/PageLinks.tsx';
import { SkyBox } from '../public/SkyBox.tsx';
import { signupLink } from '../signup/SessionLink.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

/**
 * Pairs of path and label, in the order shown. The const assertion types each one as a fixed pair;
 * without it, TypeScript would widen them to arrays of strings of any length.
 */
const POPULAR_MESSAGE_LINKS = [
  ['/birthday-wishes', 'Birthday Wishes'],
  ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
  ['/condolence-messages', 'Condolence Messages'],
  ['/wedding-wishes', 'Wedding Wishes'],
  ['/farewell-messages', 'Farewell Messages'],
  ['/get-well-messages', 'Get Well Messages'],
] as const;

/**
 * Icon has a capital because the list below takes it out of the entry and uses it as a JSX tag,
 * where a lower-case name would be read as an HTML element. The path doubles as the key, so it
 * must not repeat.
 */
const FREE_TOOL_LINKS = [
  { to: '/greeting-generator', label: 'Greeting Generator', Icon: PenLine },
  { to: '/age-calculator', label: 'Age Calculator', Icon: CakeSlice },
  { to: '/birthday-gift-ideas', label: 'Birthday Gift Ideas', Icon: Gift },
];

export default function NotFoundPage() {
  // Only null counts as signed out; any other value brings the dashboard wording and hides the
  // suggestions.
  const signedIn = usePublicAuth() !== null;
  // Used by "Go back" with -1, which steps back one entry in the browser's history instead of
  // leading to a fixed address.
  const navigate = useNavigate();
  return (
    <>
      <SEO
        path="/not-found"
        title="Page Not Found | Tivalune"
        description="The page you're looking for doesn't exist. Browse birthday reminders, AI-assisted greeting drafts, and free occasion tools."
        noIndex
      />
      <section className="sky-dusk">
        <div className="mx-auto grid max-w-6xl items-center gap-10 px-gutter pt-4 pb-14 md:grid-cols-[auto_1fr] md:gap-16 md:py-16">
          <div className="moon size-52 md:size-80">
            <h1 className="font-letter text-5xl">404</h1>
          </div>
          <div>
            <h2 className="font-letter text-3xl">Page not found</h2>
            <p className="mt-4 max-w-md text-lg">
              There is no page at this address. The link may be old or mistyped.
              {signedIn && ' Your dates and messages are where you left them.'}
            </p>
            <div className="mt-7 flex flex-wrap gap-3">
              <Link to={signedIn ? '/home' : '/'} className={PRIMARY_BUTTON_CLASS}>
                {signedIn ? 'Go to your dashboard' : 'Go to the home page'}
              </Link>
              <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={() => navigate(-1)}>
                Go back
              </button>
            </div>
            {!signedIn && (
              <Link to="/free-tools" className={`${LINK_CLASS} mt-3`}>
                Or browse free tools
              </Link>
            )}
          </div>
        </div>
      </section>
      <div className="mx-auto grid max-w-6xl gap-14 px-gutter py-12 sm:py-16">
        {!signedIn && <Suggestions />}
        <p>
          Need help?{' '}
          <a href={`mailto:${settings.supportEmail}`} className={LINK_CLASS}>
            Contact support
          </a>
        </p>
      </div>
    </>
  );
}

/**
 * Rendered for signed-out visitors only. Narrow screens get two buttons, to the message library
 * and the free tools, in place of the full lists, the tools section and the sign-up box. Both
 * variants are in the markup and CSS classes show one of them, so no script has to measure the
 * screen, and a change to one should be weighed against the other. The sign-up link is built
 * without a source, so it is plain "/login?tab=signup" with no utm_source.
 */
function Suggestions() {
  return (
    <>
      <section>
        <h2 className="font-letter text-2xl">Popular messages</h2>
        <div className="sm:hidden">
          <p className="mt-2">
            Find the right words in the message library, or try one of the free tools.
          </p>
          <div className="mt-5 grid gap-3">
            <Link to="/messages" className={SECONDARY_BUTTON_CLASS}>
              Browse all messages
            </Link>
            <Link to="/free-tools" className={SECONDARY_BUTTON_CLASS}>
              Browse free tools
            </Link>
          </div>
        </div>
        <div className="mt-3 max-sm:hidden">
          <PageLinks links={POPULAR_MESSAGE_LINKS} />
        </div>
      </section>
      <section className="max-sm:hidden">
        <h2 className="font-letter text-2xl">Free tools</h2>
        <ul className="mt-3 flex flex-wrap gap-x-10">
          {FREE_TOOL_LINKS.map(({ to, label, Icon }) => (
            <li key={to}>
              <Link
                to={to}
                className="inline-flex min-h-13 items-center gap-3 font-medium underline-offset-4 hover:underline"
              >
                <Icon className="size-5" strokeWidth={1.75} aria-hidden />
                {label}
              </Link>
            </li>
          ))}
        </ul>
      </section>
      <SkyBox
        heading="Never forget a birthday again"
        text="Email reminders keep birthdays on track, and AI-written drafts help when you want help with the words."
        className="max-sm:hidden"
      >
        <Link to={signupLink()} className={`${SECONDARY_BUTTON_CLASS} mt-5`}>
          Sign up free
        </Link>
      </SkyBox>
    </>
  );
}
