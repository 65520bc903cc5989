/** A refusal, by the code that the SDK turns into its own ("EMAIL_EXISTS"). */
export class AccountError extends Error {}
