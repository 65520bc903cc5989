import { useLocation } from 'react-router';
import { SiteLink } from '../../site/SiteLink.tsx';
import { pagesRelatedTo } from './related.ts';

type Props = {
  links: readonly (readonly [path: string, label: string])[];
  /** Screen readers hear it before each label. */
  verb?: string;
};

/** Links to other pages, as many in a row as fit. */
export function PageLinks({ links, verb }: Props) {
  return (
    <ul className="grid grid-cols-[repeat(auto-fill,minmax(min(16rem,100%),1fr))] gap-x-8">
      {links.map(([path, label]) => (
        <li key={path + label} className="border-b border-line">
          <SiteLink
            to={path}
            className="flex min-h-13 items-center font-medium underline-offset-4 hover:underline"
          >
            {verb && <span className="sr-only">{verb} </span>}
            {label}
          </SiteLink>
        </li>
      ))}
    </ul>
  );
}

/** `PageLinks` under a heading, at the page's full width. */
export function LinkSection({ heading, ...links }: Props & { heading: string }) {
  return (
    <section>
      <h2 className="mb-4 font-letter text-2xl">{heading}</h2>
      <PageLinks {...links} />
    </section>
  );
}

/** The pages that have most in common with this one. */
export function RelatedPages() {
  const related = pagesRelatedTo(useLocation().pathname);
  return (
    <LinkSection
      heading="You might also like"
      verb="Open"
      links={related.map(({ to, label }) => [to, label])}
    />
  );
}
