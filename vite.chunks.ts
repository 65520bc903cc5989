import { realpathSync } from 'node:fs';
import { normalizePath, type Rolldown } from 'vite';

type Test = (id: string) => boolean;

/** Matches files, and all files in folders. A path that no longer exists fails the build. */
function inPaths(list: string): Test {
  const paths = list.match(/\S+/g)?.map((path) => normalizePath(realpathSync(path))) ?? [];
  return (id) => paths.some((path) => id === path || id.startsWith(`${path}/`));
}

const icons = (names: string) =>
  names.replace(/\S+/g, 'node_modules/lucide-react/dist/esm/icons/$&.mjs');

/** The entry, and what message pages share with the workspace, which needs no more of them. */
const start = inPaths(`
  index.html src/main.tsx
  src/components/head/SEO.tsx src/components/ui/ChipGroup.tsx src/hooks/useFlash.ts
  src/utils/analytics/trackClick.ts src/utils/browser/clipboard.ts
  src/utils/firstDate/saveDateLink.ts app/src/utils/dateLabels.ts app/src/utils/eventRecurrence.ts
  ${icons('arrow-right check chevron-down copy heart mail message-circle share-2')}
`);
const messagePages = inPaths('src/content/messages');
const publicPages = inPaths(`
  src/pages/blog src/pages/calendars src/pages/compare src/pages/ideas src/pages/info
  src/pages/landing src/pages/templates src/pages/tools
`);
const cloudSdk = inPaths('node_modules/firebase node_modules/@firebase');

export const dashboardModules = [
  'src/shell/workspace/AuthenticatedApp.tsx',
  'src/pages/home/HomePage.tsx',
];
const dashboard = inPaths(dashboardModules.join(' '));

/** Gathers the small modules that the dashboard shares with other pages in four chunks. */
function dashboardChunk(id: string, graph: Rolldown.ChunkingContext) {
  function reaches(edges: 'importers' | 'importedIds', isWanted: Test) {
    const found = new Set([id]);
    for (const each of found) {
      if (isWanted(each)) return true;
      for (const next of graph.getModuleInfo(each)?.[edges] ?? []) found.add(next);
    }
    return false;
  }
  // Message pages have no bytes to spare.
  if (!reaches('importers', dashboard) || reaches('importers', messagePages)) return null;
  if (reaches('importedIds', cloudSdk)) return 'stores';
  return reaches('importers', publicPages) ? 'shared' : 'workspace';
}

/**
 * How modules are grouped into files. A group takes along what its modules import, unless an
 * earlier group has it. Left to itself, the bundler splits a message page into sixty files.
 */
export const chunkGroups = [
  // The libraries that every page needs rarely change, so they stay cached.
  { name: 'react', test: /node_modules\/(react|react-dom|react-router|scheduler)\// },
  // All that `cloudAuth.ts` needs of the app, so that it can run before React has arrived.
  { name: 'settings', test: inPaths('src/config/settings.ts src/utils/browser/storage.ts') },
  { name: 'start', test: start },
  {
    name: 'public',
    test: inPaths('src/pages/messages/MessagePage.tsx src/components/signup/StickySignupBar.tsx'),
  },
  { name: 'first-date', test: inPaths('src/components/signup/PublicFirstDateForm.tsx') },
  { name: 'cloudAuth', test: inPaths('src/utils/cloud/cloudAuth.ts') },
  { name: 'cloudClient', test: inPaths('src/utils/cloud/cloudClient.ts') },
  // Separate groups, in this order: as one, `stores` would take along what public pages need.
  ...['shared', 'workspace', 'stores'].map((name) => ({
    name: (id: string, graph: Rolldown.ChunkingContext) =>
      dashboardChunk(id, graph) === name ? name : null,
    minShareCount: 2,
  })),
];
