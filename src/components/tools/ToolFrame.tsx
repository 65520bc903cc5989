import type { ReactNode } from 'react';
import type { OccasionKey } from '#rules/occasionOptions.ts';
import type { FaqEntry } from '../head/schemas.ts';
import { type FaqOpen, FaqSection } from '../public/FaqList.tsx';
import { type Head, headOf } from '../public/headOf.ts';
import type { Crumb } from '../public/links/Breadcrumbs.tsx';
import { RelatedPages } from '../public/links/PageLinks.tsx';
import { PageFrame } from '../public/PageFrame.tsx';
import { PageOccasionContext } from '../site/SiteLink.tsx';
import { MoreTools, type ToolLinks } from './MoreTools.tsx';

/** The fixed texts of a tool's page. */
export type Tool = {
  path: string;
  /** What the tool is for, if the greeting generator has that occasion. */
  occasion?: OccasionKey;
  head: Head;
  crumbs: Crumb[];
  eyebrow?: string;
  title: string;
  /** By default only long titles are small. */
  smallTitle?: boolean;
  lead: string;
  faq: FaqEntry[];
  faqHeading?: string;
  faqOpen?: FaqOpen;
  more?: ToolLinks;
  /** Leaves out "You might also like". */
  related?: false;
};

type Props = {
  tool: Tool;
  /** A band above the breadcrumbs. */
  strip?: ReactNode;
  /** The tool's controls, under the lead. */
  fields?: ReactNode;
  moon?: ReactNode;
  /** As in `PageFrame`. */
  pending?: boolean;
  /** The blocks between the hero and the questions. */
  children?: ReactNode;
  afterFaq?: ReactNode;
  beforeRelated?: ReactNode;
  /** The page's last block. */
  last?: ReactNode;
};

/** The page around a tool: head tags, hero, the tool's own blocks, questions and links. */
export function ToolFrame(props: Props) {
  const { tool, strip, fields, moon, pending, children, afterFaq, beforeRelated, last } = props;
  const { crumbs, eyebrow, title, lead, faq, faqHeading, faqOpen, more, related = true } = tool;
  const controls = fields && <div className="mt-7">{fields}</div>;
  // A large title of three lines would push the controls off the first screen.
  const smallTitle = tool.smallTitle ?? title.length > 23;
  return (
    <PageOccasionContext value={tool.occasion}>
      <PageFrame
        head={headOf(tool)}
        hero={{ crumbs, eyebrow, title, smallTitle, lead, strip, aside: moon, children: controls }}
        related={false}
        pending={pending}
      >
        {children}
        <FaqSection heading={faqHeading} entries={faq} open={faqOpen} />
        {afterFaq}
        {more && <MoreTools {...more} />}
        {beforeRelated}
        {related && <RelatedPages />}
        {last}
      </PageFrame>
    </PageOccasionContext>
  );
}
