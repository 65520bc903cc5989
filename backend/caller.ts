/** The signed-in user who made a request, from its ID token. */
export type Caller = {
  uid: string;
  email: string;
  emailVerified: boolean;
  provider: 'password' | 'google.com';
  /** When the user last authenticated, in milliseconds since 1970. */
  signedInAt: number;
};

/** The administrator has verified the configured e-mail address. Without one there is none. */
export const hasAdminAddress = (caller: Caller | undefined, adminEmail: string | undefined) =>
  Boolean(adminEmail) && caller?.emailVerified === true && caller.email === adminEmail;
