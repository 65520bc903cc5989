import type { ReactNode } from 'react';

type Props = { id?: string; heading: string; intro?: string; children: ReactNode };

/** A section of a page; on wide screens its heading sits to the left. */
export function Part({ id, heading, intro, children }: Props) {
  return (
    <section id={id} className="grid gap-x-14 gap-y-6 lg:grid-cols-[1fr_1.7fr]">
      <div className="self-start lg:sticky lg:top-24">
        <h2 className="font-letter text-2xl">{heading}</h2>
        {intro && <p className="mt-3 max-w-prose text-ink-soft">{intro}</p>}
      </div>
      <div className="min-w-0">{children}</div>
    </section>
  );
}
