import { settings } from '../../config/settings.ts';
import { getDesktopBridge } from '../browser/environment.ts';
import type { DesktopBridge } from '../desktop/bridge.ts';
import { errorReportKey, isIgnorableError, isUnreportable, toError } from './reportable.ts';
import type { ReportClient, ReportTarget } from './reportClient.ts';

export type ReportOptions = {
  /** What the person was doing, and the step of it that failed. */
  flow?: string;
  step?: string;
  level?: 'fatal' | 'error' | 'warning' | 'info';
  extra?: Record<string, unknown>;
  /** False for uncaught errors. */
  handled?: boolean;
  /** Reports expected errors too, also while offline. */
  force?: boolean;
};

export type Report = ReportOptions & { error: Error };

const reportsPerPage = 20;
const reportsWaiting = 10;
const startDelay = 15_000;
const startDelayWithReports = 2_000;

let isOff = false;
let client: ReportClient | undefined;
let userId: string | undefined;
let waiting: Report[] = [];
let startSoon = () => {};
const taken = new Set<string>();

/** Reports an unexpected error, scrubbed of personal data. Returns whether it was accepted. */
export function reportError(thrown: unknown, options: ReportOptions = {}): boolean {
  if (!options.force && isUnreportable(thrown)) return false;
  const report = { ...options, error: toError(thrown) };
  if (!isNewError(report.error, options.flow)) return false;
  if (client) client.send(report);
  else if (waiting.length < reportsWaiting) {
    waiting.push(report);
    startSoon();
  }
  return true;
}

/** Deduplicates errors per flow, and caps the reports per page load. */
export function isNewError(error: Error, flow?: string): boolean {
  const key = errorReportKey(error, flow);
  if (isOff || isIgnorableError(error) || taken.has(key) || taken.size >= reportsPerPage) {
    return false;
  }
  taken.add(key);
  return true;
}

/** Sets the user ID for reports from a browser. */
export function setErrorReportUser(id: string | undefined) {
  userId = id;
}

/** Catches uncaught errors until the reporting SDK has loaded. */
export function installEarlyErrorListeners() {
  const report = (thrown: unknown, flow: string) => {
    if (!client) reportError(thrown, { flow, handled: false, force: true });
  };
  addEventListener('error', ({ error, message }) => report(error ?? message, 'unhandled_error'));
  addEventListener('unhandledrejection', ({ reason }) => report(reason, 'unhandled_rejection'));
}

/** In the Mac app its own settings decide; in a browser only the published site reports. */
export function startErrorReporting(release: string) {
  const bridge = getDesktopBridge();
  if (bridge?.crashReporting?.config) startInDesktopApp(bridge, release);
  else startInBrowser(release);
}

async function startInDesktopApp({ desktop, crashReporting }: DesktopBridge, release: string) {
  desktop?.onCommand?.((command) => {
    if (command.crashReporting === false) turnOff();
  });
  const answer = await crashReporting?.config?.().catch(() => undefined);
  if (!answer?.enabled) return turnOff();
  const { dsn, distribution = 'unknown' } = answer;
  await load({
    dsn,
    release: answer.release ?? release,
    tags: { runtime: 'desktop', distribution },
  });
}

function startInBrowser(release: string) {
  const isPublished = location.hostname === new URL(settings.siteOrigin).hostname;
  const dsn = settings.reportingAddress;
  if (!import.meta.env.PROD || !isPublished || !dsn) return turnOff();
  const start = () => load({ dsn, release, tags: { runtime: 'web' }, userId: () => userId });
  setTimeout(start, startDelay);
  startSoon = () => {
    startSoon = () => {};
    whenLoaded(() => setTimeout(start, startDelayWithReports));
  };
  if (waiting.length > 0) startSoon();
}

function whenLoaded(run: () => void) {
  if (document.readyState === 'complete') run();
  else addEventListener('load', run, { once: true });
}

let starting: Promise<void> | undefined;

function load(target: Omit<ReportTarget, 'isNewError'>): Promise<void> {
  starting ??= start({ ...target, isNewError }).catch(turnOff);
  return starting;
}

const reportAddress = /^https:\/\/[\da-f]{16,64}@[\w.-]+\/\d+$/i;

async function start(target: ReportTarget) {
  if (!reportAddress.test(target.dsn)) return turnOff();
  const { startReportClient } = await import('./reportClient.ts');
  if (isOff) return;
  client = startReportClient(target);
  waiting.forEach(client.send);
  waiting = [];
  window.__tivaluneReporterTest = (
    message = "Production test error of Tivalune's error reporter.",
  ) => reportError(new Error(message), { flow: 'manual_reporter_test', force: true });
}

/** Turns reporting off until the next page load. */
function turnOff() {
  isOff = true;
  waiting = [];
  client?.close();
  client = undefined;
}

declare global {
  interface Window {
    /** Sends a test report by hand. */
    __tivaluneReporterTest?: (message?: string) => boolean;
  }
}
