/*
 * Shows icon buttons that share one message by WhatsApp, X or email, with an optional button that
 * copies it. The links are built from the text and the page's address on each render, and the copy
 * icon turns into a check mark while `copied` is set.
 */
import { Check, Copy, Mail, MessageCircle } from 'lucide-react';
import { useCopy } from '../../../hooks/useCopy.ts';
import { SiteLink } from '../../site/SiteLink.tsx';
import { ICON_BUTTON_CLASS } from '../../ui/styles.ts';
import { messageShareTargets, usePageUrl } from './share.ts';

/** Buttons for sharing one text; `copy` is off where the text has a copy button of its own. */
export function ShareButtons({ text, copy = true }: { text: string; copy?: boolean }) {
  // Only the X link carries the page's address; WhatsApp and email receive the text alone.
  const targets = messageShareTargets(text, usePageUrl());
  const [copied, copyText] = useCopy();
  const CopyIcon = copied ? Check : Copy;

  // Icons have no readable text, so the name becomes the `aria-label`. It is also the tooltip
  // unless a longer one is given, as for email.
  const named = (name: string, title = name) => ({
    title,
    'aria-label': name,
    className: ICON_BUTTON_CLASS,
  });
  return (
    <div className="flex gap-1">
      {copy && (
        <button type="button" {...named('Copy message')} onClick={() => copyText(text)}>
          <CopyIcon className="size-5" strokeWidth={1.75} aria-hidden />
        </button>
      )}
      <SiteLink to={targets.whatsApp} {...named('Share on WhatsApp')}>
        <MessageCircle className="size-5" strokeWidth={1.75} aria-hidden />
      </SiteLink>
      <SiteLink to={targets.x} {...named('Share on X/Twitter')}>
        𝕏
      </SiteLink>
      <SiteLink
        to={targets.email}
        {...named('Email link', 'Open your email app with this message link')}
      >
        <Mail className="size-5" strokeWidth={1.75} aria-hidden />
      </SiteLink>
    </div>
  );
}
