import type { Bridge } from '#rules/mac/channels.ts';

/** The API that the Mac app exposes before the web app's code runs. Any part can be missing. */
export type DesktopBridge = Partial<Omit<Bridge, 'desktop' | 'googleAuth'>> & {
  desktop?: Partial<Bridge['desktop']>;
  googleAuth?: Partial<Bridge['googleAuth']>;
};

declare global {
  interface Window {
    desktopBridge?: DesktopBridge;
  }
}
