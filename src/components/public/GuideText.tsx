/*
 * Turns guide markup into React elements. `GuideText` renders each block from `readGuideMarkup` as
 * a paragraph or list and gives the text of each paragraph or list item to `InlineText`, which
 * renders the plain, bold and link pieces.
 */
import { SiteLink } from '../site/SiteLink.tsx';
import { TEXT_LINK_CLASS } from '../ui/styles.ts';
import { readGuideMarkup, readInline } from './guideMarkup.ts';

/** Renders one line of guide markup. */
export function InlineText({ text }: { text: string }) {
  return readInline(text).map((piece) => {
    // Strings have to be handled first, because the `in` operator throws on them.
    if (typeof piece === 'string') return piece;
    if ('bold' in piece) return <strong key={piece.bold}>{piece.bold}</strong>;
    return (
      <SiteLink key={piece.to} to={piece.to} className={TEXT_LINK_CLASS}>
        {piece.label}
      </SiteLink>
    );
  });
}

/** Renders guide markup: paragraphs and lists. */
export function GuideText({ text, className = '' }: { text: string; className?: string }) {
  return (
    <div className={`max-w-prose space-y-4 ${className}`}>
      {readGuideMarkup(text).map(({ kind, lines }) => {
        // Identifies the block for React and, for a paragraph, is also its whole text.
        const key = lines.join('\n');
        if (kind === 'paragraph') {
          return (
            <p key={key}>
              <InlineText text={key} />
            </p>
          );
        }
        // The items are flex containers and so lose the browser's list markers; numbers and
        // bullets are therefore rendered by hand, with index 0 shown as "1.".
        const List = kind === 'steps' ? 'ol' : 'ul';
        return (
          <List key={key} className="space-y-2.5">
            {lines.map((line, index) => (
              <li key={line} className="flex gap-3">
                {kind === 'steps' ? (
                  <b className="shrink-0 font-letter font-normal">{index + 1}.</b>
                ) : (
                  <span aria-hidden>•</span>
                )}
                <span>
                  <InlineText text={line} />
                </span>
              </li>
            ))}
          </List>
        );
      })}
    </div>
  );
}
