import type { ComponentProps } from 'react';

/** The logo: an almost full moon, as on the evening before a date. */
export function LogoIcon({ size = 24, ...props }: { size?: number } & ComponentProps<'span'>) {
  return (
    <span {...props} aria-hidden style={{ width: size, height: size }} className="moon moon-mark" />
  );
}
