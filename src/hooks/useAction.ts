import { useRef, useState } from 'react';
import { plainError } from '../utils/cloud/plainError.ts';

type Texts<Result> = {
  /** First sentence of the error message, saying what failed. */
  failed?: string;
  /** The notice shown after success. */
  done?: string | ((result: Result) => string);
};

const idle = { busy: false, error: '', notice: '' };

/** Runs an async action, one call at a time, and tracks `busy` and its error or success message. */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  { failed, done = '' }: Texts<Result> = {},
) {
  const [state, setState] = useState(idle);
  const running = useRef(false);

  /** Returns whether the action succeeded. */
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
