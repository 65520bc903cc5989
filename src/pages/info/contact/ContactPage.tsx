/*
 * Lays out the contact page: the form, the support address, a note on replies and a button to go
 * back. The URL's query decides whether this is the embedded view, which leaves out the section
 * with further offers. The form manages itself, so no state passes between it and the page.
 */
import { useLocation, useNavigate } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { TextLink } from '../../../components/public/text/GuideText.tsx';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import { settings } from '../../../config/settings.ts';
import { signUp } from '../../../content/info/page.ts';
import { isEmbeddedView } from '../../../utils/browser/environment.ts';
import { useSavedSession } from '../../../utils/browser/savedSession.ts';
import { Actions } from '../Actions.tsx';
import { ContactForm } from './ContactForm.tsx';

/**
 * Read once when the module loads. The address appears as a mail link and as plain text, and both
 * come from this value.
 */
const { supportEmail } = settings;

export default function ContactPage() {
  // Taken from the router's location, so the value follows a change of the query.
  const embedded = isEmbeddedView(useLocation().search);
  // The Back button uses it to go one step back when the tab's history has more than one entry,
  // and to open the home page when there is none to return to. The count covers the whole tab, not
  // just this site.
  const navigate = useNavigate();
  // The order in the markup is the order on small screens: title, form, address, Back. From lg on
  // the form fills the second column across two rows, so the title and the address stack beside it
  // in the first.
  return (
    <div className="sky-dew">
      <SEO
        title="Contact us | Tivalune"
        description="Have a question, suggestion, or need help with Tivalune? Reach out to our team for support, feedback, or partnership inquiries."
        path="/contact"
      />
      <div className="mx-auto grid max-w-6xl items-start gap-x-16 gap-y-8 px-gutter pt-8 pb-section sm:pt-16 lg:grid-cols-[1fr_1.2fr] lg:grid-rows-[auto_1fr]">
        <header>
          <h1 className="font-letter text-4xl">Contact us</h1>
          <p className="mt-4 sm:text-lg">
            Have a question, suggestion, or need assistance with Tivalune? We're here to help.
          </p>
        </header>
        <div className="paper rounded-card p-5 shadow-letter sm:p-8 lg:row-span-2">
          <ContactForm />
        </div>
        <div className="grid gap-7">
          <section>
            <h2 className="font-letter text-xl">Email us</h2>
            <p className="mt-1">
              For support and everything else:{' '}
              <TextLink to={`mailto:${supportEmail}`}>{supportEmail}</TextLink>
            </p>
          </section>
          <section>
            <h2 className="font-letter text-xl">Replies</h2>
            <p className="mt-1">We reply by email from {supportEmail}.</p>
          </section>
          {!embedded && <WhileYouWait />}
        </div>
        <button
          type="button"
          className={`justify-self-start ${LINK_CLASS}`}
          onClick={() => (window.history.length > 1 ? navigate(-1) : navigate('/'))}
        >
          ← Back
        </button>
      </div>
    </div>
  );
}

/**
 * Rendered only outside the embedded view. A saved session changes the heading and drops the
 * sentence about a free account, while both actions stay in place.
 */
function WhileYouWait() {
  // The look of the sign-up action is overridden with undefined below. The override has to follow
  // the spread to take effect, and it leaves both actions without a look of their own.
  const isSignedIn = useSavedSession();
  return (
    <section data-site-footer-cta="">
      <h2 className="font-letter text-xl">
        {isSignedIn ? 'While you wait' : 'Need reminders now?'}
      </h2>
      {!isSignedIn && (
        <p className="mt-1">
          Start a free account to save birthdays, anniversaries, and important dates while you wait
          for a reply.
        </p>
      )}
      <Actions
        actions={[
          { ...signUp(), look: undefined },
          { to: '/templates', label: 'Browse templates' },
        ]}
        className="mt-4"
      />
    </section>
  );
}
