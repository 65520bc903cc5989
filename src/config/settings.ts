declare const process: { env: Record<string, string | undefined> }; // Only on Node.

/**
 * Everything that belongs to a deployment and not to the code, read once; `.env.example` explains
 * each value. Names that begin with VITE_ are compiled into the public bundle. A secret gets
 * a name without that prefix, so that only the backend can read it.
 */
const values: Record<string, string | undefined> = import.meta.env ?? process.env;

/** Undefined where the value is missing or empty. */
const optionalConfigValue = (name: string): string | undefined => values[name] || undefined;

/** Like `optionalConfigValue`, but logs a missing value to the console. */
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

/** The hosted project; undefined when none is configured and the local backend is used. */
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

/** The origin that serves the web app and its local backend; a file: URL has none. */
const servedOrigin = globalThis.location?.protocol.startsWith('http')
  ? globalThis.location.origin
  : `http://localhost:${values.PORT || 5173}`;

const list = (text = '') => text.split(',').flatMap((entry) => entry.trim() || []);

export const settings = {
  cloudProjectConfig,
  servedOrigin,
  /** The base URL of the cloud functions, for calls that don't go through the SDK. */
  functionsUrl: cloudProjectConfig
    ? `https://us-central1-${cloudProjectConfig.projectId}.cloudfunctions.net`
    : `${servedOrigin}/tivalune/us-central1`,
  /** The site's public origin, without a trailing slash; defaults to the serving origin. */
  siteOrigin: new URL(optionalConfigValue('VITE_SITE_ORIGIN') ?? servedOrigin).origin,
  supportEmail: optionalConfigValue('VITE_SUPPORT_EMAIL') ?? 'support@tivalune.example',
  senderEmail: optionalConfigValue('VITE_SENDER_EMAIL') ?? 'reminders@tivalune.example',
  /** The mail server; without it, e-mails stay in the outbox. Only the backend can read it. */
  smtpUrl: optionalConfigValue('SMTP_URL'),
  copyrightHolder: optionalConfigValue('VITE_COPYRIGHT_HOLDER') ?? 'Tivalune',
  /** In lower case. Empty: nobody is administrator. */
  adminEmail: (optionalConfigValue('VITE_ADMIN_EMAIL') ?? '').trim().toLowerCase(),
  /** The user IDs of our own monitoring, which analytics leaves out. */
  monitoringAccounts: list(optionalConfigValue('VITE_MONITORING_ACCOUNTS')),
  otherHosts: list(optionalConfigValue('VITE_OTHER_HOSTS')?.toLowerCase()),
  /** The URL for the web app's error reports; without it, browsers report nothing. */
  reportingAddress: optionalConfigValue('VITE_REPORTING_ADDRESS') ?? '',
  slackAvailable: optionalConfigValue('VITE_SLACK_AVAILABLE') !== 'false',
  slackAppId: optionalConfigValue('VITE_SLACK_APP_ID'),
  /** The AI service that writes drafts. Without a key, the backend uses its own templates. */
  ai: {
    apiKey: optionalConfigValue('AI_API_KEY') ?? '',
    baseUrl: optionalConfigValue('AI_BASE_URL') ?? 'https://api.deepseek.com',
    model: optionalConfigValue('AI_MODEL') ?? 'deepseek-chat',
  },
  /** Whether an AI service writes the drafts. A hosted backend is taken to have one. */
  hasAiService:
    hasCloudProject || Boolean(optionalConfigValue('AI_API_KEY') || values.HAS_AI_SERVICE),
  apiKeys: {
    recaptchaAnalyticsSiteKey: optionalConfigValue('VITE_CAPTCHA_SITE_KEY'),
  },
};
