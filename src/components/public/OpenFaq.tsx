import type { FaqEntry } from '../head/schemas.ts';

/** Questions whose answers are all visible, with nothing to expand. */
export function OpenFaq({ entries }: { entries: FaqEntry[] }) {
  return (
    <div className="border-t border-line">
      {entries.map(({ q, a }) => (
        <div key={q} className="border-b border-line py-5">
          <h3 data-faq-question className="font-letter text-lg">
            {q}
          </h3>
          <p className="mt-2 max-w-prose text-ink-soft">{a}</p>
        </div>
      ))}
    </div>
  );
}
