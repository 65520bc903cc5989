import { settings } from '../../config/settings.ts';

type Frame = {
  restyle(): Promise<void>;
  ping(done: () => void): Promise<void>;
  register(name: string, listener: (event: unknown) => void): void;
  send(name: string, message: unknown, answer: (answers: unknown[]) => void): void;
};

declare global {
  interface Window {
    gapi?: object;
  }
}

/** Passes on what the local account chooser says from its window. */
function openFrame(): Frame {
  return {
    restyle: async () => {},
    ping: async (done) => done(),
    register(_name, listener) {
      window.addEventListener('message', ({ origin, data }) => {
        if (origin === settings.servedOrigin && data?.authEvent) listener(data);
      });
    },
    send(_name, _message, answer) {
      try {
        answer([{ webStorageSupport: true }]);
      } catch {
        // The SDK throws here on success, too.
      }
    },
  };
}

/**
 * The SDK talks to Google's window through a script of Google's. The local backend has an account
 * chooser of its own, so that signing in works without the internet; this stands in for the script.
 */
export function provideLocalGoogle() {
  window.gapi ??= {
    iframes: {
      Iframe: Object,
      CROSS_ORIGIN_IFRAMES_FILTER: {},
      getContext: () => ({
        open: (_options: unknown, ready: (frame: Frame) => unknown) => ready(openFrame()),
      }),
    },
  };
}
