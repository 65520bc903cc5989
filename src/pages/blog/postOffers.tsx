/*
 * Builds the invitations to sign up or save a date on a post's page, along with the click reports
 * that name the post. usePostCampaign takes the slug from the route, so the components need no
 * post passed in but must be rendered under a route with a slug parameter. On a cited page, the
 * preview and the inviting text links lead where that page's entry says instead of to the general
 * sign-up.
 */
import { useParams } from 'react-router';
import { SkyOffer } from '../../components/public/SkyBox.tsx';
import { TextLink, type TextLinkProps } from '../../components/public/text/GuideText.tsx';
import {
  citedPageLink,
  findCitedPage,
  trackCitedPageClick,
} from '../../components/signup/cited.ts';
import { ReminderPreviewBlock } from '../../components/signup/ReminderPreview.tsx';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import type { EventFields } from '../../utils/analytics/track.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { occasionFromSlug, saveDateLink } from '../../utils/firstDate/saveDateLink.ts';
import { ArrowButton } from './ArrowButton.tsx';

/** What the calls to action know about the open post and its reader. */
function usePostCampaign() {
  const { slug = '' } = useParams();
  const signedIn = useSavedSession();
  const cited = findCitedPage(`/blog/${slug}`);
  // A cited page's own occasion takes priority; the slug is consulted only when there is none.
  const add = cited?.add ?? occasionFromSlug(slug);
  return {
    slug,
    signedIn,
    cited,
    add,
    // The slug is the campaign in each link made here, while the source tells the boxes apart.
    // Only the reminder preview passes utm_content, to mark its position.
    saveLink: (utm_source: string, utm_content?: string) =>
      saveDateLink({ add, tags: { utm_source, utm_campaign: slug, utm_content }, signedIn }),
    // The caller's fields are spread last, so one with the same name as a common field would
    // replace it.
    report: (label: string, fields: EventFields) =>
      trackClick(label, {
        content_type: 'blog_post',
        campaign: slug,
        authenticated: signedIn,
        ...fields,
      }),
  };
}

export function PostReminderPreview({ position }: { position: 'top' | 'end' }) {
  const { signedIn, cited, add, saveLink, report } = usePostCampaign();
  const placement = `blog_${position}`;
  // On a cited page, the top and end previews share the placement 'preview' in both link and click
  // report. Otherwise the two can be told apart: at the end, the link carries 'end' and the report
  // 'blog_end'.
  const offer = cited
    ? {
        to: citedPageLink(cited, { signedIn, placement: 'preview' }),
        label: cited.button,
        onClick: () => trackCitedPageClick(cited, 'preview', signedIn),
      }
    : {
        to: saveLink('blog_preview', position),
        label: add === 'anniversary' ? 'Save an anniversary' : 'Save a birthday',
        onClick: () => report('reminder_preview', { placement }),
      };
  return <ReminderPreviewBlock {...offer} add={add} placement={placement} />;
}

export function QuickStartBox() {
  const { saveLink, report } = usePostCampaign();
  return (
    <aside aria-label="Put this to use now" className="rounded-card border border-line p-6 sm:p-8">
      <h2 className="font-letter text-xl">Put this to use now</h2>
      <p className="mt-2 mb-5">
        Save one birthday or milestone now. Tivalune emails you before the date, with message
        templates and AI drafts to help you write.
      </p>
      <ArrowButton
        to={saveLink('blog_post_quick_start')}
        label="Save your first reminder free"
        onClick={() => report('blog_quick_start_reminder', { placement: 'after_second_section' })}
      />
    </aside>
  );
}

export function EndBox() {
  const { saveLink, report } = usePostCampaign();
  return (
    <SkyOffer
      heading="Try Tivalune free"
      text="A reminder the day before, with your message ready."
    >
      <ArrowButton
        to={saveLink('blog_post_cta')}
        label="Sign up free"
        onClick={() => report('blog_article_cta', { placement: 'article_footer' })}
      />
    </SkyOffer>
  );
}

const SIGNUP_WORDS = /\b(sign up|start free|get started|tivalune)\b/i;

/** A link in the text. One that invites to sign up carries the post's campaign and is reported. */
export function PostLink({ to, children }: TextLinkProps) {
  const { slug, signedIn, cited, report } = usePostCampaign();
  const toLogin = to.startsWith('/login');
  // The target must begin with / or #, so a full address to another site never counts, whatever
  // its text says. Beyond that, either the link's words invite or, on a cited page, the target is
  // the login page. Other links are rendered plainly and not reported.
  const invites = /^[/#]/.test(to) && (SIGNUP_WORDS.test(children) || (cited && toLogin));
  if (!invites) return <TextLink to={to}>{children}</TextLink>;

  // The campaign is appended with &, so signupLink has to return an address that already has a
  // query.
  const signup = cited
    ? citedPageLink(cited, { signedIn, placement: 'inline' })
    : `${signupLink('blog_markdown')}&utm_campaign=${slug}`;
  const signupDestination = signedIn ? '/home' : signup;
  // Only the home and login targets are swapped: signed in, '/' becomes '/home'; signed out, it
  // becomes the sign-up link. An inviting link to '/birthdays' keeps its target but is still
  // reported, and the report holds both the final and the original target.
  const destination = to === '/' || toLogin ? signupDestination : to;
  const fields = { placement: 'article_markdown_link', destination, originalDestination: to };
  return (
    <TextLink to={destination} onClick={() => report('blog_markdown_signup', fields)}>
      {children}
    </TextLink>
  );
}
