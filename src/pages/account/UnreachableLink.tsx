import { Message } from '../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';

/** Without a connection nobody knows yet whether a mail's link still works. */
export function UnreachableLink({ onRetry }: { onRetry: () => void }) {
  return (
    <>
      <Message tone="error">Check your connection and try again.</Message>
      <button type="button" className={PRIMARY_BUTTON_CLASS} onClick={onRetry}>
        Try again
      </button>
    </>
  );
}
