/*
 * Decides whether crashes may be reported and sends the reports. Minidumps go out through
 * Electron's crash reporter, while main-process errors and ended processes become events that
 * `#send` posts itself. Both ways, and the settings handed to the renderer, depend on the same two
 * fields: the parsed DSN and the opt-out flag. The flag is read from a file on construction and
 * rewritten by `setEnabled`.
 */
import { randomUUID } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { CrashReporter } from 'electron';
import type { CrashReportSettings, Distribution } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import {
  type CrashEvent,
  exceptionEvent,
  type ProcessEnd,
  processGoneEvent,
} from './crashEvents.ts';
import { readJson } from './jsonFile.ts';
import { messageOf } from './validate.ts';

/**
 * The anchors and the dot before `sentry` limit reports to hosts under sentry.io: `evilsentry.io`
 * doesn't match.
 */
const DSN_PATTERN = /^https:\/\/([\da-f]{16,64})@([a-z\d.-]+\.sentry\.io)\/(\d+)$/i;
const MAX_MAIN_REPORTS = 10;

/**
 * Undefined for anything but a full match. A missing DSN becomes the text 'undefined', which
 * doesn't match either, and that leaves reporting unconfigured.
 */
function parseDsn(text: unknown) {
  const [dsn, publicKey, host, projectId] = DSN_PATTERN.exec(String(text).trim()) ?? [];
  if (!dsn) return;
  const url = (kind: string) => `https://${host}/api/${projectId}/${kind}/?sentry_key=${publicKey}`;
  return { dsn, minidumpUrl: url('minidump'), envelopeUrl: `${url('envelope')}&sentry_version=7` };
}

/** The build writes the DSN into the app's manifest; none is part of the code. */
export const readConfiguredDsn = (appPath: string): unknown =>
  recordOf(recordOf(readJson(join(appPath, 'package.json'))).tivaluneCrashReporting).dsn;

type Options = {
  dsn: unknown;
  optOutPath: string;
  release: string;
  distribution: Distribution;
  homeDir: string;
  crashReporter: Pick<CrashReporter, 'start' | 'setUploadToServer'>;
  fetch(url: string, init: RequestInit): Promise<Response>;
  whenReady(): Promise<unknown>;
};

/** Reports crashes unless the user opted out. Its own failures never affect the app. */
export class CrashReporting {
  readonly #options: Options;
  readonly #target: ReturnType<typeof parseDsn>;
  /**
   * Keys of the events let through so far, including those whose sending failed. Its size is what
   * `MAX_MAIN_REPORTS` limits.
   */
  readonly #sent = new Set<string>();
  #optedOut: boolean;
  #started = false;

  constructor(options: Options) {
    this.#options = options;
    this.#target = parseDsn(options.dsn);
    // Only a stored `enabled: false` opts out; any other value leaves reporting on.
    this.#optedOut = recordOf(readJson(options.optOutPath)).enabled === false;
  }

  get configured() {
    return this.#target !== undefined;
  }

  get enabled() {
    return this.configured && !this.#optedOut;
  }

  /** Starts the upload of minidumps. */
  start() {
    if (!this.#target || this.#optedOut || this.#started) return;
    const { crashReporter, release, distribution } = this.#options;
    crashReporter.start({
      submitURL: this.#target.minidumpUrl,
      uploadToServer: true,
      compress: true,
      ignoreSystemCrashHandler: false,
      globalExtra: { release, distribution, runtime: 'desktop' },
    });
    this.#started = true;
  }

  /**
   * The flag changes before the file is written, so the choice holds for this run even if it can't
   * be saved.
   */
  setEnabled(enabled: boolean) {
    if (!this.configured) return;
    const { optOutPath, crashReporter } = this.#options;
    this.#optedOut = !enabled;
    try {
      mkdirSync(dirname(optOutPath), { recursive: true });
      writeFileSync(optOutPath, `${JSON.stringify({ enabled })}\n`);
    } catch (error) {
      console.warn('Could not save the crash report setting:', messageOf(error));
    }
    // After a launch with reporting off, the crash reporter hasn't been started, so enabling has
    // to start it. If the user is opting out, `start` sees the flag and returns.
    if (this.#started) crashReporter.setUploadToServer(enabled);
    else this.start();
  }

  rendererConfig(): CrashReportSettings {
    if (!this.#target || this.#optedOut) return { enabled: false };
    const { release, distribution } = this.#options;
    return { enabled: true, dsn: this.#target.dsn, release, distribution };
  }

  reportMainError(error: unknown, kind = 'uncaughtException') {
    return this.#send(exceptionEvent(error, kind, this.#options.homeDir));
  }

  async reportProcessGone(type: string, details: ProcessEnd) {
    const isNormalEnd = details.reason === 'clean-exit' || details.reason === 'killed';
    return !isNormalEnd && this.#send(processGoneEvent(type, details));
  }

  /** Returns whether the service accepted the report. */
  async #send({ key, tags, fields }: CrashEvent): Promise<boolean> {
    if (!this.#target || this.#optedOut) return false;
    if (this.#sent.has(key) || this.#sent.size >= MAX_MAIN_REPORTS) return false;
    // Recorded before the first `await`, so that two equal errors in quick succession can't both
    // pass the check above. A report that fails is not tried again.
    this.#sent.add(key);
    const { release, distribution, fetch, whenReady } = this.#options;
    const event = {
      event_id: randomUUID().replaceAll('-', ''),
      timestamp: Date.now() / 1000,
      platform: 'node',
      logger: 'main',
      release,
      environment: 'production',
      tags: { runtime: 'desktop-main', distribution, ...tags },
      ...fields,
    };
    // A failure of `whenReady` or `fetch` becomes false, so a caller that doesn't await the report
    // causes no unhandled rejection.
    try {
      await whenReady();
      const { dsn, envelopeUrl } = this.#target;
      const header = { event_id: event.event_id, sent_at: new Date().toISOString(), dsn };
      // An envelope is JSON by lines, in this order: its header, the item's header, the event.
      // `JSON.stringify` escapes line breaks inside the values, so each part keeps to one line.
      const response = await fetch(envelopeUrl, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-sentry-envelope' },
        body: [header, { type: 'event' }, event]
          .map((item) => `${JSON.stringify(item)}\n`)
          .join(''),
      });
      return response.ok;
    } catch {
      return false;
    }
  }
}
