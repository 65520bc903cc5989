import { execFileSync } from 'node:child_process';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv, type Plugin } from 'vite';
import packageJson from './package.json' with { type: 'json' };
import { prerenderPages } from './vite.prerender.ts';

/** The entry, and what message pages share with the workspace, which needs no more of them. */
const startModules = `
  index.html main.tsx
  SEO ChipGroup dateLabels saveDateLink useFlash clipboard trackClick
  arrow-right check chevron-down copy heart mail message-circle share-2
`;

/** Matches modules by file name. */
const named = (names: string) => new RegExp(`/(${names.trim().replace(/\s+/g, '|')})(\\.\\w+)?$`);

export default defineConfig({
  base: './', // The Mac app opens the build as a local file.
  plugins: [react(), tailwindcss(), prerenderPages(), precompress(), leaveOutRe2js()],
  build: {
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
      output: {
        codeSplitting: {
          // A group takes along what its modules import, unless an earlier group has it. Left to
          // itself, the bundler splits a message page into sixty files.
          groups: [
            // The libraries that every page needs rarely change, so they stay cached.
            { name: 'react', test: /node_modules\/(react|react-dom|react-router|scheduler)\// },
            { name: 'start', test: named(startModules) },
            { name: 'public', test: named('MessagePage StickySignupBar') },
            { name: 'first-date', test: named('PublicFirstDateForm') },
          ],
        },
      },
    },
  },
  define: {
    // The Mac app can't tell the local backend's port from its own URL.
    'import.meta.env.PORT': JSON.stringify(loadEnv('production', '.', '').PORT || '5173'),
    'import.meta.env.RELEASE': JSON.stringify(`tivalune-mac@${packageJson.version}+${revision()}`),
  },
});

/** Compresses the scripts of every first visit harder than the server has time for. */
function precompress(): Plugin {
  return {
    name: 'precompress',
    async writeBundle({ dir = '' }, bundle) {
      const written = Object.values(bundle).map(async (file) => {
        if (file.type !== 'chunk' || !['react', 'index', 'public'].includes(file.name)) return;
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
