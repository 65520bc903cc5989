import type { LucideIcon } from 'lucide-react';
import { SiteLink } from './SiteLink.tsx';

/** An entry of a header or footer: a link, or a button when it has no `to`. */
export type NavEntry = {
  label: string;
  to?: string;
  onSelect?: () => void;
  icon?: LucideIcon;
  current?: boolean;
};

type Props = { entry: NavEntry; className: string; onChoose?: () => void };

export function NavItem({ entry, className, onChoose }: Props) {
  const { label, to, icon: Icon, current, onSelect } = entry;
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
  if (to) return <SiteLink to={to} {...props} />;
  return <button type="button" {...props} />;
}
