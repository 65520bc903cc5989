import { useSyncExternalStore } from 'react';
import { browsingInsights } from '../utils/site/browsingInsights.ts';
import {
  clearAllData,
  currentProfile,
  EMPTY_PROFILE,
  trackInteraction,
  trackPageVisit,
  trackSearch,
  updatePreferences,
  watchProfile,
} from '../utils/site/browsingProfile.ts';

const operations = {
  trackPageVisit,
  trackSearch,
  trackInteraction,
  updatePreferences,
  clearAllData,
};

/** The local browsing profile, what follows from it, and its operations, which never change. */
export function useUserPreferences() {
  const profile = useSyncExternalStore(watchProfile, currentProfile, () => EMPTY_PROFILE);
  return { ...profile, ...browsingInsights(profile), ...operations };
}
