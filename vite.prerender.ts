import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type Plugin, type Rolldown } from 'vite';

type Renderer = typeof import('./src/prerender.tsx');

/**
 * Makes a file of every public page, so that its words are there before any script runs. Two more
 * hold no page: `app.html` for all other addresses, `mac.html` to open as a local file. A sitemap
 * lists the pages for search engines.
 */
export function prerenderPages(): Plugin {
  return {
    name: 'prerender-pages',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    async writeBundle({ dir = '' }, bundle) {
      const localShell = await readFile(join(dir, 'index.html'), 'utf8');
      // The build writes addresses that fit a local file; pages are served from many folders.
      const appShell = localShell.replaceAll('="./', '="/');
      const pageShell = wordsFirst(await withStyles(appShell, dir));
      const write = async (name: string, html: string) => {
        const file = join(dir, name);
        await mkdir(dirname(file), { recursive: true });
        await writeFile(file, html);
      };
      await withRenderer(async ({ paths, renderPage, shellHead, siteHead }) => {
        const withHead = (html: string, head: string) =>
          replaced(html, '<title data-shell>Tivalune</title>', head + siteHead);
        await write('mac.html', withHead(localShell, shellHead));
        await write('app.html', withHead(appShell, shellHead));
        const addresses: string[] = [];
        for (const path of paths) {
          importedModules.clear();
          const { head, markup, address } = await renderPage(path);
          if (address) addresses.push(address);
          const root = `<div id="root" data-prerender-path="${path}">${markup}</div>`;
          const page = replaced(withHead(pageShell, head), '<div id="root"></div>', root);
          const html = replaced(page, '</head>', `${codeLinks(bundle, pageShell)}</head>`);
          await write(path === '/' ? 'index.html' : `${path}.html`, html);
        }
        await write('sitemap.xml', sitemap(addresses));
      });
    },
  };
}

const sitemap = (addresses: string[]) => `<?xml version="1.0" encoding="UTF-8"?>
<urlset xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">
${addresses.map((address) => `  <url><loc>${address}</loc></url>`).join('\n')}
</urlset>
`;

function replaced(html: string, part: string, by: string): string {
  if (!html.includes(part)) throw new Error(`The page document lacks ${part}`);
  return html.replace(part, () => by);
}

/** With the styles in the page, no second request stands between its words and their reader. */
async function withStyles(html: string, dir: string): Promise<string> {
  const [link = '', file = ''] = html.match(/<link rel="stylesheet"[^>]*href="(.+?)">/) ?? [];
  const styles = await readFile(join(dir, file), 'utf8');
  return replaced(html, link, `<style>${styles.replaceAll('url(./', 'url(/assets/')}</style>`);
}

/** Lets the fonts pass the code on their way. */
const wordsFirst = (html: string) =>
  html.replaceAll(/<(script type="module"|link rel="modulepreload")/g, '$& fetchpriority="low"');

/** Fetches the code of the page that was just drawn along with the app's own. */
function codeLinks(bundle: Rolldown.OutputBundle, shell: string): string {
  const files = new Set<string>();
  const add = (file: string) => {
    const chunk = bundle[file];
    if (chunk?.type !== 'chunk' || files.has(file) || shell.includes(file)) return;
    files.add(file);
    chunk.imports.forEach(add);
  };
  for (const chunk of Object.values(bundle)) {
    const module = chunk.type === 'chunk' && chunk.facadeModuleId;
    if (module && importedModules.has(module)) add(chunk.fileName);
  }
  return [...files]
    .map((file) => wordsFirst(`<link rel="modulepreload" crossorigin href="/${file}">`))
    .join('');
}

/** The shell's `import()`s that ran, by the module that they asked for. */
const importedModules = new Set<string>();

const noteImports: Plugin = {
  name: 'note-imports',
  enforce: 'pre',
  transform: {
    filter: { id: /\/src\/shell\/.*\.tsx?$/ },
    handler: (code, id) =>
      code.replaceAll(/import\('(.+?)'\)/g, (load, path) => {
        const module = JSON.stringify(resolve(dirname(id), path));
        return `(globalThis.importedModules.add(${module}), ${load})`;
      }),
  },
};

/** Builds the pages once more, as a module for Node. */
async function withRenderer(render: (renderer: Renderer) => Promise<void>) {
  const outDir = resolve(`node_modules/.prerender-${process.pid}`);
  Object.assign(globalThis, { importedModules });
  try {
    await build({
      base: '/',
      logLevel: 'warn',
      plugins: [noteImports],
      build: { ssr: 'src/prerender.tsx', outDir, copyPublicDir: false },
    });
    await render(await import(pathToFileURL(join(outDir, 'prerender.js')).href));
  } finally {
    await rm(outDir, { recursive: true, force: true });
  }
}
