import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { asRequestError, type Handler, RequestError, sendJson } from './http.ts';

/**
 * Only the web app may call the server: the Origin check stops other sites, and the Host check
 * stops DNS rebinding.
 */
function admit(request: IncomingMessage, response: ServerResponse, webOrigins: string[]) {
  const { host, origin } = request.headers;
  const port = request.socket.localPort;
  if (host !== `localhost:${port}` && host !== `127.0.0.1:${port}`) {
    throw new RequestError(403, `This server answers to localhost:${port} only.`);
  }
  response.setHeader('X-Content-Type-Options', 'nosniff');
  response.setHeader('Vary', 'Origin');
  // A form on a page that sends no referrer has the origin "null" too; the browser vouches for it.
  if (!origin || request.headers['sec-fetch-site'] === 'same-origin') return;
  if (!webOrigins.includes(origin)) {
    throw new RequestError(403, 'This server answers to its own pages only.');
  }
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
}

function answerPreflight(request: IncomingMessage, response: ServerResponse) {
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET,POST',
    'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
    'Access-Control-Max-Age': '7200',
  });
  response.end();
}

function isDecodable(path: string) {
  try {
    return Boolean(decodeURIComponent(path));
  } catch {
    return false;
  }
}

/** A request listener that tries the handlers in order. */
export function answerWith(handlers: Handler[], webOrigins: string[]): RequestListener {
  return async (request, response) => {
    try {
      admit(request, response, webOrigins);
      if (request.method === 'OPTIONS') return answerPreflight(request, response);
      const url = URL.parse(`http://localhost${request.url}`);
      if (!url || !isDecodable(url.pathname)) throw new RequestError(400, 'No such address.');
      for (const handle of handlers) if (await handle(request, response, url)) return;
      throw new RequestError(404, 'There is nothing here.');
    } catch (error) {
      const { status, message } = asRequestError(error);
      if (response.headersSent) return response.destroy();
      sendJson(response, { error: { message } }, status);
    }
  };
}
