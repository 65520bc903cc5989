import { Fragment, type ReactNode } from 'react';
import { TextLink } from './text/GuideText.tsx';

type Props = {
  /** Whose details the table above holds. */
  about: string;
  /** Where they come from, such as "its own pages". */
  from: string;
  /** The month in which they were compared with those pages, if they were. */
  checked: string;
  /** One without sources is a kind of service rather than a product. */
  services: { name: string; sources?: string[] }[];
  linked?: boolean;
};

const names = new Intl.ListFormat('en-US');

/** The small print under a table of other services' facts. */
export function SourceNote({ about, from, checked, services, linked = true }: Props) {
  const several = services.length > 1;
  const kinds = services.filter(({ sources }) => !sources).map(({ name }) => name);
  if (kinds.length === services.length) {
    return <Note>Services of this kind differ, so check the one you choose. {unknown}</Note>;
  }
  const lead = checked
    ? `Details about ${about} come from ${from}, checked ${checked}`
    : `Details about ${about} can change, so check ${several ? 'their own sites' : 'its own site'}`;
  return (
    <Note>
      {lead}
      {linked && <Links urls={services.flatMap(({ sources = [] }) => sources)} />}.{' '}
      {kinds.length > 0 && `Kinds of service, not products: ${names.format(kinds)}. `}
      {checked
        ? `"Not listed" means their pages don't mention it. Features change, so check their ${several ? 'sites' : 'site'} too.`
        : unknown}
    </Note>
  );
}

const unknown = '"Not listed" means that we know of none.';

const Note = ({ children }: { children: ReactNode }) => (
  <p className="mt-5 max-w-prose text-sm text-ink-soft">{children}</p>
);

/** One link for each site. */
function Links({ urls }: { urls: string[] }) {
  const byHost = new Map(urls.map((url) => [new URL(url).hostname.replace(/^www\./, ''), url]));
  return [...byHost].map(([host, url], index) => (
    <Fragment key={host}>
      {index === 0 ? ': ' : ', '}
      <TextLink to={url} rel="noopener noreferrer nofollow">
        {host}
      </TextLink>
    </Fragment>
  ));
}
