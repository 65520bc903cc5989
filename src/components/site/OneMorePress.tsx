/*
 * Shows a short alert with one button when `latePress.ts` passes on an offer, and nothing
 * otherwise. The offer is the only state: `onOffer` sets it, and the next click anywhere on the
 * page clears it.
 */
import { useEffect, useState } from 'react';
import { useReturnFocus } from '../../hooks/useReturnFocus.ts';
import { type Offer, onOffer } from '../../utils/browser/latePress.ts';

/** Offers again what the browser refused because the press was too long ago. */
export function OneMorePress() {
  const [offer, setOffer] = useState<Offer>();
  const { onFocus, returnFocus } = useReturnFocus();

  useEffect(() => onOffer(setOffer), []);
  useEffect(() => {
    if (!offer) return;
    const close = () => setOffer(undefined);
    // React handles the button's own click at its root, below `document`, so `accept` has run
    // before `close` removes the bar.
    document.addEventListener('click', close);
    return () => document.removeEventListener('click', close);
  }, [offer]);

  if (!offer) return null;
  return (
    <div className="above-bars fixed inset-x-gutter z-40 mx-auto flex w-fit items-center gap-x-3 rounded-control bg-ink py-1 pr-2 pl-4 text-white shadow-float">
      <p role="alert">The page was still loading. Press again.</p>
      <button
        type="button"
        onFocus={onFocus}
        onClick={() => {
          // Focus goes back first, because the button disappears once the offer is cleared.
          returnFocus();
          offer.accept();
        }}
        className="min-h-11 shrink-0 rounded-control px-2 font-semibold underline underline-offset-4 focus-visible:outline-white"
      >
        {offer.label}
      </button>
    </div>
  );
}
