/*
 * Shows the invitation page, whose lead sentence and main sign-up link depend on the `ref` query
 * parameter. The parameter is cleaned first, and the result goes to the lead, the link and
 * `rememberReferral`. The rest of the page is the same for everybody.
 */
import { Mail } from 'lucide-react';
import { useEffect } from 'react';
import { Link, useSearchParams } from 'react-router';
import { cleanInviteCode } from '#rules/textForms.ts';
import { breadcrumbSchema, schemaGraph, webPageSchema } from '../../../components/head/schemas.ts';
import { PageFrame } from '../../../components/public/PageFrame.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS, LINK_CLASS } from '../../../components/ui/styles.ts';
import { rememberReferral } from '../../../utils/account/referral.ts';
import { InviteHowItWorks } from './InviteHowItWorks.tsx';

const title = 'Invite friends to Tivalune';
/**
 * Spread into both the schema and the page head, so description and path can't differ between
 * them.
 */
const page = { description: 'Share Tivalune with friends.', path: '/invite' };
const schemas = [
  schemaGraph(
    webPageSchema({ name: title, ...page }),
    breadcrumbSchema({ name: 'Invite friends' }),
  ),
];

/** What visitors see at /invite. */
export default function InvitePage() {
  // A missing `ref` becomes an empty string, which drops the friend sentence and leaves the link
  // at plain `/signup`. If the cleaned code is `abc`, the link is `/signup?ref=abc`. The code is
  // inserted without encoding, so its cleaned form has to be fit for a URL.
  const code = cleanInviteCode(useSearchParams()[0].get('ref') ?? '');
  // The page's other sign-up links don't name it.
  useEffect(() => rememberReferral(code), [code]);
  return (
    <PageFrame
      head={{ title, ...page, schemas, noIndex: true }}
      related={false}
      hero={{
        sky: 'dusk',
        title,
        lead: `${code && 'A friend sent you this link. '}Tivalune emails you the day before a birthday or work anniversary, with a message ready to send.`,
        aside: (
          <span aria-hidden className="moon moon-1 size-64 max-md:hidden lg:size-80">
            <Mail className="size-20" strokeWidth={1.25} />
          </span>
        ),
        children: (
          <div className="mt-7 grid justify-items-start gap-3">
            <Link
              to={code ? `/signup?ref=${code}` : '/signup'}
              className={LARGE_PRIMARY_BUTTON_CLASS}
            >
              Sign up free
            </Link>
            <Link to="/login?returnTo=%2Finvite" className={LINK_CLASS}>
              Already have an account? Log in to get your link
            </Link>
          </div>
        ),
      }}
    >
      <InviteHowItWorks />
    </PageFrame>
  );
}
