import { cp, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { build } from 'vite';
import packageJson from '../../package.json' with { type: 'json' };

/** Where the built app expects the local backend. */
export const backendPort = process.env.PORT || '5173';

/**
 * Makes the folder that Electron runs and a packager takes as it is: the manifest, the main process,
 * the bridge script and the web app, which must be built first.
 */
export async function buildMacApp(folder: string, webApp: string) {
  await rm(folder, { recursive: true, force: true });

  // One file each: a sandboxed script can't load others, and the app ships without node_modules.
  for (const name of ['main', 'bridge']) {
    await build({
      configFile: false,
      envDir: false,
      logLevel: 'warn',
      define: { 'import.meta.env.PORT': JSON.stringify(backendPort) },
      ssr: { noExternal: true, external: ['electron'] },
      build: {
        ssr: `app/${name}.ts`,
        outDir: folder,
        emptyOutDir: false,
        copyPublicDir: false,
        rolldownOptions: { output: { format: 'cjs', entryFileNames: `${name}.cjs` } },
      },
    });
  }

  const copies = {
    [`${webApp}/mac.html`]: 'dist/index.html',
    [`${webApp}/assets`]: 'dist/assets',
    [`${webApp}/icons`]: 'dist/icons',
    [`${webApp}/site.webmanifest`]: 'dist/site.webmanifest',
    'app/icons': 'public/icons',
  };
  for (const [from, to] of Object.entries(copies)) {
    // Only the web server reads the Brotli copies.
    await cp(from, join(folder, to), { recursive: true, filter: (file) => !file.endsWith('.br') });
  }

  const dsn = process.env.VITE_REPORTING_ADDRESS;
  const manifest = {
    name: packageJson.name,
    productName: 'Tivalune',
    version: packageJson.version,
    main: 'main.cjs',
    devDependencies: { electron: packageJson.devDependencies.electron },
    ...(dsn && { tivaluneCrashReporting: { dsn } }),
  };
  await writeFile(join(folder, 'package.json'), `${JSON.stringify(manifest, null, 2)}\n`);
}

if (import.meta.main) await buildMacApp(resolve('dist-mac'), 'dist');
