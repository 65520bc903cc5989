import type { UpdateState } from '#rules/mac/records.ts';
import { recordOf } from '#rules/untrusted.ts';
import { messageOf } from './validate.ts';

const VERSION = /^\d{1,4}\.\d{1,4}\.\d{1,6}$/;

/** 1 if `a` is newer, -1 if it is older; 0 also when either is not of the form x.y.z. */
function compareVersions(a: string, b: string): number {
  if (!VERSION.test(a) || !VERSION.test(b)) return 0;
  return Math.sign(a.localeCompare(b, 'en', { numeric: true }));
}

type Options = {
  currentVersion: string;
  feed: string;
  fetch(url: string, init: RequestInit): Promise<Response>;
  /** Called once for each newer version. */
  onNewVersion(): void;
};

/** Reads the newest version from the website. It never downloads or installs anything. */
export class UpdateChecker {
  state: UpdateState = { available: false, version: null, checkedAt: null, error: null };
  readonly #options: Options;

  constructor(options: Options) {
    this.#options = options;
  }

  /** Never rejects: a failure is recorded in the state, which keeps a version found earlier. */
  async check(): Promise<UpdateState> {
    try {
      const latest = await this.#latestVersion();
      const available = compareVersions(latest, this.#options.currentVersion) > 0;
      const isNews = available && latest !== this.state.version;
      this.state = {
        available,
        version: available ? latest : null,
        checkedAt: Date.now(),
        error: null,
      };
      if (isNews) this.#options.onNewVersion();
    } catch (error) {
      this.state = { ...this.state, checkedAt: Date.now(), error: messageOf(error).slice(0, 120) };
    }
    return this.state;
  }

  async #latestVersion(): Promise<string> {
    const response = await this.#options.fetch(this.#options.feed, {
      cache: 'no-store',
      redirect: 'error',
      signal: AbortSignal.timeout(15_000),
    });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    const { version } = recordOf(await response.json());
    if (typeof version === 'string' && VERSION.test(version)) return version;
    throw new Error('No version in update feed');
  }
}
