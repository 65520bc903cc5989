/** An authentication error. Its message is the code that the SDK expects ("EMAIL_EXISTS"). */
export class AccountError extends Error {}
