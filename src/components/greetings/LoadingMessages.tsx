import { useElapsed } from '../../hooks/useElapsed.ts';

/** Takes the place of the user's messages until they have loaded. */
export function LoadingMessages() {
  const isSlow = useElapsed(10_000);
  return (
    <p role="status" className="text-ink-soft">
      {isSlow
        ? 'This takes longer than usual. Your messages will show up once you are online.'
        : 'Loading your messages…'}
    </p>
  );
}
