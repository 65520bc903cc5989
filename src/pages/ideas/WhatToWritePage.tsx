/*
 * Asks a few questions one at a time, then for an optional name, and finally types out a matching
 * card message. The page holds the step number and the choices, and goTo is the one way from
 * screen to screen: it saves the answer, renders the next screen and moves the focus there. The
 * questions come from the content list, while the name form and the result are steps of their own
 * after it. The messages are worked out from the choices at the last step.
 */
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { MoonEmoji } from '../../components/public/moons/MoonEmoji.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { SessionLink } from '../../components/signup/SessionLink.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import {
  CARD_CLASS,
  FIELD_CLASS,
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  TAG_CLASS,
} from '../../components/ui/styles.ts';
import {
  offer,
  signupUrl,
  tool,
  WHAT_TO_WRITE_QUESTIONS,
} from '../../content/ideas/what-to-write.ts';
import { useTypedText } from '../../hooks/useTypedText.ts';
import { scrollIntoView } from '../../utils/browser/scrollToTop.ts';
import { type CardChoices, cardMessagesFor, cardPhrase } from './cardMessagesFor.ts';
import { OptionButtons } from './OptionButtons.tsx';
import { labelOf } from './options.ts';
import { StepBars } from './StepBars.tsx';
import { Suggestion } from './Suggestion.tsx';

/**
 * Starting over merges this over the current choices, so it has to name every field; a field left
 * out would keep its old value.
 */
const noChoices: CardChoices = { occasion: '', relationship: '', tone: '', name: '' };
/**
 * The questions fill steps 1 to 3, so their list must have exactly three entries. With a fourth,
 * step 4 would show a question and the name form together.
 */
const nameStep = 4;
const resultStep = 5;
/** The moon fills from step to step. */
const phases = ['moon-30', 'moon-14', 'moon-7', 'moon-3', 'moon-today'];

export default function WhatToWritePage() {
  const [step, setStep] = useState(1);
  const [choices, setChoices] = useState(noChoices);
  const screen = useRef<HTMLElement>(null);
  // Steps count from 1 and the list from 0. At steps 4 and 5 the index is 3 or 4, past the end, so
  // there is no question and the heading comes from the fallback below.
  const question = WHAT_TO_WRITE_QUESTIONS[step - 1];
  const heading =
    question?.heading ?? (step === nameStep ? 'Almost done!' : "Here's what to write");

  // Merges the changes into the choices. Going back passes none, so earlier answers and the name
  // are kept.
  function goTo(next: number, changes?: Partial<CardChoices>) {
    // The new screen must be in the document before the lines below look for its heading. The
    // heading has the step as its key, so each step mounts a new element.
    flushSync(() => {
      setStep(next);
      setChoices({ ...choices, ...changes });
    });
    // The pressed button is gone, so the focus moves to the new screen.
    screen.current?.querySelector('h2')?.focus({ preventScroll: true });
    // The result is aligned to its top, so that reading starts there; the other steps scroll no
    // further than needed.
    scrollIntoView(screen.current, next === resultStep ? 'start' : 'nearest');
  }

  // At the result, step is 5 while the bars count to 4, so all four are filled. The counter line
  // is hidden there, as it would read "Step 5 of 4".
  const wizard = (
    <section ref={screen} className={`${CARD_CLASS} shadow-letter`}>
      <StepBars done={step} total={nameStep} />
      {step < resultStep && (
        <p className="mt-2 text-sm text-ink-soft">
          Step {step} of {nameStep}
        </p>
      )}
      <h2 key={step} tabIndex={-1} className="mt-4 font-letter text-2xl outline-none">
        {heading}
      </h2>
      {question && (
        <>
          <p className="mt-1 mb-5 text-ink-soft">{question.line}</p>
          <OptionButtons
            options={question.options}
            onChoose={({ id }) => goTo(step + 1, { [question.key]: id })}
          />
        </>
      )}
      {step === nameStep && (
        <NameStep
          choices={choices}
          onName={(name) => setChoices({ ...choices, name })}
          onGenerate={() => goTo(resultStep)}
        />
      )}
      {step === resultStep && (
        <Result messages={cardMessagesFor(choices)} onStartOver={() => goTo(1, noChoices)} />
      )}
      {step > 1 && step < resultStep && (
        <button type="button" onClick={() => goTo(step - 1)} className={`mt-3 ${LINK_CLASS}`}>
          ← Back
        </button>
      )}
    </section>
  );

  // The title names the occasion only after step 1. Going back to step 1 makes it general again,
  // even though the old choice is still stored. The moon takes the phase at step - 1, so the five
  // steps need five phases.
  return (
    <ToolFrame
      tool={{
        ...tool,
        title: `What to Write in ${cardPhrase(step > 1 ? choices.occasion : undefined)}`,
      }}
      fields={wizard}
      moon={
        <span aria-hidden className={`moon ${phases[step - 1]} size-80 max-lg:hidden`}>
          <MoonEmoji emoji="✍️" place="alone" />
        </span>
      }
      beforeRelated={<OfferBox offer={offer} isMain />}
    />
  );
}

/**
 * The name is kept by the page and not by the form, so it survives going back and returning.
 */
type NameProps = { choices: CardChoices; onName: (name: string) => void; onGenerate: () => void };

/**
 * Shows the name field above the labels of the answers so far, so that they can be checked before
 * the message is made.
 */
function NameStep({ choices, onName, onGenerate }: NameProps) {
  // Being a form, it also takes the Enter key in the name field as a press of the button.
  return (
    <form
      onSubmit={(event) => {
        // Otherwise the browser would submit the form itself and load the page anew, losing the
        // choices.
        event.preventDefault();
        onGenerate();
      }}
    >
      <p className="mt-1 mb-5 text-ink-soft">Add their name for a personal touch (optional)</p>
      <input
        id="what-to-write-recipient-name"
        type="text"
        aria-label="Their name"
        placeholder="e.g., Maya"
        autoComplete="off"
        value={choices.name}
        onChange={({ target }) => onName(target.value)}
        className={FIELD_CLASS}
      />
      <ul className="my-5 flex flex-wrap gap-2">
        {WHAT_TO_WRITE_QUESTIONS.map(({ key, options }) => (
          <li key={key} className={TAG_CLASS}>
            {labelOf(options, choices[key])}
          </li>
        ))}
      </ul>
      <button type="submit" className={PRIMARY_BUTTON_CLASS}>
        Generate message
      </button>
    </form>
  );
}

/**
 * Mounted only at the last step, so each new result starts at its first message.
 */
function Result({ messages, onStartOver }: { messages: string[]; onStartOver: () => void }) {
  const [index, setIndex] = useState(0);
  const message = messages[index] ?? '';
  // Only the display waits for the typing. Suggestion takes the text for its copy button from the
  // list, so the whole message can be copied at once.
  const { shown, typing } = useTypedText(message);
  return (
    <div className="mt-4">
      <Suggestion messages={messages} index={index} onIndex={setIndex} onStartOver={onStartOver}>
        {/* The hidden copy reserves the height, so that the buttons don't move during typing. */}
        <div className="grid whitespace-pre-line *:[grid-area:1/1]">
          <p role="status" aria-busy={typing} data-message="">
            {shown}
            {typing && (
              <span aria-hidden className="animate-blink">
                |
              </span>
            )}
          </p>
          {typing && <p className="invisible">{message}</p>}
        </div>
      </Suggestion>
      <h3 className="mt-6 border-t border-line pt-5 font-letter text-lg">
        Never Forget to Send That Card
      </h3>
      <p className="mt-1 text-ink-soft">
        Tivalune emails you before every birthday, anniversary, and special occasion.
      </p>
      <SessionLink
        to={signupUrl('cta')}
        signedInLabel={offer.signup.signedInLabel}
        className={LINK_CLASS}
      >
        Get free reminders →
      </SessionLink>
    </div>
  );
}
