import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type Plugin } from 'vite';

type Renderer = typeof import('./src/prerender.tsx');

/**
 * Makes a file of every public page, so that its words are there before any script runs. Two more
 * hold no page: `app.html` for all other addresses, `mac.html` to open as a local file.
 */
export function prerenderPages(): Plugin {
  return {
    name: 'prerender-pages',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    async writeBundle({ dir = '' }) {
      const shell = await readFile(join(dir, 'index.html'), 'utf8');
      // The build writes addresses that fit a local file; pages are served from many folders.
      const served = shell.replaceAll('="./', '="/');
      const write = async (name: string, html: string) => {
        const file = join(dir, name);
        await mkdir(dirname(file), { recursive: true });
        await writeFile(file, html);
      };
      await withRenderer(async ({ paths, renderPage, shellHead, siteHead }) => {
        const withHead = (html: string, head: string) =>
          replaced(html, '<title data-shell>Tivalune</title>', head + siteHead);
        await write('mac.html', withHead(shell, shellHead));
        await write('app.html', withHead(served, shellHead));
        for (const path of paths) {
          const { head, markup } = await renderPage(path);
          const root = `<div id="root" data-prerender-path="${path}">${markup}</div>`;
          const html = replaced(withHead(served, head), '<div id="root"></div>', root);
          await write(path === '/' ? 'index.html' : `${path}.html`, html);
        }
      });
    },
  };
}

function replaced(html: string, part: string, by: string): string {
  if (!html.includes(part)) throw new Error(`The page document lacks ${part}`);
  return html.replace(part, () => by);
}

/** Builds the pages once more, as a module for Node. */
async function withRenderer(render: (renderer: Renderer) => Promise<void>) {
  const outDir = resolve(`node_modules/.prerender-${process.pid}`);
  try {
    await build({
      base: '/',
      logLevel: 'warn',
      build: { ssr: 'src/prerender.tsx', outDir, copyPublicDir: false },
    });
    await render(await import(pathToFileURL(join(outDir, 'prerender.js')).href));
  } finally {
    await rm(outDir, { recursive: true, force: true });
  }
}
