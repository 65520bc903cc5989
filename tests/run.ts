/*
 * Runs the project's checks in parallel child processes, prints the output of each in one piece,
 * then a summary. Chromium is ensured first. A failing command resolves its promise instead of
 * rejecting it, so Promise.all still waits for the other checks.
 */
import { spawn } from 'node:child_process';
import { stripVTControlCharacters } from 'node:util';
import { ensureChromium } from './helpers/chromium.ts';

/** What `npm test` checks, side by side; each check's output appears when it ends. */
const checks = {
  'format and lint': 'biome ci --error-on-warnings',
  types: 'tsc -b',
  'unused code': 'knip',
  'unit tests': 'vitest run',
  'browser tests': 'vite build --logLevel warn && playwright test',
};

/** Playwright's report ends with "2 flaky" and an indented line for each such test. */
const retriedTests = (output: string) =>
  stripVTControlCharacters(output).match(/^ {2}\d+ flaky\n((?: {4}.+\n)+)/m)?.[1];

function run(name: string, command: string): Promise<{ passed: boolean; retried?: string }> {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    // Comes after both pipes have ended, so the output is complete. The code is null if a signal
    // ended the shell, which counts as failed.
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`\n── ${name}: ${code === 0 ? 'passed' : 'FAILED'} in ${seconds} s\n${output}`);
      resolve({ passed: code === 0, retried: retriedTests(output) });
    });
  });
}

ensureChromium();
const results = await Promise.all(Object.entries(checks).map(([name, cmd]) => run(name, cmd)));
const passed = results.filter((result) => result.passed).length;
for (const { retried } of results) if (retried) console.log(`passed only on a retry:\n${retried}`);
console.log(`checks: ${passed} passed, ${results.length - passed} failed`);
// With 4 of 5 passed this is 1. Setting it, unlike calling process.exit, lets pending output be
// written first.
process.exitCode = passed === results.length ? 0 : 1;
