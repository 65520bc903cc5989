import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';

/** Starts a stand-in for the AI service. */
export async function startAiService(listener: RequestListener) {
  const server = createServer(listener).listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = Object(server.address());
  return { url: `http://127.0.0.1:${port}`, stop: () => server.close().closeAllConnections() };
}

/** The service's answer. */
export const completion = (content: string, finish_reason = 'stop') =>
  JSON.stringify({ choices: [{ message: { content }, finish_reason }] });
