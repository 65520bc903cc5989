import { Link } from 'react-router';
import { LogoIcon } from './LogoIcon.tsx';

export function LogoLink({ to = '/' }: { to?: string }) {
  return (
    <Link
      to={to}
      className="inline-flex min-h-11 shrink-0 items-center gap-2.5 font-letter text-xl"
    >
      <LogoIcon size={28} />
      {/* In a header without room for both, the moon stands alone. */}
      <span className="@max-[19.5rem]:sr-only">Tivalune</span>
    </Link>
  );
}
