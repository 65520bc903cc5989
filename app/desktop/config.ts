import { settings } from '../../src/config/settings.ts';

const project = settings.cloudProjectConfig;

export const SITE_ORIGIN = settings.siteOrigin;
export const SUPPORT_LINK = `mailto:${settings.supportEmail}`;
export const ABOUT_HOLDER = settings.copyrightHolder;
export const DOWNLOAD_PAGE = `${SITE_ORIGIN}/download/`;

/** The other host names that serve the web app. */
export const CLOUD_HOSTS = [
  ...settings.otherHosts,
  ...(project ? [`${project.projectId}.web.app`, `${project.projectId}.firebaseapp.com`] : []),
];

/** OAuth client IDs begin with it. The default is the local backend's. */
export const PROJECT_NUMBER = project?.messagingSenderId ?? '100000000000';

export const DEV_ORIGINS = ['http://localhost:5173', 'http://127.0.0.1:5173'] as const;

const DEFAULT_SIGNIN_PAGE = `${SITE_ORIGIN}/desktop/google-signin`;
const UPDATE_FEED = `${DOWNLOAD_PAGE}latest.json`;

/** What a developer may change through the environment. A packaged app ignores all of it. */
export function readEnvironment(isPackaged: boolean, env: NodeJS.ProcessEnv) {
  const override = (name: string, pattern: RegExp) =>
    isPackaged ? undefined : env[name]?.match(pattern)?.input;
  const localFeed = override(
    'TIVALUNE_UPDATE_FEED',
    /^http:\/\/127\.0\.0\.1:\d+\/[\w./-]*latest\.json$/,
  );
  const localFunctions = override(
    'TIVALUNE_FUNCTIONS_ORIGIN',
    /^http:\/\/127\.0\.0\.1:\d+\/demo-[\w-]+\/us-central1$/,
  );
  return {
    isDev: override('NODE_ENV', /^development$/) !== undefined,
    devRoute: override('TIVALUNE_DEV_ROUTE', /^\/[\w/?=&-]*$/),
    signInPage: override('TIVALUNE_DESKTOP_SIGNIN_URL', /./) ?? DEFAULT_SIGNIN_PAGE,
    /** Undefined: this run doesn't check for updates. */
    updateFeed: isPackaged ? UPDATE_FEED : localFeed,
    functionsOrigin: localFunctions ?? settings.functionsUrl,
  };
}
