import type { Distribution } from '#rules/mac/records.ts';
import type { CrashReporting } from './crashReporting.ts';
import type { OpenExternal } from './distributionPolicy.ts';
import type { GoogleBrowserSignIn } from './googleBrowserSignIn.ts';
import type { MainWindow } from './mainWindow.ts';
import type { MenuBar } from './menuBar.ts';
import type { OccasionStore } from './occasionStore.ts';
import type { ReminderService } from './reminders/reminderService.ts';
import type { UpdateChecker } from './updateCheck.ts';

/** What start-up creates once, and the menus and channel handlers work with. */
export type Services = {
  /** This is a test copy with a profile of its own, and the Mac features are off. */
  isolated: boolean;
  distribution: Distribution;
  functionsOrigin: string;
  openExternal: OpenExternal;
  window: MainWindow;
  menuBar: MenuBar;
  browserSignIn: GoogleBrowserSignIn;
  reminders: ReminderService;
  occasions: OccasionStore;
  /** Each resolves when its state file has been read. */
  loaded: { reminders: Promise<void>; occasions?: Promise<void> };
  crashReporting?: CrashReporting;
  updates?: UpdateChecker;
};
