import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { browserTimeZone } from '#rules/timeZones.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { followUserProfile, type UserProfile } from '../../utils/account/userProfile.ts';

type Loaded = { uid?: string; userData: UserProfile | null; error?: string };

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
  const [loaded, setLoaded] = useState<Loaded>({ userData: null });

  useEffect(() => {
    if (!currentUser) return;
    const { uid } = currentUser;
    return followUserProfile(currentUser, (change) => setLoaded({ uid, ...change }));
  }, [currentUser]);

  const isCurrent = loaded.uid === currentUser?.uid;
  const userData = isCurrent ? loaded.userData : null;
  const user = currentUser && {
    photoURL: currentUser.photoURL ?? undefined,
    ...userData,
    uid: currentUser.uid,
    email: currentUser.email ?? undefined,
    displayName: currentUser.displayName || userData?.name,
    timeZone: userData?.notificationPreferences?.timeZone ?? browserTimeZone() ?? undefined,
  };
  const loading = Boolean(currentUser) && !isCurrent;
  const error = isCurrent ? loaded.error : undefined;
  return (
    <UserProfileContext value={{ user, userData, loading, error }}>{children}</UserProfileContext>
  );
}
