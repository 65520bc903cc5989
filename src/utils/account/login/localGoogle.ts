import { settings } from '../../../config/settings.ts';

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

/** Relays the messages of the local account chooser's popup to the SDK. */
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
 * The SDK talks to the sign-in popup through a script from Google. The local backend has its own
 * account chooser, so that signing in works offline; this replaces that script.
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
