import { MoonEmoji } from './MoonEmoji.tsx';

type Props = { count: number; label?: string; emoji?: string };

/** A hero's moon with the page's number. Phones get a small one, so that the content comes first. */
export function CountMoon({ count, label = 'messages to copy', emoji }: Props) {
  return (
    <>
      <div className="moon moon-1 max-md:hidden md:size-72 lg:size-[25rem]">
        <p className="text-center">
          <MoonEmoji emoji={emoji} />
          <span className="mb-1.5 block font-letter text-5xl">{count.toLocaleString('en-US')}</span>{' '}
          <span className="text-lg">{label}</span>
        </p>
      </div>
      <span aria-hidden className="moon moon-1 absolute top-0 -right-7 size-14 md:hidden" />
    </>
  );
}
