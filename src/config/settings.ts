/**
 * Everything that belongs to a deployment and not to the code, read once; `.env.example` explains
 * each value. Names that begin with VITE_ are compiled into the page for all to see. A secret gets
 * a name without it, and is then there for the backend alone.
 */
const values: Record<string, string | undefined> = import.meta.env ?? process.env;

/** Undefined where the value is missing or empty. */
const optionalConfigValue = (name: string): string | undefined => values[name] || undefined;

/** The same, and says on the console that the value is missing. */
function requiredConfigValue(name: string): string | undefined {
  const value = optionalConfigValue(name);
  if (!value) {
    console.error(`CRITICAL: Environment variable ${name} not found. Check your .env file.`);
  }
  return value;
}

const hasCloudProject = Object.keys(values).some(
  (name) => name.startsWith('VITE_CLOUD_') && optionalConfigValue(name),
);

/** The hosted project; undefined where none is configured and the local backend serves. */
const cloudProjectConfig = hasCloudProject
  ? {
      apiKey: requiredConfigValue('VITE_CLOUD_API_KEY'),
      authDomain: requiredConfigValue('VITE_CLOUD_AUTH_DOMAIN'),
      projectId: requiredConfigValue('VITE_CLOUD_PROJECT_ID'),
      storageBucket: requiredConfigValue('VITE_CLOUD_STORAGE_BUCKET'),
      messagingSenderId: requiredConfigValue('VITE_CLOUD_MESSAGING_SENDER_ID'),
      appId: requiredConfigValue('VITE_CLOUD_APP_ID'),
      measurementId: requiredConfigValue('VITE_CLOUD_MEASUREMENT_ID'),
    }
  : undefined;

/** Where this copy is served and its local backend answers; a page from a file has no address. */
const servedOrigin = globalThis.location?.protocol.startsWith('http')
  ? globalThis.location.origin
  : `http://localhost:${values.PORT ?? 5173}`;

const list = (text = '') => text.split(',').flatMap((entry) => entry.trim() || []);

export const settings = {
  cloudProjectConfig,
  servedOrigin,
  /** The site's public address, without a slash at its end; by default where it is served. */
  siteOrigin: new URL(optionalConfigValue('VITE_SITE_ORIGIN') ?? servedOrigin).origin,
  supportEmail: optionalConfigValue('VITE_SUPPORT_EMAIL') ?? 'support@tivalune.example',
  senderEmail: optionalConfigValue('VITE_SENDER_EMAIL') ?? 'reminders@tivalune.example',
  /** In lower case. Empty: nobody is administrator. */
  adminEmail: (optionalConfigValue('VITE_ADMIN_EMAIL') ?? '').trim().toLowerCase(),
  otherHosts: list(optionalConfigValue('VITE_OTHER_HOSTS')),
  /** Where the page's error reports go; without it the reporter stays off in browsers. */
  reportingAddress: optionalConfigValue('VITE_REPORTING_ADDRESS') ?? '',
  slackAppId: optionalConfigValue('VITE_SLACK_APP_ID'),
  apiKeys: {
    vapidPublicKey: optionalConfigValue('VITE_PUSH_PUBLIC_KEY'),
    recaptchaAnalyticsSiteKey: optionalConfigValue('VITE_CAPTCHA_SITE_KEY'),
  },
};
