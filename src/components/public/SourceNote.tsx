import { Fragment } from 'react';
import { TextLink } from './text/GuideText.tsx';

type Props = {
  /** Says where the facts come from, without closing punctuation. */
  lead: string;
  sources?: string[];
  /** Whether the facts are about several products. */
  several?: boolean;
};

/** The small print under a table of other products' facts. */
export function SourceNote({ lead, sources = [], several }: Props) {
  return (
    <p className="mt-5 max-w-prose text-sm text-ink-soft">
      {lead}
      {sources.map((url, index) => (
        <Fragment key={url}>
          {index === 0 ? ': ' : ', '}
          <TextLink to={url} rel="noopener noreferrer nofollow">
            {new URL(url).hostname.replace(/^www\./, '')}
          </TextLink>
        </Fragment>
      ))}
      . "Not listed" means their pages don't mention it. Features change, so check their{' '}
      {several ? 'sites' : 'site'} too.
    </p>
  );
}
