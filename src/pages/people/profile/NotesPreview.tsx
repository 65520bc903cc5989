/*
 * Turns the pieces parsed by notesMarkup into React elements, as inline text for a list row or as
 * full blocks for the preview. Text reaches the page as React children, not as HTML, so a typed
 * "<b>" shows up literally.
 */
import { createElement, Fragment, type ReactNode } from 'react';
import { type Inline, readInline, readNotes } from './notesMarkup.ts';

/**
 * Calls itself for nested pieces, such as bold text within a link. The kinds strong and em double
 * as tag names. Children are spread as arguments because an array would need keys.
 */
function draw(piece: Inline): ReactNode {
  if (typeof piece === 'string') return piece;
  if (piece.kind === 'code') return createElement('code', null, piece.text);
  const children = piece.children.map(draw);
  if (piece.kind !== 'link') return createElement(piece.kind, null, ...children);
  const link = { href: piece.to, target: '_blank', rel: 'noreferrer' };
  return createElement('a', { ...link, className: 'text-pine underline' }, ...children);
}

/** Notes as running text with their inline markup, for a row of the list. */
export const InlineNotes = ({ text }: { text: string }) =>
  createElement(Fragment, null, ...readInline(text).map(draw));

/** Renders the notes' markup: each block's list, then its other lines. */
export function NotesPreview({ text }: { text: string }) {
  // Bullets are put in without `draw`, so their inline markup stays visible as typed.
  const blocks = readNotes(text || 'No notes yet. Switch to Edit to add notes.').map(
    ({ bullets, lines }) =>
      createElement(
        'div',
        { className: 'space-y-2' },
        bullets.length > 0 &&
          createElement(
            'ul',
            { className: 'list-disc pl-5' },
            ...bullets.map((bullet) => createElement('li', null, bullet)),
          ),
        lines.length > 0 &&
          createElement(
            'p',
            { className: 'whitespace-pre-line' },
            ...readInline(lines.join('\n')).map(draw),
          ),
      ),
  );
  const look = 'min-h-32 space-y-3 rounded-control bg-mist px-4 py-3 wrap-anywhere';
  return createElement('div', { className: look }, ...blocks);
}
