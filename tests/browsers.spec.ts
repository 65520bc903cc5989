/*
 * Walks through the app under conditions that an ordinary run lacks: deleted built-ins, other
 * focus rules, text nodes swapped behind the app's back, blocked scripts, a restored page and
 * altered CSS. The named functions at the top run inside the page through addInitScript, ahead of
 * the page's own scripts, so they can use nothing of this module but their argument. Init scripts
 * have to be added before the first navigation to affect it. Where page errors are collected, the
 * listener is attached early too, and the list must still be empty at the end.
 */
import { logInTo, logOut, newAccount, signUp } from './helpers/accounts.ts';
import { button, choose, heading, menuItem } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { follow, open } from './helpers/open.ts';

// Chromium stands in for other browsers here: it loses what they lack, and does what they do.

/** Removes what Safari 16.4, the oldest supported one, doesn't have. */
function forgetNewApis() {
  // Each row pairs an owner with property names separated by spaces. The prototype of an array
  // iterator's prototype is the one that iterators share, so deleting there takes the helpers from
  // generators and Map iterators too.
  const newApis: [object, string][] = [
    [URL, 'canParse parse'],
    [URLSearchParams.prototype, 'size'],
    [Map, 'groupBy'],
    [Object, 'groupBy'],
    [Promise, 'withResolvers try'],
    [AbortSignal, 'any'],
    [RegExp, 'escape'],
    [Set.prototype, 'union intersection difference symmetricDifference isSubsetOf isSupersetOf'],
    [
      Object.getPrototypeOf(Object.getPrototypeOf([].values())),
      'map filter take drop flatMap reduce toArray',
    ],
    [Element.prototype, 'checkVisibility moveBefore'],
    [window, 'Iterator requestIdleCallback cancelIdleCallback navigation scheduler cookieStore'],
  ];
  for (const [owner, names] of newApis) {
    // Reflect.deleteProperty reports failure by returning false, where the delete operator would
    // throw in a module. A name that this Chromium doesn't have does no harm either.
    for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
  }
}

/** Safari gives the focus of a pressed button to what is around it. */
function pressLikeSafari() {
  // The listener sits on window in the bubbling phase, so handlers further in have run by then,
  // and a press whose default they prevented is left alone.
  window.addEventListener('mousedown', (event) => {
    if (event.defaultPrevented || !(event.target instanceof Element)) return;
    // A press often lands on an icon or a span, so the nearest focusable ancestor decides, not the
    // target itself.
    const pressed = event.target.closest('a, button, input, select, textarea, [tabindex]');
    // Text fields and elements with a tabindex of their own keep Chromium's behaviour. If nothing
    // focusable was pressed, the optional call gives undefined and the function returns here too.
    if (!pressed?.matches(':is(a, button, select, [type=checkbox]):not([tabindex])')) return;
    // Preventing the default of mousedown stops the focus from moving, but the click still
    // follows.
    event.preventDefault();
    // The pressed element has no tabindex at this point, so this can only find something around
    // it.
    const around = pressed.closest<HTMLElement>('[tabindex]');
    if (around) around.focus({ preventScroll: true });
    else if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  });
}

/** Replaces each text as translators do, at once or after inserting the new one; the words stay. */
function translate(atOnce: boolean) {
  // Its own insertions call the observer again. That ends because the XPath skips text inside a
  // font element, so the next round finds nothing new. It watches the document because the body
  // doesn't exist yet when an init script runs.
  new MutationObserver(() => {
    // A snapshot stays usable while the loop changes the DOM, whereas an XPath iterator becomes
    // invalid at the first change.
    const texts = document.evaluate(
      '//body//text()[normalize-space() and not(ancestor::font or ancestor::script)]',
      document,
      null,
      XPathResult.ORDERED_NODE_SNAPSHOT_TYPE,
    );
    for (let index = 0; index < texts.snapshotLength; index++) {
      const text = texts.snapshotItem(index) as Text;
      const translation = document.createElement('font');
      translation.textContent = text.data;
      if (atOnce) text.replaceWith(translation);
      else text.before(translation);
      // After replaceWith the text has no parent any more and this does nothing. In the other case
      // the old and the new text stand side by side until here.
      text.remove();
    }
  }).observe(document, { childList: true, subtree: true });
}

test('the main road works in the oldest browsers', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.addInitScript(forgetNewApis);

  await signUp(page);
  await page.goto('/contacts');
  // Only after a text, which an extension can have moved, may anything else be missing.
  const remove = (what: 'Image' | 'Text') =>
    page.evaluate((name) => void document.body.removeChild(new window[name]()), what);
  // A new image is no child of the body, so removeChild has to throw as usual. The order of these
  // three calls matters: the same removal must succeed once a missing text has been removed.
  await expect(remove('Image')).rejects.toThrow();
  await remove('Text');
  await remove('Image');
  await page.getByLabel('Name', { exact: true }).fill('Ann');
  await page.getByLabel('Date', { exact: true }).fill('1985-03-06');
  await button(page, 'Add person').click();
  await expect(page.getByRole('list', { name: 'Saved people' })).toContainText('Ann');
  await page.goto('/events');
  await button(page, 'Month').click();
  await expect(heading(page, /^\w+ 20\d\d$/)).toBeVisible();
  await button(page, 'List').click();
  await page.getByRole('link', { name: 'Review & send' }).click();
  await expect(page.getByLabel(/^Your message/)).toHaveValue(/Ann/);
  // The removal that was refused above isn't among these, because an exception inside evaluate
  // goes to its caller and not to the pageerror event.
  expect(errors).toEqual([]);
});

for (const atOnce of [true, false]) {
  test(`a page that is translated ${atOnce ? 'in one step' : 'in two steps'} goes on working`, async ({
    page,
    request,
  }) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    // Playwright serializes the argument and hands it to the function in the page, where a
    // variable of this module would be undefined.
    await page.addInitScript(translate, atOnce);
    const { email, call } = await newAccount(request);
    for (const name of ['Ann', 'Ben']) {
      await call('createContact', { name, eventDate: '1985-03-06' });
    }
    await logInTo(page, email, '/contacts');
    // Waiting for a font element proves that the texts have been replaced before the test starts
    // to change the list.
    await expect(page.locator('main font', { hasText: 'Ben' }).first()).toBeVisible();
    await choose(page, 'Ben', 'Pin');
    // Ann was created first, and the pattern needs Ben and his mark ahead of her, so the list must
    // have been reordered and not just relabelled.
    await expect(page.getByRole('list', { name: 'Saved people' })).toContainText(
      /Ben.*Pinned.*Ann/,
    );
    for (const name of ['Ann', 'Ben']) {
      await choose(page, name, 'Move to trash');
      await button(page, 'Move to trash').click();
    }
    await button(page, 'Select').last().click();
    for (const name of ['Ann', 'Ben']) await page.getByLabel(`Select deleted ${name}`).check();
    // The count may stand in a text node, and so in a font element, of its own. The pattern
    // accepts both "(2)" and "( 2 )".
    await expect(button(page, /^Restore selected \( ?2 ?\)$/)).toBeVisible();

    await page.goto('/events');
    const date = page.getByLabel('Date', { exact: true });
    // The second day is the real check: the text for March 1 has been replaced by then, and the
    // page must still manage to show "Mar 2, 2040" in its place.
    for (const day of [1, 2]) {
      await date.fill(`March ${day} 2040`);
      await expect(page.locator('p', { hasText: /^Interpreted/ })).toHaveText(
        RegExp(`Mar ${day}, 2040$`),
      );
    }
    expect(errors).toEqual([]);
  });
}

// Two requests wait for each other here. The script of the page stays open until the link's target
// is requested, then it fails, and only after that does the target get its answer.
test('a link is followed although its press fails the imports of the page', async ({ page }) => {
  const { promise: pressed, resolve: press } = Promise.withResolvers<void>();
  await page.route('**/assets/AboutPage-*.js', async (route) => {
    await pressed;
    await route.abort();
  });
  await page.route('**/faq', async (route) => {
    // The handler that aborts resumes only when this one awaits, so the wait for the failure
    // begins before the failure can happen.
    press();
    await page.waitForEvent('requestfailed');
    await page.waitForTimeout(300); // The page may react.
    await route.continue();
  });
  // With "commit" the call returns once the navigation has begun to deliver, so it doesn't wait
  // for the script that is held back.
  await page.goto('/about', { waitUntil: 'commit' });
  await expect(page.locator('#root')).toBeHidden(); // The app has started behind the page.
  await page.getByRole('contentinfo').getByRole('link', { name: 'FAQ' }).click();
  await expect(page).toHaveURL('/faq');
});

test('a page that was not left after all gets its failed imports in the end', async ({ page }) => {
  // The clock has to be replaced before the page opens, so that the timers of the page are the
  // ones runFor can advance.
  await page.clock.install();
  await open(page, '/faq');
  const chunk = '**/assets/AboutPage-*.js';
  await page.route(chunk, (route) => route.abort());
  await page.evaluate(() => dispatchEvent(new Event('beforeunload'))); // As for a mailto link.
  // The wait starts before the click that causes the failure, since an event that has already
  // happened would be missed.
  const failed = page.waitForEvent('requestfailed');
  await follow(page, '/about');
  await failed;
  await page.unroute(chunk);
  // Runs the timers due within 31 seconds without waiting that long. Nothing is clicked again, so
  // the page itself must repeat the import.
  await page.clock.runFor(31_000);
  await expect(heading(page, /About/)).toBeVisible();
});

test('a form keeps what was typed when a script that it needs fails to load', async ({
  page,
  request,
}) => {
  await logInTo(page, (await newAccount(request)).email, '/events');
  await page.getByLabel('Name of the date').fill('Book club');
  // The route is added after the page has loaded, so it hits only what is requested later, here by
  // the click on the date field.
  await page.route('**/assets/en-*.js', (route) => route.abort());
  const date = page.getByLabel('Date', { exact: true });
  const failed = page.waitForEvent('requestfailed');
  await date.click();
  await failed;
  await page.unroute('**/assets/en-*.js');
  await date.fill('March 1st 2040');
  await expect(page.getByText('Interpreted: Thu, Mar 1, 2040')).toBeVisible();
  // The earlier field would be empty if the page had recovered by reloading itself.
  await expect(page.getByLabel('Name of the date')).toHaveValue('Book club');
});

test('a pressed button needs no focus', async ({ page, request }) => {
  await page.addInitScript(pressLikeSafari);
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Ann', eventDate: '1985-03-06' });
  await logInTo(page, email, '/events');
  const more = button(page, 'More actions for Ann');
  await more.click();
  await expect(menuItem(page, 'Reminders')).toBeFocused();
  // The second press must close the menu. If the menu closed merely because focus moved on
  // mousedown, the click that follows would open it again.
  await more.click();
  await expect(page.getByRole('menu')).toBeHidden();
  await button(page, 'Add a date').click();
  await expect(page.getByLabel('Name of the date')).toBeFocused();
});

test('a page from the back/forward cache shows nothing of a user who has logged out', async ({
  page,
  context,
  request,
}) => {
  // As in the cache, the page learns of no log-out, because the SDK looks for one at intervals.
  await page.addInitScript(() => Object.assign(window, { setInterval: () => 0 }));
  const { email, call } = await newAccount(request);
  await call('createContact', { name: 'Secret Sam', eventDate: '1985-03-06' });
  await logInTo(page, email, '/contacts');
  await expect(page.getByRole('main')).toContainText('Secret Sam');

  // Both tabs belong to one context and so share the stored login, which makes a log-out in one
  // count for the other.
  const next = await context.newPage();
  await next.goto('/home');
  await logOut(next);
  await expect(next).toHaveURL('/');
  await expect(page.getByRole('main')).toContainText('Secret Sam');
  // The event is sent and the result measured in one synchronous step, so the content must be
  // hidden by the handler itself, not by a later render or answer. An element that isn't laid out
  // has no client rectangles, hence the 0.
  const shown = await page.evaluate(() => {
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    return document.querySelector('main')?.getClientRects().length;
  });
  expect(shown).toBe(0);
  await expect(page).toHaveURL(/\/login/);
});

test('date fields show the focus, and a message grows, without new CSS', async ({
  page,
  request,
}) => {
  // Feature checks by script now get a "no", to match the stylesheets that are changed below.
  await page.addInitScript(() => Object.assign(CSS, { supports: () => false }));
  await page.route('**/assets/*.css', async (route) => {
    const response = await route.fetch();
    // For instance, "input:focus-visible" becomes "input:focus-visible:not([type=date])", which no
    // date field matches, so the outline has to come from another rule.
    const css = (await response.text())
      .replaceAll(':focus-visible', ':focus-visible:not([type=date])')
      .replaceAll('field-sizing:content', '');
    await route.fulfill({ response, body: css });
  });
  const { email, call } = await newAccount(request);
  await logInTo(page, email, '/events');
  await page.goto('/contacts'); // The log-in page has its CSS inline.
  const date = page.getByLabel('Date', { exact: true });
  await date.click();
  await expect(date).toHaveCSS('outline-style', 'solid');

  const { eventId } = await call('createContact', { name: 'Ann', eventDate: '1985-03-06' });
  await page.goto(`/reminder/${eventId}`);
  const message = page.getByLabel(/^Your message/);
  await message.fill('Dear Ann,\n'.repeat(20));
  // The difference is the height of the text that would have to be scrolled to, so 0 means the box
  // has grown to hold the twenty lines.
  expect(await message.evaluate((box) => box.scrollHeight - box.clientHeight)).toBe(0);
});
