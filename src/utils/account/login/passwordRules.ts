const PASSWORD_MIN_LENGTH = 6;
const PASSWORD_MAX_LENGTH = 4096;

export const PASSWORD_HINT = `At least ${PASSWORD_MIN_LENGTH} characters.`;
export const PASSWORD_TOO_SHORT_MESSAGE = `Use at least ${PASSWORD_MIN_LENGTH} characters.`;
const PASSWORD_TOO_LONG_MESSAGE = `Use at most ${PASSWORD_MAX_LENGTH} characters.`;

/** Counts what people see as characters: an emoji is one, not two. */
const passwordLength = (password: string) => [...password].length;

/** Validates a new password: returns the error message, or an empty string. */
export function passwordProblem(password: string): string {
  const length = passwordLength(password);
  if (length < PASSWORD_MIN_LENGTH) return PASSWORD_TOO_SHORT_MESSAGE;
  return length > PASSWORD_MAX_LENGTH ? PASSWORD_TOO_LONG_MESSAGE : '';
}

const strengths = ['Weak', 'Weak', 'Fair', 'Good', 'Strong', 'Strong'] as const;

export function passwordStrength(password: string) {
  const points = [
    passwordLength(password) >= PASSWORD_MIN_LENGTH,
    passwordLength(password) >= 10,
    /[a-z]/.test(password) && /[A-Z]/.test(password),
    /[0-9]/.test(password),
    /[^a-zA-Z0-9]/.test(password),
  ].filter(Boolean).length;
  return strengths[points] ?? 'Weak';
}
