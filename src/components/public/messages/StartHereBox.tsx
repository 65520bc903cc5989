/*
 * Shows a highlighted box with an introduction and two ways on: a button that calls back to the
 * parent and a link to the greeting generator. The box holds no state and leaves all wording to
 * the parent.
 */
import type { ReactNode } from 'react';
import { SiteLink } from '../../site/SiteLink.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../ui/styles.ts';

type Props = {
  heading: string;
  children: ReactNode;
  browseLabel: string;
  /**
   * Only browsing needs a callback, as the parent decides what it does; the other choice has a
   * fixed destination.
   */
  onBrowse: () => void;
  generateLabel: string;
};

/** Offers the choice between a page's messages and the greeting generator. */
export function StartHereBox({ heading, children, browseLabel, onBrowse, generateLabel }: Props) {
  return (
    <div className="rounded-card bg-moon-pale p-5 [--soft:white] sm:p-6">
      <p className="text-sm font-semibold uppercase">Start here</p>
      <h2 className="font-letter text-2xl">{heading}</h2>
      <p className="mt-2 max-w-prose">{children}</p>
      <div className="mt-5 flex flex-wrap gap-3">
        <button type="button" onClick={onBrowse} className={SECONDARY_BUTTON_CLASS}>
          {browseLabel}
        </button>
        <SiteLink to="/greeting-generator" className={SECONDARY_BUTTON_CLASS}>
          {generateLabel}
        </SiteLink>
      </div>
    </div>
  );
}
