import { ArrowRight } from 'lucide-react';
import { SessionLink } from '../../components/signup/SessionLink.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';

type Props = { to: string; label: string; onClick: () => void };

const arrow = <ArrowRight className="size-5" strokeWidth={1.75} aria-hidden />;

/** The blog's call to action; signed-in visitors get a link to their dashboard. */
export function ArrowButton({ label, ...link }: Props) {
  return (
    <SessionLink
      {...link}
      signedInLabel={<>Open dashboard{arrow}</>}
      className={PRIMARY_BUTTON_CLASS}
    >
      {label}
      {arrow}
    </SessionLink>
  );
}
