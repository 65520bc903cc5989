const phases = ['moon-30', 'moon-14', 'moon-1', 'moon-today'];

/** Three or four steps side by side, under a moon that is full at the last. */
export function MoonSteps({ steps }: { steps: { title: string; text: string }[] }) {
  const columns = steps.length > 3 ? 'md:grid-cols-2 lg:grid-cols-4' : 'md:grid-cols-3';
  return (
    <ol className={`mt-10 grid gap-x-14 gap-y-10 ${columns}`}>
      {steps.map(({ title, text }, index) => (
        <li key={title} className="max-md:flex max-md:gap-5">
          <span
            aria-hidden
            className={`moon size-14 md:size-16 ${phases.at(index - steps.length)}`}
          />
          <div>
            <h3 className="font-letter text-xl md:mt-5">{title}</h3>
            <p className="mt-2 text-pretty text-ink-soft">{text}</p>
          </div>
        </li>
      ))}
    </ol>
  );
}
