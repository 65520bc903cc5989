/*
 * Draws one collection as a list row that is a single link, with emoji, title, text and tags
 * inside. The grid class is exported with it so that lists of these rows share one layout.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Link } from 'react-router';
import { TAG_CLASS } from '../../../components/ui/styles.ts';

export const COLLECTION_GRID_CLASS = 'mt-6 grid gap-x-10 sm:grid-cols-2 lg:grid-cols-3';

/**
 * Children are excluded because the row builds its own. Other link props pass through, except that
 * the row's className comes after them and wins.
 */
type Props = Omit<ComponentProps<typeof Link>, 'children'> & {
  emoji: string;
  title: string;
  text: ReactNode;
  /**
   * Used as React keys, so they must be distinct. They are hidden from screen readers and on small
   * screens, and more than one tag pushes the "Browse" text onto its own line.
   */
  tags: string[];
};

/** A row that leads to a collection of messages. */
export function CollectionLink({ emoji, title, text, tags, ...link }: Props) {
  return (
    <li className="border-t border-line">
      <Link {...link} className="group flex h-full gap-4 py-4 sm:py-5">
        <span className="w-7 shrink-0 text-xl" aria-hidden>
          {emoji}
        </span>
        <div className="flex min-w-0 grow flex-col">
          <h3 className="font-letter text-lg underline-offset-4 group-hover:underline">{title}</h3>
          <p className="mt-1 text-sm text-ink-soft">{text}</p>
          <p
            className="mt-auto flex flex-wrap items-center gap-2 pt-3 text-xs max-sm:hidden"
            aria-hidden
          >
            {tags.map((tag) => (
              <span key={tag} className={TAG_CLASS}>
                {tag}
              </span>
            ))}
            <span className={`font-semibold text-pine ${tags.length > 1 ? 'basis-full' : ''}`}>
              Browse messages →
            </span>
          </p>
        </div>
      </Link>
    </li>
  );
}
