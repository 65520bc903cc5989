import type { User } from 'firebase/auth';
import { doc, onSnapshot, setDoc, type Timestamp } from 'firebase/firestore';
import { browserTimeZone, timeZoneSyncPatch } from '#rules/userTimeZone.ts';
import { logger } from '../browser/logger.ts';
import { db } from '../cloud/cloudClient.ts';
import { cloudError } from '../cloud/cloudError.ts';
import { keepListening } from '../cloud/keepListening.ts';
import { accountCreatedAt } from './userChecks.ts';

/** A user's document. Each writer merges only its own fields. */
export type UserProfile = {
  uid?: string;
  email?: string;
  name?: string;
  displayName?: string;
  photoURL?: string;
  createdAt?: Timestamp;
  /** The time zone in which the backend schedules e-mails. */
  timezone?: string;
  notificationPreferences?: {
    emailNotifications?: boolean;
    pushNotifications?: boolean;
    desktopNotifications?: boolean;
    slackNotifications?: boolean;
    /** Days before a date, as text. */
    reminderTiming?: string;
    /** The time zone that the user chose. */
    timeZone?: string;
    reEngagementOptOut?: boolean;
  };
  /** The chosen zone of users whose preferences have none. */
  timeZone?: string;
  phoneNumber?: string;
  smsOptIn?: boolean;
  digestOptOut?: boolean;
  reEngagementOptOut?: boolean;
  seasonalOptOut?: boolean;
  yearReviewOptOut?: boolean;
  retentionPreferences?: { reEngagementOptOut?: boolean };
  /** ISO strings. */
  lastLoginAt?: string;
  previousLoginAt?: string | null;
  lastActiveAt?: string;
  customContactTags?: string[];
  publicProfile?: boolean;
  publicBadges?: string[];
  aiConsent?: { granted?: boolean; at?: Timestamp; version?: number };
  slackIntegration?: { status?: string; teamName?: string; channelName?: string };
  emailDelivery?: { status?: string };
  /** Progress of the reactivation steps, by name. */
  activation?: { reactivationProgress?: Record<string, { done?: boolean }> };
};

const documentOf = (uid: string) => doc(db, 'users', uid);

/**
 * Creates a missing user document. It merges, so that it doesn't overwrite what sign-up is
 * saving at the same time.
 */
function createUserDocument(user: User): UserProfile {
  const { uid, email, displayName, photoURL } = user;
  const timezone = browserTimeZone();
  const record = {
    uid,
    email: email ?? '',
    displayName: displayName ?? '',
    photoURL: photoURL ?? '',
    onboardingCompleted: false,
    ...(timezone && { timezone }),
    notificationPreferences: {
      emailNotifications: true,
      pushNotifications: true,
      desktopNotifications: true,
      reminderTiming: '1',
    },
  };
  const fields = { ...record, createdAt: accountCreatedAt(user) };
  setDoc(documentOf(uid), fields, { merge: true }).catch((error) =>
    logger.error('Error bootstrapping missing user profile:', error),
  );
  return record;
}

type Listener = (change: { userData: UserProfile | null; error?: string }) => void;

/** Subscribes to the user's document and syncs its time zone. Returns an unsubscribe function. */
export function followUserProfile(user: User, listener: Listener): () => void {
  let isKnown = false;
  let knownZone: string | undefined;
  let applied = '';

  const apply = (userData: UserProfile | null) => {
    const signature = JSON.stringify(userData);
    if (signature === applied) return; // Only the snapshot's metadata changed.
    applied = signature;
    listener({ userData });
  };

  return keepListening((again) =>
    onSnapshot(
      documentOf(user.uid),
      { includeMetadataChanges: true },
      (snapshot) => {
        const { fromCache, hasPendingWrites } = snapshot.metadata;
        const profile: UserProfile | undefined = snapshot.data();
        if (!profile) {
          if (isKnown) return apply(null); // Don't recreate a deleted document.
          if (fromCache) return;
          isKnown = true;
          return apply(createUserDocument(user));
        }
        isKnown = true;
        const patch = timeZoneSyncPatch(profile);
        const zone = patch?.timezone ?? profile.timezone;
        if (!fromCache && !hasPendingWrites && zone !== knownZone) {
          knownZone = zone; // A device that is opened later may change it again.
          if (patch) {
            setDoc(snapshot.ref, patch, { merge: true }).catch((error) =>
              logger.warn('Could not save the time zone for reminders:', cloudError(error)),
            );
          }
        }
        apply(profile);
      },
      (error) => {
        again();
        applied = ''; // So that the same profile is reported again.
        // After signing out or deleting the account there is nothing left to read.
        if (cloudError(error).code === 'permission-denied') return listener({ userData: null });
        logger.error('The user document could not be read:', error);
        listener({ userData: null, error: error.message });
      },
    ),
  );
}
