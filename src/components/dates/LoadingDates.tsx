/** Placeholder while the dates load. */
export function LoadingDates() {
  return (
    <div role="status" className="grid min-h-80 place-content-center justify-items-center">
      <span aria-hidden className="moon moon-7 size-16 animate-wax" />
      <p className="mt-4 text-ink-soft">Loading your dates</p>
    </div>
  );
}
