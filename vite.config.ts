import { execFileSync } from 'node:child_process';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv, type Plugin, type Rolldown } from 'vite';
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

const messagePages = /\/content\/messages\//;
const publicPages = /\/pages\/(blog|calendars|compare|ideas|info|landing|templates|tools)\//;
const dashboard = named('AuthenticatedApp HomePage');

/** A group of the dashboard's small modules that `users` need, unless they load the cloud SDK. */
const dashboardHelpers = (users: RegExp, name: string) => ({
  minShareCount: 2,
  name(id: string, graph: Rolldown.ChunkingContext) {
    function reaches(edges: 'importers' | 'importedIds', files: RegExp) {
      const found = new Set([id]);
      for (const each of found) {
        if (files.test(each)) return true;
        for (const next of graph.getModuleInfo(each)?.[edges] ?? []) found.add(next);
      }
      return false;
    }
    if (reaches('importers', messagePages)) return null; // They have no bytes to spare.
    const isUsed = reaches('importers', dashboard) && reaches('importers', users);
    return isUsed && !reaches('importedIds', /\/@?firebase\//) ? name : null;
  },
});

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
            // All that `cloudAuth.ts` needs of the app, so that it can run before React has arrived.
            { name: 'settings', test: /\/src\/(config\/settings|utils\/browser\/storage)\.ts$/ },
            { name: 'start', test: named(startModules) },
            { name: 'public', test: named('MessagePage StickySignupBar') },
            { name: 'first-date', test: named('PublicFirstDateForm') },
            { name: 'cloudAuth', test: named('cloudAuth') },
            { name: 'countdown', test: named('occasionCountdown') }, // A message page needs it.
            dashboardHelpers(publicPages, 'shared'),
            dashboardHelpers(dashboard, 'workspace'),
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
  const firstLoaded =
    'react index public cloudAuth cloudClient workspace AuthenticatedApp HomePage'.split(' ');
  return {
    name: 'precompress',
    async writeBundle({ dir = '' }, bundle) {
      const written = Object.values(bundle).map(async (file) => {
        if (file.type !== 'chunk' || !firstLoaded.includes(file.name)) return;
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
