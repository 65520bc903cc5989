/*
 * Turns an InfoContent object into a finished page. The hero goes to PageFrame in reshaped form,
 * and the body of the frame holds the optional JSON-LD, then the caller's children, then the
 * content's blocks in array order. Block chooses the markup by a block's kind, and the running
 * text of blocks goes through Prose, so it shares one syntax and one rule for links. Nothing here
 * keeps state: what appears depends on the props alone.
 */
import type { ReactNode } from 'react';
import { JsonLd } from '../../components/head/JsonLd.tsx';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { LinkSection } from '../../components/public/links/PageLinks.tsx';
import { MoonEmoji } from '../../components/public/moons/MoonEmoji.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import {
  GuideText,
  TextLink,
  type TextLinkProps,
} from '../../components/public/text/GuideText.tsx';
import { Message } from '../../components/ui/Message.tsx';
import type { InfoBlock, InfoContent } from '../../content/info/page.ts';
import { Actions, ClosingOffer } from './Actions.tsx';

type Props = {
  content: InfoContent;
  onHeroAction?: (destination: string) => void;
  /** The page's own block, shown before those of its content. */
  children?: ReactNode;
};

/** The frame of the information pages and guides. */
export function InfoPage({ content, onHeroAction, children }: Props) {
  // Content that leaves out related hands false to PageFrame, so a page has to ask for it.
  const { head, bodySchema, blocks, related = false } = content;
  // These four need markup or a new shape, so they are taken out by name. What stays in words is
  // spread into the hero as it is, so another plain field of content.hero reaches PageFrame
  // without a change here.
  const { emoji, crumb, action, note, ...words } = content.hero;
  // The single crumb becomes a list of one, or undefined when the content has none. The action and
  // the note are each left out when missing.
  const hero = {
    ...words,
    crumbs: crumb ? [{ label: crumb }] : undefined,
    aside: <HeroMoon emoji={emoji} />,
    children: (
      <>
        {action && <Actions actions={[action]} onFollow={onHeroAction} className="mt-6" />}
        {note && <p className="mt-3 text-sm">{note}</p>}
      </>
    ),
  };
  return (
    <PageFrame head={head} hero={hero} related={related}>
      {bodySchema && <JsonLd schema={bodySchema} />}
      {children}
      {blocks.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page's blocks never change order
        <Block key={index} block={block} />
      ))}
    </PageFrame>
  );
}

/**
 * Decoration only: it is hidden from screen readers, and from everyone below the md width.
 */
function HeroMoon({ emoji }: { emoji: string }) {
  return (
    <div aria-hidden className="moon moon-1 mt-8 max-md:hidden md:size-56 lg:size-72">
      <MoonEmoji emoji={emoji} place="alone" />
    </div>
  );
}

/**
 * Paths under /files/ are downloads: "/files/list.pdf" gives true, while "/templates" gives
 * undefined rather than false, as if the prop were not passed. It stands after the spread, so it
 * wins over a download value in the link's own props.
 */
const ProseLink = (link: TextLinkProps) => (
  <TextLink {...link} download={link.to.startsWith('/files/') || undefined} />
);

/**
 * The syntax and link props follow the spread, so a caller can set only the text and the class.
 */
const Prose = (props: { text: string; className?: string }) => (
  <GuideText {...props} syntax="info" link={ProseLink} />
);

/**
 * The kind narrows the type, so each case can read just the fields of its own kind. Titles and
 * headings serve as React keys inside a block, so they must differ from their siblings.
 */
function Block({ block }: { block: InfoBlock }) {
  switch (block.kind) {
    case 'steps':
      return <Steps {...block} />;
    case 'pair':
      return (
        <div className="grid gap-6 sm:grid-cols-2">
          {block.items.map(({ title, text }) => (
            <section key={title} className="sky-dew rounded-card p-6 sm:p-8">
              <h2 className="font-letter text-2xl">{title}</h2>
              <Prose text={text} className="mt-2" />
            </section>
          ))}
        </div>
      );
    case 'questions':
      return <FaqSection heading={block.heading} entries={block.faqs} open={block.open} />;
    // LinkSection takes tuples, so the order matters: the target first, then the label.
    case 'links':
      return (
        <LinkSection
          heading={block.heading}
          links={block.links.map(({ to, label }) => [to, label])}
        />
      );
    case 'offer':
      return <ClosingOffer {...block} />;
    case 'actions':
      return <Actions actions={block.actions} />;
    // A kind without a case of its own ends up here and is drawn as a headed text, with optional
    // subsections from more and optional actions below them.
    default:
      return (
        <Part heading={block.heading}>
          <Prose text={block.text} />
          {block.more?.map(([heading, text]) => (
            <section key={heading} className="mt-8">
              <h3 className="font-letter text-lg">{heading}</h3>
              <Prose text={text} className="mt-2" />
            </section>
          ))}
          {block.actions && <Actions actions={block.actions} className="mt-8" />}
        </Part>
      );
  }
}

/** Steps without a heading of their own are the page's sections. */
function Steps({ heading, steps, numbers }: Extract<InfoBlock, { kind: 'steps' }>) {
  // Under a heading the step titles go one level down to h3. Without one they are h2, so the
  // page's outline has no gap.
  const Title = heading ? 'h3' : 'h2';
  // Steps under a heading stack title and text in one column. Steps that stand as sections put
  // them side by side from the lg width on.
  const layout = heading ? 'gap-y-2 py-5' : 'gap-x-14 gap-y-3 py-7 lg:grid-cols-[1fr_1.7fr]';
  // The visible numbers are hidden from screen readers because the ordered list already conveys
  // the position. With 'padded' the first step shows "01", with another truthy value "1", and the
  // tenth shows "10" either way.
  const list = (
    <ol className="divide-y divide-line">
      {steps.map(({ title, text, tip }, index) => (
        <li key={title} className={`grid items-start first:pt-0 last:pb-0 ${layout}`}>
          <div className="flex items-center gap-4 font-letter">
            {numbers && (
              <span
                aria-hidden
                className="grid size-11 shrink-0 place-items-center rounded-full bg-moon text-lg"
              >
                {String(index + 1).padStart(numbers === 'padded' ? 2 : 1, '0')}
              </span>
            )}
            <Title className="text-xl">{title}</Title>
          </div>
          <div className="max-w-prose">
            <Prose text={text} />
            <Message tone="note" className="mt-4">
              {tip}
            </Message>
          </div>
        </li>
      ))}
    </ol>
  );
  return heading ? <Part heading={heading}>{list}</Part> : list;
}
