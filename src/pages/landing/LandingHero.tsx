/*
 * Renders the top of the landing page: the pitch, a form for a first date, a sign-up link, a link
 * to a guide for missed birthdays, and a preview of the reminder email. It holds no state; the
 * parent supplies the visitor's status, the test group and the sign-up callback. The sign-up link
 * reports through that callback, while the guide link sends its own click event.
 */
import { ArrowRight, History } from 'lucide-react';
import { Link } from 'react-router';
import { PublicFirstDateForm } from '../../components/signup/PublicFirstDateForm.tsx';
import { ReminderEmailPreview } from '../../components/signup/ReminderPreview.tsx';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  LINK_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../components/ui/styles.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';

/**
 * Used for both the link and its click event, so the reported destination stays equal to where the
 * link leads.
 */
const missedGuide = '/templates/forgot-birthday';

/**
 * returning only swaps the paragraph under the heading, and heroVariant only goes into the click
 * event. Pass onSignup the same source string as signupLink, because the parent rebuilds the link
 * from it for its own event.
 */
type Props = { returning: boolean; heroVariant: string; onSignup: (source: string) => void };

export function LandingHero({ returning, heroVariant, onSignup }: Props) {
  // Tracks directly instead of calling onSignup, which would also store a sign-up start and so
  // make the visitor count as returning.
  const trackMissed = () =>
    trackClick('forgot_birthday_cta', {
      source: 'landing_hero_secondary',
      heroVariant,
      destination: missedGuide,
    });

  // From the lg width up, each span of the heading takes its own line. Below that they run inline,
  // and the plain spaces between them keep the words apart.
  return (
    <section className="sky-dusk relative overflow-clip">
      <div className="mx-auto grid w-full max-w-6xl gap-x-14 gap-y-24 px-gutter pt-6 pb-14 lg:grid-cols-[1.25fr_1fr] lg:pt-10 xl:grid-cols-[1.12fr_1fr]">
        <div className="relative z-1 min-w-0">
          <h1 className="font-letter text-4xl lg:*:block">
            <span>Never Forget</span> <span>a&nbsp;Birthday</span> <span>Again</span>
          </h1>
          <p className="mt-6 max-w-lg text-pretty sm:text-lg">
            {returning
              ? 'Picking up where you left off? Create your free account and get a reminder the day before each date, with the message ready to send.'
              : "Save the birthdays and anniversaries that matter most: a parent's, a partner's, a friend's. The day before, Tivalune emails you with a message already written. Review it, then send it or copy it."}
          </p>
          <PublicFirstDateForm
            surface="home_hero"
            tags={{ utm_source: 'home_hero' }}
            buttonClassName={LARGE_PRIMARY_BUTTON_CLASS}
            className="mt-8"
          >
            <Link
              to={signupLink('hero_signup_link')}
              onClick={() => onSignup('hero_signup_link')}
              className={`group ${LINK_CLASS}`}
            >
              Sign up free
              <ArrowRight
                className="size-4 group-hover:translate-x-0.5"
                strokeWidth={1.75}
                aria-hidden
              />
            </Link>
          </PublicFirstDateForm>
          <Link
            to={missedGuide}
            onClick={trackMissed}
            className={`mt-7 max-sm:px-4 max-sm:text-sm ${SECONDARY_BUTTON_CLASS}`}
          >
            <History className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
            Missed a birthday? What to say now
          </Link>
        </div>
        <div className="relative min-w-0 max-lg:mx-auto max-lg:max-w-lg">
          <span
            aria-hidden
            className="moon moon-1 absolute -top-16 -left-36 size-[46rem] sm:-left-28 lg:-top-4 lg:-left-10 lg:size-[52rem]"
          />
          <ReminderEmailPreview className="relative lg:mt-40 [&>figcaption]:ml-auto [&>figcaption]:max-w-80 [&>figcaption]:pl-6 [&>figcaption]:text-balance [&>figcaption]:text-right" />
        </div>
      </div>
    </section>
  );
}
