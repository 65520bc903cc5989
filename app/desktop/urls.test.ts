/*
 * Checks with tables of examples how the app reads URLs: file URLs as routes, routes as window
 * titles, links that may leave the app, and settings from the environment.
 */
import { expect, test, vi } from 'vitest';
import { appRouteFromFileUrl } from './appUrls.ts';
import { readEnvironment } from './config.ts';
import { externalLinkGate } from './distributionPolicy.ts';
import { windowTitleForUrl } from './windowTitle.ts';

// Vitest runs this block before the imports, so modules that read these variables while loading
// get the stubbed values.
vi.hoisted(() => {
  vi.stubEnv('VITE_SITE_ORIGIN', 'https://tivalune.example');
  vi.stubEnv('VITE_OTHER_HOSTS', 'mirror.example');
});

// The query is kept and the fragment dropped. `dist-old` shows that the app's folder must match as
// a whole name, not just as a prefix.
test.each([
  ['file:///app/dist/index.html#/home', undefined],
  ['file:///index.html', '/'],
  ['file:///app/dist/events/index.html?a=1#b', '/events?a=1'],
  ['file:///app/dist-old/events', '/app/dist-old/events'],
  ['https://example.com/events', undefined],
])('%s has the route %s', (url, route) => {
  expect(appRouteFromFileUrl(url, '/app/dist/index.html')).toBe(route);
});

// The page title counts only on the plain log-in screen, and `forgot=1` wins over `tab=signup`.
// `constructor` must not find a property that every object inherits.
test.each([
  ['/events/', 'Sign up free | Tivalune', 'Dates – Tivalune'],
  ['/login', 'Sign up free | Tivalune', 'Sign up – Tivalune'],
  ['/login?forgot=1&tab=signup', '', 'Reset password – Tivalune'],
  ['/account?tab=settings', '', 'Settings – Tivalune'],
  ['/greeting-generator', 'Generator', 'Tivalune'],
  ['constructor', '', 'Tivalune'],
])('the window at %s with the page title "%s" is called %s', (route, pageTitle, title) => {
  expect(windowTitleForUrl(`file:///app/dist/index.html#${route}`, pageTitle)).toBe(title);
});

// The same privacy page opens with `embed=1` and is refused without it. Capitals, `www` and a port
// don't hide the site's own host, while a host that merely ends in the same letters is a different
// one.
test.each([
  ['https://tivalune.example/privacy?embed=1', true],
  ['https://tivalune.example/login?forgot=1', true],
  ['https://nottivalune.example/', true],
  ['mailto:ann@example.com', true],
  ['https://tivalune.example/privacy', false],
  ['https://WWW.Tivalune.example:8443/', false],
  ['https://mirror.example/', false],
  ['http://example.com/', false],
  ['nonsense', false],
])('the app-store build opens %s: %s', (url, opens) => {
  const open = vi.fn(async () => {});
  externalLinkGate('mas', open)(url);
  expect(open).toHaveBeenCalledTimes(Number(opens));
});

// In the functions origin, the part before the @ is user information and the real host is
// evil.example. The setting is therefore ignored, and the packaged value stays.
test('only an unpackaged app takes settings from the environment, and only local ones', () => {
  const updateFeed = 'http://127.0.0.1:9/a/latest.json';
  const env = {
    NODE_ENV: 'development',
    TIVALUNE_UPDATE_FEED: updateFeed,
    TIVALUNE_DESKTOP_SIGNIN_URL: 'x',
    TIVALUNE_FUNCTIONS_ORIGIN: 'http://127.0.0.1:9@evil.example/demo-a/us-central1',
  };
  const packaged = readEnvironment(true, {});
  expect(readEnvironment(true, env)).toEqual(packaged);
  expect(readEnvironment(false, env)).toEqual({
    ...packaged,
    isDev: true,
    updateFeed,
    signInPage: 'x',
  });
  expect(readEnvironment(false, {}).updateFeed).toBeUndefined();
});
