import { useRef, useState } from 'react';
import { plainError } from '../utils/cloud/plainError.ts';

type Texts<Result> = {
  /** Begins the error's sentence: what did not happen. */
  failed?: string;
  /** Says that it worked. */
  done?: string | ((result: Result) => string);
};

const idle = { busy: false, error: '', notice: '' };

/** Runs what takes a while, once at a time, and keeps a plain sentence about how it ended. */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  { failed, done = '' }: Texts<Result> = {},
) {
  const [state, setState] = useState(idle);
  const running = useRef(false);

  /** Tells whether it worked. */
  async function run(...args: Args): Promise<boolean> {
    if (running.current) return false;
    running.current = true;
    setState({ ...idle, busy: true });
    try {
      const result = await action(...args);
      setState({ ...idle, notice: typeof done === 'string' ? done : done(result) });
      return true;
    } catch (error) {
      setState({ ...idle, error: plainError(error, { failed }) });
      return false;
    } finally {
      running.current = false;
    }
  }

  return { ...state, run, clear: () => setState((now) => ({ ...idle, busy: now.busy })) };
}
