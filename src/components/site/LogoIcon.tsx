/** The logo: an almost full moon, as on the evening before a date. */
export function LogoIcon({ size }: { size: number }) {
  return <span aria-hidden style={{ width: size, height: size }} className="moon moon-mark" />;
}
