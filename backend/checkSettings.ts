import { liveChannelPorts } from '#rules/liveChannelPorts.ts';
import { isEmail } from '#rules/textForms.ts';

/*
 * Ends the process, with a sentence for each setting that can't be right. The server and the build
 * import this before anything that reads a setting.
 */

const lastPort = 65_535 - liveChannelPorts;

const urlLike = (form: RegExp) => (text: string) => form.test(text) && URL.canParse(text);
const email = [isEmail, 'an e-mail address, such as hello@tivalune.example'] as const;

const forms: Record<string, readonly [isRight: (text: string) => boolean, form: string]> = {
  PORT: [
    (text) => /^\d+$/.test(text) && Number(text) > 0 && Number(text) <= lastPort,
    `a number from 1 to ${lastPort}`,
  ],
  VITE_SITE_ORIGIN: [
    urlLike(/^https?:\/\/[^\s/?#@]+\/?$/i),
    'a URL without a path, such as https://tivalune.example',
  ],
  VITE_SUPPORT_EMAIL: email,
  VITE_SENDER_EMAIL: email,
  VITE_ADMIN_EMAIL: email,
  SMTP_URL: [urlLike(/^smtps?:\/\/\S+$/i), 'a URL such as smtps://user:password@host:465'],
  VITE_OTHER_HOSTS: [
    (text) => text.split(',').every((host) => /^\s*[\w.-]*\s*$/.test(host)),
    'host names with commas between them, such as www.tivalune.example',
  ],
  VITE_REPORTING_ADDRESS: [
    urlLike(/^https:\/\/[\da-f]{16,64}@[\w.-]+\/\d+$/i),
    'a Sentry DSN, such as https://0123456789abcdef@errors.example/1',
  ],
  VITE_SLACK_AVAILABLE: [(text) => /^(true|false)$/.test(text), 'true or false'],
  AI_BASE_URL: [urlLike(/^https?:\/\/\S+$/i), 'a URL such as https://api.deepseek.com'],
};

const cloudValues = [
  'VITE_CLOUD_API_KEY',
  'VITE_CLOUD_AUTH_DOMAIN',
  'VITE_CLOUD_PROJECT_ID',
  'VITE_CLOUD_STORAGE_BUCKET',
  'VITE_CLOUD_MESSAGING_SENDER_ID',
  'VITE_CLOUD_APP_ID',
  'VITE_CLOUD_MEASUREMENT_ID',
];

const { env } = process;
// No sentence repeats its value: that of SMTP_URL holds a password.
const problems = Object.entries(forms).flatMap(([name, [isRight, form]]) =>
  env[name] && !isRight(env[name]) ? `${name} must be ${form}.` : [],
);
const missing = cloudValues.filter((name) => !env[name]);
if (missing.length > 0 && missing.length < cloudValues.length) {
  problems.push(`Set ${missing.join(', ')} too, or no VITE_CLOUD_ value at all.`);
}
if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}
