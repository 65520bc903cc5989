/*
 * Gets reCAPTCHA Enterprise tokens, loading Google's script on first need.
 * `getRecaptchaScoreToken` rejects when something fails, while `scoreTokenFor` turns a failure or
 * a long wait into null, so that its callers can go on without a token.
 */
import { settings } from '../../config/settings.ts';
import { isDesktopApp } from '../browser/environment.ts';
import { limitTime } from '../limitTime.ts';

type Captcha = {
  ready(callback: () => void): void;
  execute(siteKey: string, options: { action: string }): Promise<string>;
};

declare global {
  interface Window {
    grecaptcha?: { enterprise?: Captcha };
  }
}

const siteKey = settings.apiKeys.recaptchaAnalyticsSiteKey;

/**
 * Shared by all callers, so that calls made at the same time add one script tag between them.
 */
let loading: Promise<Captcha> | undefined;

function loadCaptcha(key: string): Promise<Captcha> {
  loading ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `https://www.google.com/recaptcha/enterprise.js?render=${encodeURIComponent(key)}`;
    script.async = true;
    // The load event only tells that the script ran, so the API's presence is checked too.
    script.onload = () =>
      window.grecaptcha?.enterprise
        ? resolve(window.grecaptcha.enterprise)
        : reject(new Error('reCAPTCHA Enterprise unavailable'));
    script.onerror = () => reject(new Error('reCAPTCHA Enterprise failed to load'));
    document.head.append(script);
  });
  return loading;
}

/** A token that lets the backend tell people from bots. */
export async function getRecaptchaScoreToken(action: string): Promise<string> {
  if (!siteKey) throw new Error('reCAPTCHA score key is not configured');
  const captcha = window.grecaptcha?.enterprise ?? (await loadCaptcha(siteKey));
  // `execute` may only be called once the library reports that it is ready, which can be later
  // than the script's load.
  await new Promise<void>((resolve) => captcha.ready(resolve));
  return captcha.execute(siteKey, { action });
}

/** The token, or none if it doesn't arrive in time. */
export async function scoreTokenFor(action: string, longestWait = 2000): Promise<string | null> {
  if (!siteKey || isDesktopApp()) return null;
  // Caught here rather than after the wait, so that a failure after the time limit doesn't become
  // an unhandled rejection.
  const token = getRecaptchaScoreToken(action).catch(() => null);
  return (await limitTime(token, longestWait, () => null)) || null;
}
