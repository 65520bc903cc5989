/*
 * Lets a visitor type a name, pick an occasion and see one of the fixed sample messages with that
 * name in it. The inputs are kept apart from the finished sample, so editing a field leaves the
 * shown message alone until the next submit. Submitting picks a template, renders the result at
 * once and then scrolls to it.
 */
import { type FormEvent, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { Button } from '../../components/ui/Button.tsx';
import { Field } from '../../components/ui/Field.tsx';
import { SelectField } from '../../components/ui/SelectField.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { SAMPLE_MESSAGE_TEMPLATES } from '../../content/landing/home.ts';
import { bringIntoView } from '../../utils/browser/bringIntoView.ts';
import { pickRandom } from '../../utils/pickRandom.ts';

/**
 * The template keys double as option values and labels, so a new key adds an occasion to the menu.
 */
const occasions = Object.keys(SAMPLE_MESSAGE_TEMPLATES).map((label) => ({ value: label, label }));

/** Puts a typed name into a template. The moon behind the message is dark until there is one. */
export function SampleMessageDemo() {
  const [typed, setTyped] = useState('');
  // Must be a key of SAMPLE_MESSAGE_TEMPLATES, or the first submit finds no templates.
  const [occasion, setOccasion] = useState('Birthday');
  // Undefined means that nothing has been shown yet, which keeps the moon dark and the hint
  // visible.
  const [sample, setSample] = useState<string>();
  const result = useRef<HTMLParagraphElement>(null);
  // Spaces alone trim to an empty string, which disables the button.
  const name = typed.trim();

  function show(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    const template = pickRandom(SAMPLE_MESSAGE_TEMPLATES[occasion] ?? []);
    // The replacement is a function so that the name goes in literally; as a plain string, a typed
    // '$&' would turn back into '[name]'. Only the first '[name]' in a template is replaced.
    // flushSync updates the page before the next line, which would otherwise scroll to the old,
    // smaller hint.
    flushSync(() => setSample(template?.replace('[name]', () => name)));
    bringIntoView(result.current); // On phones it is below the form.
  }

  // The moon and the text share one grid cell, which is what places the message over the moon.
  return (
    <section className="sky-dew overflow-hidden">
      <div className="mx-auto grid max-w-6xl grid-cols-1 items-center gap-x-14 gap-y-8 px-gutter py-14 md:grid-cols-2 lg:py-20">
        <form onSubmit={show}>
          <p className="paper inline-block rounded-full px-2.5 py-0.5 text-xs">Sample</p>
          <h2 className="mt-3 font-letter text-3xl">See a sample message</h2>
          <p className="mt-4">
            Enter a name and see it in one of our free message templates. The samples are fixed
            templates, not AI.
          </p>
          <div className="mt-7 grid gap-4 lg:grid-cols-2">
            <Field
              id="sample-name"
              label="Their name"
              placeholder="Sarah"
              maxLength={40}
              autoComplete="off"
              value={typed}
              onChange={(event) => setTyped(event.target.value)}
            />
            <SelectField
              id="sample-occasion"
              label="Occasion"
              options={occasions}
              value={occasion}
              onChange={setOccasion}
            />
          </div>
          <Button type="submit" disabled={!name} className={`mt-5 ${SECONDARY_BUTTON_CLASS}`}>
            Show a sample
          </Button>
        </form>
        <div className="grid place-items-center *:[grid-area:1/1]">
          <span
            aria-hidden
            className={`moon size-64 sm:size-80 lg:size-[26rem] ${sample ? 'moon-today' : ''}`}
          />
          <p
            ref={result}
            aria-live="polite"
            className={`relative scroll-mb-6 text-pretty wrap-anywhere ${sample ? 'paper w-full max-w-lg rounded-card p-6 font-letter text-lg shadow-letter sm:p-8 lg:text-xl' : 'max-w-48 text-center'}`}
          >
            {sample ?? 'Enter a name above to see a sample message.'}
          </p>
        </div>
      </div>
    </section>
  );
}
