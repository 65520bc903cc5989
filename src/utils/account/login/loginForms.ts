export type LoginForm = 'login' | 'signup' | 'reset';

/** The form that the log-in URL's query selects. */
export function loginFormOf(query: URLSearchParams): LoginForm {
  if (query.get('tab') === 'signup') return 'signup';
  return query.get('forgot') === '1' ? 'reset' : 'login';
}

export const loginHeadings = {
  login: 'Log in to Tivalune',
  signup: 'Create your free account',
  reset: 'Reset your password',
};

/** The text under the heading; the log-in form shows a greeting instead. */
export const loginLeads = {
  login: undefined,
  signup: 'So you never forget a birthday or anniversary again.',
  reset: "We'll send you a reset link",
};
