/*
 * Checks on an emulated touch screen that the second tap of a double tap does not act on whatever
 * the first one brought under the finger. doubleTap sends raw touch events to one fixed point,
 * which middleOf measures beforehand, so the second tap does not follow a button that moves. The
 * tests create their data through the backend helpers, then log in and tap. Quick taps on two
 * different controls must still both count.
 */
import type { Locator, Page } from '@playwright/test';
import { logInTo, newAccount } from './helpers/accounts.ts';
import { mailsTo, setClock } from './helpers/backend.ts';
import { button, choose, heading } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';

test.use({ hasTouch: true, isMobile: true, viewport: { width: 390, height: 844 } });

/**
 * The point is relative to the window, so it goes stale once the page scrolls. An element without
 * a box gives the top left corner.
 */
async function middleOf(target: Locator) {
  const box = await target.boundingBox();
  return box ? { x: box.x + box.width / 2, y: box.y + box.height / 2 } : { x: 0, y: 0 };
}

/** Taps twice at the same point, and waits for what that does. */
async function doubleTap(page: Page, target: Locator, pause = 200) {
  await target.scrollIntoViewIfNeeded();
  // Else the last press, which counts from the next frame, could be the first tap.
  await page.evaluate(
    () => new Promise((done) => requestAnimationFrame(() => setTimeout(done, 600))),
  );
  // Measured once, after scrolling, so that both taps hit the same place even if the page changes
  // in between.
  const point = await middleOf(target);
  const devtools = await page.context().newCDPSession(page);
  /** With its time, as a busy machine may be late for the second tap. */
  const tap = (time: number) => {
    // The protocol takes seconds, while Date.now() gives milliseconds.
    const timestamp = time / 1000;
    return Promise.all([
      devtools.send('Input.dispatchTouchEvent', {
        type: 'touchStart',
        touchPoints: [point],
        timestamp,
      }),
      devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp }),
    ]);
  };
  const start = Date.now();
  await tap(start);
  await page.waitForTimeout(pause);
  // The stated time is exactly the pause after the first tap, even if the wait took longer.
  await tap(start + pause);
  // Gives a late effect of the second tap time to appear before the caller checks that there is
  // none.
  await page.waitForTimeout(1000);
}

test('a double tap on "Send to Ella" opens the preview, and sends nothing', async ({
  page,
  request,
}) => {
  // An account created in the last few minutes would get the welcome screen.
  await setClock(request, '2026-01-01T12:00:00Z');
  const { email, call, store } = await newAccount(request);
  await setClock(request, null);
  await store({ displayName: { stringValue: 'Ruth' } });
  // Built from the new account's address, so the mails counted below belong to this test.
  const to = `ella.${email}`;
  const { eventId } = await call('createContact', {
    name: 'Ella',
    email: to,
    eventDate: '1985-03-06',
  });
  await logInTo(page, email, `/reminder/${eventId}`);
  const [open, send] = [button(page, 'Send to Ella'), button(page, 'Send')];
  await open.press('Enter');
  await expect(send).toBeEnabled();
  // The preview is opened once by keyboard just to learn where its "Send" button appears.
  const place = await middleOf(send);
  await button(page, 'Back to the message').press('Enter');
  // On a slow phone, the second tap can come before anybody sees what the first one did.
  await page.evaluate(() => {
    // Each click now blocks the page for 600 ms. Both pauses below, 80 and 300 ms, are shorter, so
    // the second tap arrives while the page is still busy.
    addEventListener('click', () => {
      const end = performance.now() + 600;
      while (performance.now() < end);
    });
  });
  for (const pause of [80, 300]) {
    const { y } = await middleOf(open);
    // Moves the opening button to the height at which "Send" will appear. If it is at 700 and
    // "Send" at 500, the page scrolls by 200, and the second tap falls on that height.
    await page.evaluate((distance) => scrollBy(0, distance), y - place.y);
    await doubleTap(page, open, pause);
    await expect(heading(page, 'Send this to Ella?')).toBeVisible();
    expect(await mailsTo(request, to)).toEqual([]);
    await button(page, 'Back to the message').press('Enter');
  }
});

test('a double tap restores or removes one thing, and quick taps on others count', async ({
  page,
  request,
}) => {
  const { email, call } = await newAccount(request);
  const names = ['Ann', 'Ben', 'Cleo', 'Dan'];
  for (const name of names) await call('createContact', { name, eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  await button(page, 'Ann').tap();
  for (const idea of ['Tea', 'Book']) {
    await button(page, 'Add').first().press('Enter');
    await page.getByLabel('Gift idea', { exact: true }).fill(idea);
    await page.keyboard.press('Enter');
  }
  // Once Tea is gone, Book can move up to the same point, and the second tap must not remove it
  // too.
  await doubleTap(page, button(page, 'Remove Tea'));
  await expect(button(page, 'Remove Tea')).toBeHidden();
  await expect(button(page, 'Remove Book')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.locator('#select-people').tap();
  const boxes = ['Ann', 'Ben'].map((name) => page.getByLabel(`Select ${name}`));
  await boxes[1]?.scrollIntoViewIfNeeded();
  // Both places are measured before the first tap, so nothing has to be looked up between the two
  // and they follow each other quickly.
  const places = await Promise.all(boxes.map(middleOf));
  for (const { x, y } of places) await page.touchscreen.tap(x, y);
  for (const box of boxes) await expect(box).toBeChecked();

  // Two people are needed in the trash, so that a second tap on "Restore" would have another one
  // to hit.
  for (const name of ['Ann', 'Ben']) {
    await choose(page, name, 'Move to trash');
    await button(page, 'Move to trash').press('Enter');
    await button(page, `Restore ${name}`).waitFor();
  }
  await doubleTap(page, button(page, 'Restore Ben'));
  await expect(button(page, 'Restore Ben')).toBeHidden();
  await expect(button(page, 'Restore Ann')).toBeVisible();
});
