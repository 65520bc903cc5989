/*
 * Counts the days between today and a chosen date, past or future, as soon as the date is picked.
 * The difference decides everything below it: null keeps the moon dark, 0 says that it's today, a
 * negative number reads as "ago", and only a positive one brings the part with the time left. The
 * optional label changes just the moon's text. Signup links report their clicks with their place
 * on the page.
 */
import { useState } from 'react';
import { daysBetweenKeys } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { nounFor } from '#rules/textForms.ts';
import { moonPhase } from '../../../components/dates/moonPhase.ts';
import { CardGrid } from '../../../components/public/CardGrid.tsx';
import { MoonEmoji } from '../../../components/public/moons/MoonEmoji.tsx';
import { OfferBox } from '../../../components/public/OfferBox.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { SessionLink } from '../../../components/signup/SessionLink.tsx';
import { ToolFrame } from '../../../components/tools/ToolFrame.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { offer, signupUrl, steps, tool } from '../../../content/tools/days-until-calculator.ts';
import { useToday } from '../../../hooks/useToday.ts';
import type { EventFields } from '../../../utils/analytics/track.ts';
import { trackClick } from '../../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../../utils/browser/savedSession.ts';
import { FactList } from '../FactList.tsx';
import { MoonFigure, ResultMoon } from '../ResultMoon.tsx';
import { HolidayCountdowns } from './HolidayCountdowns.tsx';
import { hasFullYear } from './hasFullYear.ts';

export default function DaysUntilCalculatorPage() {
  const [label, setLabel] = useState('');
  const [target, setTarget] = useState('');
  const today = useToday();
  // Null means that there is no date to count to, and must be told apart from 0, which means
  // today. The order of the arguments makes future dates positive.
  const days = hasFullYear(target) ? daysBetweenKeys(today, target) : null;
  const authenticated = useSavedSession();

  // Returns a click handler, so it is called while rendering and tracks nothing until the click.
  // `extra` is spread last, so a field of the same name there would win.
  const trackDaysUntilCta = (name: string, placement: string, extra?: EventFields) => () =>
    trackClick(name, { placement, content_type: 'days_until_calculator', authenticated, ...extra });

  const strip = (
    <p data-site-footer-cta="" className="bg-moon-pale px-gutter text-center text-sm">
      🎂 Never forget a birthday again:{' '}
      <SessionLink
        to={signupUrl}
        onClick={trackDaysUntilCta('days_until_sticky_signup', 'sticky_top')}
        className={LINK_CLASS}
      >
        sign up free
      </SessionLink>
    </p>
  );

  // The date field needs no form or button, because each change sets the state from which the days
  // are counted.
  const fields = (
    <div className="max-w-lg space-y-4">
      <SessionLink
        to={signupUrl}
        signedInLabel="Open your reminder dashboard"
        onClick={trackDaysUntilCta('days_until_hero_save_reminder', 'hero')}
        className={PRIMARY_BUTTON_CLASS}
      >
        Save a free reminder
      </SessionLink>
      <h2 className="pt-3 font-letter text-xl">Calculate days until any date</h2>
      <Field
        id="days-until-event-name"
        label="What are you counting down to? (optional)"
        placeholder="e.g. My birthday, a vacation, a wedding"
        autoComplete="off"
        value={label}
        onChange={(event) => setLabel(event.target.value)}
      />
      <Field
        id="days-until-target-date"
        label="Target date"
        hint="Pick a date and the countdown appears instantly, no extra button needed."
        type="date"
        value={target}
        onChange={(event) => setTarget(event.target.value)}
      />
    </div>
  );

  // The target identifies the result, so typing a label doesn't scroll the page. The children are
  // built even while the moon is dark and doesn't show them, so `formatDateKey` is called with an
  // empty target at first and has to bear it. The sign moves from the figure to the words: -3
  // shows 3, with "ago" after the noun.
  const moon = (
    <ResultMoon result={days !== null && target} emoji="📅" phase={moonPhase(days ?? undefined)}>
      <p className="mb-2 leading-snug">
        <b className="line-clamp-2 font-semibold">{label.trim() || 'Your date'}:</b>{' '}
        {formatDateKey(target, 'long')}
      </p>
      {days ? (
        <MoonFigure
          value={Math.abs(days)}
          unit={nounFor(Math.abs(days), 'day') + (days < 0 ? ' ago' : '')}
        />
      ) : (
        <p className="font-letter text-2xl">
          <MoonEmoji emoji="🎉" place="inline" /> That's today!
        </p>
      )}
    </ResultMoon>
  );

  // Both checks matter: null is no date, and 0 or less has no time left. The figures come from
  // whole days, not from the time of day: 10 days give 1 week, as the rest is dropped, 240 hours,
  // 14,400 minutes and 864,000 seconds. The reminder link also reports the number of days.
  return (
    <ToolFrame
      tool={tool}
      strip={strip}
      fields={fields}
      moon={moon}
      afterFaq={
        <OfferBox
          offer={offer}
          isMain
          onSignup={trackDaysUntilCta('days_until_footer_signup', 'footer')}
        />
      }
    >
      {days !== null && days > 0 && (
        <Part heading="Time left">
          <FactList
            facts={[
              ['weeks', Math.floor(days / 7)],
              ['hours', days * 24],
              ['minutes', days * 24 * 60],
              ['seconds', days * 24 * 60 * 60],
            ]}
          />
          <p className="mt-4">
            🔔 Want a reminder?{' '}
            <SessionLink
              to={signupUrl}
              signedInLabel="Open your dashboard in Tivalune"
              onClick={trackDaysUntilCta('days_until_result_set_reminder', 'calculator_result', {
                days_until: days,
              })}
              className={LINK_CLASS}
            >
              Set a free reminder with Tivalune
            </SessionLink>
          </p>
        </Part>
      )}
      <HolidayCountdowns />
      <CardGrid cards={steps} />
    </ToolFrame>
  );
}
