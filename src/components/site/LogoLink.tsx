import { Link } from 'react-router';
import { LogoIcon } from './LogoIcon.tsx';

export function LogoLink({ to = '/' }: { to?: string }) {
  return (
    <Link
      to={to}
      className="inline-flex min-h-11 shrink-0 items-center gap-2.5 font-letter text-xl"
    >
      <LogoIcon size={28} />
      Tivalune
    </Link>
  );
}
