// Opens the built Mac app. The local backend starts with it, unless it runs already or isn't used.
import { spawn } from 'node:child_process';
import { settings } from '../../src/config/settings.ts';

/** Another program on the port has no outbox; the backend then says that the port is in use. */
const isRunning = () =>
  fetch(`${settings.servedOrigin}/outbox.json`)
    .then((answer) => answer.json())
    .then(Array.isArray, () => false);

const hasBackend = settings.cloudProjectConfig ?? (await isRunning());
if (!hasBackend) await import('../../backend/main.ts');

spawn('electron', ['dist-mac'], { stdio: 'inherit' }).on('exit', (code) => {
  process.exitCode = code ?? 1;
  if (hasBackend) process.exit();
  else process.kill(process.pid); // The signal lets the backend close its database.
});
