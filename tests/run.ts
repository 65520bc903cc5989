import { spawn } from 'node:child_process';
import { ensureChromium } from './chromium.ts';

/** What `npm test` checks, side by side; each check's output appears when it ends. */
const checks = {
  'format and lint': 'biome ci --error-on-warnings',
  types: 'tsc',
  'unused code': 'knip',
  'unit tests': 'vitest run',
  'browser tests': 'npm run build && playwright test',
};

function run(name: string, command: string): Promise<boolean> {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`\n── ${name}: ${code === 0 ? 'passed' : 'FAILED'} in ${seconds} s\n${output}`);
      resolve(code === 0);
    });
  });
}

ensureChromium();
const results = await Promise.all(Object.entries(checks).map(([name, cmd]) => run(name, cmd)));
const passed = results.filter(Boolean).length;
console.log(`checks: ${passed} passed, ${results.length - passed} failed`);
process.exitCode = passed === results.length ? 0 : 1;
