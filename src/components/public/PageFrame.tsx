import type { ReactNode } from 'react';
import { SEO } from '../head/SEO.tsx';
import type { HeadProps } from '../head/tags.ts';
import { Breadcrumbs, type Crumb } from './links/Breadcrumbs.tsx';
import { RelatedPages } from './links/PageLinks.tsx';

const skies = { dusk: 'sky-dusk', noon: 'sky-noon', dew: 'sky-dew', paper: 'paper' };

type HeroProps = {
  sky?: keyof typeof skies;
  /** The trail after "Home". Without it there are no breadcrumbs. */
  crumbs?: Crumb[];
  /** A line above the title. */
  eyebrow?: string;
  title: string;
  /** By default only titles that are long, or have a long word, are small. */
  smallTitle?: boolean;
  lead?: ReactNode;
  /** A band above the breadcrumbs. */
  strip?: ReactNode;
  /** Beside the text, or below it on phones: usually the page's moon. */
  aside?: ReactNode;
  /** Buttons or fields under the lead. */
  children?: ReactNode;
};

/** Shrinks on narrow phones, so that a long word fits. */
const largeTitle = 'text-4xl max-sm:text-[clamp(2.125rem,11.2vw,2.75rem)]';

/** The top of a public page. */
export function PageHero({
  sky = 'dew',
  crumbs,
  eyebrow,
  title,
  smallTitle = title.length > 36 || /\w{15}/.test(title),
  lead,
  strip,
  aside,
  children,
}: HeroProps) {
  return (
    <header className={`${skies[sky]} relative overflow-hidden`}>
      {strip}
      <div className="relative mx-auto grid w-full max-w-6xl grid-cols-1 items-center gap-x-10 gap-y-6 px-gutter pt-2 pb-8 sm:pt-4 sm:pb-12 md:grid-cols-[1fr_auto] lg:pb-16">
        <div className="relative z-1 min-w-0">
          {crumbs && <Breadcrumbs items={[{ label: 'Home', to: '/' }, ...crumbs]} />}
          <div className="mt-2 sm:mt-4 lg:mt-8">
            {eyebrow && <p className="mb-3 font-semibold">{eyebrow}</p>}
            <h1
              className={`font-letter sm:whitespace-pre-line ${smallTitle ? 'text-3xl' : largeTitle}`}
            >
              {title}
            </h1>
          </div>
          {lead && <p className="mt-3 max-w-[34rem] sm:mt-5 sm:text-lg">{lead}</p>}
          {children}
        </div>
        {aside}
      </div>
    </header>
  );
}

/** The column of blocks under the hero. */
export function PageBody({ pending, children }: Pick<FrameProps, 'pending' | 'children'>) {
  return (
    <div
      className={`mx-auto flex w-full max-w-6xl flex-col gap-section px-gutter pt-8 pb-section sm:pt-16 ${pending ? 'invisible noscript:visible' : ''}`}
    >
      {children}
    </div>
  );
}

type FrameProps = {
  head: HeadProps;
  hero: HeroProps;
  /** Whether the page ends with "You might also like". */
  related?: boolean;
  /** Hides the blocks while their layout is unknown, so that they aren't seen to move. */
  pending?: boolean;
  /** The page's blocks. */
  children: ReactNode;
};

/** A public page: head tags, hero, blocks and related pages. */
export function PageFrame({ head, hero, related = true, pending, children }: FrameProps) {
  return (
    <>
      <SEO {...head} />
      <PageHero {...hero} />
      <PageBody pending={pending}>
        {children}
        {related && <RelatedPages />}
      </PageBody>
    </>
  );
}
