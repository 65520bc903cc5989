/*
 * Starts the Sentry SDK and controls what leaves through it. Errors arrive in two ways:
 * `reportError` hands them to `send`, and the SDK catches uncaught ones by itself. Both end in
 * `beforeSend`, which drops unwanted events and scrubs the rest.
 */
import {
  browserTracingIntegration,
  captureException,
  close,
  type ErrorEvent,
  type EventHint,
  init,
  setTags,
  withScope,
} from '@sentry/browser';
import { errorCodeOf, ignoredErrorPatterns, isIgnorableError, toError } from './reportable.ts';
import type { Report } from './reportError.ts';
import { scrubDeep, scrubEvent } from './scrub.ts';

export type ReportTarget = {
  dsn: string;
  release: string;
  tags: Record<string, string>;
  /** Omitted for anonymous reports. */
  userId?: () => string | undefined;
  /**
   * Has a side effect: a true answer takes one of the page's limited places for reports.
   */
  isNewError(error: Error, flow: string): boolean;
};

export type ReportClient = { send(report: Report): void; close(): void };

/** Starts the reporting SDK; this module is loaded only when reporting is configured. */
export function startReportClient(target: ReportTarget): ReportClient {
  init({
    dsn: target.dsn,
    release: target.release,
    environment: 'production',
    dataCollection: { userInfo: false, cookies: false, httpHeaders: false, httpBodies: [] },
    enhanceFetchErrorMessages: false,
    tracesSampleRate: 0.1,
    integrations: [browserTracingIntegration()],
    ignoreErrors: ignoredErrorPatterns,
    denyUrls: [
      /^https:\/\/www\.gstatic\.com\/recaptcha\//,
      /^(chrome|moz|safari|safari-web)-extension:/i,
    ],
    // Null drops the event. The user ID is asked for at each event, so a log-in after the start
    // still counts.
    beforeSend: (event, hint) =>
      isWanted(event, hint, target) ? scrubEvent(event, target.userId?.()) : null,
    beforeSendSpan: (span) => scrubDeep(span),
    beforeBreadcrumb: (breadcrumb) => scrubDeep(breadcrumb),
  });
  setTags(target.tags);
  return { send, close };
}

/** Uncaught errors bypass `reportError`, so they are filtered and deduplicated here. */
function isWanted(event: ErrorEvent, hint: EventHint, { isNewError }: ReportTarget): boolean {
  const thrown = hint.originalException;
  if (thrown && isIgnorableError(thrown)) return false;
  const mechanism = hint.mechanism ?? event.exception?.values?.[0]?.mechanism;
  // Errors from `send` have already been counted by `reportError`. Asking `isNewError` again would
  // count them a second time, under the flow 'unhandled'.
  if (mechanism?.handled !== false) return true;
  return isNewError(toError(thrown ?? event.message ?? 'unknown'), 'unhandled');
}

/**
 * Uses no `this`, so it can be passed unbound to `forEach`.
 */
function send({ error, flow, step, level, extra, handled = true }: Report) {
  // The tags, level and details set on this scope end with it and don't leak into later events.
  withScope((scope) => {
    const code = errorCodeOf(error);
    scope.setTags({
      ...(flow && { flow }),
      ...(step && { step }),
      ...(code && { error_code: code }),
      handled: handled ? 'yes' : 'no',
    });
    if (level) scope.setLevel(level);
    // Scrubbing starts at the top of `extra` here; in `beforeSend` the same values lie two levels
    // deeper, nearer to the depth at which `scrubDeep` stops.
    if (extra) scope.setContext('details', scrubDeep(extra));
    captureException(error);
  });
}
