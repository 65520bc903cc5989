/** The signed-in user who made a request, from its ID token. */
export type Caller = {
  uid: string;
  email: string;
  emailVerified: boolean;
  provider: 'password' | 'google.com';
  /** When the user last authenticated, in milliseconds since 1970. */
  signedInAt: number;
};
