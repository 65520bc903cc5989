import type { ReactNode, Ref } from 'react';
import { LogoLink } from './LogoLink.tsx';
import { MAIN_CONTENT_ID } from './mainContent.ts';

type Props = {
  title: string;
  lead?: ReactNode;
  /** For scripts that move focus to the title when the card's step changes. */
  titleRef?: Ref<HTMLHeadingElement>;
  busy?: boolean;
  /** Set on pages outside the public layout, which has a main landmark already. */
  ownMain?: boolean;
  /** Stands under the card, such as the way to another form. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A page for one task: logging in, a new password, a confirmed address. */
export function AuthCard({ title, lead, titleRef, busy, ownMain, footer, children }: Props) {
  const Main = ownMain ? 'main' : 'div';
  return (
    <div className="sky-dusk relative min-h-dvh overflow-hidden">
      <header className="relative z-1 mx-auto flex h-18 max-w-6xl items-center px-gutter">
        <LogoLink />
      </header>
      <span
        aria-hidden
        className="moon moon-1 absolute left-1/2 top-24 size-[30rem] -translate-x-1/2 sm:top-16 sm:size-[44rem]"
      />
      <Main
        id={ownMain ? MAIN_CONTENT_ID : undefined}
        className="relative mx-auto box-content max-w-md px-gutter pb-16 pt-12 sm:pt-16"
      >
        <div className="text-center">
          <h1 ref={titleRef} tabIndex={-1} className="font-letter text-3xl">
            {title}
          </h1>
          {lead && <p className="mt-2">{lead}</p>}
        </div>
        <section aria-busy={busy} className="paper mt-7 rounded-card p-6 shadow-letter sm:p-9">
          {children}
        </section>
        {footer && <div className="mt-5 text-center">{footer}</div>}
      </Main>
    </div>
  );
}
