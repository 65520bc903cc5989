import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { liveChannelPorts } from '#rules/liveChannelPorts.ts';

/** The administrator of every test server. */
export const adminEmail = 'admin@tivalune.example';

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });
}

/** Takes a port until this process ends. */
function take(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => resolve(true)).unref();
  });
}

/**
 * Finds a free port followed by free live-channel ports. The search starts from the process ID, and
 * takes the port after them, so that no other process picks the same ones before they are in use.
 */
export async function findPort(slot = process.pid): Promise<number> {
  const first = 20_000 + 10 * (slot % 1000);
  const ports = Array.from({ length: 1 + liveChannelPorts }, (_, index) => first + index);
  const free = (await take(first + ports.length)) && (await Promise.all(ports.map(isFree)));
  return free && !free.includes(false) ? first : findPort(slot + 1);
}

type Options = {
  /** Puts something into the data folder before the start. */
  fill?: (data: string) => Promise<void>;
  smtpUrl?: string;
  aiUrl?: string;
  /** As `npm run dev`, with the data folder inside the project. */
  isDevelopment?: boolean;
};

/**
 * Starts the whole system on a port of its own. Its data is gone when it stops. It never uses the
 * developer's mail server or AI service.
 */
export async function startServer(
  port: number,
  { fill, smtpUrl = '', aiUrl = '', isDevelopment = false }: Options = {},
) {
  const data = mkdtempSync(isDevelopment ? '.data-' : join(tmpdir(), 'tivalune-'));
  await fill?.(data);
  const options = isDevelopment ? ['--dev'] : [];
  const env = {
    ...process.env,
    NODE_ENV: undefined, // Vite keeps a cache for each value, and only the latest one.
    PORT: String(port),
    TIVALUNE_DATA: data,
    TIVALUNE_TEST: '1',
    TIVALUNE_TEST_BUILD: 'dist-test',
    SMTP_URL: smtpUrl,
    AI_API_KEY: aiUrl && 'key',
    AI_BASE_URL: aiUrl,
    VITE_ADMIN_EMAIL: adminEmail,
  };
  const start = (now = '') =>
    new Promise<ChildProcess>((resolve, reject) => {
      const child = spawn(process.execPath, ['backend/main.ts', ...options], {
        env: { ...env, TIVALUNE_TEST_CLOCK: now },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      // Waits for its first output; polling the port could reach another server.
      child.stdout.once('data', () => resolve(child));
      child.once('exit', () => reject(new Error(`The server on port ${port} did not start.`)));
    });
  const end = (signal: NodeJS.Signals) =>
    new Promise<void>((resolve) => {
      child.once('exit', () => resolve());
      child.kill(signal);
    });
  let child = await start();
  return {
    url: `http://localhost:${port}`,
    data,
    /**
     * Kills the server at once, as a power cut would, and starts it again on the same data, with its
     * clock at `now` or right.
     */
    async crashAndRestart(now?: string) {
      await end('SIGKILL');
      child = await start(now);
    },
    /** Ends the server as Ctrl+C does, and starts it again on the same data. */
    async restart(whileStopped = () => {}) {
      await end('SIGTERM');
      whileStopped();
      child = await start();
    },
    async stop() {
      await end('SIGTERM');
      rmSync(data, { recursive: true, force: true });
    },
  };
}

export type Server = Awaited<ReturnType<typeof startServer>>;
