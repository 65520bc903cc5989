import { useEffect, useEffectEvent, useState } from 'react';

/** Starts a live query and returns the function that stops it. */
type Subscribe<Data> = (
  key: string,
  onData: (data: Data) => void,
  onError: (error: Error) => void,
) => () => void;

type Snapshot<Data> = { key?: string; data?: Data; error?: Error };

/**
 * The latest result of a live query; `data` is undefined until the first one arrives. The query
 * runs while there is a `key` (usually the uid), and results for an earlier key are never returned.
 */
export function useLive<Data>(key: string | undefined, subscribe: Subscribe<Data>) {
  const [snapshot, setSnapshot] = useState<Snapshot<Data>>({});
  const start = useEffectEvent(subscribe);

  useEffect(() => {
    if (!key) return;
    return start(
      key,
      (data) => setSnapshot({ key, data }),
      (error) => setSnapshot((last) => ({ ...(last.key === key && last), key, error })),
    );
  }, [key]);

  const { data, error }: Snapshot<Data> = snapshot.key === key ? snapshot : {};
  return {
    data,
    error,
    /** Shows other data until the query's next result, as for an optimistic update. */
    setData: (next: Data) => setSnapshot({ key, data: next }),
  };
}
