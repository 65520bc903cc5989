import { execFileSync } from 'node:child_process';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig, loadEnv, type Plugin } from 'vite';
import packageJson from './package.json' with { type: 'json' };
import { prerenderPages } from './vite.prerender.ts';

export default defineConfig({
  base: './', // The Mac app opens the build as a local file.
  plugins: [react(), tailwindcss(), prerenderPages(), leaveOutRe2js()],
  build: {
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            // The libraries that every page needs rarely change, so they stay cached.
            {
              name: 'react',
              test: /node_modules\/(react|react-dom|react-router|scheduler)\//,
              priority: 1,
            },
            { name: 'start', tags: ['$initial'] },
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
