/*
 * Draws the page where a group card is started: an introduction beside a form for the recipient's
 * name and the occasion. Submitting runs one action, which gets the card store, creates the card
 * and opens the new card's page by the ID it got back. The form keeps its own state, so typing
 * doesn't render the introduction again; the introduction reaches the form only through a ref to
 * the box around it.
 */
import { type FormEvent, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { usePageUrl } from '../../../components/public/share/share.ts';
import { Button } from '../../../components/ui/Button.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { useIsMounted } from '../../../hooks/useIsMounted.ts';
import { scrollToTop } from '../../../utils/browser/scrollToTop.ts';
import { cardStore } from './cardStore.ts';

/**
 * createGroupCard receives the `value`; the label is only for the select. The form starts on
 * 'birthday', so that value has to stay in the list.
 */
const GROUP_CARD_OCCASIONS = [
  { value: 'birthday', label: 'Birthday' },
  { value: 'anniversary', label: 'Anniversary' },
  { value: 'farewell', label: 'Farewell' },
  { value: 'congratulations', label: 'Congratulations' },
  { value: 'get-well', label: 'Get Well' },
  { value: 'wedding', label: 'Wedding' },
  { value: 'retirement', label: 'Retirement' },
  { value: 'thank-you', label: 'Thank You' },
  { value: 'other', label: 'Other' },
];

/**
 * Emoji, title and text, in the order in which the list below takes them apart. The title is also
 * the key, so it has to be unique.
 */
const steps = [
  ['🔗', 'Share one link', 'Invite friends, family, or coworkers to sign.'],
  ['💌', 'Collect messages', 'Keep every contribution in one place.'],
  ['🎉', 'Celebrate beautifully', 'Make the final card feel intentional and warm.'],
];

export function CreateCard() {
  const box = useRef<HTMLDivElement>(null);
  // Used by both buttons of the introduction, of which one shows below the `lg` width and the
  // other from there on.
  const showForm = () => {
    scrollToTop(box.current);
    // Focusing would normally make the browser jump to the field and cut across the scrolling that
    // has just begun, hence `preventScroll`. The first input in the box gets the focus, so a field
    // placed above the name would take it instead.
    box.current?.querySelector('input')?.focus({ preventScroll: true });
  };
  // usePageUrl() is a hook called within this JSX, so no early return may come before it: React
  // needs the same hooks in the same order on each render.
  return (
    <div className="sky-dusk overflow-hidden">
      <SEO
        lean
        title="Tivalune Group Card"
        description="Create a group card that friends can sign together. Collaborate on a shared greeting card and gather heartfelt messages from friends and family with Tivalune."
        canonical={usePageUrl()}
        social={{
          title: 'Create a Group Card | Tivalune',
          description:
            'Collaborate on a shared greeting card and gather heartfelt messages from friends and family.',
        }}
      />
      <div className="mx-auto grid max-w-6xl grid-cols-1 items-center gap-x-24 gap-y-12 px-gutter pt-10 pb-section lg:grid-cols-2 lg:pt-16">
        <div className="relative z-10">
          <p className="text-sm font-semibold">Shared celebration</p>
          <h1 className="mt-2 font-letter text-3xl">
            Create a group card that friends can sign together
          </h1>
          <p className="mt-5 text-lg">
            Start one link, invite everyone, and collect heartfelt messages in a single card that
            feels coordinated instead of chaotic.
          </p>
          <button
            type="button"
            className={`${PRIMARY_BUTTON_CLASS} mt-6 lg:hidden`}
            onClick={showForm}
          >
            Create group card
          </button>
          <button type="button" className={`${LINK_CLASS} mt-3 max-lg:hidden`} onClick={showForm}>
            See how it works →
          </button>
          <ul className="mt-6">
            {steps.map(([emoji, title, text]) => (
              <li key={title} className="flex gap-4 border-t border-ink/15 py-3">
                <span aria-hidden className="text-xl">
                  {emoji}
                </span>
                <div>
                  <p className="font-letter text-lg">{title}</p>
                  <p className="text-sm">{text}</p>
                </div>
              </li>
            ))}
          </ul>
        </div>
        <div ref={box} className="relative scroll-mt-24">
          <span
            aria-hidden
            className="moon moon-1 absolute top-1/2 -left-12 size-[40rem] -translate-y-1/2 max-lg:hidden"
          />
          <CreateForm />
        </div>
      </div>
    </div>
  );
}

/**
 * Holds the two inputs and the request. Neither input is cleared when creating fails, so the
 * visitor can try again with what was entered.
 */
function CreateForm() {
  const navigate = useNavigate();
  const [name, setName] = useState('');
  const [occasion, setOccasion] = useState('birthday');
  const isMounted = useIsMounted();
  const { run, busy, error } = useAction(
    async () => {
      // Awaited inside the action, so that getting the store counts as part of the same run as
      // creating the card.
      const { createGroupCard } = await cardStore();
      const cardId = await createGroupCard(name.trim(), occasion);
      // The visitor may have left while the card was being created, and without this check they
      // would be pulled away from wherever they are by then. The card exists either way.
      if (isMounted()) navigate(`/group-card/${cardId}`);
    },
    { failed: 'The card was not created.' },
  );

  function submit(event: FormEvent) {
    // The action creates the card, so the browser mustn't send the form and reload the page.
    event.preventDefault();
    // The browser's `required` check accepts a name made of spaces, so it is tested again after
    // trimming. "   " does nothing, and " Sarah " is sent as "Sarah".
    if (name.trim()) run();
  }

  return (
    <form
      className="paper relative grid grid-cols-1 gap-5 rounded-card p-6 shadow-letter sm:p-8"
      onSubmit={submit}
    >
      <div>
        <h2 className="font-letter text-2xl">Create a Group Card</h2>
        <p className="mt-2 text-ink-soft">
          Gather messages from friends and family into one beautiful card.
        </p>
      </div>
      <Field
        id="card-recipient"
        label="Their name"
        placeholder="e.g. Sarah"
        required
        maxLength={200}
        value={name}
        onChange={({ target }) => setName(target.value)}
      />
      <SelectField
        id="card-occasion"
        label="Occasion"
        options={GROUP_CARD_OCCASIONS}
        value={occasion}
        onChange={setOccasion}
      />
      <Button type="submit" disabled={busy} className={LARGE_PRIMARY_BUTTON_CLASS}>
        {busy ? 'Creating...' : 'Create group card'}
      </Button>
      <Message tone="error">{error}</Message>
    </form>
  );
}
