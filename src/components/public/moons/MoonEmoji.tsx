const disc = 'mx-auto grid place-items-center rounded-full bg-white';

const looks = {
  page: `${disc} mb-1 size-12 text-xl lg:size-14 lg:text-2xl`,
  alone: `${disc} size-24 text-4xl lg:size-28 lg:text-[3.5rem]`,
  inline:
    'inline-block whitespace-nowrap [--line:drop-shadow(0_0_1px_white)] [filter:var(--line)_var(--line)_var(--line)]',
};

type Props = {
  emoji?: string;
  /** Above the words in a large moon, alone in one, or outlined at the size of the text. */
  place?: keyof typeof looks;
};

/** An emoji on the color of the moon. A yellow one would vanish there, so white surrounds it. */
export function MoonEmoji({ emoji, place = 'page' }: Props) {
  if (!emoji) return null;
  return (
    <span aria-hidden className={looks[place]}>
      {emoji}
    </span>
  );
}
