/*
 * Lets the visitor choose an occasion and then a tone, and shows one of the messages written for
 * that pair. The step and both picks sit in one state object, and the position in the message list
 * sits beside it. The choices and the restart go through pick, which renders the new step first
 * and then has reveal move the view and the focus there. A quick pick sets occasion and tone
 * together and so skips straight to step 3.
 */
import { Fragment, useState } from 'react';
import { flushSync } from 'react-dom';
import { CardGrid } from '../../components/public/CardGrid.tsx';
import { TranslatedMessages } from '../../components/public/messages/TranslatedMessages.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { Part } from '../../components/public/Part.tsx';
import { PageShareBar } from '../../components/public/share/ShareBar.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import {
  count,
  offer,
  pageTitle,
  THANK_YOU_OCCASIONS,
  THANK_YOU_QUICK_PICKS,
  THANK_YOU_TIPS,
  THANK_YOU_TONES,
  THANK_YOU_TRANSLATIONS,
  tool,
} from '../../content/ideas/thank-you-messages.ts';
import {
  THANK_YOU_MESSAGES,
  type ThankYouOccasion,
  type ThankYouTone,
} from '../../content/ideas/thankYouByOccasion.ts';
import { focusFirstButton } from '../../utils/browser/focusFirstButton.ts';
import { scrollIntoView } from '../../utils/browser/scrollToTop.ts';
import { OptionButtons } from './OptionButtons.tsx';
import { Suggestion } from './Suggestion.tsx';

/**
 * The page gives these ids to its three sections and reveal finds them by the same ids, so the two
 * can't drift apart.
 */
const stepIds = { 1: 'thank-you-occasion-step', 2: 'thank-you-tone-step', 3: 'thank-you-result' };

/**
 * The union 1 | 2 | 3, taken from the keys above, so a new step needs an id first.
 */
type Step = keyof typeof stepIds;
/**
 * Both picks stay optional at each step, so the type alone doesn't promise a tone at step 3; the
 * handlers below see to that.
 */
type Picks = { step: Step; occasion?: ThankYouOccasion; tone?: ThankYouTone };

/** Moves the view and the focus to a step, which on a phone is often off the screen. */
function reveal(step: Step, block: ScrollLogicalPosition) {
  // The section must already be rendered. Steps 2 and 3 aren't in the page at first.
  const section = document.getElementById(stepIds[step]);
  // The focus mustn't scroll by itself, or it would compete with the scroll on the next line.
  focusFirstButton(section, { preventScroll: true });
  scrollIntoView(section, block);
}

export default function ThankYouMessagesPage() {
  const [{ step, occasion, tone }, setPicks] = useState<Picks>({ step: 1 });
  const [index, setIndex] = useState(0);
  // The list is empty until both picks are made. After a change of occasion the old tone still
  // counts, so it can be filled at step 2 already, but it's shown only at step 3.
  const messages = occasion && tone ? THANK_YOU_MESSAGES[occasion][tone] : [];

  // Replaces the picks instead of merging them, so a caller must pass on what should stay.
  // Choosing an occasion passes the current tone along, while starting over passes only the step
  // and so clears both.
  function pick(picks: Picks) {
    // Without the synchronous render, reveal would look for a section that doesn't exist yet, such
    // as the result when going from step 2 to 3.
    flushSync(() => {
      setPicks(picks);
      // The index belongs to the old list, and the new one may be shorter.
      setIndex(0);
    });
    reveal(picks.step, 'center');
  }

  // Choosing another occasion at step 3 goes back to step 2: the result disappears, the earlier
  // tone stays marked, and pressing a tone brings a result again. The main button only moves to
  // step 1 and changes no picks.
  return (
    <ToolFrame
      tool={tool}
      moon={<CountMoon emoji="💌" count={count} />}
      fields={
        <>
          <button type="button" onClick={() => reveal(1, 'start')} className={PRIMARY_BUTTON_CLASS}>
            Generate a thank you message
          </button>
          <PageShareBar title={pageTitle} className="mt-4 max-md:hidden" />
        </>
      }
      last={<OfferBox offer={offer} isMain />}
    >
      <div className="space-y-10">
        {step === 1 && (
          <Part heading="Quick picks">
            <OptionButtons
              options={THANK_YOU_QUICK_PICKS}
              onChoose={({ occasion, tone }) => pick({ step: 3, occasion, tone })}
            />
          </Part>
        )}
        <StepCircles step={step} />
        <Part
          id={stepIds[1]}
          heading={step === 1 ? 'Step 1: What are you thanking them for?' : 'Occasion'}
        >
          <OptionButtons
            options={THANK_YOU_OCCASIONS}
            nameOf={({ label }) => `Filter for ${label} thank you messages`}
            isChosen={({ id }) => id === occasion}
            onChoose={({ id }) => pick({ step: 2, occasion: id, tone })}
          />
        </Part>
        {step > 1 && (
          <Part id={stepIds[2]} heading={step === 2 ? 'Step 2: Choose a tone' : 'Tone'}>
            <OptionButtons
              options={THANK_YOU_TONES}
              nameOf={({ label }) => `Select ${label} tone for thank you message`}
              isChosen={({ id }) => id === tone}
              onChoose={({ id }) => pick({ step: 3, occasion, tone: id })}
            />
          </Part>
        )}
        {step === 3 && (
          <Part id={stepIds[3]} heading="Your thank you message">
            <Suggestion
              messages={messages}
              index={index}
              onIndex={setIndex}
              onStartOver={() => pick({ step: 1 })}
            >
              <p role="status" data-message="">
                "{messages[index]}"
              </p>
            </Suggestion>
          </Part>
        )}
      </div>
      <TranslatedMessages translations={THANK_YOU_TRANSLATIONS} />
      <CardGrid cards={THANK_YOU_TIPS} />
    </ToolFrame>
  );
}

/**
 * A circle and the line before it use the same comparison. At step 2, circles 1 and 2 and the line
 * between them are filled, while circle 3 and its line stay pale.
 */
function StepCircles({ step }: { step: Step }) {
  return (
    <div aria-hidden className="flex max-w-60 items-center gap-2">
      {[1, 2, 3].map((number) => (
        <Fragment key={number}>
          {number > 1 && (
            <span className={`h-0.5 flex-1 ${number <= step ? 'bg-ink' : 'bg-line'}`} />
          )}
          <span
            className={`grid size-9 place-items-center rounded-full font-letter ${number <= step ? 'bg-moon' : 'bg-mist'}`}
          >
            {number}
          </span>
        </Fragment>
      ))}
    </div>
  );
}
