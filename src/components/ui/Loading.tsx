/** The spinner: a moon that keeps filling. */
export function WaxingMoon({ className = 'size-16' }) {
  return <span aria-hidden className={`moon moon-7 animate-wax ${className}`} />;
}

/** Takes the place of content that is loading. */
export function Loading({ className, children }: { className: string; children: string }) {
  return (
    <div
      role="status"
      className={`grid place-content-center justify-items-center gap-4 ${className}`}
    >
      <WaxingMoon />
      <p className="text-ink-soft">{children}</p>
    </div>
  );
}
