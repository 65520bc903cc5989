// Builds and opens the Mac app. The local backend starts with it, unless it runs already or isn't
// used.
import { spawn, spawnSync } from 'node:child_process';
import { settings } from '../../src/config/settings.ts';

if (process.platform !== 'darwin') {
  console.error('The Mac app needs macOS. Anywhere else, use Tivalune in a browser: npm start');
  process.exit(1);
}
const build = spawnSync('npm', ['run', '--silent', 'build:mac'], { stdio: 'inherit' });
if (build.status !== 0) process.exit(1);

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
