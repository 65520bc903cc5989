/*
 * Offers the current page for sharing, either as a row of links with a copy button or as a copy
 * button alone. Both take the address from `usePageUrl`, so query and fragment are never shared.
 * `useCopy` supplies the copy function and the flag that switches the label, which sits in a live
 * region so that screen readers hear the change.
 */
import { Check, Link2, Mail, MessageCircle, Share2 } from 'lucide-react';
import { useCopy } from '../../../hooks/useCopy.ts';
import { useDocumentTitle } from '../../head/documentHead.ts';
import { SiteLink } from '../../site/SiteLink.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../ui/styles.ts';
import { pageShareTargets, usePageUrl } from './share.ts';

const itemLook =
  'inline-flex min-h-11 items-center gap-1.5 px-2 font-medium underline-offset-4 hover:underline';

type Props = {
  /**
   * Replaces the document's title in the shared text. Only a missing title falls back, so an empty
   * string is used as it is.
   */
  title?: string;
  /** On phones the links stand in two columns under a caption. */
  gridOnPhones?: boolean;
  className?: string;
};

/** Links for sharing the current page. */
export function PageShareBar({ title, gridOnPhones, className = '' }: Props) {
  // Read even when `title` is given, because hooks must run in the same order on every render.
  const shownTitle = useDocumentTitle();
  const address = usePageUrl();
  const [copied, copy] = useCopy();
  const targets = pageShareTargets(title ?? shownTitle, address);
  // Applies below the `sm` breakpoint only. The caption spans both columns, which leaves the four
  // items in two rows of two.
  const grid = gridOnPhones ? 'max-sm:grid max-sm:grid-cols-[9rem_auto] max-sm:*:px-0' : '';

  return (
    <div className={`flex flex-wrap items-center gap-x-1 text-sm ${grid} ${className}`}>
      <span className="col-span-2 inline-flex items-center gap-1.5 pr-1">
        <Share2 className="size-4" strokeWidth={1.75} aria-hidden />
        {gridOnPhones && <span className="sm:hidden">Share this page</span>}
        <span className={gridOnPhones ? 'max-sm:hidden' : undefined}>Share:</span>
      </span>
      <SiteLink to={targets.whatsApp} className={itemLook}>
        <MessageCircle className="size-4" strokeWidth={1.75} aria-hidden />
        WhatsApp
      </SiteLink>
      <SiteLink to={targets.x} className={itemLook}>
        𝕏 Twitter
      </SiteLink>
      <SiteLink
        to={targets.email}
        title="Open your email app with this page link"
        className={itemLook}
      >
        <Mail className="size-4" strokeWidth={1.75} aria-hidden />
        Email link
      </SiteLink>
      <button type="button" onClick={() => copy(address)} className={itemLook}>
        {copied ? (
          <Check className="size-4" strokeWidth={1.75} aria-hidden />
        ) : (
          <Link2 className="size-4" strokeWidth={1.75} aria-hidden />
        )}
        <span aria-live="polite">{copied ? 'Copied!' : 'Copy link'}</span>
      </button>
    </div>
  );
}

/**
 * Has its own copied flag, so a copy made in a share bar on the same page does not change this
 * label.
 */
export function CopyPageLinkButton({ className }: { className: string }) {
  const url = usePageUrl();
  const [copied, copy] = useCopy();
  return (
    <button
      type="button"
      onClick={() => copy(url)}
      className={`${SECONDARY_BUTTON_CLASS} ${className}`}
    >
      <span aria-live="polite">{copied ? 'Link copied' : 'Copy page link'}</span>
    </button>
  );
}
