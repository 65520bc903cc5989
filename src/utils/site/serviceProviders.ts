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
