import { createServer, type Server } from 'node:http';
import { fileURLToPath } from 'node:url';
import { liveChannelPorts } from '#rules/liveChannelPorts.ts';
import { settings } from '../src/config/settings.ts';
import { openBackend } from './backend.ts';
import { FolderError } from './database/database.ts';
import { isSmtpUrl } from './mail/smtp.ts';
import { type Handler, sendJson } from './web/http.ts';
import { builtStyles, openPages } from './web/page.ts';
import { answerWith } from './web/server.ts';
import { serveSite } from './web/site.ts';
import { serveSource } from './web/source.ts';

const port = Number(process.env.PORT || 5173);
const webOrigin = `http://localhost:${port}`;
/**
 * "file://" is the Mac app's origin; no website can send it. The "null" origin that browsers send
 * for files is not allowed, because any website can send that from a sandboxed frame.
 */
const webOrigins = [webOrigin, `http://127.0.0.1:${port}`, 'file://'];
const isDevelopment = process.argv.includes('--dev');
const built = fileURLToPath(new URL('../dist', import.meta.url));

// The message leaves out the value, which holds a password.
if (settings.smtpUrl && !isSmtpUrl(settings.smtpUrl)) {
  console.error('SMTP_URL must look like smtps://user:password@host:465; see .env.example.');
  process.exit(1);
}

const backend = await openBackend({
  folder: process.env.TIVALUNE_DATA || '.data',
  webOrigin,
  page: openPages(isDevelopment ? '/src/styles.css' : builtStyles(built)),
  hasTestSwitches: process.env.TIVALUNE_TEST === '1',
}).catch((error) => {
  if (!(error instanceof FolderError)) throw error;
  console.error(error.message);
  process.exit(1);
});

let isStopping = false;
const refuseWhenStopping: Handler = (_request, response) =>
  isStopping && sendJson(response, { error: { message: 'The server is stopping.' } }, 503);

const servers: Server[] = [];
function listen(server: Server, at: number, handlers: Handler[]) {
  server.on('request', answerWith([refuseWhenStopping, ...handlers], webOrigins));
  servers.push(server);
  return new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(at, '127.0.0.1', resolve);
  });
}

function stop() {
  if (isStopping) return;
  isStopping = true;
  for (const server of servers) server.close();
  backend.endLiveQueries();
  // Gives the last messages time to be sent.
  setTimeout(() => {
    backend.close();
    process.exit();
  }, 60);
}

process.on('SIGTERM', stop);
process.on('SIGINT', stop);

try {
  for (let live = 1; live <= liveChannelPorts; live++) {
    await listen(createServer(), port + live, backend.documentHandlers);
  }
  const app = createServer();
  const site = isDevelopment ? await serveSource(app) : serveSite(built);
  await listen(app, port, [...backend.handlers, site]);
  console.log(`Tivalune is ready: ${webOrigin}`);
} catch (error) {
  const isTaken = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
  if (!isTaken) throw error;
  console.error(`${error.message}. Stop what uses that port, or set PORT to another one.`);
  process.exit(1);
}
