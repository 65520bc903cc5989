import './backend/checkSettings.ts';
import { execFileSync } from 'node:child_process';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import packageJson from './package.json' with { type: 'json' };
import { chunkGroups } from './vite.chunks.ts';
import { prerenderPages } from './vite.prerender.ts';

export default defineConfig({
  base: './', // The Mac app opens the build as a local file.
  envDir: false, // `backend/preflight.ts` reads .env.
  plugins: [react(), tailwindcss(), prerenderPages(), precompress(), leaveOutRe2js()],
  build: {
    outDir: 'dist-test', // For the tests. `npm run build` names dist/, which a running server uses.
    modulePreload: {
      polyfill: false,
      // `import()` fetches the file itself; listing it would only make the entry bigger.
      resolveDependencies: (file, needed) => needed.filter((other) => other !== file),
    },
    reportCompressedSize: false,
    chunkSizeWarningLimit: 550, // The cloud SDK, which public pages don't load.
    rolldownOptions: {
      checks: { bundlerTimings: false }, // It would warn of the time that prerendering takes.
      experimental: { lazyBarrel: true }, // Reads only the icons that are used.
      output: { codeSplitting: { groups: chunkGroups } },
    },
  },
  define: {
    // The Mac app can't tell the local backend's port from its own URL.
    'import.meta.env.PORT': JSON.stringify(process.env.PORT || '5173'),
    // The web app learns only whether there is a key.
    ...(process.env.AI_API_KEY && { 'import.meta.env.HAS_AI_SERVICE': '"true"' }),
    'import.meta.env.RELEASE': JSON.stringify(`tivalune-mac@${packageJson.version}+${revision()}`),
  },
});

/** Compresses the scripts harder than the server has time for. */
function precompress(): Plugin {
  return {
    name: 'precompress',
    async writeBundle({ dir = '' }, bundle) {
      const written = Object.values(bundle).map(async (file) => {
        if (file.type !== 'chunk') return;
        const compressed = await promisify(brotliCompress)(file.code);
        await writeFile(join(dir, `${file.fileName}.br`), compressed);
      });
      await Promise.all(written);
    },
  };
}

/** The database SDK bundles this regex engine for a kind of query that Tivalune doesn't use. */
function leaveOutRe2js(): Plugin {
  const alias = { re2js: 'data:text/javascript,export const RE2JS = {}' };
  return { name: 'leave-out-re2js', apply: 'build', config: () => ({ resolve: { alias } }) };
}

function revision(): string {
  try {
    return execFileSync('git', ['rev-parse', '--short=10', 'HEAD'], {
      encoding: 'utf8',
      stdio: 'pipe',
    }).trim();
  } catch {
    return '0000000000'; // Built outside a Git checkout.
  }
}
