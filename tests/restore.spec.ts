/*
 * Puts an older copy of the server's data back while one account is in use, and checks what its
 * clients then show. A browser page and the Mac app first both load the later state; after the
 * swap both must drop it, yet keep a pin that the browser made offline in between.
 */
import { cpSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { logIn, logInTo, newAccount } from './helpers/accounts.ts';
import { button, choose } from './helpers/controls.ts';
import { expect, pageOf, test } from './mac/fixtures.ts';

test('after the return of a backup, open tabs and the Mac app show what it holds', async ({
  mac,
  page,
  request,
  server,
}) => {
  test.slow();
  const { email, call } = await newAccount(request);
  const add = (name: string) => call('createContact', { name, eventDate: '1990-05-12' });
  const people = (tab: Page) => tab.getByRole('list', { name: 'Saved people' });
  const total = (tab: Page) => tab.getByText(/ in trash$/);
  async function openPeopleInMac() {
    const tab = await pageOf(app);
    await expect(button(tab, 'Open account menu')).toBeVisible();
    await tab.evaluate(() => location.assign('#/contacts'));
    return tab;
  }

  await add('Carl');
  await add('Dora');
  await logInTo(page, email, '/contacts');
  // Reassigned after the app is relaunched: openPeopleInMac reads it at each call, so its second
  // call reaches the new process.
  let app = mac.launch();
  await logIn(await pageOf(app), email);
  const inMac = await openPeopleInMac();
  const backup = join(mac.home, 'backup');
  await server.restart(() => cpSync(server.data, backup, { recursive: true }));

  await add('Bob');
  await choose(page, 'Carl', 'Move to trash');
  await button(page, 'Move to trash').click();
  for (const tab of [page, inMac]) {
    await expect(total(tab)).toHaveText('1 in trash');
    await expect(tab.getByText('All changes saved')).toBeVisible();
  }
  await app.quit();
  await page.context().setOffline(true);
  // Made offline after the copy was taken, so the pin is in neither set of data and must still
  // reach the restored one.
  await choose(page, 'Dora', 'Pin');
  await server.restart(() => {
    rmSync(server.data, { recursive: true });
    cpSync(backup, server.data, { recursive: true });
  });
  await page.context().setOffline(false);
  await expect(page.getByText('Pinned Dora.')).toBeVisible();

  // The Mac app was closed meanwhile, and what the data holds is newer again.
  await server.restart();
  app = mac.launch();
  for (const tab of [page, await openPeopleInMac()]) {
    await expect(total(tab)).toHaveText('0 in trash');
    // The s flag lets the dots cross line breaks. Carl is listed again because the copy predates
    // his move to the trash.
    await expect(people(tab)).toContainText(/Dora.*Pinned.*Carl/s);
    await expect(people(tab)).not.toContainText('Bob');
  }
});
