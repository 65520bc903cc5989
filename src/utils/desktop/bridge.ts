/** What the Mac app's main process sends to its window. */
export type DesktopCommand = { route?: string; update?: boolean; crashReporting?: boolean };

type CrashReportSettings =
  { enabled: false } | { enabled: true; dsn: string; release?: string; distribution?: string };

type Failure = { ok: false; code: string };

/**
 * The API that the Mac app exposes before the web app's code runs. The web app may be newer than
 * the Mac app, so any operation can be missing.
 */
export type DesktopBridge = {
  isDesktopShell: boolean;
  env?: { distribution: 'direct' | 'mas' };
  desktop?: {
    setTheme?(theme: 'light' | 'dark'): Promise<unknown>;
    onCommand?(listener: (command: DesktopCommand) => void): () => void;
    clearOccasions?(): Promise<unknown>;
    sendVerificationEmail?(
      idToken: string,
    ): Promise<{ ok: true; data: { throttled: boolean; retryAfterSeconds?: number } } | Failure>;
  };
  googleAuth?: { browserSignIn?(): Promise<{ ok: true; idToken: string } | Failure> };
  macReminders?: { clear?(accountId: string): Promise<unknown> };
  crashReporting?: { config?(): Promise<CrashReportSettings> };
};

declare global {
  interface Window {
    desktopBridge?: DesktopBridge;
  }
}
