import { storageSentence } from './database/database.ts';

/** Begins each entry of the log with its time. A problem of the disk is a sentence, not a stack. */
export function openLog(folder: string) {
  for (const level of ['log', 'warn', 'error'] as const) {
    const write = console[level];
    console[level] = (...parts: unknown[]) => {
      const time = new Date().toLocaleString('sv'); // 2026-12-27 08:30:00
      write(time, ...parts.map((part) => storageSentence(folder, part) ?? part));
    };
  }
  // A log on a full disk, or one that nobody reads any longer, must not end the server.
  for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {});
}
