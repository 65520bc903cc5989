/*
 * Answers requests for the built web app from one folder. A request's path is decoded and matched
 * to a file, whose time and size form a version. That version serves as the ETag for revalidation
 * and as part of the key under which the encoded body is kept in memory. Text is compressed as the
 * client accepts, and other types go out as they are.
 */
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { type Handler, send } from './http.ts';

/**
 * This table decides two things: its types get a UTF-8 charset, and they are the only ones to be
 * compressed.
 */
const textTypes: Record<string, string> = {
  '.css': 'text/css',
  '.csv': 'text/csv',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain',
  '.webmanifest': 'application/manifest+json',
  '.xml': 'application/xml',
};
const binaryTypes: Record<string, string> = {
  '.avif': 'image/avif',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/**
 * The keys double as the values of the Content-Encoding header, so they must stay the standard
 * names.
 */
const encoders = {
  br: (text: Buffer) =>
    promisify(brotliCompress)(text, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (text: Buffer) => promisify(gzip)(text),
  identity: async (content: Buffer) => content,
};
type Encoding = keyof typeof encoders;

function wantedEncoding(request: IncomingMessage, type: string): Encoding {
  const accepted = String(request.headers['accept-encoding'] ?? '');
  if (!(type in textTypes)) return 'identity';
  return accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : 'identity';
}

/** Prefers the smaller Brotli copy that the build writes beside each script. */
function readEncoded(file: string, encoding: Encoding): Promise<Buffer> {
  // Reads and compresses the file itself. For Brotli this runs only if the .br copy cannot be
  // read.
  const encode = () => readFile(file).then(encoders[encoding]);
  return encoding === 'br' ? readFile(`${file}.br`).catch(encode) : encode();
}

/** Serves the built web app: static files, prerendered pages, and app.html for any other route. */
export function serveSite(folder: string): Handler {
  // Shared by all requests to this handler, so a file is compressed once per version and encoding.
  const encoded = new Map<string, Buffer>();

  async function find(path: string) {
    // Drops trailing slashes, so /faq/ finds faq.html as /faq does. The lookbehind lets a match
    // start only at the first slash of a run, which keeps long runs cheap.
    const page = path.replace(/(?<!\/)\/+$/, '');
    // A path with an extension names one file or nothing, so a missing script gives a 404 instead
    // of app.html.
    const names = extname(page) ? [page] : [`${page}.html`, `${page}/index.html`, 'app.html'];
    for (const name of names) {
      const file = join(folder, name);
      // join has resolved any "..", so a path that climbs out no longer starts with the folder.
      // The separator matters: without it, /site/dist-old would pass for /site/dist.
      if (!file.startsWith(folder + sep)) return;
      const found = await stat(file).catch(() => undefined);
      if (found?.isFile()) return { file, version: `${found.mtimeMs}-${found.size}` };
    }
  }

  return async (request, response, url) => {
    const path = decodeURIComponent(url.pathname);
    // File names cannot contain a NUL character, so such a path counts as not found.
    const found = path.includes('\0') ? undefined : await find(path);
    if (!found || !['GET', 'HEAD'].includes(request.method ?? '')) {
      return send(response, 404, 'text/plain', 'There is nothing here.');
    }
    const type = extname(found.file);
    const encoding = wantedEncoding(request, type);
    // The tag is weak because the Brotli, gzip and plain bodies of one version share it.
    const tag = `W/"${found.version}"`;
    response.setHeader('ETag', tag);
    // This replaces the Vary header that admit set, so Origin has to be repeated.
    response.setHeader('Vary', 'Origin, Accept-Encoding');
    // Files in assets/ have a content hash in their name, so they can be cached for ever.
    const lasting = path.startsWith('/assets/');
    response.setHeader(
      'Cache-Control',
      lasting ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (request.headers['if-none-match'] === tag) {
      response.writeHead(304).end();
      return true;
    }
    // With the version in the key, a changed file is read anew instead of being answered from
    // memory.
    const key = `${found.file} ${found.version} ${encoding}`;
    const body = encoded.get(key) ?? (await readEncoded(found.file, encoding));
    encoded.set(key, body);
    if (encoding !== 'identity') response.setHeader('Content-Encoding', encoding);
    const text = textTypes[type];
    response.writeHead(200, {
      'Content-Type': text
        ? `${text}; charset=utf-8`
        : (binaryTypes[type] ?? 'application/octet-stream'),
      'Content-Length': body.length,
    });
    // HEAD gets the same headers as GET, including the length, but no body.
    response.end(request.method === 'HEAD' ? undefined : body);
    return true;
  };
}
