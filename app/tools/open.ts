// Opens the built Mac app. The local backend starts with it, unless it runs already or isn't used.
import { spawn } from 'node:child_process';
import { settings } from '../../src/config/settings.ts';

const hasBackend =
  settings.cloudProjectConfig ?? (await fetch(settings.servedOrigin).catch(() => {}));
if (!hasBackend) await import('../../backend/main.ts');

spawn('electron', ['dist-mac'], { stdio: 'inherit' }).on('exit', (code) => {
  process.exitCode = code ?? 1;
  if (hasBackend) process.exit();
  else process.kill(process.pid); // The signal lets the backend close its database.
});
