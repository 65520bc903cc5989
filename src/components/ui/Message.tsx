/*
 * Renders a message box whose role, icon and colours are looked up by tone in a single table. The
 * props take their tone type from the table's keys, so a new entry there is at once a valid tone.
 */
import { Check, CircleAlert, Info, TriangleAlert } from 'lucide-react';
import type { ReactNode, Ref } from 'react';

/**
 * Screen readers announce `alert` at once and `status` when they are idle; `note` is no live
 * region.
 */
const tones = {
  error: { role: 'alert', Icon: CircleAlert, look: 'border-2 border-berry bg-white text-berry' },
  success: { role: 'status', Icon: Check, look: 'bg-dew text-ink' },
  warning: { role: 'status', Icon: TriangleAlert, look: 'bg-moon-pale text-ink' },
  note: { role: 'note', Icon: Info, look: 'bg-mist text-ink' },
};

type Props = {
  tone: keyof typeof tones;
  className?: string;
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
};

/** An error, success or info message; renders nothing when empty. */
export function Message({ tone, className = '', ref, children }: Props) {
  const { role, Icon, look } = tones[tone];
  // Any falsy child counts as empty, the number 0 too. No element is left then, so `ref` holds
  // none.
  if (!children) return null;
  return (
    <div
      ref={ref}
      role={role}
      className={`flex gap-3 rounded-control px-4 py-3 text-sm font-medium ${look} ${className}`}
    >
      <Icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
      <div className="min-w-0 flex-1 wrap-anywhere">{children}</div>
    </div>
  );
}
