/** Who asks: the account behind a request's identity token. */
export type Caller = {
  uid: string;
  email: string;
  emailVerified: boolean;
  provider: 'password' | 'google.com';
  /** When the person last proved who they are, in milliseconds. */
  signedInAt: number;
};
