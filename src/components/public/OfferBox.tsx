import { SessionLink, signupLink } from '../signup/SessionLink.tsx';
import { SiteLink } from '../site/SiteLink.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';
import { SkyBox } from './SkyBox.tsx';
import { InlineText, MarkedList } from './text/GuideText.tsx';

/** A call to action: to sign up, or to open another page. */
export type Offer = {
  kind: 'offer';
  eyebrow?: string;
  heading?: string;
  text?: string;
  /** A shorter text that phones get instead. */
  phoneText?: string;
  points?: string[];
  /** A smaller line above the buttons, in guide markup. */
  note?: string;
  links?: [path: string, label: string][];
  /** Signed-in visitors get a link to their dashboard instead. */
  signup?: {
    label: string;
    source?: string;
    signedInLabel?: string;
    /** Replaces the sign-up URL that `source` gives. */
    to?: string;
  };
};

type Props = { offer: Omit<Offer, 'kind'>; isMain: boolean; onSignup?: () => void };

/** A page's main offer gets the sky background and the primary button. */
export function OfferBox({ offer, isMain, onSignup }: Props) {
  const { eyebrow, heading, text, phoneText, points, note, links = [], signup } = offer;
  const signupButton = signup && (
    <SessionLink
      to={signup.to ?? signupLink(signup.source)}
      onClick={onSignup}
      signedInLabel={signup.signedInLabel}
      className={isMain ? PRIMARY_BUTTON_CLASS : SECONDARY_BUTTON_CLASS}
    >
      {signup.label}
    </SessionLink>
  );
  const words = (
    <>
      {eyebrow && <p className="text-sm font-semibold">{eyebrow}</p>}
      {heading && <h2 className="font-letter text-2xl wrap-anywhere">{heading}</h2>}
      {text && (
        <p className={`max-w-prose ${heading ? 'mt-2' : 'text-lg'}`}>
          <span className={phoneText && 'max-md:hidden'}>{text}</span>
          {phoneText && <span className="md:hidden">{phoneText}</span>}
        </p>
      )}
      {points && (
        <div className="mt-4">
          <MarkedList lines={points} />
        </div>
      )}
      {note && (
        <p className="mt-3 text-sm">
          <InlineText text={note} />
        </p>
      )}
      <div className="mt-5 flex flex-wrap gap-3">
        {isMain && signupButton}
        {links.map(([path, label]) => (
          <SiteLink key={path} to={path} className={SECONDARY_BUTTON_CLASS}>
            {label}
          </SiteLink>
        ))}
        {!isMain && signupButton}
      </div>
    </>
  );
  if (isMain) return <SkyBox>{words}</SkyBox>;
  return <div className="rounded-card border border-line p-6 sm:p-10">{words}</div>;
}
