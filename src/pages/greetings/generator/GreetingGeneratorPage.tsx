/*
 * Builds the public generator page around one generator state. The hero's moon shows the selected
 * occasion, the card asks for starters and shows them, and the offer below it follows the
 * starter's occasion and name. Whether the visitor is signed in decides where the invitations lead
 * and whether the offer can become a form. The facts, steps, collections and questions are fixed
 * content from a table.
 */
import { Link } from 'react-router';
import { FaqSection } from '../../../components/public/FaqList.tsx';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { PageFrame } from '../../../components/public/PageFrame.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { SkyBox } from '../../../components/public/SkyBox.tsx';
import { PageFirstDateForm } from '../../../components/signup/PageFirstDateForm.tsx';
import { ReminderPreviewBlock } from '../../../components/signup/ReminderPreview.tsx';
import { signupLink } from '../../../components/signup/SessionLink.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  collections,
  facts,
  head,
  questions,
  steps,
} from '../../../content/tools/greetingGenerator.ts';
import { usePublicAuth } from '../../../utils/account/usePublicAuth.ts';
import { trackClick } from '../../../utils/analytics/trackClick.ts';
import { saveDateLink } from '../../../utils/firstDate/saveDateLink.ts';
import { firstDateFormTitle } from '../../../utils/site/pageDateForms.ts';
import { GeneratorCard } from './GeneratorCard.tsx';
import { type Generator, useGenerator } from './useGenerator.ts';

/**
 * Returns a handler, so it can be called while rendering: nothing is tracked until the click.
 */
const trackLink = (source: string, destination: string) => () =>
  trackClick(source, { source, destination });

/** The public generator: starter messages from a fixed table, without AI or a backend. */
export default function GreetingGeneratorPage() {
  // Held by the page and not by the card, since the hero and DateOffer read it too. A second
  // useGenerator() call would have a separate state, and the parts would no longer agree.
  const generator = useGenerator();
  const signedIn = usePublicAuth() !== null;
  // A signed-in visitor gets the dashboard link, whatever `signUp` and `label` say. `to` is worked
  // out once, so the tracked destination is the one that the link opens.
  const invitation = (source: string, signUp: string, label: string, look: string) => {
    const to = signedIn ? '/home' : signUp;
    return (
      <Link to={to} className={look} onClick={trackLink(source, to)}>
        {signedIn ? 'Open dashboard' : label}
      </Link>
    );
  };
  const heroLink = saveDateLink({ tags: { utm_source: 'greeting_generator_hero' }, signedIn });
  // The moon follows the occasion selected now, while the result panel keeps the one its starter
  // was written for. After a birthday starter, picking another chip changes the moon but not the
  // panel.
  const hero = {
    crumbs: [{ label: 'Greeting Generator' }],
    title: 'Greeting Generator',
    lead: (
      <>
        Get a starter wish for <strong className="font-semibold">any occasion</strong>. Type a name,
        pick an occasion, and get a message you can copy as-is or customize further.
      </>
    ),
    aside: (
      <span aria-hidden className="moon moon-1 size-64 max-md:hidden">
        <MoonEmoji emoji={generator.occasion.emoji} place="alone" />
      </span>
    ),
    children: (
      <>
        <p className="mt-3 text-sm">
          No signup required · Free starter messages · Copy & send anywhere
        </p>
        <div className="mt-5 flex flex-wrap items-center gap-x-4 gap-y-2">
          {invitation(
            'greeting_generator_hero',
            heroLink,
            'Save your dates free',
            SECONDARY_BUTTON_CLASS,
          )}
          <p className="text-sm">Free email reminders.</p>
        </div>
      </>
    ),
  };
  // Serves as the tracking source and as the sign-up link's argument, so that the two stay the
  // same.
  const closing = 'greeting_generator_footer';

  return (
    <PageFrame head={head} hero={hero}>
      <GeneratorCard generator={generator} signedIn={signedIn} />
      <DateOffer generator={generator} signedIn={signedIn} />
      <ul className="flex flex-wrap justify-between gap-x-10 gap-y-6 border-y border-line py-6">
        {facts.map(({ figure, label, to }) => {
          // Built apart from the list item, because it goes inside a link if the fact has a `to`
          // and stands alone if not. Only the linked one is underlined.
          const fact = (
            <>
              <span className="block font-letter text-3xl">{figure}</span>{' '}
              <span className={to && 'text-pine underline underline-offset-4'}>{label}</span>
            </>
          );
          // The label is the key, so no two facts may share one.
          return <li key={label}>{to ? <Link to={to}>{fact}</Link> : fact}</li>;
        })}
      </ul>
      <Part heading="How the Greeting Generator works">
        <ol className="border-t border-line">
          {steps.map((step, index) => (
            <Row key={step.title} {...step} title={`${index + 1}. ${step.title}`} />
          ))}
        </ol>
      </Part>
      <Part
        heading="Greetings for every occasion"
        intro="Starter wording for birthdays, sympathy notes and the occasions in between. Each link opens a full set of free templates."
      >
        <ul className="grid gap-x-10 border-t border-line sm:grid-cols-2">
          {collections.map((collection) => (
            <Row key={collection.to} {...collection} />
          ))}
        </ul>
      </Part>
      <FaqSection entries={questions} />
      <div data-site-footer-cta="">
        <SkyBox
          heading="Never Forget a Birthday Again"
          text="Tivalune emails you before your important dates."
        >
          <div className="mt-5">
            {invitation(
              closing,
              signupLink(closing),
              'Sign up free, no credit card',
              PRIMARY_BUTTON_CLASS,
            )}
          </div>
        </SkyBox>
      </div>
    </PageFrame>
  );
}

/**
 * Offers to save the date that the message is about. An occasion without a `dateOffer` gets
 * nothing, a signed-out visitor with a starter gets a form that is already filled in, and
 * everybody else gets a preview that links to saving a date.
 */
function DateOffer({ generator, signedIn }: { generator: Generator; signedIn: boolean }) {
  const { starter } = generator;
  // The starter on screen outranks the current selection, so the offer changes with the next
  // starter and not with each chip.
  const add = (starter ?? generator).occasion.dateOffer;
  if (!add) return null;
  // The form takes the name from the starter, which is trimmed and fixed when it was made, and not
  // from the field, where the visitor may be typing another.
  if (starter && !signedIn) {
    return (
      <PageFirstDateForm
        path="/greeting-generator"
        title={firstDateFormTitle(starter.name, add)}
        defaultName={starter.name}
        defaultOccasion={add}
      />
    );
  }
  const tags = { utm_source: 'greeting_generator', utm_content: 'preview' };
  const to = saveDateLink({ add, tags, signedIn });
  // Whatever isn't 'anniversary' is labelled as a birthday, so a further kind of offer would need
  // its own case here.
  return (
    <ReminderPreviewBlock
      to={to}
      label={add === 'anniversary' ? 'Save an anniversary' : 'Save a birthday'}
      add={add}
      placement="greeting_generator"
      onClick={trackLink('reminder_preview', to)}
    />
  );
}

function Row({
  emoji,
  title,
  text,
  to,
}: {
  emoji: string;
  title: string;
  text: string;
  to?: string;
}) {
  // With a `to`, the whole row can be clicked: the link's `after:absolute after:inset-0` layer
  // stretches over the list item, which has to stay `relative` for that. Without one, the title is
  // plain text.
  return (
    <li className="relative flex gap-4 border-b border-line py-5">
      <span aria-hidden className="w-7 shrink-0 text-xl">
        {emoji}
      </span>
      <div>
        <h3 className="font-letter text-lg">
          {to ? (
            <Link
              to={to}
              className="underline decoration-ink/30 underline-offset-4 after:absolute after:inset-0 hover:decoration-ink"
            >
              {title}
            </Link>
          ) : (
            title
          )}
        </h3>
        <p className="mt-1 text-sm text-ink-soft">{text}</p>
      </div>
    </li>
  );
}
