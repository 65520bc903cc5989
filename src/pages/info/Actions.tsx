/*
 * Draws rows of links whose target and label can differ for visitors with a saved session.
 * ClosingOffer sets such a row in a sky box under a heading and a text.
 */
import { SkyBox } from '../../components/public/SkyBox.tsx';
import { SiteLink } from '../../components/site/SiteLink.tsx';
import {
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../components/ui/styles.ts';
import type { Action, Offer } from '../../content/info/page.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';

/**
 * An action without a look gets the secondary button instead.
 */
const looks = { primary: PRIMARY_BUTTON_CLASS, link: LINK_CLASS };

type Props = {
  actions: Action[];
  keepEmbed?: boolean;
  className?: string;
  onFollow?: (destination: string) => void;
};

/** A row of links, each with its target for this visitor. */
export function Actions({ actions, keepEmbed, className = '', onFollow }: Props) {
  const isSignedIn = useSavedSession();
  return (
    <div className={`flex flex-wrap items-center gap-x-4 gap-y-3 ${className}`}>
      {actions.map((action) => {
        // The signed-in variant replaces target and label together. The look and the key still
        // come from the action itself, so the link keeps its place and style when the session
        // changes, and the `to` values in one row must differ.
        const { to, label } = (isSignedIn && action.signedIn) || action;
        // onFollow gets the target that this visitor really sees, not the default one.
        return (
          <SiteLink
            key={action.to}
            to={to}
            keepEmbed={keepEmbed}
            onClick={() => onFollow?.(to)}
            className={action.look ? looks[action.look] : SECONDARY_BUTTON_CLASS}
          >
            {label}
          </SiteLink>
        );
      })}
    </div>
  );
}

export function ClosingOffer({ heading, text, actions }: Offer) {
  return (
    <SkyBox heading={heading} text={text}>
      <Actions actions={actions} className="mt-5" />
    </SkyBox>
  );
}
