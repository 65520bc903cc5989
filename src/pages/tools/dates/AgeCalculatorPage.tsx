/*
 * Works out an age from a date of birth and shows it in the moon, with further facts below. The
 * typed date is the page's only state of its own; the age is calculated from it on each render, so
 * there is no submit button and nothing to keep in step. While there is no age, the moon stays
 * dark and the details are left out.
 */
import { useState } from 'react';
import { counted, nounFor } from '#rules/textForms.ts';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { GuideText } from '../../../components/public/text/GuideText.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { explainer, offer, tool } from '../../../content/tools/age-calculator.ts';
import { useToday } from '../../../hooks/useToday.ts';
import { FactList } from '../FactList.tsx';
import { ResultMoon } from '../ResultMoon.tsx';
import { type AgeResult, calculateAge } from './age.ts';

export default function AgeCalculatorPage() {
  const [birthDate, setBirthDate] = useState('');
  // Sets the latest date the field accepts, and renders the page again on a new day, so the age
  // doesn't go stale in an open tab.
  const today = useToday();
  const age = calculateAge(birthDate);
  // The date itself identifies the result, so picking another one scrolls the moon into view even
  // if the years stay the same. Without an age the result is falsy and the moon dark. An undefined
  // `phase` falls back to the moon's default classes.
  return (
    <ToolFrame
      tool={tool}
      fields={
        <Field
          id="age-calculator-birthdate"
          label="Enter your date of birth"
          type="date"
          min="1900-01-01"
          max={today}
          value={birthDate}
          onChange={({ target }) => setBirthDate(target.value)}
          className="max-w-sm"
        />
      }
      moon={
        <ResultMoon
          result={age && birthDate}
          emoji="🎂"
          phase={age?.isBirthdayToday ? 'moon moon-today' : undefined}
        >
          {age && <Age {...age} />}
        </ResultMoon>
      }
    >
      {age && <Details age={age} />}
      <Part heading="How to calculate your age">
        {explainer.map(({ heading, text }) => (
          <div key={text}>
            {heading && <h3 className="mt-8 mb-3 font-letter text-lg">{heading}</h3>}
            <GuideText text={text} />
          </div>
        ))}
      </Part>
    </ToolFrame>
  );
}

/**
 * On the birthday the countdown line is left out, since `Details` then shows a greeting with the
 * new age instead.
 */
function Age({ years, months, days, isBirthdayToday, daysUntilBirthday, turning }: AgeResult) {
  return (
    <>
      <p className="font-semibold">Your Age</p>
      <p className="font-letter text-lg">
        <span className="text-5xl">{years}</span> {nounFor(years, 'year')}
      </p>
      <p className="lg:text-lg">
        {counted(months, 'month')} and {counted(days, 'day')}
      </p>
      {!isBirthdayToday && (
        <p className="mx-auto mt-2 max-w-52 text-sm">
          🎂 Next birthday in <b>{daysUntilBirthday}</b> {nounFor(daysUntilBirthday, 'day')}{' '}
          (turning {turning})
        </p>
      )}
    </>
  );
}

function Details({ age }: { age: AgeResult }) {
  // The Chinese zodiac can be missing, unlike the sign: its row then keeps its label and has an
  // empty value.
  const { zodiac, chineseZodiac } = age;
  // The totals are passed as numbers, not as text, because `FactList` adds separators only to
  // numbers. In "Born On" the brackets around the leap year choice are needed: plus binds tighter
  // than the question mark, so without them the joined text would be the condition and the weekday
  // would never show.
  return (
    <>
      {age.isBirthdayToday && (
        <div role="status" className="rounded-card bg-moon-pale p-6 text-center">
          <p aria-hidden>🎉🎂🎈</p>
          <h2 className="font-letter text-2xl">Happy Birthday!</h2>
          <p className="mt-1 text-lg">You're turning {age.turning} today!</p>
        </div>
      )}
      <Part heading="Time alive">
        <FactList
          facts={[
            ['Days', age.totalDays],
            ['Weeks', age.totalWeeks],
            ['Hours', age.totalHours],
            ['Minutes', age.totalMinutes],
          ]}
        />
      </Part>
      <Part heading="Your birthday facts">
        <FactList
          facts={[
            ['Zodiac Sign', `${zodiac.sign} (${zodiac.element})`, zodiac.emoji],
            ['Chinese Zodiac', chineseZodiac?.animal, chineseZodiac?.emoji],
            ['Birthstone', age.birthstone, '💎'],
            ['Birth Flower', age.birthFlower, '🌸'],
            ['Born On', age.bornOnDay + (age.bornInLeapYear ? ' (Leap Year!)' : ''), '📅'],
            ['Generation', age.generation, '👥'],
          ]}
        />
        <h3 className="mt-8 font-letter text-lg">{zodiac.sign} Personality</h3>
        <p className="mt-1">
          <b>Element:</b> {zodiac.element}&nbsp;·&nbsp;<b>Traits:</b> {zodiac.traits}
        </p>
      </Part>
      <OfferBox offer={offer} isMain />
    </>
  );
}
