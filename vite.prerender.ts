import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type Plugin, type Rolldown, type UserConfig } from 'vite';
import { dashboardModules } from './vite.chunks.ts';

type Renderer = typeof import('./src/prerender.tsx');

/** Reading the time zone first costs a slow phone 100 ms, better spent while the scripts download. */
const warmUpIntl = '<script>Intl.DateTimeFormat()</script>';
const shellTitle = '<title data-shell>Tivalune</title>';

/**
 * Prerenders every public page and the log-in skeleton to HTML files, so that text shows before any
 * script runs, and writes the sitemap. The Mac app's page stays without scripts. Two more files hold
 * the empty app: `app.html` for all other paths, and `mac.html`, which the Mac app opens as a local
 * file.
 */
export function prerenderPages(): Plugin {
  return {
    name: 'prerender-pages',
    apply: 'build',
    async writeBundle({ dir = '' }, bundle) {
      const localShell = await readFile(join(dir, 'index.html'), 'utf8');
      // The build's relative URLs suit a local file, but would break on nested paths.
      const appShell = localShell.replaceAll('="./', '="/');
      const pageShell = fontsFirst(entryLast(await withStyles(appShell, dir)));
      const chunks = chunksOf(bundle);
      const write = async (name: string, html: string) => {
        const file = join(dir, name);
        await mkdir(dirname(file), { recursive: true });
        await writeFile(file, html);
      };
      await withRenderer(this.environment.config.define, async (renderer) => {
        const { listPaths, renderPage, renderLogin, renderDownload, shellHead, siteHead } =
          renderer;
        await write('mac.html', replaced(localShell, { [shellTitle]: shellHead + siteHead }));
        await write('app.html', replaced(appShell, { [shellTitle]: shellHead + siteHead }));
        const writePage = (path: string, { head, markup }: { head: string; markup: string }) => {
          const html = replaced(pageShell, {
            [shellTitle]: head + siteHead,
            '</head>': `${preloadLinks(chunks, appShell)}</head>`,
            '<div id="root"></div>': `<div id="root" data-prerender-path="${path}">${markup}</div>`,
          });
          importedModules.clear();
          return write(path === '/' ? 'index.html' : `${path}.html`, html);
        };
        const urls: string[] = [];
        for (const path of await listPaths()) {
          const page = await renderPage(path);
          if (page.url) urls.push(page.url);
          await writePage(path, page);
        }
        importedModules.add(resolve('src/shell/AuthenticatedLoginRoute.tsx'));
        await writePage('/login', renderLogin());
        const download = await renderDownload();
        await write(
          'download/index.html',
          replaced(withoutScripts(pageShell), {
            [shellTitle]: download.head,
            '<div id="root"></div>': download.markup,
          }),
        );
        // The dashboard can't be prerendered, but all of its code can be requested at once.
        for (const file of dashboardModules) importedModules.add(resolve(file));
        const dashboard = replaced(withoutFontPreloads(appShell), {
          [shellTitle]: shellHead + siteHead + earlyScript(chunks, 'src/utils/cloud/cloudAuth.ts'),
          '</head>': `${preloadLinks(chunks, appShell)}${warmUpIntl}</head>`,
        });
        await write('home.html', dashboard);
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

/** Replaces parts of the document, given in their order, in one pass. */
function replaced(html: string, parts: Record<string, string>): string {
  let rest = html;
  let done = '';
  for (const [part, by] of Object.entries(parts)) {
    const place = rest.indexOf(part);
    if (place < 0) throw new Error(`The page document lacks ${part}`);
    done += rest.slice(0, place) + by;
    rest = rest.slice(place + part.length);
  }
  return done + rest;
}

/** Inlines the style sheet, so that the first paint waits for no second request. */
async function withStyles(html: string, dir: string): Promise<string> {
  const [link = '', file = ''] = html.match(/<link rel="stylesheet"[^>]*href="(.+?)">/) ?? [];
  const styles = await readFile(join(dir, file), 'utf8');
  const inlined = styles
    .replaceAll('url(./', 'url(/assets/')
    // A font that comes late waits for the next visit: swapping it in would move the text.
    .replaceAll('font-display:swap', 'font-display:optional');
  return replaced(html, { [link]: `<style>${inlined}</style>` });
}

/**
 * Preloads the entry script in the head, and runs it as an async script at the end of the body. As
 * a deferred script, it holds back the first paint on a slow phone by a tenth.
 */
function entryLast(html: string): string {
  const [script = '', src = ''] =
    html.match(/<script type="module"[^>]* src="(.+?)"><\/script>/) ?? [];
  if (!script) throw new Error('The page document lacks its entry script');
  return replaced(html, {
    [script]: modulePreload(src),
    '</body>': `${script.replace(' src=', ' async src=')}</body>`,
  });
}

const modulePreload = (url: string) => `<link rel="modulepreload" crossorigin href="${url}">`;

/** Lowers the priority of scripts, so that fonts arrive first. */
const fontsFirst = (html: string) =>
  html.replaceAll(/<(script type="module"|link rel="modulepreload")/g, '$& fetchpriority="low"');

const withoutScripts = (html: string) =>
  html.replaceAll(/<script.*?<\/script>|<link rel="modulepreload".*?>/gs, '');

/** Lets fonts load later, while the app waits for its data. */
const withoutFontPreloads = (html: string) => html.replaceAll(/<link\s+rel="preload"[^>]*>/g, '');

type Chunk = Pick<Rolldown.OutputChunk, 'fileName' | 'imports' | 'moduleIds'>;

/** Runs a module as soon as it arrives, without waiting for the app's entry. */
function earlyScript(chunks: Chunk[], module: string): string {
  const chunk = chunks.find(({ moduleIds }) => moduleIds.includes(resolve(module)));
  return `<script type="module" async crossorigin src="/${chunk?.fileName}"></script>`;
}

/** Plain copies: the bundler's own objects are slow to read, and every page reads them. */
const chunksOf = (bundle: Rolldown.OutputBundle): Chunk[] =>
  Object.values(bundle)
    .filter((file) => file.type === 'chunk')
    .map(({ fileName, imports, moduleIds }) => ({ fileName, imports, moduleIds }));

/** Preload links for the chunks that the page just rendered has imported. */
function preloadLinks(chunks: Chunk[], shell: string): string {
  const needed = chunks.filter(({ moduleIds }) => moduleIds.some((id) => importedModules.has(id)));
  const files = new Set(needed.map(({ fileName }) => fileName));
  for (const file of files) {
    const chunk = chunks.find(({ fileName }) => fileName === file);
    for (const imported of chunk?.imports ?? []) files.add(imported);
  }
  return [...files]
    .filter((file) => !shell.includes(file))
    .map((file) => fontsFirst(modulePreload(`/${file}`)))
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
async function withRenderer(
  define: UserConfig['define'],
  render: (renderer: Renderer) => Promise<void>,
) {
  const outDir = resolve(`node_modules/.prerender-${process.pid}`);
  Object.assign(globalThis, { importedModules });
  try {
    await build({
      configFile: false,
      envDir: false,
      base: '/',
      define,
      logLevel: 'warn',
      plugins: [noteImports],
      build: {
        ssr: 'src/prerender.tsx',
        outDir,
        copyPublicDir: false,
        rolldownOptions: { checks: { bundlerTimings: false } },
      },
    });
    await render(await import(pathToFileURL(join(outDir, 'prerender.js')).href));
  } finally {
    await rm(outDir, { recursive: true, force: true });
  }
}
