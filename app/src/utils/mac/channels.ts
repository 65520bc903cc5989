import type {
  BrowserSignInResult,
  CrashReportSettings,
  DesktopCommand,
  DesktopOccasion,
  Distribution,
  LoginItem,
  MacReminderReturn,
  MacSchedule,
  SessionRequest,
  MacReminderSnapshot as Snapshot,
  MacReminderStatus as Status,
  UpdateState,
  VerificationResult,
} from './records.ts';

export type Channel<Call = unknown> = {
  channel: string;
  /** The bridge sends the argument as this field of an object. */
  wrap?: string;
  /** The state file that must be loaded before the handler runs. */
  waitsFor?: 'reminders' | 'occasions';
  /** The error with which the isolated test profile rejects the request. */
  whenIsolated?: string;
  /** Never set: it only carries the member's signature. */
  signature?: Call;
};

const channel = <Call>(name: string, rules?: Omit<Channel, 'channel' | 'signature'>) =>
  ({ channel: name, ...rules }) as Channel<Call>;

const reminders = <Call>(name: string) =>
  channel<Call>(`mac-reminders:${name}`, {
    waitsFor: 'reminders',
    whenIsolated: 'Mac reminders unavailable in isolated manual test',
  });

const desktop = <Call>(name: string, wrap?: string) =>
  channel<Call>(`desktop:${name}`, {
    wrap,
    waitsFor: 'occasions',
    whenIsolated: 'Mac app features unavailable in isolated manual test',
  });

type Theme = 'light' | 'dark';
type Review = { reviewToken: string };

/**
 * Every request that the web app can send to the main process, by its member of `desktopBridge`.
 * The bridge object, the handlers and the web app's types are all derived from this table.
 */
export const channels = {
  googleAuth: {
    browserSignIn: channel<(purpose?: 'confirm') => BrowserSignInResult>(
      'google-auth:browser-signin',
    ),
    cancel: channel<() => { cancelled: true }>('google-auth:cancel'),
  },
  macReminders: {
    status: channel<() => Status>('mac-reminders:status', { waitsFor: 'reminders' }),
    startSession: reminders<(accountId: string) => { token: string }>('session'),
    request: reminders<() => { granted: boolean }>('request'),
    review: reminders<(snapshot: Snapshot) => Review & { configuration: MacSchedule }>('review'),
    activate: reminders<(snapshot: Snapshot & Review) => Status>('activate'),
    pause:
      reminders<(request: (SessionRequest & { explicit: true }) | Snapshot) => Status>('pause'),
    sync: reminders<(snapshot: Snapshot) => Status>('sync'),
    clear: reminders<(accountId: string) => Status>('clear'),
    takeOpen:
      reminders<(request: SessionRequest & { revisit?: true }) => MacReminderReturn | null>('open'),
    ackOpen:
      reminders<(request: SessionRequest & { returnToken: string }) => { acknowledged: boolean }>(
        'ack-open',
      ),
    openSettings: reminders<() => { opened: boolean }>('settings'),
  },
  desktop: {
    setOccasions:
      desktop<(saved: { accountId: string; occasions: DesktopOccasion[] }) => { saved: boolean }>(
        'occasions',
      ),
    clearOccasions: desktop<() => { cleared: boolean }>('clear-occasions'),
    eraseCache: desktop<() => { erased: boolean }>('erase-cache'),
    loginItem: desktop<() => LoginItem>('login-item'),
    setLoginItem: desktop<(openAtLogin: boolean) => LoginItem>('set-login-item', 'openAtLogin'),
    sendVerificationEmail: desktop<(idToken: string) => VerificationResult>(
      'send-verification-email',
      'idToken',
    ),
    updateStatus: desktop<() => UpdateState>('update-status'),
    openDownloadPage: desktop<() => { opened: boolean }>('open-download-page'),
    setTheme: desktop<(theme: Theme) => { theme: Theme }>('set-theme', 'theme'),
  },
  crashReporting: {
    config: channel<() => CrashReportSettings>('crash-reporting:config'),
  },
};

/** The messages that the main process sends to the web app. */
export const messages = {
  command: 'desktop-command',
  reminderClicked: 'mac-reminder-open',
  resumed: 'mac-reminder-refresh',
} as const;

export const DISTRIBUTION_ARGUMENT = '--tivalune-distribution=';

/** Errors cross a channel as values, because Electron would put a prefix on their message. */
export type Reply = { answer: unknown } | { error: string };

type Table = typeof channels;

export type Requests = {
  [Group in keyof Table]: {
    [Member in keyof Table[Group]]: Table[Group][Member] extends Channel<
      (...args: infer Args) => infer Answer
    >
      ? (...args: Args) => Promise<Answer>
      : never;
  };
};

/** A handler can't trust its argument, so it gets `unknown`. */
export type Handlers = {
  [Group in keyof Table]: {
    [Member in keyof Table[Group]]: Table[Group][Member] extends Channel<
      (...args: never) => infer Answer
    >
      ? (argument: unknown) => Answer | Promise<Answer>
      : never;
  };
};

type Subscribe<Args extends unknown[]> = (listener: (...args: Args) => void) => () => void;

/** `window.desktopBridge`, as the bridge script installs it. */
export type Bridge = Requests & {
  macReminders: { onChange: Subscribe<[]> };
  desktop: { onCommand: Subscribe<[DesktopCommand]> };
  env: { distribution: Distribution; isDev?: boolean; isDesktopShell?: true; platform?: string };
  isDesktopShell: boolean;
};
