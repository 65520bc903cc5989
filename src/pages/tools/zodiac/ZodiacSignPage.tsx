/*
 * Finds the zodiac sign for a birthday and shows its details, with a list of all signs below. One
 * state object, `choice`, holds the form's month and day and the sign found for them. The form
 * fills it in two steps and `find` adds the result, while a click in the sign list sets all three
 * at once. Once there is a result, `Details` appears and the main offer moves from the end of the
 * page into it.
 */
import { type FormEvent, useState } from 'react';
import { daysInMonth, MONTH_NAMES } from '#rules/civilDate.ts';
import { articleFor } from '#rules/textForms.ts';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { LARGE_PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  closingOffer,
  ELEMENT_EMOJI,
  resultOffer,
  tool,
} from '../../../content/tools/zodiac-sign.ts';
import { ZODIAC_SIGN_FACTS } from '../../../content/tools/zodiacSignFacts.ts';
import { ZODIAC_SIGNS, type ZodiacSign } from '../../../content/tools/zodiacSigns.ts';
import { ChoiceList } from '../ChoiceList.tsx';
import { FactList } from '../FactList.tsx';
import { ResultMoon } from '../ResultMoon.tsx';
import { findZodiacSign } from './signs.ts';

/** Options with the values 1, 2, 3 and so on, after an empty one. */
const numbered = (labels: readonly string[]) =>
  ['Select', ...labels].map((label, index) => ({ value: index ? String(index) : '', label }));

/** No year is asked, so February has its 29th. */
const dayOptions = (month: number) =>
  numbered(Array.from({ length: daysInMonth(0, month, false) }, (_, index) => `${index + 1}`));

/**
 * `month` and `day` are the select fields' string values, with '' for not chosen yet. `result`
 * belongs to exactly this month and day, so a change to either must drop it.
 */
type Choice = { month: string; day: string; result?: ZodiacSign };

export default function ZodiacSignPage() {
  const [choice, setChoice] = useState<Choice>({ month: '', day: '' });
  const { month, day, result } = choice;

  // Runs on submit and also on Enter in the day field, since a select doesn't submit its form by
  // itself. The key press bypasses the disabled button, so the check for both values has to be
  // repeated here.
  function find(event: FormEvent) {
    event.preventDefault();
    if (month && day) setChoice({ month, day, result: findZodiacSign(Number(month), Number(day)) });
  }

  // Both `onChange` handlers build a new choice without `result`, which takes the old sign off the
  // page. A new month also clears the day, because the old one may not exist in it: 31 stays valid
  // for January but not for February.
  const form = (
    <form onSubmit={find} className="grid max-w-md grid-cols-[3fr_2fr] gap-4">
      <h2 className="col-span-full font-letter text-xl">Enter Your Birthday</h2>
      <SelectField
        id="zodiac-birth-month"
        label="Month"
        options={numbered(MONTH_NAMES)}
        value={month}
        onChange={(month) => setChoice({ month, day: '' })}
      />
      <SelectField
        id="zodiac-birth-day"
        label="Day"
        options={dayOptions(Number(month))}
        value={day}
        onChange={(day) => setChoice({ month, day })}
        onKeyDown={(event) => event.key === 'Enter' && find(event)}
      />
      <Button
        type="submit"
        disabled={!month || !day}
        className={`${LARGE_PRIMARY_BUTTON_CLASS} col-span-full`}
      >
        Find my zodiac sign
      </Button>
    </form>
  );

  // `ResultMoon` gets the whole choice and not just the sign, so two birthdays with the same sign
  // still give it different objects. The children are built even before there is a result, hence
  // the optional chaining and the empty fallback.
  const moon = (
    <ResultMoon id="zodiac-result" result={result && choice} takeFocus emoji="🔮">
      <MoonEmoji emoji={result && ZODIAC_SIGN_FACTS[result.sign].symbol} />
      <h2 className="mt-2 font-letter text-2xl">
        <span className="block font-sans text-lg">You are {articleFor(result?.sign ?? '')}</span>{' '}
        {result?.sign}!
      </h2>
      <p className="mt-1">{result?.dates}</p>
    </ResultMoon>
  );

  // Just one offer is the main one: the closing offer until a sign is found, then the one inside
  // `Details`.
  return (
    <ToolFrame
      tool={tool}
      fields={form}
      moon={moon}
      last={<OfferBox offer={closingOffer} isMain={!result} />}
    >
      {result && <Details {...result} />}
      <Part heading="All 12 Zodiac Signs" intro="Click any sign to learn more">
        <ChoiceList
          choices={ZODIAC_SIGNS.map((result) => {
            // This `result` is the list's own sign and shadows the one from the state.
            const { sign, dates, element, start } = result;
            return {
              emoji: ZODIAC_SIGN_FACTS[sign].symbol,
              label: sign,
              detail: `${dates} · ${ELEMENT_EMOJI[element]} ${element}`,
              // Fills the form with the sign's first day, as strings to match the option values:
              // Aries gives month "3" and day "21". The sign is already known, so no lookup is
              // needed.
              onChoose: () => setChoice({ month: `${start[0]}`, day: `${start[1]}`, result }),
            };
          })}
        />
      </Part>
    </ToolFrame>
  );
}

/**
 * Combines the sign's own element and traits with the longer facts looked up by its name. A sign
 * without a `plural` gets a plain "s" in the heading, as in "Famous Leos".
 */
function Details({ sign, element, traits }: ZodiacSign) {
  const facts = ZODIAC_SIGN_FACTS[sign];
  return (
    <>
      <Part heading={`About ${sign}`}>
        <div className="space-y-8">
          <p className="text-lg">{facts.desc}</p>
          <FactList
            facts={[
              ['Element', element, ELEMENT_EMOJI[element]],
              ['Ruling Planet', facts.planet, '🪐'],
              ['Lucky Color', facts.luckyColor, '🎨'],
              ['Best Day', facts.bestDay, '📅'],
            ]}
          />
          <Tags heading="Key Personality Traits" tags={traits} />
          <FactList
            facts={[
              ['Strengths', facts.strengths],
              ['Growth Areas', facts.weaknesses],
              ['Modality', facts.modality],
              ['Season', facts.season],
              ['Birthstone', `💎 ${facts.stone}`],
              ['Lucky Numbers', facts.luckyNumbers.join(', ')],
            ]}
          />
          <Tags heading={`Famous ${facts.plural ?? `${sign}s`}`} tags={facts.famous} />
        </div>
      </Part>
      <OfferBox offer={resultOffer(sign)} isMain />
    </>
  );
}

/**
 * The text of a tag is also its React key, so a list must not contain the same tag twice.
 */
function Tags({ heading, tags }: { heading: string; tags: string[] }) {
  return (
    <div>
      <h3 className="font-letter text-lg">{heading}</h3>
      <ul className="mt-3 flex flex-wrap gap-2">
        {tags.map((tag) => (
          <li key={tag} className="rounded-full bg-mist px-3 py-1 text-sm">
            {tag}
          </li>
        ))}
      </ul>
    </div>
  );
}
