import type { ReactNode } from 'react';

type Props = { heading?: string; text?: string; children: ReactNode; className?: string };

/** The box for a call to action: dusk background with a moon in the corner. */
export function SkyBox({ heading, text, children, className = '' }: Props) {
  return (
    <div className={`sky-dusk relative overflow-hidden rounded-card p-6 sm:p-10 ${className}`}>
      <span
        aria-hidden
        className="moon moon-1 absolute -right-16 -bottom-40 size-[22rem] max-lg:hidden"
      />
      <div className="relative max-w-xl">
        {heading && <h2 className="font-letter text-2xl">{heading}</h2>}
        {text && <p className="mt-2">{text}</p>}
        {children}
      </div>
    </div>
  );
}

type OfferProps = { heading: string; text: string; children: ReactNode };

/** A `SkyBox` as a landmark, with its children as a row of buttons. */
export function SkyOffer({ heading, text, children }: OfferProps) {
  return (
    <aside aria-label={heading}>
      <SkyBox heading={heading} text={text}>
        <div className="mt-5 flex flex-wrap gap-3">{children}</div>
      </SkyBox>
    </aside>
  );
}
