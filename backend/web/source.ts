import type { Server } from 'node:http';
import type { Handler } from './http.ts';

/** Serves the web app through Vite's development server, with hot reloading. */
export async function serveSource(server: Server): Promise<Handler> {
  const { createServer } = await import('vite');
  const vite = await createServer({
    appType: 'spa',
    server: {
      middlewareMode: true,
      hmr: { server },
      // Only what the web app is made of: the project's folder also holds the data.
      fs: { allow: ['index.html', 'src', 'app/src', 'node_modules'] },
    },
  });
  return (request, response) =>
    new Promise((resolve) => {
      response.once('close', () => resolve(true));
      vite.middlewares(request, response, () => resolve(false));
    });
}
