/*
 * Renders a titled section with a moon centred behind its text; the children, if there are any,
 * follow inside the same text box.
 */
import type { ReactNode } from 'react';

type Props = { heading?: 'h2' | 'h3'; title: string; text: ReactNode; children?: ReactNode };

/** An empty state, illustrated with a dark moon. */
export function EmptyBox({ heading: Heading = 'h2', title, text, children }: Props) {
  // The moon comes first and the text box is `relative`, so the text paints over it.
  return (
    <section className="sky-dusk relative grid min-h-80 place-items-center overflow-hidden rounded-card p-6 text-center">
      <span
        aria-hidden
        className="moon absolute left-1/2 top-1/2 size-80 -translate-1/2 sm:size-96"
      />
      <div className="relative max-w-80 wrap-anywhere">
        <Heading className="font-letter text-2xl">{title}</Heading>
        <p className="mx-auto mt-2 max-w-70">{text}</p>
        {children}
      </div>
    </section>
  );
}
