/*
 * Draws the starter form and, once there is a starter, its result panel. Both are views of the
 * generator object passed in: submitting the form and pressing "Show another" call the same ask(),
 * and the next starter comes back through the props. The panel types the text out and waits until
 * typing and preparing are both over before it moves the focus or announces the message.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { occasionInSentence } from '#rules/occasionDisplay.ts';
import { CopyMessageButton } from '../../../components/public/messages/CopyMessageButton.tsx';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { Announcement } from '../../../components/ui/Announcement.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { ChipField } from '../../../components/ui/ChipField.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { WaxingMoon } from '../../../components/ui/Loading.tsx';
import {
  CARD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import { GENERATOR_OCCASIONS, GENERATOR_TONES } from '../../../content/tools/greetingStarters.ts';
import { useTypedText } from '../../../hooks/useTypedText.ts';
import { bringIntoView } from '../../../utils/browser/bringIntoView.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import type { Generator, Starter } from './useGenerator.ts';

/**
 * The values are the generator's own IDs, so selectOccasion finds a picked chip's occasion
 * directly.
 */
const occasions = GENERATOR_OCCASIONS.map(({ id, label, emoji }) => ({
  value: id,
  label: (
    <>
      <MoonEmoji emoji={emoji} place="inline" />
      {label}
    </>
  ),
}));
const tones = GENERATOR_TONES.map(({ id, label }) => ({ value: id, label }));

/**
 * `inApp` matters only once there is a starter: the submit button then takes the secondary look,
 * which leaves the primary one to "Use for the reminder".
 */
type Props = { generator: Generator; signedIn: boolean; inApp?: boolean };

export function GeneratorCard({ generator, signedIn, inApp }: Props) {
  const { name, starter, isPreparing } = generator;
  // Handed down to Result, because the first starter is asked for from here, outside the panel.
  const askButton = useRef<HTMLButtonElement>(null);
  return (
    <div className={`${CARD_CLASS} w-full max-w-3xl self-center`}>
      <form
        className="grid grid-cols-1 gap-5"
        onSubmit={(event) => {
          // Otherwise the browser would submit the form itself and load the page anew, and the
          // starter would be lost.
          event.preventDefault();
          // Needs no check here: ask() returns early on a blank name or while a starter is being
          // prepared.
          generator.ask();
        }}
        noValidate
      >
        <Field
          id="generator-name"
          label="Their name"
          placeholder="e.g. Sarah, Mom, David..."
          maxLength={50}
          value={name}
          onChange={({ target }) => generator.setName(target.value)}
        />
        <ChipField
          label="Occasion"
          options={occasions}
          value={generator.occasion.id}
          onChange={generator.selectOccasion}
        />
        <ChipField
          label="Tone"
          options={tones}
          value={generator.tone}
          onChange={generator.selectTone}
        />
        <Button
          ref={askButton}
          type="submit"
          disabled={!name.trim() || isPreparing}
          className={`min-h-13 text-lg ${inApp && starter ? SECONDARY_BUTTON_CLASS : PRIMARY_BUTTON_CLASS}`}
        >
          {isPreparing && <WaxingMoon className="size-5" />}
          {isPreparing ? 'Generating...' : 'Get a message'}
        </Button>
      </form>
      {starter && (
        <Result generator={generator} starter={starter} signedIn={signedIn} askButton={askButton} />
      )}
    </div>
  );
}

type ResultProps = Props & { starter: Starter; askButton: RefObject<HTMLButtonElement | null> };

function Result({ generator, starter, signedIn, askButton }: ResultProps) {
  const { isPreparing, reminderPath } = generator;
  // `number` goes up by one with each starter, so it tells two apart even if the list has come
  // round to the same text. As the copy button's key it also gives each starter a fresh button.
  const { text, occasion, number } = starter;
  const { shown, typing } = useTypedText(text, number);
  // The chosen text travels to the reminder's page in the router's state, so it doesn't show in
  // the URL.
  const navigate = useNavigate();
  const panel = useRef<HTMLElement>(null);
  const againButton = useRef<HTMLButtonElement>(null);
  // While the next starter is prepared, the old one still stands there fully typed, so `!typing`
  // alone isn't enough. The change to false and back also makes the effect below run again for the
  // next starter.
  const isComplete = !typing && !isPreparing;
  const [isAnnounced, setAnnounced] = useState(false);
  useEffect(() => {
    // The two buttons that can ask for a starter: the form's for the first, the panel's for later
    // ones.
    const from = [askButton.current, againButton.current];
    // The focused button is read with the message.
    const isRead = isComplete && focusIfFree(panel.current?.querySelector('button'), { from });
    // The message is announced only if the focus didn't move, or a screen reader would get it
    // twice: the panel's first button is already described by the starter's text.
    setAnnounced(isComplete && !isRead);
    // Runs when another starter is asked for, and when the panel appears with its text still being
    // typed.
    if (!isComplete) bringIntoView(panel.current);
  }, [isComplete, askButton]);

  return (
    <section ref={panel} className="sky-dusk mt-6 scroll-mb-24 rounded-control p-5 sm:p-6">
      <h2 className="font-semibold">
        <span aria-hidden>{occasion.emoji} </span>
        Your {occasionInSentence(occasion.label)} message
      </h2>
      <Announcement>{isAnnounced && text}</Announcement>
      {/* The hidden copy reserves the space, so that the buttons stay put while it is typed. */}
      <div className="mt-3 grid whitespace-pre-wrap font-letter text-lg wrap-anywhere *:[grid-area:1/1]">
        <p id="starter" data-message="">
          {shown}
          {typing && <span aria-hidden className="animate-pulse border-r border-ink" />}
        </p>
        {typing && <p className="invisible">{text}</p>}
      </div>
      <div className="mt-5 flex flex-wrap gap-3">
        {reminderPath && signedIn && !typing && (
          <button
            type="button"
            aria-describedby="starter"
            className={PRIMARY_BUTTON_CLASS}
            onClick={() => navigate(reminderPath, { state: { chosenMessage: { text } } })}
          >
            Use for the reminder
          </button>
        )}
        <CopyMessageButton key={number} text={text} aria-describedby="starter" />
        <Button
          ref={againButton}
          disabled={isPreparing}
          className={SECONDARY_BUTTON_CLASS}
          onClick={generator.ask}
        >
          Show another
        </Button>
      </div>
    </section>
  );
}
