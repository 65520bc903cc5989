/*
 * Shows the compatibility of two zodiac signs, chosen in the pickers or taken from a list of top
 * pairings. Both routes build a match and store it in the page's only state. Whether a match
 * exists then decides the page head, whether the pickers or a summary appear, what the moon shows
 * and whether details replace the list of signs. Starting over clears the match, which brings the
 * pickers back, and moves focus to them.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { CardGrid } from '../../../components/public/CardGrid.tsx';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import {
  COMPATIBILITY_FACTORS,
  closingOffer,
  resultHead,
  resultOffer,
  TOP_PAIRINGS,
  tool,
} from '../../../content/tools/zodiac-compatibility.ts';
import { type SignName, ZODIAC_SIGNS } from '../../../content/tools/zodiacSigns.ts';
import { focusFirstButton } from '../../../utils/browser/focusFirstButton.ts';
import { ChoiceList } from '../ChoiceList.tsx';
import { type Fact, FactList } from '../FactList.tsx';
import { MoonFigure, ResultMoon } from '../ResultMoon.tsx';
import { compatibilityBand, getCompatibility } from './compatibility.ts';
import { SignPickers } from './SignPickers.tsx';
import { mainTraits, signNamed } from './signs.ts';

/**
 * Bundles both sign records with their reading, so they are set in one update and can't belong to
 * different pairings.
 */
const matchOf = (yours: SignName, theirs: SignName) => ({
  yours: signNamed(yours),
  theirs: signNamed(theirs),
  reading: getCompatibility(yours, theirs),
});

/**
 * Derived from the function, so a change to what it returns reaches the components below through
 * the type checker.
 */
type Match = ReturnType<typeof matchOf>;

export default function ZodiacCompatibilityPage() {
  const [match, setMatch] = useState<Match>();
  // The head is recomputed with the match and returns to the tool's own when the match is cleared.
  const head = match ? resultHead(match.yours.sign, match.theirs.sign, match.reading) : tool.head;

  function startOver() {
    // The pickers are mounted only while there is no match, so the update must reach the DOM
    // before they can be looked up and focused.
    flushSync(() => setMatch(undefined));
    focusFirstButton(document.getElementById('sign-pickers'));
  }

  // The closing offer is the main one only while there is no match, because Details brings a main
  // offer of its own.
  return (
    <ToolFrame
      tool={{ ...tool, head }}
      fields={
        match ? (
          <Summary {...match} />
        ) : (
          <SignPickers onCheck={(yours, theirs) => setMatch(matchOf(yours, theirs))} />
        )
      }
      moon={
        <ResultMoon result={match} takeFocus emoji="💞" phase="moon moon-today">
          {match && <Gauge score={match.reading.score} />}
        </ResultMoon>
      }
      afterFaq={<OfferBox offer={closingOffer} isMain={!match} />}
    >
      {match ? (
        <Details match={match} onStartOver={startOver} />
      ) : (
        <Part heading="All 12 zodiac signs">
          <ChoiceList
            choices={ZODIAC_SIGNS.map(({ sign, emoji, element, dates }) => ({
              emoji,
              label: sign,
              detail: `${element} · ${dates}`,
            }))}
          />
        </Part>
      )}
      <Part heading="Highest compatibility pairings" intro="The zodiac's most compatible couples">
        <ChoiceList
          choices={TOP_PAIRINGS.map((pair) => ({
            emoji: pair.map((name) => signNamed(name).emoji).join(' + '),
            label: pair.join(' & '),
            detail: `${getCompatibility(...pair).score}%`,
            // The pairings stay on the page while a match is shown, so choosing one replaces that
            // match directly without starting over.
            onChoose: () => setMatch(matchOf(...pair)),
          }))}
        />
      </Part>
      <CardGrid cards={COMPATIBILITY_FACTORS} />
    </ToolFrame>
  );
}

/**
 * Receives the match spread into separate props and takes the place of the pickers above the
 * details.
 */
function Summary({ yours, theirs, reading }: Match) {
  // A local helper so both signs get the same markup. The emoji is hidden from screen readers
  // because the name follows it.
  const sign = ({ emoji, sign, element }: Match['yours']) => (
    <span className="whitespace-nowrap">
      <span aria-hidden>{emoji}</span> {sign} <span className="font-sans text-sm">{element}</span>
    </span>
  );
  return (
    <div className="paper max-w-[34rem] rounded-card p-5 sm:p-6">
      <h2 className="font-letter text-xl">
        {sign(yours)} <span aria-hidden>💕</span> {sign(theirs)}
      </h2>
      <p className="mt-3">{reading.desc}</p>
    </div>
  );
}

/** The score, as a figure and as a progress ring along the moon's edge. */
function Gauge({ score }: { score: number }) {
  // May be undefined for a score outside the bands, in which case the emoji and label are simply
  // missing.
  const band = compatibilityBand(score);
  // A path length of 100 lets the score serve directly as the dash length: a score of 87 draws 87
  // percent of the ring, and the gap of 100 keeps a second dash from starting. The rotation moves
  // the start from the right-hand side to the top. With radius 63 and stroke 3, the ring ends 64.5
  // units from the centre, inside the 70 available.
  return (
    <>
      <svg viewBox="0 0 140 140" className="absolute inset-0 -rotate-90" aria-hidden>
        <circle
          cx={70}
          cy={70}
          r={63}
          pathLength={100}
          strokeDasharray={`${score} 100`}
          strokeWidth={3}
          strokeLinecap="round"
          className="fill-none stroke-pine"
        />
      </svg>
      <MoonFigure value={`${score}%`} />
      <p className="mt-1 text-lg font-semibold">
        <MoonEmoji emoji={band?.emoji} place="inline" />
        <span className="block">{band?.label}</span>
      </p>
    </>
  );
}

/**
 * Shown in place of the sign list while a match exists. The button calls back to the page, which
 * owns the match.
 */
function Details({ match, onStartOver }: { match: Match; onStartOver: () => void }) {
  const { yours, theirs, reading } = match;
  // Someone may pair a sign with itself, and the Set then leaves one row instead of two. It
  // compares by identity, so this relies on signNamed returning the same object for the same name.
  const signs = [...new Set([yours, theirs])];
  // The Fact annotation keeps each mapped row a tuple, where inference alone would give a looser
  // array type.
  return (
    <>
      <Part heading="Your match">
        <FactList
          facts={[
            ['Strengths', reading.strengths, '💪'],
            ['Growth Areas', reading.challenges, '⚡'],
            ...signs.map(
              (each): Fact => [`${each.sign} (${each.element})`, mainTraits(each), each.emoji],
            ),
          ]}
        />
      </Part>
      <div>
        <OfferBox offer={resultOffer} isMain />
        <button type="button" onClick={onStartOver} className={`mt-6 ${SECONDARY_BUTTON_CLASS}`}>
          ← Try another pairing
        </button>
      </div>
    </>
  );
}
