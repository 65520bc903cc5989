/*
 * Renders a sign-up bar with one link and one dismiss button. Whether it is shown is not decided
 * here: both actions are only reported through callbacks, and the owner has to remove the bar
 * after a dismissal. Focus events inside the bar go to useReturnFocus, whose returnFocus is called
 * on dismissal.
 */
import { X } from 'lucide-react';
import { Link } from 'react-router';
import { useReturnFocus } from '../../hooks/useReturnFocus.ts';
import { bottomBar } from '../../utils/browser/bottomBar.ts';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

type Props = {
  text: string;
  /**
   * Hidden on small screens, so text must make sense without it. In a very narrow bar both
   * disappear and only the buttons stay.
   */
  more: string;
  to: string;
  onPress: () => void;
  onDismiss: () => void;
  className?: string;
};

/** A sign-up prompt that sticks to the bottom of the window. */
export function BottomBar({ text, more, to, onPress, onDismiss, className = '' }: Props) {
  const { onFocus, returnFocus } = useReturnFocus();
  return (
    <aside
      onFocus={onFocus}
      ref={bottomBar}
      aria-label="Sign up prompt"
      data-site-footer-cta=""
      className={`@container bottom-bar paper z-20 shadow-float ${className}`}
    >
      <div className="mx-auto flex max-w-6xl sm:min-h-19 items-center justify-between gap-2 px-gutter py-3 sm:gap-4">
        <span aria-hidden className="moon moon-1 size-9 max-sm:hidden" />
        <p className="min-w-0 flex-1 max-sm:text-sm max-sm:leading-tight @max-[18rem]:hidden">
          <span className="font-semibold">{text}</span>{' '}
          <span className="text-sm text-ink-soft max-lg:block max-sm:hidden">{more}</span>
        </p>
        <Link to={to} onClick={onPress} className={`${SECONDARY_BUTTON_CLASS} max-sm:px-4`}>
          Sign up free
        </Link>
        <button
          type="button"
          aria-label="Dismiss"
          onClick={() => {
            // Comes before onDismiss, while the button is still mounted; once the owner removes
            // the bar, the focused button is gone with it.
            returnFocus();
            onDismiss();
          }}
          className={`${ICON_BUTTON_CLASS} shrink-0 max-sm:-mr-3`}
        >
          <X className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
      </div>
    </aside>
  );
}
