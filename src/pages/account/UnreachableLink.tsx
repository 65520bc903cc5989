import { Message } from '../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';

/** Shown when an e-mail link couldn't be checked because the connection failed. */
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
