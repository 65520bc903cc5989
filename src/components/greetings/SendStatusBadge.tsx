/*
 * Shows a message's delivery status as a small pill, or nothing if it has none. One of two
 * functions works out the status, which then selects both the wording and the colours.
 */
import {
  type DeliveredGreeting,
  emailSendStatus,
  greetingSendStatus,
  SEND_STATUSES,
  type SendStatus,
} from '../../utils/greetings/sendStatus.ts';

/**
 * Shared by four states, so that a coloured border sets apart `opened` and `failed`.
 */
const quiet = 'border-transparent bg-mist text-ink';
/**
 * Keyed by the full `SendStatus` type, so a new status without a look is a type error.
 */
const looks: Record<SendStatus, string> = {
  queued: quiet,
  sent: quiet,
  delivered: quiet,
  marked: quiet,
  notSent: 'border-line text-ink-soft',
  opened: 'border-pine text-pine',
  failed: 'border-berry text-berry',
};

type Props = {
  greeting: DeliveredGreeting;
  /** Also shows a badge for messages that were never e-mailed. */
  all?: boolean;
  className?: string;
};

/** A message's delivery status. */
export function SendStatusBadge({ greeting, all = false, className = '' }: Props) {
  const status = all ? greetingSendStatus(greeting) : emailSendStatus(greeting);
  if (!status) return null;
  const { label, title } = SEND_STATUSES[status];
  return (
    <span
      data-status={status}
      title={title}
      className={`inline-block rounded-full border px-2.5 py-0.5 text-xs font-medium ${looks[status]} ${className}`}
    >
      {label}
    </span>
  );
}
