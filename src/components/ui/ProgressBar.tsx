export type Progress = { done: number; total: number };

/** How far a long task is, as a bar and in numbers. */
export function ProgressBar({ label, done, total }: Progress & { label: string }) {
  return (
    <div className="flex w-full items-center gap-3 text-sm">
      <div
        role="progressbar"
        aria-label={label}
        aria-valuenow={done}
        aria-valuemax={total}
        className="h-2 grow overflow-hidden rounded-full bg-line"
      >
        <div className="h-full bg-pine" style={{ width: `${(100 * done) / total}%` }} />
      </div>
      <span className="tabular-nums">
        {done} of {total}
      </span>
    </div>
  );
}
