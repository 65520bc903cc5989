import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type Plugin, type Rolldown } from 'vite';

type Renderer = typeof import('./src/prerender.tsx');

/**
 * Prerenders every public page to an HTML file, so that its text shows before any script runs, and
 * writes the sitemap. Two more files hold the empty app: `app.html` for all other paths, and
 * `mac.html`, which the Mac app opens as a local file.
 */
export function prerenderPages(): Plugin {
  return {
    name: 'prerender-pages',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    async writeBundle({ dir = '' }, bundle) {
      const localShell = await readFile(join(dir, 'index.html'), 'utf8');
      // The build's relative URLs suit a local file, but would break on nested paths.
      const appShell = localShell.replaceAll('="./', '="/');
      const pageShell = fontsFirst(await withStyles(appShell, dir));
      const write = async (name: string, html: string) => {
        const file = join(dir, name);
        await mkdir(dirname(file), { recursive: true });
        await writeFile(file, html);
      };
      await withRenderer(async ({ listPaths, renderPage, shellHead, siteHead }) => {
        const withHead = (html: string, head: string) =>
          replaced(html, '<title data-shell>Tivalune</title>', head + siteHead);
        await write('mac.html', withHead(localShell, shellHead));
        await write('app.html', withHead(appShell, shellHead));
        const urls: string[] = [];
        for (const path of await listPaths()) {
          importedModules.clear();
          const { head, markup, url } = await renderPage(path);
          if (url) urls.push(url);
          const root = `<div id="root" data-prerender-path="${path}">${markup}</div>`;
          const page = replaced(withHead(pageShell, head), '<div id="root"></div>', root);
          const html = replaced(page, '</head>', `${preloadLinks(bundle, pageShell)}</head>`);
          await write(path === '/' ? 'index.html' : `${path}.html`, html);
        }
        await write('sitemap.xml', sitemap(urls));
      });
    },
  };
}

const sitemap = (urls: string[]) => `<?xml version="1.0" encoding="UTF-8"?>
<urlset xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">
${urls.map((url) => `  <url><loc>${url}</loc></url>`).join('\n')}
</urlset>
`;

function replaced(html: string, part: string, by: string): string {
  if (!html.includes(part)) throw new Error(`The page document lacks ${part}`);
  return html.replace(part, () => by);
}

/** Inlines the style sheet, so that the first paint waits for no second request. */
async function withStyles(html: string, dir: string): Promise<string> {
  const [link = '', file = ''] = html.match(/<link rel="stylesheet"[^>]*href="(.+?)">/) ?? [];
  const styles = await readFile(join(dir, file), 'utf8');
  return replaced(html, link, `<style>${styles.replaceAll('url(./', 'url(/assets/')}</style>`);
}

/** Lowers the priority of scripts, so that fonts arrive first. */
const fontsFirst = (html: string) =>
  html.replaceAll(/<(script type="module"|link rel="modulepreload")/g, '$& fetchpriority="low"');

/** Preload links for the chunks that the page just rendered has imported. */
function preloadLinks(bundle: Rolldown.OutputBundle, shell: string): string {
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
    .map((file) => fontsFirst(`<link rel="modulepreload" crossorigin href="/${file}">`))
    .join('');
}

/** The modules that were loaded with `import()` while the current page rendered. */
const importedModules = new Set<string>();

const noteImports: Plugin = {
  name: 'note-imports',
  enforce: 'post', // By then `import.meta.glob` has become plain `import()`s.
  transform: {
    filter: { id: /\/src\/.*\.tsx?$/ },
    handler: (code, id) =>
      code.replaceAll(/import\(['"](\..+?)['"]\)/g, (load, path) => {
        const module = JSON.stringify(resolve(dirname(id), path));
        return `(globalThis.importedModules.add(${module}), ${load})`;
      }),
  },
};

/** Builds `prerender.tsx` for Node, in a temporary folder. */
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
