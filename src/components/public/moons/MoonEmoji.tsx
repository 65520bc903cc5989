/** A page's emoji in its moon, on white because yellow ones would vanish on the moon itself. */
export function MoonEmoji({ emoji }: { emoji?: string }) {
  if (!emoji) return null;
  return (
    <span
      aria-hidden
      className="mx-auto mb-1 grid size-12 place-items-center rounded-full bg-white text-xl lg:size-14 lg:text-2xl"
    >
      {emoji}
    </span>
  );
}
