/*
 * Opens pages at a width of 320 pixels and fails on page errors, console errors, sideways
 * scrolling or accessibility findings. Public paths become one test apiece and need no login,
 * while the screens behind the login share one test per section, since each group first needs a
 * reset backend, an admin account and a saved person. Both kinds run through the same function,
 * which takes its paths as one string separated by spaces.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './helpers/accessibility.ts';
import { logInTo, newAccount } from './helpers/accounts.ts';
import { expect, test } from './helpers/fixtures.ts';
import { open } from './helpers/open.ts';
import { adminEmail } from './helpers/server.ts';
import { withSettings } from './helpers/settings.ts';

test.use({ viewport: { width: 320, height: 700 } });

/** One page of each kind, by section of the site. */
const publicPages = {
  site: '/ /birthday-reminder /birthday-reminder-app /changelog /about /use-cases /integrations /slack',
  help: '/faq /contact /privacy /subprocessors /anniversary-reminder /employee-birthday-tracker /import-facebook-birthdays',
  messages:
    '/messages /birthday-wishes /birthday-quotes /get-well-messages /greeting-generator /group-card',
  holidays: '/easter /diwali /holiday-calendar /event-calendar',
  tools:
    '/free-tools /age-calculator /baby-names /email-signature /birthday-gift-ideas /what-to-write',
  library:
    '/blog /blog/best-birthday-messages-2026 /templates /templates/forgot-birthday /compare /compare/google-calendar',
  account:
    '/login /signup /invite /reset-password /verify-email /account-deleted /profile/nobody /blog/a/b',
};

const screens = {
  dates: '/home /events /contacts /birthday-calendar /account /account?tab=notifications',
  messages:
    '/greetings /greeting-templates /delivery-tracking /invite /reminder/DATE /greeting-generator?for=DATE',
  administration: '/admin /analytics /email-test',
};

/** Visits each path; none may log an error, scroll sideways or have an accessibility finding. */
async function visit(page: Page, paths: string) {
  // Shared by all paths of a call and never emptied, so an error that arrives after its own step
  // has passed still fails the next one.
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  for (const path of paths.split(' ')) {
    await test.step(path, async () => {
      await open(page, path);
      await expect(page.locator('.animate-wax:visible')).toHaveCount(0);
      await expectAccessible(page);
      // Content that is too wide makes scrollWidth exceed the viewport, so this number has to
      // change together with the width set above.
      expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(320);
      expect(errors).toEqual([]);
    });
  }
}

// Playwright refuses two tests with the same title in a file, so a path may be listed only once
// across the sections.
for (const path of Object.values(publicPages).join(' ').split(' ')) {
  test(`${path} on a narrow phone`, ({ page }) => visit(page, path));
}

for (const [section, paths] of Object.entries(screens)) {
  test(`screens on a narrow phone: ${section}`, async ({ page, context, request }) => {
    test.slow();
    await request.post('/test/reset');
    await withSettings(context, { VITE_ADMIN_EMAIL: adminEmail });
    const { call } = await newAccount(request, adminEmail);
    const person = { name: 'Annabelle Featherstonehaugh-Smythe', eventDate: '1985-03-03' };
    // The long name strains the narrow layout, and the returned id replaces DATE in paths such as
    // /reminder/DATE.
    const { eventId } = await call('createContact', person);
    await logInTo(page, adminEmail, '/contacts');
    await visit(page, paths.replaceAll('DATE', eventId));
  });
}
