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

/** The Mac app tells the forms apart by these titles. */
export const loginHeads = {
  login: {
    title: 'Log in',
    description: 'Log in to Tivalune to manage your dates, people and messages.',
  },
  signup: {
    title: 'Sign up free',
    description: 'Create your free Tivalune account to save important dates and get reminders.',
  },
  reset: {
    title: 'Reset password',
    description: 'Reset your Tivalune password and get back to your dates, people and messages.',
  },
};
