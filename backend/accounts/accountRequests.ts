/*
 * Answers the SDK's POST requests for sign-up, log-in, profile changes and e-mailed codes, and
 * renews sessions at the token path. The handler picks a method by the last part of the path and
 * passes it the request's fields; the method leaves the work to `accounts`, `sessions`, `codes` or
 * `mails`. Fields can hold anything, so `textOf` turns what isn't text into an empty string first.
 * Failures are thrown, and one catch block turns them into the error format that the SDK reads.
 */
import { textOf } from '#rules/untrusted.ts';
import {
  asRequestError,
  type Fields,
  type Handler,
  readFields,
  readText,
  sendJson,
} from '../web/http.ts';
import { AccountError } from './accountError.ts';
import type { AccountMails } from './accountMails.ts';
import type { Account, Accounts } from './accounts.ts';
import { isAddress } from './address.ts';
import { readGoogleToken } from './googleChooser.ts';
import type { Tokens } from './tokens.ts';

function profileOf(account: Account) {
  const { uid, email, emailVerified, name, photo, googleId } = account;
  // The password provider has the e-mail address as its `rawId`, Google its own account ID. An
  // account with both gets two entries.
  const provider = (providerId: string, rawId: string) => ({
    providerId,
    rawId,
    federatedId: rawId,
    email,
    displayName: name ?? undefined,
    photoUrl: photo ?? undefined,
  });
  return {
    localId: uid,
    email,
    emailVerified,
    displayName: name ?? undefined,
    photoUrl: photo ?? undefined,
    createdAt: String(account.createdAt),
    lastLoginAt: String(account.signedInAt),
    // The SDK only checks that this is present.
    passwordHash: account.hasPassword ? 'hidden' : undefined,
    providerUserInfo: [
      ...(account.hasPassword ? [provider('password', email)] : []),
      ...(googleId ? [provider('google.com', googleId)] : []),
    ],
  };
}

/** The authentication endpoints that the SDK calls. */
export function serveAccounts(accounts: Accounts, mails: AccountMails, tokens: Tokens): Handler {
  const { sessions, codes } = accounts;

  /**
   * The signed-in account. TOKEN_EXPIRED makes the SDK sign the user out; other errors wouldn't.
   */
  function accountOf(idToken: unknown): Account {
    const caller = sessions.callerOf(textOf(idToken));
    // A token can outlive its account, so the account is looked up too. A missing token is read as
    // an empty string and ends in the same error.
    const account = caller && accounts.get(caller.uid);
    if (!account) throw new AccountError('TOKEN_EXPIRED');
    return account;
  }

  const methods: Record<string, (request: Fields) => unknown> = {
    async signUp({ email, password }) {
      if (!email) throw new AccountError('ADMIN_ONLY_OPERATION');
      const kind = 'identitytoolkit#SignupNewUserResponse';
      const signedIn = await accounts.signUp(textOf(email), textOf(password), mails.sendWelcome);
      return { kind, ...signedIn };
    },

    signInWithPassword: ({ email, password }) => accounts.logIn(textOf(email), textOf(password)),

    signInWithIdp({ postBody, requestUri, autoCreate }) {
      // The pop-up passes the token in a URL, the Mac app in a form body.
      const form = postBody ? textOf(postBody) : (URL.parse(textOf(requestUri))?.search ?? '');
      const idToken = new URLSearchParams(form).get('id_token') ?? '';
      const google = readGoogleToken(tokens, idToken);
      if (!google) throw new AccountError('INVALID_IDP_RESPONSE');
      // Just a literal `false` forbids a new account; if the field is missing, one may be created.
      const mayCreate = autoCreate !== false;
      const { tokens: signedIn, isNew } = accounts.logInWithGoogle(
        google,
        mayCreate,
        mails.sendWelcome,
      );
      return {
        ...signedIn,
        providerId: 'google.com',
        isNewUser: isNew,
        oauthIdToken: idToken,
        displayName: google.name,
        rawUserInfo: JSON.stringify({ id: google.id, email: google.email, name: google.name }),
      };
    },

    lookup: ({ idToken }) => ({ users: [profileOf(accountOf(idToken))] }),

    // With a code, this confirms an address and needs no ID token. Otherwise it edits the
    // signed-in profile: a field left out keeps its value, while an empty one is stored as null.
    update({ oobCode, idToken, displayName, photoUrl }) {
      if (oobCode) {
        const verified = accounts.get(accounts.verifyEmail(textOf(oobCode)));
        return verified && profileOf(verified);
      }
      const { uid, name, photo } = accountOf(idToken);
      accounts.setProfile(uid, {
        name: displayName === undefined ? name : textOf(displayName) || null,
        photo: photoUrl === undefined ? photo : textOf(photoUrl) || null,
      });
      return profileOf(accountOf(idToken));
    },

    // A password reset works signed out. Any other type counts as a verification, which needs a
    // token and goes to the account's own address, whatever `email` says.
    sendOobCode({ requestType, idToken, email }) {
      if (requestType === 'PASSWORD_RESET') {
        if (!isAddress(textOf(email))) throw new AccountError('INVALID_EMAIL');
        const { throttled } = mails.sendPasswordReset(textOf(email));
        if (throttled) throw new AccountError('TOO_MANY_ATTEMPTS_TRY_LATER');
        return { email };
      }
      const account = accountOf(idToken);
      const { throttled } = mails.sendVerification(account);
      if (throttled) throw new AccountError('TOO_MANY_ATTEMPTS_TRY_LATER');
      return { email: account.email };
    },

    async resetPassword({ oobCode, newPassword }) {
      const { uid, purpose } = codes.check(textOf(oobCode));
      const answer = { email: accounts.get(uid)?.email, requestType: purpose };
      // Without a new password, the request just asks whose code this is and what it is for.
      if (newPassword !== undefined)
        await accounts.resetPassword(textOf(oobCode), textOf(newPassword));
      return answer;
    },
  };

  // A map finds just the methods above. On the plain object, a path ending in
  // "accounts:constructor" would find an inherited function.
  const methodsByName = new Map(Object.entries(methods));

  return async (request, response, url) => {
    const method = url.pathname.match(/^\/identitytoolkit\.googleapis\.com\/v1\/accounts:(\w+)$/);
    const isRefresh = url.pathname === '/securetoken.googleapis.com/v1/token';
    // False means that the request isn't for this handler; nothing has been read or sent yet.
    if (request.method !== 'POST' || !(method || isRefresh)) return false;
    try {
      if (isRefresh) {
        const form = new URLSearchParams(await readText(request));
        const renewed = sessions.refresh(form.get('refresh_token') ?? '');
        if (!renewed) throw new AccountError('TOKEN_EXPIRED');
        return sendJson(response, {
          access_token: renewed.idToken,
          id_token: renewed.idToken,
          refresh_token: renewed.refreshToken,
          expires_in: renewed.expiresIn,
          user_id: renewed.localId,
        });
      }
      // An unknown name gives undefined, without reading the body. The later `await answer` must
      // stay inside the `try`, or rejections of the async methods would miss the catch block.
      const answer = methodsByName.get(method?.[1] ?? '')?.(await readFields(request));
      if (answer === undefined) throw new AccountError('OPERATION_NOT_ALLOWED');
      return sendJson(response, await answer);
    } catch (error) {
      // An `AccountError` carries the SDK's code as its message and becomes a 400;
      // `asRequestError` sets the status and message of all others.
      const { status, message } =
        error instanceof AccountError
          ? { status: 400, message: error.message }
          : asRequestError(error);
      // The SDK takes the first words for the error's code.
      const code = status === 503 ? 'UNAVAILABLE : ' : '';
      return sendJson(response, { error: { code: status, message: code + message } }, status);
    }
  };
}
