// Runs sandboxed before the web app, and gives it its only way to reach the main process.
import { contextBridge, ipcRenderer } from 'electron';
import {
  type Bridge,
  type Channel,
  channels,
  DISTRIBUTION_ARGUMENT,
  messages,
  type Reply,
  type Requests,
} from '#rules/mac/channels.ts';

function requester({ channel, wrap }: Channel) {
  return async (value: unknown) => {
    const reply: Reply = await ipcRenderer.invoke(channel, wrap ? { [wrap]: value } : value);
    if ('error' in reply) throw new Error(reply.error);
    return reply.answer;
  };
}

/** The listener gets the payload only: the event would give the web app access to `ipcRenderer`. */
function subscribe<Args extends unknown[]>(names: string[], listener: (...args: Args) => void) {
  const forward = (_event: unknown, ...args: unknown[]) => listener(...(args as Args));
  for (const name of names) ipcRenderer.on(name, forward);
  return () => {
    for (const name of names) ipcRenderer.removeListener(name, forward);
  };
}

const mapValues = <From, To>(record: Record<string, From>, map: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

const requests = mapValues<Record<string, Channel>, unknown>(channels, (group) =>
  mapValues(group, requester),
) as Requests;

const build = process.argv.findLast((argument) => argument.startsWith(DISTRIBUTION_ARGUMENT));

contextBridge.exposeInMainWorld('desktopBridge', {
  ...requests,
  macReminders: {
    ...requests.macReminders,
    onChange: (listener) => subscribe([messages.reminderClicked, messages.resumed], listener),
  },
  desktop: {
    ...requests.desktop,
    onCommand: (listener) => subscribe([messages.command], listener),
  },
  env: {
    // When in doubt, the build with fewer features.
    distribution: build === `${DISTRIBUTION_ARGUMENT}direct` ? 'direct' : 'mas',
    isDev: process.env.NODE_ENV === 'development',
    isDesktopShell: true,
    platform: process.platform,
  },
  isDesktopShell: true,
} satisfies Bridge);

console.log('[desktop] The bridge is installed.');
