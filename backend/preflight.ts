import { accessSync, constants, existsSync } from 'node:fs';
import { resolve } from 'node:path';

// The npm scripts load this with `node --import`. Tests don't, so they never see a developer's .env.

function orExplain(work: () => void, problem: string) {
  try {
    work();
  } catch {
    console.error(problem);
    process.exit(1);
  }
}

for (const folder of ['.', 'node_modules', 'dist'].filter(existsSync)) {
  orExplain(
    () => accessSync(folder, constants.W_OK),
    `The folder ${resolve(folder)} is not writable: change its owner or permissions.`,
  );
}
if (existsSync('.env')) {
  orExplain(
    () => process.loadEnvFile(),
    `The file ${resolve('.env')} can't be read: change its owner or permissions, or replace it.`,
  );
}
