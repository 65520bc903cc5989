/*
 * Tests the administrator's screens: who may open them, what the dashboard counts and does to
 * users, and to whom test e-mails may go. Each test starts from a reset backend and a page that
 * knows the administrator's address. No account exists by then, so a test creates those it needs,
 * the administrator's included.
 */
import { readFile } from 'node:fs/promises';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, newAccount, signUp } from './helpers/accounts.ts';
import { button, figure, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { adminEmail } from './helpers/server.ts';
import { withSettings } from './helpers/settings.ts';

test.beforeEach(async ({ context, request }) => {
  // Figures such as `Select All (1)` are compared exactly, so users left by another test would
  // break them.
  await request.post('/test/reset');
  await withSettings(context, { VITE_ADMIN_EMAIL: adminEmail });
});

test('the administrator’s address opens nothing until it is verified', async ({ page }) => {
  await signUp(page, adminEmail);
  // `signUp` leaves the address unverified, so a check of the address alone would let this user
  // in.
  for (const path of ['/admin', '/analytics']) {
    await page.goto(path);
    await expect(heading(page, 'Admin Only')).toBeVisible();
  }
  await page.goto('/email-test');
  await expect(page).toHaveURL('/home');
});

test('the dashboard counts users, and exports, tags and deletes them', async ({
  page,
  request,
}) => {
  const user = await newAccount(request, 'sum@example.com');
  // A name that is awkward in a CSV file: a spreadsheet would take the equals sign for a formula,
  // and the comma would split the column. The export below therefore has an apostrophe before it
  // and quotes around it.
  await user.store({ name: { stringValue: '=1+1, Inc' }, email: { stringValue: user.email } });
  await user.call('createContact', { name: 'Ann', eventDate: '1985-03-03' });
  await newAccount(request, adminEmail);
  const failure = { function: 'getAdminDashboardData', code: 'unavailable', message: 'Too busy.' };
  // Makes one call fail. Retry then gets a real answer.
  await request.post('/test/fail', { data: failure });
  await logInTo(page, adminEmail, '/admin');
  await expect(page.getByRole('alert')).toHaveText('Too busy.');
  await button(page, 'Retry').click();
  await expect(figure(page, 'Total Contacts')).toHaveText('1');

  // Finds “Inc” whatever the case. It also narrows the list to one user, so that Select All leaves
  // the administrator out.
  await page.getByLabel('Find users').fill(' INC');
  async function apply(action: string) {
    await button(page, 'Select All (1)').click();
    await page.getByLabel('Action').selectOption({ label: action });
    await button(page, 'Apply').click();
  }
  // Started before the click that causes the download, and awaited only after it.
  const download = page.waitForEvent('download');
  await apply('📥 Export CSV');
  expect(await readFile(await (await download).path(), 'utf8')).toMatch(
    /^uid,name,email,events,churnRisk\n\w+,"'=1\+1, Inc",sum@example\.com,1,n\/a$/,
  );

  await page.context().setOffline(true);
  await apply('⭐ Tag: VIP');
  await expect(page.getByText(/^Failed: /)).toBeVisible();
  await page.context().setOffline(false);
  // Apply alone is enough, as the selection and the chosen action have to survive the failure.
  await button(page, 'Apply').click();
  await expect(page.getByText('tag-vip applied to 1 user(s)')).toBeVisible();
  await expect(page.getByLabel('Find users')).toBeFocused();
  await button(page, '↻ Refresh').click();
  await expect(page.getByRole('row', { name: /vip.*sum@example\.com/ })).toBeVisible();
  await expectAccessible(page);

  await apply('🗑️ Delete Users'); // Playwright declines the confirmation.
  await expect(page.getByText('delete applied to 0 user(s)')).toBeVisible();
  page.once('dialog', (dialog) => dialog.accept());
  await apply('🗑️ Delete Users');
  await expect(page.getByText('delete applied to 1 user(s)')).toBeVisible();
  await expect(page.getByText('No users match " INC"')).toBeVisible();
  await button(page, '↻ Refresh').click();
  // The administrator is the one who is left.
  await expect(figure(page, 'Total Users')).toHaveText('1');
  await expect(figure(page, 'Total Contacts')).toHaveText('1');
});

test('a test e-mail goes to the administrator alone, and shows in the analytics', async ({
  page,
  request,
}) => {
  await newAccount(request, adminEmail);
  await logInTo(page, adminEmail, '/email-test');
  await button(page, 'Send welcome email').click();
  await expect(page.getByText('Please enter an email address')).toBeVisible();
  await button(page, 'Send test email').click();
  await expect(page.getByText(`✅ Test email sent successfully to ${adminEmail}`)).toBeVisible();
  // Capitals must not make it a different address.
  await page.getByLabel('Email address').fill(adminEmail.toUpperCase());
  await button(page, 'Send welcome email').click();
  await expect(page.getByText('✅ Welcome email sent successfully')).toBeVisible();
  await page.getByLabel('Email address').fill('eve@example.com');
  await button(page, 'Send test email').click();
  await expect(page.getByRole('alert')).toContainText('can only be sent to the signed-in user');
  // The second way of sending must refuse a stranger's address too.
  await button(page, 'Try direct send').press('Enter');
  await expect(page.getByRole('alert')).toHaveText(
    '❌ Error: Unable to send test email right now.',
  );

  await page.goto('/analytics');
  await page.getByLabel('Period', { exact: true }).selectOption('7');
  const chart = page.getByRole('region', { name: 'Emails per day' });
  // One bar for each day of the period, even though mail was sent only today.
  await expect(chart.locator('rect')).toHaveCount(7);
  await expect(page.getByRole('region', { name: 'Recent Emails' })).toContainText(
    'Tivalune Email Verification',
  );
  await expect(page.getByText('100% success rate')).toBeVisible();
  await expect(page.getByText('No recent conversions')).toBeVisible();
  await expectAccessible(page);
});
