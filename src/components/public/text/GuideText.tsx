/*
 * Turns guide text into React elements in two passes, first blocks, then the pieces inside a line.
 * GuideText splits the text with readGuideMarkup, renders a paragraph through InlineText and hands
 * a list to MarkedList together with a render callback, so that the chosen syntax and link
 * component reach list items too. InlineText maps the strings and tokens of readInline to
 * elements; plain and bold text pass through WithLanguages, while link labels and marks are output
 * as they are. Nothing here holds state.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { SiteLink } from '../../site/SiteLink.tsx';
import { TEXT_LINK_CLASS } from '../../ui/styles.ts';
import { WithLanguages } from './ForeignPhrases.tsx';
import { readGuideMarkup } from './guideMarkup.ts';
import { type InlineSyntax, readInline } from './inlineMarkup.ts';

export type TextLinkProps = { to: string; children: string };

/** A link in running text; its padding enlarges the touch area without moving the line. */
export const TextLink = (link: ComponentProps<typeof SiteLink>) => (
  <SiteLink {...link} className={`py-1 ${TEXT_LINK_CLASS}`} />
);

type InlineProps = { text: string; syntax?: InlineSyntax; link?: ComponentType<TextLinkProps> };

/** Renders one line of markup. */
export function InlineText({ text, syntax, link: Link = TextLink }: InlineProps) {
  // Empty text gives no pieces and renders nothing. "Try **this**" gives 'Try ' and a bold piece,
  // so one run of plain text and one strong element.
  return readInline(text, syntax).map((piece, index) => {
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a line are never reordered
    if (typeof piece === 'string') return <WithLanguages key={index} text={piece} />;
    if ('bold' in piece)
      return (
        <strong key={piece.bold}>
          <WithLanguages text={piece.bold} />
        </strong>
      );
    if ('to' in piece)
      return (
        <Link key={piece.label + piece.to} to={piece.to}>
          {piece.label}
        </Link>
      );
    // Only a marked piece is left here. It begins with the mark itself, and ✅ is the only other
    // one the blog syntax accepts, so a single test settles the color.
    const color = piece.marked.startsWith('❌') ? 'text-berry' : 'text-pine';
    return (
      <span key={piece.marked} className={color}>
        {piece.marked}
      </span>
    );
  });
}

/** Renders guide markup: paragraphs and lists. */
export function GuideText({
  text,
  className = '',
  ...inline
}: InlineProps & { className?: string }) {
  const render = (line: string) => <InlineText text={line} {...inline} />;
  return (
    <div className={`max-w-prose space-y-4 ${className}`}>
      {readGuideMarkup(text).map(({ kind, lines }) => {
        // A paragraph arrives as one joined line, so here the key is also its full text; for a
        // list the joined lines serve only as a key.
        const key = lines.join('\n');
        if (kind === 'paragraph') return <p key={key}>{render(key)}</p>;
        return <MarkedList key={key} lines={lines} numbered={kind === 'steps'} render={render} />;
      })}
    </div>
  );
}

type ListProps = {
  lines: string[];
  numbered?: boolean;
  bullet?: string;
  render?: (line: string) => ReactNode;
};

/** A bulleted or numbered list; by default its lines are in guide markup. */
export function MarkedList({
  lines,
  numbered,
  bullet = '•',
  render = (line) => <InlineText text={line} />,
}: ListProps) {
  // Numbers are counted from the position, not taken from the markup: "1. First" and "3. Third"
  // are shown as 1. and 2.
  const List = numbered ? 'ol' : 'ul';
  return (
    <List className="space-y-2.5">
      {lines.map((line, index) => (
        <li key={line} className="flex items-baseline gap-3">
          {numbered ? (
            <b className="shrink-0 font-letter font-normal">{index + 1}.</b>
          ) : (
            <span aria-hidden>{bullet}</span>
          )}
          <div className="min-w-0">{render(line)}</div>
        </li>
      ))}
    </List>
  );
}
