import { ArrowRight } from 'lucide-react';
import { Link } from 'react-router';
import { SEO } from '../../components/head/SEO.tsx';
import { PRODUCT_DESCRIPTION } from '../../components/head/schemas.ts';
import { PageLinks } from '../../components/public/PageLinks.tsx';
import { PublicFirstDateForm } from '../../components/signup/PublicFirstDateForm.tsx';
import { ReminderEmailPreview } from '../../components/signup/ReminderPreview.tsx';
import { signupLink } from '../../components/signup/SessionLink.tsx';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS, LINK_CLASS } from '../../components/ui/styles.ts';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';

const steps = [
  {
    phase: 'moon-14',
    title: 'Save a date',
    text: 'Add a birthday or anniversary in a few seconds, or bring your dates over from a contacts or calendar file.',
  },
  {
    phase: 'moon-1',
    title: 'Get a reminder, message ready',
    text: 'The day before, an email with a message already written. Change a word, change it all, or leave it.',
  },
  {
    phase: 'moon-today',
    title: 'Send it or copy it',
    text: 'See exactly what goes out, then click Send. Or copy it into a text. Nothing goes to anyone until you do.',
  },
];

const messagePages = [
  ['/birthday-wishes', 'Birthday wishes'],
  ['/anniversary-messages', 'Anniversary messages'],
  ['/love-messages', 'Love messages'],
  ['/miss-you-messages', 'Miss you messages'],
  ['/congratulations-messages', 'Congratulations'],
  ['/welcome-messages', 'Welcome messages'],
] as const;

export default function LandingPage() {
  return (
    <>
      <SEO
        path="/"
        title="Never Forget a Birthday or Anniversary Again | Tivalune"
        description={PRODUCT_DESCRIPTION}
      />
      <PublicHeader
        search
        signupSource="header_home"
        anchorLinks={[{ label: 'How it works', href: '#how-it-works' }]}
      />
      <main id={MAIN_CONTENT_ID} tabIndex={-1} className="grow outline-none">
        <Hero />
        <section
          id="how-it-works"
          className="mx-auto w-full max-w-6xl px-gutter pt-section pb-12 sm:pb-16"
        >
          <h2 className="font-letter text-3xl">How it works</h2>
          <ol className="mt-10 grid gap-x-14 gap-y-10 md:grid-cols-3">
            {steps.map(({ phase, title, text }) => (
              <li key={title} className="max-md:flex max-md:gap-5">
                <span aria-hidden className={`moon ${phase} size-14 md:size-16`} />
                <div>
                  <h3 className="font-letter text-xl md:mt-5">{title}</h3>
                  <p className="mt-2 text-ink-soft">{text}</p>
                </div>
              </li>
            ))}
          </ol>
        </section>
        <section className="mx-auto w-full max-w-6xl px-gutter pb-section">
          <h2 className="mb-4 font-letter text-2xl">Find the right words now</h2>
          <PageLinks links={messagePages} />
        </section>
      </main>
      <PublicFooter />
    </>
  );
}

function Hero() {
  return (
    <section className="sky-dusk relative overflow-hidden">
      <div className="mx-auto grid w-full max-w-6xl gap-x-14 gap-y-16 px-gutter pt-6 pb-section lg:grid-cols-[1.12fr_1fr] lg:pt-14">
        <div className="relative z-1 min-w-0">
          <h1 className="font-letter text-4xl">Never Forget a&nbsp;Birthday Again</h1>
          <p className="mt-6 max-w-lg text-lg">
            Save the birthdays and anniversaries that matter most: a parent's, a partner's, a
            friend's. The day before, Tivalune emails you with a message already written. Review it,
            then send it or copy it.
          </p>
          <PublicFirstDateForm
            surface="home_hero"
            tags={{ utm_source: 'home_hero' }}
            buttonClassName={LARGE_PRIMARY_BUTTON_CLASS}
            className="mt-9"
          >
            <Link to={signupLink('hero_signup_link')} className={LINK_CLASS}>
              Sign up free
              <ArrowRight className="size-4" strokeWidth={1.75} aria-hidden />
            </Link>
          </PublicFirstDateForm>
        </div>
        <div className="relative min-w-0">
          <span
            aria-hidden
            className="moon moon-1 absolute -top-14 -right-28 size-[32rem] sm:size-[36rem] lg:-top-8 lg:-right-72 lg:size-[42rem] xl:-right-52 xl:size-[46rem]"
          />
          <ReminderEmailPreview className="relative lg:mt-24" />
        </div>
      </div>
    </section>
  );
}
