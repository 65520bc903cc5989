/*
 * Passes a text on through an optional copy button and through share links built from that text
 * and the page's address. A successful copy sets `copied`, which swaps the button's icon until a
 * timer clears it.
 */
import { Check, Copy, Mail, MessageCircle } from 'lucide-react';
import { useEffect, useState } from 'react';
import { copyToClipboard } from '../../utils/browser/clipboard.ts';
import { ICON_BUTTON_CLASS } from '../ui/styles.ts';
import { messageShareTargets, newTab, usePageAddress } from './share.ts';

/** Passes on one text; `copy` is off where the text has a copy button of its own. */
export function ShareButtons({ text, copy = true }: { text: string; copy?: boolean }) {
  const targets = messageShareTargets(text, usePageAddress());
  const [copied, setCopied] = useState(false);
  const CopyIcon = copied ? Check : Copy;

  useEffect(() => {
    if (!copied) return;
    // The third argument is what the timer passes to `setCopied`, so the copy icon returns after
    // two seconds. Another successful copy within that time leaves `copied` true, so the effect
    // doesn't run again and the timer isn't extended.
    const timer = setTimeout(setCopied, 2000, false);
    return () => clearTimeout(timer);
  }, [copied]);

  // The tooltip repeats the accessible name unless a longer `title` is given, as for the email
  // link.
  const named = (name: string, title = name) => ({
    title,
    'aria-label': name,
    className: ICON_BUTTON_CLASS,
  });
  return (
    <div className="flex gap-1">
      {copy && (
        <button
          type="button"
          {...named('Copy message')}
          onClick={async () => setCopied(await copyToClipboard(text))}
        >
          <CopyIcon className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
      )}
      <a href={targets.whatsApp} {...newTab} {...named('Share on WhatsApp')}>
        <MessageCircle className="size-5" strokeWidth={1.75} aria-hidden />
      </a>
      <a href={targets.x} {...newTab} {...named('Share on X/Twitter')}>
        𝕏
      </a>
      <a
        href={targets.email}
        {...named('Email link', 'Open your email app with this message link')}
      >
        <Mail className="size-5" strokeWidth={1.75} aria-hidden />
      </a>
    </div>
  );
}
