import { settings } from '../../config/settings.ts';

/** The outside services that process users' data, by role, as users are told about them. */
export const SERVICE_PROVIDERS = {
  backend: { name: 'Google Firebase', location: 'United States' },
  captcha: { name: 'Google reCAPTCHA', location: 'Not listed' },
  email: { name: 'SendGrid', location: 'United States' },
  slack: { name: 'Slack', location: 'Workspace region' },
  formerSms: { name: 'Former text-message provider', location: 'United States' },
  errors: { name: 'Sentry', location: 'United States' },
  ai: { name: 'DeepSeek', location: 'China' },
};

/** Follows what is said about the AI service where none is set up; empty elsewhere. */
export const NO_AI_SERVICE = settings.hasAiService
  ? ''
  : "This server has no AI service yet: nothing is sent, and a draft is one of Tivalune's English templates.";

/** Begins a sentence about what the AI service gets: nothing, as long as there is none. */
export const onDrafting = (usual: string) =>
  NO_AI_SERVICE ? `${NO_AI_SERVICE} Once a service is set up,` : usual;
