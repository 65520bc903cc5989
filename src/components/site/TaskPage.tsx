import type { ReactNode, Ref } from 'react';
import { MAIN_CONTENT_ID } from '../../utils/browser/mainContent.ts';
import { LogoLink } from './LogoLink.tsx';
import { MoonCard } from './MoonCard.tsx';

type Props = {
  /** A line above the title. */
  eyebrow?: string;
  title: string;
  lead?: ReactNode;
  /** Lets the caller focus the title when the card's step changes. */
  titleRef?: Ref<HTMLHeadingElement>;
  busy?: boolean;
  /** Phase of the moon behind the card; almost full by default. */
  daysAway?: number;
  /** For cards that hold a message. */
  wide?: boolean;
  /** False when the surrounding layout already shows one. */
  logo?: boolean;
  /** Shown at the top, beside the logo. */
  aside?: ReactNode;
  /** Set on pages outside the public layout, which has a main landmark already. */
  ownMain?: boolean;
  /** Shown below the card, such as a link to another form. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A page for one task: logging in, a new password, a message to send. */
export function TaskPage({
  eyebrow,
  title,
  lead,
  titleRef,
  busy,
  daysAway,
  wide,
  logo = true,
  aside,
  ownMain,
  footer,
  children,
}: Props) {
  const Main = ownMain ? 'main' : 'div';
  return (
    <div className="sky-dusk relative min-h-dvh overflow-clip">
      <header className="@container relative z-1">
        <div className="mx-auto flex h-18 max-w-6xl items-center gap-3 px-gutter">
          {logo && <LogoLink />}
          {aside && <div className="ml-auto text-right @max-[22rem]:text-xs">{aside}</div>}
        </div>
      </header>
      <Main
        id={ownMain ? MAIN_CONTENT_ID : undefined}
        className={`relative mx-auto box-content px-gutter pb-16 pt-12 sm:pt-16 ${wide ? 'max-w-xl' : 'max-w-md'}`}
      >
        <div className="text-center wrap-anywhere">
          {eyebrow && <p className="mb-2 text-sm font-semibold">{eyebrow}</p>}
          <h1 ref={titleRef} tabIndex={-1} className="font-letter text-3xl">
            {title}
          </h1>
          {lead && <p className="mt-2">{lead}</p>}
        </div>
        <MoonCard daysAway={daysAway} wide={wide} busy={busy}>
          {children}
        </MoonCard>
        {footer && <div className="mt-5 text-center">{footer}</div>}
      </Main>
    </div>
  );
}
