/*
 * Holds the loaded account settings, the unsaved edits to them and the actions that load, save and
 * publish. Loading runs once on entry and opens the way for editing; saving sends the stored
 * settings together with the edited values, then settles the edits. Each action clears its own
 * notice before it starts and sets it again only after success.
 */
import type { User } from 'firebase/auth';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUserProfile } from '../../../components/account/UserProfileProvider.tsx';
import { useAction } from '../../../hooks/useAction.ts';
import { useEdits } from '../../../hooks/useEdits.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import {
  loadAccountSettings,
  saveNotificationSettings,
} from '../../../utils/account/accountSettings.ts';
import { notificationSettingsOf } from '../../../utils/account/notificationSettings.ts';
import { setPublicProfile } from '../../../utils/account/publicProfile.ts';
import type { UserProfile } from '../../../utils/account/userProfile.ts';

/** The state of the account's tabs. It lives above them, so that switching tabs keeps edits. */
export function useAccountSettings(user: User) {
  const { userData } = useUserProfile();
  const [loaded, setLoaded] = useState<UserProfile>();
  // The load acts as a gate: a profile already in `userData` does not count until it has
  // succeeded. After that `userData` comes first, so later changes to the profile show up here.
  const stored = loaded && (userData ?? loaded);
  const { values, change, settle, isEdited } = useEdits(notificationSettingsOf(stored ?? {}));
  // Falls back to the name from the login, then to an empty string, so the field has a string from
  // the start.
  const profile = useEdits({ name: stored?.displayName || user.displayName || '' });

  const load = useAction(async () => setLoaded(await loadAccountSettings(user.uid)), {
    failed: 'Could not load your notification preferences.',
  });
  // The effect event keeps `load.run` out of the dependencies, so a new function on a later render
  // does not load again.
  const loadOnEntry = useEffectEvent(load.run);
  useEffect(() => void loadOnEntry(), []);

  const [saved, flashSaved] = useFlash<boolean>(3000);
  const save = useAction(
    async () => {
      // Without this, "Settings saved." from an earlier save could stand beside a failure.
      flashSaved(false);
      await saveNotificationSettings(user.uid, stored ?? {}, values);
      // Reached only once the save has gone through, so a failed save does not settle the edits.
      settle();
      flashSaved(true);
    },
    { failed: 'Could not save your notification preferences.' },
  );

  const [published, flashPublished] = useFlash<string>(4000);
  const publish = useAction(
    async (on: boolean) => {
      // An empty string hides the last message while the change is under way.
      flashPublished('');
      await setPublicProfile(user, on);
      flashPublished(
        on
          ? `Profile is now public. Anyone with the link can see it: /profile/${user.uid}`
          : 'Profile is now private',
      );
    },
    { failed: 'Failed to update profile visibility.' },
  );

  return {
    /** Undefined until a load has succeeded; until then nothing can be edited or saved. */
    stored,
    load,
    profile,
    values,
    change,
    isEdited,
    save: { ...save, notice: saved && 'Settings saved.' },
    publish: { ...publish, notice: published },
  };
}

/**
 * Taken from the hook, so sections that receive the account follow its return value.
 */
export type AccountSettings = ReturnType<typeof useAccountSettings>;
