import type { ComponentProps } from 'react';

/** The almost full moon of the evening before. */
export function LogoIcon({ size = 24, ...props }: { size?: number } & ComponentProps<'span'>) {
  return (
    <span {...props} aria-hidden style={{ width: size, height: size }} className="moon moon-mark" />
  );
}
