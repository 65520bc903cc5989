/*
 * Shows a promotion card with a sign-up link and a dismiss button. The promotion is chosen once
 * per mount, so it stays put across re-renders, even past midnight. Its id goes into the link's
 * source as seasonal_ plus the id, which lets analytics tell promotions apart. Dismissal is held
 * in component state alone, so a new mount brings the card back.
 */
import { X } from 'lucide-react';
import { useState } from 'react';
import { useReturnFocus } from '../../hooks/useReturnFocus.ts';
import { IS_PRERENDERING } from '../../utils/browser/environment.ts';
import { evergreenPromotion } from '../../utils/site/promotions.ts';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import { SessionLink, signupLink } from './SessionLink.tsx';
import { pickSeasonalPromotion } from './seasonalPromotion.ts';

/** Names the holiday that comes next, if one is near. */
export function SeasonalBanner() {
  const [dismissed, setDismissed] = useState(false);
  const { onFocus, returnFocus } = useReturnFocus();
  // Prerendering can't know the visitor's date.
  const [promotion] = useState(IS_PRERENDERING ? evergreenPromotion : pickSeasonalPromotion);

  if (dismissed) return null;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only notes where the focus came from
    <div
      onFocus={onFocus}
      className="relative flex flex-wrap items-center gap-x-8 gap-y-4 rounded-card bg-moon-pale p-5 pr-16 [--soft:white] sm:p-6 sm:pr-20"
    >
      <div className="min-w-0 flex-1 basis-72">
        <h2 className="font-letter text-xl">{promotion.headline}</h2>
        <p className="mt-1 text-sm">{promotion.text}</p>
      </div>
      <SessionLink
        to={signupLink(`seasonal_${promotion.id}`)}
        signedInLabel="Go to your dashboard"
        className={SECONDARY_BUTTON_CLASS}
      >
        Sign up free
      </SessionLink>
      <button
        type="button"
        aria-label="Dismiss"
        onClick={() => {
          // Must come before the state change: the pressed button is still in the page here,
          // whereas the next render returns null and removes it along with the card.
          returnFocus();
          setDismissed(true);
        }}
        className={`${ICON_BUTTON_CLASS} absolute top-3 right-3 hover:bg-white`}
      >
        <X className="size-5" strokeWidth={1.75} aria-hidden />
      </button>
    </div>
  );
}
