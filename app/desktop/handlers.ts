/*
 * Connects the channels that the web app can call to the services of the main process.
 * `handlersOf` builds an object with the groups and members of the `channels` table, and
 * `registerHandlers` walks the table and finds each handler by those two names. A call passes the
 * checks of its row, runs its handler, and returns as an `answer` or an `error`, which the bridge
 * turns back into a value or an exception.
 */
import { app, ipcMain, nativeTheme, session, shell } from 'electron';
import { type Channel, channels, type Handlers, type Reply } from '#rules/mac/channels.ts';
import { recordOf } from '#rules/untrusted.ts';
import { DOWNLOAD_PAGE } from './config.ts';
import type { Services } from './services.ts';
import { messageOf } from './validate.ts';
import { sendVerificationEmailFromApp } from './verificationEmail.ts';

const NOTIFICATION_SETTINGS = 'x-apple.systempreferences:com.apple.preference.notifications';

function loginItem() {
  const { openAtLogin, status } = app.getLoginItemSettings();
  return { openAtLogin, status };
}

function handlersOf(services: Services): Handlers {
  const { browserSignIn, reminders, occasions, menuBar, updates, crashReporting } = services;
  return {
    googleAuth: {
      // The store build answers at once and opens no browser. Any purpose other than 'confirm' is
      // an ordinary login.
      browserSignIn: (purpose) =>
        services.distribution === 'mas'
          ? { ok: false, code: 'google/not-configured' }
          : browserSignIn.signIn({ confirms: purpose === 'confirm' }),
      cancel: () => browserSignIn.cancel(),
    },
    macReminders: {
      status: () => reminders.status(),
      startSession: (accountId) => reminders.startSession(accountId),
      request: () => reminders.requestPermission(),
      review: (snapshot) => reminders.reviewActivation(snapshot),
      activate: (snapshot) => reminders.activate(snapshot),
      pause: (request) => reminders.pause(request),
      sync: (snapshot) => reminders.sync(snapshot),
      clear: (accountId) => reminders.clear(accountId),
      takeOpen: (request) => reminders.clicks.takeResponse(request),
      ackOpen: (request) => reminders.clicks.acknowledgeResponse(request),
      async openSettings() {
        await shell.openExternal(NOTIFICATION_SETTINGS);
        return { opened: true };
      },
    },
    desktop: {
      // If saving fails, the menu bar isn't refreshed and the caller gets the error.
      async setOccasions(payload) {
        await occasions.save(payload);
        menuBar.refreshDesktopSummary();
        return { saved: true };
      },
      // `finally` passes a failure on, so the caller still learns of it.
      async clearOccasions() {
        // The names leave the menu bar even if the file can't be removed.
        await occasions.clear().finally(() => menuBar.refreshDesktopSummary());
        return { cleared: true };
      },
      // Clears IndexedDB only; cookies and local storage stay.
      async eraseCache() {
        await session.defaultSession.clearStorageData({ storages: ['indexdb'] });
        return { erased: true };
      },
      loginItem,
      setLoginItem(request) {
        const { openAtLogin } = recordOf(request);
        if (typeof openAtLogin !== 'boolean') throw new Error('Invalid login item setting');
        app.setLoginItemSettings({ openAtLogin });
        // The answer is read back from the system, whose status can differ from what was asked.
        return loginItem();
      },
      sendVerificationEmail: (request) =>
        sendVerificationEmailFromApp(recordOf(request).idToken, services.functionsOrigin),
      updateStatus: () => updates?.state ?? { available: false, version: null },
      // `opened` tells whether this run has an update service, not whether the browser opened.
      openDownloadPage() {
        if (updates) services.openExternal(DOWNLOAD_PAGE);
        return { opened: updates !== undefined };
      },
      setTheme(request) {
        // Anything but 'dark', even a missing theme, counts as light.
        const theme = recordOf(request).theme === 'dark' ? 'dark' : 'light';
        nativeTheme.themeSource = theme;
        return { theme };
      },
    },
    crashReporting: {
      config: () => crashReporting?.rendererConfig() ?? { enabled: false },
    },
  };
}

type ByMember<Value> = Record<string, Record<string, Value>>;

/** Serves every channel of the table, after the checks that its row asks for. */
export function registerHandlers(services: Services) {
  // The wider type allows lookup by plain strings. The return type of `handlersOf` still checks
  // that the members fit.
  const handlers: ByMember<(argument: unknown) => unknown> = handlersOf(services);
  const table: ByMember<Channel> = channels;
  for (const [group, members] of Object.entries(table)) {
    for (const [member, { channel, waitsFor, whenIsolated }] of Object.entries(members)) {
      // Electron throws if a channel gets a second handler, so `registerHandlers` can run only
      // once.
      ipcMain.handle(channel, async (event, argument): Promise<Reply> => {
        try {
          // The sender is checked first, before a call can wait for anything or reach a handler.
          services.window.requireAppSender(event);
          // `whenIsolated` is itself the error text that the web app receives.
          if (services.isolated && whenIsolated) throw new Error(whenIsolated);
          if (waitsFor) await services.loaded[waitsFor];
          return { answer: await handlers[group]?.[member]?.(argument) };
        } catch (error) {
          // Returned, not thrown: Electron would put its own words before the message of a
          // rejected call.
          return { error: messageOf(error) };
        }
      });
    }
  }
}
