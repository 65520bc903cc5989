/**
 * Turns a thrown value or an ended process into a `CrashEvent`, the part of a report that depends
 * on what went wrong. Messages and frame paths go through `scrub` before they enter an event or
 * its key.
 */
const EMAIL_PATTERN = /[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,}/gi;

/** Removes what could identify the user: their home folder and e-mail addresses. */
function scrub(text: string, homeDir: string): string {
  // An empty home folder or a bare `/` is skipped: replacing `/` would turn each slash in the text
  // into `~`.
  const homeless = homeDir.length > 1 ? text.replaceAll(homeDir, '~') : text;
  return homeless.replaceAll('file://', '').replace(EMAIL_PATTERN, '[email]');
}

/** Oldest first, as the reporting service expects. */
function stackFrames(stack: string, homeDir: string) {
  const frames = stack
    .split('\n')
    .slice(1)
    .flatMap((line) => {
      // `at save (/Users/ann/main.cjs:3:7)` gives the name, path, line and column. `at
      // node:internal/timers:1:2` has no parentheses, so its name stays `?`. Other lines, such as
      // the rest of a long message, yield no frame.
      const [, name = '?', path, lineno, colno] =
        /^\s+at (?:(.+?) \()?(.+):(\d+):(\d+)\)?$/.exec(line) ?? [];
      if (!path) return [];
      return {
        function: name,
        filename: scrub(path, homeDir),
        lineno: Number(lineno),
        colno: Number(colno),
        in_app: !/node_modules|^node:/.test(path),
      };
    });
  return frames.reverse();
}

/** Reports with the same `key` are sent once. */
export type CrashEvent = { key: string; tags: Record<string, string>; fields: object };

export function exceptionEvent(thrown: unknown, kind: string, homeDir: string): CrashEvent {
  // Code can throw anything: the string 'boom' becomes an Error with that message.
  const {
    name,
    message,
    stack = '',
  } = thrown instanceof Error ? thrown : new Error(String(thrown));
  const exception = {
    type: name || 'Error',
    value: scrub(message, homeDir),
    stacktrace: { frames: stackFrames(stack, homeDir) },
    mechanism: { type: kind, handled: false },
  };
  return {
    key: `${kind}|${name}|${exception.value}`,
    tags: { kind },
    fields: {
      level: kind === 'uncaughtException' ? 'fatal' : 'error',
      exception: { values: [exception] },
    },
  };
}

export type ProcessEnd = { reason: string; exitCode?: number };

/**
 * The exit code is not in the key, so ends that differ only in it count as repeats.
 */
export const processGoneEvent = (type: string, { reason, exitCode }: ProcessEnd): CrashEvent => ({
  key: `gone|${type}|${reason}`,
  tags: { kind: 'process-gone', process: type, reason, exit_code: String(exitCode ?? '') },
  fields: { level: 'error', message: { formatted: `${type} process gone: ${reason}` } },
});
