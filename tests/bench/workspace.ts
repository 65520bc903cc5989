// The workspace on a slow phone: its cold start, and 5,000 people against 50. Takes three minutes:
// npx vite build -l warn && npx node tests/bench/workspace.ts [another built checkout, to compare starts]

import { setTimeout as wait } from 'node:timers/promises';
import { type BrowserContext, chromium, type Locator, type Page } from '@playwright/test';
import { addDays } from '#rules/civilDate.ts';
import { logInTo, newAccount } from '../helpers/accounts.ts';
import { findChromium } from '../helpers/chromium.ts';
import { median, ms, report, slowPhone } from '../helpers/measure.ts';
import { findPort, startServer } from '../helpers/server.ts';

const runs = 7;
const [otherCheckout] = process.argv.slice(2);

const browser = await chromium.launch({ executablePath: findChromium() });
const server = await startServer(await findPort());
// The order matters: the first server starts in this checkout, the second only after the change of
// directory, so that it runs the other one.
if (otherCheckout) process.chdir(otherCheckout);
const other = otherCheckout ? await startServer(await findPort()) : undefined;
try {
  await compareColdStarts();
  await compareSizes();
} finally {
  await browser.close();
  await server.stop();
  await other?.stop();
}

async function compareColdStarts() {
  // One user on each server. Without another checkout there is a single user, and the loops below
  // work the same.
  const users = [await userWith(20), ...(other ? [await userWith(20, other.url)] : [])];
  const times = users.map((): number[] => []);
  // In turns, so that a busy machine slows both alike.
  for (let run = 0; run < runs; run++) {
    for (const [index, user] of users.entries()) {
      const page = await newSlowTab(user);
      times[index]?.push(await openDashboard(page));
      // Closes only the tab. The context stays, and the user stays logged in for the next run.
      await page.close();
    }
  }
  // Without another checkout the second median is undefined, and compare leaves out the ratio.
  const [here = 0, there] = times.map(median);
  compare('cold start with 20 people', here, there, 'in the other checkout');
}

async function compareSizes() {
  // One after the other: the small account is finished and its browser context closed before the
  // large one is created.
  const [few, many] = [await measureWith(50), await measureWith(5000)];
  compare('5,000 people: dashboard shown', many.shown, few.shown);
  compare('5,000 people: its longest stall', many.stall, few.stall);
  compare('5,000 people: pin', many.pin, few.pin);
  compare('5,000 people: save', many.save, few.save);
}

async function measureWith(people: number) {
  const page = await newSlowTab(await userWith(people));
  const shown = await openDashboard(page);
  // Must follow directly, as it observes the same tab while the rest is still loading.
  const stall = await longestStall(page);

  await page.getByRole('button', { name: 'Open navigation menu' }).click();
  await page.getByRole('link', { name: 'People' }).click();
  await page.getByText('All changes saved').waitFor();
  // Looked up anew at each use, so it means whichever row is first at that moment, even if the
  // order changes.
  const row = page.locator('[data-row]').first();
  // Opens the menu and returns the entry without clicking it, so that timeClick measures the
  // choice and not the way to it.
  const choose = async (name: RegExp) => {
    await row.getByRole('button', { name: 'More actions' }).click();
    return page.getByRole('menuitem', { name });
  };
  const [pins, saves]: [number[], number[]] = [[], []];
  for (let run = 0; run < runs; run++) {
    // Even runs pin and odd runs unpin, seven in all. The pattern fits both entries, and the
    // notices can't be confused, because 'Unpinned' doesn't contain 'Pinned' with a capital
    // letter.
    pins.push(await timeClick(await choose(/pin/i), run % 2 ? 'Unpinned' : 'Pinned'));
    await (await choose(/Quick edit/)).click();
    // The number makes the name new in each run, so there is a change to save.
    await row.getByLabel('Name').fill(`Mia Hill ${run}`);
    saves.push(await timeClick(row.getByRole('button', { name: 'Save' }), 'Changes saved.'));
  }
  await page.context().close();
  return { shown, stall, pin: median(pins), save: median(saves) };
}

/** A browser in which a user with so many people is logged in. */
async function userWith(people: number, baseURL = server.url) {
  const context = await browser.newContext({ baseURL, viewport: { width: 375, height: 740 } });
  // On a slow phone with 5,000 people, steps may take far longer than the usual limit, so each
  // gets two minutes.
  context.setDefaultTimeout(120_000);
  const { email, call } = await newAccount(context.request);
  const page = await context.newPage();
  // The tab is closed afterwards, but the login stays in the context, where newSlowTab opens its
  // tabs.
  await logInTo(page, email, '/account');
  await page.close();
  for (let index = 0; index < people; index++) {
    // Birthdays three days apart: Person 1 is born on 1960-01-04, and 5,000 people spread over
    // about 41 years.
    const eventDate = addDays('1960-01-01', index * 3);
    await call('createContact', {
      name: `Person ${index}`,
      email: `p${index}@example.org`,
      eventDate,
    });
  }
  return context;
}

/** A new tab on a slow phone, with an empty cache. */
async function newSlowTab(context: BrowserContext) {
  const page = await context.newPage();
  const devtools = await slowPhone(page);
  await devtools.send('Network.clearBrowserCache');
  return page;
}

/** The time until the dashboard lists the next dates. */
async function openDashboard(page: Page) {
  // Returns as soon as the answer begins to arrive, so the check below already runs while the page
  // loads.
  await page.goto('/home', { waitUntil: 'commit' });
  // The check returns the page's own clock, which starts with the navigation. So the figure is the
  // moment at which the heading was found, without the trip back to Node.
  const shown = await page.waitForFunction(
    () => document.querySelector('main li h2') && performance.now(),
  );
  return Number(await shown.jsonValue());
}

/** The longest that the page can't react, while people and reminders load in the background. */
function longestStall(page: Page) {
  return page.evaluate(async () => {
    // The browser reports only tasks of 50 ms or more. The 0 keeps the maximum at 0 if there are
    // none, where an empty list would give -Infinity.
    const tasks = [0];
    new PerformanceObserver((list) => {
      tasks.push(...list.getEntries().map(({ duration }) => duration));
    }).observe({ type: 'longtask' });
    await new Promise((resolve) => setTimeout(resolve, 20_000));
    return Math.max(...tasks);
  });
}

/** The time from a click until the frame that shows its notice. */
async function timeClick(button: Locator, notice: string) {
  // Lets the work of the step before settle, so it doesn't slow down this click.
  await wait(1000);
  // Clicks and measures inside the page, so Playwright's own checks before a click and its
  // messages aren't included.
  return button.evaluate(async (element: HTMLElement, text) => {
    const start = performance.now();
    element.click();
    const notices = document.querySelector('[aria-label="Notices"]');
    // Waits for a frame before each look, so the shortest result is one frame, and the time is
    // exact to about a frame.
    do await new Promise(requestAnimationFrame);
    while (!notices?.textContent.includes(text));
    return performance.now() - start;
  }, notice);
}

/**
 * Adds the ratio only if there is a base other than 0: 1800 ms against 1200 ms gives 1.50×.
 */
function compare(what: string, time: number, base?: number, baseIs = 'with 50') {
  const ratio = base ? `, ${(time / base).toFixed(2)}× the ${ms(base)} ${baseIs}` : '';
  report(what, ms(time) + ratio);
}
