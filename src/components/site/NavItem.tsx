import type { LucideIcon } from 'lucide-react';
import { Link } from 'react-router';

/** A header entry: a router link (`to`), a plain link (`href`), or else a button. */
export type NavEntry = {
  label: string;
  to?: string;
  href?: string;
  onSelect?: () => void;
  icon?: LucideIcon;
  current?: boolean;
};

type Props = { entry: NavEntry; className: string; onChoose?: () => void };

export function NavItem({ entry, className, onChoose }: Props) {
  const { label, to, href, icon: Icon, current, onSelect } = entry;
  const props = {
    className,
    'aria-current': current ? ('page' as const) : undefined,
    onClick() {
      onChoose?.();
      onSelect?.();
    },
    children: (
      <>
        {Icon && <Icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />}
        {label}
      </>
    ),
  };
  if (to) return <Link to={to} {...props} />;
  if (href) return <a href={href} {...props} />;
  return <button type="button" {...props} />;
}
