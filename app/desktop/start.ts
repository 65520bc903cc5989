/*
 * Brings up the desktop app. The first part runs synchronously: it settles the profile, takes the
 * single-instance lock, builds the services and registers the handlers. The rest waits for
 * Electron's ready event and then goes in order through reminder state, launch click, menus, tray,
 * window and timers. Both parts share one services object. An isolated copy takes the same path,
 * but without crash reporting, native notifications, tray or update checks.
 */
import { uptime } from 'node:os';
import { join } from 'node:path';
import { app, crashReporter, dialog, nativeTheme, net, powerMonitor, shell } from 'electron';
import { HOUR } from '#rules/civilDate.ts';
import type { Distribution } from '#rules/mac/records.ts';
import { createApplicationMenu } from './applicationMenu.ts';
import { ABOUT_HOLDER, readEnvironment, SITE_ORIGIN } from './config.ts';
import { CrashReporting, readConfiguredDsn } from './crashReporting.ts';
import { distributionFor, externalLinkGate } from './distributionPolicy.ts';
import { GoogleBrowserSignIn } from './googleBrowserSignIn.ts';
import { registerHandlers } from './handlers.ts';
import { configureDesktopProfile } from './isolation/isolatedProfile.ts';
import { MainWindow } from './mainWindow.ts';
import { MenuBar } from './menuBar.ts';
import { OccasionStore } from './occasionStore.ts';
import { openNotificationCenter } from './reminders/notificationCenter.ts';
import { ReminderService } from './reminders/reminderService.ts';
import type { Services } from './services.ts';
import { UpdateChecker } from './updateCheck.ts';
import { messageOf } from './validate.ts';

const second = 1000;

const stateFile = (name: string) => join(app.getPath('userData'), `${name}-v1.json`);
/**
 * Takes the lead text first and returns the handler, so that it can be passed straight to `catch`.
 */
const warn = (lead: string) => (error: unknown) => console.warn(lead, messageOf(error));

export function startDesktop() {
  // Electron sets `process.mas` in Mac App Store builds and leaves it undefined in others.
  const distribution = distributionFor(process.mas);
  let isolated: boolean;
  try {
    // Before the lock, which lives in the profile's folder.
    isolated = distribution === 'direct' && configureDesktopProfile(app, process).isolated;
  } catch {
    // Only a direct build can get here by a failed profile setup. Returning now keeps
    // `createServices` from opening state files in the wrong folder.
    dialog.showErrorBox(
      'Tivalune could not start',
      'The isolated test installation is invalid. No app data was opened.',
    );
    return app.exit(1);
  }
  // A second instance leaves here, before it creates any store that would share files with the
  // first.
  if (!app.requestSingleInstanceLock()) return app.exit(0);

  const services = createServices(isolated, distribution);
  nativeTheme.themeSource = 'light';
  registerHandlers(services);
  app.on('before-quit', () => services.browserSignIn.cancel());
  // On macOS the app keeps running without windows, so that the tray and the reminder timers go on
  // working.
  app.on('window-all-closed', () => {
    if (process.platform !== 'darwin') app.quit();
  });
  app.whenReady().then(() => whenReady(services));
}

/**
 * Creates the services and connects them through callbacks. It runs before the ready event, so
 * anything that needs a ready app, such as the tray or a window, is left to `whenReady`.
 */
function createServices(isolated: boolean, distribution: Distribution): Services {
  const crashReporting = isolated ? undefined : startCrashReporting(distribution);
  const environment = readEnvironment(app.isPackaged, process.env);
  const { isDev, devRoute, signInPage, updateFeed, functionsOrigin } = environment;
  const openBrowser = (url: string) => shell.openExternal(url);
  const openExternal = externalLinkGate(distribution, openBrowser);

  // `browserSignIn` is declared further down. That works because the callback reads it only when
  // the window closes, not while the window object is being built.
  const onClosed = () => browserSignIn.cancel();
  const window = new MainWindow({
    isDev,
    devRoute,
    isolated,
    distribution,
    openExternal,
    onClosed,
  });
  console.log(`Starting with URL: ${window.startURL}, isDev: ${isDev}`);
  const onSuccess = () => window.bringToFront();
  const browserSignIn = new GoogleBrowserSignIn({ signInPage, openBrowser, onSuccess });

  const reminders = createReminderService(process.platform === 'darwin' && !isolated);
  const occasions = new OccasionStore(stateFile('occasions'));
  // An update check needs all three: a configured feed, a direct build and a normal profile.
  // Otherwise `updates` is undefined, and no timer is set for it later.
  const updates =
    updateFeed && distribution === 'direct' && !isolated
      ? new UpdateChecker({
          currentVersion: app.getVersion(),
          feed: updateFeed,
          fetch: (url, init) => net.fetch(url, init),
          onNewVersion: () => window.command({ update: true }),
        })
      : undefined;

  // Both loads start here without being awaited, so they run side by side until `whenReady` waits
  // for them. An isolated copy has no promise for occasions, as it shows no tray.
  return {
    isolated,
    distribution,
    functionsOrigin,
    openExternal,
    window,
    menuBar: new MenuBar(occasions, window),
    browserSignIn,
    reminders,
    occasions,
    loaded: { reminders: reminders.load(), occasions: isolated ? undefined : occasions.load() },
    crashReporting,
    updates,
  };
}

/**
 * Sets up reporting for the main process and for child processes. The main-process listener only
 * observes an uncaught error, which still takes its usual course afterwards.
 */
function startCrashReporting(distribution: Distribution): CrashReporting {
  const reporting = new CrashReporting({
    dsn: readConfiguredDsn(app.getAppPath()),
    optOutPath: stateFile('crash-reporting'),
    release: `tivalune-mac@${app.getVersion()}`,
    distribution,
    homeDir: app.getPath('home'),
    crashReporter,
    fetch: (url, init) => net.fetch(url, init),
    whenReady: () => app.whenReady(),
  });
  reporting.start();
  // Attached also while reporting is off, so that turning it on takes effect at once.
  process.on('uncaughtExceptionMonitor', (error) => reporting.reportMainError(error));
  app.on('render-process-gone', (_event, _page, end) =>
    reporting.reportProcessGone('renderer', end),
  );
  app.on('child-process-gone', (_event, end) => reporting.reportProcessGone(end.type, end));
  return reporting;
}

/**
 * Without a notification center the service is still created, with an undefined native call, so
 * callers need no special case for other platforms or isolated copies.
 */
function createReminderService(hasNotifications: boolean): ReminderService {
  const center = hasNotifications ? openNotificationCenter(stateFile('notifications')) : undefined;
  const reminders = new ReminderService(center?.call, stateFile('reminder-schedule'));
  if (center) {
    // This event and `ready` fire once each during launch. The listeners must therefore be
    // attached in the synchronous part of start-up, or they would miss them.
    app.once('will-finish-launching', () => {
      center.call('install', '{}').catch(warn('Native reminder initialization failed:'));
    });
    // On macOS the launch information can carry the notification that opened the app. It is
    // captured here and picked up by `collectResponses` in `whenReady`.
    app.once('ready', (_event, launchInfo) => {
      reminders.clicks.captureLaunchResponse(center.withUserInfo(launchInfo));
    });
  }
  return reminders;
}

async function whenReady(services: Services) {
  const { isolated, window, menuBar, reminders, loaded, updates } = services;
  // The saved reminder state must be there before the launch click is collected.
  await loaded.reminders;
  if (!isolated) {
    // A click that launched the app is stored before the web app can ask for it.
    await reminders.clicks.collectResponses().catch(warn('Mac launch response unavailable:'));
  }
  app.setAboutPanelOptions({
    applicationName: 'Tivalune',
    applicationVersion: app.getVersion(),
    copyright: `© ${ABOUT_HOLDER}`,
    // macOS ignores `website`, so the URL goes into the credits too.
    ...(services.distribution === 'direct' && { website: SITE_ORIGIN, credits: SITE_ORIGIN }),
  });
  createApplicationMenu(services);
  if (!isolated) {
    // The tray and its summary are made from the occasions, so their file has to be read first.
    await loaded.occasions;
    menuBar.createTray();
    menuBar.refreshDesktopSummary();
  }
  // After a start at login the app stays in the background without a window. An isolated copy
  // opens its window regardless.
  if (isolated || !startedAtLogin()) window.create();
  // The first check comes after 10 seconds and the next ones every 12 hours. `check` never
  // rejects, so no handler is needed, and `unref` keeps the timers from holding the process open.
  if (updates) {
    setTimeout(() => updates.check(), 10 * second).unref();
    setInterval(() => updates.check(), 12 * HOUR).unref();
  }
  if (reminders.available) watchReminders(services);
  // On macOS this is also how a click on the Dock icon opens a window after a silent start at
  // login.
  app.on('activate', () => window.create());
}

/** macOS doesn't always report a start at login, so a start soon after boot counts as one. */
function startedAtLogin(): boolean {
  // `uptime` is in seconds, so the limit is three minutes. With the login item on, a start 100
  // seconds after boot counts as one at login, even if the user made it by hand; at 200 seconds
  // only `wasOpenedAtLogin` decides.
  const { wasOpenedAtLogin, openAtLogin } = app.getLoginItemSettings();
  return wasOpenedAtLogin || (openAtLogin && uptime() < 180);
}

/**
 * Asks for notification clicks every second while the app runs, and opens the clicked reminder
 * only when a response was collected. A failed round is logged, and the next one tries again.
 */
function watchReminders({ reminders, window, menuBar }: Services) {
  async function collectClicks() {
    if (await reminders.clicks.collectResponses()) window.openClickedReminder();
  }
  const failed = warn('Mac notification response unavailable:');
  setInterval(() => collectClicks().catch(failed), second).unref();
  // Timers stand still while the Mac sleeps, so the page and the menu bar summary may be out of
  // date on waking.
  powerMonitor.on('resume', () => {
    window.signal('resumed');
    menuBar.refreshDesktopSummary();
  });
}
