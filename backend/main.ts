import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { fileURLToPath } from 'node:url';
import { type Handler, sendJson } from './http.ts';
import { openOutbox } from './mail/outbox.ts';
import { openServer } from './server.ts';
import { serveSite } from './site.ts';

const port = Number(process.env.PORT ?? 5173);
const folder = process.env.TIVALUNE_DATA ?? '.data';
const webOrigin = `http://localhost:${port}`;

mkdirSync(folder, { recursive: true, mode: 0o700 });
const database = new DatabaseSync(join(folder, 'tivalune.db'));
const outbox = openOutbox(database, Date.now);

const serveOutbox: Handler = (_request, response, url) =>
  url.pathname === '/outbox.json' && sendJson(response, outbox.list());

const server = openServer(
  [webOrigin, `http://127.0.0.1:${port}`],
  [serveOutbox, serveSite(fileURLToPath(new URL('../dist', import.meta.url)))],
);
server.listen(port, '127.0.0.1', () => console.log(`Tivalune is ready: ${webOrigin}`));
