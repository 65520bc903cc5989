/*
 * Draws a titled settings section, passing attributes such as `id` and `ref` on to the element.
 */
import type { ComponentProps } from 'react';

export function Section({ title, children, ...section }: ComponentProps<'section'>) {
  return (
    <section {...section} className="grid gap-4 border-line py-8 not-first:border-t">
      <h2 className="font-letter text-2xl">{title}</h2>
      {children}
    </section>
  );
}
