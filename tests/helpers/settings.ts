import type { BrowserContext } from '@playwright/test';

/** Serves the web app as if it had been built with these settings, which saves a second build. */
export async function withSettings(context: BrowserContext, values: Record<string, string>) {
  await context.route('**/assets/settings-*.js', async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    const body = script.replace('{BASE_URL:', `{...${JSON.stringify(values)},BASE_URL:`);
    await route.fulfill({ response, body });
  });
}
