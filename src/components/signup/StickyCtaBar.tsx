/*
 * Shows a page's sign-up bar once the visitor has scrolled past 300 pixels. The state moves one
 * way, from waiting to shown to dismissed, so scrolling back up does not hide the bar. A press is
 * reported twice, to analytics and as a window event, both with the same source, occasion and
 * variant. Signed-in visitors get no bar.
 */
import { useEffect, useState } from 'react';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { BottomBar } from './BottomBar.tsx';
import { signupLink } from './SessionLink.tsx';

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
    // Each state change reruns the effect after its cleanup has removed the listener. This return
    // keeps it from being added again, as scrolling matters only while waiting.
    if (state !== 'waiting') return;
    const checkScroll = () => {
      if (window.scrollY > 300) setState('shown');
    };
    // Covers a page that is already scrolled down at mount, where no scroll event need follow.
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
      className="sm:[main:has(~[data-site-footer-cta])_&]:bottom-19"
    />
  );
}
