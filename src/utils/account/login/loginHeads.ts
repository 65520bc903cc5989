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
