/*
 * Takes a start date and an optional name, and shows how long a couple has been together. The
 * duration is worked out on every render, but it reaches the moon and the details below only after
 * the form is submitted. Until then the form, an empty result and the anniversary themes are on
 * the page.
 */
import { type FormEvent, useState } from 'react';
import { nounFor } from '#rules/textForms.ts';
import { Part } from '../../../components/public/Part.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  ANNIVERSARY_GIFT_THEMES,
  RELATIONSHIP_QUOTES,
  tool,
} from '../../../content/tools/relationship-calculator.ts';
import { useToday } from '../../../hooks/useToday.ts';
import { pickRandom } from '../../../utils/pickRandom.ts';
import { ResultMoon } from '../ResultMoon.tsx';
import { calculateDuration, type Duration } from './duration.ts';
import { RelationshipDetails } from './RelationshipDetails.tsx';

export default function RelationshipCalculatorPage() {
  const [start, setStart] = useState('');
  const [typedName, setTypedName] = useState('');
  const [shown, setShown] = useState(false);
  // The initializer runs once, so typing in the fields doesn't swap the quote.
  const [quote] = useState(() => pickRandom(RELATIONSHIP_QUOTES));
  const today = useToday();
  // Needed before the submit as well: the button stays disabled while this is null, as for an
  // invalid, half-typed or future date.
  const duration = calculateDuration(start);
  // False before the submit and null without a valid date; either one hides the counts and the
  // details.
  const result = shown && duration;
  const name = typedName.trim();

  function calculate(event: FormEvent) {
    // Without this the browser would submit the form itself and reload the page, losing the state.
    event.preventDefault();
    setShown(true);
  }

  const form = (
    <form onSubmit={calculate} className="grid max-w-md gap-4">
      <Field
        id="relationship-start-date"
        label="💕 When did your love story begin?"
        type="date"
        max={today}
        value={start}
        onChange={({ target }) => {
          setStart(target.value);
          // A new date hides the old result until the next submit. The name has no such reset, so
          // editing it changes the shown text at once.
          setShown(false);
        }}
      />
      <Field
        id="relationship-partner-name"
        label="❤️ Your partner's name (optional)"
        placeholder="e.g. Sam"
        maxLength={30}
        autoComplete="off"
        value={typedName}
        onChange={({ target }) => setTypedName(target.value)}
      />
      <Button type="submit" disabled={!duration} className={LARGE_PRIMARY_BUTTON_CLASS}>
        Calculate time together
      </Button>
    </form>
  );

  const moon = (
    <ResultMoon result={result && start} emoji="💑">
      <p className="font-semibold">
        {name ? `You & ${name} have been together for` : "You've been together for"}
      </p>
      {result && <Counts {...result} />}
    </ResultMoon>
  );

  return (
    <ToolFrame tool={tool} fields={form} moon={moon}>
      {result && <RelationshipDetails start={start} duration={result} name={name} quote={quote} />}
      <Part heading="Traditional anniversary themes">
        <dl className="grid grid-cols-2 gap-x-6 border-t border-line sm:grid-cols-3">
          {ANNIVERSARY_GIFT_THEMES.slice(0, 12).map(({ year, name }) => (
            <div key={year} className="border-b border-line py-3.5">
              <dt className="text-sm text-ink-soft">Year {year}</dt>
              <dd className="font-letter sm:text-lg">{name}</dd>
            </div>
          ))}
        </dl>
      </Part>
    </ToolFrame>
  );
}

/**
 * Years are left out at 0, since spreading false adds no key, but months and days stay: 0 years, 3
 * months and 0 days gives only Month 3 and Day 0. The keys serve as the nouns too, and keep the
 * order in which they are written.
 */
function Counts({ years, months, days }: Duration) {
  const counts = { ...(years > 0 && { Year: years }), Month: months, Day: days };
  return (
    <p className="mt-3 flex justify-center gap-4 whitespace-nowrap lg:gap-7">
      {Object.entries(counts).map(([unit, count]) => (
        <span key={unit} className="max-lg:text-sm">
          <span className="block font-letter text-3xl">{count}</span> {nounFor(count, unit)}{' '}
        </span>
      ))}
    </p>
  );
}
