/** Progress through a few steps. Decorative: the steps' own headings and buttons say the same. */
export function StepBars({ done, total }: { done: number; total: number }) {
  const steps = Array.from({ length: total }, (_, index) => index + 1);
  return (
    <div aria-hidden className="flex gap-2">
      {steps.map((step) => (
        <span
          key={step}
          className={`h-1.5 flex-1 rounded-full transition-colors ${step <= done ? 'bg-pine' : 'bg-ink/15'}`}
        />
      ))}
    </div>
  );
}
