import type { Unsubscribe } from 'firebase/firestore';

const pause = 10_000;

/**
 * Runs a live query until it is stopped. The SDK reconnects by itself, but gives up on a query that
 * the server refused, even if it was only busy. So `listen` calls `again` on an error.
 */
export function keepListening(listen: (again: () => void) => Unsubscribe): Unsubscribe {
  let timer: ReturnType<typeof setTimeout>;
  let stop = () => {};
  const start = () => {
    stop = listen(() => {
      timer = setTimeout(start, pause);
    });
  };
  start();
  return () => {
    clearTimeout(timer);
    stop();
  };
}
