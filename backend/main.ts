import './checkSettings.ts';
import { createServer, type Server } from 'node:http';
import { createServer as createTcpServer, type Server as TcpServer } from 'node:net';
import { homedir } from 'node:os';
import { resolve } from 'node:path';
import { liveChannelPorts } from '#rules/liveChannelPorts.ts';
import { settings } from '../src/config/settings.ts';
import { openBackend } from './backend.ts';
import { FolderError } from './database/database.ts';
import { openLog } from './log.ts';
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
const built = resolve(process.env.TIVALUNE_TEST_BUILD || 'dist');

/** Settings in a file don't go through a shell, which would know "~". */
const data = resolve((process.env.TIVALUNE_DATA || '.data').replace(/^~(?=\/|$)/, homedir()));

openLog(data);
const isTest = process.env.TIVALUNE_TEST === '1';
const backend = await openBackend({
  folder: data,
  webOrigin,
  page: openPages(isDevelopment ? '/src/styles.css' : builtStyles(built)),
  hasTestSwitches: isTest,
  startTime: (isTest && Date.parse(process.env.TIVALUNE_TEST_CLOCK ?? '')) || undefined,
}).catch((error) => {
  console.error(error instanceof FolderError ? error.message : error);
  process.exit(1);
});

let isStopping = false;
const refuseWhenStopping: Handler = (_request, response) =>
  isStopping && sendJson(response, { error: { message: 'The server is stopping.' } }, 503);

const servers: TcpServer[] = [];
function listenAt(address: string, at: number, server: TcpServer) {
  servers.push(server);
  return new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(at, address, resolve);
  });
}

/** Serves both addresses of localhost, since a browser may try either of them first. */
async function listen(server: Server, at: number, handlers: Handler[]) {
  server.on('request', answerWith([refuseWhenStopping, ...handlers], webOrigins));
  await listenAt('127.0.0.1', at, server);
  const sameServer = createTcpServer((socket) => server.emit('connection', socket));
  await listenAt('::1', at, sameServer).catch((error) => {
    if (portProblems[error.code]) throw error;
    // This machine has no IPv6.
  });
}

function stop() {
  if (isStopping) return;
  isStopping = true;
  for (const server of servers) server.close();
  backend.endLiveQueries();
  // Gives the last messages time to be sent.
  setTimeout(async () => {
    await backend.close();
    process.exit();
  }, 60);
}

// A request to stop, Ctrl+C, or a closed terminal.
for (const signal of ['SIGTERM', 'SIGINT', 'SIGHUP']) process.on(signal, stop);

const portProblems: Record<string, string> = {
  EADDRINUSE: 'is in use by another program: stop that one, or set PORT to another number.',
  EACCES: 'is open to administrators only: set PORT to a number above 1023.',
};

/** Where to find the data, and the e-mails that people wait for after they have signed up. */
function places() {
  if (settings.cloudProjectConfig) return 'Data and e-mails: the hosted backend';
  const outbox = `${webOrigin}/outbox`;
  const mails = settings.smtpUrl
    ? `sent through ${new URL(settings.smtpUrl).host}; ${outbox} shows what became of each`
    : outbox;
  return `Data: ${data}${backend.isNew ? ' (new, without any account)' : ''}\n  E-mails: ${mails}`;
}

try {
  for (let live = 1; live <= liveChannelPorts; live++) {
    await listen(createServer(), port + live, backend.documentHandlers);
  }
  const app = createServer();
  const site = isDevelopment ? await serveSource(app) : serveSite(built);
  await listen(app, port, [...backend.handlers, site]);
  console.log(`Tivalune is ready: ${webOrigin}\n  ${places()}`);
} catch (error) {
  const { code, port: at } = Object(error);
  if (!portProblems[code]) throw error;
  console.error(`Port ${at} ${portProblems[code]}`);
  process.exit(1);
}
