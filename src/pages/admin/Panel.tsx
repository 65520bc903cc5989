/*
 * Holds the small building blocks that the administrator's screens share: the screen's header,
 * titled sections, a muted line for empty lists and coloured tags. They keep no state and only lay
 * out what they are given.
 */
import type { ReactNode } from 'react';

type Props = {
  /**
   * Also names the section for screen readers. Without it the whole head is left out, so `lead`
   * and `aside` appear only together with a title.
   */
  title?: string;
  lead?: ReactNode;
  /** Stands at the end of the title's line. */
  aside?: ReactNode;
  children: ReactNode;
};

/** A section of an administrator's screen, under a hairline. */
export function Panel({ title, lead, aside, children }: Props) {
  return (
    <section aria-label={title} className="mt-9 space-y-6 border-t border-line pt-9">
      {title && (
        <div className="flex flex-wrap items-center justify-between gap-x-6 gap-y-3">
          <div>
            <h2 className="font-letter text-xl">{title}</h2>
            {lead && <p className="mt-1 text-sm text-ink-soft">{lead}</p>}
          </div>
          {aside}
        </div>
      )}
      {children}
    </section>
  );
}

export function ScreenHeader(props: { title: string; lead: string; children: ReactNode }) {
  return (
    <div className="flex flex-wrap items-end justify-between gap-x-6 gap-y-4">
      <div>
        <h1 className="font-letter text-3xl">{props.title}</h1>
        <p className="mt-2 text-ink-soft">{props.lead}</p>
      </div>
      {props.children}
    </div>
  );
}

export const Nothing = ({ children }: { children: ReactNode }) => (
  <p className="text-ink-soft wrap-anywhere">{children}</p>
);

/**
 * The keys are also the values that `Tag` accepts as `tone`, so a new entry here is enough to
 * allow another one.
 */
const tones = {
  good: 'bg-dew',
  bad: 'bg-mist text-berry',
  plain: 'bg-mist',
  marked: 'bg-moon-pale',
};

export const Tag = (props: { tone?: keyof typeof tones; children: ReactNode }) => (
  <span
    className={`shrink-0 rounded-full px-2.5 py-0.5 font-sans text-xs font-medium ${tones[props.tone ?? 'plain']}`}
  >
    {props.children}
  </span>
);
