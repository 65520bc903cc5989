import { X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Link } from 'react-router';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import { signupLink } from './SessionLink.tsx';

type Props = {
  text: string;
  more: string;
  to: string;
  onPress: () => void;
  onDismiss: () => void;
  className?: string;
};

/** A sign-up prompt that sticks to the bottom of the window. */
export function BottomBar({ text, more, to, onPress, onDismiss, className = '' }: Props) {
  return (
    <aside
      aria-label="Sign up prompt"
      data-site-footer-cta=""
      className={`paper sticky bottom-0 z-20 shadow-float ${className}`}
    >
      <div className="mx-auto flex max-w-6xl sm:min-h-19 items-center gap-4 px-gutter py-3">
        <span aria-hidden className="moon moon-1 size-9 max-sm:hidden" />
        <p className="min-w-0 flex-1 max-sm:truncate">
          <span className="font-semibold">{text}</span>{' '}
          <span className="text-sm text-ink-soft max-lg:block max-sm:hidden">{more}</span>
        </p>
        <Link to={to} onClick={onPress} className={SECONDARY_BUTTON_CLASS}>
          Sign up free
        </Link>
        <button
          type="button"
          aria-label="Dismiss"
          onClick={onDismiss}
          className={ICON_BUTTON_CLASS}
        >
          <X className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
      </div>
    </aside>
  );
}

const pageBarWords = {
  default: {
    text: 'Get birthday reminders by email',
    more: 'Each one comes with your message ready.',
  },
  blog: {
    text: 'Remember the dates that matter',
    more: 'Save a birthday and Tivalune emails you the day before, with your message ready.',
  },
  compare: {
    text: 'Try Tivalune free',
    more: 'Add dates by hand or import a contacts or calendar file. An email the day before, with your message ready.',
  },
};

type CtaProps = { source?: string; occasion?: string; variant?: keyof typeof pageBarWords };

/** A page's own sign-up bar; once shown, it stays until the visitor dismisses it. */
export function StickyCtaBar({
  source = 'seo_page',
  occasion = '',
  variant = 'default',
}: CtaProps) {
  const signedIn = useSavedSession();
  const [state, setState] = useState<'waiting' | 'shown' | 'dismissed'>('waiting');

  useEffect(() => {
    if (state !== 'waiting') return;
    const checkScroll = () => {
      if (window.scrollY > 300) setState('shown');
    };
    checkScroll();
    window.addEventListener('scroll', checkScroll, { passive: true });
    return () => window.removeEventListener('scroll', checkScroll);
  }, [state]);

  if (signedIn || state !== 'shown') return null;
  const destination = signupLink(source);
  function reportPress() {
    trackClick('sticky_cta_bar', { source, occasion, variant, destination });
    const detail = { source, occasion, variant };
    window.dispatchEvent(new CustomEvent('tivalune:sticky-cta-click', { detail }));
  }
  return (
    <BottomBar
      {...pageBarWords[variant]}
      to={destination}
      onPress={reportPress}
      onDismiss={() => setState('dismissed')}
      // Where the layout shows its own bar too, this one stands on top of it.
      className="sm:[main:has(~[data-site-footer-cta].sticky)_&]:bottom-19"
    />
  );
}
