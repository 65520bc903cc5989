// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import {
  forgetDesktopLogin,
  isDesktopApp,
  isEmbeddedView,
  loginSubtitle,
  rememberDesktopLogin,
  syncDesktopTheme,
  withEmbedParam,
} from './environment.ts';

afterEach(() => {
  // The bridge is what makes these tests run as the Mac app, so one left behind would change the
  // next test.
  delete window.desktopBridge;
});

test('pages are embedded on request, and always in the app-store build', () => {
  expect(isEmbeddedView('?embed=1')).toBe(true);
  window.desktopBridge = { isDesktopShell: true, env: { distribution: 'direct' } };
  expect([isDesktopApp(), isEmbeddedView()]).toEqual([true, false]);
  window.desktopBridge = { isDesktopShell: true, env: { distribution: 'mas' } };
  expect(isEmbeddedView()).toBe(true);
  expect(withEmbedParam('/terms', true)).toBe('/terms?embed=1');
  expect(withEmbedParam('/terms?x=1', true)).toBe('/terms?x=1&embed=1');
});

test('the Mac app greets those who have logged in there before', () => {
  const firstRun = 'A reminder the day before, with your message ready to send.';
  // Outside the app this stores nothing, which the tagline two steps later proves: it would not
  // show if the mark had been set.
  rememberDesktopLogin();
  expect(loginSubtitle()).toBe('Welcome back.');
  window.desktopBridge = { isDesktopShell: true };
  expect(loginSubtitle()).toBe(firstRun);
  rememberDesktopLogin();
  expect(loginSubtitle()).toBe('Welcome back.');
  forgetDesktopLogin();
  expect(loginSubtitle()).toBe(firstRun);
});

test('the Mac app is notified once of each change between light and dark', async () => {
  // The first call fails, so the theme counts as not sent and the next class change has to repeat
  // it.
  const setTheme = vi.fn().mockRejectedValueOnce(new Error('not ready')).mockResolvedValue({});
  window.desktopBridge = { isDesktopShell: true, desktop: { setTheme } };
  const stop = syncDesktopTheme();
  // A mirror is already running, so this second call does nothing; otherwise `light` would arrive
  // twice.
  syncDesktopTheme();
  await expect.poll(() => setTheme.mock.calls).toEqual([['light']]);
  const page = document.documentElement;
  const themesAfter = async (className: string) => {
    page.className = className;
    // Mutation observers report in a microtask, so they have run by the time a timer fires.
    await new Promise((resolve) => setTimeout(resolve));
    return setTheme.mock.calls.flat();
  };
  // The theme is still light, but the failed first call is made up for here.
  expect(await themesAfter('embed')).toEqual(['light', 'light']);
  expect(await themesAfter('embed dark')).toEqual(['light', 'light', 'dark']);
  // The class changed while the theme stayed dark, so nothing is sent.
  expect(await themesAfter('dark')).toEqual(['light', 'light', 'dark']);
  stop();
  expect(await themesAfter('')).toEqual(['light', 'light', 'dark']);
});
