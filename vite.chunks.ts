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

/** The entry, and what little message pages share with lazily loaded parts of the workspace. */
const entry = inPaths(`
  index.html src/main.tsx src/hooks/useSignupPress.ts
  ${icons('arrow-right check chevron-down copy heart mail message-circle share-2')}
`);
const messagePages = inPaths('src/content/messages src/pages/messages/MessagePage.tsx');
const publicPages = inPaths(`
  src/pages/blog src/pages/calendars src/pages/compare src/pages/ideas src/pages/info
  src/pages/landing src/pages/templates src/pages/tools src/pages/account/invite/InvitePage.tsx
  src/pages/greetings/group
`);
const cloudSdk = inPaths('node_modules/firebase node_modules/@firebase');

export const dashboardModules = [
  'src/shell/workspace/AuthenticatedApp.tsx',
  'src/pages/home/HomePage.tsx',
];
const dashboard = inPaths(dashboardModules.join(' '));

/** Groups the modules that the dashboard shares with other pages by who else needs them. */
function sharedGroup(id: string, graph: Rolldown.ChunkingContext) {
  function reaches(edges: 'importers' | 'importedIds', isWanted: Test) {
    const found = new Set([id]);
    for (const each of found) {
      if (isWanted(each)) return true;
      for (const next of graph.getModuleInfo(each)?.[edges] ?? []) found.add(next);
    }
    return false;
  }
  if (entry(id)) return 'start';
  // All icons come through one module, so each looks as if every page needed it.
  if (id.includes('/lucide-react/') || !reaches('importers', dashboard)) return null;
  if (reaches('importers', messagePages)) return 'start';
  if (reaches('importedIds', cloudSdk)) return 'stores';
  return reaches('importers', publicPages) ? 'shared' : 'workspace';
}

const shared = (group: string, minShareCount?: number) => ({
  name: (id: string, graph: Rolldown.ChunkingContext) =>
    sharedGroup(id, graph) === group ? group : null,
  minShareCount,
});

/**
 * How modules are grouped into files. A group takes along what its modules import, unless an
 * earlier group has it. Left to itself, the bundler splits a message page into sixty files.
 */
export const chunkGroups = [
  // The libraries that every page needs rarely change, so they stay cached.
  { name: 'react', test: /node_modules\/(react|react-dom|react-router|scheduler)\// },
  // All that `cloudAuth.ts` needs of the app, so that it can run before React has arrived.
  { name: 'settings', test: inPaths('src/config/settings.ts src/utils/browser/storage.ts') },
  shared('start'),
  {
    name: 'public',
    test: inPaths('src/pages/messages/MessagePage.tsx src/components/signup/StickySignupBar.tsx'),
  },
  { name: 'cloudAuth', test: inPaths('src/utils/cloud/cloudAuth.ts') },
  { name: 'cloudClient', test: inPaths('src/utils/cloud/cloudClient.ts') },
  // `stores` stands apart, so that public pages don't load the cloud SDK with what they share.
  shared('shared', 2),
  shared('workspace', 2),
  shared('stores', 2),
];
