/** What the Mac app's main process sends to its window. */
export type DesktopCommand = { route?: string; update?: boolean; crashReporting?: boolean };

type CrashReportSettings =
  { enabled: false } | { enabled: true; dsn: string; release?: string; distribution?: string };

type Failure = { ok: false; code: string };

/**
 * What the Mac app offers the page, in place before the page's own code runs. The page may be newer
 * than the app, so any operation can be missing.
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
