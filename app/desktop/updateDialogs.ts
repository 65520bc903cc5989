/*
 * Turns the state of a finished update check into one of three message boxes: new version, failed
 * check or up to date.
 */
import { app, dialog } from 'electron';
import type { UpdateState } from '#rules/mac/records.ts';
import { DOWNLOAD_PAGE, SITE_ORIGIN } from './config.ts';
import type { OpenExternal } from './distributionPolicy.ts';

/** Reports a check that the user started from the menu. */
export async function showUpdateResult(state: UpdateState, openExternal: OpenExternal) {
  const current = app.getVersion();
  const tell = (message: string, detail: string) =>
    dialog.showMessageBox({ type: 'info', message, detail, buttons: ['OK'] });

  // This comes before the error, because a failed check keeps a version found earlier and the
  // state can then hold both.
  if (state.available) {
    const { response } = await dialog.showMessageBox({
      type: 'info',
      message: `Tivalune ${state.version} is available`,
      detail: `You have ${current}. Download the new version from ${new URL(SITE_ORIGIN).hostname} and drag it to Applications.`,
      buttons: ['Download', 'Later'],
      defaultId: 0,
      cancelId: 1,
    });
    // `response` is the index of the button. Closing the box gives `cancelId`, which is 1, and so
    // counts as Later.
    if (response === 0) openExternal(DOWNLOAD_PAGE);
  } else if (state.error) {
    await tell('Could not check for updates', 'Check your internet connection and try again.');
  } else {
    await tell("You're up to date", `Tivalune ${current} is the newest version.`);
  }
}
