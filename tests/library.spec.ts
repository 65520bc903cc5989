/*
 * Follows visitors through the public content: the template gallery, articles and comparisons, and
 * the ways from there to sign-up and the editor. Each test opens a route and then acts by role,
 * label or text. Permissions, the offline state and replaced browser functions apply to one test's
 * own browser context, so they don't carry over to the next.
 */
import { logInTo, newAccount, signUp } from './helpers/accounts.ts';
import { clipboard } from './helpers/controls.ts';
import { expect, test } from './helpers/fixtures.ts';
import { open } from './helpers/open.ts';

test('the gallery is searched from the URL and by typing', async ({ page }) => {
  await open(page, '/templates?q=Forgot');
  // A locator is looked up anew at each use, so this one also finds the cards of later searches.
  const cards = page.getByRole('heading', { level: 3 });
  await expect(cards).toHaveCount(10);
  const search = page.getByLabel('Search templates');
  // The angle brackets must come back as text and not be taken for markup.
  await search.fill('<zebra>');
  await expect(
    page.getByText('No templates match "<zebra>". Try a different search.'),
  ).toBeVisible();
  await search.fill('condolence');
  await cards.filter({ hasText: 'Sorry for Your Loss' }).click();
  await expect(page).toHaveTitle(/^Sorry for Your Loss/);
});

test('a "forgot" page leads through sign-up to the saved date', async ({ page }) => {
  await open(page, '/templates/forgot-parents-birthday');
  await page.getByRole('link', { name: "Save Mom's birthday" }).click();
  await page.getByLabel(/date$/i).fill('1960-03-04');
  await page.keyboard.press('Enter');
  // Saving needs an account, so the visitor is sent to log in first. The date typed before must
  // outlast the sign-up, as it isn't entered again.
  await expect(page).toHaveURL(/\/login/);
  await signUp(page);
  await expect(page.getByRole('heading', { name: 'Saved.' })).toBeVisible();
  await expect(page.getByText(/Mom's birthday/).first()).toBeVisible();
});

test('"Use this message" brings an example into the editor', async ({ page, request }) => {
  const { email } = await newAccount(request);
  await logInTo(page, email, '/greetings');
  await open(page, '/templates/professional-birthday-wishes-for-boss');
  await expect(page.getByRole('link', { name: 'Open your dashboard' })).toBeVisible();
  await page.getByRole('link', { name: 'Use this message: Agenda' }).click();
  await expect(page).toHaveURL(/template=birthday-wishes-for-boss&tone=funny$/);
  await expect(page.getByLabel('Details')).toHaveValue(/no action items/);
});

test('an article loads only its own text, and a copy is the bare message', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const scripts: Promise<string>[] = [];
  // Has to listen before the page opens, or the first scripts would be missed. The handler stores
  // promises, which are awaited together later.
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) scripts.push(response.text());
  });
  await open(page, '/blog/how-to-never-forget-a-birthday-again');
  await page.getByRole('button', { name: /^Copy message/ }).click();
  expect(await clipboard(page)).toBe(
    'Happy birthday, [name]! I thought of you this week when [small moment], and it made my day.',
  );
  const code = (await Promise.all(scripts)).join();
  // The other article's title is there, since this page links to it, but its text must not be.
  // Opening that article below shows the sentence, which proves that the check looked for words
  // that exist.
  expect(code).toContain('Is It Rude to Forget a Birthday?');
  expect(code).not.toContain('Rudeness is a choice');

  await page.getByRole('link', { name: 'Is It Rude to Forget a Birthday?' }).first().click();
  await expect(page.getByText('Rudeness is a choice')).toBeVisible();
});

test('where copying is blocked, only the message is selected', async ({ page }) => {
  // Runs before the page's own scripts, so both ways of copying, the clipboard API and the older
  // command, fail from the start.
  await page.addInitScript(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('Blocked'));
    document.execCommand = () => false;
  });
  await open(page, '/blog/passover-messages-and-wishes');
  const row = page.getByRole('listitem').filter({ hasText: 'From a manager:' });
  await row.getByRole('button').click();
  // A selection isn't an element that can be waited for, hence the polling. The pattern is tied to
  // both ends, so the label "From a manager:" must not be selected along with the message.
  await expect
    .poll(() => page.evaluate(() => String(getSelection())))
    .toMatch(/^Wishing you .* Seder\.$/);
});

test('an article opened offline loads when the connection returns', async ({ page, context }) => {
  await open(page, '/blog/how-to-never-forget-a-birthday-again');
  await context.setOffline(true);
  // The first article was opened online, but this one's text is fetched when its link is followed,
  // which now fails.
  await page.getByRole('link', { name: 'Is It Rude to Forget a Birthday?' }).first().click();
  await expect(page.getByRole('heading', { name: 'You are offline' })).toBeVisible();
  await context.setOffline(false);
  // Nothing is clicked after reconnecting: the page has to try again by itself.
  await expect(page.getByText('Rudeness is a choice')).toBeVisible();
});

test('a comparison is a table or cards, and its two bars leave each other in view', async ({
  page,
}) => {
  // An unknown name leads back to the list of comparisons.
  await open(page, '/compare/no-such-app');
  await expect(page).toHaveURL('/compare');
  await page.getByRole('link', { name: 'Read full comparison: Tivalune vs Birday' }).click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Tivalune vs Birday');
  await expect(page.getByRole('cell', { name: 'Android (open source)' })).toBeVisible();

  const bars = page.getByRole('complementary', { name: 'Sign up prompt' });
  await page.mouse.wheel(0, 900);
  // Scrolling brings up both bars. The check also guards the one below, where two missing bars
  // would give undefined on both sides and pass.
  await expect(bars).toHaveCount(2);
  for (const width of [1280, 700]) {
    await page.setViewportSize({ width, height: 800 });
    const [upper, lower] = await bars.evaluateAll((all) =>
      all.map((bar) => bar.getBoundingClientRect()),
    );
    // The upper bar ends exactly where the lower one starts, so neither covers the other nor
    // leaves a gap. Both widths are tried because the layout may change between them.
    expect(upper?.bottom).toBe(lower?.top);
  }

  await page.setViewportSize({ width: 375, height: 800 });
  await expect(page.getByRole('table')).toBeHidden();
  await expect(
    page.getByRole('definition').filter({ hasText: 'Android (open source)' }),
  ).toBeVisible();
});

test.describe('without scripts', () => {
  test.use({ javaScriptEnabled: false });

  test('an article can be read and its contents list works', async ({ page }) => {
    await page.goto('/blog/birthday-traditions-around-the-world');
    // With scripts off the browser itself has to follow the link to its heading, so this works
    // just with a plain anchor.
    await page.getByRole('link', { name: '04 Northern Europe' }).click();
    await expect(page.getByText('showered with cinnamon')).toBeInViewport();
  });
});
