/*
 * Follows the profile document of the signed-in user and shares it through a context, merged with
 * the auth user's own fields. The auth state supplies the uid that useLive follows, and each
 * snapshot updates the value that useUserProfile returns. Outside the provider, the hook reports a
 * signed-out user who isn't loading.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { useLive } from '../../hooks/useLive.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { followUserProfile, type UserProfile } from '../../utils/account/userProfile.ts';

type Loaded = { userData: UserProfile | null; error?: string };

type UserProfileValue = {
  /** The auth user merged with their profile document; null when signed out. */
  user: (UserProfile & { uid: string }) | null;
  /** The latest snapshot of the profile document. */
  userData: UserProfile | null;
  loading: boolean;
  error?: string;
};

const UserProfileContext = createContext<UserProfileValue>({
  user: null,
  userData: null,
  loading: false,
});

export const useUserProfile = () => useContext(UserProfileContext);

/** Provides the signed-in user's live profile document. */
export function UserProfileProvider({ children }: { children: ReactNode }) {
  const { currentUser } = useAuth();
  const { data: loaded } = useLive<Loaded>(currentUser?.uid, (_uid, onData) =>
    currentUser ? followUserProfile(currentUser, onData) : () => {},
  );

  const userData = loaded?.userData ?? null;
  // The order decides who wins: the document can override photoURL, but never uid or email, which
  // come after it. The document's name serves only when the auth user has no display name.
  const user = currentUser && {
    photoURL: currentUser.photoURL ?? undefined,
    ...userData,
    uid: currentUser.uid,
    email: currentUser.email ?? undefined,
    displayName: currentUser.displayName || userData?.name,
  };
  // Signed-out visitors are never loading. A result that carries only an error ends the loading
  // too.
  const loading = Boolean(currentUser) && !loaded;
  const error = loaded?.error;
  return (
    <UserProfileContext value={{ user, userData, loading, error }}>{children}</UserProfileContext>
  );
}
