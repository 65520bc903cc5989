/*
 * Renders nothing; it watches the people list and the user's profile and logs what they show. Its
 * three effects react to a changed count, to a long-absent user with an empty list, and to the
 * completion of all steps. Their bodies are effect events, so they read current values without
 * rerunning whenever those change.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { DAY } from '#rules/civilDate.ts';
import { useUserProfile } from '../../components/account/UserProfileProvider.tsx';
import { longAway } from '../../utils/account/returnVisits.ts';
import { usePeoplePage } from './PeoplePageProvider.tsx';

const milestones = [5, 10, 25, 50, 100];

/** Logs list growth, and the steps that a returning user takes to reactivate their reminders. */
export function PeopleLog() {
  const { people, isLoaded, log, notice, showNotice } = usePeoplePage();
  const { user } = useUserProfile();
  const total = people.length;
  const progress = user?.activation?.reactivationProgress ?? {};
  // The list itself can prove the first and third steps; the other two need recorded progress. One
  // person with an email and nothing recorded gives 2 of 4, so 50 percent.
  const steps = [
    total > 0 || progress.added_first_contact?.done,
    progress.edited_contact?.done,
    people.some(({ email }) => email?.trim()) || progress.added_contact_email?.done,
    progress.imported_contacts_csv?.done,
  ];
  const completedSteps = steps.filter(Boolean).length;
  const completionPercent = Math.round((completedSteps / steps.length) * 100);
  // A missing or unreadable date parses to NaN and falls back to now, which makes 0 inactive days.
  const lastHere = Date.parse(user?.lastActiveAt ?? user?.lastLoginAt ?? '') || Date.now();
  const inactiveDays = Math.max(0, Math.floor((Date.now() - lastHere) / DAY));
  const details = { inactiveDays, completedSteps, completionPercent };

  const before = useRef(0);
  const noteGrowth = useEffectEvent(() => {
    // Finds the lowest milestone crossed: growth from 4 to 30 logs 5, not 25.
    const milestone = milestones.find((count) => count > before.current && count <= total);
    // Growth from 0 is left out, because a saved list that has just loaded looks the same.
    if (before.current > 0 && milestone) {
      log.action('contacts_milestone_reached', { milestone, total });
    }
    before.current = total;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once per count
  useEffect(() => noteGrowth(), [total]);

  const noteReturn = useEffectEvent(() => {
    log.action('contacts_viewed_retention_sprint', details);
  });
  // The list is also empty before it has loaded, hence `isLoaded`.
  const isBack = isLoaded && total === 0 && inactiveDays >= longAway;
  useEffect(() => {
    if (isBack) noteReturn();
  }, [isBack]);

  const isNoted = useRef(false);
  const noteCompletion = useEffectEvent(() => {
    // The notice shown below turns `canNote` off, and its expiry can turn it on again; the ref
    // prevents a second log.
    if (isNoted.current) return;
    isNoted.current = true;
    log.action('contacts_completed_retention_sprint', details);
    log.reached('retention_sprint_complete', { source: 'contacts_page', completedSteps });
    showNotice('Done. Your reminders are set up again.');
  });
  const isNewlyComplete = completionPercent === 100 && !progress.retention_sprint_complete?.done;
  // The last step's own message takes precedence.
  const canNote = isNewlyComplete && !notice;
  useEffect(() => {
    if (canNote) noteCompletion();
  }, [canNote]);
  return null;
}
