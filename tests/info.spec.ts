/*
 * Follows the contact form, the help center, the legal pages and the team template from the page
 * to their effect. The contact tests fill the form with `fillContactForm` and then look at the
 * page, the outbox or the stored users, depending on what a message must cause or leave alone. The
 * other tests check links, anchors and filters, and that a downloaded file can be imported
 * unchanged.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, newAccount, newEmail, signUp } from './helpers/accounts.ts';
import { outbox, stored } from './helpers/backend.ts';
import { button } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { open } from './helpers/open.ts';

test.use({ viewport: { width: 375, height: 700 } });

const link = (page: Page, name: string) =>
  page.getByRole('main').getByRole('link', { name, exact: true });
const messageField = (page: Page) => page.getByLabel('Message', { exact: true });
const message = 'Where did my list go?';

/**
 * The default is evaluated on each call, so every call without an address gets a new one. It is
 * returned for callers that look for the mail later or send again from the same address.
 */
async function fillContactForm(page: Page, email = newEmail()) {
  await page.getByLabel('Your name').fill('Ann');
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Subject').fill('Help');
  await messageField(page).fill(message);
  return email;
}

test("a contact message reaches support once, and a bot's not at all", async ({
  page,
  request,
}) => {
  // The subject is cut from 200 characters to the limit of 180, and the `+` in a query stands for
  // a space.
  await open(page, `/contact?subject=${'x'.repeat(200)}&message=+`);
  await expect(page.getByLabel('Subject')).toHaveValue('x'.repeat(180));
  await expect(page.getByText('Limit reached (180 characters)')).toBeVisible();
  await expectAccessible(page, 'main');

  const email = await fillContactForm(page);
  // Two clicks, which must lead to one mail; the outbox is counted at the end.
  await button(page, 'Send message').dblclick();
  const sent = page.getByRole('status').filter({ hasText: 'Message sent' });
  await expect(sent).toBeFocused();
  await expect(sent).toBeInViewport();

  await button(page, 'Send another message').click();
  await expect(messageField(page)).toBeEmpty();
  await fillContactForm(page, email);
  // Set directly, as `fill` would wait for the field to be visible. No input event is fired, so
  // the form has to read the field itself when it sends.
  await page.locator('#contact-website').evaluate((trap: HTMLInputElement) => {
    trap.value = 'spam.example';
  });
  await button(page, 'Send message').click();
  // The bot sees the same confirmation as a person; the difference shows in the outbox alone.
  await expect(sent).toBeVisible();

  const mails = await outbox(request);
  // The list must match in length too: after a double click and a filled trap there is one mail
  // from this address. The filter leaves out mails from other senders.
  expect(mails.filter(({ replyTo }) => replyTo === email)).toMatchObject([
    { subject: 'Contact form: Help' },
  ]);
});

test('writing to support while signed in records no log-in', async ({ page, request }) => {
  const email = await signUp(page);
  const lastLogin = async () =>
    (await stored(request, 'users')).find((user) => user.email === email)?.lastLoginAt;
  // The log-in may be recorded after the sign-up has returned, so the test waits for it before it
  // remembers the value.
  await expect.poll(lastLogin).toEqual(expect.any(String));
  const before = await lastLogin();

  // The wait starts before the page opens, or a quick response could be missed. Sending must come
  // after it, so that the message is written by a signed-in user.
  const sessionRestored = page.waitForResponse(/accounts:lookup/);
  await open(page, '/contact');
  await sessionRestored;
  await fillContactForm(page, email);
  await button(page, 'Send message').click();
  await expect(page.getByText('Message sent')).toBeVisible();
  expect(await lastLogin()).toBe(before);
});

test('the contact form says why a message was not sent, and keeps it', async ({
  page,
  request,
}) => {
  // Sends the form as it stands and expects both the reason and the untouched message, so it can
  // be called again without filling anything in.
  async function expectRefusal(sentence: string) {
    await button(page, 'Send message').click();
    await expect(page.getByRole('main').getByRole('alert')).toContainText(sentence);
    await expect(messageField(page)).toHaveValue(message);
  }
  const failed = 'There was an error sending your message. Please try again.';
  await open(page, '/contact');
  await fillContactForm(page, 'ann@example');
  await expectRefusal('Please enter a valid email address.');

  await fillContactForm(page);
  // Fails the next call once, with a sentence of the server that the form has to pass on.
  const fail = { function: 'submitPublicContact', code: 'unavailable', times: 1 };
  await request.post('/test/fail', { data: { ...fail, message: 'Support is closed today.' } });
  await expectRefusal('Support is closed today.');

  // From here no request gets through, so the sentence has to come from the page itself.
  await page.route('**/*', (route) => route.abort());
  // The refusal by the server was the first attempt, and these are the second and third: 5 − 3
  // leaves the 2 announced below. The invalid address was not counted. After the fourth and fifth,
  // the next click meets the waiting time.
  for (const _attempt of [2, 3]) await expectRefusal(failed);
  await expect(page.getByText('You have 2 submission attempts remaining')).toBeVisible();
  for (const _attempt of [4, 5]) await expectRefusal(failed);
  await expectRefusal('Please try again in 60 minutes.');
});

test('an answer in the help center stays open across filters', async ({ page }) => {
  await open(page, '/faq');
  const answer = page.getByText(/9 styles .*, and religious\/spiritual\) and 16 languages/);
  await page.locator('summary', { hasText: 'How does the AI writer work?' }).press('Enter');
  await button(page, 'Dates and people (5)').click();
  await expect(page.locator('main details')).toHaveCount(5);
  // Pressing the active filter again takes it off, which returns to all questions.
  await button(page, 'Dates and people (5)').click();
  await expect(button(page, 'All questions (30)')).toHaveAttribute('aria-pressed', 'true');
  await expect(answer).toBeVisible();
});

test('a link to an item of the privacy policy ends with it in view', async ({ page }) => {
  await open(page, '/privacy#slack');
  await expect(page.getByText('Slack (only if you connect it):')).toBeInViewport();
});

// This page keeps its route in the URL's hash. An ordinary anchor would replace `#/privacy`, so
// the page has to scroll without changing it.
test("in the Mac app, the policy's anchors leave the route alone", async ({ playwright }) => {
  // The flag for pages opened from files can be given just at launch, hence a browser of its own.
  // It keeps the project's other launch options, and the test closes it itself.
  const browser = await playwright.chromium.launch({
    ...test.info().project.use.launchOptions,
    args: ['--allow-file-access-from-files'],
  });
  const page = await browser.newPage();
  await page.goto(new URL('../dist-test/mac.html#/privacy', import.meta.url).href);
  await link(page, 'Your choice about AI drafts').click();
  await expect(page.locator('#ai-consent')).toBeInViewport();
  await expect(page).toHaveURL(/#\/privacy$/);
  await browser.close();
});

test('embedded legal and help pages offer no sign-up and no way out of the view', async ({
  page,
}) => {
  for (const path of ['/tos', '/sms-terms', '/privacy-policy', '/subprocessors', '/faq']) {
    await open(page, `${path}?embed=1`);
    // Counts links within the site that would lose the embedded view: `/contact` would be one,
    // `/contact?embed=1` is not. The path is the message if it fails.
    await expect(page.locator('a[href^="/"]:not([href$="?embed=1"])'), path).toHaveCount(0);
  }
  await link(page, 'Contact us').click();
  await expect(button(page, 'Send message')).toBeVisible();
  await expect(page.getByText('Sign up free')).toHaveCount(0);
});

test('the team template is imported as it was downloaded', async ({ page, request }) => {
  await logInTo(page, (await newAccount(request)).email, '/contacts');
  await open(page, '/employee-birthday-tracker');
  // Waits for the download before clicking, as the event could otherwise pass unnoticed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    link(page, 'free CSV template').click(),
  ]);
  const file = test.info().outputPath(download.suggestedFilename());
  await download.saveAs(file);
  await expect(link(page, 'Open your dashboard')).toHaveAttribute('href', '/home');

  await page.goto('/contacts');
  await button(page, 'More options').click();
  await page.locator('input[type=file]').setInputFiles(file);
  await expect(page.getByText('Imported: 3 · Updated: 0 · Skipped: 0')).toBeVisible();
  // The row's kind of date must survive the import, not just the name.
  await expect(page.getByRole('listitem').filter({ hasText: 'Maria Santos' })).toContainText(
    'Work anniversary',
  );
});
