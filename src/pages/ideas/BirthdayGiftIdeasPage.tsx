/*
 * Asks a few questions and shows gifts drawn for the answers. Changing an answer hides the drawn
 * gifts until the next search, while a recipient shortcut sets that answer and draws in one press.
 * Both ways of getting results go through one function that updates the page at once and moves the
 * focus to the results; each caller then does its own scrolling. Starting over clears answers and
 * results together.
 */
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { CardGrid } from '../../components/public/CardGrid.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { Part } from '../../components/public/Part.tsx';
import { SessionLink, signupLink } from '../../components/signup/SessionLink.tsx';
import { SiteLink } from '../../components/site/SiteLink.tsx';
import { ExpandableCard } from '../../components/tools/ExpandableCard.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import { Button } from '../../components/ui/Button.tsx';
import { ChipGroup } from '../../components/ui/ChipGroup.tsx';
import {
  LARGE_PRIMARY_BUTTON_CLASS,
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  TAG_CLASS,
} from '../../components/ui/styles.ts';
import {
  BIRTHDAY_GIFT_SHORTCUTS,
  BIRTHDAY_GIFT_STEPS,
  BIRTHDAY_GIFT_TIPS,
  offer,
  tool,
} from '../../content/ideas/birthday-gift-ideas.ts';
import { BIRTHDAY_GIFTS, type BirthdayGift } from '../../content/ideas/birthdayGifts.ts';
import { focusFirstButton } from '../../utils/browser/focusFirstButton.ts';
import { scrollIntoView, scrollToTop } from '../../utils/browser/scrollToTop.ts';
import { drawGiftIdeas, type GiftChoices } from './drawGiftIdeas.ts';
import { OptionButtons } from './OptionButtons.tsx';
import { chipsOf } from './options.ts';
import { StepBars } from './StepBars.tsx';

export default function BirthdayGiftIdeasPage() {
  const [choices, setChoices] = useState<GiftChoices>({});
  // Undefined means that nothing has been searched since the last change of answers, and no
  // results section is shown. An empty array means that a search found nothing, which shows the
  // section with its advice to broaden the filters.
  const [draw, setDraw] = useState<BirthdayGift[]>();
  const steps = useRef<HTMLDivElement>(null);
  // Null while there is no draw, because the section is then not rendered.
  const results = useRef<HTMLElement>(null);
  // A cleared answer can stay behind as a key with an undefined value, so the values are tested
  // instead of counting keys: { recipient: undefined } counts as 0.
  const chosenCount = Object.values(choices).filter(Boolean).length;

  // Each change made through the chips or by starting over comes through here, so gifts on show
  // can't belong to other answers than the ones pressed.
  function choose(next: GiftChoices) {
    setChoices(next);
    setDraw(undefined);
  }

  /** Keeps the gifts on show while the choices stay the same. */
  function showGiftsFor(recipient?: string) {
    // The state variable keeps its old value until the next render, so the new answers are built
    // here and handed to the draw directly. The other answers are kept, and only the recipient is
    // replaced.
    const next = { ...choices, recipient };
    // The section has to be in the page before it can take the focus. On a first search it doesn't
    // exist yet, and without the synchronous render the ref would still be null.
    flushSync(() => {
      setChoices(next);
      // This compares with the recipient from before the update. An empty draw is still truthy, so
      // searching again with the same answers keeps the "no matches" result too.
      if (!draw || recipient !== choices.recipient) setDraw(drawGiftIdeas(next));
    });
    // The browser's own scrolling on focus is turned off because the callers scroll differently: a
    // search goes to the top of the results, a shortcut moves as little as possible.
    results.current?.focus({ preventScroll: true });
  }

  // Passing the current recipient leaves the answers as they are. New gifts are drawn only if a
  // changed answer has removed the earlier ones.
  function find() {
    showGiftsFor(choices.recipient);
    scrollToTop(results.current);
  }

  /** Scrolls only when earlier gifts have pushed the shortcuts far below the heading. */
  function takeShortcut(recipient: string) {
    showGiftsFor(recipient);
    scrollIntoView(results.current?.querySelector('h2'), 'nearest');
  }

  // The pressed button goes away along with the results, so the focus moves to the first chip. The
  // steps stay mounted throughout, which is why no synchronous render is needed here.
  function startOver() {
    choose({});
    focusFirstButton(steps.current);
  }

  return (
    <ToolFrame
      tool={tool}
      moon={
        <CountMoon
          emoji="🎁"
          count={(draw ?? BIRTHDAY_GIFTS).length}
          label={draw ? 'found for you' : 'gift ideas'}
        />
      }
      fields={
        // Without scroll anchoring, a shortcut's results appear where the visitor is looking.
        <div ref={steps} className="space-y-5 [html:has(&)]:[overflow-anchor:none]">
          <StepBars done={chosenCount} total={BIRTHDAY_GIFT_STEPS.length} />
          {BIRTHDAY_GIFT_STEPS.map(({ key, heading, options }) => (
            <div key={key}>
              <h2 id={`gift-${key}`} className="font-letter text-lg">
                {heading}
              </h2>
              <ChipGroup
                labelledBy={`gift-${key}`}
                options={chipsOf(options)}
                value={choices[key]}
                // Pressing the chosen chip again keeps it, but hides the results like any other.
                onChange={(id = choices[key]) => choose({ ...choices, [key]: id })}
                clearable
              />
            </div>
          ))}
          <div className="flex flex-wrap gap-x-6 gap-y-2">
            <Button
              disabled={chosenCount === 0}
              onClick={find}
              className={LARGE_PRIMARY_BUTTON_CLASS}
            >
              Find gift ideas
            </Button>
            {draw && (
              <button type="button" onClick={startOver} className={LINK_CLASS}>
                ↻ Start over
              </button>
            )}
          </div>
        </div>
      }
      beforeRelated={<OfferBox offer={offer} isMain />}
    >
      {draw && (
        <section
          ref={results}
          tabIndex={-1}
          aria-labelledby="gift-results"
          className="outline-none"
        >
          <GiftResults key={choices.recipient} gifts={draw} />
        </section>
      )}
      <Part heading="Gift ideas by recipient">
        <OptionButtons
          options={BIRTHDAY_GIFT_SHORTCUTS}
          onChoose={({ recipient }) => takeShortcut(recipient)}
        />
      </Part>
      <CardGrid cards={BIRTHDAY_GIFT_TIPS} />
    </ToolFrame>
  );
}

/**
 * The page keys this by recipient, so a shortcut to another recipient mounts it anew and cards
 * opened for the previous one don't stay open. The id of its heading names the section around it,
 * and must match there.
 */
function GiftResults({ gifts }: { gifts: BirthdayGift[] }) {
  const found = gifts.length > 0;
  return (
    <>
      <h2 id="gift-results" className="font-letter text-2xl">
        {found ? `${gifts.length} Gift Ideas Found` : 'No exact matches'}
      </h2>
      <p className="mt-1 text-ink-soft">
        {found
          ? 'Curated just for you. Tap any gift for details.'
          : 'Try broadening your filters. Remove a category to see more options.'}
      </p>
      {found && (
        <ul className="mt-6 grid items-start gap-4 sm:grid-cols-2 lg:grid-cols-3">
          {gifts.map((gift) => (
            <BirthdayGiftCard key={gift.name} gift={gift} />
          ))}
        </ul>
      )}
      <h3 className="mt-10 font-letter text-xl">Found the gift? Don't forget the card!</h3>
      <div className="mt-4 flex flex-wrap gap-3">
        <SiteLink to="/greeting-generator" className={PRIMARY_BUTTON_CLASS}>
          Write a birthday card
        </SiteLink>
        <SessionLink to={signupLink(offer.signup.source)} className={SECONDARY_BUTTON_CLASS}>
          Never forget a birthday
        </SessionLink>
      </div>
    </>
  );
}

/**
 * Each card keeps its own open state, so several can be open at the same time. The description
 * replaces the hint when the card opens.
 */
function BirthdayGiftCard({ gift: { emoji, name, price, desc } }: { gift: BirthdayGift }) {
  const [open, setOpen] = useState(false);
  return (
    <ExpandableCard
      emoji={emoji}
      title={name}
      open={open}
      onToggle={() => setOpen(!open)}
      corner={<span className={TAG_CLASS}>~${price}</span>}
    >
      <p className={open ? '' : 'text-sm text-ink-soft'}>{open ? desc : 'Tap for details'}</p>
    </ExpandableCard>
  );
}
